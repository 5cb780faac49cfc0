using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Services;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>A week's run past many presents: each one waits longer than the last, and a video hands it over.</summary>
public sealed partial class UI_Present3 : Component
{
    private const int RelayPackage = 3000001, Monday = 1;
    private const int MilestoneEvery = 5;
    private const long Minute = 60_000;

    private readonly List<SceneObject> tiles = [];
    private SceneObject set_present = null!, set_wait = null!, set_completed = null!, bt_buyNow = null!, ef_next = null!;
    private Label txt_time = null!, txt_info = null!;
    private Burst sparks = null!;
    private bool getPresentReady;
    private long secondShown = -1;
    private int curIndex;

    private static GuildManager Guild => GuildManager.Instance;
    private static IReadOnlyList<AssetRelayReward> Steps => AssetManager.Instance.RelayItem.GetList();
    private static AssetRelayReward? Current => AssetManager.Instance.RelayItem[Guild.GetRelayIndex()];
    private static AssetBillingItem? Package => AssetManager.Instance.BillingItem.Find(row => row._innateNumber == RelayPackage);

    /// <summary>Milliseconds until the next present can be taken. A clock that was set back never lengthens the wait.</summary>
    private static long TimeLeft => Current is { } step ? Math.Clamp(Guild.GetRelayRecvTick() + step._time * Minute - UserManager.GetServerTimeTick(), 0, step._time * Minute) : 0;

    public void OnStartUI()
    {
        BeginWeek();
        txt_info.Text = Localization.Get("relay reward guide");
        DrawPrice();
        ShowUI();
    }

    /// <summary>Every Monday the run begins at its first present.</summary>
    public static void BeginWeek()
    {
        if (MondayOf(NetTimeUtil.TimeFromTimestamp(Guild.GetRelayRecvTick())) >= MondayOf(UserManager.GetServerTime())) return;
        Guild.SetRelayIndex(0);
        Guild.SetRelayRecvTick(UserManager.GetServerTimeTick());
    }

    public void GetItem()
    {
        if (Current is not { } step || TimeLeft > 0) return;
        Interlude.Show(() => Take(step));
    }

    public void DirectBuy()
    {
        if (Current is not null && Package is { } package) PurchaseMng.inst.buy(package._ProductID);
    }

    protected override void Wake()
    {
        for (int i = 0; i < Steps.Count; i++)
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
        NetUser.Delivered += ShowDelivery;
    }

    protected override void Destroyed() => NetUser.Delivered -= ShowDelivery;

    protected override void Update()
    {
        long second = (TimeLeft + 999) / 1000;
        if (getPresentReady || second == secondShown || Current is null) return;
        secondShown = second;
        txt_time.Text = TaStdUtil.TimeFormatedPastStringSmall(second);
        if (second == 0) ShowUI();
    }

    private static DateTime MondayOf(DateTime date) => date.Date.AddDays(-(((int)date.DayOfWeek + 6) % 7));

    /// <summary>The screen may have closed while the video ran, and a step pays once.</summary>
    private void Take(AssetRelayReward step)
    {
        if (Current != step) return;
        var packet = new CUserRewardPacket(defRewardPacket.RelayReward, showUI: false);
        packet.AddReward(step._rewardType, step._rewardCode, step._rewardValue);
        RewardManager.Instance.Create(packet, () =>
        {
            Guild.SetRelayRecvTick(UserManager.GetServerTimeTick());
            Guild.AddRelayIndex();
            ItemPopupManager.Instance.NewItemPopup(RewardManager.ToastOf(packet.reqType, packet.rewardList));
            if (!this.IsAlive()) return;
            sparks.Play(tiles[Guild.GetRelayIndex() - 1]);
            ShowUI();
        });
    }

    /// <summary>The package has sent all that was left by post.</summary>
    private void ShowDelivery(AssetBillingItem product)
    {
        if (product._innateNumber != RelayPackage || !IsShown) return;
        var toast = new ItemPopupData();
        foreach (var step in Steps.Skip(curIndex)) toast.AddItem(step._rewardType, step._rewardCode, $"{step._rewardValue}");
        ItemPopupManager.Instance.NewItemPopup(toast);
        ShowUI();
    }

    private void ShowInfo(Button tile)
    {
        var step = Steps[(int)tile.Index];
        txt_info.Text = RewardManager.GetRewardString(step._rewardType, step._rewardCode, step._rewardValue);
    }

    private void ShowUI()
    {
        curIndex = Guild.GetRelayIndex();
        bool isOver = Current is null;
        getPresentReady = !isOver && TimeLeft == 0;
        secondShown = -1;
        set_completed.SetActive(isOver);
        set_present.SetActive(getPresentReady);
        set_wait.SetActive(!isOver && !getPresentReady);
        bt_buyNow.SetActive(!isOver && Package is not null);
        Object.Part<Label>("window/txt_resetTime").Text = Localization.Get("timeToEnd", TaStdUtil.TimeFormatedPastString(NetUser.Next(Monday)));
        for (int i = 0; i < tiles.Count; i++) DrawTile(tiles[i], i, curIndex);
        ef_next.SetActive(!isOver);
        if (!isOver) ef_next.LocalPosition = tiles[curIndex].LocalPosition;
        World.FindTag<UI_House>("ui")?.RelayEventCheck();
    }

    private static void DrawTile(SceneObject tile, int i, int current)
    {
        var step = Steps[i];
        tile.Part<RewardTile>("reward").Show(step._rewardType, step._rewardCode, step._rewardValue);
        tile.Part("taken").SetActive(i < current);
        tile.Part<Sprite>("bg").Colour = i < current ? taken : i == current ? next : i % MilestoneEvery == MilestoneEvery - 1 ? milestone : Colour.White;
    }

    private void DrawPrice()
    {
        if (Package is { } package) bt_buyNow.Part<Label>("txt_price2").Text = ShopText.Price(package);
    }
}
