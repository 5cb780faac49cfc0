using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Modes;

/// <summary>In the fortress the player is warned not to touch anybody.</summary>
internal sealed class UndeadRules(Referee referee) : ModeRules(referee)
{
    public override void Begin() => Knights.Opening.ShowTip("UndeadGuideMsg", Opening.LongTip);
}
