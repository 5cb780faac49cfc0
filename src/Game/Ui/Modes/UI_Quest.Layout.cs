/*
 * Builds the quest board: a list of rows, a refresh button and the text that takes the button's
 * place. MakeRow makes rows without content, and FillRow finds their parts by name, so names must
 * change in both. BuildLevel also serves the popup of a single quest, and ShowLevel fills both.
 */
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Modes;

public sealed partial class UI_Quest
{
    private const float RowWidth = 690, RowHeight = 152;
    /// <summary>
    /// Also the size of a tier in Difficulty, so changing it shifts the tier of higher levels.
    /// </summary>
    private const int MostStars = 8;
    private const float StarWidth = 30, StarHeight = 29, StarScale = .72f;
    private static readonly Colour done = Colour.Rgb(0xdccfb8);

    [Template("UI/set_Quest")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_Quest");
        var window = screen.Window("window", "mode_quest", 770, 1076, 0, -92);
        window.Well("well", 0, 46, 726, 868).List("view", 0, 0, 712, 850, RowHeight, MakeRow);
        window.Text("txt_hint", "quest_hint", -192, -462, 300, 24, Ink.Soft, lines: 2);
        var refresh = window.Button("bt_refresh", "quest_refresh", 176, -462, 330, 104, Tone.Orange, "retry").Object;
        refresh.Part("text").LocalPosition = new(28, 24, 0);
        refresh.Icon("icon_cost", "icon_soul", -12, -18, 42);
        refresh.Text("num_cost", "", 62, -18, 100, 28, Ink.White, Align.Left);
        // Lies on the same spot as the button; DrawUI shows one or the other, depending on
        // CanRefresh.
        window.Text("txt_noRefresh", "quest_noRefresh", 176, -462, 330, 24, Ink.Soft, lines: 2);
        screen.Add<UI_Quest>();
        return screen;
    }

    private static SceneObject MakeRow()
    {
        var row = new SceneObject("row");
        row.Image("bg", "panel", 0, 0, RowWidth, RowHeight - 8);
        row.Icon("img", "", -272, 2, 112);
        row.Text("txt_title", "", -54, 28, 296, 34, align: Align.Left);
        BuildLevel(row, -202, -26);
        var reward = row.Node("reward", 188, 2);
        // The tiles all start at the centre; ShowRewards spreads them once it knows how many are
        // needed.
        for (int i = 0; i < MostRewards; i++) RewardTile.Build(reward, $"{i}", 0, 0, 92);
        row.Icon("set_complete", "icon_checkstamp", 240, 2, 104);
        row.Icon("icon_go", "arrow_right", 312, 2, 40);
        row.Add(new HitArea { Size = new(RowWidth, RowHeight - 8) });
        // MakeRow is static and knows no screen, so the press looks upwards for its UI_Quest. The
        // button's Index, set by FillRow, tells which quest was meant.
        row.Add(new Button()).OnClick(button => button.Object.GetComponentAbove<UI_Quest>()!.OnButton_SelectStage(button));
        return row;
    }

    /// <summary>The number, and its stars behind it.</summary>
    private static void BuildLevel(SceneObject parent, float left, float y)
    {
        var level = parent.Node("level", left, y);
        level.Text("text", "", 52, 0, 104, 25, Ink.Soft, Align.Left);
        // Starts with no width: ShowLevel makes it 30 wide per star and the tiling repeats the
        // picture. Pivoted at its left edge, it grows to the right; three stars are 90 wide, drawn
        // at .72 as 64.8.
        var stars = level.Image("star", "", 112, 0, 0, StarHeight);
        (stars.IsTiled, stars.Pivot) = (true, new(0, .5f));
        stars.Object.LocalScale = new(StarScale);
    }
}
