namespace Drumroad.Game.Art.Monsters;

internal enum Walk { Hop, March, Scuttle, Glide, Gallop }

internal enum Blow { Butt, Spit, Throw, Spin, Snap }

/// <summary>How a monster moves. Clips are drawn from this.</summary>
internal sealed record Temper(Walk Walk = Walk.Hop, Blow Blow = Blow.Butt)
{
    /// <summary>How much it gives when it lands: jellies much, stones hardly.</summary>
    public float Softness { get; init; } = 1;
    /// <summary>1 is a small monster; the larger the slower and the deeper.</summary>
    public float Weight { get; init; } = 1;
    /// <summary>How far it sways while it waits.</summary>
    public float Sway { get; init; } = 1;
    /// <summary>How far its arms beat when they are wings, in degrees.</summary>
    public float Flap { get; init; }
    /// <summary>How high its leaps are, or how high it floats.</summary>
    public float Height { get; init; } = 1;
}
