using Drumroad.Game.Art.Knights.Faces;

namespace Drumroad.Game.Art.Knights;

/// <summary>Takes the knights' portraits, one a frame, and keeps them as files. Until a knight has one, its silhouette stands in.</summary>
public sealed class RenderKnightImage : Component
{
    private const int size = 256;
    private const float Turn = -16;
    /// <summary>Raise it with every change of the framing: portraits on file are then taken anew.</summary>
    private const int Framing = 1;
    /// <summary>The same square for everybody, from the shoulders up; a tall hat leaves it.</summary>
    private static readonly Vector3 middle = new(0, 3.1f, 0.1f), reach = new(1.22f, 1.22f, 1.2f);
    /// <summary>Out of every camera's sight.</summary>
    private static readonly Vector3 studio = new(0, 1000, 0);

    private static readonly Dictionary<int, Texture> silhouettes = [];

    private readonly Queue<KnightPlayer> waiting = [];

    /// <summary>What to show of a knight at this moment.</summary>
    public static Texture Picture(KnightPlayer knight) => knight.portraitTex ?? Silhouette(knight);

    /// <summary>Reads the knight's portrait, or has it taken when there is none or an outdated one.</summary>
    public void Load(KnightPlayer knight)
    {
        if (knight.portraitTex is not null) return;
        knight.portraitTex = Texture.Load(knight.GetCaptureFile());
        if (knight.portraitTex is null || Stores.Preferences.GetInt(FramingKey(knight)) != Framing) CaptureKnightImage(knight);
    }

    public void CaptureKnightImage(KnightPlayer knight)
    {
        if (!waiting.Contains(knight)) waiting.Enqueue(knight);
    }

    protected override void Wake() => KnightPlayer.PortraitWanted += CaptureKnightImage;
    protected override void Destroyed() => KnightPlayer.PortraitWanted -= CaptureKnightImage;

    protected override void Update()
    {
        if (!waiting.TryDequeue(out var knight) || Take(knight) is not { } picture) return;
        knight.portraitTex = picture;
        string file = knight.GetCaptureFile();
        bool isKept = Disk.Try($"write {file}", () => picture.Save(file));
        // The next game takes a new one rather than show the old clothes.
        if (!isKept) Disk.Delete(file);
        else Stores.Preferences.SetInt(FramingKey(knight), Framing);
    }

    private static string FramingKey(KnightPlayer knight) => knight.GetCaptureImgName() + "_framing";

    private static Texture? Take(KnightPlayer knight)
    {
        if (Renderer.Current is null || CharacterManager.MakeFigure(knight) is not { } figure) return null;
        figure.Position = studio;
        if (figure.GetComponentsBelow<KnightFace>().FirstOrDefault() is { } face)
        {
            face.Mood = Mood.Smile;
            face.ShowNow();
        }

        var camera = new SceneObject("portrait").Add<Camera>();
        camera.Subject = figure;
        var facing = Camera.Facing(Turn, 0);
        var centre = Vector3.Transform(studio + middle, Quaternion.Inverse(facing));
        camera.Frame(centre - reach, centre + reach, facing, 1);
        var picture = Capture.Take(camera, size, size);
        camera.IsOn = false;
        camera.Object.Destroy();
        figure.Destroy();
        return picture;
    }

    private static Texture Silhouette(KnightPlayer knight)
    {
        int job = knight.GetJobIndex();
        return silhouettes.TryGetValue(job, out var known) ? known : silhouettes[job] = SilhouettePainter.Draw(knight.assetData._attribute);
    }
}
