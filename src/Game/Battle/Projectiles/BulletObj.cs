using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A shot that does its work by a call to the knights' controller.</summary>
public sealed class BulletObj : Component, IArmed
{
    /// <summary>Seconds before the call, and how long it stays after it.</summary>
    public float delay, duration = 1;
    /// <summary>What it asks of the knights, with the record of the hits.</summary>
    public required Action<Cha_Control, bulletStat> call;

    private bulletStat myBulletStat = new();
    private Cha_Control? cha;
    private float age;
    private bool isSent;

    public void SetBullet(bulletStat record)
    {
        myBulletStat = record;
        if (record._isEnemyBullet) Object.Layer = Layers.EnemyKnightShot;
    }

    protected override void Wake() => cha = World.FindTag<Cha_Control>("Player");

    protected override void Enabled() => (age, isSent) = (0, false);

    protected override void Update()
    {
        if (!isSent && age >= delay)
        {
            isSent = true;
            if (cha is not null) call(cha, myBulletStat);
        }
        if (age >= delay + duration) Object.SetActive(false);
        age += Time.Delta;
    }
}
