namespace Drumroad.Game.Ui.Equipment;

/// <summary>The knight's screen as the bag below it needs it. The bag also opens without one.</summary>
public interface IKnightScreen
{
    /// <summary>What the knight wears and can do has changed.</summary>
    void DrawUI();
    /// <summary>Compares with a piece that the player looks at, or stops to.</summary>
    void SetTxtTotalAbility(TaEquipItemData? candidate);

    /// <summary>All that surrounds the figure, or one part of it.</summary>
    void OffAllSet(bool on);
    void SetActiveStatus(bool on);
    /// <summary>The row of worn pieces.</summary>
    void SetActiveCostume(bool on);
    void ShowSubMenu(bool on);
    /// <summary>Makes room beside the figure for the details of a thing, or takes it back.</summary>
    void StepAside(bool on);

    void SetTargetCha(KnightPlayer knight);
    /// <summary>The button of a worn piece, by slot 0 to 4.</summary>
    SceneObject GetSlotButton(int slotIndex);
    /// <summary>Frames the slot whose bag is open; -1 for none.</summary>
    void MarkSlot(int slotIndex);
    /// <summary>Opens the bag of the chosen slot on a piece.</summary>
    void ShowInvenEquip(TaEquipItemData? item);
}
