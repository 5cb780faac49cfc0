in vec2 place;
out vec4 result;
uniform vec3 top;
uniform vec3 horizon;
uniform mat4 back; // from the picture into the world
uniform vec3 eye;

void main()
{
    vec4 far = back * vec4(place * 2.0 - 1.0, 1, 1);
    float height = normalize(far.xyz / far.w - eye).y;
    result = vec4(mix(horizon, top, smoothstep(0.0, 0.6, height)), 1);
}
