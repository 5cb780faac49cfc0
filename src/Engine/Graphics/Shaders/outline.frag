in vec4 colour;
in float haze;
out vec4 result;
uniform vec4 tint;
uniform vec3 fogColour;

void main()
{
    result = vec4(mix(colour.rgb * tint.rgb * 0.30 + vec3(0.05, 0.01, 0.08), fogColour, haze), 1);
}
