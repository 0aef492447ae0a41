#version 330
// Darkens a finished picture where something that moves keeps the sun away.
#include "shadow.glsl"
in vec2 place;
out vec4 result;
uniform sampler2D depths;       // of the picture
uniform sampler2D stillShadows;
uniform sampler2D movingShadows;
uniform mat4 fromPicture;
uniform mat4 sunProjection;
uniform vec3 groundShade; // light on the ground without the sun
uniform vec3 groundSun;   // what the sun adds

void main()
{
    float depth = texelFetch(depths, ivec2(place * vec2(textureSize(depths, 0))), 0).r;
    vec4 position = fromPicture * vec4(vec3(place, depth) * 2.0 - 1.0, 1.0);
    vec3 sunPlace = (sunProjection * vec4(position.xyz / position.w, 1.0)).xyz * 0.5 + 0.5;
    float moving = sunReaching(movingShadows, sunPlace);
    const float slack = 0.0015;
    vec3 sun = groundSun * sunReaching(stillShadows, sunPlace - vec3(0.0, 0.0, slack));
    result = vec4(sqrt((groundShade + sun * moving) / (groundShade + sun)), 1.0);
}
