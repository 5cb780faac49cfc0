namespace Drumroad.Engine.Widgets;

/// <summary>Places of things in rows, columns and grids.</summary>
public static class Layout
{
    /// <summary>A row centred on the origin.</summary>
    public static Vector3 Row(int total, int index, float span) => new(index * span - (total - 1) * span * .5f, 0, 0);

    public static Vector3 RowFrom(int index, float span, float start) => new(index * span + start, 0, 0);

    /// <summary>A column centred on the origin, the first on top, in whole units.</summary>
    public static Vector3 Column(int total, int index, int span) => new(0, (total - 1) * span / 2 - index * span, 0);

    public static Vector3 ColumnFrom(int index, float span, float start = 0) => new(0, start - index * span, 0);

    /// <summary>A centred grid; the last row is centred on what it holds.</summary>
    public static Vector3 Grid(int total, int perRow, int index, float spanX, float spanY)
    {
        int last = total % perRow;
        int inRow = Math.Min(perRow, index >= total - last ? last : total);
        return new(index % perRow * spanX - (inRow - 1) * spanX * .5f, (total - 1) / perRow * spanY * .5f - index / perRow * spanY, 0);
    }

    /// <summary>A grid that grows downward from its first row, every row as if it were full.</summary>
    public static Vector3 GridFrom(int perRow, int index, float spanX, float spanY) =>
        new(index % perRow * spanX - (perRow - 1) * spanX * .5f, -(index / perRow) * spanY, 0);
}
