/*
 * Holds the drawing values behind each mood. Expression.Of turns a Mood into one record, and the
 * face painter reads it to place brows, lids and irises, scaling the values by the eye's own size
 * so that they suit faces of any proportions.
 */
namespace Drumroad.Game.Art.Knights.Faces;

/// <summary>
/// Open eyes follow Lid, Pupil and GazeUp; the other kinds are plain strokes that ignore all three.
/// </summary>
internal enum Eye { Open, Arch, Shut, Squeezed }

internal enum Lips { Calm, Grin, Laugh, Frown, Round, Wavy, Smirk, Teeth, Small }

/// <summary>How a mood sets brows, eyes and mouth.</summary>
/// <param name="BrowLift">Up, in eye heights.</param>
/// <param name="BrowTilt">Degrees; positive draws the inner ends down.</param>
/// <param name="Lid">How far the upper lid hangs: 0 wide open, 1 shut.</param>
internal sealed record Expression(float BrowLift, float BrowTilt, Eye Right, Eye Left, float Lid, Lips Mouth)
{
    /// <summary>
    /// Scales the whole iris, not just its dark centre: at .66 its half width falls from .80 to
    /// about .53 of the eye's.
    /// </summary>
    public float Pupil { get; init; } = 1;
    public float Blush { get; init; } = 1;
    public bool HasTear { get; init; }
    public bool HasSweat { get; init; }
    /// <summary>
    /// In half eye heights: .16 moves the iris centre from .02 below the middle to .14 above it.
    /// </summary>
    public float GazeUp { get; init; }

    /// <summary>
    /// Moods not listed get the calm face. A negative lid, as in Surprised, lifts the lid above its
    /// usual open height.
    /// </summary>
    public static Expression Of(Mood mood) => mood switch
    {
        Mood.Smile => new(.10f, -5, Eye.Open, Eye.Open, .02f, Lips.Grin) { Blush = 1.4f },
        Mood.Angry => new(-.12f, 24, Eye.Open, Eye.Open, .16f, Lips.Teeth) { Pupil = .85f, Blush = .6f },
        Mood.Sad => new(.06f, -20, Eye.Open, Eye.Open, .14f, Lips.Frown) { HasTear = true },
        Mood.Surprised => new(.30f, -6, Eye.Open, Eye.Open, -.06f, Lips.Round) { Pupil = .66f },
        Mood.Hurt => new(-.02f, 14, Eye.Squeezed, Eye.Squeezed, 0, Lips.Wavy) { HasSweat = true },
        Mood.Sleepy => new(.04f, -8, Eye.Shut, Eye.Shut, 1, Lips.Small),
        Mood.Joyful => new(.20f, -6, Eye.Arch, Eye.Arch, 0, Lips.Laugh) { Blush = 1.8f },
        Mood.Wink => new(.12f, -4, Eye.Open, Eye.Arch, 0, Lips.Grin) { Blush = 1.5f },
        Mood.Determined => new(-.06f, 17, Eye.Open, Eye.Open, .10f, Lips.Smirk),
        Mood.Smug => new(.08f, 8, Eye.Open, Eye.Open, .34f, Lips.Smirk) { Blush = 1.2f },
        Mood.Thinking => new(.10f, -10, Eye.Open, Eye.Open, .12f, Lips.Small) { GazeUp = .16f },
        _ => new(0, 2, Eye.Open, Eye.Open, .03f, Lips.Calm),
    };
}
