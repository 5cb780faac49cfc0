namespace Drumroad.Game.Battle.World;

/// <summary>The sky of the last battle, kept until the scene of results has hung it up.</summary>
public sealed class LastSky : Singleton<LastSky>
{
    private Texture? skyResource;

    public Texture? GetSkyResource() => skyResource;
    public void SetSkyResource(Texture? sky) => skyResource = sky;
}
