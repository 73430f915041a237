// Solid and see-through meshes: painted colours, lamps, fog. Its rows are filled in Painter.cs and Painter.Meshes.cs.
// LIT: lamps and ambient light count. SOLID: nothing behind shows. EFFECTS: dissolving, sacred glow and foil, which only few things need.
// Light and fog are reckoned at the corners, so that a pixel costs one look into the texture and one sum: the picture is
// drawn by the processor where there is no graphics card.

uniform vec4 frame[81];
uniform vec4 item[9];
uniform sampler2D picture;

#define EYE frame[4].xyz
#define FOG_COLOR frame[5].rgb
#define TIME frame[5].w
#define FOG_START frame[6].x
#define FOG_PER_UNIT frame[6].y
#define CORNER_STEP frame[6].zw
#define AMBIENT_ABOVE frame[7].rgb
#define AMBIENT_BELOW frame[8].rgb
#define LIGHT(i, part) frame[9 + 3 * (i) + (part)]

#define COLOR item[4]
#define EMISSION item[5].rgb
#define LIGHTS item[5].w
#define UV_SCALE item[6].xy
#define UV_OFFSET item[6].zw
#define DISSOLVED item[7].x
#define SACRED item[7].y
#define FOIL item[7].zw
// 1 for what is added to the things behind it.
#define IS_ADDED item[8].x

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec3 direction;
layout(location = 2) in vec2 place;
layout(location = 3) in vec4 paint;

out vec2 uv;
out vec4 tint;
out vec3 added;
#ifdef EFFECTS
out vec3 own;
out vec3 world;
out vec3 normal;
#endif

vec3 lamps(vec3 at, vec3 up)
{
    vec3 sum = mix(AMBIENT_BELOW, AMBIENT_ABOVE, up.y * 0.5 + 0.5);
    // One bit for each lamp that reaches this thing.
    uint left = uint(LIGHTS);
    while (left != 0u)
    {
        uint bit = left & (~left + 1u);
        left ^= bit;
        int i = int(log2(float(bit)) + 0.5);
        vec4 where = LIGHT(i, 0);
        vec4 shine = LIGHT(i, 1);
        vec4 cone = LIGHT(i, 2);
        vec3 way = where.xyz - at;
        float squared = dot(way, way) + 0.0001;
        float near = max(0.0, 1.0 - squared * where.w);
        way *= inversesqrt(squared);
        float facing = max(0.0, dot(way, up) * 0.8 + 0.2);
        float inside = clamp(dot(way, cone.xyz) * cone.w + shine.w, 0.0, 1.0);
        sum += shine.rgb * (near * near * facing * inside);
    }
    // Where many lamps meet, colours stay colours instead of burning out.
    return sum / (1.0 + 0.25 * max(sum.r, max(sum.g, sum.b)));
}

void main()
{
    vec3 at = position.x * item[0].xyz + position.y * item[1].xyz + position.z * item[2].xyz + item[3].xyz;
    vec4 seen = at.x * frame[0] + at.y * frame[1] + at.z * frame[2] + frame[3];
    // Divided by the square of each axis, normals stay upright on unevenly scaled things.
    vec3 up = normalize(direction.x * item[0].xyz / dot(item[0].xyz, item[0].xyz)
        + direction.y * item[1].xyz / dot(item[1].xyz, item[1].xyz)
        + direction.z * item[2].xyz / dot(item[2].xyz, item[2].xyz));

    uv = place * UV_SCALE + UV_OFFSET;
    tint = paint * COLOR;
#ifdef LIT
    tint.rgb *= lamps(at, up);
#endif
    tint.rgb += EMISSION * paint.rgb;
    float fog = clamp((seen.w - FOG_START) * FOG_PER_UNIT, 0.0, 1.0);
    tint.rgb *= 1.0 - fog;
    added = EMISSION * (0.25 - 0.25 * fog) + FOG_COLOR * (fog - fog * IS_ADDED);
#ifdef EFFECTS
    own = position;
    world = at;
    normal = up;
#endif

    if (CORNER_STEP.y > 0.0 && seen.w > 0.2)
        seen.xy = floor(seen.xy / seen.w / CORNER_STEP + 0.5) * CORNER_STEP * seen.w;
    gl_Position = seen;
}

#else

in vec2 uv;
in vec4 tint;
in vec3 added;
#ifdef EFFECTS
in vec3 own;
in vec3 world;
in vec3 normal;
#endif

out vec4 result;

#ifdef EFFECTS
float noise(vec3 at)
{
    return fract(sin(dot(floor(at), vec3(12.99, 78.23, 37.72))) * 43758.5);
}

vec3 rainbow(float at)
{
    return clamp(abs(fract(at + vec3(0.0, 0.667, 0.333)) * 6.0 - 3.0) - 1.0, 0.0, 1.0);
}

vec3 effects(vec3 color)
{
    vec3 sum = vec3(0.0);
    if (DISSOLVED > 0.0)
    {
        float left = mix(noise(own * 40.0), noise(own * 13.0), 0.5) - DISSOLVED * 1.02;
        if (left < 0.0)
            discard;
        sum += vec3(1.0, 0.45, 0.1) * clamp(1.0 - left * 12.0, 0.0, 1.0);
    }
    vec3 sight = normalize(EYE - world);
    float edge = 1.0 - abs(dot(sight, normalize(normal)));
    // Mostly white things, which added light would only bleach.
    color = mix(color, vec3(1.0, 0.82, 0.42), SACRED * clamp(edge * edge * 0.8 + 0.08 + 0.08 * sin(TIME * 2.0 + own.y * 6.0), 0.0, 1.0));
    float sweep = fract(uv.x + uv.y * 0.6 + dot(sight, vec3(0.9, 0.7, 0.0)) + TIME * 0.05);
    float band = 1.0 - abs(sweep * 2.0 - 1.0);
    sum += FOIL.x * vec3(0.5, 0.55, 0.6) * pow(band, 6.0);
    sum += FOIL.y * rainbow(sweep * 2.0) * (0.16 + 0.5 * pow(band, 4.0));
    return color + sum;
}
#endif

void main()
{
    vec4 color = texture(picture, uv) * tint;
    color.rgb += added;
#ifdef EFFECTS
    color.rgb = effects(color.rgb);
#endif
#ifdef SOLID
    color.a = 1.0;
#endif
    result = color;
}

#endif
