namespace Drumroad.Game.Art.Knights.Faces;

public enum Mark { None, Scar, Warpaint, Eyepatch, Freckles, Mole, Whiskers, Star }

/// <summary>What tells one knight's face from another's.</summary>
public sealed record FaceStyle(int Iris, int Brow)
{
    public int Skin { get; init; } = Complexion.Usual;
    public bool IsFemale { get; init; }
    /// <summary>Share of the usual size.</summary>
    public float EyeWidth { get; init; } = 1;
    public float EyeHeight { get; init; } = 1;
    /// <summary>How far the outer corners of the eyes are raised, in degrees.</summary>
    public float Slant { get; init; } = 3;
    public float BrowWeight { get; init; } = 1;
    public Mark Mark { get; init; }
    public int MarkColour { get; init; } = 0xd0483c;
    /// <summary>A cloth over mouth and nose, or 0.</summary>
    public int Mask { get; init; }
    public bool HasPointedEars { get; init; }
}
