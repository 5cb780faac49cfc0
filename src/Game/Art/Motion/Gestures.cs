using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion;

/// <summary>What knights say with their bodies. Every gesture begins and ends at rest.</summary>
internal static class Gestures
{
    private static readonly Stance AtRest = new();

    /// <summary>A clip that comes from rest and returns there, so that only what lies between is drawn.</summary>
    private sealed class Gesture(string name, float seconds)
    {
        private readonly KnightDraft draft = new(name, seconds, AtRest);

        public Gesture Via(Part part, params ReadOnlySpan<Key> keys)
        {
            draft.To(part, [new Key(0, AtRest[part].X, AtRest[part].Y, AtRest[part].Z), .. keys, new Key(seconds, AtRest[part].X, AtRest[part].Y, AtRest[part].Z)]);
            return this;
        }

        /// <summary>The same for both hands, mirrored.</summary>
        public Gesture Hands(params ReadOnlySpan<Key> right)
        {
            var left = new Key[right.Length];
            for (int i = 0; i < left.Length; i++) left[i] = right[i] with { X = -right[i].X };
            return Via(HandR, right).Via(HandL, left);
        }

        public Gesture Event(float time, string method)
        {
            draft.Event(time, method);
            return this;
        }

        public static implicit operator KnightDraft(Gesture gesture) => gesture.draft;
    }

    public static IEnumerable<KnightDraft> All =>
    [
        Bow(), Victorious(), Proud(), Bazinga, Shame, Fright, Clapping, Frustration, Glance, Gloom, Stretch, LookOut, Laugh, Nod, Disappointed, Angry, DoubledUp,
        Greeting, Refuse, Salute, Sorry, Steady, Thumb, Pain, Oops, Lose, Exhausted, What, CheerUp, Encourage, Think,
        GetItem, GetItem2, Gift, HitHead, HitBody, LevelUp, Drink,
    ];

    /// <summary>A deep bow, a hand on the heart and the other swept out.</summary>
    public static KnightDraft Bow() => new KnightDraft("emo_manner", 1.7f, AtRest)
        .By(Hips, (0, 0, 0, 0), (0.15f, 0, 0.03f, 0), (0.5f, 0, -0.1f, -0.16f), (1.2f, 0, -0.1f, -0.16f), (1.6f, 0, 0, 0))
        .To(HipsTurn, (0, 0, 0, 0), (0.5f, 14, 0, 0), (1.2f, 14, 0, 0), (1.6f, 0, 0, 0))
        .To(Chest, (0, 0, 0, 0), (0.15f, -8, 0, 0), (0.52f, 46, 0, 0), (1.15f, 43, 0, 0), (1.45f, -3, 0, 0), (1.7f, 0, 0, 0))
        .To(Head, (0, 0, 0, 0), (0.18f, -8, 0, 0), (0.6f, 38, 0, 0), (1.15f, 34, 0, 0), (1.5f, -5, 0, 0), (1.7f, 0, 0, 0))
        .To(FootL, (0, AtRest[FootL]), (0.25f, -0.2f, 0.26f, -0.16f), (0.45f, -0.12f, 0.18f, -0.34f), (1.25f, -0.12f, 0.18f, -0.34f), (1.45f, -0.26f, 0.28f, -0.12f), (1.6f, AtRest[FootL]))
        .To(HandR, (0, AtRest[HandR]), (0.2f, 0.95f, 1.75f, 0.5f), (0.5f, 0.16f, 1.6f, 0.62f), (1.2f, 0.16f, 1.6f, 0.62f), (1.6f, AtRest[HandR]))
        .To(HandL, (0, AtRest[HandL]), (0.25f, -0.9f, 1.5f, 0.5f), (0.6f, -1.3f, 1.75f, -0.3f), (1.2f, -1.28f, 1.7f, -0.34f), (1.65f, AtRest[HandL]))
        .To(Cape, (0, 2, 0, 3), (0.6f, -6, 0, 2), (1.5f, 10, 0, 8), (1.7f, 4, 0, 3));

    /// <summary>Two fingers beside the eye, hip out, head cocked.</summary>
    public static KnightDraft Victorious() => new KnightDraft("emo_V", 1.7f, AtRest)
        .By(Hips, (0, 0, 0, 0), (0.14f, 0, -0.15f, 0), (0.34f, -0.1f, 0.02f, 0), (0.42f, -0.09f, -0.03f, 0), (1.4f, -0.09f, -0.02f, 0), (1.65f, 0, 0, 0))
        .To(HipsTurn, (0, 0, 0, 0), (0.36f, 0, -6, -12), (1.4f, 0, -6, -11), (1.65f, 0, 0, 0))
        .To(Chest, (0, 0, 0, 0), (0.14f, 14, 12, 0), (0.38f, -6, -14, 9), (1.4f, -5, -13, 8), (1.68f, 0, 0, 0))
        .To(Head, (0, 0, 0, 0), (0.14f, 12, 8, 0), (0.44f, -4, -6, 18), (0.6f, -2, -5, 14), (1.4f, -2, -5, 15), (1.7f, 0, 0, 0))
        .To(FootR, (0, AtRest[FootR]), (0.2f, 0.4f, 0.3f, 0.12f), (0.36f, 0.5f, 0.18f, 0.14f), (1.4f, 0.5f, 0.18f, 0.14f), (1.62f, AtRest[FootR]))
        .To(SoleR, (0, 0, 12, 0), (0.36f, -18, 30, 0), (1.4f, -18, 30, 0), (1.62f, 0, 12, 0))
        .To(HandR, (0, AtRest[HandR]), (0.14f, 0.8f, 1.2f, 0.35f), (0.36f, 1.15f, 2.45f, 0.62f), (0.48f, 1.08f, 2.35f, 0.66f), (1.4f, 1.1f, 2.38f, 0.66f), (1.7f, AtRest[HandR]))
        .To(HandL, (0, AtRest[HandL]), (0.4f, -0.74f, 1.12f, -0.05f), (1.4f, -0.74f, 1.12f, -0.05f), (1.7f, AtRest[HandL]))
        .To(ElbowL, (0, AtRest[ElbowL]), (0.4f, -1, 0.1f, -0.3f), (1.4f, -1, 0.1f, -0.3f), (1.7f, AtRest[ElbowL]))
        .To(Cape, (0, 2, 0, 3), (0.4f, 12, 8, 8), (0.8f, 3, -2, 3), (1.7f, 3, 0, 3));

    /// <summary>Chest out, a fist on the hip, and a thumb drawn twice under the nose.</summary>
    public static KnightDraft Proud() => new KnightDraft("emo_nose", 1.7f, AtRest)
        .By(Hips, (0, 0, 0, 0), (0.3f, 0.05f, -0.03f, 0), (1.4f, 0.05f, -0.02f, 0), (1.65f, 0, 0, 0))
        .To(HipsTurn, (0, 0, 0, 0), (0.3f, -4, 8, 6), (1.4f, -4, 8, 6), (1.65f, 0, 0, 0))
        .To(Chest, (0, 0, 0, 0), (0.18f, 10, 0, 0), (0.42f, -12, 8, -4), (1.35f, -13, 8, -4), (1.68f, 0, 0, 0))
        .To(Head, (0, 0, 0, 0), (0.2f, 8, 0, 0), (0.46f, -14, 8, -6), (0.62f, -14, 2, -2), (0.78f, -14, 10, -7), (0.94f, -14, 2, -2), (1.1f, -14, 9, -6), (1.4f, -12, 8, -5), (1.7f, 0, 0, 0))
        .To(HandR, (0, AtRest[HandR]), (0.4f, 0.5f, 2.3f, 1.12f), (0.62f, 0.22f, 2.28f, 1.14f), (0.78f, 0.5f, 2.32f, 1.12f), (0.94f, 0.22f, 2.28f, 1.14f), (1.1f, 0.55f, 2.3f, 1.1f), (1.3f, 0.85f, 2.1f, 0.9f), (1.7f, AtRest[HandR]))
        .To(ElbowR, (0, AtRest[ElbowR]), (0.4f, 1, -0.3f, 0), (1.2f, 1, -0.3f, 0), (1.7f, AtRest[ElbowR]))
        .To(HandL, (0, AtRest[HandL]), (0.35f, -0.74f, 1.12f, -0.05f), (1.4f, -0.74f, 1.12f, -0.05f), (1.7f, AtRest[HandL]))
        .To(ElbowL, (0, AtRest[ElbowL]), (0.35f, -1, 0.1f, -0.3f), (1.4f, -1, 0.1f, -0.3f), (1.7f, AtRest[ElbowL]))
        .To(Cape, (0, 2, 0, 3), (0.5f, 8, 0, 6), (1.7f, 3, 0, 3));

    private static Gesture Bazinga => new Gesture("emo_bazinga", 1.5f)
        .Via(Hips, (0.18f, 0, -0.2f, -0.06f), (0.36f, 0, 0.02f, 0.08f), (0.48f, 0, -0.05f, 0.06f), (1.2f, 0, -0.04f, 0.06f))
        .Via(Chest, (0.18f, 18, 22, 0), (0.38f, -10, -16, 4), (1.2f, -8, -14, 4))
        .Via(Head, (0.18f, 12, 10, 0), (0.42f, -6, 0, 10), (1.2f, -5, 0, 8))
        .Via(HandR, (0.18f, 0.8f, 1.35f, -0.25f), (0.36f, 0.45f, 2, 1.05f), (0.46f, 0.5f, 2.1f, 0.95f), (0.7f, 0.46f, 2, 1.05f), (1.2f, 0.46f, 2, 1.05f))
        .Via(HandL, (0.3f, -0.74f, 1.12f, -0.05f), (1.2f, -0.74f, 1.12f, -0.05f)).Via(ElbowL, (0.3f, -1, 0.1f, -0.3f), (1.2f, -1, 0.1f, -0.3f))
        .Via(FootR, (0.36f, 0.36f, 0.18f, 0.3f), (1.2f, 0.36f, 0.18f, 0.3f)).Via(Cape, (0.4f, 16, 0, 10));

    /// <summary>Twisting about with both hands before the face.</summary>
    private static Gesture Shame => new Gesture("emo_shame", 2.2f)
        .Via(Hips, (0.4f, 0.06f, -0.06f, 0), (0.9f, -0.06f, -0.06f, 0), (1.4f, 0.06f, -0.06f, 0), (1.8f, -0.03f, -0.04f, 0))
        .Via(Chest, (0.4f, 14, 20, 6), (0.9f, 14, -20, -6), (1.4f, 14, 18, 6), (1.8f, 10, -8, 0))
        .Via(Head, (0.35f, 20, 8, 8), (0.9f, 20, -8, -8), (1.4f, 20, 8, 8), (1.8f, 14, 0, 0))
        .Hands((0.35f, 0.62f, 2.35f, 1.02f), (1.8f, 0.62f, 2.35f, 1.02f)).Via(SoleR, (0.5f, 24, -20, 0), (1.6f, 24, -20, 0));

    private static Gesture Fright => new Gesture("emo_fright", 1.3f)
        .Via(Lift, (0.06f, 0, 0, 0), (0.2f, 0, 0.7f, -0.25f), (0.36f, 0, 0, -0.35f), (0.9f, 0, 0, -0.35f))
        .Via(Hips, (0.08f, 0, -0.16f, 0), (0.4f, 0, -0.18f, -0.06f), (0.5f, 0.03f, -0.16f, 0), (0.56f, -0.03f, -0.16f, 0), (0.62f, 0.03f, -0.16f, 0), (0.68f, -0.03f, -0.16f, 0), (0.9f, 0, -0.12f, 0))
        .Via(Chest, (0.2f, -20, 0, 0), (0.9f, -12, 0, 0)).Via(Head, (0.2f, -12, 0, 0), (0.9f, -4, 0, 0))
        .Hands((0.18f, 1.2f, 2.35f, 0.35f), (0.4f, 0.95f, 2.1f, 0.72f), (0.9f, 0.95f, 2.1f, 0.72f))
        .Via(FootR, (0.2f, 0.5f, 0.5f, 0.15f), (0.36f, 0.46f, 0.18f, 0), (0.9f, 0.46f, 0.18f, 0)).Via(FootL, (0.2f, -0.5f, 0.4f, 0.1f), (0.36f, -0.46f, 0.18f, 0), (0.9f, -0.46f, 0.18f, 0)).Via(Cape, (0.25f, 34, 0, 16), (0.5f, 4, 0, 4));

    private static Gesture Clapping => new Gesture("emo_clapping", 1.9f)
        .Via(Hips, (0.3f, 0, -0.06f, 0), (0.5f, 0, 0.01f, 0), (0.7f, 0, -0.06f, 0), (0.9f, 0, 0.01f, 0), (1.1f, 0, -0.06f, 0), (1.3f, 0, 0.01f, 0), (1.5f, 0, -0.06f, 0))
        .Via(Chest, (0.3f, 6, 6, 0), (0.9f, 2, -6, 0), (1.5f, 6, 4, 0)).Via(Head, (0.3f, 4, 0, 8), (0.9f, 2, 0, -8), (1.5f, 4, 0, 6))
        .Hands((0.24f, 0.55f, 1.75f, 0.85f), (0.36f, 0.09f, 1.78f, 0.92f), (0.48f, 0.5f, 1.8f, 0.82f), (0.6f, 0.09f, 1.78f, 0.92f), (0.72f, 0.5f, 1.8f, 0.82f), (0.84f, 0.09f, 1.78f, 0.92f), (0.96f, 0.5f, 1.8f, 0.82f),
            (1.08f, 0.09f, 1.78f, 0.92f), (1.2f, 0.5f, 1.8f, 0.82f), (1.32f, 0.09f, 1.78f, 0.92f), (1.5f, 0.5f, 1.7f, 0.8f));

    /// <summary>Hands to the head, which goes down between the knees.</summary>
    private static Gesture Frustration => new Gesture("emo_frustration", 2)
        .Via(Hips, (0.3f, 0, 0.02f, 0), (0.7f, 0, -0.26f, -0.14f), (1.5f, 0, -0.28f, -0.14f))
        .Via(Chest, (0.25f, -16, 0, 0), (0.7f, 38, 0, 0), (0.9f, 38, 12, 0), (1.1f, 38, -12, 0), (1.3f, 38, 10, 0), (1.5f, 36, 0, 0))
        .Via(Head, (0.25f, -14, 0, 0), (0.75f, 30, 0, 0), (0.9f, 30, 16, 0), (1.1f, 30, -16, 0), (1.3f, 30, 14, 0), (1.5f, 28, 0, 0))
        .Hands((0.25f, 1.1f, 2.8f, 0.1f), (0.6f, 1.05f, 2.9f, 0.3f), (1.5f, 1.05f, 2.9f, 0.3f)).Via(FootR, (0.6f, 0.42f, 0.18f, 0.06f), (1.5f, 0.42f, 0.18f, 0.06f)).Via(FootL, (0.6f, -0.42f, 0.18f, 0.06f), (1.5f, -0.42f, 0.18f, 0.06f));

    /// <summary>Arms folded, a look from the corner of the eye.</summary>
    private static Gesture Glance => new Gesture("emo_look2", 2.2f)
        .Via(Hips, (0.35f, -0.08f, -0.02f, 0), (1.8f, -0.08f, -0.02f, 0)).Via(HipsTurn, (0.35f, 0, -10, -8), (1.8f, 0, -10, -8))
        .Via(Chest, (0.35f, -6, -24, 4), (1.8f, -6, -24, 4)).Via(Head, (0.5f, -8, 14, 8), (1.1f, -8, 16, 10), (1.25f, -2, 12, 8), (1.4f, -8, 14, 10), (1.8f, -6, 12, 8))
        .Via(HandR, (0.35f, -0.3f, 1.55f, 0.78f), (1.8f, -0.3f, 1.55f, 0.78f)).Via(HandL, (0.38f, 0.3f, 1.68f, 0.7f), (1.8f, 0.3f, 1.68f, 0.7f))
        .Via(SoleR, (0.7f, -16, 20, 0), (0.85f, 0, 20, 0), (1, -16, 20, 0), (1.15f, 0, 20, 0), (1.3f, -16, 20, 0), (1.45f, 0, 20, 0));

    private static Gesture Gloom => new Gesture("emo_gloom", 2)
        .Via(Hips, (0.2f, 0, 0.03f, 0), (0.7f, 0, -0.2f, -0.05f), (1.6f, 0, -0.22f, -0.05f)).Via(Chest, (0.2f, -8, 0, 0), (0.7f, 30, 0, 0), (1.6f, 32, 0, 4))
        .Via(Head, (0.2f, -6, 0, 0), (0.8f, 34, 0, 0), (1.1f, 34, 6, 4), (1.6f, 36, -4, -2))
        .Hands((0.7f, 0.8f, 0.85f, 0.3f), (1.1f, 0.82f, 0.85f, 0.4f), (1.6f, 0.8f, 0.85f, 0.3f)).Via(Cape, (0.7f, -4, 0, 0), (1.6f, -4, 0, 0));

    private static Gesture Stretch => new Gesture("emo_stretch", 2.5f)
        .Via(Hips, (0.4f, 0, -0.06f, 0), (1, 0, 0.05f, 0.1f), (1.7f, 0, 0.05f, 0.1f)).Via(Chest, (0.4f, 14, 0, 0), (1, -20, 0, 6), (1.35f, -20, 0, -8), (1.7f, -18, 0, 4))
        .Via(Head, (0.4f, 10, 0, 0), (1, -18, 0, 4), (1.7f, -18, 0, -4))
        .Hands((0.4f, 0.5f, 1.6f, 0.7f), (0.9f, 0.9f, 2.9f, 0.1f), (1.2f, 0.8f, 3.05f, -0.2f), (1.7f, 0.8f, 3.05f, -0.2f), (2.1f, 1.3f, 1.7f, -0.1f))
        .Via(SoleR, (0.9f, 26, 12, 0), (1.7f, 26, 12, 0)).Via(SoleL, (0.9f, 26, -12, 0), (1.7f, 26, -12, 0)).Via(Cape, (1, 14, 0, 5));

    private static Gesture LookOut => new Gesture("emo_look", 2)
        .Via(Hips, (0.3f, 0.05f, -0.05f, 0.08f), (1.6f, -0.05f, -0.05f, 0.08f)).Via(Chest, (0.3f, 8, 26, 0), (0.8f, 8, 30, 0), (1.2f, 8, -28, 0), (1.6f, 8, -30, 0))
        .Via(Head, (0.3f, 0, 14, 0), (0.8f, -3, 16, 4), (1.2f, 0, -14, 0), (1.6f, -3, -16, -4))
        .Via(HandR, (0.3f, 0.62f, 2.85f, 0.92f), (1.6f, 0.62f, 2.85f, 0.92f)).Via(ElbowR, (0.3f, 1, 0.2f, 0), (1.6f, 1, 0.2f, 0));

    private static Gesture Laugh => new Gesture("emo_hahaha", 2)
        .Via(Hips, (0.25f, 0, -0.04f, 0.05f), (1.7f, 0, -0.04f, 0.05f))
        .Via(Chest, (0.3f, -18, 0, 0), (0.42f, -10, 0, 0), (0.54f, -20, 0, 0), (0.66f, -11, 0, 0), (0.78f, -21, 0, 0), (0.9f, -11, 0, 0), (1.02f, -20, 0, 0), (1.14f, -11, 0, 0), (1.3f, -18, 0, 0), (1.6f, -8, 0, 0))
        .Via(Head, (0.3f, -20, 0, 0), (0.6f, -16, 0, 5), (0.9f, -22, 0, -5), (1.2f, -18, 0, 4), (1.6f, -8, 0, 0))
        .Hands((0.3f, 0.74f, 1.14f, 0.1f), (1.6f, 0.74f, 1.14f, 0.1f)).Via(ElbowR, (0.3f, 1, 0.1f, -0.3f), (1.6f, 1, 0.1f, -0.3f)).Via(ElbowL, (0.3f, -1, 0.1f, -0.3f), (1.6f, -1, 0.1f, -0.3f));

    private static Gesture Nod => new Gesture("emo_nod", 1.4f)
        .Via(Hips, (0.3f, 0, -0.05f, 0), (0.5f, 0, 0, 0), (0.7f, 0, -0.05f, 0), (0.95f, 0, 0, 0)).Via(Chest, (0.3f, 10, 0, 0), (0.5f, 2, 0, 0), (0.72f, 10, 0, 0), (1, 0, 0, 0))
        .Via(Head, (0.1f, -10, 0, 0), (0.32f, 26, 0, 0), (0.52f, -6, 0, 0), (0.76f, 24, 0, 0), (1, -4, 0, 0))
        .Via(HandR, (0.3f, 0.55f, 1.6f, 0.72f), (1, 0.55f, 1.62f, 0.72f));

    private static Gesture Disappointed => new Gesture("emo_disappointing", 2.3f)
        .Via(Hips, (0.3f, 0, 0.03f, 0), (0.7f, 0, -0.12f, 0), (1.9f, 0, -0.12f, 0)).Via(Chest, (0.35f, -10, 0, 0), (0.75f, 20, 0, 0), (1.9f, 18, 0, 0))
        .Via(Head, (0.35f, -12, 0, 0), (0.8f, 20, 0, 0), (1.05f, 20, 18, 0), (1.35f, 20, -18, 0), (1.6f, 20, 12, 0), (1.9f, 16, 0, 0))
        .Hands((0.35f, 1.05f, 1.35f, 0.1f), (0.6f, 1.15f, 1.5f, 0.35f), (0.9f, 0.85f, 0.95f, 0.25f), (1.9f, 0.85f, 0.95f, 0.25f));

    /// <summary>Stamps, fists down, cape up.</summary>
    private static Gesture Angry => new Gesture("emo_angry", 1.9f)
        .Via(Hips, (0.2f, -0.06f, 0, 0), (0.36f, 0, -0.14f, 0), (0.56f, -0.06f, 0, 0), (0.72f, 0, -0.14f, 0), (1.5f, 0, -0.08f, 0))
        .Via(Chest, (0.2f, -10, 0, 6), (0.36f, 22, 0, 0), (0.56f, -6, 0, 6), (0.72f, 24, 0, 0), (1.5f, 20, 0, 0))
        .Via(Head, (0.2f, -8, 0, 0), (0.38f, 12, 0, 0), (0.74f, 14, 0, 0), (0.9f, 10, 8, 0), (1.05f, 10, -8, 0), (1.2f, 10, 8, 0), (1.5f, 8, 0, 0))
        .Via(FootR, (0.2f, 0.36f, 0.55f, 0.2f), (0.34f, 0.38f, 0.18f, 0.12f), (0.56f, 0.36f, 0.55f, 0.2f), (0.7f, 0.38f, 0.18f, 0.12f), (1.5f, 0.38f, 0.18f, 0.12f))
        .Hands((0.2f, 0.75f, 1.9f, 0.5f), (0.36f, 1.02f, 0.95f, -0.25f), (0.56f, 0.75f, 1.8f, 0.5f), (0.72f, 1.05f, 0.95f, -0.3f), (1.5f, 1.05f, 0.95f, -0.3f)).Via(Cape, (0.38f, 34, 0, 14), (0.74f, 36, 0, 14), (1.2f, 8, 0, 5));

    private static Gesture DoubledUp => new Gesture("emo_lol", 2)
        .Via(Hips, (0.3f, 0, -0.14f, -0.12f), (1.6f, 0, -0.14f, -0.12f))
        .Via(Chest, (0.3f, 40, 0, 0), (0.42f, 34, 0, 0), (0.54f, 42, 0, 0), (0.66f, 34, 0, 0), (0.78f, 42, 0, 0), (0.9f, 34, 0, 0), (1.02f, 42, 0, 0), (1.2f, 36, 0, 0), (1.6f, 26, 0, 0))
        .Via(Head, (0.35f, 10, 0, 8), (0.7f, 4, 0, -6), (1.1f, 10, 0, 8), (1.6f, 4, 0, 0))
        .Via(HandL, (0.3f, -0.3f, 1.3f, 0.62f), (1.6f, -0.3f, 1.3f, 0.62f)).Via(HandR, (0.4f, 0.6f, 1.5f, 0.75f), (0.55f, 0.55f, 0.95f, 0.6f), (0.7f, 0.6f, 1.5f, 0.75f), (0.85f, 0.55f, 0.95f, 0.6f), (1, 0.6f, 1.5f, 0.75f), (1.15f, 0.55f, 0.95f, 0.6f), (1.6f, 0.6f, 1.1f, 0.5f));

    private static Gesture Greeting => new Gesture("emo_greeting", 1.8f)
        .Via(Hips, (0.25f, -0.08f, 0, 0), (1.4f, -0.08f, 0, 0)).Via(HipsTurn, (0.25f, 0, 0, -8), (1.4f, 0, 0, -8)).Via(Chest, (0.25f, -4, -8, -10), (1.4f, -4, -8, -10)).Via(Head, (0.3f, -4, 0, 12), (0.9f, -4, 0, 8), (1.4f, -4, 0, 12))
        .Via(HandR, (0.25f, 1.3f, 2.6f, 0.35f), (0.42f, 0.95f, 2.75f, 0.45f), (0.6f, 1.45f, 2.5f, 0.35f), (0.78f, 0.95f, 2.75f, 0.45f), (0.96f, 1.45f, 2.5f, 0.35f), (1.14f, 0.95f, 2.75f, 0.45f), (1.35f, 1.4f, 2.4f, 0.35f))
        .Via(FootL, (0.3f, -0.34f, 0.18f, 0), (1.4f, -0.34f, 0.18f, 0)).Via(SoleR, (0.3f, 24, 12, 0), (1.4f, 24, 12, 0));

    private static Gesture Refuse => new Gesture("emo_shake", 1.6f)
        .Via(Chest, (0.25f, -6, 0, 0), (1.2f, -6, 0, 0)).Via(Head, (0.2f, 0, -24, 0), (0.4f, 0, 24, 0), (0.6f, 0, -24, 0), (0.8f, 0, 24, 0), (1, 0, -18, 0), (1.2f, 0, 8, 0))
        .Hands((0.2f, 0.6f, 1.9f, 0.85f), (0.4f, 0.15f, 1.95f, 0.92f), (0.6f, 0.75f, 1.9f, 0.8f), (0.8f, 0.15f, 1.95f, 0.92f), (1, 0.75f, 1.9f, 0.8f), (1.2f, 0.5f, 1.7f, 0.7f));

    private static Gesture Salute => new Gesture("emo_salute", 1.5f)
        .Via(Hips, (0.12f, 0, -0.08f, 0), (0.26f, 0, 0.03f, 0), (1.15f, 0, 0.03f, 0)).Via(Chest, (0.12f, 12, 0, 0), (0.26f, -10, 0, 0), (1.15f, -9, 0, 0)).Via(Head, (0.12f, 8, 0, 0), (0.3f, -6, 0, 0), (1.15f, -5, 0, 0))
        .Via(HandR, (0.12f, 0.95f, 1.2f, 0.4f), (0.28f, 0.86f, 2.85f, 0.72f), (1.15f, 0.86f, 2.83f, 0.72f)).Via(ElbowR, (0.26f, 1, 0.3f, -0.1f), (1.15f, 1, 0.3f, -0.1f)).Via(HandL, (0.26f, -0.8f, 1.02f, 0), (1.15f, -0.8f, 1.02f, 0))
        .Via(FootR, (0.12f, 0.4f, 0.35f, 0), (0.26f, 0.2f, 0.18f, 0), (1.15f, 0.2f, 0.18f, 0)).Via(FootL, (0.2f, -0.2f, 0.18f, 0), (1.15f, -0.2f, 0.18f, 0));

    private static Gesture Sorry => new Gesture("emo_sorry", 1.8f)
        .Via(Hips, (0.3f, 0, -0.1f, -0.08f), (1.4f, 0, -0.1f, -0.08f)).Via(Chest, (0.3f, 24, 0, 0), (0.6f, 30, 0, 0), (0.9f, 22, 0, 0), (1.2f, 30, 0, 0)).Via(Head, (0.3f, 14, 0, 10), (0.9f, 8, 0, 10), (1.3f, 14, 0, 8))
        .Hands((0.3f, 0.08f, 2.05f, 1.02f), (0.6f, 0.08f, 1.95f, 1.02f), (0.9f, 0.08f, 2.1f, 1.02f), (1.3f, 0.08f, 1.95f, 1.02f));

    /// <summary>On the balls of the feet, fists up.</summary>
    private static Gesture Steady => new Gesture("emo_steady", 1.7f)
        .Via(Hips, (0.2f, 0, -0.16f, 0), (0.36f, 0.04f, -0.06f, 0), (0.52f, 0, -0.16f, 0), (0.68f, -0.04f, -0.06f, 0), (0.84f, 0, -0.16f, 0), (1, 0.04f, -0.06f, 0), (1.2f, 0, -0.14f, 0))
        .Via(Chest, (0.2f, 14, 22, 0), (1.3f, 14, 22, 0)).Via(Head, (0.25f, 4, 0, 0), (1.3f, 4, 0, 0))
        .Via(HandR, (0.2f, 0.5f, 1.85f, 0.7f), (0.8f, 0.5f, 1.8f, 0.75f), (0.95f, 0.15f, 2, 1.15f), (1.1f, 0.5f, 1.85f, 0.7f), (1.3f, 0.5f, 1.85f, 0.7f)).Via(HandL, (0.2f, -0.35f, 1.95f, 0.95f), (1.3f, -0.35f, 1.95f, 0.95f))
        .Via(FootL, (0.2f, -0.36f, 0.18f, 0.28f), (1.3f, -0.36f, 0.18f, 0.28f)).Via(FootR, (0.2f, 0.38f, 0.18f, -0.2f), (1.3f, 0.38f, 0.18f, -0.2f)).Via(SoleR, (0.2f, 20, 30, 0), (1.3f, 20, 30, 0));

    private static Gesture Thumb => new Gesture("emo_thumb", 1.6f)
        .Via(Hips, (0.14f, 0, -0.1f, 0), (0.3f, 0.06f, 0.01f, 0.05f), (1.2f, 0.06f, 0, 0.05f)).Via(Chest, (0.14f, 12, 18, 0), (0.32f, -6, -18, 4), (1.2f, -5, -17, 4)).Via(Head, (0.14f, 8, 0, 0), (0.36f, -4, 0, -14), (1.2f, -4, 0, -12))
        .Via(HandR, (0.14f, 0.7f, 1.4f, 0.1f), (0.3f, 0.35f, 1.95f, 1.15f), (0.4f, 0.38f, 2.05f, 1.08f), (1.2f, 0.38f, 2, 1.1f)).Via(HandL, (0.3f, -0.74f, 1.12f, -0.05f), (1.2f, -0.74f, 1.12f, -0.05f)).Via(ElbowL, (0.3f, -1, 0.1f, -0.3f), (1.2f, -1, 0.1f, -0.3f));

    /// <summary>A stubbed toe, hopped off.</summary>
    private static Gesture Pain => new Gesture("emo_pain", 1.7f)
        .Via(Lift, (0.3f, 0, 0, 0), (0.45f, 0.15f, 0.26f, 0), (0.6f, 0.2f, 0, 0), (0.75f, 0.1f, 0.26f, 0), (0.9f, 0, 0, 0), (1.05f, -0.05f, 0.22f, 0), (1.2f, 0, 0, 0))
        .Via(Hips, (0.25f, -0.16f, -0.12f, 0), (1.25f, -0.16f, -0.12f, 0)).Via(Chest, (0.25f, 26, 0, -10), (1.25f, 24, 0, -8)).Via(Head, (0.25f, -8, 0, 10), (0.7f, -14, 0, -4), (1.25f, -6, 0, 8))
        .Via(FootR, (0.25f, 0.3f, 0.72f, 0.4f), (1.25f, 0.3f, 0.72f, 0.4f)).Via(SoleR, (0.25f, -20, 0, 0), (1.25f, -20, 0, 0)).Via(FootL, (0.25f, -0.2f, 0.18f, 0), (1.25f, -0.2f, 0.18f, 0))
        .Via(HandR, (0.25f, 0.5f, 1.05f, 0.72f), (1.25f, 0.5f, 1.05f, 0.72f)).Via(HandL, (0.25f, -0.05f, 1.05f, 0.78f), (1.25f, -0.05f, 1.05f, 0.78f));

    private static Gesture Oops => new Gesture("emo_Oops", 1.6f)
        .Via(Hips, (0.25f, 0.06f, -0.04f, -0.04f), (1.2f, 0.06f, -0.04f, -0.04f)).Via(Chest, (0.25f, 8, 10, 8), (1.2f, 8, 10, 8)).Via(Head, (0.25f, 10, 0, 16), (0.7f, 6, 0, 12), (1.2f, 10, 0, 16))
        .Via(HandR, (0.25f, 1.02f, 2.9f, -0.55f), (0.42f, 0.9f, 3.05f, -0.6f), (0.58f, 1.02f, 2.9f, -0.55f), (0.74f, 0.9f, 3.05f, -0.6f), (1.2f, 1.02f, 2.9f, -0.55f)).Via(ElbowR, (0.25f, 1, 0.4f, 0.2f), (1.2f, 1, 0.4f, 0.2f));

    /// <summary>Down on hands and knees.</summary>
    private static Gesture Lose => new Gesture("emo_lose", 2.6f)
        .Via(Hips, (0.25f, 0, 0.02f, 0), (0.65f, 0, -0.42f, -0.34f), (2, 0, -0.42f, -0.34f)).Via(HipsTurn, (0.65f, 50, 0, 0), (2, 50, 0, 0)).Via(Chest, (0.25f, -10, 0, 0), (0.7f, 66, 0, 0), (1.2f, 70, 0, 0), (2, 66, 0, 0))
        .Via(Head, (0.25f, -8, 0, 0), (0.8f, 56, 0, 0), (2, 60, 0, 0)).Hands((0.45f, 0.7f, 1.6f, 0.7f), (0.75f, 0.62f, 2.2f, 1.05f), (2, 0.62f, 2.2f, 1.05f))
        .Via(FootR, (0.6f, 0.3f, 0.34f, -0.55f), (2, 0.3f, 0.34f, -0.55f)).Via(FootL, (0.65f, -0.3f, 0.34f, -0.55f), (2, -0.3f, 0.34f, -0.55f)).Via(SoleR, (0.6f, 80, 0, 0), (2, 80, 0, 0)).Via(SoleL, (0.65f, 80, 0, 0), (2, 80, 0, 0)).Via(Cape, (0.7f, -8, 0, 0), (2, -8, 0, 0));

    private static Gesture Exhausted => new Gesture("emo_hard", 2)
        .Via(Hips, (0.3f, 0, -0.14f, -0.12f), (1.1f, 0, -0.14f, -0.12f), (1.4f, 0, 0, 0)).Via(Chest, (0.3f, 36, 0, 0), (0.5f, 30, 0, 0), (0.7f, 37, 0, 0), (0.9f, 30, 0, 0), (1.1f, 36, 0, 0), (1.45f, -4, 0, 0))
        .Via(Head, (0.35f, 6, 0, 0), (1.1f, 2, 0, 0), (1.5f, -8, 0, 8)).Via(HandL, (0.3f, -0.45f, 1.15f, 0.62f), (1.1f, -0.45f, 1.15f, 0.62f))
        .Via(HandR, (0.3f, 0.45f, 1.15f, 0.62f), (1.1f, 0.45f, 1.15f, 0.62f), (1.4f, 0.75f, 2.85f, 0.8f), (1.65f, 0.1f, 2.85f, 1.15f));

    private static Gesture What => new Gesture("emo_what", 1.6f)
        .Via(Hips, (0.25f, 0, -0.05f, 0), (1.2f, 0, -0.04f, 0)).Via(Chest, (0.25f, -6, 0, 4), (1.2f, -6, 0, 4)).Via(Head, (0.25f, -2, 0, 18), (0.75f, -2, 8, 14), (1.2f, -2, 0, 18))
        .Hands((0.25f, 1.3f, 1.75f, 0.45f), (0.4f, 1.35f, 1.9f, 0.45f), (1.2f, 1.3f, 1.85f, 0.45f)).Via(ElbowR, (0.25f, 0.4f, -1, -0.4f), (1.2f, 0.4f, -1, -0.4f)).Via(ElbowL, (0.25f, -0.4f, -1, -0.4f), (1.2f, -0.4f, -1, -0.4f));

    private static Gesture CheerUp => new Gesture("emo_Cheerup", 1.7f)
        .Via(Lift, (0.2f, 0, 0, 0), (0.38f, 0, 0.6f, 0), (0.56f, 0, 0, 0), (0.7f, 0, 0, 0), (0.88f, 0, 0.6f, 0), (1.06f, 0, 0, 0)).Via(Hips, (0.16f, 0, -0.2f, 0), (0.36f, 0, 0, 0), (0.62f, 0, -0.2f, 0), (0.86f, 0, 0, 0), (1.14f, 0, -0.16f, 0))
        .Via(Chest, (0.16f, 18, 0, 0), (0.38f, -14, 0, 0), (0.62f, 18, 0, 0), (0.88f, -14, 0, 0), (1.14f, 12, 0, 0)).Via(Head, (0.16f, 8, 0, 0), (0.4f, -16, 0, 0), (0.64f, 8, 0, 0), (0.9f, -16, 0, 0), (1.16f, 6, 0, 0))
        .Hands((0.16f, 0.7f, 1.5f, 0.55f), (0.36f, 1.1f, 2.95f, 0.15f), (0.62f, 0.7f, 1.5f, 0.55f), (0.86f, 1.1f, 2.95f, 0.15f), (1.14f, 0.7f, 1.5f, 0.5f))
        .Via(FootR, (0.38f, 0.36f, 0.4f, -0.25f), (0.56f, 0.32f, 0.18f, 0), (0.7f, 0.32f, 0.18f, 0), (0.88f, 0.36f, 0.4f, -0.25f), (1.06f, 0.32f, 0.18f, 0)).Via(Cape, (0.3f, 4, 0, 4), (0.5f, 32, 0, 16), (0.8f, 4, 0, 4), (1, 32, 0, 16));

    /// <summary>One arm after the other, like a drummer on parade.</summary>
    private static Gesture Encourage => new Gesture("emo_encouragement", 2)
        .Via(Hips, (0.25f, 0.08f, -0.1f, 0), (0.5f, -0.08f, -0.02f, 0), (0.75f, 0.08f, -0.1f, 0), (1, -0.08f, -0.02f, 0), (1.25f, 0.08f, -0.1f, 0), (1.5f, 0, -0.02f, 0))
        .Via(Chest, (0.25f, 4, -14, 8), (0.5f, 4, 14, -8), (0.75f, 4, -14, 8), (1, 4, 14, -8), (1.25f, 4, -14, 8)).Via(Head, (0.25f, 0, 0, -8), (0.5f, 0, 0, 8), (0.75f, 0, 0, -8), (1, 0, 0, 8), (1.25f, 0, 0, -8))
        .Via(HandR, (0.25f, 1, 2.7f, 0.5f), (0.5f, 0.6f, 1.5f, 0.7f), (0.75f, 1, 2.7f, 0.5f), (1, 0.6f, 1.5f, 0.7f), (1.25f, 1, 2.7f, 0.5f), (1.55f, 0.8f, 1.4f, 0.5f)).Via(HandL, (0.25f, -0.6f, 1.5f, 0.7f), (0.5f, -1, 2.7f, 0.5f), (0.75f, -0.6f, 1.5f, 0.7f), (1, -1, 2.7f, 0.5f), (1.25f, -0.6f, 1.5f, 0.7f));

    private static Gesture Think => new Gesture("emo_think", 2.4f)
        .Via(Hips, (0.35f, -0.06f, -0.02f, 0), (2, -0.06f, -0.02f, 0)).Via(Chest, (0.35f, 8, -8, 4), (2, 8, -8, 4)).Via(Head, (0.4f, 6, -6, 14), (1, -8, 12, 10), (1.5f, -10, 14, 10), (2, 6, -6, 12))
        .Via(HandR, (0.35f, 0.2f, 2, 1), (2, 0.2f, 2, 1)).Via(HandL, (0.35f, 0.25f, 1.45f, 0.7f), (2, 0.25f, 1.45f, 0.7f));

    /// <summary>Holds up with both hands what it has found.</summary>
    private static Gesture GetItem => new Gesture("getItem", 1.7f)
        .Via(Lift, (0.2f, 0, 0, 0), (0.4f, 0, 0.55f, 0), (0.6f, 0, 0, 0)).Via(Hips, (0.18f, 0, -0.24f, 0), (0.38f, 0, 0.02f, 0), (0.66f, 0, -0.12f, 0), (0.85f, 0, 0, 0), (1.35f, 0, 0, 0))
        .Via(Chest, (0.18f, 30, 0, 0), (0.4f, -14, 0, 0), (0.68f, 4, 0, 0), (0.9f, -10, 0, 0), (1.35f, -10, 0, 0)).Via(Head, (0.18f, 22, 0, 0), (0.42f, -20, 0, 0), (0.7f, -6, 0, 0), (0.95f, -18, 0, 0), (1.35f, -16, 0, 0))
        .Hands((0.18f, 0.35f, 1.05f, 0.75f), (0.4f, 0.85f, 3, 0.55f), (1.35f, 0.85f, 2.95f, 0.55f)).Via(FootR, (0.4f, 0.4f, 0.42f, -0.1f), (0.6f, 0.38f, 0.18f, 0.05f), (1.35f, 0.38f, 0.18f, 0.05f)).Via(Cape, (0.4f, 6, 0, 4), (0.62f, 34, 0, 16), (1, 4, 0, 4));

    /// <summary>A turn on one heel, and a fist to the sky.</summary>
    private static Gesture GetItem2 => new Gesture("getItem2", 1.7f)
        .Via(Tumble, (0.12f, 0, 0, 0), (0.6f, 0, 360, 0, Ease.InOut), (1.699f, 0, 360, 0)).Via(Lift, (0.14f, 0, 0, 0), (0.36f, 0, 0.4f, 0), (0.58f, 0, 0, 0)).Via(Hips, (0.12f, 0, -0.18f, 0), (0.36f, 0, 0, 0), (0.62f, 0, -0.14f, 0), (0.8f, -0.06f, 0, 0), (1.35f, -0.06f, 0, 0))
        .Via(Chest, (0.12f, 16, 30, 0), (0.6f, 8, -10, 0), (0.8f, -10, -12, 8), (1.35f, -9, -11, 8)).Via(Head, (0.62f, 4, 0, 0), (0.84f, -14, 0, 10), (1.35f, -12, 0, 9))
        .Via(HandR, (0.12f, 0.7f, 1.3f, 0.5f), (0.6f, 0.5f, 1.5f, 0.65f), (0.8f, 0.95f, 3.05f, 0.25f), (1.35f, 0.95f, 3, 0.25f)).Via(HandL, (0.3f, -1.2f, 1.7f, 0), (0.75f, -0.74f, 1.12f, -0.05f), (1.35f, -0.74f, 1.12f, -0.05f)).Via(Cape, (0.4f, 40, 0, 16), (0.8f, 10, 0, 6));

    /// <summary>From behind the back, with a bow.</summary>
    private static Gesture Gift => new Gesture("emo_gift", 1.9f)
        .Via(Hips, (0.35f, 0, -0.05f, -0.05f), (0.8f, 0, -0.12f, 0.06f), (1.5f, 0, -0.1f, 0.05f)).Via(Chest, (0.3f, -6, 0, 0), (0.7f, 26, 0, 0), (1.5f, 22, 0, 0)).Via(Head, (0.3f, 0, 0, 10), (0.75f, 0, 0, 8), (1.5f, -6, 0, 8))
        .Hands((0.3f, 0.6f, 1.15f, -0.55f), (0.65f, 0.35f, 1.7f, 1.05f), (0.8f, 0.3f, 1.78f, 1.05f), (1.5f, 0.3f, 1.75f, 1.05f));

    private static Gesture HitHead => new Gesture("hit_head", 0.7f).Via(Head, (0.07f, 26, 0, 8), (0.2f, -8, 0, -4), (0.35f, 6, 0, 0)).Via(Hips, (0.08f, 0, -0.12f, 0), (0.22f, 0, 0.01f, 0)).Via(Chest, (0.08f, 12, 0, 0), (0.24f, -4, 0, 0)).Hands((0.16f, 1.05f, 2.75f, 0.2f), (0.45f, 1, 2.75f, 0.2f));
    private static Gesture HitBody => new Gesture("hit_body", 0.7f).Via(Hips, (0.08f, 0, -0.08f, -0.14f), (0.26f, 0, 0, 0.03f)).Via(Chest, (0.08f, 28, 0, 0), (0.28f, -6, 0, 0)).Via(Head, (0.1f, -10, 0, 0), (0.3f, 4, 0, 0)).Hands((0.1f, 0.5f, 1.45f, 0.8f), (0.35f, 0.6f, 1.35f, 0.6f));

    private static Gesture LevelUp => new Gesture("levelUp", 1.5f)
        .Via(Tumble, (0.16f, 0, 0, 0), (0.6f, 0, 720, 0), (1.499f, 0, 720, 0)).Via(Lift, (0.16f, 0, 0, 0), (0.4f, 0, 1.15f, 0, Ease.Out), (0.64f, 0, 0, 0, Ease.In)).Via(Hips, (0.14f, 0, -0.26f, 0), (0.35f, 0, 0, 0), (0.7f, 0, -0.2f, 0), (0.9f, 0, 0, 0))
        .Via(Chest, (0.14f, 24, 0, 0), (0.4f, -12, 0, 0), (0.7f, 16, 0, 0), (0.95f, -10, 0, 0), (1.2f, -8, 0, 0)).Via(Head, (0.14f, 16, 0, 0), (0.4f, -18, 0, 0), (0.72f, 8, 0, 0), (0.98f, -14, 0, 0))
        .Hands((0.14f, 0.8f, 1.2f, 0.4f), (0.38f, 0.85f, 3.05f, 0.2f), (0.66f, 1.2f, 1.7f, 0.2f), (0.92f, 1.15f, 2.9f, 0.2f), (1.2f, 1.15f, 2.85f, 0.2f)).Via(Cape, (0.4f, 46, 0, 16), (0.7f, 30, 0, 16), (1, 6, 0, 4));

    /// <summary>Head back and down with it; the bottle flies off.</summary>
    private static Gesture Drink => new Gesture("drink", 2.4f)
        .Via(Hips, (0.3f, 0, -0.03f, 0), (0.7f, 0, 0, 0.08f), (1.5f, 0, 0, 0.08f)).Via(Chest, (0.3f, 8, 0, 0), (0.7f, -16, 0, 0), (1.5f, -18, 0, 0), (1.75f, 10, 0, 0)).Via(Head, (0.3f, 6, 0, 0), (0.75f, -30, 0, 0), (0.95f, -26, 0, 0), (1.15f, -31, 0, 0), (1.35f, -26, 0, 0), (1.5f, -30, 0, 0), (1.8f, 14, 0, 0), (2, 6, 14, 0))
        .Via(HandR, (0.3f, 0.4f, 1.7f, 0.85f), (0.7f, 0.3f, 2.35f, 1.15f), (1.5f, 0.3f, 2.45f, 1.12f), (1.7f, 1.25f, 1.9f, -0.2f), (2, 0.9f, 1.3f, 0.3f)).Via(HandL, (0.6f, -0.74f, 1.12f, -0.05f), (1.6f, -0.74f, 1.12f, -0.05f))
        .Via(BladeR, (0.3f, 0, 1, 0.2f), (0.7f, -0.2f, 0.3f, -1), (1.5f, -0.2f, 0.1f, -1)).Event(1.62f, "EatFinish");
}
