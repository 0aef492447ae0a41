// From light to colours on the screen.
uniform vec3 darkTint;
uniform vec3 grade; // saturation, exposure, contrast

vec3 tone(vec3 light)
{
    light *= grade.y;
    // Colours stay as they are up to here; above, they roll off and pale instead of clipping.
    const float shoulder = 0.72;
    float peak = max(light.r, max(light.g, light.b));
    if (peak > shoulder)
    {
        float room = 1.0 - shoulder;
        float rolled = 1.0 - room * room / (peak + room - shoulder);
        light *= rolled / peak;
        light = mix(light, vec3(rolled), 1.0 - 1.0 / (0.12 * (peak - rolled) + 1.0));
    }

    vec3 colour = sqrt(light);
    colour = mix(colour, colour * colour * (3.0 - 2.0 * colour), grade.z);
    float grey = dot(colour, vec3(0.3, 0.59, 0.11));
    return mix(vec3(grey), colour, grade.x) + darkTint * (1.0 - grey) * (1.0 - grey);
}
