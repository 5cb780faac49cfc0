/*
 * Draws one template in motion as a sheet with a row for each view and a column for each moment.
 * Take sends every view through Run twice: the camera stands still for a whole row, so the extent
 * of the movement has to be known before the first picture. Run builds a new world for each pass
 * and calls back before each stretch of time goes by. Play starts the clip and tells how many
 * seconds the columns have to share.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Drumroad.Gallery;

/// <summary>
/// Moments of a clip, or of whatever an object does by itself, side by side, a row for each view.
/// "run+attack" lays the second clip over the first.
/// </summary>
internal static class Strip
{
    public static Texture? Take(string path, Options options)
    {
        var (width, height) = options.Size ?? (200, 240);
        var views = options.View.Split(',');
        // Five moments of two views at the default 200 by 240 make a sheet of 1000 by 480.
        var info = new SKImageInfo(options.Moments * width, views.Length * height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var bitmap = new SKBitmap(info);
        using var canvas = new SKCanvas(bitmap);
        Screen.Resize(width, height);
        for (int row = 0; row < views.Length; row++)
        {
            var facing = Studio.Facing(views[row]);
            // The first run finds the room that the whole movement takes, the second takes the pictures.
            Vector3 low = new(float.MaxValue), high = new(float.MinValue);
            if (!Run(path, options, (subject, _) =>
            {
                if (Capture.Measure(subject, facing) is not var (l, h)) return;
                (low, high) = (Vector3.Min(low, l), Vector3.Max(high, h));
            })) return null;
            Run(path, options, (_, moment) =>
            {
                // The camera belongs to the world of this pass, so it is placed here once and then
                // serves the whole row.
                if (moment == 0) Studio.PlaceCamera(low, high, facing, (float)width / height, options);
                Renderer.Current!.Draw();
                var picture = Renderer.Current.Snapshot();
                // The pixels are read through a raw address, so the collector must not move them
                // until the copy is made.
                var pinned = GCHandle.Alloc(picture.Pixels, GCHandleType.Pinned);
                using var image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), pinned.AddrOfPinnedObject());
                pinned.Free();
                canvas.DrawImage(image, moment * width, row * height, SKSamplingOptions.Default);
            });
        }
        return new(info.Width, info.Height, bitmap.Bytes);
    }

    private static bool Run(string path, Options options, Action<SceneObject, int> look)
    {
        var world = new World();
        DrawLayers.All.Clear();
        if (Templates.TryCreate(path) is not { } subject) return false;
        world.Step(0);
        // Without a clip the columns share options.Time; with one they share the clip's length,
        // and options.Time becomes the lead-in.
        float length = options.Time;
        if (options.Clip is { } clip)
        {
            length = Play(subject, clip);
            for (float t = 0; t < options.Time; t += 1 / 60f) world.Step();
        }
        for (int moment = 0; moment < options.Moments; moment++)
        {
            look(subject, moment);
            // Two seconds over four moments show 0, 0.5, 1 and 1.5 s with 30 steps between them;
            // short stretches still get six.
            int steps = Math.Max(6, (int)(length / options.Moments * 60));
            for (int i = 0; i < steps; i++) world.Step(length / options.Moments / steps);
        }
        return true;
    }

    public static float Play(SceneObject subject, string names)
    {
        // The whole string is looked up, so "run+attack" goes on to the animator unless a player
        // has a clip of exactly that name.
        if (subject.GetComponentsBelow<ClipPlayer>().FirstOrDefault(p => p[names] is not null) is { } player)
        {
            player.Softness = 0;
            player.Play(names);
            return player[names]!.Length / player[names]!.Speed;
        }
        var animator = subject.GetComponentsBelow<Animator>().FirstOrDefault() ?? throw new FormatException("Nothing there plays clips.");
        var known = animator.Controller!.Layers
            .SelectMany(l => l.States)
            .SelectMany(s => s.Clips)
            .Select(c => c.Clip)
            .DistinctBy(c => c.Name)
            .ToDictionary(c => c.Name);
        var clips = names.Split('+')
            .Select(n => known.GetValueOrDefault(n) ?? throw new FormatException($"There is no clip {n}; there are {string.Join(", ", known.Keys)}."))
            .ToArray();
        animator.Controller = new([.. clips.Select(c => new AnimatorLayer(new AnimatorState(c.Name, c)))]);
        return clips[^1].Length;
    }
}
