using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Team;

/// <summary>On every knight's body: tells whoever runs the knight what its clips, hits and bumps bring. Unbound, it tells nobody.</summary>
public sealed class Cha_Animator_Receiver : Component
{
    private Cha_Control? script_cha;
    private IWorkplace? workplace;
    private IFootpath? footpath;
    private IFeeder? feeder;

    /// <summary>Who this knight is for its owner: its place among the fighters, or its job outside battle.</summary>
    public int chaIndex { get; private set; }

    public void Init(SceneObject root, int index)
    {
        script_cha = root.GetComponent<Cha_Control>();
        (footpath, workplace, feeder) = (root.GetComponent<IFootpath>(), root.GetComponent<IWorkplace>(), root.GetComponent<IFeeder>());
        chaIndex = index;
    }

    public void Erase() => (script_cha, footpath, workplace, feeder) = (null, null, null, null);

    /// <summary>Whether the hit counted.</summary>
    public bool BulletHit(bulletStat bullet) => script_cha?.BulletHit(bullet, chaIndex) ?? false;

    public void BulletShoot(int sideDir) => script_cha?.BulletShoot(chaIndex, sideDir);
    public void BulletShootExtra() => script_cha?.BulletShootExtra(chaIndex);
    public void AttackThrowOn(int attackIndex) => script_cha?.AttackThrowOn(chaIndex, attackIndex);
    public void MagicCastImpact() => script_cha?.UltimateSkillImPact(chaIndex);
    public void Ef_ImpactGround() => script_cha?.Ef_ImpactGround(chaIndex);
    public void ResetCam(int speed) => script_cha?.ResetCam(speed);
    public void ResetAction() => script_cha?.ResetAction(chaIndex);
    public void SwitchWeapon() => script_cha?.SwitchWeapon(chaIndex);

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
                other.Object.Parent?.GetComponent<Enemy_Control>()?.Crash(chaIndex);
                script_cha?.Crash(chaIndex);
                break;
            case Layers.Hurdle:
                other.Object.Parent?.GetComponent<Hurdle_Move>()?.DestroyObj(chaIndex);
                break;
        }
    }
}
