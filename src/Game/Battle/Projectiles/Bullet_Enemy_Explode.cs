namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A blast: it strikes at once and burns out. Its children's particles play by themselves.</summary>
public sealed class Bullet_Enemy_Explode : Component
{
    private const float StrikesFor = 0.1f, Lasts = 0.7f;

    private Collider? reach;
    private float age;

    protected override void Wake() => reach = GetComponent<Collider>();

    protected override void Enabled()
    {
        Object.Rotation = Quaternion.Identity;
        age = 0;
        if (reach is not null) reach.IsOn = true;
    }

    protected override void Update()
    {
        if (age >= StrikesFor && reach is not null) reach.IsOn = false;
        if (age >= Lasts) Object.SetActive(false);
        age += Time.Delta;
    }
}
