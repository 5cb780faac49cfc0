in vec2 place;
out vec4 result;
uniform sampler2D picture;
uniform vec2 stride; // from one tap to the next; none for a plain copy
uniform float darkest; // only what is whiter counts
uniform vec2 strength; // of the light, and of what it covers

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
    if (darkest > 0.0) sum *= smoothstep(darkest, 1.0, min(sum.r, min(sum.g, sum.b)));
    result = vec4(sum * strength.x, strength.y);
}
