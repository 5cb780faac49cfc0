namespace Drumroad.Game.Model.Economy;

/// <summary>One row of a transaction.</summary>
public sealed class CRewardData(int type = 0, long assetCode = 0, int count = 0, long itemId = 0, string resultStr = "")
{
    /// <summary>A <see cref="Tables.defRewardType"/>.</summary>
    public int type { get; set; } = type;
    /// <summary>What is granted or taken; for equipment that is taken, its instance id.</summary>
    public long assetCode { get; set; } = assetCode;
    /// <summary>Positive grants, negative takes.</summary>
    public int count { get; set; } = count;
    /// <summary>Instance id for granted equipment; 0 makes a new one.</summary>
    public long itemId { get; set; } = itemId;
    /// <summary>For an item: the count that it has afterwards, whatever it was.</summary>
    public string resultStr { get; set; } = resultStr;
}
