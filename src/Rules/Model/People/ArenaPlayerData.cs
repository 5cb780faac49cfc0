using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.People;

/// <summary>The opponent on a step of the arena's ladder (1 to 10).</summary>
public sealed record ArenaPlayerData(int arenaIndex, int pvpRank, EnemyKnightList Team)
{
    public string nickName => Team.m_FriendData?.strNickName ?? "";
    public int guildLevel => Team.m_FriendData?.guildLevel ?? 0;
    public int GetKnightCount() => Team.GetCount();
    public KnightPlayer? GetPvpPlayer(int index) => Team.GetPvpPlayer(index);
}
