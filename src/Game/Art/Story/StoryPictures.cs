using System.Collections;
using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Flat;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.World;
using SkiaSharp;

namespace Drumroad.Game.Art.Story;

/// <summary>The pictures of the tale, by "story/" and their name. A painted one is taken from the little drum and its runners when it is first asked for.</summary>
public sealed class StoryPictures : Component
{
    private const string Folder = "story/", NightRun = Folder + "story4";
    private const int Size = 800;
    private const float Stretch = 0.3f;
    /// <summary>Out of every camera's sight.</summary>
    private static readonly Vector3 studio = new(0, -2000, 0);

    private static bool isWanted;

    public static FlatArt? Make(string name)
    {
        if (name.Equals(Folder + "black", StringComparison.OrdinalIgnoreCase)) return new BoxArt { Radius = 0, Top = Colour.Rgb(0x1c1024), Bottom = Colour.Rgb(0x1c1024) };
        if (Renderer.Current is null || isWanted || !Promises(name)) return null;
        isWanted = true;
        // Asked for while a frame is drawn: the models have to wait for its end.
        Engine.Scenes.World.Current.At(Phase.Capture, Begin);
        return null;
    }

    /// <summary>Whether a picture of that name will come.</summary>
    public static bool Promises(string name) => name.Equals(NightRun, StringComparison.OrdinalIgnoreCase);

    protected override void Start() => StartRoutine(Paint());

    private static void Begin()
    {
        if (!isWanted) return;
        isWanted = false;
        new SceneObject("story") { LocalPosition = studio, LocalEuler = new(0, -36, 0), Survives = true }.Add<StoryPictures>();
    }

    private IEnumerator Paint()
    {
        Templates.Create("Drum/world", Object)!.LocalEuler = new(-40, 0, 0);
        Runners.Stand(Object, speed: 1, Mood.Determined);
        // Until they are in full stride.
        yield return Wait.RealSeconds(Stretch);
        var camera = new SceneObject("camera").Add(new Camera { Subject = Object, FieldOfView = 30, ShadowDistance = 44, ShadowRadius = 20 });
        camera.Object.Position = studio + new Vector3(0, 16, 46);
        camera.Object.LookAt(studio + new Vector3(0, 9, 0));
        camera.Atmosphere = Night();
        if (Capture.Take(camera, Size, Size) is { } taken) SpriteBook.Add(NightRun, new ImageArt(Compose(taken)));
        camera.IsOn = false;
        camera.Object.Destroy();
        Object.Destroy();
    }

    /// <summary>The light of the night in which it all began.</summary>
    public static Atmosphere Night() => new()
    {
        Sun = new(0.4f, 1, 0.3f), SunColour = new(0.74f, 0.8f, 1.08f), Ambient = new(0.42f, 0.44f, 0.76f),
        SkySpan = new(-8, 54), FogStart = 200, FogEnd = 400, SkyColour = new(0.06f, 0.07f, 0.22f), FogColour = new(0.2f, 0.2f, 0.46f),
    };

    private static Texture Compose(Texture front)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var sky = new SKPaint { Shader = SKShader.CreateLinearGradient(default, new(0, Size), [new(0xff10163e), new(0xff4a50a0)], SKShaderTileMode.Clamp) };
        canvas.DrawPaint(sky);
        var random = new Random(4);
        using var star = new SKPaint { IsAntialias = true, Color = new(0xfffff4d8) };
        for (int i = 0; i < 90; i++) canvas.DrawCircle(random.NextSingle() * Size, random.NextSingle() * Size * 0.6f, 0.8f + random.NextSingle() * 1.8f, star);
        Skies.Moon(canvas, Size * 0.2f, Size * 0.2f, Size * 0.11f);
        using var image = front.ToImage();
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
        return Texture.From(bitmap);
    }
}
