namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Bounces off both sides of the road.</summary>
public sealed class Bullet_ally_reflect : Bullet_ally_delay
{
    private const float Side = 10, Pause = 0.03f;

    private float impactDelay;

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        record._penetration = penetration;
    }

    protected override void Enabled()
    {
        base.Enabled();
        impactDelay = -1;
    }

    protected override void Fly()
    {
        // Only a shot on its way out turns, or it would tremble along the side.
        float x = Object.Position.X, aside = -axis.Z;
        if (MathF.Abs(x) > Side && x * aside > 0) axis.Z = -axis.Z;
        if (impactDelay < 0) base.Fly();
        else impactDelay -= Time.Delta;
    }

    protected override void Struck(bool counted)
    {
        if (penetration) impactDelay = Pause;
        else DestroyObj();
    }
}
