namespace Drumroad.Game.Art.Knights;

/// <summary>Which bones move the points of a knight's body.</summary>
internal static class KnightSkin
{
    private static readonly Dictionary<string, byte> numbers = KnightRig.Bones.Select((bone, i) => (bone.Path, i)).ToDictionary(b => b.Path, b => (byte)b.i);

    public static Func<Vector3, Skinning> Stiff(string bone)
    {
        var only = new Skinning(numbers[bone], numbers[bone], 255);
        return _ => only;
    }

    /// <summary>Between two bones, at the same share everywhere.</summary>
    public static Func<Vector3, Skinning> Shared(string first, string second, float share)
    {
        var both = new Skinning(numbers[first], numbers[second], (byte)(share * 255));
        return _ => both;
    }

    /// <summary>From one bone to the next across a joint, softly over a width.</summary>
    public static Func<Vector3, Skinning> Joint(string upper, string lower, Vector3 at, Vector3 way, float width)
    {
        byte first = numbers[upper], second = numbers[lower];
        way = Vector3.Normalize(way);
        return p => Blend(first, second, .5f - Vector3.Dot(p - at, way) / width);
    }

    /// <summary>A chain of bones from top to bottom, each ruling until the place of the next.</summary>
    public static Func<Vector3, Skinning> Chain(float width, params string[] bones)
    {
        var places = bones.Select(b => KnightRig.Bones[numbers[b]].Place).ToArray();
        return p =>
        {
            for (int i = 1; i < bones.Length; i++)
            {
                var way = Vector3.Normalize(places[i] - places[i - 1]);
                float past = Vector3.Dot(p - places[i], i + 1 < bones.Length ? Vector3.Normalize(way + Vector3.Normalize(places[i + 1] - places[i])) : way);
                if (past < width / 2) return Blend(numbers[bones[i - 1]], numbers[bones[i]], .5f - past / width);
            }
            return new(numbers[bones[^1]], numbers[bones[^1]], 255);
        };
    }

    public static Func<Vector3, Skinning> Torso { get; } = p => p.Y > 1.62f
        ? Blend(numbers[KnightRig.Chest], numbers[KnightRig.Spine], (p.Y - 1.45f) / .35f)
        : Blend(numbers[KnightRig.Spine], numbers[KnightRig.Pelvis], (p.Y - 1.0f) / .4f);

    /// <summary>Cloth around the legs: it follows the hips above and the nearer leg below.</summary>
    public static Func<Vector3, Skinning> Skirt { get; } = p =>
    {
        float down = Math.Clamp((1.05f - p.Y) / .75f, 0, 1), side = Math.Clamp(MathF.Abs(p.X) / .42f, 0, 1);
        return Blend(numbers[p.X < 0 ? KnightRig.ThighL : KnightRig.ThighR], numbers[KnightRig.Pelvis], down * side * .58f);
    };

    public static Func<Vector3, Skinning> Cape { get; } = p =>
        p.Y > 1.9f ? Blend(numbers[KnightRig.Chest], numbers[KnightRig.Cape], (p.Y - 1.86f) / .16f) : Blend(numbers[KnightRig.Cape], numbers[KnightRig.CapeHem], (p.Y - .85f) / .7f);

    public static Func<Vector3, Skinning> Arm(int side) => Chain(.18f, side < 0 ? [KnightRig.Chest, KnightRig.UpperArmL, KnightRig.ForearmL] : [KnightRig.Chest, KnightRig.UpperArmR, KnightRig.ForearmR]);

    public static Func<Vector3, Skinning> Leg(int side) => Chain(.2f, side < 0 ? [KnightRig.Pelvis, KnightRig.ThighL, KnightRig.CalfL] : [KnightRig.Pelvis, KnightRig.ThighR, KnightRig.CalfR]);

    /// <summary>Matrices from the body's space into each bone's, as the bones stand when built.</summary>
    public static Matrix4x4[] BindPoses { get; } = [.. KnightRig.Bones.Select(bone => Matrix4x4.CreateTranslation(-bone.Place))];

    public static SceneObject[] BonesOf(SceneObject body) => [.. KnightRig.Bones.Select(bone => body.Part(bone.Path))];

    private static Skinning Blend(byte first, byte second, float share)
    {
        share = Math.Clamp(share, 0, 1);
        return new(first, second, (byte)(share * share * (3 - 2 * share) * 255));
    }
}
