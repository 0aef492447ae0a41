#version 330
// Makes a picture smaller and, the first time, keeps only what glows or is nearly white.
in vec2 place;
out vec4 result;
uniform sampler2D picture;
uniform vec2 texelStep;
uniform float isFirst;

void main()
{
    vec3 sum = vec3(0.0);
    for (int y = 0; y < 2; y++)
        for (int x = 0; x < 2; x++)
        {
            vec4 read = texture(picture, place + (vec2(x, y) * 2.0 - 1.0) * texelStep);
            float peak = max(read.r, max(read.g, read.b));
            sum += read.rgb * mix(1.0, read.a + max(0.0, peak - 0.93) * 1.2 * (1.0 - read.a), isFirst);
        }
    result = vec4(sum * 0.25, 1.0);
}
