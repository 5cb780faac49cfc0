namespace Drumroad.Game.Art.Pets;

/// <summary>The spot under a pet that floats, on the road and in the town.</summary>
public static class PetShadow
{
    private const float Radius = 1;

    public static SceneObject Create()
    {
        var spot = new SceneObject("petShadow");
        spot.Add(new BlobShadow { Radius = Radius, IsStandIn = true });
        return spot;
    }
}
