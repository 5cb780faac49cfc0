namespace Drumroad.Game.Battle.Standing;

/// <summary>Whatever shows a battle to the player. It is told how things stand, and decides none of it.</summary>
public interface IBattleDisplay : IFighterDisplay, IStageDisplay, IAnnouncer
{
    /// <summary>Another screen lies over the battle.</summary>
    bool HasOpenScreen { get; }
}
