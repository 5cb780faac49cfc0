/*
 * Makes the ground, plants and landmarks around the town as a row of strips along x. Grow computes
 * the meshes on worker threads and creates no scene objects; Build then takes its strips, hangs
 * them under a parent and adds what moves or glows. Height is the one source of ground level, so
 * ground, plants, mills and smoke agree. Each strip seeds its own random numbers by its index,
 * while noise is read in world coordinates, so the land comes out the same each time and the
 * ground meets at the seams.
 */
using Drumroad.Game.Art.World;
using Drumroad.Game.Art.World.Props;
using static Drumroad.Game.Art.World.Props.Craft;
using Houses = Drumroad.Game.Art.World.Props.Buildings;

namespace Drumroad.Game.Art.Town;

/// <summary>The land before and behind the town, in pieces along the strip.</summary>
internal static class Countryside
{
    private const int TowerStone = 0xc0b6d0;
    /// <summary>
    /// The span of 252 is nine pieces of 28. It has to stay a multiple of Piece, as the cast in
    /// Grow drops a remainder and the land would end early.
    /// </summary>
    private const float From = -112, To = 140, Piece = 28;
    private const float NearZ = 16, FarZ = -84, YardZ = -13.5f;
    private const float PathHalf = 3.1f;
    /// <summary>How deep things stand in the ground.</summary>
    private const float Sunk = 0.05f;
    /// <summary>Nothing grows where the team lines up.</summary>
    private const float SquareX = -80, SquareHalf = 10;

    /// <summary>One piece of the land.</summary>
    public readonly record struct Strip(MeshData Ground, MeshData? Plants, MeshData? Small);

    /// <summary>The land around a house of these rooms.</summary>
    public static Task<Strip[]> Grow(Season season, Room[] rooms) => Task.Run(() =>
    {
        var land = new Strip[(int)((To - From) / Piece)];
        // Index -1 is one more job, which asks for the soil picture alongside the strips and drops
        // the result. The others write only to their own slot in the array, so they need no lock.
        Parallel.For(-1, land.Length, i =>
        {
            if (i < 0) Soil(season);
            else land[i] = Grow(season, Behind(rooms), From + i * Piece, i);
        });
        return land;
    });

    /// <param name="nightLife">Gets what shows itself only at night.</param>
    public static void Build(SceneObject parent, Season season, Room[] rooms, Strip[] land,
        Material soil, Material plants, Material small, List<SceneObject> nightLife)
    {
        // The materials belong to the caller and are changed here. Soil and small plants lose
        // outline and shadow; the tall plants' material is left as it came.
        soil.Texture = Soil(season);
        (soil.HasOutline, soil.CastsShadow, small.HasOutline, small.CastsShadow) = (false, false, false, false);
        foreach (var (ground, tall, low) in land)
        {
            var o = new SceneObject("land", parent);
            new SceneObject("ground", o).Add(new MeshRenderer { Mesh = ground, Material = soil });
            // A strip without tall or low plants has null for that mesh and gets no object for it.
            if (tall is not null) new SceneObject("plants", o).Add(new MeshRenderer { Mesh = tall, Material = plants });
            if (low is not null) new SceneObject("small", o).Add(new MeshRenderer { Mesh = low, Material = small });
        }
        // The landmarks' still meshes are already part of the strips. This pass only adds sails
        // and smoke.
        foreach (var mark in Landmarks(season))
        {
            if (mark.Prop.Wheel is { } wheel) Turn(mark, wheel, parent, plants);
            // The prop's name decides who gets smoke, so renaming the cottage puts its fire out
            // without an error.
            if (!mark.Prop.Name.StartsWith("cottage", StringComparison.Ordinal)) continue;
            var chimney = V(mark.X - 1.4f * mark.Size, Height(mark.X, mark.Z) + 6.4f * mark.Size, mark.Z);
            Breath.Smoke(parent, chimney, 0.8f);
        }
        // Under snow there are neither butterflies nor fireflies, and nightLife receives nothing.
        if (season.Snow is not null) return;
        var behindHouse = Behind(rooms);
        int[] wings = [0xfff4b0, Paint.Pink, 0x9fd8ff];
        for (float x = -100; x < 110; x += 14)
        {
            if (x > behindHouse.From - 6 && x < behindHouse.To + 6) continue;
            // The colour goes by position: x -100 gives 100 % 3 = 1, pink. Without Abs, a negative
            // x could give a negative index.
            Butterflies.Hang(parent, Matrix4x4.CreateTranslation(x, 1.2f, x % 28 == 0 ? 4.6f : -10), wings[(int)MathF.Abs(x) % wings.Length]);
            // Fireflies start switched off; the caller wakes them through the list.
            nightLife.Add(Breath.Fireflies(parent, new(x, 1.6f, -10)).SetActive(false));
        }
    }

    /// <summary>
    /// Room is the half width kept clear around the landmark, and the radius of its shade. It is in
    /// world units and is not multiplied by Size.
    /// </summary>
    private readonly record struct Landmark(Prop Prop, float X, float Z, float Size = 1, float Turn = 0, float Room = 3);

    /// <summary>Neighbours, and what they left standing.</summary>
    private static Landmark[] Landmarks(Season season) =>
    [
        new(Houses.Cottage(0xfff0d8, Paint.Brick), 67, -27, 1, -14, 4),
        new(Houses.Cottage(0xf4dcc0, 0x5a8ac8), 76, -31, 0.9f, 12, 4),
        new(Houses.Windmill(0xfff4e0, 0xc8574a), 91, -33, 1.1f, 10, 5),
        new(Houses.Cottage(0xe8f0f4, 0xe0a04a), 46, -26, 0.95f, 16, 4),
        new(Houses.Tower(TowerStone, 0x5a78c8), 108, -40, 1.2f, 0, 5),
        new(Houses.Cottage(Paint.Cream, 0x5fa86a), -62, -28, 1, -16, 4),
        new(Houses.Tower(TowerStone, Paint.Brick), -96, -38, 1.3f, 0, 5),
        new(Roadside.Well(), 59.5f, -17, 0.9f, 10, 2),
        new(Roadside.Cart(), 87, -16.5f, 0.9f, -24, 2),
        new(Roadside.Hay(), 54, -18.5f, 1, 20, 1.6f),
        new(Roadside.Hay(), 51.5f, -20, 0.9f, 60, 1.6f),
        new(Roadside.Sheep(), 70, -19, 0.9f, 70, 1),
        new(Roadside.Sheep(), 72.5f, -21, 0.9f, 200, 1),
        new(Roadside.Sheep(), 81, -20, 0.85f, 120, 1),
        new(Roadside.Sheep(), -68, -19, 0.9f, 80, 1),
        new(Roadside.Sheep(), -88, -21, 0.9f, 250, 1),
        .. Enumerable.Range(0, 9).Select(i => new Landmark(season.Snow is null ? Roadside.Pickets() : Roadside.Rails(), 43 + i * 7.4f, -14.6f, 1, 0, 1)),
        .. season.Snow is null ? [] : new Landmark[]
        {
            new(Shore.Snowman(), -58, -10, 0.8f, 10, 1), new(Shore.Snowman(Paint.Blue), 86, -12.5f, 0.9f, -14, 1),
        },
    ];

    /// <summary>Level where knights walk, hills beyond.</summary>
    public static float Height(float x, float z)
    {
        // Counts how far a point lies behind z -16.5; everything nearer is level. At z -46.5 it is
        // 30, the step is full, and with Hills at 0.5 the ground is at 1.5 + 2.5 + 0.56 = 4.56.
        float away = YardZ - 3 - z;
        if (away <= 0) return 0;
        return Noise.Step(0, 30, away) * (1.5f + 5 * Hills(x, z, 21, 3)) + MathF.Max(0, away - 22) * 0.07f;
    }

    private static void Turn(Landmark mark, Wheel wheel, SceneObject parent, Material plants)
    {
        // Place, turn and size repeat what Stand gives the mill itself; if they differ, the sails
        // come off their axle.
        var place = V(mark.X, Height(mark.X, mark.Z) - Sunk, mark.Z);
        var hub = new SceneObject("mill", parent) { LocalPosition = place, LocalEuler = new(0, 180 + mark.Turn, 0), LocalScale = new(mark.Size) };
        var sails = new SceneObject("wheel", hub) { LocalPosition = wheel.Place };
        sails.Add(new MeshRenderer { Mesh = MeshCache.Get(wheel.Recipe), Material = plants });
        sails.Add(new Mill { Speed = wheel.Speed });
    }

    /// <summary>Nobody looks behind the house but through its windows.</summary>
    private static (float From, float To) Behind(Room[] rooms) => (MathF.Ceiling(rooms[^1].From) + 1, rooms[0].To - 1);

    /// <summary>
    /// The seed tells the uses apart: 3 for relief, 9 for groves, 5 for grass and 6 for the path's
    /// edge. Scaling x by 180/246 draws the shapes out along the strip.
    /// </summary>
    private static float Hills(float x, float z, float size, int seed) => Noise.At(z, (x - From) / 246 * 180, size, seed);

    private static Texture Soil(Season season) => Patterns.Picture(season.Snow is null ? Covering.Lawn : Covering.Road);

    private static Strip Grow(Season season, (float From, float To) behindHouse, float from, int index)
    {
        // The order of draws is part of the result: one more draw early on moves the plants that
        // follow it in the strip.
        var random = new Random(index * 7 + 3);
        MeshPile tall = new(), low = new();
        // Holds x, z and radius, so Y here is a place along z. Plant and Stand fill it, and Ground
        // reads it.
        var shades = new List<Vector3>();

        void Plant(MeshPile pile, Prop prop, float x, float z, float size, float room)
        {
            var pose = Pose(x, z, size, Matrix4x4.CreateRotationY(random.NextSingle() * MathF.Tau));
            // Brightness varies between 0.93 and 1.07, so that copies of one prop don't look
            // alike.
            float tone = 1 + (random.NextSingle() - 0.5f) * 0.14f;
            pile.Add(prop.Mesh(random.Next(prop.Variants)), pose, new(tone, tone, tone));
            // Flowers pass a room of 0 and cast no shade, which also keeps the loop in Ground
            // short.
            if (room > 0) shades.Add(new(x, z, room * size));
        }

        void Stand(Prop prop, float x, float z, float size, float turn, float room)
        {
            // Props show their faces to knights who arrive from the other side.
            var pose = Pose(x, z, size, Matrix4x4.CreateFromQuaternion(Maths.Euler(0, 180 + turn, 0)));
            // The variant comes from the position, not from random, so standing a landmark uses up
            // no draws.
            tall.Add(prop.Mesh((int)MathF.Abs(x) % prop.Variants), pose, Vector3.One);
            shades.Add(new(x, z, room));
        }

        bool IsHidden(float x) => x > behindHouse.From && x < behindHouse.To;
        // Looks at the landmarks of the whole land, so a tree near a seam also avoids the
        // neighbour strip's house. The well, with a room of 2, keeps 3.5 clear in x and 6 in z.
        bool IsTaken(float x, float z) => Landmarks(season).Any(m => MathF.Abs(m.X - x) < m.Room + 1.5f && MathF.Abs(m.Z - z) < m.Room + 4);
        float Along() => from + random.NextSingle() * Piece;

        // The upper end is excluded, so a landmark exactly on a seam stands in one strip, not in
        // two.
        foreach (var mark in Landmarks(season))
            if (mark.X >= from && mark.X < from + Piece) Stand(mark.Prop, mark.X, mark.Z, mark.Size, mark.Turn, mark.Room);

        Prop round = Trees.Round(season.Tree), blossom = Trees.Round(season.Blossom), poplar = Trees.Poplar(season.Tree);
        Prop fir = Trees.Fir(season.Fir, season.Snow), bush = Plants.Bush(season.Hedge);
        // Groves with meadows between them, and a wood that closes the view.
        for (int i = 0; i < 13; i++)
        {
            float x = Along(), z = -18 - random.NextSingle() * 18;
            // Behind the house every second try is dropped, elsewhere only those in a meadow or
            // near a landmark. Thirteen is therefore the upper limit, not the number of trees.
            if (IsHidden(x) && i % 2 == 0 || Hills(x, z, 13, 9) < 0.5f || IsTaken(x, z)) continue;
            Plant(tall, (i % 6) switch { 0 or 3 => blossom, 1 => fir, 2 => poplar, _ => round }, x, z, random.Between(0.7f, 1.05f), 2.4f);
        }
        // The wood skips these checks, so all fifteen trees stand and the view stays closed behind
        // the house too.
        for (int i = 0; i < 15; i++) Plant(tall, i % 3 == 0 ? fir : round, Along(), -40 - random.NextSingle() * 22, random.Between(0.9f, 1.4f), 2.6f);
        // The middle of the strip decides for the hedge as a whole, not bush by bush.
        if (!IsHidden(from + Piece / 2))
        {
            for (int i = 0; i < 6; i++) Plant(tall, bush, Along(), random.Between(-16, -14.2f), random.Between(0.7f, 1.15f), 1.2f);
        }
        // Flowers grow in company.
        for (int bed = 0; bed < 12; bed++)
        {
            // Two beds of three lie in front of the path, the third behind it; both ranges keep
            // clear of the path itself.
            float x = Along(), z = bed % 3 > 0 ? random.Between(4, 7.4f) : random.Between(-13, -10.5f);
            if (x > behindHouse.From - 3 && x < behindHouse.To + 3 || MathF.Abs(x - SquareX) < SquareHalf) continue;
            var flower = Flower(season, bed);
            for (int i = 0; i < 7; i++)
            {
                // Seven flowers on a golden-angle spiral; the radius grows with the root of i, up
                // to 1.1 in x for the last.
                float right = MathF.Cos(i * Maths.GoldenAngle) * 0.45f * MathF.Sqrt(i), near = MathF.Sin(i * Maths.GoldenAngle) * 0.36f * MathF.Sqrt(i);
                Plant(low, flower, x + right, z + near, random.Between(0.5f, 0.85f), 0);
            }
        }
        // Ground comes last because it needs the shades that planting has collected.
        return new(Ground(season, behindHouse, from, shades), tall.Merge(), low.Merge());
    }

    /// <summary>
    /// Scale, turn and move apply in this order. Moving before turning would swing the plant around
    /// the world's origin.
    /// </summary>
    private static Matrix4x4 Pose(float x, float z, float size, Matrix4x4 turn) =>
        Matrix4x4.CreateScale(size) * turn * Matrix4x4.CreateTranslation(x, Height(x, z) - Sunk, z);

    /// <summary>
    /// The snow arm has to stay first, as it overrides the bed's number.
    /// </summary>
    private static Prop Flower(Season season, int bed) => (bed % 4) switch
    {
        _ when season.Snow is not null => Plants.Tuft(0xc4d6ee),
        0 => Plants.Flower(Paint.Ivory, Paint.Gold),
        1 => Plants.Flower(Paint.Blossom, 0xffe27a),
        2 => Plants.Flower(0xb79cf0, Paint.Butter),
        _ => Plants.Tuft(Tone(season.Grass, -0.08f)),
    };

    private static MeshData Ground(Season season, (float From, float To) behindHouse, float from, List<Vector3> shades)
    {
        const int columns = 28;
        float[] path = [4.4f, 3.8f, 3.3f, 2.8f, 2.2f, 1, 0, -1, -2.2f, -2.8f, -3.3f, -3.8f, -4.4f];
        // Rows run from near to far, which the triangles and texture coordinates rely on. They lie
        // close together around the path, since colours are set per point and its edge can be no
        // sharper than the rows; far away they thin out. There are 33 rows of 29 points, 957 in
        // all.
        float[] rows = [NearZ, 12, 9, 7, 5.5f, .. path, -5.5f, -7, -9, -11, -13, -15, -17, -20, -24, -29, -35, -43, -53, -66, FarZ];
        int wide = columns + 1, count = rows.Length * wide;
        var (points, normals, colours, uvs) = (new Vector3[count], new Vector3[count], new Colour[count], new Vector2[count]);
        var triangles = new List<int>();
        for (int j = 0; j < rows.Length; j++)
            for (int i = 0; i <= columns; i++)
            {
                // The last column falls on the same x as the next strip's first, so no gap opens.
                float x = from + Piece * i / columns, z = rows[j];
                int at = j * wide + i;
                // The house has floors of its own.
                bool isIndoors = x > behindHouse.From - 1 && x < behindHouse.To + 1 && z > -12;
                points[at] = new(x, isIndoors ? -0.4f : Height(x, z), z);
                // The slope is measured from Height one unit to each side, not from neighbouring
                // points, so the light matches across seams.
                normals[at] = Vector3.Normalize(new(Height(x - 1, z) - Height(x + 1, z), 2, Height(x, z - 1) - Height(x, z + 1)));
                float light = 1;
                foreach (var shade in shades)
                {
                    // Squared distance against 1.6 times the squared radius: the shade ends at
                    // about 1.26 radii. In its middle the light is 0.7.
                    float far = ((shade.X - x) * (shade.X - x) + (shade.Y - z) * (shade.Y - z)) / (shade.Z * shade.Z * 1.6f);
                    if (far < 1) light *= 1 - 0.3f * (1 - far);
                }
                // Overlapping shades multiply, two middles giving 0.49, and Max stops that at 0.6
                // to keep thick woods from turning black.
                colours[at] = Colour.From(Soil(season, x, z) * MathF.Max(light, 0.6f));
                // Measured from the start of the whole land, not of the strip, so the soil's
                // pattern runs on over the seams.
                uvs[at] = new((x - From) / Patterns.Span, (NearZ - z) / Patterns.Span);
                // The last column and row have their points but no cell beyond them, so they start
                // no triangles.
                if (i == columns || j == rows.Length - 1) continue;
                triangles.AddRange([at, at + 1, at + wide, at + 1, at + wide + 1, at + wide]);
            }
        return new() { Points = points, Normals = normals, Colours = colours, Uvs = uvs, Triangles = [.. triangles] };
    }

    private static Vector3 Soil(Season season, float x, float z)
    {
        var grass = Vector3.Lerp(Dye.ToVector(season.Grass), Dye.ToVector(season.Meadow), Noise.Step(0.4f, 0.62f, Hills(x, z, 9, 5)));
        // Distance beyond the path's edge, negative on the path. Noise moves that edge by x alone,
        // so both sides widen and narrow together. With Hills at 0.5 and z at 3.1 it is 0, an even
        // mix of path and grass.
        float off = MathF.Abs(z) - PathHalf + (Hills(x, 0, 6, 6) - 0.5f) * 1.2f;
        return Vector3.Lerp(Dye.ToVector(season.Path), grass, Noise.Step(-0.5f, 0.5f, off));
    }
}
