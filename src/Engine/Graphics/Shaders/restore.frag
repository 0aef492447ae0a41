#version 330
// Puts a finished picture back with its depth, so that more can be drawn into it, more finely if need be.
in vec2 place;
out vec4 result;
uniform sampler2D picture;
uniform sampler2D depths;

void main()
{
    ivec2 texel = ivec2(place * vec2(textureSize(picture, 0)));
#ifdef IS_SMOOTH
    result = texture(picture, place);
#else
    result = texelFetch(picture, texel, 0);
#endif
    gl_FragDepth = texelFetch(depths, texel, 0).r;
}
