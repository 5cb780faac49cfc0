/*
 * Lays out the photo screen as a tree of named nodes: viewfinder, decoration, viewing buttons and
 * the preview with its press area. Build starts all but the viewfinder inactive, and SetUI then
 * switches the nodes by status. Wake, SetUI and Place find them by these names and paths, so a
 * node renamed here must be renamed there too.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

public sealed partial class UI_ScreenShot
{
    private const float Border = 26, Foot = 132;

    private static readonly Vector3 thumbPlace = new(-270, -490, 0), viewPlace = new(0, 50, 0);

    [Template("UI/set_screenShot")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_screenShot");
        screen.Dim(0);
        Viewfinder(screen.Node("set_shot"));
        Decoration(screen.Node("set_deco").SetActive(false));

        var view = screen.Node("bt_view_close").SetActive(false);
        view.Dim();
        view.Button("bt_back", "option_back", -170, -500, 300, 100, Tone.Grey);
        view.Button("bt_share", "photo_share", 160, -500, 320, 100, Tone.Blue, "share");

        var preview = screen.Node("preview").SetActive(false);
        preview.Image("frame", "solid", 0, 0, 0, 0).Tint(Palette.Cream);
        preview.Node("tex_preview").Add(new Picture());
        // The press area is a square of 160 on the thumbnail's own place, and a thumbnail's longer
        // side is also 160, so the picture lies within it.
        var open = screen.Node("bt_view_open", thumbPlace.X, thumbPlace.Y).SetActive(false);
        open.Add(new HitArea { Size = new(ThumbSize) });
        open.Add(new Button());
        screen.Add<UI_ScreenShot>();
        return screen;
    }

    private static void Viewfinder(SceneObject finder)
    {
        const float arm = 96, thickness = 12, outline = 8;
        foreach (var (x, y) in ((int, int)[])[(-1, 1), (1, 1), (-1, -1), (1, -1)])
        {
            var corner = finder.Node("corner", x * 370, y * 610).Pin(x, y);
            foreach (var (colour, wider) in ((Colour, float)[])[(Palette.DeepPlum, outline), (Colour.White, 0)])
            {
                // Shifted by (96 - 12) / 2 = 42 towards the middle, each white bar reaches 6 past
                // the corner's centre, half a thickness, so the two meet flush.
                corner.Image("across", "round", -x * (arm - thickness) / 2, 0, arm + wider, thickness + wider).Tint(colour);
                corner.Image("upright", "round", 0, -y * (arm - thickness) / 2, thickness + wider, arm + wider).Tint(colour);
            }
        }
        finder.RoundButton("bt_shot", "camera", 0, -490, Tone.Orange, 148);
        finder.RoundButton("bt_close", "close", 300, 540, Tone.Red, 84).Pin(1, 1);
    }

    /// <summary>A cream border with a broad foot, as on an instant picture.</summary>
    private static void Decoration(SceneObject deco)
    {
        // The foot's centre lies half its thickness, 66, above the lower edge, and the texts on it
        // are placed from there.
        const float width = Canvas.LeastWidth, height = Canvas.LeastHeight, line = (Foot - height) / 2;
        Strip("left", (Border - width) / 2, 0, Border, height).Pin(-1, 0).Grow(0, 1);
        Strip("right", (width - Border) / 2, 0, Border, height).Pin(1, 0).Grow(0, 1);
        Strip("top", 0, (height - Border) / 2, width, Border).Pin(0, 1).Grow(1, 0);
        Strip("foot", 0, line, width, Foot).Pin(0, -1).Grow(1, 0);
        deco.Icon("drum", "charge_drum", -316, line + 22, 132).Pin(-1, -1);
        deco.Text("txt_greeting", "photo_greeting", 66, line + 24, 604, 38, align: Align.Left).Pin(-1, -1);
        deco.Text("txt_time", "", -86, line - 26, 300, 27, Ink.Soft, Align.Left).Pin(-1, -1);
        // A player's name goes in here, and square brackets in it must not be read as colour
        // marks.
        deco.Text("txt_guildName", "", 224, line - 26, 296, 30, align: Align.Right).Pin(1, -1).HasMarkup = false;

        Sprite Strip(string name, float x, float y, float across, float upright) => deco.Image(name, "solid", x, y, across, upright).Tint(Palette.Cream);
    }
}
