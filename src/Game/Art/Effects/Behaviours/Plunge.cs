namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Some time after it is shown, its "figure" flies in nose first, sticks for a while and shrinks away.</summary>
public sealed class Plunge : Component
{
    private const float Way = 22, Flies = 0.22f, Shrinks = 0.15f;

    /// <summary>Seconds before it comes, and how long it sticks.</summary>
    public float delay, sticks = 0.7f;

    private SceneObject figure = null!;
    private float age;

    protected override void Wake() => figure = Object.Part("figure");

    protected override void Enabled()
    {
        age = -delay;
        figure.SetActive(false);
    }

    protected override void Update()
    {
        age += Time.Delta;
        float size = Math.Clamp(1 + (Flies + sticks - age) / Shrinks, 0, 1);
        figure.LocalPosition = new(0, 0, -Way * MathF.Max(0, 1 - age / Flies));
        figure.LocalScale = new(size);
        figure.SetActive(age >= 0 && size > 0);
    }
}
