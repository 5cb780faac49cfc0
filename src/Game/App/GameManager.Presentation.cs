namespace Drumroad.Game.App;

/// <summary>Small shows that many screens share.</summary>
public sealed partial class GameManager
{
    private const float PopSize = 1.05f, PopTime = 0.1f;
    private const float SwingTime = 0.1f, SwingDecay = -0.5f;
    private const int Swings = 4;

    /// <summary>One pulse of a screen that has just opened.</summary>
    public void ScaleTweenUI(SceneObject screen)
    {
        var pulse = screen.GetOrAdd<TweenScale>();
        (pulse.From, pulse.To, pulse.Duration) = (Vector3.One, new(PopSize), PopTime);
        pulse.Ease = passed => MathF.Sin(passed * MathF.PI);
        pulse.Restart();
    }

    /// <summary>Jolts a camera up and down about its place, half as far each time, and leaves it there.</summary>
    public static IEnumerator ShakeTrans(SceneObject camera, Vector3 origin, float dy, int speed, float delay = 0)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        for (int swing = 0; swing < Swings; swing++, dy *= SwingDecay)
        {
            for (float left = SwingTime; left > 0; left -= Time.Delta)
            {
                camera.LocalPosition = Maths.Lerp(camera.LocalPosition, origin + Vector3.UnitY * dy, speed * Time.Delta);
                yield return null;
            }
        }
        camera.LocalPosition = origin;
    }
}
