/*
 * Shows the player's money, bread and level, and sends icons flying into a counter when something
 * is gained. Build lays out the nodes, and the constructor finds them by path, so it must run
 * later and the names must match. Listen fills the money counters and subscribes to the signals;
 * StopListening has to undo that. A money signal tells only which kind changed: the amount is read
 * from GuildManager, and the gain is the difference from what the counter held.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>The bar on top: money, bread, and the player's level.</summary>
public sealed class TopBar
{
    /// <summary>So many fly into a counter, however much was won.</summary>
    private const int MostIcons = 10;

    private readonly SceneObject bar, screen;
    private readonly Emitter_mesh goldEmitter;
    private readonly Counter txt_gold, txt_cash, txt_coin;
    private readonly Label txt_bread, txt_breadTime, txt_level;
    private readonly Sprite gauge_level;

    public TopBar(StripHub owner, SceneObject hub)
    {
        (bar, screen) = (hub.Part("topBar"), owner.Object);
        txt_gold = bar.Part<Counter>("box_gold/num_gold");
        txt_cash = bar.Part<Counter>("box_cash/num_cash");
        txt_coin = bar.Part<Counter>("box_coin/num_coin");
        txt_bread = bar.Part<Label>("gauge_bread/num_amount");
        txt_breadTime = bar.Part<Label>("gauge_bread/txt_time");
        txt_level = bar.Part<Label>("shortcut_main_l/set_level/num_amount");
        gauge_level = bar.Part<Sprite>("shortcut_main_l/set_level/gauge");

        // Found before it is moved, since SetParent takes it to the parent of the owner's screen.
        goldEmitter = hub.Part<Emitter_mesh>("goldEmitter");
        // What flies passes before the screens, not behind them.
        goldEmitter.Object.SetParent(screen.Parent);
        (goldEmitter.Gold, goldEmitter.Cash, goldEmitter.Coin) = (txt_gold.Object, txt_cash.Object, txt_coin.Object);

        bar.Part<Button>("shortcut_main_l/set_level").OnClick(owner.UIOn_Guild);
        bar.Part<Button>("box_gold/bt_plus").OnClick(owner.UIOn_Shop_Gold);
        bar.Part<Button>("box_cash/bt_plus").OnClick(owner.UIOn_Shop_Cash);
        bar.Part<Button>("box_coin/bt_plus").OnClick(owner.UIOn_Shop_Coin);
        bar.Part<Button>("gauge_bread/bt_plus").OnClick(() => StageManager.Instance.RefillBread());
    }

    /// <summary>Icons start where the news of the gain stands.</summary>
    private Emitter_mesh Emitter
    {
        // Reading this has an effect: it moves the emitter to the height of the last item popup.
        // It is therefore read anew for each burst and not kept.
        get
        {
            goldEmitter.Object.LocalPosition = new(0, ItemPopupManager.Instance.LastPosY, 0);
            return goldEmitter;
        }
    }

    /// <summary>Shows what the player has, and follows it from now on.</summary>
    public void Listen()
    {
        // Filled without animation first, so that later gains are measured from the present
        // amounts and no icons fly for money the player already had. A second Listen without
        // StopListening would run each handler twice per signal.
        RefreshGoldUI(false);
        RefreshCashUI(false);
        RefreshCoinUI(false);
        Signals.PurseChanged += FollowPurse;
        Signals.BreadWon += EmitOn_Bread;
        Signals.BreadEaten += ShowBreadUse;
    }

    public void StopListening()
    {
        Signals.PurseChanged -= FollowPurse;
        Signals.BreadWon -= EmitOn_Bread;
        Signals.BreadEaten -= ShowBreadUse;
    }

    public void Show(bool on) => bar.SetActive(on);
    /// <summary>
    /// The emitter is reached through a lambda, so it is moved only when Refresh has found a gain.
    /// </summary>
    public void RefreshGoldUI(bool animation) => Refresh(txt_gold, GuildManager.Instance.GetGold(), animation, icons => Emitter.EmitOn_Gold(icons));
    public void RefreshCashUI(bool animation) => Refresh(txt_cash, GuildManager.Instance.GetCash(), animation, icons => Emitter.EmitOn_Cash(icons));
    public void RefreshCoinUI(bool animation) => Refresh(txt_coin, GuildManager.Instance.GetCoin(), animation, icons => Emitter.EmitOn_Coin(icons));

    /// <summary>
    /// Listen does not call this, and no signal handled here does. Until it is called, the level
    /// reads the "1" that Build wrote.
    /// </summary>
    public void RefreshLevel()
    {
        txt_level.Text = GuildManager.Instance.GetLevel().ToString();
        gauge_level.Amount = GuildManager.Instance.GetExpGaugeValue();
    }

    public void RefreshBread()
    {
        var guild = GuildManager.Instance;
        txt_bread.Text = guild.GetHeartCount(defHeart.Stage).Grouped();
        // The time is given as a function, not as finished text, because it goes on changing after
        // this call.
        txt_breadTime.Say(() => guild.GetHeartRemainTimeString(defHeart.Stage));
    }

    internal static void Build(SceneObject bar)
    {
        bar.Add<Panel>();
        var level = bar.Node("shortcut_main_l").Pin(-1, 0).Node("set_level", -342, 574);
        level.Image("edge", "round", 0, -3, 108, 108).Tint(Palette.DeepPlum);
        level.Image("track", "round", 0, 0, 98, 98).Tint(Colour.Rgb(0x6d5a8e));
        level.Image("gauge", "round", 0, 0, 98, 98).Tint(Palette.Gold).Fill = Fill.Round;
        level.Image("disc", "round", 0, 0, 78, 78).Tint(Colour.Rgb(0xee5f4b));
        level.Text("txt", "hub_level", 0, 19, 60, 17, Ink.White);
        level.Text("num_amount", "1", 0, -7, 66, 36, Ink.White);
        level.Add(new HitArea { Size = new(108) });
        level.Add(new Button());

        Purse("box_gold", "gold", "icon_coin", -182, 202);
        Purse("box_cash", "cash", "icon_soul", 29, 178);
        Purse("box_coin", "coin", "icon_medal", 227, 178);

        var bread = bar.Image("gauge_bread", "chip", -170, 528, 226, 54).Object.Pin(-1, 0);
        bread.Icon("icon", "icon_bread", -95, 1, 60);
        bread.Text("num_amount", "", -24, 1, 80, 25, Ink.Plain, Align.Right);
        bread.Text("txt_time", "", 50, 0, 60, 20, new(Palette.Gold));
        Plus(bread, 226);

        void Purse(string name, string num, string icon, float x, float width)
        {
            var count = bar.Currency(name, icon, "0", x, 592, width, canAdd: true);
            // From the icon's edge to the button's, so that five digits keep their size.
            (count.Size, count.Width) = (26, width - 92);
            // The constructor looks for box_gold/num_gold and its like, so the label gets that
            // name here, and the Counter is added to the same object.
            count.Object.Name = "num_" + num;
            count.Object.Parent!.Pin(-1, 0);
            count.Object.Add(new Counter());
        }
    }

    /// <summary>
    /// For the bread chip, 226 wide, the button's middle lies at 113 - 14 = 99 and its edge at 122,
    /// 9 beyond the chip. The touch area of 64 is wider than the picture of 46.
    /// </summary>
    private static void Plus(SceneObject chip, float width)
    {
        var plus = chip.Image("bt_plus", Looks.Button(Tone.Green), width / 2 - 14, 0, 46, 46).Object;
        plus.Icon("icon", "icon_plus", 0, 2, 26);
        plus.Add(new HitArea { Size = new(64) });
        plus.Add(new Button());
    }

    /// <summary>
    /// The number is a kind of money, not an amount. Other kinds than these three change nothing
    /// here.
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
        // Taken before Show gives the counter its new value. From 120 to 125 five icons fly, from
        // 120 to 400 only ten, and after spending none.
        int gain = value - counter.Value;
        counter.Show(value, isGain);
        if (isGain && gain > 0) emit(Math.Min(gain, MostIcons));
    }

    /// <summary>
    /// Bread has a plain label and no counter to compare with, so the gain comes from the signal
    /// itself.
    /// </summary>
    private void EmitOn_Bread(int amount)
    {
        Emitter.EmitOn("icon_bread", Math.Min(amount, MostIcons), bar.Part("gauge_bread/icon"));
        RefreshBread();
    }

    /// <summary>Lets the bread that was eaten drop out of its box.</summary>
    private void ShowBreadUse(int amount) => Templates.Create("UI/ef_bread", screen)!.Part<Label>("num").Text = (-amount).ToString();
}
