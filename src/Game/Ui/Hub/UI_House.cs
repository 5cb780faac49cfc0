using Drumroad.Game.App;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The town's main screen: what the player has, what waits to be done, and the way to everything else.</summary>
public sealed partial class UI_House : StripHub, ITownHub, ITutor
{
    private Sound_manager? script_sound;
    private UI_GameMode script_gameMode = null!;
    private MenuCharacterList script_knightList = null!;
    private UI_SelectTeam script_selectTeam = null!;

    protected override string HubTemplate => "UI/set_house";
    protected override Cha_Control_House script_cha => field ??= World.FindTag<Cha_Control_House>("Player")!;
    protected override Camera_Main_House script_cam => field ??= World.FindComponent<Camera_Main_House>()!;

    /// <summary>Magic stones fly into the bag.</summary>
    public void EmitOn_Stone(int _type, int _amount) => Emitter.EmitOn_Stone(_type, Math.Min(_amount, MostIcons), CentreRow.Part("bt_inven"));

    public override void Refresh_HeartUI()
    {
        base.Refresh_HeartUI();
        if (areaIndex == 0) script_gameMode.RefreshUI_PvpHeart();
    }

    public override void Back()
    {
        if (subTutorialOn) TutorialAddOff();
        else if (sideMenuOn || !CloseKnightList()) base.Back();
    }

    public override bool TakePress(bool isOnWidget)
    {
        script_knightList.Row.Press(isOnWidget);
        if (base.TakePress(isOnWidget)) return true;
        if (!IsShowGameMode()) return CloseKnightList();
        ShowGameModeMain();
        return false;
    }

    public override void HoldPress() => script_knightList.Row.Hold();

    protected override void Wake()
    {
        base.Wake();
        script_sound = World.FindTag<Sound_manager>("sound");
        script_gameMode = hub.Part<UI_GameMode>("set_selectGameMode");
        script_knightList = hub.Part<MenuCharacterList>("set_knightList/list");
        script_selectTeam = hub.Part<UI_SelectTeam>("set_selectTeam");
        FindMenus();
        FindBoosts();
        FindDecks();
        posSlider = hub.Part<Slider>("buildShortCuts/posSlider");
        posSlider.Changed += _ => SliderMove();
    }

    protected override void Enabled()
    {
        base.Enabled();
        Signals.PackagesChanged += CheckBanner;
        Signals.BuildingsRefilled += RefreshBuildIconPoint;
        Signals.PresentGiven += RefreshCharacterSlot;
        Signals.EventRewarded += UIOff_Event;
    }

    protected override void Disabled()
    {
        base.Disabled();
        Signals.PackagesChanged -= CheckBanner;
        Signals.BuildingsRefilled -= RefreshBuildIconPoint;
        Signals.PresentGiven -= RefreshCharacterSlot;
        Signals.EventRewarded -= UIOff_Event;
    }

    protected override void Start()
    {
        GameManager.Instance.LoadSceneFinish();
        CheckBanner();
        for (int i = 0; i < c_icon_buildLV.Length; i++) SetBuildIcon(i);
        RefreshBuildShortCut();
        GuildManager.Instance.UpdateHeartData();
        Refresh_HeartUI();
        RefreshBuildIconPoint();
        CheckShopIcon_Ads();
        CheckShopIcon_LevelUp();
        CheckShopIcon_Wing();
        CheckShopIcon_NewPackage();
        JudgeGuildLevelUp();
        Time.Scale = 1;
        CheckStarOrb();
        CheckMaterialShopItem();
        KnightUnlockCheck();
        ShortCut_SideArray();
        LayOutCentre();
        StartRoutine(RoadView.SendAhead());
        NetUser.Instance.Recv_Days30Reward();
        StartRoutine(GearSlot.PrepareIcons());
    }

    protected override void Update()
    {
        base.Update();
        ShowMessage();
        ShowArrows();
        FollowGuide();
        KeepHandInSight();
        posSlider.SetSilently(script_cha.gotoX / SliderSpan + SliderMiddle);
    }

    protected override void LateUpdate() => script_knightList.Row.Place(script_cha.Hand.keyDown);
}
