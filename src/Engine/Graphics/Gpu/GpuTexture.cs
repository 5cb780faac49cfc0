using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>A texture on the graphics card, kept in step with its pixels.</summary>
internal sealed unsafe class GpuTexture
{
    private static readonly ConditionalWeakTable<Texture, GpuTexture> known = [];
    private static uint white;

    private readonly uint id;
    private int version = -1;

    private GpuTexture(Texture texture)
    {
        id = Rlgl.LoadTexture(null, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        int wrap = texture.Repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_T, wrap);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_MIP_LINEAR);
    }

    ~GpuTexture()
    {
        uint old = id;
        Waste.Add(() => Rlgl.UnloadTexture(old));
    }

    private static uint White
    {
        get
        {
            uint pixel = uint.MaxValue;
            return white != 0 ? white : white = Rlgl.LoadTexture(&pixel, 1, 1, PixelFormat.UncompressedR8G8B8A8, 1);
        }
    }

    /// <summary>The card's number for the texture, brought up to date; without one, a single white point.</summary>
    public static uint Of(Texture? texture)
    {
        if (texture is null) return White;
        var known = GpuTexture.known.GetValue(texture, static t => new(t));
        if (known.version != texture.Version) known.Send(texture);
        return known.id;
    }

    private void Send(Texture texture)
    {
        fixed (byte* p = Premultiply(texture.Pixels)) Rlgl.UpdateTexture(id, 0, 0, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, p);
        int levels;
        Rlgl.GenTextureMipmaps(id, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, &levels);
        version = texture.Version;
    }

    /// <summary>Colours times alpha, so that no dark seams appear where the card blends neighbouring points.</summary>
    private static byte[] Premultiply(byte[] pixels)
    {
        var done = new byte[pixels.Length];
        for (int i = 0; i < done.Length; i += 4)
        {
            int a = done[i + 3] = pixels[i + 3];
            (done[i], done[i + 1], done[i + 2]) = ((byte)(pixels[i] * a / 255), (byte)(pixels[i + 1] * a / 255), (byte)(pixels[i + 2] * a / 255));
        }
        return done;
    }
}
