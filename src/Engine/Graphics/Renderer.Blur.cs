using Drumroad.Engine.Graphics.Gpu;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

public sealed partial class Renderer
{
    private const int BlurShrink = 4, BlurRounds = 2, CoarseShrink = 2;
    private const float BloomFrom = 0.75f;

    private readonly record struct Backdrop(Camera Camera, Matrix4x4 View, float FieldOfView, Target Picture);

    private Target? blurA, blurB, coarse;
    /// <summary>The last camera that filled the picture in all its detail.</summary>
    private (Camera? Camera, int Frame) fine;
    /// <summary>What the small pictures hold, and when it was last shown.</summary>
    private (Backdrop Backdrop, int Frame) held;
    private float heldBlur;

    /// <summary>A slow machine spends no time on detail that the blur takes away again.</summary>
    private bool IsCoarse(Camera camera) => Quality == Quality.Low && camera is { Blur: > 0, CoversAll: true };

    /// <summary>The frame in which a blur begins has a menu to make. It lays that over the last picture, and the world has its turn in the next.</summary>
    private bool KeepsLastPicture(Camera camera) => IsCoarse(camera) && fine == (camera, Time.Frame - 1);

    /// <summary>At half the size, and smeared once instead of twice. The world stands still in it until the camera moves or the blur lifts.</summary>
    private void DrawCoarse(Camera camera, Target target)
    {
        var (small, across, down) = (Fit(ref coarse, CoarseShrink), Fit(ref blurA, BlurShrink), Fit(ref blurB, BlurShrink));
        var backdrop = new Backdrop(camera, camera.View, camera.FieldOfView, small);
        bool isStale = held != (backdrop, Time.Frame - 1) || camera.Blur < heldBlur;
        if (isStale) Draw(camera, small);
        BeginSmearing();
        if (isStale || camera.Blur != heldBlur)
        {
            // Shrunk first: taps that skip points of a finer picture leave streaks.
            Smear(small.Texture, down, default);
            Smear(down.Texture, across, new Vector2(camera.Blur / across.Width, 0));
            Smear(across.Texture, down, new Vector2(0, camera.Blur / down.Height));
        }
        Smear(down.Texture, target, default);
        // The card can be at it while the menu's texts are painted.
        Gl.Api.Flush();
        (held, heldBlur) = ((backdrop, Time.Frame), camera.Blur);
    }

    /// <summary>Lays a softened copy over what has been drawn so far.</summary>
    private void Blur(Target target, float strength) => Soften(target, 0, strength, strength);

    /// <summary>Adds a softened copy of what is nearly white; sand and grass stay as they are.</summary>
    private void Shine(Target target, float strength) => Soften(target, BloomFrom, strength, 0);

    /// <summary>Smears a small copy both ways and puts it back, so strong and covering so much.</summary>
    private void Soften(Target target, float darkest, float strength, float cover)
    {
        var (across, down) = (Fit(ref blurA, BlurShrink), Fit(ref blurB, BlurShrink));
        held = default;
        target.Resolve();
        BeginSmearing();
        for (int i = 0; i < BlurRounds; i++)
        {
            Smear(i == 0 ? target.Texture : down.Texture, across, new Vector2(1f / across.Width, 0), i == 0 ? darkest : 0);
            Smear(across.Texture, down, new Vector2(0, 1f / down.Height));
        }
        Gl.Blend(true);
        Smear(down.Texture, target, default, 0, strength, cover);
    }

    /// <summary>Keeps a picture so many times smaller than the frame.</summary>
    private Target Fit(ref Target? kept, int shrink)
    {
        int width = Math.Max(1, picture!.Width / shrink), height = Math.Max(1, picture.Height / shrink);
        if (kept?.Width == width && kept.Height == height) return kept;
        kept?.Dispose();
        return kept = new(width, height);
    }

    private static void BeginSmearing()
    {
        Gl.TestDepth(false);
        Gl.Blend(false);
        Gl.Hide(Cull.None);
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
