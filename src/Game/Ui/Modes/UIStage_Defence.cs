/*
 * Shows the guild's best and present defence scores and starts a run of the defence mode.
 * OnStartUI fills in the labels and blurs the world, and OnCloseUI takes the blur away again.
 * StageStart looks at the runs left in DailyRuns.Defence: with one left it sets the stage mode,
 * with none it offers a refill. Build gives the objects the names that Wake, Write and
 * RefreshCount search for.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

/// <summary>The gate that all knights defend together, and how long they have held it.</summary>
public sealed class UIStage_Defence : Component
{
    /// <summary>
    /// Code by which StageStart finds the stage in the stage list.
    /// </summary>
    private const int Stage = 110040101;
    private static readonly (float X, float Y, float Size)[] stars = [(-200, 164, 18), (-20, 166, 24), (46, 128, 15), (228, 160, 26), (290, 96, 17)];

    private static GuildManager Guild => GuildManager.Instance;

    public void OnStartUI()
    {
        // Has to be paired with OnCloseUI, or the world stays blurred after the screen is gone.
        WorldBlur.Set(true);
        Write("num_highScore", Guild.GetDefenseBestScore());
        Write("num_score", Guild.GetDefenseScore());
        RefreshCount();
    }

    public void OnCloseUI() => WorldBlur.Set(false);

    protected override void Wake()
    {
        Object.Part<Button>("window/bt_guide").OnClick(() => UI_Control.Instance.StartUI(eGUISetID.Popup_Guide_Defence));
        Object.Part<Button>("window/bt_team").OnClick(() => UI_Control.Instance.StartUI(eGUISetID.TeamSet));
        Object.Part<Button>("window/sub2/bt_stageStart").OnClick(StageStart);
    }

    private void StageStart()
    {
        // A bought run is not started by itself: the callback just writes the new count, and the
        // player presses again.
        if (DailyRuns.Defence.Left < 1) RunRefill.Offer(DailyRuns.Defence, "run_refill", RefreshCount);
        else StageManager.Instance.SetStageMode(GAMEMODE.DEFENSE, AssetManager.Instance.StageList.FindCode(Stage));
    }

    /// <summary>
    /// Called on opening and after a refill, so the label follows DailyRuns and keeps no count of
    /// its own.
    /// </summary>
    private void RefreshCount() => Object.Part<Label>("window/sub2/bt_stageStart/num_amount").Text = $"{DailyRuns.Defence.Left} / {DailyRuns.Defence.Limit}";
    private void Write(string label, int score) => Object.Part<Label>("window/sub2/" + label).Text = score.Grouped();

    [Template("UI/set_Stage_Defense")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_Stage_Defense");
        var window = screen.Window("window", "mode_defense", 730, 940, 0, -60);
        var stage = window.Image("stage", "night", 0, 206, 660, 400).Object;
        foreach (var (x, y, size) in stars)
            stage.Icon("star", "star", x, y, size).Object.Add(Liveliness.Pulsing(.7f, 1, size / 16));
        stage.Icon("gate", "castle_gate", 0, -4, 640);
        window.RoundButton("bt_guide", "info", -274, 350, Tone.Blue);
        window.Text("txt_info", "defence_info", 0, -34, 620, 25, Ink.Soft, lines: 2);

        var facts = window.Node("sub2");
        Score("num_highScore", "trophy", "defence_bestEver", -168);
        Score("num_score", "sun", "defence_today", 168);
        var go = facts.Button("bt_stageStart", "defence_go", 60, -352, 460, 128).Object;
        go.Part("text").LocalPosition = new(0, 24, 0);
        go.Text("num_amount", "", 0, -24, 200, 27, Ink.White);
        window.WordButton("bt_team", "knights", "button_team", -262, -352, Tone.Violet, 116);
        screen.Add<UIStage_Defence>();
        return screen;

        void Score(string name, string icon, string title, float x)
        {
            facts.Card(name + "_bg", x, -172, 322, 140);
            facts.Icon(name + "_icon", icon, x - 108, -172, 84);
            facts.Text(name + "_title", title, x + 46, -138, 200, 24, Ink.Soft);
            // The value label bears the bare name, because Write looks it up under sub2; the other
            // three parts take suffixes to stay apart from it.
            facts.Text(name, "", x + 46, -190, 200, 42);
        }
    }
}
