/*
 * Runs through three stages in Update: a pause, a fast stretch along z, and a slow shrinking that
 * ends by hiding the object. Enabled resets the stage and the scale that Wake stored, so the
 * thrust can be shown again.
 */
namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>A thrust that shows after a pause: it shoots out and thins away.</summary>
public sealed class Bullet_spear_Dash : Component
{
    private const float Pause = 0.4f;

    private Vector3 originscale;
    private float delay;
    private bool shoot;

    protected override void Wake() => originscale = Object.LocalScale;

    protected override void Enabled()
    {
        Object.LocalScale = originscale;
        (delay, shoot) = (0, false);
    }

    protected override void Update()
    {
        if (delay < Pause) delay += Time.Delta;
        else if (!shoot)
        {
            Stretch(1.5f, 30);
            if (Object.LocalScale.Z <= 3) return;
            // The jump to 4 sets a fixed start for the thinning: at 3 a second, z falls below 0.1
            // after about 1.3 seconds, whatever the original scale was.
            Object.LocalScale = new(2, 2, 4);
            shoot = true;
        }
        else
        {
            Stretch(0.5f, -3);
            if (Object.LocalScale.Z < 0.1f) Object.SetActive(false);
        }
    }

    private void Stretch(float pace, float growth)
    {
        Object.Position += Object.Forward * pace * Time.Delta;
        Object.LocalScale += new Vector3(0, 0, growth * Time.Delta);
    }
}
