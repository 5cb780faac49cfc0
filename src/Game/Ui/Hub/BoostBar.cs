/*
 * Shows four scroll buttons that switch a boost on or off, or offer to buy more scrolls. Which
 * boosts are chosen is held by StageManager and how many scrolls are left by GuildItemManager;
 * Refresh copies both onto the buttons. A press goes to UseBoostItem, which toggles a scroll that
 * is in stock and otherwise asks whether to buy, and RefillScrollConfirm carries out the purchase.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>Four scrolls that help in battle. The chosen ones glow; where none are left, some are offered.</summary>
public sealed class BoostBar : Component
{
    private const int Kinds = 4;
    private const int Price = 20, Bought = 10;
    private const int ScrollStep = 22;

    /// <summary>
    /// The scroll last pressed. It carries the choice over to RefillScrollConfirm, which the popup
    /// calls without an argument.
    /// </summary>
    private int curScrollCode;

    private static GuildItemManager Bag => GuildItemManager.Instance;

    /// <summary>The button to point at: the first scroll that the player has.</summary>
    public SceneObject FirstButton => Button(Enumerable.Range(0, Kinds).FirstOrDefault(i => Bag.GetItemCodeCount(CodeOf(i)) > 0));

    public static BoostBar Build(SceneObject parent, float x, float y)
    {
        var bar = parent.Node("set_boostItem", x, y);
        for (int i = 0; i < Kinds; i++)
        {
            var button = bar.Image("boost" + i, "panel", Layout.Row(Kinds, i, 98).X, 0, 92, 84).Object;
            // Both this lookup and CodeOf need the item list to hold scrolls with the indexes 1 to
            // 4; a missing one throws here.
            button.Icon("icon", AssetManager.Instance.ItemList.FindCode(CodeOf(i))!._sprName, 0, 6, 62);
            button.Image("select", "select", 0, 0, 102, 94).Object.SetActive(false);
            button.Text("num_count", "", 0, -28, 78, 22, Ink.White, Align.Right);
            button.Add(new Button { Index = i });
        }
        return bar.Add(new BoostBar());
    }

    protected override void Wake()
    {
        for (int i = 0; i < Kinds; i++) Button(i).GetComponent<Button>()!.OnClick(UseBoostItem);
    }

    /// <summary>
    /// Counts can change while the bar is hidden, so they are read again each time it is shown.
    /// </summary>
    protected override void Enabled() => Refresh();

    public void Refresh()
    {
        for (int i = 0; i < Kinds; i++)
        {
            int count = Bag.GetItemCodeCount(CodeOf(i));
            // A boost whose scrolls have run out is switched off before its glow is read, so an
            // empty one cannot stay chosen.
            if (count < 1) StageManager.Instance.SetBoostItemOff(i);
            Button(i).Part("select").SetActive(StageManager.Instance.GetBoostItem(i));
            Button(i).Part<Label>("num_count").Text = count.ToString();
        }
    }

    public void UseBoostItem(Button pressed)
    {
        int i = (int)pressed.Index;
        curScrollCode = CodeOf(i);
        if (Bag.GetItemCodeCount(curScrollCode) < 1)
        {
            var question = Localization.Get("confirm_buy_scroll", Price, $"[c][3366dd]{GuildItemManager.GetItemName(curScrollCode)}[-][/c]", Bought);
            GameManager.Instance.CommonPopup(eCommonPopupType.YESNO, question, RefillScrollConfirm, price: new PriceTag(Price, "icon_soul"));
        }
        else
        {
            StageManager.Instance.SetBoostItemToggle(i);
            bool isOn = StageManager.Instance.GetBoostItem(i);
            pressed.Object.Part("select").SetActive(isOn);
            var sound = World.FindTag<Sound_manager>("sound");
            if (isOn)
            {
                // The texts count from 1, so button 0 shows boost_info1.
                GameManager.Instance.CommonPopup(eCommonPopupType.TOAST_SHORT, Localization.Get($"boost_info{i + 1}"));
                sound?.OpenUI();
            }
            else sound?.CloseUI();
        }
        // The tutorial step is completed by any press, also by one that only raises the question
        // of buying.
        if (GameManager.Instance.GetTutorialIndex() == ScrollStep) GameManager.Instance.CompleteTutorialIndex();
    }

    public void RefillScrollConfirm()
    {
        if (!GuildManager.Instance.IsCheckMoney(defMoneyType.Cash, -Price)) return;
        var packet = new CUserRewardPacket(defRewardPacket.BuyScroll) { paramStr = $"{curScrollCode}" };
        // Both sides of the trade go into one packet: 20 Cash off, 10 scrolls on. Refresh is
        // handed over with it to redraw the counts.
        packet.AddReward(defRewardType.Cash, 0, -Price);
        packet.AddReward(defRewardType.Item, curScrollCode, Bought);
        RewardManager.Instance.Create(packet, Refresh);
    }

    /// <summary>
    /// Scroll indexes begin at 1 and buttons at 0, hence the added one.
    /// </summary>
    private static int CodeOf(int button) => AssetManager.Instance.ItemList.FindTypeAndIndex(defGuildItemType.Scroll, button + 1)!._code;
    private SceneObject Button(int i) => Object.Part($"boost{i}");
}
