// The edge round an outlined thing: the mesh pushed outwards by some pixels, in one colour.

uniform vec4 frame[81];
uniform vec4 item[9];

#define EYE frame[4].xyz
#define CORNER_STEP frame[6].zw
#define COLOR item[4]
#define WIDTH item[5].xy
#define BACK item[5].z

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 4) in vec3 outwards;

void main()
{
    vec3 world = position.x * item[0].xyz + position.y * item[1].xyz + position.z * item[2].xyz + item[3].xyz;
    world += BACK * normalize(world - EYE);
    vec3 way = outwards.x * item[0].xyz + outwards.y * item[1].xyz + outwards.z * item[2].xyz;
    vec4 seen = world.x * frame[0] + world.y * frame[1] + world.z * frame[2] + frame[3];
    if (CORNER_STEP.y > 0.0 && seen.w > 0.2)
        seen.xy = floor(seen.xy / seen.w / CORNER_STEP + 0.5) * CORNER_STEP * seen.w;
    vec2 aside = (way.x * frame[0] + way.y * frame[1] + way.z * frame[2]).xy / WIDTH;
    seen.xy += aside / max(length(aside), 1e-6) * WIDTH * seen.w;
    gl_Position = seen;
}

#else

out vec4 result;

void main()
{
    result = COLOR;
}

#endif
