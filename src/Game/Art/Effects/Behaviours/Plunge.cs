namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Some time after it is shown, its first child flies in nose first, sticks for a while and shrinks away.</summary>
public sealed class Plunge : Component
{
    private const float Way = 22, Flies = 0.22f, Shrinks = 0.15f;

    /// <summary>Seconds before it comes, and how long it sticks.</summary>
    public float delay, sticks = 0.7f;

    private float age;

    protected override void Enabled()
    {
        age = -delay;
        Object.Child(0)?.SetActive(false);
    }

    protected override void Update()
    {
        age += Time.Delta;
        if (Object.Child(0) is not { } figure) return;
        float size = Math.Clamp(1 + (Flies + sticks - age) / Shrinks, 0, 1);
        figure.LocalPosition = new(0, 0, -Way * MathF.Max(0, 1 - age / Flies));
        figure.LocalScale = new(size);
        figure.SetActive(age >= 0 && size > 0);
    }
}
