using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.World.Props;

internal static class Stones
{
    /// <summary>A boulder with broken faces, or two.</summary>
    public static Prop Rock(int stone, int? cover = null) => new($"rock-{stone:x}-{cover:x}", 4, r =>
    {
        var rock = new Sculpture { Cell = 0.34f, Tolerance = 0.05f, ShadeReach = 1.2f };
        int count = r.Next(1, 3);
        for (int i = 0; i < count; i++)
        {
            float size = r.Between(0.8f, 1.2f) / (1 + i * 0.6f), x = i * 1.3f;
            var clay = Shapes.Ball(V(x, size * 0.35f, i * 0.3f), V(size * 1.25f, size, size));
            for (int cut = 0; cut < 6; cut++)
            {
                float turn = cut * 1.05f + r.Between(-0.4f, 0.4f);
                var way = V(MathF.Cos(turn), r.Between(0.1f, 0.9f), MathF.Sin(turn));
                clay = clay.Below(V(x, size * 0.35f, i * 0.3f) + Vector3.Normalize(way) * size * r.Between(0.72f, 0.92f), way, 0.08f);
            }
            rock.Add(clay.Below(V(0, -0.3f, 0), -Vector3.UnitY), cover is { } moss
                ? Dye.Fade(stone, moss, V(0, size * 0.75f, 0), V(0, size * 1.05f, 0))
                : Dye.Fade(Tone(stone, -0.15f), Tone(stone, 0.12f), default, V(0, size * 1.3f, 0)));
        }
        return rock;
    });

    /// <summary>A few small stones.</summary>
    public static Prop Pebbles(int stone) => new($"pebbles-{stone:x}", 3, r =>
    {
        var pebbles = new Sculpture { ShadeReach = 0.3f, Shade = 0.5f };
        for (int i = 0; i < 3; i++)
        {
            float size = r.Between(0.1f, 0.26f);
            pebbles.Add(Forms.Lathe([new(size, -0.05f), new(size * 0.85f, size * 0.5f), new(0, size * 0.8f)], 5).Stretch(1.2f, 1, 0.9f).Move(MathF.Cos(i * 2.2f) * 0.32f, 0, MathF.Sin(i * 2.2f) * 0.3f), Tone(stone, r.Between(-0.1f, 0.15f)));
        }
        return pebbles;
    });

    /// <summary>A tall rock with level bands of colour.</summary>
    public static Prop Pillar(int stone, int band, float high = 7) => new($"pillar-{stone:x}-{band:x}-{high}", 4, r =>
    {
        var rock = new Sculpture { Cell = 0.7f, Tolerance = 0.08f, ShadeReach = 2.4f };
        float top = high * r.Between(0.7f, 1.15f), wide = r.Between(1.7f, 2.4f);
        var profile = new List<Vector2> { new(wide * 1.25f, -0.6f) };
        for (float y = 0.5f; y < top; y += r.Between(0.9f, 1.5f)) profile.Add(new(wide * r.Between(0.82f, 1.12f) * (1 - 0.25f * y / top), y));
        profile.Add(new(wide * 0.85f, top));
        profile.Add(new(wide * 0.3f, top + 0.35f));
        float bend = r.Between(0, 6);
        rock.Add(Forms.Lathe([.. profile], 9, crease: 0.85f).Warp(p => V(p.X * (1 + 0.14f * MathF.Sin(p.Z * 1.3f + bend)), p.Y, p.Z * 0.9f)), new Dye(p =>
            Vector3.Lerp(Dye.ToVector(stone), Dye.ToVector(band), 0.5f + 0.5f * MathF.Sin(p.Y * 2.1f + bend))));
        return rock;
    });

    /// <summary>Crystals that grow out of the ground, seen to glow from below.</summary>
    public static Prop Crystal(int colour, float size = 1) => new($"crystal-{colour:x}-{size}", 4, r =>
    {
        var cluster = new Sculpture { Cell = 0.3f, ShadeReach = 0.8f, Shade = 0.6f };
        int count = r.Next(3, 6);
        for (int i = 0; i < count; i++)
        {
            float turn = i * 2.4f, high = size * r.Between(1.3f, 3) / (1 + i * 0.22f), wide = high * 0.17f + 0.08f, lean = i == 0 ? 0.1f : 0.5f;
            var up = V(MathF.Cos(turn) * lean, 1, MathF.Sin(turn) * lean);
            cluster.Add(Forms.Lathe([new(wide * 0.7f, -0.3f), new(wide, high * 0.62f), new(0, high)], 6, crease: 0.95f).Stand(V(MathF.Cos(turn) * 0.4f * i * 0.4f, 0, MathF.Sin(turn) * 0.4f * i * 0.4f), up),
                Dye.Fade(Tone(colour, -0.3f), Tone(colour, 0.45f), default, up * high));
        }
        return cluster;
    });
}
