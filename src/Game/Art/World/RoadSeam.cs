/*
 * Builds one curved mesh over the joint between two grounds. Rows run along the road and blend the
 * colours from before to next; columns run across it and follow the ground's own rise, so the
 * strip keeps its shape. The result is a new, unparented object that the caller must place.
 */
using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Art.World;

/// <summary>A strip of ground that blends one map into the next where they meet.</summary>
public static class RoadSeam
{
    /// <summary>
    /// Spread is in degrees to either side, so the strip covers 14 in all. Lift holds it just above
    /// the ground.
    /// </summary>
    private const float Spread = 7, Width = 30, Lift = 0.06f;
    private const int Rows = 15, Columns = 31;

    /// <summary>The strip lies across the top of the drum; the coming ground is ahead.</summary>
    public static SceneObject Build(Ground before, Ground next)
    {
        var points = new List<Vector3>();
        var normals = new List<Vector3>();
        var colours = new List<Colour>();
        var triangles = new List<int>();
        for (int row = 0; row < Rows; row++)
        {
            float share = (float)row / (Rows - 1);
            // A share of 0, 0.5 and 1 gives -7, 0 and 7 degrees.
            var (sin, cos) = MathF.SinCos((share * 2 - 1) * Spread * Maths.Degrees);
            for (int column = 0; column < Columns; column++)
            {
                float x = ((float)column / (Columns - 1) * 2 - 1) * Width;
                var up = new Vector3(0, cos, sin);
                points.Add(up * (Ground.Radius + Lift + Ground.Rise(x)) + new Vector3(x, 0, 0));
                normals.Add(up);
                colours.Add(Colour.From(Vector3.Lerp(before.ColourAt(x), next.ColourAt(x), share)));
            }
        }
        for (int row = 0; row < Rows - 1; row++)
            for (int column = 0; column < Columns - 1; column++)
            {
                int a = row * Columns + column, b = a + Columns;
                triangles.AddRange([a, b, a + 1, a + 1, b, b + 1]);
            }
        var seam = new SceneObject("seam");
        seam.Add(new MeshRenderer
        {
            Mesh = new() { Points = [.. points], Normals = [.. normals], Colours = [.. colours], Triangles = [.. triangles] },
            Material = new() { HasOutline = false, CastsShadow = false },
        });
        return seam;
    }
}
