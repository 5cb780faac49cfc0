/*
 * Plays the longer shows of the town, a ride on the dinosaur, a change of clothes before the
 * mirror and an expedition, and checks that everybody ends where it should. A test enters the
 * town, starts a show by a call or a click, and steps the game with Run for as long as the walking
 * takes. Results are read from the bodies in the town and from shared managers such as
 * KnightManager. The last test only looks up treasure and needs no town.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.House;

public sealed class ShowTests : TownFixture
{
    [Fact]
    public void The_dinosaur_carries_the_main_knight_and_goes_home_when_there_is_work()
    {
        Enter();
        Camera.SetPosX_Direct(80, true);
        Run(6);
        var (dino, knight) = (Town.dino!.Object, KnightManager.Instance.GetMainKnight()!);
        // Noted after six seconds of running, because the dinosaur must later return to exactly
        // this position.
        var home = dino.Position;

        Town.ButtonCharacterAction(defBuildID.Npc4, false);
        Run(3);
        Assert.Equal(knight.code, KnightManager.Instance.GetRideKnightCode());
        Camera.SetPosX_Direct(60, false);
        Run(5);
        // The last argument is a number of decimals, not a tolerance. The dinosaur must round to
        // 60.0, while its rider only has to round to 60, so 60.4 would pass for the knight.
        Assert.Equal(60, dino.Position.X, 1);
        Assert.Equal(60, knight.body!.Position.X, 0);

        Town.ButtonCharacterAction(defBuildID.Logging, false);
        Run(14);
        // The ride code is zero once nobody rides. Being sent to work has to end the ride, bring
        // the dinosaur home and put the knight back on the ground.
        Assert.Equal(0, KnightManager.Instance.GetRideKnightCode());
        Assert.Equal(home, dino.Position);
        Assert.Equal(0, knight.body!.Position.Y);
    }

    /// <summary>With the arrow from knight to knight, and each changes clothes.</summary>
    [Fact]
    public void Whoever_was_on_show_goes_on_with_its_work()
    {
        SceneManager.Instance.StartScene(eSceneType.House);
        Enter();
        Camera.SetPosX_Direct(0, true);
        Run(1);
        var workers = Knights.Where(knight => knight != KnightManager.Instance.GetMainKnight()).ToList();
        // Repeats the random choice until the worker does something other than stand or walk, so
        // that there is a deed to come back to. Each also gets a costume for its own job, to have
        // something to change into.
        foreach (var worker in workers)
        {
            while (worker.actionType is eKnightActionType.NONE or eKnightActionType.WALKING) MindOf(worker).JudgeRandomAction();
            var outfit = AssetManager.Instance.EquipList.Find(row => row._type == defEquipSlotType.Costume2 && row._jobType == worker.assetData._job)!;
            InvenManager.Instance.NewItem(0, outfit._code);
        }
        Run(30);
        // The list fixes the deeds as they are now, after half a minute in which the workers reach
        // their places. The same query is run afresh for the comparison at the end.
        var before = workers.Select(Deed).ToList();

        Town.OpenChaDetail(Town.mainKnightPlayer);
        var screen = UI_Control.Instance.FrontUI!;
        // One turn for each knight, so the arrow goes once round the whole row.
        for (int i = 0; i < Knights.Count; i++)
        {
            Pointer.Click(screen.Part("costume/bt_auto"));
            Run(1);
            // Whoever is shown stands 50 above the ground of the town, so a knight that was not
            // put back would differ from its noted position.
            Assert.Equal(new(0, 50, 0), KnightManager.Instance.selectPlayer!.body!.Position);
            Pointer.Click(screen.Part("pop_char_status/arrows/bt_arrow_r"));
        }
        Pointer.Back();
        Run(1);
        Assert.Equal(before, workers.Select(Deed));
        Assert.Equal(default, Town.mainKnightPlayer!.body!.Position);

        // What a knight does, where it stands and the name of the first thing in its right hand,
        // which is null for an empty hand.
        static (int, Vector3, string?) Deed(KnightPlayer knight) =>
            (knight.actionType, knight.body!.Position, CharacterManager.GetTransformHandR(knight.body!)!.Children.FirstOrDefault()?.Name);
    }

    [Fact]
    public void Knights_on_an_expedition_are_gone_until_it_ends()
    {
        Enter();
        var away = Knights[0];
        // Marks the knight as away before the town sends it off. Its body is then removed, and
        // another knight has to become the main one.
        away.SetEnterRaid(true);
        Town.DispatchStart(away);
        Run(0.1f);
        Assert.Null(away.body);
        Assert.NotEqual(away, KnightManager.Instance.GetMainKnight());

        Expedition.End();
        Town.DispatchFinish([away]);
        Assert.NotNull(away.body);
    }

    [Fact]
    public void Who_stays_behind_lines_up_once_the_expedition_has_left()
    {
        // Two knights besides the three from Enter, so that the other slots of the team are filled
        // when the first knight leaves.
        KnightOf(defKnightJob.Samurai);
        KnightOf(defKnightJob.Ninja);
        Enter();
        var leaving = KnightManager.Instance.GetGameTeamPlayer(0)!;
        Camera.SetPosX_Direct(DEFINE.DEF_STARTPOSX, false);
        Run(5);
        var screen = UI_Control.Instance.StartUI(eGUISetID.Dispatch)!;
        Run(0.5f);
        Pointer.Click(screen.Part("window/areas/bt_area1"));
        Pointer.Click(screen.Part($"window/area/set_prepare/set_knightPosess/{Knights.IndexOf(leaving)}"));
        Pointer.Click(screen.Part("window/area/set_prepare/bt_stageStart"));
        Assert.Equal([leaving], Expedition.Team);
        Run(20);
        Assert.Null(leaving.body);
        Assert.False(Town.IsCinemaOn());
        // Starts at slot 1, because the knight of slot 0 is the one that left. Here the last
        // argument is a tolerance of half a unit.
        for (int slot = 1; slot < KnightManager.TeamSize; slot++)
            Assert.Equal(Cha_AI_House.LineupPlace(slot).X, KnightManager.Instance.GetGameTeamPlayer(slot)!.body!.Position.X, 0.5f);
    }

    /// <summary>
    /// The rolls lie on both sides of two limits: 99 and 100 already give different codes, and so
    /// do 4999 and 5000.
    /// </summary>
    [Theory]
    [InlineData(99, 10005505)]
    [InlineData(100, 10005504)]
    [InlineData(4999, 10005501)]
    [InlineData(5000, 10003101)]
    public void Litter_hides_treasure_by_chance(int roll, int code) => Assert.Equal(code, Sweeping.TreasureOf(roll));
}
