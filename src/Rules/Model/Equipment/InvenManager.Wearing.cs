using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Texts;

namespace Drumroad.Rules.Model.Equipment;

// What the player may put on whom.
public sealed partial class InvenManager
{
    /// <summary>Puts a piece from the bag on a knight and saves. A wrong sex or job is told to the player.</summary>
    public bool SetKnightEquip(int knightCode, int equipType, long equipId)
    {
        if (KnightManager.Instance.Find(knightCode) is not { } knight || GetItem(equipType, equipId) is not { } item || item.IsEquiped()) return false;
        if (!item.FitsSex(knight.assetData._sex)) return Refusal.Because("errorMsg_009");
        if (!item.IsPossibleEquip(knight.assetData._sex, knight.assetData._job))
        {
            string owner = Localization.Get("errorMsg_011", Localization.Get($"knight_name_{item.GetJobType()}"));
            Signals.RefuseInWords(Localization.Get("errorMsg_012") + "\n" + owner);
            return false;
        }
        if (!knight.myEquip.SetEquipItem(item, true)) return false;
        SaveData(equipType);
        return true;
    }

    /// <summary>Puts what a knight wears in a slot back into the bag and saves.</summary>
    public bool KnightEqiupCancel(int knightCode, int slotType)
    {
        if (KnightManager.Instance.Find(knightCode)?.myEquip.SetEquipCancel(slotType, true) != true) return false;
        SaveData(slotType);
        return true;
    }

    /// <summary>Puts on the best of everything that nobody else wears.</summary>
    public void WearBest(KnightPlayer knight)
    {
        for (int i = 0; i < bags.Length; i++)
            if (BestFor(knight, bags[i]) is { } best) SetKnightEquip(knight.code, GetSlotType(i), best.GetID());
    }

    /// <summary>Refused for a knight who is away.</summary>
    public bool TakeOffAll(KnightPlayer knight)
    {
        if (knight.GetEnterRaid()) return Refusal.Because("errorMsg_031");
        for (int i = 0; i < bags.Length; i++) KnightEqiupCancel(knight.code, GetSlotType(i));
        return true;
    }

    /// <summary>Refused while its wearer is away.</summary>
    public bool TakeOff(TaEquipItemData item)
    {
        if (item.Wearer is not { } wearer) return false;
        return wearer.GetEnterRaid() ? Refusal.Because("errorMsg_031") : KnightEqiupCancel(wearer.code, item.GetEquipSlotType());
    }

    /// <summary>Whether the selected knight may wear it.</summary>
    public bool IsValidEquip(TaEquipItemData equipItem) =>
        KnightManager.Instance.selectPlayer?.assetData is { } knight && equipItem.IsPossibleEquip(knight._sex, knight._job);

    /// <summary>The other piece of an outfit.</summary>
    public static AssetEquipData? FindAnotherSet(AssetEquipData equipAsset) =>
        AssetManager.Instance.EquipList.Find(row => row._index == equipAsset._index && row._type != equipAsset._type);

    /// <summary>By the first ability; of equals the first in the bag.</summary>
    private static TaEquipItemData? BestFor(KnightPlayer knight, List<TaEquipItemData> bag) => bag
        .Where(item => item.IsPossibleEquip(knight.assetData._sex, knight.assetData._job))
        .Where(item => !item.IsEquiped() || item.Data.knightCode == knight.code)
        .Where(item => item.GetMainValue() > 0)
        .MaxBy(item => item.GetMainValue());
}
