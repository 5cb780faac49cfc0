layout(location = 0) in vec3 place;
layout(location = 1) in vec2 spot;
layout(location = 2) in vec4 paint;

uniform mat4 view;
uniform vec3 eye;
uniform vec2 fog;

out vec2 uv;
out vec4 colour;
out float haze;

void main()
{
    gl_Position = view * vec4(place, 1);
    uv = spot;
    colour = paint;
    haze = smoothstep(fog.x, fog.y, distance(eye, place));
}
