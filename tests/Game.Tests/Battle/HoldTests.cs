/*
 * Checks states that several causes can hold at once: the pace of time, a knight's armour and
 * freedom to act, the darkness over the road, and the entrance of a boss. Each test lets causes
 * overlap, ends them in an awkward order and looks at what remains. Except for the one that drives
 * a bare stageCharacter, they enter a stage first and let time run between the steps.
 */
using Drumroad.Game.App;
using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Tests.Battle;

/// <summary>Several causes hold one thing: whichever ends frees only its own.</summary>
public sealed class HoldTests : StageFixture
{
    [Fact]
    public void The_slowest_of_all_holds_sets_the_pace_of_time()
    {
        SceneManager.Instance.StartScene(eSceneType.Game);
        Enter();
        var camera = World.FindComponent<Camera_Main>()!;
        Time.Hold(this, BattleMode.LessonPace);
        camera.ZoomCam(true, default, default, null, null, 1, 0.5f);
        // The lesson is slower than the zoom's 0.5 and wins; the pause that follows, at 0, beats
        // both.
        Assert.Equal(BattleMode.LessonPace, Time.Scale);
        Pointer.Back();
        Assert.Equal(0, Time.Scale);

        Time.Free(this);
        // Three seconds of pause must not use up the zoom: after the second Back its 0.5 is still
        // in force, and it ends only in the two seconds after.
        Run(3);
        Assert.Equal(0, Time.Scale);
        Pointer.Back();
        Assert.Equal(0.5f, Time.Scale, 0.1f);
        Run(2);
        Assert.Equal(1, Time.Scale);

        // This hold is deliberately not freed; loading a scene has to drop it.
        Time.Hold(this, 0);
        World.LoadScene("Stage");
        World.Step();
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void A_fighter_is_free_when_the_last_of_its_causes_has_ended()
    {
        // Each row begins a new cause before it ends the old one, and the flags must then be those
        // of the new one alone. Watching, for example, gives armour and holds fire but does not
        // fix the place, while Bursting only holds fire.
        var knight = new stageCharacter { _life = true };
        (Busy Begins, Busy Ends, bool Armour, bool HoldsFire, bool Stands)[] steps =
        [
            (Busy.Dodging | Busy.Rolling, 0, true, true, true),
            (Busy.Watching, Busy.Dodging | Busy.Rolling, true, true, false),
            (Busy.Bursting, Busy.Watching, false, true, false),
            (Busy.Casting, Busy.Bursting, true, true, true),
            (Busy.Rising, Busy.Casting, true, false, false),
            (0, Busy.Rising, false, false, false),
        ];
        foreach (var step in steps)
        {
            knight.Begin(step.Begins);
            knight.End(step.Ends);
            Assert.Equal((step.Armour, step.HoldsFire, step.Stands), (knight._superArmor, knight._attackStop, knight._fixPos));
        }
    }

    /// <summary>A knight rolls as a boss enters, and another casts: the roll ends first, the entrance keeps its armour and the cast its clock.</summary>
    [Fact]
    public void A_roll_ends_neither_the_armour_of_an_entrance_nor_a_cast()
    {
        Enter();
        var boss = new SceneObject("boss") { LocalPosition = new(0, 0, 30) };
        // The blow makes knight 1 roll, and the boss enters during that roll.
        Knights.ChildColliderHit(1, Blow());
        Knights.BossShow(boss);
        Run(0.9f);
        // At 0.9 s the entrance still protects the knight; by 1.4 s a blow counts again.
        Assert.False(Knights.BulletHit(Blow(), 1));
        Assert.All(Knights.cha, knight => Assert.True(knight._attackStop));
        Run(0.5f);
        Assert.True(Knights.BulletHit(Blow(), 1));

        float left = Knights.Referee.Clock.TimeLeft;
        Knights.UltimateSkillCast(0);
        Run(1.2f);
        // The second cast starts while the first is running, so the end of the first must not
        // restart the clock.
        Knights.UltimateSkillCast(2);
        while (Knights.cha[0]._ultimateSkillOn) World.Step();
        Assert.True(Knights.cha[2]._ultimateSkillOn);
        Run(1);
        Assert.Equal(left, Knights.Referee.Clock.TimeLeft);
    }

    [Fact]
    public void Each_darkness_ends_for_itself_and_a_finished_stage_lies_in_its_own_light()
    {
        Enter();
        var road = World.FindTag<Respawn>("Respawn")!;
        (Vector3, Vector3) Look() => (road.Land.Light, road.Sky.Air.Ambient);
        var usual = Look();
        road.Extras.RainDoom();
        var doomed = Look();
        Assert.NotEqual(usual, doomed);
        Knights.UltimateSkillCast(0);
        Assert.NotEqual(doomed, Look());
        // Ending the cast's darkness must bring back the doomed look, not the usual one, because
        // the doom still lasts.
        road.Light.Lighten(Darkness.Ultimate);
        Assert.Equal(doomed, Look());

        Knights.UltimateSkillCast(1);
        // Clearing the stage has to lift both the doom and the darkness of a cast in progress.
        Knights.StageClear();
        Assert.Equal(usual, Look());
        Run(1);
        Assert.DoesNotContain(World.Roots, o => o.Layer == Layers.MonsterShot && o.IsActive);
    }

    [Fact]
    public void A_lesson_does_not_hold_a_battle_that_was_decided_as_it_began()
    {
        Enter();
        Input.Feed(new(100, 100), true);
        Run(0.1f);
        // A blow while the finger steers slows time for the lesson. The stage is then cleared
        // during it, so the pace must return to 1 with the preference still at 0.
        Knights.ChildColliderHit(0, Blow());
        Assert.Equal(BattleMode.LessonPace, Time.Scale);
        Knights.StageClear();
        Run(4);
        Assert.Equal(1, Time.Scale);
        Assert.Equal(0, Stores.Preferences.GetInt("autoTutorial"));
    }

    [Fact]
    public void A_boss_enters_before_all_eyes_once_nobody_casts()
    {
        Enter();
        Knights.UltimateSkillCast(0);
        Knights.UltimateSkillCast(1);
        Run(0.5f);
        // Two who cast together stand more than 3 apart.
        Assert.True(MathF.Abs(Knights.cha[0]._body!.Position.X - Knights.cha[1]._body!.Position.X) > 3);
        Knights.BossShow(new SceneObject("boss") { LocalPosition = new(0, 0, 30) });
        while (Knights.IsUltimateSkilling())
        {
            // Knight 2 does not cast, so armour on it would mean that the entrance had begun too
            // early.
            Assert.False(Knights.cha[2]._superArmor);
            World.Step();
        }
        Run(0.1f);
        Assert.All(Knights.cha, knight => Assert.True(knight._superArmor));
    }
}
