using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>What the popups for composing and for transcending have in common.</summary>
internal static class Mergers
{
    /// <summary>Lifts the interface over the knight that stands before it.</summary>
    public const int AboveKnights = 20;

    public static void Show(ItemSlot slot, TaEquipItemData item)
    {
        slot.Icon.Colour = Colour.White;
        slot.Show(item.GetSpriteName(), item.GetRarity(), item.GetUpgrade(), item.GetGrade());
    }

    /// <summary>A place that waits for a piece.</summary>
    public static void Ask(ItemSlot slot)
    {
        slot.Clear();
        slot.Icon.Name = "icon_plus";
        slot.Icon.Colour = Colour.White.Fade(.6f);
    }

    /// <summary>The new piece is made and selected: the popup gives way to its details.</summary>
    public static void ShowMade(eGUISetID popup)
    {
        UI_Control.Instance.CloseUI(popup);
        if (UI_Control.Instance.OpenScreen<IKnightScreen>(eGUISetID.KnightInfo) is not { } knight) return;
        knight.DrawUI();
        UI_Control.Instance.GetUIObj(eGUISetID.InvenEquip)?.GetComponent<InvenEquip>()?.OpenPopupUI();
    }

    /// <summary>The popup has closed: the bag below shows everything again.</summary>
    public static void Leave()
    {
        UiRoot.SetUIcamLayer(0);
        UI_Control.Instance.OpenScreen<InvenEquip>(eGUISetID.InvenEquip)?.CloseComposeUI();
    }
}
