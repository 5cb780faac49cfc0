using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.World.Props;

internal static class Plants
{
    public static Prop Bush(int leaf, int? berries = null) => new($"bush-{leaf:x}-{berries:x}", 4, r =>
    {
        var bush = new Sculpture { Cell = 0.3f, Tolerance = 0.032f, ShadeReach = 1.2f };
        var lumps = new List<Clay>();
        float start = r.Between(0, 6);
        for (int i = 0; i < 3; i++)
        {
            float turn = start + i * 2.1f, size = r.Between(0.75f, 1.05f);
            lumps.Add(Shapes.Ball(V(MathF.Cos(turn) * 0.72f, size * 0.55f, MathF.Sin(turn) * 0.5f), V(size, size * 0.92f, size)));
        }
        bush.Add(Clay.Melt(0.25f, [.. lumps]).Below(V(0, -0.15f, 0), -Vector3.UnitY), Dye.Fade(Tone(leaf, -0.3f), Tone(leaf, 0.12f), V(0, 0, 0), V(0, 1.5f, 0)));
        if (berries is { } red)
            foreach (var lump in lumps)
                for (int i = 0; i < 3; i++)
                {
                    var centre = (lump.Low + lump.High) / 2;
                    float turn = i * 2.1f + start, reach = (lump.High.X - lump.Low.X) / 2;
                    bush.Add(Forms.Dome(0.13f, 0.15f, 5).Stand(centre + Vector3.Normalize(V(MathF.Cos(turn), 0.9f, MathF.Sin(turn))) * reach * 0.98f, V(MathF.Cos(turn), 0.9f, MathF.Sin(turn))), red);
                }
        return bush;
    });

    /// <summary>A flower on its stem.</summary>
    public static Prop Flower(int petals, int heart, int stem = Paint.Leaf) => new($"flower-{petals:x}-{heart:x}-{stem:x}", 3, r =>
    {
        var flower = Small();
        float high = r.Between(0.7f, 1.05f), lean = r.Between(-0.15f, 0.15f);
        var top = V(lean, high, -0.05f);
        flower.Add(Forms.Strand([V(0, -0.1f, 0), top], [0.05f, 0.04f], 1, V(9, 0, 9), 3, 1), stem);
        // A fan of petals, seen from above.
        const int count = 6;
        List<Vector3> points = [V(0, 0.02f, 0)];
        List<int> fan = [];
        for (int i = 0; i < count * 2; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / count);
            float reach = i % 2 == 0 ? 0.38f : 0.2f;
            points.Add(V(sin * reach, i % 2 == 0 ? 0.1f : 0.04f, cos * reach));
            fan.AddRange([0, i + 1, (i + 1) % (count * 2) + 1]);
        }
        var up = V(lean, 1, -0.45f);
        flower.Add(new Solid([.. points], [.. points.Select(_ => Vector3.UnitY)], [.. fan]).Stand(top, up), petals);
        return flower.Add(Forms.Lathe([new(0.13f, 0.02f), new(0, 0.13f)], 5).Stand(top, up), heart);
    });

    /// <summary>A few blades of grass or reed.</summary>
    public static Prop Tuft(int blade, float high = 0.62f, int blades = 5) => new($"tuft-{blade:x}-{high}-{blades}", 3, r =>
    {
        var points = new List<Vector3>();
        var triangles = new List<int>();
        for (int i = 0; i < blades; i++)
        {
            float turn = i * 2.4f + r.NextSingle(), off = 0.16f * MathF.Sqrt(i), tall = high * r.Between(0.7f, 1.15f), wide = 0.075f + high * 0.05f;
            var foot = V(MathF.Cos(turn) * off, -0.06f, MathF.Sin(turn) * off);
            var tip = foot * 2.4f + V(0, tall, 0);
            int first = points.Count;
            points.AddRange([foot + V(-wide, 0, -0.03f), foot + V(wide, 0, -0.03f), foot + V(0, 0, wide * 0.8f), tip]);
            triangles.AddRange([first, first + 3, first + 1, first + 1, first + 3, first + 2, first + 2, first + 3, first]);
        }
        // Lit from above like the ground, or grass would look like thorns.
        var solid = new Solid([.. points], [.. points.Select(p => Vector3.Normalize(V(p.X * 0.5f, 1, p.Z * 0.5f)))], [.. triangles]);
        return new Sculpture { Shade = 0 }.Add(solid, Dye.Fade(Tone(blade, -0.06f), Tone(blade, 0.2f), default, V(0, high, 0)));
    });

    /// <summary>A fallen leaf or petal.</summary>
    public static Prop Leaf(int colour) => new($"leaf-{colour:x}", 3, r =>
    {
        float size = r.Between(0.16f, 0.26f), lift = r.Between(0.04f, 0.1f);
        Vector3[] points = [V(0, 0.03f, -size), V(size * 0.6f, lift, 0), V(0, 0.05f, size), V(-size * 0.6f, lift * 1.4f, 0)];
        return new Sculpture { Shade = 0 }.Add(new Solid(points, [.. points.Select(_ => Vector3.UnitY)], [0, 3, 1, 1, 3, 2]), Tone(colour, r.Between(-0.1f, 0.2f)));
    });

    public static Prop Toadstool(int cap, int dots = Paint.Cream, float size = 1) => new($"toadstool-{cap:x}-{dots:x}-{size}", 3, r =>
    {
        var mushroom = new Sculpture { Cell = 0.1f, ShadeReach = 0.8f * size };
        int count = size > 1.5f ? 1 : r.Next(1, 4);
        for (int i = 0; i < count; i++)
        {
            float tall = size * r.Between(0.6f, 1) / (1 + i * 0.5f), x = i == 0 ? 0 : (i * 2 - 3) * 0.5f * size, wide = tall * 0.72f;
            mushroom.Add(Forms.Lathe([new(tall * 0.24f, -0.1f), new(tall * 0.16f, tall * 0.4f), new(tall * 0.18f, tall * 0.95f)], 7).Move(x, 0, i * 0.2f), Paint.Cream);
            mushroom.Add(Forms.Lathe([new(wide * 0.3f, tall * 0.74f), new(wide, tall * 0.7f), new(wide * 0.86f, tall * 0.96f), new(wide * 0.45f, tall * 1.2f), new(0, tall * 1.26f)], 10).Move(x, 0, i * 0.2f), Dye.Fade(Tone(cap, -0.2f), cap, V(0, tall * 0.7f, 0), V(0, tall * 1.1f, 0)));
            for (int dot = 0; dot < 5; dot++)
            {
                float turn = dot * 1.26f + i;
                var way = V(MathF.Cos(turn) * 0.8f, 0.75f, MathF.Sin(turn) * 0.8f);
                mushroom.Add(Forms.Dome(tall * 0.13f, tall * 0.05f, 6).Stand(V(x, tall * 0.66f, i * 0.2f) + Vector3.Normalize(way) * wide * 0.86f * V(1, 0.72f, 1), way), dots);
            }
        }
        return mushroom;
    })
    { IsLookalike = true };

    public static Prop Cactus(int skin, int? flower = Paint.Blossom) => new($"cactus-{skin:x}-{flower:x}", 4, r =>
    {
        var cactus = new Sculpture { Cell = 0.4f, Tolerance = 0.04f, ShadeReach = 1.4f };
        float high = r.Between(3, 4.6f);
        var parts = new List<Clay> { Shapes.Limb(V(0, -0.3f, 0), V(0, high, 0), 0.62f, 0.56f) };
        for (int side = -1; side <= 1; side += 2)
        {
            if (r.Next(5) == 0) continue;
            float y = high * r.Between(0.35f, 0.6f), up = r.Between(0.9f, 1.7f), reach = r.Between(1.25f, 1.6f);
            parts.Add(Shapes.Limb(V(0, y, 0), V(side * reach, y + 0.25f, 0), 0.4f, 0.38f));
            parts.Add(Shapes.Limb(V(side * reach, y + 0.25f, 0), V(side * reach, y + up, 0), 0.38f, 0.34f));
        }
        cactus.Add(Clay.Melt(0.2f, [.. parts]), Dye.Fade(Tone(skin, -0.25f), Tone(skin, 0.1f), default, V(0, high, 0)));
        if (flower is { } pink) cactus.Add(Forms.Lathe([new(0.1f, 0), new(0.4f, 0.24f), new(0.12f, 0.14f)], 7).Move(0, high + 0.48f, 0), pink);
        return cactus;
    });

    public static Prop Pumpkin(int skin = 0xf58a2a) => new($"pumpkin-{skin:x}", 3, r =>
    {
        var pumpkin = new Sculpture { Cell = 0.3f, ShadeReach = 0.8f };
        float wide = r.Between(0.75f, 1.05f), high = wide * r.Between(0.72f, 0.9f);
        pumpkin.Add(Forms.Lathe([new(0.3f, 0), new(wide * 0.9f, high * 0.3f), new(wide, high * 0.8f), new(wide * 0.72f, high * 1.35f), new(0.1f, high * 1.4f)], 16).Warp(p =>
        {
            float rib = 0.9f + 0.1f * MathF.Abs(MathF.Cos(MathF.Atan2(p.Z, p.X) * 4));
            return V(p.X * rib, p.Y, p.Z * rib);
        }).Move(0, -0.08f, 0), Dye.Fade(Tone(skin, -0.25f), Tone(skin, 0.08f), default, V(0, high * 1.3f, 0)));
        pumpkin.Add(Forms.Strand([V(0, high * 1.2f, 0), V(0.05f, high * 1.5f, 0), V(0.25f, high * 1.7f, 0)], [0.16f, 0.1f, 0.11f], 1, V(9, 0, 9), 5, 3), 0x5a8a3a);
        return pumpkin;
    })
    { IsLookalike = true };

    private static Sculpture Small() => new() { Cell = 0.2f, ShadeReach = 0.3f, Shade = 0.5f };
}
