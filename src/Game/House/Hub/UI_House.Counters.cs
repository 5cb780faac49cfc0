/*
 * Draws the bar of money, bread and level from GuildManager, which holds the real figures.
 * FindCounters looks the widgets up once and ties the buttons to their actions; after that each
 * refresh method copies one figure, or one related group, onto the screen. Nothing here notices a
 * change by itself, so whoever changes a figure has to call its refresh method.
 */
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Ui.Framework;

namespace Drumroad.Game.House.Hub;

/// <summary>The bar on top: money, bread, and the player's level.</summary>
public sealed partial class UI_House
{
    private SceneObject topBar = null!;
    private Counter txt_gold = null!, txt_cash = null!, txt_coin = null!;
    private Label txt_bread = null!, txt_breadTime = null!, txt_level = null!;
    private Sprite gauge_level = null!;

    /// <summary>
    /// The flag goes on to the counter; Enabled passes false when the screen comes up.
    /// </summary>
    public void RefreshGoldUI(bool _animation) => txt_gold.Show(GuildManager.Instance.GetGold(), _animation);
    public void RefreshCashUI(bool _animation) => txt_cash.Show(GuildManager.Instance.GetCash(), _animation);
    public void RefreshCoinUI(bool _animation) => txt_coin.Show(GuildManager.Instance.GetCoin(), _animation);

    public void RefreshGuildLevel()
    {
        // Kept in the property as well, so that level and label are renewed together from one
        // reading.
        guildLv = GuildManager.Instance.GetLevel();
        txt_level.Text = guildLv.ToString();
        gauge_level.Amount = GuildManager.Instance.GetExpGaugeValue();
    }

    public void Refresh_HeartUI()
    {
        var guild = GuildManager.Instance;
        txt_bread.Text = guild.GetHeartCount(defHeart.Stage).ToString();
        txt_breadTime.Text = guild.GetHeartRemainTimeString(defHeart.Stage);
        // The other heart display belongs to the game mode panel, which SetArea shows in area 0
        // alone, so elsewhere it is left as it is.
        if (areaIndex == 0) script_gameMode.RefreshUI_PvpHeart();
    }

    public void RefillBread() => StageManager.Instance.RefillBread();

    /// <summary>Lets the bread that was eaten drop out of its box.</summary>
    public void ShowBreadUse(int amount) => Templates.Create("UI/ef_bread", Object)!.Child(0)!.GetComponent<Label>()!.Text = (-amount).ToString();

    /// <summary>
    /// The sense is turned round: true hides the bar, false brings it back.
    /// </summary>
    public void HideTopBar(bool on) => topBar.SetActive(!on);

    /// <summary>
    /// Has to run before any refresh, as the fields are null until then; Wake calls it once the hub
    /// exists.
    /// </summary>
    private void FindCounters()
    {
        topBar = hub.Find("topBar")!;
        txt_gold = topBar.Part<Counter>("box_gold/num_gold");
        txt_cash = topBar.Part<Counter>("box_cash/num_cash");
        txt_coin = topBar.Part<Counter>("box_coin/num_coin");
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

    /// <summary>
    /// The path is taken from the parent, here the bar, and must lead to an object with a Button.
    /// </summary>
    private static void Press(SceneObject parent, string path, Action action) => parent.Part<Button>(path).OnClick(action);
}
