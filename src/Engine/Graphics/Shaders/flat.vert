layout(location = 0) in vec2 place;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 colour;

uniform vec2 size;

out vec2 texel;
out vec4 tint;

void main()
{
    texel = uv;
    tint = vec4(colour.rgb * colour.a, colour.a);
    gl_Position = vec4(place.x / size.x * 2.0 - 1.0, 1.0 - place.y / size.y * 2.0, 0.0, 1.0);
}
