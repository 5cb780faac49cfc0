namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A pet's shot: up, and down on the target of its knight.</summary>
public sealed class Bullet_Pet1 : DivingStriker
{
    private const float Aside = 8;

    /// <summary>Climbs anywhere above the road instead of above the target.</summary>
    public bool rndPosX;
    /// <summary>Turns as sharply as it must.</summary>
    public bool perfectHoming;

    private bool isOver;

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        Object.SetActive(false);
    }

    protected override void Enabled()
    {
        if (myBulletStat._initPower == 0 && !myBulletStat._isPvpBullet) return;
        isOver = false;
        var target = FindTarget();
        targetPos = target?.Position ?? new(Object.Position.X, perfectHoming ? -5 : -10, 30);
        Face(Vector3.UnitY);
        StartRoutine(FireOn(target));
    }

    protected override Vector3 Steer(Vector3 facing, Vector3 way) =>
        perfectHoming ? base.Steer(facing, way) : Maths.MoveTowards(facing, way, 5 * Time.Delta);

    protected override void Struck(bool counted) => End();

    private IEnumerator FireOn(SceneObject? target)
    {
        yield return ClimbAndDive(target, rndPosX ? Chance.Range(-Aside, Aside) : targetPos.X);
        End();
    }

    private void End()
    {
        if (isOver) return;
        isOver = true;
        StopRoutines();
        GetComponent<PetShotEnd>()?.Land();
    }
}
