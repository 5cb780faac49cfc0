/*
 * Builds the town scene step by step, yielding the share that is done so that loading can show
 * progress. Build first waits for the art and models, then sets up the house, the buildings with
 * their plots, the camera, and at last the town control with its main screen and work gauges. The
 * order matters, because Mount looks for a node inside a building that Raise has made. Other
 * classes find many of these nodes by name or tag, so renaming one here breaks the lookup there.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Story;
using Drumroad.Game.Art.Town;
using Drumroad.Game.Art.Town.Buildings;
using Drumroad.Game.House.Strip;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Modes;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.House.Town;

/// <summary>The town. What is listed first wakes first: the buildings, the camera, the knights, then the main screen.</summary>
internal static class HouseScene
{
    /// <summary>The height at which knights are looked at, and drink their potions.</summary>
    private const float Showroom = 50;

    [Scene("House")]
    private static IEnumerable<float> Build()
    {
        // Written by the progress callback of TownArt.Prepare and read by the waiting loop. With
        // 20 of 40 pieces done it is 0.5, which is yielded as 0.4; the land and the knights are
        // waited for but not counted.
        float ready = 0;
        var strip = new StripScene(Rooms.All);
        var art = TownArt.Prepare((done, all) => ready = (float)done / all);
        var knights = KnightManager.Instance.ltKnightPlayer;
        var inView = Task.WhenAll(strip.Land, art, CharacterManager.Prepare(knights));
        // Whether the scene waits for this too is decided below: with a running window and a full
        // team only inView holds it up.
        var rest = TownArt.Follow(inView);
        RoadView.Prepare();
        // A full team arrives on the square, far from all buildings.
        var models = Window.IsRunning && knights.Count >= KnightManager.TeamSize ? inView : Task.WhenAll(inView, rest);
        // Widens the wait for a player with less than a full team, but only when there is a
        // renderer to draw for.
        if (knights.Count < KnightManager.TeamSize && Renderer.Current is not null)
        {
            // The first story and the first hiring are about to come.
            models = Task.WhenAll(models, Flashback.Prepare());
            UIPopupBuyCharacter.PreparePortraits();
        }
        while (!models.Wait(5)) yield return ready * 0.8f;

        StripScene.PaintSky();
        yield return 0.85f;

        var house = strip.BuildHouse();
        Decor.Build(house, strip.Season, strip.Lamps, strip.Shine);
        yield return 0.9f;

        // HouseManager finds this node by its tag and the plots by the path d_house/d_house_N
        // below it.
        var buildings = new SceneObject("houseBase", house) { Tag = "houseBase" };
        var plots = new SceneObject("d_house", buildings);
        var surroundings = strip.BuildManager();
        foreach (var place in TownPlan.Places) Raise(place, buildings, plots, surroundings, strip);
        StripScene.BuildCamera().Add<Camera_Main_House>();

        var town = new Cha_Control_House { dino = Mount(buildings), actionPoint = Spots(), toCastle = Carrier.Build(), cart = Wagon.Build() };
        var ui = StripScene.BuildPlay<UI_House>(town, TownPlan.Litter);
        _ = new SceneObject("praise", town.Object) { LocalPosition = new(0, 5, 6) };
        var potion = Tools.Potion();
        // The same 50 as CloseUp.Height, where the knight on show stands, so the two must change
        // together.
        potion.Add(new MeshDrop { groundPosY = (int)Showroom });
        // Has to sit on the town's own object, because its Wake fetches Cha_Control_House from
        // there.
        town.Object.Add(new KnightWorkControl { set_workProgress = WorkPanel(ui), tools = Tools.Build(), tool_levelUp = potion });
        yield return 1;
    }

    /// <summary>A building with all its parts, hidden until the player's state shows them; till then its plot waits.</summary>
    private static void Raise(TownPlan.Place place, SceneObject buildings, SceneObject plots, SceneObject surroundings, StripScene strip)
    {
        // Each place in the plan needs a row in BuildList with its ID, or the next line fails on
        // null.
        var row = AssetManager.Instance.BuildList.FindID(place.ID)!;
        // Relies on the order of the enum: types from Npc_Guard upwards appear in one piece,
        // together with their surroundings, while the others grow part by part with their level.
        bool isWhole = row._buildType >= defHouseBuildType.Npc_Guard;
        var building = new SceneObject(row._objName, buildings) { LocalPosition = isWhole ? place.Spot : place.Building };
        TownBuildings.Build(place.ID, building, strip.Lamps, strip.Shine);
        // Places beyond the end of the first room lie outdoors, and only there are building and
        // plot dressed for the season.
        bool isOutdoors = place.X > Rooms.All[0].To;
        if (isOutdoors) TownBuildings.Weather(place.ID, building, strip.Season);
        if (isWhole)
        {
            building.SetActive(false);
            var around = new SceneObject(row._pointName, surroundings) { LocalPosition = place.Spot };
            TownBuildings.BuildSurroundings(place.ID, around, strip.Lamps, strip.Shine);
            around.SetActive(false);
        }
        // Added after the building's own parts, because HouseManager.Show takes the children from
        // 0 to level - 1 as the parts to show; a child put before them would shift that count.
        var touch = new SceneObject("touch", building) { Layer = Layers.Building, LocalPosition = new(0, 2, isWhole ? 0 : -1) };
        touch.Add(new BoxCollider { Size = new(place.Width, 4.4f, 3) });
        touch.Add(new Obj_Inhouse { objCollisionType = place.ID });

        // Counts from 1 while _index counts from 0: the building with index 0 has the plot
        // d_house_1, which HouseManager hides once that building is shown.
        var plot = new SceneObject($"d_house_{row._index + 1}", plots) { LocalPosition = place.Building };
        plot.Add(new MeshRenderer { Mesh = isOutdoors ? strip.Season.Dress(MeshCache.Get(Decor.Plot)) : MeshCache.Get(Decor.Parcels) });
        // The plot can be tapped as the building would be.
        var sign = new SceneObject("touch", plot) { Layer = Layers.Building, LocalPosition = new(0, 1.5f, -1) };
        sign.Add(new BoxCollider { Size = new(place.Width, 3.4f, 3) });
        sign.Add(new Obj_Inhouse { objCollisionType = place.ID });
    }

    /// <summary>The dinosaur of the stable carries knights.</summary>
    private static RidePet_House Mount(SceneObject buildings)
    {
        // Works only after the loop over TownPlan.Places, which creates house_npc4 and the npc
        // inside it.
        var dino = buildings.Part("house_npc4/npc");
        new SceneObject("touch", dino) { Layer = Cha_Control_House.MountLayer, LocalPosition = new(0, 2.2f, 0) }.Add(new BoxCollider { Size = new(2.6f, 4.4f, 3.4f) });
        return dino.Add<RidePet_House>();
    }

    /// <summary>
    /// Gives each place a spot named after the same _pointName as its surroundings, but under a
    /// root of its own, so a search by that name must start from the right parent.
    /// </summary>
    private static SceneObject Spots()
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

    /// <summary>The gauges over a knight at work: the time, its energy, and what the work takes.</summary>
    private static SceneObject WorkPanel(SceneObject ui)
    {
        // Stays hidden until KnightWorkControl.WorkImpact shows it over the spot of the work.
        var panel = ui.Node("set_workProgress");
        panel.Add(new Follower { Shift = new(0, 6, 0) });
        panel.Node("progress", 0, 48).Gauge("gauge", 0, 0, 220, 34, Palette.Good, 0).Object.Icon("icon", "clock", -110, 1, 44);
        EnergyGauge.Build(panel, 0, 0, 220, 34, hasNumber: true);
        panel.Text("need", "", 0, -38, 360, 24, Ink.White);
        panel.SetLayer(Layers.Gui);
        return panel.SetActive(false);
    }
}
