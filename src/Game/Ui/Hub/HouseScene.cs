/*
 * Builds the town in steps and yields the share of loading done after each. Models and art are
 * prepared first and fill the share up to 0.8; then come the sky, the house, the buildings, the
 * camera, the player, the screen and the sound. The strip carries the season, lamps and shine that
 * the building steps share.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Story;
using Drumroad.Game.Art.Town;
using Drumroad.Game.House.Strip;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Hub.Parts;
using Drumroad.Game.Ui.Modes;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The town. What is listed first wakes first: the buildings, the camera, the knights, then the main screen.</summary>
internal static class HouseScene
{
    [Scene("House")]
    private static IEnumerable<float> Build()
    {
        // Written by the art's progress callback and read by the waiting loop. The cast comes
        // before the division, as whole numbers would give 0 until the very end.
        float ready = 0;
        var strip = new StripScene(Rooms.All);
        var art = TownArt.Prepare((done, all) => ready = (float)done / all);
        var knights = KnightManager.Instance.ltKnightPlayer;
        var inView = Task.WhenAll(strip.Land, art, CharacterManager.Prepare(knights));
        var rest = TownArt.Follow(inView);
        RoadView.Prepare();
        // A full team arrives on the square, far from all buildings.
        var models = Window.IsRunning && knights.Count >= KnightManager.TeamSize ? inView : Task.WhenAll(inView, rest);
        // Only the flashback joins the tasks waited for; the portraits are merely set going.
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

        // Both parents must stand before the loop, which raises each place under them, and Mount
        // below takes the same buildings.
        var buildings = new SceneObject("houseBase", house) { Tag = "houseBase" };
        var plots = new SceneObject("d_house", buildings);
        var surroundings = strip.BuildManager();
        foreach (var place in TownPlan.Places) TownGrounds.Raise(place, buildings, plots, surroundings, strip);
        StripScene.BuildCamera().Add<Camera_Main_House>();

        var town = new Cha_Control_House
        {
            dino = TownGrounds.Mount(buildings), actionPoint = TownGrounds.Spots(), toCastle = Carrier.Build(), cart = Wagon.Build(),
        };
        StripScene.BuildPlayer(town, TownPlan.Litter);
        // The screen is kept because the work gauges below are built on it.
        var ui = StripHub.BuildScreen<UI_House>();
        StripScene.BuildSound();
        _ = new SceneObject("praise", town.Object) { LocalPosition = new(0, 5, 6) };
        var potion = Tools.Potion();
        potion.Add(new MeshDrop { groundPosY = (int)CloseUp.Height });
        // This hangs on the town's object, so it has to follow BuildPlayer, which takes the town
        // control in.
        town.Object.Add(new KnightWorkControl { set_workProgress = WorkGauges.Build(ui), tools = Tools.Build(), tool_levelUp = potion });
        yield return 1;
    }
}
