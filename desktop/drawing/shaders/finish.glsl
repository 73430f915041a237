// A camera's finished picture: glow round bright parts, colours that part towards the edges, traces of the last picture.

#ifndef VERTEX

uniform sampler2D picture;
uniform sampler2D glow;
uniform sampler2D last;
uniform vec4 item[2];

#define GLOW item[0].x
#define PARTING item[0].y
#define TRACE item[0].z

void main()
{
    vec3 color = texture(picture, uv).rgb;
    if (PARTING > 0.0)
    {
        vec2 aside = (uv - 0.5) * PARTING;
        color.r = texture(picture, uv + aside).r;
        color.b = texture(picture, uv - aside).b;
    }
    if (GLOW > 0.0)
        color += texture(glow, uv).rgb * GLOW;
    if (TRACE > 0.0)
        color = mix(color, texture(last, uv).rgb, TRACE);
    result = vec4(color, 1.0);
}

#endif
