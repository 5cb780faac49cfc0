/*
 * Times the drawing of one fixed scene at the quality and size asked for. Frame sizes the screen,
 * builds a world of 100 balls in ten rows of ten with a ground below, and passes Draw and Finish
 * to Clock.Typical, which answers with the middle of twenty timed runs as text. The balls and the
 * ground share the one mesh that Ball computes, and all building is done before the clock starts.
 */
using System.Numerics;

namespace Drumroad.Benchmark;

/// <summary>The cost of drawing a scene of 100 balls with 1,000 triangles each.</summary>
internal static class Drawing
{
    private const int Rings = 20, Sides = 26;

    public static string Frame(Quality quality, int width, int height)
    {
        Screen.Resize(width, height);
        _ = new World();
        var ball = Ball();
        for (int i = 0; i < 100; i++)
            new SceneObject("ball") { LocalPosition = new(i % 10 * 2 - 9, 0, i / 10 * 3 + 6) }.Add(new MeshRenderer { Mesh = ball });
        // The ball has radius 1, so at scale 50 and centre -51 its top is at -1, just where the
        // small balls end.
        var ground = new SceneObject("ground") { LocalPosition = new(0, -51, 20), LocalScale = new(50) };
        ground.Add(new MeshRenderer { Mesh = ball, Material = new() { Tint = Colour.Rgb(0x8fd05f) } });
        var camera = new SceneObject("camera") { LocalPosition = new(0, 9, -6), LocalEuler = new(25, 0, 0) };
        camera.Add<Camera>();

        var renderer = Renderer.Current!;
        renderer.Quality = quality;
        return Clock.Typical(20, () =>
        {
            renderer.Draw();
            renderer.Finish();
        });
    }

    private static MeshData Ball()
    {
        var points = new List<Vector3>();
        var triangles = new List<int>();
        for (int ring = 0; ring <= Rings; ring++)
            for (int side = 0; side <= Sides; side++)
            {
                var (high, wide) = MathF.SinCos((ring / (float)Rings - 0.5f) * MathF.PI);
                var (x, z) = MathF.SinCos(side * MathF.Tau / Sides);
                points.Add(new(x * wide, high, z * wide));
                if (ring == Rings || side == Sides) continue;
                // Corner a is on this ring and b on the next. Ring 1, side 2 gives a = 29 and b =
                // 56, so the triangles are 29, 30, 56 and 56, 30, 57.
                int a = ring * (Sides + 1) + side, b = a + Sides + 1;
                triangles.AddRange([a, a + 1, b, b, a + 1, b + 1]);
            }
        var colours = points.Select(p => Colour.From(p * 0.3f + new Vector3(0.7f)));
        // The radius is 1 and the centre 0, so each point is its own normal.
        return new() { Points = [.. points], Normals = [.. points], Triangles = [.. triangles], Colours = [.. colours] };
    }
}
