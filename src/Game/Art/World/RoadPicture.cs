/*
 * Makes the picture of a chapter's road in two stages. The constructor places the stops and the
 * road at once, then a worker either reads a kept picture or models ground and plants as mesh
 * slices. Reading Picture drives the rest: when the worker is done, Take builds a hidden stage,
 * lets a SlowCapture photograph it and returns null until that has finished, so Picture must be
 * read again. Shapes, colours and planting derive from the chapter number and its lands, and the
 * finished picture is kept for later runs.
 */
using System.Reflection;
using Drumroad.Game.Art.World.Props;
using Drumroad.Game.Art.World.Themes;

namespace Drumroad.Game.Art.World;

/// <summary>
/// A road seen from a hill, as a picture to travel through: it winds from stop to stop, and each stop lies in a land of its own.
/// The land is modelled beside the game and photographed once; later games read the picture.
/// </summary>
internal sealed class RoadPicture
{
    public const int Width = 1104, Height = 960;
    /// <summary>
    /// The cast matters: whole numbers would divide to 1 instead of 1.15.
    /// </summary>
    private const float Aspect = (float)Width / Height;
    private const string Kind = "roads";

    /// <summary>
    /// OnGround and SetUp must share these values, or the stops would not lie where the picture
    /// shows them.
    /// </summary>
    private const float View = 36, Pitch = 33, CameraHeight = 30;
    /// <summary>The radius of the drum, which carries the far land out of sight.</summary>
    private const float Bend = 480;
    /// <summary>
    /// The depth of the ground mesh. From a height of 30, bare ground on this drum drops out of
    /// sight at about the root of 2 * 480 * 30, or 170, so the mesh reaches nearly to the skyline.
    /// </summary>
    private const float Nearest = 20, Farthest = 168;
    private const int Rows = 230, Columns = 260;
    private const float RoadHalf = 1.9f, StopRoom = 4.6f;
    /// <summary>
    /// These count attempts, not plants: a place that is taken, too near the road or in front of it
    /// stays empty.
    /// </summary>
    private const int Trees = 620, Small = 900;
    /// <summary>The triangles that are photographed in one step. Those of the ground cover more of the picture.</summary>
    private const int GroundSlice = 2000, PlantSlice = 6000;

    /// <summary>Where stops lie in the picture, from the bottom left.</summary>
    private static readonly Vector2[]
        sixStops = [new(.15f, .13f), new(.50f, .155f), new(.83f, .27f), new(.53f, .40f), new(.19f, .52f), new(.56f, .70f)],
        fourStops = [new(.18f, .15f), new(.74f, .24f), new(.27f, .46f), new(.62f, .69f)];

    /// <summary>
    /// The maps are joined into one string so that equal lists make equal keys. Names must
    /// therefore hold no space, and need at least three characters, since the first three are cut
    /// off before the theme is looked up.
    /// </summary>
    private static readonly SceneCache<(int Chapter, string Maps), RoadPicture> made =
        new(road => new(road.Chapter, [.. road.Maps.Split(' ').Select(name => ThemeBook.Find(name["map".Length..])!)]));

    /// <summary>
    /// Shares its index with feet. There must be four or six lands, to match the two sets of stops.
    /// </summary>
    private readonly Theme[] lands;
    /// <summary>
    /// The chapter number, which feeds both the noise and the random planting.
    /// </summary>
    private readonly int seed;
    /// <summary>On the ground: the stops, and the road in short pieces.</summary>
    private readonly Vector2[] feet, bends;
    /// <summary>Far larger than the picture, so it goes once that is taken.</summary>
    private Task<(Texture? Kept, MeshData[] Ground, MeshData[] Plants)>? model;
    /// <summary>
    /// Exists from the first Take without a kept picture until the photograph is finished.
    /// </summary>
    private SlowCapture? capture;
    /// <summary>
    /// While this is null, reading Picture tries again; after that the texture is simply returned.
    /// </summary>
    private Texture? picture;

    /// <summary>The places of the stops, from (0, 0) at the bottom left to (1, 1).</summary>
    public IReadOnlyList<Vector2> Stops { get; }

    /// <summary>Null until it is taken, which begins with asking and lasts some frames.</summary>
    public Texture? Picture => picture ??= model is { IsCompletedSuccessfully: true } ? Take() : null;

    /// <summary>The picture of a chapter.</summary>
    /// <param name="maps">The map of each stop, by its name.</param>
    public static RoadPicture Of(int chapter, IEnumerable<string> maps) => made.Get((chapter, string.Join(' ', maps)));

    /// <summary>
    /// Stops, feet and bends are set before the task starts, because the worker reads them and
    /// callers can ask for Stops immediately.
    /// </summary>
    private RoadPicture(int chapter, Theme[] lands)
    {
        (this.lands, seed) = (lands, chapter);
        var places = lands.Length > 4 ? sixStops : fourStops;
        // Even chapters are mirrored, so a stop at x = 0.15 moves to 0.85.
        Stops = [.. places.Select(p => chapter % 2 == 0 ? p with { X = 1 - p.X } : p)];
        feet = [.. Stops.Select(OnGround)];
        // The road comes in from below and leaves over the horizon.
        Vector2 before = feet[0] + new Vector2((feet[0].X - feet[1].X) * .5f, -14), aside = new((feet[^2].X - feet[^1].X) * .4f, 0);
        // Behind the last stop the road swings to one side, then the other, and ends 110 further
        // on, past the far edge of the ground.
        bends = [.. Curve([before, .. feet, feet[^1] + aside + new Vector2(0, 22), feet[^1] - aside + new Vector2(0, 60), feet[^1] + new Vector2(0, 110)])];
        model = Task.Run(() => BuildCache.Find(Kind, Name, Maker, Texture.Read) is { } kept
            ? (kept, [], [])
            : ((Texture?)null, Ground().Slices(GroundSlice).ToArray(), Plants()?.Slices(PlantSlice).ToArray() ?? [])).Logged($"The road of chapter {chapter}");
    }

    /// <summary>
    /// Finding and keeping must use the same name, or a kept picture would not be found again.
    /// </summary>
    private string Name => $"chapter{seed}";
    private static Module Maker => typeof(RoadPicture).Module;

    private static Matrix4x4 CameraPose => Matrix4x4.CreateRotationX(Pitch * Maths.Degrees) * Matrix4x4.CreateTranslation(0, CameraHeight, 0);

    /// <summary>The place of the land that a point of the picture shows.</summary>
    private static Vector2 OnGround(Vector2 place)
    {
        // Half the height of the view at distance 1; Aspect widens it for x. TransformNormal turns
        // the ray but leaves out the camera's position, so CameraHeight is added in the loop.
        float reach = MathF.Tan(View / 2 * Maths.Degrees);
        var way = Vector3.TransformNormal(new((place.X * 2 - 1) * reach * Aspect, (place.Y * 2 - 1) * reach, 1), CameraPose);
        float far = 0;
        // Walks along the ray in steps of 0.1 until it is under the drum, giving up at 200. The
        // middle of the picture meets it after about 60, at z near 50. Hills can be left out
        // because the land is level along the road.
        for (; far < 200; far += .1f)
            if (CameraHeight + way.Y * far <= Drop(way.Z * far)) break;
        return new(way.X * far, way.Z * far);
    }

    /// <summary>
    /// A parabola in place of the circle, close enough while z is small beside Bend: at 168 it
    /// gives 29.4, where the circle gives 30.4.
    /// </summary>
    private static float Drop(float z) => -z * z / (2 * Bend);

    /// <summary>A smooth line through all points.</summary>
    private static IEnumerable<Vector2> Curve(List<Vector2> points)
    {
        const int steps = 14;
        for (int i = 0; i < points.Count - 1; i++)
        {
            // At both ends the outermost point stands in for the missing neighbour.
            var (a, b, c, d) = (points[Math.Max(0, i - 1)], points[i], points[i + 1], points[Math.Min(points.Count - 1, i + 2)]);
            for (int k = 0; k < steps; k++)
            {
                float t = (float)k / steps;
                // A Catmull-Rom spline. At t = 0 it gives b exactly, and t stops short of 1, so
                // joints are not repeated and the last point is added after the loop. Ten points
                // make 9 * 14 + 1 = 127.
                yield return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
            }
        }
        yield return points[^1];
    }

    /// <summary>
    /// Distance to the nearest piece of the road's centre line. Squares are compared and the root
    /// is taken once, as this runs for all ground points.
    /// </summary>
    private float ToRoad(Vector2 p)
    {
        float nearest = float.MaxValue;
        for (int i = 1; i < bends.Length; i++)
        {
            var (a, way) = (bends[i - 1], bends[i] - bends[i - 1]);
            // Clamping keeps the nearest point on the piece itself, not on the line beyond its
            // ends.
            float t = Math.Clamp(Vector2.Dot(p - a, way) / way.LengthSquared(), 0, 1);
            nearest = MathF.Min(nearest, Vector2.DistanceSquared(p, a + way * t));
        }
        return MathF.Sqrt(nearest);
    }

    /// <summary>The land at a place: that of the nearest stop, and how far the next nearest has a share in it.</summary>
    private (Theme Near, Theme Next, float Share) LandAt(Vector2 p)
    {
        // Shifting the place by noise before measuring makes the borders between lands wander.
        var q = p + new Vector2(Soft(p, 8, 31) - .5f, Soft(p, 8, 32) - .5f) * 9;
        int near = 0, next = 0;
        float first = float.MaxValue, second = float.MaxValue;
        for (int i = 0; i < feet.Length; i++)
        {
            // Depth counts for 0.7, which stretches a land away from the viewer.
            float away = ((feet[i] - q) * new Vector2(1, .7f)).Length();
            if (away < first) (near, next, first, second) = (i, near, away, first);
            else if (away < second) (next, second) = (i, away);
        }
        // The share is a half where both stops are equally near and nothing once the next is 5
        // further. As near and next swap at the border, a half on both sides avoids a visible
        // line.
        return (lands[near], lands[next], .5f * (1 - Noise.Step(0, 5, second - first)));
    }

    /// <summary>
    /// Within a chapter, a different salt gives a different pattern; reusing one with the same size
    /// would make two features coincide.
    /// </summary>
    private float Soft(Vector2 p, float size, int salt) => Noise.At(p.X, (p.Y + 200) / Terrain.HalfLength * 180, size, seed * 17 + salt);

    private float HeightAt(Vector2 p, float toRoad)
    {
        // Land is level up to 3.4 from the road and at full height from 15. Beyond z = 95 a wall
        // of hills rises as well. With Soft at 0.5 the land is 1.35 high, and the wall adds up to
        // 10.5.
        float off = Noise.Step(3.4f, 15, toRoad), wall = Noise.Step(95, Farthest, p.Y);
        return off * (Soft(p, 15, 1) * 3.4f + Soft(p, 6, 2) * 1.1f - .9f) + off * wall * (6 + 9 * Soft(p, 19, 3));
    }

    private MeshData Ground()
    {
        int count = (Rows + 1) * (Columns + 1);
        var (points, normals, colours) = (new Vector3[count], new Vector3[count], new Colour[count]);
        // Rows can be worked out in parallel because a row writes to its own indices alone.
        Parallel.For(0, Rows + 1, row =>
        {
            // The power packs rows where the picture shows most detail: the first gap is about
            // 0.02, the last about 1.
            float z = Nearest + (Farthest - Nearest) * MathF.Pow((float)row / Rows, 1.6f);
            for (int column = 0; column <= Columns; column++)
            {
                var p = new Vector2(((float)column / Columns * 2 - 1) * (7 + z * .45f), z);
                float road = ToRoad(p);
                int at = row * (Columns + 1) + column;
                points[at] = new(p.X, Drop(z) + HeightAt(p, road), z);
                colours[at] = Colour.From(ColourAt(p, road));
            }
        });
        var triangles = new List<int>(Rows * Columns * 6);
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                int at = row * (Columns + 1) + column, up = at + Columns + 1;
                // Both triangles are wound so that their cross product points up.
                triangles.AddRange([at, up, at + 1, at + 1, up, up + 1]);
            }
        for (int i = 0; i < triangles.Count; i += 3)
        {
            var (a, b, c) = (triangles[i], triangles[i + 1], triangles[i + 2]);
            // Left unnormalised, the cross product grows with the triangle's area, so larger faces
            // weigh more in the normals of their corners.
            var face = Vector3.Cross(points[b] - points[a], points[c] - points[a]);
            normals[a] += face;
            normals[b] += face;
            normals[c] += face;
        }
        for (int i = 0; i < count; i++) normals[i] = Vector3.Normalize(normals[i].Y < 0 ? -normals[i] : normals[i]);
        return new() { Points = points, Normals = normals, Colours = colours, Triangles = [.. triangles] };
    }

    private Vector3 ColourAt(Vector2 p, float toRoad)
    {
        var (near, next, share) = LandAt(p);
        float patch = Noise.Step(.42f, .6f, Soft(p, 9, 5) * .65f + Soft(p, 3.6f, 6) * .35f);
        Vector3 Green(Theme theme) => Vector3.Lerp(Dye.ToVector(theme.Grass), Dye.ToVector(theme.Meadow), patch);
        var land = Vector3.Lerp(Green(near), Green(next), share);
        var road = Vector3.Lerp(Dye.ToVector(near.Road), Dye.ToVector(next.Road), share);
        // Signed distance from the ragged edge of the road: negative on the road, positive on the
        // land.
        float off = toRoad - RoadHalf - (Soft(p, 2.5f, 7) - .5f) * .7f;
        road *= 1.04f - .14f * Noise.Step(-1.1f, 0, off);
        land *= 1 - .12f * (1 - Noise.Step(.5f, 2, off));
        // A worn edge keeps road and land apart where they are of one colour.
        var edge = Vector3.Lerp(road, land, .5f) * .72f;
        // Between 0 and 0.15 both branches give the pure edge colour, so switching at 0.1 makes no
        // seam.
        return off < .1f ? Vector3.Lerp(road, edge, Noise.Step(-.45f, 0, off)) : Vector3.Lerp(edge, land, Noise.Step(.15f, .55f, off));
    }

    private MeshData? Plants()
    {
        // The fixed seed repeats the planting for a chapter, as long as the draws keep their
        // order.
        var random = new Random(seed * 977 + 5);
        var pile = new MeshPile();
        var taken = new List<(Vector2 Place, float Room)>();
        foreach (var stop in feet) taken.Add((stop, StopRoom));

        // What a land is known by stands beside its stop.
        for (int i = 0; i < lands.Length; i++)
            foreach (var mark in lands[i].Landmarks.Where(m => m.Room >= 2).Take(2))
                for (int attempt = 0; attempt < 60; attempt++)
                {
                    // Tries up to 60 places in a ring around the stop, from just outside both
                    // rooms to 9 beyond; if none fits, the landmark is left out.
                    float turn = random.NextSingle() * MathF.Tau, away = StopRoom + mark.Room + random.NextSingle() * 9;
                    if (Set(mark.Prop, feet[i] + new Vector2(MathF.Cos(turn), MathF.Sin(turn)) * away, mark.Room * .75f, mark.Size * .82f, 24)) break;
                }
        // Large plants go before small ones, since whatever is placed first holds its room.
        for (int i = 0; i < Trees; i++) Sow(c => !c.IsSmall && c.Reach.Far > 13, .8f);
        for (int i = 0; i < Small; i++) Sow(c => c.IsSmall, 1.5f);
        return pile.Merge();

        void Sow(Func<Crop, bool> isMeant, float size)
        {
            float z = Nearest + (Farthest - 8 - Nearest) * MathF.Pow(random.NextSingle(), .9f);
            var place = new Vector2((random.NextSingle() * 2 - 1) * (6 + z * .43f), z);
            var (near, next, share) = LandAt(place);
            // Near a border a plant may come from the next land, with the same share that blends
            // the ground.
            var crops = (random.NextSingle() < share ? next : near).Crops.Where(isMeant).ToArray();
            if (crops.Length == 0) return;
            float draw = random.NextSingle() * crops.Sum(c => c.Amount);
            // A weighted draw: amounts are taken off until nothing is left. With amounts 1 and 3,
            // a draw of 2.5 passes the first and ends at the second. The last crop is accepted
            // regardless, so rounding cannot leave First without a match.
            var crop = crops.First(c => (draw -= c.Amount) <= 0 || c == crops[^1]);
            Set(crop.Prop, place, crop.Room, size * (crop.Size.Least + random.NextSingle() * (crop.Size.Most - crop.Size.Least)), 180);
        }

        // Adds the prop and returns true, or returns false with pile and taken unchanged.
        bool Set(Prop prop, Vector2 place, float room, float size, float mostTurn)
        {
            float road = ToRoad(place);
            if (place.Y < Nearest + 1 || road < RoadHalf + room * .7f + .3f) return false;
            // The factor applies to the square, so rooms may overlap somewhat: 4.6 and 2 need
            // about 5.1 between them, not 6.6.
            foreach (var (other, keeps) in taken)
                if (Vector2.DistanceSquared(other, place) < (keeps + room) * (keeps + room) * .6f) return false;
            var mesh = prop.Mesh(random.Next(prop.Variants));
            // Comes after the mesh is chosen, because the test needs that variant's height.
            if (Hides(place, mesh.Bounds.High.Y * size, room)) return false;
            // Things with little room are not recorded, so they may stand close together and do
            // not lengthen the search.
            if (room > .6f) taken.Add((place, room));
            float turn = (random.NextSingle() * 2 - 1) * mostTurn * Maths.Degrees, tone = 1 + (random.NextSingle() - .5f) * .12f;
            var foot = new Vector3(place.X, Drop(place.Y) + HeightAt(place, road) - .05f, place.Y);
            var pose = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(foot);
            pile.Add(mesh, pose, new(tone));
            return true;
        }
    }

    /// <summary>Whether the road runs behind something so high.</summary>
    private bool Hides(Vector2 place, float height, float room)
    {
        // By similar triangles, something 5 high under a camera at 30 covers a further 5 / 25 =
        // 0.2 of its distance: at 40 it hides the ground up to 48. Three points along that stretch
        // are tested.
        float shadow = height / MathF.Max(1, CameraHeight - height);
        for (float behind = 0; behind <= 1; behind += .34f)
            if (ToRoad(place * (1 + shadow * behind)) < RoadHalf + room * .4f) return true;
        return false;
    }

    private Texture? Take()
    {
        if (Renderer.Current is null) return null;
        var (kept, ground, plants) = model!.Result;
        // The stage is built on the first call, and again if the capture has died meanwhile.
        if (kept is null && !capture.IsAlive()) capture = SetUp(ground, plants);
        if ((kept ?? capture!.Picture) is not { } taken) return null;
        // Destroying the root removes stage, camera and capture together.
        capture?.Object.Root.Destroy();
        (model, capture) = (null, null);
        // A picture that was read from the cache is not written back.
        if (kept is null) Task.Run(() => BuildCache.Keep(Kind, Name, Maker, taken.ToPng())).Logged("Keeping a road");
        return taken;
    }

    /// <summary>The stage is hidden: only its own camera is to draw it.</summary>
    private static SlowCapture SetUp(MeshData[] ground, MeshData[] plants)
    {
        var studio = new SceneObject("road");
        // The camera is a sibling of the stage, so deactivating the stage does not deactivate the
        // camera with it.
        var stage = new SceneObject("stage", studio).SetActive(false);
        foreach (var slice in ground) new SceneObject("ground", stage).Add(new MeshRenderer { Mesh = slice, Material = new() { HasOutline = false } });
        foreach (var slice in plants) new SceneObject("plants", stage).Add(new MeshRenderer { Mesh = slice });
        var camera = new SceneObject("camera", studio) { LocalPosition = new(0, CameraHeight, 0), LocalEuler = new(Pitch, 0, 0) };
        camera.Add(new Camera
        {
            IsOn = false, Subject = stage, FieldOfView = View, Far = 220, Outline = .8f, ShadowDistance = 48, ShadowRadius = 60,
            Atmosphere = new() { Sun = new(-.5f, .75f, -.35f), FogStart = 80, FogEnd = 260 },
        });
        return camera.Add(new SlowCapture(Width, Height));
    }
}
