#version 330
// Shows a picture as it is, smoothly made smaller when it is drawn finer than shown.
in vec2 place;
out vec4 result;
uniform sampler2D picture;

void main()
{
    result = texture(picture, place);
}
