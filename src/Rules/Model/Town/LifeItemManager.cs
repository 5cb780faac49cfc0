using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Town;

/// <summary>What a finished piece of work in the town yields, and the life items that a save holds.</summary>
public sealed class LifeItemManager : PlayerData<LifeItemManager>
{
    private const string Key = "lifeItemDataList";
    private const int BestRoll = 1000;
    /// <summary>The piece that the guided tutorial has the player find.</summary>
    private const int FirstPiece = 20013004;
    private static readonly int[] workSteps =
    [
        TutorialStep.SearchSofa, TutorialStep.Mine, TutorialStep.MakeStones, TutorialStep.ChopWood, TutorialStep.Fish, TutorialStep.Garden,
        TutorialStep.Cook, TutorialStep.Write,
    ];

    public List<LifeItemData> myLifeItemDataList { get; } = [];

    /// <summary>Draws the yield of a building's level. <paramref name="isLesson"/> tells that the tutorial waited for it.</summary>
    public List<CRewardData> RewardItem_House(TaBuildData building, out bool isLesson)
    {
        int level = building.m_Data.m_level, lesson = Tutorial.Instance.TownStep;
        var rows = AssetManager.Instance.BuildReward.FindRewardList(building.m_Assset._code);
        isLesson = false;
        switch (rows.FirstOrDefault()?._rewardType)
        {
            case null:
                return [];
            case defRewardType.Gold or defRewardType.Cash or defRewardType.Item:
                isLesson = workSteps.Contains(lesson);
                return [.. Enumerable.Range(0, level).Select(_ => Reward(lesson == TutorialStep.Mine ? rows[0] : Roll(rows)))];
            case defRewardType.FreeGacha:
                isLesson = lesson == TutorialStep.OpenBox;
                int code = isLesson ? FirstPiece : RewardManager.Instance.GetRandomEquipCode(new() { minGrade = 1, maxGrade = level / 2 + 1, jobType = 0 });
                return [new(defRewardType.EquipItem, code, 1)];
            default:
                isLesson = lesson == TutorialStep.LightFire;
                var fitting = rows.FindAll(row => row._rewardLevel == level);
                return fitting.Count == 0 ? [] : [Reward(fitting[Chance.Range(0, fitting.Count)])];
        }
    }

    protected override void Read() => myLifeItemDataList.AddRange(SaveFile.LoadList<LifeItemData>(Key) ?? []);
    protected override void Forget() => myLifeItemDataList.Clear();

    protected override void BeginNew()
    {
        VersionManager.Save("life_data_ver", "141221a");
        Crypto.SetPrefsLong("lifeItemGenerateIndex", 0);
    }

    protected override void Write() => SaveFile.Save(Key, myLifeItemDataList);

    /// <summary>Probabilities are thresholds on one roll: the rarest row that it reaches comes out.</summary>
    private static AssetBuildReward Roll(List<AssetBuildReward> rows)
    {
        int roll = Chance.Range(1, BestRoll + 1);
        int kinds = rows.Max(row => row._subType), kind = kinds == 0 ? 0 : Chance.Range(1, kinds + 1);
        return rows.Where(row => row._subType == kind && row._probability >= roll).MinBy(row => row._probability) ?? rows[0];
    }

    private static CRewardData Reward(AssetBuildReward row) => new(row._rewardType, row._rewardItemCode, row._rewardItemCount);
}
