using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion;

internal static partial class Gestures
{
    /// <summary>Arms folded, a look from the corner of the eye.</summary>
    private static Gesture Glance => new Gesture("emo_look2", 2.2f)
        .Hold(Hips, 0.35f, 1.8f, new(-0.08f, -0.02f, 0))
        .Hold(HipsTurn, 0.35f, 1.8f, new(0, -10, -8))
        .Hold(Chest, 0.35f, 1.8f, new(-6, -24, 4))
        .Via(Head, (0.5f, -8, 14, 8), (1.1f, -8, 16, 10), (1.25f, -2, 12, 8), (1.4f, -8, 14, 10), (1.8f, -6, 12, 8))
        .Hold(HandR, 0.35f, 1.8f, new(-0.3f, 1.55f, 0.78f))
        .Hold(HandL, 0.38f, 1.8f, new(0.3f, 1.68f, 0.7f))
        .Via(SoleR, (0.7f, -16, 20, 0), (0.85f, 0, 20, 0), (1, -16, 20, 0), (1.15f, 0, 20, 0), (1.3f, -16, 20, 0), (1.45f, 0, 20, 0));

    /// <summary>Up on the toes, arms to the sky, a lean to each side.</summary>
    private static Gesture Stretch => new Gesture("emo_stretch", 2.5f)
        .Via(Hips, (0.4f, 0, -0.06f, 0), (1, 0, 0.05f, 0.1f), (1.7f, 0, 0.05f, 0.1f))
        .Via(Chest, (0.4f, 14, 0, 0), (1, -20, 0, 6), (1.35f, -20, 0, -8), (1.7f, -18, 0, 4))
        .Via(Head, (0.4f, 10, 0, 0), (1, -18, 0, 4), (1.7f, -18, 0, -4))
        .Hands((0.4f, 0.5f, 1.6f, 0.7f), (0.9f, 0.9f, 2.9f, 0.1f), (1.2f, 0.8f, 3.05f, -0.2f), (1.7f, 0.8f, 3.05f, -0.2f), (2.1f, 1.3f, 1.7f, -0.1f))
        .Hold(SoleR, 0.9f, 1.7f, new(26, 12, 0))
        .Hold(SoleL, 0.9f, 1.7f, new(26, -12, 0))
        .Via(Cape, (1, 14, 0, 5));

    /// <summary>A hand over the eyes, far to the right and far to the left.</summary>
    private static Gesture LookOut => new Gesture("emo_look", 2)
        .Via(Hips, (0.3f, 0.05f, -0.05f, 0.08f), (1.6f, -0.05f, -0.05f, 0.08f))
        .Via(Chest, (0.3f, 8, 26, 0), (0.8f, 8, 30, 0), (1.2f, 8, -28, 0), (1.6f, 8, -30, 0))
        .Via(Head, (0.3f, 0, 14, 0), (0.8f, -3, 16, 4), (1.2f, 0, -14, 0), (1.6f, -3, -16, -4))
        .Hold(HandR, 0.3f, 1.6f, new(0.62f, 2.85f, 0.92f))
        .Hold(ElbowR, 0.3f, 1.6f, new(1, 0.2f, 0));

    /// <summary>On the balls of the feet, fists up.</summary>
    private static Gesture Steady => new Gesture("emo_steady", 1.7f)
        .Via(Hips,
            (0.2f, 0, -0.16f, 0), (0.36f, 0.04f, -0.06f, 0), (0.52f, 0, -0.16f, 0), (0.68f, -0.04f, -0.06f, 0),
            (0.84f, 0, -0.16f, 0), (1, 0.04f, -0.06f, 0), (1.2f, 0, -0.14f, 0))
        .Hold(Chest, 0.2f, 1.3f, new(14, 22, 0))
        .Hold(Head, 0.25f, 1.3f, new(4, 0, 0))
        .Via(HandR, (0.2f, 0.5f, 1.85f, 0.7f), (0.8f, 0.5f, 1.8f, 0.75f), (0.95f, 0.15f, 2, 1.15f), (1.1f, 0.5f, 1.85f, 0.7f), (1.3f, 0.5f, 1.85f, 0.7f))
        .Hold(HandL, 0.2f, 1.3f, new(-0.35f, 1.95f, 0.95f))
        .Hold(FootL, 0.2f, 1.3f, new(-0.36f, 0.18f, 0.28f))
        .Hold(FootR, 0.2f, 1.3f, new(0.38f, 0.18f, -0.2f))
        .Hold(SoleR, 0.2f, 1.3f, new(20, 30, 0));

    /// <summary>A shrug with open hands, the head on one side.</summary>
    private static Gesture What => new Gesture("emo_what", 1.6f)
        .Via(Hips, (0.25f, 0, -0.05f, 0), (1.2f, 0, -0.04f, 0))
        .Hold(Chest, 0.25f, 1.2f, new(-6, 0, 4))
        .Via(Head, (0.25f, -2, 0, 18), (0.75f, -2, 8, 14), (1.2f, -2, 0, 18))
        .Hands((0.25f, 1.3f, 1.75f, 0.45f), (0.4f, 1.35f, 1.9f, 0.45f), (1.2f, 1.3f, 1.85f, 0.45f))
        .Hold(ElbowR, 0.25f, 1.2f, new(0.4f, -1, -0.4f))
        .Hold(ElbowL, 0.25f, 1.2f, new(-0.4f, -1, -0.4f));

    /// <summary>A hand under the chin, the eyes wandering up.</summary>
    private static Gesture Think => new Gesture("emo_think", 2.4f)
        .Hold(Hips, 0.35f, 2, new(-0.06f, -0.02f, 0))
        .Hold(Chest, 0.35f, 2, new(8, -8, 4))
        .Via(Head, (0.4f, 6, -6, 14), (1, -8, 12, 10), (1.5f, -10, 14, 10), (2, 6, -6, 12))
        .Hold(HandR, 0.35f, 2, new(0.2f, 2, 1))
        .Hold(HandL, 0.35f, 2, new(0.25f, 1.45f, 0.7f));

    /// <summary>Head back and down with it; the bottle flies off.</summary>
    private static Gesture Drink => new Gesture("drink", 2.4f)
        .Via(Hips, (0.3f, 0, -0.03f, 0), (0.7f, 0, 0, 0.08f), (1.5f, 0, 0, 0.08f))
        .Via(Chest, (0.3f, 8, 0, 0), (0.7f, -16, 0, 0), (1.5f, -18, 0, 0), (1.75f, 10, 0, 0))
        .Via(Head,
            (0.3f, 6, 0, 0), (0.75f, -30, 0, 0), (0.95f, -26, 0, 0), (1.15f, -31, 0, 0), (1.35f, -26, 0, 0), (1.5f, -30, 0, 0),
            (1.8f, 14, 0, 0), (2, 6, 14, 0))
        .Via(HandR, (0.3f, 0.4f, 1.7f, 0.85f), (0.7f, 0.3f, 2.35f, 1.15f), (1.5f, 0.3f, 2.45f, 1.12f), (1.7f, 1.25f, 1.9f, -0.2f), (2, 0.9f, 1.3f, 0.3f))
        .Hold(HandL, 0.6f, 1.6f, leftOnHip)
        .Via(BladeR, (0.3f, 0, 1, 0.2f), (0.7f, -0.2f, 0.3f, -1), (1.5f, -0.2f, 0.1f, -1))
        .Event(1.62f, "EatFinish");
}
