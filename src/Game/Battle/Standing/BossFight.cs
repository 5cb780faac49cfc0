/*
 * Keeps whether a boss is present and its share of health, and passes its arrival, wounds and fall
 * on to the display and the mode's rules. CallHelp needs Appear first, because the waves go on
 * only while bossAppear is true.
 */
namespace Drumroad.Game.Battle.Standing;

/// <summary>How the boss fares, and the help that it calls.</summary>
public sealed class BossFight(Referee referee)
{
    private Routine? extraAttack;

    public bool bossAppear { get; private set; }
    /// <summary>The share of its hit points that it has left.</summary>
    public float Health { get; private set; }

    public void Appear(int maxHp, int hp)
    {
        (bossAppear, Health) = (true, 1);
        // A boss that follows another must not inherit the waves still running for the earlier
        // one.
        extraAttack?.Stop();
        referee.Display.BossAppear(true, maxHp, hp);
        referee.Rules.BossCame();
    }

    public void Damage(float ratio, int damage, int remainHp)
    {
        Health = Math.Clamp(ratio, 0, 1);
        referee.Rules.BossHit(damage, remainHp);
        referee.Display.BossDamage(ratio, remainHp);
    }

    public void Fall()
    {
        (bossAppear, Health) = (false, 0);
        extraAttack?.Stop();
        referee.Display.BossAppear(false, 0, 0);
        referee.Road.Extras.StopAllExtraAttack();
        referee.Rules.BossFell();
    }

    public void CallHelp() => extraAttack = referee.StartRoutine(BossExtraAttack());

    /// <summary>Again and again: monsters, then meteors.</summary>
    private IEnumerator BossExtraAttack()
    {
        yield return Wait.Seconds(Chance.Range(2f, 4f));
        referee.Rules.BossAttacks();
        // Both conditions are read again after each wait of 4.5 to 6 seconds, so no further wave
        // is sent once the battle is over.
        for (bool callsMonsters = true; bossAppear && !referee.IsOver; callsMonsters = !callsMonsters)
        {
            if (callsMonsters) referee.Road.Extras.SummonExtraEnemyS(Chance.Range(3, 5));
            else referee.Road.Extras.StartMeteoDirect();
            yield return Wait.Seconds(Chance.Range(4.5f, 6f));
        }
    }
}
