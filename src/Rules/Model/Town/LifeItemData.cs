namespace Drumroad.Rules.Model.Town;

/// <summary>What the save file keeps of a thing that a knight works with in the town.</summary>
public sealed class LifeItemData
{
    public long id;
    public int code;
    /// <summary>A <see cref="Knights.eKnightActionType"/>.</summary>
    public int actionType = Knights.eKnightActionType.MINING;
    public long workKnightId;
}
