/*
 * Lets knights speak: a routine sets the face, asks script_ui to show the text, and goes on to the
 * knight's own SpeechOn and the sound only if the line was accepted. SpeechOneTime finds the text
 * and picks the routine: SpeechOn for babble, Feeling for a ready clip. Both note the speaker in
 * speechCha, even when the line is then refused.
 */
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Sounds;

namespace Drumroad.Game.House.Strip;

/// <summary>What knights say.</summary>
public abstract partial class StripControl
{
    /// <summary>
    /// Lies beyond the motion table, which ends at 32, so both kinds of number can share the index
    /// of SpeechOneTime.
    /// </summary>
    protected const int Gossip = 100;
    private const int GossipLines = 16, ShortLine = 5;
    private const float SecondsPerLetter = 0.1f, LongestLine = 2, VoiceShare = 0.8f;

    private SceneObject? speechCha;

    public virtual bool IsStoryOn() => false;
    public void CinemaOn(bool on) => cinematic?.SetCoverOn(on);
    public bool IsCinemaOn() => cinematic?.cinemaOn == true;

    /// <summary>Says a line in the knight's own babble, once nobody is on the way any more.</summary>
    public IEnumerator SpeechOn(StripKnight? target, string text, string value, bool force, eEmotionKind emotion)
    {
        while (changeCha) yield return null;
        // The knight may have gone during the wait.
        if (!target.IsAlive()) yield break;
        // 12 letters take 1.2 seconds, and from 20 on it stays at 2. The text is measured before
        // the value replaces {0}, so a long value adds no time.
        float length = MathF.Min(Letters.ReadingLength(text) * SecondsPerLetter, LongestLine);
        speechCha = target.Object;
        if (emotion != eEmotionKind.noface) target.EmotionAction(emotion, length);
        if (script_ui?.DisplaySpeechOn(text.Replace("{0}", value), length, force) != true) yield break;
        target.SpeechOn(length);
        if (script_sound is not null) StartRoutine(script_sound.SpeechOn(length * VoiceShare, target.GetVoice()));
    }

    /// <summary>Says a line with an exclamation.</summary>
    public IEnumerator Feeling(StripKnight? target, string text, float delay, bool force, eEmotionKind emotion, AudioClip? audio)
    {
        yield return Wait.Seconds(delay);
        if (!target.IsAlive()) yield break;
        // Has no upper limit, unlike SpeechOn: 30 letters last 3 seconds, and the face 3.5.
        float length = Letters.ReadingLength(text) * SecondsPerLetter;
        speechCha = target.Object;
        target.EmotionAction(emotion, length + 0.5f);
        if (script_ui?.DisplaySpeechOn(text, length, force) != true) yield break;
        target.SpeechOn(length);
        script_sound?.TempSound(audio, false, true);
    }

    /// <summary>The main knight's line for a motion, or gossip.</summary>
    public void SpeechOneTime(int index, AudioClip? audio, eEmotionKind emotion)
    {
        if (mainKnightPlayer is null) return;
        var text = Localization.Get(index == Gossip ? $"speech_gossip{Chance.Range(1, GossipLines + 1)}" : $"speech_action{index}");
        // Gossip of five characters or fewer gets a clip in place of babble, whatever audio was
        // passed in.
        if (index == Gossip && text.Length <= ShortLine) audio = GetExclamationVoice("wonder");
        StartRoutine(audio is null ? SpeechOn(script_mainAI, text, "", false, emotion) : Feeling(script_mainAI, text, 0, false, emotion, audio));
    }

    public void SpeechOff() => script_ui?.DisplaySpeechOff();

    /// <summary>
    /// The clip depends on the main knight's job: laugh with job index 2 is soundEf/laugh_2. An
    /// empty kind gives null, which sends SpeechOneTime to the babble.
    /// </summary>
    public AudioClip? GetExclamationVoice(string kind) => kind == "" ? null : Sounds.Find($"soundEf/{kind}_{mainKnightPlayer?.GetJobIndex()}");

    protected void SayError(string key) => StartRoutine(SpeechOn(script_mainAI, Localization.Get(key), "", false, eEmotionKind.noface));
}
