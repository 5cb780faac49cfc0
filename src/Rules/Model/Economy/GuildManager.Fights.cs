using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Model.People;

namespace Drumroad.Rules.Model.Economy;

/// <summary>Fights with other players' teams, and the raid boss that keeps its wounds.</summary>
public sealed partial class GuildManager
{
    private const int MaxRaidLevel = 100, RaidHpPerLevel = 100_000;
    private const int UnknownBossHp = 999_999_999;
    private static readonly int[] raidBosses = [1100, 1101, 1102, 1103, 1122, 1123];

    public int GetPvpMatchPoint() => data.pvpMatchPoint;
    public void SetPvpMatchPoint(int points) => Set(ref data.pvpMatchPoint, points);

    /// <summary>False when the day's points are complete.</summary>
    public bool AddPvpMatchPoint()
    {
        if (data.pvpMatchPoint >= PvpManager.Steps) return false;
        SetPvpMatchPoint(data.pvpMatchPoint + 1);
        return true;
    }

    public int GetPvpAttackWin() => data.pvpAttackWin;
    public void AddPvpAttackWin(int change) => Set(ref data.pvpAttackWin, data.pvpAttackWin + change);
    public void AddPvpAttackLose(int change) => Set(ref data.pvpAttackLose, data.pvpAttackLose + change);

    /// <summary>Begins the wait before the next search for opponents.</summary>
    public void SetPvpRemainSecond() => Set(ref data.pvpWaitTimeTick, GameClock.Current.Now + BALANCE.PvpSearchWaitTime * 1000);

    /// <summary>Whole seconds of that wait that are left.</summary>
    public int GetPvpRemainSecond()
    {
        long left = data.pvpWaitTimeTick - GameClock.Current.Now;
        if (left <= 0 || PvpManager.Instance.GetCountPvp() == 0) return 0;
        // A clock that was set back must not lengthen the wait.
        return (int)Math.Min(left / 1000, BALANCE.PvpSearchWaitTime);
    }

    /// <summary>The order in which the knights fight other teams, as jobs. New knights follow at its end.</summary>
    public IReadOnlyList<int> GetPvpKnightList()
    {
        var roster = KnightManager.Instance.ltKnightPlayer.ConvertAll(knight => knight.GetJobIndex());
        if (roster.Count == 0) return data.pvpKnightList;
        if (data.pvpKnightList.Except(roster).Any()) data.pvpKnightList.Clear();
        data.pvpKnightList.AddRange(roster.Except(data.pvpKnightList).ToList());
        return data.pvpKnightList;
    }

    public void SetPvpKnightList(IEnumerable<int> jobs) => Set(ref data.pvpKnightList, [.. jobs]);

    public int GetRaidBossID() => raidBosses[Math.Max(0, data.raidBossIndex) % raidBosses.Length];
    public int GetRaidBossLV() => data.raidBossLevel;
    public int GetRaidBossHP() => data.raidBossHP;
    /// <summary>Saved with the result: an attempt that never ends leaves no wounds.</summary>
    public void SetRaidBossHP(int hp) => data.raidBossHP = Math.Max(0, hp);

    public int GetRaidBossMaxHP() => AssetManager.Instance.MonList.FindIndex(GetRaidBossID()) is { } boss
        ? boss._hp + data.raidBossLevel * RaidHpPerLevel
        : UnknownBossHp;

    /// <summary>Wakes the next, stronger boss; false while the last one lives.</summary>
    public bool WakeRaidBoss()
    {
        if (data.raidBossHP > 0) return false;
        NextRaidBossID();
        SetRaidBossHP(GetRaidBossMaxHP());
        SaveGameData();
        return true;
    }

    public void NextRaidBossID()
    {
        data.raidBossIndex++;
        Set(ref data.raidBossLevel, Math.Min(data.raidBossLevel + 1, MaxRaidLevel));
    }
}
