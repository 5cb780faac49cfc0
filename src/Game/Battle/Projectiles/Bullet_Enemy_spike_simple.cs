/*
 * Update rises to the full height, counts left down there, then sinks and hides the object. Erase
 * only ends the striking and starts a shrinking that runs beside this movement, so whichever
 * finishes first hides it. Enabled resets all of this for the next showing.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A spike that bursts out of the road, stands and sinks. It is its "spike".</summary>
public sealed class Bullet_Enemy_spike_simple : GroundStrike
{
    private const float Up = -2, Down = -10, Pace = 40, ShrinkPace = 3;

    /// <summary>Seconds that it stands.</summary>
    public float duration = 1;

    private SceneObject spike = null!;
    private float left;
    private bool erase;

    public override void Erase()
    {
        Strikes = false;
        erase = true;
    }

    protected override void Wake()
    {
        base.Wake();
        spike = Object.Part("spike");
    }

    protected override void Enabled()
    {
        Object.LocalScale = Vector3.One;
        spike.LocalPosition = new(0, Down, 0);
        spike.LocalEuler = new(0, Chance.Range(0, 360), 0);
        Strikes = true;
        (left, erase) = (duration, false);
    }

    protected override void Update()
    {
        if (erase) Object.LocalScale -= new Vector3(ShrinkPace * Time.RealDelta);
        float height = spike.LocalPosition.Y, goal = left > 0 ? Up : Down;
        // This needs MoveTowards to end exactly on its goal. The rise of 8 units at 40 a second
        // takes 0.2 seconds, which do not count towards duration.
        if (height == goal && left > 0) left -= Time.Delta;
        else height = Maths.MoveTowards(height, goal, Pace * Time.Delta);
        if (left <= 0) Strikes = false;
        spike.LocalPosition = new(0, height, 0);
        if (left <= 0 && height == Down || Object.LocalScale.X <= 0) DestroyObj();
    }
}
