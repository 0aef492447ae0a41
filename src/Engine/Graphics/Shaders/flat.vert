#version 330
// A part of a picture, one instance each: its lower left corner and the edges that begin there, in the scene and in the picture.
#include "bend.glsl"
layout(location = 0) in vec3 corner;
layout(location = 1) in vec3 across;
layout(location = 2) in vec3 up;
layout(location = 3) in vec4 texels;
layout(location = 4) in vec4 tint;
uniform mat4 viewProjection;
out vec2 texel;
out vec4 colour;

void main()
{
    int number = gl_VertexID == 3 ? 1 : gl_VertexID == 4 ? 3 : gl_VertexID == 5 ? 2 : gl_VertexID;
    vec2 way = vec2(number & 1, number >> 1);
    texel = texels.xy + texels.zw * way;
    colour = tint;
    gl_Position = viewProjection * vec4(whereSeen(corner + across * way.x + up * way.y), 1.0);
}
