namespace Drumroad.Game.Art;

/// <summary>What the makers of all kinds of models have in common.</summary>
internal static class Workshop
{
    /// <summary>Left and right, as signs of x.</summary>
    public static readonly int[] BothSides = [-1, 1];

    /// <summary>One colour on the ground and another from a height on.</summary>
    public static Dye Upward(int foot, int top, float high) => Upward(foot, top, 0, high);

    /// <summary>Runs from one colour to another between two heights.</summary>
    public static Dye Upward(int foot, int top, float low, float high) => Dye.Fade(foot, top, new(0, low, 0), new(0, high, 0));
}
