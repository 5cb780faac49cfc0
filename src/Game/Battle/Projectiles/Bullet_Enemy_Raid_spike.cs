namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A spike that stands at once and sinks away after a second. It is its "spike".</summary>
public sealed class Bullet_Enemy_Raid_spike : EnemyBullet
{
    private const float Stands = 1, Sinks = 1, Pace = 40;

    private SceneObject spike = null!;
    private float age;

    protected override void Wake()
    {
        base.Wake();
        spike = Object.Part("spike");
    }

    protected override void Enabled()
    {
        age = 0;
        spike.LocalPosition = Vector3.Zero;
    }

    protected override void Update()
    {
        age += Time.Delta;
        if (age > Stands) spike.LocalPosition -= new Vector3(0, Pace * Time.Delta, 0);
        if (age > Stands + Sinks) DestroyObj();
    }
}
