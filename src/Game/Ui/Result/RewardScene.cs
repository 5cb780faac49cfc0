/*
 * Builds the scene after a run in steps, yielding .2, .6 and 1 as it goes. It takes the sky and
 * the map that the run left behind, makes a new atmosphere and a half-size land from them, then
 * clears both so that they do not carry over to a later run. The camera comes before the screen
 * because UI_Reward looks it up by its tag.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Ui.Result;

/// <summary>After every run: the knights on a small piece of the land where they fought.</summary>
internal static class RewardScene
{
    private const float FieldOfView = 40, MapSize = 0.5f;
    private const float SkyWidth = 360f / 3;
    /// <summary>In degrees: the far hills stand on the edge of the small drum.</summary>
    private static readonly Vector2 skySpan = new(-22, 16);
    private static readonly Vector3 eye = new(0, 8.6f, 21.4f), sight = new(0, 2.3f, 0);
    private static readonly Vector3 nightGround = new(0.56f, 0.58f, 0.74f);

    [Scene("Reward")]
    private static IEnumerable<float> Build()
    {
        var stages = StageManager.Instance;
        // Held on to before Atmosphere.Current is replaced below, since fog and clouds are still
        // taken from it.
        var battle = Atmosphere.Current;
        var sky = LastSky.Instance.GetSkyResource() ?? Skies.Sky(Almanac.IsNightTime() ? Skies.Night : 1);
        var air = Atmosphere.Current = Skies.Air();
        (air.FogStart, air.FogColour) = (30, battle.FogColour);
        (air.SkySpan, air.SkyWidth) = (skySpan, SkyWidth);
        air.Sun = new(0.5f, 0.75f, 0.6f);
        air.Skies[0] = sky;
        // The clouds must belong to the chosen sky. The fallback sky may match neither of the
        // battle's, and then the first clouds serve.
        air.Clouds[0] = battle.Skies[1] == sky ? battle.Clouds[1] : battle.Clouds[0];
        bool isNight = Skies.IsNight(sky);
        if (isNight) (air.Ambient, air.FogColour) = (Skies.Light(Skies.NightAmbient), Skies.NightFog);
        yield return 0.2f;

        if (Templates.Create(stages.GetMapResource() ?? "Map/" + AssetManager.Instance.MapList[0]!._resName) is { } land)
        {
            // Scaling shrinks the radius too, so the land sinks by the scaled radius and its top
            // comes to height 0, where the knights stand.
            land.LocalPosition = new(0, -Ground.Radius * MapSize, 0);
            land.LocalScale = new(MapSize);
            if (isNight)
                foreach (var part in land.GetComponentsBelow<MeshRenderer>()) part.Material.Tint = Colour.From(nightGround);
        }
        stages.SetMapResource(null);
        LastSky.Instance.SetSkyResource(null);
        yield return 0.6f;

        var camera = new SceneObject("camera") { Tag = "MainCamera", LocalPosition = eye };
        camera.Add(new Camera { FieldOfView = FieldOfView, ShadowDistance = 20, ShadowRadius = 14 });
        camera.LookAt(sight);
        Sound_manager.Create();
        GetVolmue.Create(null);
        Templates.Create("UI/set_reward", UiRoot.Build());
        yield return 1;
    }
}
