#version 330
// What a camera does to its finished picture.
in vec2 place;
out vec4 result;
uniform sampler2D picture;
uniform sampler2D nearGlow; // blurred a little
uniform sampler2D farGlow;  // blurred a lot
uniform vec2 effects;       // greyness, blur

void main()
{
    vec4 colour = texture(picture, place);
    colour = mix(colour, texture(nearGlow, place), clamp(effects.y * 3.0, 0.0, 1.0));
    colour = mix(colour, texture(farGlow, place), clamp(effects.y * 1.5 - 0.5, 0.0, 1.0));
    float grey = dot(colour.rgb, vec3(0.3, 0.59, 0.11));
    result = vec4(mix(colour.rgb, vec3(grey), effects.x), colour.a);
}
