uniform vec4 bend; // how much the world bends away, sideways and up, and how far back each begins

vec3 whereSeen(vec3 place)
{
    vec2 far = max(-place.zz - bend.zw, 0.0);
    return place + vec3(far * far * bend.xy, 0.0);
}
