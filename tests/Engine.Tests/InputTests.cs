/*
 * Tests how queued events are dealt out to the static Input, one frame per Feed, and how window
 * points become screen pixels.
 */
using System.Numerics;
using Drumroad.Engine.Platform;

namespace Drumroad.Engine.Tests;

public class InputTests
{
    private readonly InputQueue hand = new();

    /// <summary>
    /// Input outlives a test, so an idle pointer is fed first to give a known start.
    /// </summary>
    public InputTests() => Input.Feed(default, false);

    [Fact]
    public void All_that_happens_within_one_slow_frame_arrives_in_order()
    {
        hand.Move(new(5, 0));
        hand.Button(new(10, 0), true);
        hand.Button(new(10, 0), false);
        hand.Type("a");
        hand.Type("b");
        hand.Back();
        hand.Back();
        hand.Button(new(20, 0), true);
        hand.Move(new(30, 0));
        hand.Move(new(40, 0));
        hand.Button(new(40, 0), false);
        hand.Turn(1);
        hand.Turn(2);

        // A frame holds at most one change of the button or one step back. Moves merge into the
        // last place, so 5 and 30 never show; typed letters join to "ab", and the wheel adds up to
        // 3.
        string[] frames = ["10 down", "10 up", "10 ab", "10 back", "10 back", "20 down", "40 held", "40 up", "40 wheel 3", "40 "];
        Assert.Equal(frames, frames.Select(_ => NextFrame()).ToArray());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1.5f)]
    [InlineData(2)]
    public void The_pointer_reaches_every_corner_of_the_picture_at_any_density(float density)
    {
        var window = new Vector2(400, 640);
        Screen.Resize((int)(window.X * density), (int)(window.Y * density));

        Assert.Equal(new(0, Screen.Height), Screen.FromPoints(default, window));
        Assert.Equal(new(Screen.Width, 0), Screen.FromPoints(window, window));
        // Window points count from the top and the screen from the bottom: 640 - 160 = 480, then
        // times the density.
        Assert.Equal(new Vector2(100, 480) * density, Screen.FromPoints(new(100, 160), window));
    }

    private string NextFrame()
    {
        hand.Feed();
        string button = Input.WentDown ? "down" : Input.WentUp ? "up" : Input.IsDown ? "held" : "";
        return $"{Input.Pointer.X} {button}{Input.Typed}{(Input.WentBack ? "back" : "")}{(Input.Wheel != 0 ? $"wheel {Input.Wheel}" : "")}";
    }
}
