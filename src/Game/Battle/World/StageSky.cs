using Drumroad.Game.Art.World;

namespace Drumroad.Game.Battle.World;

/// <summary>Sky, fog and weather. By day they are eased over from map to map; a night stays as it is.</summary>
public sealed class StageSky
{
    private const float SkyFade = 0.4f;
    private static readonly Vector3 torchLight = new(1, 0.96f, 0.9f);

    private static readonly Vector3[] fogColours =
    [
        new(1), new(0.7f, 1, 1), new(0.243f, 0.525f, 0.855f), new(1, 0.55f, 0.55f), new(0.6f, 0.784f, 0.4f), new(0.55f, 0.235f, 0.02f),
        new(0.588f, 0.274f, 0.588f), new(0.862f, 0.7f, 0.588f), new(1, 0.4f, 0), new(1, 0.784f, 1), new(0.588f, 0, 0),
    ];

    private readonly Respawn road;
    private ParticleSystem? skyEf;
    private float targetSkyBlendFactor, skyBlendFactor;
    private Vector3 targetFogColor = Vector3.One, targetAmbientColor = Vector3.One;

    public StageSky(Respawn road)
    {
        this.road = road;
        Air = Atmosphere.Current = Skies.Air(HasOpenSky);
        // The giant of a raid stands far off and must not fade.
        if (road.Mode.CirclesBoss) (Air.FogStart, Air.FogEnd) = (110, 220);
        if (road.nightTime) (targetFogColor, targetAmbientColor) = (Skies.NightFog, HasOpenSky ? Skies.NightAmbient : torchLight);
        road.Object.Add<Sky_Cloud>();
    }

    /// <summary>This battle's own. It runs on while the next scene is built, and the current one is that scene's by then.</summary>
    public Atmosphere Air { get; }

    private bool HasOpenSky => !road.Mode.IsIndoors;

    /// <summary>Hangs the sky of a stretch up behind one half of the drum.</summary>
    public void Hang(int half, Segment land)
    {
        if (HasOpenSky) (Air.Skies[half], Air.Clouds[half]) = (land.Sky, land.Cloud);
    }

    /// <summary>At the start of the stage those of the first map are there at once.</summary>
    public void Open()
    {
        TakeUp();
        Air.FogColour = Skies.Haze(targetFogColor);
        road.Light.Ambient = Skies.Light(targetAmbientColor);
    }

    /// <summary>The knights have entered another map.</summary>
    public void Change()
    {
        if (TakeUp()) road.StartRoutine(SetEnvironment());
    }

    /// <summary>Names the present map and aims at its colours. False where nothing changes.</summary>
    private bool TakeUp()
    {
        var row = road.Current.MapRow;
        if (road.Plan.Stage is not null) road.Referee.Display.SetStageLV(road.Mode.PlaceName ?? row?._resName ?? "");
        if (road.nightTime || row is null) return false;
        targetFogColor = SetColor(row._fogColor);
        targetAmbientColor = Vector3.Min(targetFogColor + new Vector3(0.2f), Vector3.One);
        ChangeWeather(row._skyEf);
        return true;
    }

    private IEnumerator SetEnvironment()
    {
        targetSkyBlendFactor = 1 - targetSkyBlendFactor;
        while (skyBlendFactor != targetSkyBlendFactor)
        {
            skyBlendFactor = Maths.MoveTowards(skyBlendFactor, targetSkyBlendFactor, SkyFade * Time.Delta);
            Air.SkyBlend = skyBlendFactor;
            Air.FogColour = Maths.Lerp(Air.FogColour, Skies.Haze(targetFogColor), Time.Delta);
            road.Light.Ambient = Maths.Lerp(road.Light.Ambient, Skies.Light(targetAmbientColor), Time.Delta);
            yield return null;
        }
    }

    private void ChangeWeather(int kind)
    {
        // What falls already may finish falling.
        skyEf?.Stop();
        skyEf = kind == 0 ? null : Templates.Create("Map/skyEf" + kind)!.GetComponent<ParticleSystem>();
    }

    /// <summary>The fog colour of a map row.</summary>
    private static Vector3 SetColor(int index) => index == -1 ? Vector3.Zero : (uint)index < fogColours.Length ? fogColours[index] : Vector3.One;
}
