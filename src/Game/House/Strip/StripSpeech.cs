using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Sounds;

namespace Drumroad.Game.House.Strip;

/// <summary>What knights say, and the gestures that go with it.</summary>
internal sealed class StripSpeech(StripControl strip, MainWalker walker)
{
    private const int GossipLines = 16, ShortLine = 5;
    private const float SecondsPerLetter = 0.1f, LongestLine = 2, VoiceShare = 0.8f;

    /// <summary>Who spoke last.</summary>
    public SceneObject? speechCha { get; private set; }

    /// <summary>What the main knight does at its next greeting.</summary>
    public int rndMotion { get; set; } = IdleMotions.Any;

    /// <summary>A line of the main knight; a forced one is shown also while the controls are hidden.</summary>
    public void Say(string key, bool force = false, eEmotionKind emotion = eEmotionKind.noface) =>
        strip.StartRoutine(SpeechOn(walker.Mind, Localization.Get(key), force, emotion));

    /// <summary>Says a line in the knight's own babble, once nobody is on the way any more.</summary>
    public IEnumerator SpeechOn(StripKnight? target, string text, bool force, eEmotionKind emotion)
    {
        while (walker.changeCha) yield return null;
        if (!target.IsAlive()) yield break;
        float length = MathF.Min(Letters.ReadingLength(text) * SecondsPerLetter, LongestLine);
        speechCha = target.Object;
        if (emotion != eEmotionKind.noface) target.EmotionAction(emotion, length);
        if (strip.hub?.DisplaySpeechOn(text, length, force) != true) yield break;
        if (strip.sound is { } sound) strip.StartRoutine(sound.SpeechOn(length * VoiceShare, target.GetVoice()));
    }

    public void Gossip()
    {
        string text = Localization.Get($"speech_gossip{Chance.Range(1, GossipLines + 1)}");
        SpeechOneTime(text, text.Length <= ShortLine ? "wonder" : "", eEmotionKind.noface);
    }

    /// <summary>Plays a motion, or any if the index is negative. The main knight has a line for each.</summary>
    public void RndMotionTarget(int index, Animator anim, Emotion? face)
    {
        index = IdleMotions.Pick(index);
        var motion = IdleMotions.Of(index);
        if (anim == walker.Animator)
        {
            strip.StartRoutine(strip.Gaze.SetLookWeightDuration(motion.Duration));
            if (!strip.IsStoryOn()) SpeechOneTime(Localization.Get($"speech_action{index}"), motion.Voice, motion.Emotion);
        }
        else face?.EmotionOn(motion.Emotion, motion.Duration);
        anim.CrossFade(motion.State, IdleMotions.Fade, 0);
        rndMotion = IdleMotions.Any;
    }

    private void SpeechOneTime(string text, string exclamation, eEmotionKind emotion)
    {
        if (strip.mainKnightPlayer is not { } knight) return;
        var voice = exclamation == "" ? null : Sounds.Find($"soundEf/{exclamation}_{knight.GetJobIndex()}");
        strip.StartRoutine(voice is null ? SpeechOn(walker.Mind, text, false, emotion) : Feeling(walker.Mind, text, emotion, voice));
    }

    /// <summary>Says a line with an exclamation in place of the babble.</summary>
    private IEnumerator Feeling(StripKnight? target, string text, eEmotionKind emotion, AudioClip voice)
    {
        yield return Wait.Seconds(0);
        if (!target.IsAlive()) yield break;
        float length = Letters.ReadingLength(text) * SecondsPerLetter;
        speechCha = target.Object;
        target.EmotionAction(emotion, length + 0.5f);
        if (strip.hub?.DisplaySpeechOn(text, length, false) != true) yield break;
        strip.sound?.TempSound(voice, false, true);
    }
}
