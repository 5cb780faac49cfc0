namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>
/// A building that grows: each level adds a part to those before. It is modelled about the middle of its plot, faces z,
/// and whoever works there stands at <see cref="Worker"/>, looking along x.
/// </summary>
internal abstract class Building
{
    public const int Levels = 5;
    protected static readonly Vector3 Worker = new(-1.4f, 0, 1.5f);

    protected abstract string Name { get; }
    /// <param name="s">What the level adds.</param>
    /// <param name="lamps">What of it burns at night.</param>
    protected abstract void Model(int level, Sculpture s, Sculpture lamps);
    /// <summary>What moves by itself.</summary>
    protected virtual void Enliven(int level, SceneObject part) { }
    /// <summary>Snow that would not stay on the model by itself.</summary>
    protected virtual void Drifts(int level, Sculpture s, int snow) { }
    /// <summary>Where lamps shine at night, and how far.</summary>
    protected virtual IEnumerable<(Vector3 Place, float Size)> Lights(int level) => [];

    public IEnumerable<Recipe> Recipes => Enumerable.Range(1, Levels).SelectMany(level => new[] { Solid(level), Lamps(level) });

    /// <summary>Adds a hidden child for each level.</summary>
    public void Build(SceneObject building, Material lamps, Action<SceneObject, Vector3, float> shine)
    {
        for (int level = 1; level <= Levels; level++)
        {
            var part = new SceneObject($"level{level}", building).SetActive(false);
            part.Add(new MeshRenderer { Recipe = Solid(level) });
            new SceneObject("lamps", part).Add(new MeshRenderer { Recipe = Lamps(level), Material = lamps });
            foreach (var (place, size) in Lights(level)) shine(part, place, size);
            Enliven(level, part);
        }
    }

    /// <summary>Shows the season on the parts of a building that stands outdoors.</summary>
    public void Weather(SceneObject building, Season season)
    {
        if (season.Snow is not { } snow) return;
        for (int level = 1; level <= Levels; level++)
        {
            var part = building.Part($"level{level}");
            season.Dress(part);
            if (MeshCache.Get(Drifts(level, snow)) is { Points.Length: > 0 } drifts) new SceneObject("drifts", part).Add(new MeshRenderer { Mesh = drifts });
        }
    }

    private Recipe Drifts(int level, int snow) => new($"town-{Name}-{level}-drifts", () =>
    {
        var drifts = new Sculpture { Cell = 0.14f, Tolerance = 0.02f, Shade = 0 };
        Drifts(level, drifts, snow);
        return drifts.Make();
    }) { MayBeEmpty = true };

    /// <summary>A later level may add only something that moves.</summary>
    private Recipe Solid(int level) => new($"town-{Name}-{level}", () => Make(level).Solid.Make()) { MayBeEmpty = level > 1 };
    private Recipe Lamps(int level) => new($"town-{Name}-{level}-lamps", () => Make(level).Lamps.Make()) { MayBeEmpty = true };

    private LitModel Make(int level) => new((s, lamps) => Model(level, s, lamps));
}
