using System.Numerics;
using Drumroad.Engine.Graphics.Gpu;
using Raylib_cs;

namespace Drumroad.Engine.Graphics;

public sealed partial class Renderer
{
    private const int BlurShrink = 4, BlurRounds = 2;
    private Target? blurA, blurB;

    /// <summary>Softens what has been drawn so far: a small copy is smeared both ways and laid over the picture.</summary>
    private void Blur(Target target, float strength)
    {
        int width = Math.Max(1, target.Width / BlurShrink), height = Math.Max(1, target.Height / BlurShrink);
        if (blurA?.Width != width || blurA.Height != height)
        {
            blurA?.Dispose();
            blurB?.Dispose();
            (blurA, blurB) = (new(width, height), new(width, height));
        }
        target.Resolve();
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        Rlgl.DisableBackfaceCulling();
        for (int i = 0; i < BlurRounds; i++)
        {
            Smear(i == 0 ? target.Texture : blurA.Texture, blurB!, new Vector2(1f / width, 0));
            Smear(blurB!.Texture, blurA, new Vector2(0, 1f / height));
        }
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Smear(blurA.Texture, target, default, Math.Clamp(strength, 0, 1));
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
        RestoreFlat();
    }

    private void Smear(uint picture, Target onto, Vector2 stride, float strength = 1)
    {
        onto.Begin();
        var shader = Shader("blur", () => new("screen.vert", "blur.frag"));
        shader.Use();
        shader.Set("picture", 0, picture);
        shader.Set("stride", stride);
        shader.Set("strength", strength);
        DrawScreen();
    }
}
