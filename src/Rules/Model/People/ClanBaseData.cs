/*
 * Plain record of a clan; ClanManager holds one and adds spent bread to Point.
 */
namespace Drumroad.Rules.Model.People;

public sealed class ClanBaseData
{
    public int ClanID { get; set; }
    public string ClanName { get; set; } = "";
    public int Level { get; set; } = 1;
    public int Point { get; set; }
    public int SlotCount { get; set; } = 30;
    public int FlagIndex { get; set; }
}
