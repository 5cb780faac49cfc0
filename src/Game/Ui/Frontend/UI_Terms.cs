/*
 * Shows two texts with a toggle each and calls back when both are ticked. Open creates the screen
 * and hands over the callback; Wake fills in the texts and listens to the toggles; CheckAllTerm
 * closes the screen and calls back. There is no close button, so agreeing is the only way on that
 * the window offers.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>Two texts to agree to; when both are ticked, it goes.</summary>
public sealed class UI_Terms : Component
{
    private const int Sections = 2;

    private readonly Toggle[] toggles = new Toggle[Sections];
    private Action accepted = null!;

    public static void Open(Action accepted) =>
        Templates.Create("UI/set_terms", UiRoot.GetRootUI())!.GetComponent<UI_Terms>()!.accepted = accepted;

    protected override void Wake()
    {
        for (int i = 0; i < Sections; i++)
        {
            // Parts and texts count from 1 and the array from 0: i = 0 uses section1 and terms1.
            var section = Object.Part($"window/section{i + 1}");
            toggles[i] = section.Part<Toggle>("toggle");
            toggles[i].Changed += _ => CheckAllTerm();
            section.Part<TextList>("textList").Set(Localization.Get($"terms{i + 1}"));
        }
    }

    private void CheckAllTerm()
    {
        if (!toggles.All(t => t.IsChecked)) return;
        Object.Destroy();
        // Hidden as well as destroyed before the callback runs, since that may open something of
        // its own.
        Object.SetActive(false);
        accepted();
    }

    [Template("UI/set_terms")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_terms");
        screen.Dim();
        var window = screen.Window("window", "terms_title", 720, 1080, closes: false);
        for (int i = 0; i < Sections; i++)
        {
            var section = window.Node($"section{i + 1}", 0, 225 - i * 490);
            section.Well("well", 0, 40, 640, 350);
            var view = section.Scroll("textList", 0, 40, 590, 310);
            var text = view.Object.Part("content").Text("text", "", 0, 0, 580, 25, lines: 2, align: Align.Left);
            // With the pivot on the upper edge a long text grows downwards from its start, not
            // both ways from its middle.
            text.Pivot = new(0.5f, 1);
            view.Object.Add(new TextList { Label = text, View = view });
            section.Text("agree", $"terms_agree{i + 1}", -70, -185, 460, 28, align: Align.Left, lines: 2);
            section.Switch("toggle", 250, -185, isOn: false);
        }
        screen.Add<UI_Terms>();
        return screen;
    }
}
