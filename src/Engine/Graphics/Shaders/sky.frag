#version 330
#include "sky.glsl"
in vec2 place;
out vec4 result; // a: how much of it glows
uniform float stars;
uniform float northernLights;
uniform float ownVignette;
#include "vignette.glsl"

float chance(vec2 seed)
{
    return fract(sin(dot(seed, vec2(12.9898, 78.233))) * 43758.5453);
}

// Three curtains in folds: green and bright at the lower hem, violet where they fade upwards.
vec3 curtains()
{
    vec3 light = vec3(0.0);
    for (int i = 0; i < 3; i++)
    {
        float number = float(i);
        float way = place.x * (4.2 + 1.3 * number) + 2.4 * number;
        float hem = 0.775 + 0.05 * number + 0.026 * sin(way) + 0.012 * sin(2.7 * way + number);
        float above = place.y - hem;
        float rays = 0.7 + 0.3 * sin((58.0 + 17.0 * number) * place.x + 5.0 * sin(way));
        float strength = smoothstep(-0.008, 0.014, above) * exp(-above * (13.0 + 3.0 * number)) * rays * (0.55 + 0.45 * sin(1.3 * way + 1.0));
        light += strength * mix(vec3(0.16, 0.72, 0.46), vec3(0.48, 0.24, 0.72), smoothstep(0.0, 0.13, above));
    }

    return light;
}

void main()
{
    vec3 colour = skyAt(place);
    float glow = 0.0;
    if (northernLights > 0.0)
    {
        colour += curtains() * northernLights;
    }

    if (stars > 0.0)
    {
        // At most one star in each cell of a grid.
        float unit = min(pictureSize.y, pictureSize.x * 16.0 / 9.0);
        vec2 grid = place * pictureSize / unit * 46.0;
        vec2 cell = floor(grid);
        float kind = chance(cell);
        vec2 away = fract(grid) - 0.2 - 0.6 * vec2(chance(cell + 7.0), chance(cell + 3.0));
        float star = smoothstep(0.05 + 0.05 * kind, 0.0, length(away)) * step(0.5, kind) * smoothstep(0.8, 0.9, place.y) * stars;
        colour += star * vec3(0.9, 0.9, 0.8);

        // The moon hangs between the signs at the top, in a wide picture beside them: a disc less a second disc.
        vec3 hangs = pictureSize.x < 0.95 * pictureSize.y ? vec3(0.177, 0.077, 0.0165) : vec3(0.43, 0.077, 0.032);
        vec2 middle = vec2(0.5 * pictureSize.x, pictureSize.y) + vec2(hangs.x, -hangs.y) * unit;
        vec2 moon = (place * pictureSize - middle) / (hangs.z * unit);
        float disc = smoothstep(1.0, 0.9, length(moon));
        float cut = smoothstep(0.92, 0.82, length(moon - vec2(-0.6, 0.38)));
        float crescent = clamp(disc - cut, 0.0, 1.0) * stars;
        colour = mix(colour, vec3(1.0, 0.96, 0.82), crescent);
        glow = max(star * 0.3, crescent * 0.6);
    }

    result = vec4(colour * (1.0 - ownVignette * corner(place)), glow);
}
