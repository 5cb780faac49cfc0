namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Lets a texture run over its mesh.</summary>
public sealed class Ef_ani_UV : Component
{
    /// <summary>Along v, or along both, instead of along u.</summary>
    public bool isVertical, isCross;
    /// <summary>Textures a second.</summary>
    public float aniSpeed = 1;
    /// <summary>Seconds after which it hides; 0 goes on.</summary>
    public float duration;
    public bool realTime;

    private Material mymaterial = null!;
    private float dy, curTime;

    protected override void Wake()
    {
        var mesh = GetComponent<MeshRenderer>()!;
        mymaterial = mesh.Material = mesh.Material.Copy();
    }

    protected override void Enabled() => curTime = 0;

    protected override void Update()
    {
        curTime += Time.Delta;
        if (duration > 0 && curTime > duration) Object.SetActive(false);
        dy = (dy + aniSpeed * (realTime ? Time.RealDelta : Time.Delta)) % 1;
        mymaterial.TextureOffset = isCross ? new(dy) : isVertical ? new(0, dy) : new(dy, 0);
    }
}
