/*
 * Tests widgets the way a player meets them: pointer and typed text are fed to the static Input,
 * the world is stepped, and the outcome is read from the widgets or a captured picture. Positions
 * are canvas units with the origin in the middle and y upwards. The constructor sets the window to
 * 400 by 640 pixels, on which a canvas unit is half a pixel. Screen and Input are static, so it
 * resets both for each test.
 */
using System.Numerics;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;

namespace Drumroad.Engine.Tests;

public sealed class WidgetTests
{
    private readonly World world = new();
    private readonly SceneObject root = new("root");
    private readonly UiCamera camera;

    public WidgetTests()
    {
        Screen.Resize(400, 640);
        Input.Feed(default, false);
        camera = new SceneObject("camera", root).Add<UiCamera>();
        SpriteBook.Add("test white", new BoxArt { Radius = 0 });
    }

    private T Make<T>(string name, SceneObject parent, float x, float y, float width, float height) where T : Widget, new()
    {
        var made = new SceneObject(name, parent) { LocalPosition = new(x, y, 0) }.Add<T>();
        (made.Width, made.Height) = (width, height);
        return made;
    }

    /// <summary>
    /// The button is put on the same object as a sprite of 100 by 100, which gives it its extent.
    /// </summary>
    private Button MakeButton(string name, SceneObject parent, float x, float y) => Make<Sprite>(name, parent, x, y, 100, 100).Object.Add<Button>();

    private void Hold(float x, float y, bool isDown = true)
    {
        Input.Feed(Canvas.ToPixels(new(x, y)), isDown);
        world.Step();
        Input.Feed(Input.Pointer, isDown);
    }

    /// <summary>
    /// A click takes two steps, one with the pointer down and one with it up at the same place.
    /// </summary>
    private void Click(float x, float y)
    {
        Hold(x, y);
        Hold(x, y, false);
    }

    [Fact]
    public void A_click_goes_to_the_topmost_button_that_may_be_pressed()
    {
        var told = new List<string>();
        void Tell(Button b) => told.Add(b.Object.Name);
        // The same handler is added twice, but "back" is told once per click.
        var back = MakeButton("back", root, 0, 0).OnClick(Tell).OnClick(Tell);
        var window = new SceneObject("window", root);
        window.Add<Panel>().Depth = 1;
        // Front spans x from -10 to 90 and overlaps the other two at 40. It wins over the button
        // made after it because its panel has the greater depth.
        var front = MakeButton("front", window, 40, 0).OnClick(Tell);
        MakeButton("later, but lower", root, 40, 0).OnClick(Tell);

        Click(40, 0);
        Hold(40, 0);
        Assert.Same(front.Object, Touch.PressedObject);
        Hold(300, 0);
        // Released away from the button, the press does not count as a click.
        Hold(300, 0, false);
        front.IsEnabled = false;
        Click(-40, 0);
        window.SetLayer(6);
        front.IsEnabled = true;
        // The camera now passes events to layer 6 only, where the window is: the click at -40
        // reaches nobody, the one at 40 reaches front.
        camera.EventMask = 1u << 6;
        Click(-40, 0);
        Click(40, 0);
        Assert.Equal(["front", "back", "front"], told);
    }

    /// <summary>
    /// In the last case 600 pixels have to show 800 units, a scale of .75, so the height becomes
    /// 1280 / .75 = 1706.67.
    /// </summary>
    [Theory]
    [InlineData(800, 1280, 800, 1280)]
    [InlineData(1200, 1280, 1200, 1280)]
    [InlineData(600, 1280, 800, 1706.67f)]
    public void The_canvas_grows_with_the_window(int width, int height, float canvasWidth, float canvasHeight)
    {
        Screen.Resize(width, height);
        Assert.Equal(canvasWidth, Canvas.Width, .01f);
        Assert.Equal(canvasHeight, Canvas.Height, .01f);
        Assert.Equal(new Vector2(0, 0), Canvas.FromPixels(new(width / 2f, height / 2f)));
    }

    [Theory]
    [InlineData("Short", false)]
    [InlineData("One line that is much too long for its box", false)]
    [InlineData("Several words that have to be broken into lines, and [ff0000]even so[-] they are too many for a box as small as this", true)]
    [InlineData("two\nlines\nand\nmore", false)]
    public void Text_stays_in_its_box(string text, bool wraps)
    {
        var label = Make<Label>("label", root, 0, 0, 200, 80);
        (label.Text, label.Wraps, label.Size, label.Outline) = (text, wraps, 40, 4);
        // The lower bounds make sure that the text was not shrunk away to nothing.
        Assert.InRange(label.PrintedSize.X, 20, 200.1f);
        Assert.InRange(label.PrintedSize.Y, 5, 80.1f);
    }

    [Fact]
    public void Panels_cut_and_fade_what_they_hold()
    {
        var panel = new SceneObject("panel", root).Add<Panel>();
        (panel.Clips, panel.ClipSize, panel.Alpha) = (true, new(200, 200), .5f);
        // The sprite spans x from -20 to 180 and the panel cuts it at 100, so 0 and 90 show it
        // while -30 and 110 are empty. The name is found in spite of its different case.
        Make<Sprite>("inside", panel.Object, 80, 0, 200, 100).Name = "TEST White";
        Make<Sprite>("nobody's", root, -300, 0, 100, 100).Name = "unknown";
        var picture = FlatLayer.Capture(camera, 400, 640);
        // Two units make a pixel, and y is turned over because picture rows run downwards. For
        // (90, 0) that is column 245 of row 320; the 3 picks the alpha byte, and half of 255 is
        // rounded to 128.
        int Alpha(float x, float y) => picture.Pixels[((int)(320 - y / 2) * 400 + (int)(200 + x / 2)) * 4 + 3];
        Assert.Equal([0, 128, 128, 0, 0], [Alpha(-30, 0), Alpha(0, 0), Alpha(90, 0), Alpha(110, 0), Alpha(-300, 0)]);
    }

    /// <summary>Else all of a screen is painted twice at every opening, in a size that nothing else can use.</summary>
    [Theory]
    [InlineData(.2f, 1)]
    [InlineData(1.04f, 1)]
    [InlineData(2, 2)]
    public void What_pops_up_is_painted_once_in_the_size_in_which_it_comes_to_rest(float first, float atRest)
    {
        var sharpness = new Sharpness();
        // The first scale is that of an opening animation, the others are where it settles. The
        // choice must be right at the first call, before the resting scale was seen.
        float[] seen = [first, .. Enumerable.Repeat(atRest, 20)];
        Assert.All(seen, scale => Assert.Equal(atRest, sharpness.Choose(scale, ordinary: 1)));
    }

    [Fact]
    public void A_tween_plays_both_ways_from_where_it_is()
    {
        Time.Hold(this, 0);
        var ends = new List<float>();
        var tween = new SceneObject("moved", root).Add(new TweenPosition { To = new(100, 0, 0), Duration = .1f });
        tween.Finished += t => ends.Add(t.Factor);
        tween.Play();
        // Three steps of .02 make .6 of the duration of .1, hence x = 60; one step back from there
        // leaves .4.
        for (int i = 0; i < 3; i++) world.Step(.02f);
        Assert.Equal(60, tween.Object.LocalPosition.X, .01f);
        tween.PlayBack();
        world.Step(.02f);
        Assert.Equal(.4f, tween.Factor, .001f);
        // Nine steps are more than the way back needs, yet the end is told once, with factor 0.
        for (int i = 0; i < 9; i++) world.Step(.02f);
        tween.Play();
        for (int i = 0; i < 9; i++) world.Step(.02f);
        Assert.Equal([0, 1], ends);
        tween.Repeat = Repeat.PingPong;
        tween.Restart();
        // Seven steps make 1.4 durations; the part beyond 1 runs backwards, which gives .6.
        for (int i = 0; i < 7; i++) world.Step(.02f);
        Assert.Equal(.6f, tween.Factor, .001f);
    }

    [Fact]
    public void A_long_list_scrolls_with_few_rows_and_a_drag_is_no_click()
    {
        var filled = new Dictionary<string, int>();
        var view = new SceneObject("view", root).Add<ScrollView>();
        view.Panel.ClipSize = new(300, 400);
        var list = new SceneObject("list", view.Object) { LocalPosition = new(0, 200, 0) }.Add<RowList>();
        (list.RowSize, list.Spare) = (100, 1);
        // Rows are reused for other entries, so a click looks up by the row's name which entry it
        // was last filled with.
        list.MakeRow = () => MakeButton("row " + list.Object.Children.Count, root, 0, 0).OnClick(b => filled["clicked"] = filled[b.Object.Name]).Object;
        list.Fill = (row, entry) => filled[row.Name] = entry;
        list.Show(30);
        // Six row objects are enough for the 30 entries.
        Assert.Equal(6, list.Object.Children.Count);

        // The finger goes from -150 to 150, so the content follows by 300. The clip area moves the
        // opposite way, which keeps the window in its place on the screen.
        Hold(0, -150);
        Hold(0, -100);
        Hold(0, 150);
        Assert.Equal(300, view.Object.LocalPosition.Y);
        Assert.Equal(0, view.Object.LocalPosition.Y + view.Panel.ClipArea.Centre.Y);
        Hold(0, 150, false);
        Assert.False(filled.ContainsKey("clicked"));

        list.Jump(29);
        // Gives the scrolling time to settle. The last row then has its centre at -150, where the
        // click goes.
        for (int i = 0; i < 60; i++) world.Step();
        Click(0, -150);
        Assert.Equal(29, filled["clicked"]);
        view.Move(new(0, 500));
        view.Wheel(-1);
        for (int i = 0; i < 120; i++) world.Step();
        // Pushed beyond the end, the view returns to its limit: 30 rows of 100 less the 400 that
        // are visible.
        Assert.Equal(2600, view.Object.LocalPosition.Y, .5f);
    }

    [Fact]
    public void What_is_typed_goes_to_the_focused_input_and_a_slider_follows_the_finger()
    {
        var box = Make<Sprite>("name", root, 0, 200, 300, 80);
        var input = box.Object.Add(new TextInput { MostLetters = 4, Label = Make<Label>("text", box.Object, 0, 0, 280, 60) });
        // No input has the focus yet, so this text goes nowhere.
        Input.Feed(default, false, typed: "lost");
        world.Step();
        Click(0, 200);
        // "Abcd" fills the four letters, e and f are refused, the backspace removes d and "!"
        // takes its place.
        Input.Feed(default, false, typed: "Abcdef\b!");
        world.Step();
        Assert.Equal("Abc!", input.Text);

        var slider = Make<Sprite>("track", root, 0, 0, 200, 60).Object.Add<Slider>();
        slider.SetSilently(.2f);
        float told = -1;
        slider.Changed += v => told = v;
        // The track runs from -100 to 100, so 50 is (50 + 100) / 200 = .75 of it.
        Hold(50, 0);
        Assert.Equal(.75f, told, .001f);
        // The held slider follows the finger beyond its track and stops at 1. Pressing it has also
        // taken the focus from the input.
        Hold(500, 0);
        Assert.Equal(1, slider.Value);
        Assert.Null(TextInput.Focused);
        Hold(500, 0, false);
    }
}
