// What turns too fast for the eye runs into streaks: each of five columns by as much as it moved.

#ifndef VERTEX

uniform sampler2D picture;
uniform vec4 item[2];

// Steps in a streak as high as the picture: near enough to each other to run together.
const float STEPS = 48.0;

void main()
{
    int column = int(uv.x * 5.0);
    float way = column < 4 ? item[0][column] : item[1].x;
    if (way == 0.0)
    {
        result = texture(picture, uv);
        return;
    }
    vec3 sum = vec3(0.0);
    float steps = ceil(way * STEPS) + 1.0;
    for (float step = 0.5; step < steps; step++)
        sum += texture(picture, vec2(uv.x, clamp(uv.y + (step / steps - 0.5) * way, 0.0, 1.0))).rgb;
    result = vec4(sum / steps, 1.0);
}

#endif
