using System.Numerics;

namespace Drumroad.Tour;

/// <summary>Something that the tour waits for.</summary>
/// <param name="IsReached">Asked every frame.</param>
/// <param name="Nudge">What the hand does now and then, as long as it is not reached.</param>
internal sealed record Stop(string Name, Func<bool> IsReached, Action? Nudge = null)
{
    public static Stop Scene(string scene, Action? nudge = null) => new($"the scene {scene}", () => Hand.IsIn(scene), nudge);

    /// <summary>One short click, once the button is within reach and stands still. If that click is lost, the next stop is not reached.</summary>
    public static Stop Click(string button)
    {
        Vector2? before = null;
        return new($"the button {button}", () =>
        {
            var place = Hand.PlaceOf(button);
            bool standsStill = (place - before)?.Length() < 1;
            before = place;
            return standsStill && Hand.Press(button);
        });
    }
}
