using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>Tells for a moment what has grown, where it hides neither the knight nor the weapon nor its numbers.</summary>
internal static class GrowthBanner
{
    private const float Seconds = 1.6f;

    /// <summary>Child "hud".</summary>
    public static void Build(SceneObject parent, float y, int lines)
    {
        var hud = parent.Node("hud", 0, y);
        hud.Add<Panel>();
        hud.Image("bg", "ribbon", 0, 0, 600, 50 + 40 * lines);
        hud.Text("text", "", 0, 4, 550, 32, Ink.On(Tone.Red), lines: lines);
        hud.Add(new TweenScale { From = new(.3f), Duration = .35f, Ease = Ease.OutBack, PlaysOnShow = true });
        hud.Add<Glimpse>();
        hud.SetActive(false);
    }

    public static void Show(SceneObject parent, string text)
    {
        parent.Part<Label>("hud/text").Text = text;
        parent.Part<Glimpse>("hud").Show(Seconds);
    }
}
