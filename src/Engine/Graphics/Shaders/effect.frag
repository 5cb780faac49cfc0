// All colours are multiplied by their alpha; light that only adds has an alpha of none.
in vec2 uv;
in vec4 colour;
in float haze;
out vec4 result;

uniform sampler2D picture;
uniform vec3 fogColour;

void main()
{
    vec4 t = texture(picture, uv);
    vec4 seen = vec4(t.rgb * colour.rgb, t.a * colour.a);
    result = vec4(mix(seen.rgb, fogColour * seen.a, haze), seen.a);
}
