namespace Drumroad.Rules.Model.Economy;

/// <summary>One transaction: all that it grants and takes. What else changes with it is up to the rule that sends it.</summary>
public sealed class CUserRewardPacket(int reqType = defRewardPacket.None, bool showUI = true)
{
    /// <summary>After the transaction, with the drawn pieces in place of the draws.</summary>
    public readonly List<CRewardData> rewardList = [];

    public int reqType { get; set; } = reqType;
    /// <summary>Granted rows go to the reward toast; without it, to the list of the last draw.</summary>
    public bool showUI { get; set; } = showUI;

    public void AddReward(int type, long assetCode, int count) => rewardList.Add(new(type, assetCode, count));
}
