/*
 * Sets up a night ride on a cart that can take 20 hits and decides how it ends: lost when the cart
 * has taken its last hit, won when the time is up.
 */
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Modes;

/// <summary>The knights ride on a cart and keep the flyers off it until it arrives.</summary>
internal sealed class TransportRules(Referee referee) : QuestRules(referee)
{
    private const int CartsHits = 20;

    public override void Prepare() => Referee.Charge.Entrust(CartsHits);

    public override void CallCompany()
    {
        Knights.nightTime = true;
        Knights.Steering.SetSideLimit(Referee.Mode.SideLimit);
        Road.Rotation_Run(Knights.Formation.MAXSPEED);
        Knights.Cart = new(Knights);
    }

    public override void Begin() => Knights.Opening.ShowTip("TransportGuideMsg", Opening.LongTip);

    public override void LoseCharge()
    {
        base.LoseCharge();
        // Needs the cart made in CallCompany, which must have run first.
        Knights.Cart!.ThrowOffCart();
    }

    public override void TimeOver() => Knights.StageClear();
}
