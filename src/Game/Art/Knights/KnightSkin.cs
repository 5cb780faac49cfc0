/*
 * Gives each point of a body's mesh the two bones that move it and the first one's share. The
 * functions take a point in the bind pose and are made from a few patterns: one bone, a fixed
 * share, a joint at a height, or a chain. Bones are named by their index in KnightRig.Bones, so
 * BindPoses and BonesOf keep that same order.
 */
namespace Drumroad.Game.Art.Knights;

/// <summary>Which bones move the points of a knight's body. A side is -1 for the left and 1 for the right.</summary>
internal static class KnightSkin
{
    /// <summary>
    /// Must stay above the properties below: static fields are set in the order they are written,
    /// and Stiff looks up its bone here at once. A byte leaves room for 256 bones.
    /// </summary>
    private static readonly Dictionary<string, byte> numbers = KnightRig.Bones.Index().ToDictionary(bone => bone.Item.Path, bone => (byte)bone.Index);

    /// <summary>Matrices from the body's space into each bone's, as the bones stand when built.</summary>
    public static Matrix4x4[] BindPoses { get; } = [.. KnightRig.Bones.Select(bone => Matrix4x4.CreateTranslation(-bone.Place))];

    public static Func<Vector3, Skinning> Chest { get; } = Stiff(KnightRig.Chest);
    public static Func<Vector3, Skinning> Spine { get; } = Stiff(KnightRig.Spine);
    public static Func<Vector3, Skinning> Hips { get; } = Stiff(KnightRig.Pelvis);

    /// <summary>
    /// At y 1.2 the share is .2 / .4, half spine and half pelvis; from 1.8 up the chest rules
    /// alone, and below 1.0 the pelvis.
    /// </summary>
    public static Func<Vector3, Skinning> Torso { get; } = p => p.Y > 1.62f
        ? Blend(KnightRig.Chest, KnightRig.Spine, (p.Y - 1.45f) / .35f)
        : Blend(KnightRig.Spine, KnightRig.Pelvis, (p.Y - 1.0f) / .4f);

    /// <summary>Cloth around the legs: it follows the hips above and the nearer leg below.</summary>
    public static Func<Vector3, Skinning> Skirt { get; } = p =>
    {
        // At x 0 the side is 0 and the pelvis has all, so the cloth does not tear where the nearer
        // leg changes. At most .58 reaches Blend, which eases it to about .62: the pelvis always
        // keeps over a third.
        float down = Math.Clamp((1.05f - p.Y) / .75f, 0, 1), side = Math.Clamp(MathF.Abs(p.X) / .42f, 0, 1);
        return Blend(p.X < 0 ? KnightRig.ThighL : KnightRig.ThighR, KnightRig.Pelvis, down * side * .58f);
    };

    public static Func<Vector3, Skinning> Cape { get; } = p => p.Y > 1.9f
        ? Blend(KnightRig.Chest, KnightRig.Cape, (p.Y - 1.86f) / .16f)
        : Blend(KnightRig.Cape, KnightRig.CapeHem, (p.Y - .85f) / .7f);

    public static Func<Vector3, Skinning> Shoulder(int side) => Shared(UpperArmBone(side), KnightRig.Chest, .55f);
    public static Func<Vector3, Skinning> Arm(int side) => Chain(.18f, KnightRig.Chest, UpperArmBone(side), ForearmBone(side));
    public static Func<Vector3, Skinning> Forearm(int side) => Stiff(ForearmBone(side));
    public static Func<Vector3, Skinning> Hand(int side) => Stiff(side < 0 ? KnightRig.HandL : KnightRig.HandR);

    public static Func<Vector3, Skinning> Leg(int side) => Chain(.2f, KnightRig.Pelvis, ThighBone(side), CalfBone(side));
    /// <summary>
    /// The bend is spread over half the width each way, from y .27 to .77.
    /// </summary>
    public static Func<Vector3, Skinning> Knee(int side) => Joint(ThighBone(side), CalfBone(side), height: .52f, width: .5f);
    public static Func<Vector3, Skinning> Shin(int side) => Stiff(CalfBone(side));
    public static Func<Vector3, Skinning> Foot(int side) => Joint(CalfBone(side), side < 0 ? KnightRig.FootL : KnightRig.FootR, height: .2f, width: .14f);

    public static SceneObject[] BonesOf(SceneObject body) => [.. KnightRig.Bones.Select(bone => body.Part(bone.Path))];

    private static string UpperArmBone(int side) => side < 0 ? KnightRig.UpperArmL : KnightRig.UpperArmR;
    private static string ForearmBone(int side) => side < 0 ? KnightRig.ForearmL : KnightRig.ForearmR;
    private static string ThighBone(int side) => side < 0 ? KnightRig.ThighL : KnightRig.ThighR;
    private static string CalfBone(int side) => side < 0 ? KnightRig.CalfL : KnightRig.CalfR;

    private static Func<Vector3, Skinning> Stiff(string bone) => Shared(bone, bone, 1);

    /// <summary>Between two bones, at the same share everywhere.</summary>
    private static Func<Vector3, Skinning> Shared(string first, string second, float share)
    {
        var both = new Skinning(numbers[first], numbers[second], (byte)(share * 255));
        return _ => both;
    }

    /// <summary>From one bone to the one below it, softly over a width.</summary>
    private static Func<Vector3, Skinning> Joint(string upper, string lower, float height, float width) =>
        p => Blend(upper, lower, .5f - (height - p.Y) / width);

    /// <summary>A chain of bones from top to bottom, each ruling until the place of the next.</summary>
    private static Func<Vector3, Skinning> Chain(float width, params string[] bones)
    {
        var places = bones.Select(b => KnightRig.Bones[numbers[b]].Place).ToArray();
        return p =>
        {
            for (int i = 1; i < bones.Length; i++)
            {
                // Neighbours in a chain need different places, or there is no direction to
                // normalize; Hips and Pelvis share one. At an inner joint the direction is halfway
                // between both bones, so the bend is divided evenly.
                var way = Vector3.Normalize(places[i] - places[i - 1]);
                if (i + 1 < bones.Length) way = Vector3.Normalize(way + Vector3.Normalize(places[i + 1] - places[i]));
                // How far the point lies beyond the joint. In a leg, .05 before the knee gives .5
                // + .05 / .2 = .75 for the thigh, eased to .84; from .1 beyond it the next bone
                // takes over.
                float past = Vector3.Dot(p - places[i], way);
                if (past < width / 2) return Blend(bones[i - 1], bones[i], .5f - past / width);
            }
            return new(numbers[bones[^1]], numbers[bones[^1]], 255);
        };
    }

    private static Skinning Blend(string first, string second, float share)
    {
        share = Math.Clamp(share, 0, 1);
        // Eases the share at both ends so that no crease shows where a blend begins: .25 becomes
        // .156, stored as 39 of 255.
        return new(numbers[first], numbers[second], (byte)(share * share * (3 - 2 * share) * 255));
    }
}
