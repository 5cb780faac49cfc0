namespace Drumroad.Game.Battle.Skills;

/// <summary>Strikes again and again while the picture of its blades runs once across them.</summary>
public sealed class SwordDance : DamagePulse
{
    private const float End = 0.9f;

    /// <summary>What all its blades are drawn with.</summary>
    public required Material mymaterial;
    /// <summary>Textures a second.</summary>
    public float uvspeed = 1;

    public SwordDance() => startdelay = 0.1f;

    protected override void Update()
    {
        base.Update();
        mymaterial.TextureOffset = new(age * uvspeed * mymaterial.TextureScale.X, 0);
        if (age * uvspeed >= End) Object.SetActive(false);
    }
}
