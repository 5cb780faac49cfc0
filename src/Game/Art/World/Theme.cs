namespace Drumroad.Game.Art.World;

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
