/*
 * Draws the looping clips of a knight's chores and rest, and two that play once: getting up from
 * bed and cleaning. Each draft starts from a Stance and adds keys for its parts: By keys are
 * shifts from the stance, while To keys give the value itself. Events are placed by hand at the
 * times of the strokes they belong to, so a stroke and its event have to be moved together. Make
 * picks up the looping drafts through Works and names Sweep and Wake itself.
 */
using static Drumroad.Game.Art.Motion.Part;
using static Drumroad.Game.Art.Motion.Stance;

namespace Drumroad.Game.Art.Motion;

/// <summary>A day's work. What is struck, stirred or written on lies ahead of the knight.</summary>
internal static partial class TownMoves
{
    /// <summary>
    /// Make gives each of these a state that lasts until the knight walks; Sweep and Wake stay out
    /// because they end by themselves. Wake reads Tumble, Lift and both hands from Asleep, but its
    /// first Chest and Head keys repeat Asleep's numbers by hand. Change those in both places, or
    /// waking no longer starts from the sleeping pose.
    /// </summary>
    private static KnightDraft[] Works => [Mining, Logging, Fishing, Farming, Potion, Craft, Bake, Desk, Sofa, Sleeping, Itembox];

    /// <summary>
    /// A Grasp other than zero puts the left hand on the tool as well, which is why Chop has no
    /// keys for HandL: it follows HandR and BladeR.
    /// </summary>
    private static Stance WithLongTool => new(
        (FootL, -0.36f, 0.18f, 0.26f), (FootR, 0.4f, 0.18f, -0.18f), (SoleR, 0, 30, 0),
        (Grasp, 0.42f, 0, 0));

    /// <summary>Over the shoulder, a moment's rest up there, and down with the whole back.</summary>
    private static KnightDraft Chop(string name, string stroke, float low) => new KnightDraft(name, 1.25f, WithLongTool, loops: true)
        .To(Hips, (0, 0, -0.02f, -0.08f), (0.5f, 0, 0.03f, -0.1f), (0.68f, 0, -0.22f, 0.1f, Ease.In), (0.85f, 0, -0.18f, 0.08f))
        .To(Chest, (0, 6, 10, 0), (0.45f, -20, 26, -6), (0.55f, -21, 26, -6), (0.68f, 34, -10, 4, Ease.In), (0.78f, 26, -6, 2), (0.95f, 24, -4, 0))
        .To(Head, (0, 4, 0, 0), (0.5f, -6, -8, 0), (0.7f, 14, 0, 0), (0.95f, 10, 0, 0))
        .To(HandR,
            (0, 0.45f, 1.7f, 0.75f), (0.42f, 0.62f, 2.75f, 0.1f), (0.54f, 0.62f, 2.8f, 0),
            (0.68f, 0.2f, low, 0.92f, Ease.In), (0.85f, 0.22f, low + 0.04f, 0.9f))
        .To(BladeR,
            (0, -0.1f, 1, 0.5f), (0.42f, -0.2f, 0.7f, -0.8f), (0.54f, -0.2f, 0.5f, -1),
            (0.62f, -0.1f, 1, 0.4f), (0.68f, 0, 0.05f, 1, Ease.In), (0.85f, 0, 0.1f, 1))
        .To(Cape, (0, 6, 0, 5), (0.5f, 16, 0, 8), (0.74f, -4, 0, 0), (0.95f, 12, 0, 8))
        .Event(0.68f, stroke);

    /// <summary>
    /// The low value is the right wrist's height at the blow: it drops from 2.8 at 0.54 s to 1.75
    /// at 0.68 s, then springs back to 1.79 by 0.85 s. The event sits on the same 0.68 s.
    /// </summary>
    private static KnightDraft Mining => Chop("work_mining", "Work_mining", low: 1.75f);
    /// <summary>
    /// The same swing, landing 0.15 lower than in Mining and with an event name of its own.
    /// </summary>
    private static KnightDraft Logging => Chop("work_logging", "Work_logging", low: 1.6f);

    /// <summary>
    /// Fishing's To keys for BladeR repeat this 0, 0.35, 1 at both ends, because To does not add to
    /// the stance. The hands use By: at the pull, 3.55 s, the right wrist is 1.45 + 0.85 = 2.3 high
    /// and 0.8 - 0.35 = 0.45 ahead. The event comes at 3.5 s, just before the top of that pull.
    /// </summary>
    private static Stance WithRod => new(
        (Chest, 6, 0, 0),
        (FootL, -0.38f, 0.18f, 0.2f),
        (HandR, 0.45f, 1.45f, 0.8f), (HandL, -0.1f, 1.35f, 0.72f), (BladeR, 0, 0.35f, 1));

    /// <summary>Waits, nods, waits, and has one. It was only a small one.</summary>
    private static KnightDraft Fishing => new KnightDraft("work_fishing", 5, WithRod, loops: true)
        .By(Hips,
            (0, 0, 0, 0), (1.2f, 0, -0.04f, 0), (2.4f, 0, 0, 0),
            (3.3f, 0, -0.16f, 0.05f), (3.55f, 0, 0, -0.16f), (4.2f, 0, -0.06f, -0.08f), (4.7f, 0, 0, 0))
        .By(Chest, (0, 0, 0, 0), (1.2f, 4, 2, 0), (2.4f, 0, 0, 0), (3.3f, 14, 0, 0), (3.55f, -26, 0, 0), (4.1f, -16, 0, 0), (4.7f, 0, 0, 0))
        .By(Head, (0, 0, 0, 0), (1.4f, 10, 0, 4), (2.3f, 24, 0, 6), (2.6f, -4, 0, 0), (3.5f, -8, 0, 0), (4.2f, -12, 0, 0))
        .By(HandR, (0, 0, 0, 0), (1.2f, 0, -0.05f, 0), (3.3f, 0, -0.2f, 0.1f), (3.55f, 0.1f, 0.85f, -0.35f), (4.1f, 0.1f, 0.7f, -0.3f), (4.7f, 0, 0, 0))
        .By(HandL, (0, 0, 0, 0), (3.3f, 0, -0.2f, 0.1f), (3.55f, 0.1f, 0.7f, -0.2f), (4.1f, 0.1f, 0.6f, -0.2f), (4.7f, 0, 0, 0))
        .To(BladeR, (0, 0, 0.35f, 1), (3.3f, 0, 0.1f, 1), (3.55f, 0, 1, 0.25f), (4.1f, 0, 1, 0.4f), (4.7f, 0, 0.35f, 1))
        .Event(3.5f, "Work_fishing");

    /// <summary>
    /// Farming has no keys for the left hand, so it stays on the hip with the elbow out. The right
    /// one swings from x 0.42 - 0.25 = 0.17 to 0.67. Chest and head keys come 0.1 and 0.2 s after
    /// those of the hips, so the body trails the swing. The events lie half the 2.4 s loop apart,
    /// one for each way.
    /// </summary>
    private static Stance WithCan => new(
        (Chest, 14, -8, 0),
        (HandR, 0.42f, 1.55f, 0.82f), (HandL, -0.74f, 1.12f, -0.05f), (ElbowL, -1, 0.1f, -0.3f), (BladeR, 0, 0.1f, 1));

    /// <summary>Swings the can from side to side, the other hand on the hip.</summary>
    private static KnightDraft Farming => new KnightDraft("work_farming", 2.4f, WithCan, loops: true)
        .By(Hips, (0, -0.08f, -0.04f, 0), (1.2f, 0.08f, -0.04f, 0))
        .By(Chest, (0.1f, 0, -14, 0), (1.3f, 0, 14, 0))
        .By(Head, (0.2f, 14, -4, 6), (1.4f, 14, 4, -6))
        .By(HandR, (0, -0.25f, 0, 0), (1.2f, 0.25f, 0.04f, 0))
        .To(BladeR, (0, -0.2f, -0.25f, 1), (0.6f, 0, -0.42f, 1), (1.2f, 0.2f, -0.25f, 1), (1.8f, 0, -0.42f, 1))
        .Event(0.3f, "Work_farming")
        .Event(1.5f, "Work_farming");

    /// <summary>
    /// Potion's hand and spoon follow Stir, which goes round once in 1.2 s. The 3.6 s clip holds
    /// exactly three rounds, so its end meets its start; a length that is not a multiple of 1.2
    /// would make the loop jerk. Adding 0.6 radians turns the spoon about 34 degrees ahead of the
    /// hand.
    /// </summary>
    private static Stance AtPot => new(
        (Chest, 14, 0, 0),
        (FootL, -0.4f, 0.18f, 0.12f), (FootR, 0.4f, 0.18f, -0.05f),
        (Grasp, -0.35f, 0, 0));

    /// <summary>Round and round, and now and then a sniff.</summary>
    private static KnightDraft Potion => new KnightDraft("work_potion", 3.6f, AtPot, loops: true)
        .To(HandR, t => new(0.1f + 0.2f * MathF.Sin(Stir(t)), 2.05f, 0.9f + 0.1f * MathF.Cos(Stir(t))))
        .To(BladeR, t => new(0.3f * MathF.Sin(Stir(t) + 0.6f), -0.62f, 1 + 0.2f * MathF.Cos(Stir(t) + 0.6f)))
        .By(Hips, t => new(0.05f * MathF.Sin(Stir(t)), -0.05f + 0.03f * MathF.Cos(Stir(t)), 0))
        .By(Chest, t => new(4 * MathF.Cos(Stir(t)), 10 * MathF.Sin(Stir(t)), 0))
        .By(Head, (0, 8, 0, 0), (1.6f, 8, 0, 6), (2.4f, 22, 0, 0), (2.8f, -14, 0, 8), (3.2f, 6, 0, 0))
        .Event(0.4f, "Work_potion")
        .Event(2, "Work_potion");

    /// <summary>The angle of the spoon in the pot.</summary>
    private static float Stir(float time) => time * MathF.Tau / 1.2f;

    /// <summary>
    /// The left wrist stays at the stone, as Craft has no keys for it. The taps are 0.4 s apart,
    /// raised at 0.3, 0.7 and 1.1 s and landing 0.12 s later. Hips, chest, hand and blade share
    /// these times, so shift a tap in all four and in its event.
    /// </summary>
    private static Stance AtStone => new(
        (FootL, -0.36f, 0.18f, 0.2f),
        (HandL, -0.35f, 1.6f, 0.85f));

    /// <summary>Three taps, and an ear to the stone.</summary>
    private static KnightDraft Craft => new KnightDraft("work_craft", 2.2f, AtStone, loops: true)
        .To(Hips,
            (0, 0, -0.06f, 0), (0.3f, 0, 0, 0), (0.42f, 0, -0.1f, 0.04f),
            (0.7f, 0, 0, 0), (0.82f, 0, -0.1f, 0.04f),
            (1.1f, 0, 0, 0), (1.22f, 0, -0.1f, 0.04f),
            (1.7f, 0, -0.16f, 0.08f))
        .To(Chest,
            (0, 12, 0, 0), (0.3f, -4, 16, 0), (0.42f, 20, -6, 0, Ease.In),
            (0.7f, -4, 16, 0), (0.82f, 20, -6, 0, Ease.In),
            (1.1f, -4, 16, 0), (1.22f, 20, -6, 0, Ease.In),
            (1.7f, 28, -16, 10))
        .To(Head, (0, 10, 0, 0), (1.2f, 10, 0, 0), (1.7f, 6, -24, 18))
        .To(HandR,
            (0, 0.5f, 1.8f, 0.85f), (0.3f, 0.75f, 2.5f, 0.45f), (0.42f, 0.3f, 1.72f, 1, Ease.In),
            (0.7f, 0.75f, 2.5f, 0.45f), (0.82f, 0.3f, 1.72f, 1, Ease.In),
            (1.1f, 0.75f, 2.6f, 0.4f), (1.22f, 0.3f, 1.72f, 1, Ease.In),
            (1.7f, 0.75f, 1.5f, 0.6f))
        .To(BladeR,
            (0, 0, 0.6f, 1), (0.3f, 0, 1, -0.3f), (0.42f, 0, 0.05f, 1, Ease.In),
            (0.7f, 0, 1, -0.3f), (0.82f, 0, 0.05f, 1, Ease.In),
            (1.1f, 0, 1, -0.4f), (1.22f, 0, 0.05f, 1, Ease.In),
            (1.7f, 0, 0.7f, 0.7f))
        .Event(0.42f, "Work_craft")
        .Event(0.82f, "Work_craft")
        .Event(1.22f, "Work_craft");

    /// <summary>
    /// Points the pin from the right fist straight to the left. There is no Grasp, as Bake moves
    /// both wrists itself: their keys differ only in the sign of x, which keeps the pin square to
    /// the body from 0.62 to 1.05 ahead. Changing one hand alone would take the left one off the
    /// pin.
    /// </summary>
    private static Stance AtDough => new(
        (FootL, -0.34f, 0.18f, 0.12f),
        (BladeR, -1, 0, 0));

    /// <summary>Rolls out the dough, away and back.</summary>
    private static KnightDraft Bake => new KnightDraft("work_bake", 1.5f, AtDough, loops: true)
        .To(Hips, (0, 0, -0.05f, -0.08f), (0.75f, 0, -0.1f, 0.06f))
        .To(Chest, (0.05f, 12, 0, 0), (0.8f, 30, 0, 0))
        .To(Head, (0.1f, 12, 0, 4), (0.85f, 6, 0, -4))
        .To(HandR, (0, 0.72f, 2, 0.62f), (0.75f, 0.72f, 2.1f, 1.05f))
        .To(HandL, (0, -0.72f, 2, 0.62f), (0.75f, -0.72f, 2.1f, 1.05f))
        .Event(0.4f, "Work_bake");

    /// <summary>
    /// Lift moves the finished pose, feet included, so ankles at 0.3 end at 0.3 + 0.34 = 0.64,
    /// where standing ones are at 0.18. HandR is left out because PenHand places it throughout
    /// Desk.
    /// </summary>
    private static Stance OnStool => new(
        (Lift, 0, 0.34f, 0), (Hips, 0, -0.05f, 0), (Chest, 14, 0, 0),
        (FootR, 0.32f, 0.3f, 0.42f), (FootL, -0.32f, 0.3f, 0.42f),
        (HandL, -0.5f, 1.68f, 0.86f));

    /// <summary>On the stool: a line, a thought, a line.</summary>
    private static KnightDraft Desk => new KnightDraft("work_desk", 4.4f, OnStool, loops: true)
        .To(HandR, PenHand)
        .By(Chest, (0, 4, 4, 0), (2.5f, 6, -4, 0), (3.1f, -6, 0, 0), (4, -4, 0, 0))
        .To(Head, (0, 20, 6, 0), (2.5f, 20, -8, 0), (3.1f, -6, 10, 10), (3.9f, -8, 14, 10));

    /// <summary>Scribbles along the line, then rises to the chin and sinks back to the page.</summary>
    private static Vector3 PenHand(float t)
    {
        // The middle of the scribble drifts to the figure's left, from x 0.42 to 0.42 - 0.12 * 2.6
        // = 0.108. The sines run at different rates, so the strokes are not one shape repeated.
        if (t < 2.6f) return new(0.42f - 0.12f * t + 0.05f * MathF.Sin(t * 24), 1.72f + 0.025f * MathF.Sin(t * 31), 0.92f);
        // The rise is complete at 3.1 s, where (t - 2.6) * 2 reaches 1, and Min holds it there.
        // Sinking falls from 1 at 4 s to 0 at 4.4 s, the length given in Desk. In a longer clip it
        // would turn negative and push the hand below the page, so change both together.
        float rising = Ease.InOut(MathF.Min(1, (t - 2.6f) * 2)), sinking = t > 4 ? (4.4f - t) * 2.5f : 1;
        return new(0.3f, 1.72f + 0.42f * rising * sinking, 0.95f);
    }

    /// <summary>
    /// With Lift the ankles end at 0.62 + 0.62 = 1.24 high. Sofa then raises the feet in turn by
    /// 0.12, the right one at 0.5, 1.5 and 2.5 s and the left one at 1, 2 and 3 s, each while the
    /// other is down.
    /// </summary>
    private static Stance OnSofa => new(
        (Lift, 0, 0.62f, -0.3f), (Hips, 0, -0.1f, 0), (HipsTurn, -8, 0, 0), (Chest, -4, 0, 0),
        (FootR, 0.28f, 0.62f, 0.66f), (FootL, -0.28f, 0.62f, 0.66f), (SoleR, -14, 10, 0), (SoleL, -14, -10, 0),
        (HandR, 0.5f, 1.62f, 0.82f), (HandL, -0.5f, 1.62f, 0.82f), (BladeR, 0, 0, 1));

    /// <summary>Feet up with the news.</summary>
    private static KnightDraft Sofa => new KnightDraft("work_sofa", 5, OnSofa, loops: true)
        .By(Chest, (0, 0, 0, 0), (1.6f, 3, 0, 0), (3, 0, 0, 0))
        .To(Head, (0, 16, -10, 0), (1.8f, 16, 10, 0), (2.3f, 16, -10, 0), (3.6f, 18, 8, 0), (4.1f, -8, 0, 6), (4.6f, 8, 0, 0))
        .By(FootR, (0, 0, 0, 0), (0.5f, 0, 0.12f, 0), (1, 0, 0, 0), (1.5f, 0, 0.12f, 0), (2, 0, 0, 0), (2.5f, 0, 0.12f, 0), (3, 0, 0, 0))
        .By(FootL, (0.5f, 0, 0, 0), (1, 0, 0.12f, 0), (1.5f, 0, 0, 0), (2, 0, 0.12f, 0), (2.5f, 0, 0, 0), (3, 0, 0.12f, 0), (3.5f, 0, 0, 0))
        .By(HandR, (0, 0, 0, 0), (1.6f, 0, 0.03f, 0), (4, 0, 0, 0), (4.3f, 0.06f, -0.2f, 0), (4.7f, 0, 0, 0))
        .By(HandL, (0, 0, 0, 0), (1.6f, 0, 0.03f, 0), (4, 0, 0, 0), (4.3f, -0.06f, -0.2f, 0), (4.7f, 0, 0, 0));

    /// <summary>On its side, head on the pillow, face to the room.</summary>
    private static Stance Asleep { get; } = new(
        (Tumble, 0, 0, -67), (Lift, 0.97f, 0.2f, 0), (Chest, 10, 0, 0), (Head, 8, 0, -8), (HipsTurn, 8, 0, 0), (Cape, -6, 0, 0),
        (FootR, 0.3f, 0.34f, 0.3f), (FootL, -0.3f, 0.4f, 0.16f), (SoleR, 30, 8, 0), (SoleL, 30, -8, 0),
        (HandR, 0.45f, 2, 0.95f), (HandL, -0.35f, 1.6f, 0.78f));

    /// <summary>Breathes slowly, and snores once a breath.</summary>
    private static KnightDraft Sleeping => new KnightDraft("work_sleep", 3.2f, Asleep, loops: true)
        .By(Chest, (0, 0, 0, 0), (1.5f, -5, 0, 0))
        .By(Head, (0.1f, 0, 0, 0), (1.6f, -4, 0, 2))
        .By(Hips, (0, 0, 0, 0), (1.5f, 0.03f, 0, 0))
        .By(HandL, (0.1f, 0, 0, 0), (1.6f, 0, 0.05f, 0.03f))
        .Event(1.5f, "Sleep");

    /// <summary>Up from the pillow, a long stretch, and a hop onto the floor.</summary>
    private static KnightDraft Wake => new KnightDraft("sleep_wake", 1.7f, AtRest)
        .To(Tumble, (0, Asleep[Tumble]), (0.25f, 0, 0, -67), (0.6f, 0, 0, 0))
        .To(Lift, (0, Asleep[Lift]), (0.25f, 0.97f, 0.25f, 0), (0.6f, 0.4f, 1.1f, 0), (0.95f, 0, 1, 0), (1.1f, 0, 1.25f, 0.1f), (1.3f, 0, 0, 0, Ease.In))
        .By(Hips, (0.5f, 0, 0, 0), (0.7f, 0, -0.12f, 0), (0.95f, 0, 0.04f, 0), (1.3f, 0, -0.2f, 0), (1.6f, 0, 0, 0))
        .To(Chest, (0, 10, 0, 0), (0.6f, 10, 0, 0), (0.95f, -18, 0, 0), (1.3f, 18, 0, 0), (1.6f, 0, 0, 0))
        .To(Head, (0, 8, 0, -8), (0.6f, 12, 0, 0), (0.95f, -16, 0, 0), (1.3f, 8, 0, 0), (1.6f, 0, 0, 0))
        .To(HandR, (0, Asleep[HandR]), (0.6f, 0.8f, 1.8f, 0.5f), (0.9f, 0.95f, 3, 0.1f), (1.3f, 1.25f, 1.7f, 0.1f), (1.7f, AtRest[HandR]))
        .To(HandL, (0, Asleep[HandL]), (0.6f, -0.8f, 1.8f, 0.5f), (0.9f, -0.95f, 3, 0.1f), (1.3f, -1.25f, 1.7f, 0.1f), (1.7f, AtRest[HandL]));

    /// <summary>
    /// Itembox throws twice, half its 1.6 s loop apart: the right hand at 0.55 s as the chest turns
    /// right, the left one at 1.35 s as it turns left. A change to one throw needs its match 0.8 s
    /// away, with x and yaw reversed.
    /// </summary>
    private static Stance OverChest => new(
        (Chest, 34, 0, 0),
        (FootL, -0.36f, 0.18f, 0.16f));

    /// <summary>Head first into the chest; what is not wanted flies out.</summary>
    private static KnightDraft Itembox => new KnightDraft("work_itembox", 1.6f, OverChest, loops: true)
        .To(Hips, (0, 0, -0.04f, -0.1f), (0.4f, 0.05f, -0.1f, -0.08f), (0.8f, 0, -0.04f, -0.1f), (1.2f, -0.05f, -0.1f, -0.08f))
        .To(Chest, (0, 40, 0, 0), (0.35f, 40, 22, 0), (0.6f, 26, 34, 0), (0.8f, 40, 0, 0), (1.15f, 40, -22, 0), (1.4f, 26, -34, 0))
        .To(Head, (0, 16, 0, 0), (0.6f, 4, 14, 0), (0.8f, 16, 0, 0), (1.4f, 4, -14, 0))
        .To(HandR, (0, 0.4f, 1.5f, 0.95f), (0.3f, 0.3f, 1.35f, 1), (0.55f, 1.2f, 2.5f, -0.1f), (0.8f, 0.5f, 1.7f, 0.9f), (1.2f, 0.4f, 1.45f, 0.95f))
        .To(HandL, (0, -0.5f, 1.7f, 0.9f), (0.4f, -0.4f, 1.45f, 0.95f), (0.8f, -0.4f, 1.5f, 0.95f), (1.1f, -0.3f, 1.35f, 1), (1.35f, -1.2f, 2.5f, -0.1f))
        .To(Cape, (0, -10, 0, 0), (0.5f, 6, 0, 8), (0.8f, -10, 0, 0), (1.3f, 6, 0, 8));

    /// <summary>Down on one knee, and rubs it off the ground.</summary>
    private static KnightDraft Sweep => new KnightDraft("clean", 1.4f, AtRest)
        .By(Hips, (0, 0, 0, 0), (0.2f, 0, -0.32f, -0.05f), (1.15f, 0, -0.32f, -0.05f), (1.4f, 0, 0, 0))
        .To(Chest,
            (0, 0, 0, 0), (0.2f, 50, 0, 0),
            (0.35f, 50, 16, 0), (0.5f, 50, -16, 0), (0.65f, 50, 16, 0), (0.8f, 50, -16, 0), (0.95f, 50, 16, 0),
            (1.1f, 48, 0, 0), (1.4f, 0, 0, 0))
        .To(Head, (0, 0, 0, 0), (0.25f, 24, 0, 0), (1.1f, 24, 0, 0), (1.4f, 0, 0, 0))
        .To(FootR, (0, AtRest[FootR]), (0.2f, 0.36f, 0.2f, -0.4f), (1.15f, 0.36f, 0.2f, -0.4f), (1.4f, AtRest[FootR]))
        .To(FootL, (0, AtRest[FootL]), (0.2f, -0.34f, 0.18f, 0.3f), (1.15f, -0.34f, 0.18f, 0.3f), (1.4f, AtRest[FootL]))
        .To(SoleR, (0, AtRest[SoleR]), (0.2f, 55, 10, 0), (1.15f, 55, 10, 0), (1.4f, AtRest[SoleR]))
        .To(HandR,
            (0, AtRest[HandR]), (0.2f, 0.4f, 1.45f, 1.1f),
            (0.35f, 0.75f, 1.45f, 1), (0.5f, 0.05f, 1.45f, 1.1f), (0.65f, 0.75f, 1.45f, 1), (0.8f, 0.05f, 1.45f, 1.1f), (0.95f, 0.75f, 1.45f, 1),
            (1.1f, 0.4f, 1.45f, 1.05f), (1.4f, AtRest[HandR]))
        .To(HandL, (0, AtRest[HandL]), (0.2f, -0.55f, 1.2f, 0.5f), (1.1f, -0.55f, 1.2f, 0.5f), (1.4f, AtRest[HandL]));
}
