namespace Drumroad.Game.Art.Knights.Faces;

/// <summary>Shows a knight's mood and gaze, and blinks by itself.</summary>
public sealed class KnightFace : Component
{
    private const float BlinkEvery = 3.4f, BlinkLength = .14f;
    /// <summary>The side of a face's picture, until a camera comes so near that it would show.</summary>
    private const int UsualPixels = KnightFacePainter.Size / 2;
    /// <summary>The ball around a head is this much wider than the face.</summary>
    private const float HeadRoom = 1.7f;

    private readonly record struct Shot(FaceStyle Style, Mood Mood, Look Look, int Shut, int Pixels);

    private static readonly SceneCache<Shot, Texture> drawn =
        new(shot => KnightFacePainter.Draw(shot.Style, shot.Mood, shot.Look, shot.Shut * .5f, shot.Pixels));

    private float untilBlink = BlinkEvery;
    private MeshRenderer head = null!;
    private Shot? shown;
    private Task? drawing;

    public FaceStyle Style { get; set; } = new(Paint.Blue, 0x6b3a22);
    public Mood Mood { get; set; }
    public Look Look { get; set; }
    public bool Blinks { get; set; } = true;

    /// <summary>The picture of a face at rest.</summary>
    public static Texture Picture(FaceStyle style) => drawn.Get(new(style, Mood.Normal, Look.Ahead, 0, UsualPixels));

    /// <summary>Brings the face up to date without waiting for the frame's turn.</summary>
    public void ShowNow() => Show(0, waits: true);

    protected override void Wake()
    {
        head = Object.Part<MeshRenderer>("head");
        untilBlink = Chance.Range(.5f, BlinkEvery);
        ShowNow();
    }

    protected override void LateUpdate()
    {
        untilBlink -= Time.Delta;
        if (untilBlink < -BlinkLength) untilBlink = Chance.Range(BlinkEvery * .4f, BlinkEvery * 1.6f);
        // Half shut on the way down and up, shut between.
        float into = -untilBlink / BlinkLength;
        Show(!Blinks || into < 0 ? 0 : into is < .25f or > .75f ? 1 : 2);
    }

    /// <summary>A new expression may come a few frames late: it is drawn beside the game.</summary>
    private void Show(int shut, bool waits = false)
    {
        var wanted = new Shot(Style, Mood, Look, shut, head.MostPixels > UsualPixels * HeadRoom ? KnightFacePainter.Size : UsualPixels);
        if (shown == wanted) return;
        if (waits || drawn.Find(wanted) is not null) (shown, head.Material.Texture) = (wanted, drawn.Get(wanted));
        else if (drawing?.IsCompleted != false) drawing = Order(wanted);
    }

    private static Task Order(Shot shot) => Task.Run(() => drawn.Get(shot)).Logged("Drawing a face");
}
