/*
 * Turns the plan's places into scene objects. Raise makes one building with its plot, Spots makes
 * the working points of all places, and Mount makes the stable's animal tappable and ridable.
 * Obj_Inhouse on building, plot and spot carries the same place ID, which ties the three together.
 * Mount looks for its animal among the buildings, so the stable must be raised before it is
 * called.
 */
using Drumroad.Game.Art.Town;
using Drumroad.Game.Art.Town.Buildings;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>Sets up what the town's plan lists: buildings, their plots, the spots where knights work, and the mount.</summary>
internal static class TownGrounds
{
    /// <summary>A building with all its parts, hidden until the player's state shows them; till then its plot waits.</summary>
    public static void Raise(TownPlan.Place place, SceneObject buildings, SceneObject plots, SceneObject surroundings, StripScene strip)
    {
        var row = AssetManager.Instance.BuildList.FindID(place.ID)!;
        // Kinds from Npc_Guard on stand at the work line, are hidden as one object and get
        // separate surroundings; the others stand at the building line and are not switched off
        // here.
        bool isWhole = row._buildType >= defHouseBuildType.Npc_Guard;
        var building = new SceneObject(row._objName, buildings) { LocalPosition = isWhole ? place.Spot : place.Building };
        TownBuildings.Build(place.ID, building, strip.Lamps, strip.Shine);
        bool isOutdoors = place.X > Rooms.All[0].To;
        if (isOutdoors) TownBuildings.Weather(place.ID, building, strip.Season);
        if (isWhole)
        {
            building.SetActive(false);
            var around = new SceneObject(row._pointName, surroundings) { LocalPosition = place.Spot };
            TownBuildings.BuildSurroundings(place.ID, around, strip.Lamps, strip.Shine);
            around.SetActive(false);
        }
        var touch = new SceneObject("touch", building) { Layer = Layers.Building, LocalPosition = new(0, 2, isWhole ? 0 : -1) };
        // Centred at height 2 and 4.4 high, the box reaches from -0.2 to 4.2.
        touch.Add(new BoxCollider { Size = new(place.Width, 4.4f, 3) });
        touch.Add(new Obj_Inhouse { objCollisionType = place.ID });

        // The plot's number is one more than the row's index: index 0 gives d_house_1.
        var plot = new SceneObject($"d_house_{row._index + 1}", plots) { LocalPosition = place.Building };
        plot.Add(new MeshRenderer { Mesh = isOutdoors ? strip.Season.Dress(MeshCache.Get(Decor.Plot)) : MeshCache.Get(Decor.Parcels) });
        // The plot can be tapped as the building would be.
        var sign = new SceneObject("touch", plot) { Layer = Layers.Building, LocalPosition = new(0, 1.5f, -1) };
        sign.Add(new BoxCollider { Size = new(place.Width, 3.4f, 3) });
        sign.Add(new Obj_Inhouse { objCollisionType = place.ID });
    }

    /// <summary>The dinosaur of the stable carries knights.</summary>
    public static RidePet_House Mount(SceneObject buildings)
    {
        var dino = buildings.Part("house_npc4/npc");
        // A child of the animal, so the area that can be tapped goes along on a leap.
        var touch = new SceneObject("touch", dino) { Layer = StripHand.MountLayer, LocalPosition = new(0, 2.2f, 0) };
        touch.Add(new BoxCollider { Size = new(2.6f, 4.4f, 3.4f) });
        return dino.Add<RidePet_House>();
    }

    /// <summary>
    /// Makes a point for every place in the plan, whether or not its building is shown yet.
    /// </summary>
    public static SceneObject Spots()
    {
        var spots = new SceneObject("actionPoint");
        foreach (var place in TownPlan.Places)
        {
            var row = AssetManager.Instance.BuildList.FindID(place.ID)!;
            new SceneObject(row._pointName, spots) { LocalPosition = place.Spot, LocalEuler = new(0, place.Facing, 0) }
                .Add(new Obj_Inhouse { aniName = place.Motion, activeDistance = place.Reach, stareObj = place.Stares, objCollisionType = place.ID });
        }
        return spots;
    }
}
