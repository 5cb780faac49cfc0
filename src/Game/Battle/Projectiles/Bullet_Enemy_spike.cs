/*
 * Runs in cycles of 0.6 seconds: the spike is sent up for the first 0.4, then sinks until Leap
 * carries the whole object nearer. Enabled starts age at a full cycle, so the first Update leaps
 * at once. Whenever the spike begins to sink, its place is kept for the next Leap, and past -10
 * the object is hidden instead.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A spike that comes nearer in leaps below the road. It is a "spike" in a "spray".</summary>
public sealed class Bullet_Enemy_spike : GroundStrike
{
    private const float Cycle = 0.6f, Stands = 0.4f, End = -10;
    private static readonly Vector3 up = new(0, -2, 0), down = new(0, -10, 0);

    private SceneObject spike = null!;
    private ParticleSystem spray = null!;
    private Vector3 axis;
    private float age, oldPosZ;
    private bool spikeOn;

    protected override void Wake()
    {
        base.Wake();
        (spike, spray) = (Object.Part("spike"), Object.Part<ParticleSystem>("spray"));
    }

    protected override void Enabled()
    {
        var way = Drum.Ahead(Object);
        way.Z = -MathF.Abs(way.Z);
        if (Maths.LookRotation(way, Drum.Up(Object.Position)) is { } turn) Object.Rotation = turn;
        axis = Object.Right;
        Object.LocalScale = Vector3.One;
        Strikes = true;
        (age, spikeOn) = (Cycle, false);
        oldPosZ = Object.Position.Z;
    }

    protected override void Update()
    {
        age += Time.Delta;
        if (age >= Cycle) Leap();
        else if (spikeOn && age >= Stands)
        {
            spikeOn = false;
            oldPosZ = Object.Position.Z;
            if (oldPosZ < End)
            {
                DestroyObj();
                return;
            }
        }
        // In the 0.2 seconds before the next leap it sinks about 6, from -2 to -8, which is deep
        // enough to stop striking.
        spike.LocalPosition = Maths.MoveTowards(spike.LocalPosition, spikeOn ? up : down, (spikeOn ? 50 : 30) * Time.Delta);
        // Between the two heights it stays as it was.
        if (spikeOn && spike.LocalPosition.Y > -4) Strikes = true;
        else if (!spikeOn && spike.LocalPosition.Y < -5) Strikes = false;
    }

    /// <summary>The faster the road runs, the shorter the leap.</summary>
    private void Leap()
    {
        (age, spikeOn) = (0, true);
        spray.Play();
        // If the road brought it from 20 to 17 since it began to sink, the leap is 17 - 20 + 5 = 2
        // degrees.
        Drum.Carry(Object, axis, Math.Clamp(Object.Position.Z - oldPosZ + 5, 1, 10));
    }
}
