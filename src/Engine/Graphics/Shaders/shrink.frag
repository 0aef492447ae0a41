#version 330
// Shows a picture that was drawn more finely than it is shown.
in vec2 place;
out vec4 result;
uniform sampler2D picture;
uniform vec2 pictureRows; // the share of the picture that is in it: where it starts, and how many times it fits

void main()
{
    result = texture(picture, vec2(place.x, (place.y - pictureRows.x) * pictureRows.y));
}
