using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World;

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
