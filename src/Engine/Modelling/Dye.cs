namespace Drumroad.Engine.Modelling;

/// <summary>A colour for every place of a piece. A plain number serves as one colour all over.</summary>
public readonly struct Dye(Func<Vector3, Vector3> colourAt)
{
    public Vector3 At(Vector3 p) => colourAt(p);

    public static implicit operator Dye(int rgb)
    {
        var colour = ToVector(rgb);
        return new(_ => colour);
    }

    /// <summary>Runs from one colour to another between two places.</summary>
    public static Dye Fade(int from, int to, Vector3 start, Vector3 end)
    {
        Vector3 a = ToVector(from), b = ToVector(to), way = (end - start) / (end - start).LengthSquared();
        return new(p =>
        {
            float t = Math.Clamp(Vector3.Dot(p - start, way), 0, 1);
            return Vector3.Lerp(a, b, t * t * (3 - 2 * t));
        });
    }

    public static Vector3 ToVector(int rgb) => new Vector3(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255) / 255;

    /// <summary>Mixes two colours; amount 1 gives the second.</summary>
    public static int Mix(int a, int b, float amount)
    {
        var c = Colour.From(Vector3.Lerp(ToVector(a), ToVector(b), amount));
        return c.R << 16 | c.G << 8 | c.B;
    }
}
