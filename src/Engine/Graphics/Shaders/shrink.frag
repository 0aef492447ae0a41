#version 330
// Shows a picture that was drawn more finely than it is shown.
in vec2 place;
out vec4 result;
uniform sampler2D picture;

void main()
{
    result = texture(picture, place);
}
