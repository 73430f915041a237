// Solid and see-through meshes: painted colours, a few lamps, fog. Laid out by Painter.Meshes.cs.
// LIT: lamps and ambient light count. NUMBERS: dissolving, sacred glow and foil, which only few things need.

uniform vec4 frame[54];
uniform vec4 item[9];
uniform sampler2D picture;

#define EYE frame[4].xyz
#define COLOR_STEPS frame[4].w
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
// Solid: 0, 1. Transparent: 1, 1. Added to what is behind: 1, 0.
#define IS_SEE_THROUGH item[8].x
#define COVERS item[8].y

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec3 direction;
layout(location = 2) in vec2 place;
layout(location = 3) in vec4 paint;

out vec3 world;
out vec3 normal;
out vec2 uv;
out vec4 tint;
#ifdef NUMBERS
out vec3 own;
#endif

void main()
{
    world = position.x * item[0].xyz + position.y * item[1].xyz + position.z * item[2].xyz + item[3].xyz;
    // Divided by the square of each axis, normals stay upright on unevenly scaled things.
    normal = direction.x * item[0].xyz / dot(item[0].xyz, item[0].xyz)
        + direction.y * item[1].xyz / dot(item[1].xyz, item[1].xyz)
        + direction.z * item[2].xyz / dot(item[2].xyz, item[2].xyz);
    uv = place * UV_SCALE + UV_OFFSET;
    tint = paint * COLOR;
#ifdef NUMBERS
    own = position;
#endif
    vec4 seen = world.x * frame[0] + world.y * frame[1] + world.z * frame[2] + frame[3];
    if (CORNER_STEP.y > 0.0 && seen.w > 0.2)
        seen.xy = floor(seen.xy / seen.w / CORNER_STEP + 0.5) * CORNER_STEP * seen.w;
    gl_Position = seen;
}

#else

in vec3 world;
in vec3 normal;
in vec2 uv;
in vec4 tint;
#ifdef NUMBERS
in vec3 own;
#endif

out vec4 result;

vec3 lamps(vec3 up)
{
    vec3 sum = mix(AMBIENT_BELOW, AMBIENT_ABOVE, up.y * 0.5 + 0.5);
    for (uint row = uint(LIGHTS); row != 0u; row >>= 4u)
    {
        int i = int(row & 15u) - 1;
        vec4 where = LIGHT(i, 0);
        vec4 shine = LIGHT(i, 1);
        vec4 cone = LIGHT(i, 2);
        vec3 way = where.xyz - world;
        float squared = dot(way, way);
        float left = max(0.0, 1.0 - squared * where.w);
        way *= inversesqrt(squared);
        float facing = max(0.0, dot(way, up) * 0.8 + 0.2);
        float inside = clamp(dot(way, cone.xyz) * cone.w + shine.w, 0.0, 1.0);
        sum += shine.rgb * (left * left * facing * inside);
    }
    return sum;
}

#ifdef NUMBERS
float noise(vec3 at)
{
    at = floor(at);
    return fract(sin(dot(at, vec3(12.99, 78.23, 37.72))) * 43758.5);
}

vec3 rainbow(float at)
{
    return clamp(abs(fract(at + vec3(0.0, 0.667, 0.333)) * 6.0 - 3.0) - 1.0, 0.0, 1.0);
}
#endif

void main()
{
    vec4 color = texture(picture, uv) * tint;
    vec3 glow = EMISSION * (color.rgb + 0.25);
#ifdef LIT
    vec3 up = normalize(normal);
    color.rgb *= lamps(up);
#endif
    color.rgb += glow;
#ifdef NUMBERS
    float left = mix(noise(own * 40.0), noise(own * 13.0), 0.5) - DISSOLVED * 1.02;
    if (left < 0.0 && DISSOLVED > 0.0)
        discard;
    if (DISSOLVED > 0.0)
        color.rgb += vec3(1.0, 0.45, 0.1) * clamp(1.0 - left * 12.0, 0.0, 1.0);
    vec3 sight = normalize(EYE - world);
    float edge = 1.0 - abs(dot(sight, normalize(normal)));
    color.rgb += SACRED * vec3(1.0, 0.8, 0.4) * (edge * edge * 0.7 + 0.12 + 0.08 * sin(TIME * 2.0 + own.y * 6.0));
    float sweep = fract(uv.x + uv.y * 0.6 + dot(sight, vec3(0.9, 0.7, 0.0)) + TIME * 0.05);
    color.rgb += FOIL.x * vec3(0.5, 0.55, 0.6) * pow(1.0 - abs(sweep * 2.0 - 1.0), 6.0);
    color.rgb += FOIL.y * rainbow(sweep * 2.0) * (0.16 + 0.5 * pow(1.0 - abs(sweep * 2.0 - 1.0), 4.0));
#endif
    float fog = clamp((1.0 / gl_FragCoord.w - FOG_START) * FOG_PER_UNIT, 0.0, 1.0);
    color.rgb = mix(color.rgb, FOG_COLOR * COVERS, fog);
    if (COLOR_STEPS > 0.0)
        color.rgb = floor(color.rgb * COLOR_STEPS + 0.5) / COLOR_STEPS;
    float opacity = mix(1.0, color.a, IS_SEE_THROUGH);
    result = vec4(color.rgb, COVERS) * opacity;
}

#endif
