using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion;

internal static partial class Gestures
{
    /// <summary>Twisting about with both hands before the face.</summary>
    private static Gesture Shame => new Gesture("emo_shame", 2.2f)
        .Via(Hips, (0.4f, 0.06f, -0.06f, 0), (0.9f, -0.06f, -0.06f, 0), (1.4f, 0.06f, -0.06f, 0), (1.8f, -0.03f, -0.04f, 0))
        .Via(Chest, (0.4f, 14, 20, 6), (0.9f, 14, -20, -6), (1.4f, 14, 18, 6), (1.8f, 10, -8, 0))
        .Via(Head, (0.35f, 20, 8, 8), (0.9f, 20, -8, -8), (1.4f, 20, 8, 8), (1.8f, 14, 0, 0))
        .Hands((0.35f, 0.62f, 2.35f, 1.02f), (1.8f, 0.62f, 2.35f, 1.02f))
        .Hold(SoleR, 0.5f, 1.6f, new(24, -20, 0));

    /// <summary>Jumps back, hands up, and trembles.</summary>
    private static Gesture Fright => new Gesture("emo_fright", 1.3f)
        .Via(Lift, (0.06f, 0, 0, 0), (0.2f, 0, 0.7f, -0.25f), (0.36f, 0, 0, -0.35f), (0.9f, 0, 0, -0.35f))
        .Via(Hips,
            (0.08f, 0, -0.16f, 0), (0.4f, 0, -0.18f, -0.06f),
            (0.5f, 0.03f, -0.16f, 0), (0.56f, -0.03f, -0.16f, 0), (0.62f, 0.03f, -0.16f, 0), (0.68f, -0.03f, -0.16f, 0), (0.9f, 0, -0.12f, 0))
        .Via(Chest, (0.2f, -20, 0, 0), (0.9f, -12, 0, 0))
        .Via(Head, (0.2f, -12, 0, 0), (0.9f, -4, 0, 0))
        .Hands((0.18f, 1.2f, 2.35f, 0.35f), (0.4f, 0.95f, 2.1f, 0.72f), (0.9f, 0.95f, 2.1f, 0.72f))
        .Via(FootR, (0.2f, 0.5f, 0.5f, 0.15f), (0.36f, 0.46f, 0.18f, 0), (0.9f, 0.46f, 0.18f, 0))
        .Via(FootL, (0.2f, -0.5f, 0.4f, 0.1f), (0.36f, -0.46f, 0.18f, 0), (0.9f, -0.46f, 0.18f, 0))
        .Via(Cape, (0.25f, 34, 0, 16), (0.5f, 4, 0, 4));

    /// <summary>Hands to the head, which goes down between the knees.</summary>
    private static Gesture Frustration => new Gesture("emo_frustration", 2)
        .Via(Hips, (0.3f, 0, 0.02f, 0), (0.7f, 0, -0.26f, -0.14f), (1.5f, 0, -0.28f, -0.14f))
        .Via(Chest, (0.25f, -16, 0, 0), (0.7f, 38, 0, 0), (0.9f, 38, 12, 0), (1.1f, 38, -12, 0), (1.3f, 38, 10, 0), (1.5f, 36, 0, 0))
        .Via(Head, (0.25f, -14, 0, 0), (0.75f, 30, 0, 0), (0.9f, 30, 16, 0), (1.1f, 30, -16, 0), (1.3f, 30, 14, 0), (1.5f, 28, 0, 0))
        .Hands((0.25f, 1.1f, 2.8f, 0.1f), (0.6f, 1.05f, 2.9f, 0.3f), (1.5f, 1.05f, 2.9f, 0.3f))
        .Hold(FootR, 0.6f, 1.5f, new(0.42f, 0.18f, 0.06f))
        .Hold(FootL, 0.6f, 1.5f, new(-0.42f, 0.18f, 0.06f));

    /// <summary>A breath, and everything droops.</summary>
    private static Gesture Gloom => new Gesture("emo_gloom", 2)
        .Via(Hips, (0.2f, 0, 0.03f, 0), (0.7f, 0, -0.2f, -0.05f), (1.6f, 0, -0.22f, -0.05f))
        .Via(Chest, (0.2f, -8, 0, 0), (0.7f, 30, 0, 0), (1.6f, 32, 0, 4))
        .Via(Head, (0.2f, -6, 0, 0), (0.8f, 34, 0, 0), (1.1f, 34, 6, 4), (1.6f, 36, -4, -2))
        .Hands((0.7f, 0.8f, 0.85f, 0.3f), (1.1f, 0.82f, 0.85f, 0.4f), (1.6f, 0.8f, 0.85f, 0.3f))
        .Hold(Cape, 0.7f, 1.6f, new(-4, 0, 0));

    /// <summary>A shrug, a sigh, and a slow shake of the head.</summary>
    private static Gesture Disappointed => new Gesture("emo_disappointing", 2.3f)
        .Via(Hips, (0.3f, 0, 0.03f, 0), (0.7f, 0, -0.12f, 0), (1.9f, 0, -0.12f, 0))
        .Via(Chest, (0.35f, -10, 0, 0), (0.75f, 20, 0, 0), (1.9f, 18, 0, 0))
        .Via(Head, (0.35f, -12, 0, 0), (0.8f, 20, 0, 0), (1.05f, 20, 18, 0), (1.35f, 20, -18, 0), (1.6f, 20, 12, 0), (1.9f, 16, 0, 0))
        .Hands((0.35f, 1.05f, 1.35f, 0.1f), (0.6f, 1.15f, 1.5f, 0.35f), (0.9f, 0.85f, 0.95f, 0.25f), (1.9f, 0.85f, 0.95f, 0.25f));

    /// <summary>Stamps, fists down, cape up.</summary>
    private static Gesture Angry => new Gesture("emo_angry", 1.9f)
        .Via(Hips, (0.2f, -0.06f, 0, 0), (0.36f, 0, -0.14f, 0), (0.56f, -0.06f, 0, 0), (0.72f, 0, -0.14f, 0), (1.5f, 0, -0.08f, 0))
        .Via(Chest, (0.2f, -10, 0, 6), (0.36f, 22, 0, 0), (0.56f, -6, 0, 6), (0.72f, 24, 0, 0), (1.5f, 20, 0, 0))
        .Via(Head, (0.2f, -8, 0, 0), (0.38f, 12, 0, 0), (0.74f, 14, 0, 0), (0.9f, 10, 8, 0), (1.05f, 10, -8, 0), (1.2f, 10, 8, 0), (1.5f, 8, 0, 0))
        .Via(FootR,
            (0.2f, 0.36f, 0.55f, 0.2f), (0.34f, 0.38f, 0.18f, 0.12f),
            (0.56f, 0.36f, 0.55f, 0.2f), (0.7f, 0.38f, 0.18f, 0.12f), (1.5f, 0.38f, 0.18f, 0.12f))
        .Hands((0.2f, 0.75f, 1.9f, 0.5f), (0.36f, 1.02f, 0.95f, -0.25f), (0.56f, 0.75f, 1.8f, 0.5f), (0.72f, 1.05f, 0.95f, -0.3f), (1.5f, 1.05f, 0.95f, -0.3f))
        .Via(Cape, (0.38f, 34, 0, 14), (0.74f, 36, 0, 14), (1.2f, 8, 0, 5));

    /// <summary>A stubbed toe, hopped off.</summary>
    private static Gesture Pain => new Gesture("emo_pain", 1.7f)
        .Via(Lift,
            (0.3f, 0, 0, 0), (0.45f, 0.15f, 0.26f, 0), (0.6f, 0.2f, 0, 0), (0.75f, 0.1f, 0.26f, 0),
            (0.9f, 0, 0, 0), (1.05f, -0.05f, 0.22f, 0), (1.2f, 0, 0, 0))
        .Hold(Hips, 0.25f, 1.25f, new(-0.16f, -0.12f, 0))
        .Via(Chest, (0.25f, 26, 0, -10), (1.25f, 24, 0, -8))
        .Via(Head, (0.25f, -8, 0, 10), (0.7f, -14, 0, -4), (1.25f, -6, 0, 8))
        .Hold(FootR, 0.25f, 1.25f, new(0.3f, 0.72f, 0.4f))
        .Hold(SoleR, 0.25f, 1.25f, new(-20, 0, 0))
        .Hold(FootL, 0.25f, 1.25f, new(-0.2f, 0.18f, 0))
        .Hold(HandR, 0.25f, 1.25f, new(0.5f, 1.05f, 0.72f))
        .Hold(HandL, 0.25f, 1.25f, new(-0.05f, 1.05f, 0.78f));

    /// <summary>Scratches the back of its head.</summary>
    private static Gesture Oops => new Gesture("emo_Oops", 1.6f)
        .Hold(Hips, 0.25f, 1.2f, new(0.06f, -0.04f, -0.04f))
        .Hold(Chest, 0.25f, 1.2f, new(8, 10, 8))
        .Via(Head, (0.25f, 10, 0, 16), (0.7f, 6, 0, 12), (1.2f, 10, 0, 16))
        .Via(HandR,
            (0.25f, 1.02f, 2.9f, -0.55f), (0.42f, 0.9f, 3.05f, -0.6f), (0.58f, 1.02f, 2.9f, -0.55f),
            (0.74f, 0.9f, 3.05f, -0.6f), (1.2f, 1.02f, 2.9f, -0.55f))
        .Hold(ElbowR, 0.25f, 1.2f, new(1, 0.4f, 0.2f));

    /// <summary>Down on hands and knees.</summary>
    private static Gesture Lose => new Gesture("emo_lose", 2.6f)
        .Via(Hips, (0.25f, 0, 0.02f, 0), (0.65f, 0, -0.42f, -0.34f), (2, 0, -0.42f, -0.34f))
        .Hold(HipsTurn, 0.65f, 2, new(50, 0, 0))
        .Via(Chest, (0.25f, -10, 0, 0), (0.7f, 66, 0, 0), (1.2f, 70, 0, 0), (2, 66, 0, 0))
        .Via(Head, (0.25f, -8, 0, 0), (0.8f, 56, 0, 0), (2, 60, 0, 0))
        .Hands((0.45f, 0.7f, 1.6f, 0.7f), (0.75f, 0.62f, 2.2f, 1.05f), (2, 0.62f, 2.2f, 1.05f))
        .Hold(FootR, 0.6f, 2, new(0.3f, 0.34f, -0.55f))
        .Hold(FootL, 0.65f, 2, new(-0.3f, 0.34f, -0.55f))
        .Hold(SoleR, 0.6f, 2, new(80, 0, 0))
        .Hold(SoleL, 0.65f, 2, new(80, 0, 0))
        .Hold(Cape, 0.7f, 2, new(-8, 0, 0));

    /// <summary>Pants with its hands on its knees, then wipes its brow.</summary>
    private static Gesture Exhausted => new Gesture("emo_hard", 2)
        .Via(Hips, (0.3f, 0, -0.14f, -0.12f), (1.1f, 0, -0.14f, -0.12f), (1.4f, 0, 0, 0))
        .Via(Chest, (0.3f, 36, 0, 0), (0.5f, 30, 0, 0), (0.7f, 37, 0, 0), (0.9f, 30, 0, 0), (1.1f, 36, 0, 0), (1.45f, -4, 0, 0))
        .Via(Head, (0.35f, 6, 0, 0), (1.1f, 2, 0, 0), (1.5f, -8, 0, 8))
        .Hold(HandL, 0.3f, 1.1f, new(-0.45f, 1.15f, 0.62f))
        .Via(HandR, (0.3f, 0.45f, 1.15f, 0.62f), (1.1f, 0.45f, 1.15f, 0.62f), (1.4f, 0.75f, 2.85f, 0.8f), (1.65f, 0.1f, 2.85f, 1.15f));

    /// <summary>Ducks and clutches its head.</summary>
    private static Gesture HitHead => new Gesture("hit_head", 0.7f)
        .Via(Head, (0.07f, 26, 0, 8), (0.2f, -8, 0, -4), (0.35f, 6, 0, 0))
        .Via(Hips, (0.08f, 0, -0.12f, 0), (0.22f, 0, 0.01f, 0))
        .Via(Chest, (0.08f, 12, 0, 0), (0.24f, -4, 0, 0))
        .Hands((0.16f, 1.05f, 2.75f, 0.2f), (0.45f, 1, 2.75f, 0.2f));

    /// <summary>Folds over a blow to the belly.</summary>
    private static Gesture HitBody => new Gesture("hit_body", 0.7f)
        .Via(Hips, (0.08f, 0, -0.08f, -0.14f), (0.26f, 0, 0, 0.03f))
        .Via(Chest, (0.08f, 28, 0, 0), (0.28f, -6, 0, 0))
        .Via(Head, (0.1f, -10, 0, 0), (0.3f, 4, 0, 0))
        .Hands((0.1f, 0.5f, 1.45f, 0.8f), (0.35f, 0.6f, 1.35f, 0.6f));
}
