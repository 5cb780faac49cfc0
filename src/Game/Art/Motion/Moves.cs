/*
 * Builds the animator controller for one knight in battle: Stage stacks a layer for movement and
 * whole-body actions, one for blows and one for switching weapons. A job supplies Ready, Run and
 * Attack and may replace Extra or Block; the drafts here start from Ready, except Cheer, which
 * uses Stance.AtRest, so a changed stance reshapes nearly the whole set. A draft only collects
 * keys and events; its Make solves the bones and returns the Clip. KnightMotions calls Stage
 * through a Lazy, possibly on a worker thread, so the knight list that Blows reads has to be there
 * before a controller is first asked for.
 */
using Drumroad.Game.Art.Knights;
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion;

/// <summary>All that a knight does in battle. Each job draws its own stance, run and blows; the other moves grow out of its stance.</summary>
internal abstract class Moves
{
    /// <summary>Blows a second of a knight whose attack rate is 1. All damage in battle hangs on it.</summary>
    private const float Pace = 3.2f;

    /// <summary>
    /// Serves as a key in two places: KnightMotions makes the controller's path from it, and Blows
    /// finds the knight's attack rate by it. The path lookup ignores case, but Blows compares with
    /// ==, so the spelling has to equal _resName to the letter, or there is no rate to read and
    /// Stage fails.
    /// </summary>
    public abstract string Job { get; }
    /// <summary>Standing with the weapon drawn.</summary>
    protected abstract Stance Ready { get; }
    /// <summary>
    /// One gait is the source of four clips: Body uses it as it is for the run and derives retreat,
    /// walk and dash from it. Look at a change at all four speeds, -0.5, 0.3, 1 and 3, not at the
    /// run alone.
    /// </summary>
    protected abstract Gait Run { get; }
    /// <summary>The blows, one a beat, with the events that let the shots go. They lie over the run.</summary>
    protected abstract KnightDraft Attack(float beat);

    /// <summary>
    /// Draws every clip anew at each call and keeps nothing; the Lazy in KnightMotions is what
    /// spares the work a second time. Blows and weapons follow the body because their IsUpper clips
    /// turn only chest, head and arms and need hips and legs from beneath. The chest's turn in such
    /// a clip is reckoned from a spine leaning 10 degrees, so it adds to the lean of the body
    /// below: a chest drawn at 20 over a spine at 18 comes out at 28.
    /// </summary>
    public AnimatorController Stage() => new(Body(), Blows(), Weapons())
    {
        BodyBones = [KnightRig.Spine, KnightRig.Chest],
        HeadBones = [KnightRig.Head],
    };

    /// <summary>
    /// Pairs each movement clip with the Move_speed it stands for, in rising order, with idle at
    /// exactly 0. The transitions of this layer lead only to MoveAction or ride, so the remaining
    /// states have to be entered from outside by name, and renaming one breaks whoever plays it.
    /// The dead state has no Next and the layer no Always, so nothing here brings a fallen knight
    /// back up.
    /// </summary>
    private AnimatorLayer Body()
    {
        (float Speed, Clip Clip)[] paces =
        [
            (-0.5f, Run.InRetreat().Make("retreat")),
            (0, Stand("idle").Make()),
            (0.3f, Run.AtEase().Make("walk")),
            (1, Run.Make("run")),
            (3, Run.AtFullTilt().Make("dash")),
        ];
        // Carries no condition, only After, because the states that use it play once and then give
        // the body back to movement. It is shared by ex1, rolling, jump_dodge, block and the three
        // gestures, so a change to its numbers touches them all.
        Transition onceOver = new("MoveAction", 0.12f) { After = 1 };
        // Leaves a small band around standing still: at a Move_speed of 0.02 the knight stays in
        // idle_attack, at 0.05 it sets off. Without the margin a speed that trembles around 0
        // would break the stance.
        Transition setsOff = new("MoveAction", 0.2f, When.Over("Move_speed", 0.03f));
        // The same margin for walking backwards. It needs its own transition, since a retreat has
        // a negative speed and would never pass the test of setsOff; the two cannot both hold, so
        // their order in Next does not matter.
        Transition givesWay = new("MoveAction", 0.2f, When.Under("Move_speed", -0.03f));
        // Ties the end of the cast to the game's magicCastOn flag as well as to After, so the
        // knight can stay in the pose for as long as the flag is on. Charge holds its last keys
        // almost still from 1.25 to 2.6 s for that reason: there is no visible jump whenever the
        // flag drops.
        Transition hasCast = new("MoveAction", 0.25f, When.Off("magicCastOn")) { After = 0.6f };
        // The leap ride_jump serves both ways, up and down; the riding flag decides near its end
        // where it leads. This one is for a knight that now sits on a mount.
        Transition landsInSaddle = new("ride", 0.12f, When.On("riding")) { After = 0.9f };
        // The counterpart for a knight that has left the mount. On and Off of the same flag
        // exclude each other, so exactly one of the two landings applies and ride_jump cannot get
        // stuck between them.
        Transition landsOnFoot = new("MoveAction", 0.15f, When.Off("riding")) { After = 0.9f };
        // Has no After, unlike the landings: the ride clip loops and has no end worth waiting for,
        // so the flag alone ends it.
        Transition dismounts = new("MoveAction", 0.2f, When.Off("riding"));

        // The idle pace and idle_attack are both drawn by Stand from Ready, but as separate
        // states: the first gives way to the other paces through Move_speed, the second only
        // through setsOff or givesWay. Entry is smallest for block, whose whole clip lasts 0.34 s,
        // and largest for the gestures. Those come from Gestures and not from Ready, so a job's
        // stance does not alter them.
        return new(
            new AnimatorState("MoveAction", "Move_speed", paces),
            new AnimatorState("idle_attack", Stand("idle_attack").Make()) { Next = [setsOff, givesWay] },
            new AnimatorState("ex1", Extra().Make()) { Entry = 0.05f, Next = [onceOver] },
            new AnimatorState("chargeAttack", Charge().Make()) { Next = [hasCast] },
            new AnimatorState("rolling", Roll().Make()) { Entry = 0.04f, Next = [onceOver] },
            new AnimatorState("jump_dodge", Leap().Make()) { Entry = 0.04f, Next = [onceOver] },
            new AnimatorState("block", Block().Make()) { Entry = 0.03f, Next = [onceOver] },
            new AnimatorState("dead", Fall().Make()),
            new AnimatorState("ride_jump", Mount().Make()) { Next = [landsInSaddle, landsOnFoot] },
            new AnimatorState("ride", Ride().Make()) { Next = [dismounts] },
            new AnimatorState("emo_manner", Gestures.Bow.Make()) { Entry = 0.2f, Next = [onceOver] },
            new AnimatorState("emo_V", Gestures.Victorious.Make()) { Entry = 0.2f, Next = [onceOver] },
            new AnimatorState("emo_nose", Gestures.Proud.Make()) { Entry = 0.2f, Next = [onceOver] });
    }

    /// <summary>
    /// The attack rate is read once, while the layer is drawn, and is then fixed in the length of
    /// the clip and the times of its events. A rate changed later has no effect on a controller
    /// that already exists.
    /// </summary>
    private AnimatorLayer Blows()
    {
        // Matches Job to _resName exactly; the ! only quiets the compiler, so a job without an
        // entry in the list throws here, and KnightMotions' Lazy hands that exception on to
        // whoever asked for the controller.
        float rate = AssetManager.Instance.KnightList.Find(k => k._resName == Job)!._attackRate;
        // A beat is one blow long, 1 / (Pace * rate) seconds: 0.3125 s at a rate of 1 and 0.15625
        // s at 2. Make multiplies length, keys and events by it, so the Samurai's 8 beats take 2.5
        // s and the Rogue's 2 beats 0.625 s, and both come to 3.2 shots a second. A job whose
        // number of BulletShoot events differs from its number of beats would thus deal out more
        // or fewer shots than its rate says. The victory state draws the whole body, as Cheer is
        // not IsUpper.
        return new(
            new AnimatorState("none"),
            new AnimatorState("attack", Attack(1 / (Pace * rate)).Make()) { Next = [new("none", 0.15f, When.Is("shootMode", 0))] },
            new AnimatorState("victory", Cheer().Make()) { Entry = 0.2f })
        {
            // Belongs to the layer and not to one state, so shootMode 1 starts the blows from none
            // and from victory alike, though neither has a Next. The attack loops and goes back to
            // none only at shootMode 0; any other value starts nothing and ends nothing.
            Always = [new("attack", 0.12f, When.Is("shootMode", 1))],
        };
    }

    /// <summary>
    /// A layer of its own lets weapons change hands while the body below goes on moving. The none
    /// state has no clip and is where the layer waits. Unlike the looping attack, switch plays
    /// once, so its way back needs After and no condition. Its SwitchWeapon event at 0.29 s falls
    /// where both hands are behind the back, between the keys at 0.2 and 0.32; whoever retimes the
    /// hands has to move the event with them.
    /// </summary>
    private AnimatorLayer Weapons() => new(
        new AnimatorState("none"),
        new AnimatorState("switch", Switch().Make()) { Next = [new("none", 0.15f) { After = 1 }] })
    {
        // The only way into switch within this layer: equipSwitch has to be on. The flag is set
        // and read under this name, so the string has to match the one the game uses.
        Always = [new("switch", 0.1f, When.On("equipSwitch"))],
    };

    /// <summary>Breathing in the stance: hips and chest sink and rise, hands a moment later.</summary>
    private KnightDraft Stand(string name) => new KnightDraft(name, 1.7f, Ready, loops: true) { CarriesBlows = true }
        .By(Hips, (0, 0, 0, 0), (0.8f, 0.01f, -0.055f, 0))
        .By(Chest, (0.1f, 0, 0, 0), (0.9f, 4, 1.5f, 0))
        .By(Head, (0.2f, -1, 0, 0), (1.05f, 2, 0, 1.5f))
        .By(HandR, (0.25f, 0, 0.03f, 0), (1.1f, 0.02f, -0.05f, 0.01f))
        .By(HandL, (0.3f, 0, 0.03f, 0), (1.15f, -0.02f, -0.05f, 0.01f))
        .By(Cape, (0.3f, 0, 0, 0), (1.2f, 5, 2, 5));

    /// <summary>A leap with a whole turn; the burst leaves at its top.</summary>
    protected virtual KnightDraft Extra() => new KnightDraft("ex1", 0.55f, Ready)
        .By(Hips, (0, 0, 0, 0), (0.09f, 0, -0.2f, 0), (0.2f, 0, 0.02f, 0), (0.45f, 0, -0.16f, 0), (0.55f, 0, 0, 0))
        .To(Lift, (0.08f, 0, 0, 0), (0.25f, 0, 0.95f, 0, Ease.Out), (0.42f, 0, 0, 0, Ease.In))
        .To(Tumble, (0.06f, 0, 0, 0), (0.12f, 0, 25, 0), (0.38f, 0, -350, 0), (0.46f, 0, -360, 0))
        .To(Chest, (0, 8, 10, 0), (0.09f, 22, 35, 0), (0.24f, 4, -20, 0), (0.46f, 18, -10, 0), (0.55f, 8, 10, 0))
        .To(FootR, (0.08f, 0.38f, 0.18f, -0.22f), (0.22f, 0.3f, 0.52f, -0.3f), (0.42f, 0.38f, 0.18f, -0.22f))
        .To(FootL, (0.08f, -0.34f, 0.18f, 0.25f), (0.22f, -0.36f, 0.4f, 0.22f), (0.42f, -0.34f, 0.18f, 0.25f))
        .To(SoleR, (0.08f, 0, 30, 0), (0.22f, 55, 10, 0), (0.42f, 0, 30, 0))
        .To(HandR, (0, Ready[HandR]), (0.09f, 0.75f, 1.5f, -0.45f), (0.24f, 1.25f, 1.85f, 0.25f), (0.4f, 0.9f, 1.5f, 0.6f), (0.55f, Ready[HandR]))
        .To(HandL, (0, Ready[HandL]), (0.09f, -0.6f, 1.5f, 0.6f), (0.24f, -1.25f, 1.85f, 0.1f), (0.4f, -1.05f, 1.4f, 0.2f), (0.55f, Ready[HandL]))
        .To(BladeR, (0, Ready[BladeR]), (0.09f, 0.6f, 0.3f, -0.8f), (0.24f, 1, 0.25f, 0.1f), (0.4f, 0.3f, 0, 1), (0.55f, Ready[BladeR]))
        .To(Cape, (0, 10, 0, 5), (0.25f, 45, 0, 10), (0.45f, 25, 0, 15), (0.55f, 12, 0, 5))
        .Event(0.26f, "BulletShootExtra");

    /// <summary>Hangs in the air, weapon to the sky, while time is slowest; comes down with the strike and sinks until the cast is over.</summary>
    private KnightDraft Charge() => new KnightDraft("chargeAttack", 2.6f, Ready)
        .By(Hips, (0, 0, 0, 0), (0.1f, 0, -0.22f, 0), (0.24f, 0, 0.02f, 0), (0.95f, 0, 0, 0), (1.12f, 0, -0.24f, 0.16f), (2.6f, 0, -0.16f, 0.14f))
        .To(Lift, (0.08f, 0, 0, 0), (0.27f, 0, 0.9f, 0, Ease.Out), (0.88f, 0, 1.1f, 0), (1.04f, 0, 0, 0, Ease.In))
        .To(HipsTurn, (0, Ready[HipsTurn]), (0.26f, -4, 8, 8), (0.72f, -4, 12, 8), (0.92f, 2, 40, 0), (1.05f, 14, -22, 0, Ease.In), (2.6f, 10, -18, 0))
        .To(Chest,
            (0, Ready[Chest]), (0.1f, 22, 24, 0), (0.26f, -10, -6, 12), (0.72f, -12, 0, 14), (0.92f, -8, 52, -8),
            (1.05f, 24, -34, 6, Ease.In), (1.25f, 30, -40, 6), (2.6f, 24, -34, 5))
        .To(Head, (0.1f, 12, 0, 0), (0.27f, -4, 0, 12), (0.75f, -2, 4, 10), (0.95f, -8, 0, 0), (1.1f, 4, 0, 0), (2.6f, 0, 0, 0))
        .To(Grasp, (0, Ready[Grasp]), (0.12f, 0, 0, 0), (0.9f, 0, 0, 0), (1.05f, Ready[Grasp]))
        .To(HandR,
            (0, Ready[HandR]), (0.1f, 0.85f, 1.2f, 0.3f), (0.26f, 1.35f, 2.6f, 0.3f), (0.72f, 1.35f, 2.7f, 0.25f), (0.92f, 0.95f, 2.1f, -0.35f),
            (1.05f, 0.25f, 1.5f, 0.85f, Ease.In), (1.25f, 0.1f, 1.3f, 0.85f), (2.6f, 0.12f, 1.35f, 0.82f))
        .To(BladeR,
            (0, Ready[BladeR]), (0.26f, 0.4f, 1, 0.25f), (0.72f, 0.35f, 1, 0.15f), (0.92f, 0.1f, 0.7f, -0.7f),
            (1.0f, 0.2f, 1, 0.5f), (1.05f, 0.1f, 0.45f, 1), (1.25f, -0.3f, 0.6f, 1), (2.6f, -0.25f, 0.6f, 1))
        .To(HandL,
            (0, Ready[HandL]), (0.1f, -0.6f, 1.3f, 0.55f), (0.26f, -1.3f, 1.6f, 0.15f), (0.72f, -1.3f, 1.7f, 0.1f), (0.92f, -0.55f, 1.75f, 0.7f),
            (1.08f, -1.05f, 1.3f, -0.35f), (2.6f, -1.0f, 1.25f, -0.3f))
        .To(FootL, (0.08f, Ready[FootL]), (0.27f, -0.42f, 0.62f, 0.42f), (0.88f, -0.4f, 0.66f, 0.42f), (1.03f, -0.32f, 0.18f, 0.6f, Ease.In))
        .To(FootR, (0.08f, Ready[FootR]), (0.27f, 0.44f, 0.24f, -0.22f), (0.88f, 0.42f, 0.3f, -0.3f), (1.03f, Ready[FootR]))
        .To(SoleL, (0.08f, Ready[SoleL]), (0.27f, 24, -14, 0), (0.88f, 20, -10, 0), (1.03f, 0, -8, 0))
        .To(SoleR, (0.08f, Ready[SoleR]), (0.27f, 55, 16, 0), (0.88f, 55, 16, 0), (1.03f, Ready[SoleR]))
        .To(Cape, (0, 6, 0, 5), (0.3f, 45, 14, 20), (0.8f, 36, -8, 14), (1.15f, 55, -10, 20), (1.6f, 28, 0, 12), (2.6f, 14, 0, 6))
        .Event(1.04f, "MagicCastImpact")
        .Event(2.05f, "ResetAction");

    /// <summary>Head over heels forward, rolled up as small as a big head allows.</summary>
    private KnightDraft Roll() => new KnightDraft("rolling", 0.5f, Ready)
        .To(Tumble, (0, 0, 0, 0), (0.06f, 12, 0, 0), (0.4f, 350, 0, 0), (0.5f, 360, 0, 0))
        .To(Lift, (0, 0, 0, 0), (0.06f, 0, -0.1f, 0), (0.22f, 0, 0.45f, 0), (0.4f, 0, 0, 0), (0.45f, 0, -0.06f, 0), (0.5f, 0, 0, 0))
        .By(Hips, (0, 0, 0, 0), (0.12f, 0, 0.3f, 0), (0.33f, 0, 0.3f, 0), (0.5f, 0, -0.05f, 0))
        .To(Chest, (0, 10, 0, 0), (0.12f, 42, 0, 0), (0.33f, 42, 0, 0), (0.5f, 12, 0, 0))
        .To(Head, (0, 0, 0, 0), (0.12f, 46, 0, 0), (0.33f, 46, 0, 0), (0.5f, 0, 0, 0))
        .To(FootR, (0, 0.3f, 0.18f, -0.2f), (0.12f, 0.3f, 0.85f, 0.42f), (0.33f, 0.3f, 0.85f, 0.42f), (0.43f, 0.32f, 0.2f, 0.1f))
        .To(FootL, (0, -0.3f, 0.18f, 0.2f), (0.12f, -0.3f, 0.9f, 0.45f), (0.33f, -0.3f, 0.9f, 0.45f), (0.43f, -0.32f, 0.2f, 0.1f))
        .To(HandR, (0, Ready[HandR]), (0.12f, 0.6f, 1.15f, 0.62f), (0.33f, 0.6f, 1.15f, 0.62f), (0.5f, Ready[HandR]))
        .To(HandL, (0, Ready[HandL]), (0.12f, -0.6f, 1.15f, 0.62f), (0.33f, -0.6f, 1.15f, 0.62f), (0.5f, Ready[HandL]))
        .To(Cape, (0, 25, 0, 5), (0.2f, 10, 0, 5), (0.5f, 25, 0, 10));

    /// <summary>High over whatever comes, knees up, arms wide, looking down at it.</summary>
    private KnightDraft Leap() => new KnightDraft("jump_dodge", 0.7f, Ready)
        .By(Hips, (0, 0, 0, 0), (0.08f, 0, -0.24f, 0), (0.2f, 0, 0.05f, 0), (0.56f, 0, -0.02f, 0), (0.62f, 0, -0.22f, 0), (0.7f, 0, 0, 0))
        .To(Lift, (0.07f, 0, 0, 0), (0.33f, 0, 1.75f, 0, Ease.Out), (0.59f, 0, 0, 0, Ease.In))
        .To(Tumble, (0.1f, 0, 0, 0), (0.3f, -14, 0, 12), (0.56f, 8, 0, 0), (0.7f, 0, 0, 0))
        .To(Chest, (0, 8, 0, 0), (0.08f, 30, 0, 0), (0.2f, -8, 0, 0), (0.35f, 14, 0, 0), (0.62f, 26, 0, 0), (0.7f, 8, 0, 0))
        .To(Head, (0, 0, 0, 0), (0.2f, -14, 0, 0), (0.38f, 22, 0, 0), (0.6f, 8, 0, 0), (0.7f, 0, 0, 0))
        .To(FootR, (0.08f, 0.34f, 0.18f, 0), (0.18f, 0.3f, 0.05f, -0.12f), (0.34f, 0.45f, 0.62f, 0.25f), (0.58f, 0.36f, 0.18f, 0.05f))
        .To(FootL, (0.08f, -0.34f, 0.18f, 0), (0.18f, -0.3f, 0.05f, -0.16f), (0.34f, -0.42f, 0.5f, -0.32f), (0.58f, -0.36f, 0.18f, 0.05f))
        .To(SoleR, (0.08f, 0, 12, 0), (0.18f, 50, 6, 0), (0.36f, 15, 12, 0), (0.58f, 0, 12, 0))
        .To(SoleL, (0.08f, 0, -12, 0), (0.18f, 50, -6, 0), (0.36f, 60, -12, 0), (0.58f, 0, -12, 0))
        .To(HandR,
            (0, Ready[HandR]), (0.08f, 0.95f, 1.25f, -0.45f), (0.22f, 0.95f, 2.1f, 0.4f),
            (0.42f, 1.3f, 1.95f, 0), (0.62f, 1.05f, 1.2f, 0.25f), (0.7f, Ready[HandR]))
        .To(HandL,
            (0, Ready[HandL]), (0.08f, -0.95f, 1.25f, -0.45f), (0.22f, -0.95f, 2.1f, 0.4f),
            (0.42f, -1.3f, 1.95f, 0), (0.62f, -1.05f, 1.2f, 0.25f), (0.7f, Ready[HandL]))
        .To(Cape, (0, 10, 0, 5), (0.2f, 0, 0, 0), (0.45f, 40, 0, 10), (0.62f, 45, 0, 12), (0.7f, 22, 0, 8));

    /// <summary>Weapon across its face, it is pushed back on its heels.</summary>
    protected virtual KnightDraft Block() => new KnightDraft("block", 0.34f, Ready)
        .By(Hips, (0, 0, -0.12f, -0.05f), (0.07f, 0, -0.2f, -0.2f), (0.34f, 0, 0, 0))
        .To(Chest, (0, 18, 8, 0), (0.07f, -10, 14, 0), (0.34f, Ready[Chest]))
        .To(Head, (0, 14, 0, 0), (0.07f, 22, -8, 0), (0.34f, 0, 0, 0))
        .To(HandR, (0, 0.5f, 1.75f, 0.72f), (0.1f, 0.45f, 1.8f, 0.62f), (0.34f, Ready[HandR]))
        .To(HandL, (0, -0.42f, 1.7f, 0.74f), (0.1f, -0.38f, 1.75f, 0.64f), (0.34f, Ready[HandL]))
        .To(BladeR, (0, -0.8f, 0.8f, 0.1f), (0.1f, -0.8f, 0.8f, -0.1f), (0.34f, Ready[BladeR]))
        .To(Cape, (0, 18, 0, 5), (0.12f, 34, 0, 12), (0.34f, 14, 0, 5));

    /// <summary>Thrown off its feet, down on its back, one bounce, and the arms fall last.</summary>
    private KnightDraft Fall() => new KnightDraft("dead", 1.25f, Ready)
        .To(Tumble,
            (0, 0, 0, 0), (0.1f, -14, 0, 4), (0.42f, -82, 0, 8, Ease.In),
            (0.54f, -74, 0, 6, Ease.Out), (0.66f, -84, 0, 7, Ease.In), (1.25f, -84, 0, 7))
        .To(Lift,
            (0, 0, 0, 0), (0.16f, 0, 0.5f, -0.4f, Ease.Out), (0.42f, 0, -1.02f, -1.1f, Ease.In),
            (0.54f, 0, -0.78f, -1.2f, Ease.Out), (0.66f, 0, -1.04f, -1.25f, Ease.In), (1.25f, 0, -1.04f, -1.25f))
        .To(Chest, (0, 8, 0, 0), (0.08f, 36, 0, 0), (0.4f, 10, 0, 0), (0.5f, -8, 0, 0), (1.25f, -4, 0, 0))
        .To(Head, (0, 0, 0, 0), (0.08f, 44, 0, 0), (0.4f, 24, 0, 0), (0.5f, -10, 0, 0), (0.75f, -4, 14, 0), (1.25f, -4, 22, 0))
        .To(FootR, (0, 0.36f, 0.18f, -0.15f), (0.2f, 0.36f, 0.3f, 0.5f), (0.45f, 0.4f, 0.42f, 0.5f), (0.75f, 0.42f, 0.2f, 0.06f), (1.25f, 0.42f, 0.2f, 0.06f))
        .To(FootL,
            (0, -0.34f, 0.18f, 0.2f), (0.2f, -0.3f, 0.38f, 0.6f),
            (0.5f, -0.32f, 0.5f, 0.52f), (0.82f, -0.34f, 0.36f, 0.3f), (1.25f, -0.34f, 0.36f, 0.3f))
        .To(SoleR, (0, 0, 12, 0), (0.3f, -20, 25, 0), (1.25f, -5, 35, 0))
        .To(HandR,
            (0, Ready[HandR]), (0.12f, 0.85f, 1.45f, 0.62f), (0.4f, 1.05f, 1.9f, 0.5f),
            (0.58f, 1.3f, 1.7f, 0.1f), (0.74f, 1.3f, 1.75f, -0.25f, Ease.In), (1.25f, 1.3f, 1.75f, -0.25f))
        .To(HandL,
            (0, Ready[HandL]), (0.12f, -0.85f, 1.45f, 0.62f), (0.4f, -1.0f, 1.7f, 0.6f),
            (0.62f, -1.25f, 1.5f, 0.25f), (0.82f, -1.25f, 1.4f, -0.25f, Ease.In), (1.25f, -1.25f, 1.4f, -0.25f))
        .To(Cape, (0, 10, 0, 5), (0.3f, -4, 0, 0), (1.25f, 0, 0, 0));

    /// <summary>Up into the saddle with a whole turn.</summary>
    private KnightDraft Mount() => new KnightDraft("ride_jump", 0.6f, Ready)
        .To(Lift, (0, 0, 0, 0), (0.26f, 0, 1.3f, 0, Ease.Out), (0.52f, 0, 0, 0, Ease.In))
        .To(Tumble, (0.05f, 0, 0, 0), (0.45f, 0, 360, 0))
        .To(Chest, (0, 20, 0, 0), (0.25f, 0, 0, 0), (0.54f, 20, 0, 0), (0.6f, 12, 0, 0))
        .To(FootR, (0, 0.34f, 0.18f, 0), (0.25f, 0.45f, 0.55f, 0.2f), (0.52f, 0.5f, 0.3f, 0.2f))
        .To(FootL, (0, -0.34f, 0.18f, 0), (0.25f, -0.45f, 0.55f, 0.2f), (0.52f, -0.5f, 0.3f, 0.2f))
        .To(HandR, (0, Ready[HandR]), (0.25f, 1.25f, 1.9f, 0.1f), (0.6f, 0.5f, 1.35f, 0.7f))
        .To(HandL, (0, Ready[HandL]), (0.25f, -1.25f, 1.9f, 0.1f), (0.6f, -0.5f, 1.35f, 0.7f))
        .To(Cape, (0, 10, 0, 5), (0.3f, 14, 0, 5), (0.5f, 40, 0, 12), (0.6f, 34, 0, 10));

    /// <summary>In the saddle: the mount throws the hips up, the rest follows.</summary>
    private KnightDraft Ride() => new KnightDraft("ride", 0.45f, Ready, loops: true)
        .To(Hips, (0, 0, -0.24f, -0.05f), (0.2f, 0, -0.1f, -0.02f))
        .To(HipsTurn, (0, 6, 0, 0), (0.2f, 12, 0, 0))
        .To(Chest, (0.05f, 24, 0, 0), (0.27f, 14, 0, 0))
        .To(Head, (0.1f, 4, 0, 0), (0.32f, -4, 0, 0))
        .To(FootR, (0, 0.56f, 0.32f, 0.24f), (0.2f, 0.58f, 0.38f, 0.2f))
        .To(FootL, (0, -0.56f, 0.32f, 0.24f), (0.2f, -0.58f, 0.38f, 0.2f))
        .To(SoleR, (0, -10, 20, 0))
        .To(SoleL, (0, -10, -20, 0))
        .To(HandR, (0.04f, 0.42f, 1.3f, 0.76f), (0.25f, 0.42f, 1.42f, 0.78f))
        .To(HandL, (0.04f, -0.42f, 1.3f, 0.76f), (0.25f, -0.42f, 1.42f, 0.78f))
        .To(Cape, (0.1f, 28, 0, 5), (0.32f, 36, 0, 14));

    /// <summary>Up with the fist, and again; the whole figure hops along.</summary>
    private static KnightDraft Cheer() => new KnightDraft("victory", 0.96f, Stance.AtRest, loops: true)
        .By(Hips, (0, 0, -0.2f, 0), (0.14f, 0, 0.02f, 0), (0.42f, 0, 0, 0), (0.5f, 0, -0.18f, 0), (0.64f, 0, 0, 0), (0.9f, 0, 0, 0))
        .To(Lift,
            (0.08f, 0, 0, 0), (0.26f, 0, 0.95f, 0, Ease.Out), (0.45f, 0, 0, 0, Ease.In),
            (0.56f, 0, 0, 0), (0.72f, 0, 0.45f, 0, Ease.Out), (0.9f, 0, 0, 0, Ease.In))
        .To(Chest, (0, 20, 14, -4), (0.2f, -12, -18, 14), (0.46f, 14, 4, 0), (0.7f, -10, -16, 12))
        .To(Head, (0, 10, 0, -4), (0.22f, -16, -4, 12), (0.48f, 5, 0, 0), (0.72f, -14, -4, 10))
        .To(FootR,
            (0.06f, 0.34f, 0.18f, 0), (0.24f, 0.34f, 0.42f, -0.3f), (0.44f, 0.34f, 0.18f, 0),
            (0.58f, 0.34f, 0.18f, 0), (0.72f, 0.34f, 0.28f, -0.16f), (0.88f, 0.34f, 0.18f, 0))
        .To(FootL, (0.06f, -0.34f, 0.18f, 0), (0.26f, -0.34f, 0.2f, 0), (0.44f, -0.34f, 0.18f, 0))
        .To(SoleR, (0.06f, 0, 12, 0), (0.24f, 55, 12, 0), (0.44f, 0, 12, 0), (0.6f, 0, 12, 0), (0.72f, 30, 12, 0), (0.88f, 0, 12, 0))
        .To(HandR, (0, 0.8f, 1.2f, 0.4f), (0.2f, 1.25f, 2.75f, 0.15f), (0.46f, 1.0f, 1.7f, 0.45f), (0.7f, 1.25f, 2.75f, 0.15f))
        .To(ElbowR, (0, 1, -0.6f, 0))
        .To(HandL, (0, -0.72f, 1.2f, 0.5f), (0.22f, -1.2f, 1.35f, -0.15f), (0.48f, -0.75f, 1.2f, 0.45f), (0.72f, -1.15f, 1.3f, -0.1f))
        .To(Cape, (0.1f, 5, 0, 5), (0.42f, 50, 0, 25), (0.62f, 15, 0, 5), (0.9f, 38, 0, 20));

    /// <summary>Over the shoulder to the back, where the weapons change hands, and out again.</summary>
    private KnightDraft Switch() => new KnightDraft("switch", 0.62f, Ready) { IsUpper = true }
        .To(Chest, (0, Ready[Chest]), (0.2f, 4, -18, -6), (0.3f, 2, -20, -6), (0.46f, 16, 18, 2), (0.62f, Ready[Chest]))
        .To(HandR, (0, Ready[HandR]), (0.2f, 0.72f, 1.98f, -0.62f), (0.3f, 0.7f, 1.9f, -0.66f), (0.44f, 1.15f, 1.7f, 0.45f), (0.62f, Ready[HandR]))
        .To(ElbowR, (0, Ready[ElbowR]), (0.2f, 1, 0.6f, 0.4f), (0.3f, 1, 0.6f, 0.4f), (0.5f, Ready[ElbowR]))
        .To(HandL, (0, Ready[HandL]), (0.22f, -0.74f, 1.75f, -0.62f), (0.32f, -0.72f, 1.7f, -0.66f), (0.48f, -1.1f, 1.4f, 0.4f), (0.62f, Ready[HandL]))
        .To(BladeR, (0, 0.1f, 1, 0.2f), (0.3f, 0.1f, 1, -0.1f), (0.44f, 0.8f, 0.5f, 0.6f), (0.62f, Ready[BladeR]))
        .Event(0.29f, "SwitchWeapon");
}
