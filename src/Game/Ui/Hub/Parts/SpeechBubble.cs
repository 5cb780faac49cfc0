using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>The line that a knight says, for as long as it takes to read.</summary>
public sealed class SpeechBubble(SceneObject txt_speech)
{
    private const float UsualHeight = 96, LeastSeconds = 1;
    /// <summary>The bubble follows a speaker so far aside; its tail does the rest.</summary>
    private const float MostShift = 100;

    private float speechDelay;

    public void Show(string text, float seconds)
    {
        txt_speech.SetActive(true).Part<Label>("text").Text = text;
        speechDelay = MathF.Max(MathF.Max(seconds, LeastSeconds), Letters.ReadingSeconds(text));
    }

    public void End() => speechDelay = 0;

    /// <summary>Turns the tail to a speaker beside the middle of the picture, or back.</summary>
    public void Aim(Vector2? at)
    {
        var place = at ?? new(0, UsualHeight);
        float shift = Math.Clamp(place.X, -MostShift, MostShift);
        txt_speech.SetActive(false).LocalPosition = new(shift, place.Y, 0);
        var tail = txt_speech.Part("tail");
        tail.LocalPosition = tail.LocalPosition with { X = place.X - shift };
    }

    public void Update()
    {
        if (!txt_speech.ActiveSelf) return;
        speechDelay -= Time.Delta;
        if (speechDelay <= 0) txt_speech.SetActive(false);
    }

    internal static void Build(SceneObject hub)
    {
        var speech = hub.Node("txt_speech", 0, UsualHeight);
        speech.Add(new Panel { Depth = 4 });
        speech.Image("bg", "card", 0, 0, 560, 96);
        speech.Image("tail", "tail", 0, -60, 40, 32);
        speech.Text("text", "", 0, 0, 510, 27, lines: 2);
        speech.SetActive(false);
    }
}
