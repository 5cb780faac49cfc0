/*
 * Holds the table of idle animations and turns a number into an entry. A caller first settles the
 * number with Pick, which replaces a negative one by a random one, and then reads the entry with
 * Of. As the two are separate, the settled number stays at hand for whatever else must match the
 * motion.
 */
using Drumroad.Game.Art.Knights.Faces;
using static Drumroad.Game.Art.Knights.Faces.eEmotionKind;

namespace Drumroad.Game.House.Strip;

/// <summary>What knights do for no reason.</summary>
internal static class IdleMotions
{
    public const float Fade = 0.1f;
    /// <summary>
    /// Any makes Pick choose; Stretch is the position of emo_stretch, counted from 0, and has to
    /// move with it.
    /// </summary>
    public const int Any = -1, Stretch = 7;
    /// <summary>The last motion comes only when it is asked for.</summary>
    private const int RandomMotions = 32;

    public readonly record struct Motion(string State, string Voice, eEmotionKind Emotion, float Duration);

    /// <summary>
    /// A motion's number is its position here, so an insertion shifts all that follow. The entries
    /// run from 0 to 32; a random pick ends at 31.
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

    public static int Pick(int index) => index < 0 ? Chance.Range(0, RandomMotions) : index;
    /// <summary>
    /// Past the table it gives an entry without state or voice. A negative number has to go through
    /// Pick first, as it would throw here.
    /// </summary>
    public static Motion Of(int index) => index < motions.Length ? motions[index] : new("", "", noface, 1);
}
