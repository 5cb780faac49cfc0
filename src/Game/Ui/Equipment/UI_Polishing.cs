/*
 * Drives the polishing popup, which tries to raise the rarity of the selected piece. Opening hides
 * the knight and gets the screens around out of the way, and closing brings them back. Polishing
 * lets Polish decide the outcome at once, and the routine PolishingResultUI then only plays it out
 * under locked input. The routine ends in Draw, which either shows the next attempt or closes the
 * popup when there is nothing left to raise.
 */
using Drumroad.Game.App;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>Raises the rarity of the selected piece, with luck. Stones and gold are gone either way.</summary>
public sealed partial class UI_Polishing : Component
{
    /// <summary>
    /// Seconds of trembling before the verdict, and seconds for which it stays.
    /// </summary>
    private const float Suspense = .5f, Verdict = 1;

    /// <summary>
    /// Remembers that this popup hid the knight, so closing does not show one that was hidden
    /// already.
    /// </summary>
    private bool hidKnight;

    private static TaEquipItemData? Item => InvenManager.Instance.GetSelectItem();
    /// <summary>
    /// These are looked up at each use and may be null when the screen is not open, hence the null
    /// checks on every call.
    /// </summary>
    private static IKnightScreen? KnightScreen => UI_Control.Instance.OpenScreen<IKnightScreen>(eGUISetID.KnightInfo);
    private static InvenGuildItem? Box => UI_Control.Instance.OpenScreen<InvenGuildItem>(eGUISetID.InvenGuildItem);
    private SceneObject? Showroom => World.FindTag<Cha_Control_House>("Player")?.cam_extra;

    public void OnStartPolishingUI()
    {
        if (Showroom is { ActiveSelf: true } showroom)
        {
            hidKnight = true;
            showroom.SetActive(false);
        }
        KnightScreen?.OffAllSet(false);
        Box?.GiveWay(true);
        Draw();
    }

    public void OnClosePolishingUI()
    {
        // Cleared here as well, so that the next opening is not blocked by a verdict left
        // standing.
        set_result.SetActive(false);
        if (hidKnight) Showroom?.SetActive(true);
        hidKnight = false;
        KnightScreen?.OffAllSet(true);
        KnightScreen?.DrawUI();
        // Comes after DrawUI so that the piece, whose rarity may have changed, is shown on the
        // redrawn screen.
        KnightScreen?.ShowInvenEquip(Item);
        Box?.GiveWay(false);
    }

    public void Polishing()
    {
        // An active set_result means that an attempt is still being played out, and a second press
        // is ignored.
        if (Item is not { } item || set_result.ActiveSelf) return;
        // Try has three answers: null means that no attempt took place and nothing is played,
        // while true and false both start the routine.
        if (new Polish(item).Try() is { } isLucky) StartRoutine(PolishingResultUI(isLucky));
    }

    protected override void Wake()
    {
        bt_combine.Show(true, Polishing);
        Object.Part<Button>("window/stone/bt_info").OnClick(ExplainStones);
    }

    private static void ExplainStones() => Dialogs.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("info_rareStone"));

    private void Draw()
    {
        set_result.SetActive(false);
        // Also reached after a success: a piece that has just become the rarest has no next rarity
        // to show, so the popup closes itself.
        if (Item is not { } item || item.IsRarest)
        {
            UI_Control.Instance.CloseUI(eGUISetID.Polishing);
            return;
        }
        var polish = new Polish(item);
        int grade = item.GetGrade(), rarity = item.GetRarity();
        for (int k = 0; k < set_icon.Length; k++)
        {
            // For rarity 2 the slots show 2 and 3. The check for the rarest piece above keeps the
            // second from going past the end.
            set_icon[k].Show(item.GetSpriteName(), rarity + k, item.GetUpgrade(), grade);
            set_icon[k].Object.Part<Label>("rarity").Text = Localization.Get($"item_Rarity{rarity + k}");
        }
        // Odds is a fraction: 0.123456 becomes 12.35 percent.
        double chance = Math.Round(polish.Odds * 100.0, 2, MidpointRounding.ToEven);
        Object.Part<Label>("window/num_rate").Text = Localization.Get("gear_chance", chance.Fraction());
        Object.Part<Sprite>("window/stone/icon").Name = polish.Stone._sprName;
        Object.Part<Label>("window/stone/name").Text = GuildItemManager.GetItemName(polish.Stone._code);
        var stock = Object.Part<Label>("window/stone/num_stock");
        stock.Text = $"{polish.StonesOwned.Grouped()} / {polish.StonesNeeded}";
        (polish.HasStones ? Ink.Dark : Ink.Bad).Write(stock);
        bt_combine.SetPrice(polish.Gold.Grouped(), "icon_coin");
    }

    /// <summary>It is decided and paid already; the player learns it after a moment.</summary>
    private IEnumerator PolishingResultUI(bool success)
    {
        // Stays locked until the routine reaches the matching call near its end, so a new way out
        // in between must release it too.
        InputLock.DisableInput(this, true);
        set_result.SetActive(true);
        // Both are hidden first, so that the last verdict does not show during the suspense and
        // the new one plays its pop when it appears.
        foreach (string verdict in new[] { "txt_success", "txt_fail" }) set_result.Part(verdict).SetActive(false);
        forge.Play("forge");
        var piece = set_icon[0].Object;
        var place = piece.LocalPosition;
        for (float t = 0; t < Suspense; t += Time.RealDelta)
        {
            // The shaking grows with time: up to 8 units each way at the end, 4 at half time. It
            // starts from the stored place each frame, so the offsets do not add up.
            piece.LocalPosition = place + new Vector3(Chance.Range(-8f, 8f), Chance.Range(-8f, 8f), 0) * (t / Suspense);
            yield return null;
        }
        // Puts the piece back exactly, since the last random offset would otherwise remain.
        piece.LocalPosition = place;
        forge.Play(success ? "forge_done" : "forge_fail");
        if (success) forge.Release(set_icon[1].Object.LocalPosition);
        set_result.Part(success ? "txt_success" : "txt_fail").SetActive(true);
        yield return Wait.RealSeconds(Verdict);
        InputLock.DisableInput(this, false);
        // Hides the verdict and reads the piece anew, with its new rarity and the stones and gold
        // that remain.
        Draw();
    }
}
