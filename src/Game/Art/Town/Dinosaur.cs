/*
 * Builds a two-legged mount from four modelled meshes and gives it its drawn movements. The static
 * recipes hold closures, so modelling waits until a recipe is made; Part then shifts the points so
 * that the joint lies at the origin. Build hangs the meshes on a tree of objects, each placed at
 * its joint, and hands the clips to a ClipPlayer. Both legs share one recipe, the left one
 * mirrored. The clips name their targets by path, so the path constants and the object names in
 * Build must agree.
 */
using Drumroad.Game.Art.Town.Buildings;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town;

/// <summary>Two strong legs, a saddle, and opinions. Its parts are modelled where they belong and turn about their joints.</summary>
internal static class Dinosaur
{
    private const int Skin = 0x6fc47a, Belly = Paint.Parchment, Plate = 0xff9a5a, Crease = 0x3f7a52;
    /// <summary>
    /// Paths from the mount's root, made true by the names and nesting in Build. Eyes hang on the
    /// head and the head on the body, so a turn of the body carries them along, while the legs hang
    /// on the root and stay planted.
    /// </summary>
    private const string Body = "body", Head = "body/head", Eyes = "body/head/eyes", LegL = "legL", LegR = "legR";

    /// <summary>
    /// Waist, neck and hip are measured in the whole animal's space, betweenEyes in the head's.
    /// They must stand above the recipes: static fields are filled in the order of the text, and
    /// Part receives the joint's value at that moment.
    /// </summary>
    private static readonly Vector3 waist = V(0, 1.5f, -0.2f), neck = V(0, 2.7f, 0.9f), betweenEyes = V(0, 0.9f, 0.66f), hip = V(0.85f, 1.1f, -0.3f);

    private static readonly Recipe body = Part("body", waist, s =>
    {
        var belly = Shapes.Ball(V(0, 1.75f, -0.2f), V(1, 1.05f, 1.25f));
        var throat = Shapes.Limb(V(0, 2.1f, 0.5f), V(0, 2.9f, 0.95f), 0.7f, 0.5f);
        // The root ends where the tip begins, with the same radius of 0.34, so the tail bends
        // there without a step.
        var tailRoot = Shapes.Limb(V(0, 1.3f, -1.1f), V(0.1f, 1, -2.3f), 0.7f, 0.34f);
        var tailTip = Shapes.Limb(V(0.1f, 1, -2.3f), V(0.5f, 1.3f, -3.1f), 0.34f, 0.1f);
        var torso = Clay.Melt(0.4f, belly, throat, tailRoot, tailTip);
        // 0 is belly colour, 1 is skin. Low and forward points stay pale, and distance from the
        // middle line adds green: (0, 1.2, 0.5) gives -0.36, clamped to 0, while (0, 2, -1) on the
        // back gives 4.8, clamped to 1.
        static float Greenness(Vector3 p) => Math.Clamp((p.Y - 0.9f - p.Z * 0.9f) * 2.4f + MathF.Abs(p.X) * 1.4f, 0, 1);
        var paleBelly = new Dye(p => Vector3.Lerp(Dye.ToVector(Belly), Dye.ToVector(Skin), Greenness(p)));
        s.Add(torso, paleBelly);

        foreach (int side in BothSides)
        {
            var arm = Shapes.Limb(V(side * 0.62f, 2.1f, 0.7f), V(side * 0.7f, 1.7f, 1.25f), 0.18f, 0.14f);
            s.Add(arm, Skin);
        }
        for (int i = 0; i < 4; i++)
        {
            // Each plate is smaller, lower and farther back than the last, from height 2.3 at the
            // first to 1.4 at the fourth, which follows the fall of the tail.
            var plate = Cone(0.3f - i * 0.03f, 0.55f - i * 0.05f, 4).Stand(V(0, 2.3f - i * 0.3f, -1.25f - i * 0.42f), V(0, 1, -0.5f));
            s.Add(plate, Plate);
        }

        var saddle = Shapes.Block(V(0, 2.8f, -0.3f), V(0.5f, 0.15f, 0.62f), 0.14f);
        // Turned a quarter about X, the ring stands across the body. Its radius of 1.12 just
        // clears the belly's half-width of 1; a fatter belly would swallow it.
        var girth = Forms.Tube(1.12f, 1.12f, 0.24f, 0.1f, 18).Turn(default, 90, 0, 0).Move(0, 1.8f, -0.35f);
        s.Add(saddle, 0xb8503c);
        s.Add(girth, Paint.DarkWood);
    });

    /// <summary>
    /// Modelled about its own origin, which Build sets at the neck, so the joint is zero and
    /// nothing is shifted.
    /// </summary>
    private static readonly Recipe head = Part("head", default, s =>
    {
        var skull = Shapes.Ball(V(0, 0.65f, 0.1f), V(0.82f, 0.72f, 0.8f));
        var snout = Shapes.Ball(V(0, 0.42f, 0.85f), V(0.68f, 0.46f, 0.66f));
        var face = Clay.Melt(0.25f, skull, snout);
        var paleJaw = new Dye(p => Dye.ToVector(p.Y < 0.28f ? Belly : Skin));
        s.Add(face, paleJaw);
        foreach (int side in BothSides)
        {
            var nostril = Shapes.Ball(V(side * 0.24f, 0.68f, 1.42f), 0.07f);
            var cheek = Forms.Dome(0.15f, 0.03f, 9).Stand(V(side * 0.66f, 0.5f, 0.98f), V(side * 0.9f, 0, 1));
            // A ball of radius 0.07 is hardly wider than the 0.11 cell that Part sets, so it asks
            // for a finer one.
            s.Add(nostril, Crease, cell: 0.06f);
            s.Add(cheek, 0xffb08a);
        }

        var smile = Forms.Strand([V(-0.5f, 0.32f, 1.25f), V(0, 0.2f, 1.52f), V(0.5f, 0.32f, 1.25f)], [0.03f, 0.035f, 0.03f], 1, V(0, 5, 0), 5, 6);
        s.Add(smile, Crease);
        for (int i = 0; i < 3; i++)
        {
            // The lean grows with i, from upright to (0, 1, -0.5), the direction in which the
            // tail's plates stand.
            var plate = Cone(0.24f, 0.44f, 4).Stand(V(0, 1.3f - i * 0.16f, 0.1f - i * 0.4f), V(0, 1, -0.25f * i));
            s.Add(plate, Plate);
        }

        var collar = Forms.Tube(0.62f, 0.72f, 0.26f, 0.16f, 14).Move(0, -0.08f, 0.05f);
        s.Add(collar, Paint.Blue);
    });

    /// <summary>
    /// The eyes share height 0.9 and depth 0.66 with their joint. A blink squeezes Y about that
    /// joint, so they close where they are instead of sliding over the face.
    /// </summary>
    private static readonly Recipe eyes = Part("eyes", betweenEyes, s => Resident.Eyes(s, V(0.5f, 0.9f, 0.66f), 0.2f));

    /// <summary>
    /// Modelled on the +X side for the right leg; Build mirrors it for the left, so whatever is
    /// added here appears on both.
    /// </summary>
    private static readonly Recipe leg = Part("leg", hip, s =>
    {
        var thigh = Shapes.Ball(V(0.85f, 0.95f, -0.3f), V(0.42f, 0.7f, 0.62f));
        var foot = Shapes.Ball(V(0.88f, 0.2f, 0.15f), V(0.38f, 0.22f, 0.62f));
        var limb = Clay.Melt(0.12f, thigh, foot);
        s.Add(limb, Skin);
        for (int i = -1; i <= 1; i++)
        {
            var claw = Cone(0.1f, 0.22f, 6).Turn(default, 90, 0, 0).Move(0.88f + i * 0.2f, 0.12f, 0.68f);
            s.Add(claw, Belly);
        }
    });

    public static IEnumerable<Recipe> Recipes => [body, head, eyes, leg];

    /// <summary>The place of whoever rides is the child "body/d_ride", two units below the saddle's knight.</summary>
    public static SceneObject Build(string name, SceneObject? parent, Material skin)
    {
        var dino = new SceneObject(name, parent);
        SceneObject Add(string part, SceneObject above, Vector3 joint, Recipe recipe)
        {
            var o = new SceneObject(part, above) { LocalPosition = joint };
            o.Add(new MeshRenderer { Recipe = recipe, Material = skin });
            return o;
        }
        // Children are placed relative to their parent's joint, hence neck - waist, which is (0,
        // 1.2, 1.1). If the waist moves, head and rider keep their places on the animal.
        var torso = Add("body", dino, waist, body);
        var skull = Add("head", torso, neck - waist, head);
        Add("eyes", skull, betweenEyes, eyes);
        _ = new SceneObject("d_ride", torso) { LocalPosition = V(0, 0.38f, -0.25f) - waist };
        Add("legR", dino, hip, leg);
        // Scaling X by -1 about the hip makes the left leg. A pitch about X is unchanged by that
        // mirror, so equal angles swing both legs the same way.
        Add("legL", dino, hip with { X = -hip.X }, leg).LocalScale = new(-1, 1, 1);
        dino.Add(new ClipPlayer([.. clips]));
        return dino;
    }

    /// <summary>
    /// Lets a model be drawn in the animal's space and still turn about its joint: the thigh's
    /// centre (0.85, 0.95, -0.3) less the hip becomes (0, -0.15, 0). Normals need no change, since
    /// a shift turns nothing.
    /// </summary>
    private static Recipe Part(string name, Vector3 joint, Action<Sculpture> model) => new("town-dinosaur-" + name, () =>
    {
        var s = new Sculpture { Cell = 0.11f, Tolerance = 0.014f, ShadeReach = 0.8f };
        model(s);
        var mesh = s.Make();
        return new() { Points = [.. mesh.Points.Select(p => p - joint)], Normals = mesh.Normals, Colours = mesh.Colours, Triangles = mesh.Triangles };
    });

    /// <summary>Drawn in the seconds in which they are seen; each is played at the speed that its mount gives it.</summary>
    private static readonly Clip[] clips =
    [
        new ClipDraft("idle01", 3.2f, loops: true) { PlayedAt = 0.3f }
            .Turn(Body, (0, 0, 0, 0), (1.6f, 2, 0, 0))
            .Move(Body, (0, 0, 0, 0), (1.6f, 0, -0.05f, 0))
            .Turn(Head, (0, 0, 0, 0), (1, -3, 6, 4), (2.2f, 3, -6, -3))
            .Make(),
        Gait("walk", stride: 0.62f, speed: 0.8f, swing: 30, bounce: 0.12f, lean: 4),
        Gait("run", stride: 0.42f, speed: 0.7f, swing: 46, bounce: 0.24f, lean: 12),
        new ClipDraft("eat", 3, loops: false) { PlayedAt = 0.3f }
            .Turn(Body, (0, 0, 0, 0), (0.6f, 28, 0, 0), (2.3f, 28, 0, 0), (3, 0, 0, 0))
            .Turn(Head,
                (0, 0, 0, 0), (0.6f, 42, 12, 0),
                (0.9f, 30, 12, 8), (1.2f, 44, 10, 0), (1.5f, 30, 8, -8), (1.8f, 44, 10, 0),
                (2.3f, 30, 0, 0), (3, 0, 0, 0))
            .Make(),
        new ClipDraft("blink", 0.2f) { PlayedAt = 0.5f }.Size(Eyes, (0, 1, 1, 1), (0.09f, 1, 0.08f, 1), (0.2f, 1, 1, 1)).Make(),
        Turn("turn_left", -1),
        Turn("turn_right", 1),
        new ClipDraft("angry", 2.2f) { PlayedAt = 0.3f }
            .Move(Body, (0, 0, 0, 0), (0.3f, 0, 0.1f, 0), (0.5f, 0, -0.12f, 0.2f), (0.8f, 0, 0.1f, 0), (1, 0, -0.12f, 0.2f), (2.2f, 0, 0, 0))
            .Turn(Body, (0, 0, 0, 0), (0.3f, -12, 0, 0), (0.55f, 14, 0, 0), (0.8f, -10, 0, 0), (1.05f, 16, 0, 0), (1.7f, 10, 0, 0), (2.2f, 0, 0, 0))
            .Turn(Head, (0, 0, 0, 0), (0.3f, -16, 0, 0), (0.6f, 10, 14, 0), (0.9f, 10, -14, 0), (1.2f, 10, 14, 0), (1.5f, 10, -14, 0), (2.2f, 0, 0, 0))
            .Turn(LegR, (0, 0, 0, 0), (0.3f, -40, 0, 0), (0.5f, 0, 0, 0), (0.8f, -40, 0, 0), (1, 0, 0, 0))
            .Make(),
        new ClipDraft("yarn", 3) { PlayedAt = 0.2f }
            .Turn(Body, (0, 0, 0, 0), (1, -14, 0, 0), (2, -14, 0, 0), (3, 0, 0, 0))
            .Turn(Head, (0, 0, 0, 0), (0.5f, 8, 0, 0), (1.2f, -36, 0, 8), (2, -38, 0, 6), (2.5f, 10, 0, 0), (3, 0, 0, 0))
            .Size(Eyes, (0, 1, 1, 1), (1, 1, 0.1f, 1), (2, 1, 0.1f, 1), (2.4f, 1, 1, 1), (3, 1, 1, 1))
            .Make(),
        new ClipDraft("jump", 0.8f) { PlayedAt = 0.4f }
            .Move(Body, (0, 0, 0, 0), (0.1f, 0, -0.3f, 0), (0.3f, 0, 0.9f, 0), (0.6f, 0, 0.3f, 0), (0.7f, 0, -0.2f, 0), (0.8f, 0, 0, 0))
            .Turn(Body, (0, 0, 0, 0), (0.3f, -16, 0, 0), (0.65f, 14, 0, 0), (0.8f, 0, 0, 0))
            .Move(LegR, (0.1f, 0, 0, 0), (0.3f, 0, 0.9f, 0), (0.62f, 0, 0, 0))
            .Move(LegL, (0.1f, 0, 0, 0), (0.3f, 0, 0.9f, 0), (0.62f, 0, 0, 0))
            .Turn(LegR, (0, 0, 0, 0), (0.35f, 34, 0, 0), (0.65f, 0, 0, 0))
            .Turn(LegL, (0, 0, 0, 0), (0.35f, 34, 0, 0), (0.65f, 0, 0, 0))
            .Make(),
    ];

    /// <summary>
    /// One cycle lasts stride seconds. The curves are whole waves over that time, so the end meets
    /// the beginning and the loop shows no jump.
    /// </summary>
    private static Clip Gait(string name, float stride, float speed, float swing, float bounce, float lean)
    {
        // Reach runs from 1 to -1 and back; Lift is a quarter cycle behind it. In a walk of 0.62
        // seconds, at 0.155, Reach is 0 and Lift is 1: LegL is 0.34 up, LegR is down and the body
        // is at the top of its bounce.
        float Reach(float t) => MathF.Cos(t / stride * MathF.Tau);
        float Lift(float t) => MathF.Sin(t / stride * MathF.Tau);
        // The legs swing in opposition, and Max(0, ...) lets a foot rise in its own half of the
        // cycle but never sink below its rest. The head takes back the body's lean and sway, so it
        // stays nearly level.
        return new ClipDraft(name, stride, loops: true) { PlayedAt = speed }
            .Turn(LegR, t => new(-swing * Reach(t), 0, 0))
            .Turn(LegL, t => new(swing * Reach(t), 0, 0))
            .Move(LegR, t => new(0, 0.34f * MathF.Max(0, -Lift(t)), 0))
            .Move(LegL, t => new(0, 0.34f * MathF.Max(0, Lift(t)), 0))
            .Move(Body, t => new(0, bounce * MathF.Abs(Lift(t)), 0))
            .Turn(Body, t => new(lean, 5 * Reach(t), 3 * Lift(t)))
            .Turn(Head, t => new(-lean + 4 * Lift(2 * t), -5 * Reach(t), 0))
            .Make();
    }

    /// <summary>
    /// Side is -1 or 1 and flips yaw and roll but not pitch. The head's turn adds to the body's,
    /// since it hangs on it: after half a second it looks 16 + 40 = 56 degrees aside.
    /// </summary>
    private static Clip Turn(string name, int side) => new ClipDraft(name, 2.6f) { PlayedAt = 0.3f }
        .Turn(Body, (0, 0, 0, 0), (0.5f, 0, side * 16, 0), (1.9f, 0, side * 16, 0), (2.6f, 0, 0, 0))
        .Turn(Head, (0, 0, 0, 0), (0.5f, 0, side * 40, 0), (1.1f, -6, side * 44, side * 8), (1.9f, 0, side * 40, 0), (2.6f, 0, 0, 0))
        .Make();
}
