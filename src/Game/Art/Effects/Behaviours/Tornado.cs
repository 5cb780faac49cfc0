namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Spins, grows to its full size and shrinks back. Whoever shows it ends it.</summary>
public sealed class Tornado : Component
{
    /// <summary>Seconds that it grows.</summary>
    public float duration = 1;
    public Vector3 startScale;
    public float tweenSpeed = 2;
    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 150;

    private Vector3 originScale;
    private float untilNext;

    protected override void Wake() => originScale = Object.LocalScale;

    protected override void Enabled() => (Object.LocalScale, untilNext) = (startScale, 0);

    protected override void Update()
    {
        Object.LocalScale = Maths.Lerp(Object.LocalScale, untilNext < duration ? originScale : startScale, tweenSpeed * Time.Delta);
        untilNext += Time.Delta;
        Object.Rotate(0, rotationSpeed * Time.Delta, 0);
    }
}
