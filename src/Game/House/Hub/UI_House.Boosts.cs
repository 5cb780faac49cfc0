/*
 * Shows how many of each scroll the player owns, and lets a press switch one on or off for the
 * run. StageManager holds which are on and GuildItemManager the counts, so the buttons are only
 * redrawn from those two. A press on a scroll that has run out opens a purchase question instead,
 * and curScrollCode carries the choice over to RefillScrollConfirm.
 */
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Items;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Tables;
using Drumroad.Game.Texts;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.House.Hub;

/// <summary>The scrolls that the team may take along.</summary>
public sealed partial class UI_House
{
    private const int BoostKinds = 4;
    private const int ScrollPrice = 20, ScrollCount = 10;
    private const int ScrollStep = 22;
    private const float BoostInfoSeconds = 1.5f;

    private SceneObject set_boostItem = null!;
    private int curScrollCode;

    public void ShowBoostItem(bool on) => set_boostItem.SetActive(on);

    public void RefreshBoostItem()
    {
        for (int i = 0; i < BoostKinds; i++)
        {
            int count = GuildItemManager.Instance.GetItemCodeCount(BoostItem(i));
            // A scroll that has run out is switched off before the mark is drawn, so that no
            // button stays selected at a count of 0.
            if (count < 1) StageManager.Instance.SetBoostItemOff(i);
            var button = BoostButton(i);
            button.Find("select")!.SetActive(StageManager.Instance.GetBoostItem(i));
            button.Part<Label>("num_count").Text = count.ToString();
        }
    }

    public void UseBoostItem(Button button)
    {
        int i = (int)button.Index;
        // Remembered before the question opens, because the confirmation takes no argument and
        // reads the code from here.
        curScrollCode = BoostItem(i);
        if (GuildItemManager.Instance.GetItemCodeCount(curScrollCode) < 1)
        {
            var question = Localization.Get("confirm_buy_scroll", ScrollPrice, $"[c][0000ff]{GuildItemManager.GetItemName(curScrollCode)}[/c][-]", ScrollCount);
            GameManager.Instance.CommonPopup(eCommonPopupType.YESNO, question, RefillScrollConfirm, price: new PriceTag(ScrollPrice, "icon_soul"));
        }
        else
        {
            StageManager.Instance.SetBoostItemToggle(i);
            // Read back after the toggle, so that mark, message and sound follow what StageManager
            // now holds.
            bool isOn = StageManager.Instance.GetBoostItem(i);
            button.Object.Find("select")!.SetActive(isOn);
            if (isOn)
            {
                // The texts count from 1: button 0 shows boost_info1, button 3 boost_info4.
                ShowMsg(Localization.Get($"boost_info{i + 1}"), BoostInfoSeconds);
                PlaySound_open();
            }
            else PlaySound_close();
        }
        // Either branch completes the step, even if the press only opened the question.
        if (GameManager.Instance.GetTutorialIndex() == ScrollStep) GameManager.Instance.CompleteTutorialIndex();
    }

    public void RefillScrollConfirm()
    {
        // The price goes in as a negative change, -20, the same amount that the packet books
        // below.
        if (!GuildManager.Instance.IsCheckMoney(defMoneyType.Cash, -ScrollPrice)) return;
        var packet = new CUserRewardPacket(defRewardPacket.BuyScroll) { paramStr = $"{curScrollCode}" };
        packet.AddReward(defRewardType.Cash, 0, -ScrollPrice);
        // Cost and goods travel in one packet: 20 cash less, 10 scrolls more.
        packet.AddReward(defRewardType.Item, curScrollCode, ScrollCount);
        RewardManager.Instance.Create(packet, RefreshBoostItem);
    }

    /// <summary>
    /// Buttons count from 0 and scrolls from 1, so button 2 asks for index 3. Each button needs its
    /// row in the item table, or reading the code throws.
    /// </summary>
    private static int BoostItem(int button) => AssetManager.Instance.ItemList.FindTypeAndIndex(defGuildItemType.Scroll, button + 1)!._code;

    private SceneObject BoostButton(int i) => set_boostItem.Find($"row/boost{i}")!;

    private void FindBoosts()
    {
        set_boostItem = hub.Find("set_boostItem")!;
        for (int i = 0; i < BoostKinds; i++) BoostButton(i).GetComponent<Button>()!.OnClick(UseBoostItem);
    }
}
