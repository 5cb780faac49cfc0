namespace Drumroad.Game.Art.Monsters;

/// <summary>The bones that every monster has. Right is the monster's own right, at positive x.</summary>
internal enum Limb { Root, Heart, Head, Jaw, Tip, ArmR, ArmL, HandR, HandL, LegR, LegL, Tail }

internal static class MonsterRig
{
    private const string Root = "Bone_pelvis", Heart = Root + "/Bone_heart", Head = Heart + "/Bone03";

    /// <summary>By <see cref="Limb"/>; parents come first. The root is on the ground, so that whatever squashes it keeps its feet there.</summary>
    public static readonly string[] Paths =
    [
        Root, Heart, Head, Head + "/Jaw", Head + "/Tip",
        Heart + "/Arm R", Heart + "/Arm L", Heart + "/Arm R/Hand", Heart + "/Arm L/Hand", Root + "/Leg R", Root + "/Leg L", Heart + "/Tail",
    ];

    public static string Path(this Limb limb) => Paths[(int)limb];

    public static Limb OtherSide(this Limb limb) => limb switch
    {
        Limb.ArmR => Limb.ArmL, Limb.HandR => Limb.HandL, Limb.LegR => Limb.LegL, _ => limb,
    };
}
