/*
 * Runs the clan hall's main screen. Wake ties the buttons to their actions, Start sets up the
 * signs and the clock, and its last step, UnuseUIOff(false), brings the controls up. From then on
 * PassSecond counts idle time and puts the screen to sleep, while TakePress and HoldPress wake it.
 * UnuseUIOff draws the three states, awake, behind a screen and asleep, from uiOff and sleepMode,
 * so sleepMode must be set before it is called.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Clan;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub.Parts;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The clan hall's main screen: signs over five of its spots, a clock, and controls that go to sleep when nobody uses them.</summary>
public sealed partial class UI_ClanScene : StripHub, IClanHub
{
    /// <summary>
    /// Positions in the places list, which ButtonCallBack_ActionButton compares with. Reordering
    /// the list means changing these as well.
    /// </summary>
    private const int Waiter = 0, Bird = 1, Hall = 2, Treasure = 4;
    /// <summary>
    /// Counted in calls of PassSecond. The test comes before the increment, so 61 calls fill the
    /// count and the 62nd brings sleep. The tick that begins a new minute goes to PassMinute and is
    /// not counted.
    /// </summary>
    private const int SleepAfter = 61;
    /// <summary>
    /// Together one second, so the colon blinks once a second.
    /// </summary>
    private const float ColonShown = .4f, ColonHidden = .6f;
    /// <summary>A member's name card hangs between its head and the sign of its spot.</summary>
    private static readonly Vector3 overHead = new(0, 4.9f, 0), overCard = new(0, SignBoard.SignHeight + 2.2f, 0);

    private static readonly (string Point, string Sprite)[] places =
        [("a_waiter", "icon_bread2"), ("a_bird", "clearCoupon"), ("a_hall", "icon_clanRaid"), ("a_board", "icon_checkStamp"), ("a_treasure", "key_treasure")];
    private static readonly string[] shopEvents = ["BillingItemEventOn", "GachaMileageEventOn", "BillingBonusCash"];
    /// <summary>What hides behind a screen, and in sleep.</summary>
    private static readonly string[] controls =
        ["dock", "set_nameCard", "shortCut_main_c", "shortCut_main_c2/player", "buildShortCuts", "set_areaMenu", "side"];

    /// <summary>Seconds since anybody did anything.</summary>
    private int timeCount;
    private bool sleepMode;

    protected override string HubTemplate => "UI/set_clan";
    /// <summary>
    /// Looked up at first use and then kept. The base Wake already asks for it, so the object
    /// tagged "Player" must exist by then.
    /// </summary>
    protected override Cha_Control_Clan strip => field ??= World.FindTag<Cha_Control_Clan>("Player")!;
    protected override Camera_Main_Clan view => field ??= World.FindComponent<Camera_Main_Clan>()!;

    private SceneObject shortCut_main_c2 => hub.Part("shortCut_main_c2");
    private SceneObject serverTime => shortCut_main_c2.Part("serverTime");

    protected override void Wake()
    {
        // Has to come first: it creates hub and side, in which the buttons below are found.
        base.Wake();
        Press(shortCut_main_c2, "player/bt_flag", UIOn_FlagClan);
        Press(CentreRow, "bt_shop", UIOn_Shop_Event);
        Press(CentreRow, "bt_gacha", UIOn_GachaShop);
        Press(hub, "set_areaMenu/bt_home", GotoHome);
        // Tied directly and not through Press, whose actions take no argument: GotoPoint needs the
        // button itself to read its index.
        hub.Part<Button>("set_areaMenu/bt_town").OnClick(GotoPoint);
        Press(side.shortCut_side, "bt_guide", UIOn_Guide_ClanWar);
        Press(side.shortCut_side, "bt_guild", UIOn_Guild);
    }

    protected override void Enabled()
    {
        base.Enabled();
        // A key the server does not give counts as 0, so the mark shows as soon as the values add
        // up to more than 0.
        CentreRow.Part("bt_shop/icon_new").SetActive(shopEvents.Sum(key => ServerAsset.Instance.GetInt(key, 0)) > 0);
    }

    protected override void Start()
    {
        GameManager.Instance.LoadSceneFinish();
        StageManager.Instance.SetRepeatMode(false);
        StageManager.Instance.SetDirectClearMode(false);
        // The signs and their shortcuts must all be there before RefreshBuildShortCut puts them in
        // order.
        for (int i = 0; i < places.Length; i++) SetBuildIcon(i);
        signs.RefreshBuildShortCut();
        side.ShortCut_SideArray();
        LayOutCentre();
        RefreshServerTime();
        Refresh_HeartUI();
        StartRoutine(TwinkleColon());
        UnuseUIOff(false);
    }

    public override void UnuseUIOff(bool on)
    {
        // Set before ResetSideMenu, because closing an open side menu refreshes the signs, and
        // those depend on uiOff.
        uiOff = on;
        timeCount = 0;
        ResetSideMenu();
        foreach (string part in controls) hub.Part(part).SetActive(!on);
        RefreshSigns();
        // Clock and clovers stay awake, but make room for a screen.
        shortCut_main_c2.SetActive(!on || sleepMode);
        // The large name shows only in sleep. Behind a screen, on is true but sleepMode false, and
        // both name and clock are hidden.
        hub.Part("txt_nickName").SetActive(on && sleepMode);
        if (on) speech.End();
        else HideTopBar(false);
        RefreshGuildLevel();
        RefreshVipLevel();
        RefreshClover();
    }

    public override bool TakePress(bool isOnWidget)
    {
        // The answer is the base's own, so a press that wakes the hall is not used up by the
        // waking.
        bool isTaken = base.TakePress(isOnWidget);
        WakeSleepMode();
        return isTaken;
    }

    public override void HoldPress() => WakeSleepMode();

    public void WakeSleepMode()
    {
        timeCount = 0;
        if (!sleepMode) return;
        // Cleared before UnuseUIOff reads it. If a screen is open by now, the controls stay hidden
        // and only the sleeping look goes.
        sleepMode = false;
        UnuseUIOff(UI_Control.Instance.GetOpenUICount() > 0);
    }

    public override void RefreshGuildLevel()
    {
        base.RefreshGuildLevel();
        shortCut_main_c2.Part<Label>("player/num_LV").Say("level_short", guildLv);
        shortCut_main_c2.Part<Label>("player/txt_name").Say(PlayerName);
        hub.Part<Label>("txt_nickName").Say(PlayerName);

        // A null or empty nickname gives way to the localized text for the nameless.
        static string PlayerName() => UserManager.Instance.NickName is { Length: > 0 } chosen ? chosen : Localization.Get("hub_nameless");
    }

    public void SetNight() => serverTime.Part<Sprite>("icon_day").Name = "icon_night2";

    public void SetNameCard(KnightPlayer player)
    {
        var card = MakeNameCard(hub.Part("set_nameCard"));
        card.Part<Label>("plate/text").Say(player.GetCharName);
        // The card follows the member's body, raised by overHead, so it needs no update here when
        // the member walks.
        card.Add(new Follower { Target = player.body, Shift = overHead });
    }

    /// <summary>Here the offers always begin with their first page.</summary>
    public override void UIOn_Shop(int tab) => OpenShop(tab, 0);
    public void UIOn_ClanTreasure() => Open(eGUISetID.ClanTreasure);
    public void UIOn_FlagClan() => Open(eGUISetID.FlagClan);
    public void UIOn_Guide_ClanWar() => Open(eGUISetID.Popup_Guide_ClanWar);

    protected override void PassSecond()
    {
        base.PassSecond();
        RefreshServerTime();
        // UnuseUIOff sets the count back to 0. It goes on counting in sleep and merely enters the
        // same state again. Time with a screen open is not counted, but neither does it clear what
        // was counted.
        if (timeCount >= SleepAfter)
        {
            sleepMode = true;
            UnuseUIOff(true);
        }
        else if (UI_Control.Instance.GetOpenUICount() == 0) timeCount++;
    }

    private void SetBuildIcon(int buildIndex)
    {
        var (point, sprite) = places[buildIndex];
        var spot = strip.actionPoint.Part(point);
        var face = signs.NewSign(point);
        SignBoard.Bubble(face, sprite);
        // The follower sits on the sign, the parent of the face. It gets a fixed point above the
        // spot, high enough to leave room for a name card.
        face.Parent!.GetComponent<Follower>()!.Point = spot.Position + overCard;
        // The parameter is captured here, not the loop variable of Start, so each button keeps its
        // own index.
        face.GetComponent<Button>()!.OnClick(() => ButtonCallBack_ActionButton(buildIndex));
        signs.AddShortcut(buildIndex, sprite, spot.Position.X);
    }

    private void ButtonCallBack_ActionButton(int spot)
    {
        // Reads as (Waiter or Bird) and Take: the handout is tried at those two spots only, and
        // the shortcuts are put in order again only if it was taken.
        if (spot is Waiter or Bird && ClanHandouts.Take()) signs.RefreshBuildShortCut();
        else if (spot == Hall) Open(eGUISetID.ClanRaid);
        else if (spot == Treasure) UIOn_ClanTreasure();
    }

    private void RefreshServerTime()
    {
        var now = UserManager.GetServerTime();
        // Two digits on a 24-hour clock: five past seven in the evening gives "19" and "05".
        serverTime.Part<Label>("hours").Text = $"{now:HH}";
        serverTime.Part<Label>("minutes").Text = $"{now:mm}";
    }

    private IEnumerator TwinkleColon()
    {
        var colon = serverTime.Part("colon");
        // Has no end of its own; it runs for as long as the routine that Start began.
        while (true)
        {
            colon.SetActive(true);
            yield return Wait.Seconds(ColonShown);
            colon.SetActive(false);
            yield return Wait.Seconds(ColonHidden);
        }
    }

    private void RefreshVipLevel()
    {
        int level = GuildManager.Instance.GetVIPLevel();
        // At level 0 the badge is hidden, though its text is still set.
        shortCut_main_c2.Part("player/bt_vip").SetActive(level > 0).Part<Label>("text").Say("hub_vip", level);
    }

    private void RefreshClover() =>
        shortCut_main_c2.Part<Label>("set_clover/text").Say(() => GuildManager.Instance.GetClover().Grouped());
}
