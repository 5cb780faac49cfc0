/*
 * Keeps the circle as one flat list in which friendType tells the lists apart, and remembers one
 * chosen friend beside it. The base class decides when to read, write and forget; reading passes
 * each stored entry through IsWelcome, which sets the limits. The chosen friend is not saved and
 * stays the same until InitSelectFriend or Forget drops it.
 */
using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.People;

/// <summary>The player's circle. Nobody joins it in this edition; a list from an older save is kept.</summary>
public sealed class FriendManager : PlayerData<FriendManager>
{
    private const string Key = "friend_data_list", StampKey = "friend_data_ver", Stamp = "151005a";
    private const int MaxFriends = 50, MaxRecommended = 12;

    private readonly List<BaseFriendData> friends = [];
    private BaseFriendData? selectFriendData;

    /// <summary>How many stand in a list (<see cref="defFriendlType"/>).</summary>
    public int GetCount(int friendType) => GetFriendList(friendType).Count();

    /// <summary>A list, the strongest first.</summary>
    public IEnumerable<BaseFriendData> GetFriendList(int friendType) => friends
        .Where(friend => friend.friendType == friendType)
        .OrderByDescending(friend => friend.guildLevel)
        .ThenByDescending(friend => friend.knightLevel)
        .ThenByDescending(friend => friend.loginDate);

    /// <summary>Chooses a friend who was not asked along today.</summary>
    public BaseFriendData? SelectHouseFriend() =>
        selectFriendData ??= GetFriendList(defFriendlType.MyFriend).FirstOrDefault(friend => !friend.useFriend);

    public BaseFriendData? GetSelectFriendData() => selectFriendData;
    public void InitSelectFriend() => selectFriendData = null;

    /// <summary>Friends send no knight along.</summary>
    public KnightPlayer? GetSelectFriendPlayer() => null;

    public override void BeginDay()
    {
        foreach (var friend in friends) friend.sendItem = false;
        SaveData();
    }

    /// <summary>
    /// Entries join one at a time because IsWelcome compares with those already in: of two with the
    /// same list and user, the first stays.
    /// </summary>
    protected override void Read()
    {
        Forget();
        foreach (var friend in Crypto.GetPrefsRecord<List<BaseFriendData?>>(Key) ?? [])
            if (friend is not null && IsWelcome(friend)) friends.Add(friend);
    }

    protected override void Forget()
    {
        friends.Clear();
        InitSelectFriend();
    }

    /// <summary>
    /// Nothing to fill: SetDefaultData calls Forget first, so the empty list is what gets written.
    /// </summary>
    protected override void BeginNew() { }

    protected override void Write()
    {
        Crypto.SetPrefsString(StampKey, Stamp);
        Crypto.SetPrefsRecord(Key, friends);
    }

    /// <summary>
    /// Limits hold per list, so one user may stand in several. An unknown friendType has a limit of
    /// 0 and is dropped, as is a 51st friend or a 13th recommendation.
    /// </summary>
    private bool IsWelcome(BaseFriendData friend)
    {
        int max = friend.friendType switch
        {
            defFriendlType.MyFriend or defFriendlType.Request or defFriendlType.Receive => MaxFriends,
            defFriendlType.Recommend => MaxRecommended,
            _ => 0,
        };
        return GetCount(friend.friendType) < max && !friends.Exists(other => other.friendType == friend.friendType && other.userId == friend.userId);
    }
}
