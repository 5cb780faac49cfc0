/*
 * Builds the machine with its puller, rope and drum, and animates them together with the capsules
 * it throws. Callers set Thrill and Mood; Update eases towards Thrill and from it drives the
 * shaking, the bulbs and the glow. Spit takes a capsule from the pool and throws it, after which
 * Fall moves it each frame against floor, rim and other balls. The motion is worked out here by
 * hand, in the space of the root, with the floor at height 0 and the drum's middle at the origin.
 */
using Drumroad.Game.Art.Town;

namespace Drumroad.Game.Ui.Shop.Machine;

/// <summary>The machine in its tent. The more thrilled it is, the more it shakes and blinks, in the colour that it is told.</summary>
internal sealed class MachineStage : Component
{
    public const string Path = "House/surpriseMachine";
    private const float Gravity = 26, Bounce = 0.62f, Rub = 1.6f, Radius = SurpriseMachine.CapsuleRadius;
    private const float LeastBlink = 2, MostBlink = 16;
    /// <summary>
    /// Where the puller hangs at rest: 3.2 below the end of the rope and 0.3 in front of it.
    /// </summary>
    private static readonly Vector3 hands = SurpriseMachine.RopeEnd - new Vector3(0, 3.2f, -0.3f);
    private static readonly Colour warm = Colour.Rgb(0xffe08a), dim = Colour.Rgb(0xf3c45e);

    /// <summary>
    /// One for each ring of bulbs, so that Shine can light them in turn.
    /// </summary>
    private readonly Material[] bulbs = [new() { Shade = Shade.Flat, HasOutline = false }, new() { Shade = Shade.Flat, HasOutline = false }];
    /// <summary>
    /// Capsules are hidden and used again, not removed. Their order also decides which of two balls
    /// handles a collision.
    /// </summary>
    private readonly List<Capsule> capsules = [];
    private SceneObject machine = null!, heap = null!, rope = null!, npc = null!, balls = null!;
    private ParticleSystem glow = null!, pt_dust = null!, pt_fire = null!;
    /// <summary>
    /// The phase of the bulbs, and the eased value that follows Thrill.
    /// </summary>
    private float blink, thrill;
    /// <summary>
    /// The mood and thrill last written to the glow.
    /// </summary>
    private (Colour, float) shone;

    public ClipPlayer Puller { get; private set; } = null!;
    /// <summary>From 0 to 1.</summary>
    public float Thrill { get; set; }
    public Colour Mood { get; set; } = warm;

    [Template(Path)]
    private static SceneObject Build()
    {
        var root = new SceneObject("surpriseMachine");
        var stage = new MachineStage();
        Model(root, "booth", SurpriseMachine.Booth, new() { HasOutline = false, CastsShadow = false });
        Model(root, "drum", SurpriseMachine.Drum);
        stage.glow = new SceneObject("glow", root) { LocalPosition = SurpriseMachine.Globe - new Vector3(0, 0.5f, 3) }.Add(new ParticleSystem
        {
            Settings = new()
            {
                Most = 20, Life = 0.9f,
                Speed = 0, Variety = 0.15f, Spread = 0,
                Shape = ParticleShape.Soft, Sizes = [0.8f, 1, 1.1f], IsGlow = true,
            },
        });
        stage.machine = Model(root, "machine", SurpriseMachine.Body);
        for (int i = 0; i < 2; i++) Model(stage.machine, $"bulbs{i}", SurpriseMachine.BulbRing(i), stage.bulbs[i]);
        // Hung on the machine, so heap, lid and glass shake with it; rope and puller hang on the
        // root and stay steady.
        var globe = new SceneObject("globe", stage.machine) { LocalPosition = SurpriseMachine.Globe };
        stage.heap = Model(globe, "heap", SurpriseMachine.Heap);
        Model(globe, "lid", SurpriseMachine.Lid);
        Model(globe, "glass", SurpriseMachine.Glass, new() { Shade = Shade.Glass, Tint = Colour.Rgb(0xd8f0ff, 70), HasOutline = true, CastsShadow = false });

        stage.rope = Model(root, "rope", SurpriseMachine.Rope);
        stage.npc = new SceneObject("npc", root) { LocalPosition = hands };
        var monkey = Model(stage.npc, "monkey", SurpriseMachine.Monkey);
        Model(monkey, "head", SurpriseMachine.MonkeyHead).LocalPosition = new(0, -1.72f, 0.12f);
        Model(monkey, "legs", SurpriseMachine.Legs).LocalPosition = new(0, -3, 0);
        stage.Puller = stage.npc.Add(SurpriseMachine.Moves());

        stage.balls = new SceneObject("balls", root);
        stage.pt_dust = new SceneObject("dust", root) { LocalPosition = new(0, 0.2f, 0) }.Add(new ParticleSystem
        {
            PlaysWhenShown = false,
            Settings = new()
            {
                Burst = 12, Life = 0.7f,
                Speed = 3, Direction = Vector3.UnitY, Spread = 80, Area = new(2, 0, 2), Drag = 2,
                Shape = ParticleShape.Smoke, Size = 0.9f, Sizes = [0.4f, 1.3f],
                Colours = [Colour.Rgb(0xfff2dc, 170), Colour.Rgb(0xfff2dc, 0)],
            },
        });
        stage.pt_fire = new SceneObject("fire", root) { LocalPosition = SurpriseMachine.Mouth }.Add(new ParticleSystem
        {
            PlaysWhenShown = false,
            Settings = new()
            {
                Burst = 60, Life = 1.1f,
                Speed = 11, Direction = new(0, 0.8f, 1), Spread = 60, Gravity = 9, Drag = 1, Spin = 400,
                Shape = ParticleShape.Paper, Size = 0.42f, Sizes = [1, 1, 0.6f],
                Colours = [Colour.Rgb(0xffe45c), Colour.Rgb(0xff7f9a), Colour.Rgb(0x8fe0ff, 0)],
            },
        });
        return root.Add(stage).Object;
    }

    /// <summary>Pulls the puller down by so much; it springs back by itself.</summary>
    public void Pull(float depth) => npc.LocalPosition = hands - new Vector3(0, depth, 0);

    /// <summary>
    /// Each call covers only a share of the way back, about a fifth at 60 frames a second, so it
    /// must be called every frame. The clamp keeps a long frame from overshooting.
    /// </summary>
    public void LetGo() => npc.LocalPosition = Vector3.Lerp(npc.LocalPosition, hands, Math.Clamp(12 * Time.Delta, 0, 1));

    public void Cheer() => pt_fire.Play();

    /// <summary>Spits a capsule onto the drum.</summary>
    public Capsule Spit(Colour colour, bool shines, bool isClover)
    {
        // The mesh is fixed when a capsule is built, so only a hidden one of the same kind will
        // do.
        var capsule = capsules.Find(c => !c.Object.ActiveSelf && c.IsClover == isClover);
        if (capsule is null) capsules.Add(capsule = Capsule.Build(balls, isClover));
        capsule.Object.SetActive(true);
        capsule.Fill(colour, shines);
        capsule.Object.LocalPosition = SurpriseMachine.Mouth;
        capsule.Object.LocalRotation = Quaternion.Identity;
        // Up and forward, with a random drift to either side.
        capsule.Speed = new(Chance.Range(-2.4f, 2.4f), Chance.Range(5f, 8f), Chance.Range(2.2f, 4.4f));
        // After Fill, which switches falling off.
        capsule.IsFalling = true;
        pt_dust.Play();
        return capsule;
    }

    public void Clear()
    {
        // Hiding them is what hands them back to Spit.
        foreach (var capsule in capsules) capsule.Object.SetActive(false);
        (Thrill, Mood) = (0, warm);
    }

    protected override void Enabled() => Clear();

    protected override void Update()
    {
        // From 0 to 1 takes a third of a second, so sudden changes of Thrill do not jerk the
        // machine.
        thrill = Maths.MoveTowards(thrill, Thrill, 3 * Time.Delta);
        Shake();
        Shine();
        // At rest 3.2 + 0.4 = 3.6; pulled down by 1 it is 4.6. The 0.4 lets the rope reach past
        // the puller's origin.
        float length = SurpriseMachine.RopeEnd.Y - npc.LocalPosition.Y + 0.4f;
        // The origin moves down by as much as the scale grows, so a mesh one unit high keeps its
        // top at RopeEnd.
        rope.LocalPosition = SurpriseMachine.RopeEnd with { Y = SurpriseMachine.RopeEnd.Y - length };
        rope.LocalScale = new(1, length, 1);
        for (int i = 0; i < capsules.Count; i++)
            if (capsules[i].IsFalling) Fall(capsules[i], i);
    }

    private static SceneObject Model(SceneObject parent, string name, Recipe recipe, Material? material = null) =>
        new SceneObject(name, parent).Add(new MeshRenderer { Mesh = MeshCache.Get(recipe), Material = material ?? new() }).Object;

    private void Shake()
    {
        float t = (float)Time.Now;
        // A slow breath that never stops, and a quick tremble that grows with thrill. The width
        // shrinks as the height grows.
        float squash = MathF.Sin(t * 2.2f) * 0.008f + MathF.Sin(t * 31) * 0.03f * thrill;
        machine.LocalScale = new(1 - squash, 1 + squash, 1 - squash);
        machine.LocalEuler = new(0, 0, MathF.Sin(t * 43) * 1.6f * thrill);
        // The tilt comes from the clock and cannot drift, while the turn adds up, by 500 degrees a
        // second at full thrill.
        heap.LocalEuler = new(MathF.Sin(t * 23) * 7 * thrill, heap.LocalEuler.Y + 500 * thrill * Time.Delta, MathF.Cos(t * 19) * 7 * thrill);
    }

    private void Shine()
    {
        // Adds up steps instead of multiplying the clock, so a change of speed makes no jump. Calm
        // gives 2 steps a second, half thrill 9, full thrill 16.
        blink += Time.Delta * (LeastBlink + (MostBlink - LeastBlink) * thrill);
        // At a blink of 3.4 the step is 3, so ring 1 takes the mood and ring 0 is dim.
        for (int i = 0; i < bulbs.Length; i++) bulbs[i].Tint = (int)blink % 2 == i ? Mood : dim;
        glow.IsEmitting = true;
        // Spares the glow new settings and a new array of colours while nothing has changed.
        if (shone == (Mood, thrill)) return;
        shone = (Mood, thrill);
        glow.Settings = glow.Settings with
        {
            Rate = 3 + 9 * thrill,
            Size = 15 + 13 * thrill,
            Colours = [Mood.Fade(0), Mood.Fade(0.25f + 0.3f * thrill), Mood.Fade(0)],
        };
    }

    private void Fall(Capsule ball, int index)
    {
        var place = ball.Object.LocalPosition;
        ball.Speed.Y -= Gravity * Time.Delta;
        place += ball.Speed * Time.Delta;
        // Only a ball on its way down lands; one already rising is left to rise.
        if (place.Y < Radius && ball.Speed.Y < 0)
        {
            place.Y = Radius;
            // A landing at 5 rebounds at 3.1. At 1 or slower the bounce ends, or the ball would
            // tremble on the floor for ever.
            ball.Speed.Y *= ball.Speed.Y < -1 ? -Bounce : 0;
            // Rubs only while touching the floor: a frame of 0.05 seconds leaves 92 percent of the
            // level speed.
            var rub = 1 - Math.Clamp(Rub * Time.Delta, 0, 1);
            ball.Speed = new(ball.Speed.X * rub, ball.Speed.Y, ball.Speed.Z * rub);
        }
        KeepOnDrum(ref place, ref ball.Speed);
        // Only balls earlier in the list, so each pair is handled once a frame.
        for (int i = 0; i < index; i++)
            if (capsules[i].IsFalling) Part(ref place, ball, capsules[i]);
        // Written last, since rim and neighbours have worked on the local copy.
        ball.Object.LocalPosition = place;
        var level = ball.Speed with { Y = 0 };
        if (level.LengthSquared() <= 0.01f) return;
        // The axis is level and square to the motion, and the angle is the distance over the
        // radius, so the ball rolls without sliding.
        var roll = Maths.Turn(Vector3.Cross(Vector3.UnitY, level), level.Length() * Time.Delta / Radius / Maths.Degrees);
        // Normalizing keeps rounding errors from building up over many frames.
        ball.Object.LocalRotation = Quaternion.Normalize(roll * ball.Object.LocalRotation);
    }

    /// <summary>The rim turns back whoever has come out of the mouth.</summary>
    private static void KeepOnDrum(ref Vector3 place, ref Vector3 speed)
    {
        var out_ = place with { Y = 0 };
        float far = out_.Length(), most = SurpriseMachine.DrumRadius - Radius;
        // Behind the middle the rim holds only balls below two radii; higher ones may pass over
        // it.
        if (far <= most || place.Z < 0 && place.Y > Radius * 2) return;
        var way = out_ / far;
        place -= way * (far - most);
        float pace = Vector3.Dot(speed, way);
        // Only outward speed is turned: 4 outward becomes 4 - 4 * 1.62 = -2.48, and the speed
        // along the rim stays.
        if (pace > 0) speed -= way * pace * (1 + Bounce);
    }

    private static void Part(ref Vector3 place, Capsule ball, Capsule other)
    {
        var way = place - other.Object.LocalPosition;
        float far = way.Length();
        // Apart already, or so nearly in one place that there is no direction to push in and the
        // division would fail.
        if (far >= 2 * Radius || far < 0.001f) return;
        way /= far;
        // Each ball gives way by half the overlap, so 0.2 too close moves each by 0.1.
        float push = (2 * Radius - far) / 2;
        place += way * push;
        other.Object.LocalPosition -= way * push;
        float pace = Vector3.Dot(ball.Speed - other.Speed, way);
        // They are already moving apart, and another push would only add speed.
        if (pace >= 0) return;
        // Equal and opposite changes: balls closing at 5 get 4 each and part at 3.
        ball.Speed -= way * pace * 0.8f;
        other.Speed += way * pace * 0.8f;
    }
}
