// Interface, texts, sprites, particles: a texture in a colour, and with FOG in the room's fog. The part for the pixels stays
// this short because the software renderer has a fast way for just that.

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

void main()
{
    result = texture(picture, uv) * tint;
#ifdef FOG
    result.rgb += added;
#endif
}

#endif
