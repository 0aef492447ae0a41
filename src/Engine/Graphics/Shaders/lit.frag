#version 330
#include "sky.glsl"
#include "tone.glsl"
#include "shadow.glsl"
#include "vignette.glsl"
uniform float ownVignette; // for what is drawn into a finished picture
uniform sampler2D shadowMap;
in vec3 ambient;
in vec3 sun;
in vec3 sunPlace;
in vec2 hazeAndGlow;
out vec4 result; // a: how much of it glows

void main()
{
    vec3 colour = tone(ambient + sun * sunReaching(shadowMap, sunPlace));
    vec2 place = placeInPicture();
    colour = mix(colour, skyAt(place), hazeAndGlow.x) * (1.0 - ownVignette * corner(place));
    result = vec4(colour, hazeAndGlow.y * (1.0 - hazeAndGlow.x));
}
