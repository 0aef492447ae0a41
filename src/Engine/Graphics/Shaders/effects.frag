#version 330
// What a camera does to its finished picture.
in vec2 place;
out vec4 result;
uniform sampler2D picture;
uniform sampler2D blurred;
uniform vec2 effects; // greyness, blur

void main()
{
    vec3 colour = mix(texture(picture, place).rgb, texture(blurred, place).rgb, min(1.0, effects.y * 2.0));
    float grey = dot(colour, vec3(0.3, 0.59, 0.11));
    result = vec4(mix(colour, vec3(grey), effects.x), 1.0);
}
