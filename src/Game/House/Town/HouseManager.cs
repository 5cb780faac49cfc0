using Drumroad.Game.Art.Town;
using Drumroad.Game.Art.World;

namespace Drumroad.Game.House.Town;

/// <summary>Shows the buildings as far as they are built, raises new ones, and lets night fall.</summary>
public sealed class HouseManager : Component
{
    public const int DaySky = 1;
    private const uint KnightMask = 1u << Layers.Knight;
    private static readonly Vector3 nightAmbient = new(0.42f, 0.46f, 0.84f), nightFog = new(0.14f, 0.19f, 0.46f);
    private static readonly Vector3 nightYard = new(0.42f, 0.5f, 0.84f), winterNightYard = new(0.54f, 0.58f, 0.76f);

    // Set where the scene is built
    public SceneObject? pt_shining;
    /// <summary>What lies under the open sky, and is dark at night.</summary>
    public Material[] yards = [];
    /// <summary>Windows and lamps, and what they look like when they burn.</summary>
    public Material[] lights = [];
    /// <summary>The shine around lamps.</summary>
    public IReadOnlyList<SceneObject> halos = [];

    private SceneObject? houseBase;
    private (Vector3 Ambient, Vector3 Fog)? daylight;

    /// <summary>Shows a building at its saved level.</summary>
    public void SetBuildObj(int index)
    {
        int level = BuildManager.Instance.GetBuildLevel(index);
        if (level > 0) SetBuildLevelupObj(index, level, false);
    }

    /// <summary>Shows a building up to a level; with <paramref name="levelUp"/> the newest part rises out of the ground.</summary>
    public void SetBuildLevelupObj(int buildIndex, int buildLevel, bool levelUp)
    {
        var newest = Show(buildIndex, buildLevel);
        if (!levelUp) return;
        if (newest is not null) StartRoutine(ShowAnimation(newest, BuildManager.Instance.FindIndex(buildIndex)!.m_Assset.ID));
        else World.FindTag<ITownHub>("ui")?.HouseLevelUpFinish();
    }

    /// <summary>Lets night fall, or the day come back.</summary>
    public void SetNight(bool on)
    {
        var air = Atmosphere.Current;
        var (ambient, fog) = daylight ??= (air.Ambient, air.FogColour);
        (air.Ambient, air.FogColour) = on ? (nightAmbient, nightFog) : (ambient, fog);
        air.Skies[0] = Skies.Sky(on ? Skies.Night : DaySky);
        air.Clouds[0] = Skies.Clouds(on ? Skies.Night : DaySky);
        var tint = on ? Colour.From(Almanac.IsWinter() ? winterNightYard : nightYard) : Colour.White;
        foreach (var yard in yards) yard.Tint = tint;
        foreach (var light in lights) light.Shade = on ? Shade.Flat : Shade.Toon;
        foreach (var halo in halos) halo.SetActive(on);
    }

    protected override void Wake()
    {
        houseBase = World.FindTag("houseBase");
        for (int i = 0; i < BuildManager.Instance.m_ltBuildData.Count; i++) SetBuildObj(i);
    }

    protected override void Start() => Templates.Create($"HouseOutBg/pt_{(Almanac.IsWinter() ? 2 : 1)}");

    /// <summary>The part that the level has added, or null when there is none to show.</summary>
    private SceneObject? Show(int buildIndex, int buildLevel)
    {
        if (buildLevel < 1 || BuildManager.Instance.FindIndex(buildIndex) is not { } building) return null;
        if (houseBase?.Find(building.m_Assset._objName) is not { } obj) return null;
        houseBase.Find($"d_house/d_house_{buildIndex + 1}")?.SetActive(false);
        if (BuildManager.Instance.IsBuildNpcType(buildIndex))
        {
            Object.Find(building.m_Assset._pointName)?.SetActive(true);
            return obj.SetActive(true);
        }
        for (int k = 0; k < buildLevel; k++) obj.Child(k)?.SetActive(true);
        return obj.Child(buildLevel - 1);
    }

    private IEnumerator ShowAnimation(SceneObject risen, int building)
    {
        var camera = World.FindComponent<Camera_Main_House>()!;
        var player = risen.GetOrAdd<ClipPlayer>();
        player.Add(PropMoves.Rise, "summonAni").Layer = 10;
        player.Play("summonAni");
        player.PoseNow();
        pt_shining?.BurstAt(risen.Position);
        camera.Lens.Omitted = KnightMask;
        camera.FixCam(risen, 0.5f * risen.Position.Y, 0.6f, PropMoves.RiseSeconds);
        yield return Wait.Seconds(PropMoves.RiseSeconds);
        camera.Lens.Omitted = 0;
        camera.Release();
        camera.SetPosX_Direct(TownPlan.ViewOf(building), false);
        World.FindTag<ITownHub>("ui")?.HouseLevelUpFinish();
    }
}
