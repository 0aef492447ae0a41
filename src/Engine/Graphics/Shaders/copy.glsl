#include "bend.glsl"
// One copy of a model: three rows of its place, then packed colours, lamp light and 1 + flash for what moves.
layout(location = 8) in vec4 copyX;
layout(location = 9) in vec4 copyY;
layout(location = 10) in vec4 copyZ;
layout(location = 11) in vec4 copyOwn;

vec3 toWorld(vec3 position)
{
    vec4 p = vec4(position, 1.0);
    return vec3(dot(copyX, p), dot(copyY, p), dot(copyZ, p));
}

vec3 unpackColour(float whole)
{
    return vec3(mod(whole, 256.0), mod(floor(whole / 256.0), 256.0), floor(whole / 65536.0)) / 255.0;
}
