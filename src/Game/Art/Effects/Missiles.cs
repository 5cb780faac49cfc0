using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Effects;

/// <summary>What monsters throw, about one unit in radius. What has a nose looks along z.</summary>
internal static class Missiles
{
    private const int white = Paint.Blank, dark = Paint.Black;

    public static Recipe Seed { get; } = new("missile-seed", () =>
    {
        var seed = new Sculpture().Add(Ball(V(0, 0, .75f), V(.16f, .16f, .4f)), Paint.Brown).Add(Forms.Lathe([new(.04f, 0), new(.04f, .8f)], 5).Turn(default, 90, 0, 0).Move(0, 0, -.2f), 0xd8b070);
        for (int i = 0; i < 9; i++) seed.Add(Forms.Strand([V(0, 0, -.1f), V(0, .45f, -.45f), V(0, .85f, -.55f)], [.05f, .06f, .13f], .6f, V(9, 0, 0), 5, 3).Turn(default, 0, 0, i * 40), Paint.White);
        return seed.Make();
    });

    /// <summary>A ball, a little longer ahead, with a bright spot.</summary>
    public static Recipe Blob(Hues hues) => new($"missile-blob-{hues.Main.Hex():x}", () => new Sculpture { Shade = .3f, Cell = .09f }
        .Add(Clay.Melt(.5f, Ball(V(0, 0, .1f), .85f), Ball(V(0, .1f, -.75f), .4f)), Dye.Fade(hues.Deep.Hex(), hues.Main.Hex(), V(0, -.7f, -.7f), V(0, .5f, .5f)))
        .Add(Ball(V(-.25f, .62f, .35f), V(.3f, .16f, .24f)), hues.Core.Hex()).Make());

    public static Recipe Cap { get; } = new("missile-cap", () => new Sculpture { Cell = .08f }
        .Add(Forms.Dome(1, .8f), Paint.Red).Add(Forms.Lathe([new(.26f, -.7f), new(.32f, 0)], 10), Paint.Cream)
        .Add(Ball(V(0, .74f, 0), V(.3f, .12f, .3f)), white).Add(Ball(V(.6f, .42f, .3f), .2f), white).Add(Ball(V(-.5f, .46f, .42f), .18f), white).Add(Ball(V(-.2f, .45f, -.66f), .2f), white).Make());

    public static Recipe Thorn(Hues hues) => new($"missile-thorn-{hues.Main.Hex():x}", () => new Sculpture()
        .Add(Forms.Lathe([new(.1f, -1), new(.3f, -.5f), new(.2f, .3f), new(0, 1.4f)], 6).Turn(default, 90, 0, 0), Dye.Fade(hues.Deep.Hex(), hues.Core.Hex(), V(0, 0, -.8f), V(0, 0, 1))).Make());

    public static Recipe Butter { get; } = new("missile-butter", () => new Sculpture { Cell = .08f }
        .Add(Block(default, V(.6f, .42f, .95f), .12f), Paint.Yellow).Add(Block(V(0, -.3f, -.35f), V(.64f, .2f, .64f), .08f), Paint.Snow).Make());

    public static Recipe Flower { get; } = new("missile-flower", () =>
    {
        var flower = new Sculpture { Cell = .08f }.Add(Ball(default, V(.36f, .36f, .26f)), Paint.Gold);
        for (int i = 0; i < 6; i++) flower.Add(Ball(V(0, .66f, 0), V(.3f, .42f, .12f)).Turn(default, 0, 0, i * 60), i % 2 == 0 ? Paint.Blossom : 0xffb0d0);
        return flower.Make();
    });

    public static Recipe Wool { get; } = new("missile-wool", () => new Sculpture { Cell = .1f }
        .Add(Clay.Melt(.2f, [.. Enumerable.Range(0, 9).Select(i => Ball(Vector3.Normalize(V(MathF.Sin(i * 2.4f), i / 4f - 1, MathF.Cos(i * 2.4f)) + V(0, .001f, 0)) * .5f, .48f))]), Dye.Fade(0xd8ccec, Paint.Blank, V(0, -.8f, 0), V(0, .6f, 0))).Make());

    public static Recipe Crow { get; } = new("missile-crow", () =>
    {
        var crow = new Sculpture { Cell = .07f }
            .Add(Clay.Melt(.2f, Ball(default, V(.4f, .38f, .7f)), Ball(V(0, .2f, .6f), .32f)), Paint.Dusk)
            .Add(Forms.Lathe([new(.16f, 0), new(0, .5f)], 5).Turn(default, 90, 0, 0).Move(0, .16f, .85f), 0xffb02e);
        foreach (int s in (int[])[-1, 1])
            crow.Add(Ball(V(.2f * s, .32f, .78f), .09f), 0xff5a4a).Add(Forms.Sheet(4, 2, .08f, (u, v) => V(s * (.2f + u * 1.3f), .1f + u * .55f, .4f - v * (.9f - u * .4f) - u * .3f)), 0x554a78);
        return crow.Make();
    });

    public static Recipe Pumpkin { get; } = new("missile-pumpkin", () =>
    {
        var slices = Enumerable.Range(0, 7).Select(i => Ball(V(MathF.Sin(i * .898f) * .42f, 0, MathF.Cos(i * .898f) * .42f), V(.52f, .7f, .52f))).ToArray();
        return new Sculpture { Cell = .09f }.Add(Clay.Join(slices), 0xff8a2c).Add(Forms.Strand([V(0, .55f, 0), V(.04f, .85f, 0), V(.25f, 1, 0)], [.16f, .12f, .1f], 1, V(9, 0, 0)), Paint.Green)
            .Add(Ball(V(.28f, .12f, .86f), V(.14f, .18f, .1f)), dark).Add(Ball(V(-.28f, .12f, .86f), V(.14f, .18f, .1f)), dark).Add(Ball(V(0, -.24f, .88f), V(.34f, .1f, .1f)), dark).Make();
    });

    public static Recipe Biscuit { get; } = new("missile-biscuit", () =>
    {
        var biscuit = new Sculpture { Cell = .08f }.Add(Drum(default, .92f, .2f, .1f), 0xd89a58);
        for (int i = 0; i < 7; i++) biscuit.Add(Ball(V(MathF.Sin(i * 2.4f) * (.2f + i * .08f), .2f, MathF.Cos(i * 2.4f) * (.2f + i * .08f)), .14f), Paint.Walnut);
        return biscuit.Make();
    });

    /// <summary>An empty shell, spinning.</summary>
    public static Recipe Turtle { get; } = new("missile-turtle", () =>
    {
        var shell = new Sculpture { Cell = .08f }.Add(Forms.Dome(1, .75f), 0x3f9a6a).Add(Forms.Tube(1.06f, 1.06f, .2f, .14f, 16).Move(0, -.14f, 0), Paint.Parchment);
        for (int i = 0; i < 6; i++) shell.Add(Ball(V(MathF.Sin(i * 1.047f) * .62f, .5f, MathF.Cos(i * 1.047f) * .62f), V(.22f, .1f, .22f)), 0x7ad88a);
        return shell.Add(Ball(V(0, .74f, 0), V(.28f, .1f, .28f)), 0x7ad88a).Make();
    });

    public static Recipe Sweet { get; } = new("missile-sweet", () => new Sculpture { Cell = .08f }
        .Add(Ball(default, .66f), Dye.Fade(0xff5a9a, Paint.White, V(-.3f, 0, 0), V(.3f, 0, 0)))
        .Add(Forms.Lathe([new(0, .5f), new(.46f, 1.15f), new(.1f, 1.05f)], 8).Turn(default, 0, 0, 90), 0x6cc8ff)
        .Add(Forms.Lathe([new(0, .5f), new(.46f, 1.15f), new(.1f, 1.05f)], 8).Turn(default, 0, 0, -90), 0x6cc8ff).Make());

    public static Recipe PaperPlane { get; } = new("missile-plane", () => new Sculpture { Shade = .5f }
        .Add(Forms.Sheet(2, 2, .05f, (u, v) => V((u * 2 - 1) * v * .85f, .22f * MathF.Abs(u * 2 - 1) * v, 1.1f - 2 * v)), Dye.Fade(0xc8d4ff, white, V(0, 0, 0), V(.6f, .2f, 0)))
        .Add(Forms.Sheet(1, 1, .05f, (u, v) => V(0, -u * .5f * v, 1.1f - 2 * v)), 0xb0bcf0).Make());

    public static Recipe Egg { get; } = new("missile-egg", () => new Sculpture { Cell = .08f }
        .Add(Ball(default, V(.62f, .62f, .85f)), Dye.Fade(Paint.Parchment, Paint.Ivory, V(0, -.5f, 0), V(0, .4f, 0))).Add(Ball(V(.3f, .46f, .1f), .12f), 0xd88a5a).Add(Ball(V(-.34f, .42f, -.3f), .15f), 0xd88a5a).Add(Ball(V(.2f, .4f, .55f), .1f), 0xd88a5a).Make());

    public static Recipe Acorn { get; } = new("missile-acorn", () => new Sculpture { Cell = .08f }
        .Add(Forms.Lathe([new(.5f, -.1f), new(.5f, .2f), new(.34f, .62f), new(0, .95f)], 12).Turn(default, 90, 0, 0), 0xd08a44)
        .Add(Forms.Dome(.62f, .5f, 12).Turn(default, -90, 0, 0), 0x7a4a2c).Add(Forms.Lathe([new(.08f, .4f), new(.1f, .72f)], 6).Turn(default, -90, 0, 0), 0x5a3a24).Make());

    public static Recipe Gear { get; } = new("missile-gear", () =>
    {
        var gear = new Sculpture().Add(Forms.Tube(.78f, .78f, .34f, .4f, 16).Move(0, -.17f, 0), Paint.Gold);
        for (int i = 0; i < 8; i++) gear.Add(Block(V(0, 0, .88f), V(.17f, .17f, .2f), .04f).Turn(default, 0, i * 45, 0), 0xe09a2c, cell: .08f);
        return gear.Make();
    });

    public static Recipe Fin { get; } = new("missile-fin", () => new Sculpture { Cell = .1f }
        .Add(Plate([new(-1.7f, -1.5f), new(-1.4f, .2f), new(-.5f, 1.9f), new(.5f, 2.9f), new(.25f, 1.4f), new(.9f, -1.5f)], .6f, 1.1f).Turn(default, 0, 90, 0), Dye.Fade(0x3a5a9a, 0x8ab8f0, V(0, -1, 0), V(0, 2.4f, 0))).Make());
}
