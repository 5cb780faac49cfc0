using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.World;

/// <summary>A monster.</summary>
public sealed partial class Enemy_Control : Component
{
    /// <summary>The damage taken.</summary>
    public int BulletHit(bulletStat bullet, SceneObject struck) => 0;
    /// <summary>Leaves it without hit points: the next hit ends it.</summary>
    public void DeadDirect() { }
}
