in vec2 place;
out vec4 result;
uniform sampler2D picture;
uniform vec2 stride; // from one tap to the next; none for a plain copy
uniform float strength;

void main()
{
    vec3 sum = texture(picture, place).rgb * 0.227;
    if (stride != vec2(0))
    {
        // Each tap lies between two points of the picture, so that the card averages them for free.
        sum += (texture(picture, place + stride * 1.385).rgb + texture(picture, place - stride * 1.385).rgb) * 0.316;
        sum += (texture(picture, place + stride * 3.231).rgb + texture(picture, place - stride * 3.231).rgb) * 0.0705;
    }
    else sum /= 0.227;
    result = vec4(sum * strength, strength);
}
