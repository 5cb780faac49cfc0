using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.Modes;

/// <summary>A daily quest is as hard as the level that the player has reached in it.</summary>
internal class QuestRules(Referee referee) : ModeRules(referee)
{
    private const int LevelsPerQuest = 6;

    public override void SetLevel(int segment)
    {
        int quest = Referee.Run.dungeonLevel;
        (Road.stageLV, Road.goldDropLv) = ((Stage?._level ?? 0) + LevelsPerQuest * (quest - 1) + segment, quest);
    }
}
