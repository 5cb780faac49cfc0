namespace Drumroad.Game.Battle.World;

/// <summary>Grows after a while whenever it is shown, and sinks away again.</summary>
public sealed class Bamboo : Component
{
    private const float SinkSpeed = 2;

    /// <summary>Seconds before it grows, and from then until it sinks.</summary>
    public float delayAni, delayFinish;
    /// <summary>It turns with the drum.</summary>
    public bool plant;

    private ClipPlayer? myAnimation;

    protected override void Wake()
    {
        myAnimation = GetComponent<ClipPlayer>();
        if (plant) Object.SetParent(World.FindTag("Respawn"));
    }

    protected override void Enabled() => StartRoutine(Grow());

    private IEnumerator Grow()
    {
        myAnimation?.Stop();
        yield return Wait.Seconds(delayAni);
        myAnimation?.Play();
        yield return Wait.Seconds(delayFinish);
        for (float left = 1; left > 0; left -= Time.Delta)
        {
            Object.Position -= Object.Up * (SinkSpeed * Time.Delta);
            yield return null;
        }
        Object.SetActive(false);
    }
}
