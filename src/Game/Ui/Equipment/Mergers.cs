using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>What merging two pieces and transcending three have in common.</summary>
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

    /// <summary>Whether the partners are not worn and the main piece's wearer is at home.</summary>
    public static bool AreFree(TaEquipItemData main, params TaEquipItemData[] partners)
    {
        if (partners.Any(partner => partner.IsEquiped())) return GearDeals.Refuse("error equiped");
        return main.Wearer?.GetEnterRaid() != true || GearDeals.Refuse("errorMsg_031");
    }

    /// <summary>Trades the pieces for a new one, which takes the main piece's place on its wearer.</summary>
    public static void Deal(CUserRewardPacket packet, TaEquipItemData main, eGUISetID popup)
    {
        int slotType = main.GetEquipSlotType(), wearer = main.Data.knightCode;
        RewardManager.Instance.Create(packet, () =>
        {
            var made = InvenManager.Instance.GetLastItem(slotType);
            InvenManager.Instance.SetSelectItem(made);
            if (wearer >= 1 && made is not null && InvenManager.Instance.SetKnightEquip(wearer, slotType, made.GetID())) Signals.TellScreen("RefreshCharacterSlotAll");
            UI_Control.Instance.CloseUI(popup);
            if (!UI_Control.Instance.IsOpenUI(eGUISetID.KnightInfo) || UI_Control.Instance.GetUIObj(eGUISetID.KnightInfo)?.GetComponent<IKnightScreen>() is not { } knight) return;
            knight.DrawCharStatus();
            knight.DrawEquipItem();
            UI_Control.Instance.GetUIObj(eGUISetID.InvenEquip)?.GetComponent<InvenEquip>()?.OpenPopupUI();
        });
    }

    /// <summary>The popup has closed: the bag below shows everything again.</summary>
    public static void Leave()
    {
        GameManager.Instance.SetUIcamLayer(0);
        if (UI_Control.Instance.IsOpenUI(eGUISetID.InvenEquip)) UI_Control.Instance.GetUIObj(eGUISetID.InvenEquip)?.GetComponent<InvenEquip>()?.CloseComposeUI();
    }
}
