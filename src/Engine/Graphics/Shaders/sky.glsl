// The painted sky at a place of the picture, 0 to 1 from its lower left corner. Haze fades into it.
uniform vec2 pictureSize;
uniform float pictureStart; // the first row that is drawn now
uniform vec3 skyTop;
uniform vec3 skyMiddle;
uniform vec3 skyBottom;
uniform vec3 skyGlow;
uniform vec3 skyPlaces; // height of the middle colour, place of the glow

vec2 placeInPicture()
{
    return vec2(gl_FragCoord.x, gl_FragCoord.y + pictureStart) / pictureSize;
}

vec3 skyAt(vec2 place)
{
    float middle = skyPlaces.x;
    vec3 colour = place.y < middle
        ? mix(skyBottom, skyMiddle, smoothstep(0.0, 1.0, place.y / middle))
        : mix(skyMiddle, skyTop, smoothstep(0.0, 1.0, (place.y - middle) / (1.0 - middle)));
    vec2 away = (place - skyPlaces.yz) * vec2(1.0, 1.5);
    return colour + skyGlow * exp(-dot(away, away) * 5.0);
}
