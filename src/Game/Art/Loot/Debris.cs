using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.World;
using SkiaSharp;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Loot;

/// <summary>Monsters burst into lumps of the stuff that dreams are made of. The lumps are white and take the monster's colour.</summary>
internal static class Debris
{
    private const int Lumps = 10;
    private static readonly Lazy<Texture> stain = new(DrawStain);
    private static readonly Clip destroy = DrawClip();

    [Template("monDestroy0")]
    private static SceneObject Small() => Build("monDestroy0", 1);

    [Template("monDestroy1")]
    private static SceneObject Large() => Build("monDestroy1", 1.9f);

    private static SceneObject Build(string name, float size)
    {
        var burst = new SceneObject(name) { LocalScale = new(size) };
        var pieces = new SceneObject("pieces", burst);
        var bones = Enumerable.Range(0, Lumps).Select(i => new SceneObject("lump" + i, pieces) { LocalPosition = Place(i) }).ToArray();
        pieces.Add(new MeshRenderer
        {
            Mesh = MeshCache.Get(new("debris", Make)), Bones = bones, BindPoses = [.. Enumerable.Range(0, Lumps).Select(i => Matrix4x4.CreateTranslation(-Place(i)))],
        });
        new SceneObject("split", burst) { LocalPosition = new(0, .04f, 0) }.Add(new MeshRenderer
        {
            Mesh = Flats.Lying(1.5f), Material = new() { Shade = Shade.Glass, Texture = stain.Value, HasOutline = false, CastsShadow = false },
        });
        burst.Add(new ClipPlayer(destroy));
        burst.Add<MonDestroy>();
        return burst;
    }

    private static Vector3 Place(int lump)
    {
        var (sin, cos) = MathF.SinCos(lump * 2.4f);
        return new(sin * (.35f + .05f * lump), .5f + .2f * lump, cos * (.35f + .05f * lump));
    }

    private static MeshData Make()
    {
        var lumps = new Sculpture { Shade = .3f, Cell = .09f, Tolerance = .02f };
        for (byte i = 0; i < Lumps; i++)
        {
            var bone = new Skinning(i, i, 255);
            var at = Place(i);
            if (i % 4 == 3) lumps.Add(
                Forms.Loft(Forms.Star(5, .34f, .17f), (0, .16f), (1, .07f), (1, -.07f), (0, -.16f)).Move(at.X, at.Y, at.Z), 0xfff6c8, _ => bone);
            else
            {
                float r = .2f + .05f * (i % 3);
                lumps.Add(
                    Clay.Melt(.15f, Ball(at, r), Ball(at + V(r * .8f, r * .3f, 0), r * .7f), Ball(at + V(-r * .3f, r * .5f, r * .6f), r * .6f)), 0xffffff, _ => bone);
            }
        }
        return lumps.Make();
    }

    /// <summary>Each lump flies its own way, bounces once and lies still.</summary>
    private static Clip DrawClip()
    {
        var clip = new ClipDraft("destroy", 1) { PlayedAt = .6f };
        for (int i = 0; i < Lumps; i++)
        {
            var start = Place(i);
            var way = Vector3.Normalize(start with { Y = 0 }) * (1.5f + .35f * (i * 7 % 5));
            float high = 1.6f + .45f * (i * 3 % 4), lands = .55f + .06f * (i % 4), down = .18f - start.Y;
            clip.Move("pieces/lump" + i, at =>
            {
                float t = at / lands, after = Math.Clamp((at - lands) / .3f, 0, 1);
                float y = t < 1 ? down * t * t + high * 4 * t * (1 - t) * .6f : down + .5f * after * (1 - after);
                return way * (1 - MathF.Pow(1 - MathF.Min(at, 1), 2)) + new Vector3(0, y, 0);
            });
            clip.Turn("pieces/lump" + i, at => new Vector3(260, 120 * (i % 3), 200) * (1 - MathF.Pow(1 - MathF.Min(at, 1), 2)));
            clip.Size("pieces/lump" + i, (0, 1.5f, 1.5f, 1.5f), (.1f, 1, 1, 1));
        }
        return clip.Make();
    }

    private static Texture DrawStain()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(128, 128, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(150) };
        using var path = new SKPathBuilder();
        for (int i = 0; i <= 90; i++)
        {
            float angle = i * 4 * Maths.Degrees, r = 38 + 9 * MathF.Sin(angle * 5) + 6 * MathF.Sin(angle * 3 + 1);
            var (sin, cos) = MathF.SinCos(angle);
            if (i == 0) path.MoveTo(64 + cos * r, 64 + sin * r);
            else path.LineTo(64 + cos * r, 64 + sin * r);
        }
        canvas.DrawPath(path.Snapshot(), paint);
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(16, 40, 6), (112, 84, 7), (88, 12, 5), (40, 116, 6)]) canvas.DrawCircle(x, y, r, paint);
        canvas.Flush();
        return Texture.From(bitmap);
    }
}
