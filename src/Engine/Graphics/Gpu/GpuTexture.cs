/*
 * Uploads a texture when Of first meets it and returns the same number from then on. The table
 * holds its keys weakly, so a collected Texture releases its entry, whose finalizer queues the
 * deletion.
 */
using System.Runtime.CompilerServices;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>A texture on the graphics card.</summary>
internal sealed class GpuTexture
{
    private static readonly ConditionalWeakTable<Texture, GpuTexture> known = [];
    private static uint white;

    private readonly uint id;

    private GpuTexture(Texture texture)
    {
        id = texture.IsNeverShrunk
            ? Gl.NewTexture(texture.Width, texture.Height, texture.Pixels, texture.Repeats)
            : Gl.NewMipmappedTexture(texture.Width, texture.Height, texture.Pixels, texture.Repeats);
        texture.Arrive();
    }

    ~GpuTexture()
    {
        // Finalizers run on a thread of their own, without the GL context, so the deletion waits
        // in Waste with a copy of the number.
        uint old = id;
        Waste.Add(() => Gl.Api.DeleteTexture(old));
    }

    private static uint White => white != 0 ? white : white = Gl.NewTexture(1, 1, [255, 255, 255, 255]);

    /// <summary>The card's number for the texture; without one, a single white point.</summary>
    public static uint Of(Texture? texture) => texture is null ? White : known.GetValue(texture, static t => new(t)).id;
}
