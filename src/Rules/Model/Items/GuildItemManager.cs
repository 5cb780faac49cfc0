using Drumroad.Rules.Texts;

namespace Drumroad.Rules.Model.Items;

/// <summary>The bag of everything that is counted: one stack a code. What exceeds a stack's limit is lost.</summary>
public sealed partial class GuildItemManager : PlayerData<GuildItemManager>
{
    public const int max_slot = 128;
    private const string Key = "guilditem_data_list", StampKey = "guild_item_ver", Stamp = "150402a";
    private const int TextCodes = 100_000;

    private readonly SortedList<int, TaGuildItem> stacks = [];

    /// <summary>By code.</summary>
    public IList<TaGuildItem> itemList => stacks.Values;
    public int GetInvenItemCount() => stacks.Count;
    public TaGuildItem? GetItem(int code) => stacks.GetValueOrDefault(code);
    public int GetItemCodeCount(int code) => GetItem(code)?.GetCount() ?? 0;

    public static bool IsValidData(int code) => Row(code) is not null;
    /// <summary>Whether a code would need a stack that the bag has no room for.</summary>
    public bool IsMaxSlot(int code) => IsValidData(code) && !stacks.ContainsKey(code) && stacks.Count >= max_slot;

    public static string GetItemName(int code) => Localization.Get($"item_name_{code % TextCodes}");
    public static string GetItemInfo(int code) => Localization.Get($"item_info_{code % TextCodes}");

    public bool NewItem(int code, int count)
    {
        if (!Add(new() { code = code, count = count, updateTime = GameClock.Current.Now })) return false;
        SaveData();
        return true;
    }

    /// <summary>Takes items, or answers false when there are too few.</summary>
    public bool DelItemCode(int code, int count)
    {
        count = Math.Abs(count);
        if (GetItem(code) is not { } stack || stack.GetCount() < count) return false;
        return SetItemCount(code, stack.GetCount() - count);
    }

    public bool SetItemCount(int code, int count)
    {
        if (GetItem(code) is not { } stack) return NewItem(code, count);
        if (count < 1) stacks.Remove(code);
        else stack.Data.count = Math.Min(count, stack.assetData._max);
        SaveData();
        return true;
    }

    protected override void Read()
    {
        foreach (var record in SaveFile.LoadList<GuildItemData>(Key) ?? []) Add(record);
        // The stamp lies among the preferences: that they were lost says nothing against the items.
        if (!VersionManager.Check(StampKey, Stamp)) VersionManager.Save(StampKey, Stamp);
    }

    protected override void Forget() => stacks.Clear();

    protected override void BeginNew() => VersionManager.Save(StampKey, Stamp);

    protected override void Write() => SaveFile.Save(Key, stacks.Values.Select(stack => stack.Data));

    private static AssetItemData? Row(int code) => AssetManager.Instance.ItemList.FindCode(code);

    private bool Add(GuildItemData added)
    {
        if (added.count < 1 || Row(added.code) is not { } row || IsMaxSlot(added.code)) return false;
        if (!stacks.TryGetValue(added.code, out var stack)) stacks[added.code] = stack = new(new() { code = added.code, updateTime = added.updateTime }, row);
        stack.Data.count = (int)Math.Min((long)stack.Data.count + added.count, row._max);
        return true;
    }
}
