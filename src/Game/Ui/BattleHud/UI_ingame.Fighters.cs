using System.Numerics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Model.Knights;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>What the knights' controller tells and asks the display, which keeps the fighters' hit points and gauges.</summary>
public sealed partial class UI_ingame
{
    public void SetCharacter(int chaIndex, KnightPlayer player, SceneObject body, bool isEnemy) { }
    public void TotalBattle(int allies, int enemies) { }
    public void ShowPortrait(bool on, int chaIndex) { }
    public void ShowUltimateSkillIcon(int chaIndex, bool on) { }

    /// <summary>Takes hit points; true when none are left.</summary>
    /// <param name="defenceGrade">0 a monster's hit, 1 a knight's, 2 one that nothing lessens.</param>
    public bool Damage(float amount, int chaIndex, int defenceGrade, Vector3 hitPos) => false;
    public void Dead(int chaIndex, bool isEnemy) { }
    public void Heal(int chaIndex, float amount) { }
    /// <summary>Heals by so many percent of the maximum.</summary>
    public void HealRate(int chaIndex, float rate) { }
    /// <summary>The living fighter of a side with the fewest hit points, or -1.</summary>
    public int ShortHPCharacter(bool isEnemy) => -1;

    public void ChargeUltimate(int chaIndex, float points) { }
    public void UseUltimateSkill(int chaIndex) { }
    public bool GetAutoSkill() => false;
    public void ShowUltimateSkillMark() { }
    public void EvadeGaugeOn(int chaIndex, float delay, SceneObject target) { }
    /// <summary>Shows or hides all gauges of dodging.</summary>
    public void ShowEvadeGauges(bool on) { }
    public void HitOn(int chaIndex, int damage, Vector3 hitPos, bool critical) { }

    public void StageStart() { }
    public void TimeStop(bool on) { }
    public void PlusTime(float seconds) { }
    public void ResetStarCount() { }
    public void ShowMsg(string text, string icon, float duration, int y) { }
    public void SpeechOn(int chaIndex, string key) { }
    public void SpeechOnLoudly(int chaIndex, string key) { }
    /// <summary>Shows the name of an ability (<see cref="eAbilityType"/>) over a knight.</summary>
    public void SkillTxtOn(int chaIndex, int ability) { }
    public void TutorialAddOn(string name) { }
    public void TutorialAddOff() { }

    public void BossAppear(bool on, int maxHp, int hp) { }
    public void SetAddCoin(int amount, float boost) { }
    public void SetAddStone(int amount, int kind) { }

    /// <summary>Opens the offer to go on, if it can be made.</summary>
    public bool CheckRevive() => false;
    public void ReviveComplete() { }
    /// <summary>Shows how the stage ended: 1 won, -1 lost.</summary>
    public void FinishStageUI(int status) { }
}
