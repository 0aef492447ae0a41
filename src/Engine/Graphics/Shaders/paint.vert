#version 330
layout(location = 0) in vec2 vertexPosition;
layout(location = 1) in vec2 vertexTexel;
layout(location = 2) in vec4 vertexColour;
uniform vec2 windowSize;
out vec2 texel;
out vec4 colour;

void main()
{
    texel = vertexTexel;
    colour = vertexColour;
    gl_Position = vec4(vertexPosition.x / windowSize.x * 2.0 - 1.0, 1.0 - vertexPosition.y / windowSize.y * 2.0, 0.0, 1.0);
}
