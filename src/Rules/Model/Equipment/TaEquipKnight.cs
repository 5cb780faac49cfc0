using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.Equipment;

/// <summary>What a knight wears: head, body, glasses, pet and wing. An empty slot holds a piece that does not exist.</summary>
public sealed class TaEquipKnight(KnightPlayer myKnightPlayer)
{
    private readonly TaEquipItemData[] slots = [new(), new(), new(), new(), new()];

    public IReadOnlyList<TaEquipItemData> Items => slots;
    public TaEquipItemData head => slots[0];
    public TaEquipItemData body => slots[1];
    public TaEquipItemData glass => slots[2];
    public TaEquipItemData pet => slots[3];
    public TaEquipItemData wing => slots[4];

    /// <summary>The piece in the slot of a kind (<see cref="defEquipSlotType"/>); none for a kind that has no slot.</summary>
    public TaEquipItemData? GetItemSlot(int slotType) => InvenManager.IsEquipType(slotType) ? slots[InvenManager.GetSlotIndex(slotType)] : null;

    /// <summary>The icon of the piece, or that of the empty slot.</summary>
    public string GetSpriteName(int slotType) =>
        GetItemSlot(slotType) is { } item && item.IsExist() ? item.GetSpriteName() : InvenManager.GetBaseIconName(slotType);

    /// <summary>Puts a piece on; the one worn so far goes back to the bag. False when another knight wears it, or this one does already.</summary>
    public bool SetEquipItem(TaEquipItemData item, bool costumeUpdate)
    {
        int slotType = item.GetEquipSlotType();
        if (GetItemSlot(slotType) is not { } current || current == item) return false;
        if (item.Data.knightCode != 0 && item.Data.knightCode != myKnightPlayer.code) return false;

        if (current.IsExist()) current.SetWearer(0);
        item.SetWearer(myKnightPlayer.code);
        slots[InvenManager.GetSlotIndex(slotType)] = item;
        ChangeEquipSlot(slotType, costumeUpdate);
        return true;
    }

    public bool SetEquipCancel(int slotType, bool costumeUpdate)
    {
        if (GetItemSlot(slotType) is not { } item || !item.IsEquiped()) return false;
        item.SetWearer(0);
        SetEmptyItem(slotType);
        ChangeEquipSlot(slotType, costumeUpdate);
        return true;
    }

    /// <summary>
    /// Dresses the knight in a piece of a code. A knight of the player gets a new one of its own, which needs room in the bag;
    /// for others it exists only as long as they wear it.
    /// </summary>
    public bool NewEquipItem(int assetCode, bool costumeUpdate = false)
    {
        if (!InvenManager.IsValidData(assetCode)) return false;
        if (!myKnightPlayer.IsOfRoster)
            return SetEquipItem(new(new BaseEquipItem { id = TaEquipItemData.DisplayId, code = assetCode }), costumeUpdate);
        if (InvenManager.Instance.NewItem(0, assetCode) is not { } item) return false;
        SetEquipItem(item, costumeUpdate);
        InvenManager.Instance.SaveData(item.GetEquipSlotType());
        return true;
    }

    /// <summary>Empties a slot without a word to anybody.</summary>
    public void SetEmptyItem(int slotType)
    {
        if (InvenManager.IsEquipType(slotType)) slots[InvenManager.GetSlotIndex(slotType)] = new();
    }

    /// <summary>Brings the stats up to date after a change, and the figure and the portrait where they are to show it.</summary>
    public void ChangeEquipSlot(int slotType, bool costumeUpdate)
    {
        myKnightPlayer.UpdateStatus();
        // A pet is a figure of its own and always follows its slot.
        if (costumeUpdate || slotType == defEquipSlotType.Pet) myKnightPlayer.TellLookChanged(slotType);
        if (costumeUpdate && slotType is defEquipSlotType.Costume1 or defEquipSlotType.Costume2 or defEquipSlotType.Costume3) myKnightPlayer.SetThumbnail(true);
    }

    /// <summary>The sum over all pieces, with the bonus for head and body of one outfit.</summary>
    public float GetAbilityValue(int abilType)
    {
        float total = 0;
        foreach (var item in slots) total += item.GetAbilityValue(abilType);
        return total + (SetBonus is { } bonus && bonus._type == abilType ? bonus._value : 0);
    }

    /// <summary>What head and body of one outfit add.</summary>
    public AssetAbilityData? SetBonus =>
        head.IsExist() && body.IsExist() && head.assetEquip._index == body.assetEquip._index
            ? AssetManager.Instance.AbilityList.FindCode(head.assetEquip._setType)
            : null;
}
