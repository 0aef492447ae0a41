#version 330
// A soft blur in one direction; reads between texels take two of them at once.
in vec2 place;
out vec4 result;
uniform sampler2D picture;
uniform vec2 texelStep;

void main()
{
    result = texture(picture, place) * 0.227
        + (texture(picture, place + texelStep * 1.385) + texture(picture, place - texelStep * 1.385)) * 0.316
        + (texture(picture, place + texelStep * 3.231) + texture(picture, place - texelStep * 3.231)) * 0.0703;
}
