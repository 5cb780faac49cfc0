/*
 * Throws the shot in Fire, carries it in Fly until it has sunk to its target's height, and sets
 * off the blast in DestroyObj, which leaves it visible for Fade to shrink and hide. Update picks
 * the stage by flies and landed.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Is thrown high, lands, and lies there for a moment. Its "figure" tumbles.</summary>
public sealed class Bullet_Enemy_Raid_arc : AimedRaidBullet
{
    private const float Pace = 60, Pull = 15, RiseFactor = 10, Tumble = 500;
    private const float ShrinkTime = 0.4f, ShrinkPace = 3;

    /// <summary>Seconds that it lies after the blast.</summary>
    public float disappearDelay = 0.5f;
    public int initDropSpeed = 10;

    private float drop, height, landed;
    private Vector3 spin;

    public override void DestroyObj()
    {
        // The blast comes once a flight: a second call finds flies false and doesn't restart
        // landed.
        if (!flies) return;
        flies = false;
        landed = 0;
        Relay?.ExplodeGround(Object.Position);
    }

    protected override void Fire()
    {
        Object.LocalScale = Vector3.One;
        (drop, height) = (initDropSpeed, Object.LocalPosition.Y);
        // Z is at least 0.1, so there is always a length to normalize.
        spin = Vector3.Normalize(new(Chance.Range(-1f, 1f), Chance.Range(-1f, 1f), Chance.Range(0.1f, 1f))) * Tumble;
    }

    protected override void Enabled() => landed = -1;

    protected override void Update()
    {
        if (flies) Fly();
        else if (landed >= 0) Fade();
    }

    private void Fly()
    {
        drop -= Pull * Time.Delta;
        // With drop at 10 at first, it climbs about 33 in two thirds of a second and is back at
        // its first height after 1.33.
        height += drop * RiseFactor * Time.Delta;
        Object.LocalPosition = Maths.MoveTowards(Object.LocalPosition, targetPos, Pace * Time.Delta) with { Y = height };
        Object.Part("figure").Rotate(spin.X * Time.Delta, spin.Y * Time.Delta, spin.Z * Time.Delta);
        if (height > targetPos.Y) return;
        Object.LocalPosition = targetPos;
        DestroyObj();
    }

    private void Fade()
    {
        landed += Time.Delta;
        // Each frame takes a share of what is left, so it is down to about 0.3 of its size when it
        // is hidden.
        if (landed > disappearDelay) Object.LocalScale = Maths.Lerp(Object.LocalScale, default, ShrinkPace * Time.Delta);
        if (landed < disappearDelay + ShrinkTime) return;
        Object.SetActive(false);
        Object.LocalScale = Vector3.One;
    }
}
