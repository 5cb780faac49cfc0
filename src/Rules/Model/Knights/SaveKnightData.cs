namespace Drumroad.Rules.Model.Knights;

/// <summary>What the save file keeps of a knight. Times are milliseconds of the game clock.</summary>
public class SaveKnightData
{
    /// <summary>The code for a knight of the player; -1 for one that is only shown.</summary>
    public long id;
    public int code;
    /// <summary>The player's own name for the knight, or empty.</summary>
    public string? name;
    /// <summary>What it does in the town: an <see cref="eKnightActionType"/>.</summary>
    public int actionType;
    public int level;
    public int exp;
    public int levelGrade;
    public int weaponLevel;
    /// <summary>It has given its present of the day.</summary>
    public bool missionReward;
    /// <summary>It is away on an expedition.</summary>
    public bool enterRaid;
    public long updateTime;
    /// <summary>The look of head, body, glasses and pet: the code of a piece, negative while that look is hidden, 0 for none.</summary>
    public int equipCode1, equipCode2, equipCode3, equipCode4;
    public int actionEnergy;
    /// <summary>When the current point of energy began to charge; 0 when none does.</summary>
    public long actionChargeTime;

    public SaveKnightData() { }

    public SaveKnightData(SaveKnightData other)
    {
        id = other.id;
        code = other.code;
        name = other.name;
        actionType = other.actionType;
        level = other.level;
        exp = other.exp;
        levelGrade = other.levelGrade;
        weaponLevel = other.weaponLevel;
        missionReward = other.missionReward;
        enterRaid = other.enterRaid;
        updateTime = other.updateTime;
        equipCode1 = other.equipCode1;
        equipCode2 = other.equipCode2;
        equipCode3 = other.equipCode3;
        equipCode4 = other.equipCode4;
        actionEnergy = other.actionEnergy;
        actionChargeTime = other.actionChargeTime;
    }
}
