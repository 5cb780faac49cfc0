namespace Drumroad.Engine.Animation;

/// <summary>
/// Three values (angles, a place, sizes) at a time.
/// An easing shapes the way that leads to the key; without one the way is a smooth arc through the keys.
/// </summary>
public readonly record struct Key(float Time, float X, float Y, float Z, Func<float, float>? Ease = null)
{
    public Vector3 Value => new(X, Y, Z);

    public static implicit operator Key((float Time, float X, float Y, float Z) k) => new(k.Time, k.X, k.Y, k.Z);
    public static implicit operator Key((float Time, float X, float Y, float Z, Func<float, float> Ease) k) => new(k.Time, k.X, k.Y, k.Z, k.Ease);
    public static implicit operator Key((float Time, Vector3 Value) k) => new(k.Time, k.Value.X, k.Value.Y, k.Value.Z);
}

/// <summary>
/// A way through keys. It rests at turning points, so that nothing overshoots what was drawn.
/// Looping, the end leads back into the first key.
/// </summary>
public sealed class Curve
{
    private readonly Key[] keys;
    private readonly Vector3[] slopes;
    private readonly float? period;

    public Curve(ReadOnlySpan<Key> keys, float? period = null)
    {
        if (keys.IsEmpty) throw new ArgumentException("A curve needs a key.", nameof(keys));
        this.keys = keys.ToArray();
        Array.Sort(this.keys, static (a, b) => a.Time.CompareTo(b.Time));
        // A loop drawn with its end has the first key twice.
        if (period is { } length && this.keys.Length > 1 && this.keys[^1].Time - this.keys[0].Time >= length - 1e-5f) this.keys = this.keys[..^1];
        this.period = period;
        slopes = [.. Enumerable.Range(0, this.keys.Length).Select(Slope)];
    }

    public Vector3 At(float time)
    {
        if (keys.Length == 1) return keys[0].Value;
        if (period is { } length) time -= MathF.Floor((time - keys[0].Time) / length) * length;
        else if (time <= keys[0].Time) return keys[0].Value;
        int i = keys.Length - 1;
        while (i > 0 && keys[i].Time > time) i--;
        if (i == keys.Length - 1 && period is null) return keys[i].Value;

        var (from, to) = (keys[i], After(i));
        float span = to.Time - from.Time, t = span <= 0 ? 1 : (time - from.Time) / span;
        if (to.Ease is { } ease) return from.Value + (to.Value - from.Value) * ease(t);
        float t2 = t * t, t3 = t2 * t;
        return from.Value * (2 * t3 - 3 * t2 + 1) + to.Value * (3 * t2 - 2 * t3)
            + (slopes[i] * (t3 - 2 * t2 + t) + slopes[(i + 1) % keys.Length] * (t3 - t2)) * span;
    }

    private Key After(int i) => i + 1 < keys.Length ? keys[i + 1] : keys[0] with { Time = keys[0].Time + period!.Value };
    private Key Before(int i) => i > 0 ? keys[i - 1] : keys[^1] with { Time = keys[^1].Time - period!.Value };

    private Vector3 Slope(int i)
    {
        if (period is null && (i == 0 || i == keys.Length - 1)) return Vector3.Zero;
        var (before, key, after) = (Before(i), keys[i], After(i));
        var slope = Vector3.Zero;
        for (int axis = 0; axis < 3; axis++)
        {
            float left = Rise(before, key, axis), right = Rise(key, after, axis);
            if (left * right <= 0) continue;
            float mean = (after.Value[axis] - before.Value[axis]) / (after.Time - before.Time);
            slope[axis] = MathF.CopySign(MathF.Min(MathF.Abs(mean), 3 * MathF.Min(MathF.Abs(left), MathF.Abs(right))), mean);
        }
        return slope;
    }

    private static float Rise(Key from, Key to, int axis) => to.Time <= from.Time ? 0 : (to.Value[axis] - from.Value[axis]) / (to.Time - from.Time);
}
