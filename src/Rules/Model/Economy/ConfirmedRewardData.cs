namespace Drumroad.Rules.Model.Economy;

/// <summary>A reward as it is shown to the player.</summary>
public sealed record ConfirmedRewardData(int rewardType, int itemCode, int count);
