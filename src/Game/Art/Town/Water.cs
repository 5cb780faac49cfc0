/*
 * Lays a flat oval pool whose ripples drift, and sets up a fountain jet from particles. Pool
 * shapes the disc, gives it a material of its own over the one shared ripple picture, and adds the
 * component. Wake then fetches that material from the renderer on the same object, and Update
 * shifts its texture in every frame while the mesh stays as it is.
 */
using SkiaSharp;

namespace Drumroad.Game.Art.Town;

/// <summary>Still water with ripples that wander.</summary>
public sealed class Water : Component
{
    private const int Sides = 40, Size = 512;
    private const float RippleSpan = 5;
    /// <summary>
    /// Drawn when the first pool asks for it, then shared; pools differ only in mesh and material.
    /// </summary>
    private static readonly Lazy<Texture> ripples = new(Draw);
    private static readonly Colour clear = Colour.Rgb(0x6fd0f0), deep = Colour.Rgb(0x3a94d8);

    private Material material = null!;

    internal static void Pool(SceneObject parent, Vector3 place, Vector2 reach)
    {
        var o = new SceneObject("water", parent) { LocalPosition = place };
        o.Add(new MeshRenderer { Mesh = Disc(reach), Material = new() { HasOutline = false, CastsShadow = false, Texture = ripples.Value } });
        o.Add<Water>();
    }

    /// <summary>A jet that falls back into a bowl.</summary>
    internal static void Spring(SceneObject parent, Vector3 place) => new SceneObject("spring", parent) { LocalPosition = place }.Add(new ParticleSystem
    {
        Settings = new()
        {
            Rate = 34, Life = 1.1f, Speed = 3.6f, Size = 0.26f, Direction = Vector3.UnitY, Spread = 16, Gravity = 7,
            Shape = ParticleShape.Drop, IsTurned = false, Stretch = 0.06f,
            Sizes = [0.8f, 1, 0.6f], Colours = [Colour.Rgb(0xe8faff), Colour.Rgb(0x9fe0ff), Colour.Rgb(Paint.Sky, 60)], Most = 60,
        },
    });

    protected override void Wake() => material = GetComponent<MeshRenderer>()!.Material;

    protected override void Update()
    {
        // The remainder is taken before the cast, so that a long session does not cost the float
        // its precision. After 1000 seconds the drift in x has made 1000 * 0.021 = 21 whole
        // rounds, so it goes on without a jump.
        float t = (float)(Time.Now % 1000);
        material.TextureOffset = new(t * 0.021f % 1, 0.08f + 0.05f * MathF.Sin(t * 0.5f));
    }

    private static MeshData Disc(Vector2 reach)
    {
        const int count = Sides * 2 + 1;
        var (points, colours, uvs) = (new Vector3[count], new Colour[count], new Vector2[count]);
        var triangles = new List<int>();
        colours[0] = deep;
        uvs[0] = new(2);
        for (int i = 0; i < Sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Sides);
            for (int ring = 0; ring < 2; ring++)
            {
                // Point 0 is the middle; each side adds an inner point and then an outer one, so
                // side 39 fills 79 and 80, the last of 81.
                int at = 1 + i * 2 + ring;
                points[at] = new Vector3(cos * reach.X, 0, sin * reach.Y) * (ring == 0 ? 0.62f : 1);
                colours[at] = ring == 0 ? deep : clear;
                // Measured in units, not in shares of the pool, so ripples keep their size however
                // large or oval the pool is.
                uvs[at] = new(2 + points[at].X / RippleSpan, 2 + points[at].Z / RippleSpan);
            }
            // The last side closes the circle: for i = 39, b is 1 again.
            int a = 1 + i * 2, b = 1 + (i + 1) % Sides * 2;
            // One triangle from the middle to the inner ring, two between the rings, all wound
            // alike to match the upward normals.
            triangles.AddRange([0, b, a, a, b, b + 1, a, b + 1, a + 1]);
        }
        return new() { Points = points, Normals = [.. points.Select(_ => Vector3.UnitY)], Colours = colours, Uvs = uvs, Triangles = [.. triangles] };
    }

    private static Texture Draw()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        var random = new Random(5);
        for (int i = 0; i < 26; i++)
        {
            int width = 5 + random.Next(5);
            var white = SKColors.White.WithAlpha((byte)random.Next(60, 150));
            using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round, StrokeWidth = width, Color = white };
            float x = random.Next(Size), y = random.Next(Size), wide = 24 + random.Next(60);
            // Nine copies, each a picture's width or height apart, make the edges meet: an arc
            // from 420 to 580 leaves at 512 and comes in again from 0 to 68.
            foreach (int dx in (int[])[0, -Size, Size])
                foreach (int dy in (int[])[0, -Size, Size])
                    canvas.DrawArc(new SKRect(x + dx - wide, y + dy - wide * 0.3f, x + dx + wide, y + dy + wide * 0.3f), 200, 140, false, paint);
        }
        return Texture.From(bitmap, repeats: true, forCard: true);
    }
}
