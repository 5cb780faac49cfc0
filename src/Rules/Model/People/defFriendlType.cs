namespace Drumroad.Rules.Model.People;

/// <summary>The lists of the player's circle: friends, requests sent and received, recommendations.</summary>
public static class defFriendlType
{
    public const int None = 0, MyFriend = 1, Request = 2, Receive = 3, Recommend = 4;
}
