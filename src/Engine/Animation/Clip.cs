namespace Drumroad.Engine.Animation;

/// <summary>A call by name on the animated object when a clip comes by.</summary>
public readonly record struct ClipEvent(float Time, string Method, object? Argument = null);

/// <summary>
/// A recorded movement of the bones below an object. Turns and moves count from each bone's rest pose, so that one clip suits bodies
/// of different build; sizes are absolute. Made by a <see cref="ClipDraft"/>.
/// </summary>
public sealed class Clip
{
    internal Clip(string name, float length, bool loops, Track[] tracks, ClipEvent[] events) =>
        (Name, Length, Loops, Tracks, Events) = (name, length, loops, tracks, events);

    public string Name { get; }
    public float Length { get; }
    public bool Loops { get; }
    public IReadOnlyList<ClipEvent> Events { get; }
    internal Track[] Tracks { get; }

    /// <summary>One bone's course, in samples at even times from the clip's start to its end. What a bone does not do is null.</summary>
    internal sealed record Track(string Path, Quaternion[]? Turns, Vector3[]? Moves, Vector3[]? Sizes)
    {
        public Quaternion TurnAt(float part)
        {
            var (from, to, way) = Place(Turns!.Length, part);
            return Quaternion.Lerp(Turns[from], Turns[to], way);
        }

        public Vector3 MoveAt(float part) => At(Moves!, part);
        public Vector3 SizeAt(float part) => At(Sizes!, part);

        private static Vector3 At(Vector3[] samples, float part)
        {
            var (from, to, way) = Place(samples.Length, part);
            return Vector3.Lerp(samples[from], samples[to], way);
        }

        private static (int From, int To, float Way) Place(int samples, float part)
        {
            float place = Math.Clamp(part, 0, 1) * (samples - 1);
            int from = (int)place;
            return (from, Math.Min(from + 1, samples - 1), place - from);
        }
    }
}
