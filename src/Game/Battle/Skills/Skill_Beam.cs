/*
 * Pulses begun by MagicStart clear the struck list each time, so a foe that stays inside is hit
 * again and again. Update swells the beam for 1.5 seconds, then thins it until it hides, and
 * Disabled ends the pulses.
 */
namespace Drumroad.Game.Battle.Skills;

/// <summary>A beam that strikes again and again and then thins away.</summary>
public sealed class Skill_Beam : SkillObject
{
    private const float FirstPulse = 0.1f, Shines = 1.5f, Softness = 5;

    /// <summary>Seconds from one pulse to the next.</summary>
    public float hitrate = 0.1f;

    private Collider? mycollider;
    private float duration;

    public override void MagicStart()
    {
        duration = Shines;
        Object.LocalScale = Vector3.One;
        Object.Position += new Vector3(0, 2, 0);
        CancelCalls();
        CallRepeatedly(RepeatDamage, FirstPulse, hitrate);
    }

    protected override void Wake()
    {
        base.Wake();
        mycollider = GetComponent<Collider>();
    }

    protected override void Disabled()
    {
        CancelCalls();
        if (mycollider is not null) mycollider.IsOn = false;
    }

    protected override void Update()
    {
        // The later goal is (0, 0, 1), so the beam narrows but keeps its length; from 1.1, X falls
        // below 0.1 after about half a second.
        Object.LocalScale = Maths.Lerp(Object.LocalScale, duration >= 0 ? new(1.1f) : Vector3.UnitZ, Softness * Time.Delta);
        duration -= Time.Delta;
        if (Object.LocalScale.X < 0.1f) Object.SetActive(false);
    }

    private void RepeatDamage() => Skill_stat.Pulse(mycollider);
}
