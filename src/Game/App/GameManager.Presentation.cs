namespace Drumroad.Game.App;

/// <summary>Small shows that many screens share.</summary>
public sealed partial class GameManager
{
    private const float PopSize = 1.05f, PopTime = 0.1f;

    /// <summary>One pulse of a screen that has just opened.</summary>
    public void ScaleTweenUI(SceneObject screen)
    {
        var pulse = screen.GetOrAdd<TweenScale>();
        (pulse.From, pulse.To, pulse.Duration) = (System.Numerics.Vector3.One, new(PopSize), PopTime);
        pulse.Ease = passed => MathF.Sin(passed * MathF.PI);
        pulse.Restart();
    }
}
