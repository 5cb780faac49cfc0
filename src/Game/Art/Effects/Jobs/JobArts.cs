using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.App;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>The attacks of one job: what flies, and what it looks like.</summary>
internal abstract class JobArts
{
    /// <summary>The ordinary shot. Its first child takes the turn of the blow or throw.</summary>
    /// <param name="level">1 to 6.</param>
    public abstract SceneObject Shot(int level);

    protected static SceneObject Shot(Bullet_ally flight, float reach)
    {
        var shot = new SceneObject("shot") { Layer = Layers.AllyShot };
        shot.Add(flight);
        shot.Add(new SphereCollider { Radius = reach });
        return shot;
    }
}
