using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World;

/// <summary>Finds a place for everything that a theme puts on its land. The same theme always gives the same land.</summary>
internal sealed class Planting
{
    private const float PerDegree = Terrain.HalfLength / 180;
    private const int Tries = 12;
    /// <summary>Distances from the middle of the road between which look-alikes of monsters stand at the least.</summary>
    private const float LookalikesFrom = 17, LookalikesTo = 34;
    private const float CellLength = 9, CellWidth = 15;
    private static readonly int cells = (int)(Terrain.HalfLength / CellLength);

    private readonly Theme theme;
    private readonly Terrain terrain;
    private readonly Random random;
    private readonly List<Plant> plants = [];
    private readonly Dictionary<(int, int), List<Plant>> near = [];

    private Planting(Theme theme, Terrain terrain) => (this.theme, this.terrain, random) = (theme, terrain, new(theme.Seed * 7919 + 17));

    public static List<Plant> Of(Theme theme, Terrain terrain)
    {
        var planting = new Planting(theme, terrain);
        foreach (var landmark in theme.Landmarks) planting.Set(landmark);
        foreach (var fence in theme.Fences) planting.Set(fence);
        foreach (var crop in theme.Crops) planting.Sow(crop);
        return planting.plants;
    }

    private void Set(Landmark mark)
    {
        if (mark.Prop.IsLookalike) mark = mark with { X = MathF.CopySign(MathF.Max(MathF.Abs(mark.X), LookalikesFrom + mark.Room), mark.X) };
        float start = mark.Place ?? random.NextSingle();
        for (int i = 0; i < mark.Count; i++)
        {
            float x = i % 2 == 0 || mark.KeepsSide ? mark.X : -mark.X;
            for (int attempt = 0; attempt < Tries; attempt++)
            {
                float share = start + (i + (attempt == 0 ? 0 : random.Between(-0.35f, 0.35f))) / mark.Count, along = share % 1 * 180;
                if (along < 0) along += 180;
                if (!IsFree(x, along, mark.Room) || terrain.IsWater(x, along) != mark.IsAfloat) continue;
                // What stands on the left shows its face to the road, and so does what stands on the right.
                float facing = MathF.Sign(x) * mark.Turn;
                Keep(new(mark.Prop, random.Next(mark.Prop.Variants), x, along, facing, mark.Size, mark.Room, false));
                break;
            }
        }
    }

    private void Set(Fence fence)
    {
        if (fence.IsEndless)
        {
            int count = (int)(Terrain.HalfLength / fence.Length);
            for (int i = 0; i < count * 2; i++)
            {
                var (x, facing) = i % 2 == 0 ? (-fence.X, 0) : (fence.X, 180);
                Keep(new(fence.Prop, random.Next(fence.Prop.Variants), x, i / 2 * 180f / count, facing, 1, fence.Length * 0.4f, false));
            }
            return;
        }
        for (int row = 0; row < fence.Rows; row++)
        {
            float side = row % 2 == 0 ? -1 : 1, along = (row + random.NextSingle() * 0.7f) * 180 / fence.Rows;
            int pieces = random.Next(fence.Pieces.Least, fence.Pieces.Most + 1);
            float x = side * (fence.X + random.NextSingle() * 0.8f);
            for (int i = 0; i < pieces; i++, along += fence.Length / PerDegree)
            {
                if (along >= 180 || !IsFree(x, along, fence.Length * 0.4f) || terrain.IsWater(x, along)) break;
                Keep(new(fence.Prop, random.Next(fence.Prop.Variants), x, along, random.Between(-2, 2), 1, fence.Length * 0.45f, false));
            }
        }
    }

    private void Sow(Crop crop)
    {
        if (crop.Prop.IsLookalike) crop = crop with { Reach = (MathF.Max(crop.Reach.Near, LookalikesFrom), MathF.Max(crop.Reach.Far, LookalikesTo)) };
        for (float left = crop.Amount; left >= 1;)
        {
            for (int attempt = 0; ; attempt++)
            {
                float x = random.Side() * random.Between(crop.Reach.Near, crop.Reach.Far), along = random.NextSingle() * 180;
                bool isLast = attempt == Tries;
                if (!isLast && crop.Grove > 0 && Noise.At(x, along, 22, theme.Seed + 40) < crop.Grove * 0.62f) continue;
                if (isLast || IsFree(x, along, crop.Room) && terrain.IsWater(x, along) == crop.IsAfloat)
                {
                    left -= isLast ? 1 : Group(crop, x, along);
                    break;
                }
            }
        }
    }

    private int Group(Crop crop, float x, float along)
    {
        int count = Math.Max(1, (int)MathF.Round(crop.Group.Count * random.Between(0.6f, 1.3f)));
        for (int i = 0; i < count; i++)
        {
            float turn = i * Maths.GoldenAngle + random.NextSingle();
            float off = i == 0 ? 0 : crop.Group.Spread * MathF.Sqrt((i + random.NextSingle() * 0.5f) / count);
            float there = x + MathF.Cos(turn) * off, when = along + MathF.Sin(turn) * off / PerDegree;
            if (MathF.Abs(there) < crop.Reach.Near || when is < 0 or >= 180) continue;
            if (i > 0 && (!IsFree(there, when, crop.Room * 0.7f) || terrain.IsWater(there, when) != crop.IsAfloat)) continue;

            int variant = random.Next(crop.Prop.Variants);
            float facing = random.NextSingle() * 360, size = random.Between(crop.Size.Least, crop.Size.Most);
            Keep(new(crop.Prop, variant, there, when, facing, size, crop.Room, crop.IsSmall));
        }
        return count;
    }

    private void Keep(Plant plant)
    {
        plants.Add(plant);
        var cell = Cell(plant.X, plant.Along);
        if (!near.TryGetValue(cell, out var list)) near[cell] = list = [];
        list.Add(plant);
    }

    private bool IsFree(float x, float along, float room)
    {
        if (theme.IsRing && room > 1 && Terrain.IsInRing(x, along)) return false;
        var (column, row) = Cell(x, along);
        for (int i = -1; i <= 1; i++)
            for (int j = -1; j <= 1; j++)
            {
                if (!near.TryGetValue((column + i, (row + j + cells) % cells), out var list)) continue;
                foreach (var other in list)
                {
                    float ahead = MathF.Abs(other.Along - along);
                    ahead = MathF.Min(ahead, 180 - ahead) * PerDegree;
                    float apart = room + other.Room;
                    if ((other.X - x) * (other.X - x) + ahead * ahead < apart * apart) return false;
                }
            }
        return true;
    }

    private static (int, int) Cell(float x, float along) => ((int)MathF.Floor(x / CellWidth), Math.Min((int)(along * PerDegree / CellLength), cells - 1));
}
