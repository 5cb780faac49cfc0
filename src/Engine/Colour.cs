/*
 * Holds a colour as four bytes and turns it to and from vectors whose parts run from 0 to 1.
 */
namespace Drumroad.Engine;

public readonly record struct Colour(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Colour White = new(255, 255, 255), Clear = new(0, 0, 0, 0);

    public static Colour Rgb(int hex, byte alpha = 255) => new((byte)(hex >> 16), (byte)(hex >> 8), (byte)hex, alpha);

    public static Colour From(Vector3 rgb, float alpha = 1) => From(new Vector4(rgb, alpha));

    public static Colour From(Vector4 rgba)
    {
        var c = Vector4.Clamp(rgba, Vector4.Zero, Vector4.One) * 255;
        // The cast cuts off, so the added half rounds: 0.5 becomes 127.5, then 128.
        return new((byte)(c.X + .5f), (byte)(c.Y + .5f), (byte)(c.Z + .5f), (byte)(c.W + .5f));
    }

    public Vector4 ToVector() => new Vector4(R, G, B, A) / 255;
    /// <summary>
    /// Cuts the fraction off: 255 at half gives 127.
    /// </summary>
    public Colour Fade(float alpha) => this with { A = (byte)Math.Clamp(A * alpha, 0, 255) };
}
