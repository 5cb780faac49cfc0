using System.Collections;
using System.Numerics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Model.Knights;

namespace Drumroad.Game.Battle.Team;

/// <summary>What the others call; the bodies move to the files of their concerns.</summary>
public sealed partial class Cha_Control
{
    private int allyIndex_ultimateSkill = -1;

    // Start.
    private void MakeEffects() { }
    private void SetStageModeStart() { }
    private IEnumerator ControlStart() { yield break; }
    public void TutorialStart(string lesson) { }

    // Steering.
    public bool SetInput_Explore(bool keyDown) => false;
    public bool SetInput_Transport(bool keyDown) => false;
    public Vector3 GetMainChaPos() => default;
    public void SetMainAllyPosX(float x) { }
    public void SetMainAllyPosX_Round(float x, float rotate) { }

    // Movement.
    private void MoveAlly() { }
    private void MoveEnemy() { }
    /// <summary>Sets how fast the world turns under the knights; an ultimate holds it still.</summary>
    public void RunControl(float speed) => script_spawn.Rotation_Run(speed);
    public void SetAutoOn(bool on) { }
    /// <summary>The place that an escorted friend follows.</summary>
    public Vector3 GetLastChaPos() => lastChaPos;

    // Targets.
    public void ReTargetting() { }
    public void ReTargettingArea() { }
    public void ReTargetting_RaidBoss() { }
    /// <summary>What a fighter's shots are to find, or null.</summary>
    public SceneObject? GetTargetObj(int chaIndex) => null;
    /// <summary>The target's height above the ground.</summary>
    public float GetTargetHight() => 0;

    // Dodging and fog.
    /// <summary>A shot has come near a knight.</summary>
    public void ChildColliderHit(int chaIndex, bulletStat bullet) { }
    public void FogOnStep(Vector3 pos, Vector3 direction) { }
    public void FogOnRotDissolve(Vector3 pos) { }

    // Shooting: called by the events of the knights' clips.
    public void BulletShoot(int chaIndex, int sideDir) { }
    public void BulletShootExtra(int chaIndex) { }
    public void AttackThrowOn(int chaIndex, int attackIndex) { }
    public void SwitchWeapon(int chaIndex) { }
    public void Ef_ImpactGround(int chaIndex) { }

    // Hits dealt.
    /// <summary>A knight's shot has struck a collider's object; true when it did damage.</summary>
    public bool BulletShootImpact(SceneObject? target, Vector3 pos, bulletStat? bullet) => false;
    public float GetItemBoostFactor() => 1;
    public void ItemBoostAttack() { }
    /// <summary>A monster fell to a fighter.</summary>
    public void WinBattle(int chaIndex) { }
    /// <summary>The one explosion that all share; it strikes for a moment.</summary>
    public void ExplodeOn(bulletStat bullet, Vector3 pos) { }
    public void SplashOn_Novib(bulletStat bullet, Vector3 pos) { }
    public void HitCam(float factor) { }
    public void SoundBoxBreak(int type) { }
    /// <summary>A pickup reached a knight: 0 to 3 gold, 10 to 13 a magic stone.</summary>
    public void GetItem(int itemType, SceneObject knight, int chaIndex) { }

    // Hits taken.
    /// <summary>Something struck a fighter; true when the hit counted. If not, a shot flies on.</summary>
    public bool BulletHit(bulletStat bullet, int chaIndex) => false;
    public void Crash(int chaIndex) { }
    /// <summary>The fighter dies as soon as it does not cast.</summary>
    public void DeadReady(int chaIndex) { }

    // Ultimates.
    public void UltimateSkillReady(bool on, int chaIndex) { }
    public void UltimateSkillCast(int chaIndex) { }
    public void UltimateSkillNext() { }
    public void UltimateSkillImPact(int chaIndex) { }
    public bool IsUltimateSkilling() => false;

    // Bosses and the end.
    public void Warning(int maxHp, int hp) { }
    public void BossShow(SceneObject newBoss) { }
    public void BossDead(SceneObject deadBoss) { }
    public void BossKillDirect() { }
    public void StageClear() { }
    public void StageFail() { }
    public void StageFailDirect() { }
    public void NpcDead() { }
    public void FinishRideStage() { }

    // Camera.
    public void ResetCam(float speed) { }
    public void Vibration(bool ignoreDramatic) { }
    public void VibrationPos(Vector3 pos, bool ignoreDramatic) { }
    public void VibrationContinue(float delay, Vector3 pos, bool ignoreDramatic) { }

    // Looks.
    public void HideCharacter(int chaIndex, bool on) { }
    public void ResetAction(int chaIndex) { }

    // Revive, heals and boosts.
    public void Revive() { }
    public void HealBullet(bulletStat bullet) { }
    public void Ef_Heal(int chaIndex) { }
    public void PowerBoost(int chaIndex, float value) { }
    public void PowerBoostAll(float value, bool isEnemy) { }
}
