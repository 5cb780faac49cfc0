using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Hovers with its nose to the knights, then flies the way that it faced last.</summary>
public sealed class Bullet_Enemy_homing : DrumBullet
{
    private const float Aims = 1.5f, Lasts = 3.5f, Gone = -30;

    /// <summary>How many degrees of drum nearer to the knights it hovers.</summary>
    public float distance;

    private SceneObject? cha;

    protected override void Enabled()
    {
        base.Enabled();
        FaceAhead(mustCome: false);
        Drum.Carry(Object, -Vector3.UnitX, distance);
        cha = World.FindTag<Cha_Control>("Player")?.Object;
    }

    protected override void Fly()
    {
        if (Object.Position.Z <= Gone || duration >= Lasts)
        {
            DestroyObj();
            return;
        }
        bool aims = duration < Aims;
        duration += Time.Delta;
        if (!aims) Drum.Carry(Object, axis, speed * Time.Delta);
        else if (cha.IsAlive()) Face(cha.Position - Object.Position);
    }
}
