namespace Drumroad.Rules.Model.Economy;

/// <summary>One row of a transaction.</summary>
/// <param name="type">A <see cref="defRewardType"/>.</param>
/// <param name="assetCode">What is granted or taken; for equipment that is taken, its instance id.</param>
/// <param name="count">Positive grants, negative takes.</param>
public sealed record CRewardData(int type, long assetCode, int count)
{
    /// <summary>Granted equipment that found its bag full and waits in the mailbox.</summary>
    public bool IsMailed { get; init; }
}
