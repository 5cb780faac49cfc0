using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>On every knight's body: tells whoever runs the knight what its clips, hits and bumps bring. Unbound, it tells nobody.</summary>
public sealed class Cha_Animator_Receiver : Component
{
    private SceneObject? myroot;
    private Cha_Control? script_cha;

    /// <summary>Who this knight is for its owner: its place among the fighters, or its job outside battle.</summary>
    public int chaIndex { get; private set; }

    public void Init(SceneObject root, int index)
    {
        myroot = root;
        script_cha = root.GetComponent<Cha_Control>() ?? script_cha;
        chaIndex = index;
    }

    public void Erase() => (myroot, script_cha) = (null, null);

    /// <summary>Whether the hit counted.</summary>
    public bool BulletHit(bulletStat bullet) => script_cha?.BulletHit(bullet, chaIndex) ?? false;

    public void BulletShoot(int sideDir) => script_cha?.BulletShoot(chaIndex, sideDir);
    public void BulletShootExtra() => script_cha?.BulletShootExtra(chaIndex);
    public void AttackThrowOn(int attackIndex) => script_cha?.AttackThrowOn(chaIndex, attackIndex);
    public void MagicCastImpact() => script_cha?.UltimateSkillImPact(chaIndex);
    public void Ef_ImpactGround() => script_cha?.Ef_ImpactGround(chaIndex);

    public void ResetCam(int speed) => myroot?.SendMessage("ResetCam", speed);
    public void ResetAction() => myroot?.SendMessage("ResetAction", chaIndex);
    public void SwitchWeapon() => myroot?.SendMessage("SwitchWeapon", chaIndex);
    public void EatFinish() => myroot?.SendMessage("EatFinish");

    /// <summary>A battle is too loud for steps.</summary>
    public void FootStep()
    {
        if (script_cha is null) myroot?.SendMessage("FootStep", chaIndex);
    }

    public void Work_mining() => Work("Work_mining");
    public void Work_logging() => Work("Work_logging");
    public void Work_fishing() => Work("Work_fishing");
    public void Work_farming() => Work("Work_farming");
    public void Work_craft() => Work("Work_craft");
    public void Work_potion() => Work("Work_potion");
    public void Work_bake() => Work("Work_bake");
    public void Sleep() => Work("Sleep");

    protected override void TriggerEnter(Collider own, Collider other)
    {
        switch (other.Object.Layer)
        {
            // The monster first: it may push the knight away.
            case Layers.Monster:
                other.Object.Parent?.SendMessage("Crash", chaIndex);
                myroot?.SendMessage("Crash", chaIndex);
                break;
            case Layers.Hurdle:
                other.Object.Parent?.SendMessage("DestroyObj", chaIndex);
                break;
        }
    }

    private void Work(string kind) => myroot?.SendMessage(kind, Object);
}
