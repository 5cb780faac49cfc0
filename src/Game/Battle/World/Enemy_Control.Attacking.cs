/*
 * Turns an attack into shots on the road. Act calls Shoot when the impact clip begins, and Throw
 * adds a single shot beside it; both pick a start, a direction and a pattern and pass them to
 * Fire, which adds the monster's power and bullet level. Without a bullet manager Fire does
 * nothing.
 */
namespace Drumroad.Game.Battle.World;

public sealed partial class Enemy_Control
{
    private const int SingleShot = 0, AnyPattern = 100;
    private const float Spread = 20, ShotHeight = 2;

    /// <summary>One shot of a model, beside whatever else it is doing.</summary>
    public void Throw(int shot) => Fire(null, ProjectBulletPos(Object), Object.Forward, shot, SingleShot);

    /// <summary>Starts the attack that the shot's clip shows. It flies on by itself.</summary>
    private void Shoot()
    {
        if (!battleReady) return;
        var (pos, way) = (Object.Position, Object.Forward);
        if (enemyKind < EnemyKind.SpecialBoss)
        {
            if (!flying) pos = ProjectBulletPos(Object);
            Fire(null, pos, way, bulletIndex1, enemyKind == EnemyKind.Boss ? AnyPattern : bulletKind1);
            return;
        }
        bool isSecond = attackIndexNum != "", isGiant = enemyKind >= EnemyKind.RaidBoss;
        var from = GetComponent<EnemyShootPos>()?.attackPosTrans[isSecond ? 1 : 0];
        // Giants shoot from the marked point itself towards the world's origin, as their way is
        // minus that position. Other great bosses shoot from just above the road at that point,
        // along their own forward.
        if (from is not null) (pos, way) = isGiant ? (from.Position, -from.Position) : (ProjectBulletPos(from), way);
        Fire(from, pos, way, isSecond ? bulletIndex2 : bulletIndex1, isSecond ? bulletKind2 : bulletKind1);
        if (isGiant) knights.VibrationPos(new(0, -2, 0), false);
        else knights.Vibration(false);
    }

    private void Fire(SceneObject? from, Vector3 pos, Vector3 way, int shot, int pattern) =>
        shots?.ShootEnemyBullets(from, pos, way, power, 0, shot, pattern, bulletLevel, Spread);

    /// <summary>Just above the road, however high the monster is.</summary>
    private static Vector3 ProjectBulletPos(SceneObject from)
    {
        var at = from.Position;
        return Vector3.Normalize(at with { X = 0 } - Drum.Centre) * (Drum.Radius + ShotHeight) + Drum.Centre + new Vector3(at.X, 0, 0);
    }
}
