/*
 * Starts a tween on an object from its present position, scale or alpha towards a target. Each
 * call reuses the object's tween of that type or adds one, sets both ends, and leaves timing,
 * easing and restart to Begin.
 */
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Tweens in one call, from how the object stands now.</summary>
public static class TweenCalls
{
    public static TweenPosition MoveTo(this SceneObject o, Vector3 place, float seconds, Func<float, float>? ease = null)
    {
        var tween = o.GetOrAdd<TweenPosition>();
        (tween.From, tween.To) = (o.LocalPosition, place);
        return Begin(tween, seconds, ease);
    }

    public static TweenScale ScaleTo(this SceneObject o, Vector3 scale, float seconds, Func<float, float>? ease = null)
    {
        var tween = o.GetOrAdd<TweenScale>();
        (tween.From, tween.To) = (o.LocalScale, scale);
        return Begin(tween, seconds, ease);
    }

    public static TweenAlpha FadeTo(this SceneObject o, float alpha, float seconds, Func<float, float>? ease = null)
    {
        // A panel's alpha is taken before a widget's, and 1 stands in when the object has neither.
        var tween = o.GetOrAdd<TweenAlpha>();
        (tween.From, tween.To) = (o.GetComponent<Panel>()?.Alpha ?? o.GetComponent<Widget>()?.Alpha ?? 1, alpha);
        return Begin(tween, seconds, ease);
    }

    private static T Begin<T>(T tween, float seconds, Func<float, float>? ease) where T : Tween
    {
        tween.Duration = seconds;
        tween.Ease = ease ?? Animation.Ease.Linear;
        // Comes last, so that the run starts with the new ends, duration and easing.
        tween.Restart();
        return tween;
    }
}
