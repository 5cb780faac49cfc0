using Drumroad.Game.App;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Art.Town;
using Drumroad.Game.Art.World;
using Drumroad.Game.House.Town;

namespace Drumroad.Game.House.Strip;

/// <summary>The steps by which the scene of a strip is built, in their order: sky, house and land, camera, knights, sound.</summary>
internal sealed class StripScene
{
    private const float FieldOfView = 80, LampShine = 5;
    private static readonly Vector3 rest = new(0, 6, 11.8f);

    private readonly Room[] rooms;
    private readonly Task<Countryside.Strip[]> land;
    private readonly Material soil = new(), plants = new(), small = new();
    private readonly List<SceneObject> halos = [];

    public StripScene(Room[] rooms)
    {
        (this.rooms, land) = (rooms, Countryside.Grow(Season, rooms));
        Land = Task.WhenAll(land, Skies.Prepare(Sky));
    }

    public Season Season { get; } = Almanac.IsWinter() ? Season.Winter : Season.Warm;
    /// <summary>Grows on worker threads, with its sky; the house waits for it.</summary>
    public Task Land { get; }
    /// <summary>The material of all that burns at night.</summary>
    public Material Lamps { get; } = new() { HasOutline = false };

    private static int Sky => Almanac.IsNightTime() ? Skies.Night : HouseManager.DaySky;

    public static void PaintSky()
    {
        Atmosphere.Current = new() { Sun = new(0.45f, 0.8f, 0.5f), FogStart = 40, FogEnd = 120, SkySpan = new(-2, 52) };
        Atmosphere.Current.Skies[0] = Skies.Sky(Sky);
        Atmosphere.Current.Clouds[0] = Skies.Clouds(Sky);
    }

    /// <summary>The light around a lamp, hidden until night falls.</summary>
    public void Shine(SceneObject place, Vector3 at, float size) => halos.Add(Breath.Halo(place, at, size).SetActive(false));

    /// <summary>The empty rooms, and the land around them.</summary>
    public SceneObject BuildHouse()
    {
        Countryside.Build(new("land"), Season, rooms, land.Result, soil, plants, small, halos);
        var house = new SceneObject("house");
        Rooms.Build(house, rooms, Lamps);
        // Else each wall would hold up the frame in which it first comes into view.
        foreach (var mesh in house.GetComponentsBelow<MeshRenderer>()) Renderer.Current?.SendAhead(mesh.Material.Texture);
        foreach (var lamp in rooms.SelectMany(Rooms.Lamps)) Shine(house, lamp, LampShine);
        foreach (float x in rooms.Select(room => room.To).Append(rooms[^1].From)) HangBell(house, x);
        return house;
    }

    public SceneObject BuildManager() => new SceneObject("houseObjPoint") { Tag = "houseObjPoint" }
        .Add(new HouseManager { yards = [soil, plants, small], lights = [Lamps], halos = halos, pt_shining = TownEffects.Shine("pt_shining") }).Object;

    public static SceneObject BuildCamera()
    {
        var camera = new SceneObject("camera") { Tag = "MainCamera", LocalPosition = rest };
        camera.Add(new Camera { Depth = TownDepths.World, FieldOfView = FieldOfView, ShadowDistance = 19, ShadowRadius = 21 });
        camera.Add(new AudioSource { Loop = true });
        camera.Add<GetVolmue_sfx>();
        return camera;
    }

    /// <summary>Gives the controller its effects, and an object to live on.</summary>
    public static void BuildPlayer(StripControl control, float[] litter)
    {
        (control.eventDummy, control.viewDummy, control.cam_extra) = (Litter.Scatter(litter), TownEffects.Pointer(), ExtraCamera());
        (control.pt_gather, control.pt_shine, control.ef_upgrade) = (TownEffects.Gather(), TownEffects.Shine("pt_shine"), TownEffects.Upgrade());
        var strokes = new WorkStrokes();
        new SceneObject("Player") { Tag = "Player" }.Add(control).Object.Add(strokes);
    }

    public static void BuildSound()
    {
        Sound_manager.Create();
        GetVolmue.Create(Sounds.Find(Almanac.IsNightTime() ? "BGM/bgm_house_night" : "BGM/bgm_house"));
    }

    /// <summary>Whoever comes through a door rings its bell.</summary>
    private static void HangBell(SceneObject house, float x)
    {
        var bell = new SceneObject("bell", house) { Layer = Layers.Prop, LocalPosition = new(x, Rooms.DoorTop - 0.1f, 0) };
        new SceneObject("clapper", bell).Add(new MeshRenderer { Mesh = MeshCache.Get(Decor.Bell) });
        bell.Add(new BoxCollider { Offset = new(0, -3, 0), Size = new(2.4f, 6, 6) });
        bell.Add(new ClipPlayer()).Add(PropMoves.Ring);
        bell.Add(new Obj_Inhouse_Move { enterAni = "ring" });
    }

    /// <summary>Films a stage high above the strip, over the strip's own picture.</summary>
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
}
