/*
 * Makes the objects that knights gather, each found by its template name. Coins, stones and souls
 * pass through Pickup, which gives them a layer, a round collider and a behaviour, while the
 * parcel and the flower get only a behaviour here. For gold and stones the rest of the name must
 * be a number that has a look; otherwise the result is null.
 */
using Drumroad.Game.Art.Loot;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Blueprints;

/// <summary>What the knights gather on their way.</summary>
internal static class PickupBlueprints
{
    private const float CoinReach = 0.7f, SoulReach = 1, SoulPace = 9;
    /// <summary>Seconds.</summary>
    private const float FlowerWaits = 0.7f, FlowerStands = 5;

    [TemplateFamily("Map/gold")]
    private static SceneObject? Gold(string type) =>
        int.TryParse(type, out int number) && Pickups.Gold(number) is { } coin ? Pickup(coin, CoinReach, new CoinDrop()) : null;

    [TemplateFamily("item_stone")]
    private static SceneObject? Stone(string kind) =>
        int.TryParse(kind, out int number) && Pickups.Stone(number) is { } stone ? Pickup(stone, CoinReach, new CoinDrop()) : null;

    [Template("coin_raid")]
    private static SceneObject RidingCoin() => Pickup(Pickups.Riding(), CoinReach, new CoinDrop_riding());

    [Template("keepsake_soul")]
    private static SceneObject Soul() => Pickup(Keepsakes.Soul(), SoulReach, new Souldrop { pace = SoulPace });

    [Template("keepsake_parcel")]
    private static SceneObject Parcel() => Keepsakes.Parcel().Add<ItemMove>().Object;

    [Template("keepsake_flower")]
    private static SceneObject Flower() => Keepsakes.Flower().Add(new Bamboo { delayAni = FlowerWaits, delayFinish = FlowerStands, plant = true }).Object;

    /// <summary>
    /// Alters the look it is handed and returns that same object, so a look passed in twice would
    /// gain a second collider and behaviour.
    /// </summary>
    private static SceneObject Pickup(SceneObject look, float reach, Component behaviour)
    {
        look.Layer = Layers.Pickup;
        look.Add(new SphereCollider { Radius = reach });
        look.Add(behaviour);
        return look;
    }
}
