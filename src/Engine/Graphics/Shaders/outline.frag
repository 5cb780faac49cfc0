in vec4 colour;
in float haze;
out vec4 result;
uniform vec4 tint;
uniform vec4 rim;
uniform vec3 fogColour;

void main()
{
    vec3 line = mix(colour.rgb * tint.rgb * 0.30 + vec3(0.05, 0.01, 0.08), fogColour, haze);
    result = vec4(mix(line, rim.rgb, rim.a), 1);
}
