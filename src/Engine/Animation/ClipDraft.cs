namespace Drumroad.Engine.Animation;

/// <summary>
/// Draws a clip in the seconds in which it is seen:
/// <code>
/// new ClipDraft("nod", 0.8f)
///     .Turn("Neck/Head", (0, 0, 0, 0), (0.3f, 25, 0, 0), (0.8f, 0, 0, 0))
///     .Event(0.3f, "Nodded")
///     .Make();
/// </code>
/// </summary>
public sealed class ClipDraft(string name, float seconds, bool loops = false)
{
    private const float SamplesASecond = 60;
    private const int FewestSamples = 72, MostSamples = 900;
    private readonly Dictionary<string, (Func<float, Quaternion>? Turn, Func<float, Vector3>? Move, Func<float, Vector3>? Size)> bones = [];
    private readonly List<ClipEvent> events = [];

    /// <summary>The speed at which the game plays the clip: it is recorded so much shorter.</summary>
    public float PlayedAt { get; init; } = 1;

    /// <summary>Keys of Euler angles in degrees, from the bone's rest pose.</summary>
    public ClipDraft Turn(string bone, params ReadOnlySpan<Key> keys) => Turn(bone, Course(keys));
    public ClipDraft Turn(string bone, Func<float, Vector3> angles) => Turn(bone, t => Maths.Euler(angles(t)));
    public ClipDraft Turn(string bone, Func<float, Quaternion> turn)
    {
        bones[bone] = bones.GetValueOrDefault(bone) with { Turn = turn };
        return this;
    }

    /// <summary>Keys of shifts from the bone's place in the rest pose.</summary>
    public ClipDraft Move(string bone, params ReadOnlySpan<Key> keys) => Move(bone, Course(keys));
    public ClipDraft Move(string bone, Func<float, Vector3> shift)
    {
        bones[bone] = bones.GetValueOrDefault(bone) with { Move = shift };
        return this;
    }

    /// <summary>Keys of the bone's scale.</summary>
    public ClipDraft Size(string bone, params ReadOnlySpan<Key> keys) => Size(bone, Course(keys));
    public ClipDraft Size(string bone, Func<float, Vector3> scale)
    {
        bones[bone] = bones.GetValueOrDefault(bone) with { Size = scale };
        return this;
    }

    public ClipDraft Event(float time, string method, object? argument = null)
    {
        events.Add(new(time * PlayedAt, method, argument));
        return this;
    }

    public Clip Make()
    {
        int samples = Math.Clamp((int)MathF.Ceiling(seconds * SamplesASecond), FewestSamples, MostSamples) + 1;
        var tracks = bones.Select(b => new Clip.Track(b.Key, Turns(b.Value.Turn, samples), Record(b.Value.Move, samples), Record(b.Value.Size, samples)));
        return new(name, seconds * PlayedAt, loops, [.. tracks], [.. events.OrderBy(e => e.Time)]);
    }

    private Func<float, Vector3> Course(ReadOnlySpan<Key> keys) => new Curve(keys, loops ? seconds : null).At;

    private Quaternion[]? Turns(Func<float, Quaternion>? turn, int samples)
    {
        var turns = Record(turn, samples);
        // Neighbours stay on the same half of the turns, so that a straight mix takes the short way.
        for (int i = 1; i < turns?.Length; i++)
            if (Quaternion.Dot(turns[i - 1], turns[i]) < 0) turns[i] = -turns[i];
        return turns;
    }

    private T[]? Record<T>(Func<float, T>? course, int samples) where T : struct, IEquatable<T>
    {
        if (course is null) return null;
        var recorded = new T[samples];
        for (int i = 0; i < samples; i++) recorded[i] = course(seconds * i / (samples - 1));
        return recorded.AsSpan().ContainsAnyExcept(recorded[0]) ? recorded : recorded[..1];
    }
}
