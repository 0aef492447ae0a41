#version 330
in vec2 texel;
in vec4 colour;
out vec4 result;
uniform sampler2D picture;
uniform float isOnlyDepth;

void main()
{
    result = texture(picture, texel) * colour;
    // What can be seen through hides nothing.
    if (isOnlyDepth > 0.5 && result.a < 0.5) discard;
}
