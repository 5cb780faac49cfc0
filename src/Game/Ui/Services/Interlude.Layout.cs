/*
 * Builds the small theatre shown as an interlude: a stage with two figures, a speech bubble for
 * each, a gauge and a curtain of ten folds. Build creates the tree under its own camera and adds
 * the component last, and Wake gathers the parts that change during the show. FoldAt gives the
 * place of each fold, both for the closed curtain built here and for any degree of opening.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Services;

public sealed partial class Interlude
{
    private const float Layer = 90;
    private const float Width = 640, Height = 560;
    private const int FoldsOfSide = 5;
    private const float FoldWidth = 74, Gathered = 8, Edge = 12;
    private static readonly Colour velvet = Colour.Rgb(0xff8f7a);

    private Sprite left = null!, right = null!;
    private Label ask = null!, answer = null!;
    private ProgressBar gauge = null!;
    private SceneObject[] folds = [];

    protected override void Wake()
    {
        var theatre = Object.Part("theatre");
        (left, right) = (theatre.Part<Sprite>("left"), theatre.Part<Sprite>("right"));
        (ask, answer) = (theatre.Part<Label>("ask/text"), theatre.Part<Label>("answer/text"));
        gauge = theatre.Part<ProgressBar>("gauge");
        // The array index is the fold number that FoldAt expects: 0 to 4 on the left, 5 to 9 on
        // the right.
        folds = [.. Enumerable.Range(0, 2 * FoldsOfSide).Select(i => theatre.Part("curtain/fold" + i))];
    }

    /// <summary>Where a fold hangs: side by side over the whole stage, or gathered at its edge.</summary>
    private static float FoldAt(int fold, float open)
    {
        // Place 0 is the outermost fold on either side. With a step of 640 / 10 = 64, fold 0 hangs
        // at -288 when closed (open 0) and at -332 when open is 1; fold 4 goes from -32 to -300.
        // Values between 0 and 1 move in a straight line between the two.
        int side = fold < FoldsOfSide ? -1 : 1, place = fold % FoldsOfSide;
        float step = Width / (2 * FoldsOfSide), closed = Width / 2 - step * (place + 0.5f), gathered = Width / 2 + Edge - Gathered * place;
        return side * (closed + (gathered - closed) * open);
    }

    [Template("UI/interlude")]
    private static SceneObject Build()
    {
        var root = new SceneObject("interlude") { Layer = Layers.GuiSystem };
        // The theatre has a camera of its own, with Layer as its depth.
        root.Node("camera").Add(new UiCamera { Depth = Layer });
        root.Dim(0.8f);
        var theatre = Kit.Screen("theatre");
        theatre.SetParent(root, keepWorldPose: false);

        theatre.Image("house", "window", 0, -10, Width + 90, Height + 130);
        theatre.Image("stage", "sky", 0, 0, Width, Height);
        theatre.Icon("light", "glow", 0, -40, 620);
        theatre.Image("floor", "card_dark", 0, 40 - Height / 2, Width, 110);
        theatre.Icon("left", "charge_hare", -135, -115, 200);
        theatre.Icon("right", "charge_snail", 135, -115, 200);

        var curtain = theatre.Node("curtain");
        // Built closed. Folds are 74 wide but only 64 apart, so they overlap by 10 and leave no
        // slit. The colour goes by the place within a side, which makes both halves mirror each
        // other: places 0, 2 and 4 stay white, 1 and 3 turn velvet.
        for (int i = 0; i < 2 * FoldsOfSide; i++)
            curtain.Image("fold" + i, "ribbon", FoldAt(i, 0), 0, FoldWidth, Height + 24).Tint(i % FoldsOfSide % 2 == 0 ? Colour.White : velvet);
        Bubble(theatre, "ask", -70, 175);
        Bubble(theatre, "answer", 70, 62);
        theatre.Ribbon("title", "interlude_title", 0, Height / 2 + 42, 380);
        theatre.Gauge("gauge", -24, -Height / 2 - 40, Width - 130, 34, Palette.Gold, 0);
        theatre.Icon("gift", "gift", Width / 2 - 40, -Height / 2 - 36, 74);
        root.Add<Interlude>();
        return root;
    }

    private static void Bubble(SceneObject theatre, string name, float x, float y)
    {
        var bubble = theatre.Card(name, x, y, 410, 92);
        bubble.Text("text", "", 0, 0, 380, 30, lines: 2);
        // Starts hidden and empty; Wake holds on to the label inside.
        bubble.SetActive(false);
    }
}
