#version 330
#include "sky.glsl"
#include "tone.glsl"
#include "vignette.glsl"
in vec2 texel;
in vec4 colour;
in vec4 lightAndHaze;
flat in float isLit;
out vec4 result;
uniform sampler2D picture;
uniform float isOnlyDepth;
uniform float ownVignette; // for what is drawn into a finished picture

void main()
{
    result = texture(picture, texel) * colour;
    // What can be seen through hides nothing.
    if (isOnlyDepth > 0.5)
    {
        if (result.a < 0.5) discard;
        return;
    }

    if (isLit > 0.5)
    {
        vec3 own = result.rgb / max(result.a, 0.001);
        vec2 place = placeInPicture();
        vec3 seen = mix(tone(own * own * lightAndHaze.rgb), skyAt(place), lightAndHaze.a);
        result.rgb = seen * (1.0 - ownVignette * corner(place)) * result.a;
    }
}
