/*
 * Plays a short afterimage from its showing to its switching off. Enabled resets scale, timer and
 * fall but not the position, so whoever shows it places it first. Update then runs the clock and
 * the scale, and Glide does the moving.
 */
namespace Drumroad.Game.Battle.Skills;

/// <summary>An afterimage: it swells, dives ahead, bounces off the road and is gone.</summary>
public sealed class Mirage : Component
{
    private const float MovesFrom = 0.1f, Lasts = 1;
    private const float FirstRise = 0.2f, Sinks = 3, BounceRise = 0.3f, BounceGain = 2, SwellPace = 5, StretchPace = 3;

    public Vector3 startscale = new(3, 3, 2), bouncescale = new(3, 3, 6);
    /// <summary>Units a second.</summary>
    public float speed = 15;

    private float dropdown, delay_finish;
    private bool bounce;

    protected override void Enabled() => (Object.LocalScale, dropdown, delay_finish, bounce) = (startscale, FirstRise, 0, false);

    protected override void Update()
    {
        delay_finish += Time.Delta;
        bool move = delay_finish > MovesFrom;
        // The scale stands still during the dive: it changes only in the first 0.1 seconds and
        // again after the bounce.
        if (!move || bounce) Object.LocalScale = Maths.Lerp(Object.LocalScale, bouncescale, (bounce ? StretchPace : SwellPace) * Time.Delta);
        if (move) Glide();
        if (delay_finish > Lasts) Object.SetActive(false);
    }

    private void Glide()
    {
        // From 0.2, at 3 a second, this turns negative after about 0.07 seconds of gliding.
        if (!bounce) dropdown -= Sinks * Time.Delta;
        Object.Position += (Object.Forward + Object.Up * dropdown) * (speed * (bounce ? BounceGain : 1) * Time.Delta);
        if (Drum.HeightOf(Object.Position) >= 0) return;
        (Object.Position, bounce, dropdown) = (Drum.Surface(Object.Position), true, BounceRise);
    }
}
