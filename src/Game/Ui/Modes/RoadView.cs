using Drumroad.Game.Art.World;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

/// <summary>The picture of a chapter's road, under a sky whose clouds drift.</summary>
public sealed class RoadView : Component
{
    /// <summary>The height for a width of 1.</summary>
    public const float Shape = (float)RoadPicture.Height / RoadPicture.Width;
    private const float SkyShare = .34f, CloudPace = .004f;
    /// <summary>The part of a sky that lies over the horizon.</summary>
    private static readonly Area horizon = new(new(0, .05f), new(.3f, .36f));

    private Picture road = null!, sky = null!, clouds = null!;
    private RoadPicture? shown;
    private int skyNumber;
    private float drift;

    /// <summary>Where the stages lie, from (0, 0) at the bottom left to (1, 1).</summary>
    public IReadOnlyList<Vector2> Stops => shown?.Stops ?? [];
    public Texture? Texture => road.Texture;

    private static int UsualChapter => StageManager.Instance.WhereItWasLeft().Chapter;

    /// <summary>Has workers make the pictures of the chapter that the player will look at first.</summary>
    public static void Prepare()
    {
        if (Renderer.Current is null) return;
        _ = PictureOf(UsualChapter);
        Skies.Prepare(MapsOf(UsualChapter)[0]._sky).Logged("The sky over a road");
    }

    /// <summary>Sends those to the card as soon as they are made.</summary>
    public static IEnumerator SendAhead()
    {
        if (Renderer.Current is not { } renderer) yield break;
        var (road, sky) = (PictureOf(UsualChapter), MapsOf(UsualChapter)[0]._sky);
        while (road.Picture is null || !Skies.IsReady(sky)) yield return null;
        foreach (var texture in new[] { road.Picture, Skies.Sky(sky), Skies.Clouds(sky) }) renderer.SendAhead(texture);
    }

    public void Show(int chapter)
    {
        shown = PictureOf(chapter);
        skyNumber = MapsOf(chapter)[0]._sky;
        Skies.Prepare(skyNumber).Logged("The sky over a road");
        ShowPictures();
    }

    private static RoadPicture PictureOf(int chapter) => RoadPicture.Of(chapter, MapsOf(chapter).Select(m => m._resName));

    private static AssetMapData[] MapsOf(int chapter) =>
    [
        .. AssetManager.Instance.StageList.GetList().Where(s => s._mapType == defMapType.Explorer && s._chapterNum == chapter)
            .Select(s => AssetManager.Instance.MapList.FindCode(s._mapCode1)!),
    ];

    internal static RoadView Build(SceneObject parent, float width)
    {
        float height = width * Shape, skyHeight = height * SkyShare;
        parent.Add(new Panel());
        foreach (string layer in new[] { "sky", "clouds" })
            parent.Node(layer, 0, (height - skyHeight) / 2).Add(new Picture { Width = width, Height = skyHeight });
        new SceneObject("road", parent).Add(new Picture { Width = width, Height = height });
        return parent.Add(new RoadView());
    }

    protected override void Wake()
    {
        sky = Object.Part<Picture>("sky");
        clouds = Object.Part<Picture>("clouds");
        road = Object.Part<Picture>("road");
        sky.Crop = horizon;
    }

    protected override void Update()
    {
        ShowPictures();
        drift = (drift + CloudPace * Time.RealDelta) % 1;
        clouds.Crop = new(horizon.Low + new Vector2(drift, 0), horizon.High + new Vector2(drift, 0));
    }

    /// <summary>They may still be on their way. The last chapter's sky stays until then.</summary>
    private void ShowPictures()
    {
        if (shown is null) return;
        road.Texture = shown.Picture;
        if (Skies.IsReady(skyNumber) || !Window.IsRunning) (sky.Texture, clouds.Texture) = (Skies.Sky(skyNumber), Skies.Clouds(skyNumber));
    }
}
