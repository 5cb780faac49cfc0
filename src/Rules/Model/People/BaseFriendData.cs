namespace Drumroad.Rules.Model.People;

/// <summary>Another player, as lists show one.</summary>
public sealed class BaseFriendData
{
    public int userId;
    /// <summary>The list that it stands in, a <see cref="defFriendlType"/>.</summary>
    public int friendType;
    public string strNickName = "";
    public int iconIndex = 1;
    public int guildLevel = 1;
    public int pvpPoint = DEFINE.USER_START_PVP_POINT;
    public long loginDate;
    /// <summary>The knight that stands for the player.</summary>
    public int knightJobType = 1;
    public int knightLevel = 1;
    /// <summary>Was asked along today.</summary>
    public bool useFriend;
    /// <summary>Bread was sent and received today.</summary>
    public bool sendItem, recvItem;
    public string ClanName = "";
    public int vipPoint;
}
