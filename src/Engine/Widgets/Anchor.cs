using System.Numerics;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Keeps its object at a side or corner of the canvas, whatever the window's shape. Its parent stands in the centre.</summary>
public sealed class Anchor : Component
{
    private Vector2 known;

    /// <summary>(-1, 1) is the top left corner, (0, -1) the middle of the bottom.</summary>
    public Vector2 Side { get; set; }
    public Vector2 Offset { get; set; }
    /// <summary>Also makes the object's widget as wide or as tall as the canvas, less twice the margin.</summary>
    public bool FillsWidth { get; set; }
    public bool FillsHeight { get; set; }
    public float Margin { get; set; }

    protected override void Wake() => Place();

    protected override void Update()
    {
        if (known != Canvas.Size) Place();
    }

    public void Place()
    {
        known = Canvas.Size;
        Object.LocalPosition = new(Side * known / 2 + Offset, Object.LocalPosition.Z);
        if (GetComponent<Widget>() is not { } widget) return;
        if (FillsWidth) widget.Width = known.X - 2 * Margin;
        if (FillsHeight) widget.Height = known.Y - 2 * Margin;
    }
}
