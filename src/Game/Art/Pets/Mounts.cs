/*
 * Builds the riding animal out of separate parts on a tree of objects and gives it its clips.
 * Dinosaur hangs neck, tail, legs, arms and seat on the body, so they follow when it leaps or
 * leans. Part makes each object and fetches its mesh, which Body, Head, Tail, Leg or Arm sculpts
 * with the part's own joint as origin. The clips address the parts by path, such as body/legL, so
 * a part that is renamed or hung elsewhere must be changed in them too.
 */
using Drumroad.Game.Art.Effects;
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Pets;

/// <summary>The dinosaur on which knights ride through a whole stage.</summary>
internal static class Mounts
{
    private const int Hide = 0x3fae94, Deep = 0x2a7a74, Belly = Paint.Parchment, Spots = Paint.Orange, Saddle = Paint.Blue;
    /// <summary>
    /// Seconds in one full cycle of the gait. Run divides by it, so its swings close on the loop
    /// and the steps keep their share of it.
    /// </summary>
    private const float Stride = 0.62f;
    /// <summary>
    /// One fade serves all the parts, but it is measured in each part's own space and so begins
    /// anew in each.
    /// </summary>
    private static readonly Dye coat = Dye.Fade(Deep, Hide, V(0, -1, 0), V(0, .8f, 0));

    public static SceneObject Dinosaur()
    {
        var mount = new SceneObject("dino_ride");
        // The height puts the soles on the ground: hips .2 below the body, and feet reaching 2.1
        // below the hips.
        var body = Part("body", mount, V(0, 2.3f, 0), Body);
        // Hangs on the mount, not the body, so it stays on the ground in a jump.
        var shadow = new SceneObject("shadow", mount) { LocalPosition = new(0, 0.12f, 0) };
        shadow.Add(new BlobShadow { Radius = 2.6f });
        Part("neck", body, V(0, .5f, 1.2f), Head);
        Part("tail", body, V(0, .1f, -1.3f), Tail);
        foreach (int side in BothSides)
        {
            var leg = Part(side < 0 ? "legL" : "legR", body, V(.95f * side, -.2f, -.1f), Leg);
            // Both sides use the same mesh, modelled for positive x; a scale of -1 mirrors it for
            // the left, which keeps the inner claw inside.
            leg.LocalScale = new(side, 1, 1);
            var arm = Part(side < 0 ? "armL" : "armR", body, V(.75f * side, .1f, 1.05f), Arm);
            arm.LocalScale = new(side, 1, 1);
        }
        body.AddPart("seat", V(0, 0.55f, -0.2f));
        mount.Add(new ClipPlayer(Run(), Lean("turn_left", 1), Lean("turn_right", -1), Jump(), Yawn()) { Default = "run" });
        return mount;
    }

    /// <summary>
    /// The legs swing 44 degrees against each other, and each arm against the leg of its side. The
    /// bounce and the body's pitch run twice a stride, once for each step. The two FootStep events
    /// come half a stride, .31 seconds, apart, with -1 and 1 to tell them apart.
    /// </summary>
    private static Clip Run() => new ClipDraft("run", Stride, loops: true)
        .Move("body", t => V(0, .22f * MathF.Abs(MathF.Sin(t / Stride * MathF.Tau)), 0))
        .Turn("body", t => V(3 * MathF.Sin(t / Stride * 2 * MathF.Tau), 0, 4 * MathF.Sin(t / Stride * MathF.Tau)))
        .Turn("body/neck", t => V(-6 * MathF.Sin(t / Stride * 2 * MathF.Tau + 1), 0, 0))
        .Turn("body/tail", t => V(5 * MathF.Sin(t / Stride * 2 * MathF.Tau), 14 * MathF.Sin(t / Stride * MathF.Tau + .6f), 0))
        .Turn("body/legL", t => V(44 * MathF.Sin(t / Stride * MathF.Tau), 0, 0))
        .Turn("body/legR", t => V(-44 * MathF.Sin(t / Stride * MathF.Tau), 0, 0))
        .Turn("body/armL", t => V(-16 * MathF.Sin(t / Stride * MathF.Tau), 0, 0))
        .Turn("body/armR", t => V(16 * MathF.Sin(t / Stride * MathF.Tau), 0, 0))
        .Event(Stride * 0.3f, "FootStep", -1)
        .Event(Stride * 0.8f, "FootStep", 1)
        .Make();

    /// <summary>
    /// The lean is full at .2 seconds and takes three times as long, .6, to straighten; side
    /// mirrors both its yaw and its roll.
    /// </summary>
    private static Clip Lean(string name, int side) => new ClipDraft(name, 0.8f) { PlayedAt = 0.2f }
        .Turn("body", (0, 0, 0, 0), (0.2f, 0, 6 * side, -5 * side), (0.8f, 0, 0, 0))
        .Make();

    /// <summary>
    /// Crouch at .15, peak of 2.6 at .45, ground at .75, then a dip to take the landing. Both
    /// FootStep events fire at .78, within that dip, since the feet come down together.
    /// </summary>
    private static Clip Jump() => new ClipDraft("jump", 0.9f) { PlayedAt = 0.3f }
        .Move("body", (0, 0, 0, 0), (0.15f, 0, -0.5f, 0), (0.45f, 0, 2.6f, 0, Ease.Out), (0.75f, 0, 0, 0, Ease.In), (0.82f, 0, -0.35f, 0), (0.9f, 0, 0, 0))
        .Turn("body", (0, 0, 0, 0), (0.15f, 10, 0, 0), (0.4f, -22, 0, 0), (0.75f, 10, 0, 0), (0.9f, 0, 0, 0))
        .Turn("body/legL", (0, 0, 0, 0), (0.4f, 40, 0, 0), (0.75f, -10, 0, 0), (0.9f, 0, 0, 0))
        .Turn("body/legR", (0, 0, 0, 0), (0.4f, 46, 0, 0), (0.75f, -14, 0, 0), (0.9f, 0, 0, 0))
        .Event(0.78f, "FootStep", -1)
        .Event(0.78f, "FootStep", 1)
        .Make();

    /// <summary>At the end it stretches, sits a little and looks around.</summary>
    private static Clip Yawn() => new ClipDraft("yarn", 3, loops: true) { PlayedAt = 0.2f }
        .Move("body", (0, 0, 0, 0), (1, 0, -0.25f, 0), (2, 0, -0.2f, 0), (3, 0, 0, 0))
        .Turn("body/neck", (0, 0, 0, 0), (0.8f, -34, 0, 0), (1.5f, -30, 12, 6), (2.2f, 8, -22, 0), (3, 0, 0, 0))
        .Turn("body/tail", (0, 0, -16, 0), (1.5f, 0, 16, 0), (3, 0, -16, 0))
        .Turn("body/legL", (0, 0, 0, 0), (1.5f, -6, 0, 0), (3, 0, 0, 0))
        .Turn("body/legR", (0, 0, 0, 0), (1.5f, 6, 0, 0), (3, 0, 0, 0))
        .Make();

    private static void Body(Sculpture s)
    {
        var rump = Ball(V(0, 0, -.2f), V(1.05f, 1, 1.45f));
        var chest = Ball(V(0, .25f, .9f), V(.75f, .8f, .8f));
        var trunk = Clay.Melt(.5f, rump, chest);
        // A separate shape for the sake of its colour; it reaches y -1.05, just below the rump's
        // -1, and so shows underneath.
        var belly = Ball(V(0, -.3f, .35f), V(.8f, .75f, 1.15f));
        s.Add(trunk, coat);
        s.Add(belly, Belly);

        foreach (var (x, y, z) in new[] { (.8f, .5f, -.7f), (-.75f, .55f, -.5f), (.9f, .1f, -.2f), (-.9f, .15f, -.95f), (.55f, .7f, -1.1f) })
        {
            var spot = Ball(V(x, y, z), V(.2f, .2f, .24f));
            s.Add(spot, Spots);
        }

        var cushion = Ball(V(0, .86f, -.2f), V(.72f, .2f, .78f));
        var backrest = Ball(V(0, 1.15f, -.95f), V(.55f, .32f, .16f));
        var saddle = Clay.Melt(.2f, cushion, backrest);
        var piping = Ring(V(0, .82f, -.2f), .74f, .07f);
        // The turn lays the upright tube along z before it is moved into place; its radius of 1.12
        // just clears the rump's 1.05.
        var girth = Forms.Tube(1.12f, 1.12f, .2f, .12f, 20).Turn(default, 90, 0, 0).Move(0, 0, -.25f);
        s.Add(saddle, Saddle);
        s.Add(piping, Paint.Gold);
        s.Add(girth, Saddle);
    }

    private static void Head(Sculpture s)
    {
        var neck = Limb(V(0, -.1f, 0), V(0, 1.2f, .55f), .62f, .5f);
        var skull = Ball(V(0, 1.6f, .8f), V(.78f, .66f, .76f));
        var muzzle = Ball(V(0, 1.42f, 1.5f), V(.56f, .42f, .6f));
        var head = Clay.Melt(.35f, neck, skull, muzzle);
        var jaw = Ball(V(0, 1.16f, 1.4f), V(.5f, .26f, .62f));
        s.Add(head, coat);
        s.Add(jaw, Belly);

        foreach (int side in BothSides)
        {
            var eye = Ball(V(.5f * side, 1.86f, 1.06f), V(.2f, .28f, .22f));
            var glint = Ball(V(.56f * side, 1.98f, 1.2f), .08f);
            var nostril = Ball(V(.2f * side, 1.64f, 2.02f), .06f);
            var horn = Forms.Strand([V(.3f * side, 2.1f, .5f), V(.45f * side, 2.45f, .3f), V(.42f * side, 2.75f, .05f)], [.14f, .1f, 0], 1, V(0, 2, 0));
            s.Add(eye, Paint.Pitch);
            s.Add(glint, Paint.Blank);
            s.Add(nostril, Paint.Pitch);
            s.Add(horn, Paint.Gold);
        }

        for (int i = 0; i < 3; i++)
        {
            var spike = Forms.Lathe([new(.2f, 0), new(0, .42f)], 4).Turn(default, -70, 0, 0).Move(0, 1.95f - i * .55f, .2f - i * .22f);
            s.Add(spike, Spots);
        }

        // Twenty degrees is about the slant of the neck, which goes .55 forward on a rise of 1.3.
        var collar = Forms.Tube(.62f, .58f, .18f, .12f, 16).Turn(default, 20, 0, 0).Move(0, .75f, .34f);
        var bell = Ball(V(0, .7f, 1), .16f);
        s.Add(collar, Saddle);
        s.Add(bell, Paint.Gold);
    }

    private static void Tail(Sculpture s)
    {
        // Starts .4 in front of its joint with a radius of .85, deep in the rump, so a swing opens
        // no gap.
        var tail = Forms.Strand([V(0, 0, .4f), V(0, .05f, -.9f), V(0, .35f, -2), V(0, .95f, -2.9f)], [.85f, .6f, .32f, 0], 1, V(9, 0, 0), 10, 10);
        s.Add(tail, coat);
        for (int i = 0; i < 4; i++)
        {
            var spike = Forms.Lathe([new(.2f - i * .03f, 0), new(0, .45f - i * .06f)], 4).Turn(default, -30, 0, 0).Move(0, .62f - i * .06f, -.3f - i * .6f);
            s.Add(spike, Spots);
        }
    }

    private static void Leg(Sculpture s)
    {
        var thigh = Ball(V(0, -.2f, 0), V(.5f, .75f, .65f));
        var shin = Limb(V(0, -.7f, .1f), V(.03f, -1.5f, -.15f), .38f, .28f);
        var leg = Clay.Melt(.2f, thigh, shin);
        var foot = Ball(V(.03f, -1.86f, .14f), V(.4f, .24f, .6f));
        var innerClaw = Ball(V(-.16f, -1.92f, .66f), V(.13f, .13f, .16f));
        var outerClaw = Ball(V(.2f, -1.92f, .66f), V(.13f, .13f, .16f));
        s.Add(leg, coat);
        s.Add(foot, coat);
        s.Add(innerClaw, Belly);
        s.Add(outerClaw, Belly);
    }

    private static void Arm(Sculpture s)
    {
        var arm = Limb(V(0, 0, 0), V(.12f, -.45f, .35f), .18f, .13f);
        var hand = Ball(V(.12f, -.5f, .46f), .15f);
        s.Add(arm, coat);
        s.Add(hand, Belly);
    }

    /// <summary>
    /// The cache key is the name of the shape's method, so both legs share one mesh. Two different
    /// shapes under one method name would share a key as well, so give each its own named method.
    /// </summary>
    private static SceneObject Part(string name, SceneObject parent, Vector3 place, Action<Sculpture> shape)
    {
        var part = new SceneObject(name, parent) { LocalPosition = place };
        part.Add(new MeshRenderer
        {
            Mesh = MeshCache.Get(new("mount-" + shape.Method.Name, () =>
            {
                var sculpture = new Sculpture { Cell = .09f, Tolerance = .012f };
                shape(sculpture);
                return sculpture.Make();
            })),
        });
        return part;
    }
}
