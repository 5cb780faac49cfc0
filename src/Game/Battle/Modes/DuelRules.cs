/*
 * Sets the duel's damage rate from the first knight, or to 0 without one, then changes it in timed
 * steps; Begin decides whether a tip is shown.
 */
using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.Modes;

/// <summary>The longer knights fight a duel, the harder they hit.</summary>
internal sealed class DuelRules(Referee referee) : ArenaRules(referee)
{
    private const float RampEvery = 10, Ramp = 0.1f;
    private const int Ramps = 8;

    public override void Prepare()
    {
        PvpManager.Instance.SetPvpDamageRate(KnightManager.Instance.ltKnightPlayer.FirstOrDefault()?.CalculateAttackPower_Rate() ?? 0);
        Referee.StartRoutine(PvpTimeFlow());
    }

    public override void Begin()
    {
        var player = GuildManager.Instance;
        // True when just one heart is missing: with a maximum of 5, at 4 but not at 5 or 3.
        bool hadAllTickets = player.GetPvpHeart() == player.GetData().GetMaxHeart(1) - 1;
        if (hadAllTickets) Knights.Opening.ShowTip("tip_Stage_3");
    }

    private static IEnumerator PvpTimeFlow()
    {
        // Eight steps of 0.1, at 10, 20 and so on up to 80 seconds, come to 0.8 in all.
        for (int i = 0; i < Ramps; i++)
        {
            yield return Wait.Seconds(RampEvery);
            PvpManager.Instance.ChangePvpDamageRate(Ramp);
        }
    }
}
