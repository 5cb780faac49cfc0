namespace Drumroad.Game.Art.Knights.Heads;

public enum Fringe { None, Swept, Parted, Spiky, Straight, Wild, Long }

public enum Back { None, Short, Shaggy, Mane, Bob, Long, Waves, Smooth }

public enum Tail { None, High, Low, Twin, Curls, Braids, Topknot, Buns }

/// <summary>What a head wears: hair, and what sits on it.</summary>
public sealed record HeadDesign(int Hair, Fringe Fringe, Back Back)
{
    /// <summary>The colour that the tips of the hair run to.</summary>
    public int Tips { get; init; } = Hair;
    public Tail Tail { get; init; }
    /// <summary>The family of what sits on the hair, or nothing.</summary>
    public string Hat { get; init; } = "";
    public bool HasBeard { get; init; }
    public int Cloth { get; init; } = Paint.Blue;
    public int Trim { get; init; } = Paint.Gold;
    public int Metal { get; init; } = Paint.Snow;
    public int Accent { get; init; } = Paint.Red;
    public Emblem Emblem { get; init; }
    public bool IsFemale { get; init; }
    /// <summary>1 plain to 6 splendid.</summary>
    public int Grade { get; init; } = 1;
    public Crest Crest { get; init; }
    public Crest SecondCrest { get; init; }
    /// <summary>The two colours of its crests.</summary>
    public (int Main, int Light) Plumage { get; init; }
}
