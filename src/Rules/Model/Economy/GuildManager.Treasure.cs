using System.Numerics;

namespace Drumroad.Rules.Model.Economy;

/// <summary>Treasure that turns up in the town, one an hour while there is room.</summary>
public sealed partial class GuildManager
{
    private const int MostTreasure = 5;

    public int GetCountHouseEventObj() => BitOperations.PopCount((uint)data.houseEventObj & (1u << defHouseEventObj.Max) - 1);
    public int GetHouseEventObj(int place) => data.GetHouseEventObj(place);
    public bool SetHouseEventObj(int place, bool on) => SavedIf(data.SetHouseEventObj(place, on));

    /// <summary>Adds what the time since the last treasure has brought; true when something did turn up.</summary>
    public bool IsCheckCreateHouseObject()
    {
        long now = GameClock.Current.Now;
        if (GetCountHouseEventObj() >= MostTreasure)
        {
            // The next hour counts from the last look at a full town.
            data.houseEventTime = now;
            return false;
        }
        long hours = (now - data.houseEventTime) / DEFINE.HOUSE_OBJECT_CREATE_TIME;
        return hours > 0 && NewHouseRandomObj((int)Math.Min(hours, MostTreasure)) > 0;
    }

    /// <summary>Puts treasure at random free places, and answers how much.</summary>
    public int NewHouseRandomObj(int count)
    {
        count = Math.Min(count, MostTreasure - GetCountHouseEventObj());
        var free = Enumerable.Range(0, defHouseEventObj.Max).Where(place => GetHouseEventObj(place) == 0).ToArray();
        if (count <= 0 || !TaStdUtil.OutRandomRangeNumber(0, free.Length - 1, count, out var drawn)) return 0;

        foreach (int i in drawn) data.SetHouseEventObj(free[i], true);
        long now = GameClock.Current.Now;
        data.houseEventTime += drawn.Count * DEFINE.HOUSE_OBJECT_CREATE_TIME;
        if (data.houseEventTime >= now || GetCountHouseEventObj() >= MostTreasure) data.houseEventTime = now;
        SaveGameData();
        Signals.TellTreasure();
        return drawn.Count;
    }
}
