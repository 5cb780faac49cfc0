/*
 * Shows the player's stock of battle scrolls and lets a press choose one for the next fight. Build
 * makes a button for each kind and stores the kind in the button's Index, which UseBoostItem reads
 * back to know what was pressed. The bar keeps no state of its own: the choice lives in
 * StageManager and the stock in Scrolls, and Refresh copies both into the widgets. A press toggles
 * the choice or, with nothing in stock, goes through OfferScrolls and its question to
 * RefillScrollConfirm.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>Four scrolls that help in battle. The chosen ones glow; where none are left, some are offered.</summary>
public sealed class BoostBar : Component
{
    /// <summary>The button to point at: the first scroll that the player has.</summary>
    public SceneObject FirstButton => Button(Enumerable.Range(0, Scrolls.Kinds).FirstOrDefault(i => Scrolls.Owned(i) > 0));

    public static BoostBar Build(SceneObject parent, float x, float y)
    {
        var bar = parent.Node("set_boostItem", x, y);
        for (int i = 0; i < Scrolls.Kinds; i++)
        {
            var button = bar.Image("boost" + i, "panel", Layout.Row(Scrolls.Kinds, i, 98).X, 0, 92, 84).Object;
            button.Icon("icon", AssetManager.Instance.ItemList.FindCode(Scrolls.CodeOf(i))!._sprName, 0, 6, 62);
            button.Image("select", "select", 0, 0, 102, 94).Object.SetActive(false);
            button.Text("num_count", "", 0, -28, 78, 22, Ink.White, Align.Right);
            button.Add(new Button { Index = i });
        }
        return bar.Add(new BoostBar());
    }

    protected override void Wake()
    {
        for (int i = 0; i < Scrolls.Kinds; i++) Button(i).GetComponent<Button>()!.OnClick(UseBoostItem);
    }

    protected override void Enabled() => Refresh();

    public void Refresh()
    {
        for (int i = 0; i < Scrolls.Kinds; i++)
        {
            int count = Scrolls.Owned(i);
            // The choice is cleared before the next line reads it, so a kind that has run out
            // loses its glow in the same pass.
            if (count < 1) StageManager.Instance.SetBoostItemOff(i);
            Button(i).Part("select").SetActive(StageManager.Instance.GetBoostItem(i));
            Button(i).Part<Label>("num_count").Text = count.Grouped();
        }
    }

    public void UseBoostItem(Button pressed)
    {
        int i = (int)pressed.Index;
        if (Scrolls.Owned(i) < 1) OfferScrolls(i);
        else
        {
            StageManager.Instance.SetBoostItemToggle(i);
            bool isOn = StageManager.Instance.GetBoostItem(i);
            pressed.Object.Part("select").SetActive(isOn);
            var sound = World.FindTag<Sound_manager>("sound");
            if (isOn)
            {
                // Kinds count from 0 but the texts from 1, so kind 0 shows boost_info1.
                Dialogs.CommonPopup(eCommonPopupType.TOAST_SHORT, Localization.Get($"boost_info{i + 1}"));
                sound?.OpenUI();
            }
            else sound?.CloseUI();
        }
        // Reached from both branches: the tutorial step is finished even when the press only
        // opened the offer.
        Tutorial.Instance.Finish(TutorialStep.UseScroll);
    }

    private void OfferScrolls(int kind)
    {
        string name = $"[c][3366dd]{GuildItemManager.GetItemName(Scrolls.CodeOf(kind))}[-][/c]";
        string question = Localization.Get("confirm_buy_scroll", BALANCE.CostScroll, name, BALANCE.BuyScrollAmount);
        Dialogs.CommonPopup(eCommonPopupType.YESNO, question, () => RefillScrollConfirm(kind), price: new(BALANCE.CostScroll, "icon_soul"));
    }

    private void RefillScrollConfirm(int kind)
    {
        // The widgets are redrawn only if Buy reports success; otherwise count and glow stay as
        // they were.
        if (Scrolls.Buy(kind)) Refresh();
    }

    private SceneObject Button(int i) => Object.Part($"boost{i}");
}
