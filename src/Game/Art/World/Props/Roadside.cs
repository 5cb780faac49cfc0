using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.World.Props;

/// <summary>What people have put up, left or forgotten beside a road.</summary>
internal static class Roadside
{
    private const int Wood = 0xa8744c, Dark = 0x6f4a40, Flame = 0xffd35a;

    /// <summary>One bay of a fence of two rails, 3 units long.</summary>
    public static Prop Rails(int wood = Wood) => new($"rails-{wood:x}", 3, r =>
    {
        var fence = Piece();
        fence.Add(Box(0.34f, 1.7f, 0.34f, 0.85f).Turn(default, r.Between(-4, 4), 0, r.Between(-5, 5)).Move(0, -0.3f, 0), Tone(wood, -0.08f));
        for (int i = 0; i < 2; i++)
            fence.Add(Beam(V(0, 0.42f + i * 0.55f + r.Between(-0.05f, 0.05f), -0.15f), V(0, 0.42f + i * 0.55f + r.Between(-0.1f, 0.1f), 3.1f), 0.16f, 0.24f), wood);
        return fence;
    });

    /// <summary>White pales, 2.4 units of them.</summary>
    public static Prop Pickets(int paint = Paint.Ivory) => new($"pickets-{paint:x}", 2, r =>
    {
        var fence = Piece();
        for (int i = 0; i < 4; i++)
        {
            float high = 1.1f + r.Between(-0.06f, 0.08f);
            fence.Add(Forms.Lathe([new(0.22f, -0.2f), new(0.22f, high), new(0, high + 0.25f)], 4).Turn(default, 0, 45, 0).Stretch(0.45f, 1, 1).Move(0, 0, i * 0.6f + 0.15f), paint);
        }
        return fence.Add(Box(0.1f, 0.14f, 2.4f).Move(0.08f, 0.4f, 1.1f), Tone(paint, -0.08f)).Add(Box(0.1f, 0.14f, 2.4f).Move(0.08f, 0.85f, 1.1f), Tone(paint, -0.08f));
    });

    /// <summary>A low wall of rough stones, 2.6 units long.</summary>
    public static Prop Wall(int stone) => new($"wall-{stone:x}", 3, r =>
    {
        var wall = Piece();
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 3 - row; i++)
                wall.Add(Box(0.85f - row * 0.12f, 0.62f, 0.84f, 0.88f).Turn(default, r.Between(-3, 3), r.Between(-7, 7), 0).Move(0, row * 0.55f - 0.12f, i * 0.87f + row * 0.43f), Tone(stone, r.Between(-0.1f, 0.1f)));
        return wall;
    });

    public static Prop Lamp(int post = 0x4a4258, int glass = Flame) => new($"lamp-{post:x}-{glass:x}", 2, (r, light) =>
    {
        var lamp = Piece();
        float lean = r.Between(-3, 3);
        lamp.Add((Forms.Lathe([new(0.42f, -0.3f), new(0.4f, 0.3f), new(0.15f, 0.55f), new(0.12f, 3.6f), new(0.34f, 3.8f)], 7) +
            Forms.Lathe([new(0.62f, 4.75f), new(0.3f, 5.05f), new(0, 5.35f)], 6)).Turn(default, 0, 0, lean), post);
        light.Add(Forms.Lathe([new(0.28f, 3.8f), new(0.46f, 4.75f)], 6).Turn(default, 0, 0, lean), glass);
        return lamp;
    })
    { Glow = 6 };

    /// <summary>A paper lantern on a crooked pole.</summary>
    public static Prop Lantern(int paper, int pole = Dark) => new($"lantern-{paper:x}-{pole:x}", 3, (r, light) =>
    {
        var lantern = Piece();
        float high = r.Between(3.4f, 4.4f), side = r.Next(2) * 2 - 1;
        var hook = V(side * 1.2f, high - 0.35f, 0);
        lantern.Add(Forms.Strand([V(0, -0.4f, 0), V(0, high * 0.6f, 0), V(side * 0.3f, high, 0), hook], [0.2f, 0.15f, 0.12f, 0.09f], 1, V(9, 0, 9), 6, 7), pole);
        foreach (float y in (float[])[-0.2f, -1.36f]) lantern.Add(Pole(0.3f, 0.12f, 1, 8).Move(hook.X, hook.Y + y, 0), Tone(pole, -0.1f));
        light.Add(Forms.Lathe([new(0.3f, -1.3f), new(0.58f, -0.95f), new(0.58f, -0.5f), new(0.3f, -0.15f)], 9).Move(hook.X, hook.Y, 0), Dye.Fade(Tone(paper, 0.45f), paper, hook - V(0, 1.1f, 0), hook));
        return lantern;
    })
    { Glow = 6 };

    public static Prop Mailbox(int paint = Paint.Tomato) => new($"mailbox-{paint:x}", 1, _ =>
    {
        var box = Piece();
        box.Add(Box(0.24f, 1.5f, 0.24f).Move(0, -0.3f, 0), Wood);
        box.Add(Forms.Lathe([new(0.42f, -0.65f), new(0.42f, 0.65f)], 10).Turn(default, 90, 0, 0).Move(0, 1.5f, 0), paint);
        box.Add(Box(0.84f, 0.4f, 1.3f).Move(0, 1.1f, 0), paint);
        box.Add(Box(0.08f, 0.75f, 0.14f).Move(0.46f, 1.5f, -0.2f), Paint.Yellow).Add(Box(0.08f, 0.26f, 0.4f).Move(0.46f, 2.1f, -0.1f), Paint.Yellow);
        return box.Add(Box(0.5f, 0.34f, 0.1f).Turn(default, 0, 0, 8).Move(0, 1.4f, -0.66f), Paint.Ivory);
    });

    public static Prop Hay(int straw = Paint.Straw) => new($"hay-{straw:x}", 2, r =>
    {
        var hay = Piece();
        var paint = Dye.Fade(Tone(straw, -0.2f), Tone(straw, 0.1f), default, V(0, 2.4f, 0));
        if (r.Next(2) == 0)
        {
            // A roll, wound up from the middle.
            hay.Add(Forms.Lathe([new(1.12f, 0), new(1.2f, 0.1f), new(1.2f, 1.6f), new(1.12f, 1.7f)], 14).Turn(default, 0, 0, 90).Move(0.85f, 1.1f, 0), paint);
            for (int ring = 0; ring < 2; ring++)
                hay.Add(Forms.Tube(0.85f - ring * 0.42f, 0.85f - ring * 0.42f, 1.78f, 0.12f, 12).Turn(default, 0, 0, 90).Move(0.89f, 1.1f, 0), Tone(straw, -0.24f));
            return hay;
        }
        hay.Add(Forms.Lathe([new(0.95f, -0.1f), new(0.62f, 1.05f), new(0.66f, 1.25f), new(1.1f, 2.1f), new(0.5f, 2.2f)], 11), paint);
        return hay.Add(Forms.Tube(0.72f, 0.74f, 0.3f, 0.14f, 11).Move(0, 1, 0), 0xc8584a);
    });

    public static Prop Sheep(int wool = Paint.Ivory, int face = Paint.Ink) => new($"sheep-{wool:x}-{face:x}", 3, r =>
    {
        var sheep = new Sculpture { Cell = 0.2f, Tolerance = 0.03f, ShadeReach = 0.7f };
        var fleece = new List<Clay> { Shapes.Ball(V(0, 0.95f, 0), V(0.85f, 0.62f, 0.6f)) };
        for (int i = 0; i < 7; i++) fleece.Add(Shapes.Ball(V(MathF.Cos(i * 0.9f) * 0.62f, 1.05f + 0.18f * (i % 2), MathF.Sin(i * 0.9f) * 0.4f), 0.36f));
        sheep.Add(Clay.Melt(0.08f, [.. fleece]), Dye.Fade(Tone(wool, -0.15f), wool, V(0, 0.4f, 0), V(0, 1.2f, 0)));
        bool grazes = r.Next(2) == 0;
        var head = grazes ? V(0.98f, 0.45f, -0.1f) : V(0.98f, 1.35f, -0.1f);
        sheep.Add(Shapes.Ball(head, V(0.3f, 0.36f, 0.27f)), face).Add(Shapes.Ball(head + V(-0.1f, 0.28f, 0), V(0.27f, 0.2f, 0.27f)), wool);
        foreach (int side in (int[])[-1, 1])
        {
            sheep.Add(Forms.Dome(0.1f, 0.3f, 5).Turn(default, side * 100, 0, 0).Move(head.X - 0.08f, head.Y + 0.12f, head.Z + side * 0.24f), face);
            sheep.Add(Forms.Dome(0.05f, 0.03f, 5).Turn(default, 0, 0, -90).Move(head.X + 0.26f, head.Y + 0.06f, head.Z + side * 0.12f), Paint.Blank);
            foreach (int end in (int[])[-1, 1]) sheep.Add(Box(0.17f, 0.7f, 0.17f).Move(end * 0.42f, -0.08f, side * 0.26f), face);
        }
        return sheep;
    })
    { IsLookalike = true };

    public static Prop Scarecrow(int coat = 0x7a8fd0, int hat = Paint.DarkWood) => new($"scarecrow-{coat:x}-{hat:x}", 2, r =>
    {
        var figure = Piece();
        figure.Add(Box(0.2f, 2.6f, 0.2f).Move(0, -0.4f, 0), Wood).Add(Beam(V(-1.5f, 2.1f, 0), V(1.5f, 2.3f, 0), 0.16f, 0.16f), Wood);
        figure.Add(Forms.Lathe([new(0.75f, 0.8f), new(0.45f, 2.1f), new(0.24f, 2.4f)], 8).Stretch(1, 1, 0.6f), Dye.Fade(Tone(coat, -0.2f), coat, V(0, 0.8f, 0), V(0, 2.2f, 0)));
        foreach (int side in (int[])[-1, 1])
        {
            figure.Add(Beam(V(side * 0.3f, 2.15f, 0), V(side * 1.15f, 2.2f + side * 0.08f, 0), 0.42f, 0.36f), coat);
            figure.Add(Cone(0.2f, 0.5f, 5).Turn(default, 0, 0, side * -90).Move(side * 1.1f, 2.2f + side * 0.08f, 0), Paint.Straw);
            figure.Add(Forms.Dome(0.07f, 0.05f, 5).Turn(default, -90, 0, 0).Move(side * 0.17f, 2.95f, -0.43f), Paint.Black);
        }
        figure.Add(Shapes.Ball(V(0, 2.85f, 0), 0.46f), Paint.Sand);
        return figure.Add(Forms.Lathe([new(0.95f, 0), new(0.5f, 0.08f), new(0.34f, 0.75f), new(0, 0.8f)], 9).Turn(default, 0, 0, r.Between(-12, 12)).Move(0, 3.15f, 0), hat);
    })
    { IsLookalike = true };

    public static Prop Barrel(int wood = Wood, int hoop = Paint.Iron) => new($"barrel-{wood:x}-{hoop:x}", 2, r =>
    {
        var barrels = Piece();
        int count = r.Next(1, 4);
        for (int i = 0; i < count; i++)
        {
            var barrel = Forms.Lathe([new(0.52f, 0), new(0.68f, 0.7f), new(0.52f, 1.4f), new(0.44f, 1.34f)], 10);
            var hoops = Forms.Tube(0.62f, 0.64f, 0.14f, 0.05f, 10).Move(0, 0.28f, 0) + Forms.Tube(0.64f, 0.62f, 0.14f, 0.05f, 10).Move(0, 0.98f, 0);
            barrels.Add(barrel.Move(i * 1.25f - 0.6f, 0, i % 2 * 0.9f), Tone(wood, r.Between(-0.08f, 0.08f))).Add(hoops.Move(i * 1.25f - 0.6f, 0, i % 2 * 0.9f), hoop);
        }
        return barrels;
    });

    public static Prop Crates(int wood = 0xc89a62) => new($"crates-{wood:x}", 3, r =>
    {
        var crates = Piece();
        for (int i = 0; i < 3; i++)
        {
            float size = r.Between(0.9f, 1.25f), x = i == 2 ? 0 : (i - 0.5f) * 1.35f, y = i == 2 ? 1.05f : 0;
            var crate = Box(size, size, size) + Box(size + 0.1f, 0.16f, size + 0.1f) + Box(size + 0.1f, 0.16f, size + 0.1f).Move(0, size - 0.14f, 0);
            crates.Add(crate.Turn(default, 0, r.Between(-20, 20), 0).Move(x, y - 0.05f, 0), Tone(wood, r.Between(-0.12f, 0.08f)));
        }
        return crates;
    });

    public static Prop Bench(int wood = Wood) => new($"bench-{wood:x}", 1, _ => Piece()
        .Add(Box(2.4f, 0.16f, 0.7f).Move(0, 0.62f, 0), wood).Add(Box(2.4f, 0.34f, 0.14f).Move(0, 1.05f, 0.38f), wood)
        .Add(Box(0.2f, 1.35f, 0.2f).Move(-0.95f, 0, 0.32f) + Box(0.2f, 1.35f, 0.2f).Move(0.95f, 0, 0.32f) + Box(0.2f, 0.65f, 0.2f).Move(-0.95f, 0, -0.25f) + Box(0.2f, 0.65f, 0.2f).Move(0.95f, 0, -0.25f), Dark));

    public static Prop Well(int stone = Paint.Stone, int roof = Paint.Brick) => new($"well-{stone:x}-{roof:x}", 1, _ => Piece()
        .Add(Forms.Tube(1.15f, 1.1f, 1.15f, 0.3f, 11).Move(0, -0.2f, 0), Dye.Fade(Tone(stone, -0.2f), stone, default, V(0, 1, 0)))
        .Add(Box(0.2f, 2.6f, 0.2f).Move(-1, 0, 0) + Box(0.2f, 2.6f, 0.2f).Move(1, 0, 0) + Pole(0.12f, 2.1f, 1, 6).Turn(default, 0, 0, -90).Move(-1.05f, 2, 0), Wood)
        .Add(Gable(3.1f, 1.1f, 2.2f).Turn(default, 0, 90, 0).Move(0, 2.5f, 0), Dye.Fade(Tone(roof, -0.15f), Tone(roof, 0.1f), V(0, 2.5f, 0), V(0, 3.6f, 0)))
        .Add(Forms.Lathe([new(0.22f, 0), new(0.3f, 0.45f)], 7).Move(0, 1.15f, 0), Dark));

    public static Prop Cart(int wood = Wood) => new($"cart-{wood:x}", 1, _ =>
    {
        var cart = Piece().Add(Box(2.6f, 0.8f, 1.6f, 1.12f).Move(0, 0.75f, 0), wood).Add(Beam(V(1.3f, 0.9f, -0.4f), V(3, 0.2f, -0.4f), 0.14f, 0.14f) + Beam(V(1.3f, 0.9f, 0.4f), V(3, 0.2f, 0.4f), 0.14f, 0.14f), Dark);
        foreach (int side in (int[])[-1, 1])
            cart.Add(Forms.Tube(0.78f, 0.78f, 0.18f, 0.16f, 12).Turn(default, 90, 0, 0).Move(-0.2f, 0.75f, side * 0.98f) + Box(0.14f, 1.4f, 0.1f).Move(-0.2f, 0.05f, side * 0.95f) + Box(1.4f, 0.14f, 0.1f).Move(-0.2f, 0.68f, side * 0.95f), Dark);
        return cart.Add(Forms.Dome(1, 0.7f, 9).Stretch(1.1f, 1, 0.7f).Move(0, 1.5f, 0), Paint.Straw);
    });

    /// <summary>Felled, with a lighter cut.</summary>
    public static Prop Stump(int bark = Paint.DarkWood) => new($"stump-{bark:x}", 3, r =>
    {
        var stump = Piece();
        float wide = r.Between(0.6f, 0.9f), high = r.Between(0.6f, 1.1f);
        stump.Add(Forms.Lathe([new(wide * 1.5f, -0.2f), new(wide * 1.05f, 0.25f), new(wide, high)], 9), Tone(bark, -0.05f)).Add(Pole(wide * 0.86f, 0.06f, 1, 9).Move(0, high, 0), Paint.Sand);
        if (r.Next(2) == 0) stump.Add(Forms.Lathe([new(0.42f, 0), new(0.42f, 2.8f)], 8).Turn(default, 90, 0, 0).Turn(default, 0, 30, 0).Move(1, 0.36f, -1.2f), bark);
        return stump;
    });

    public static Prop Signal(int arm = Paint.Tomato) => new($"signal-{arm:x}", 2, (r, light) =>
    {
        light.Add(Forms.Dome(0.2f, 0.14f, 8).Turn(default, -90, 0, 0).Move(0.4f, 3.95f, -0.2f), r.Next(2) == 0 ? 0x8af07a : 0xff7a5a);
        return Piece().Add(Pole(0.16f, 5, 0.8f, 6).Move(0, -0.4f, 0), Paint.Cream).Add(Box(1.9f, 0.4f, 0.12f).Turn(default, 0, 0, 24).Move(-0.9f, 4, -0.1f), arm).Add(Box(0.5f, 0.8f, 0.3f).Move(0.4f, 3.6f, 0), 0x4a4258);
    })
    { Glow = 4 };

    /// <summary>With somebody in it who would like to leave.</summary>
    public static Prop Cage(int iron = 0x6a6280) => new($"cage-{iron:x}", 1, _ =>
    {
        const int bars = 10;
        const float radius = 2, height = 2.6f;
        var floor = Forms.Lathe([new(radius + .2f, 0), new(radius + .2f, .3f)], 14);
        var hoop = Forms.Tube(radius + .1f, radius + .1f, .2f, .2f, 14).Move(0, height - .5f, 0);
        var padlock = Shapes.Block(V(0, .9f, radius + .1f), V(.42f, .38f, .16f), .1f);
        var cage = Piece().Add(floor, Wood).Add(hoop, iron).Add(padlock, Paint.Gold);
        for (int i = 0; i < bars; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / bars);
            cage.Add((Pole(.09f, height, 1, 5) + Cone(.2f, .5f, 5).Move(0, height, 0)).Move(cos * radius, .25f, sin * radius), iron);
        }
        return cage;
    });

    /// <summary>The world's own instrument, with the sticks that somebody forgot.</summary>
    public static Prop Drum(int shell = Paint.Tomato, int rim = Paint.Gold) => new($"drum-{shell:x}-{rim:x}", 1, _ =>
    {
        var drum = Piece();
        drum.Add(Forms.Lathe([new(1.6f, 0), new(1.6f, 2)], 16).Move(0, 0.1f, 0), shell).Add(Forms.Lathe([new(1.45f, 2.1f), new(1.45f, 2.22f)], 16), Paint.Cream);
        drum.Add(Forms.Tube(1.72f, 1.72f, 0.32f, 0.3f, 16) + Forms.Tube(1.72f, 1.72f, 0.32f, 0.3f, 16).Move(0, 1.86f, 0), rim);
        for (int i = 0; i < 8; i++)
        {
            float a = i * MathF.Tau / 8, b = (i + 0.5f) * MathF.Tau / 8, c = (i + 1) * MathF.Tau / 8;
            Vector3 At(float turn, float y) => V(MathF.Cos(turn) * 1.64f, y, MathF.Sin(turn) * 1.64f);
            drum.Add(Beam(At(a, 0.3f), At(b, 1.9f), 0.08f, 0.08f) + Beam(At(b, 1.9f), At(c, 0.3f), 0.08f, 0.08f), Paint.Cream);
        }
        foreach (int side in (int[])[-1, 1])
            drum.Add(Beam(V(side * 1.3f, 2.3f, -0.3f), V(-side * 0.7f, 2.42f + side * 0.05f, 0.2f), 0.14f, 0.14f), Wood).Add(Shapes.Ball(V(-side * 0.8f, 2.43f, 0.22f), 0.2f), Paint.Sand);
        return drum;
    })
    { Bend = p => V(p.X + p.Y * 0.14f, p.Y - p.X * 0.05f, p.Z) };

    private static Sculpture Piece() => new() { Cell = 0.22f, Tolerance = 0.03f, ShadeReach = 1, Shade = 0.8f };
}
