using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Town;
using Drumroad.Game.Art.Town.Buildings;
using Drumroad.Game.House.Clan;
using Drumroad.Game.House.Strip;
using Drumroad.Game.House.Town;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The clan hall: one long room, with the way to the town at its higher end.</summary>
internal static class ClanScene
{
    /// <summary>The penguin, whose shop the raid's screen opens, waits by the door.</summary>
    private const float PenguinX = 38;

    /// <summary>What it has as the town has it.</summary>
    private static readonly (int Building, float X)[] furniture = [(defBuildID.Fireplace, 26), (defBuildID.Board, -15), (defBuildID.Seating, -23)];

    /// <summary>Where members stand, which way they face (0 is the player), and what they do there.</summary>
    private static readonly (string Name, float X, float Facing, string Motion)[] spots =
    [
        ("a_waiter", 34, 15, "idle2"), ("a_hearth", 25.7f, 90, "work_bake"), ("a_feast1", 20, -25, "idle3"), ("a_feast2", 13.4f, 25, "idle1"),
        ("a_bird", 7.2f, 20, "idle3"), ("a_drum", 3.6f, -15, "idle_attack"), ("a_hall", -5.6f, -20, "idle2"), ("a_board", -12.4f, -25, "idle3"),
        ("a_sofa", -23, 0, "work_sofa"), ("a_armoury", -28.2f, -15, "idle_attack"), ("a_treasure", -34, -25, "idle1"), ("a_yard", -48.6f, 70, "idle_attack"),
    ];

    /// <summary>The first pieces of the town's litter turn up here as well.</summary>
    private static readonly float[] litter = [-39, -19, -9, 10.5f, 23, 30];

    [Scene("Clan")]
    private static IEnumerable<float> Build()
    {
        float ready = 0;
        var strip = new StripScene(Rooms.ClanHall);
        var art = TownArt.PrepareClanHall((done, all) => ready = (float)done / all);
        var models = Task.WhenAll(strip.Land, art, CharacterManager.Prepare(KnightManager.Instance.GetMainKnight() is { } main ? [main] : []));
        while (!models.Wait(5)) yield return ready * 0.8f;

        StripScene.PaintSky();
        // The light does not change at the doors here, so the lamps lend it to the whole night.
        if (Almanac.IsNightTime()) Atmosphere.Current.SunColour *= StripCamera.Lamplight;
        yield return 0.85f;

        var hall = strip.BuildHouse();
        Decor.BuildClanHall(hall, strip.Season, strip.Lamps, strip.Shine);
        foreach (var (building, x) in furniture)
            TownBuildings.BuildFinished(building, new("furniture", hall) { LocalPosition = new(x, 0, TownPlan.BuildingLine) }, strip.Lamps, strip.Shine);
        var keepers = new SceneObject("houseBase", hall) { Tag = "houseBase" };
        var penguin = new SceneObject(AssetManager.Instance.BuildList.FindID(defBuildID.Npc2)!._objName, keepers);
        penguin.LocalPosition = new(PenguinX, 0, TownPlan.WorkLine);
        TownBuildings.Build(defBuildID.Npc2, penguin, strip.Lamps, strip.Shine);
        yield return 0.9f;

        strip.BuildManager();
        StripScene.BuildCamera().Add<Camera_Main_Clan>();
        StripScene.BuildPlayer(new Cha_Control_Clan { actionPoint = Spots() }, litter);
        StripHub.BuildScreen<UI_ClanScene>();
        StripScene.BuildSound();
        yield return 1;
    }

    private static SceneObject Spots()
    {
        var actionPoint = new SceneObject("actionPoint");
        foreach (var (name, x, facing, motion) in spots)
            new SceneObject(name, actionPoint) { LocalPosition = new(x, 0, TownPlan.WorkLine), LocalEuler = new(0, facing, 0) }
                .Add(new Obj_Inhouse { aniName = motion });
        return actionPoint;
    }
}
