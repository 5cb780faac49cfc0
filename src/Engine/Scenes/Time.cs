namespace Drumroad.Engine.Scenes;

/// <summary>The frame's time. Everything counts scaled seconds but what says real.</summary>
public static class Time
{
    private const float LongestFrame = 0.1f;

    /// <summary>How fast the game runs: 1 normal, 0 frozen.</summary>
    public static float Scale { get; set; } = 1;
    public static float Delta { get; private set; }
    public static float RealDelta { get; private set; }
    public static double Now { get; private set; }
    public static double RealNow { get; private set; }
    public static int Frame { get; private set; }

    internal static void Advance(float seconds)
    {
        RealDelta = Math.Clamp(seconds, 0, LongestFrame);
        Delta = RealDelta * Scale;
        Now += Delta;
        RealNow += RealDelta;
        Frame++;
    }

    internal static void Reset()
    {
        Scale = 1;
        Delta = RealDelta = 0;
        Now = RealNow = 0;
        Frame = 0;
    }
}
