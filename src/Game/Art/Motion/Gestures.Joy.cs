using static Drumroad.Game.Art.Motion.Part;
using static Drumroad.Game.Art.Motion.Stance;

namespace Drumroad.Game.Art.Motion;

internal static partial class Gestures
{
    /// <summary>Two fingers beside the eye, hip out, head cocked.</summary>
    public static KnightDraft Victorious => new KnightDraft("emo_V", 1.7f, AtRest)
        .By(Hips, (0, 0, 0, 0), (0.14f, 0, -0.15f, 0), (0.34f, -0.1f, 0.02f, 0), (0.42f, -0.09f, -0.03f, 0), (1.4f, -0.09f, -0.02f, 0), (1.65f, 0, 0, 0))
        .To(HipsTurn, (0, 0, 0, 0), (0.36f, 0, -6, -12), (1.4f, 0, -6, -11), (1.65f, 0, 0, 0))
        .To(Chest, (0, 0, 0, 0), (0.14f, 14, 12, 0), (0.38f, -6, -14, 9), (1.4f, -5, -13, 8), (1.68f, 0, 0, 0))
        .To(Head, (0, 0, 0, 0), (0.14f, 12, 8, 0), (0.44f, -4, -6, 18), (0.6f, -2, -5, 14), (1.4f, -2, -5, 15), (1.7f, 0, 0, 0))
        .To(FootR, (0, AtRest[FootR]), (0.2f, 0.4f, 0.3f, 0.12f), (0.36f, 0.5f, 0.18f, 0.14f), (1.4f, 0.5f, 0.18f, 0.14f), (1.62f, AtRest[FootR]))
        .To(SoleR, (0, 0, 12, 0), (0.36f, -18, 30, 0), (1.4f, -18, 30, 0), (1.62f, 0, 12, 0))
        .To(HandR,
            (0, AtRest[HandR]), (0.14f, 0.8f, 1.2f, 0.35f), (0.36f, 1.15f, 2.45f, 0.62f), (0.48f, 1.08f, 2.35f, 0.66f),
            (1.4f, 1.1f, 2.38f, 0.66f), (1.7f, AtRest[HandR]))
        .To(HandL, (0, AtRest[HandL]), (0.4f, leftOnHip), (1.4f, leftOnHip), (1.7f, AtRest[HandL]))
        .To(ElbowL, (0, AtRest[ElbowL]), (0.4f, leftAkimbo), (1.4f, leftAkimbo), (1.7f, AtRest[ElbowL]))
        .To(Cape, (0, 2, 0, 3), (0.4f, 12, 8, 8), (0.8f, 3, -2, 3), (1.7f, 3, 0, 3));

    /// <summary>Chest out, a fist on the hip, and a thumb drawn twice under the nose.</summary>
    public static KnightDraft Proud => new KnightDraft("emo_nose", 1.7f, AtRest)
        .By(Hips, (0, 0, 0, 0), (0.3f, 0.05f, -0.03f, 0), (1.4f, 0.05f, -0.02f, 0), (1.65f, 0, 0, 0))
        .To(HipsTurn, (0, 0, 0, 0), (0.3f, -4, 8, 6), (1.4f, -4, 8, 6), (1.65f, 0, 0, 0))
        .To(Chest, (0, 0, 0, 0), (0.18f, 10, 0, 0), (0.42f, -12, 8, -4), (1.35f, -13, 8, -4), (1.68f, 0, 0, 0))
        .To(Head,
            (0, 0, 0, 0), (0.2f, 8, 0, 0), (0.46f, -14, 8, -6),
            (0.62f, -14, 2, -2), (0.78f, -14, 10, -7), (0.94f, -14, 2, -2), (1.1f, -14, 9, -6),
            (1.4f, -12, 8, -5), (1.7f, 0, 0, 0))
        .To(HandR,
            (0, AtRest[HandR]), (0.4f, 0.5f, 2.3f, 1.12f),
            (0.62f, 0.22f, 2.28f, 1.14f), (0.78f, 0.5f, 2.32f, 1.12f), (0.94f, 0.22f, 2.28f, 1.14f), (1.1f, 0.55f, 2.3f, 1.1f),
            (1.3f, 0.85f, 2.1f, 0.9f), (1.7f, AtRest[HandR]))
        .To(ElbowR, (0, AtRest[ElbowR]), (0.4f, 1, -0.3f, 0), (1.2f, 1, -0.3f, 0), (1.7f, AtRest[ElbowR]))
        .To(HandL, (0, AtRest[HandL]), (0.35f, leftOnHip), (1.4f, leftOnHip), (1.7f, AtRest[HandL]))
        .To(ElbowL, (0, AtRest[ElbowL]), (0.35f, leftAkimbo), (1.4f, leftAkimbo), (1.7f, AtRest[ElbowL]))
        .To(Cape, (0, 2, 0, 3), (0.5f, 8, 0, 6), (1.7f, 3, 0, 3));

    /// <summary>Winds up and points at you, the other hand on the hip.</summary>
    private static Gesture Bazinga => new Gesture("emo_bazinga", 1.5f)
        .Via(Hips, (0.18f, 0, -0.2f, -0.06f), (0.36f, 0, 0.02f, 0.08f), (0.48f, 0, -0.05f, 0.06f), (1.2f, 0, -0.04f, 0.06f))
        .Via(Chest, (0.18f, 18, 22, 0), (0.38f, -10, -16, 4), (1.2f, -8, -14, 4))
        .Via(Head, (0.18f, 12, 10, 0), (0.42f, -6, 0, 10), (1.2f, -5, 0, 8))
        .Via(HandR, (0.18f, 0.8f, 1.35f, -0.25f), (0.36f, 0.45f, 2, 1.05f), (0.46f, 0.5f, 2.1f, 0.95f), (0.7f, 0.46f, 2, 1.05f), (1.2f, 0.46f, 2, 1.05f))
        .Hold(HandL, 0.3f, 1.2f, leftOnHip)
        .Hold(ElbowL, 0.3f, 1.2f, leftAkimbo)
        .Hold(FootR, 0.36f, 1.2f, new(0.36f, 0.18f, 0.3f))
        .Via(Cape, (0.4f, 16, 0, 10));

    /// <summary>Claps five times, bobbing and swaying.</summary>
    private static Gesture Clapping => new Gesture("emo_clapping", 1.9f)
        .Via(Hips,
            (0.3f, 0, -0.06f, 0), (0.5f, 0, 0.01f, 0),
            (0.7f, 0, -0.06f, 0), (0.9f, 0, 0.01f, 0), (1.1f, 0, -0.06f, 0),
            (1.3f, 0, 0.01f, 0), (1.5f, 0, -0.06f, 0))
        .Via(Chest, (0.3f, 6, 6, 0), (0.9f, 2, -6, 0), (1.5f, 6, 4, 0))
        .Via(Head, (0.3f, 4, 0, 8), (0.9f, 2, 0, -8), (1.5f, 4, 0, 6))
        .Hands(
            (0.24f, 0.55f, 1.75f, 0.85f), (0.36f, 0.09f, 1.78f, 0.92f), (0.48f, 0.5f, 1.8f, 0.82f), (0.6f, 0.09f, 1.78f, 0.92f),
            (0.72f, 0.5f, 1.8f, 0.82f), (0.84f, 0.09f, 1.78f, 0.92f), (0.96f, 0.5f, 1.8f, 0.82f), (1.08f, 0.09f, 1.78f, 0.92f),
            (1.2f, 0.5f, 1.8f, 0.82f), (1.32f, 0.09f, 1.78f, 0.92f), (1.5f, 0.5f, 1.7f, 0.8f));

    /// <summary>Leans back, fists on the hips, and shakes.</summary>
    private static Gesture Laugh => new Gesture("emo_hahaha", 2)
        .Hold(Hips, 0.25f, 1.7f, new(0, -0.04f, 0.05f))
        .Via(Chest,
            (0.3f, -18, 0, 0), (0.42f, -10, 0, 0), (0.54f, -20, 0, 0), (0.66f, -11, 0, 0),
            (0.78f, -21, 0, 0), (0.9f, -11, 0, 0), (1.02f, -20, 0, 0), (1.14f, -11, 0, 0),
            (1.3f, -18, 0, 0), (1.6f, -8, 0, 0))
        .Via(Head, (0.3f, -20, 0, 0), (0.6f, -16, 0, 5), (0.9f, -22, 0, -5), (1.2f, -18, 0, 4), (1.6f, -8, 0, 0))
        .Hands((0.3f, 0.74f, 1.14f, 0.1f), (1.6f, 0.74f, 1.14f, 0.1f))
        .Hold(ElbowR, 0.3f, 1.6f, rightAkimbo)
        .Hold(ElbowL, 0.3f, 1.6f, leftAkimbo);

    /// <summary>Holds its belly and slaps its knee.</summary>
    private static Gesture DoubledUp => new Gesture("emo_lol", 2)
        .Hold(Hips, 0.3f, 1.6f, new(0, -0.14f, -0.12f))
        .Via(Chest,
            (0.3f, 40, 0, 0), (0.42f, 34, 0, 0), (0.54f, 42, 0, 0), (0.66f, 34, 0, 0),
            (0.78f, 42, 0, 0), (0.9f, 34, 0, 0), (1.02f, 42, 0, 0), (1.2f, 36, 0, 0), (1.6f, 26, 0, 0))
        .Via(Head, (0.35f, 10, 0, 8), (0.7f, 4, 0, -6), (1.1f, 10, 0, 8), (1.6f, 4, 0, 0))
        .Hold(HandL, 0.3f, 1.6f, new(-0.3f, 1.3f, 0.62f))
        .Via(HandR,
            (0.4f, 0.6f, 1.5f, 0.75f), (0.55f, 0.55f, 0.95f, 0.6f), (0.7f, 0.6f, 1.5f, 0.75f),
            (0.85f, 0.55f, 0.95f, 0.6f), (1, 0.6f, 1.5f, 0.75f), (1.15f, 0.55f, 0.95f, 0.6f), (1.6f, 0.6f, 1.1f, 0.5f));

    /// <summary>Two jumps with both arms up.</summary>
    private static Gesture CheerUp => new Gesture("emo_Cheerup", 1.7f)
        .Via(Lift, (0.2f, 0, 0, 0), (0.38f, 0, 0.6f, 0), (0.56f, 0, 0, 0), (0.7f, 0, 0, 0), (0.88f, 0, 0.6f, 0), (1.06f, 0, 0, 0))
        .Via(Hips, (0.16f, 0, -0.2f, 0), (0.36f, 0, 0, 0), (0.62f, 0, -0.2f, 0), (0.86f, 0, 0, 0), (1.14f, 0, -0.16f, 0))
        .Via(Chest, (0.16f, 18, 0, 0), (0.38f, -14, 0, 0), (0.62f, 18, 0, 0), (0.88f, -14, 0, 0), (1.14f, 12, 0, 0))
        .Via(Head, (0.16f, 8, 0, 0), (0.4f, -16, 0, 0), (0.64f, 8, 0, 0), (0.9f, -16, 0, 0), (1.16f, 6, 0, 0))
        .Hands((0.16f, 0.7f, 1.5f, 0.55f), (0.36f, 1.1f, 2.95f, 0.15f), (0.62f, 0.7f, 1.5f, 0.55f), (0.86f, 1.1f, 2.95f, 0.15f), (1.14f, 0.7f, 1.5f, 0.5f))
        .Via(FootR, (0.38f, 0.36f, 0.4f, -0.25f), (0.56f, 0.32f, 0.18f, 0), (0.7f, 0.32f, 0.18f, 0), (0.88f, 0.36f, 0.4f, -0.25f), (1.06f, 0.32f, 0.18f, 0))
        .Via(Cape, (0.3f, 4, 0, 4), (0.5f, 32, 0, 16), (0.8f, 4, 0, 4), (1, 32, 0, 16));

    /// <summary>Holds up with both hands what it has found.</summary>
    private static Gesture GetItem => new Gesture("getItem", 1.7f)
        .Via(Lift, (0.2f, 0, 0, 0), (0.4f, 0, 0.55f, 0), (0.6f, 0, 0, 0))
        .Via(Hips, (0.18f, 0, -0.24f, 0), (0.38f, 0, 0.02f, 0), (0.66f, 0, -0.12f, 0), (0.85f, 0, 0, 0), (1.35f, 0, 0, 0))
        .Via(Chest, (0.18f, 30, 0, 0), (0.4f, -14, 0, 0), (0.68f, 4, 0, 0), (0.9f, -10, 0, 0), (1.35f, -10, 0, 0))
        .Via(Head, (0.18f, 22, 0, 0), (0.42f, -20, 0, 0), (0.7f, -6, 0, 0), (0.95f, -18, 0, 0), (1.35f, -16, 0, 0))
        .Hands((0.18f, 0.35f, 1.05f, 0.75f), (0.4f, 0.85f, 3, 0.55f), (1.35f, 0.85f, 2.95f, 0.55f))
        .Via(FootR, (0.4f, 0.4f, 0.42f, -0.1f), (0.6f, 0.38f, 0.18f, 0.05f), (1.35f, 0.38f, 0.18f, 0.05f))
        .Via(Cape, (0.4f, 6, 0, 4), (0.62f, 34, 0, 16), (1, 4, 0, 4));

    /// <summary>A turn on one heel, and a fist to the sky.</summary>
    private static Gesture GetItem2 => new Gesture("getItem2", 1.7f)
        .Via(Tumble, (0.12f, 0, 0, 0), (0.6f, 0, 360, 0, Ease.InOut), (1.699f, 0, 360, 0))
        .Via(Lift, (0.14f, 0, 0, 0), (0.36f, 0, 0.4f, 0), (0.58f, 0, 0, 0))
        .Via(Hips, (0.12f, 0, -0.18f, 0), (0.36f, 0, 0, 0), (0.62f, 0, -0.14f, 0), (0.8f, -0.06f, 0, 0), (1.35f, -0.06f, 0, 0))
        .Via(Chest, (0.12f, 16, 30, 0), (0.6f, 8, -10, 0), (0.8f, -10, -12, 8), (1.35f, -9, -11, 8))
        .Via(Head, (0.62f, 4, 0, 0), (0.84f, -14, 0, 10), (1.35f, -12, 0, 9))
        .Via(HandR, (0.12f, 0.7f, 1.3f, 0.5f), (0.6f, 0.5f, 1.5f, 0.65f), (0.8f, 0.95f, 3.05f, 0.25f), (1.35f, 0.95f, 3, 0.25f))
        .Via(HandL, (0.3f, -1.2f, 1.7f, 0), (0.75f, leftOnHip), (1.35f, leftOnHip))
        .Via(Cape, (0.4f, 40, 0, 16), (0.8f, 10, 0, 6));

    /// <summary>Two whole turns in the air, and both arms up.</summary>
    private static Gesture LevelUp => new Gesture("levelUp", 1.5f)
        .Via(Tumble, (0.16f, 0, 0, 0), (0.6f, 0, 720, 0), (1.499f, 0, 720, 0))
        .Via(Lift, (0.16f, 0, 0, 0), (0.4f, 0, 1.15f, 0, Ease.Out), (0.64f, 0, 0, 0, Ease.In))
        .Via(Hips, (0.14f, 0, -0.26f, 0), (0.35f, 0, 0, 0), (0.7f, 0, -0.2f, 0), (0.9f, 0, 0, 0))
        .Via(Chest, (0.14f, 24, 0, 0), (0.4f, -12, 0, 0), (0.7f, 16, 0, 0), (0.95f, -10, 0, 0), (1.2f, -8, 0, 0))
        .Via(Head, (0.14f, 16, 0, 0), (0.4f, -18, 0, 0), (0.72f, 8, 0, 0), (0.98f, -14, 0, 0))
        .Hands((0.14f, 0.8f, 1.2f, 0.4f), (0.38f, 0.85f, 3.05f, 0.2f), (0.66f, 1.2f, 1.7f, 0.2f), (0.92f, 1.15f, 2.9f, 0.2f), (1.2f, 1.15f, 2.85f, 0.2f))
        .Via(Cape, (0.4f, 46, 0, 16), (0.7f, 30, 0, 16), (1, 6, 0, 4));
}
