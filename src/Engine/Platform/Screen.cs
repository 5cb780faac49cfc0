namespace Drumroad.Engine.Platform;

/// <summary>The size of the picture in pixels; the window keeps it up to date.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 800;
    public static int Height { get; private set; } = 1280;
    public static float Aspect => (float)Width / Height;

    public static void Resize(int width, int height) => (Width, Height) = (Math.Max(1, width), Math.Max(1, height));
}
