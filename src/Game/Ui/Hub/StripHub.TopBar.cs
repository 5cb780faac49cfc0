/*
 * Shows gold, cash, coins, bread and the guild level on the top bar, and sends icons flying when
 * an amount grows. Amounts are read from GuildManager at each refresh, and the number a counter
 * shows already is what a gain is measured against. FindCounters has to run before the rest, since
 * it fills the fields that the refreshes and emitters use, and ties the plus buttons to the shop
 * tabs and the bread refill.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The bar on top: money, bread, and the player's level.</summary>
public abstract partial class StripHub
{
    /// <summary>
    /// Caps the icons in one burst, not the amount: a gain of 250 sends 10 icons, a gain of 3 sends
    /// 3.
    /// </summary>
    protected const int MostIcons = 10;

    protected SceneObject topBar = null!;
    private Emitter_mesh goldEmitter = null!;
    private Counter txt_gold = null!, txt_cash = null!, txt_coin = null!;
    private Label txt_bread = null!, txt_breadTime = null!, txt_level = null!;
    private Sprite gauge_level = null!;

    public void RefreshGoldUI(bool _animation) => Refresh(txt_gold, GuildManager.Instance.GetGold(), _animation, EmitOn_Gold);
    public void RefreshCashUI(bool _animation) => Refresh(txt_cash, GuildManager.Instance.GetCash(), _animation, EmitOn_Cash);
    public void RefreshCoinUI(bool _animation) => Refresh(txt_coin, GuildManager.Instance.GetCoin(), _animation, EmitOn_Coin);

    public void EmitOn_Gold(int _amount) => Emitter.EmitOn_Gold(Math.Min(_amount, MostIcons));
    public void EmitOn_Cash(int _amount) => Emitter.EmitOn_Cash(Math.Min(_amount, MostIcons));
    public void EmitOn_Coin(int _amount) => Emitter.EmitOn_Coin(Math.Min(_amount, MostIcons));
    /// <summary>
    /// Bread has no Counter to work out a gain, so the caller gives the amount. The number is then
    /// read anew from GuildManager and not added up here.
    /// </summary>
    public void EmitOn_Bread(int _amount)
    {
        Emitter.EmitOn("icon_bread", Math.Min(_amount, MostIcons), topBar.Find("gauge_bread/icon"));
        Refresh_HeartUI();
    }

    public virtual void RefreshGuildLevel()
    {
        guildLv = GuildManager.Instance.GetLevel();
        txt_level.Text = guildLv.ToString();
        gauge_level.Amount = GuildManager.Instance.GetExpGaugeValue();
    }

    public virtual void Refresh_HeartUI()
    {
        var guild = GuildManager.Instance;
        txt_bread.Text = guild.GetHeartCount(defHeart.Stage).ToString();
        // Takes a function, not a finished string, because the remaining time changes while the
        // label stands.
        txt_breadTime.Say(() => guild.GetHeartRemainTimeString(defHeart.Stage));
    }

    public void RefillBread() => StageManager.Instance.RefillBread();

    /// <summary>Lets the bread that was eaten drop out of its box.</summary>
    public void ShowBreadUse(int amount) => Templates.Create("UI/ef_bread", Object)!.Child(0)!.GetComponent<Label>()!.Text = (-amount).ToString();

    public void HideTopBar(bool on) => topBar.SetActive(!on);

    /// <summary>Icons start where the news of the gain stands.</summary>
    protected Emitter_mesh Emitter
    {
        // Each read also moves the emitter to the height of the last item popup, so go through
        // this property and not the field when icons are to start there.
        get
        {
            goldEmitter.Object.LocalPosition = new(0, ItemPopupManager.Instance.LastPosY, 0);
            return goldEmitter;
        }
    }

    /// <summary>
    /// Takes a defMoneyType value and refreshes that one counter with animation. A kind not listed
    /// here changes nothing.
    /// </summary>
    private void FollowPurse(int money)
    {
        switch (money)
        {
            case defMoneyType.Gold: RefreshGoldUI(true); break;
            case defMoneyType.Cash: RefreshCashUI(true); break;
            case defMoneyType.Coin: RefreshCoinUI(true); break;
        }
    }

    private static void Refresh(Counter counter, int value, bool isGain, Action<int> emit)
    {
        // Must be read before Show hands the counter its new value. From 100 to 125 the gain is 25
        // and emit gets 25; from 125 to 100 it is -25 and nothing flies. With isGain false even a
        // rise is shown without icons.
        int gain = value - counter.Value;
        counter.Show(value, isGain);
        if (isGain && gain > 0) emit(gain);
    }

    private void FindCounters()
    {
        // Found through the hub first, because the next step moves it out from under the hub,
        // where this path would no longer lead to it.
        goldEmitter = hub.Part<Emitter_mesh>("goldEmitter");
        // What flies passes before the screens, not behind them.
        goldEmitter.Object.SetParent(Object.Parent);
        topBar = hub.Part("topBar");
        txt_gold = topBar.Part<Counter>("box_gold/num_gold");
        txt_cash = topBar.Part<Counter>("box_cash/num_cash");
        txt_coin = topBar.Part<Counter>("box_coin/num_coin");
        (goldEmitter.Gold, goldEmitter.Cash, goldEmitter.Coin) = (txt_gold.Object, txt_cash.Object, txt_coin.Object);
        txt_bread = topBar.Part<Label>("gauge_bread/num_amount");
        txt_breadTime = topBar.Part<Label>("gauge_bread/txt_time");
        txt_level = topBar.Part<Label>("shortcut_main_l/set_level/num_amount");
        gauge_level = topBar.Part<Sprite>("shortcut_main_l/set_level/gauge");
        Press(topBar, "shortcut_main_l/set_level", UIOn_Guild);
        Press(topBar, "box_gold/bt_plus", UIOn_Shop_Gold);
        Press(topBar, "box_cash/bt_plus", UIOn_Shop_Cash);
        Press(topBar, "box_coin/bt_plus", UIOn_Shop_Coin);
        Press(topBar, "gauge_bread/bt_plus", RefillBread);
    }
}
