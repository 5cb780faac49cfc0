using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model.Town;

/// <summary>What a piece of work in the town costs and brings. A bed turns its points into energy; anything else turns energy into goods.</summary>
public static class TownWork
{
    public static bool IsRest(TaBuildData building) => building.m_Assset._buildType == defHouseBuildType.Energy;

    /// <summary>What a knight with so much energy has when it is done.</summary>
    public static int EnergyAfter(TaBuildData building, int energy) =>
        IsRest(building) ? Math.Min(KnightData.MaxEnergy, energy + building.GetPoint()) : energy - building.m_Assset._requireEnergy;

    /// <summary>Spends and grants in one go. False when the goods do not fit the bag: nothing was spent then.</summary>
    public static bool Finish(TaBuildData building, KnightPlayer knight)
    {
        int before = knight.GetActionEnergy(), after = EnergyAfter(building, before);
        int points = building.GetPoint() - (IsRest(building) ? after - before : 1);
        var packet = new CUserRewardPacket(defRewardPacket.Product);
        bool isLesson = Tutorial.Instance.TownStep == TutorialStep.Sleep;
        if (!IsRest(building)) packet.rewardList.AddRange(LifeItemManager.Instance.RewardItem_House(building, out isLesson));
        if (!RewardManager.Instance.Create(packet)) return false;

        knight.SetActionEnergy(Math.Clamp(after, 0, KnightData.MaxEnergy));
        BuildManager.Instance.SetBuildPoint(building, Math.Max(0, points));
        if (!IsRest(building)) AchiveManager.Instance.UpdateMissionProgress(defMissionType.Product);
        if (isLesson) Tutorial.Instance.CompleteTutorialIndex();
        return true;
    }
}
