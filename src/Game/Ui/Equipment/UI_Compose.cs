/*
 * Handles merging the selected piece with a partner. OnStartCompose shows the selected piece and
 * asks for the other, SetMaterial takes the partner and previews the outcome, and ComposeConfirm
 * checks the pair and runs the forge, which gets the merge itself as a callback. The selected
 * piece is read from the inventory at each use, while the partner is held in second, which is
 * emptied at opening and closing.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>Merges two finished pieces of a grade into a new one of the next. The partner comes from the bag below.</summary>
public sealed partial class UI_Compose : Component
{
    private const float BuildUp = .8f;

    /// <summary>
    /// Null until a partner is chosen; ComposeConfirm does nothing and the first percentage stays
    /// blank as long as it is.
    /// </summary>
    private TaEquipItemData? second;

    private static TaEquipItemData? Main => InvenManager.Instance.GetSelectItem();

    public void OnStartCompose()
    {
        if (Main is not { } main) return;
        UiRoot.SetUIcamLayer(Mergers.AboveKnights);
        // Cleared before ShowOutcome, which takes the missing partner as the sign to leave the
        // percentage blank.
        second = null;
        bt_combine.SetPrice(Composing.GoldFor(main).Grouped(), "icon_coin");
        Mergers.Show(From(0), main);
        Mergers.Ask(From(1));
        ShowOutcome(0, false);
    }

    public void OnCloseCompose()
    {
        second = null;
        Mergers.Leave();
    }

    public void SetMaterial(TaEquipItemData item)
    {
        // While the forge is at work the partner stays as it is, so the slots keep showing the
        // pair that is being merged.
        if (Main is not { } main || forge.IsBusy) return;
        // Set before ShowOutcome, which reads it to decide whether a percentage is written.
        second = item;
        Mergers.Show(From(1), item);
        ShowOutcome(Composing.DrawExample(main), Composing.IsMixed(main, item));
    }

    public void ComposeConfirm()
    {
        if (Main is not { } main || second is not { } partner || !Composing.Allows(main, partner)) return;
        // The callback holds main and partner as they were checked here, so a later change of
        // selection does not change what is merged.
        forge.Run(BuildUp, To(0).Object.LocalPosition, () => Merge(main, partner), From(0).Object, From(1).Object);
    }

    protected override void Wake() => bt_combine.Show(true, ComposeConfirm);

    private static void Merge(TaEquipItemData main, TaEquipItemData partner)
    {
        // The result is shown only if Compose reports success.
        if (Composing.Compose(main, partner)) Mergers.ShowMade(eGUISetID.Popup_Compose);
    }

    /// <param name="code">An example of what may come out; 0 for anything.</param>
    private void ShowOutcome(int code, bool isMixed)
    {
        // The outcome is one grade higher: a main piece of grade 3 previews grade 4. Without a
        // main piece it is 1.
        int grade = (Main?.GetGrade() ?? 0) + 1;
        var example = AssetManager.Instance.EquipList.FindCode(code);
        // When no piece is found for the code, the slot shows the "random" picture with rarity 1.
        To(0).Show(example?._resName ?? "random", example?._rarity ?? 1, 0, grade);
        To(1).Show("random", 1, 0, grade);
        To(1).Object.SetActive(isMixed);
        // A single outcome stands in the middle; with two, this one moves to -100, opposite the
        // other at 100. Both cases are written because the popup is used again for other pairs.
        To(0).Object.LocalPosition = To(0).Object.LocalPosition with { X = isMixed ? -PairSpan : 0 };
        // An unmixed pair has one kind of outcome, hence 100. A mixed pair splits the chance
        // between this slot and the other.
        To(0).Object.Part<Label>("percent").Text = second is null ? "" : (isMixed ? Composing.OwnJobPercent : 100).Percent();
        To(1).Object.Part<Label>("percent").Text = Composing.AnyJobPercent.Percent();
    }
}
