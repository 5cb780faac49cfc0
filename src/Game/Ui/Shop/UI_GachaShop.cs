/*
 * Holds the capsule shop together from opening to closing: it puts up the machine, films it, fills
 * the shelf and keeps the countdown to the free capsule. Wake finds the layers and ties the
 * buttons, OnStartUI brings the machine out and ends in ShowGoodsUI_On, and Update feeds the rope
 * while the shelf is hidden. ShowGoodsUI_On is the one way back to the shelf, after a failed draw,
 * a closed list of prizes or the back key, and it clears any pull on the way. OnCloseUI undoes
 * what OnStartUI switched on.
 */
using Drumroad.Game.App;
using Drumroad.Game.House.Strip;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Shop.Machine;

namespace Drumroad.Game.Ui.Shop;

/// <summary>The machine of surprises: choose a capsule, pull the monkey's rope, and watch what comes out.</summary>
public sealed partial class UI_GachaShop : Component, IBackKey, IShowroom
{
    private const int AboveTheMachine = 20;
    private static readonly Vector3 place = new(0, 60, 0), pullView = new(0, 69.1f, 27.5f);
    private static readonly CameraShot goodsShot = new(new(0, 68.3f, 34), Tilt: 8, View: 40, Far: 90) { ShowsSky = true };

    private SceneObject contents = null!, set_pull = null!, set_show = null!, bt_free = null!;
    private StripHub? hub;
    private MachineStage? stage;
    /// <summary>
    /// The second last drawn by Update; -1 matches no countdown of zero or more and so forces a
    /// redraw.
    /// </summary>
    private long secondShown = -1;

    /// <summary>The machine fills the window, and its rope is pulled from anywhere.</summary>
    public bool IsUnderPointer => true;

    /// <summary>
    /// Looked up at each use, and null when there is no player or camera, so callers have to allow
    /// for that.
    /// </summary>
    private SceneObject? Showroom => World.FindTag<StripControl>("Player")?.cam_extra;
    private static Sound_manager? Sound => World.Current.FindTag<Sound_manager>("sound");

    /// <summary>Once the town's models are made, so that the machine does not hold up the frame in which it is first seen.</summary>
    public static IEnumerator RehearseMachine()
    {
        if (!Window.IsRunning) yield break;
        while (MeshCache.IsBusy) yield return null;
        var machine = Templates.Create(MachineStage.Path)!;
        Capture.Rehearse(machine);
        // Made only for the rehearsal; OnStartUI creates the machine that is really used.
        machine.SetActive(false).Destroy();
    }

    public void OnStartUI()
    {
        // Created at the first opening and kept for later ones. Closing merely hides it; Destroyed
        // removes it.
        stage ??= Templates.Create(MachineStage.Path)!.GetComponent<MachineStage>()!;
        stage.Object.LocalPosition = place;
        stage.Object.SetActive(true);
        Film(true);
        DrawMarks();
        ShowGoodsUI_On();
    }

    public void OnCloseUI()
    {
        // Comes first, while the machine is still out, because it may have to finish a running
        // show and list the prizes.
        ForgetPull();
        RewardManager.Instance.item_gacha.Clear();
        stage?.Object.SetActive(false);
        Film(false);
        hub?.ShowCloseButton(false);
        (hub as UI_House)?.CheckShopIcon_Ads();
    }

    /// <summary>First the popups, then the pull, then the screen.</summary>
    public void Back()
    {
        var screens = UI_Control.Instance;
        // CloseUI tells whether it closed something, so one press closes one popup and leaves the
        // shop alone.
        if (screens.CloseUI(eGUISetID.GachaRewardInfo) || screens.CloseUI(eGUISetID.GachaRate)) return;
        if (contents.ActiveSelf) screens.CloseUI(eGUISetID.GachaShop);
        else if (current is not null) Skip();
        else ShowGoodsUI_On();
    }

    public void ShowGoodsUI_On()
    {
        ForgetPull();
        // A set action means that a list of prizes from this shop may still be open. It is
        // removed, and the action cleared so that it cannot act on a later popup.
        if (ItemPopupManager.Instance.CloseButtonAction is not null) ItemPopupManager.Instance.DeleteAllItemPopup();
        ItemPopupManager.Instance.CloseButtonAction = null;
        contents.SetActive(true);
        set_pull.SetActive(false);
        set_show.SetActive(false);
        Showroom?.MoveTo(goodsShot.Place, .4f, Engine.Animation.Ease.InOut);
        hub?.ShowCloseButton(true);
        for (int i = 0; i < Surprises.Goods.Count; i++)
            if (contents.Find($"items/{i}") is { } button) DrawPrice(button, Surprises.Goods[i]);
        contents.Part<Label>("set_clover/balance/num").Text = GuildManager.Instance.GetClover().Grouped();
        int points = GuildManager.Instance.GetGachaPoint();
        var bonus = contents.Part("left/set_repeat");
        bonus.Part<ProgressBar>("gauge_repeat").Value = (float)points / BALANCE.EquipGachaRewardPoint;
        // The text stops at the number needed, so surplus points are not shown.
        bonus.Part<Label>("gauge_repeat/text").Text = $"{Math.Min(points, BALANCE.EquipGachaRewardPoint)}/{BALANCE.EquipGachaRewardPoint}";
        secondShown = -1;
    }

    /// <summary>Takes the bonus, or tells what it would be.</summary>
    public void GetRepeatBonus()
    {
        // False means that there was nothing to take, and the popup explains the bonus instead.
        if (!Surprises.TakeBonus())
        {
            UI_Control.Instance.StartUI(eGUISetID.GachaRewardInfo);
            return;
        }
        Dialogs.SimpleError("Sent Reward Msg");
        ShowGoodsUI_On();
    }

    public void OnStartGachaRewardInfo()
    {
        var info = UI_Control.Instance.GetUIObj(eGUISetID.GachaRewardInfo)!;
        info.Part("window/txt_Event").SetActive(ServerAsset.Instance.GetInt("GachaMileageEventOn", 0) > 0);
        info.Part<Button>("window/bt_reward").OnClick(UIOff_GachaRewardInfo);
    }

    public void UIOff_GachaRewardInfo() => UI_Control.Instance.CloseUI(eGUISetID.GachaRewardInfo);

    protected override void Wake()
    {
        hub = World.FindTag<StripHub>("ui");
        contents = Object.Part("contents");
        set_pull = Object.Part("set_pull");
        set_show = Object.Part("set_show");
        bt_free = contents.Part("left/bt_free");
        for (int i = 0; i < Surprises.Goods.Count; i++)
        {
            if (contents.Find($"items/{i}") is not { } button) continue;
            // SelectItem reads Index as the place in Surprises.Goods, so it must be the loop's
            // number and not the count of buttons found.
            button.GetComponent<Button>()!.Index = i;
            button.GetComponent<Button>()!.OnClick(SelectItem);
        }
        bt_free.GetComponent<Button>()!.OnClick(WatchForOne);
        contents.Part<Button>("left/set_repeat").OnClick(GetRepeatBonus);
        contents.Part<Button>("left/bt_rate").OnClick(() => UI_Control.Instance.StartUI(eGUISetID.GachaRate));
        contents.Part<Button>("set_clover/bt_info").OnClick(() => Dialogs.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("info_clover")));
        set_show.Part<Button>("skip").OnClick(Skip);
        Way("bt_event", () => hub?.UIOn_Shop_Event());
        Way("bt_gem", () => hub?.UIOn_Shop_Cash());
        Way("bt_gold", () => hub?.UIOn_Shop_Gold());
        Way("bt_levelup", () => UI_Control.Instance.StartUI<UI_Shop_LevelUp>(eGUISetID.Shop_LevelUp, shop => shop.GachaOpenReady()));
    }

    protected override void Destroyed() => stage?.Object.Destroy();

    protected override void Update()
    {
        if (!contents.ActiveSelf) Drag();
        // Milliseconds are rounded up: 1 gives 1 and 1000 gives 1, so zero appears only when the
        // wait is over. The button is redrawn only when the second changes.
        long second = (Surprises.TimeToFree + 999) / 1000;
        if (second == secondShown) return;
        secondShown = second;
        bt_free.Part("icon_watch").SetActive(second == 0);
        bt_free.GetComponent<Sprite>()!.IsGrey = second > 0;
        bt_free.Part<Label>("text").Text = second == 0 ? Localization.Get("cost_ads") : TaStdUtil.TimeFormatedPastString(second);
    }

    private void Way(string button, Action open) => contents.Part<Button>($"set_shortcut/{button}").OnClick(open);

    private static void DrawPrice(SceneObject button, AssetShopData goods)
    {
        var (_, price) = Surprises.PriceOf(goods);
        int sale = Surprises.SaleOf(goods);
        button.Part<Label>("num_cost").Text = price.Grouped();
        button.Part("icon_event").SetActive(sale != 0);
        // The sale as a share of the gem price: 50 off 200 reads as 25 percent.
        if (sale != 0) button.Part<Label>("icon_event/text").Text = MathF.Round(100f * sale / goods._buyGem).Percent();
    }

    private void DrawMarks()
    {
        // Values 1 and 2 light the mark on the gems, 3 the one on the levels. A cash bonus lights
        // the gems as well, and the other two entries stay dark.
        int sale = ServerAsset.Instance.GetInt("BillingItemEventOn", 0);
        bool isBonus = ServerAsset.Instance.GetInt("BillingBonusCash", 0) != 0;
        foreach (var way in contents.Part("set_shortcut").Children)
            way.Part("icon_event").SetActive(way.Name == "bt_gem" ? isBonus || sale is 1 or 2 : way.Name == "bt_levelup" && sale == 3);
        contents.Part("left/set_repeat/txt_Event").SetActive(ServerAsset.Instance.GetInt("GachaMileageEventOn", 0) > 0);
    }

    /// <summary>
    /// Called in pairs, on at opening and off at closing; the interface camera's layer, the main
    /// camera and the extra camera have to change together.
    /// </summary>
    private void Film(bool on)
    {
        UiRoot.SetUIcamLayer(on ? AboveTheMachine : 0);
        World.FindTag<StripCamera>("MainCamera")?.DownCam(on);
        goodsShot.Film(Showroom, on);
    }
}
