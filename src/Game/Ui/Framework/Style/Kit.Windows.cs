namespace Drumroad.Game.Ui.Framework.Style;

public static partial class Kit
{
    private const float TabLetters = 25;
    private static readonly Ink otherTab = new(Colour.White, Colour.Rgb(0x654a80), .13f);

    /// <summary>The root of a screen's template: a panel of its own.</summary>
    public static SceneObject Screen(string name)
    {
        var screen = new SceneObject(name);
        screen.Add<Panel>();
        return screen;
    }

    /// <summary>Fills the window behind a screen that shows no world.</summary>
    public static SceneObject Backdrop(this SceneObject parent)
    {
        const float tile = 200;
        var sky = parent.Image("sky", "sky", 0, 0, Canvas.LeastWidth, Canvas.LeastHeight).Grow(1, 1).Block().Object;
        var pattern = sky.Image("pattern", "pattern_road", 0, 0, Canvas.LeastWidth + 2 * tile, Canvas.LeastHeight + 2 * tile)
            .Tint(Colour.White.Fade(.13f))
            .Grow(1, 1);
        pattern.IsTiled = true;
        pattern.Object.Add(new TweenPosition { To = new(-tile, tile, 0), Duration = 24, Repeat = Repeat.Loop, PlaysOnShow = true });
        return sky;
    }

    /// <summary>Darkens everything behind and keeps presses from it.</summary>
    public static Sprite Dim(this SceneObject parent, float strength = .55f) =>
        parent.Image("dim", "solid", 0, 0, Canvas.LeastWidth, Canvas.LeastHeight).Tint(Palette.DeepPlum.Fade(strength)).Grow(1, 1).Block();

    /// <summary>A cream window with its title on a ribbon and a close button "bt_close" in the corner.</summary>
    public static SceneObject Window(this SceneObject parent, string name, string title, float width, float height,
        float x = 0, float y = 0, bool closes = true)
    {
        var window = parent.Image(name, "window", x, y, width, height).Block().Object;
        if (title != "") window.Ribbon("title", title, 0, height / 2 - 4, MathF.Min(width - 230, 420));
        if (closes) window.RoundButton("bt_close", "close", width / 2 - 40, height / 2 - 22, Tone.Red);
        return window;
    }

    /// <summary>A title on a folded ribbon.</summary>
    public static Label Ribbon(this SceneObject parent, string name, string text, float x, float y, float width)
    {
        var ribbon = parent.Node(name, x, y);
        ribbon.Image("left", "ribbon_tail", -width / 2 - 12, -14, 76, 68);
        var right = ribbon.Image("right", "ribbon_tail", width / 2 + 12, -14, 76, 68);
        right.Object.LocalScale = new(-1, 1, 1);
        ribbon.Image("bg", "ribbon", 0, 0, width, 84);
        return ribbon.Text("text", text, 0, 3, width - 50, 40, Ink.On(Tone.Red)).OrTwoLines();
    }

    /// <summary>A sunken field that holds things.</summary>
    public static SceneObject Well(this SceneObject parent, string name, float x, float y, float width, float height) =>
        parent.Image(name, "well", x, y, width, height).Object;

    /// <summary>A light plate for a row of a list or a group of facts.</summary>
    public static SceneObject Card(this SceneObject parent, string name, float x, float y, float width, float height) =>
        parent.Image(name, "card", x, y, width, height).Object;

    /// <summary>A view whose content scrolls. Put the content below "content", downward (or rightward) from its origin.</summary>
    public static ScrollView Scroll(this SceneObject parent, string name, float x, float y, float width, float height, Axis axis = Axis.Vertical)
    {
        var view = parent.Node(name, x, y).Add(new ScrollView { Axis = axis });
        view.Panel.ClipSize = new(width, height);
        bool isVertical = axis == Axis.Vertical;
        view.Object.Node("content", isVertical ? 0 : -width / 2, isVertical ? height / 2 : 0);
        return view;
    }

    /// <summary>A long list that needs only the rows in view. A row is built around its middle; fill it through <see cref="RowList.Fill"/>.</summary>
    public static RowList List(this SceneObject parent, string name, float x, float y, float width, float height,
        float rowSize, Func<SceneObject> makeRow, Axis axis = Axis.Vertical) =>
        parent.Scroll(name, x, y, width, height, axis).Object.Part("content").Add(new RowList { RowSize = rowSize, MakeRow = makeRow });

    /// <summary>
    /// Tabs that stand on the upper edge of a well; children "tab0", "tab1" …
    /// They are equally wide, unless a long word needs the room that short ones can spare.
    /// </summary>
    public static TabRow Tabs(this SceneObject parent, string name, float x, float y, float width, params string[] texts)
    {
        const float gap = 8, height = 74, margin = 14;
        var row = parent.Node(name, x, y).Add(new TabRow { Dress = DressTab });
        float each = (width - gap * (texts.Length - 1)) / texts.Length;
        float[] words = [.. texts.Select(TabWords)];
        bool isEven = words.Max() <= each - margin;
        float spare = each - words.Average(), left = -width / 2;
        for (int i = 0; i < texts.Length; i++)
        {
            float own = isEven ? each : words[i] + spare;
            var tab = row.Object.Image("tab" + i, "bg_tab3", left + own / 2, 0, own, height);
            tab.Pivot = new(.5f, 0);
            tab.Object.Text("text", texts[i], 0, height / 2, own - margin, TabLetters);
            row.Add(tab.Object.Add(new Button()));
            left += own + gap;
        }
        row.ChooseSilently(0);
        return row;
    }

    /// <summary>The width of a tab's text at full size.</summary>
    private static float TabWords(string text)
    {
        string words = Localization.Has(text) ? Localization.Get(text) : text;
        var label = new Label { Text = words, Size = TabLetters, Width = float.MaxValue, Height = float.MaxValue };
        otherTab.Write(label);
        return label.PrintedSize.X;
    }

    private static void DressTab(Button tab, bool isChosen)
    {
        var back = tab.GetComponent<Sprite>()!;
        (back.Name, back.Height) = isChosen ? ("bg_tab2", 84) : ("bg_tab3", 70);
        var text = tab.Object.Part<Label>("text");
        text.Object.LocalPosition = new(0, isChosen ? 44 : 35, 0);
        (isChosen ? Ink.Dark : otherTab).Write(text);
    }

    /// <summary>A button with a minimum size to press, whatever its picture.</summary>
    private static Button Pressable(SceneObject face, float width, float height)
    {
        face.Add(new HitArea { Size = Vector2.Max(new(width, height), new(LeastPress)) });
        return face.Add(new Button());
    }

    private const float LeastPress = 64;
}
