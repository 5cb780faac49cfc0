/*
 * Holds the town's main screen together: it finds the widgets, creates the helpers that run signs,
 * hints, guide and notes, and passes calls and signals on to them. Wake builds these parts,
 * Enabled and Disabled tie them to the signals, Start fills them for the first time, and Update
 * drives the helpers frame by frame. Two shared values decide what is visible: areaIndex, where 0
 * is the lineup, and uiOff, which is true while the hub's controls are put away. SetArea lays out
 * the controls for an area, and UnuseUIOff hides them or brings them back by way of SetArea.
 */
using Drumroad.Game.App;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub.Parts;
using Drumroad.Game.Ui.Modes;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The town's main screen: what the player has, what waits to be done, and the way to everything else.</summary>
public sealed partial class UI_House : StripHub, ITownHub
{
    private UI_GameMode modes = null!;
    private MenuCharacterList knightRow = null!;
    private UI_SelectTeam lineup = null!;
    private BoostBar boosts = null!;
    private SceneObject ui_nameCard = null!;

    private BuildingSigns buildings = null!;
    private WorkHint hint = null!;
    private NewsBanner banner = null!;
    private TownWays ways = null!;
    private DeckBar decks = null!;
    private TownGuide guide = null!;
    private TutorialNotes notes = null!;

    /// <summary>Whether the view is on the square where the team lines up.</summary>
    internal bool IsAtLineup => areaIndex == 0;

    protected override string HubTemplate => "UI/set_house";
    /// <summary>
    /// Looked up by tag on first use and kept from then on.
    /// </summary>
    protected override Cha_Control_House strip => field ??= World.FindTag<Cha_Control_House>("Player")!;
    protected override Camera_Main_House view => strip.view;

    /// <summary>
    /// A ride code of 0 means that no knight is being ridden.
    /// </summary>
    private static bool IsRiding => KnightManager.Instance.GetRideKnightCode() != 0;
    private SceneObject LeftRow => hub.Part("offers/shortCut_main_l/row");

    protected override void Wake()
    {
        base.Wake();
        modes = hub.Part<UI_GameMode>("set_selectGameMode");
        knightRow = hub.Part<MenuCharacterList>("set_knightList/list");
        lineup = hub.Part<UI_SelectTeam>("set_selectTeam");
        boosts = hub.Part<BoostBar>("set_boostItem");
        ui_nameCard = hub.Part("ui_nameCard");

        // The signs and the hint must exist before the guide, which receives both in its
        // constructor.
        buildings = new(signs, strip);
        hint = new(this, hub.Part("icon_auto"));
        banner = new(this, hub.Part("offers/set_banner"), LeftRow);
        ways = new(hub, strip);
        decks = new(this, hub.Part("set_deck"));
        guide = new(this, hub, buildings, hint);
        notes = new(this, hub);
        BindMenus();
    }

    protected override void Enabled()
    {
        base.Enabled();
        // Each subscription here needs its counterpart in Disabled, or the signal would go on
        // calling a hub that is switched off. The handlers on knightRow rely on Wake having found
        // it.
        Signals.PackagesChanged += CheckBanner;
        Signals.BuildingsRefilled += RefreshBuildIconPoint;
        Signals.PresentGiven += RefreshCharacterSlot;
        Signals.EventRewarded += UIOff_Event;
        Signals.LessonDone += FinishLesson;
        Signals.RosterChanged += RefreshCharacterSlotAll;
        Signals.NewDay += knightRow.DrawPresents;
        Signals.NewDay += CheckInfiniteAds;
    }

    protected override void Disabled()
    {
        base.Disabled();
        Signals.PackagesChanged -= CheckBanner;
        Signals.BuildingsRefilled -= RefreshBuildIconPoint;
        Signals.PresentGiven -= RefreshCharacterSlot;
        Signals.EventRewarded -= UIOff_Event;
        Signals.LessonDone -= FinishLesson;
        Signals.RosterChanged -= RefreshCharacterSlotAll;
        Signals.NewDay -= knightRow.DrawPresents;
        Signals.NewDay -= CheckInfiniteAds;
    }

    protected override void Start()
    {
        GameManager.Instance.LoadSceneFinish();
        CheckBanner();
        // The signs are raised before RefreshBuildIconPoint writes points on them, just as the
        // heart data is updated before Refresh_HeartUI draws it.
        buildings.Raise();
        GuildManager.Instance.UpdateHeartData();
        Refresh_HeartUI();
        RefreshBuildIconPoint();
        CheckShopIcon_Ads();
        CheckShopIcon_LevelUp();
        CheckShopIcon_Wing();
        CheckShopIcon_NewPackage();
        new TownArrival(this, strip).JudgeGuildLevelUp();
        CheckStarOrb();
        CheckMaterialShopItem();
        KnightUnlockCheck();
        // The arranging follows the checks above, which decide what icons and buttons are to be
        // seen.
        side.ShortCut_SideArray();
        LayOutCentre();
        StartRoutine(RoadView.SendAhead());
        NetUser.Instance.Recv_Days30Reward();
        StartRoutine(MenuIcons.Prepare());
        StartRoutine(UI_GachaShop.RehearseMachine());
    }

    protected override void Update()
    {
        base.Update();
        notes.Update();
        ways.Update();
        guide.Update();
    }

    /// <summary>
    /// Placed after the frame's Update calls, with the state the hand has by then.
    /// </summary>
    protected override void LateUpdate() => knightRow.Row.Place(strip.Hand.keyDown);

    // What the town and the screens ask of the hub's parts
    public void RefreshBuildIconPoint() => buildings.ShowPoints();
    public void RefreshBuildIconPoint_Index(int index) => buildings.ShowPoints(index);
    public void RefreshBuildIconName() => buildings.ShowNames();
    public void ShowNextWork(bool on) => hint.ShowNextWork(on);
    public void RefreshGameMode() => modes.UnlockMode();
    public void RefreshTutorialMark() => guide.FollowModes();
    public bool GetSubTutorial() => notes.subTutorialOn;

    /// <summary>Puts the tutorial's hand on a widget, or takes it away.</summary>
    public void Mark_Tutorial(bool on, SceneObject? target, Vector3 pos)
    {
        if (on) guide.Point(target, pos);
        else guide.LeadBack();
    }

    public void HouseLevelUpFinish()
    {
        // When a story follows, the hand is set for it; otherwise the cinema view ends here.
        if (strip.SetStory()) guide.SetTutorialMark();
        else strip.CinemaOn(false);
    }

    /// <summary>A sign follows the friend who has come, and a button leads there.</summary>
    public void ShowVisitor(SceneObject friend)
    {
        buildings.IconFollow_friend(friend);
        LeftRow.Part<Button>("bt_friendQuest").OnClick(strip.GotoFriend).Object.SetActive(true);
        ArrayShortcut_L();
    }

    protected override void StepBack()
    {
        // Closes one layer at a time: an open note first, then the knight list. While the side
        // menu is open the list is not touched and the base class takes the step, as it does when
        // CloseKnightList finds nothing to close.
        if (notes.subTutorialOn) notes.TutorialAddOff();
        else if (side.sideMenuOn || !CloseKnightList()) base.StepBack();
    }

    public override bool TakePress(bool isOnWidget)
    {
        // The knight row hears of the press before anything else can claim it.
        knightRow.Row.Press(isOnWidget);
        if (base.TakePress(isOnWidget)) return true;
        // With the mode menu hidden, the press may close the knight list, and the result tells
        // whether it did. With the menu showing, it returns to its main page and the press is
        // reported as unused.
        if (!modes.Object.IsActive) return CloseKnightList();
        modes.ShowMainMenu();
        return false;
    }

    public override void HoldPress() => knightRow.Row.Hold();

    public override void Refresh_HeartUI()
    {
        base.Refresh_HeartUI();
        if (IsAtLineup) modes.RefreshUI_PvpHeart();
    }

    public override void UnuseUIOff(bool on)
    {
        // Must be set before ShowControls runs, because SetArea returns early while uiOff is true
        // and would leave the area's controls hidden.
        uiOff = on;
        foreach (string part in (string[])["offers", "shortCut_main_c", "areaMenu", "dock"]) hub.Part(part).SetActive(!on);
        if (on) HideControls();
        else ShowControls();
    }

    public override void SideMenuOn()
    {
        base.SideMenuOn();
        // The base call comes first, since sideMenuOn is read here in its new state.
        if (IsAtLineup) boosts.Object.SetActive(!side.sideMenuOn && !uiOff);
    }

    public override void SetArea(int index)
    {
        // Remembered even while the controls are away: SetArea(2) then only stores 2, and
        // ShowControls later calls SetArea(2) again to lay the area out.
        areaIndex = index;
        if (uiOff) return;
        ShowKnightList(!IsAtLineup);
        ShowGameMode(IsAtLineup);
        // Whoever comes back to set out finds "Explore" at once.
        if (!IsAtLineup) modes.ShowMainMenu();
        // The card of the main knight belongs to the areas outside the lineup, and gives way while
        // a knight is ridden.
        ui_nameCard.SetActive(!IsAtLineup && !IsRiding);
        lineup.Object.SetActive(IsAtLineup);
        // On arrival it has been in view since before there were knights.
        if (IsAtLineup) lineup.DrawSelectKnightIcon();
        decks.Show(IsAtLineup);
        hub.Part("areaMenu/corner/bt_battle").SetActive(!IsAtLineup);
        hub.Part("areaMenu/corner/bt_home").SetActive(IsAtLineup);
        // Runs last, when the widgets of the new area have been switched.
        guide.SetTutorialMark();
    }

    public void RideOn(bool on)
    {
        if (on) ui_nameCard.SetActive(false);
        else SetArea(areaIndex);
        RefreshSigns();
    }

    public void GotoBattle()
    {
        // The lineup needs a full team; with fewer knights the view stays where it is and a
        // message appears.
        if (KnightManager.Instance.GetCount() < KnightManager.TeamSize) Dialogs.SimpleError("errorMsg_007");
        else view.SetPosX_Direct(TownPlan.LineupX, false);
    }

    /// <summary>A whole team arrives in line; a smaller one at home.</summary>
    internal void EnterTown()
    {
        if (KnightManager.Instance.GetCount() >= KnightManager.TeamSize)
        {
            view.SetPosX_Direct(TownPlan.LineupX, true);
            // Sets the index directly instead of calling SetArea, so no controls are switched at
            // this point.
            areaIndex = 0;
        }
        else strip.SelectMainKnight(KnightManager.Instance.GetMainKnight(), false);
    }

    protected override void PassMinute()
    {
        // Energy is brought up to date before the gauges, and further down the name card, draw it.
        KnightManager.Instance.CheckEnergyTime(false);
        knightRow.DrawKnightEnergyGaugeAll();
        var guild = GuildManager.Instance;
        // Knights are reported back only when an exploration time is set and its period no longer
        // applies.
        if (guild.GetExploreTime() > 0 && !guild.IsExploreApplyTime()) DispatchComplete();
        guild.IsCheckCreateHouseObject();
        if (KnightManager.Instance.GetMainKnight() is { } main) RefreshNameCard(main);
    }

    private void FinishLesson()
    {
        // Some lessons end with the player on the way out of the town.
        if (GameManager.Instance.loadSceneOn) return;
        // The old hand goes first; the branches below then decide whether and where a new one
        // appears.
        guide.HideMarks();
        if (Tutorial.Instance.TownStep == TutorialStep.None)
        {
            notes.ShowMsgTutoOff();
            ShowNextWork(true);
        }
        if (UI_Control.Instance.GetOpenUICount() > 0) guide.LeadBack();
        else if (!uiOff) guide.SetTutorialMark();
    }

    private void DispatchComplete()
    {
        // Only knights for whom GetEnterRaid holds are marked as returned; the alarm on the
        // building is raised even if there are none.
        foreach (var knight in KnightManager.Instance.ltKnightPlayer.Where(k => k.GetEnterRaid())) knightRow.DispatchComplete(knight);
        BuildIconAlarm(true, defBuildID.Npc1);
    }

    private void HideControls()
    {
        // Counterpart of ShowControls. What depends on the area is simply hidden, since SetArea
        // works out afresh what to show from areaIndex.
        boosts.Object.SetActive(false);
        speech.End();
        ui_nameCard.SetActive(false);
        RefreshSigns();
        ShowKnightList(false);
        lineup.Object.SetActive(false);
        decks.Show(false);
        hub.Part("buildShortCuts").SetActive(false);
        modes.Object.SetActive(false);
        hint.icon_auto.SetActive(false);
        // The side menu is reset before its parent is hidden, so it does not come back half open.
        ResetSideMenu();
        hub.Part("side").SetActive(false);
        guide.StepAside();
    }

    private void ShowControls()
    {
        hub.Part("side").SetActive(true);
        RefreshGuildLevel();
        // Restores the area's controls, which works because UnuseUIOff has already cleared uiOff.
        SetArea(areaIndex);
        MailCheck();
        AchivementCheck();
        BookCheck();
        ShowHotTime();
        RelayEventCheck();
        CheckInfiniteAds();
        GuildManager.Instance.CheckDailyBreadPush();
        RefreshSigns();
        HideTopBar(false);
        // Follows SetArea, which sets the tutorial mark itself, so that a beginner's hint has the
        // last word.
        guide.GuideBeginner();
    }

    private void ShowGameMode(bool on)
    {
        boosts.Object.SetActive(on);
        // Building shortcuts and mode menu exclude each other: showing one hides the other.
        hub.Part("buildShortCuts").SetActive(!on);
        modes.Object.SetActive(on);
        if (on) boosts.Refresh();
    }
}
