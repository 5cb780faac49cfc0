namespace Drumroad.Game.Battle.Skills;

/// <summary>From the moment that it is shown, lets its object strike all inside again and again.</summary>
public class DamagePulse : Component
{
    /// <summary>Seconds before the first pulse, and from each to the next.</summary>
    public float startdelay, hitrate = 0.2f;

    private float next;

    protected Collider? mycollider { get; private set; }
    /// <summary>Seconds since it was shown.</summary>
    protected float age { get; private set; }
    protected bool isPulsing => next < float.MaxValue;

    protected override void Wake() => mycollider = GetComponent<Collider>();

    protected override void Enabled()
    {
        StopPulses();
        (age, next) = (0, startdelay);
    }

    protected override void Update()
    {
        age += Time.Delta;
        if (age < next) return;
        next += hitrate;
        Skill_stat.Pulse(mycollider);
    }

    protected void StopPulses()
    {
        next = float.MaxValue;
        if (mycollider is not null) mycollider.IsOn = false;
    }
}
