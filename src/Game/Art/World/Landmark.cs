using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World;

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
