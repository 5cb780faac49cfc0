namespace Drumroad.Game.Ui.Modes;

/// <summary>Five minutes in which stages repeat by themselves, scene changes included.</summary>
public sealed class RepeatTime : Singleton<RepeatTime>
{
    private const int RepeatSeconds = 300;

    private double end;

    /// <summary>The seconds that are left.</summary>
    public int time_repeatMode => (int)Math.Ceiling(Math.Max(end - Time.Now, 0));
    /// <summary>From 1 to 0.</summary>
    public float Share => (float)time_repeatMode / RepeatSeconds;

    public void StartRepeatMode() => end = Time.Now + RepeatSeconds;
    public void ResetRepeatTime() => end = 0;
}
