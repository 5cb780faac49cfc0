/*
 * Plays through a visit to the clan hall: members taking their spots, the shortcuts and buildings,
 * the way back to town, and controls that go to sleep when left alone. Each test calls Enter
 * first, which loads the scene. Hall and Hub then look up their objects by tag at each use, so
 * they work only while that scene is loaded.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Clan;
using Drumroad.Game.Tests.Model;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Tests.House;

public sealed class ClanHallTests : NewPlayer
{
    private static Cha_Control_Clan Hall => World.FindTag<Cha_Control_Clan>("Player")!;
    private static UI_ClanScene Hub => World.FindTag<UI_ClanScene>("ui")!;

    [Fact]
    public void Twelve_members_take_twelve_spots_and_the_player_visits_raid_and_treasure_and_walks_out()
    {
        Enter();
        Assert.Equal(Vector3.Zero, Hall.mainKnightPlayer!.body!.Position);
        var members = AssetManager.Instance.KnightList.GetList().Select((job, i) => Member(i + 1, job._code)).ToList();
        // Carries the player's own user id among the loaded members. It must get no body, since
        // the player already stands in the hall as the main knight.
        var own = Member(UserManager.Instance.UserId, members[0].code);
        Hall.LoadAllKnightsFinish([own, .. members]);
        Run(3);
        Assert.Null(own.body);
        Assert.Equal(12, Part("set_nameCard").Children.Count);
        // Both sides are sorted and rounded to one decimal, so it does not matter which member
        // took which spot, only that each spot is taken once.
        Assert.Equal(Hall.actionPoint.Children.Select(Place).Order(), members.Select(member => Place(member.body!)).Order());

        foreach (var (shortcut, sign, screen) in ((int, string, eGUISetID)[])[(2, "a_hall", eGUISetID.ClanRaid), (4, "a_treasure", eGUISetID.ClanTreasure)])
        {
            Pointer.Click(Part($"buildShortCuts/row/{shortcut}"));
            Run(1.5f);
            OpenAndClose($"set_buildIcon/{sign}/face", screen);
        }
        OpenAndClose("shortCut_main_c2/player/bt_flag", eGUISetID.FlagClan);

        Pointer.Click(Part("set_areaMenu/bt_town"));
        // The town button does not change the scene at once. The loop allows up to 600 steps,
        // about ten seconds, and ends as soon as loading starts.
        for (int frame = 0; frame < 600 && !GameManager.Instance.loadSceneOn; frame++) World.Step();
        Assert.True(GameManager.Instance.loadSceneOn);
        Assert.True(SceneManager.Instance.IsHouse());

        static (float, float) Place(SceneObject o) => (MathF.Round(o.Position.X, 1), MathF.Round(o.Position.Z, 1));
    }

    [Fact]
    public void Left_alone_for_a_minute_the_controls_sleep_until_the_next_press()
    {
        Enter();
        // After 60 seconds the controls are still on; five more put them to sleep, and the button
        // then has no place to press.
        Wait(60);
        Assert.False(Hub.IsUiOff());
        Wait(5);
        Assert.Null(Pointer.PlaceOf(Part("set_areaMenu/bt_town")));
        Pointer.Click(new Vector2(0, 300));
        Assert.NotNull(Pointer.PlaceOf(Part("set_areaMenu/bt_town")));

        void Wait(int seconds)
        {
            // One step for each second of the game clock, which counts in milliseconds. The idle
            // time is therefore read from the clock and not from the number of frames.
            for (int i = 0; i < seconds; i++, Clock.Now += 1000) World.Step();
        }
    }

    [Fact]
    public void A_visit_does_not_end_the_main_knights_expedition()
    {
        // The raid flag is set before the scene loads, so the main knight enters the hall while
        // already on an expedition. He must get a body and keep the flag.
        Enter(() => KnightManager.Instance.GetMainKnight()!.SetEnterRaid(true));
        Assert.NotNull(Hall.mainKnightPlayer!.body);
        Assert.True(Hall.mainKnightPlayer!.GetEnterRaid());
    }

    private static KnightPlayer Member(int user, int code) => new(defPlayerType.Friend, 1000 + user, code) { userID = user };
    private static SceneObject Part(string path) => Hub.Object.Part("set_clan/" + path);

    private static void OpenAndClose(string button, eGUISetID screen)
    {
        Pointer.Click(Part(button));
        Assert.True(UI_Control.Instance.IsOpenUI(screen));
        Pointer.Click(UI_Control.Instance.GetUIObj(screen)!.FindDeep("bt_close")!);
        Assert.Equal(0, UI_Control.Instance.GetOpenUICount());
    }

    private void Enter(Action? before = null)
    {
        Tutorial.Instance.FinishedSteps = -1;
        SceneManager.Instance.StartScene(SceneManager.GetSceneType("Clan"));
        Assert.True(SceneManager.Instance.bLoadUserData);
        // Runs after the user data is loaded and before the scene is built; a change made earlier
        // or later would not be seen by the hall as it sets up.
        before?.Invoke();
        World.LoadScene("Clan");
        Run(0.2f);
    }
}
