namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Lets the trail beside it shrink away, after a time or when it is told.</summary>
public sealed class TrailManager : Component
{
    /// <summary>Seconds until it shrinks by itself.</summary>
    public float duration = 1;
    /// <summary>The trail's full length, in seconds.</summary>
    public float startTime = 1;

    private Trail mytrail = null!;
    private float left;

    public void Finish() => left = 0;

    protected override void Wake() => mytrail = GetComponent<Trail>()!;

    protected override void Enabled() => (mytrail.Length, left) = (startTime, duration);

    protected override void Update()
    {
        if ((left -= Time.Delta) <= 0) mytrail.Length = Maths.MoveTowards(mytrail.Length, 0, Time.Delta);
    }
}
