namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A giant's shot at the tip of its aiming arm. It moves in the space of the turning world, so that the place stays the same.</summary>
public abstract class AimedRaidBullet : EnemyBullet, IRaidShot
{
    /// <summary>Where it goes, in the space of its parent.</summary>
    protected Vector3 targetPos { get; private set; }
    protected bool flies { get; set; }

    public void SetTargetPos(SceneObject tip)
    {
        var aim = tip.Position;
        targetPos = Object.Parent?.ToLocal(aim) ?? aim;
        flies = true;
        Fire();
    }

    /// <summary>Wiped off the road, it leaves no blast.</summary>
    public override void Erase() => Object.SetActive(false);

    protected virtual void Fire() { }

    protected override void Disabled() => flies = false;
}
