namespace Drumroad.Game.Battle.Skills;

/// <summary>A swarm that stings for a while and then thins out.</summary>
public sealed class Sk_flybug : DamagePulse
{
    /// <summary>Seconds that it stings; after as long again it is gone.</summary>
    public float stings = 3;

    public Sk_flybug() => (startdelay, hitrate) = (0.5f, 0.3f);

    protected override void Update()
    {
        base.Update();
        if (age > 2 * stings) Object.SetActive(false);
        if (age <= stings || !isPulsing) return;
        StopPulses();
        foreach (var swarm in Object.GetComponentsBelow<ParticleSystem>()) swarm.Stop();
    }
}
