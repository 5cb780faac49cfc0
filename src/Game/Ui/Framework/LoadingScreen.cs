/*
 * Hides a scene change behind a curtain that fades in, shows a tip, a picture and a gauge, and
 * fades out again. Cover and Uncover are routines that both wait on Fade and share the field
 * wanted, so the later of two overlapping calls decides the direction. Wake finds the parts that
 * Build has named and has Invite pick the first picture; Uncover picks the next one once the
 * curtain is hidden.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework;

/// <summary>Covers a scene change: a curtain with a tip and the progress. It lies over everything and lives with the application.</summary>
public sealed class LoadingScreen : Component, ICurtain
{
    private const float FadesPerSecond = 2;
    private const int Characters = 5;
    private const float Layer = 100;

    private Panel curtain = null!;
    private SceneObject facts = null!;
    private ProgressBar gauge = null!;
    private Label tip = null!;
    private Sprite character = null!;
    /// <summary>Where the curtain goes. A change that begins while it still rises turns it round.</summary>
    private float wanted;

    public bool IsCovering => curtain.Object.ActiveSelf;
    public float Progress { set => gauge.Value = value; }

    /// <summary>
    /// A question that still stands runs its refusal action here, before the screens are closed.
    /// </summary>
    public void ClearStage()
    {
        Dialogs.ClosePopup();
        UI_Control.Instance.CloseAllUI();
    }

    public IEnumerator Cover(string text)
    {
        curtain.Object.SetActive(true);
        facts.SetActive(false);
        Progress = 0;
        yield return Fade(1);
        tip.Text = text;
        facts.SetActive(true);
        // One frame passes with the tip and gauge in place before the caller goes on.
        yield return null;
    }

    public void LetGo() => UI_Control.Instance.ClearData();

    public IEnumerator Uncover()
    {
        facts.SetActive(false);
        yield return Fade(0);
        // A Cover begun meanwhile has set wanted to 1, which ends the fade to 0 early; hiding the
        // curtain then would bare the change it covers.
        if (wanted != 0) yield break;
        curtain.Object.SetActive(false);
        Invite();
    }

    protected override void Wake()
    {
        curtain = Object.Part<Panel>("curtain");
        facts = curtain.Object.Part("facts");
        gauge = facts.Part<ProgressBar>("gauge");
        tip = facts.Part<Label>("tip/text");
        character = facts.Part<Sprite>("character");
        curtain.Object.SetActive(false);
        Invite();
    }

    /// <summary>Chooses who is to be seen next time. The picture may have to be taken first.</summary>
    private void Invite()
    {
        character.Name = $"tutorialImg/character{Chance.Range(1, Characters + 1)}";
        _ = SpriteBook.Find(character.Name);
    }

    private IEnumerator Fade(float to)
    {
        wanted = to;
        while (wanted == to && curtain.Alpha != to)
        {
            // At 2 per second a full fade takes half a second: a frame of 0.1 s moves the alpha by
            // 0.2.
            curtain.Alpha = Maths.MoveTowards(curtain.Alpha, to, FadesPerSecond * Time.RealDelta);
            yield return null;
        }
    }

    [Template("loadingObj")]
    private static SceneObject Build()
    {
        var root = new SceneObject("loadingObj") { Layer = Layers.GuiSystem };
        root.Node("camera").Add(new UiCamera { Depth = Layer });
        var curtain = Kit.Screen("curtain");
        curtain.SetParent(root, keepWorldPose: false);
        curtain.GetComponent<Panel>()!.Alpha = 0;
        curtain.Backdrop();
        var facts = curtain.Node("facts");
        facts.Image("character", "", 0, 130, 420, 420);
        var tip = facts.Card("tip", 0, -250, 660, 190);
        tip.Text("text", "", 0, 0, 600, 30, lines: 4);
        facts.Gauge("gauge", 0, -430, 560, 40, Palette.Gold, 0);
        root.Add<LoadingScreen>();
        return root;
    }
}
