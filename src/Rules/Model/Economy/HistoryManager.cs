namespace Drumroad.Rules.Model.Economy;

/// <summary>
/// Every piece of equipment that the player ever had, for the collection book.
/// A piece is a discovery when neither it nor a rarer form of it is known.
/// </summary>
public sealed class HistoryManager : PlayerData<HistoryManager>
{
    private const string Key = "historyIDList";
    private const int EndOfCodes = 25 * AssetEquipData.RarityStep;

    private readonly HashSet<int> codes = [];

    public IReadOnlyCollection<int> GetData() => codes;

    /// <summary>Whether the player ever had the piece, in this form or in a rarer one.</summary>
    public bool Knows(int code)
    {
        for (int form = code; form < EndOfCodes; form += AssetEquipData.RarityStep)
            if (codes.Contains(form)) return true;
        return false;
    }

    public bool AddID(int code)
    {
        if (!IsLoaded || Knows(code)) return false;
        codes.Add(code);
        SaveData();
        GuildManager.Instance.AddHistoryNormal();
        if (AssetManager.Instance.EquipList.FindCode(code)?._rarity == AssetEquipData.BestRarity) GuildManager.Instance.AddHistoryEpic();
        return true;
    }

    protected override void Read() => codes.UnionWith(SaveFile.Load<List<int>>(Key) ?? []);

    protected override void Forget() => codes.Clear();

    protected override void BeginNew()
    {
    }

    protected override void Write() => SaveFile.Save(Key, codes);
}
