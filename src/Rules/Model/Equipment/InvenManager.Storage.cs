/*
 * Loads, clears and writes the equipment bags, each under its own save key. Reading also dresses
 * the knights from the knightCode of each record, so KnightManager must hold its knights before
 * Read runs; a piece whose wearer is not found stays in the bag unworn.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.Equipment;

public sealed partial class InvenManager
{
    // The first one's spelling is that of the players' files.
    private static readonly string[] saveKeys =
        ["eqiupitem_head_list", "equipitem_body_list", "equipitem_accessory_list", "equipitem_pet_list", "equipitem_wing_list"];

    /// <summary>Writes one bag.</summary>
    public void SaveData(int slotType)
    {
        // Writes nothing until loading is done, so bags that are not yet filled cannot replace the
        // saved ones.
        if (IsLoaded && GetItemList(slotType) is { } bag) SaveFile.Save(saveKeys[GetSlotIndex(slotType)], bag.ConvertAll(item => item.Data));
    }

    protected override void Read()
    {
        // Shared by all bags, so that an id is unique across them and not just within one.
        var ids = new HashSet<long>();
        for (int i = 0; i < bags.Length; i++) ReadBag(i, ids);
    }

    protected override void Forget()
    {
        foreach (var bag in bags) bag.Clear();
        selectEquipData = null;
        // Knights refer to the pieces they wear, so clearing the bags alone would leave them
        // dressed in forgotten ones.
        foreach (var knight in KnightManager.Instance.ltKnightPlayer)
            for (int i = 0; i < bags.Length; i++) knight.myEquip.SetEmptyItem(GetSlotType(i));
    }

    protected override void BeginNew() { }

    protected override void Write()
    {
        for (int i = 0; i < bags.Length; i++) SaveData(GetSlotType(i));
    }

    /// <summary>Takes in everything, even beyond the open pages: they limit only what is new.</summary>
    private void ReadBag(int index, HashSet<long> ids)
    {
        int slotType = GetSlotType(index);
        bool isComplete = true;
        // The &= does not short-circuit as && would: after a rejected record the remaining ones
        // are still taken in.
        foreach (var record in SaveFile.Load<List<BaseEquipItem?>>(saveKeys[index]) ?? []) isComplete &= Take(record, slotType, ids);
        SortItemList(slotType);
        if (isComplete) return;

        // What this version cannot use stays in the file, under a key of its own.
        SaveFile.SetAside(saveKeys[index]);
        SaveData(slotType);
    }

    private bool Take(BaseEquipItem? record, int slotType, HashSet<long> ids)
    {
        // A record is rejected when its code has no table row or belongs to another kind of bag.
        if (record is null || Row(record.code) is not { } row || row._type != slotType) return false;
        if (record.id <= 0) record.id = VGenerateID.NewUniqID(defGuildIdKey.Equip);
        // Of two records with the same id the first one read is kept.
        if (!ids.Add(record.id)) return false;

        VGenerateID.KeepAbove(record.id);
        record.upgrade = Math.Clamp(record.upgrade, 0, GetMaxEquipUpgrade(row._grade));
        var item = new TaEquipItemData(record);
        GetItemList(slotType)!.Add(item);
        // Comparing with true covers both an unknown knight, which gives null, and a knight who
        // refuses the piece.
        if (item.IsEquiped() && KnightManager.Instance.Find(record.knightCode)?.myEquip.SetEquipItem(item, false) != true) item.SetWearer(0);
        return true;
    }
}
