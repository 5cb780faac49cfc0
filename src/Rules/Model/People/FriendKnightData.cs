namespace Drumroad.Rules.Model.People;

/// <summary>What the save file keeps of a knight that is not the player's. Codes of 0 are empty places.</summary>
public sealed class FriendKnightData
{
    public long knightId;
    public int knightCode;
    public int knightLevel;
    public int weaponLevel;
    /// <summary>Head, body, glasses, pet; the wing is the fifth.</summary>
    public int equipCode1, equipCode2, equipCode3, equipCode4;
    public int equipUpgrade1, equipUpgrade2, equipUpgrade3, equipUpgrade4;
    public int equipCode5;
    public int equipUpgrade5;
    public int costumeCode1, costumeCode2, costumeCode3, costumeCode4;
}
