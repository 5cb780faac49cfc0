/*
 * Lays out the reward screen and fills the fields through which the rest of the class reaches its
 * parts. Build makes the UI_Reward first, lets each Lay method add its share, and joins it to the
 * screen when the fields are set. Much of it starts hidden, to be shown when the run's result
 * calls for it. Parts that are looked up later by name, such as "price", "lock" and "num_heart",
 * must keep the names given here.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Result;

/// <summary>Above what was achieved, in the middle the knights and their gift, below what it brought and where to go.</summary>
public sealed partial class UI_Reward
{
    private const float Top = 588, Bottom = -570, StarStep = 230, HintWidth = 680;

    /// <summary>
    /// By index: 0 the guild's progress and collected gold, 1 the league, 2 the defence scores, 3
    /// the raid gift.
    /// </summary>
    private readonly SceneObject[] set_ui = new SceneObject[4];
    private readonly List<SceneObject> pluses = [];
    private SceneObject stars = null!, set_stageClear = null!, btns = null!, mark_home = null!, ef_shine = null!;
    private Label txt_gold = null!, txt_cash = null!, txt_coin = null!, txt_bread = null!, txt_breadTime = null!;
    private Label txt_helper = null!, num_collectedGold = null!, txt_guildLv = null!;
    private ProgressBar gauge_guildExp = null!;
    private Button bt_retry = null!, bt_next = null!, bt_loop = null!, bt_gift = null!;
    private Emitter_mesh goldEmitter = null!;
    private Burst sparks = null!;

    [Template("UI/set_reward")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_reward");
        screen.Tag = "ui";
        var result = new UI_Reward();
        result.ef_shine = Shine(screen);
        result.LayStars(screen);
        result.set_stageClear = screen.Node("set_stageClear", 0, 380);
        result.LayPanels(screen);
        result.LayButtons(screen);
        result.LayPurse(screen);
        result.sparks = Burst.Create(screen, "star", 10, 34);
        screen.Add(result);
        return screen;
    }

    private static SceneObject Shine(SceneObject screen)
    {
        // Made before the other parts and hidden, so it lies at the back of the screen until it is
        // wanted.
        var shine = screen.Node("ef_shine", 0, -180);
        shine.Icon("glow", "glow", 0, 0, 380).Tint(Colour.White.Fade(.7f));
        shine.Icon("rays", "rays", 0, 0, 460).Tint(Colour.White.Fade(.45f)).Object.Add(Liveliness.Turning(16));
        return shine.SetActive(false);
    }

    /// <summary>At the left edge, as in town: the reward strip takes the row beside the bread.</summary>
    private void LayPurse(SceneObject screen)
    {
        txt_gold = Chip("gold", "icon_coin", -262, Top, UIOn_Shop_Gold);
        txt_cash = Chip("cash", "icon_soul", 0, Top, UIOn_Shop_Cash);
        txt_coin = Chip("coin", "icon_medal", 262, Top, UIOn_Shop_Coin);
        // One row down, 64 under the gold: 588 - 64 = 524.
        txt_bread = Chip("bread", "icon_bread", -262, Top - 64, StageManager.Instance.RefillBread);
        txt_breadTime = txt_bread.Object.Parent!.Text("time", "", -28, 0, 84, 22, Ink.Gold, Align.Left);
        // The chips must exist by now, because Face goes from each number to its chip to find the
        // icon.
        goldEmitter = screen.Node("goldEmitter").Add(new Emitter_mesh { Gold = Face(txt_gold), Cash = Face(txt_cash), Coin = Face(txt_coin) });

        // Currency returns the number, whose parent is the chip. Each plus is hidden and kept in
        // pluses, so that ShowWays can turn them all on and off together with the buttons.
        Label Chip(string name, string icon, float x, float y, Action more)
        {
            var num = screen.Currency(name, icon, "", x, y, 234, canAdd: true);
            var chip = num.Object.Parent!.Pin(-1, 1);
            pluses.Add(chip.Part<Button>("bt_plus").OnClick(more).Object.SetActive(false));
            return num;
        }

        static SceneObject Face(Label number) => number.Object.Parent!.Part("icon");
    }

    private void LayStars(SceneObject screen)
    {
        // Each with its reason beneath it: that leaves the tallest hat free.
        stars = screen.Node("stars", 0, 440).Pin(0, 1);
        // Three layers over the same places: empty stars that stay, won stars hidden until they
        // are earned, and reasons 88 lower. The stars in a layer share one name, so they are told
        // apart by their order.
        SceneObject empty = stars.Node("empty"), won = stars.Node("won"), reasons = stars.Node("reasons", 0, -88);
        (float X, float Y, float Size, float Turn)[] places = [(-StarStep, -2, 112, 12), (0, 16, 148, 0), (StarStep, -2, 112, -12)];
        foreach (var (i, (x, y, size, turn)) in places.Index())
        {
            empty.Icon("star", "star_empty", x, y, size).Object.LocalEuler = new(0, 0, turn);
            var star = won.Icon("star", "star", x, y, size).Object.SetActive(false);
            star.LocalEuler = new(0, 0, turn);
            // With stars 230 apart, a width of 210 leaves 20 between neighbouring texts.
            var reason = reasons.Text("reason" + i, "", x, 0, StarStep - 20, 22, Ink.White, lines: 2).Object.SetActive(false);
            // The mark hangs at the star's lower right: for an outer star 112 / 2 + 4 = 60 to the
            // side and -88 + 50 = -38 down from the row of stars. Its picture is left empty here.
            reason.Icon("mark", "", size / 2 + 4, 50, 36);
        }
    }

    private void LayPanels(SceneObject screen)
    {
        set_ui[0] = Panel("common", 118);
        set_ui[0].Icon("badge", "shield", -300, 0, 104);
        txt_guildLv = set_ui[0].Text("txt_guildLv", "", -300, 2, 70, 36, Ink.White);
        gauge_guildExp = set_ui[0].Gauge("gauge_guildExp", -66, 0, 330, 40, Colour.Rgb(0x6fc8ff), 0, "reward_exp");
        var gold = set_ui[0].Node("gold", 236);
        gold.Icon("icon", "icon_coin", -78, 0, 62);
        num_collectedGold = gold.Text("num_collectedGold", "0", 26, 0, 140, 36, Ink.Gold);

        set_ui[1] = screen.Node("pvp", -326, Top - 156).Pin(0, 1).SetActive(false);
        set_ui[1].Icon("icon_league", "", 0, 0, 100);
        set_ui[2] = Panel("defence", 210);
        string[] rows = ["score", "best", "day"];
        for (int i = 0; i < rows.Length; i++)
        {
            // The rows stand at 58, 0 and -58. Their names also complete the keys of their titles,
            // such as "defence_best".
            var row = set_ui[2].Node(rows[i], 0, 58 - 58 * i);
            row.Text("title", "defence_" + rows[i], -130, 0, 340, 28, Ink.Soft, Align.Left);
            row.Text("value", "", 190, 0, 240, i == 0 ? 44 : 32, Ink.Dark, Align.Right);
        }
        set_ui[3] = screen.Node("raid", 0, 400).SetActive(false);
        set_ui[3].Icon("icon", "gift", -46, 0, 84);
        set_ui[3].Text("X2", "", 46, 0, 120, 60, Ink.Gold);

        // Its lower edge, -357 - 32 = -389, stays just above the common panel, whose top is at
        // -395.
        var hint = screen.Image("hint", "toast", 0, -357, HintWidth, 64).Object.SetActive(false);
        txt_helper = hint.Text("txt_helper", "", 0, 1, HintWidth - 40, 29, Ink.Plain);
        hint.Add(Liveliness.Pulsing(.97f, 1.05f, .5f));
        // The whole hint can be tapped, while its text serves as the button's face. It starts
        // disabled, so a tap opens no gift before there is one to open.
        bt_gift = hint.Add(new Button { Face = txt_helper.Object }).OnClick(OpenGiftBox);
        bt_gift.IsEnabled = false;

        // Half of the extra height is added to the centre, so panels grow upward from one lower
        // edge: -454 - 59 and, at a height of 210, -408 - 105 both give -513, just over the
        // buttons.
        SceneObject Panel(string name, float height) =>
            screen.Image(name, "panel", 0, -454 + (height - 118) / 2, 748, height).Object.Pin(0, -1).SetActive(false);
    }

    private void LayButtons(SceneObject screen)
    {
        btns = screen.Node("btns", 0, Bottom).Pin(0, -1).SetActive(false);
        btns.RoundButton("bt_home", "home", -326, 0, Tone.Blue, 96).OnClick(ToHouse);
        mark_home = btns.Icon("mark", "finger", -270, -20, 100).Object.SetActive(false);
        // The finger moves to and fro beside the home button, which stands at -326.
        mark_home.Add(Liveliness.Bobbing(new(-276, -14, 0), new(-256, -34, 0), .4f));
        bt_loop = btns.WordButton("bt_loop", "retry", "button_repeat", -216, 0, Tone.Violet, 96).OnClick(Button_AdsRepeat);
        bt_retry = Way("bt_retry", "reward_retry", -24, 248).OnClick(ToRetryStage);
        bt_retry.Object.Icon("icon_clearCoupon", "clearCoupon", -104, 34, 56).Object.SetActive(false);
        bt_next = Way("bt_next", "reward_next", 244, 264).OnClick(ToNextStage);
        // The finger was made before the other buttons; moved to the end, it comes after them and
        // is not covered.
        mark_home.SetSibling(btns.Children.Count);

        // Makes a button for a way along the road, with what SetButtonActive works on: a panel to
        // fade it, a lock and a price. The price chip is 84 wide and set 42 in, so it ends flush
        // with the button's right edge.
        Button Way(string name, string text, float x, float width)
        {
            var button = btns.Button(name, text, x, 0, width, 100, Tone.Orange);
            var price = button.Object.Node("price", width / 2 - 42, 50);
            price.Image("back", "chip", 0, 0, 84, 38);
            price.Icon("icon", "icon_bread", -30, 0, 44);
            price.Text("num_heart", "", 14, 0, 46, 24, Ink.Plain);
            button.Object.Add<Panel>();
            button.Object.Icon("lock", "icon_lock", width / 2 - 28, 38, 52);
            return button;
        }
    }
}
