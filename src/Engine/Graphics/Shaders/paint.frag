#version 330
in vec2 texel;
in vec4 colour;
out vec4 result;
uniform sampler2D picture;

void main()
{
    result = texture(picture, texel) * colour;
}
