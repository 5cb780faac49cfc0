/*
 * Runs the relay screen, whose progress lives in Relay and not here. ShowUI copies that progress
 * into curIndex and getPresentReady and redraws everything; Update watches for changes and keeps
 * the clock. A present is taken by GetItem, which plays an Interlude and then calls Take. Buying
 * goes through PurchaseMng, and ShowDelivery answers when NetUser reports the package delivered.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Services;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>A week's run past many presents: each one waits longer than the last, and a video hands it over.</summary>
public sealed partial class UI_Present3 : Component
{
    private const int MilestoneEvery = 5;

    private readonly List<SceneObject> tiles = [];
    private SceneObject set_present = null!, set_wait = null!, set_completed = null!, bt_buyNow = null!, ef_next = null!;
    private Label txt_time = null!, txt_info = null!;
    private Burst sparks = null!;
    private bool getPresentReady;
    /// <summary>
    /// -1 matches no real time left, so the next Update is sure to write the clock.
    /// </summary>
    private long secondShown = -1;
    private int curIndex;

    /// <summary>
    /// Null when the table has no such row; then no price is drawn, the buy button stays hidden and
    /// DirectBuy does nothing.
    /// </summary>
    private static AssetBillingItem? Package => AssetManager.Instance.BillingItem.Find(row => row._innateNumber == Relay.PackageNumber);

    public void OnStartUI()
    {
        txt_info.Text = Localization.Get("relay reward guide");
        DrawPrice();
        ShowUI();
    }

    public void GetItem()
    {
        if (Relay.IsDue) Interlude.Show(Take);
    }

    public void DirectBuy()
    {
        if (Relay.Next is not null && Package is { } package) PurchaseMng.inst.buy(package._ProductID);
    }

    protected override void Wake()
    {
        for (int i = 0; i < Relay.Steps.Count; i++)
        {
            var tile = Object.Part($"window/items/{i}");
            tile.GetComponent<Button>()!.OnClick(ShowInfo);
            tiles.Add(tile);
        }
        set_present = Object.Part("window/set_present");
        set_wait = Object.Part("window/set_wait");
        set_completed = Object.Part("window/set_completed");
        bt_buyNow = Object.Part("window/bt_buyNow");
        ef_next = Object.Part("window/items/ef_next");
        txt_time = set_wait.Part<Label>("txt_time");
        txt_info = Object.Part<Label>("window/infobox/txt_title");
        sparks = Object.Part<Burst>("window/burst");
        set_present.Part<Button>("bt_take").OnClick(GetItem);
        bt_buyNow.GetComponent<Button>()!.OnClick(DirectBuy);
        // The event would keep calling a destroyed screen, so Destroyed has to take this handler
        // off again.
        NetUser.Delivered += ShowDelivery;
    }

    protected override void Destroyed() => NetUser.Delivered -= ShowDelivery;

    protected override void Update()
    {
        // Progress can change outside this screen's own buttons; this catches it on the next
        // frame.
        if (curIndex != Relay.Taken) ShowUI();
        // Rounds milliseconds up, so 1500 shows as 2 and 1 still as 1. The clock reaches 0 only
        // when no time is left, which is when the take button is due.
        long second = (Relay.TimeLeft + 999) / 1000;
        if (getPresentReady || second == secondShown || Relay.Next is null) return;
        secondShown = second;
        txt_time.Text = TaStdUtil.TimeFormatedPastStringSmall(second);
        if (second == 0) ShowUI();
    }

    /// <summary>The screen may have closed while the video ran.</summary>
    private void Take()
    {
        // Relay has the last word: when it hands out nothing, neither popup nor redraw follows.
        if (Relay.Take() is not { } toast) return;
        ItemPopupManager.Instance.NewItemPopup(toast);
        // The popup comes before this check, so the player sees the reward even if the screen is
        // gone; what follows needs its tiles.
        if (!this.IsAlive()) return;
        // Relay.Taken already counts this present, so its tile is one before: after the first,
        // tile 0.
        sparks.Play(tiles[Relay.Taken - 1]);
        ShowUI();
    }

    /// <summary>The package has sent all that was left by post.</summary>
    private void ShowDelivery(AssetBillingItem product)
    {
        if (product._innateNumber != Relay.PackageNumber || !IsShown) return;
        var toast = new ItemPopupData();
        // curIndex is the progress at the last ShowUI, so the popup lists the steps open at that
        // time. ShowUI overwrites it and must come after the loop.
        foreach (var step in Relay.Steps.Skip(curIndex)) toast.AddItem(step._rewardType, step._rewardCode, $"{step._rewardValue}");
        ItemPopupManager.Instance.NewItemPopup(toast);
        ShowUI();
    }

    private void ShowInfo(Button tile)
    {
        var step = Relay.Steps[(int)tile.Index];
        txt_info.Text = RewardManager.GetRewardString(step._rewardType, step._rewardCode, step._rewardValue);
    }

    private void ShowUI()
    {
        curIndex = Relay.Taken;
        bool isOver = Relay.Next is null;
        getPresentReady = Relay.IsDue;
        secondShown = -1;
        set_completed.SetActive(isOver);
        set_present.SetActive(getPresentReady);
        set_wait.SetActive(!isOver && !getPresentReady);
        bt_buyNow.SetActive(!isOver && Package is not null);
        Object.Part<Label>("window/txt_resetTime").Text = Localization.Get("timeToEnd", TaStdUtil.TimeFormatedPastString(Relay.SecondsToRestart));
        for (int i = 0; i < tiles.Count; i++) DrawTile(tiles[i], i, curIndex);
        ef_next.SetActive(!isOver);
        // With no step left, curIndex may point past the last tile, so the frame moves only while
        // the run is on.
        if (!isOver) ef_next.LocalPosition = tiles[curIndex].LocalPosition;
        World.FindTag<UI_House>("ui")?.RelayEventCheck();
    }

    private static void DrawTile(SceneObject tile, int i, int current)
    {
        var step = Relay.Steps[i];
        tile.Part<RewardTile>("reward").Show(step._rewardType, step._rewardCode, step._rewardValue);
        tile.Part("taken").SetActive(i < current);
        // The first match wins: taken, then next, then milestone. Milestones are the tiles with
        // index 4, 9, 14 and so on, since 4 % 5 is 4.
        tile.Part<Sprite>("bg").Colour = i < current ? taken : i == current ? next : i % MilestoneEvery == MilestoneEvery - 1 ? milestone : Colour.White;
    }

    private void DrawPrice()
    {
        if (Package is { } package) bt_buyNow.Part<Label>("txt_price2").Text = ShopText.Price(package);
    }
}
