// A point of a mesh, carried by one or two bones. TOON, OUTLINE, DEPTH and SKINNED choose what is needed.
layout(location = 0) in vec3 place;
layout(location = 1) in vec4 facing;
layout(location = 2) in vec4 hull;
layout(location = 3) in vec4 paint;
layout(location = 4) in vec2 spot;
layout(location = 5) in vec4 skin;

uniform mat4 view;
// Three rows a bone.
#ifdef SKINNED
uniform vec4 bones[144];
#else
uniform vec4 bones[3];
#endif
uniform vec3 eye;
uniform vec2 fog;
uniform vec4 textureArea;
uniform vec4 outline; // share of the half height, distance from which it thins, aspect, push back

invariant gl_Position;
out vec3 world;
out vec3 normal;
out vec4 colour;
out vec3 uv; // z: whether the texture counts here
out float haze;

void main()
{
#ifdef SKINNED
    int a = int(skin.x) * 3, b = int(skin.y) * 3;
    float share = skin.z / 255.0;
    vec4 x = mix(bones[b], bones[a], share), y = mix(bones[b + 1], bones[a + 1], share), z = mix(bones[b + 2], bones[a + 2], share);
#else
    vec4 x = bones[0], y = bones[1], z = bones[2];
#endif
    vec4 p = vec4(place, 1);
    world = vec3(dot(x, p), dot(y, p), dot(z, p));
    gl_Position = view * vec4(world, 1);
#ifndef DEPTH
    // Divided by the squared scale, a normal stays upright on stretched and mirrored objects.
    vec3 stretch = vec3(x.x * x.x + y.x * y.x + z.x * z.x, x.y * x.y + y.y * y.y + z.y * z.y, x.z * x.z + y.z * y.z + z.z * z.z);
#ifdef OUTLINE
    vec3 n = hull.xyz / max(stretch, vec3(1e-9));
#else
    vec3 n = facing.xyz / max(stretch, vec3(1e-9));
#endif
    normal = normalize(vec3(dot(x.xyz, n), dot(y.xyz, n), dot(z.xyz, n)));
    colour = paint;
    uv = vec3(spot * textureArea.zw + textureArea.xy, spot.x < 0.0 ? 0.0 : 1.0);
    haze = smoothstep(fog.x, fog.y, distance(eye, world));
#ifdef OUTLINE
    vec2 side = (view * vec4(normal, 0)).xy * vec2(outline.z, 1);
    side /= max(length(side), 1e-5);
    gl_Position.xy += side / vec2(outline.z, 1) * outline.x * min(gl_Position.w, outline.y);
    // A little further away, so that solids which only touch draw no line.
    gl_Position.z += outline.w * min(gl_Position.w, outline.y);
#endif
#endif
}
