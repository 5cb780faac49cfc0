using Drumroad.Engine.Graphics.Flat;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

public enum Axis { Vertical, Horizontal, Both }

/// <summary>
/// Moves the panel of its object under the finger while the panel's clip area stays where it is. Drags begin on any hit area below it.
/// Switched off, it cannot be dragged.
/// </summary>
public sealed class ScrollView : Component, IDraggable
{
    private const float Friction = 4.5f, Pull = 14, Resistance = .4f, LeastMomentum = .0005f, Arrived = .4f;
    private const float WheelWay = 900;

    private bool isHeld, isSettling;
    private Vector2 throwing;
    private Vector2? goal;
    private Action? atGoal;
    private Panel? panel;

    public Axis Axis { get; set; }
    /// <summary>In units a second; it fades, and goes on moving the view until it is gone.</summary>
    public Vector2 Momentum { get; set; }
    /// <summary>Whether the content may not leave the view.</summary>
    public bool IsRestricted { get; set; } = true;
    /// <summary>Free room around the content.</summary>
    public float Padding { get; set; }
    /// <summary>Stops with one of this object's children in the middle.</summary>
    public SceneObject? Stops { get; set; }
    /// <summary>The content's area in local units where the widgets do not tell: lists that show only a part.</summary>
    public Func<Area>? Measure { get; set; }

    /// <summary>A child of <see cref="Stops"/> has come to the middle.</summary>
    public event Action<SceneObject>? Centred;

    public Panel Panel => panel ??= Object.GetOrAdd<Panel>();
    public bool IsMoving => isHeld || isSettling || goal is not null || Momentum != default;

    /// <summary>What the content takes up, in local units.</summary>
    public Area Bounds => Measure?.Invoke() ?? ContentArea();

    /// <summary>Moves the content by so much; the view stays.</summary>
    public void Move(Vector2 way)
    {
        Object.LocalPosition += new Vector3(way, 0);
        Panel.ClipOffset -= way;
    }

    /// <summary>Shows the beginning: the top, or the left.</summary>
    public void ResetPosition()
    {
        (Momentum, goal, isSettling) = (default, null, false);
        var bounds = Bounds;
        Move(bounds.IsEmpty ? Panel.ClipOffset : OnAxis(ToStart(bounds, Panel.ClipArea)));
    }

    /// <summary>Glides until the object stands at a local position.</summary>
    public void SpringTo(Vector2 localPosition, Action? arrived = null)
    {
        (Momentum, goal, atGoal) = (default, localPosition, arrived);
    }

    /// <summary>Glides until something below the view is in its middle.</summary>
    public void CentreOn(SceneObject child)
    {
        var place = Vector2.Transform(default, Panel.Flat(child.Matrix) * Panel.Inverse(Panel.Flat(Object.Matrix)));
        var here = new Vector2(Object.LocalPosition.X, Object.LocalPosition.Y);
        SpringTo(here + OnAxis(Panel.ClipArea.Centre - place), () => Centred?.Invoke(child));
    }

    public bool CanDrag(Vector2 way)
    {
        if (!IsShown) return false;
        if (way != default && Axis != Axis.Both && MathF.Abs(way.X) > MathF.Abs(way.Y) != (Axis == Axis.Horizontal)) return false;
        if (!IsRestricted || Stops is not null) return true;
        var spare = OnAxis(Bounds.Size + new Vector2(2 * Padding) - Panel.ClipSize);
        return spare.X > .5f || spare.Y > .5f;
    }

    public void Grab() => (isHeld, goal, Momentum, throwing) = (true, null, default, default);

    public void Drag(Vector2 way)
    {
        way = OnAxis(way);
        var beyond = IsRestricted ? OnAxis(Correction()) : default;
        if (beyond.X != 0) way.X *= Resistance;
        if (beyond.Y != 0) way.Y *= Resistance;
        if (Time.RealDelta > 0) throwing = Vector2.Lerp(throwing, way / Time.RealDelta, .4f);
        Momentum = throwing;
        Move(way);
    }

    public void Release()
    {
        isHeld = false;
        isSettling = true;
        Momentum = throwing;
        if (Stops is not null && Nearest() is { } child) CentreOn(child);
    }

    public void Wheel(float notches)
    {
        float way = -notches * WheelWay;
        Momentum += OnAxis(Axis == Axis.Horizontal ? new(-way, 0) : new(0, way));
        goal = null;
        isSettling = true;
    }

    protected override void Wake()
    {
        Panel.Clips = true;
        Object.GetOrAdd<HitArea>();
    }

    protected override void Disabled() => (isHeld, goal, Momentum) = (false, null, default);

    protected override void Update()
    {
        if (isHeld || !IsMoving) return;
        float passed = Time.RealDelta;
        if (goal is { } place)
        {
            Glide(place, passed);
            return;
        }
        if (Momentum != default)
        {
            Move(Momentum * passed);
            Momentum *= MathF.Exp(-Friction * passed);
            if (Momentum.Length() < LeastMomentum) Momentum = default;
        }
        if (!IsRestricted)
        {
            isSettling = false;
            return;
        }
        var back = OnAxis(Correction());
        isSettling = back.Length() > Arrived;
        Move(isSettling ? back * (1 - MathF.Exp(-Pull * passed)) : back);
        if (back.X != 0) Momentum = Momentum with { X = 0 };
        if (back.Y != 0) Momentum = Momentum with { Y = 0 };
    }

    private void Glide(Vector2 place, float passed)
    {
        var left = place - new Vector2(Object.LocalPosition.X, Object.LocalPosition.Y);
        if (left.Length() > Arrived)
        {
            Move(left * (1 - MathF.Exp(-Pull * passed)));
            return;
        }
        Move(left);
        goal = null;
        var told = atGoal;
        atGoal = null;
        told?.Invoke();
    }

    private Vector2 OnAxis(Vector2 way) => Axis switch { Axis.Vertical => new(0, way.Y), Axis.Horizontal => new(way.X, 0), _ => way };

    private Vector2 ToStart(Area content, Area view) => new(view.Low.X + Padding - content.Low.X, view.High.Y - Padding - content.High.Y);

    /// <summary>How far the content has to move to fill the view again.</summary>
    private Vector2 Correction()
    {
        var content = Bounds;
        if (content.IsEmpty) return default;
        var view = Panel.ClipArea;
        var start = ToStart(content, view);
        var end = new Vector2(view.High.X - Padding - content.High.X, view.Low.Y + Padding - content.Low.Y);
        var room = view.Size - content.Size - new Vector2(2 * Padding);
        return new(
            room.X >= 0 || start.X < 0 ? start.X : MathF.Max(end.X, 0),
            room.Y >= 0 || start.Y > 0 ? start.Y : MathF.Min(end.Y, 0));
    }

    private SceneObject? Nearest()
    {
        // Where a throw would end, but no further than the next child or two.
        var middle = Panel.ClipArea.Centre - Momentum / Friction * .5f;
        var toView = Panel.Inverse(Panel.Flat(Object.Matrix));
        return Stops!.Children.Where(c => c.IsActive).MinBy(c => OnAxis(Vector2.Transform(default, Panel.Flat(c.Matrix) * toView) - middle).Length());
    }

    private Area ContentArea()
    {
        var toView = Panel.Inverse(Panel.Flat(Object.Matrix));
        Area? all = null;
        foreach (var child in Object.Children) Join(child);
        return all ?? default;

        void Join(SceneObject o)
        {
            if (!o.IsActive) return;
            foreach (var component in o.Components)
            {
                if (!component.IsShown) continue;
                if (component is Panel { Clips: true } inner)
                {
                    Add(inner.ClipArea, o);
                    return;
                }
                if (component is Widget widget) Add(widget.Box, o);
            }
            foreach (var child in o.Children) Join(child);
        }

        void Add(Area box, SceneObject o)
        {
            var area = box.Through(Panel.Flat(o.Matrix) * toView);
            all = all?.Join(area) ?? area;
        }
    }
}
