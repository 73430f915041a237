// The bright parts of a picture, at a quarter of its size.

#ifndef VERTEX

uniform sampler2D picture;
uniform vec4 item[2];

#define PIXEL item[0].xy

void main()
{
    vec3 sum = texture(picture, uv + PIXEL * vec2(-1.0, -1.0)).rgb + texture(picture, uv + PIXEL * vec2(1.0, -1.0)).rgb
        + texture(picture, uv + PIXEL * vec2(-1.0, 1.0)).rgb + texture(picture, uv + PIXEL * vec2(1.0, 1.0)).rgb;
    result = vec4(max(vec3(0.0), sum * 0.25 - 0.4) * 1.6, 1.0);
}

#endif
