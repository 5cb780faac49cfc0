using System.Numerics;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Audio;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Art.Town;
using Drumroad.Game.Art.Town.Buildings;
using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Skills;
using Drumroad.Game.House.Hub;
using Drumroad.Game.House.Strip;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Tables;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.House.Town;

/// <summary>The town. What is listed first wakes first: the buildings, the camera, the knights, then the main screen.</summary>
internal static class HouseScene
{
    private const float FieldOfView = 80;
    /// <summary>The height at which knights are looked at, and drink their potions.</summary>
    private const float Showroom = 50;
    private static readonly Vector3 rest = new(0, 6, 11.8f);

    /// <summary>Swings out slowly.</summary>
    private static readonly Clip ring = new ClipDraft("ring", 2.4f) { PlayedAt = 0.3f }
        .Turn("clapper", t => new(0, 0, 38 * MathF.Sin(t * 9) * MathF.Exp(-t * 1.5f) * MathF.Min(1, (2.4f - t) * 3))).Make();

    [Scene("House")]
    private static IEnumerable<float> Build()
    {
        float ready = 0;
        var season = GameManager.IsWinter() ? Season.Winter : Season.Warm;
        var land = Countryside.Grow(season);
        var models = Task.WhenAll(land, TownArt.Prepare((done, all) => ready = (float)done / all), CharacterManager.Prepare(KnightManager.Instance.ltKnightPlayer));
        while (!models.Wait(5)) yield return ready * 0.8f;

        Atmosphere.Current = new() { Sun = new(0.45f, 0.8f, 0.5f), FogStart = 40, FogEnd = 120, SkySpan = new(-2, 52) };
        Atmosphere.Current.Skies[0] = Skies.Sky(1);
        Atmosphere.Current.Clouds[0] = Skies.Clouds(1);
        yield return 0.85f;

        Material soil = new(), plants = new(), small = new(), lamps = new() { HasOutline = false };
        var halos = new List<SceneObject>();
        void Shine(SceneObject place, Vector3 at, float size) => halos.Add(Breath.Halo(place, at, size).SetActive(false));

        Countryside.Build(new("land"), season, land.Result, soil, plants, small, halos);
        var house = new SceneObject("house");
        Rooms.Build(house, lamps);
        foreach (var lamp in Rooms.All.SelectMany(Rooms.Lamps)) Shine(house, lamp, 5);
        Decor.Build(house, lamps, Shine);
        foreach (float x in TownPlan.Walls) HangBell(house, x);
        yield return 0.9f;

        var buildings = new SceneObject("houseBase", house) { Tag = "houseBase" };
        var plots = new SceneObject("d_house", buildings);
        var surroundings = new SceneObject("houseObjPoint") { Tag = "houseObjPoint" };
        foreach (var place in TownPlan.Places) Raise(place, buildings, plots, surroundings, lamps, Shine);
        surroundings.Add(new HouseManager { yards = [soil, plants, small], lights = [lamps], halos = halos, pt_shining = TownEffects.Shine("pt_shining") });

        var camera = new SceneObject("camera") { Tag = "MainCamera", LocalPosition = rest };
        camera.Add(new Camera { Depth = TownDepths.World, FieldOfView = FieldOfView, ShadowDistance = 19, ShadowRadius = 21 });
        camera.Add(new AudioSource { Loop = true });
        camera.Add<GetVolmue_sfx>();
        camera.Add<Camera_Main_House>();

        var ui = UiRoot.Build();
        var screen = new SceneObject("screen", ui) { Tag = "ui" };
        var player = new SceneObject("Player") { Tag = "Player" };
        _ = new SceneObject("praise", player) { LocalPosition = new(0, 5, 6) };
        player.Add(new Cha_Control_House
        {
            dino = Mount(buildings),
            actionPoint = Spots(), eventDummy = Litter.Scatter(TownPlan.Litter), viewDummy = TownEffects.Pointer(), toCastle = Carrier.Build(), cart = Wagon.Build(), cam_extra = ExtraCamera(),
            pt_gather = TownEffects.Gather(), pt_shine = TownEffects.Shine("pt_shine"), ef_upgrade = TownEffects.Upgrade(),
            pt_mining = TownEffects.Stone(), pt_logging = TownEffects.Wood(), pt_sleep = TownEffects.Sleep(),
        });
        var potion = Tools.Potion();
        potion.Add(new MeshDrop { groundPosY = (int)Showroom });
        player.Add(new KnightWorkControl { set_workProgress = WorkPanel(ui), tools = Tools.Build(), tool_levelUp = potion });
        screen.Add<UI_House>();
        CinematicShow.Build(ui);

        new SceneObject("pets") { Tag = "pet" }.Add<Pet_Control>();
        Sound_manager.Create();
        GetVolmue.Create(Sounds.Find(GameManager.IsNightTime() ? "BGM/bgm_house_night" : "BGM/bgm_house"));
        yield return 1;
    }

    /// <summary>A building with all its parts, hidden until the player's state shows them; till then its plot waits.</summary>
    private static void Raise(TownPlan.Place place, SceneObject buildings, SceneObject plots, SceneObject surroundings, Material lamps, Action<SceneObject, Vector3, float> shine)
    {
        var row = AssetManager.Instance.BuildList.FindID(place.ID)!;
        bool isWhole = row._buildType >= defHouseBuildType.Npc_Guard;
        var building = new SceneObject(row._objName, buildings) { LocalPosition = isWhole ? place.Spot : place.Building };
        TownBuildings.Build(place.ID, building, lamps, shine);
        if (isWhole)
        {
            building.SetActive(false);
            var around = new SceneObject(row._pointName, surroundings) { LocalPosition = place.Spot };
            TownBuildings.BuildSurroundings(place.ID, around, lamps, shine);
            around.SetActive(false);
        }
        var touch = new SceneObject("touch", building) { Layer = Layers.Building, LocalPosition = new(0, 2, isWhole ? 0 : -1) };
        touch.Add(new BoxCollider { Size = new(place.Width, 4.4f, 3) });
        touch.Add(new Obj_Inhouse { objCollisionType = place.ID });

        var plot = new SceneObject($"d_house_{row._index + 1}", plots) { LocalPosition = place.Building };
        plot.Add(new MeshRenderer { Mesh = MeshCache.Get(place.X > TownPlan.Walls[^1] ? Decor.Plot : Decor.Parcels) });
        // The plot can be tapped as the building would be.
        var sign = new SceneObject("touch", plot) { Layer = Layers.Building, LocalPosition = new(0, 1.5f, -1) };
        sign.Add(new BoxCollider { Size = new(place.Width, 3.4f, 3) });
        sign.Add(new Obj_Inhouse { objCollisionType = place.ID });
    }

    /// <summary>Whoever comes through a door rings its bell.</summary>
    private static void HangBell(SceneObject house, float x)
    {
        var bell = new SceneObject("bell", house) { Layer = Layers.Prop, LocalPosition = new(x, Rooms.DoorTop - 0.1f, 0) };
        new SceneObject("clapper", bell).Add(new MeshRenderer { Mesh = MeshCache.Get(Decor.Bell) });
        bell.Add(new BoxCollider { Offset = new(0, -3, 0), Size = new(2.4f, 6, 6) });
        bell.Add(new ClipPlayer()).Add(ring);
        bell.Add(new Obj_Inhouse_Move { enterAni = "ring" });
    }

    /// <summary>The dinosaur of the stable carries knights.</summary>
    private static RidePet_House Mount(SceneObject buildings)
    {
        var dino = buildings.Part("house_npc4/npc");
        new SceneObject("touch", dino) { Layer = Cha_Control_House.MountLayer, LocalPosition = new(0, 2.2f, 0) }.Add(new BoxCollider { Size = new(2.6f, 4.4f, 3.4f) });
        return dino.Add<RidePet_House>();
    }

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

    /// <summary>Films a stage high above the town, over the town's own picture.</summary>
    private static SceneObject ExtraCamera()
    {
        var extra = new SceneObject("cam_extra");
        extra.Add(new Camera
        {
            Depth = TownDepths.BeforeWidgets, FieldOfView = FieldOfView, Far = 30, ClearsSky = false,
            // Lamps of its own: a knight looks its best at night too.
            Atmosphere = new() { Sun = new(0.4f, 0.7f, 0.7f) },
        });
        return extra.SetActive(false);
    }

    /// <summary>The gauges over a knight at work: the time, its energy, and what the work takes.</summary>
    private static SceneObject WorkPanel(SceneObject ui)
    {
        var panel = ui.Node("set_workProgress");
        panel.Add(new Follower { Shift = new(0, 6, 0) });
        panel.Node("progress").Gauge("gauge", 0, 0, 220, 34, Palette.Gold, 0);
        EnergyGauge.Build(panel, 0, 52, 180, 32, hasNumber: true);
        panel.Text("need", "", 0, -38, 360, 24, Ink.White);
        panel.SetLayer(Layers.Gui);
        return panel.SetActive(false);
    }
}
