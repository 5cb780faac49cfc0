/*
 * Plain record of a member; ClanManager finds it by UserID and raises its Point.
 */
namespace Drumroad.Rules.Model.People;

public sealed class ClanMemberData
{
    public int UserID { get; set; }
    public string NickName { get; set; } = "";
    public int Point { get; set; }
    public int guildLevel { get; set; } = 1;
    public DateTime loginDate { get; set; }
}
