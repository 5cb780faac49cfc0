/*
 * Sets up the result screen after a run and keeps its purse, bread and panels current. Start reads
 * the run's result, fills the labels with the amounts from before the run, chooses the panel and
 * then starts the success or failure routine, which counts up from those amounts. Update drives
 * the knights and the gift box in every frame and the bread display once a second. While the
 * component is enabled, purse signals lead through the refresh methods into Count, which animates
 * the difference to what was last shown.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Result;

/// <summary>Shows how a run ended and what it brought, and leads on.</summary>
public sealed partial class UI_Reward : Component, IMainScreen
{
    private const int ToastHeight = 200, DefenceGiftHeight = 420;

    private RunResult result = null!;
    private Sound_manager? sound;
    /// <summary>
    /// What the labels were last told to show, not what the player owns. Count and the stage
    /// routines measure their steps from these, so whoever changes a label must change its field
    /// too.
    /// </summary>
    private int gold, cash, coin, guildLv;
    /// <summary>
    /// No clock second is -1, so the first Update always fills the bread labels.
    /// </summary>
    private int lastSecond = -1;

    /// <summary>Leaves when the buttons are there; before, it opens what waits to be opened.</summary>
    public void Back()
    {
        // OpenGiftBox returns at once when no box waits, so the back key has no effect while the
        // scene is still running.
        if (showBtns) ToHouse();
        else OpenGiftBox();
    }

    public void ToHouse()
    {
        StageManager.Instance.SetDirectClearMode(false);
        GameManager.Instance.MoveScene("House");
    }

    /// <summary>
    /// The field goes by reference, so Count can compare with the old amount and store the new one;
    /// the emitter method is used only for a gain.
    /// </summary>
    public void RefreshGoldUI(bool animation) => Count(txt_gold, ref gold, GuildManager.Instance.GetGold(), animation, goldEmitter.EmitOn_Gold);
    public void RefreshCashUI(bool animation) => Count(txt_cash, ref cash, GuildManager.Instance.GetCash(), animation, goldEmitter.EmitOn_Cash);
    public void RefreshCoinUI(bool animation) => Count(txt_coin, ref coin, GuildManager.Instance.GetCoin(), animation, goldEmitter.EmitOn_Coin);

    protected override void Wake() => sound = World.FindTag<Sound_manager>("sound");

    protected override void Enabled() => Signals.PurseChanged += FollowPurse;
    protected override void Disabled() => Signals.PurseChanged -= FollowPurse;

    protected override void Start()
    {
        result = StageManager.Instance.Result!;
        // From here on the labels must hold the amounts before the run. Filling them from
        // GuildManager would show the gain at once, and the counting would have nothing left to
        // do.
        if (result.IsWon) LoginMng.Instance.CheckAchivement();
        (gold, cash, coin) = result.Before;
        (txt_gold.Text, txt_cash.Text, txt_coin.Text) = (gold.Grouped(), cash.Grouped(), coin.Grouped());
        guildLv = StageManager.Instance.GetPlayData().startGuildLevel;
        txt_guildLv.Text = guildLv.Grouped();
        gauge_guildExp.Value = result.ExpBefore;
        // Count reads this height to place its emitter, so it needs a value before the first gain
        // is shown.
        ItemPopupManager.Instance.LastPosY = ToastHeight;
        ShowPanel();
        LoadCha();
        // Their pictures are there when the gift opens.
        foreach (var gift in result.Gift?.m_ltRewardItem ?? []) SpriteBook.Find(RewardManager.GetIconName_Big(gift.m_Type, gift.m_Code));
        World.FindComponent<GetVolmue>()?.BeginWith(Sounds.Find(result.IsSuccess ? "BGM/bgm_success" : "BGM/bgm_fail"));
        // Comes after the labels, fields and panel are set, because the routines count on from
        // them.
        StartRoutine(result.IsSuccess ? StageSuccess() : StageFail());
        GameManager.Instance.LoadSceneFinish();
    }

    protected override void Update()
    {
        LookAround();
        Fidget();
        WatchGiftBox();
        int second = GameClockSecond;
        // Everything below is needed only when the second changes; the calls above must run in
        // every frame.
        if (second == lastSecond) return;
        lastSecond = second;
        GuildManager.Instance.UpdateHeartData();
        txt_bread.Text = GuildManager.Instance.GetHeartCount(defHeart.Stage).Grouped();
        txt_breadTime.Text = GuildManager.Instance.GetHeartRemainTimeString(defHeart.Stage);
    }

    /// <summary>
    /// The second within the minute: 125000 gives 125, then 5. Update only asks whether it has
    /// changed.
    /// </summary>
    private static int GameClockSecond => (int)(GameClock.Current.Now / 1000 % 60);

    private void FollowPurse(int money)
    {
        switch (money)
        {
            case defMoneyType.Gold: RefreshGoldUI(true); break;
            case defMoneyType.Cash: RefreshCashUI(true); break;
            case defMoneyType.Coin: RefreshCoinUI(true); break;
        }
    }

    private void ShowPanel()
    {
        int panel = result.Mode switch { GAMEMODE.PVP => 1, GAMEMODE.DEFENSE => 2, GAMEMODE.RAID_CLAN => 3, _ => 0 };
        for (int i = 0; i < set_ui.Length; i++) set_ui[i].SetActive(i == panel);
        // The loop leaves one panel on. Panel 0 is switched on again as a base for all but
        // defence, so a PVP run shows 0 and 1.
        if (panel != 2) set_ui[0].SetActive(true);
        set_ui[1].Part<Sprite>("icon_league").Name = $"icon_badge2_{Math.Max(1, GuildManager.Instance.GetPvpMatchPoint())}";
        // Overrides the loop for a clan raid: a lost one keeps panel 0 alone.
        set_ui[3].SetActive(panel == 3 && result.IsWon);
        set_ui[3].Part<Label>("X2").Text = "×" + ServerAsset.Instance.Get("RaidClearBonusFactor", 2);
        stars.SetActive(result is { Mode: GAMEMODE.EXPLORE, IsWon: true });
    }

    /// <summary>
    /// Stores the new amount at once, before the label has finished counting, so that a further
    /// call starts from there and does not count the same gain twice. From 500 to 503 it emits 3
    /// pieces, from 500 to 900 the upper limit of 10. A loss is counted down without any pieces,
    /// and without animation the label is just set.
    /// </summary>
    private void Count(Label label, ref int shown, int value, bool animation, Action<int> emit)
    {
        int before = shown;
        shown = value;
        if (animation && value != before) StartRoutine(Counting.PointAnimation(label, 0, 1, before, value));
        else label.Text = value.Grouped();
        if (!animation || value <= before) return;
        goldEmitter.Object.LocalPosition = new(0, ItemPopupManager.Instance.LastPosY, 0);
        emit(Math.Min(value - before, 10));
    }
}
