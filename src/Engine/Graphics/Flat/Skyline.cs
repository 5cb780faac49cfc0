namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Packs rectangles from the top of a page down: each goes where it ends highest.</summary>
internal sealed class Skyline(int width, int height)
{
    private readonly record struct Step(int X, int Y, int Width);

    private readonly List<Step> steps = [new(0, 0, width)];

    public (int X, int Y)? Place(int wide, int tall)
    {
        int best = -1, bestY = int.MaxValue;
        for (int i = 0; i < steps.Count; i++)
        {
            if (Floor(i, wide) is not { } y || y + tall > height || y >= bestY) continue;
            (best, bestY) = (i, y);
        }
        if (best < 0) return null;
        int x = steps[best].X;
        steps.Insert(best, new(x, bestY + tall, wide));
        Cover(best + 1, x + wide);
        return (x, bestY);
    }

    /// <summary>How deep the steps from one on reach below a width; null when the page ends before.</summary>
    private int? Floor(int first, int wide)
    {
        if (steps[first].X + wide > width) return null;
        int y = 0;
        for (int i = first, left = wide; left > 0; left -= steps[i].Width, i++) y = Math.Max(y, steps[i].Y);
        return y;
    }

    private void Cover(int from, int end)
    {
        while (from < steps.Count && steps[from].X < end)
        {
            var step = steps[from];
            int left = step.X + step.Width - end;
            steps.RemoveAt(from);
            if (left > 0) steps.Insert(from++, new(end, step.Y, left));
        }
    }
}
