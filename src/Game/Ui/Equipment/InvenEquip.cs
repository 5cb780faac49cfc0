using Drumroad.Engine.Scenes;
using Drumroad.Game.Model.Equipment;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>
/// The bag of one kind of equipment, along the lower quarter of the window. Prepare it at every opening:
/// <c>StartUI&lt;InvenEquip&gt;(eGUISetID.InvenEquip, bag => bag.Init(this, slotType))</c>.
/// </summary>
public sealed partial class InvenEquip : Component
{
    private IKnightScreen? script_knightInfo;
    private int select_equipType = -1, select_slotIndex;

    /// <param name="knight">None when the bag is opened for itself.</param>
    /// <param name="equipType">A <see cref="Tables.defEquipSlotType"/>.</param>
    public void Init(IKnightScreen? knight, int equipType)
    {
        script_knightInfo = knight;
        select_equipType = equipType;
        select_slotIndex = InvenManager.GetSlotIndex(equipType);
    }
}
