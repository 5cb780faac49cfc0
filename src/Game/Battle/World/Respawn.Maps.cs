using Drumroad.Game.Art.World;

namespace Drumroad.Game.Battle.World;

/// <summary>The two map halves on the drum, the seam between them, and sky, fog and light.</summary>
public sealed partial class Respawn
{
    private const float SkyFade = 0.4f;
    /// <summary>The ground's own colours are made for daylight; this measure of it leaves them as they are.</summary>
    private const float DayLight = 0.71f;
    /// <summary>Night darkens the land and hardly the figures; a moonlit edge lifts even dark ones off it.</summary>
    private static readonly Vector3 nightGround = new(0.4f, 0.41f, 0.5f), moonEdge = new(0.3f, 0.36f, 0.42f), lamplight = new(3, 1.2f, -0.7f);
    private static readonly Vector3 torchLight = new(1, 0.96f, 0.9f), torchGround = new(0.62f, 0.59f, 0.55f);

    private static readonly Vector3[] fogColours =
    [
        new(1), new(0.7f, 1, 1), new(0.243f, 0.525f, 0.855f), new(1, 0.55f, 0.55f), new(0.6f, 0.784f, 0.4f), new(0.55f, 0.235f, 0.02f),
        new(0.588f, 0.274f, 0.588f), new(0.862f, 0.7f, 0.588f), new(1, 0.4f, 0), new(1, 0.784f, 1), new(0.588f, 0, 0),
    ];

    private readonly SceneObject?[] maps = new SceneObject?[2];
    private int mapPart, mapOrder;
    private bool pathShow;
    private SceneObject? darkSky;
    private ParticleSystem? skyEf;
    private float targetSkyBlendFactor = -1, skyBlendFactor;
    private Vector3 targetFogColor = Vector3.One, targetAmbientColor = Vector3.One, groundColor = new(DayLight);

    /// <summary>This battle's own. It runs on while the next scene is built, and the current one is that scene's by then.</summary>
    public Atmosphere Air { get; private set; } = Atmosphere.Current;
    public SceneObject FirstLand => maps[0]!;
    public bool IsOnLastMap => mapOrder >= endIndex;

    /// <summary>The fog colour of a map row.</summary>
    public static Vector3 SetColor(int index) => index == -1 ? Vector3.Zero : (uint)index < fogColours.Length ? fogColours[index] : Vector3.One;

    /// <summary>Darkens the land and tints the light of the whole scene.</summary>
    public void StartMagicCast(bool on, Vector3 colour)
    {
        Air.Ambient = Skies.Light(on ? Dim(colour) : targetAmbientColor);
        StartSkillCast(on, default, colour);
    }

    /// <summary>Darkens the land around a caster.</summary>
    public void StartSkillCast(bool on, Vector3 position, Vector3 colour)
    {
        ChangeMapColor(on ? Dim(colour) : groundColor);
        if (!darkSky.IsAlive()) darkSky = Templates.Create("darkSky");
        darkSky!.Position = position with { Y = 0 };
        darkSky.SetActive(on);
    }

    /// <summary>Also the land far behind the knights is drawn from now on.</summary>
    public void ShowAllLand()
    {
        foreach (var map in maps)
            if (map?.GetComponent<Ground>() is { } ground) ground.ShowsAll = true;
    }

    /// <summary>A pure colour would paint the land instead of darkening it.</summary>
    private static Vector3 Dim(Vector3 colour) => Vector3.Lerp(colour, new((colour.X + colour.Y + colour.Z) / 3), 0.55f) * 0.9f;

    private void SetStartColours()
    {
        Air = Atmosphere.Current = Skies.Air(hasOpenSky);
        // The giant of a raid stands far off and must not fade.
        if (Mode.CirclesBoss) (Air.FogStart, Air.FogEnd) = (110, 220);
        Object.Add<Sky_Cloud>();
        if (nightTime) (targetFogColor, targetAmbientColor, groundColor) = (Skies.NightFog, Skies.NightAmbient, nightGround);
        if (nightTime) (Air.Backlight, Air.Lamplight) = (moonEdge, lamplight);
        // Torches light the road and those on it; the dark is in the walls and the distance.
        if (!hasOpenSky) (targetAmbientColor, groundColor) = (torchLight, torchGround);
    }

    private void ApplyEnvironment()
    {
        Air.FogColour = Skies.Haze(targetFogColor);
        Air.Ambient = Skies.Light(targetAmbientColor);
    }

    /// <summary>Brings the next half of the drum, out of sight behind the horizon.</summary>
    private void RegenMap()
    {
        LoadSky();
        LoadMap();
        mapOrder++;
    }

    private void LoadSky()
    {
        if (mapOrder >= segments.Count || !hasOpenSky) return;
        Air.Skies[mapPart] = segments[mapOrder].Sky;
        Air.Clouds[mapPart] = segments[mapOrder].Cloud;
    }

    private void LoadMap()
    {
        if (Mode.IsEndless)
        {
            for (int half = 0; half < 2; half++) maps[half] ??= Lay(segments[0].Map, half);
        }
        else
        {
            maps[mapPart]?.Destroy();
            maps[mapPart] = Lay(mapOrder < endIndex ? segments[Math.Min(mapOrder, segments.Count - 1)].Map : Plan.LastLand, mapPart);
            // At the start the first map also lies behind the knights, where the second will come.
            if (mapOrder == 0) maps[1 - mapPart] = Lay(segments[0].Map, 1 - mapPart);
            else BlendGrounds();
        }
        mapPart = 1 - mapPart;
    }

    private SceneObject? Lay(string? template, int half)
    {
        if (template is null || Templates.Create(template, Object) is not { } map) return null;
        map.LocalPosition = default;
        map.LocalEuler = new(HalfTurn * half, 180, 0);
        if (nightTime) Tint(map, groundColor);
        return map;
    }

    /// <summary>Lets the new ground grow out of the one that ends there.</summary>
    private void BlendGrounds()
    {
        if (maps[mapPart]?.GetComponent<Ground>() is { } next && maps[1 - mapPart]?.GetComponent<Ground>() is { } before) next.Follow(before);
        pathShow = true;
    }

    private void EnterGround()
    {
        if (pathShow)
        {
            pathShow = false;
            StartRoutine(SetEnvironment());
        }
        if (regenFinish && Mode.EndsWithRoad) script_cha.StageClear();
    }

    /// <summary>Eases fog, light, sky and weather over to the present map's.</summary>
    private IEnumerator SetEnvironment()
    {
        var row = Current.MapRow;
        if (stageAssetData is not null) Referee.Display.SetStageLV(Mode.PlaceName ?? row?._resName ?? "");
        if (nightTime || row is null) yield break;

        targetFogColor = SetColor(row._fogColor);
        targetAmbientColor = Vector3.Min(targetFogColor + new Vector3(0.2f), Vector3.One);
        ChangeWeather(row._skyEf);
        targetSkyBlendFactor = (targetSkyBlendFactor + 1) % 2;
        if (!hasOpenSky) yield break;

        while (skyBlendFactor != targetSkyBlendFactor)
        {
            skyBlendFactor = Maths.MoveTowards(skyBlendFactor, targetSkyBlendFactor, SkyFade * Time.Delta);
            Air.SkyBlend = skyBlendFactor;
            Air.FogColour = Maths.Lerp(Air.FogColour, Skies.Haze(targetFogColor), Time.Delta);
            Air.Ambient = Maths.Lerp(Air.Ambient, Skies.Light(targetAmbientColor), Time.Delta);
            yield return null;
        }
    }

    private void ChangeWeather(int kind)
    {
        // What falls already may finish falling.
        skyEf?.Stop();
        skyEf = kind == 0 ? null : Templates.Create("Map/skyEf" + kind)?.GetComponent<ParticleSystem>();
    }

    private void ChangeMapColor(Vector3 colour)
    {
        foreach (var map in maps)
            if (map.IsAlive()) Tint(map, colour);
    }

    private static void Tint(SceneObject map, Vector3 colour)
    {
        colour /= DayLight;
        // Moonlight, or nights would swallow the road.
        colour += (1 - MathF.Max(colour.X, MathF.Max(colour.Y, colour.Z))) * new Vector3(0.15f, 0.2f, 0.25f);
        foreach (var renderer in map.GetComponentsBelow<MeshRenderer>()) renderer.Material.Tint = Colour.From(colour);
    }
}
