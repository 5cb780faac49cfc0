/*
 * SetBullet hides the shot, and showing it again throws it. Enabled works out one flight from the
 * target's place at that moment, and Update follows it without steering until the shot reaches the
 * drum, where fire ends the movement and Land is called once.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A pet's shot that is lobbed at the target of its knight, and through whatever is in the way.</summary>
public sealed class Bullet_Pet_Ark : Striker
{
    private const float gravity = 100;
    private static readonly Vector3 farAhead = new(0, -10, 30);

    /// <summary>Upward, at the throw.</summary>
    public float velocityY = 35;

    private Vector3 flight;
    private bool fire;

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        Object.SetActive(false);
    }

    protected override void Enabled()
    {
        var from = Object.Position;
        var way = (Quarry.Of(knights, myBulletStat)?.Centre ?? farAhead with { X = from.X }) - from;
        // The later moment at which the arc passes the target's height: level with it, 70 / 100 =
        // 0.7 seconds. A target above the arc gives the time to the top, 0.35.
        float seconds = (velocityY + MathF.Sqrt(MathF.Max(0, velocityY * velocityY - 2 * gravity * way.Y))) / gravity;
        (fire, flight) = (true, (way / seconds) with { Y = velocityY });
    }

    protected override void Update()
    {
        if (!fire) return;
        var fall = new Vector3(0, -gravity * Time.Delta, 0);
        // Half of the frame's fall keeps the arc the same at any frame rate.
        var next = Object.Position + (flight + fall / 2) * Time.Delta;
        flight += fall;
        Object.LookAt(next);
        Object.Position = next;
        if (Drum.HeightOf(next) > 0) return;
        fire = false;
        GetComponent<PetShotEnd>()?.Land();
    }
}
