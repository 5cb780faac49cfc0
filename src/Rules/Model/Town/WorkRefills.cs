using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Town;

/// <summary>More work at a building whose day's work is done: the first pieces for a film each, then some for gems.</summary>
public static class WorkRefills
{
    private const int ForFilms = 3, MostPerDay = 5;

    public static bool AreLeft(TaBuildData building) => building.m_Data.m_chargeCount < MostPerDay;
    public static bool IsForFilm(TaBuildData building) => building.m_Data.m_chargeCount < ForFilms;

    /// <summary>In gems; 0 while a film pays.</summary>
    public static int Price(TaBuildData building) =>
        IsForFilm(building) ? 0 : BALANCE.CostBonusAction(building.m_Data.m_level, (int)building.m_Data.m_chargeCount);

    /// <summary>Whether there is one to be had; a refusal is told.</summary>
    public static bool Check(TaBuildData building)
    {
        bool isOffered = building.m_Assset._buildType == defHouseBuildType.Product && AreLeft(building);
        if (!isOffered) Signals.Refuse("errorMsg_018");
        return isOffered;
    }

    /// <summary>Pays the gems for one. False when it was refused.</summary>
    public static bool Buy(TaBuildData building) =>
        Check(building) && RewardManager.Instance.Create(defRewardType.Cash, 0, -Price(building), defRewardPacket.ChargeBuild, success: () => Grant(building));

    /// <summary>Adds one that has been paid for, with gems or with a film.</summary>
    public static void Grant(TaBuildData building)
    {
        building.m_Data.m_chargeCount++;
        BuildManager.Instance.SetBuildPoint(building, building.GetPoint() + 1);
    }
}
