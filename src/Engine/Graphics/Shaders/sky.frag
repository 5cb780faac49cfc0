in vec2 place;
out vec4 result;

uniform mat4 back; // from the picture into the world
uniform vec3 eye;
uniform vec3 zenith;
uniform vec3 horizon;
uniform vec2 span; // heights of the horizon and of the zenith in degrees
uniform float width;
uniform float blend;
uniform float turn;
uniform vec2 hasSky;
uniform vec2 hasClouds;
uniform sampler2D sky0;
uniform sampler2D sky1;
uniform sampler2D clouds0;
uniform sampler2D clouds1;

void main()
{
    vec4 far = back * vec4(place * 2.0 - 1.0, 1, 1);
    vec3 way = normalize(far.xyz / far.w - eye);
    float height = clamp((degrees(asin(way.y)) - span.x) / (span.y - span.x), 0.0, 1.0);
    float around = degrees(atan(way.x, way.z)) / width;

    vec3 own = mix(horizon, zenith, pow(height, 0.8));
    vec2 spot = vec2(around, clamp(1.0 - height, 0.002, 0.998)); // it repeats sideways only
    vec3 a = hasSky.x > 0.0 ? textureLod(sky0, spot, 0.0).rgb : own, b = hasSky.y > 0.0 ? textureLod(sky1, spot, 0.0).rgb : own;
    vec3 seen = mix(a, b, blend);
    spot.x -= turn / 180.0;
    vec4 c = textureLod(clouds0, spot, 0.0) * hasClouds.x, d = textureLod(clouds1, spot, 0.0) * hasClouds.y;
    vec4 drift = mix(c, d, blend); // colours multiplied by their alpha
    seen = seen * (1.0 - drift.a) + drift.rgb;
    // The land fades into the fog, so the sky's lowest edge does too.
    seen = mix(horizon, seen, smoothstep(0.0, 0.12, height));
    // A trace of noise hides the steps of so soft a gradient.
    result = vec4(seen + (fract(sin(dot(gl_FragCoord.xy, vec2(12.99, 78.23))) * 43758.5) - 0.5) / 255.0, 1);
}
