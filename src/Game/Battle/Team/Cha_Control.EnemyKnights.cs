namespace Drumroad.Game.Battle.Team;

/// <summary>Moves the other side's knights.</summary>
public sealed partial class Cha_Control
{
    private void MoveEnemy() { }
}
