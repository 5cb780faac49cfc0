using Drumroad.Game.Art.World;

namespace Drumroad.Game.Battle.World;

/// <summary>The land on the drum: two halves, each of which grows out of the one before.</summary>
public sealed class Land(Respawn road)
{
    /// <summary>The ground's own colours are made for daylight; this measure of it leaves them as they are.</summary>
    public const float DayLight = 0.71f;

    private const float HalfTurn = 180;

    private readonly SceneObject?[] maps = new SceneObject?[2];
    private int mapPart, mapOrder;
    private bool pathShow;

    public SceneObject FirstLand => maps[0]!;
    public bool IsOnLastMap => mapOrder >= road.Mode.Passes;

    /// <summary>The light that lies on it, and on all that is still laid.</summary>
    public Vector3 Light
    {
        get;
        set
        {
            field = value;
            foreach (var map in maps)
                if (map.IsAlive()) Tint(map);
        }
    } = new(DayLight);

    /// <summary>Brings the next half of the drum, out of sight behind the horizon.</summary>
    public void RegenMap()
    {
        if (mapOrder < road.Plan.Segments.Count) road.Sky.Hang(mapPart, road.Plan.Segments[mapOrder]);
        LoadMap();
        mapOrder++;
    }

    /// <summary>The knights have come to the next half. True the first time.</summary>
    public bool Enter()
    {
        bool isNew = pathShow;
        pathShow = false;
        return isNew;
    }

    /// <summary>Also the land far behind the knights is drawn from now on.</summary>
    public void ShowAllLand()
    {
        foreach (var map in maps)
            if (map?.GetComponent<Ground>() is { } ground) ground.ShowsAll = true;
    }

    private void LoadMap()
    {
        var segments = road.Plan.Segments;
        if (road.Mode.IsEndless)
        {
            for (int half = 0; half < 2; half++) maps[half] ??= Lay(segments[0].Map, half);
        }
        else
        {
            maps[mapPart]?.Destroy();
            maps[mapPart] = Lay(IsOnLastMap ? road.Plan.LastLand : segments[Math.Min(mapOrder, segments.Count - 1)].Map, mapPart);
            // At the start the first map also lies behind the knights, where the second will come.
            if (mapOrder == 0) maps[1 - mapPart] = Lay(segments[0].Map, 1 - mapPart);
            else BlendGrounds();
        }
        mapPart = 1 - mapPart;
    }

    private SceneObject? Lay(string? template, int half)
    {
        if (template is null || Templates.Create(template, road.Object) is not { } map) return null;
        map.LocalPosition = default;
        map.LocalEuler = new(HalfTurn * half, 180, 0);
        Tint(map);
        return map;
    }

    /// <summary>Lets the new ground grow out of the one that ends there.</summary>
    private void BlendGrounds()
    {
        if (maps[mapPart]?.GetComponent<Ground>() is { } next && maps[1 - mapPart]?.GetComponent<Ground>() is { } before) next.Follow(before);
        pathShow = true;
    }

    private void Tint(SceneObject map)
    {
        var colour = Light / DayLight;
        // Moonlight, or nights would swallow the road.
        colour += (1 - MathF.Max(colour.X, MathF.Max(colour.Y, colour.Z))) * new Vector3(0.15f, 0.2f, 0.25f);
        foreach (var renderer in map.GetComponentsBelow<MeshRenderer>()) renderer.Material.Tint = Colour.From(colour);
    }
}
