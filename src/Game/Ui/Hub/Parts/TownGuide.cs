using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>Decides what the tutorial's hand points at: for the present step, or for a beginner who has none.</summary>
internal sealed class TownGuide(UI_House owner, SceneObject hub, BuildingSigns signs, WorkHint hint)
{
    private const int CloseGuideLevel = 3, BeginnerLevel = 4;
    /// <summary>A sign nearer to the window's edge is cut off, and counts as out of sight.</summary>
    private const float SignMargin = 100;

    private readonly HandTrail hand = new(hub);
    private readonly UI_GameMode modes = hub.Part<UI_GameMode>("set_selectGameMode");
    private int guidedBuilding;

    private static bool HasStep => Tutorial.Instance.TownStep >= 0;
    private static bool IsScreenOpen => UI_Control.Instance.GetOpenUICount() > 0 && !StripHub.IsAsking;
    private SceneObject HireButton => hub.Part("set_knightList/list/bt_cha");

    /// <summary>Points at whatever the present step wants touched.</summary>
    public void SetTutorialMark()
    {
        guidedBuilding = 0;
        switch (Tutorial.Instance.TownStep)
        {
            case TutorialStep.Hire: Point(owner.IsAtLineup ? hub.Part("areaMenu/corner/bt_home") : HireButton); break;
            case TutorialStep.SetOut: PointInLineup(modes.GetButton_Explore()); break;
            case >= 0 when Tutorial.Instance.OnlyOpenUI() == (int)eGUISetID.KnightInfo:
                Point(owner.IsAtLineup ? hub.Part<UI_SelectTeam>("set_selectTeam").FirstCard ?? hub.Part("areaMenu/corner/bt_home") : hub.Part("ui_nameCard"));
                break;
            case TutorialStep.ReadQuests: PointInLineup(modes.GetButton_Quest()); break;
            case TutorialStep.Duel:
                if (!owner.IsUiOff()) PointInLineup(modes.GetButton_Pvp());
                break;
            case TutorialStep.UseScroll: PointInLineup(hub.Part<BoostBar>("set_boostItem").FirstButton); break;
            default: GuideToBuilding(Tutorial.Instance.GetAllowBuildID()); break;
        }
    }

    /// <summary>The mode menu has turned a page.</summary>
    public void FollowModes()
    {
        if (Tutorial.Instance.TownStep == TutorialStep.ReadQuests) SetTutorialMark();
    }

    public void Point(SceneObject? target, Vector3 place = default) => hand.Put(target ?? hub, place);

    /// <summary>Takes the hand away. From an open screen it leads beginners back, and everybody who has a step to do.</summary>
    public void LeadBack()
    {
        if (IsScreenOpen && (owner.guildLv <= CloseGuideLevel || HasStep)) Point(owner.CloseButton);
        else HideMarks();
    }

    public void HideMarks()
    {
        guidedBuilding = 0;
        hand.Hide();
    }

    /// <summary>The hub's controls have made room for a screen or a show.</summary>
    public void StepAside()
    {
        HideMarks();
        if (owner.guildLv <= BeginnerLevel) owner.StartRoutine(BeginnerTutorial());
    }

    /// <summary>Who has no step to do is led to a whole team, and then into battle.</summary>
    public void GuideBeginner()
    {
        bool isLost = owner.guildLv <= BeginnerLevel && !HasStep;
        bool hasTeam = KnightManager.Instance.GetCount() >= KnightManager.TeamSize;
        hub.Part("buildShortCuts/ef_battleGuilde").SetActive(isLost && hasTeam);
        if (isLost && !hasTeam) Point(HireButton);
        else if (isLost && owner.IsAtLineup) Point(modes.GetButton_Explore());
    }

    public void Update()
    {
        if (guidedBuilding != 0 && !owner.IsUiOff()) FollowBuilding();
        if (!hand.KeepInSight() && IsScreenOpen) LeadBack();
    }

    private void PointInLineup(SceneObject target) => Point(owner.IsAtLineup ? target : hub.Part("areaMenu/corner/bt_battle"));

    /// <summary>A building that has nothing left to do today cannot hold a step up.</summary>
    private void GuideToBuilding(int id)
    {
        HideMarks();
        if (id < 1 || BuildManager.Instance.FindID(id) is not { } building) return;
        if (building.GetMaxPoint() > 0 && building.GetPoint() < 1) Tutorial.Instance.CompleteTutorialIndex();
        else guidedBuilding = id;
    }

    /// <summary>Keeps the hand on the building's sign, or on a button that leads there while it is out of sight.</summary>
    private void FollowBuilding()
    {
        var sign = signs.Of(guidedBuilding);
        bool isInView = sign?.GetComponent<Follower>()!.IsInView == true && MathF.Abs(sign.Position.X) < Canvas.Width / 2 - SignMargin;
        if (!isInView && !hint.icon_auto.ActiveSelf) hint.ShowWay(guidedBuilding, $"build_name{guidedBuilding}");
        var target = isInView ? sign!.Part("face") : hint.icon_auto;
        if (hand.IsOn(target)) return;
        if (isInView) hint.icon_auto.SetActive(false);
        Point(target);
    }

    private IEnumerator BeginnerTutorial()
    {
        yield return null;
        if (HasStep || !IsScreenOpen) yield break;
        Point(UI_Control.Instance.OpenScreen<UIStage_Explore>(eGUISetID.GameMode_Explore)?.GetStageStartButton() ?? owner.CloseButton);
    }
}
