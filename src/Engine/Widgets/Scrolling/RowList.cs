using Drumroad.Engine.Graphics.Flat;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>
/// Shows a long list with few row objects: a row that leaves the view comes back at the other end with another entry.
/// It stands on the scroll view's child whose origin is the beginning of the list. Rows are its children, or made when there are none.
/// </summary>
public sealed class RowList : Component
{
    private readonly List<(SceneObject Row, int Entry)> rows = [];
    private int count;

    /// <summary>From row to row along the axis.</summary>
    public float RowSize { get; set; } = 94;
    /// <summary>Rows made beyond those that fit into the view.</summary>
    public int Spare { get; set; } = 3;
    public Func<SceneObject>? MakeRow { get; set; }
    /// <summary>Gives a row the look of an entry.</summary>
    public Action<SceneObject, int>? Fill { get; set; }

    public ScrollView View => view ??= Object.GetComponentAbove<ScrollView>() ?? throw new InvalidOperationException($"{Object} lies in no scroll view.");
    private ScrollView? view;

    /// <summary>Shows so many entries, from one of them on.</summary>
    public void Show(int entries, int first = 0)
    {
        Prepare();
        Lay(entries, first * RowSize);
    }

    /// <summary>Entries have come or gone: the view stays where it is, as far as the end allows.</summary>
    public void Recount(int entries) => Lay(entries, Passed);

    /// <summary>Brings an entry to the beginning of the view, as far as the end allows.</summary>
    public void Jump(int entry) => MoveTo(entry * RowSize);

    /// <summary>Fills the rows again where they stand.</summary>
    public void Redraw()
    {
        foreach (var (row, entry) in rows)
            if (entry >= 0) Fill?.Invoke(row, entry);
    }

    /// <summary>The row that now shows an entry.</summary>
    public SceneObject? RowOf(int entry) => rows.Find(r => r.Entry == entry).Row;

    private bool IsHorizontal => View.Axis == Axis.Horizontal;
    private float Length => IsHorizontal ? View.Panel.Width : View.Panel.Height;

    /// <summary>From the beginning of the list to that of the view.</summary>
    private float Passed
    {
        get
        {
            Area list = Measure(), clip = View.Panel.ClipArea;
            return IsHorizontal ? clip.Low.X - list.Low.X : list.High.Y - clip.High.Y;
        }
    }

    /// <summary>Along the list: to the right, or down.</summary>
    private Vector2 Along(float way) => IsHorizontal ? new(way, 0) : new(0, -way);

    private void Prepare()
    {
        if (rows.Count > 0) return;
        int wanted = (int)(Length / RowSize) + 1 + Spare;
        if (MakeRow is not null)
            while (Object.Children.Count < wanted) MakeRow().SetParent(Object, keepWorldPose: false);
        foreach (var row in Object.Children) rows.Add((row, -1));
        View.Panel.ClipMoved += _ => Place();
        View.Measure = Measure;
    }

    private Area Measure()
    {
        var origin = Vector2.Transform(default, Panel.Flat(Object.Matrix) * Panel.Inverse(Panel.Flat(View.Object.Matrix)));
        var end = origin + Along(count * RowSize);
        var across = IsHorizontal ? new Vector2(0, 1) : new Vector2(1, 0);
        return new(Vector2.Min(origin, end) - across, Vector2.Max(origin, end) + across);
    }

    private void Lay(int entries, float way)
    {
        count = entries;
        for (int i = 0; i < rows.Count; i++) rows[i] = (rows[i].Row, -1);
        MoveTo(way);
        Place();
    }

    private void MoveTo(float way)
    {
        View.ResetPosition();
        View.Move(Along(-MathF.Min(way, MathF.Max(0, count * RowSize - Length))));
    }

    private void Place()
    {
        if (rows.Count == 0) return;
        int first = Math.Clamp((int)MathF.Floor(Passed / RowSize) - Spare / 2, 0, Math.Max(0, count - rows.Count));
        for (int i = 0; i < rows.Count; i++)
        {
            // Entry e always takes row e mod n, so that only rows that come round are filled.
            int entry = first + (i - first % rows.Count + rows.Count) % rows.Count;
            var (row, shown) = rows[i];
            if (entry == shown) continue;
            bool isUsed = entry < count;
            rows[i] = (row, isUsed ? entry : -1);
            row.SetActive(isUsed);
            if (!isUsed) continue;
            row.LocalPosition = new(Along((entry + .5f) * RowSize), 0);
            Fill?.Invoke(row, entry);
        }
    }
}
