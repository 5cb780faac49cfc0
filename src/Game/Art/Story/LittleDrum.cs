using Drumroad.Game.Art.World;
using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.Story;

/// <summary>
/// The whole world, small enough to be seen at once: a drum that lies on its side, with a road around it.
/// Its middle is the origin, it turns about x, and whoever stands on top stands at y = <see cref="Radius"/>.
/// </summary>
internal static class LittleDrum
{
    public const float Radius = 10, HalfWidth = 8f;

    private const int Around = 96, Seed = 5;
    private const float RoadHalf = 3.4f, Rim = 0.9f;

    /// <summary>The lands around the drum, each with its share of the way round.</summary>
    private static readonly Land[] lands =
    [
        new(0x86c852, 0xa8d860, Paint.Sand,
            new(Buildings.Windmill(Paint.Cream, 0xe8685a), 1, 0.42f, 0.42f, IsTall: true) { Room = 1.5f }, new(Buildings.Cottage(Paint.Cream, 0xe8685a), 3, 0.42f, 0.48f, IsTall: true) { Room = 1.3f },
            new(Trees.Round(0x46b06a), 10, 0.36f, 0.5f, IsTall: true), new(Roadside.Sheep(), 5, 0.55f, 0.7f), new(Plants.Bush(Paint.Green), 7, 0.4f, 0.55f),
            new(Plants.Flower(Paint.Blossom, 0xffe27a), 28, 0.6f, 0.8f), new(Plants.Flower(Paint.Ivory, Paint.Gold), 28, 0.6f, 0.8f)),
        new(0xe4ac58, 0xf0c070, Paint.Sand,
            new(Stones.Pillar(0xe08a5a, 0xf4b878), 6, 0.26f, 0.36f, IsTall: true), new(Buildings.Tent(0xe8685a, Paint.Cream), 2, 0.4f, 0.45f, IsTall: true) { Room = 1.3f },
            new(Plants.Cactus(0x5fb86a), 12, 0.34f, 0.5f), new(Stones.Rock(0xd08a5c), 8, 0.3f, 0.5f), new(Plants.Tuft(0xb8a850), 30, 0.7f, 1)),
        new(0xd4e4f8, 0xe8f2ff, 0xb4c6e6,
            new(Buildings.Tower(Paint.Snow, 0x6a8ae0), 1, 0.34f, 0.34f, IsTall: true) { Room = 1.4f }, new(Trees.Fir(0x4a9a8c, Paint.Blank), 14, 0.34f, 0.46f, IsTall: true),
            new(Shore.Snowman(), 3, 0.5f, 0.6f), new(Trees.Fir(0x4a9a8c, Paint.Blank), 8, 0.16f, 0.24f), new(Stones.Rock(0x98a6c8, Paint.Blank), 8, 0.3f, 0.5f)),
        new(0xee98b8, 0xf8b4c8, 0xf4d4c0,
            new(Trees.Round(Paint.Blossom), 12, 0.36f, 0.48f, IsTall: true), new(Plants.Toadstool(0xe8505a), 10, 0.7f, 1.1f), new(Plants.Bush(0xc86aa0), 6, 0.4f, 0.55f),
            new(Plants.Flower(Paint.Ivory, Paint.Blossom), 34, 0.6f, 0.8f)),
    ];

    private sealed record Land(int Grass, int Meadow, int Road, params Crop[] Crops);

    private sealed record Crop(Prop Prop, int Count, float Least, float Most, bool IsTall = false)
    {
        public float Room { get; init; } = Count > 20 ? 0.3f : 0.85f;
    }

    private static readonly Recipe ground = new("little-drum-6", () => Ground().Make());

    /// <summary>Casts what it is made of; to be called on a worker thread.</summary>
    public static void Prepare()
    {
        MeshCache.Get(ground);
        _ = planted.Value;
    }

    private static readonly Lazy<MeshData> planted = new(Plant);

    [Template("Drum/world")]
    private static SceneObject Build()
    {
        var drum = new SceneObject("drum");
        drum.Add(new MeshRenderer { Mesh = MeshCache.Get(ground) });
        new SceneObject("plants", drum).Add(new MeshRenderer { Mesh = planted.Value });
        return drum;
    }

    private static Sculpture Ground()
    {
        var drum = new Sculpture { ShadeReach = 1.2f, Cell = 0.3f };
        const int steps = 40;
        var shell = new List<Vector2>();
        for (int i = 0; i <= steps; i++)
        {
            float x = (i / (float)steps * 2 - 1) * HalfWidth;
            shell.Add(new(Radius, x));
        }
        drum.Add(Forms.Lathe([.. shell], Around).Turn(default, 0, 0, -90).Warp(Rise), new Dye(Colour));
        foreach (int side in (int[])[-1, 1])
        {
            // A hoop with painted teeth holds the skin.
            drum.Add(Forms.Tube(Radius + 0.5f, Radius + 0.5f, Rim, 0.75f, Around).Turn(default, 0, 0, -90).Move(side * HalfWidth - Rim / 2, 0, 0), Paint.Tomato);
            foreach (float edge in (float[])[0, Rim])
                drum.Add(Forms.Tube(Radius + 0.62f, Radius + 0.62f, 0.2f, 0.9f, Around).Turn(default, 0, 0, -90).Move(side * HalfWidth - Rim / 2 + edge - 0.1f, 0, 0), Paint.Gold);
            for (int i = 0; i < 16; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
                var way = new Vector3(0, cos, sin);
                drum.Add(Forms.Dome(0.3f, 0.26f, 10).Stand(way * (Radius + 0.46f) + new Vector3(side * HalfWidth, 0, 0), way), 0xffdf7a);
            }
            var skin = Forms.Lathe([new(Radius, 0), new(Radius * 0.86f, 0.1f), new(Radius * 0.72f, 0.16f), new(Radius * 0.66f, 0.18f), new(Radius * 0.4f, 0.24f), new(0, 0.28f)], Around);
            drum.Add(skin.Turn(default, 0, 0, -90 * side).Move(side * (HalfWidth + 0.02f), 0, 0), new Dye(p =>
            {
                float reach = new Vector2(p.Y, p.Z).Length() / Radius;
                return reach is > 0.68f and < 0.84f ? Dye.ToVector(0xf4b860) : Vector3.Lerp(Dye.ToVector(Paint.Cream), Dye.ToVector(0xf4dcb4), reach);
            }));
        }
        return drum;
    }

    private static Vector3 Rise(Vector3 p)
    {
        float along = Along(p), off = MathF.Abs(p.X) - RoadHalf;
        if (MathF.Abs(p.X) > HalfWidth - 0.3f || off < 0.3f) return p;
        float high = 0.75f * Noise.Step(0.3f, 2, off) * Noise.At(p.X * 8, along / 2, 26, Seed);
        var reach = new Vector2(p.Y, p.Z);
        reach *= (Radius + high) / Radius;
        return new(p.X, reach.X, reach.Y);
    }

    private static Vector3 Colour(Vector3 p)
    {
        float along = Along(p), place = along / 360 * lands.Length;
        int land = (int)place % lands.Length;
        float blend = Noise.Step(0.9f, 1, place - MathF.Floor(place) + (Noise.At(p.X * 8, along / 2, 20, Seed + 1) - 0.5f) * 0.12f);
        return Vector3.Lerp(Of(lands[land]), Of(lands[(land + 1) % lands.Length]), blend);

        Vector3 Of(Land look)
        {
            var grass = Vector3.Lerp(Dye.ToVector(look.Grass), Dye.ToVector(look.Meadow), Noise.Step(0.4f, 0.6f, Noise.At(p.X * 8, along / 2, 24, Seed + 2)));
            float edge = RoadHalf + (Noise.At(p.X > 0 ? 40 : -40, along / 2, 14, Seed + 3) - 0.5f) * 0.8f;
            // Many feet have worn two tracks into the road.
            var road = Dye.ToVector(look.Road) * (1 - 0.09f * Noise.Step(0.75f, 0.2f, MathF.Abs(MathF.Abs(p.X) - 1.5f)));
            return Vector3.Lerp(road, grass, Noise.Step(-0.2f, 0.2f, MathF.Abs(p.X) - edge));
        }
    }

    private static MeshData Plant()
    {
        var random = new Random(Seed);
        var pile = new MeshPile();
        var taken = new List<(Vector2 Place, float Room)>();
        for (int land = 0; land < lands.Length; land++)
            foreach (var crop in lands[land].Crops)
                for (int i = 0; i < crop.Count; i++)
                {
                    float size = random.Between(crop.Least, crop.Most), room = crop.Room;
                    for (int attempt = 0; attempt < 30; attempt++)
                    {
                        // What is tall stands on the far side of the road, so that the title's runners are seen.
                        float x = random.Between(RoadHalf + 0.4f + room * 0.6f, HalfWidth - 0.7f - room * 0.4f) * (crop.IsTall || random.Next(2) == 0 ? -1 : 1), along = (land + random.Between(0.04f, 0.96f)) * 360 / lands.Length;
                        var place = new Vector2(x, along * Maths.Degrees * Radius);
                        if (taken.Exists(t => Vector2.Distance(t.Place, place) < (t.Room + room) * 0.9f)) continue;
                        taken.Add((place, room));
                        pile.Add(crop.Prop.Mesh(random.Next(crop.Prop.Variants)), Pose(x, along, size, random.Between(-30, 30)), Vector3.One * random.Between(0.94f, 1.05f));
                        break;
                    }
                }
        return pile.Merge()!;
    }

    /// <summary>Stands something on the land, so many degrees from the top toward z.</summary>
    public static Matrix4x4 Pose(float x, float along, float size, float turn = 0)
    {
        var (sin, cos) = MathF.SinCos(along * Maths.Degrees);
        var foot = Rise(new(x, Radius * cos, Radius * sin));
        return Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromQuaternion(Maths.Euler(along, 0, 0) * Maths.Euler(0, turn, 0)) * Matrix4x4.CreateTranslation(foot);
    }

    private static float Along(Vector3 p) => (MathF.Atan2(p.Z, p.Y) / Maths.Degrees + 360) % 360;
}
