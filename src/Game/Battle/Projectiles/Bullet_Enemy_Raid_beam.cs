/*
 * Draws a beam for two seconds from SetTargetPos on, which fixes the upper end and the time;
 * Update then has Follow lay line and tube anew from the moving tip to that end.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A beam from above that follows the aiming arm's tip. Its "line" has a "tube" of length 1 around it.</summary>
public sealed class Bullet_Enemy_Raid_beam : EnemyBullet, IRaidShot
{
    private const float Shines = 2, Height = 10;

    private Line line = null!;
    private SceneObject tube = null!;
    private SceneObject? target;
    private Vector3 startPos;
    private float left;

    public void SetTargetPos(SceneObject tip)
    {
        target = tip;
        // Must come before Follow moves the object to the tip: the upper end stays 10 above where
        // the shot was placed.
        startPos = Object.Position + Object.Up * Height;
        left = Shines;
        Follow();
    }

    protected override void Wake()
    {
        base.Wake();
        (line, tube) = (Object.Part<Line>("line"), Object.Part("tube"));
    }

    protected override void Update()
    {
        left -= Time.Delta;
        if (left <= 0) DestroyObj();
        else Follow();
    }

    private void Follow()
    {
        // When the tip is gone, the beam stays where it was until its time is up.
        if (!target.IsAlive()) return;
        Object.Position = target.Position;
        (line.From, line.To) = (target.Position, startPos);
        tube.LookAt(startPos);
        tube.LocalScale = new(1, 1, Vector3.Distance(startPos, target.Position));
    }
}
