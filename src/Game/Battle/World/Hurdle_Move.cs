using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.World;

/// <summary>Something on the road that can be broken.</summary>
public sealed partial class Hurdle_Move : Component
{
    /// <summary>The damage taken.</summary>
    public int BulletHit(bulletStat bullet) => 0;
}
