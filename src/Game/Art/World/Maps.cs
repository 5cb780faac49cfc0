using Drumroad.Game.Art.Npcs;
using Drumroad.Game.Art.World.Themes;

namespace Drumroad.Game.Art.World;

/// <summary>Every stretch of the world by name: half a drum, to be laid about the drum's centre.</summary>
public static class Maps
{
    private const string Prefix = "Map/map";
    private const int Hens = 2;
    /// <summary>Where villagers stand, just beyond the knights' way.</summary>
    private static readonly (float X, float Along)[] homes = [(-10, 52), (10, 112)];
    private static readonly Vector2 henPen = new(0.6f, 2.5f);

    private static readonly SceneCache<string, Landscape> made = new(name => new(ThemeBook.Find(name)!, Renderer.Current?.Quality ?? Quality.Low));

    /// <summary>Makes maps on worker threads before they are needed. Paths that are no maps are left out.</summary>
    public static Task Prepare(IEnumerable<string> paths)
    {
        string[] names = [.. paths.Where(p => p.StartsWith(Prefix, StringComparison.OrdinalIgnoreCase)).Select(p => p[Prefix.Length..]).Distinct()];
        return Task.Run(() =>
        {
            foreach (string name in names) LandscapeOf(name);
        });
    }

    [TemplateFamily(Prefix)]
    private static SceneObject? Build(string name)
    {
        if (LandscapeOf(name) is not { } land) return null;
        var map = new SceneObject("map" + name);
        var ground = new SceneObject("map", map);
        var soil = new Material { HasOutline = false, CastsShadow = false, IsBacklit = false, Texture = land.Soil };
        var solid = new Material { IsBacklit = false };
        var small = new Material { HasOutline = false, IsBacklit = false };
        var strips = new SceneObject[Landscape.Strips];
        for (int i = 0; i < strips.Length; i++)
        {
            var part = land.Parts[i];
            strips[i] = new("strip", ground);
            strips[i].Add(new MeshRenderer { Mesh = part.Ground, Material = soil });
            if (part.Left is not null) new SceneObject("left", strips[i]).Add(new MeshRenderer { Mesh = part.Left, Material = solid });
            if (part.Right is not null) new SceneObject("right", strips[i]).Add(new MeshRenderer { Mesh = part.Right, Material = solid });
            if (part.Small is not null) new SceneObject("small", strips[i]).Add(new MeshRenderer { Mesh = part.Small, Material = small });
        }

        for (int i = 0; i < strips.Length && land.Theme.Butterflies is { } colour; i++)
            Butterflies.Hang(strips[i], land.Terrain.Pose(i % 2 == 0 ? -10 : 10, (i + 0.5f) * Landscape.StripTurn, 1.6f), colour);
        foreach (var mover in land.Movers) Mill.Build(mover, strips[mover.Strip], solid);
        if (land.Theme.IsLivedIn) Settle(strips, land.Terrain);
        if (land.Theme.IsRing) AddAimingArm(map, land.Terrain);
        map.Add(new Ground(land, strips));
        return map;
    }

    private static void Settle(SceneObject[] strips, Terrain terrain)
    {
        foreach (var (i, (x, along)) in homes.Index())
        {
            Villagers.Bystander(Spot(x, along), i).LocalEuler = new(0, 180 + MathF.Sign(x) * 30, 0);
            for (int hen = 0; hen < Hens; hen++) Villagers.Poultry(Spot(x, along - 3.5f), henPen);
        }

        SceneObject Spot(float x, float along)
        {
            var pose = terrain.Pose(x, along, 0);
            return new("spot", strips[(int)(along / Landscape.StripTurn)])
            {
                LocalPosition = pose.Translation,
                LocalRotation = Quaternion.CreateFromRotationMatrix(pose),
            };
        }
    }

    /// <summary>What a giant aims with. It stands on the ring's axis, so that its tip stays on the knights' way however it is turned.</summary>
    private static void AddAimingArm(SceneObject map, Terrain terrain)
    {
        var middle = terrain.Place(0, Terrain.RingMiddle, 0);
        var arm = new SceneObject("d", map) { LocalPosition = middle, LocalRotation = Maths.Between(Vector3.UnitY, Vector3.Normalize(middle)) };
        new SceneObject("tip", arm).Position = terrain.Place(0, Terrain.RingMiddle - Terrain.RingTurn, 0);
    }

    /// <summary>The arena as a stage for three knights who are being looked at; its ground lies much higher than a map's.</summary>
    [Template("Map/house_etc_pvp")]
    private static SceneObject Backdrop()
    {
        const float height = 198;
        var backdrop = new SceneObject("house_etc_pvp");
        Build("_cube")!.SetParent(backdrop).LocalScale = new(height / Terrain.Radius);
        return backdrop;
    }

    private static Landscape? LandscapeOf(string name) => ThemeBook.Find(name) is null ? null : made.Get(name.ToLowerInvariant());
}
