#version 330
in vec4 colour;
out vec4 result;

void main()
{
    result = vec4(colour.rgb, colour.a * colour.a * (3.0 - 2.0 * colour.a));
}
