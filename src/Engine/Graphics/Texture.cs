namespace Drumroad.Engine.Graphics;

/// <summary>A picture in memory, four bytes a pixel from the top left; it reaches the graphics card when it is first drawn.</summary>
public sealed class Texture(int width, int height, byte[] pixels)
{
    public int Width => width;
    public int Height => height;
    public byte[] Pixels { get; private set; } = pixels;
    /// <summary>Rises with every change, so that the renderer knows to send it again.</summary>
    public int Version { get; private set; }
    public bool Repeats { get; init; }

    public void Replace(byte[] pixels)
    {
        Pixels = pixels;
        Version++;
    }
}
