/*
 * Makes ready-set tweens that start by themselves on being shown, unless Swaying is told
 * otherwise. Pulsing, Bobbing and Swaying go to and fro with easing, while Turning starts over
 * after each round.
 */
namespace Drumroad.Game.Ui.Framework.Style;

/// <summary>Small movements that go on as long as a thing is shown. Times are those of one way, or one round.</summary>
public static class Liveliness
{
    /// <summary>
    /// Minus 360 degrees is a whole round, so the loop can start over without a visible jump.
    /// </summary>
    public static TweenRotation Turning(float seconds) => new() { To = new(0, 0, -360), Duration = seconds, Repeat = Repeat.Loop, PlaysOnShow = true };

    public static TweenScale Pulsing(float from, float to, float seconds) => Pulsing(new Vector3(from), new Vector3(to), seconds);

    public static TweenScale Pulsing(Vector3 from, Vector3 to, float seconds) =>
        new() { From = from, To = to, Duration = seconds, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true };

    public static TweenPosition Bobbing(Vector3 from, Vector3 to, float seconds) =>
        new() { From = from, To = to, Duration = seconds, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true };

    /// <summary>
    /// The swing covers twice the given angle: 5 degrees means from -5 to 5, ten degrees in one
    /// way's time.
    /// </summary>
    public static TweenRotation Swaying(float degrees, float seconds, bool playsOnShow = true) => new()
    {
        From = new(0, 0, -degrees), To = new(0, 0, degrees),
        Duration = seconds, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = playsOnShow,
    };
}
