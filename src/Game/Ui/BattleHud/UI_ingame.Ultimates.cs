using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>Gauges that fill with time and with hits taken, and the ultimates that they allow.</summary>
public sealed partial class UI_ingame
{
    private const float ChargeEvery = 0.5f;
    private const float CaptionTime = 3;
    /// <summary>The battle all but stands still while a lesson points at something.</summary>
    private const float LessonPace = 0.001f;
    private static readonly Colour autoOn = Colour.Rgb(0x8ff4ff), autoOff = Colour.Rgb(0xb0a6b8, 210);

    private bool ultimateButtonEnable, autoSkillOn;
    private Routine? coAutoSkillTxt;

    /// <summary>Fills a living fighter's gauge; at 1 the ultimate is ready and nothing more is added.</summary>
    public void ChargeUltimate(int chaIndex, float points)
    {
        var fighter = uiCha[chaIndex];
        if (!fighter._life || fighter._skillPoint >= 1) return;
        fighter._skillPoint += points;
        if (fighter._portrait is { } portrait) (portrait.Charge, portrait.IsReady) = (fighter._skillPoint, fighter._skillPoint >= 1);
        if (fighter._skillPoint < 1) return;
        script_cha?.UltimateSkillReady(true, chaIndex);
        if (gameMode != GAMEMODE.TUTORIAL || tutoStageOn) return;
        tutoStageOn = true;
        TutorialAddOn("tutosub14");
        PointAt(fighter._portrait?.Object);
    }

    /// <summary>The fighter has come: its gauge can be seen.</summary>
    public void ShowUltimateSkillIcon(int chaIndex, bool on) => ShowGauge(uiCha[chaIndex]);

    /// <summary>A cast begins, or the fighter fell: the gauge starts anew.</summary>
    public void UseUltimateSkill(int chaIndex)
    {
        uiCha[chaIndex]._skillPoint = 0;
        ShowGauge(uiCha[chaIndex]);
        TutorialAddOff();
    }

    /// <summary>The caster calls out the name of its job's ultimate.</summary>
    public void ShowSkillName(string jobName)
    {
        set_warning.SetActive(false);
        set_skillName.SetActive(true).Part<Label>("bubble/text").Say($"skillName_{jobName}1");
        Pop(set_skillName, 1.4f);
    }

    public void HideSkillName() => set_skillName.SetActive(false);

    public bool GetAutoSkill() => autoSkillOn;

    /// <summary>In the tutorial: points at the next gauge that is ready, or ends the lesson.</summary>
    public void ShowUltimateSkillMark()
    {
        var next = uiCha.Find(static f => f._skillPoint >= 1);
        ShowMarkTuto(next?._portrait?.Object);
        if (next is null) script_cha?.BossKillDirect();
        else ShowMsg("tutorial_battle3", "", 0.2f, -300);
    }

    private void UltimateSkillButton(int chaIndex)
    {
        if (!ultimateButtonEnable || IsScreenOpen || script_cha?.GetControlEnable() != true) return;
        if (uiCha[chaIndex]._skillPoint >= 1) script_cha.UltimateSkillCast(chaIndex);
    }

    private IEnumerator ChargeUltimates()
    {
        while (!finishStage)
        {
            yield return Wait.Seconds(ChargeEvery);
            for (int i = 0; i < uiCha.Count; i++) ChargeUltimate(i, uiCha[i]._ultimateRate);
        }
    }

    private static void ShowGauge(statCharacter fighter)
    {
        if (fighter._portrait is { } portrait) (portrait.Charge, portrait.IsReady) = (fighter._skillPoint, fighter._skillPoint >= 1);
    }

    /// <summary>Freezes the battle and points at something; without it, the finger goes.</summary>
    private void ShowMarkTuto(SceneObject? parent)
    {
        PointAt(parent);
        if (parent is not null) Time.Scale = LessonPace;
    }

    private void PointAt(SceneObject? thing)
    {
        mark_finger.SetActive(thing is not null);
        if (thing is not null) mark_finger.SetParent(thing, keepWorldPose: false);
    }

    private void JudgeAutoSkill()
    {
        set_autoskill.SetActive(true);
        autoSkillOn = Preferences.GetInt("autoSkill") > 0;
        SetAutoSkillColor();
    }

    private void SetAutoSkill()
    {
        autoSkillOn = !autoSkillOn;
        Preferences.SetInt("autoSkill", autoSkillOn ? 1 : 0);
        SetAutoSkillColor();
    }

    private void SetAutoSkillColor()
    {
        string key = autoSkillOn ? "Auto Ultimate On" : "Auto Ultimate Off";
        var face = set_autoskill.Child(0)!;
        face.Part<Sprite>("icon").Colour = autoSkillOn ? autoOn : autoOff;
        face.Part("arrows").SetActive(autoSkillOn);
        ShowMsg(key, "", 1.3f, -160);
        coAutoSkillTxt?.Stop();
        coAutoSkillTxt = StartRoutine(ShowCaption(face.Part("caption"), key));
    }

    private static IEnumerator ShowCaption(SceneObject caption, string key)
    {
        caption.SetActive(true);
        caption.GetComponent<Label>()!.Say(key);
        yield return Wait.Seconds(CaptionTime);
        caption.SetActive(false);
    }
}
