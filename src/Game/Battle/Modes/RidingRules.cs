using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.Modes;

/// <summary>A rider follows a lane of coins until the time is up.</summary>
internal sealed class RidingRules(Referee referee) : ModeRules(referee)
{
    public override void Prepare() => Road.StartRoutine(Road.Spawner.RndRegenPosX());
    public override void Spawn() => Road.Spawner.LayCoin();
    public override void TimeOver() => Knights.FinishRideStage();
}
