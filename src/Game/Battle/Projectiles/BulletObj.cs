namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A shot that does its work by a call to the knights' controller.</summary>
public sealed class BulletObj : Component
{
    /// <summary>Seconds before the call, and how long it stays after it.</summary>
    public float delay, duration = 1;
    /// <summary>The controller's method; it gets the record of the hits.</summary>
    public required string methodName;

    private bulletStat myBulletStat = new();
    private SceneObject? cha;
    private float age;
    private bool isSent;

    public void SetBullet(bulletStat record)
    {
        myBulletStat = record;
        if (record._isEnemyBullet) Object.Layer = Layers.EnemyKnightShot;
    }

    protected override void Wake() => cha = World.FindTag("Player");

    protected override void Enabled() => (age, isSent) = (0, false);

    protected override void Update()
    {
        if (!isSent && age >= delay)
        {
            isSent = true;
            cha?.SendMessage(methodName, myBulletStat);
        }
        if (age >= delay + duration) Object.SetActive(false);
        age += Time.Delta;
    }
}
