/*
 * Init looks up the receivers on a root object, and the calls made on this body are then passed to
 * whichever of them were found. Battle calls go to Cha_Control with chaIndex, so that one control
 * can tell its fighters apart, while the work calls hand over the body's own object. Calls for a
 * missing receiver are dropped. Bumps come in through TriggerEnter, which also tells the thing
 * that was bumped into.
 */
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Team;

/// <summary>On every knight's body: tells whoever runs the knight what its clips, hits and bumps bring. Unbound, it tells nobody.</summary>
public sealed class Cha_Animator_Receiver : Component
{
    private Cha_Control? knights;
    private IWorkplace? workplace;
    private IFootpath? footpath;
    private IFeeder? feeder;

    /// <summary>Who this knight is for its owner: its place among the fighters, or its job outside battle.</summary>
    public int chaIndex { get; private set; }

    public void Init(SceneObject root, int index)
    {
        // Each lookup may give null, which decides what this body reports: a root with only a
        // Cha_Control makes the work, step and eating calls do nothing.
        knights = root.GetComponent<Cha_Control>();
        (footpath, workplace, feeder) = (root.GetComponent<IFootpath>(), root.GetComponent<IWorkplace>(), root.GetComponent<IFeeder>());
        chaIndex = index;
    }

    /// <summary>
    /// The index stays, so monsters and hurdles are still told of a bump with the last one.
    /// </summary>
    public void Erase() => (knights, footpath, workplace, feeder) = (null, null, null, null);

    /// <summary>Whether the hit counted.</summary>
    public bool BulletHit(bulletStat bullet) => knights?.BulletHit(bullet, chaIndex) ?? false;

    public void BulletShoot(int sideDir) => knights?.BulletShoot(chaIndex, sideDir);
    public void BulletShootExtra() => knights?.BulletShootExtra(chaIndex);
    public void AttackThrowOn(int attackIndex) => knights?.AttackThrowOn(chaIndex, attackIndex);
    public void MagicCastImpact() => knights?.UltimateSkillImPact(chaIndex);
    public void Ef_ImpactGround() => knights?.Ef_ImpactGround(chaIndex);
    public void ResetCam(int speed) => knights?.ResetCam(speed);
    public void ResetAction() => knights?.ResetAction(chaIndex);
    public void SwitchWeapon() => knights?.SwitchWeapon(chaIndex);

    public void EatFinish() => feeder?.EatFinish();
    public void FootStep() => footpath?.FootStep(chaIndex);
    public void Work_mining() => workplace?.Work_mining(Object);
    public void Work_logging() => workplace?.Work_logging(Object);
    public void Work_fishing() => workplace?.Work_fishing(Object);
    public void Work_farming() => workplace?.Work_farming(Object);
    public void Work_craft() => workplace?.Work_craft(Object);
    public void Work_potion() => workplace?.Work_potion(Object);
    public void Work_bake() => workplace?.Work_bake(Object);
    public void Sleep() => workplace?.Sleep(Object);

    protected override void TriggerEnter(Collider own, Collider other)
    {
        switch (other.Object.Layer)
        {
            // The monster first: it may push the knight away.
            case Layers.Monster:
                // The collider sits on a child, so the component is sought on its parent; without
                // a parent or component, only the knight's side hears of the crash.
                other.Object.Parent?.GetComponent<Enemy_Control>()?.Crash(chaIndex);
                knights?.Crash(chaIndex);
                break;
            case Layers.Hurdle:
                other.Object.Parent?.GetComponent<Hurdle_Move>()?.DestroyObj(chaIndex);
                break;
        }
    }
}
