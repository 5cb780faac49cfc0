/*
 * Builds the rings of light that tell the two sides apart, and the exclamation mark over a
 * charging monster. Light hands back the object it adds, so the templates return its parent, the
 * mark itself.
 */
using Drumroad.Game.Art.Effects;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Loot;

/// <summary>Signs on figures: whose side a knight is on, and which monster charges.</summary>
internal static class Marks
{
    private static readonly Recipe alarm = new("mark-alarm", () =>
    {
        // The stroke's round foot ends at .96 and the dot's top at .73, which leaves a gap between
        // them.
        var stroke = Limb(V(0, 1.2f, 0), V(0, 2.6f, 0), .24f, .46f);
        var dot = Ball(V(0, .4f, 0), .33f);
        return new Sculpture()
            .Add(stroke, Hues.Danger.Main.Hex())
            .Add(dot, Hues.Danger.Main.Hex())
            .Make();
    });

    [Template("mark_ally")]
    private static SceneObject Ally() => Side(Hues.Sky);

    [Template("mark_rival")]
    private static SceneObject Rival() => Side(Hues.Danger);

    [Template("mark_charge")]
    private static SceneObject Charge()
    {
        var mark = new SceneObject("mark_charge");
        mark.Solid(alarm, 1, V(0, 4.2f, 0), EffectKit.Bright);
        return mark.Light(Sheen.Ring(.55f, 2.4f, Hues.Danger.Edge), .9f, V(0, .25f, 0)).Parent!;
    }

    /// <summary>
    /// The outer colours are faded to nothing, so the ring has soft edges on both sides.
    /// </summary>
    private static SceneObject Side(Hues hues) =>
        new SceneObject("side").Light(Sheen.Ring(.5f, 2.2f, new(hues.Main.Fade(0), hues.Main, hues.Main, hues.Deep, hues.Deep.Fade(0))), .95f).Parent!;
}
