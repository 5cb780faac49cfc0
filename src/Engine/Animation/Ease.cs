namespace Drumroad.Engine.Animation;

/// <summary>Courses of a change: from 0 to 1 while the time goes from 0 to 1. Any of them serves as a <see cref="Func{T, TResult}"/>.</summary>
public static class Ease
{
    private const float Pull = 1.70158f;

    public static float Linear(float t) => t;
    /// <summary>Stays at the start and jumps at the end.</summary>
    public static float Hold(float t) => t < 1 ? 0 : 1;

    /// <summary>Starts slowly.</summary>
    public static float In(float t) => t * t;
    /// <summary>Ends slowly.</summary>
    public static float Out(float t) => 1 - In(1 - t);
    public static float InOut(float t) => Both(In, t);

    /// <summary>Starts very slowly: a blow, a fall.</summary>
    public static float InHard(float t) => t * t * t * t;
    public static float OutHard(float t) => 1 - InHard(1 - t);

    /// <summary>Draws back first.</summary>
    public static float InBack(float t) => t * t * ((Pull + 1) * t - Pull);
    /// <summary>Shoots past the goal and returns.</summary>
    public static float OutBack(float t) => 1 - InBack(1 - t);

    /// <summary>Drops onto the goal and bounces.</summary>
    public static float OutBounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f,
    };

    private static float Both(Func<float, float> start, float t) => t < 0.5f ? start(2 * t) / 2 : 1 - start(2 - 2 * t) / 2;
}
