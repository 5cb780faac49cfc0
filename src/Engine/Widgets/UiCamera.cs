using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Flat;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>
/// Shows the widgets below its parent, the interface's root.
/// One unit of local position below the root is one unit of the canvas; moving the camera moves the view.
/// </summary>
public sealed class UiCamera : Component, IDrawLayer, IFlatContent
{
    private readonly FlatBatch batch = new();

    /// <summary>Among the cameras: higher draws later and takes presses first.</summary>
    public float Depth { get; set; }
    /// <summary>The layers that can be pressed, one bit each.</summary>
    public uint EventMask { get; set; } = uint.MaxValue;

    public SceneObject Root => Object.Parent ?? Object;

    /// <summary>From the world to the canvas.</summary>
    public Matrix3x2 View
    {
        get
        {
            var place = Object.LocalPosition;
            return Panel.Inverse(Panel.Flat(Root.Matrix)) * Matrix3x2.CreateTranslation(-place.X, -place.Y);
        }
    }

    float IFlatContent.Height => Canvas.Height;

    public void Prepare(int width, int height) => FlatLayer.Prepare(this, batch, width, height);
    public void Draw(int width, int height) => FlatLayer.Draw(batch, width, height);

    void IFlatContent.Paint(FlatPainter painter, int width, int height)
    {
        float scale = height / Canvas.Height;
        Content.Gather(Root);
        Paint(painter, Content, View * new Matrix3x2(scale, 0, 0, -scale, width / 2f, height / 2f), 1, new(default, new(width, height)));
    }

    protected override void Wake() => Touch.Serve(World);

    protected override void Enabled()
    {
        Touch.Cameras.Add(this);
        DrawLayers.All.Add(this);
    }

    protected override void Disabled()
    {
        Touch.Cameras.Remove(this);
        DrawLayers.All.Remove(this);
    }

    internal Stack Content { get; } = new();

    /// <summary>The topmost hit area at a place of the canvas.</summary>
    internal HitArea? Find(Vector2 place)
    {
        Content.Gather(Root);
        return Find(Content, place, View);
    }

    private static void Paint(FlatPainter painter, Stack stack, in Matrix3x2 view, float faded, Area within)
    {
        for (int i = 0; i < stack.Count; i++)
        {
            var item = stack[i];
            if (item is Panel panel)
            {
                var inner = panel.Clips ? within.Overlap(panel.ClipArea.Through(Panel.Flat(panel.Object.Matrix) * view)) : within;
                if (!inner.IsEmpty) Paint(painter, panel.Content, view, faded * Math.Min(panel.Alpha, 1), inner);
            }
            else if (item is Widget widget && painter.MoveTo(Panel.Flat(item.Object.Matrix) * view, faded, within)) widget.Paint(painter);
        }
    }

    private HitArea? Find(Stack stack, Vector2 place, in Matrix3x2 view)
    {
        for (int i = stack.Count - 1; i >= 0; i--)
        {
            var item = stack[i];
            if (item is Widget) continue;
            var local = Vector2.Transform(place, Panel.Inverse(Panel.Flat(item.Object.Matrix) * view));
            if (item is Panel panel)
            {
                if (panel.Clips && !panel.ClipArea.Contains(local)) continue;
                if (Find(panel.Content, place, view) is { } found) return found;
            }
            else if (item is HitArea area && area.Box.Contains(local) && (EventMask & 1u << area.Layer) != 0) return area;
        }
        return null;
    }
}
