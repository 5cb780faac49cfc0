namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Draws a texture together over its mesh, again and again.</summary>
public sealed class Ef_ani_UV_tiling : Component
{
    /// <summary>Along v instead of along u.</summary>
    public bool isVertical;
    /// <summary>Times a second.</summary>
    public float aniSpeed = 1;
    /// <summary>How often the texture comes at the most.</summary>
    public float tiles = 1;

    private Material mymaterial = null!;
    private float dy;

    protected override void Wake()
    {
        var mesh = GetComponent<MeshRenderer>()!;
        mymaterial = mesh.Material = mesh.Material.Copy();
    }

    protected override void Update()
    {
        dy = (dy + aniSpeed * Time.Delta) % 1;
        mymaterial.TextureScale = isVertical ? new(1, dy * tiles) : new(dy * tiles, 1);
    }
}
