// An old tube: lines and a faint glow, and a slightly curved glass in a dark frame. Text must stay easy to read.

#ifndef VERTEX

uniform sampler2D picture;
uniform vec4 item[2];

#define SIZE item[0].xy
#define TIME item[0].z
#define BORDER item[1].x
#define EFFECTS item[1].y

void main()
{
    vec2 at = uv;
    float glass = 1.0;
    if (BORDER > 0.0)
    {
        vec2 off = uv * 2.0 - 1.0;
        off *= 1.0 + 0.018 * off.yx * off.yx * BORDER;
        at = off * 0.5 + 0.5;
        vec2 rim = clamp((1.0 - abs(off)) * SIZE * 0.25, 0.0, 1.0);
        glass = mix(1.0, rim.x * rim.y * (1.0 - 0.28 * dot(off * off, off * off)), BORDER);
    }
    vec3 color = texture(picture, at).rgb;
    if (EFFECTS > 0.0)
    {
        vec2 pixel = vec2(1.0 / SIZE.x, 0.0);
        vec3 beside = texture(picture, at + pixel).rgb + texture(picture, at - pixel).rgb;
        color = mix(color, max(color, beside * 0.5), 0.35);
        float line = 0.5 + 0.5 * cos(at.y * SIZE.y * 2.0943951);
        float roll = 0.015 * sin(at.y * 5.0 - TIME * 1.7);
        color *= mix(1.0, 1.1 - 0.22 * line * (1.0 - 0.5 * color.g) + roll, EFFECTS);
    }
    result = vec4(color * glass, 1.0);
}

#endif
