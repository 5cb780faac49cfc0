using System.Numerics;
using Drumroad.Engine.Audio;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Art.Town;
using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.Skills;
using Drumroad.Game.House.Hub;
using Drumroad.Game.Tables;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.House.Town;

/// <summary>The town. What is listed first wakes first: the buildings, the camera, the knights, then the main screen.</summary>
internal static class HouseScene
{
    private const float FieldOfView = 80;
    private static readonly Vector3 rest = new(0, 5, 14);

    [Scene("House")]
    private static IEnumerable<float> Build()
    {
        Atmosphere.Current = new() { Sun = new(0.45f, 0.8f, 0.5f), FogStart = 40, FogEnd = 120, SkySpan = new(-2, 52) };
        Atmosphere.Current.Skies[0] = Skies.Sky(1);
        Atmosphere.Current.Clouds[0] = Skies.Clouds(1);
        yield return 0.5f;

        Material soil = new(), plants = new(), small = new(), lamps = new() { HasOutline = false };
        var season = GameManager.IsWinter() ? Season.Winter : Season.Warm;
        Countryside.Build(new("land"), season, soil, plants, small);
        var manager = new HouseManager { yards = [soil, plants, small], lights = [lamps] };
        var ground = new SceneObject("houseObjPoint") { Tag = "houseObjPoint" };
        var house = new SceneObject("house");
        Rooms.Build(house, lamps);
        var buildings = new SceneObject("houseBase", house) { Tag = "houseBase" };
        foreach (var place in TownPlan.Places) Raise(place, buildings);
        ground.Add(manager);

        var camera = new SceneObject("camera") { Tag = "MainCamera", LocalPosition = rest };
        camera.Add(new Camera { FieldOfView = FieldOfView, ShadowDistance = 20, ShadowRadius = 24 });
        camera.Add(new AudioSource { Loop = true });
        camera.Add<Camera_Main_House>();

        var ui = UiRoot.Build();
        var screen = new SceneObject("screen", ui) { Tag = "ui" };
        var player = new SceneObject("Player") { Tag = "Player" };
        _ = new SceneObject("praise", player) { LocalPosition = new(0, 5, 6) };
        var control = new Cha_Control_House
        {
            actionPoint = Spots(), eventDummy = new("eventDummy"), viewDummy = new SceneObject("viewDummy").SetActive(false), toCastle = new SceneObject("toCastle").SetActive(false),
            pt_gather = new("pt_gather"), pt_shine = new("pt_shine"), ef_upgrade = new SceneObject("ef_upgrade").SetActive(false),
            pt_mining = new("pt_mining"), pt_logging = new("pt_logging"), pt_sleep = new("pt_sleep"),
            cam_extra = ExtraCamera(),
        };
        player.Add(control);
        player.Add(new KnightWorkControl { set_workProgress = WorkPanel(ui), tools = new("tools") });
        screen.Add<UI_House>();
        CinematicShow.Build(ui);

        new SceneObject("pets") { Tag = "pet" }.Add<Pet_Control>();
        Sound_manager.Create();
        GetVolmue.Create(Sounds.Find("BGM/bgm_house"));
        yield return 1;
    }

    private static void Raise(TownPlan.Place place, SceneObject buildings)
    {
        var row = AssetManager.Instance.BuildList.FindID(place.ID)!;
        var building = new SceneObject(row._objName, buildings) { LocalPosition = place.Building };
        building.SetActive(true);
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
        extra.Add(new Camera { Depth = 1, FieldOfView = FieldOfView, Far = 30, ClearsSky = false });
        return extra.SetActive(false);
    }

    /// <summary>The gauges over a knight at work: the time, its energy, and what the work takes.</summary>
    private static SceneObject WorkPanel(SceneObject ui)
    {
        var panel = ui.Node("set_workProgress");
        panel.Add(new Follower { Shift = new(0, 6, 0) });
        panel.Node("progress").Gauge("gauge", 0, 0, 220, 34, Palette.Gold, 0);
        var energy = panel.Node("energy", 0, 52);
        energy.Gauge("gauge", 0, 0, 180, 30, Palette.Gold, 1);
        energy.Text("num", "", 0, 1, 120, 24, Ink.White);
        panel.Text("need", "", 0, -38, 360, 24, Ink.White);
        panel.SetLayer(Layers.Gui);
        return panel.SetActive(false);
    }
}
