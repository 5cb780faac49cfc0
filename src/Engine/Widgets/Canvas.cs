using Drumroad.Engine.Platform;

namespace Drumroad.Engine.Widgets;

/// <summary>
/// The area that the interface is laid out on: 800 × 1280 with its origin in the centre and y up.
/// A wider window widens it, a narrower one heightens it.
/// </summary>
public static class Canvas
{
    public const float LeastWidth = 800, LeastHeight = 1280;

    public static float Width => MathF.Max(LeastWidth, LeastHeight * Screen.Aspect);
    public static float Height => MathF.Max(LeastHeight, LeastWidth / Screen.Aspect);
    public static Vector2 Size => new(Width, Height);
    public static float PixelsPerUnit => Screen.Height / Height;

    /// <summary>From a place of the view (0 to 1, from the bottom left).</summary>
    public static Vector2 FromView(Vector3 seen) => new((seen.X - .5f) * Width, (seen.Y - .5f) * Height);

    /// <summary>From pixels (from the bottom left) to units (from the centre).</summary>
    public static Vector2 FromPixels(Vector2 pixels) => (pixels - new Vector2(Screen.Width, Screen.Height) / 2) / PixelsPerUnit;
    public static Vector2 ToPixels(Vector2 units) => units * PixelsPerUnit + new Vector2(Screen.Width, Screen.Height) / 2;
}
