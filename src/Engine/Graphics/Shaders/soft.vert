#version 330
#include "copy.glsl"
layout(location = 0) in vec3 vertexPosition;
layout(location = 2) in vec4 vertexColour; // a: how much it covers
uniform mat4 viewProjection;
uniform vec2 lampLevels; // indoors, outdoors
uniform float isLight;
uniform float softLift; // towards the viewer, where the depth behind is coarse
out vec4 colour;

void main()
{
    gl_Position = viewProjection * vec4(whereSeen(toWorld(vertexPosition)), 1.0);
    gl_Position.z -= softLift * gl_Position.w;
    colour = vec4(unpackColour(copyOwn.x), vertexColour.a * copyOwn.z * mix(1.0, lampLevels.y, isLight * copyOwn.y));
}
