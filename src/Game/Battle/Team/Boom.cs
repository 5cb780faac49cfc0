/*
 * Strike stores the bullet, moves the one object there and opens a 0.2 second window in which its
 * sphere collider is on. Whatever enters the sphere goes to Cha_Control.BulletShootImpact together
 * with the bullet stored last.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>The explosion that all knights share. A new one moves it and cuts the last one short.</summary>
public sealed class Boom : Component
{
    private const float Radius = 6, StrikesFor = 0.2f;

    private Cha_Control knights = null!;
    private Collider reach = null!;
    private ParticleSystem fire = null!;
    private bulletStat? record;
    private Routine? window;

    public static Boom Create(SceneObject world, Cha_Control owner) =>
        new SceneObject("boom", world) { Layer = Layers.AllyShot }.Add(new Boom { knights = owner });

    public void Strike(bulletStat bullet, Vector3 pos)
    {
        record = bullet;
        Object.Position = pos;
        // Up points away from the spot Drum.Radius below the origin, so the blast leans with the
        // ground's curve.
        Object.Up = pos + new Vector3(0, Drum.Radius, 0);
        window?.Stop();
        window = StartRoutine(Window());
    }

    protected override void Wake()
    {
        reach = Object.Add(new SphereCollider { Radius = Radius, IsOn = false });
        fire = KnightEffects.Explosion(Object);
    }

    protected override void TriggerEnter(Collider own, Collider other) => knights.BulletShootImpact(other.Object, other.Centre, record);

    private IEnumerator Window()
    {
        fire.Play();
        // A strike within the window finds the collider still on, because the stopped routine
        // never reached its last line.
        reach.IsOn = false;
        reach.IsOn = true;
        yield return Wait.Seconds(StrikesFor);
        reach.IsOn = false;
    }
}
