namespace Drumroad.Rules.Model.Economy;

/// <summary>The player's own profile: purse, level, hearts, counters. Every change through it is saved at once.</summary>
public sealed partial class GuildManager : PlayerData<GuildManager>
{
    internal const string ProfileKey = "my_guild_data", HeartKey = "my_guild_heart_";
    private const int AllLessons = ~0;

    private TaGuildData data = new();

    /// <summary>The live record. Who changes its fields directly calls <see cref="SaveGameData"/>.</summary>
    public TaGuildData GetData() => data;

    public void SaveGameData() => SaveData();

    internal void SaveHeartData(int index, HeartData heart)
    {
        if (IsLoaded) SaveFile.Save(HeartKey + index, heart);
    }

    protected override void Read()
    {
        if (SaveFile.Load<TaGuildData>(ProfileKey) is not { } stored)
        {
            // Whatever stands there cannot be read: it is kept, and the player told.
            SaveFile.SetAside(ProfileKey);
            bool hasPlayed = SaveFile.Has(HeartKey + defHeart.Stage);
            SetDefaultData();
            // The lessons insist on steps that grown knights may have behind them.
            if (hasPlayed) SetTutorialIndex(AllLessons);
            return;
        }
        data = stored;
        data.SetLevel(Math.Clamp(data.level, 1, GetMaxLevel()));
        data.iconIndex = Math.Max(0, data.iconIndex);
        data.UpdateHeartMax();
        foreach (var heart in data.heartList)
            heart.SetData(SaveFile.Load<HeartData>(HeartKey + heart.m_Index) ?? new());
    }

    protected override void Forget()
    {
        data = new();
        m_LevelupCount = 0;
    }

    protected override void BeginNew()
    {
        VersionManager.Save("guild_data_ver", "150909e");
        data.SetGold(BALANCE.StartGuildGold);
        data.SetCash(BALANCE.StartGuildCash);
        data.houseEventTime = data.pvpWaitTimeTick = GameClock.Current.Now;
        SetHeartAllMax();
    }

    protected override void Write() => SaveFile.Save<SaveGuildData>(ProfileKey, data);

    private void Set<T>(ref T field, T value)
    {
        field = value;
        SaveGameData();
    }
}
