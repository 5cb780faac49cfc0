using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.Modes;

/// <summary>Knights against knights: the road has no level of its own.</summary>
internal class ArenaRules(Referee referee) : ModeRules(referee)
{
    public override void Prepare() => PvpManager.Instance.SetPvpDamageRate(0);
    public override void SetLevel(int segment) { }
}
