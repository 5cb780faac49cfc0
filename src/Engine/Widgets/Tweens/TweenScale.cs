/*
 * Scales its object between two local sizes; left unset, from zero to full size.
 */
namespace Drumroad.Engine.Widgets;

public sealed class TweenScale : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; } = Vector3.One;

    protected override void Apply(float eased) => Object.LocalScale = From + (To - From) * eased;
}
