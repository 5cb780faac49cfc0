using Drumroad.Game.Art.Npcs;
using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World;

/// <summary>What lies in the knights' way and can be broken: something of its own on every map, cages, and gifts.</summary>
internal static class Obstacles
{
    private const int WoodBreaks = 0, StoneBreaks = 1, SoftBreaks = 2;
    private const float CageFloor = 0.3f;

    public sealed record Kind(Prop Prop, float Size, int Sound)
    {
        /// <summary>What is round may have rolled onto its side.</summary>
        public bool MayLie => Prop.Name.StartsWith("barrel", StringComparison.Ordinal) || Prop.Name.StartsWith("drum", StringComparison.Ordinal);

        public bool IsCage => this == cage;
    }

    /// <summary>By the number of the map, in fives.</summary>
    private static readonly Kind[] kinds =
    [
        new(Roadside.Hay(), 1.1f, SoftBreaks),
        new(Roadside.Crates(Paint.Wood), 1.1f, WoodBreaks),
        new(Plants.Toadstool(0x4ab8d0, size: 2.2f), 1, SoftBreaks),
        new(Plants.Cactus(0x58b078), 0.7f, SoftBreaks),
        new(Shore.Coral(0xff6f7f), 0.8f, StoneBreaks),

        new(Roadside.Barrel(0xd07a54, Paint.Copper), 1.2f, StoneBreaks),
        new(Shore.Snowman(), 0.75f, SoftBreaks),
        new(Plants.Bush(Paint.Blossom, 0xffe27a), 1.3f, SoftBreaks),
        new(Stones.Rock(0x7a5058), 1.5f, StoneBreaks),
        new(Stones.Rock(Paint.Steel, 0xb8d098), 1.5f, StoneBreaks),

        new(Roadside.Hay(0xf8dc7a), 1.1f, SoftBreaks),
        new(Plants.Pumpkin(), 1.9f, SoftBreaks),
        new(Sweets.Biscuit(), 0.85f, SoftBreaks),
        new(Shore.Sandcastle(), 0.75f, SoftBreaks),
        new(Roadside.Barrel(0x8a5aa0, 0xe8b8e0), 1.2f, WoodBreaks),

        new(Sweets.Teapot(0x58b0c8), 0.75f, StoneBreaks),
        new(Roadside.Barrel(), 1.2f, WoodBreaks),
        new(Sweets.Gift(Paint.Pink, Paint.Cream), 1.5f, SoftBreaks),
        new(Stones.Crystal(0x70e0e8), 1, StoneBreaks),
        new(Roadside.Drum(), 0.8f, WoodBreaks),

        new(Roadside.Crates(0xa88a70), 1.1f, WoodBreaks),
        new(Ruins.IceSpikes(), 0.8f, StoneBreaks),
        new(Roadside.Barrel(0xc04a40, Paint.Gold), 1.2f, WoodBreaks),
        new(Ruins.Cauldron(), 0.85f, StoneBreaks),
        new(Stones.Rock(0xd8ccc4, 0x98a070), 1.6f, StoneBreaks),
    ];

    private static readonly Kind cage = new(Roadside.Cage(), 1, WoodBreaks);
    private static readonly Kind[] gifts =
    [
        new(Sweets.Gift(Paint.Tomato, Paint.Yellow), 1.6f, WoodBreaks),
        new(Sweets.Gift(0x4aa8d8, Paint.Cream), 1.6f, WoodBreaks),
        new(Sweets.Gift(Paint.Violet, Paint.Pink), 1.6f, WoodBreaks),
    ];

    /// <param name="name">A map's number, or "_jail".</param>
    public static Kind? KindOf(string name) => name == "_jail" ? cage : Numbered(kinds, name);

    public static Kind? GiftOf(string number) => Numbered(gifts, number);

    public static void Dress(SceneObject hurdle, Kind kind)
    {
        if (kind.IsCage) Villagers.Captive(hurdle).Named("captive").LocalPosition = new(0, CageFloor, 0);
        new SceneObject("mesh", hurdle).Add(new MeshRenderer { Mesh = kind.Prop.Mesh(0) });
    }

    /// <summary>What is left when one breaks.</summary>
    [TemplateFamily("Map/debris")]
    private static SceneObject? Debris(string name)
    {
        var kind = name.StartsWith("_gift", StringComparison.Ordinal) ? gifts[name[^1] - '0'] : KindOf(name);
        if (kind is null) return null;
        var debris = new SceneObject("debris");
        debris.Add(new MeshRenderer { Mesh = MeshCache.Get(new("debris-" + kind.Prop.Name, () => Shatter(kind.Prop.Mesh(0)))) });
        return debris;
    }

    private static Kind? Numbered(Kind[] all, string number) => int.TryParse(number, out int index) ? all.ElementAtOrDefault(index) : null;

    /// <summary>Lumps in the colours of the whole, lying where it stood.</summary>
    private static MeshData Shatter(MeshData whole)
    {
        const int pieces = 11;
        var random = new Random(3);
        var heap = new Sculpture { ShadeReach = 0.6f };
        float reach = (whole.Bounds.High.X - whole.Bounds.Low.X) * 0.5f;
        for (int i = 0; i < pieces; i++)
        {
            var colour = whole.Colours[random.Next(whole.Colours.Length)];
            float turn = i * Maths.GoldenAngle, off = reach * MathF.Sqrt((float)i / pieces), size = reach * random.Between(0.22f, 0.42f);
            var lump = Craft.Box(size * 1.3f, size * 0.7f, size, random.Between(0.4f, 0.9f))
                .Turn(default, random.Between(-25, 25), random.Next(360), random.Between(-25, 25))
                .Move(Craft.OnCircle(turn, off, -0.05f));
            heap.Add(lump, colour.R << 16 | colour.G << 8 | colour.B);
        }
        return heap.Make();
    }
}
