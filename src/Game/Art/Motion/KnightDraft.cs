using Drumroad.Game.Art.Knights;

namespace Drumroad.Game.Art.Motion;

/// <summary>
/// Draws a knight's clip by where hips, chest, head, hands and feet go; elbows, knees and wrists follow. What is not drawn keeps the stance.
/// </summary>
internal sealed class KnightDraft(string name, float seconds, Stance stance, bool loops = false)
{
    /// <summary>How far the spine leans that runs or stands in wait, in degrees.</summary>
    private const float UsualLean = 10;

    private static readonly string[] Upper =
    [
        KnightRig.Chest, KnightRig.Head,
        KnightRig.ClavicleL, KnightRig.UpperArmL, KnightRig.ForearmL, KnightRig.HandL,
        KnightRig.ClavicleR, KnightRig.UpperArmR, KnightRig.ForearmR, KnightRig.HandR,
    ];
    private static readonly string[] Lower =
    [
        KnightRig.Hips, KnightRig.Spine,
        KnightRig.ThighL, KnightRig.CalfL, KnightRig.FootL,
        KnightRig.ThighR, KnightRig.CalfR, KnightRig.FootR,
        KnightRig.Cape, KnightRig.CapeHem,
    ];

    private readonly Func<float, Vector3>?[] courses = new Func<float, Vector3>?[Enum.GetValues<Part>().Length];
    private readonly List<(float Time, string Method, object? Argument)> events = [];

    /// <summary>How many seconds the keys' unit lasts, for clips drawn in beats.</summary>
    public float Beat { get; init; } = 1;
    /// <summary>Only chest, head and arms: the blows, laid over a clip that <see cref="CarriesBlows"/>.</summary>
    public bool IsUpper { get; init; }
    /// <summary>The spine rises straight from turning hips, so that what lies over it keeps its aim and the head its calm.</summary>
    public bool CarriesBlows { get; init; }

    public KnightDraft To(Part part, params ReadOnlySpan<Key> keys) => To(part, new Curve(keys, loops ? seconds : null).At);

    /// <summary>Keys that count from the stance.</summary>
    public KnightDraft By(Part part, params ReadOnlySpan<Key> keys) => By(part, new Curve(keys, loops ? seconds : null).At);

    public KnightDraft To(Part part, Func<float, Vector3> course)
    {
        courses[(int)part] = course;
        return this;
    }

    public KnightDraft By(Part part, Func<float, Vector3> course) => To(part, t => stance[part] + course(t));

    public KnightDraft Event(float time, string method, object? argument = null)
    {
        events.Add((time, method, argument));
        return this;
    }

    public Clip Make()
    {
        var draft = new ClipDraft(name, seconds * Beat, loops);
        var solved = new Dictionary<float, KnightBones>();
        KnightBones At(float time) => solved.TryGetValue(time, out var bones) ? bones : solved[time] = Solve(time / Beat);

        foreach (string bone in IsUpper ? Upper : [.. Upper, .. Lower]) draft.Turn(bone, t => At(t)[bone]);
        if (!IsUpper) draft.Move(KnightRig.Hips, t => At(t).Hips);
        foreach (var (time, method, argument) in events) draft.Event(time * Beat, method, argument);
        return draft.Make();
    }

    private KnightBones Solve(float time)
    {
        Vector3 At(Part part) => courses[(int)part]?.Invoke(time) ?? stance[part];
        if (IsUpper) return KnightBones.Solve(At, Maths.Euler(UsualLean, 0, 0));
        return KnightBones.Solve(At, CarriesBlows ? Maths.Euler((At(Part.HipsTurn).X + At(Part.Chest).X) / 2, 0, 0) : null);
    }
}
