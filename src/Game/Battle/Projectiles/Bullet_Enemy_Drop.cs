/*
 * Lets the shadow grow on the spot that Enabled chose, for 0.2 seconds, and then moves the shot
 * straight up and down over it until it is below the ground; fire switches Update from the one
 * phase to the other.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Falls out of the sky on a place that its shadow marks first.</summary>
public sealed class Bullet_Enemy_Drop : LandingBullet
{
    private const float Height = 40, Rise = 35, MarkSize = 6, MarkGrowth = 30;

    public int gravity = 40;

    private bool fire;
    private float fall;

    protected override void Enabled()
    {
        var spot = new Vector3(TargetX(), 0.2f, Chance.Range(-5f, 0f));
        // It starts upward: from 40.2 with gravity 40 it climbs about 15 more and is down after
        // some 2.5 seconds.
        fall = Rise;
        Object.Position = spot + new Vector3(0, Height, 0);
        if (!randRotation) Turn(-Vector3.UnitY);
        // Without a living shadow the first phase is skipped, since Update grows the shadow
        // unchecked.
        fire = !shadow.IsAlive();
        if (!shadow.IsAlive()) return;
        shadow.Place(spot, Quaternion.Identity);
        shadow.LocalScale = default;
        shadow.SetActive(true);
    }

    protected override void Update()
    {
        if (!fire)
        {
            shadow!.LocalScale = new(MathF.Min(shadow.LocalScale.X + MarkGrowth * Time.Delta, MarkSize));
            fire = shadow.LocalScale.X >= MarkSize;
            return;
        }
        if (Object.Position.Y < 0)
        {
            DestroyObj();
            return;
        }
        fall -= gravity * Time.Delta;
        Object.Position += new Vector3(0, fall * Time.Delta, 0);
        if (randRotation) Turn(default);
    }
}
