using Drumroad.Engine.Graphics.Flat;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>
/// Takes presses for its object. Without a size of its own it covers the object's widget, or what its panel shows.
/// Alone it keeps presses from what lies behind.
/// </summary>
public sealed class HitArea : Component
{
    private Widget? face;

    public Vector2? Size { get; set; }
    public Vector2 Centre { get; set; }

    /// <summary>The pointer went down on it, or let go.</summary>
    public event Action<bool>? Pressed;
    /// <summary>Let go over the area that was pressed, without a drag in between.</summary>
    public event Action? Clicked;
    /// <summary>Told the way in units of the canvas. An area that listens keeps drags from the scroll view around it.</summary>
    public event Action<Vector2>? Dragged;

    public int Depth => Face?.Depth ?? 0;
    /// <summary>The object's layer; zero takes the layer of the parents.</summary>
    public int Layer
    {
        get
        {
            for (var o = Object; o is not null; o = o.Parent)
                if (o.Layer != 0) return o.Layer;
            return 0;
        }
    }

    public Area Box => Size is { } size ? Area.Around(Centre, size) : Face?.Box ?? Object.GetComponent<Panel>()?.ClipArea ?? default;

    internal bool TakesDrags => Dragged is not null;
    internal void Press(bool isDown) => Pressed?.Invoke(isDown);
    internal void Click() => Clicked?.Invoke();
    internal void Drag(Vector2 way) => Dragged?.Invoke(way);

    private Widget? Face => face.IsAlive() ? face : face = Object.GetComponent<Widget>();
}
