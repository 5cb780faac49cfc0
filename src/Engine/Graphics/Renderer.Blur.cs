using Drumroad.Engine.Graphics.Gpu;

namespace Drumroad.Engine.Graphics;

public sealed partial class Renderer
{
    private const int BlurShrink = 4, BlurRounds = 2;
    private const float BloomFrom = 0.75f;
    private Target? blurA, blurB;

    /// <summary>Lays a softened copy over what has been drawn so far.</summary>
    private void Blur(Target target, float strength) => Soften(target, 0, strength, strength);

    /// <summary>Adds a softened copy of what is nearly white; sand and grass stay as they are.</summary>
    private void Shine(Target target, float strength) => Soften(target, BloomFrom, strength, 0);

    /// <summary>Smears a small copy both ways and puts it back, so strong and covering so much.</summary>
    private void Soften(Target target, float darkest, float strength, float cover)
    {
        int width = Math.Max(1, target.Width / BlurShrink), height = Math.Max(1, target.Height / BlurShrink);
        if (blurA?.Width != width || blurA.Height != height)
        {
            blurA?.Dispose();
            blurB?.Dispose();
            (blurA, blurB) = (new(width, height), new(width, height));
        }
        target.Resolve();
        Gl.TestDepth(false);
        Gl.Blend(false);
        Gl.Hide(Cull.None);
        for (int i = 0; i < BlurRounds; i++)
        {
            Smear(i == 0 ? target.Texture : blurA.Texture, blurB!, new Vector2(1f / width, 0), i == 0 ? darkest : 0);
            Smear(blurB!.Texture, blurA, new Vector2(0, 1f / height));
        }
        Gl.Blend(true);
        Smear(blurA.Texture, target, default, 0, strength, cover);
    }

    private void Smear(uint picture, Target onto, Vector2 stride, float darkest = 0, float strength = 1, float cover = 1)
    {
        onto.Begin();
        var shader = Shader("blur");
        shader.Use();
        shader.Set("picture", 0, picture);
        shader.Set("stride", stride);
        shader.Set("darkest", darkest);
        shader.Set("strength", new Vector2(strength, cover));
        DrawScreen();
    }
}
