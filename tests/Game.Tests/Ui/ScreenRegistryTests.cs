/*
 * Tests which screens the registry UI_Control keeps open together, which it closes for a new one,
 * and what calls they get. Make builds a bare object with an Ear for each screen, and the Ear
 * writes its calls to one static list. The main object, tagged ui, carries an Ear too, so the
 * order between screens and the controls of the scene can be compared in that list.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Ui;

public sealed class ScreenRegistryTests : FreshGame
{
    /// <summary>Notes the calls that screens and the scene's main screen get.</summary>
    private sealed class Ear : Component, IMainScreen
    {
        public static readonly List<string> Heard = [];

        /// <summary>
        /// Runs inside OnCloseUI, so a test can open another screen while the registry is still
        /// closing this one.
        /// </summary>
        public Action? Closing;

        public void OnStartUI() => Heard.Add($"open {Object.Name}");
        public void OnCloseUI()
        {
            Heard.Add($"close {Object.Name}");
            Closing?.Invoke();
        }

        public void OnOpenWeaponUI() => Heard.Add($"weapon {Object.Name}");
        /// <summary>
        /// The argument says that the controls go off, so the note turns it round: UnuseUIOff(true)
        /// is noted as "controls False".
        /// </summary>
        public void UnuseUIOff(bool on) => Heard.Add($"controls {!on}");
        public void Back() { }
    }

    private readonly UI_Control screens = new(Make);

    public ScreenRegistryTests()
    {
        new SceneObject("main", UiRoot.Build()) { Tag = "ui" }.Add<Ear>();
        SceneManager.Instance.StartScene(eSceneType.Clan);
        // The list is static and outlives a test, so it is emptied last, after whatever the set-up
        // itself has noted.
        Ear.Heard.Clear();
    }

    /// <summary>
    /// Book replaces Quest, TeamSet stays beside it, and GDPR closes both. GDPR also survives
    /// "back", though CloseLastUI still answers true. The names in the open column must follow the
    /// values of the enum, since Enum.GetValues returns them in that order. A null in the last
    /// column checks the final call only.
    /// </summary>
    [Theory]
    [InlineData("Quest Book", "Book", "controls False|open Quest|close Quest|controls True|controls False|open Book")]
    [InlineData("Quest TeamSet", "Quest TeamSet", "controls False|open Quest|open TeamSet")]
    [InlineData("Quest TeamSet GDPR", "GDPR", "controls False|open Quest|open TeamSet|close Quest|close TeamSet|controls True|controls False|open GDPR")]
    [InlineData("Quest TeamSet back", "Quest", "controls False|open Quest|open TeamSet|close TeamSet")]
    [InlineData("GDPR back", "GDPR", "controls False|open GDPR")]
    [InlineData("KnightInfo UpgradeWeapon", "KnightInfo UpgradeWeapon", "controls False|open KnightInfo|weapon UpgradeWeapon|weapon KnightInfo")]
    [InlineData("Book KnightInfo UpgradeWeapon Quest Shop Present Polishing KnightInfo UpgradeWeapon", "KnightInfo UpgradeWeapon", null)]
    public void Screens_make_room_for_each_other(string steps, string open, string? heard)
    {
        var camera = new SceneObject("camera").Add<Camera>();
        foreach (var step in steps.Split(' '))
        {
            if (step == "back") Assert.True(screens.CloseLastUI());
            else Assert.NotNull(screens.StartUI(Enum.Parse<eGUISetID>(step)));
            World.Step();
        }
        Assert.Equal(open.Split(' '), Enum.GetValues<eGUISetID>().Where(screens.IsOpenUI).Select(id => id.ToString()));
        if (heard is not null) Assert.Equal(heard, string.Join('|', Ear.Heard));
        else Assert.Equal("weapon KnightInfo", Ear.Heard[^1]);
        // The blur gets 0.2 of running time to reach its end: 1 with a screen open, 0 with none.
        Run(0.2f);
        Assert.Equal(1, camera.Blur);

        screens.CloseAllUI();
        Run(0.2f);
        Assert.Equal(0, camera.Blur);
        Assert.Equal(0, screens.GetOpenUICount());
        Assert.False(screens.CloseLastUI());
    }

    /// <summary>The world map leads back to the road.</summary>
    [Fact]
    public void A_screen_stays_that_waits_for_one_which_builds_another_as_it_closes()
    {
        foreach (string id in (string[])["Quest", "Shop", "Book", "Present", "Dispatch"]) screens.StartUI(Enum.Parse<eGUISetID>(id));
        // World opens a further screen from its own closing, in the middle of the StartUI call for
        // Shop. Shop, which was started before, must still come out in front.
        screens.StartUI<Ear>(eGUISetID.World)!.Closing = () => screens.StartUI(eGUISetID.GameMode_Explore);
        Assert.NotNull(screens.StartUI(eGUISetID.Shop));
        World.Step();
        Assert.Equal("Shop", screens.FrontUI?.Name);
    }

    [Fact]
    public void A_step_of_the_tutorial_keeps_other_menus_shut()
    {
        PlayerState.BeginNew();
        // Only the first two steps are finished, so the tutorial still rules: Shop is refused with
        // null, while the other three are let through.
        Tutorial.Instance.FinishedSteps = 0b11;
        Assert.Null(screens.StartUI(eGUISetID.Shop));
        Assert.NotNull(screens.StartUI(eGUISetID.GameMode_Explore));
        Assert.NotNull(screens.StartUI(eGUISetID.TeamSet));
        Assert.NotNull(screens.StartUI(eGUISetID.OptionInfo));
    }

    private static SceneObject Make(string template, SceneObject parent)
    {
        // The registry hands over only the template, so the id is looked up backwards to name the
        // object as the notes expect. Ids without a table entry are passed over, and of two ids
        // with one template the first wins.
        var id = Enum.GetValues<eGUISetID>().First(i => ScreenTable.Find(i)?.Template == template);
        return new SceneObject(id.ToString(), parent).Add<Ear>().Object;
    }
}
