namespace Drumroad.Game.Battle.Skills;

/// <summary>A cloud above the road that strikes again and again while it lasts. Its "ground" lies on the road below it.</summary>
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

    private Collider mycollider = null!;
    private ParticleSystem? cloud;
    private ParticleSystem ground = null!;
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
        (mycollider, cloud, ground) = (GetComponent<Collider>()!, GetComponent<ParticleSystem>(), Object.Part<ParticleSystem>("ground"));
        mycollider.IsOn = false;
    }

    protected override void Disabled() => axis = default;

    protected override void Update()
    {
        if (movespeed > 0) Drum.Carry(Object, axis, movespeed * Time.Delta);
    }

    private void EmitStart()
    {
        CallRepeatedly(RepeatDamage, FirstPulse, hitrate);
        Object.Position += Object.Up * height;
        axis = TravelAxis;
        Drum.Carry(Object, axis, Ahead);
        ground.Object.Position = Drum.Surface(Object.Position);
        ground.Object.Up = Drum.Up(Object.Position);
        ground.Play();
        cloud?.Play();
    }

    private void EmitFinish()
    {
        CancelCalls(RepeatDamage);
        mycollider.IsOn = false;
        cloud?.Stop();
        ground.Stop();
    }

    private void DestroyEmitter() => Object.SetActive(false);
    private void RepeatDamage() => Skill_stat.Pulse(mycollider);
}
