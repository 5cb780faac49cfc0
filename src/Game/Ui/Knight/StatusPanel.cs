/*
 * Fills the part of the knight screen that shows name, rank, three main figures and a two-column
 * list of abilities. The static Build makes the nodes, and an instance then wraps them and wires
 * the buttons. DrawAbilities writes each ability, places it in the shorter column and hands the
 * row count to Fit, which sizes the panel and its scroll view. From then on PointToMoreAbilities
 * and ScrollOn read the view's position to decide whether the arrow leads down or back up.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>Who the knight is and what it can do; the arrows beside it lead to the next one.</summary>
internal sealed class StatusPanel
{
    private const float AbilityWidth = 352, AbilityGap = 30, ChangeWidth = 62, RowHeight = 27, AbilityTop = 350, AbilityMargin = 9, MoreAside = 240;
    /// <summary>More would hide tall hats, or meet the popup with a piece to compare.</summary>
    private const int MostRows = 5, RowsOverPopup = 4;
    /// <summary>A line that would shrink further takes two rows.</summary>
    private const float LeastScale = .85f;

    private readonly SceneObject panel;
    /// <summary>
    /// Lines are made when first needed and kept; DrawAbilities hides those it has no ability for,
    /// so the count here may exceed what is shown.
    /// </summary>
    private readonly List<SceneObject> abilityLines = [];
    private readonly ScrollView abilities;

    public StatusPanel(SceneObject panel, Action next, Action previous)
    {
        this.panel = panel;
        abilities = panel.Part<ScrollView>("abilities/list");
        // Turns the arrow whenever the view moves, whether by a drag or by ScrollOn.
        abilities.Panel.ClipMoved += PointToMoreAbilities;
        panel.Part<Button>("abilities/more").OnClick(ScrollOn);
        panel.Part<Button>("arrows/bt_arrow_r").OnClick(next);
        panel.Part<Button>("arrows/bt_arrow_l").OnClick(previous);
    }

    public SceneObject NextArrow => panel.Part("arrows/bt_arrow_r");
    public SceneObject Title => panel.Part("bg_name/txt_title");

    public static string RankOf(int grade) => Localization.Get($"title{grade}");

    public static void Build(SceneObject status)
    {
        var name = status.Image("bg_name", "card_dark", -54, 458, 670, 84).Pin(0, 1).Block().Object;
        name.Icon("icon_job", "", -290, 0, 58);
        name.Text("txt_title", "", -250, 23, 400, 21, Ink.Gold, Align.Left).Pivot = new(0, .5f);
        name.Text("txt_name", "", -50, -11, 400, 32, Ink.Plain, Align.Left);

        status.RoundButton("bt_close", "close", 350, 462, Tone.Red).Pin(0, 1);

        var stats = status.Node("set_stat", 0, 384).Pin(0, 1);
        Stat("stat_maxhp", "txt_maxhp", "heart", "knight_hp", -256);
        Stat("stat_attack", "txt_atk", "sword", "knight_attack", 0);
        Stat("stat_defence", "txt_def", "shield", "knight_defence", 256);

        // Height 0 here and in the divider and list below is only a start; Fit sets the real one.
        // The pivot at the top makes the panel grow downward from AbilityTop.
        var abilities = status.Image("abilities", "card_dark", 0, AbilityTop, 772, 0).Pin(0, 1).Block();
        abilities.Pivot = new(.5f, 1);
        abilities.Object.Image("divider", "round", 0, -AbilityMargin, 3, 0).Tint(Colour.White.Fade(.3f)).Pivot = new(.5f, 1);
        abilities.Object.Scroll("list", 0, 0, 752, 0);
        var more = abilities.Object.Image("more", "chip", 0, 0, 64, 34).Object;
        // Downward: the list keeps its drags.
        more.Add(new HitArea { Size = new(64), Centre = new(0, -15) });
        more.Add(new Button());
        more.Node("way").Icon("arrow", "arrow_down", 0, 0, 28).Tint(Palette.Gold).Object
            .Add(new TweenPosition { From = new(0, 3, 0), To = new(0, -1, 0), Duration = .5f, Repeat = Repeat.PingPong, PlaysOnShow = true });

        var arrows = status.Node("arrows");
        // The same right-pointing icon, mirrored by a scale of -1.
        arrows.RoundButton("bt_arrow_l", "arrow_right", -350, -196, Tone.Violet, 80).Object.Part("icon").LocalScale = new(-1, 1, 1);
        arrows.RoundButton("bt_arrow_r", "arrow_right", 350, -196, Tone.Violet, 80);

        void Stat(string name, string text, string icon, string title, float x)
        {
            var stat = stats.Card(name, x, 0, 248, 56);
            stat.Icon("icon", icon, -94, 0, 42);
            stat.Text("title", title, -20, 0, 90, 21, Ink.Soft, Align.Left);
            stat.Text(text, "", 66, 0, 88, 28, Ink.Dark, Align.Right);
        }
    }

    public void Show(bool on) => panel.SetActive(on);
    public void ShowArrows(bool on) => panel.Part("arrows").SetActive(on);

    public void DrawName(KnightPlayer knight)
    {
        var name = panel.Part("bg_name");
        name.Part<Sprite>("icon_job").Name = $"attribute{knight.assetData._attribute}";
        name.Part<Label>("txt_title").Text = RankOf(knight.levelGrade);
        name.Part<Label>("txt_name").Text = knight.GetCharName();
    }

    /// <param name="candidate">A piece to compare with what the knight wears in its place.</param>
    public void DrawAbilities(KnightPlayer knight, TaEquipItemData? candidate)
    {
        Count("set_stat/stat_maxhp/txt_maxhp", knight.maxHp);
        Count("set_stat/stat_attack/txt_atk", knight.attackUI);
        Count("set_stat/stat_defence/txt_def", knight.defence);
        var lines = AbilityLine.Of(knight, candidate);
        while (abilityLines.Count < lines.Count) abilityLines.Add(MakeAbility(abilities.Object.Part("content")));
        // A candidate means that a comparing popup covers the lower part, so fewer rows fit.
        int most = candidate is null ? MostRows : RowsOverPopup;
        int[] filled = [0, 0];
        // Rows that go on with an ability of the row above.
        var second = new HashSet<int>();
        for (int i = 0; i < abilityLines.Count; i++)
        {
            abilityLines[i].SetActive(i < lines.Count);
            if (i >= lines.Count) continue;
            // The shorter column takes the next ability, the left one on a tie. Write must come
            // first, as only the measured text tells whether one row or two are needed.
            int column = filled[0] <= filled[1] ? 0 : 1, rows = Write(abilityLines[i], lines[i]);
            // What the end of the view would cut in two begins below it.
            if (rows > most - filled[column] % most) filled[column]++;
            // Rows count from 0, so this is the lower half of a two-row ability. With most at 5
            // and four rows filled, two rows do not fit in the one left: filled moves to 5, the
            // ability takes rows 5 and 6, and 6 is noted.
            if (rows > 1) second.Add(filled[column] + 1);
            // The node sits at the middle of its rows: one row at the top is centred at -13.5, two
            // rows starting at row 5 at -162.
            abilityLines[i].LocalPosition = new(Layout.Row(2, column, AbilityWidth + AbilityGap).X, -RowHeight * (filled[column] + rows / 2f), 0);
            filled[column] += rows;
        }
        // With nothing in the right column there is nothing to divide.
        panel.Part("abilities/divider").SetActive(filled[1] > 0);
        // Scrolled to its end, the list does not begin in the middle of an ability either.
        int all = filled.Max();
        while (all > most && second.Contains(all - most)) all++;
        // The row count may include empty rows at the end. With six rows and a view of five, the
        // scrolled list would begin at row 1; if that is a second half, a seventh row is added so
        // that it begins at row 2.
        Fit(all, most);
    }

    private static SceneObject MakeAbility(SceneObject list)
    {
        var line = list.Node("line");
        line.Text("text", "", 0, 0, AbilityWidth, 19.5f, Ink.Plain, Align.Left);
        // Right-aligned at the line's right end; Write keeps the text out of this space whenever
        // there is a change to show.
        line.Text("change", "", (AbilityWidth - ChangeWidth) / 2, 0, ChangeWidth, 20, Ink.Plain, Align.Right).Object
            .Add(new TweenScale { From = new(.9f), To = new(1.1f), Duration = .4f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true });
        // Nodes made after the screen was built take the list's layer here.
        line.SetLayer(list.Layer);
        return line;
    }

    /// <summary>The text takes the room that no change needs. Tells how many rows that makes.</summary>
    private static int Write(SceneObject line, AbilityLine ability)
    {
        var (text, change) = (line.Part<Label>("text"), line.Part<Label>("change"));
        (text.Text, change.Text) = (ability.Text, ability.Change);
        // 352 without a change, 284 with one: 62 for the change and 6 between them.
        float room = ability.Change == "" ? AbilityWidth : AbilityWidth - ChangeWidth - 6;
        (text.Wraps, text.Width) = (false, float.MaxValue);
        // Measured unwrapped and with no width limit, or the size would already reflect the
        // wrapping. With 284 of room, a text 330 wide comes to 280.5 at the least scale and stays
        // on one row; 340 comes to 289 and takes two.
        text.Wraps = text.PrintedSize.X * LeastScale > room;
        int rows = text.Wraps ? 2 : 1;
        (text.Width, text.Height) = (room, rows * RowHeight);
        // Moves the narrower label left so that its left edge stays put: for 284 the centre is
        // -34, and the edge is still at -176.
        text.Object.LocalPosition = new((room - AbilityWidth) / 2, 0, 0);
        return rows;
    }

    /// <summary>A panel as tall as its rows; beyond the most they scroll.</summary>
    private void Fit(int rows, int most)
    {
        // With no rows the height is 0 and only the margins of the panel remain.
        float height = Math.Min(rows, most) * RowHeight;
        // Hidden lines, as behind the forge, could not be measured.
        abilities.Measure = () => new(new(-1, height / 2 - rows * RowHeight), new(1, height / 2));
        panel.Part<Sprite>("abilities").Height = height + 2 * AbilityMargin;
        abilities.Panel.ClipSize = abilities.Panel.ClipSize with { Y = height };
        // Drops any earlier scroll offset, so each redraw starts at the top; the positions below
        // are set for an unscrolled view.
        abilities.Panel.ClipOffset = default;
        abilities.Object.LocalPosition = new(0, -height / 2 - AbilityMargin, 0);
        abilities.Object.Part("content").LocalPosition = new(0, height / 2, 0);
        // Comes after the new bounds, clip and positions, since it has to work from them.
        abilities.ResetPosition();
        panel.Part<Sprite>("abilities/divider").Height = height;
        panel.Part("abilities/more").SetActive(rows > most).LocalPosition = new(MoreAside, -height - 2 * AbilityMargin - 6, 0);
        PointToMoreAbilities(abilities.Panel);
    }

    /// <summary>Down, and at the end of the list back up.</summary>
    private void PointToMoreAbilities(Panel view)
    {
        // Half a row of slack, so that a view resting just short of the end still counts as there.
        bool isAtEnd = view.ClipArea.Low.Y < abilities.Bounds.Low.Y + RowHeight / 2;
        panel.Part("abilities/more/way").LocalScale = new(1, isAtEnd ? -1 : 1, 1);
    }

    /// <summary>Where the arrow points.</summary>
    private void ScrollOn()
    {
        Area view = abilities.Panel.ClipArea, all = abilities.Bounds;
        float below = view.Low.Y - all.Low.Y;
        // Down by at most one view, or back to the top once half a row or less remains. With 12
        // rows and a view of five, 189 lie below: the clicks move 135, then 54, then -189.
        float way = below > RowHeight / 2 ? MathF.Min(below, view.Size.Y) : view.High.Y - all.High.Y;
        abilities.SpringTo(new(0, abilities.Object.LocalPosition.Y + way));
        // The arrow may turn round under the pointer.
        Dialogs.SkipSecondClick();
    }

    private void Count(string path, int value) => panel.Part<Label>(path).Text = value.Grouped();
}
