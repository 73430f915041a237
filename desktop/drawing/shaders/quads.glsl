// Interface, texts, sprites, particles: a texture in a colour, and with FOG in the room's fog. The part for the pixels stays
// this short because the software renderer has a fast way for just that. With UNEVEN the texture isn't shown at a whole multiple
// of its size: each pixel mixes what it covers, so that no stroke is lost or doubled.

uniform vec4 frame[81];
uniform vec4 item[9];
uniform sampler2D picture;

#define FOG_COLOR frame[5].rgb
#define FOG_START frame[6].x
#define FOG_PER_UNIT frame[6].y
#define COLOR item[4]
#define UV_SCALE item[6].xy
#define UV_OFFSET item[6].zw
// 1 for what is added to the things behind it.
#define IS_ADDED item[7].x
// 1 for what a camera drew: it is already multiplied with its opacity.
#define IS_TARGET item[7].y

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec2 place;
layout(location = 2) in vec4 paint;

out vec2 uv;
out vec4 tint;
#ifdef FOG
out vec3 added;
#endif

void main()
{
    vec4 seen = position.x * item[0] + position.y * item[1] + position.z * item[2] + item[3];
    uv = place * UV_SCALE + UV_OFFSET;
    tint = paint * COLOR;
    tint.rgb *= mix(1.0, tint.a, IS_TARGET);
#ifdef FOG
    float fog = clamp((seen.w - FOG_START) * FOG_PER_UNIT, 0.0, 1.0);
    tint.rgb *= 1.0 - fog;
    added = FOG_COLOR * (fog - fog * IS_ADDED);
#endif
    gl_Position = seen;
}

#else

in vec2 uv;
in vec4 tint;
#ifdef FOG
in vec3 added;
#endif

out vec4 result;

#ifdef UNEVEN
vec4 covered()
{
    vec2 size = vec2(textureSize(picture, 0));
    vec2 reach = 0.5 * fwidth(uv) * size;
    vec2 from = clamp(uv * size - reach, vec2(0.0), size);
    vec2 to = clamp(uv * size + reach, vec2(0.0), size);
    vec4 sum = vec4(0.0);
    for (float y = floor(from.y); y < to.y; y++)
        for (float x = floor(from.x); x < to.x; x++)
        {
            vec2 part = min(vec2(x, y) + 1.0, to) - max(vec2(x, y), from);
            sum += part.x * part.y * texelFetch(picture, ivec2(x, y), 0);
        }
    return sum / ((to.x - from.x) * (to.y - from.y));
}
#else
#define covered() texture(picture, uv)
#endif

void main()
{
    result = covered() * tint;
#ifdef FOG
    result.rgb += added;
#endif
}

#endif
