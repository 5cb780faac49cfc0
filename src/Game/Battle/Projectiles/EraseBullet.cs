namespace Drumroad.Game.Battle.Projectiles;

/// <summary>The wave that sweeps the road clean. It turns aside the homing shots of rivals that it touches.</summary>
public sealed class EraseBullet : Component
{
    /// <summary>Degrees of drum a second, and how far it goes.</summary>
    public float speed = 45, range = 32;

    private float way;

    public void EraseBulletOn()
    {
        way = 0;
        Object.SetActive(false).Place(Vector3.Zero, Quaternion.Identity);
        Object.SetActive(true);
    }

    protected override void Update()
    {
        way += speed * Time.Delta;
        Drum.Carry(Object, Vector3.UnitX, speed * Time.Delta);
        if (way > range) Object.SetActive(false);
    }

    protected override void TriggerEnter(Collider own, Collider other) => other.GetComponent<Bullet_homing>()?.Reflect();
}
