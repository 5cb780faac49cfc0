namespace Drumroad.Engine.Animation;

/// <summary>What a clip does at its end. As recorded: it loops or plays once.</summary>
public enum Wrap { AsRecorded, Once, Loop, PingPong, Hold }

/// <summary>A clip as a <see cref="ClipPlayer"/> plays it.</summary>
public sealed class ClipState
{
    internal ClipState(string name, Clip clip) => (Name, Clip) = (name, clip);

    public string Name { get; }
    public Clip Clip { get; }
    public float Length => Clip.Length;
    public float Speed { get; set; } = 1;
    /// <summary>Higher layers cover lower ones.</summary>
    public int Layer { get; set; }
    public Wrap Wrap { get; set; }
    /// <summary>Added on top of the other clips in place of covering them.</summary>
    public bool IsAdditive { get; set; }
    /// <summary>Seconds into the clip; on a loop they count on.</summary>
    public float Time { get => (float)Math.Max(0, Now); set => Now = value; }

    internal double Now = ClipCalls.Start;
    internal float Weight, Goal, WeightPerSecond;

    internal bool Loops => Wrap is Wrap.Loop or Wrap.PingPong || (Wrap == Wrap.AsRecorded && Clip.Loops);
    internal bool IsOver => !Loops && Wrap != Wrap.Hold && Now >= Length;

    internal float Part
    {
        get
        {
            double laps = Math.Max(0, Now) / Math.Max(Length, 0.001f), part = laps - Math.Floor(laps);
            if (!Loops) return (float)Math.Min(laps, 1);
            return (float)(Wrap == Wrap.PingPong && (long)laps % 2 == 1 ? 1 - part : part);
        }
    }

    internal ClipState Copy() => new(Name, Clip) { Speed = Speed, Layer = Layer, Wrap = Wrap, IsAdditive = IsAdditive, Now = Now, Weight = Weight };
}
