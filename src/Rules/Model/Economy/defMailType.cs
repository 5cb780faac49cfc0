namespace Drumroad.Rules.Model.Economy;

/// <summary>Where a mail comes from.</summary>
public static class defMailType
{
    public const int
        Attendance = 2, MaxInven = 4, BillingItem = 7, Days30Reward = 8, GMSend = 16, RewardItem = 36, AdsReward = 55;
}
