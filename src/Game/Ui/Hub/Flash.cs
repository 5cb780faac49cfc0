/*
 * Covers the screen in white for a moment and then removes itself. WhiteOut creates the template
 * under the root UI and starts Shine on it, which fades in, holds, fades out and destroys the
 * object, so the caller has nothing to keep.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>White over everything, for a moment.</summary>
public sealed class Flash : Component
{
    private const float Rise = .3f, FallsAt = .6f, Fall = .4f;
    private const int OverScreens = 100;

    /// <param name="speedRatio">Its whole length, in seconds.</param>
    public static void WhiteOut(float speedRatio)
    {
        var flash = Templates.Create("UI/ef_whiteOut", UiRoot.GetRootUI())!.GetComponent<Flash>()!;
        flash.StartRoutine(flash.Shine(speedRatio));
    }

    /// <summary>
    /// With a speedRatio of 2, the white is full at 0.6 seconds, begins to fall at 1.2 and is gone
    /// at 2.
    /// </summary>
    private IEnumerator Shine(float speedRatio)
    {
        var white = Object.Part("white");
        white.FadeTo(1, Rise * speedRatio);
        yield return Wait.RealSeconds(FallsAt * speedRatio);
        white.FadeTo(0, Fall * speedRatio).Finished += _ => Object.Destroy();
    }

    [Template("UI/ef_whiteOut")]
    private static SceneObject Build()
    {
        var flash = new SceneObject("ef_whiteOut");
        flash.Add(new Panel { Depth = OverScreens });
        flash.Image("white", "solid", 0, 0, Canvas.LeastWidth, Canvas.LeastHeight).Tint(Colour.White.Fade(0)).Grow(1, 1);
        flash.Add<Flash>();
        return flash;
    }
}
