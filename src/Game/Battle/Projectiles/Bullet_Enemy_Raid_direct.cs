namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Goes straight to its place and bursts there, larger than others.</summary>
public sealed class Bullet_Enemy_Raid_direct : AimedRaidBullet
{
    /// <summary>Units a second.</summary>
    public float speed = 15;

    public override void DestroyObj()
    {
        if (flies) Relay?.ExplodeGroundBig(Object.Position);
        base.DestroyObj();
    }

    protected override void Update()
    {
        if (!flies) return;
        if (Maths.IsNear(Object.LocalPosition, targetPos)) DestroyObj();
        else Object.LocalPosition = Maths.MoveTowards(Object.LocalPosition, targetPos, speed * Time.Delta);
    }
}
