/*
 * Exercises clip playback, the animator's states and layers, looking, tweens and cloth on one
 * small rig: a body with a Listener, a bone below it and a tip below that. xUnit makes a new
 * instance per test, so the rig is fresh, while the static log is emptied by the constructor. A
 * test adds its player to the body, moves time on with Run or world.Step, and then compares the
 * bone's X, its angles or the logged events with values worked out from the keys.
 */
using System.Numerics;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Tests;

public sealed class AnimationTests
{
    /// <summary>
    /// Static because the Listener is made by Add without arguments and so has no way to reach the
    /// test instance.
    /// </summary>
    private static readonly List<string> log = [];
    /// <summary>
    /// Field initialisers run in the order of the text, so the world exists before the first scene
    /// object is made.
    /// </summary>
    private readonly World world = new();
    private readonly SceneObject body = new("body"), bone;

    public AnimationTests()
    {
        log.Clear();
        body.Add<Listener>();
        bone = new SceneObject("bone", body) { LocalPosition = new(0, 1, 0) };
        new SceneObject("tip", bone);
    }

    private sealed class Listener : Component
    {
        /// <summary>
        /// Reached by name from clip events. It logs where the bone stands at the moment of the
        /// call, which tells whether the pose was applied before the event was sent.
        /// </summary>
        public void Step(int side) => log.Add($"step {side} at {Object.Part("bone").LocalPosition.X:0.0}");
        public void Hit() => log.Add("hit");
    }

    /// <summary>Carries the bone from one x to another.</summary>
    private static ClipDraft Slide(string name, float seconds, float from, float to, bool loops = false) =>
        new ClipDraft(name, seconds, loops).Move("bone", (0, from, 0, 0), (seconds, to, 0, 0, Ease.Linear));

    /// <summary>
    /// Goes in steps of 0.05 and rounds a broken amount up to the next step. The bound of 1e-4
    /// instead of zero swallows what float subtraction leaves over, so that 0.15 gives three steps
    /// and not a fourth.
    /// </summary>
    private void Run(float seconds)
    {
        for (; seconds > 1e-4f; seconds -= 0.05f) world.Step(0.05f);
    }

    private float X => bone.LocalPosition.X;

    [Fact]
    public void Curves_pass_their_keys_without_overshooting()
    {
        // A key is a time, then x, y and z. At 1.5 the curve lies between two keys of 10 and must
        // stay at 10 despite the rise before and the fall after. At 2.5 the linear way from 10 to
        // -5 is half done, giving 2.5, and time 9 keeps the last key.
        var curve = new Curve([(0, 0, 0, 0), (1, 10, 0, 0), (2, 10, 0, 0), (3, -5, 0, 0, Ease.Linear)]);
        Assert.Equal([0, 10, 10, 2.5f, -5, -5], new[] { 0, 1, 1.5f, 2.5f, 3, 9 }.Select(t => curve.At(t).X));
        // With a period of 1 the curve runs from the key at 0.75 on to the one at 1.25. Time 0 is
        // the middle of that stretch, between -1 and 1, hence 0.
        var loop = new Curve([(0.25f, 1, 0, 0), (0.75f, -1, 0, 0)], 1);
        Assert.Equal(loop.At(0.1f).X, loop.At(3.1f).X, 1e-4f);
        Assert.Equal(0, loop.At(0).X, 1e-4f);
        for (float t = 0; t < 1; t += 0.01f) Assert.InRange(loop.At(t).X, -1, 1);
    }

    [Fact]
    public void Clip_events_come_after_the_pose_and_are_never_jumped_over()
    {
        var walk = new ClipDraft("walk", 0.08f, loops: true).Move("bone", (0, 0, 0, 0), (0.04f, 8, 0, 0)).Event(0, "Step", 1).Event(0.04f, "Step", 2);
        var player = body.Add(new ClipPlayer(walk.Make()));
        // Whatever the start of the player logs is dropped here, so that the list below comes from
        // the one long step alone.
        world.Step(0);
        log.Clear();
        player["walk"]!.Speed = 2;
        player.Rewind("walk");
        // A tenth of a second at double speed is nearly two laps and a half.
        world.Step(0.1f);
        // The step covers 0.2 of clip time, with events at 0, 0.04, 0.08, 0.12 and 0.16; the one
        // at 0.2 is not yet due. The pose is set once, for the end of the step, so the five events
        // find the bone at 8.
        Assert.Equal(["step 1 at 8.0", "step 2 at 8.0", "step 1 at 8.0", "step 2 at 8.0", "step 1 at 8.0"], log);
    }

    [Fact]
    public void The_clip_player_queues_layers_and_keeps_the_last_pose()
    {
        var player = body.Add(new ClipPlayer { Softness = 0 });
        ClipDraft[] drafts =
        [
            Slide("ready", 0.2f, 0, 0, loops: true), Slide("attack", 0.2f, 1, 1), Slide("shot", 0.2f, 2, 3).Event(0, "Hit"), Slide("down", 0.2f, 9, 9),
        ];
        foreach (var draft in drafts) player.Add(draft.Make());
        // A layer of its own lets "down" cover the attack and the queued shot without stopping
        // them.
        player["down"]!.Layer = 3;
        player.Play("attack");
        player.Queue("shot")!.Speed = 2;
        Assert.Null(player.Queue("unknown"));
        Run(0.15f);
        Assert.Equal((1, true, false), (X, player.IsPlaying("attack"), player.IsPlaying("shot")));
        // Playing a running clip again must not restart it. The attack still ends at 0.2, so at
        // 0.25 the shot, 0.1 long at double speed, is playing underneath "down"; a restarted
        // attack would last until 0.35 and fail the check.
        player.Play("attack");
        player.Queue("shot")!.Speed = 2;
        player.Play("down");
        Run(0.1f);
        Assert.Equal((9, false, true), (X, player.IsPlaying("attack"), player.IsPlaying("shot")));
        Run(0.2f);
        Assert.False(player.IsPlaying());
        // The shot was queued twice, yet it ran once, and its event came through although "down"
        // covered its pose.
        Assert.Equal(["hit"], log);
        player.Play("shot");
        Run(0.3f);
        Assert.Equal(3, X);
        player.CrossFade("ready", 0.2f);
        Run(0.1f);
        // Half of the fade from the kept pose 3 to the 0 of "ready" gives about 1.5.
        Assert.InRange(X, 1, 2);
        Run(0.2f);
        Assert.Equal(0, X);
        // Hiding ends all; switching off only pauses.
        player.IsOn = false;
        player.IsOn = true;
        Assert.True(player.IsPlaying("ready"));
        body.SetActive(false).SetActive(true);
        Assert.False(player.IsPlaying());
    }

    [Fact]
    public void Added_clips_lie_on_top()
    {
        var player = body.Add(new ClipPlayer(Slide("run", 1, 5, 5, loops: true).Make()) { Softness = 0 });
        // An additive clip contributes only its difference from its first key. The constant move
        // of 3 therefore adds nothing and X stays 5, while the turn from 10 to 40 counts double at
        // weight 2 and gives 60. At 0.6 the clip lies between two keys of 40.
        player.Add(new ClipDraft("lean", 1, true).Turn("bone", (0, 0, 0, 10), (0.5f, 0, 0, 40, Ease.Hold), (0.9f, 0, 0, 40)).Move("bone", (0, 3, 0, 0)).Make());
        player["lean"]!.IsAdditive = true;
        player.Blend("lean", 2, 0);
        Run(0.6f);
        Assert.Equal(5, X);
        Assert.Equal(60, bone.LocalEuler.Z, 0.1f);
    }

    /// <summary>
    /// The poses lie far apart so that X alone tells what is showing: 0 to 10 for the blend by
    /// speed, 20 for the jump, -4 for the shot on the upper layer. Shooting needs both mode 1 and
    /// the trigger, and ends when mode is 0.
    /// </summary>
    private static AnimatorController Fighter() => new(
        new AnimatorLayer(
            new AnimatorState("move", "speed", (0, Slide("stand", 1, 0, 0, true).Make()), (1, Slide("run", 0.5f, 10, 10, true).Event(0.1f, "Hit").Make())),
            new AnimatorState("jump", Slide("jump", 0.4f, 20, 20).Make()) { Entry = 0, Next = [new("move", 0) { After = 1 }] }),
        new AnimatorLayer(
            new AnimatorState("none"),
            new AnimatorState("shoot", Slide("shoot", 0.2f, -4, -4, true).Event(0.1f, "Hit").Make()) { Next = [new("none", 0, When.Is("mode", 0))] })
        {
            Always = [new("shoot", 0, When.Is("mode", 1), When.Fired("go"))],
        })
    { BodyBones = ["bone"] };

    [Fact]
    public void The_animator_mixes_covers_and_returns()
    {
        var animator = body.Add(new Animator { Controller = Fighter() });
        Assert.Equal(0, X);
        animator.SetFloat("speed", 0.5f);
        Run(2);
        Assert.Equal(5, X, 0.1f);
        animator.Play("jump");
        // An unknown name is ignored, and the jump goes on.
        animator.Play("no such state");
        Run(0.1f);
        Assert.Equal(20, X);
        Run(0.5f);
        Assert.True(animator.IsIn("move"));

        animator.SetInt("mode", 1);
        Run(0.1f);
        Assert.True(animator.IsIn("none", 1));
        animator.SetTrigger("go");
        Run(0.1f);
        Assert.Equal(-4, X);
        log.Clear();
        animator.SetFloat("speed", 0);
        Run(0.4f);
        // The shot loops every 0.2 with its event at 0.1, so 0.4 holds two hits. The run clip has
        // a hit as well, but at speed 0 it has no share in the blend and must stay silent.
        Assert.Equal(["hit", "hit"], log);
        animator.SetLayerWeight(1, 0);
        Run(2);
        Assert.Equal(0, X, 0.1f);
        // Mode is still 1, so nothing has ended the shot; at weight 0 its layer neither poses the
        // bone nor sends events.
        Assert.Equal(2, log.Count);
    }

    [Fact]
    public void A_new_controller_poses_at_once_and_a_fade_takes_its_part_of_the_state_left()
    {
        var animator = body.Add(new Animator());
        animator.SetFloat("speed", 1);
        animator.Controller = new(new AnimatorLayer(
            new AnimatorState("a", Slide("a", 1, 7, 7, true).Make()) { Speed = 2 }, new AnimatorState("b", Slide("b", 9, 3, 3, true).Make())));
        // No step has run yet: setting the controller poses the bone itself. It also starts with
        // fresh parameters, so the speed set before is gone.
        Assert.Equal((7, 0), (X, animator.GetFloat("speed")));
        world.Step(0);
        // State "a" lasts 0.5 at double speed, and 0.4 of that makes a fade of 0.2. After 0.1 the
        // bone is midway between 7 and 3; measured by the 9 seconds of "b" it would hardly have
        // moved.
        animator.CrossFade("b", 0.4f);
        Run(0.1f);
        Assert.Equal(5, X, 0.1f);
        Run(0.1f);
        Assert.Equal(3, X, 0.1f);
    }

    private sealed class Looker : Component
    {
        public Vector3 Point { get; set; }
        /// <summary>
        /// Asks anew in each Aim, and needs an Animator on the same object.
        /// </summary>
        protected override void Aim() => GetComponent<Animator>()!.LookAt(Point, 1, 1, 0);
    }

    [Fact]
    public void Looking_turns_the_front_to_the_point_and_does_not_add_up()
    {
        body.Add(new Animator { Controller = Fighter() });
        body.LocalEuler = new(0, 90, 0);
        var looker = body.Add(new Looker { Point = new(10, 1, -10) });
        Run(0.5f);
        Assert.True(Vector3.Distance(Vector3.Normalize(new(1, 0, -1)), bone.Forward) < 0.01f);
        looker.Point = new(-10, 1, 0.1f);
        Run(0.5f);
        // The point is almost straight behind a body that faces 90. The bone turns the slightly
        // shorter way, over positive Z, and stops 80 degrees off the front, at 10.
        Assert.Equal(10, bone.Euler.Y, 0.5f);
    }

    [Fact]
    public void Tweens_start_at_once_and_arrive_exactly()
    {
        var tween = body.GetComponent<Listener>()!.Glide(bone, new(4, 0, 0), 0.2f, Ease.Linear);
        Run(0.1f);
        // Two steps of 0.05 are half of 0.2. A tween that waited for the next frame would only be
        // at 1.
        Assert.Equal(2, X, 0.01f);
        Run(0.15f);
        Assert.Equal((new Vector3(4, 0, 0), false), (bone.LocalPosition, tween.IsRunning));
    }

    [Fact]
    public void Cloth_lags_behind_and_comes_to_rest()
    {
        var sway = bone.Add(new Sway());
        Run(0.1f);
        body.LocalPosition = new(1, 0, 0);
        world.Step();
        // The bone jumps by 1 with its parent, but after a single step the loose end must still
        // trail behind it.
        Assert.InRange(bone.ToWorld(sway.End).X, 0, 0.9f);
        Run(5);
        Assert.Equal(1, bone.ToWorld(sway.End).X, 0.01f);
    }
}
