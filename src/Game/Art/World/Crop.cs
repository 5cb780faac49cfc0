using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World;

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
