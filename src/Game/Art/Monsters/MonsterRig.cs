namespace Drumroad.Game.Art.Monsters;

internal static class MonsterRig
{
    private const string Root = "Bone_pelvis", Heart = Root + "/Bone_heart", Head = Heart + "/Bone03";

    /// <summary>By <see cref="Joint"/>; parents come first. The root is on the ground, so that whatever squashes it keeps its feet there.</summary>
    public static readonly string[] Paths =
    [
        Root, Heart, Head, Head + "/Jaw", Head + "/Tip",
        Heart + "/Arm R", Heart + "/Arm L", Heart + "/Arm R/Hand", Heart + "/Arm L/Hand", Root + "/Leg R", Root + "/Leg L", Heart + "/Tail",
    ];

    public static string Path(this Joint joint) => Paths[(int)joint];

    public static Joint OtherSide(this Joint joint) => joint switch
    {
        Joint.ArmR => Joint.ArmL,
        Joint.HandR => Joint.HandL,
        Joint.LegR => Joint.LegL,
        _ => joint,
    };
}
