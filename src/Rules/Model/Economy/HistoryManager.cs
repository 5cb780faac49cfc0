namespace Drumroad.Rules.Model.Economy;

/// <summary>
/// Every piece of equipment that the player ever had, for the collection book.
/// A piece is a discovery when neither it nor a rarer form of it is known.
/// </summary>
public sealed class HistoryManager : PlayerData<HistoryManager>
{
    private const string Key = "historyIDList";
    private const int Rarer = 1_000_000, RarestForms = 25 * Rarer;
    private const int Epic = 5;

    private readonly List<int> codes = [];

    public IReadOnlyList<int> GetData() => codes;

    public bool AddID(int code)
    {
        if (!IsLoaded) return false;
        for (int form = code; form < RarestForms; form += Rarer)
            if (codes.Contains(form)) return false;

        codes.Add(code);
        SaveData();
        GuildManager.Instance.AddHistoryNormal();
        if (AssetManager.Instance.EquipList.FindCode(code)?._rarity == Epic) GuildManager.Instance.AddHistoryEpic();
        return true;
    }

    protected override void Read() => codes.AddRange(SaveFile.Load<List<int>>(Key) ?? []);

    protected override void Forget() => codes.Clear();

    protected override void BeginNew()
    {
    }

    protected override void Write() => SaveFile.Save(Key, codes);
}
