/*
 * Builds the burst that replaces a beaten monster, in a small and a large size. One skinned mesh
 * holds the seven lumps, with a bone for each, and a flat stain lies under them; the clip throws
 * the bones outwards, and MonDestroy colours the whole and ends it. Place is the common ground:
 * mesh, bones, bind poses and clip directions are all taken from it, so the lumps stay fitted to
 * their bones when it changes.
 */
using SkiaSharp;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Loot;

/// <summary>Monsters burst into lumps of the stuff that dreams are made of. The lumps are white and take the monster's colour.</summary>
internal static class Debris
{
    private const int Lumps = 7;
    /// <summary>In seconds.</summary>
    private const float Flight = .4f;
    private static readonly Lazy<Texture> stain = new(DrawStain);
    private static readonly Clip destroy = DrawClip();

    [Template("monDestroy0")]
    private static SceneObject Small() => Build("monDestroy0", 1);

    [Template("monDestroy1")]
    private static SceneObject Large() => Build("monDestroy1", 1.5f);

    private static SceneObject Build(string name, float size)
    {
        // The size scales the whole burst, so both templates can use the one mesh cached as
        // "debris".
        var burst = new SceneObject(name) { LocalScale = new(size) };
        var pieces = new SceneObject("pieces", burst);
        var bones = Enumerable.Range(0, Lumps).Select(i => new SceneObject("lump" + i, pieces) { LocalPosition = Place(i) }).ToArray();
        // A bind pose undoes its bone's place, so the mesh rests exactly as it was sculpted until
        // the clip moves a bone.
        pieces.Add(new MeshRenderer
        {
            Mesh = MeshCache.Get(new("debris", Make)), Material = new() { HasOutline = false, CastsShadow = false },
            Bones = bones, BindPoses = [.. Enumerable.Range(0, Lumps).Select(i => Matrix4x4.CreateTranslation(-Place(i)))],
        });
        new SceneObject("split", burst) { LocalPosition = new(0, .04f, 0) }.Add(new MeshRenderer
        {
            Mesh = Flats.Lying(1.5f), Material = new() { Shade = Shade.Glass, Texture = stain.Value, HasOutline = false, CastsShadow = false },
        });
        burst.Add(new ClipPlayer(destroy));
        // Looks for "pieces", "split" and the clip player on this object, hence it comes after
        // them.
        burst.Add<MonDestroy>();
        return burst;
    }

    /// <summary>
    /// Steps of 2.4 radians, about 137 degrees, keep neighbours apart while the spiral widens and
    /// climbs: lump 0 lies .35 out and .5 up, lump 6 .65 out and 1.7 up.
    /// </summary>
    private static Vector3 Place(int lump)
    {
        var (sin, cos) = MathF.SinCos(lump * 2.4f);
        return new(sin * (.35f + .05f * lump), .5f + .2f * lump, cos * (.35f + .05f * lump));
    }

    private static MeshData Make()
    {
        var lumps = new Sculpture { Shade = .3f, Cell = .06f, Tolerance = .02f };
        for (byte i = 0; i < Lumps; i++)
        {
            // Both bone indices are the lump's own, so it moves rigidly with that bone.
            var bone = new Skinning(i, i, 255);
            var at = Place(i);
            float r = .13f + .03f * (i % 3);
            var crumb = Clay.Melt(.1f, Ball(at, r), Ball(at + V(r * .8f, r * .3f, 0), r * .7f), Ball(at + V(-r * .3f, r * .5f, r * .6f), r * .6f));
            lumps.Add(crumb, Paint.Blank, _ => bone);
        }
        return lumps.Make();
    }

    /// <summary>Each lump springs its own way and melts in the air.</summary>
    private static Clip DrawClip()
    {
        var clip = new ClipDraft("destroy", Flight) { PlayedAt = .6f };
        for (int i = 0; i < Lumps; i++)
        {
            // The remainders scatter the throws without chance: outward speeds run 1, 1.4, 1.8,
            // 1.2, 1.6, and upward ones .5, 1.4, 1.1, .8. The flat part can be normalised because
            // no lump lies nearer than .35 to the axis.
            var way = Vector3.Normalize(Place(i) with { Y = 0 }) * (1 + .2f * (i * 7 % 5)) + new Vector3(0, .5f + .3f * (i * 3 % 4), 0);
            clip.Move("pieces/lump" + i, at => way * Ease.Out(MathF.Min(at / Flight, 1)));
            clip.Size("pieces/lump" + i, (0, 1.5f, 1.5f, 1.5f), (Flight / 2, 1, 1, 1), (Flight, 0, 0, 0));
        }
        return clip.Make();
    }

    private static Texture DrawStain()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(128, 128, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(70) };
        using var splash = new SKPathBuilder();
        for (int i = 0; i <= 90; i++)
        {
            // Whole multiples of the angle make the wavy edge meet itself at 360 degrees. The
            // radius stays between 23 and 53, so the splash fits the 128 pixels.
            float angle = i * 4 * Maths.Degrees, r = 38 + 9 * MathF.Sin(angle * 5) + 6 * MathF.Sin(angle * 3 + 1);
            var (sin, cos) = MathF.SinCos(angle);
            if (i == 0) splash.MoveTo(64 + cos * r, 64 + sin * r);
            else splash.LineTo(64 + cos * r, 64 + sin * r);
        }
        canvas.DrawPath(splash.Snapshot(), paint);
        (float, float, float)[] drops = [(16, 40, 6), (112, 84, 7), (88, 12, 5), (40, 116, 6)];
        foreach (var (x, y, r) in drops) canvas.DrawCircle(x, y, r, paint);
        canvas.Flush();
        return Texture.From(bitmap);
    }
}
