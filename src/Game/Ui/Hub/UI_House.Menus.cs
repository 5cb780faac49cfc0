/*
 * Connects the hub's buttons, clears the menus away for other screens and keeps the marks of what
 * is new. FindMenus has to run first, because it fills the fields that the other methods switch on
 * and off. UnuseUIOff then hides the menus when a screen opens and, on the way back, shows them
 * and runs the checks again. A method that shows or hides a button of the left row calls
 * ArrayShortcut_L afterwards to space it.
 */
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The menus, how they make room for screens, and the marks of what is new in them.</summary>
public sealed partial class UI_House
{
    private const int BeginnerLevel = 4;
    private const int DiscoveriesPerReward = 10;
    /// <summary>So many offers fit beside the news; more move closer together.</summary>
    private const int OffersAtEase = 5;

    private SceneObject ui_nameCard = null!, set_selectGameMode = null!;

    private SceneObject LeftRow => hub.Part("offers/shortCut_main_l/row");

    /// <summary>
    /// True means that the hub steps aside, so the menus get the opposite value.
    /// </summary>
    public override void UnuseUIOff(bool _on)
    {
        // Set before anything else, since methods such as SideMenuOn and ShowNextWork read it to
        // decide whether they may show something.
        uiOff = _on;
        MainMenuOn(!_on);
        hub.Part("areaMenu").SetActive(!_on);
        hub.Part("dock").SetActive(!_on);
        if (_on)
        {
            ShowBoostItem(false);
            speechDelay = 0;
            ui_nameCard.SetActive(false);
            SignBoard.SetActive(false);
            ShowKnightList(false);
            script_selectTeam.Object.SetActive(false);
            ShowDecks(false);
            hub.Part("buildShortCuts").SetActive(false);
            set_selectGameMode.SetActive(false);
            icon_auto.SetActive(false);
            ResetSideMenu();
            hub.Part("side").SetActive(false);
            HideMarks();
            // Up to guild level 4, leaving the hub for a screen also starts the beginner's
            // tutorial.
            if (guildLv <= BeginnerLevel) StartRoutine(BeginnerTutorial());
            return;
        }
        // On the way back each check asks its manager again, as mail, missions or adverts may have
        // changed while another screen was open.
        hub.Part("side").SetActive(true);
        RefreshGuildLevel();
        SetArea(areaIndex);
        MailCheck();
        AchivementCheck();
        BookCheck();
        ShowHotTime();
        RelayEventCheck();
        CheckInfiniteAds();
        GuildManager.Instance.CheckDailyBreadPush();
        SignBoard.SetActive(!IsRiding);
        HideTopBar(false);
        GuideBeginner();
    }

    public override void SideMenuOn()
    {
        base.SideMenuOn();
        // Read after the base call, so the bar goes by the state which that call leaves. It shows
        // only in area 0, with the side menu closed and no screen in the way.
        if (areaIndex == 0) ShowBoostItem(!sideMenuOn && !uiOff);
    }

    public void MainMenuOn(bool _on)
    {
        hub.Part("offers").SetActive(_on);
        hub.Part("shortCut_main_c").SetActive(_on);
    }

    /// <summary>
    /// The choice of modes and the building shortcuts take turns: showing one hides the other. The
    /// scrolls come with the modes and are refreshed only then.
    /// </summary>
    public void ShowGameMode(bool _on)
    {
        ShowBoostItem(_on);
        hub.Part("buildShortCuts").SetActive(!_on);
        set_selectGameMode.SetActive(_on);
        if (_on) RefreshBoostItem();
    }

    public bool IsShowGameMode() => set_selectGameMode.IsActive;
    public void ShowGameModeMain() => script_gameMode.ShowMainMenu();
    public void RefreshGameMode() => script_gameMode.UnlockMode();

    public void AchivementCheck() => SetAchiveNewMark(AchiveManager.Instance.DailyMissionCheck() || AchiveManager.Instance.AchivementCheck());
    public void SetAchiveNewMark(bool isNew) => CentreRow.Part("bt_mission/icon_new").SetActive(isNew);

    /// <summary>
    /// Either count must reach 10 by itself; 9 of each gives no mark.
    /// </summary>
    public void BookCheck() => CentreRow.Part("bt_book/icon_new")
        .SetActive(GuildManager.Instance.GetHistoryNormal() >= DiscoveriesPerReward || GuildManager.Instance.GetHistoryEpic() >= DiscoveriesPerReward);

    public void MailCheck() => CentreRow.Part("bt_mail/icon_new").SetActive(MailManager.Instance.GetNewMailCount() > 0);

    public void RelayEventCheck() => LeftRow.Part("bt_relay/icon_new").SetActive(Relay.IsDue);

    public void ArrayShortcut_L()
    {
        var buttons = LeftRow.Children.Where(b => b.Name != "bg" && b.ActiveSelf).ToList();
        // Six visible buttons get 96 x 5 / 6 = 80 each, the first centred at 8 + 40 = 48. The card
        // stays 496 wide, as with five, while three buttons keep 96 and give 304.
        float span = MathF.Min(OfferSpan, OfferSpan * OffersAtEase / buttons.Count);
        for (int k = 0; k < buttons.Count; k++) buttons[k].LocalPosition = new(OfferMargin + (k + .5f) * span, 12, 0);
        LeftRow.Part<Sprite>("bg").Width = buttons.Count * span + 2 * OfferMargin;
    }

    private void FindMenus()
    {
        ui_nameCard = hub.Part("ui_nameCard");
        set_selectGameMode = hub.Part("set_selectGameMode");
        icon_auto = hub.Part("icon_auto");
        // The main knight is looked up at the press, not now, so a later change of knight is
        // followed.
        Press(hub, "ui_nameCard", () => script_cha.OpenChaDetail(script_cha.mainKnightPlayer));
        Press(hub, "icon_auto", () => GotoPoint(icon_auto.GetComponent<Button>()!));

        Press(CentreRow, "bt_mission", UIOn_DailyMission);
        Press(CentreRow, "bt_book", UIOn_Book);
        Press(CentreRow, "bt_shop", UIOn_Shop_Event);
        Press(CentreRow, "bt_inven", UIOn_Inven);
        Press(CentreRow, "bt_mail", UIOn_Mail);
        Press(hub, "shortCut_main_c/corner/bt_gacha", UIOn_GachaShop);

        Press(LeftRow, "bt_relay", UIOn_Present3);
        Press(LeftRow, "bt_ads", ShowAds);
        Press(LeftRow, "bt_shop_lvUp", UIOn_ShopLevelUp);
        Press(LeftRow, "bt_shop_wing", UIOn_ShopSpecialWing);
        Press(LeftRow, "bt_shop_newPackage", UIOn_NewPackage);
        // Each child of the banner node must have a Button, or this throws. They all share one
        // handler.
        foreach (var banner in hub.Part("offers/set_banner").Children) banner.GetComponent<Button>()!.OnClick(UIOn_Shop_Banner);

        Press(hub, "areaMenu/corner/bt_battle", GotoBattle);
        Press(hub, "areaMenu/corner/bt_home", GotoHome);
        Press(hub, "areaMenu/bt_left", () => script_cam.AreaMoveLeft());
        Press(hub, "areaMenu/bt_right", () => script_cam.AreaMoveRight());

        Press(shortCut_side, "bt_option", UIOn_Option);
        Press(shortCut_side, "bt_screenShot", UIOn_ScreenShot);
        Press(shortCut_side, "bt_achievements", UIOn_Achievements);
        Press(shortCut_side, "bt_present", UIOn_Present);
        Press(shortCut_side, "bt_customer", UIOn_Customer);
        shortCut_side.Part<Button>("bt_community").LeadTo(Common.Community);
        // The button is connected in any case but hidden when no address for more games is set.
        shortCut_side.Part<Button>("bt_moreGames").OnClick(UIOn_MoreGame).Object.SetActive(Common.MoreGames.IsSet);
    }
}
