/*
 * Showing it is what starts it: Enabled takes the present local position as the place to strike,
 * so whoever shows it must set it down first. Enabled then moves it up and back, and Update brings
 * it to that place, sets off the landing and, after finishdelay, shrinks it. DestroyObj hides it,
 * ready to be shown again.
 */
namespace Drumroad.Game.Battle.Skills;

/// <summary>Flies in from above, sticks in the road and shrinks away. Its "figure" falls, its "landing" shows where it strikes.</summary>
public sealed class Skill_SpikeSKy : Component
{
    private const float Above = 1.3f, FallPace = 250, ShrinkPace = 10;
    private const int MostTilt = 9, MostTurn = 30;
    private const short Dust = 8;

    /// <summary>Seconds until it goes.</summary>
    public float finishdelay = 4.2f;
    /// <summary>Degrees of drum that it comes from behind.</summary>
    public float lean = 30;

    private Collider mycollider = null!;
    private Skill_stat relay = null!;
    private SceneObject figure = null!, landing = null!;
    private Vector3 originPos, fullScale;
    private float delay;
    private bool impact;

    public void DestroyObj()
    {
        delay = 0;
        mycollider.IsOn = false;
        // Given back before it hides, because the next Enabled reads this scale as the full one.
        Object.LocalScale = fullScale;
        Object.SetActive(false);
    }

    protected override void Wake()
    {
        (mycollider, relay) = (GetComponent<Collider>()!, GetComponent<Skill_stat>()!);
        (figure, landing) = (Object.Part("figure"), Object.Part("landing"));
        fullScale = Object.LocalScale;
    }

    protected override void Enabled()
    {
        (delay, impact) = (0, false);
        fullScale = Object.LocalScale;
        originPos = Object.LocalPosition;
        // The local place counts from the drum's centre, so a longer way out is higher above the
        // road: 100 from the centre becomes 130.
        Object.LocalPosition = originPos * Above;
        var upright = Object.Rotation;
        Drum.Carry(Object, -Vector3.UnitX, relay.IsEnemy() ? -lean : lean);
        Object.Rotation = upright;
        figure.LocalEuler = new(0, Chance.Range(-MostTurn, MostTurn), Chance.Range(-MostTilt, MostTilt));
        landing.SetActive(false);
        mycollider.IsOn = true;
    }

    protected override void Update()
    {
        delay += Time.Delta;
        if (delay <= finishdelay)
        {
            Object.LocalPosition = Maths.MoveTowards(Object.LocalPosition, originPos, FallPace * Time.Delta);
            // MoveTowards ends exactly on its goal, so the plain comparison holds, and impact
            // keeps the landing to one for each showing.
            if (impact || Object.LocalPosition != originPos) return;
            impact = true;
            landing.SetActive(true);
            relay.EfOn(Dust, Object.Position);
            return;
        }
        Object.LocalScale = Maths.MoveTowards(Object.LocalScale, default, ShrinkPace * Time.Delta);
        if (Object.LocalScale.X < 0.1f) DestroyObj();
    }
}
