namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Climbs high over the road and dives at its target, ever faster.</summary>
public abstract class DivingStriker : Striker
{
    private const float Fall = 30;

    /// <summary>The height of its climb.</summary>
    public int skyPosY = 21;
    /// <summary>How briskly it climbs and dives.</summary>
    public int accelSpeed = 4;

    /// <summary>Where it dives to.</summary>
    protected Vector3 targetPos;

    protected SceneObject? FindTarget() => knights?.GetTargetObj(myBulletStat._chaIndex);

    /// <summary>A target that it finds on its way down will do.</summary>
    protected IEnumerator ClimbAndDive(SceneObject? target, float topX)
    {
        var top = new Vector3(topX, skyPosY, Object.Position.Z + (targetPos.Z - Object.Position.Z) * 0.3f);
        while (MathF.Abs(Object.Position.Y - top.Y) > 1)
        {
            var way = targetPos - Object.Position;
            Object.Position = Maths.Lerp(Object.Position, top, Time.Delta * accelSpeed);
            Face(top - Object.Position + way * 0.02f);
            yield return null;
        }
        for (float pace = 0; Object.Position.Y > targetPos.Y;)
        {
            if (target.IsAlive()) targetPos = target.Position;
            else target = FindTarget();
            pace += Time.Delta * accelSpeed * Fall;
            var way = targetPos - Object.Position;
            Face(Steer(Object.Forward, way == default ? -Vector3.UnitY : way));
            Object.Position += Object.Forward * Time.Delta * pace;
            yield return null;
        }
    }

    protected virtual Vector3 Steer(Vector3 facing, Vector3 way) => Maths.Lerp(facing, way, 5 * Time.Delta);

    protected void Face(Vector3 way)
    {
        if (Maths.LookRotation(way, Vector3.UnitY) is { } turn) Object.Rotation = turn;
    }
}
