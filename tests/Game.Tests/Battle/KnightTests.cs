/*
 * Checks the rules of a stage from the knights' side: how much damage a blow does, which hits
 * count, how the stage ends, and where knights stand while steered, left alone or casting. Each
 * test enters a stage and acts through Knights or through fed input. Where movement or a delay
 * matters, it lets time run before it looks. Tables of cases set the knight's state anew for each
 * row, so rows do not depend on one another.
 */
using Drumroad.Game.App;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Tests.Battle;

public sealed class KnightTests : StageFixture
{
    [Fact]
    public void Damage_grows_with_rage_skill_and_critical_blows()
    {
        Enter();
        var target = new SceneObject("target");
        (string Case, bool Auto, float Rage, float Skill, int Rate, int Extra, bool Dodged, int Power, int Damage)[] cases =
        [
            ("steered", false, 1, 1.2f, 0, 50, false, 100, 100),
            ("on their own", true, 1, 1.2f, 0, 50, false, 100, 120),
            ("enraged", false, 2.5f, 1, 0, 50, false, 100, 250),
            ("always critical", false, 1, 1, 1000, 50, false, 99, 148),
            ("after a dodge", false, 1, 1, 0, 100, true, 100, 200),
        ];
        // Skill counts only for knights on their own: 100 stays 100 when steered and becomes 120
        // otherwise. A rate of 1000 is always critical, and 99 with 50 percent extra is 148.5, cut
        // to 148. A dodge makes the next blow critical even at rate 0.
        var knight = Knights.cha[0];
        foreach (var c in cases)
        {
            Knights.SetAutoOn(c.Auto);
            (knight.Power._powerBoost_rage, knight.Power._powerBoost_freeStyle) = (c.Rage, c.Skill);
            (knight.Power._criticalRate, knight.Power._criticalPower, knight.Power._dodgeAttack) = (c.Rate, c.Extra, c.Dodged);
            // The impact writes its damage into the blow, so each case needs a fresh one.
            var blow = Blow(c.Power);
            Knights.BulletShootImpact(target, default, blow);
            Assert.True(c.Damage == blow._damage, $"{c.Case}: {blow._damage}");
            // The bonus of a dodge is spent by a single blow.
            Assert.False(knight.Power._dodgeAttack);
        }
    }

    [Fact]
    public void Hits_count_only_on_those_who_can_be_hit()
    {
        Enter();
        (string Case, Action<stageCharacter> Set, bool Counts)[] cases =
        [
            ("running", _ => { }, true),
            ("not ready", k => k._ready = false, false),
            ("rolling", k => k.Begin(Busy.Dodging), false),
            ("casting", k => k.Begin(Busy.Casting), false),
            ("recovering", k => k._behit = true, false),
            ("dead", k => k._life = false, false),
        ];
        foreach (var c in cases)
        {
            var knight = Knights.cha[1];
            (knight._life, knight._ready, knight._behit) = (true, true, false);
            // Earlier rows leave causes such as Casting behind; they have to end before the next
            // state is set.
            knight.EndAll();
            c.Set(knight);
            Assert.True(c.Counts == Knights.BulletHit(Blow(), 1), c.Case);
        }
        // Knight 0 is treated differently from knight 1: while it recovers, the first hit is lost
        // but the second counts.
        var swallowed = Knights.cha[0];
        swallowed._behit = true;
        Assert.False(Knights.BulletHit(Blow(), 0));
        Assert.True(Knights.BulletHit(Blow(), 0), "only one hit in a row is swallowed");
    }

    [Fact]
    public void The_shots_of_a_time_out_get_through_any_armour()
    {
        Enter();
        const int finishShot = 999;
        // The hit must both count and kill.
        Assert.True(Knights.BulletHit(World.FindComponent<BulletManager>()!.SelectEnemyBullet(finishShot), 1));
        Assert.False(Knights.cha[1]._life);
    }

    [Theory]
    [InlineData(GAMEMODE.EXPLORE, true, 2.6f, "Reward")]
    [InlineData(GAMEMODE.UNDEAD, false, 2, "Reward")]
    [InlineData(GAMEMODE.TUTORIAL, true, 2.6f, "House")]
    public void Stage_ends_once_and_hands_over(int mode, bool clear, float seconds, string scene)
    {
        // The play data is set before entering, since the result is read from it at the end.
        StageManager.Instance.GetPlayData().SetStart(1, mode, AssetManager.Instance.StageList[0]!.ID, 1);
        Enter(mode);
        if (clear) Knights.StageClear();
        else Knights.StageFail();
        // Whatever else happens now comes too late.
        Knights.StageFail();
        Knights.StageClear();
        Assert.False(Knights.BulletHit(Blow(), 0));

        // The limit of ten seconds turns a stage that never hands over into a failure instead of
        // an endless loop.
        double start = Time.Now;
        while (!GameManager.Instance.loadSceneOn && Time.Now < start + 10) World.Step();
        Assert.Equal(seconds, (float)(Time.Now - start), 0.1f);
        Assert.Equal(scene, GameManager.Instance.nextSceneName);
        // The late calls to fail and clear must not have changed the result: a failed stage stays
        // failed.
        if (scene == "Reward") Assert.Equal(clear, StageManager.Instance.GetPlayData().IsClear());
    }

    [Fact]
    public void Knights_line_up_behind_the_steered_one_and_flank_it_otherwise()
    {
        Enter();
        // The finger goes down at the left and is then dragged to the right edge, which takes the
        // leader to X 9, with the others 3 and 6 behind.
        Input.Feed(new(100, 100), true);
        Run(0.05f);
        Input.Feed(new(Screen.Width, 100), true);
        Run(2);
        var (led, second, third) = (Place(0), Place(1), Place(2));
        Assert.Equal(9, led.X, 0.1f);
        Assert.Equal(new(led.X, 0, led.Z - 3), second, (a, b) => Vector3.Distance(a, b) < 0.3f);
        Assert.Equal(new(led.X, 0, led.Z - 6), third, (a, b) => Vector3.Distance(a, b) < 0.3f);

        Input.Feed(default, false);
        // Each changes lanes at moments of its own.
        bool Flank() => Place(0).X - Place(1).X > 2.5f && Place(2).X > Place(0).X && Place(1).Z < Place(0).Z && Place(2).Z < Place(0).Z;
        // Looks once a second, for up to eight seconds, and stops as soon as one knight is on
        // either side of the leader and both are behind it.
        for (int tries = 0; tries < 8 && !Flank(); tries++) Run(1);
        Assert.True(Flank());
    }

    [Fact]
    public void Two_who_cast_at_the_edge_of_an_empty_road_both_find_room_on_it()
    {
        Enter();
        Input.Feed(new(Screen.Width, 100), true);
        Run(0.05f);
        // Dragging from the right edge to the left takes the leader to the left edge of the road.
        Input.Feed(new(0, 100), true);
        Run(0.5f);
        // Clears the road of everything live, so that nothing there influences where the knights
        // go.
        foreach (var thing in Knights.Referee.Road.Slots.Live) thing.Destroy();
        Input.Feed(default, false);
        Run(0.1f);
        Knights.UltimateSkillCast(1);
        // By now the leader, too, wants to flank: beyond the edge.
        Run(0.3f);
        Knights.UltimateSkillCast(0);
        Run(1);
        Assert.True(Knights.cha[0]._ultimateSkillOn && Knights.cha[1]._ultimateSkillOn);
        // Both casts must be running at the same time, with room between them, although the leader
        // started at the edge.
        Assert.True(MathF.Abs(Place(0).X - Place(1).X) > 3);
    }

    private Vector3 Place(int index) => Knights.cha[index]._body!.Position;
}
