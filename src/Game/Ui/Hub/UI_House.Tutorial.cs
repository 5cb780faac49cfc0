using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The hand that shows what to do next, and the pages that explain it.</summary>
public sealed partial class UI_House
{
    private const int HireStep = 1, ExploreStep = 2, QuestStep = 10, DuelStep = 16, ScrollStep = 22;
    private const int CloseGuideLevel = 3;
    private const float FinishSeconds = 3;
    /// <summary>A sign nearer to the window's edge is cut off, and counts as out of sight.</summary>
    private const float SignMargin = 100;

    private SceneObject? mark_tutorial, tutorialEtcBase;
    /// <summary>What the hand has pointed at on its way, for players who go back.</summary>
    private readonly List<SceneObject> pointedAt = [];
    private int tutorialIndex = -1, guidedBuilding;
    private bool subTutorialOn;

    /// <summary>Whether an explaining page is open.</summary>
    public bool GetSubTutorial() => subTutorialOn;

    /// <summary>Points at whatever the step wants touched.</summary>
    public void SetTutorialMark(int step)
    {
        if (step != tutorialIndex) GameManager.Instance.TellTutorial();
        tutorialIndex = step;
        guidedBuilding = 0;
        bool isLineup = areaIndex == 0;
        switch (step)
        {
            case HireStep:
                if (isLineup) Mark_Tutorial(true, hub.Find("areaMenu/corner/bt_home"), default);
                else script_knightList.ShowTutorialMark(true);
                break;
            case ExploreStep: PointInLineup(script_gameMode.GetButton_Explore()); break;
            case 4 or 6 or 9 or 12 or 18:
                Mark_Tutorial(true, isLineup ? script_selectTeam.FirstCard : ui_nameCard, default);
                break;
            case QuestStep: PointInLineup(script_gameMode.GetButton_Quest()); break;
            case DuelStep:
                if (!uiOff) PointInLineup(script_gameMode.GetButton_Pvp());
                break;
            case ScrollStep:
                PointInLineup(boosts.FirstButton);
                break;
            default: GuideToBuilding(step < 0 ? 0 : GameManager.Instance.GetAllowBuildID()); break;
        }
    }

    /// <summary>The mode menu has turned a page.</summary>
    public void RefreshTutorialMark()
    {
        if (tutorialIndex == QuestStep) SetTutorialMark(QuestStep);
    }

    /// <summary>Puts the hand on a widget, or takes it away. From an open screen it leads beginners back, and everybody who has a step to do.</summary>
    public void Mark_Tutorial(bool on, SceneObject? target, Vector3 pos)
    {
        if (on) Put(target ?? hub, pos);
        else if (UI_Control.Instance.GetOpenUICount() > 0 && (guildLv <= CloseGuideLevel || GameManager.Instance.GetTutorialIndex() >= 0)) Put(CloseButton, default);
        else HideMarks();
    }

    public void ShowMsgTutoOn(string key) => tutorialKey = key;

    public void ShowMsgTutoOff()
    {
        tutorialKey = "";
        StartRoutine(ShowTutorialFinish());
    }

    public IEnumerator ShowTutorialFinish()
    {
        var done = hub.Part("txt_tutorialFinish");
        // Screens and pages lie over the praise, so its time runs only while the town is in view.
        for (float shown = 0; shown < FinishSeconds && tutorialKey == "";)
        {
            bool isSeen = !uiOff && !subTutorialOn;
            if (done.ActiveSelf != isSeen) done.SetActive(isSeen);
            if (isSeen) shown += Time.Delta;
            yield return null;
        }
        done.SetActive(false);
    }

    /// <summary>A step is finished: what it has to explain, then the next one.</summary>
    public void TutorialStepDone(string page)
    {
        HideMarks();
        if (page != "") StartRoutine(TutorialAddOn(page));
        int next = GameManager.Instance.GetTutorialIndex();
        if (next < 0)
        {
            ShowMsgTutoOff();
            ShowNextWork(true);
        }
        if (UI_Control.Instance.GetOpenUICount() > 0) Mark_Tutorial(false, null, default);
        else if (!uiOff) SetTutorialMark(next);
    }

    public IEnumerator TutorialAddOn(string name)
    {
        while (uiOff || subTutorialOn) yield return null;
        if (Templates.Create("tutorialImg/tutorialsub", GameManager.Instance.GetRootUI()) is not { } page) yield break;
        subTutorialOn = true;
        tutorialEtcBase = page;
        UnuseUIOff(true);
        Templates.Create("tutorialImg/" + name, page.Find("window/picture"));
        page.Part<Label>("window/text").Text = Localization.Get(name);
        Press(page, "window/bt_ok", TutorialAddOff);
    }

    public void TutorialAddOff()
    {
        if (!subTutorialOn) return;
        subTutorialOn = false;
        tutorialEtcBase?.Destroy();
        UnuseUIOff(false);
    }

    public IEnumerator BeginnerTutorial()
    {
        yield return null;
        if (GameManager.Instance.GetTutorialIndex() >= 0 || UI_Control.Instance.GetOpenUICount() == 0) yield break;
        var explore = UI_Control.Instance.IsOpenUI(eGUISetID.GameMode_Explore) ? UI_Control.Instance.GetUIObj(eGUISetID.GameMode_Explore) : null;
        Mark_Tutorial(true, explore?.GetComponent<UIStage_Explore>()!.GetStageStartButton() ?? CloseButton, default);
    }

    public void ShowBattleGuide(bool on) => hub.Part("buildShortCuts/ef_battleGuilde").SetActive(on);

    private void GuideBeginner()
    {
        bool isLost = guildLv <= BeginnerLevel && GameManager.Instance.GetTutorialIndex() < 0;
        bool hasTeam = KnightManager.Instance.GetCount() >= KnightManager.TeamSize;
        ShowBattleGuide(isLost && hasTeam);
        if (isLost && !hasTeam) script_knightList.ShowTutorialMark(true);
        else if (isLost && areaIndex == 0) Mark_Tutorial(true, script_gameMode.GetButton_Explore(), default);
    }

    private void PointInLineup(SceneObject target)
    {
        if (areaIndex == 0) Mark_Tutorial(true, target, default);
        else Mark_Tutorial(true, hub.Find("areaMenu/corner/bt_battle"), default);
    }

    /// <summary>A building that has nothing left to do today cannot hold a step up.</summary>
    private void GuideToBuilding(int id)
    {
        HideMarks();
        if (id < 1 || BuildManager.Instance.FindID(id) is not { } building) return;
        if (building.GetMaxPoint() > 0 && building.GetPoint() < 1) GameManager.Instance.CompleteTutorialIndex();
        else guidedBuilding = id;
    }

    /// <summary>When what it points at has closed, the hand returns to what led there.</summary>
    private void KeepHandInSight()
    {
        if (pointedAt.Count == 0 || pointedAt[^1] is { IsDestroyed: false, IsActive: true }) return;
        if (pointedAt.FindLast(target => target is { IsDestroyed: false, IsActive: true }) is not { } seen)
        {
            if (UI_Control.Instance.GetOpenUICount() > 0) Mark_Tutorial(false, null, default);
            return;
        }
        pointedAt.RemoveRange(pointedAt.IndexOf(seen), pointedAt.Count - pointedAt.IndexOf(seen));
        Put(seen, default);
    }

    /// <summary>Keeps the hand on the building's sign, or on a button that leads there while it is out of sight.</summary>
    private void FollowGuide()
    {
        if (guidedBuilding == 0 || uiOff) return;
        var sign = c_icon_buildLV[guidedBuilding - 1];
        bool isInView = sign?.GetComponent<Follower>()!.IsInView == true && MathF.Abs(sign.Position.X) < Canvas.Width / 2 - SignMargin;
        if (!isInView && !icon_auto.ActiveSelf) ShowWay(guidedBuilding);
        var target = isInView ? sign!.Child(0)! : icon_auto;
        if (mark_tutorial.IsAlive() && mark_tutorial.Parent == target && mark_tutorial.ActiveSelf) return;
        if (isInView) icon_auto.SetActive(false);
        Put(target, default);
    }

    private void Put(SceneObject target, Vector3 place)
    {
        pointedAt.Remove(target);
        pointedAt.Add(target);
        // A screen that was thrown away has taken the hand along.
        if (!mark_tutorial.IsAlive()) mark_tutorial = Templates.Create("UI/mark_tutorial", hub)!;
        mark_tutorial.SetParent(target, keepWorldPose: false);
        mark_tutorial.LocalPosition = place + new Vector3(target.GetComponent<HitArea>()?.Centre ?? default, 0);
        mark_tutorial.LocalScale = Vector3.One;
        mark_tutorial.SetActive(true);
    }

    private void HideMarks()
    {
        guidedBuilding = 0;
        pointedAt.Clear();
        if (mark_tutorial.IsAlive()) mark_tutorial.SetActive(false);
    }
}
