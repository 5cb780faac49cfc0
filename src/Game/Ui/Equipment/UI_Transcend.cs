/*
 * Runs the popup that turns the selected item and two partners into a higher form.
 * OnStartTranscend empties the partners and draws the slots; SetMaterial and Remove change the
 * partners array, and DrawPartners copies it to the screen. A price button leads to Confirm, which
 * checks the rules, starts the forge and leaves the exchange itself to Finish.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>Lifts a finished piece of grade 5 into its last form, at the price of two others.</summary>
public sealed partial class UI_Transcend : Component
{
    private const float BuildUp = 1.1f;

    /// <summary>
    /// Runs parallel to slots: index 0 is the left place, index 1 the right, and null means empty.
    /// </summary>
    private readonly TaEquipItemData?[] partners = new TaEquipItemData?[2];

    /// <summary>
    /// Read from the inventory at each use, so it follows the selection and can be null.
    /// </summary>
    private static TaEquipItemData? Main => InvenManager.Instance.GetSelectItem();

    public void OnStartTranscend()
    {
        if (Main is not { } main) return;
        UiRoot.SetUIcamLayer(Mergers.AboveKnights);
        Array.Clear(partners);
        Mergers.Show(center, main);
        DrawPartners();
        if (Transcending.ResultOf(main) is { } row) to.Show(row._resName, row._rarity, 0, row._grade);
        else to.Clear();
    }

    public void OnCloseTranscend()
    {
        Array.Clear(partners);
        Mergers.Leave();
    }

    /// <summary>Takes the first free place; a piece that lies there already changes nothing.</summary>
    public void SetMaterial(TaEquipItemData item)
    {
        // IndexOf gives -1 when both places are taken.
        int free = Array.IndexOf(partners, null);
        if (forge.IsBusy || free < 0 || partners.Contains(item)) return;
        partners[free] = item;
        DrawPartners();
    }

    public void RemoveSlot_L() => Remove(0);
    public void RemoveSlot_R() => Remove(1);

    public void TranscendConfirm_Gold() => Confirm(defMoneyType.Gold);
    public void TranscendConfirm_Gem() => Confirm(defMoneyType.Cash);

    protected override void Wake()
    {
        set_1.Show(true, TranscendConfirm_Gold);
        set_1.SetPrice(Transcending.PriceIn(defMoneyType.Gold).Grouped(), "icon_coin");
        set_2.Show(true, TranscendConfirm_Gem);
        set_2.SetPrice(Transcending.PriceIn(defMoneyType.Cash).Grouped(), "icon_soul");
        slots[0].GetComponent<Button>()!.OnClick(RemoveSlot_L);
        slots[1].GetComponent<Button>()!.OnClick(RemoveSlot_R);
    }

    private void Confirm(int money)
    {
        if (Main is not { } main) return;
        // Matches only when both places are filled. The items are captured here, so Finish works
        // with these two even if the array changes meanwhile.
        if (partners is not [{ } left, { } right])
        {
            Dialogs.SimpleError("trascending notice");
            return;
        }
        if (Transcending.Allows(main, left, right, money)) forge.Run(BuildUp, to.Object.LocalPosition, Finish, center.Object, slots[0].Object, slots[1].Object);

        // Handed to the forge as a callback. The result popup opens only if Transcend itself
        // reports success.
        void Finish()
        {
            if (Transcending.Transcend(main, left, right, money)) Mergers.ShowMade(eGUISetID.Popup_Transcend);
        }
    }

    private void Remove(int slot)
    {
        // Leaves a gap instead of moving the other item up: once the left one is gone, the next
        // material lands at index 0 again.
        partners[slot] = null;
        DrawPartners();
    }

    private void DrawPartners()
    {
        for (int i = 0; i < slots.Length; i++)
        {
            if (partners[i] is { } item) Mergers.Show(slots[i], item);
            else Mergers.Ask(slots[i]);
        }
    }
}
