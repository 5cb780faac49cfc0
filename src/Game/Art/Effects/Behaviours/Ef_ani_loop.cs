namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Shows the tiles of a drawn sheet one after the other, from left to right and top to bottom, and then hides.</summary>
public class Ef_ani_loop : Component
{
    public int uvAnimationTileX = 4, uvAnimationTileY = 4;
    public int framesPerSecond = 20;
    /// <summary>Begins again instead of ending.</summary>
    public bool loop;
    /// <summary>All that share the material show the same tile.</summary>
    public bool sharedmtl;

    private Material mymaterial = null!;
    private float starttime;

    protected int Tile { get; private set; }

    /// <summary>Starts from the first tile.</summary>
    public void EfOn()
    {
        Object.SetActive(true);
        starttime = 0;
        Show(0);
    }

    protected override void Wake()
    {
        var mesh = GetComponent<MeshRenderer>()!;
        mymaterial = sharedmtl ? mesh.Material : mesh.Material = mesh.Material.Copy();
    }

    protected override void Enabled() => EfOn();

    protected override void Update()
    {
        starttime += Time.Delta;
        int index = (int)(starttime * framesPerSecond), last = uvAnimationTileX * uvAnimationTileY;
        if (loop) index %= last;
        if (index >= last) Object.SetActive(false);
        else Show(index);
    }

    private void Show(int index)
    {
        Tile = index;
        var size = new Vector2(1f / uvAnimationTileX, 1f / uvAnimationTileY);
        mymaterial.TextureScale = size;
        mymaterial.TextureOffset = size * new Vector2(index % uvAnimationTileX, index / uvAnimationTileX);
    }
}
