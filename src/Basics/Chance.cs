namespace Drumroad.Basics;

/// <summary>The one source of random draws.</summary>
public static class Chance
{
    private static Random source = new();

    /// <summary>Makes all later draws repeatable.</summary>
    public static void Seed(int seed) => source = new Random(seed);

    /// <summary>A whole number from min up to but not including max; min when the range is empty.</summary>
    public static int Range(int min, int max) => max <= min ? min : source.Next(min, max);

    /// <summary>A number from min to max.</summary>
    public static float Range(float min, float max) => min + source.NextSingle() * (max - min);
}
