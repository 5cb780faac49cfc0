namespace Drumroad.Game.Art;

/// <summary>
/// What is known of a piece of equipment before it is drawn. The family names its shape; pieces of one family differ in
/// grade, colours and emblem. A higher grade is richer, not larger.
/// </summary>
public sealed record Design(string Name, int Slot, string Family, int Grade, int Main, int Trim)
{
    /// <summary>The job that wears it, or 0.</summary>
    public int Job { get; init; }
    /// <summary>-1 fits both sexes.</summary>
    public int Sex { get; init; } = -1;
    public int Hair { get; init; }
    public Emblem Emblem { get; init; }
    /// <summary>Job gear of the highest rarity has a finer look than its grade alone gives it.</summary>
    public bool Finest { get; init; }
    /// <summary>The model that this one repeats in other colours.</summary>
    public string? Original { get; init; }
}

/// <summary>The one telling detail on a hat or a chest.</summary>
public enum Emblem
{
    None, Sun, Moon, Star, Heart, Flower, Leaf, Feather, Flame, Drop, Snowflake, Shell, Gear, Bell, Coin, Paw, Eye, Bolt, Button, Bow, Berry,
}
