using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>A texture on the graphics card.</summary>
internal sealed unsafe class GpuTexture
{
    private static readonly ConditionalWeakTable<Texture, GpuTexture> known = [];
    private static uint white;

    private readonly uint id;

    private GpuTexture(Texture texture)
    {
        fixed (byte* p = texture.Pixels) id = Rlgl.LoadTexture(p, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        int levels;
        Rlgl.GenTextureMipmaps(id, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, &levels);
        int wrap = texture.Repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_T, wrap);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_MIP_LINEAR);
        texture.Arrive();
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

    /// <summary>The card's number for the texture; without one, a single white point.</summary>
    public static uint Of(Texture? texture) => texture is null ? White : known.GetValue(texture, static t => new(t)).id;
}
