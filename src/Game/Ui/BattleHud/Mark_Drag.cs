/*
 * Plays an endless gesture: the finger glides from its starting place towards targetPos, vanishes
 * for a moment and starts over. Wake keeps the starting place and the panel, Enabled starts Show,
 * and Show moves the object and sets the panel's opacity through Fade.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>A finger that shows how to steer: it drags to the left, fades and begins again, for as long as it is shown.</summary>
public sealed class Mark_Drag : Component
{
    private const float speed = 3, Arrived = 10, Rest = 0.2f;
    private static readonly Vector3 targetPos = new(-120, 0, 0);

    private Vector3 originPos;
    private Panel? panel;

    [Template("UI/mark_drag")]
    private static SceneObject Build()
    {
        var mark = new SceneObject("mark_drag") { LocalPosition = new(120, 0, 0) };
        mark.Add<Panel>();
        mark.Icon("finger", "finger", 0, 0, 120);
        mark.Add<Mark_Drag>();
        return mark;
    }

    protected override void Wake()
    {
        originPos = Object.LocalPosition;
        panel = GetComponent<Panel>();
    }

    protected override void Enabled() => StartRoutine(Show());

    private IEnumerator Show()
    {
        while (true)
        {
            Object.LocalPosition = originPos;
            Fade(1);
            // Lerp covers a share of what is left and so never quite arrives. The limit is a
            // squared distance: the way of 240 units counts as done about 3.2 short of its end,
            // after some 1.4 seconds.
            while (Vector3.DistanceSquared(Object.LocalPosition, targetPos) > Arrived)
            {
                // Real time keeps the finger moving while the game's own time is slowed.
                Object.LocalPosition = Maths.Lerp(Object.LocalPosition, targetPos, Time.RealDelta * speed);
                yield return null;
            }
            Fade(0);
            yield return Wait.RealSeconds(Rest);
        }
    }

    private void Fade(float alpha)
    {
        if (panel is not null) panel.Alpha = alpha;
    }
}
