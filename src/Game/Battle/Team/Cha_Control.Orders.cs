using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>What the rest of the battle may ask of the knights, and the part that sees to it.</summary>
public sealed partial class Cha_Control
{
    // The steering.
    public void SetAutoOn(bool on) => Formation.SetAutoOn(on);
    public void MarkOn(bool on) => Formation.MarkOn(on);
    public void RunControl(float speed) => Formation.RunControl(speed);
    public void RideTarget(SceneObject? mount, SceneObject? seat) => Formation.RideTarget(mount, seat);
    public Vector3 GetMainChaPos() => Formation.GetMainChaPos();
    public Vector3 GetLastChaPos() => Formation.GetLastChaPos();

    /// <summary>The player takes or leaves the reins; false when it is not the time. Without steering they can still be left.</summary>
    public bool SetInput_Explore(bool keyDown) => !(keyDown && Ultimates.IsAllyCasting) && SetInput_Transport(keyDown);

    public bool SetInput_Transport(bool keyDown)
    {
        if (keyDown && !GetControlEnable()) return false;
        Formation.SetAutoOn(!keyDown);
        return true;
    }

    public void SetMainAllyPosX(float x)
    {
        if (GetControlEnable()) Formation.Steer(x);
    }

    /// <summary>Steers around a raid's boss: aside, and the arena turns.</summary>
    public void SetMainAllyPosX_Round(float x, float rotate)
    {
        if (GetControlEnable()) Formation.SteerRound(x, rotate);
    }

    // Targets.
    public void ReTargetting() => Targeting.ReTargetting();
    public void ReTargettingArea() => Targeting.ReTargettingArea();
    public void ReTargetting_RaidBoss() => Targeting.ReTargetting_RaidBoss();
    public SceneObject? GetTargetObj(int chaIndex) => Targeting.GetTargetObj(chaIndex);
    /// <summary>The target's height above the ground, as it was at the last shot.</summary>
    public float GetTargetHight() => Targeting.targetHeight;
    public void ChildColliderHit(int chaIndex, bulletStat bullet) => Dodging.ChildColliderHit(chaIndex, bullet);

    // Ultimates and boosts.
    public bool IsUltimateSkilling() => Ultimates.IsAllyCasting;
    public void UltimateSkillReady(bool on, int chaIndex) => Ultimates.UltimateSkillReady(on, chaIndex);
    public void UltimateSkillNext() => Ultimates.UltimateSkillNext();
    public void UltimateSkillCast(int chaIndex) => Ultimates.UltimateSkillCast(chaIndex);
    public void UltimateSkillImPact(int chaIndex) => Ultimates.UltimateSkillImPact(chaIndex);
    public void ResetAction(int chaIndex) => Ultimates.ResetAction(chaIndex);
    public void HealBullet(bulletStat bullet) => Boosts.HealBullet(bullet);
    public void PowerBoostAll(float value, bool isEnemy) => Boosts.PowerBoostAll(value, isEnemy);
    public float GetItemBoostFactor() => Boosts.GetItemBoostFactor();
    public void ItemBoostAttack() => Boosts.ItemBoostAttack();

    // The camera.
    public void ResetCam(float speed) => View.ResetCam(speed);
    public void HitCam(float factor) => View.Rig?.Hitcam(factor);
    public void Vibration(bool ignoreDramatic) => VibrationPos(new(0, -0.5f, 0), ignoreDramatic);
    public void VibrationPos(Vector3 pos, bool ignoreDramatic) => View.Rig?.VibrationCam(pos, ignoreDramatic);
    public void VibrationContinue(float delay, Vector3 pos, bool ignoreDramatic) => View.Rig?.VibrationCamContinue(delay, pos, ignoreDramatic);

    // Effects.
    public void EffectOn(int index, Vector3 pos) => SceneFx.EffectOn(index, pos);
    public void SplashOn_Novib(bulletStat bullet, Vector3 pos) => SceneFx.SplashOn(bullet, pos);
    public void SoundBoxBreak(int type) => Sound.WoodBreak(type);
    public void EraseAllBullet() => Road.Shots.EraseAllBullet();
    public void FogOnStep(Vector3 pos, Vector3 direction) => Fx.FogOnStep(pos, direction);
    public void FogOnRotDissolve(Vector3 pos) => Fx.FogOnRotDissolve(pos);

    public void Ef_Heal(int chaIndex)
    {
        if (cha[chaIndex]._body is { IsDestroyed: false } body) Fx.ShowHeal(chaIndex, body.Position);
    }

    // The course of the stage.
    /// <summary>A lesson stops the run for a moment.</summary>
    public void TutorialStart(string lesson) => StartRoutine(Opening.Pause(lesson));
    public void Warning(int maxHp, int hp, string nameKey, int enemyKind) => Boss.Warning(maxHp, hp, nameKey, enemyKind);
    public void BossShow(SceneObject newBoss) => Boss.BossShow(newBoss);
    public void BossDead(SceneObject deadBoss) => Boss.BossDead(deadBoss);
    public void BossKillDirect() => Boss.BossKillDirect();
    /// <summary>The dealer or the cart is lost.</summary>
    public void NpcDead() => Rules.LoseCharge();
    public void StageClear() => Ending.StageClear();
    public void FinishRideStage() => Ending.FinishRideStage();
    public void StageFail() => Ending.StageFail();
    public void StageFailDirect() => Ending.StageFailDirect();
    public void Revive() => Ending.Revive();
}
