/*
 * Tells whether the player's progress meets a requirement: ValidFlagCheck picks a measure from the
 * guild data, ScoreManager or KnightManager by the condition code and compares it with the value.
 * An unknown code counts as not met.
 */
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Model.Runs;

namespace Drumroad.Game.Model.Economy;

public sealed partial class GuildManager
{
    /// <summary>
    /// So many knights must each have the level: for a value of 10, levels 12 and 9 fail, 12 and 10
    /// pass.
    /// </summary>
    private const int KnightsAtLevel = 2;

    /// <summary>Whether the player has what a flag or a mission asks for (<see cref="UNLOCK"/>).</summary>
    public bool ValidFlagCheck(int condition, int value) => condition switch
    {
        UNLOCK.None => true,
        UNLOCK.GuildLevel => data.level >= value,
        UNLOCK.Chapter => ScoreManager.Instance.GetHighChapterComplete() >= value,
        UNLOCK.PvpWin => data.pvpAttackWin >= value,
        UNLOCK.KnightLevel => KnightManager.Instance.ltKnightPlayer.Count(knight => knight.level >= value) >= KnightsAtLevel,
        UNLOCK.KnightCount => KnightManager.Instance.GetCount() >= value,
        UNLOCK.StageClearCount => ScoreManager.Instance.m_scoreList.Sum(score => score.m_Data.m_ClearCount) >= value,
        _ => false,
    };
}
