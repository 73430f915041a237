// A picture as it is.

#ifndef VERTEX

uniform sampler2D picture;

void main()
{
    result = vec4(texture(picture, uv).rgb, 1.0);
}

#endif
