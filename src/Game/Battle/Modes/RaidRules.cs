/*
 * Runs a fight against a giant whose level and hit points come from GuildManager rather than from
 * the stage. Prepare clears the score and the temporary damage, StatsOf brings the giant in with
 * the hit points it has left, and BossHit adds up the damage and writes the rest back. When the
 * time runs out, the run fails.
 */
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Modes;

/// <summary>The clan's giant keeps its wounds from run to run, and the damage done to it is the score.</summary>
internal sealed class RaidRules(Referee referee) : ModeRules(referee)
{
    private const int MostTips = 3, LevelsPerGiant = 100, ExtraAttack = 100;
    private const float GiantAhead = 33.46f, RumbleTime = 2;
    private static readonly Vector3 rumble = new(0, -0.2f, 0);

    private static GuildManager Player => GuildManager.Instance;
    private BulletManager Shots => Referee.World.FindTag<BulletManager>("bulletManager")!;

    public override void Prepare()
    {
        Shots.SetMapChild();
        Referee.Run.SetScore(0);
        Referee.Run.SetTempDamage(0);
    }

    public override void Begin()
    {
        int shown = Preferences.GetInt("clanMsgCount");
        // The count is kept in the preferences, so it carries over between runs and the tip stops
        // after three showings.
        if (shown >= MostTips) return;
        Preferences.SetInt("clanMsgCount", shown + 1);
        Knights.Opening.ShowTip("RaidGuideMsg");
    }

    /// <summary>
    /// The segment plays no part: at raid level 3, each pass is at level 300.
    /// </summary>
    public override void SetLevel(int segment) => Road.stageLV = LevelsPerGiant * Player.GetRaidBossLV();

    public override MonsterStats StatsOf(AssetMonData monster, int hpPlus) =>
        new(Road.stageLV, Player.GetRaidBossMaxHP(), Player.GetRaidBossHP(), MonsterStats.SetEnemyAtk(monster._atk, Road.stageLV) + ExtraAttack);

    /// <summary>
    /// The base is not called, so the giant's coming does not call for help.
    /// </summary>
    public override void BossCame() => Knights.VibrationContinue(RumbleTime, rumble, true);

    public override void BossHit(int damage, int remainHp)
    {
        Referee.Run.AddScore(damage);
        Referee.Run.AddTempDamage(damage);
        // Blows that land while the scene changes come after the result.
        if (Referee.Run.isStartGame) Player.SetRaidBossHP(remainHp);
    }

    public override void TimeOver() => Knights.StageFail();

    /// <summary>
    /// Reached through the base CastBoss for a boss index of 1000 or more, and also for no boss at
    /// all, since comparing null with a number gives false.
    /// </summary>
    protected override MonsterRole CastGiant()
    {
        Shots.SetDummyRaidBullet(new(Road.Land.FirstLand.Part("d").SetParent(null)));
        Road.Spawner.MoveSpawnPoint(GiantAhead, Drum.Radius);
        return new(EnemyKind.RaidBoss);
    }
}
