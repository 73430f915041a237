// A picture's glow, to be laid on it.

#ifndef VERTEX

uniform sampler2D picture;
uniform vec4 item[1];

void main()
{
    result = vec4(texture(picture, uv).rgb * item[0].x, 1.0);
}

#endif
