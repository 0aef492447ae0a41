// How far a place lies in the picture's corners.
float corner(vec2 place)
{
    vec2 away = place - 0.5;
    return smoothstep(0.12, 0.75, dot(away, away) * 1.6);
}
