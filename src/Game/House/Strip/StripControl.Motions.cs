/*
 * Makes a knight play an idle animation from a numbered table, with a face and, for the main
 * knight, a spoken line. RndMotionTarget settles a random number first, because the same number
 * picks the entry here and the text in SpeechOneTime. The main knight's face goes along with its
 * line, so during a story this code gives it neither; other knights only change their face.
 */
using Drumroad.Game.Art.Knights.Faces;
using static Drumroad.Game.Art.Knights.Faces.eEmotionKind;

namespace Drumroad.Game.House.Strip;

/// <summary>What knights do for no reason.</summary>
public abstract partial class StripControl
{
    protected const float MotionFade = 0.1f;
    /// <summary>The last motion comes only when it is asked for.</summary>
    private const int RandomMotions = 32;

    private readonly record struct Motion(string State, string Voice, eEmotionKind Emotion, float Duration);

    /// <summary>
    /// The order is bound to the texts: entry 7, emo_stretch, goes with speech_action7. With an
    /// empty voice the line is babbled, without an exclamation.
    /// </summary>
    private static readonly Motion[] motions =
    [
        new("emo_bazinga", "elated", noface, 1), new("emo_shame", "", tired, 2), new("emo_fright", "surprise", surprise, 0.4f),
        new("emo_clapping", "", smile, 1.5f), new("emo_frustration", "", tired, 1.8f), new("emo_look2", "", sneer, 2),
        new("emo_gloom", "", tired, 1.4f), new("emo_stretch", "", tired, 2), new("emo_look", "", noface, 1.4f),
        new("emo_hahaha", "laugh", smile, 1.8f), new("emo_nod", "", noface, 1), new("emo_disappointing", "", tired, 2.2f),
        new("emo_angry", "", exciting, 1.8f), new("emo_lol", "laugh", smile, 1.4f), new("emo_nose", "sulk", sneer, 1),
        new("emo_greeting", "", noface, 1.4f), new("emo_shake", "", tired, 1), new("emo_nose", "", sneer, 1), new("emo_V", "", smile, 1),
        new("emo_salute", "Shouts", exciting, 1), new("emo_sorry", "", sneer, 1), new("emo_steady", "", exciting, 1),
        new("emo_thumb", "admiration", smile, 1), new("emo_pain", "pain2", tired, 1), new("emo_Oops", "pain2", sneer, 1),
        new("emo_pain", "", sneer, 1), new("emo_lose", "", sneer, 1), new("emo_hard", "", tired, 1), new("emo_manner", "", smile, 1),
        new("emo_what", "", sneer, 1), new("emo_Cheerup", "", smile, 1), new("emo_encouragement", "", sneer, 1), new("emo_think", "", think, 1),
    ];

    /// <summary>Plays a motion, or any if the index is negative. The main knight has a line for each.</summary>
    public void RndMotionTarget(int index, Animator anim, Emotion? face)
    {
        if (index < 0) index = Chance.Range(0, RandomMotions);
        // A number above 32 gets an empty state and voice, noface and one second.
        var motion = index < motions.Length ? motions[index] : new("", "", noface, 1);
        if (anim == mainAnim)
        {
            // Runs on beside the animation and gives the eyes back after the motion's duration, or
            // sooner when a drag or changeCha cuts in.
            StartRoutine(SetLookWeightDuration(motion.Duration));
            if (!IsStoryOn()) SpeechOneTime(index, GetExclamationVoice(motion.Voice), motion.Emotion);
        }
        else face?.EmotionOn(motion.Emotion, motion.Duration);
        anim.CrossFade(motion.State, MotionFade, 0);
        // Clears the request: -1 is a number that this method takes as any motion.
        rndMotion = -1;
    }
}
