using Drumroad.Engine.Graphics.Flat;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Holds the widgets below it together: they draw as one, share its alpha and are cut off at its clip area.</summary>
public sealed class Panel : Component
{
    private Vector2 clipOffset;

    /// <summary>Higher draws later among the panels and widgets of the panel around this one.</summary>
    public int Depth { get; set; }
    public float Alpha { get; set; } = 1;
    public bool Clips { get; set; }
    public Vector2 ClipCentre { get; set; }
    public Vector2 ClipSize { get; set; } = new(200);

    /// <summary>Told after every move of the clip area.</summary>
    public event Action<Panel>? ClipMoved;

    /// <summary>Moves the clip area over the content; a scroll view moves its object the other way, so that the window stands still.</summary>
    public Vector2 ClipOffset
    {
        get => clipOffset;
        set
        {
            clipOffset = value;
            ClipMoved?.Invoke(this);
        }
    }

    public float Width => ClipSize.X;
    public float Height => ClipSize.Y;
    /// <summary>What is seen, in local units.</summary>
    public Area ClipArea => Area.Around(ClipCentre + clipOffset, ClipSize);

    internal Stack Content { get; } = new();

    internal static Matrix3x2 Flat(in Matrix4x4 m) => new(m.M11, m.M12, m.M21, m.M22, m.M41, m.M42);
    internal static Matrix3x2 Inverse(in Matrix3x2 m) => Matrix3x2.Invert(m, out var inverse) ? inverse : default;
}
