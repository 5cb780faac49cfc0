using Drumroad.Engine.Storage;
using Drumroad.Game.Model;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Equipment;
using Drumroad.Game.Model.Items;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Tables;

namespace Drumroad.Benchmark;

/// <summary>Reading the state of a player who owns all that fits: every knight dressed, five full bags, every item, 100 mails.</summary>
internal static class PlayerLoad
{
    private const int Mails = 100;

    public static string Fullest()
    {
        Stores.MoveTo(null);
        PlayerState.BeginNew();
        foreach (var job in AssetManager.Instance.KnightList.GetList())
            KnightManager.Instance.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, job._code));
        for (int slot = defEquipSlotType.Costume1; slot <= defEquipSlotType.Wing; slot++) Fill(slot);
        foreach (var item in AssetManager.Instance.ItemList.GetList()) GuildItemManager.Instance.NewItem(item._code, 1);
        for (int i = 0; i < Mails; i++) MailManager.Instance.NewMail(defMailType.MaxInven, "errorMsg_040", defRewardType.Gold, 0, 1, 0);

        return Clock.Typical(20, () =>
        {
            PlayerState.Clear();
            PlayerState.Load();
        });
    }

    private static void Fill(int slot)
    {
        var bag = InvenManager.Instance;
        while (bag.SetExtendInven(slot)) { }
        var pieces = AssetManager.Instance.EquipList.FindAll(row => row._type == slot);
        for (int i = 0; bag.NewInvenItem(0, pieces[i % pieces.Count]._code); i++) { }
        foreach (var knight in KnightManager.Instance.ltKnightPlayer)
            bag.GetItemList(slot)!.Find(item => !item.IsEquiped() && bag.SetKnightEquip(knight.code, slot, item.GetID()));
    }
}
