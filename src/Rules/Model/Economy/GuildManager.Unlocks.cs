/*
 * Decides whether a condition is met by comparing the player's progress with a goal, both of which
 * can also be asked for separately.
 */
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model.Economy;

public sealed partial class GuildManager
{
    /// <summary>
    /// How many knights must have reached the level that a KnightLevel condition names.
    /// </summary>
    private const int KnightsAtLevel = 2;

    /// <summary>Whether the player has what a flag or a knight asks for (<see cref="UNLOCK"/>).</summary>
    public bool ValidFlagCheck(int condition, int value) => condition switch
    {
        UNLOCK.None => true,
        >= UNLOCK.GuildLevel and <= UNLOCK.StageClearCount => ValidFlagCheckValue(condition, value) >= FlagGoal(condition, value),
        _ => false,
    };

    /// <summary>How far the player has come towards it.</summary>
    public int ValidFlagCheckValue(int condition, int value) => condition switch
    {
        UNLOCK.GuildLevel => data.level,
        UNLOCK.Chapter => ScoreManager.Instance.GetHighChapterComplete(),
        UNLOCK.PvpWin => data.pvpAttackWin,
        UNLOCK.KnightLevel => KnightManager.Instance.ltKnightPlayer.Count(knight => knight.level >= value),
        UNLOCK.KnightCount => KnightManager.Instance.GetCount(),
        UNLOCK.StageClearCount => ScoreManager.Instance.m_scoreList.Sum(score => score.m_Data.m_ClearCount),
        _ => 0,
    };

    /// <summary>
    /// For KnightLevel the value is a level, not a count: with 30, progress counts the knights at
    /// level 30 or above, and the goal is 2.
    /// </summary>
    public static int FlagGoal(int condition, int value) => condition == UNLOCK.KnightLevel ? KnightsAtLevel : value;
}
