#version 330
// A part of a picture, one instance each: its lower left corner and the edges that begin there, in the scene and in the picture.
#include "bend.glsl"
#include "light.glsl"
layout(location = 0) in vec3 corner;
layout(location = 1) in vec3 across;
layout(location = 2) in vec3 up;
layout(location = 3) in vec4 texels;
layout(location = 4) in vec4 tint;
layout(location = 5) in float lamps; // below 0 it shows its own colours
uniform mat4 viewProjection;
out vec2 texel;
out vec4 colour;
out vec4 lightAndHaze;
flat out float isLit;

void main()
{
    int number = gl_VertexID == 3 ? 1 : gl_VertexID == 4 ? 3 : gl_VertexID == 5 ? 2 : gl_VertexID;
    vec2 way = vec2(number & 1, number >> 1);
    vec3 position = corner + across * way.x + up * way.y;
    texel = texels.xy + texels.zw * way;
    colour = tint;
    isLit = step(0.0, lamps);
    vec3 toEye = eye - position;
    vec3 normal = normalize(cross(across, up));
    normal *= dot(normal, toEye) < 0.0 ? -1.0 : 1.0;
    vec3 light = lightWithoutSun(normal) + lampLight * lamps * lampLevels.x + sunLight * max(dot(normal, sunDirection), 0.0);
    lightAndHaze = vec4(light, hazeBefore(position, length(toEye)));
    gl_Position = viewProjection * vec4(whereSeen(position), 1.0);
}
