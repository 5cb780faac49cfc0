namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>How fine an attack is.</summary>
/// <param name="Level">1 to 6.</param>
/// <param name="Size">How many times larger it is than at level 1.</param>
internal readonly record struct Rank(int Level, float Size)
{
    /// <summary>One of the first two levels, which go without motes.</summary>
    public bool IsPlain => Level <= 2;
    /// <summary>The higher of the two levels that share their colours.</summary>
    public bool IsFiner => Level % 2 == 0;
}
