namespace Drumroad.Rules.Model.Items;

/// <summary>A stack of items with its row.</summary>
public sealed record TaGuildItem(GuildItemData Data, AssetItemData assetData)
{
    /// <summary>Gold for all of it.</summary>
    public int SellPrice => Data.count * assetData._sellGold;

    public int GetCode() => Data.code;
    public int GetCount() => Data.count;
    public string GetItemNameString() => GuildItemManager.GetItemName(Data.code);
    public string GetItemInfoString() => GuildItemManager.GetItemInfo(Data.code);
}
