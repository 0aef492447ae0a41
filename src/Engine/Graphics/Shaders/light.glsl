// The light of the hour, and the air between the viewer and a place.
uniform vec3 eye;
uniform vec3 sunDirection;
uniform vec3 sunLight;
uniform vec3 lightAbove;
uniform vec3 lightBelow;
uniform vec3 fillLight;
uniform vec3 lampLight;
uniform vec2 lampLevels; // indoors, outdoors
uniform vec3 haze;       // start, end, most
uniform vec2 mist;       // start, most

const float MIST_HEIGHT = 3.0;

vec3 lightWithoutSun(vec3 normal)
{
    return mix(lightBelow, lightAbove, normal.y * 0.5 + 0.5) + fillLight * max(0.0, normal.z * 0.7 + normal.y * 0.2 + 0.1);
}

float hazeBefore(vec3 position, float distance)
{
    float far = clamp((distance - haze.x) / (haze.y - haze.x), 0.0, 1.0);
    float low = clamp(1.0 - position.y / MIST_HEIGHT, 0.0, 1.0) * clamp((distance - mist.x) / MIST_HEIGHT - 1.0, 0.0, 1.0);
    return 1.0 - (1.0 - (1.0 - exp(-far * far * 3.2)) * haze.z) * (1.0 - low * mist.y);
}
