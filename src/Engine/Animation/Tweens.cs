using System.Collections;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Animation;

/// <summary>Short changes over scaled time, as routines of the component that starts them.</summary>
public static class Tweens
{
    public static Routine Glide(this Component owner, SceneObject o, Vector3 localPlace, float seconds, Func<float, float>? ease = null)
    {
        var from = o.LocalPosition;
        return owner.Change(seconds, t => o.LocalPosition = from + (localPlace - from) * t, ease);
    }

    /// <summary>Hands the eased way from 0 to 1 to a step, at once and then every frame; the last call gets exactly 1.</summary>
    public static Routine Change(this Component owner, float seconds, Action<float> step, Func<float, float>? ease = null) =>
        owner.StartRoutine(Steps(seconds, step, ease ?? Ease.InOut));

    private static IEnumerator Steps(float seconds, Action<float> step, Func<float, float> ease)
    {
        for (float passed = 0; passed < seconds; passed += Time.Delta)
        {
            step(ease(passed / seconds));
            yield return null;
        }
        step(1);
    }
}
