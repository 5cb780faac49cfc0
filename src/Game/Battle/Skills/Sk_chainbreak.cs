namespace Drumroad.Game.Battle.Skills;

/// <summary>Holds and strikes for a while, and then bursts. Its first child is the blast, its second what holds.</summary>
public sealed class Sk_chainbreak : DamagePulse
{
    private const float BlastStrikes = 0.5f, BlastStays = 2;

    /// <summary>Seconds until it bursts.</summary>
    public float holds = 2;

    public Sk_chainbreak() => (startdelay, hitrate) = (0.1f, 0.4f);

    protected override void Enabled()
    {
        base.Enabled();
        Burst(false);
    }

    protected override void Update()
    {
        base.Update();
        if (age <= holds) return;
        if (isPulsing)
        {
            StopPulses();
            GetComponent<ParticleSystem>()?.Stop();
            Burst(true);
        }
        if (Object.Child(0)?.GetComponent<Collider>() is { } blast) blast.IsOn = age <= holds + BlastStrikes;
        if (age > holds + BlastStays) Object.SetActive(false);
    }

    private void Burst(bool on)
    {
        Object.Child(0)?.SetActive(on);
        Object.Child(1)?.SetActive(!on);
    }
}
