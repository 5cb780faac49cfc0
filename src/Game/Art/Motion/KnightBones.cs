/*
 * Solves one pose: Solve takes places, directions and angles of the parts and yields a turn for
 * each bone relative to its parent, plus an offset for the hips. It works in the knight's own
 * space from hips over spine to chest, since the arms hang on the chest and the legs on the hips.
 * Reach and Stand then give each limb to Bend and make the results local. Tumble and Lift come
 * last and alter only the hips, which carry the finished figure along.
 */
using Drumroad.Game.Art.Knights;

namespace Drumroad.Game.Art.Motion;

/// <summary>The turns of all bones that put a knight's parts where an animator wants them.</summary>
internal sealed class KnightBones
{
    // Hands stay out of these, whatever is drawn.
    private static readonly Vector3 Belly = new(0, 1.35f, 0), BellyRadii = new(0.66f, 0.95f, 0.6f);
    private static readonly Vector3 Skull = new(0, 3.06f, 0), SkullRadii = new(1.12f, 1.02f, 1.04f);
    /// <summary>
    /// Tumble turns the whole figure about this point, so a roll spins it around its middle and not
    /// around its feet.
    /// </summary>
    private static readonly Vector3 Middle = new(0, 1.9f, 0);
    /// <summary>How much of the way to the hand the shoulder goes along.</summary>
    private const float Shrug = 0.16f;

    /// <summary>
    /// Places are in the knight's space, not relative to a parent, so a bone's offset is the
    /// difference of two of them. Filled once and only read later, as drafts may be solved on
    /// several threads.
    /// </summary>
    private static readonly Dictionary<string, Vector3> rest = KnightRig.Bones.ToDictionary(b => b.Path, b => b.Place);
    private static readonly Arm rightArm = new(KnightRig.ClavicleR, KnightRig.UpperArmR, KnightRig.ForearmR, KnightRig.HandR);
    private static readonly Arm leftArm = new(KnightRig.ClavicleL, KnightRig.UpperArmL, KnightRig.ForearmL, KnightRig.HandL);

    private readonly Dictionary<string, Quaternion> turns = [];

    /// <summary>
    /// An offset from the rest place; without a tumble it equals the Hips part plus Lift.
    /// </summary>
    public Vector3 Hips { get; private set; }
    public Quaternion this[string bone] => turns[bone];

    /// <summary>Without a turn given for it, the spine bends evenly between hips and chest.</summary>
    public static KnightBones Solve(Func<Part, Vector3> part, Quaternion? straightSpine = null)
    {
        var bones = new KnightBones { Hips = part(Part.Hips) };
        var hips = Maths.Euler(part(Part.HipsTurn));
        var chest = Maths.Euler(part(Part.Chest));
        var spine = straightSpine ?? Quaternion.Slerp(hips, chest, 0.5f);
        bones.turns[KnightRig.Hips] = hips;
        // Conjugate(parent) * turn takes the parent's share out: hips at 10 and chest at 30
        // degrees about one axis put the spine at 20, and spine and chest each get a local turn of
        // 10.
        bones.turns[KnightRig.Spine] = Quaternion.Conjugate(hips) * spine;
        bones.turns[KnightRig.Chest] = Quaternion.Conjugate(spine) * chest;
        // The head's angles count in the knight's space, so a leaning chest does not tip the face.
        bones.turns[KnightRig.Head] = Quaternion.Conjugate(chest) * Maths.Euler(part(Part.Head));

        var hipsPlace = rest[KnightRig.Hips] + bones.Hips;
        var spinePlace = hipsPlace + Vector3.Transform(rest[KnightRig.Spine] - rest[KnightRig.Hips], hips);
        var chestPlace = spinePlace + Vector3.Transform(rest[KnightRig.Chest] - rest[KnightRig.Spine], spine);
        Vector3 right = part(Part.HandR), left = part(Part.HandL);
        // A Grasp other than 0 overrides HandL: the left hand sits that far along the right hand's
        // blade, whose direction must then not be zero.
        if (part(Part.Grasp).X is var along and not 0) left = right + Vector3.Normalize(part(Part.BladeR)) * along;
        bones.Reach(chestPlace, chest, right, part(Part.BladeR), part(Part.ElbowR), rightArm);
        bones.Reach(chestPlace, chest, left, part(Part.BladeL), part(Part.ElbowL), leftArm);
        bones.Stand(hipsPlace, hips, part(Part.FootR), part(Part.SoleR), KnightRig.ThighR, KnightRig.CalfR, KnightRig.FootR);
        bones.Stand(hipsPlace, hips, part(Part.FootL), part(Part.SoleL), KnightRig.ThighL, KnightRig.CalfL, KnightRig.FootL);

        var cape = part(Part.Cape);
        bones.turns[KnightRig.Cape] = Maths.Euler(cape.X, 0, cape.Y);
        bones.turns[KnightRig.CapeHem] = Maths.Euler(cape.Z, 0, cape.Y * 0.6f);

        var tumble = Maths.Euler(part(Part.Tumble));
        // Only now, because hands and feet were solved for an upright figure; the local turns
        // below the hips stay valid when the hips take the tumble.
        bones.turns[KnightRig.Hips] = tumble * hips;
        bones.Hips = Middle + Vector3.Transform(hipsPlace - Middle, tumble) - rest[KnightRig.Hips] + part(Part.Lift);
        return bones;
    }

    private void Reach(Vector3 chestPlace, Quaternion chest, Vector3 hand, Vector3 blade, Vector3 elbow, Arm arm)
    {
        var (clavicle, upperArm, forearm, wrist) = arm;
        // Hands are pushed out of the body while still in rest space, then carried along by the
        // chest. The skull goes last, so it wins where the two ellipsoids overlap.
        var goal = chestPlace + Vector3.Transform(KeepOut(KeepOut(hand, Belly, BellyRadii), Skull, SkullRadii) - rest[KnightRig.Chest], chest);
        var clavicleAt = chestPlace + Vector3.Transform(rest[clavicle] - rest[KnightRig.Chest], chest);
        var outwards = Vector3.Transform(rest[upperArm] - rest[clavicle], chest);
        var collar = Quaternion.Slerp(Quaternion.Identity, Maths.Between(outwards, goal - clavicleAt), Shrug) * chest;
        var shoulder = clavicleAt + Vector3.Transform(rest[upperArm] - rest[clavicle], collar);
        var (upper, lower, bend) = Bend(shoulder, goal, rest[upperArm], rest[forearm], rest[wrist], -Vector3.UnitZ, Vector3.Transform(elbow, chest));
        // Without a blade direction the fist keeps the forearm's turn, which leaves the wrist
        // straight.
        var fist = blade == Vector3.Zero ? lower : Maths.LookRotation(Vector3.Transform(blade, chest), bend - goal)!.Value;
        turns[clavicle] = Quaternion.Conjugate(chest) * collar;
        turns[upperArm] = Quaternion.Conjugate(collar) * upper;
        turns[forearm] = Quaternion.Conjugate(upper) * lower;
        turns[wrist] = Quaternion.Conjugate(lower) * fist;
    }

    private void Stand(Vector3 hipsPlace, Quaternion hips, Vector3 ankle, Vector3 sole, string thigh, string calf, string foot)
    {
        var joint = hipsPlace + Vector3.Transform(rest[thigh] - rest[KnightRig.Hips], hips);
        // The ankle is not turned with the hips, so feet stay planted; the knee points 0.6 of the
        // way from the hips' heading to the sole's.
        var ahead = Vector3.Transform(Vector3.UnitZ, Quaternion.Slerp(hips, Maths.Euler(0, sole.Y, 0), 0.6f));
        var (upper, lower, _) = Bend(joint, ankle, rest[thigh], rest[calf], rest[foot], Vector3.UnitZ, ahead);
        turns[thigh] = Quaternion.Conjugate(hips) * upper;
        turns[calf] = Quaternion.Conjugate(upper) * lower;
        turns[foot] = Quaternion.Conjugate(lower) * Maths.Euler(sole);
    }

    /// <summary>Bends a limb of two bones so that its end comes to a goal, or as near as it can.</summary>
    private static (Quaternion Upper, Quaternion Lower, Vector3 Bend) Bend(
        Vector3 root, Vector3 goal, Vector3 restRoot, Vector3 restBend, Vector3 restEnd, Vector3 restSide, Vector3 side)
    {
        Vector3 upperRest = restBend - restRoot, lowerRest = restEnd - restBend;
        float a = upperRest.Length(), b = lowerRest.Length();
        var way = goal - root;
        float far = way.Length();
        // A goal on the root itself gives no direction, so the limb points down.
        way = far < 1e-4f ? -Vector3.UnitY : way / far;
        // Keeps the triangle solvable: with both bones 0.5 long, a goal 2 away is treated as
        // 0.999, and the limb stops short, almost straight.
        far = Math.Clamp(far, MathF.Abs(a - b) + 0.02f, (a + b) * 0.999f);
        side = Vector3.Normalize(side - way * Vector3.Dot(side, way));
        // The law of cosines gives how far along the way the joint's foot lies; Pythagoras then
        // gives its distance to the side.
        float along = (a * a + far * far - b * b) / (2 * far);
        var bend = root + way * along + side * MathF.Sqrt(MathF.Max(0, a * a - along * along));
        var end = root + way * far;
        // Both bones share one hinge, so the joint folds without twisting.
        var hinge = Vector3.Cross(way, side);
        var upper = Turn(upperRest, Vector3.Cross(upperRest, restSide), bend - root, hinge);
        var lower = Turn(lowerRest, Vector3.Cross(lowerRest, restSide), end - bend, hinge);
        return (upper, lower, bend);
    }

    /// <summary>The turn that brings one direction with its hinge onto another.</summary>
    private static Quaternion Turn(Vector3 from, Vector3 fromHinge, Vector3 to, Vector3 toHinge) =>
        Quaternion.CreateFromRotationMatrix(Matrix4x4.Transpose(Frame(from, fromHinge)) * Frame(to, toHinge));

    private static Matrix4x4 Frame(Vector3 x, Vector3 y)
    {
        x = Vector3.Normalize(x);
        y = Vector3.Normalize(y - x * Vector3.Dot(x, y));
        var z = Vector3.Cross(x, y);
        return new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1);
    }

    private static Vector3 KeepOut(Vector3 point, Vector3 centre, Vector3 radii)
    {
        var way = (point - centre) / radii;
        float depth = way.Length();
        // Inside, the point moves out from the centre to the surface: (0.3, 1.35, 0.3) in the
        // belly has depth 0.676 and lands at (0.444, 1.35, 0.444). At the very centre there is no
        // way out to choose, so it stays.
        return depth is >= 1 or < 1e-4f ? point : centre + way / depth * radii;
    }

    private sealed record Arm(string Clavicle, string UpperArm, string Forearm, string Wrist);
}
