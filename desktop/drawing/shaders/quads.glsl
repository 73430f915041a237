// Interface, texts, sprites, particles: a texture in a colour. In the room they have fog.

uniform vec4 frame[81];
uniform vec4 item[9];
uniform sampler2D picture;

#define FOG_COLOR frame[5].rgb
#define FOG_START frame[6].x
#define FOG_PER_UNIT frame[6].y
#define COLOR item[4]
#define UV_SCALE item[6].xy
#define UV_OFFSET item[6].zw
#define IS_ADDED item[7].x
#define IS_TARGET item[7].y

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec2 place;
layout(location = 2) in vec4 paint;

out vec2 uv;
out vec4 tint;
out float fog;

void main()
{
    vec4 seen = position.x * item[0] + position.y * item[1] + position.z * item[2] + item[3];
    uv = place * UV_SCALE + UV_OFFSET;
    tint = paint * COLOR;
    fog = clamp((seen.w - FOG_START) * FOG_PER_UNIT, 0.0, 1.0);
    gl_Position = seen;
}

#else

in vec2 uv;
in vec4 tint;
in float fog;

out vec4 result;

void main()
{
    vec4 color = texture(picture, uv) * tint;
    // What a camera drew is already multiplied with its opacity; everything else is so now.
    color.rgb *= mix(color.a, tint.a, IS_TARGET);
    color.rgb = mix(color.rgb, FOG_COLOR * color.a * (1.0 - IS_ADDED), fog);
    color.a *= 1.0 - IS_ADDED;
    result = color;
}

#endif
