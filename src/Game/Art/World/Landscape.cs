using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World;

/// <summary>The finished meshes of a map's half, in strips across the drum.</summary>
internal sealed class Landscape
{
    public const int Strips = 12;
    public const float StripTurn = 180f / Strips;
    private const int RowsPerStrip = 18;
    private const float Variety = 0.07f;
    /// <summary>Lamps stand well off the road; their pools reach so much further here, to its edge.</summary>
    private const float PoolReach = 1.5f;
    private const float LookalikePallor = 0.5f;

    /// <param name="Left">What stands to the left of the road, with outlines.</param>
    /// <param name="Small">Flowers and grass.</param>
    public readonly record struct Strip(MeshData Ground, MeshData? Left, MeshData? Right, MeshData? Small);

    /// <summary>A moving part: where its prop stands.</summary>
    public readonly record struct Mover(MeshData Mesh, Wheel Wheel, Matrix4x4 Pose, int Strip);

    public Strip[] Parts { get; } = new Strip[Strips];
    public List<Mover> Movers { get; } = [];
    public Terrain Terrain { get; }
    public Theme Theme { get; }
    public Texture Soil { get; }

    public Landscape(Theme theme, Quality quality)
    {
        (Theme, Terrain) = (theme, new(theme));
        var plants = Planting.Of(theme, Terrain);
        if (quality == Quality.Low) plants = [.. plants.Where((p, i) => !p.IsSmall || i % 2 == 0)];
        MakeProps(plants);
        Soil = Pavings.Picture(theme.Paving);
        var strips = plants.ToLookup(p => Math.Clamp((int)(p.Along / StripTurn), 0, Strips - 1));
        Plant[] Around(int i) => [.. strips[(i + Strips - 1) % Strips], .. strips[i], .. strips[(i + 1) % Strips]];
        Parallel.For(0, Strips, i => Parts[i] = Build(i, [.. strips[i]], Around(i)));
        foreach (var strip in strips)
            foreach (var plant in strip)
                if (plant.Prop.Wheel is { } wheel) Movers.Add(new(MeshCache.Get(wheel.Recipe), wheel, plant.Pose(Terrain), strip.Key));
    }

    private static void MakeProps(List<Plant> plants) =>
        Parallel.ForEach(plants.Select(p => (p.Prop, p.Variant)).DistinctBy(p => (p.Prop.Name, p.Variant)), p => p.Prop.Mesh(p.Variant));

    private Strip Build(int index, Plant[] own, Plant[] around)
    {
        MeshPile left = new(), right = new(), small = new();
        foreach (var plant in own)
        {
            float tone = Noise.At(plant.X * 3, plant.Along, 1, 5) * 2 - 1, warmth = Noise.At(plant.X * 3, plant.Along, 1, 6) * 2 - 1;
            var tint = Vector3.One + new Vector3(tone + warmth * 0.6f, tone, tone - warmth * 0.6f) * Variety;
            float pallor = plant.Prop.IsLookalike ? LookalikePallor : 0;
            (plant.IsSmall ? small : plant.X < 0 ? left : right).Add(plant.Prop.Mesh(plant.Variant), plant.Pose(Terrain), tint, pallor);
        }
        var shades = around.Where(p => !p.IsSmall).ToArray();
        var ground = Terrain.Cast(index * StripTurn, (index + 1) * StripTurn, RowsPerStrip, (x, along) => LightAt(shades, x, along));
        return new(ground, left.Merge(), right.Merge(), small.Merge());
    }

    /// <summary>The ground darkens softly around the foot of what stands on it, and shines at night around lamps.</summary>
    private static (float Sun, float Need) LightAt(Plant[] plants, float x, float along)
    {
        const float deepest = 0.3f, brightest = 0.42f;
        float sun = 1, need = 1;
        foreach (var plant in plants)
        {
            float across = plant.X - x, shade = plant.Room * 1.25f, glow = plant.Prop.Glow * plant.Size * PoolReach;
            if (MathF.Abs(across) > MathF.Max(shade, glow)) continue;
            float ahead = MathF.Abs(plant.Along - along);
            ahead = MathF.Min(ahead, 180 - ahead) * Terrain.HalfLength / 180;
            float far = across * across + ahead * ahead;
            sun *= 1 - deepest * Near(far, shade);
            need *= 1 - brightest * Near(far, glow);
        }
        // Where halves meet, neither knows what the other throws shade with.
        float known = Noise.Step(0, 1.5f, MathF.Min(along, 180 - along));
        return (1 + (MathF.Max(sun, 0.55f) - 1) * known, 1 + (need - 1) * known);
    }

    private static float Near(float square, float reach) => square < reach * reach ? (1 - square / (reach * reach)) * (1 - square / (reach * reach)) : 0;
}
