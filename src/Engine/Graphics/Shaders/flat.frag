in vec2 texel;
in vec4 tint;
out vec4 result;

uniform sampler2D page; // its colours are multiplied by its alpha

void main()
{
    result = texture(page, texel) * tint;
}
