// Blurs along one axis.

#ifndef VERTEX

uniform sampler2D picture;
uniform vec4 item[2];

#define WAY item[0].xy

void main()
{
    vec3 sum = texture(picture, uv).rgb * 0.2;
    for (float step = 1.0; step < 8.0; step += 2.0)
        sum += (texture(picture, uv + WAY * step).rgb + texture(picture, uv - WAY * step).rgb) * 0.1;
    result = vec4(sum, 1.0);
}

#endif
