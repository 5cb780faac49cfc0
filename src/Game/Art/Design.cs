namespace Drumroad.Game.Art;

/// <summary>
/// What is known of a piece of equipment before it is drawn. The family names its shape; pieces of one family differ in
/// grade, colours and emblem. A higher grade is richer, not larger.
/// </summary>
public sealed record Design(string Name, int Slot, string Family, int Grade, int Main, int Trim)
{
    private static readonly int[] contrasts = [Paint.Red, Paint.Gold, Paint.Blue, Paint.White, Paint.Teal];

    /// <summary>The job that wears it, or 0.</summary>
    public int Job { get; init; }
    /// <summary>-1 fits both sexes.</summary>
    public int Sex { get; init; } = -1;
    public int Hair { get; init; }
    public Emblem Emblem { get; init; }
    public Crest Crest { get; init; }
    public Crest SecondCrest { get; init; }
    public Pattern Pattern { get; init; }
    public Rear Rear { get; init; }
    /// <summary>The model that this one repeats in other colours.</summary>
    public string? Original { get; init; }

    /// <summary>A third colour that stands out from its two.</summary>
    internal int Contrast => contrasts.MaxBy(colour => Math.Min(Distance(colour, Main), Distance(colour, Trim)));

    /// <summary>The colour of its edgings: gold, unless it is golden itself.</summary>
    internal int Gilding => Main == Paint.Gold || Trim == Paint.Gold ? Paint.White : Paint.Gold;

    private static float Distance(int a, int b) => (Dye.ToVector(a) - Dye.ToVector(b)).LengthSquared();
}

/// <summary>What gives a hat an outline of its own.</summary>
public enum Crest
{
    None, Wings, BatWings, Tusks, Ram, Antlers, Ears, Tentacles, Bolts, Mane, Fan, Sun, Stars, Crystals, Flames, Rainbow, Moon, Gear, Pinwheel,
    Brush, Spire, Tower, Crown, Blossom, Candles, Cloud, Bird, Books, Cannon, Sail, Lyre, Target,
}

public enum Pattern { None, Stripes, Dots, Checks, Stars, Scales, Patches }

/// <summary>What an outfit shows from behind. All before <see cref="Rays"/> take the place of a cape.</summary>
public enum Rear
{
    None, Brush, CatTail, Bobtail, DragonTail, Fin, Sting, Wool, Shell, LilyPad, Toadstools, Vines, Key, Satchel, Tanks, Bow, Plumes,
    Rays, Shards, BatWings, Banners,
}

/// <summary>The one telling detail on a hat or a chest.</summary>
public enum Emblem
{
    None, Sun, Moon, Star, Heart, Flower, Leaf, Feather, Flame, Drop, Snowflake, Shell, Gear, Bell, Coin, Paw, Eye, Bolt, Button, Bow, Berry,
}
