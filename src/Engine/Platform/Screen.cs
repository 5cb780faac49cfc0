namespace Drumroad.Engine.Platform;

/// <summary>The size of the picture in pixels; the window keeps it up to date.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 800;
    public static int Height { get; private set; } = 1280;
    public static float Aspect => (float)Width / Height;
    /// <summary>Whether the player is at the game. False for at least one frame after they turned to another window or minimised this one.</summary>
    public static bool IsWatched { get; set; } = true;

    /// <summary>
    /// The pixel, from the bottom left, under a place that the system gives in points from the window's top left.
    /// On a dense screen a point is several pixels.
    /// </summary>
    public static Vector2 FromPoints(Vector2 place, Vector2 windowInPoints) =>
        new Vector2(place.X, windowInPoints.Y - place.Y) * new Vector2(Width, Height) / windowInPoints;

    public static void Resize(int width, int height) => (Width, Height) = (Math.Max(1, width), Math.Max(1, height));
}
