#version 330
// From a finely drawn scene to the picture that is shown: smooth edges, glow, darker corners, depth.
in vec2 place;
out vec4 result;
uniform sampler2D picture;
uniform sampler2D depths;
uniform sampler2D nearGlow;
uniform sampler2D farGlow;
uniform vec3 finish;   // glow, vignette, 1 when only what was drawn covers
uniform vec2 edgeStep; // distance of four reads that smooth the finest drawing; 0 where one is enough
#include "vignette.glsl"

void main()
{
    vec4 colour = texture(picture, place);
    if (edgeStep.x > 0.0)
    {
        colour = texture(picture, place + edgeStep) + texture(picture, place - edgeStep);
        colour += texture(picture, place + edgeStep * vec2(1.0, -1.0)) + texture(picture, place - edgeStep * vec2(1.0, -1.0));
        colour *= 0.25;
    }
    ivec2 texel = ivec2(place * vec2(textureSize(depths, 0)));
    gl_FragDepth = texelFetch(depths, texel, 0).r;
    vec3 glow = (texture(nearGlow, place).rgb * 0.55 + texture(farGlow, place).rgb * 0.9) * finish.x;
    colour.rgb = 1.0 - (1.0 - clamp(colour.rgb, 0.0, 1.0)) * (1.0 - clamp(glow, 0.0, 0.95));
    colour.rgb *= 1.0 - finish.y * corner(place);

    float cover = 1.0;
    if (finish.z > 0.5)
    {
        // The share of the fine texels on which something lies.
        ivec2 first = ivec2(place * vec2(textureSize(depths, 0)) * 0.5) * 2;
        cover = 0.0;
        for (int i = 0; i < 4; i++)
            cover += step(texelFetch(depths, first + ivec2(i & 1, i >> 1), 0).r, 0.99999) * 0.25;
        colour.rgb = min(colour.rgb, vec3(cover));
    }
    result = vec4(colour.rgb, cover);
}
