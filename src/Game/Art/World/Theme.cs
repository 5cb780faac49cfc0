using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World;

/// <summary>What the road is made of.</summary>
public enum Paving { Dirt, Sand, Cobbles, Planks, Slabs, Snow, Rails, Ash, Carpet }

/// <summary>The look of a map: its colours, the lie of the land, and what stands on it.</summary>
internal sealed record Theme
{
    public required int Grass { get; init; }
    /// <summary>Patches in the grass.</summary>
    public required int Meadow { get; init; }
    public required int Road { get; init; }
    /// <summary>Where the land is steep.</summary>
    public int Cliff { get; init; } = 0xa88a6a;
    public Paving Paving { get; init; }
    public float RoadHalf { get; init; } = 5.8f;

    /// <summary>How high the land climbs far to the left and right of the road; it may fall instead.</summary>
    public (float Left, float Right) Rise { get; init; } = (5, 5);
    /// <summary>Height of the hills on top of that.</summary>
    public float Hills { get; init; } = 4;
    /// <summary>How far the level ground beside the road reaches to the left and right. What stands by the road needs all of it, except on a shore.</summary>
    public (float Left, float Right) Bank { get; init; } = (Terrain.Level, Terrain.Level);
    /// <summary>Colour of the water that fills what lies low, if any does.</summary>
    public int? Water { get; init; }
    /// <summary>Whether that is lava.</summary>
    public bool IsHot { get; init; }

    /// <summary>The land is a ball, and the road ends in a ring around the place of a giant.</summary>
    public bool IsRing { get; init; }

    /// <summary>Colour of the butterflies, where there are any.</summary>
    public int? Butterflies { get; init; }

    /// <summary>Villagers and their hens stand by the road.</summary>
    public bool IsLivedIn { get; init; }
    public int Seed { get; init; }
    public Landmark[] Landmarks { get; init; } = [];
    public Fence[] Fences { get; init; } = [];
    public Crop[] Crops { get; init; } = [];
}

/// <summary>Something that grows or lies about in numbers.</summary>
/// <param name="Amount">How many on a map.</param>
internal sealed record Crop(Prop Prop, float Amount)
{
    /// <summary>Distances from the middle of the road between which it stands.</summary>
    public (float Near, float Far) Reach { get; init; } = (14, 48);
    public (float Least, float Most) Size { get; init; } = (0.8f, 1.25f);
    /// <summary>The ground that it keeps to itself, as a radius.</summary>
    public float Room { get; init; } = 2;
    /// <summary>How many stand together, and how far around.</summary>
    public (int Count, float Spread) Group { get; init; } = (1, 0);
    /// <summary>From 0 to 1: how strictly it keeps to groves.</summary>
    public float Grove { get; init; }
    /// <summary>Stands in the water, where everything else keeps out of it.</summary>
    public bool IsAfloat { get; init; }
    /// <summary>Small plants have no outline, and machines without a graphics card show fewer.</summary>
    public bool IsSmall { get; init; }
}

/// <summary>A thing of which a map has one or a few, in a clearing of its own.</summary>
/// <param name="X">Distance from the middle of the road; negative stands on the left, and copies change sides.</param>
internal sealed record Landmark(Prop Prop, float X)
{
    public int Count { get; init; } = 1;
    public float Size { get; init; } = 1;
    public float Room { get; init; } = 6;
    /// <summary>Degrees by which it may be turned away from the knights.</summary>
    public float Turn { get; init; } = 20;
    public bool IsAfloat { get; init; }
    /// <summary>Copies stay on its side.</summary>
    public bool KeepsSide { get; init; }
    /// <summary>Where the first stands, from 0 at the map's beginning to 1 at its end; none leaves it to chance.</summary>
    public float? Place { get; init; }
}

/// <summary>Pieces that stand in rows beside the road.</summary>
/// <param name="Length">Of one piece, in units.</param>
internal sealed record Fence(Prop Prop, float Length)
{
    public float X { get; init; } = 11.5f;
    public int Rows { get; init; } = 8;
    public (int Least, int Most) Pieces { get; init; } = (3, 8);
    /// <summary>Stands without a gap on both sides.</summary>
    public bool IsEndless { get; init; }
}
