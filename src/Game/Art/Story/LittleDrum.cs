/*
 * Models a drum-shaped world from code: rolling ground with a ring road, two skins with studded
 * hoops, and plants and houses in four lands of 90 degrees each. Ground and Plant make the two
 * meshes, Prepare makes them ahead of time, and Build hangs them on a new object whenever the
 * template is asked for. Both rely on Along for the angle round the drum and on Rise for the
 * hills, so a change to either moves the ground and what stands on it together.
 */
using Drumroad.Game.Art.World;
using Drumroad.Game.Art.World.Props;
using static Drumroad.Game.Art.Workshop;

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
    private const int Scarlet = 0xe8685a, Needles = 0x4a9a8c;

    /// <summary>The lands around the drum, each with its share of the way round: meadows, desert, snow and blossom.</summary>
    private static readonly Land[] lands =
    [
        new(Grass: 0x86c852, Meadow: 0xa8d860, Road: Paint.Sand,
            new(Buildings.Windmill(Paint.Cream, Scarlet), 1, 0.42f, 0.42f, IsTall: true) { Room = 1.5f },
            new(Buildings.Cottage(Paint.Cream, Scarlet), 3, 0.42f, 0.48f, IsTall: true) { Room = 1.3f },
            new(Trees.Round(0x46b06a), 10, 0.36f, 0.5f, IsTall: true),
            new(Roadside.Sheep(), 5, 0.55f, 0.7f),
            new(Plants.Bush(Paint.Green), 7, 0.4f, 0.55f),
            Flowers(Paint.Blossom, 0xffe27a, 28),
            Flowers(Paint.Ivory, Paint.Gold, 28)),

        new(Grass: 0xe4ac58, Meadow: 0xf0c070, Road: Paint.Sand,
            new(Stones.Pillar(0xe08a5a, 0xf4b878), 6, 0.26f, 0.36f, IsTall: true),
            new(Buildings.Tent(Scarlet, Paint.Cream), 2, 0.4f, 0.45f, IsTall: true) { Room = 1.3f },
            new(Plants.Cactus(0x5fb86a), 12, 0.34f, 0.5f),
            new(Stones.Rock(0xd08a5c), 8, 0.3f, 0.5f),
            new(Plants.Tuft(0xb8a850), 30, 0.7f, 1)),

        new(Grass: 0xd4e4f8, Meadow: 0xe8f2ff, Road: 0xb4c6e6,
            new(Buildings.Tower(Paint.Snow, 0x6a8ae0), 1, 0.34f, 0.34f, IsTall: true) { Room = 1.4f },
            new(Trees.Fir(Needles, Paint.Blank), 14, 0.34f, 0.46f, IsTall: true),
            new(Shore.Snowman(), 3, 0.5f, 0.6f),
            new(Trees.Fir(Needles, Paint.Blank), 8, 0.16f, 0.24f),
            new(Stones.Rock(0x98a6c8, Paint.Blank), 8, 0.3f, 0.5f)),

        new(Grass: 0xee98b8, Meadow: 0xf8b4c8, Road: 0xf4d4c0,
            new(Trees.Round(Paint.Blossom), 12, 0.36f, 0.48f, IsTall: true),
            new(Plants.Toadstool(0xe8505a), 10, 0.7f, 1.1f),
            new(Plants.Bush(0xc86aa0), 6, 0.4f, 0.55f),
            Flowers(Paint.Ivory, Paint.Blossom, 34)),
    ];

    private sealed record Land(int Grass, int Meadow, int Road, params Crop[] Crops);

    private sealed record Crop(Prop Prop, int Count, float Least, float Most, bool IsTall = false)
    {
        /// <summary>
        /// Space kept free around one plant, in units along the ground. Crops of more than 20 count
        /// as small and get 0.3; an initializer can override it.
        /// </summary>
        public float Room { get; init; } = Count > 20 ? 0.3f : 0.85f;
        public float Facing { get; init; }
    }

    private static readonly Recipe ground = new("little-drum-6", () => Ground().Make());
    /// <summary>
    /// Lazy runs Plant once, even if Prepare and Build ask from different threads; the later one
    /// waits for the result.
    /// </summary>
    private static readonly Lazy<MeshData> planted = new(Plant);

    /// <summary>Casts what it is made of; to be called on a worker thread.</summary>
    public static void Prepare()
    {
        MeshCache.Get(ground);
        _ = planted.Value;
    }

    [Template("Drum/world")]
    private static SceneObject Build()
    {
        var drum = new SceneObject("drum");
        drum.Add(new MeshRenderer { Mesh = MeshCache.Get(ground) });
        new SceneObject("plants", drum).Add(new MeshRenderer { Mesh = planted.Value });
        return drum;
    }

    /// <summary>Blossoms lean toward the battle's camera, and the title's looks from the other side.</summary>
    private static Crop Flowers(int petals, int heart, int count) => new(Plants.Flower(petals, heart), count, 0.6f, 0.8f) { Facing = 180 };

    private static Sculpture Ground()
    {
        const int steps = 40;
        // A straight profile of 41 points from -8 to 8, 0.4 apart. The points in between give Rise
        // something to lift.
        Vector2[] across = [.. Enumerable.Range(0, steps + 1).Select(i => new Vector2(Radius, (i / (float)steps * 2 - 1) * HalfWidth))];
        // The lathe turns about y, so the shell is laid over onto x before the warp, because Rise
        // reads x as the distance from the middle of the road.
        var shell = Forms.Lathe(across, Around).Turn(default, 0, 0, -90).Warp(Rise);
        var drum = new Sculpture { ShadeReach = 1.2f, Cell = 0.3f }.Add(shell, new Dye(Colour));
        foreach (int side in BothSides) AddHead(drum, side);
        return drum;
    }

    /// <summary>A skin and the studded hoop that holds it.</summary>
    private static void AddHead(Sculpture drum, int side)
    {
        const int studs = 16;
        // Half the hoop's width back from the edge of the drum. For side 1 the hoop is moved to
        // 7.55 and the trims to 7.45 and 8.35, one for each of its edges.
        float x = side * HalfWidth - Rim / 2;
        var hoop = Forms.Tube(Radius + 0.5f, Radius + 0.5f, Rim, 0.75f, Around).Turn(default, 0, 0, -90);
        var trim = Forms.Tube(Radius + 0.62f, Radius + 0.62f, 0.2f, 0.9f, Around).Turn(default, 0, 0, -90);
        drum.Add(hoop.Move(x, 0, 0), Paint.Tomato);
        drum.Add(trim.Move(x - 0.1f, 0, 0), Paint.Gold);
        drum.Add(trim.Move(x + Rim - 0.1f, 0, 0), Paint.Gold);

        var stud = Forms.Dome(0.3f, 0.26f, 10);
        for (int i = 0; i < studs; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / studs);
            var way = new Vector3(0, cos, sin);
            drum.Add(stud.Stand(way * (Radius + 0.46f) + new Vector3(side * HalfWidth, 0, 0), way), 0xffdf7a);
        }

        Vector2[] bulge =
            [new(Radius, 0), new(Radius * 0.86f, 0.1f), new(Radius * 0.72f, 0.16f), new(Radius * 0.66f, 0.18f), new(Radius * 0.4f, 0.24f), new(0, 0.28f)];
        // The turn depends on the side so that both skins bulge outward, and the extra 0.02 keeps
        // them clear of the drum's edge.
        var skin = Forms.Lathe(bulge, Around).Turn(default, 0, 0, -90 * side).Move(side * (HalfWidth + 0.02f), 0, 0);
        drum.Add(skin, new Dye(SkinColour));
    }

    private static Vector3 SkinColour(Vector3 p)
    {
        const int ring = 0xf4b860, edge = 0xf4dcb4;
        // Distance from the axis as a share of the radius; the darker ring lies between 6.8 and
        // 8.4 units out.
        float reach = new Vector2(p.Y, p.Z).Length() / Radius;
        return reach is > 0.68f and < 0.84f ? Dye.ToVector(ring) : Vector3.Lerp(Dye.ToVector(Paint.Cream), Dye.ToVector(edge), reach);
    }

    private static Vector3 Rise(Vector3 p)
    {
        float along = Along(p), off = MathF.Abs(p.X) - RoadHalf;
        // The road with 0.3 on either side and the outermost 0.3 stay at the plain radius, so the
        // runners have level ground and the edge meets the hoops.
        if (MathF.Abs(p.X) > HalfWidth - 0.3f || off < 0.3f) return p;
        float high = 0.75f * Noise.Step(0.3f, 2, off) * Noise.At(p.X * 8, along / 2, 26, Seed);
        var reach = new Vector2(p.Y, p.Z);
        // Scaling y and z alike moves a point only outward: a height of 0.5 takes it from 10 to
        // 10.5, while x and its angle stay the same.
        reach *= (Radius + high) / Radius;
        return new(p.X, reach.X, reach.Y);
    }

    private static Vector3 Colour(Vector3 p)
    {
        // Place counts lands: 85.5 degrees gives 0.95, which is land 0 near its end.
        float along = Along(p), place = along / 360 * lands.Length;
        int land = (int)place % lands.Length;
        // Neighbours mix only around the last tenth of a land, and the noise shifts that border by
        // up to 0.06 to make it ragged. With the noise at its middle, 0.95 is an even mix.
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
        // The fixed seed gives the same world each time. Every draw shifts those after it, so
        // adding a crop or changing a count rearranges whatever is planted later.
        var random = new Random(Seed);
        var pile = new MeshPile();
        var taken = new List<(Vector2 Place, float Room)>();
        for (int land = 0; land < lands.Length; land++)
            foreach (var crop in lands[land].Crops)
                for (int i = 0; i < crop.Count; i++) Set(crop, land);
        return pile.Merge()!;

        void Set(Crop crop, int land)
        {
            float size = random.Between(crop.Least, crop.Most), room = crop.Room;
            // After 30 spots that are taken the plant is left out, so Count is an upper limit.
            // Crops listed first find the most room, which is why the big buildings lead their
            // lists.
            for (int attempt = 0; attempt < 30; attempt++)
            {
                // What is tall stands on the far side of the road, so that the title's runners are seen.
                float x = random.Between(RoadHalf + 0.4f + room * 0.6f, HalfWidth - 0.7f - room * 0.4f) * (crop.IsTall ? -1 : random.Side());
                // Keeps 4 percent clear at both borders: the desert, land 1, is planted from 93.6
                // to 176.4 degrees.
                float along = (land + random.Between(0.04f, 0.96f)) * 360 / lands.Length;
                // The ground unrolled flat, with the angle as arc length: 90 degrees is about 15.7
                // units. Distances between plants can then be measured in a plane.
                var place = new Vector2(x, along * Maths.Degrees * Radius);
                // Rooms may overlap by a tenth: a windmill (1.5) and a tree (0.85) must be at
                // least 2.1 apart.
                if (taken.Exists(t => Vector2.Distance(t.Place, place) < (t.Room + room) * 0.9f)) continue;

                taken.Add((place, room));
                var mesh = crop.Prop.Mesh(random.Next(crop.Prop.Variants));
                pile.Add(mesh, Pose(x, along, size, crop.Facing + random.Between(-30, 30)), tint: new(random.Between(0.94f, 1.05f)));
                return;
            }
        }
    }

    /// <summary>Stands something on the land, so many degrees from the top toward z.</summary>
    private static Matrix4x4 Pose(float x, float along, float size, float turn)
    {
        var (sin, cos) = MathF.SinCos(along * Maths.Degrees);
        var foot = Rise(new(x, Radius * cos, Radius * sin));
        // The turn about the plant's own upright comes first and the tilt to its place on the drum
        // second; swapped, a turned plant would lean out of the ground.
        var upright = Maths.Euler(along, 0, 0) * Maths.Euler(0, turn, 0);
        return Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromQuaternion(upright) * Matrix4x4.CreateTranslation(foot);
    }

    /// <summary>
    /// Degrees from the top toward z, from 0 up to 360: straight down is 180, and the side facing
    /// away from z is 270.
    /// </summary>
    private static float Along(Vector3 p) => (MathF.Atan2(p.Z, p.Y) / Maths.Degrees + 360) % 360;
}
