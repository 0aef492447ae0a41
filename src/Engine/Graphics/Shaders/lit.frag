#version 330
#include "sky.glsl"
#include "tone.glsl"
#include "shadow.glsl"
in vec3 ambient;
in vec3 sun;
in vec3 sunPlace;
in vec2 hazeAndGlow;
out vec4 result; // a: how much of it glows

void main()
{
    vec3 colour = tone(ambient + sun * sunReaching(sunPlace));
    colour = mix(colour, skyAt(gl_FragCoord.xy / pictureSize), hazeAndGlow.x);
    result = vec4(colour, hazeAndGlow.y * (1.0 - hazeAndGlow.x));
}
