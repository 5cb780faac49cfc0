namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Lets its particles begin and end some time after it is shown.</summary>
public sealed class Particle_Emit : Component
{
    /// <summary>Seconds until they begin and end, and until it hides; 0 neither ends nor hides.</summary>
    public float show_time, emitfinish_time, destroy_time;

    private ParticleSystem? particles;
    private float age;

    protected override void Wake() => particles = GetComponent<ParticleSystem>();

    protected override void Enabled() => age = 0;

    protected override void Update()
    {
        age += Time.Delta;
        if (particles is not null) particles.IsEmitting = age >= show_time && (emitfinish_time <= 0 || age < emitfinish_time);
        if (destroy_time > 0 && age >= destroy_time) Object.SetActive(false);
    }
}
