/*
 * Shows how far each knight's ultimate is charged, passes clicks on a portrait to Cha_Control, and
 * keeps the switch for automatic casting. The charge is read from the fighter whenever
 * ChargeUltimate is called, so the portrait holds no count of its own. The switch lives in
 * autoSkillOn and is stored in the preferences; its colour, arrows and caption are drawn from that
 * field, which must therefore change first.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>The gauges of the ultimates, their buttons, and the switch that lets the knights cast by themselves.</summary>
public sealed partial class UI_ingame
{
    private const float CaptionTime = 3;
    private const int BelowFinger = -400;
    private static readonly Colour autoOn = Colour.Rgb(0x8ff4ff), autoOff = Colour.Rgb(0xb0a6b8, 210);

    private bool autoSkillOn;
    private Routine? autoCaption;

    private string AutoKey => autoSkillOn ? "Auto Ultimate On" : "Auto Ultimate Off";

    public void ShowUltimateSkillIcon(int chaIndex, bool on) => ChargeUltimate(chaIndex);

    public void ChargeUltimate(int chaIndex)
    {
        var (fighter, portrait, _) = uiCha[chaIndex];
        (portrait.Charge, portrait.IsReady) = (fighter._skillPoint, fighter.IsCharged);
    }

    public void UseUltimateSkill(int chaIndex)
    {
        ChargeUltimate(chaIndex);
        TutorialAddOff();
    }

    public void ShowSkillName(string jobName)
    {
        set_warning.SetActive(false);
        set_skillName.SetActive(true).Part<Label>("bubble/text").Say($"skillName_{jobName}1");
        Pop(set_skillName, 1.4f);
    }

    public void HideSkillName() => set_skillName.SetActive(false);

    public bool GetAutoSkill() => autoSkillOn;

    /// <summary>
    /// Without its world pose, the finger keeps its local offset and so lands at the same spot on
    /// whichever portrait it is given.
    /// </summary>
    public void PointAt(int chaIndex) => mark_finger.SetActive(true).SetParent(uiCha[chaIndex].Portrait.Object, keepWorldPose: false);

    public void ShowUltimateSkillMark(int chaIndex)
    {
        if (chaIndex < 0)
        {
            mark_finger.SetActive(false);
            return;
        }
        PointAt(chaIndex);
        // The line lasts only 0.2 seconds, so it vanishes soon after the calls for it end.
        ShowMsg("tutorial_battle3", "", 0.2f, BelowFinger);
    }

    private void UltimateSkillButton(int chaIndex)
    {
        // Comparing with true also turns away a missing Cha_Control, so knights is not null below.
        if (!Style.HasUltimateButtons || IsScreenOpen || knights?.GetControlEnable() != true) return;
        if (uiCha[chaIndex].Fighter.IsCharged) knights.UltimateSkillCast(chaIndex);
    }

    private void JudgeAutoSkill()
    {
        set_autoskill.SetActive(true);
        // SetGameMode comes here only for modes with the switch; in others autoSkillOn keeps its
        // initial false.
        autoSkillOn = Preferences.GetInt("autoSkill") > 0;
        SetAutoSkillColor();
    }

    private void SetAutoSkill()
    {
        autoSkillOn = !autoSkillOn;
        Preferences.SetInt("autoSkill", autoSkillOn ? 1 : 0);
        SetAutoSkillColor();
        ShowMsg(AutoKey, "", 1.3f, -160);
    }

    private void SetAutoSkillColor()
    {
        var face = set_autoskill.Part("bt_auto");
        face.Part<Sprite>("icon").Colour = autoSkillOn ? autoOn : autoOff;
        face.Part("arrows").SetActive(autoSkillOn);
        // A caption still counting down would hide the new one: after switches at 0 s and 2 s, the
        // text would go at 3 s instead of 5 s.
        autoCaption?.Stop();
        autoCaption = StartRoutine(ShowCaption(face.Part("caption"), AutoKey));
    }

    private static IEnumerator ShowCaption(SceneObject caption, string key)
    {
        caption.SetActive(true);
        caption.GetComponent<Label>()!.Say(key);
        yield return Wait.Seconds(CaptionTime);
        caption.SetActive(false);
    }
}
