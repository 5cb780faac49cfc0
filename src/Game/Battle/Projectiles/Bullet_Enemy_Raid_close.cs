namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A giant's blow: it strikes where it appears. Its children's particles play by themselves.</summary>
public sealed class Bullet_Enemy_Raid_close : EnemyBullet
{
    /// <summary>Seconds that it strikes, and that it then still shows.</summary>
    public float duration_collider = 0.5f, duration_distroy = 1;

    private float age;

    protected override void Enabled()
    {
        age = 0;
        Strikes = true;
    }

    protected override void Update()
    {
        if (age >= duration_collider) Strikes = false;
        if (age >= duration_collider + duration_distroy) DestroyObj();
        age += Time.Delta;
    }
}
