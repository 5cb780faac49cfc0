namespace Drumroad.Game.Art.Knights;

/// <summary>
/// The skeleton that every knight's body, dress, weapon and clip relies on. A knight stands on y 0, faces z and is about 4 units tall without a hat.
/// In the bind pose no bone is turned (the dummies excepted), so a turn about x always swings forward or back.
/// </summary>
public static class KnightRig
{
    public const string Hips = "Bip01";
    public const string Pelvis = Hips + "/Bip01 Pelvis";
    public const string Spine = Pelvis + "/Bip01 Spine";
    public const string Chest = Spine + "/Bip01 Spine1";
    public const string Neck = Chest + "/Bip01 Neck";
    public const string Head = Neck + "/Bip01 Head";
    /// <summary>Hair, face and glasses hang here.</summary>
    public const string HeadDummy = Head + "/d_head";
    /// <summary>Weapons at rest, behind the back: x leads toward it, y to the figure's right, z up. At x 0.4 they touch the cape.</summary>
    public const string SpineDummy = Chest + "/d_spine";
    public const string Cape = Chest + "/Cape", CapeHem = Cape + "/Cape1";
    public const string ClavicleL = Neck + "/Bip01 L Clavicle", ClavicleR = Neck + "/Bip01 R Clavicle";
    public const string UpperArmL = ClavicleL + "/Bip01 L UpperArm", UpperArmR = ClavicleR + "/Bip01 R UpperArm";
    public const string ForearmL = UpperArmL + "/Bip01 L Forearm", ForearmR = UpperArmR + "/Bip01 R Forearm";
    public const string HandL = ForearmL + "/Bip01 L Hand", HandR = ForearmR + "/Bip01 R Hand";
    /// <summary>What a hand holds: a weapon's grip is its origin, its length runs along z, across the fist. With the forearm level it stands upright.</summary>
    public const string GripL = HandL + "/d_sheild", GripR = HandR + "/d_weapon";
    public const string ThighL = Pelvis + "/Bip01 L Thigh", ThighR = Pelvis + "/Bip01 R Thigh";
    public const string CalfL = ThighL + "/Bip01 L Calf", CalfR = ThighR + "/Bip01 R Calf";
    public const string FootL = CalfL + "/Bip01 L Foot", FootR = CalfR + "/Bip01 R Foot";

    /// <summary>Every bone with its place in the bind pose, parents first. The figure's right hand is at +x.</summary>
    public static readonly (string Path, Vector3 Place)[] Bones =
    [
        (Hips, new(0, 1.0f, 0)), (Pelvis, new(0, 1.0f, 0)), (Spine, new(0, 1.2f, 0)), (Chest, new(0, 1.55f, 0)),
        (Neck, new(0, 2.1f, 0)), (Head, new(0, 2.3f, 0)), (HeadDummy, new(0, 2.3f, 0.1f)),
        (SpineDummy, new(0, 1.6f, -0.9f)), (Cape, new(0, 2.0f, -0.4f)), (CapeHem, new(0, 1.2f, -0.55f)),
        .. Side(-1, ClavicleL, UpperArmL, ForearmL, HandL, GripL, ThighL, CalfL, FootL),
        .. Side(1, ClavicleR, UpperArmR, ForearmR, HandR, GripR, ThighR, CalfR, FootR),
    ];

    /// <summary>Hangs the skeleton below a body's root.</summary>
    public static void Build(SceneObject body)
    {
        var places = new Dictionary<string, Vector3> { [""] = default };
        foreach (var (path, place) in Bones)
        {
            int cut = path.LastIndexOf('/');
            var above = cut < 0 ? "" : path[..cut];
            var parent = above == "" ? body : body.Part(above);
            new SceneObject(path[(cut + 1)..], parent) { LocalPosition = place - places[above] };
            places[path] = place;
        }
        body.Part(Cape).Add(new Sway { End = places[CapeHem] - places[Cape], Stiffness = 260, Damping = 26, WidestAngle = 28 });
        body.Part(CapeHem).Add(new Sway { End = new(0, -0.7f, -0.15f), Stiffness = 220, Damping = 22, WidestAngle = 24 });
        body.Part(SpineDummy).LocalRotation = Quaternion.CreateFromRotationMatrix(new(0, 0, 1, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1));
    }

    private static (string, Vector3)[] Side(
        int s, string clavicle, string upperArm, string forearm, string hand, string grip, string thigh, string calf, string foot) =>
    [
        (clavicle, new(0.2f * s, 1.95f, 0)), (upperArm, new(0.5f * s, 1.85f, 0)), (forearm, new(0.85f * s, 1.4f, 0.03f)),
        (hand, new(1.0f * s, 1.1f, 0.08f)), (grip, new(1.0f * s, 1.05f, 0.1f)),
        (thigh, new(0.29f * s, 0.9f, 0)), (calf, new(0.3f * s, 0.5f, 0)), (foot, new(0.3f * s, 0.18f, 0)),
    ];
}
