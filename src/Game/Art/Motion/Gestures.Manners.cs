using static Drumroad.Game.Art.Motion.Part;
using static Drumroad.Game.Art.Motion.Stance;

namespace Drumroad.Game.Art.Motion;

internal static partial class Gestures
{
    /// <summary>A deep bow, a hand on the heart and the other swept out.</summary>
    public static KnightDraft Bow => new KnightDraft("emo_manner", 1.7f, AtRest)
        .By(Hips, (0, 0, 0, 0), (0.15f, 0, 0.03f, 0), (0.5f, 0, -0.1f, -0.16f), (1.2f, 0, -0.1f, -0.16f), (1.6f, 0, 0, 0))
        .To(HipsTurn, (0, 0, 0, 0), (0.5f, 14, 0, 0), (1.2f, 14, 0, 0), (1.6f, 0, 0, 0))
        .To(Chest, (0, 0, 0, 0), (0.15f, -8, 0, 0), (0.52f, 46, 0, 0), (1.15f, 43, 0, 0), (1.45f, -3, 0, 0), (1.7f, 0, 0, 0))
        .To(Head, (0, 0, 0, 0), (0.18f, -8, 0, 0), (0.6f, 38, 0, 0), (1.15f, 34, 0, 0), (1.5f, -5, 0, 0), (1.7f, 0, 0, 0))
        .To(FootL,
            (0, AtRest[FootL]), (0.25f, -0.2f, 0.26f, -0.16f), (0.45f, -0.12f, 0.18f, -0.34f),
            (1.25f, -0.12f, 0.18f, -0.34f), (1.45f, -0.26f, 0.28f, -0.12f), (1.6f, AtRest[FootL]))
        .To(HandR, (0, AtRest[HandR]), (0.2f, 0.95f, 1.75f, 0.5f), (0.5f, 0.16f, 1.6f, 0.62f), (1.2f, 0.16f, 1.6f, 0.62f), (1.6f, AtRest[HandR]))
        .To(HandL, (0, AtRest[HandL]), (0.25f, -0.9f, 1.5f, 0.5f), (0.6f, -1.3f, 1.75f, -0.3f), (1.2f, -1.28f, 1.7f, -0.34f), (1.65f, AtRest[HandL]))
        .To(Cape, (0, 2, 0, 3), (0.6f, -6, 0, 2), (1.5f, 10, 0, 8), (1.7f, 4, 0, 3));

    /// <summary>Waves with the whole arm.</summary>
    private static Gesture Greeting => new Gesture("emo_greeting", 1.8f)
        .Hold(Hips, 0.25f, 1.4f, new(-0.08f, 0, 0))
        .Hold(HipsTurn, 0.25f, 1.4f, new(0, 0, -8))
        .Hold(Chest, 0.25f, 1.4f, new(-4, -8, -10))
        .Via(Head, (0.3f, -4, 0, 12), (0.9f, -4, 0, 8), (1.4f, -4, 0, 12))
        .Via(HandR,
            (0.25f, 1.3f, 2.6f, 0.35f), (0.42f, 0.95f, 2.75f, 0.45f), (0.6f, 1.45f, 2.5f, 0.35f), (0.78f, 0.95f, 2.75f, 0.45f),
            (0.96f, 1.45f, 2.5f, 0.35f), (1.14f, 0.95f, 2.75f, 0.45f), (1.35f, 1.4f, 2.4f, 0.35f))
        .Hold(FootL, 0.3f, 1.4f, new(-0.34f, 0.18f, 0))
        .Hold(SoleR, 0.3f, 1.4f, new(24, 12, 0));

    /// <summary>Heels together, a hand to the brow.</summary>
    private static Gesture Salute => new Gesture("emo_salute", 1.5f)
        .Via(Hips, (0.12f, 0, -0.08f, 0), (0.26f, 0, 0.03f, 0), (1.15f, 0, 0.03f, 0))
        .Via(Chest, (0.12f, 12, 0, 0), (0.26f, -10, 0, 0), (1.15f, -9, 0, 0))
        .Via(Head, (0.12f, 8, 0, 0), (0.3f, -6, 0, 0), (1.15f, -5, 0, 0))
        .Via(HandR, (0.12f, 0.95f, 1.2f, 0.4f), (0.28f, 0.86f, 2.85f, 0.72f), (1.15f, 0.86f, 2.83f, 0.72f))
        .Hold(ElbowR, 0.26f, 1.15f, new(1, 0.3f, -0.1f))
        .Hold(HandL, 0.26f, 1.15f, new(-0.8f, 1.02f, 0))
        .Via(FootR, (0.12f, 0.4f, 0.35f, 0), (0.26f, 0.2f, 0.18f, 0), (1.15f, 0.2f, 0.18f, 0))
        .Hold(FootL, 0.2f, 1.15f, new(-0.2f, 0.18f, 0));

    /// <summary>Two deep nods, a fist before the chest.</summary>
    private static Gesture Nod => new Gesture("emo_nod", 1.4f)
        .Via(Hips, (0.3f, 0, -0.05f, 0), (0.5f, 0, 0, 0), (0.7f, 0, -0.05f, 0), (0.95f, 0, 0, 0))
        .Via(Chest, (0.3f, 10, 0, 0), (0.5f, 2, 0, 0), (0.72f, 10, 0, 0), (1, 0, 0, 0))
        .Via(Head, (0.1f, -10, 0, 0), (0.32f, 26, 0, 0), (0.52f, -6, 0, 0), (0.76f, 24, 0, 0), (1, -4, 0, 0))
        .Via(HandR, (0.3f, 0.55f, 1.6f, 0.72f), (1, 0.55f, 1.62f, 0.72f));

    /// <summary>Shakes its head and waves it off with both hands.</summary>
    private static Gesture Refuse => new Gesture("emo_shake", 1.6f)
        .Hold(Chest, 0.25f, 1.2f, new(-6, 0, 0))
        .Via(Head, (0.2f, 0, -24, 0), (0.4f, 0, 24, 0), (0.6f, 0, -24, 0), (0.8f, 0, 24, 0), (1, 0, -18, 0), (1.2f, 0, 8, 0))
        .Hands(
            (0.2f, 0.6f, 1.9f, 0.85f), (0.4f, 0.15f, 1.95f, 0.92f), (0.6f, 0.75f, 1.9f, 0.8f), (0.8f, 0.15f, 1.95f, 0.92f),
            (1, 0.75f, 1.9f, 0.8f), (1.2f, 0.5f, 1.7f, 0.7f));

    /// <summary>Hands pressed together, and two small bows.</summary>
    private static Gesture Sorry => new Gesture("emo_sorry", 1.8f)
        .Hold(Hips, 0.3f, 1.4f, new(0, -0.1f, -0.08f))
        .Via(Chest, (0.3f, 24, 0, 0), (0.6f, 30, 0, 0), (0.9f, 22, 0, 0), (1.2f, 30, 0, 0))
        .Via(Head, (0.3f, 14, 0, 10), (0.9f, 8, 0, 10), (1.3f, 14, 0, 8))
        .Hands((0.3f, 0.08f, 2.05f, 1.02f), (0.6f, 0.08f, 1.95f, 1.02f), (0.9f, 0.08f, 2.1f, 1.02f), (1.3f, 0.08f, 1.95f, 1.02f));

    /// <summary>From behind the back, with a bow.</summary>
    private static Gesture Gift => new Gesture("emo_gift", 1.9f)
        .Via(Hips, (0.35f, 0, -0.05f, -0.05f), (0.8f, 0, -0.12f, 0.06f), (1.5f, 0, -0.1f, 0.05f))
        .Via(Chest, (0.3f, -6, 0, 0), (0.7f, 26, 0, 0), (1.5f, 22, 0, 0))
        .Via(Head, (0.3f, 0, 0, 10), (0.75f, 0, 0, 8), (1.5f, -6, 0, 8))
        .Hands((0.3f, 0.6f, 1.15f, -0.55f), (0.65f, 0.35f, 1.7f, 1.05f), (0.8f, 0.3f, 1.78f, 1.05f), (1.5f, 0.3f, 1.75f, 1.05f));

    /// <summary>A thumb thrust forward, the head cocked.</summary>
    private static Gesture Thumb => new Gesture("emo_thumb", 1.6f)
        .Via(Hips, (0.14f, 0, -0.1f, 0), (0.3f, 0.06f, 0.01f, 0.05f), (1.2f, 0.06f, 0, 0.05f))
        .Via(Chest, (0.14f, 12, 18, 0), (0.32f, -6, -18, 4), (1.2f, -5, -17, 4))
        .Via(Head, (0.14f, 8, 0, 0), (0.36f, -4, 0, -14), (1.2f, -4, 0, -12))
        .Via(HandR, (0.14f, 0.7f, 1.4f, 0.1f), (0.3f, 0.35f, 1.95f, 1.15f), (0.4f, 0.38f, 2.05f, 1.08f), (1.2f, 0.38f, 2, 1.1f))
        .Hold(HandL, 0.3f, 1.2f, leftOnHip)
        .Hold(ElbowL, 0.3f, 1.2f, leftAkimbo);

    /// <summary>One arm after the other, like a drummer on parade.</summary>
    private static Gesture Encourage => new Gesture("emo_encouragement", 2)
        .Via(Hips,
            (0.25f, 0.08f, -0.1f, 0), (0.5f, -0.08f, -0.02f, 0), (0.75f, 0.08f, -0.1f, 0), (1, -0.08f, -0.02f, 0),
            (1.25f, 0.08f, -0.1f, 0), (1.5f, 0, -0.02f, 0))
        .Via(Chest, (0.25f, 4, -14, 8), (0.5f, 4, 14, -8), (0.75f, 4, -14, 8), (1, 4, 14, -8), (1.25f, 4, -14, 8))
        .Via(Head, (0.25f, 0, 0, -8), (0.5f, 0, 0, 8), (0.75f, 0, 0, -8), (1, 0, 0, 8), (1.25f, 0, 0, -8))
        .Via(HandR,
            (0.25f, 1, 2.7f, 0.5f), (0.5f, 0.6f, 1.5f, 0.7f), (0.75f, 1, 2.7f, 0.5f), (1, 0.6f, 1.5f, 0.7f),
            (1.25f, 1, 2.7f, 0.5f), (1.55f, 0.8f, 1.4f, 0.5f))
        .Via(HandL, (0.25f, -0.6f, 1.5f, 0.7f), (0.5f, -1, 2.7f, 0.5f), (0.75f, -0.6f, 1.5f, 0.7f), (1, -1, 2.7f, 0.5f), (1.25f, -0.6f, 1.5f, 0.7f));
}
