namespace Drumroad.Game.Ui.Equipment;

/// <summary>Turns pages under the finger: the page follows, flies out, and the next one comes in from the other side.</summary>
public sealed class PageSwipe : Component, IDraggable
{
    private const float TurnFrom = 40, Out = 400, FlySpeed = 3000, SettleSpeed = 20;

    private int direction;
    private bool isHeld;

    /// <summary>What moves.</summary>
    public required SceneObject Page { get; init; }
    /// <summary>Shows the next page (1) or the one before (-1); false when there is none.</summary>
    public Func<int, bool>? Turn { get; set; }

    private float X { get => Page.LocalPosition.X; set => Page.LocalPosition = Page.LocalPosition with { X = value }; }

    public bool CanDrag(Vector2 way) => MathF.Abs(way.X) >= MathF.Abs(way.Y);
    public void Grab() => (direction, isHeld) = (0, true);
    public void Drag(Vector2 way) => X += way.X;

    public void Release()
    {
        if (MathF.Abs(X) > TurnFrom) direction = X < 0 ? 1 : -1;
        isHeld = false;
    }

    public void Wheel(float notches) => Turn?.Invoke(notches < 0 ? 1 : -1);

    protected override void Disabled() => (direction, isHeld, X) = (0, false, 0);

    protected override void Update()
    {
        if (direction == 0)
        {
            if (!isHeld && X != 0) X = MathF.Abs(X) < .5f ? 0 : Maths.Lerp(X, 0, SettleSpeed * Time.RealDelta);
            return;
        }
        X -= direction * FlySpeed * Time.RealDelta;
        if (MathF.Abs(X) < Out) return;
        if (Turn?.Invoke(direction) == true) X = 2 * Out * direction;
        direction = 0;
    }
}
