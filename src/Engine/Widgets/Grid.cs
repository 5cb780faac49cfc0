using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Places the children of its object in rows.</summary>
public sealed class Grid : Component
{
    public int PerRow { get; set; } = 1;
    public float CellWidth { get; set; } = 100;
    public float CellHeight { get; set; } = 100;
    /// <summary>Centred on the object; otherwise it grows downward from it.</summary>
    public bool IsCentred { get; set; }
    public bool SkipsHidden { get; set; } = true;

    public void Arrange()
    {
        var members = Object.Children.Where(c => !SkipsHidden || c.ActiveSelf).ToList();
        for (int i = 0; i < members.Count; i++)
            members[i].LocalPosition = IsCentred
                ? Layout.Grid(members.Count, PerRow, i, CellWidth, CellHeight)
                : Layout.GridFrom(PerRow, i, CellWidth, CellHeight);
    }

    protected override void Wake() => Arrange();
}
