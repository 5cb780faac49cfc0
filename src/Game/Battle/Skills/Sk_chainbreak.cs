/*
 * Strikes in pulses while its ring holds, then swaps the ring for a blast and goes out. The base
 * class keeps the age and the pulses, so its Update runs first.
 */
namespace Drumroad.Game.Battle.Skills;

/// <summary>Holds and strikes for a while, and then bursts. Its "ring" holds, its "blast" follows.</summary>
public sealed class Sk_chainbreak : DamagePulse
{
    private const float BlastStrikes = 0.5f, BlastStays = 2;

    /// <summary>Seconds until it bursts.</summary>
    public float holds = 2;

    private SceneObject blast = null!, ring = null!;

    public Sk_chainbreak() => (startdelay, hitrate) = (0.1f, 0.4f);

    protected override void Wake()
    {
        base.Wake();
        (blast, ring) = (Object.Part("blast"), Object.Part("ring"));
    }

    protected override void Enabled()
    {
        base.Enabled();
        Burst(false);
    }

    protected override void Update()
    {
        base.Update();
        if (age <= holds) return;
        // StopPulses makes isPulsing false, so the burst happens once.
        if (isPulsing)
        {
            StopPulses();
            GetComponent<ParticleSystem>()!.Stop();
            Burst(true);
        }
        // With holds at 2, the blast strikes until 2.5 and the whole goes out after 4.
        blast.GetComponent<Collider>()!.IsOn = age <= holds + BlastStrikes;
        if (age > holds + BlastStays) Object.SetActive(false);
    }

    private void Burst(bool on)
    {
        blast.SetActive(on);
        ring.SetActive(!on);
    }
}
