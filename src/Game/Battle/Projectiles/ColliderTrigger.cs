using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Feels shots near a knight, so that it can dodge. No shot ends here.</summary>
public sealed class ColliderTrigger : Component
{
    private Cha_Control? script_cha;

    public int chaIndex { get; private set; }

    public void SetIndex(int index) => chaIndex = index;

    public bool BulletHit(bulletStat bullet)
    {
        script_cha?.ChildColliderHit(chaIndex, bullet);
        return false;
    }

    protected override void Wake() => script_cha = World.FindTag<Cha_Control>("Player");
}
