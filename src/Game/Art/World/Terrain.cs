namespace Drumroad.Game.Art.World;

/// <summary>The lie and the colours of the land on one half of the drum.</summary>
/// <remarks>A place is given by x, to the right of the middle of the road, and by the degrees walked since the half's beginning.</remarks>
internal sealed class Terrain(Theme theme)
{
    public const float Radius = 78.5f, HalfLength = Radius * MathF.PI;
    /// <summary>Up to here the land is level, so that all that runs or stands by the road has its feet on it.</summary>
    public const float Level = 12.4f;
    public const float Edge = 100;
    /// <summary>On a ring the road ends around the place so many degrees along it, at this distance.</summary>
    public const float RingMiddle = 108, RingTurn = 32;

    /// <summary>Degrees at both ends of a half over which its land runs into that of any neighbour.</summary>
    private const float Join = 11;
    private const float JoinRise = 4;
    private const float WaterLine = -1.1f;
    /// <summary>The road's picture reaches so far to both sides and comes so often on a half.</summary>
    private const float PictureReach = 16;
    private const int Pictures = 8;

    /// <summary>The sun would burn out what is paler.</summary>
    private static readonly Vector3 brightest = new(0.9f, 0.91f, 0.97f);

    /// <summary>Closest where the road ends, wide apart in the distance.</summary>
    private static readonly float[] roadColumns = MakeColumns(x => x switch { < 3.9f => 1.3f, < 8.2f => 0.45f, < 12 => 1, < 24 => 1.5f, < 44 => 3, _ => 8 }),
        ringColumns = MakeColumns(x => x < 66 ? 1.2f : 6);

    private readonly Vector3 grass = Dye.ToVector(theme.Grass), meadow = Dye.ToVector(theme.Meadow), road = Dye.ToVector(theme.Road),
        cliff = Dye.ToVector(theme.Cliff), water = Dye.ToVector(theme.Water ?? 0);

    /// <summary>Nothing tall stands on the ring or inside it: it would pass before the giant.</summary>
    public static bool IsInRing(float x, float along) => FromGiant(x, along) < 52;

    public bool IsWater(float x, float along) => theme.Water is not null && Height(x, along) <= WaterLine;

    public float Height(float x, float along)
    {
        float side = MathF.Abs(x) - (x < 0 ? theme.Bank.Left : theme.Bank.Right);
        if (theme.IsRing) side = MathF.Min(side, (FromGiant(x, along) - 47) * Radius * Maths.Degrees);
        if (side <= 0) return 0;
        float own = Own(x, side, along), joint = JoinRise * Slope(MathF.Max(0, MathF.Abs(x) - Level));
        float height = joint + (own - joint) * Noise.Step(0, Join, MathF.Min(along, 180 - along));
        return theme.Water is null ? height : MathF.Max(height, WaterLine);
    }

    /// <summary>In the half's own space, whose y axis points up at its middle.</summary>
    public Vector3 Place(float x, float along, float height) => Pose(x, along, height).Translation;

    /// <summary>Carries a model whose x looks right and whose z leads down the road to its place on the drum.</summary>
    public Matrix4x4 Pose(float x, float along, float height)
    {
        var (sin, cos) = MathF.SinCos(along * Maths.Degrees);
        float reach = Radius + height;
        if (!theme.IsRing) return new(-1, 0, 0, 0, 0, sin, cos, 0, 0, cos, -sin, 0, -x, reach * sin, reach * cos, 1);
        var (aside, upright) = MathF.SinCos(x / Radius);
        var up = new Vector3(-aside, upright * sin, upright * cos);
        return new(-upright, -aside * sin, -aside * cos, 0, up.X, up.Y, up.Z, 0, 0, cos, -sin, 0, reach * up.X, reach * up.Y, reach * up.Z, 1);
    }

    public Vector3 Colour(float x, float along)
    {
        float height = Height(x, along);
        float patch = Noise.At(x, along, 11, theme.Seed + 1) * 0.65f + Noise.At(x, along, 4.5f, theme.Seed + 2) * 0.35f;
        var land = Vector3.Lerp(grass, meadow, Noise.Step(0.42f, 0.6f, patch));
        float steep = MathF.Abs(Height(x + 0.7f, along) - Height(x - 0.7f, along)) / 1.4f;
        land = Vector3.Lerp(land, cliff, Noise.Step(0.75f, 1.3f, steep));
        if (theme.Water is not null)
        {
            var shore = Vector3.Lerp(road, Vector3.One, 0.25f);
            land = Vector3.Lerp(shore, land, Noise.Step(WaterLine + 0.35f, WaterLine + 1.1f, height));
            if (height <= WaterLine) land = Vector3.Lerp(water, Vector3.One, 0.12f * Noise.Step(0.5f, 0.62f, Noise.At(x, along, 6, theme.Seed + 5)));
        }
        float Wander(float size, int salt) => Noise.At(x > 0 ? 50 : -50, along, size, theme.Seed + salt) - 0.5f;
        float wide = theme.RoadHalf + Wander(7, 3) * 2.4f + Wander(2.5f, 4) * 0.9f;
        float off = MathF.Abs(x) - wide;
        if (theme.IsRing)
        {
            float giant = FromGiant(x, along), ring = MathF.Abs(giant - RingTurn) * Radius * Maths.Degrees - wide;
            off = along < RingMiddle && giant > RingTurn ? MathF.Min(off, ring) : ring;
        }
        // The road is lightest in the middle and has a worn, darker edge.
        var way = road * (1.03f - 0.1f * Noise.Step(-3.2f, 0, off)) * (0.97f + 0.06f * Noise.At(x, along, 6, theme.Seed + 6));
        land *= 1 - 0.07f * (1 - Noise.Step(0.8f, 3, off));
        return Vector3.Lerp(way, land, Noise.Step(-0.55f, 0.65f, off));
    }

    /// <summary>The ground between two degrees.</summary>
    /// <param name="lightAt">What stands around does to the light at a place: how much of the sun's is left, and how little of it is needed near lamps.</param>
    public MeshData Cast(float from, float to, int rows, Func<float, float, (float Sun, float Need)> lightAt)
    {
        var columns = theme.IsRing ? ringColumns : roadColumns;
        int wide = columns.Length;
        int count = (rows + 1) * wide;
        var (points, normals, colours, uvs) = (new Vector3[count], new Vector3[count], new Colour[count], new Vector2[count]);
        var triangles = new int[rows * (wide - 1) * 6];
        int next = 0;
        for (int row = 0; row <= rows; row++)
            for (int column = 0; column < wide; column++)
            {
                float x = columns[column], along = from + (to - from) * row / rows;
                int at = row * wide + column;
                points[at] = Place(x, along, Height(x, along));
                normals[at] = Normal(x, along);
                var (sun, need) = lightAt(x, along);
                if (theme.IsHot && IsWater(x, along)) need = 0;
                colours[at] = Engine.Colour.From(Vector3.Min(Colour(x, along), brightest) * sun, need);
                uvs[at] = MathF.Abs(x) <= PictureReach ? new((x + PictureReach) / (PictureReach * 2), along / 180 * Pictures) : -Vector2.One;
                if (row == rows || column == wide - 1) continue;
                int up = at + wide;
                foreach (int corner in (ReadOnlySpan<int>)[at, up, at + 1, at + 1, up, up + 1]) triangles[next++] = corner;
            }
        return new() { Points = points, Normals = normals, Colours = colours, Uvs = uvs, Triangles = triangles };
    }

    private float Own(float x, float side, float along)
    {
        float rise = x < 0 ? theme.Rise.Left : theme.Rise.Right;
        float hills = Noise.At(x, along, 17, theme.Seed + 7) * 0.7f + Noise.At(x, along, 8, theme.Seed + 8) * 0.3f - 0.3f;
        return rise * Slope(side) + theme.Hills * hills * Noise.Step(0, 12, side);
    }

    /// <summary>Degrees between a place of a ball and the middle of its ring.</summary>
    private static float FromGiant(float x, float along) =>
        MathF.Acos(Math.Clamp(MathF.Cos(x / Radius) * MathF.Cos((along - RingMiddle) * Maths.Degrees), -1, 1)) / Maths.Degrees;

    private static float Slope(float side) => side * side / (side * side + 150);

    private Vector3 Normal(float x, float along)
    {
        const float step = 0.5f, turn = step / Radius / Maths.Degrees;
        if (MathF.Abs(x) < Level - 1) return Vector3.TransformNormal(Vector3.UnitY, Pose(x, along, 0));
        float across = (Height(x + step, along) - Height(x - step, along)) / (step * 2);
        float ahead = (Height(x, along + turn) - Height(x, along - turn)) / (step * 2);
        return Vector3.TransformNormal(Vector3.Normalize(new(-across, 1, -ahead)), Pose(x, along, 0));
    }

    private static float[] MakeColumns(Func<float, float> stepAt)
    {
        var right = new List<float>();
        for (float x = 0; x < Edge; x += stepAt(x)) right.Add(x);
        right.Add(Edge);
        return [.. right.Skip(1).Select(x => -x).Reverse(), .. right];
    }
}
