using System.Collections.Concurrent;
using Drumroad.Engine;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Art.Knights.Faces;

/// <summary>Shows a knight's mood and gaze, and blinks by itself.</summary>
public sealed class KnightFace : Component
{
    private const float BlinkEvery = 3.4f, BlinkLength = .14f;
    private static readonly ConcurrentDictionary<(FaceStyle, Mood, Look, int Shut), Task<Texture>> drawn = new();

    private float untilBlink = BlinkEvery;
    private (Mood, Look, int) shown = ((Mood)(-1), default, 0);

    public FaceStyle Style { get; set; } = new(0x3f8ad8, 0x6b3a22);
    public Mood Mood { get; set; }
    public Look Look { get; set; }
    public bool Blinks { get; set; } = true;

    /// <summary>The picture of a face; each is drawn once.</summary>
    public static Texture Picture(FaceStyle style, Mood mood) => Draw(style, mood, Look.Ahead, 0).Result;

    /// <summary>Brings the face up to date without waiting for the frame's turn.</summary>
    public void ShowNow() => Show(0, waits: true);

    protected override void Wake()
    {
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
        if (shown == (Mood, Look, shut)) return;
        var picture = Draw(Style, Mood, Look, shut);
        if (!waits && !picture.IsCompleted) return;
        shown = (Mood, Look, shut);
        foreach (var renderer in Object.GetComponentsBelow<MeshRenderer>()) renderer.Material.Texture = picture.Result;
    }

    private static Task<Texture> Draw(FaceStyle style, Mood mood, Look look, int shut) =>
        drawn.GetOrAdd((style, mood, look, shut), key => Task.Run(() => FacePainter.Draw(key.Item1, key.Item2, key.Item3, key.Shut * .5f)));
}
