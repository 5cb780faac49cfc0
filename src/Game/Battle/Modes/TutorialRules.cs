/*
 * Leads the player through casting each knight's ultimate on a giant. BossAttacks fills the gauges
 * and holds time at the lesson's pace, UltimateBegan frees it, and UltimateEnded either holds it
 * again for the next charged knight or kills the giant.
 */
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Modes;

/// <summary>The first fight. Nobody loses hit points; the giant falls once each knight has cast its ultimate.</summary>
internal sealed class TutorialRules(Referee referee) : ModeRules(referee)
{
    private const int GiantHp = 200;
    private const float GiantAhead = 45, GiantRadius = Drum.Radius + 30;

    private bool hasExplained;

    public override int Meteors => 1;

    private IEnumerable<int> Team => Enumerable.Range(0, Knights.allyChaCount);

    /// <summary>
    /// Only the level is set to 0; hit points and attack are still worked out from the road's
    /// level.
    /// </summary>
    public override MonsterStats StatsOf(AssetMonData monster, int hpPlus) => base.StatsOf(monster, hpPlus) with { Level = 0 };

    public override MonsterRole CastBoss(AssetMonData? boss)
    {
        Road.Spawner.MoveSpawnPoint(GiantAhead, GiantRadius);
        return new(EnemyKind.TutorialBoss, GiantHp);
    }

    public override void BossAttacks()
    {
        // If a gauge filled up earlier in the fight, UltimateCharged has already explained it, and
        // the gauges are not filled here.
        if (hasExplained) return;
        foreach (int knight in Team) Referee.Vitals.ChargeUltimate(knight, 1);
        Display.PointAt(0);
        AwaitCast();
    }

    public override void UltimateCharged(int chaIndex)
    {
        if (hasExplained) return;
        hasExplained = true;
        Display.TutorialAddOn("tutosub14");
        Display.PointAt(chaIndex);
    }

    public override void UltimateBegan() => Time.Free(this);

    /// <summary>Points at the next gauge that is ready, or ends the lesson.</summary>
    public override void UltimateEnded()
    {
        // The default is -1 because 0 is a knight. With knights 1 and 2 still charged this gives
        // 1; with none, the giant is killed and the mark is given -1.
        int next = Team.FirstOrDefault(knight => Referee.Vitals[knight].IsCharged, -1);
        if (next < 0) Knights.BossKillDirect();
        else AwaitCast();
        Display.ShowUltimateSkillMark(next);
    }

    public override void TimeOver() => Knights.BossKillDirect();

    private void AwaitCast()
    {
        if (!Knights.stageFinish) Time.Hold(this, BattleMode.LessonPace);
    }
}
