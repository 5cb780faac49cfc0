using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Feels shots near a knight, so that it can dodge. No shot ends here.</summary>
public sealed class ColliderTrigger : Component
{
    private Cha_Control? knights;

    public int chaIndex { get; private set; }

    public void SetIndex(int index) => chaIndex = index;

    public bool BulletHit(bulletStat bullet)
    {
        knights?.ChildColliderHit(chaIndex, bullet);
        return false;
    }

    protected override void Wake() => knights = World.FindTag<Cha_Control>("Player");
}
