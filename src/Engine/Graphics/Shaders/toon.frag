in vec3 world;
in vec3 normal;
in vec4 colour;
in vec3 uv;
in float haze;
out vec4 result;

uniform vec3 eye;
uniform vec3 sun;
uniform vec3 sunColour;
uniform vec3 ambient;
uniform vec3 backlight;
uniform vec3 lamplight;
uniform vec3 fogColour;
uniform vec4 tint;
uniform float flash;
uniform float twoSided;
uniform float glowCover;
uniform sampler2D picture;

#ifdef SHADOWS
uniform sampler2DShadow shadowMap;
uniform mat4 shadowView;
uniform float shadowShare;
uniform vec2 shadowGrain; // one point of the map in its own measure, and in the world

float Shadow(vec3 n)
{
    vec3 p = (shadowView * vec4(world + n * shadowGrain.y * 2.0, 1)).xyz * 0.5 + 0.5;
    vec2 fromEdge = min(p.xy, 1.0 - p.xy);
    float edge = smoothstep(0.0, 0.06, min(fromEdge.x, fromEdge.y));
    if (edge <= 0.0 || p.z >= 1.0) return 0.0;
    float open = 0.0;
    for (int i = -1; i <= 1; i++)
        for (int j = -1; j <= 1; j++)
            open += texture(shadowMap, vec3(p.xy + vec2(i, j) * shadowGrain.x * 1.5, p.z)) * float((2 - abs(i)) * (2 - abs(j)));
    return smoothstep(0.12, 0.88, 1.0 - open / 16.0) * edge;
}
#endif

void main()
{
    vec4 base = colour * tint;
    if (uv.z > 0.99)
    {
        vec4 t = texture(picture, uv.xy); // its colours are multiplied by its alpha
#ifdef CLEAR
        base = vec4(base.rgb * t.rgb / max(t.a, 0.001), base.a * t.a);
#else
        base.rgb = base.rgb * (1.0 - t.a) + t.rgb * tint.rgb;
#endif
    }
#ifdef TOON
    vec3 n = normalize(normal);
    // What the card takes for a front is the game's back.
    if (twoSided != 0.0 && gl_FrontFacing == (twoSided > 0.0)) n = -n;
    float facing = dot(n, sun);
    float lit = smoothstep(-0.04, 0.10, facing);
#ifdef SHADOWS
    lit *= 1.0 - Shadow(n) * shadowShare;
#endif
    // Shade takes from what a colour lacks, so that skin turns rosy and not grey.
    vec3 shade = mix(vec3(1), ambient, 0.7) * mix(vec3(0.74, 0.62, 0.80), vec3(0.82, 0.72, 0.92), n.y * 0.5 + 0.5) * mix(vec3(1), base.rgb, 0.3);
    vec3 seen = base.rgb * mix(shade, sunColour * mix(vec3(1), ambient, 0.45), lit);
    seen += base.rgb * smoothstep(0.55, 0.95, facing) * 0.08 * lit;
    float grazing = 1.0 - clamp(dot(n, normalize(eye - world)), 0.0, 1.0);
    seen += backlight * smoothstep(0.44, 0.68, grazing) * smoothstep(-0.5, 0.3, n.y);
    // Dark colours gain most, or they would be lost in the night.
    // At a smoothed edge a colour can pass 1, and the power of a negative number draws a black speck.
    seen *= 1.0 + backlight.g * 2.0 * pow(max(1.0 - max(base.r, max(base.g, base.b)), 0.0), 1.5);
#ifdef SHADOWS
    float rim = pow(grazing, 3.5) * smoothstep(-0.2, 0.5, n.y);
    seen += rim * ambient * vec3(0.22, 0.23, 0.25);
#endif
#else
    vec3 seen = base.rgb;
#endif
    seen = mix(seen, vec3(1), flash);
#if defined(GLOW)
    result = vec4(seen, glowCover) * base.a * (1.0 - haze);
#elif defined(CLEAR)
    result = vec4(mix(seen, fogColour, haze) * base.a, base.a);
#else
    // The less alpha a point of a solid has, the more it shines by itself.
    seen += lamplight * dot(seen, vec3(0.33)) * (1.0 - colour.a);
    result = vec4(mix(mix(colour.rgb, seen, colour.a), fogColour, haze), 1);
#endif
}
