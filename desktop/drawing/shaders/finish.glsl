// A camera's finished picture, each part only where it is defined. GLOW: light round bright parts. PARTING: colours that
// part towards the edges. TRACE: a little of the last picture. STEPS: few colours, mixed in a pattern.

#ifndef VERTEX

uniform sampler2D picture;
uniform sampler2D glow;
uniform sampler2D last;
uniform vec4 item[1];

void main()
{
    vec3 color = texture(picture, uv).rgb;
#ifdef PARTING
    vec2 aside = (uv - 0.5) * item[0].y;
    color.r = texture(picture, uv + aside).r;
    color.b = texture(picture, uv - aside).b;
#endif
#ifdef GLOW
    // Less where it is bright anyway, so that letters on lit screens stay easy to read.
    color += texture(glow, uv).rgb * item[0].x * (1.0 - min(color, vec3(1.0)));
#endif
#ifdef TRACE
    color = mix(color, texture(last, uv).rgb, item[0].z);
#endif
#ifdef STEPS
    vec2 cell = fract(gl_FragCoord.xy * 0.5);
    color = floor(color * item[0].w + 0.25 + 0.5 * abs(cell.x - cell.y) + 0.25 * cell.x) / item[0].w;
#endif
    result = vec4(color, 1.0);
}

#endif
