/*
 * Holds one vector for each Part in an array that is filled from built-in defaults and the
 * caller's overrides, and that nothing outside can change afterwards, so clips can share a stance.
 */
namespace Drumroad.Game.Art.Motion;

/// <summary>How a knight holds itself when nothing else is asked: the ground on which its clips are drawn.</summary>
internal sealed class Stance
{
    /// <summary>Empty hands, feet together.</summary>
    public static Stance AtRest { get; } = new();

    private readonly Vector3[] parts = new Vector3[Enum.GetValues<Part>().Length];

    /// <summary>
    /// Parts not named keep the defaults below, or zero where there is none; if a part is given
    /// twice, the later entry wins.
    /// </summary>
    public Stance(params ReadOnlySpan<(Part Part, float X, float Y, float Z)> given)
    {
        this[Part.HandR] = new(0.98f, 1.1f, 0.1f);
        this[Part.HandL] = new(-0.98f, 1.1f, 0.1f);
        this[Part.ElbowR] = new(0.5f, -0.2f, -1);
        this[Part.ElbowL] = new(-0.5f, -0.2f, -1);
        this[Part.FootR] = new(0.32f, 0.18f, 0);
        this[Part.FootL] = new(-0.32f, 0.18f, 0);
        this[Part.SoleR] = new(0, 12, 0);
        this[Part.SoleL] = new(0, -12, 0);
        this[Part.Cape] = new(2, 0, 3);
        foreach (var (part, x, y, z) in given) this[part] = new(x, y, z);
    }

    public Vector3 this[Part part]
    {
        get => parts[(int)part];
        private set => parts[(int)part] = value;
    }

    public Stance With(params ReadOnlySpan<(Part Part, float X, float Y, float Z)> given)
    {
        // The copy overwrites the defaults set here, so the changes this stance already had carry
        // over.
        var changed = new Stance();
        parts.CopyTo(changed.parts, 0);
        foreach (var (part, x, y, z) in given) changed[part] = new(x, y, z);
        return changed;
    }
}
