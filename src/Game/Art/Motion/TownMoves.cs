/*
 * Builds the animator controller for knights in the town. Make puts the clips from standing to
 * dashing into one state, MoveAction, ruled by Move_speed, and gives the other drafts states named
 * after their clips. Waiting and working go on until the knight walks, while gestures, cleaning
 * and waking also lead back to MoveAction when they have played out. Mounting leads on to riding
 * instead. The poses below are the ground for the waiting and riding clips.
 */
using Drumroad.Game.Art.Knights;
using static Drumroad.Game.Art.Motion.Part;
using static Drumroad.Game.Art.Motion.Stance;

namespace Drumroad.Game.Art.Motion;

/// <summary>All that knights do in the town. Everybody moves alike here: at home nobody holds a weapon.</summary>
internal static partial class TownMoves
{
    /// <summary>Units a second at which a knight runs when "Move_speed" is 1.</summary>
    public const float RunSpeed = 15;

    /// <summary>
    /// Hands slightly lower and closer to the body than in AtRest; Breathe adds its small shifts to
    /// this.
    /// </summary>
    private static readonly Stance relaxed = new((HandR, 0.95f, 1.08f, 0.14f), (HandL, -0.95f, 1.08f, 0.14f));

    /// <summary>
    /// Speed is tied to RunSpeed so that the steps fit the ground covered when Move_speed is 1.
    /// </summary>
    private static readonly Gait run = new()
    {
        Speed = RunSpeed, CapeLift = 26,
        Arms = new((HandR, 0.92f, 1.32f, 0.2f), (HandL, -0.92f, 1.32f, 0.2f)),
    };

    /// <summary>Short legs make many steps: a stroll is a cheerful trot.</summary>
    private static readonly Gait stroll = new()
    {
        Speed = 5, Stride = 0.36f, Crouch = 0.12f, Bounce = 0.12f, Kick = 0.2f, Knee = 0.2f,
        Lean = 5, HipTwist = 9, HipRoll = 6, ShoulderTwist = 12, CapeLift = 9,
        SwingR = 0.5f, SwingL = 0.5f,
        Arms = new((HandR, 0.94f, 1.16f, 0.14f), (HandL, -0.94f, 1.16f, 0.14f)),
    };

    /// <summary>
    /// The first number of a pace is its Move_speed, and the gait's Speed should suit it: the trot
    /// at 0.4 covers 0.4 * 15 = 6 units a second, hence its Speed of 6. A change to RunSpeed
    /// therefore asks for a new look at the trot.
    /// </summary>
    public static AnimatorController Make()
    {
        (float Speed, Clip Clip)[] paces =
        [
            (0, Breathe("idle").Make()),
            (0.1f, stroll.Make("stroll")),
            (0.4f, (stroll with { Speed = 6 }).Make("trot")),
            (1, run.Make("run")),
            (3, run.AtFullTilt().Make("dash")),
        ];
        // The breathing is made a second time as idle1, since idle is only one pace within
        // MoveAction and has no state of its own.
        KnightDraft[] lasting = [Breathe("idle1"), Lounge, StandProud, Bob, .. Works];
        // These get the unconditional way back, over, besides walks. A draft meant to go on
        // belongs in lasting, or it would be sent back to MoveAction.
        KnightDraft[] passing = [.. Gestures.All, Sweep, Wake];
        // Whoever sets off stops what it did.
        Transition walks = new("MoveAction", 0.16f, When.Over("Move_speed", 0.05f)), over = new("MoveAction", 0.2f) { After = 1 };

        // Neither ride state gets walks, so a rising Move_speed does not break off the mounting or
        // the ride. The name "ride" must stay the same in both places, as ride_jump finds its
        // successor by it.
        AnimatorState[] states =
        [
            new("MoveAction", "Move_speed", paces),
            .. lasting.Select(draft => State(draft.Make(), 0.15f, walks)),
            .. passing.Select(draft => State(draft.Make(), 0.12f, walks, over)),
            new("ride_jump", MountUp.Make()) { Next = [new("ride", 0.12f) { After = 0.95f }] },
            new("ride", Ride.Make()) { Next = [] },
        ];
        return new(new AnimatorLayer(states)) { BodyBones = [KnightRig.Spine, KnightRig.Chest], HeadBones = [KnightRig.Head] };

        // The state takes its name from the clip, so two drafts listed in Make must not share one.
        static AnimatorState State(Clip clip, float entry, params Transition[] next) => new(clip.Name, clip) { Entry = entry, Next = next };
    }

    /// <summary>Stands and breathes. This and the next three are how a team waits for its battle.</summary>
    private static KnightDraft Breathe(string name) => new KnightDraft(name, 2.6f, relaxed, loops: true)
        .By(Hips, (0, 0, 0, 0), (1.3f, 0.02f, -0.045f, 0))
        .By(Chest, (0.1f, 1, 0, 0), (1.4f, 4, 2, 1))
        .By(Head, (0.2f, -1, 0, 0), (1.5f, 2, 0, 2))
        .By(HandR, (0.2f, 0, 0.02f, 0), (1.5f, 0.03f, -0.04f, 0.02f))
        .By(HandL, (0.3f, 0, 0.02f, 0), (1.6f, -0.03f, -0.04f, 0.02f))
        .By(Cape, (0.3f, 0, 0, 0), (1.6f, 4, 2, 4));

    /// <summary>
    /// The hips shift 0.1 to the right, over the standing leg, while the left foot is set out and
    /// turned away. Chest and Head are angles from the world's upright, so the hips' roll of 9 is
    /// not added to them.
    /// </summary>
    private static Stance HandOnHip => new(
        (Hips, 0.1f, -0.03f, 0), (HipsTurn, 0, -4, 9), (Chest, 0, -8, -7), (Head, 0, 4, -6),
        (FootL, -0.46f, 0.18f, 0.12f), (SoleL, 0, -26, 0),
        (HandR, 0.74f, 1.12f, -0.05f), (ElbowR, 1, 0.1f, -0.3f), (HandL, -0.98f, 1.05f, 0.1f));

    /// <summary>A hand on the hip, the weight on one leg.</summary>
    private static KnightDraft Lounge => new KnightDraft("idle2", 2.4f, HandOnHip, loops: true)
        .By(Hips, (0, 0, 0, 0), (1.2f, 0.01f, -0.03f, 0))
        .By(Chest, (0.1f, 0, 0, 0), (1.3f, 3, 2, 0))
        .By(Head, (0.2f, 0, 0, 0), (1.4f, 2, -6, 3))
        .By(Cape, (0.3f, 0, 0, 0), (1.5f, 5, 3, 4));

    /// <summary>
    /// The elbows point out to the sides instead of back, as the fists on the hips need. The head's
    /// -6 counts from the world's upright, so it lifts the chin without the chest's -7 being added.
    /// </summary>
    private static Stance FistsOnHips => new(
        (Chest, -7, 0, 0), (Head, -6, 0, 0),
        (FootR, 0.44f, 0.18f, 0), (FootL, -0.44f, 0.18f, 0), (SoleR, 0, 22, 0), (SoleL, 0, -22, 0),
        (HandR, 0.74f, 1.14f, 0.02f), (HandL, -0.74f, 1.14f, 0.02f), (ElbowR, 1, 0.1f, -0.3f), (ElbowL, -1, 0.1f, -0.3f));

    /// <summary>Both fists on the hips, chin up.</summary>
    private static KnightDraft StandProud => new KnightDraft("idle3", 2.4f, FistsOnHips, loops: true)
        .By(Hips, (0, 0, 0, 0), (1.2f, 0, -0.03f, 0))
        .By(Chest, (0.1f, 0, 0, 0), (1.3f, 4, 0, 0))
        .By(Head, (0.2f, 0, 0, 0), (1.4f, 2, 0, 0))
        .By(Cape, (0.2f, 4, 0, 4), (1.4f, 12, 4, 10));

    /// <summary>
    /// The hips start 0.12 low and Bob raises them by 0.08, so even at the top they stay 0.04 below
    /// standing and the crouch is kept.
    /// </summary>
    private static Stance OnGuard => new(
        (Chest, 12, 20, 0), (Hips, 0, -0.12f, 0),
        (FootL, -0.36f, 0.18f, 0.28f), (FootR, 0.4f, 0.18f, -0.22f), (SoleR, 24, 32, 0),
        (HandR, 0.5f, 1.7f, 0.72f), (HandL, -0.4f, 1.85f, 0.92f));

    /// <summary>Ready for whatever comes.</summary>
    private static KnightDraft Bob => new KnightDraft("idle_attack", 0.8f, OnGuard, loops: true)
        .By(Hips, (0, 0, 0, 0), (0.4f, 0, 0.08f, 0))
        .By(Chest, (0.05f, 0, 0, 0), (0.45f, -4, 2, 0))
        .By(HandR, (0.08f, 0, 0, 0), (0.48f, 0, 0.06f, 0))
        .By(HandL, (0.08f, 0, 0, 0), (0.48f, 0, 0.07f, 0))
        .By(Cape, (0.1f, 8, 0, 6), (0.5f, 2, 0, 2));

    /// <summary>Up into the saddle with a whole turn.</summary>
    private static KnightDraft MountUp => new KnightDraft("ride_jump", 0.6f, AtRest)
        .To(Lift, (0, 0, 0, 0), (0.26f, 0, 1.3f, 0, Ease.Out), (0.52f, 0, 0, 0, Ease.In))
        .To(Tumble, (0.05f, 0, 0, 0), (0.45f, 0, 360, 0))
        .To(Chest, (0, 20, 0, 0), (0.25f, 0, 0, 0), (0.54f, 20, 0, 0), (0.6f, 10, 0, 0))
        .To(FootR, (0, AtRest[FootR]), (0.25f, 0.45f, 0.55f, 0.2f), (0.52f, 0.56f, 0.32f, 0.24f))
        .To(FootL, (0, AtRest[FootL]), (0.25f, -0.45f, 0.55f, 0.2f), (0.52f, -0.56f, 0.32f, 0.24f))
        .To(HandR, (0, AtRest[HandR]), (0.25f, 1.25f, 1.9f, 0.1f), (0.6f, 0.42f, 1.3f, 0.76f))
        .To(HandL, (0, AtRest[HandL]), (0.25f, -1.25f, 1.9f, 0.1f), (0.6f, -0.42f, 1.3f, 0.76f));

    /// <summary>
    /// The hands are where MountUp leaves them at 0.6 s, so that jump and ride join; move them in
    /// both.
    /// </summary>
    private static Stance Astride => new(
        (Hips, 0, -0.2f, -0.04f), (HipsTurn, 6, 0, 0), (Chest, 12, 0, 0),
        (FootR, 0.76f, 0.3f, 0.3f), (FootL, -0.76f, 0.3f, 0.3f), (SoleR, -10, 20, 0), (SoleL, -10, -20, 0),
        (HandR, 0.42f, 1.3f, 0.76f), (HandL, -0.42f, 1.3f, 0.76f));

    /// <summary>Sits astride and rocks with the mount.</summary>
    private static KnightDraft Ride => new KnightDraft("ride", 0.9f, Astride, loops: true)
        .By(Hips, (0, 0, 0, 0), (0.45f, 0, 0.06f, 0))
        .By(Chest, (0.08f, 0, 0, 0), (0.53f, -5, 0, 0))
        .By(Head, (0.12f, 0, 0, 0), (0.57f, 5, 0, 0));
}
