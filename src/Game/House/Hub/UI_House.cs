/*
 * Builds the town's main screen and keeps it going. Wake creates the hub from its template and
 * finds the parts, Enabled fills in the money and level, Start does the checks due once on
 * arrival, and Update runs the work of each frame. The areas, counters and boosts share this
 * class's fields, above all hub, areaIndex and uiOff, and so depend on Wake having run.
 */
using Drumroad.Engine;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.House.Town;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Model.Shops;
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.House.Hub;

/// <summary>The town's main screen: what the player has, what waits to be done, and the way to everything else.</summary>
public sealed partial class UI_House : Component, IMainScreen
{
    public int guildLv { get; private set; } = 1;
    /// <summary>0 is the place where the team lines up for battle.</summary>
    public int areaIndex { get; private set; } = 1;

    private SceneObject hub = null!;
    private Cha_Control_House script_cha = null!;
    private Camera_Main_House script_cam = null!;
    private Sound_manager? script_sound;
    private UI_GameMode script_gameMode = null!;
    private MenuCharacterList script_knightList = null!;
    private UI_SelectTeam script_selectTeam = null!;
    /// <summary>
    /// Starts as true, and while it is true SetArea only stores its index and leaves the controls
    /// alone.
    /// </summary>
    private bool uiOff = true;

    /// <summary>Whether its controls are hidden: behind a screen, or for a show.</summary>
    public bool IsUiOff() => uiOff;

    /// <summary>
    /// Closes one thing at a time, the tutorial extra before the side menu; only with neither open
    /// does it turn to quitting.
    /// </summary>
    public void Back()
    {
        if (subTutorialOn) TutorialAddOff();
        else if (sideMenuOn) SideMenuOn();
        else GameManager.Instance.ApplicationQuit();
    }

    protected override void Wake()
    {
        script_cha = World.FindTag<Cha_Control_House>("Player")!;
        script_cam = World.FindComponent<Camera_Main_House>()!;
        script_sound = World.FindTag<Sound_manager>("sound");
        // Comes before the lookups below, which all search inside the hub.
        hub = Templates.Create("UI/set_house", Object)!;
        script_gameMode = hub.Part<UI_GameMode>("set_selectGameMode");
        script_knightList = hub.Part<MenuCharacterList>("set_knightList/list");
        script_selectTeam = hub.Part<UI_SelectTeam>("set_selectTeam");
        FindCounters();
        FindMenus();
        FindBoosts();
        FindDecks();
    }

    /// <summary>
    /// Relies on Wake for the counters. False sets the money at once, since nothing was earned or
    /// spent here.
    /// </summary>
    protected override void Enabled()
    {
        RefreshCashUI(false);
        RefreshCoinUI(false);
        RefreshGoldUI(false);
        RefreshGuildLevel();
        KnightManager.Instance.CheckEnergyTime(false);
    }

    protected override void Start()
    {
        GameManager.Instance.LoadSceneFinish();
        CheckBanner();
        for (int i = 0; i < c_icon_buildLV.Length; i++) SetBuildIcon(i);
        RefreshBuildShortCut();
        // The hearts are brought up to date first, because the refresh after it only copies what
        // GuildManager holds.
        GuildManager.Instance.UpdateHeartData();
        Refresh_HeartUI();
        RefreshBuildIconPoint();
        CheckShopIcon_Ads();
        CheckShopIcon_LevelUp();
        CheckShopIcon_Wing();
        CheckShopIcon_NewPackage();
        JudgeGuildLevelUp();
        // Time runs at its normal rate in the town, whatever scale was set before.
        Time.Scale = 1;
        CheckStarOrb();
        CheckMaterialShopItem();
        KnightUnlockCheck();
        ShortCut_SideArray();
        LayOutCentre();
        // Takes the chapter from the place where the player left the present world, so that the
        // road view is made ready for that one.
        RoadView.Prepare(UIStage_Explore.WhereItWasLeft(StageManager.Instance.GetWorld()).Chapter);
        NetUser.Instance.Recv_Days30Reward();
        GearSlot.PrepareIcons();
    }

    protected override void Update()
    {
        UpdateTimeProcess();
        CountSpeech();
        ShowMessage();
        FindCloseButton();
        FollowGuide();
        KeepHandInSight();
    }
}
