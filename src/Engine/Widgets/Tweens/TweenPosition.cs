/*
 * Places its object in local space: X from 10 to 30 at 0.5 gives 20.
 */
namespace Drumroad.Engine.Widgets;

public sealed class TweenPosition : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    protected override void Apply(float eased) => Object.LocalPosition = From + (To - From) * eased;
}
