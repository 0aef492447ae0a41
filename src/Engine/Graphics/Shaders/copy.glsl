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

uniform vec4 bend; // how much the world bends away, sideways and up, and how far back each begins

vec3 whereSeen(vec3 place)
{
    vec2 far = max(-place.zz - bend.zw, 0.0);
    return place + vec3(far * far * bend.xy, 0.0);
}

vec3 unpackColour(float whole)
{
    return vec3(mod(whole, 256.0), mod(floor(whole / 256.0), 256.0), floor(whole / 65536.0)) / 255.0;
}
