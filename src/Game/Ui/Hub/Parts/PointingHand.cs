using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>Shows the button that it hangs on and hides nothing of it: a ring runs round it, and the fingertip touches its edge from outside.</summary>
internal sealed class PointingHand : Component
{
    private const float HandSize = 104, Gap = 9, Outline = 4, Swell = 5, PulsesPerSecond = 1.4f;
    /// <summary>The fingertip keeps so far from the button's rounded corner.</summary>
    private const float Corner = 14;
    private const float CornerHeight = 300;
    /// <summary>Where the hand's middle is when its fingertip is at the origin.</summary>
    private static readonly Vector3 touching = new(27, -44, 0), drawnBack = new(37, -62, 0);

    private SceneObject pointer = null!;
    private Sprite ring = null!, edge = null!;

    protected override void Wake()
    {
        pointer = Object.Part("pointer");
        ring = Object.Part<Sprite>("ring");
        edge = Object.Part<Sprite>("edge");
    }

    protected override void LateUpdate()
    {
        if (Object.Parent is not { } target) return;
        var (low, high) = Extent(target);
        var middle = new Vector3((low + high) / 2, 0) - Object.LocalPosition;
        var half = (high - low) / 2;
        float gap = Gap + Swell * (1 + MathF.Sin((float)Time.Now * MathF.Tau * PulsesPerSecond)) / 2;
        ring.Object.LocalPosition = edge.Object.LocalPosition = middle;
        (ring.Width, ring.Height) = (2 * (half.X + gap), 2 * (half.Y + gap));
        (edge.Width, edge.Height) = (ring.Width + Outline, ring.Height + Outline);

        // It reaches in from whichever side leaves the whole hand in the picture.
        var place = ring.Object.Position;
        bool isAtRight = place.X + half.X + HandSize > Canvas.Width / 2;
        // What closes a screen is pointed at from above: below it begins what the screen is for.
        bool isFromAbove = place.Y - half.Y - HandSize < -Canvas.Height / 2 || isAtRight && place.Y > CornerHeight;
        // A list cuts off what reaches out of it.
        if (target.GetComponentAbove<Panel>() is { Clips: true } list) isFromAbove = place.Y < list.Object.Position.Y + list.ClipArea.Centre.Y;
        pointer.LocalScale = new(isAtRight ? -1 : 1, isFromAbove ? -1 : 1, 1);
        pointer.LocalPosition = middle + new Vector3(half.X - Corner, -half.Y, 0) * pointer.LocalScale;
    }

    /// <summary>What can be pressed, with the tags on its rim and the word that may stand below it.</summary>
    private (Vector2 Low, Vector2 High) Extent(SceneObject target)
    {
        var area = target.GetComponent<HitArea>();
        var face = target.GetComponent<Widget>();
        var half = (area?.Size ?? (face is null ? new(HandSize) : new Vector2(face.Width, face.Height))) / 2;
        Vector2 centre = area?.Centre ?? default, low = centre - half, high = centre + half;
        foreach (var child in target.Children)
        {
            if (child == Object || child.GetComponent<Widget>() is not { IsShown: true } part) continue;
            low.Y = MathF.Min(low.Y, child.LocalPosition.Y - part.Height * part.Pivot.Y);
            high.Y = MathF.Max(high.Y, child.LocalPosition.Y + part.Height * (1 - part.Pivot.Y));
        }
        return (low, high);
    }

    [Template("UI/mark_tutorial")]
    private static SceneObject Build()
    {
        var mark = new SceneObject("mark_tutorial");
        mark.Add(new Panel { Depth = 40 });
        mark.Image("edge", "select_edge", 0, 0, HandSize, HandSize);
        mark.Image("ring", "select", 0, 0, HandSize, HandSize);
        mark.Node("pointer").Icon("hand", "finger", 0, 0, HandSize).Object
            .Add(new TweenPosition { From = drawnBack, To = touching, Duration = .35f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true });
        mark.Add<PointingHand>();
        return mark;
    }
}
