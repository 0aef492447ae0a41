#version 330
#include "copy.glsl"
#include "light.glsl"
layout(location = 0) in vec3 vertexPosition;
layout(location = 1) in vec4 vertexNormal; // w: what kind of surface
layout(location = 2) in vec4 vertexColour; // a: how much it shines by itself
layout(location = 3) in vec4 vertexBaked;  // openness, lamps indoors, lamps outdoors

uniform mat4 viewProjection;
uniform mat4 sunProjection;
uniform float shadowTexel; // its size in the scene
uniform vec3 rimLight;
uniform vec3 windowLight;
uniform vec3 shadeTint;

out vec3 ambient;
out vec3 sun;
out vec3 sunPlace;
out vec2 hazeAndGlow;

void main()
{
    vec3 position = toWorld(vertexPosition);
    // The inverse scale keeps normals upright on stretched copies.
    mat3 turn = transpose(mat3(copyX.xyz, copyY.xyz, copyZ.xyz));
    vec3 normal = normalize(turn * (vertexNormal.xyz / vec3(dot(turn[0], turn[0]), dot(turn[1], turn[1]), dot(turn[2], turn[2]))));

    int surface = int(vertexNormal.w * 127.0 + 0.5);
    float shine = vertexColour.a;
    float moves = step(0.5, copyOwn.w);
    float flash = moves * (copyOwn.w - 1.0);

    vec3 colour = vertexColour.rgb;
    if (surface == 1) colour *= unpackColour(copyOwn.x);
    if (surface == 2) colour *= unpackColour(copyOwn.y);
    colour *= colour;

    float open = vertexBaked.x;
    // Baked places know their lamps; what moves takes the light around it, mostly from above and in front.
    float around = copyOwn.z * (0.62 + 0.38 * normal.y + 0.25 * max(normal.z, 0.0)) * open;
    float lamps = mix(vertexBaked.y * 4.0, around, moves);
    float streetLamps = vertexBaked.z * 4.0 * (1.0 - moves);

    vec3 light = lightWithoutSun(normal);
    light *= mix(shadeTint, vec3(1.0), open);
    light += lampLight * (lamps * lampLevels.x + streetLamps * lampLevels.y);

    vec3 own = vec3(0.0);
    float glow = 0.0;
    if (surface == 3)
    {
        own = windowLight * colour * shine;
        colour *= 1.0 - 0.85 * shine;
    }
    else if (surface >= 4)
    {
        bool indoors = surface == 4;
        float level = indoors ? lampLevels.x : lampLevels.y;
        own = colour * shine * ((indoors ? 0.35 : 0.12) + 1.25 * level);
        glow = shine * clamp(level, indoors ? 0.12 : 0.0, 1.0);
        colour *= 0.6;
    }
    else
    {
        own = colour * shine;
        glow = shine * 0.6;
    }

    vec3 toEye = eye - position;
    float distance = length(toEye);
    float grazing = 1.0 - max(dot(normal, toEye / distance), 0.0);
    grazing *= grazing * grazing;

    ambient = colour * light + own + rimLight * grazing * (normal.y * 0.4 + 0.6) * open * (0.35 + colour) + flash;
    sun = colour * sunLight * max(dot(normal, sunDirection), 0.0) * smoothstep(0.0, 0.25, open);
    // Looked up off the surface by as much as is read around the place, or it would shade itself.
    sunPlace = (sunProjection * vec4(position + normal * shadowTexel * (float(SHADOW_REACH) + 0.6), 1.0)).xyz * 0.5 + 0.5;
    gl_Position = viewProjection * vec4(whereSeen(position), 1.0);

    hazeAndGlow = vec2(hazeBefore(position, distance), glow);
}
