namespace Drumroad.Engine.Scenes;

/// <summary>The frame's time. Everything counts scaled seconds but what says real.</summary>
public static class Time
{
    private const float LongestFrame = 0.1f;

    private static readonly Dictionary<object, float> holds = [];

    /// <summary>How fast the game runs: 1 normal, 0 frozen. The slowest of all holds counts.</summary>
    public static float Scale
    {
        get
        {
            float slowest = 1;
            foreach (float pace in holds.Values) slowest = MathF.Min(slowest, pace);
            return slowest;
        }
    }

    public static float Delta { get; private set; }
    public static float RealDelta { get; private set; }
    public static double Now { get; private set; }
    public static double RealNow { get; private set; }
    public static int Frame { get; private set; }

    /// <summary>Slows the game until its owner frees it or the scene changes. A new hold replaces the owner's last one.</summary>
    public static void Hold(object owner, float pace) => holds[owner] = pace;

    /// <summary>Ends the owner's hold, if it has one.</summary>
    public static void Free(object owner) => holds.Remove(owner);

    internal static void FreeAll() => holds.Clear();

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
        FreeAll();
        Delta = RealDelta = 0;
        Now = RealNow = 0;
        Frame = 0;
    }
}
