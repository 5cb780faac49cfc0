/*
 * Builds a horse from two meshes, a body and a leg used four times, and shows it in three ways: a
 * looping gallop, a timed entrance and a still ghost of light. All three start from Figure, which
 * hangs the legs on the body and names the parts. Clips address these by paths such as horse/foreL
 * and Ghost looks them up by name, so a name changed in the table has to change in the clips too.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Effects;

/// <summary>The Lance Knight's white charger, in the colours of a tournament.</summary>
internal static class Horse
{
    private const int Coat = Paint.Ivory, Hair = Paint.Gold, Cloth = Paint.Blue, Dark = Paint.Pitch, Nose = 0xc8b8b0;
    private const float Stride = 0.36f;
    /// <summary>
    /// Phase is a share of one stride: right legs run .12 ahead of left ones, and the hind pair is
    /// half a stride from the fore pair. Ghost tells fore legs by a hip z above 0.
    /// </summary>
    private static readonly (string Name, Vector3 Hip, float Phase)[] legs =
    [
        ("foreL", V(-.6f, 2.1f, 1.1f), 0), ("foreR", V(.6f, 2.1f, 1.1f), .12f),
        ("hindL", V(-.6f, 2.1f, -1.1f), .5f), ("hindR", V(.6f, 2.1f, -1.1f), .62f),
    ];

    private static readonly Recipe body = new("prop-horse", () =>
    {
        var trunk = Ball(V(0, 2.7f, 0), V(1.05f, 1, 1.8f));
        var neck = Limb(V(0, 3, 1.1f), V(0, 4.6f, 1.8f), .88f, .56f);
        var head = Limb(V(0, 4.95f, 1.95f), V(0, 4.3f, 3.15f), .74f, .46f);
        var muzzle = head.Grow(.04f).Keep(Ball(V(0, 4.1f, 3.5f), .65f));
        var bridle = head.Grow(.07f).Keep(Block(V(0, 4.5f, 2.8f), V(1, 1, .09f)).Turn(V(0, 4.5f, 2.8f), 28, 0, 0));
        var ears = Limb(V(.38f, 5.5f, 1.7f), V(.5f, 6.15f, 1.6f), .2f, .05f).Mirror();
        var eyes = Clay.Join(Ball(V(.62f, 5.05f, 2.25f), V(.15f, .21f, .17f)), Ball(V(.24f, 4.36f, 3.56f), .09f)).Mirror();
        var mane = Clay.Melt(.15f, Ball(V(0, 5.7f, 2.05f), V(.28f, .3f, .42f)), Ball(V(0, 5.3f, 1.2f), V(.3f, .5f, .45f)),
            Ball(V(0, 4.6f, .95f), V(.32f, .5f, .45f)), Ball(V(0, 3.95f, .65f), V(.3f, .42f, .42f)));
        var tail = Forms.Strand([V(0, 3.1f, -1.6f), V(0, 3.5f, -2.4f), V(0, 2.7f, -3), V(0, 2, -3.5f)], [.16f, .42f, .36f, 0], 1, V(9, 0, 0), 8, 8);
        var blanket = trunk.Grow(.08f).Keep(Block(V(0, 3.2f, -.25f), V(2, .95f, .95f), .2f));
        // Grown less than the blanket, .05 against .08, but cut wider, 1.15 against .95, so that
        // it shows only as a border.
        var hem = trunk.Grow(.05f).Keep(Block(V(0, 3.2f, -.25f), V(2, 1.15f, 1.15f), .2f));
        return new Sculpture { Cell = .1f, Tolerance = .014f }
            .Add(Clay.Melt(.35f, trunk, neck, head).Melt(.1f, ears), Coat).Add(eyes, Dark, cell: .05f)
            .Add(muzzle, Nose).Add(bridle, Cloth, cell: .06f).Add(mane, Hair).Add(tail, Hair).Add(blanket, Cloth).Add(hem, Hair).Make();
    });

    /// <summary>
    /// Modelled with the hip near the origin, so that turning the part swings it from there. The
    /// hoof ends at -2.1 and the hips sit at 2.1, which puts the feet at height 0.
    /// </summary>
    private static readonly Recipe leg = new("prop-horse-leg", () => new Sculpture { Cell = .1f, Tolerance = .014f }
        .Add(Limb(V(0, .2f, 0), V(0, -1.6f, 0), .44f, .27f), Coat).Add(Forms.Lathe([new(.4f, -2.1f), new(.31f, -1.65f)], 10), Hair).Make());

    /// <summary>At full gallop.</summary>
    public static SceneObject Galloping(SceneObject whole, float size)
    {
        // Halving t under the absolute value gives one hop a stride: 0 at the start, .45 at .18 s
        // and 0 again at .36 s, where the clip loops without a jump.
        var gallop = new ClipDraft("gallop", Stride, loops: true)
            .Move("horse", t => V(0, .45f * MathF.Abs(Swing(t / 2, 0)), 0)).Turn("horse", t => V(7 * Swing(t, .25f), 0, 0));
        foreach (var (name, _, phase) in legs) gallop.Turn("horse/" + name, t => V(52 * Swing(t, phase), 0, 0));
        // The size goes on a part above the horse, which leaves the horse's own movement to the
        // clip.
        var stand = whole.AddPart("stand");
        stand.LocalScale = new(size);
        var horse = Figure(stand);
        stand.Playing(gallop);
        return horse;
    }

    /// <summary>It comes out of a puff of dust, rears, stamps and leaps away.</summary>
    /// <param name="turn">Degrees to the right, so that a close-up shows it from the side.</param>
    public static SceneObject Arriving(Vector3 at, float turn)
    {
        // The hind legs turn 30 against the body's -28, so they stay nearly upright while it
        // rears. At 1.12 s the leap ends with the horse shrunk to nothing, before the clip's 1.5 s
        // are over.
        var arrival = new ClipDraft("robot_spawn", 1.5f) { PlayedAt = 0.7f }
            .Size("horse", (0, 0, 0, 0), (.18f, 1, 1, 1, Ease.OutBack), (1.02f, 1, 1, 1), (1.12f, 0, 0, 0))
            .Turn("horse", (0, 0, 0, 0), (.4f, -28, 0, 0, Ease.Out), (.62f, -25, 0, 0), (.8f, 0, 0, 0, Ease.In))
            .Move("horse", (0, 0, 0, 0), (.4f, 0, .7f, 0, Ease.Out), (.62f, 0, .6f, 0), (.8f, 0, 0, 0, Ease.In), (1.12f, 0, 1, 1, Ease.InHard))
            .Turn("horse/foreL", (0, 0, 0, 0), (.3f, -70, 0, 0), (.5f, -20, 0, 0), (.65f, -60, 0, 0), (.8f, 0, 0, 0))
            .Turn("horse/foreR", (0, 0, 0, 0), (.3f, -20, 0, 0), (.5f, -70, 0, 0), (.8f, 0, 0, 0))
            .Turn("horse/hindL", (0, 0, 0, 0), (.4f, 30, 0, 0), (.8f, 0, 0, 0)).Turn("horse/hindR", (0, 0, 0, 0), (.4f, 30, 0, 0), (.8f, 0, 0, 0))
            .Event(.02f, "Spawn").Event(.78f, "FootStep", -1).Event(.84f, "FootStep", 1);
        var ride = new SceneObject("ride");
        var horse = Figure(ride);
        (horse.LocalPosition, horse.LocalEuler) = (at, new(0, turn, 0));
        ride.Add(new ClipPlayer(arrival.Make()));
        return ride;
    }

    /// <summary>Its shape in light, stretched out in a leap.</summary>
    public static void Ghost(SceneObject whole, Colour colour, float seconds)
    {
        var horse = Figure(whole);
        foreach (var (name, hip, _) in legs) horse.Part(name).LocalEuler = new(hip.Z > 0 ? -55 : 55, 0, 0);
        // The array fixes the list first, as the loop adds components to the objects it goes
        // through.
        foreach (var skin in horse.GetComponentsBelow<MeshRenderer>().ToArray())
        {
            // Solid gave these parts the shared Figures material; a new one for each leaves all
            // other figures as they are.
            skin.Material = new() { Shade = Shade.Glow, Cover = 0.4f, Tint = colour, HasOutline = false, CastsShadow = false };
            skin.Object.Add(new Flare { duration = seconds, startScale = Vector3.One, fadeFrom = 0.1f });
        }
    }

    private static SceneObject Figure(SceneObject whole)
    {
        var horse = whole.Solid(body);
        horse.Name = "horse";
        foreach (var (name, hip, _) in legs) horse.Solid(leg, 1, hip).Name = name;
        return horse;
    }

    /// <summary>
    /// One full sine a stride: with phase 0 it reaches 1 after .09 s, a quarter of .36.
    /// </summary>
    private static float Swing(float t, float phase) => MathF.Sin((t / Stride + phase) * MathF.Tau);
}
