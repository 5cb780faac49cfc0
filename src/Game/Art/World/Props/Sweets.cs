using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.World.Props;

/// <summary>Things from the pantry and the party, grown far too large.</summary>
internal static class Sweets
{
    private const int Cream = Paint.Cream;

    public static Prop Biscuit(int dough = 0xd89a52, int chips = Paint.Walnut) => new($"biscuit-{dough:x}-{chips:x}", 4, r =>
    {
        var biscuit = Piece();
        float wide = r.Between(1.5f, 2.3f), thick = wide * 0.32f;
        bool stands = r.Next(3) > 0;
        Solid Set(Solid s) => stands ? s.Turn(default, -78, 0, 0).Move(0, wide * 0.82f, 0) : s.Turn(default, 6, 0, 5);
        biscuit.Add(Set(Forms.Lathe([new(wide * 0.9f, 0), new(wide, thick * 0.5f), new(wide * 0.86f, thick), new(0, thick * 1.12f)], 13)), Dye.Fade(Tone(dough, -0.15f), Tone(dough, 0.1f), default, V(0, wide * 1.6f, 0)));
        for (int i = 0; i < 7; i++)
        {
            float turn = i * 2.4f, off = wide * 0.27f * MathF.Sqrt(i);
            biscuit.Add(Set(Forms.Dome(wide * 0.13f, wide * 0.12f, 6).Move(MathF.Cos(turn) * off, thick, MathF.Sin(turn) * off)), chips);
        }
        return biscuit;
    })
    { IsLookalike = true };

    public static Prop Lolly(int sugar, int swirl = Cream) => new($"lolly-{sugar:x}-{swirl:x}", 2, r =>
    {
        var lolly = Piece();
        float high = r.Between(2.8f, 4), wide = r.Between(1, 1.35f);
        lolly.Add(Pole(0.13f, high, 1, 6).Move(0, -0.3f, 0), Cream);
        lolly.Add(Forms.Lathe([new(wide * 0.9f, -0.2f), new(wide, 0), new(wide * 0.9f, 0.2f)], 18).Turn(default, -90, 0, 0).Move(0, high + wide * 0.8f, 0), new Dye(p =>
        {
            float x = p.X, y = p.Y - high - wide * 0.8f;
            return Dye.ToVector(MathF.Sin(MathF.Atan2(y, x) * 3) > 0 ? sugar : swirl);
        }));
        return lolly;
    });

    public static Prop Cane(int stripe = Paint.Tomato) => new($"cane-{stripe:x}", 2, r =>
    {
        float high = r.Between(3, 4.4f), side = r.Next(2) * 2 - 1;
        return Piece().Add(Forms.Strand([V(0, -0.4f, 0), V(0, high * 0.5f, 0), V(0, high, 0), V(side * 0.75f, high + 0.75f, 0), V(side * 1.4f, high - 0.1f, 0)], [0.32f, 0.32f, 0.32f, 0.32f, 0.3f], 1, V(9, 0, 9), 7, 14),
            new Dye(p => Dye.ToVector(MathF.Sin(p.Y * 5 + p.X * 3) > 0 ? stripe : Cream)));
    });

    public static Prop Teapot(int glaze, int trim = Paint.Gold) => new($"teapot-{glaze:x}-{trim:x}", 2, r =>
    {
        var pot = Piece();
        pot.Add(Forms.Lathe([new(1.3f, -0.2f), new(1.9f, 0.5f), new(2.15f, 1.5f), new(1.7f, 2.6f), new(0.95f, 3.1f)], 15), Dye.Fade(Tone(glaze, -0.2f), Tone(glaze, 0.1f), default, V(0, 3, 0)));
        pot.Add(Forms.Lathe([new(1.15f, 3), new(0.95f, 3.35f), new(0.3f, 3.6f), new(0.36f, 3.9f), new(0, 4.1f)], 12), Tone(glaze, 0.12f));
        pot.Add(Forms.Strand([V(1.7f, 1, 0), V(2.7f, 1.4f, 0), V(3, 2.5f, 0), V(3.5f, 3, 0)], [0.55f, 0.4f, 0.3f, 0.36f], 1, V(0, 0, 9), 8, 7), glaze);
        pot.Add(Forms.Strand([V(-1.6f, 2.5f, 0), V(-2.8f, 2.8f, 0), V(-2.9f, 1.4f, 0), V(-1.8f, 0.9f, 0)], [0.2f, 0.24f, 0.24f, 0.2f], 1, V(0, 0, 9), 6, 9), trim);
        return pot.Add(Forms.Tube(2.2f, 2.2f, 0.24f, 0.1f, 15).Move(0, 1.4f, 0), trim);
    })
    { Bend = p => V(p.X + p.Y * 0.08f, p.Y, p.Z), IsLookalike = true };

    public static Prop Cup(int glaze) => new($"cup-{glaze:x}", 2, r => Piece()
        .Add(Forms.Lathe([new(1.5f, 0), new(1.8f, 0.14f), new(0.8f, 0.16f)], 13), Tone(glaze, 0.2f))
        .Add(Forms.Lathe([new(0.6f, 0.14f), new(1.05f, 0.7f), new(1.2f, 1.5f), new(1.1f, 1.5f), new(1.02f, 1.3f)], 13), glaze)
        .Add(Forms.Lathe([new(1.02f, 1.24f), new(1.02f, 1.3f)], 13), Paint.Copper)
        .Add(Forms.Strand([V(1.05f, 1.25f, 0), V(1.75f, 1.2f, 0), V(1.6f, 0.6f, 0), V(0.95f, 0.6f, 0)], [0.1f, 0.13f, 0.13f, 0.1f], 1, V(0, 0, 9), 5, 7), glaze));

    public static Prop Candle(int wax, float size = 1) => new($"candle-{wax:x}-{size}", 4, (r, light) =>
    {
        var candles = Piece();
        int count = r.Next(1, 4);
        for (int i = 0; i < count; i++)
        {
            float high = size * r.Between(1.8f, 4.4f) / (1 + i * 0.5f), wide = size * r.Between(0.5f, 0.75f), x = i * size * 1.1f, z = i % 2 * size * 0.6f;
            candles.Add(Forms.Lathe([new(wide * 1.5f, -0.2f), new(wide * 1.1f, 0.3f), new(wide, high), new(wide * 0.7f, high - 0.08f)], 9).Move(x, 0, z), Dye.Fade(Tone(wax, -0.2f), Tone(wax, 0.3f), default, V(0, high, 0)));
            candles.Add(Forms.Dome(wide * 0.3f, high * 0.3f, 5).Turn(default, 180, 0, 0).Move(x - wide * 0.8f, high - 0.05f, z - wide * 0.5f), Tone(wax, 0.25f));
            light.Add(Forms.Lathe([new(0.08f, 0), new(0.26f * size, 0.3f * size), new(0, 0.95f * size)], 6).Move(x, high + 0.08f, z), Dye.Fade(Paint.Orange, Paint.Butter, V(0, high, 0), V(0, high + 0.6f, 0)));
        }
        return candles;
    })
    { Glow = 5 };

    public static Prop Gift(int paper, int ribbon) => new($"gift-{paper:x}-{ribbon:x}", 2, r =>
    {
        var gift = Piece();
        float size = r.Between(1, 1.5f);
        gift.Add(Box(size, size * 0.8f, size), paper).Add(Box(size * 1.12f, size * 0.24f, size * 1.12f).Move(0, size * 0.76f, 0), Tone(paper, 0.15f));
        gift.Add(Box(size * 1.15f, size * 1.02f, size * 0.2f) + Box(size * 0.2f, size * 1.02f, size * 1.15f), ribbon);
        foreach (int side in (int[])[-1, 1]) gift.Add(Forms.Dome(size * 0.2f, size * 0.5f, 7).Turn(default, 0, 0, side * -58).Move(0, size, 0), ribbon);
        return gift;
    });

    /// <summary>Little flags between two poles that stand across the way of the wind.</summary>
    public static Prop Bunting(int first, int second, int third = Paint.Yellow) => new($"bunting-{first:x}-{second:x}-{third:x}", 1, _ =>
    {
        var bunting = Piece();
        int[] colours = [first, second, third];
        const float length = 6, high = 4;
        bunting.Add(Pole(0.14f, high + 0.6f, 0.8f, 6).Move(0, -0.4f, 0), 0xa8744c);
        float Sag(float t) => high - 1.3f * MathF.Sin(t * MathF.PI);
        for (int i = 0; i < 9; i++)
        {
            float a = i / 9f, b = (i + 1) / 9f, middle = (a + b) / 2;
            bunting.Add(Beam(V(0, Sag(a), a * length), V(0, Sag(b), b * length), 0.06f, 0.06f), Cream);
            bunting.Add(Solid.Smooth([V(-0.03f, Sag(a), a * length + 0.06f), V(-0.03f, Sag(b), b * length - 0.06f), V(-0.03f, Sag(middle) - 0.75f, middle * length),
                V(0.03f, Sag(a), a * length + 0.06f), V(0.03f, Sag(b), b * length - 0.06f), V(0.03f, Sag(middle) - 0.75f, middle * length)], [0, 1, 2, 3, 5, 4]), colours[i % 3]);
        }
        return bunting;
    });

    /// <summary>Folded from one sheet, as tall as a knight.</summary>
    public static Prop Crane(int paper) => new($"crane-{paper:x}", 2, r =>
    {
        var crane = new Sculpture { ShadeReach = 0.8f, Shade = 0.6f };
        Solid Fold(Vector3 a, Vector3 b, Vector3 c) => Solid.Smooth([a, b, c, a + V(0, 0, 0.03f), b + V(0, 0, 0.03f), c + V(0, 0, 0.03f)], [0, 1, 2, 3, 5, 4, 0, 2, 1, 3, 4, 5]);
        int lit = Tone(paper, 0.25f), dark = Tone(paper, -0.12f);
        crane.Add(Fold(V(-0.9f, 0.9f, 0), V(0, 0, 0), V(0, 1.7f, -0.3f)), paper).Add(Fold(V(0.9f, 0.9f, 0), V(0, 1.7f, -0.3f), V(0, 0, 0)), dark);
        crane.Add(Fold(V(0, 1.7f, -0.2f), V(-0.5f, 0.9f, 0), V(-2.4f, 2.9f, 0.2f)), lit).Add(Fold(V(0, 1.7f, -0.2f), V(2.4f, 2.9f, 0.2f), V(0.5f, 0.9f, 0)), lit);
        crane.Add(Fold(V(-0.7f, 0.95f, 0), V(-0.3f, 0.5f, 0), V(-1.7f, 3, -0.6f)), dark).Add(Fold(V(-1.7f, 3, -0.6f), V(-1.55f, 2.6f, -0.55f), V(-2.2f, 2.5f, -0.8f)), Paint.Tomato);
        return crane.Add(Fold(V(0.7f, 0.95f, 0), V(1.9f, 2.5f, 0.5f), V(0.3f, 0.5f, 0)), dark);
    });

    public static Prop Pillow(int cover, int trim = Cream) => new($"pillow-{cover:x}-{trim:x}", 3, r =>
    {
        var pillows = new Sculpture { Cell = 0.35f, Tolerance = 0.05f, ShadeReach = 1.2f };
        int count = r.Next(1, 4);
        for (int i = 0; i < count; i++)
        {
            float wide = 1.9f - i * 0.35f;
            pillows.Add(Shapes.Ball(default, 1).Stretch(default, V(wide, 0.62f, wide * 0.8f)).Melt(0.3f, Shapes.Block(default, V(wide * 0.92f, 0.2f, wide * 0.72f), 0.15f)).Turn(default, r.Between(-6, 6), i * 35 + r.Between(0, 30), r.Between(-6, 6)).Move(0, 0.45f + i * 0.95f, 0),
                i % 2 == 0 ? cover : trim);
        }
        return pillows;
    });

    private static Sculpture Piece() => new() { Cell = 0.25f, Tolerance = 0.035f, ShadeReach = 1.2f, Shade = 0.75f };
}
