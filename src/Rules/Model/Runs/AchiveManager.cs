/*
 * Draws up to seven missions from the mission table, counts progress on them and keeps the list
 * under one save key. Game events arrive through UpdateMissionProgress, which stops at the target;
 * a claim grants the reward and then has CompleteMission close the mission. Read, Forget, BeginNew
 * and Write are the hooks of the PlayerData base, and they share the missions list.
 */
using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Runs;

/// <summary>The missions of the day, and whether a reward waits.</summary>
public sealed partial class AchiveManager : PlayerData<AchiveManager>
{
    private const string Key = "Data_dailyAchive";
    private const int MissionCount = 7;

    private List<CAchiveData> missions = [];

    public IReadOnlyList<CAchiveData> GetAchiveDataList() => missions;

    public int GetProgress(int type) => missions.Find(mission => mission.achiveType == type)?.progressValue ?? 0;

    /// <summary>Something that a mission may count has happened.</summary>
    public void UpdateMissionProgress(int type)
    {
        if (missions.Find(mission => mission.achiveType == type) is not { complete: false } counted) return;
        // A full mission that still waits for its claim is neither counted past its target nor
        // saved again.
        if (counted.progressValue >= counted.conditionValue) return;
        counted.progressValue++;
        SaveData();
    }

    /// <summary>The reward of a mission has been taken.</summary>
    public void CompleteMission(int code)
    {
        if (missions.Find(mission => mission.assetCode == code) is not { } done) return;
        done.complete = true;
        SaveData();
    }

    /// <summary>Whether the reward of a mission waits.</summary>
    public bool DailyMissionCheck() => missions.Exists(mission => !mission.complete && mission.progressValue >= mission.conditionValue);

    public override void BeginDay()
    {
        Draw();
        SaveData();
    }

    protected override void Read()
    {
        // Saved missions whose code has left the table are dropped, because a claim needs the
        // table row for its reward. A missing list, or one with nothing left, is replaced by a
        // fresh draw.
        missions = SaveFile.LoadList<CAchiveData>(Key)?.FindAll(mission => AssetManager.Instance.MissionList.isExist(mission.assetCode)) ?? [];
        if (missions.Count == 0) BeginDay();
    }

    protected override void Forget() => missions = [];

    protected override void BeginNew() => Draw();

    protected override void Write() => SaveFile.Save(Key, missions);

    private void Draw()
    {
        int level = GuildManager.Instance.GetLevel();
        // The stricter of the two levels decides: a row for level 2 whose type opens at 5 stays
        // out until level 5.
        var open = AssetManager.Instance.MissionList.FindAll(row => level >= Math.Max(row._level, OpensAt(row._achiveType)));
        // The request is capped by the open rows, so four open rows ask for four missions, not
        // seven.
        TaStdUtil.OutRandomRangeNumber(0, open.Count - 1, Math.Min(MissionCount, open.Count), out var drawn);
        missions = [.. drawn.Select(i => new CAchiveData
        {
            assetCode = open[i]._code,
            achiveType = open[i]._achiveType,
            conditionValue = open[i]._conditionValue,
        })];
    }

    /// <summary>The table would also give beginners what they cannot do yet.</summary>
    private static int OpensAt(int type) => type switch
    {
        defMissionType.Quest => BALANCE.GuildLV_Quest,
        defMissionType.Dissolve => BALANCE.GuildLV_ITEMSELL,
        _ => 0,
    };
}
