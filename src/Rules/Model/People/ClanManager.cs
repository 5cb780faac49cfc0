namespace Drumroad.Rules.Model.People;

/// <summary>The player's clan. Nobody founds clans in this edition, so it has no members; what asks for them finds none.</summary>
public sealed class ClanManager : Singleton<ClanManager>
{
    public ClanBaseData m_clanData { get; } = new();
    public List<ClanMemberData> m_memberList { get; } = [];

    /// <summary>The place of a member, or -1.</summary>
    public int GetIndex(int userId) => m_memberList.FindIndex(member => member.UserID == userId);

    /// <summary>The player has spent bread on the road, which counts for the clan.</summary>
    public void AddPoint(int hearts)
    {
        if (m_memberList.ElementAtOrDefault(GetIndex(UserManager.Instance.UserId)) is not { } member) return;
        member.Point += hearts;
        m_clanData.Point += hearts;
    }
}
