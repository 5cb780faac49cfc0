using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Fits something laid out on 800 × 1280 to a larger canvas: it moves with a side and grows with the room. Moves made by others stay.</summary>
public sealed class Anchor : Component
{
    private Vector2 given;

    /// <summary>(-1, 1) keeps it at the top left corner, (0, -1) at the foot.</summary>
    public Vector2 Side { get; set; }
    /// <summary>The share of the added width and height that its widget or panel takes.</summary>
    public Vector2 Grow { get; set; }

    protected override void Wake() => Place();
    protected override void Update() => Place();

    private void Place()
    {
        var room = Canvas.Size - new Vector2(Canvas.LeastWidth, Canvas.LeastHeight);
        if (room == given) return;
        var added = room - given;
        given = room;
        Object.LocalPosition += new Vector3(Side * added / 2, 0);
        added *= Grow;
        if (added == default) return;
        if (GetComponent<Panel>() is { Clips: true } panel) panel.ClipSize += added;
        if (GetComponent<Widget>() is not { } widget) return;
        widget.Width += added.X;
        widget.Height += added.Y;
    }
}
