namespace Drumroad.Game.Battle.Skills;

/// <summary>A cloud above the road that strikes again and again while it lasts. Its first child lies on the ground below it.</summary>
public sealed class Skill_Particle : SkillObject
{
    /// <summary>How many degrees of drum ahead of its place it appears.</summary>
    public const float Ahead = 15;
    private const float FirstPulse = 0.2f;

    public float height = 15;
    /// <summary>Seconds from one pulse to the next.</summary>
    public float hitrate = 0.1f;
    /// <summary>Seconds from the start until it appears, ends and is gone.</summary>
    public float show_time, emitfinish_time, destroy_time;
    /// <summary>Degrees of drum a second.</summary>
    public float movespeed;

    private Collider? mycollider;
    private ParticleSystem? cloud;
    private Vector3 axis;

    public override void MagicStart()
    {
        CancelCalls();
        CallLater(EmitStart, show_time);
        CallLater(EmitFinish, emitfinish_time);
        CallLater(DestroyEmitter, destroy_time);
    }

    protected override void Wake()
    {
        base.Wake();
        (mycollider, cloud) = (GetComponent<Collider>(), GetComponent<ParticleSystem>());
        if (mycollider is not null) mycollider.IsOn = false;
    }

    protected override void Disabled() => axis = default;

    protected override void Update()
    {
        if (movespeed > 0) Drum.Carry(Object, axis, movespeed * Time.Delta);
    }

    private void EmitStart()
    {
        if (mycollider is not null) CallRepeatedly(RepeatDamage, FirstPulse, hitrate);
        Object.Position += Object.Up * height;
        axis = TravelAxis;
        Drum.Carry(Object, axis, Ahead);
        if (Object.Child(0) is { } ground)
        {
            ground.Position = Drum.Surface(Object.Position);
            ground.Up = Drum.Up(Object.Position);
            Emit(ground.GetComponent<ParticleSystem>(), true);
        }
        Emit(cloud, true);
    }

    private void EmitFinish()
    {
        CancelCalls(RepeatDamage);
        if (mycollider is not null) mycollider.IsOn = false;
        Emit(cloud, false);
        Emit(Object.Child(0)?.GetComponent<ParticleSystem>(), false);
    }

    private void DestroyEmitter() => Object.SetActive(false);
    private void RepeatDamage() => Skill_stat.Pulse(mycollider);

    private static void Emit(ParticleSystem? particles, bool on)
    {
        if (particles is null) return;
        if (on) particles.Play();
        else particles.Stop();
    }
}
