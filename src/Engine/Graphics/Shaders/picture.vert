#version 330
// One triangle over the whole picture.
uniform float isUpsideDown; // for pictures whose rows are read from the top
out vec2 place;

void main()
{
    place = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0);
    gl_Position = vec4(place * 2.0 - 1.0, 0.0, 1.0);
    place.y = mix(place.y, 1.0 - place.y, isUpsideDown);
}
