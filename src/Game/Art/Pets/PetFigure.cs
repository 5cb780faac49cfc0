namespace Drumroad.Game.Art.Pets;

/// <summary>A knight's pet as it is seen, on the road and in the town.</summary>
public static class PetFigure
{
    private const float ShadowRadius = 1;

    /// <summary>The knight's look stands in for the worn pet, unless it is hidden.</summary>
    public static AssetEquipData Shown(AssetEquipData worn, KnightPlayer player) => player is { equipCode4: > 0, assetCostume4: { } look } ? look : worn;

    public static SceneObject Shadow()
    {
        var spot = new SceneObject("petShadow");
        spot.Add(new BlobShadow { Radius = ShadowRadius });
        return spot;
    }
}
