/*
 * Draws the goods for clearing a stage: rows of grade 1 are granted outright, while higher grades
 * get one or two draws that may each come to nothing.
 */
namespace Drumroad.Rules.Model.Economy;

public sealed partial class GuildManager
{
    private const int Certain = 10_000;

    /// <summary>Draws what clearing a stage brings; false when that is nothing.</summary>
    public bool GetStageReward(int stageId, out List<CRewardData> rewards)
    {
        rewards = [];
        if (AssetManager.Instance.StageList.FindID(stageId) is not { } stage) return false;
        var rows = AssetManager.Instance.GameReward.FindRewardList(stage._rewardCode);
        rewards.AddRange(rows.Where(row => row._grade == 1).Select(GetConfirmedRewardData));

        var chances = rows.FindAll(row => row._grade > 1);
        // The draws are independent, so the same row may come up twice.
        int draws = chances.Count == 0 ? 0 : Chance.Range(0, 100) < BALANCE.BonusRewardItemRate ? 2 : 1;
        for (int i = 0; i < draws; i++)
        {
            var row = chances[Chance.Range(0, chances.Count)];
            // The roll runs from 0 to 9,999, so a row at 10,000 passes every time.
            if (row._probability >= Chance.Range(0, Certain)) rewards.Add(GetConfirmedRewardData(row));
        }
        return rewards.Count > 0;
    }

    internal static CRewardData GetConfirmedRewardData(AssetGameReward row)
    {
        // Zeros are unused slots; without any code the reward keeps code 0.
        var codes = row._codes.Where(code => code != 0).ToArray();
        return new(row._rewardType, codes.Length == 0 ? 0 : codes[Chance.Range(0, codes.Length)], row._rewardValue);
    }
}
