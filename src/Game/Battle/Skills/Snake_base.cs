namespace Drumroad.Game.Battle.Skills;

/// <summary>A patch of road that spreads, strikes again and again, and dies down.</summary>
public sealed class Snake_base : DamagePulse
{
    private const float GrowPace = 3;

    /// <summary>Seconds until it dies down, and until it is gone.</summary>
    public float burns = 6, stays = 8;

    public Snake_base() => (startdelay, hitrate) = (0.3f, 0.5f);

    protected override void Enabled()
    {
        base.Enabled();
        Object.LocalScale = default;
    }

    protected override void Update()
    {
        base.Update();
        Object.LocalScale = Maths.MoveTowards(Object.LocalScale, age > burns ? default : Vector3.One, GrowPace * Time.Delta);
        if (age > burns) GetComponent<ParticleSystem>()?.Stop();
        if (age > stays) Object.SetActive(false);
    }
}
