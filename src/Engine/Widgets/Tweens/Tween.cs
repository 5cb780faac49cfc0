using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

public enum Repeat { Once, Loop, PingPong }

/// <summary>Changes something between a start and an end. It stands still until it is told to play; hidden, it waits.</summary>
public abstract class Tween : Component
{
    private float factor;
    private int direction;
    private float waited;

    /// <summary>In seconds; may change while it plays.</summary>
    public float Duration { get; set; } = .2f;
    public float Delay { get; set; }
    public Func<float, float> Ease { get; set; } = Animation.Ease.Linear;
    public Repeat Repeat { get; set; }
    /// <summary>Goes on while the game is frozen or slowed.</summary>
    public bool IsRealTime { get; set; } = true;
    /// <summary>Plays from the start whenever its object is shown.</summary>
    public bool PlaysOnShow { get; set; }

    public bool IsPlaying => direction != 0;
    /// <summary>The tween whose <see cref="Finished"/> is running.</summary>
    public static Tween? Current { get; private set; }

    /// <summary>Told when it arrives at either end; look at <see cref="Factor"/> for which.</summary>
    public event Action<Tween>? Finished;

    /// <summary>0 at the start, 1 at the end. Setting it shows that moment.</summary>
    public float Factor
    {
        get => factor;
        set
        {
            factor = Math.Clamp(value, 0, 1);
            Apply(Ease(factor));
        }
    }

    /// <summary>Goes on toward the end from where it is.</summary>
    public void Play() => Go(1);
    /// <summary>Goes back toward the start from where it is.</summary>
    public void PlayBack() => Go(-1);
    public void Stop() => direction = 0;

    /// <summary>Stands at the start.</summary>
    public void Reset()
    {
        Stop();
        waited = 0;
        Factor = 0;
    }

    public void Restart()
    {
        Reset();
        Play();
    }

    /// <summary>Shows a moment; the factor has gone through the easing and may lie beyond 0 and 1.</summary>
    protected abstract void Apply(float eased);

    protected override void Enabled()
    {
        if (PlaysOnShow) Restart();
    }

    protected override void Update()
    {
        if (direction == 0) return;
        float passed = IsRealTime ? Time.RealDelta : Time.Delta;
        if (waited < Delay)
        {
            waited += passed;
            return;
        }
        float next = Duration > 0 ? factor + direction * passed / Duration : direction > 0 ? 1 : 0;
        if (next is > 0 and < 1)
        {
            Factor = next;
            return;
        }
        switch (Repeat)
        {
            case Repeat.Loop:
                Factor = next - MathF.Floor(next);
                return;
            case Repeat.PingPong:
                Factor = next > 1 ? 2 - next : -next;
                direction = -direction;
                return;
        }
        Factor = next;
        direction = 0;
        var outer = Current;
        Current = this;
        Finished?.Invoke(this);
        Current = outer;
    }

    private void Go(int way)
    {
        direction = way;
        if (factor is 0 or 1) waited = 0;
    }
}
