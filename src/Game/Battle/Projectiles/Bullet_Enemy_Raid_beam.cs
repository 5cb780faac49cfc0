namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A beam from above that follows the aiming arm's tip. Its first child bears the line, its second a tube of length 1 around it.</summary>
public sealed class Bullet_Enemy_Raid_beam : EnemyBullet, IRaidShot
{
    private const float Shines = 2, Height = 10;

    private Line? line;
    private SceneObject? target;
    private Vector3 startPos;
    private float left;

    public void SetTargetPos(SceneObject dummy)
    {
        target = dummy.Child(0);
        startPos = Object.Position + Object.Up * Height;
        left = Shines;
        Follow();
    }

    protected override void Wake()
    {
        base.Wake();
        line = Object.Child(0)?.GetComponent<Line>();
    }

    protected override void Update()
    {
        left -= Time.Delta;
        if (left <= 0) DestroyObj();
        else Follow();
    }

    private void Follow()
    {
        if (!target.IsAlive()) return;
        Object.Position = target.Position;
        if (line is not null) (line.From, line.To) = (target.Position, startPos);
        if (Object.Child(1) is not { } tube) return;
        tube.LookAt(startPos);
        tube.LocalScale = new(1, 1, Vector3.Distance(startPos, target.Position));
    }
}
