using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.World.Props;

internal static class Trees
{
    private const int Bark = Paint.DarkWood;

    /// <summary>A broad crown of a few soft domes.</summary>
    public static Prop Round(int leaf, int bark = Bark) => new($"round-{leaf:x}-{bark:x}", 4, r =>
    {
        var tree = Tree();
        float high = r.Between(5.2f, 6.4f), wide = r.Between(2.7f, 3.2f);
        Trunk(tree, bark, high - 1, 0.62f, r.Between(-0.5f, 0.5f));
        var lumps = new List<Clay> { Shapes.Ball(V(0, high + 0.9f, 0), V(wide, wide * 0.86f, wide)) };
        float start = r.Between(0, 6);
        for (int i = 0; i < 4; i++)
        {
            float turn = start + i * 1.57f + r.Between(-0.3f, 0.3f), size = wide * r.Between(0.55f, 0.7f);
            lumps.Add(Shapes.Ball(V(MathF.Cos(turn) * wide * 0.62f, high - r.Between(0.1f, 0.9f), MathF.Sin(turn) * wide * 0.62f), V(size, size * 0.8f, size)));
        }
        return tree.Add(Clay.Melt(0.5f, [.. lumps]), Crown(leaf, high - 1.9f, high + wide * 0.8f));
    });

    /// <summary>A fir of drooping tiers.</summary>
    public static Prop Fir(int leaf, int? snow = null, int bark = Bark) => new($"fir-{leaf:x}-{snow:x}-{bark:x}", 3, r =>
    {
        var tree = Tree();
        Trunk(tree, bark, 2, 0.5f, 0);
        int tiers = r.Next(3, 5);
        float y = 1.3f, wide = r.Between(2.4f, 2.8f), step = r.Between(1.9f, 2.2f);
        for (int i = 0; i < tiers; i++, y += step, wide *= 0.74f)
        {
            float top = step * (i == tiers - 1 ? 1.9f : 1.55f);
            var skirt = Forms.Lathe([new(wide * 0.45f, 0.35f), new(wide, 0), new(wide * 0.9f, 0.4f), new(wide * 0.5f, top * 0.55f), new(i == tiers - 1 ? 0 : wide * 0.2f, top)], 11).Warp(p =>
                p with { Y = p.Y + MathF.Sin(MathF.Atan2(p.Z, p.X) * 5 + i) * 0.12f * new Vector2(p.X, p.Z).Length() }).Move(0, y, 0);
            tree.Add(skirt, snow is { } white
                ? Dye.Fade(leaf, white, V(0, y + top * 0.1f, 0), V(0, y + top * 0.5f, 0))
                : Dye.Fade(Tone(leaf, -0.22f), Tone(leaf, 0.1f), V(0, y, 0), V(0, y + top, 0)));
        }
        return tree;
    });

    /// <summary>Slim and tall.</summary>
    public static Prop Poplar(int leaf, int bark = Bark) => new($"poplar-{leaf:x}-{bark:x}", 3, r =>
    {
        var tree = Tree();
        float high = r.Between(7.5f, 9.5f), wide = r.Between(1.3f, 1.7f);
        Trunk(tree, bark, 2.4f, 0.38f, 0);
        return tree.Add(Clay.Melt(0.6f, Shapes.Ball(V(0, high * 0.5f, 0), V(wide, high * 0.32f, wide)), Shapes.Ball(V(r.Between(-0.4f, 0.4f), high * 0.7f, 0), V(wide * 0.72f, high * 0.3f, wide * 0.72f))), Crown(leaf, 2, high));
    });

    /// <summary>Bare, with crooked branches.</summary>
    public static Prop Bare(int bark) => new($"bare-{bark:x}", 4, r =>
    {
        var tree = Tree();
        float lean = r.Between(-0.9f, 0.9f), high = r.Between(4.6f, 6.2f);
        Vector3 top = V(lean, high, r.Between(-0.5f, 0.5f)), middle = V(-lean * 0.4f, high * 0.55f, 0);
        tree.Add(Forms.Strand([V(0, -0.4f, 0), V(0, 0.3f, 0), middle, top], [0.85f, 0.55f, 0.38f, 0.05f], 1, V(9, 0, 9), 7, 7), Dye.Fade(Tone(bark, -0.15f), bark, default, V(0, high, 0)));
        float start = r.Between(0, 6);
        for (int i = 0; i < 5; i++)
        {
            float turn = start + i * 2.2f, reach = r.Between(1.6f, 2.6f), y = high * r.Between(0.42f, 0.8f);
            var from = Vector3.Lerp(middle, top, (y / high - 0.55f) / 0.45f);
            var way = V(MathF.Cos(turn), 0, MathF.Sin(turn) * 0.7f);
            var end = from + way * reach + V(0, reach * r.Between(0.5f, 1), 0);
            tree.Add(Forms.Strand([from, from + way * reach * 0.6f + V(0, 0.2f, 0), end], [0.24f, 0.17f, 0], 1, V(9, 0, 9), 5, 4), bark);
        }
        return tree;
    });

    public static Prop Palm(int leaf, int bark = Paint.Wood) => new($"palm-{leaf:x}-{bark:x}", 3, r =>
    {
        var tree = Tree();
        float lean = r.Between(0.8f, 2.2f) * (r.Next(2) * 2 - 1), high = r.Between(6, 7.8f);
        var top = V(lean, high, 0);
        tree.Add(Forms.Strand([V(0, -0.4f, 0), V(lean * 0.1f, high * 0.35f, 0), V(lean * 0.5f, high * 0.72f, 0), top], [0.62f, 0.42f, 0.34f, 0.36f], 1, V(9, 0, 9), 7, 7), Dye.Fade(Tone(bark, -0.2f), bark, default, top));
        for (int i = 0; i < 7; i++)
        {
            float turn = i * MathF.Tau / 7 + r.Between(-0.2f, 0.2f), reach = r.Between(2.7f, 3.4f);
            var way = V(MathF.Cos(turn), 0, MathF.Sin(turn));
            tree.Add(Forms.Strand([top, top + way * reach * 0.5f + V(0, 0.75f, 0), top + way * reach - V(0, 0.6f, 0), top + way * reach * 1.15f - V(0, 1.9f, 0)], [0.2f, 0.62f, 0.5f, 0], 0.22f, top - V(0, 6, 0), 4, 5),
                Dye.Fade(Tone(leaf, -0.15f), Tone(leaf, 0.12f), top + way * reach, top));
        }
        for (int i = 0; i < 3; i++) tree.Add(Forms.Dome(0.32f, 0.36f, 6).Move(top.X + MathF.Cos(i * 2.1f) * 0.4f, top.Y - 0.5f, MathF.Sin(i * 2.1f) * 0.4f), 0x7a4a34);
        return tree;
    });

    /// <summary>Spun sugar, or anything else that is round on a stick.</summary>
    public static Prop Sweet(int fluff, int stick) => new($"sweet-{fluff:x}-{stick:x}", 3, r =>
    {
        var tree = Tree();
        float high = r.Between(4.4f, 6), wide = r.Between(2, 2.6f);
        tree.Add(Pole(0.26f, high, 1, 7).Move(0, -0.3f, 0), stick);
        return tree.Add(Clay.Melt(0.4f, Shapes.Ball(V(0, high, 0), V(wide, wide * 0.72f, wide)), Shapes.Ball(V(r.Between(-0.4f, 0.4f), high + wide * 0.62f, 0), V(wide * 0.74f, wide * 0.6f, wide * 0.74f)),
            Shapes.Ball(V(r.Between(-0.3f, 0.3f), high + wide * 1.2f, 0), V(wide * 0.42f, wide * 0.42f, wide * 0.42f))), Dye.Fade(Tone(fluff, -0.12f), Tone(fluff, 0.35f), V(0, high - wide, 0), V(0, high + wide * 1.4f, 0)));
    });

    private static Sculpture Tree() => new() { Cell = 0.5f, Tolerance = 0.045f, ShadeReach = 2.2f, Shade = 0.85f };

    private static void Trunk(Sculpture tree, int bark, float high, float wide, float lean) =>
        tree.Add(Forms.Strand([V(0, -0.5f, 0), V(0, 0.25f, 0), V(lean * 0.4f, high * 0.5f, 0), V(lean, high, 0)], [wide * 1.7f, wide, wide * 0.68f, wide * 0.8f], 1, V(9, 0, 9), 8, 5), Dye.Fade(Tone(bark, -0.12f), bark, default, V(0, high, 0)));

    private static Dye Crown(int leaf, float low, float high) => Dye.Fade(Tone(leaf, -0.3f), Tone(leaf, 0.1f), V(0, low, 0), V(0, high, 0));
}
