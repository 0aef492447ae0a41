#version 330
// Rectangles of the picture, each one instance: corner and opposite corner, 0 to 1 from the lower left.
layout(location = 0) in vec4 rectangle;
out vec2 place;

void main()
{
    int corner = gl_VertexID == 3 ? 1 : gl_VertexID == 4 ? 3 : gl_VertexID == 5 ? 2 : gl_VertexID;
    place = vec2((corner & 1) == 0 ? rectangle.x : rectangle.z, corner < 2 ? rectangle.y : rectangle.w);
    gl_Position = vec4(place * 2.0 - 1.0, 0.0, 1.0);
}
