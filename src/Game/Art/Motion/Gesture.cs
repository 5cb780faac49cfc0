using static Drumroad.Game.Art.Motion.Stance;

namespace Drumroad.Game.Art.Motion;

/// <summary>A clip that comes from rest and returns there, so that only what lies between is drawn.</summary>
internal sealed class Gesture(string name, float seconds)
{
    private readonly KnightDraft draft = new(name, seconds, AtRest);

    public Gesture Via(Part part, params ReadOnlySpan<Key> keys)
    {
        draft.To(part, [(0, AtRest[part]), .. keys, (seconds, AtRest[part])]);
        return this;
    }

    /// <summary>The part stays still from one time to another.</summary>
    public Gesture Hold(Part part, float from, float to, Vector3 pose) => Via(part, (from, pose), (to, pose));

    /// <summary>The same for both hands, mirrored.</summary>
    public Gesture Hands(params ReadOnlySpan<Key> right)
    {
        var left = new Key[right.Length];
        for (int i = 0; i < left.Length; i++) left[i] = right[i] with { X = -right[i].X };
        return Via(Part.HandR, right).Via(Part.HandL, left);
    }

    public Gesture Event(float time, string method)
    {
        draft.Event(time, method);
        return this;
    }

    public static implicit operator KnightDraft(Gesture gesture) => gesture.draft;
}
