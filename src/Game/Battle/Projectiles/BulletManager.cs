using System.Numerics;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>The shots of monsters, by model and pattern.</summary>
public sealed partial class BulletManager : Component
{
    /// <summary>Starts one attack.</summary>
    /// <param name="meshIndex">The model of its shots.</param>
    /// <param name="bulletKind">Its pattern; 100 is any of the first five.</param>
    /// <param name="angle">Degrees over which it spreads.</param>
    public void ShootEnemyBullets(SceneObject? fireDummy, Vector3 pos, Vector3 dir, int power, short attribute, int meshIndex, int bulletKind, int bulletLevel, float angle) { }

    /// <summary>Loads a shot's model, once.</summary>
    public int BulletResourceLoader(int meshIndex) => 0;
    /// <summary>Lets all shots ride on the drum.</summary>
    public void SetMapChild() { }
    /// <summary>The place from which a raid's boss aims.</summary>
    public void SetDummyRaidBullet(SceneObject dummy) { }
    public void RegenMeteo(Vector3 start, int power, short attribute) { }
    /// <summary>A shot that nobody survives, when the time is up.</summary>
    public void RegenFinishBullet(int power, short attribute) { }
    public void EraseAllBullet() { }
}
