namespace Drumroad.Game.Art.Monsters;

/// <summary>A monster before it is cast. It stands on y 0, faces z and is about four units tall; bosses are larger.</summary>
/// <param name="Colour">What it leaves behind when it bursts.</param>
/// <param name="Sculpt">Puts its pieces together; asked only when the model is not in the cache.</param>
internal sealed record MonsterDesign(int Colour, Action<Figure> Sculpt)
{
    public FaceDesign Face { get; init; } = new();
    public Temper Temper { get; init; } = new();

    /// <summary>Where the bones turn; the left ones mirror the right.</summary>
    public Vector3 Heart { get; init; } = new(0, 0.5f, 0);
    public Vector3 Head { get; init; } = new(0, 1.7f, 0);
    public Vector3 Jaw { get; init; } = new(0, 1.4f, 0.6f);
    public Vector3 Tip { get; init; } = new(0, 3, 0);
    public Vector3 Arm { get; init; } = new(1.1f, 1.5f, 0);
    public Vector3 Hand { get; init; } = new(1.7f, 1.1f, 0.2f);
    public Vector3 Leg { get; init; } = new(0.5f, 0.6f, 0);
    public Vector3 Tail { get; init; } = new(0, 0.8f, -1);

    /// <summary>How many times larger it stands in the world.</summary>
    public float Scale { get; init; } = 1.4f;

    /// <summary>How far its surface may be off. One of very many pieces is cast more roughly, to save triangles.</summary>
    public float Tolerance { get; init; } = .006f;

    /// <summary>The radius and height of the body that shots and knights meet.</summary>
    public float Girth { get; init; } = 1.3f;
    public float Height { get; init; } = 3.4f;
    /// <summary>Great bosses attack from here, first and second.</summary>
    public (Joint First, Joint Second)? FirePoints { get; init; }
    /// <summary>Its trunk and its two arms are struck one by one.</summary>
    public bool HasParts { get; init; }

    public Vector3 Place(Joint joint) => joint switch
    {
        Joint.Root => Vector3.Zero,
        Joint.Heart => Heart,
        Joint.Head => Head,
        Joint.Jaw => Jaw,
        Joint.Tip => Tip,
        Joint.Tail => Tail,
        Joint.ArmR => Arm,
        Joint.HandR => Hand,
        Joint.LegR => Leg,
        Joint.ArmL => Mirrored(Arm),
        Joint.HandL => Mirrored(Hand),
        _ => Mirrored(Leg),
    };

    private static Vector3 Mirrored(Vector3 p) => p with { X = -p.X };
}
