/*
 * Lays passing expressions, glances and a speech bubble over a knight's default mood. Expressions
 * and the bubble run on countdowns that Update lowers, while glances are routines run by the
 * caller. The class draws nothing: it sets Mood and Look on the KnightFace of the same object,
 * which brings its picture up to date by itself.
 */
namespace Drumroad.Game.Art.Knights.Faces;

public enum eEmotionKind { noface, surprise, angry, smile, exciting, sneer, laugh, tired, sleep, think }

/// <summary>Changes a knight's face for a while: expressions, side looks and a speech bubble. Afterwards it returns to its default.</summary>
public sealed class Emotion : Component
{
    private const float ShortestShow = 1.2f;

    private KnightFace? face;
    private SceneObject? bubble;
    private eEmotionKind defaultEmotion;
    /// <summary>
    /// Seconds left; at 0 or below nothing is running.
    /// </summary>
    private float delay_emotion, speechDuration;

    public void EmotionOn(eEmotionKind kind, float seconds)
    {
        if (!Object.IsActive) return;
        Show(kind);
        delay_emotion = MathF.Max(seconds, ShortestShow);
    }

    /// <summary>Stays until the next expression.</summary>
    public void EmotionOnDirect(eEmotionKind kind) => Show(kind);

    public void SetDefaultEmotion(eEmotionKind kind)
    {
        defaultEmotion = kind;
        // During a timed expression the new default is just stored, and Update shows it when the
        // time is up.
        if (delay_emotion <= 0) Show(kind);
    }

    public void ResetEmotion()
    {
        // A tiny rest instead of 0: Update acts on a countdown above 0, so it takes this one past
        // the end and shows the default. Setting 0 would leave the expression standing.
        if (delay_emotion > 0) delay_emotion = float.Epsilon;
    }

    public void SpeechOn(float seconds)
    {
        if (!Object.IsActive) return;
        speechDuration = seconds;
        // Zero or less hides the bubble at once.
        bubble?.SetActive(seconds > 0);
    }

    /// <summary>For the caller to run, so that the look ends with the caller.</summary>
    public IEnumerator LookLeft(float seconds) => LookAside(Look.Left, seconds);
    public IEnumerator LookRight(float seconds) => LookAside(Look.Right, seconds);

    /// <summary>
    /// Needed when a glance is stopped early, as LookAside turns the eyes back only after its wait.
    /// </summary>
    public void ResetLook()
    {
        if (face is not null) face.Look = Look.Ahead;
    }

    protected override void Wake()
    {
        face = GetComponent<KnightFace>();
        bubble = Object.Find("speech");
    }

    protected override void Update()
    {
        // The first test makes this fire once, in the frame in which the countdown crosses 0.
        if (delay_emotion > 0 && (delay_emotion -= Time.Delta) <= 0) Show(defaultEmotion);
        if (speechDuration > 0 && (speechDuration -= Time.Delta) <= 0) bubble?.SetActive(false);
    }

    private void Show(eEmotionKind kind)
    {
        if (face is not null) face.Mood = MoodOf(kind);
    }

    private IEnumerator LookAside(Look look, float seconds)
    {
        if (face is null) yield break;
        face.Look = look;
        yield return Wait.Seconds(seconds);
        face.Look = Look.Ahead;
    }

    private static Mood MoodOf(eEmotionKind kind) => kind switch
    {
        eEmotionKind.surprise => Mood.Surprised,
        eEmotionKind.angry => Mood.Angry,
        eEmotionKind.smile => Mood.Smile,
        eEmotionKind.exciting => Mood.Determined,
        eEmotionKind.sneer => Mood.Smug,
        eEmotionKind.laugh => Mood.Joyful,
        eEmotionKind.tired => Mood.Hurt,
        eEmotionKind.sleep => Mood.Sleepy,
        eEmotionKind.think => Mood.Thinking,
        _ => Mood.Normal,
    };
}
