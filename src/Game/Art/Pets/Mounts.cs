using Drumroad.Game.Art.Effects;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Pets;

/// <summary>The dinosaur on which knights ride through a whole stage.</summary>
internal static class Mounts
{
    private const int Hide = 0x3fae94, Deep = 0x2a7a74, Belly = Paint.Parchment, Spots = Paint.Orange, Saddle = 0xc8343c, Gold = Paint.Gold, Dark = Paint.Pitch;
    private const float Stride = 0.62f;
    private static readonly Dye coat = Dye.Fade(Deep, Hide, V(0, -1, 0), V(0, .8f, 0));

    public static SceneObject Dinosaur()
    {
        var mount = new SceneObject("dino_ride");
        var body = Part("body", mount, V(0, 2.3f, 0), Body);
        var shadow = new SceneObject("shadow", mount) { LocalPosition = new(0, 0.12f, 0) };
        shadow.Add(new BlobShadow { Radius = 2.6f });
        Part("neck", body, V(0, .5f, 1.2f), Head);
        Part("tail", body, V(0, .1f, -1.3f), Tail);
        foreach (int side in (int[])[-1, 1])
        {
            var leg = Part(side < 0 ? "legL" : "legR", body, V(.95f * side, -.2f, -.1f), Leg);
            leg.LocalScale = new(side, 1, 1);
            var arm = Part(side < 0 ? "armL" : "armR", body, V(.75f * side, .1f, 1.05f), Arm);
            arm.LocalScale = new(side, 1, 1);
        }
        body.AddPart("seat", V(0, 0.55f, -0.2f));
        mount.Add(new ClipPlayer(Run(), Lean("turn_left", 1), Lean("turn_right", -1), Jump(), Yawn()) { Default = "run" });
        return mount;
    }

    private static Clip Run() => new ClipDraft("run", Stride, loops: true)
        .Move("body", t => V(0, .22f * MathF.Abs(MathF.Sin(t / Stride * MathF.Tau)), 0))
        .Turn("body", t => V(3 * MathF.Sin(t / Stride * 2 * MathF.Tau), 0, 4 * MathF.Sin(t / Stride * MathF.Tau)))
        .Turn("body/neck", t => V(-6 * MathF.Sin(t / Stride * 2 * MathF.Tau + 1), 0, 0))
        .Turn("body/tail", t => V(5 * MathF.Sin(t / Stride * 2 * MathF.Tau), 14 * MathF.Sin(t / Stride * MathF.Tau + .6f), 0))
        .Turn("body/legL", t => V(44 * MathF.Sin(t / Stride * MathF.Tau), 0, 0)).Turn("body/legR", t => V(-44 * MathF.Sin(t / Stride * MathF.Tau), 0, 0))
        .Turn("body/armL", t => V(-16 * MathF.Sin(t / Stride * MathF.Tau), 0, 0)).Turn("body/armR", t => V(16 * MathF.Sin(t / Stride * MathF.Tau), 0, 0))
        .Event(Stride * 0.3f, "FootStep", -1).Event(Stride * 0.8f, "FootStep", 1).Make();

    private static Clip Lean(string name, int side) => new ClipDraft(name, 0.8f) { PlayedAt = 0.2f }
        .Turn("body", (0, 0, 0, 0), (0.2f, 0, 6 * side, 9 * side), (0.8f, 0, 0, 0)).Make();

    private static Clip Jump() => new ClipDraft("jump", 0.9f) { PlayedAt = 0.3f }
        .Move("body", (0, 0, 0, 0), (0.15f, 0, -0.5f, 0), (0.45f, 0, 2.6f, 0, Ease.Out), (0.75f, 0, 0, 0, Ease.In), (0.82f, 0, -0.35f, 0), (0.9f, 0, 0, 0))
        .Turn("body", (0, 0, 0, 0), (0.15f, 10, 0, 0), (0.4f, -22, 0, 0), (0.75f, 10, 0, 0), (0.9f, 0, 0, 0))
        .Turn("body/legL", (0, 0, 0, 0), (0.4f, 40, 0, 0), (0.75f, -10, 0, 0), (0.9f, 0, 0, 0)).Turn("body/legR", (0, 0, 0, 0), (0.4f, 46, 0, 0), (0.75f, -14, 0, 0), (0.9f, 0, 0, 0))
        .Event(0.78f, "FootStep", -1).Event(0.78f, "FootStep", 1).Make();

    /// <summary>At the end it stretches, sits a little and looks around.</summary>
    private static Clip Yawn() => new ClipDraft("yarn", 3, loops: true) { PlayedAt = 0.2f }
        .Move("body", (0, 0, 0, 0), (1, 0, -0.25f, 0), (2, 0, -0.2f, 0), (3, 0, 0, 0))
        .Turn("body/neck", (0, 0, 0, 0), (0.8f, -34, 0, 0), (1.5f, -30, 12, 6), (2.2f, 8, -22, 0), (3, 0, 0, 0))
        .Turn("body/tail", (0, 0, -16, 0), (1.5f, 0, 16, 0), (3, 0, -16, 0))
        .Turn("body/legL", (0, 0, 0, 0), (1.5f, -6, 0, 0), (3, 0, 0, 0)).Turn("body/legR", (0, 0, 0, 0), (1.5f, 6, 0, 0), (3, 0, 0, 0)).Make();

    private static void Body(Sculpture s)
    {
        s.Add(Clay.Melt(.5f, Ball(V(0, 0, -.2f), V(1.05f, 1, 1.45f)), Ball(V(0, .25f, .9f), V(.75f, .8f, .8f))), coat);
        s.Add(Ball(V(0, -.3f, .35f), V(.8f, .75f, 1.15f)), Belly);
        foreach (var (x, y, z) in new[] { (.8f, .5f, -.7f), (-.75f, .55f, -.5f), (.9f, .1f, -.2f), (-.9f, .15f, -.95f), (.55f, .7f, -1.1f) }) s.Add(Ball(V(x, y, z), V(.2f, .2f, .24f)), Spots);
        s.Add(Clay.Melt(.2f, Ball(V(0, .86f, -.2f), V(.72f, .2f, .78f)), Ball(V(0, 1.15f, -.95f), V(.55f, .32f, .16f))), Saddle);
        s.Add(Ring(V(0, .82f, -.2f), .74f, .07f), Gold);
        s.Add(Forms.Tube(1.12f, 1.12f, .2f, .12f, 20).Turn(default, 90, 0, 0).Move(0, 0, -.25f), Saddle);
    }

    private static void Head(Sculpture s)
    {
        s.Add(Clay.Melt(.35f, Limb(V(0, -.1f, 0), V(0, 1.2f, .55f), .62f, .5f), Ball(V(0, 1.6f, .8f), V(.78f, .66f, .76f)), Ball(V(0, 1.42f, 1.5f), V(.56f, .42f, .6f))), coat);
        s.Add(Ball(V(0, 1.16f, 1.4f), V(.5f, .26f, .62f)), Belly);
        foreach (int side in (int[])[-1, 1])
        {
            s.Add(Ball(V(.5f * side, 1.86f, 1.06f), V(.2f, .28f, .22f)), Dark).Add(Ball(V(.56f * side, 1.98f, 1.2f), .08f), Paint.Blank).Add(Ball(V(.2f * side, 1.64f, 2.02f), .06f), Dark);
            s.Add(Forms.Strand([V(.3f * side, 2.1f, .5f), V(.45f * side, 2.45f, .3f), V(.42f * side, 2.75f, .05f)], [.14f, .1f, 0], 1, V(0, 2, 0)), Gold);
        }
        for (int i = 0; i < 3; i++) s.Add(Forms.Lathe([new(.2f, 0), new(0, .42f)], 4).Turn(default, -70, 0, 0).Move(0, 1.95f - i * .55f, .2f - i * .22f), Spots);
        s.Add(Forms.Tube(.62f, .58f, .18f, .12f, 16).Turn(default, 20, 0, 0).Move(0, .75f, .34f), Saddle).Add(Ball(V(0, .7f, 1), .16f), Gold);
    }

    private static void Tail(Sculpture s)
    {
        s.Add(Forms.Strand([V(0, 0, .4f), V(0, .05f, -.9f), V(0, .35f, -2), V(0, .95f, -2.9f)], [.85f, .6f, .32f, 0], 1, V(9, 0, 0), 10, 10), coat);
        for (int i = 0; i < 4; i++) s.Add(Forms.Lathe([new(.2f - i * .03f, 0), new(0, .45f - i * .06f)], 4).Turn(default, -30, 0, 0).Move(0, .62f - i * .06f, -.3f - i * .6f), Spots);
    }

    private static void Leg(Sculpture s) => s
        .Add(Clay.Melt(.2f, Ball(V(0, -.2f, 0), V(.5f, .75f, .65f)), Limb(V(0, -.7f, .1f), V(.03f, -1.5f, -.15f), .38f, .28f)), coat)
        .Add(Ball(V(.03f, -1.86f, .14f), V(.4f, .24f, .6f)), coat).Add(Ball(V(-.16f, -1.92f, .66f), V(.13f, .13f, .16f)), Belly).Add(Ball(V(.2f, -1.92f, .66f), V(.13f, .13f, .16f)), Belly);

    private static void Arm(Sculpture s) => s.Add(Limb(V(0, 0, 0), V(.12f, -.45f, .35f), .18f, .13f), coat).Add(Ball(V(.12f, -.5f, .46f), .15f), Belly);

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
