namespace Drumroad.Game.Art.Town;

/// <summary>Lays snow on whatever of a model faces the sky, and frost on its greens.</summary>
internal static class Snowfall
{
    /// <summary>Snow slides off where a normal points up less than this.</summary>
    private const float Steepest = 0.42f;
    /// <summary>What lies lower is water, or trodden.</summary>
    private const float Lowest = 0.2f;
    private const float Depth = 0.04f, Frost = 0.7f;
    private static readonly Vector3 frozen = new(0.62f, 0.9f, 0.98f);

    public static MeshData On(MeshData model, int snow)
    {
        List<Vector3> points = [.. model.Points], normals = [.. model.Normals];
        List<int> triangles = [.. model.Triangles];
        for (int t = 0; t < model.Triangles.Length; t += 3)
        {
            // The part of the triangle that is level enough, cut exactly, so that a cap has a clean edge.
            int first = points.Count;
            for (int k = 0; k < 3; k++)
            {
                int a = model.Triangles[t + k], b = model.Triangles[t + (k + 1) % 3];
                float here = Hold(a), next = Hold(b);
                if (here > 0) Lay(a, b, 0);
                if (here > 0 != next > 0) Lay(a, b, here / (here - next));
            }
            for (int corner = first + 2; corner < points.Count; corner++) triangles.AddRange([first, corner - 1, corner]);
        }
        Colour[] colours = [.. model.Colours.Select(Frosted), .. Enumerable.Repeat(Colour.Rgb(snow), points.Count - model.Points.Length)];
        return new() { Points = [.. points], Normals = [.. normals], Colours = colours, Triangles = [.. triangles] };

        float Hold(int point) => MathF.Min(model.Normals[point].Y - Steepest, model.Points[point].Y - Lowest);

        void Lay(int from, int to, float part)
        {
            var normal = Vector3.Normalize(Vector3.Lerp(model.Normals[from], model.Normals[to], part));
            points.Add(Vector3.Lerp(model.Points[from], model.Points[to], part) + normal * Depth);
            normals.Add(normal);
        }
    }

    private static Colour Frosted(Colour colour)
    {
        if (colour.G <= colour.R || colour.G <= colour.B) return colour;
        var rgba = colour.ToVector();
        return Colour.From(Vector3.Lerp(rgba.AsVector3(), frozen * rgba.Y, Frost), rgba.W);
    }
}
