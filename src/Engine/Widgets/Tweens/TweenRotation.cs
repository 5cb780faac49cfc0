namespace Drumroad.Engine.Widgets;

/// <summary>Turns by angles, so that it can go round more than once.</summary>
public sealed class TweenRotation : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    protected override void Apply(float eased) => Object.LocalEuler = From + (To - From) * eased;
}
