// Share of the sun that reaches a place of a shadow map: the average over a square of reads whose rim is weighted, so
// that the edge of a shadow is soft and has no steps.
float sunReaching(sampler2D map, vec3 place)
{
    if (place.x < 0.0 || place.y < 0.0 || place.x > 1.0 || place.y > 1.0) return 1.0;
    const int reach = SHADOW_REACH;
    vec2 texel = place.xy * vec2(textureSize(map, 0)) - 0.5;
    ivec2 first = ivec2(floor(texel));
    vec2 part = texel - vec2(first);
    float reached = 0.0;
    for (int y = 1 - reach; y <= reach; y++)
    {
        float row = 0.0;
        for (int x = 1 - reach; x <= reach; x++)
        {
            float weight = x == 1 - reach ? 1.0 - part.x : x == reach ? part.x : 1.0;
            row += weight * step(place.z, texelFetch(map, first + ivec2(x, y), 0).r);
        }
        reached += row * (y == 1 - reach ? 1.0 - part.y : y == reach ? part.y : 1.0);
    }
    // Towards the map's edge shadows fade, or they would be cut off there.
    vec2 aside = abs(place.xy * 2.0 - 1.0);
    return mix(reached / float((2 * reach - 1) * (2 * reach - 1)), 1.0, smoothstep(0.85, 1.0, max(aside.x, aside.y)));
}
