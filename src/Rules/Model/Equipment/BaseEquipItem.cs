namespace Drumroad.Rules.Model.Equipment;

/// <summary>What the save file keeps of a piece of equipment.</summary>
public sealed class BaseEquipItem
{
    /// <summary>0 for nothing, -1 for a piece that only a shown knight wears.</summary>
    public long id;
    public int code;
    /// <summary>Who wears it; 0 while it lies in the bag.</summary>
    public int knightCode;
    public int upgrade;
    /// <summary>1 locks the piece: it cannot be given away.</summary>
    public int param1;
    /// <summary>When it was last put on, taken off or changed.</summary>
    public long updateTime;
    /// <summary>The player has not looked at it yet.</summary>
    public bool newMark;
}
