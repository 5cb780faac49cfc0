namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>Slides the row of knight buttons: by hand, or by itself to keep one of them in view.</summary>
internal sealed class KnightRow(SceneObject scroll_knights)
{
    /// <summary>The share of the window's height in which a press takes hold of the row.</summary>
    private const float GripHeight = 0.12f;
    private const float Pace = 1.5f, Slack = 24, Glide = 2400;
    /// <summary>From the window's edge to the middle of the first button, or of the last.</summary>
    private const float Margin = 70;

    private float width;
    /// <summary>How far the row is drawn aside, and was when the hand took hold.</summary>
    private float shift, shift_s;
    /// <summary>Where the hand took hold, while it holds the row.</summary>
    private Vector2? grip;
    /// <summary>The place in the row that stays in view, until the player drags the row.</summary>
    private float? kept;

    /// <summary>Whether the present press has drawn the row aside; its end is then no click on a knight.</summary>
    public bool IsDragged { get; private set; }

    private static float Room => Canvas.Width - 2 * Margin;
    /// <summary>Where the row begins: a short one stands in the middle.</summary>
    private float MIN_ARRAYX => -MathF.Min(width, Room) / 2;
    private float MostShift => MathF.Min(Room - width, 0);

    /// <summary>Tells how far it is from the first button to the last.</summary>
    public void SetDragSpanX(int span) => width = span;

    /// <summary>Draws the row aside as far as it takes to see a place in it.</summary>
    public void KeepInView(float x) => kept = x;

    public void Press(bool isOnWidget)
    {
        grip = isOnWidget && Input.Pointer.Y < Screen.Height * GripHeight ? Input.Pointer : null;
        shift_s = shift;
    }

    public void Hold()
    {
        if (grip is not { } from) return;
        float wanted = shift_s + (Canvas.FromPixels(Input.Pointer).X - Canvas.FromPixels(from).X) * Pace;
        shift = Math.Clamp(wanted, MostShift, 0);
        if (shift != shift_s) kept = null;
        IsDragged |= MathF.Abs(shift - shift_s) > Slack;
        // Beyond the end the hand takes hold anew, so that the way back begins at once.
        if (wanted != shift) (shift_s, grip) = (shift, Input.Pointer);
    }

    /// <summary>Each frame: the window may change its width at any moment.</summary>
    public void Place(bool isPressed)
    {
        IsDragged &= isPressed;
        if (kept is { } x && !isPressed) shift = Maths.MoveTowards(shift, Math.Clamp(shift, -x, Room - x), Glide * Time.RealDelta);
        shift = Math.Clamp(shift, MostShift, 0);
        scroll_knights.LocalPosition = scroll_knights.LocalPosition with { X = MIN_ARRAYX + shift };
    }
}
