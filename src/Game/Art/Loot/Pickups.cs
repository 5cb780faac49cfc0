using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Loot;

/// <summary>Coins and magic stones that spring out of what the knights beat.</summary>
internal static class Pickups
{
    /// <summary>How much of the scene's light and shade a coin takes, of 255; for the rest it shines by itself.</summary>
    private const byte CoinShade = 70;
    private const float GleamReach = 2, Hover = 0.3f;
    private static readonly Colour gleam = Colour.Rgb(Paint.Yellow, 170);

    /// <summary>Coins of 10, 50, 100 and 200: a richer one is larger and has more on it.</summary>
    private static readonly (float Radius, int Metal, int Rim, int Mark)[] coins =
    [
        (.84f, 0xffd21f, 0xf0a010, 0xfff6b0), (1.02f, 0xffe04a, 0xf4b018, Paint.Blank),
        (1.18f, 0xffd21f, 0xe88a10, Paint.Blank), (1.36f, 0xffe04a, 0xe88a10, 0x4ac8ff),
    ];

    private static readonly (int Light, int Deep)[] stones = [(0xff8a8a, 0xd8304a), (0x9ae8ff, Paint.Blue), (0xb8f59a, 0x2fa068), (0xe0b0ff, 0x8a44d8)];

    private static readonly Clip coinMove = new ClipDraft("coinMove", 1.3f)
        .Move(
            "mesh", (0, 0, 0, 0), (.28f, 0, 2.6f, 0, Ease.Out), (.56f, 0, 0, 0, Ease.In), (.74f, 0, .9f, 0, Ease.Out), (.92f, 0, 0, 0, Ease.In),
            (1.02f, 0, .25f, 0, Ease.Out), (1.12f, 0, 0, 0, Ease.In))
        .Make();
    private static readonly Clip jumpMove = new ClipDraft("jumpMove_decrease", 0.9f, loops: true).Move("mesh", (0, 0, 0, 0), (.45f, 0, .7f, 0)).Make();

    /// <summary>Null for a type that there is not.</summary>
    public static SceneObject? Gold(int type) => (uint)type < coins.Length ? Gleaming(Drop("itemGold", Coin(type), coinMove), coins[type].Radius) : null;

    /// <summary>Kinds count from 1; null for one that there is not.</summary>
    public static SceneObject? Stone(int kind) => kind >= 1 && kind <= stones.Length ? Drop("itemStone", Gem(kind - 1), coinMove) : null;

    /// <summary>The coin that waits on the road for riders.</summary>
    public static SceneObject Riding() => Gleaming(Drop("coin_raid", Coin(0), jumpMove), coins[0].Radius);

    private static SceneObject Drop(string name, Recipe recipe, Clip move)
    {
        var drop = new SceneObject(name);
        var jumper = new SceneObject("jumper", drop);
        new SceneObject("mesh", jumper).Add(new MeshRenderer { Mesh = MeshCache.Get(recipe) });
        jumper.Add(new ClipPlayer(move));
        return drop;
    }

    private static SceneObject Gleaming(SceneObject coin, float radius)
    {
        coin.Part("jumper").LocalPosition = new(0, Hover, 0);
        coin.Part("jumper/mesh").Add(new Halo { Radius = radius * GleamReach, Colour = gleam });
        return coin;
    }

    private static Recipe Coin(int type) => new("coin-" + type, () =>
    {
        var (radius, metal, rim, mark) = coins[type];
        var edge = Disc(radius, .17f);
        var face = Disc(radius * .8f, .2f);
        var star = Forms.Loft(Forms.Star(5, radius * .52f, radius * .25f), (0, .28f), (1, .21f), (1, -.21f), (0, -.28f));
        var coin = new Sculpture { Shade = .5f }
            .Add(edge, rim)
            .Add(face, metal)
            .Add(star, mark)
            .Make();
        for (int i = 0; i < coin.Colours.Length; i++) coin.Colours[i] = coin.Colours[i] with { A = CoinShade };
        return coin;
    });

    /// <summary>Upright, with bevelled edges.</summary>
    private static Solid Disc(float radius, float half)
    {
        float flat = radius * .94f;
        Vector2[] profile = [new(0, -half), new(flat, -half), new(radius, -half * .5f), new(radius, half * .5f), new(flat, half), new(0, half)];
        return Forms.Lathe(profile, 22).Turn(default, 90, 0, 0);
    }

    private static Recipe Gem(int kind) => new("magicstone-" + kind, () =>
    {
        var (light, deep) = stones[kind];
        var gem = Forms.Lathe([new(0, -.62f), new(.36f, -.1f), new(.4f, .12f), new(.22f, .42f), new(0, .62f)], 6, crease: .97f);
        return new Sculpture { Shade = .4f }.Add(gem, Dye.Fade(deep, light, V(0, -.5f, 0), V(.1f, .5f, 0))).Make();
    });
}
