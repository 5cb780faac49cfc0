using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.Modes;

/// <summary>A knight on trial always meets monsters of the same level.</summary>
internal sealed class TestRules(Referee referee) : ModeRules(referee)
{
    private const int Level = 40;

    public override void SetLevel(int segment) => Road.stageLV = Level;
}
