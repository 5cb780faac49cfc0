/*
 * Scores each boss and wears the knights down while one is present. Routines tick once a second
 * until the battle is over: the one from Prepare counts bossTime, and one per fighter, started by
 * Joined, deals growing damage. BossFell and Finish both lead to ScoreBoss, which uses up the time
 * and hits gathered so far.
 */
using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.Modes;

/// <summary>Boss after boss comes, and each is scored. While one is near, every second hurts more.</summary>
internal sealed class DefenceRules(Referee referee) : ModeRules(referee)
{
    private const int LevelsPerWave = 18, FirstCreep = 30, CreepGrowth = 2;
    private const int StoneKinds = 4, LeastStones = 5, StonesPerWave = 2;

    private int bossCount = 1, bossTime, damageCount;

    public override void Prepare()
    {
        Referee.Run.SetScore(0);
        Referee.StartRoutine(DefenseTimeCount());
    }

    public override void Joined(int chaIndex)
    {
        var fighter = Referee.Vitals[chaIndex];
        // A value above 0 means that a Creep routine already runs for this fighter, so joining
        // again only sets its damage back to 30.
        bool creeps = fighter._grDamage > 0;
        fighter._grDamage = FirstCreep;
        if (!creeps) Referee.StartRoutine(Creep(fighter, chaIndex));
    }

    public override void SetLevel(int segment)
    {
        Road.stageLV = LevelsPerWave * segment;
        Road.goldDropLv++;
    }

    public override void Wounded(int chaIndex, HitKind kind)
    {
        // Creep deals Unguarded damage, which is left out so that its ticks do not swell the hit
        // count in the score.
        if (kind != HitKind.Unguarded) damageCount++;
    }

    public override void BossCame()
    {
        // The count also runs between bosses, so that waiting time is thrown away here.
        bossTime = 0;
        base.BossCame();
    }

    public override void BossFell() => ScoreBoss();

    public override void DropForBoss(Vector3 place) => Road.Drops.DropStones(Chance.Range(0, StoneKinds), StonesPerWave * Road.goldDropLv + LeastStones, place);

    public override void Finish()
    {
        if (Referee.Boss.bossAppear) ScoreBoss();
    }

    private void ScoreBoss()
    {
        var score = new DefenceScore(++bossCount, Referee.Boss.Health, bossTime, damageCount);
        bossTime = damageCount = 0;
        Referee.Run.AddScore(score.Total);
        Display.ShowDefenseScore(score);
    }

    private IEnumerator DefenseTimeCount()
    {
        while (!Referee.IsOver)
        {
            yield return Wait.Seconds(1);
            bossTime++;
        }
    }

    private IEnumerator Creep(statCharacter fighter, int chaIndex)
    {
        while (!Referee.IsOver)
        {
            yield return Wait.Seconds(1);
            if (Referee.IsOver || !Referee.Boss.bossAppear || !fighter._life) continue;
            // Raised before it is dealt: the first hit is 32, the next 34. Without a boss, or
            // while the fighter is down, it keeps its value.
            fighter._grDamage += CreepGrowth;
            if (Referee.Vitals.Damage(fighter._grDamage, chaIndex, HitKind.Unguarded, default)) Knights.DeadReady(chaIndex);
        }
    }
}
