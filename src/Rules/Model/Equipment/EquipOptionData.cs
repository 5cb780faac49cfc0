namespace Drumroad.Rules.Model.Equipment;

/// <summary>A filter for drawing equipment. A number at its default lets the draw choose.</summary>
public sealed class EquipOptionData
{
    public int minGrade, maxGrade;
    /// <summary>A <see cref="defEquipSlotType"/>.</summary>
    public int equipType;
    public int sexType = -1, jobType = -1;
    public int rarity;
    /// <summary>0 draws ordinary pieces, anything else those of that event.</summary>
    public int eventType;
}
