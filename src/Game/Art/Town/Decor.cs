/*
 * Models the furniture of rooms, yards and gates, and puts it in the scene from a table of sets. A
 * set's Model fills a solid and a lamp sculpture; Solid and Lamps each wrap a run of it in a
 * recipe and keep one of the two. Build goes through a table, makes an object for each set, gives
 * it its meshes and passes its lights to the shine callback. The clan hall sends its own table
 * through the same Build and borrows several models from here. Plot, Parcels and Bell are separate
 * recipes that Build does not place.
 */
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town;

/// <summary>What makes rooms a home and yards a village: it belongs to no building and is there from the start.</summary>
internal static partial class Decor
{
    private const int DrumRed = 0xc8403c, Ivy = 0x6fbf5a, Seafoam = 0x5ab0a8, Aqua = 0x5ab8f0;

    /// <param name="X">Of its middle on the strip.</param>
    /// <param name="Lights">Where it shines at night, and how far.</param>
    private sealed record Set(string Name, float X, Action<Sculpture, Sculpture> Model, params (Vector3 Place, float Size)[] Lights)
    {
        /// <summary>
        /// Build calls season.Dress only for sets with this flag, which here are the doorsteps and
        /// the gates.
        /// </summary>
        public bool CatchesSnow { get; init; }

        /// <summary>
        /// Runs the model from scratch on each call. The solid recipe and the lamp recipe both come
        /// through here, so a model has to give the same result each time, or the glass would not
        /// fit its lanterns.
        /// </summary>
        public LitModel Make() => new(Model, shadeReach: 1.2f);
    }

    private static readonly Set[] sets =
    [
        new("hearthroom", 21.5f, HearthRoom),
        new("hall", -2, Hall, (V(0, 10.6f, -4.5f), 10)),
        new("workshops", -27, Workshops),
        new("doorstep", 37.5f, Doorstep) { CatchesSnow = true },
        GateAt(45, Paint.Brick), GateAt(57, 0x4f94d8), GateAt(86.5f, Paint.Brass),
        new("square", -80, Square, (V(-7, 6.2f, -6.4f), 6), (V(7, 6.2f, -6.4f), 6)),
    ];

    /// <summary>
    /// Holds both recipes of each set in this table and the three loose models. The list is built
    /// anew on each read, and the clan hall's recipes are listed apart in ClanHallRecipes.
    /// </summary>
    public static IEnumerable<Recipe> Recipes => [.. sets.SelectMany(set => new[] { Solid(set), Lamps(set) }), Plot, Parcels, Bell];

    public static void Build(SceneObject parent, Season season, Material lamps, Action<SceneObject, Vector3, float> shine) =>
        Build(sets, parent, season, lamps, shine);

    /// <summary>
    /// The parameter hides the field of the same name, so this works on whichever table the caller
    /// passes.
    /// </summary>
    private static void Build(Set[] sets, SceneObject parent, Season season, Material lamps, Action<SceneObject, Vector3, float> shine)
    {
        foreach (var set in sets)
        {
            var o = new SceneObject(set.Name, parent) { LocalPosition = new(set.X, 0, 0) };
            o.Add(new MeshRenderer { Mesh = MeshCache.Get(Solid(set)) });
            // Comes before the lamp child is added, so at this point the object holds only its
            // solid mesh.
            if (set.CatchesSnow) season.Dress(o);
            // Many sets have nothing that glows. Their lamp mesh has no points, the pattern does
            // not match, and no child object is made for them.
            if (MeshCache.Get(Lamps(set)) is { Points.Length: > 0 } glass) new SceneObject("lamps", o).Add(new MeshRenderer { Mesh = glass, Material = lamps });
            foreach (var (place, size) in set.Lights) shine(o, place, size);
        }
    }

    /// <summary>
    /// The name is made from x, so two gates at one place would share a name and recipes, even if
    /// their pennants differ. The light at (0, 5.7, 0.4) belongs to the lantern that Gate hangs at
    /// 5.6 and the same depth.
    /// </summary>
    private static Set GateAt(float x, int pennant) =>
        new($"gate{x}", x, (s, lamps) => Gate(s, lamps, pennant), (V(0, 5.7f, 0.4f), 4)) { CatchesSnow = true };

    private static Recipe Solid(Set set) => new("town-decor-" + set.Name, () => set.Make().Solid.Make());
    /// <summary>
    /// MayBeEmpty is set because a model may leave its lamp sculpture untouched, as HearthRoom and
    /// Workshops do. The solid recipe has no such mark, so each set is expected to add something
    /// solid.
    /// </summary>
    private static Recipe Lamps(Set set) => new($"town-decor-{set.Name}-lamps", () => set.Make().Lamps.Make()) { MayBeEmpty = true };

    private static void HearthRoom(Sculpture s, Sculpture lamps)
    {
        s.Rug(0, 0.6f, 5.2f, 0xb8404a, Paint.Apricot, Paint.Brick, Paint.Brass, Paint.Brick);
        s.Rug(9.5f, 1, 3.2f, 0x3f5fb0, Paint.Parchment, 0x6a8ae0);
        s.Cushion(-4.4f, 0, -6.2f, Seafoam, 1.2f, -70, 20);
        s.Cushion(-5.3f, 0, -5.2f, Paint.Gold, 1.1f, -75, -30);
        s.FlowerPot(-12.6f, 0, -9.8f, Paint.Blossom, 1.7f, 0x6a9ac0);
        s.FlowerPot(4.8f, 0, -10.6f, Paint.Gold, 1.3f);
        ToyBlocks(s, V(5, 0, -6));
        s.Bunting(V(-13.6f, 11.6f, -7), V(14, 11.6f, -7), Paint.Brick, Paint.Gold, Seafoam);
    }

    private static void Hall(Sculpture s, Sculpture lamps)
    {
        const int petrol = 0x2f7f88;
        s.Rug(0, 0.4f, 5.8f, petrol, Paint.Brass, Paint.Cream, 0x3f9aa0, Paint.Brass, petrol);
        Chandelier(s, lamps);
        Drum(s, V(0.4f, 0, -10.2f), 1.05f, DrumRed);
        Drum(s, V(-0.7f, 0, -8.6f), 0.7f, Paint.Blue);
        s.FlowerPot(-8.2f, 0, -4.2f, Paint.Cream, 1.2f);
        s.FlowerPot(8.4f, 0, -4.2f, 0xff9a7a, 1.2f);
        s.Bunting(V(-8.8f, 11.8f, -8), V(9, 11.8f, -8), Paint.Gold, Paint.Cream, Paint.Brick);
    }

    /// <summary>A cart wheel full of candles.</summary>
    private static void Chandelier(Sculpture s, Sculpture lamps)
    {
        // The wheel hangs at a fixed spot, 10.2 high and z -4.5, so a set that uses it needs the
        // light (0, 10.6, -4.5) in its table entry.
        var rim = Forms.Tube(2, 2, 0.2f, 0.2f, 20).Move(0, 10.2f, -4.5f);
        var chain = Pole(0.05f, 5, 1, 5).Move(0, 10.3f, -4.5f);
        s.Add(rim, Paint.DarkWood);
        s.Add(chain, Paint.Iron);
        for (int i = 0; i < 8; i++)
        {
            float x = MathF.Cos(i * 0.785f), z = MathF.Sin(i * 0.785f);
            var candle = Pole(0.14f, 0.42f, 1, 7).Move(x * 1.9f, 10.4f, -4.5f + z * 1.9f);
            var flame = CandleFlame().Move(x * 1.9f, 10.84f, -4.5f + z * 1.9f);
            s.Add(candle, Paint.Cream);
            lamps.Add(flame, Paint.Lamplight);
            // A spoke runs through the centre to the candle opposite, so four beams serve all
            // eight; going on to i = 7 would lay each one twice.
            if (i < 4)
            {
                var spoke = Beam(V(x * 1.9f, 10.3f, -4.5f + z * 1.9f), V(-x * 1.9f, 10.3f, -4.5f - z * 1.9f), 0.12f, 0.12f);
                s.Add(spoke, Paint.Wood);
            }
        }
    }

    /// <summary>
    /// Profile points are radius and height: the flame starts at its base, swells to 0.12 and
    /// closes to a tip at 0.4. It stands at the origin, and callers move it to the top of their
    /// candle.
    /// </summary>
    private static Solid CandleFlame() => Forms.Lathe([new(0.03f, 0), new(0.12f, 0.14f), new(0, 0.4f)], 6);

    private static void Workshops(Sculpture s, Sculpture lamps)
    {
        s.Rug(5.5f, 0.4f, 3.6f, 0x5a4a8a, 0xe0c8f4, 0x7a6ab0);
        s.Crate(-14, 0, -5.4f, 1.3f, 18);
        s.Crate(-14, 1.3f, -5.4f, 0.9f, -10);
        s.Barrel(-14.1f, 0, -3.9f, 0.7f);
        s.Sack(14.5f, 0, -5.2f, 1.1f);
        s.Sack(14.4f, 0, -4, 0.9f, 0xc4d8a4, 0x4f7fc0);

        var toolChest = Box(2.2f, 0.9f, 1.5f).Move(0.6f, 0, -10.8f);
        s.Add(toolChest, Paint.Wood);
        for (int i = 0; i < 5; i++)
        {
            // The tools start at 0.5, below the chest's top at 0.9, so they seem to stand in it.
            // Their feet are 0.4 apart and their tips 0.46, which makes them fan out.
            var tool = Beam(V(-0.2f + i * 0.4f, 0.5f, -10.8f), V(-0.3f + i * 0.46f, 2, -11), 0.1f, 0.08f);
            s.Add(tool, i % 2 == 0 ? Paint.Wood : Paint.Steel);
        }
        s.Bunting(V(-14, 11.6f, -7), V(14.5f, 11.6f, -7), 0x8a6fc0, Paint.Cream, 0x4f9fae);
    }

    /// <summary>An ivy post behind the path, whose arm holds a lantern and a pennant for the country beyond.</summary>
    private static void Gate(Sculpture s, Sculpture lamps, int pennant)
    {
        // The post stands behind the path at z -3.3 and the lantern hangs over it at 0.4. The arm,
        // 4.6 long about z -1.5, reaches from -3.8 to 0.8 and so spans both.
        const float z = -3.3f, lanternZ = 0.4f;
        var footing = Box(0.8f, 0.9f, 0.8f).Move(0, 0, z);
        var post = Box(0.46f, 7, 0.46f, 0.9f).Move(0, 0.6f, z);
        var cap = Cone(0.55f, 0.7f, 4).Turn(default, 0, 45, 0).Move(0, 7.6f, z);
        s.Add(footing, Paint.Stone);
        s.Add(post, Paint.Wood);
        s.Add(cap, pennant);
        // Each clump turns 1.9 radians further round the post and climbs 0.6, so the ivy winds up
        // from 1 to 5.8 without an obvious repeat.
        for (int i = 0; i < 9; i++)
        {
            var leaves = Shapes.Ball(V(MathF.Sin(i * 1.9f) * 0.36f, 1 + i * 0.6f, z + MathF.Cos(i * 1.9f) * 0.36f), 0.36f);
            s.Add(leaves, i % 3 == 0 ? Ivy : Paint.Leaf, cell: 0.3f, tolerance: 0.05f);
        }
        for (int i = 0; i < 6; i++)
        {
            // Serves both as the blossom's offset from the post and as the direction it faces. The
            // 0.2 tilts it slightly upward and is left out of the position.
            var way = V(MathF.Sin(i * 2.7f), 0.2f, MathF.Cos(i * 2.7f));
            var blossom = Forms.Dome(0.16f, 0.13f, 6).Stand(V(way.X * 0.6f, 1.3f + i * 0.85f, z + way.Z * 0.6f), way);
            s.Add(blossom, i % 2 == 0 ? Paint.Blossom : Paint.Ivory);
        }

        var arm = Box(0.3f, 0.3f, 4.6f).Move(0, 6.7f, -1.5f);
        var knob = Shapes.Ball(V(0, 6.85f, 0.9f), 0.24f);
        // Hangs in the plane of the arm, with u along it and v downward. The width is 1.6 at the
        // top and shrinks with v squared to a quarter, 0.4, at the bottom.
        var flag = Forms.Sheet(1, 4, 0.06f, (u, v) => V(0, 6.7f - v * 1.5f, -1.5f + (u - 0.5f) * 1.6f * (1 - v * v * 0.75f)));
        s.Add(arm, Paint.Wood);
        s.Add(knob, Paint.Gold);
        s.Add(flag, pennant);

        var hook = Box(0.1f, 0.5f, 0.1f).Move(0, 6.2f, lanternZ);
        s.Add(hook, Paint.Iron);
        s.Lantern(0, 5.6f, lanternZ, 0.8f);
        lamps.LanternGlass(0, 5.6f, lanternZ, 0.8f);
    }

    /// <summary>Where the team lines up: the skin of a drum as wide as a village square.</summary>
    private static void Square(Sculpture s, Sculpture lamps)
    {
        // The two arrays run in step, from the outermost ring inwards, and need equal lengths.
        // Each ring rises 0.008 above the one before, from 0.015 to 0.055, so the smaller one
        // covers its middle and leaves a coloured band; sizes therefore have to shrink. The depth
        // of 0.62 flattens the circles.
        int[] rings = [0x9a5a3f, DrumRed, Paint.Gold, Paint.Cream, 0xf4ddb4, Paint.Cream];
        float[] sizes = [9.4f, 9, 8.2f, 7.9f, 3.1f, 2.8f];
        for (int i = 0; i < rings.Length; i++)
        {
            var ring = Forms.Lathe([new(sizes[i], 0), new(sizes[i] - 0.02f, 0.015f + i * 0.008f)], 40, depth: 0.62f).Move(0, 0, -1);
            s.Add(ring, rings[i]);
        }
        Gatehouse(s, lamps);
        Dummy(s, V(-10.4f, 0, -4.8f));
        SwordRack(s);
    }

    private static void Gatehouse(Sculpture s, Sculpture lamps)
    {
        foreach (int side in BothSides)
        {
            float x = side * 4.6f;
            var tower = Box(2.2f, 7.8f, 2.2f, 0.9f).Move(x, 0, -10.4f);
            // Colours by height: multiplying by 1.1 and cutting to a whole number gives courses
            // about 0.91 high. At 0.5 the result is 0, Stone; at 1 it is 1, Steel.
            var courses = new Dye(p => Dye.ToVector((int)(p.Y * 1.1f) % 2 == 0 ? Paint.Stone : Paint.Steel));
            var cornice = Box(2.7f, 0.5f, 2.7f).Move(x, 7.6f, -10.4f);
            var roof = Cone(2.05f, 2.6f, 4).Turn(default, 0, 45, 0).Move(x, 8.1f, -10.4f);
            var knob = Shapes.Ball(V(x, 10.75f, -10.4f), 0.24f);
            s.Add(tower, courses);
            s.Add(cornice, Paint.Stone);
            s.Add(roof, Paint.Brick);
            s.Add(knob, Paint.Gold);

            // The middle drops 4.2 and the edges 3.6, which makes a point. The sine ripples the
            // cloth by 0.05 about z -9.1, before the tower's front at -9.3; the star at -8.95
            // clears the highest ripple.
            Vector3 BannerAt(float u, float v) =>
                V(x + (u - 0.5f) * 1.5f, 6.6f - v * 3.6f - (1 - MathF.Abs(u - 0.5f) * 2) * v * 0.6f, -9.1f + 0.05f * MathF.Sin(u * 9));
            var banner = Forms.Sheet(4, 6, 0.08f, BannerAt);
            var emblem = FlatStar(5, 0.5f, 0.24f, 0.05f).Move(x, 5, -8.95f);
            s.Add(banner, side > 0 ? Paint.Blue : Paint.Red);
            s.Add(emblem, Paint.Gold);

            var lampPost = Pole(0.16f, 6.4f, 1, 8).Move(side * 7, 0, -6.4f);
            s.Add(lampPost, Paint.DarkWood);
            // The glass repeats the lantern's numbers in the lamp sculpture, and the square's two
            // lights in the table repeat them again, so the three have to change together.
            s.Lantern(side * 7, 6.2f, -6.4f, 1.2f);
            lamps.LanternGlass(side * 7, 6.2f, -6.4f, 1.2f);
            Drum(s, V(side * 8.2f, 0, 1.4f), 1, side > 0 ? DrumRed : Paint.Blue);
        }

        // Half its width, 3.7, is more than the 3.5 at which the towers' inner walls stand at
        // their feet, so the ends disappear into the towers.
        var bridge = Box(7.4f, 1.1f, 1.6f).Move(0, 6.3f, -10.5f);
        var parapet = Box(8, 0.3f, 2).Move(0, 7.4f, -10.5f);
        s.Add(bridge, Paint.Wood);
        s.Add(parapet, Paint.DarkWood);
        for (int i = 0; i < 7; i++)
        {
            var merlon = Box(0.34f, 0.7f, 1.8f).Move(-3 + i, 7.6f, -10.5f);
            s.Add(merlon, Paint.Wood);
        }
    }

    private static void SwordRack(Sculpture s)
    {
        var rail = Box(3, 0.2f, 0.2f).Move(10.4f, 2.1f, -5);
        s.Add(rail, Paint.Wood);
        foreach (float x in (float[])[9.1f, 11.7f])
        {
            var post = Box(0.24f, 2.4f, 0.24f).Move(x, 0, -5);
            s.Add(post, Paint.DarkWood);
        }
        for (int i = 0; i < 4; i++)
        {
            // The blades lean back from z -4.5 to -5.1. At the rail's height of 2.1 they are at
            // about -4.93, inside the rail's front at -4.9, so they rest on it.
            var blade = Beam(V(9.5f + i * 0.6f, 0.1f, -4.5f), V(9.5f + i * 0.6f, 2.9f, -5.1f), 0.12f, 0.06f);
            var guard = Box(0.46f, 0.1f, 0.12f).Move(9.5f + i * 0.6f, 0.75f, -4.6f);
            s.Add(blade, i % 2 == 0 ? Paint.Steel : Paint.Wood);
            s.Add(guard, Paint.Gold);
        }
    }

    /// <summary>
    /// Used for both the home's door and the clan hall's, so a change here shows at both.
    /// </summary>
    private static void Doorstep(Sculpture s, Sculpture lamps)
    {
        var step = Box(2, 0.08f, 6).Move(0.6f, 0, 0);
        s.Add(step, Paint.Stone);
        s.FlowerPot(0.7f, 0, -6.2f, Paint.Blossom, 0.9f);
        s.FlowerPot(0.5f, 0, -4.4f, Paint.Gold, 1.3f);
        // The outer wall has a foot of field stones and ivy.
        for (int i = 0; i < 9; i++)
        {
            var fieldStone = Boulder(V(-0.7f, 0.4f, -11.6f + i * 1.1f), V(0.6f, 0.62f, 0.66f), i, 4);
            s.Add(fieldStone, Tone(Paint.Stone, i % 2 * -0.1f), cell: 0.34f, tolerance: 0.06f);
        }
        for (int i = 0; i < 16; i++)
        {
            // Height follows i % 6 and depth i % 5; as 6 and 5 share no factor, no two of the 16
            // clumps get the same pair. For i = 7 the height is 1.4 + 1.1 + 0.7 = 3.2 and z is -11
            // + 2.2 = -8.8.
            var ivy = Shapes.Ball(V(-1, 1.4f + i % 6 * 1.1f + i * 0.1f, -11 + i % 5 * 1.1f), V(0.3f, 0.7f, 0.8f));
            s.Add(ivy, i % 2 == 0 ? Paint.Leaf : Ivy, cell: 0.4f, tolerance: 0.06f);
        }

        var bracket = Box(1.6f, 0.14f, 0.14f).Move(-0.3f, 8.9f, -3.4f);
        var sign = Box(0.12f, 1.5f, 1.8f).Move(0.3f, 7.3f, -3.4f);
        s.Add(bracket, Paint.Iron);
        s.Add(sign, Paint.Wood);
        // With a radius of 0.45 the little drum is much thicker than the board's 0.12, so it
        // stands out on both faces of the sign.
        Drum(s, V(0.34f, 7.7f, -3.4f), 0.45f, DrumRed);
    }

    private static void Drum(Sculpture s, Vector3 at, float size, int colour)
    {
        // The point is the middle of the drum's base, and each of the shell's measures grows with
        // size: 1.4 × size high and widest halfway up.
        var shell = Forms.Lathe([new(size * 0.92f, 0), new(size, size * 0.7f), new(size * 0.92f, size * 1.4f)], 16).Move(at);
        s.Add(shell, colour);
        foreach (float y in (float[])[0, 1.24f])
        {
            var hoop = Forms.Tube(size, size, size * 0.2f, size * 0.12f, 16).Move(at.X, at.Y + y * size, at.Z);
            s.Add(hoop, Paint.Gold);
        }

        var skin = Pole(size * 0.86f, 0.05f, 1, 16).Move(at.X, at.Y + size * 1.38f, at.Z);
        s.Add(skin, Paint.Cream);
        for (int i = 0; i < 10; i++)
        {
            // Feet are 36 degrees apart, and each cord leans 18 degrees, forward for even i and
            // back for odd. Cords 0 and 1 thus both end at 18 degrees, so neighbours meet in pairs
            // at the top hoop. The 1.02 in OnShell keeps the straight cords just outside the
            // bulging shell.
            float a = i * 0.628f, b = a + 0.314f * (i % 2 == 0 ? 1 : -1);
            Vector3 OnShell(float turn, float high) => at + V(MathF.Cos(turn) * size * 1.02f, size * high, MathF.Sin(turn) * size * 1.02f);
            var cord = Beam(OnShell(a, 0.2f), OnShell(b, 1.24f), size * 0.06f, size * 0.06f);
            s.Add(cord, Paint.Cream);
        }
    }

    private static void Dummy(Sculpture s, Vector3 at)
    {
        const int sacking = 0xe0c088;
        var pole = Pole(0.14f, 3, 1, 7).Move(at);
        var arms = Box(2.2f, 0.18f, 0.18f).Move(at.X, at.Y + 2.1f, at.Z);
        s.Add(pole, Paint.DarkWood);
        s.Add(arms, Paint.DarkWood);

        var body = Forms.Lathe([new(0.5f, 0.9f), new(0.66f, 1.6f), new(0.4f, 2.4f)], 10).Move(at);
        var head = Shapes.Ball(at + V(0, 2.95f, 0), 0.52f);
        s.Add(body, sacking);
        s.Add(head, sacking);

        // Both discs are tipped to face the front and start at the same depth; the bullseye is
        // 0.08 thick against 0.05, and so shows on top of the target.
        var target = Pole(0.34f, 0.05f, 1, 14).Turn(default, 90, 0, 0).Move(at.X, at.Y + 1.7f, at.Z + 0.62f);
        var bullseye = Pole(0.17f, 0.08f, 1, 12).Turn(default, 90, 0, 0).Move(at.X, at.Y + 1.7f, at.Z + 0.62f);
        s.Add(target, Paint.Red);
        s.Add(bullseye, Paint.Cream);

        // The outer ends are at 3 and the inner ends at 2.86, which gives the dummy a frown.
        var leftEye = Beam(at + V(-0.26f, 3, 0.48f), at + V(-0.08f, 2.86f, 0.5f), 0.06f, 0.04f);
        var rightEye = Beam(at + V(0.26f, 3, 0.48f), at + V(0.08f, 2.86f, 0.5f), 0.06f, 0.04f);
        s.Add(leftEye, Paint.Ink);
        s.Add(rightEye, Paint.Ink);
    }

    private static void ToyBlocks(Sculpture s, Vector3 at)
    {
        // The block's base is at 0 and it is 0.6 high, so the gold one, laid at 0.6, rests on the
        // two below it.
        var block = Shapes.Block(V(0, 0.3f, 0), V(0.3f, 0.3f, 0.3f), 0.06f).Cast(0.2f);
        void Lay(float x, float y, float z, float turn, int colour) => s.Add(block.Turn(default, 0, turn, 0).Move(at.X + x, at.Y + y, at.Z + z), colour);
        Lay(0, 0, 0, 10, Paint.Tomato);
        Lay(0.8f, 0, 0.3f, -16, Aqua);
        Lay(0.4f, 0.6f, 0.1f, 30, Paint.Gold);
        Lay(-0.8f, 0, 0.6f, 44, 0x6fd070);
    }

    /// <summary>A plot outdoors that waits for its building.</summary>
    public static Recipe Plot { get; } = new("town-plot", () =>
    {
        var s = new Sculpture { ShadeReach = 1 };
        var soil = Shapes.Block(V(0, 0, -1.2f), V(3.2f, 0.12f, 2), 0.1f).Cast(0.5f);
        s.Add(soil, 0xc99a6a);
        foreach (var (x, z) in ((float, float)[])[(-3, 0.6f), (3, 0.6f), (-3, -3), (3, -3)])
        {
            var stake = Box(0.2f, 1.1f, 0.2f).Move(x, 0, z);
            var stakeTop = Box(0.3f, 0.16f, 0.3f).Move(x, 1.1f, z);
            s.Add(stake, Paint.Wood);
            s.Add(stakeTop, Paint.Red);
        }
        // Cords run only along the front and back pairs of stakes; the short sides stay open.
        foreach (float z in (float[])[0.6f, -3])
        {
            var cord = Box(6, 0.05f, 0.05f).Move(0, 0.8f, z);
            s.Add(cord, Paint.Cream);
        }

        var signPost = Box(0.24f, 1.4f, 0.24f).Move(0, 0, -1.1f);
        var hammerHaft = Beam(V(-0.3f, 1.5f, -0.86f), V(0.25f, 2.1f, -0.86f), 0.12f, 0.06f);
        // The haft leans about 42 degrees from upright (0.55 across to 0.6 up), so turning the
        // head by -42 sets it square to the haft.
        var hammerHead = Box(0.5f, 0.26f, 0.1f).Turn(default, 0, 0, -42).Move(0.3f, 1.95f, -0.86f);
        s.Signboard(0, 1.2f, -1, 1.9f, 1.1f);
        s.Add(signPost, Paint.DarkWood);
        s.Add(hammerHaft, Paint.Cream);
        s.Add(hammerHead, Paint.Steel);
        s.Crate(-2, 0, -1.8f, 1, 20);
        s.Barrel(2, 0, -1.9f, 0.7f);
        return s.Make();
    });

    /// <summary>Furniture indoors that nobody has unpacked yet.</summary>
    public static Recipe Parcels { get; } = new("town-parcels", () =>
    {
        var s = new Sculpture { ShadeReach = 1 };
        s.Crate(-1.1f, 0, -0.5f, 1.8f, 6, 0xd99a5c);
        s.Crate(0.9f, 0, -0.3f, 1.4f, -14, 0xc98850);
        // Stands at 1.8, which is the height of the first crate.
        s.Crate(-1, 1.8f, -0.5f, 1.15f, -20, 0xe0a868);
        s.Sack(2.1f, 0, 0.1f, 1.1f);

        // A carpet, rolled up and leant against the crates.
        var carpet = Pole(0.3f, 2.9f, 1, 10).Turn(default, -10, 0, 16).Move(1.2f, 1.35f, -0.5f);
        s.Add(carpet, 0x3f9c98);
        foreach (float up in (float[])[0.5f, 2.1f])
        {
            // Slides the strap along the upright carpet first, then applies the carpet's own turn
            // and move. In another order the straps would leave its axis. Their radius of 0.33
            // puts them just outside the roll's 0.3.
            var strap = Pole(0.33f, 0.16f, 1, 10).Move(0, up, 0).Turn(default, -10, 0, 16).Move(1.2f, 1.35f, -0.5f);
            s.Add(strap, Paint.Brass);
        }
        return s.Make();
    });

    public static Recipe Bell { get; } = new("town-bell", () =>
    {
        // The origin is the point the bell hangs from, and everything lies below it. The cord ends
        // at -0.5, just inside the bell's closed top at -0.46, and the clapper peeps out under the
        // mouth at -1.1.
        var s = new Sculpture { ShadeReach = 0.3f };
        var cord = Pole(0.04f, 0.5f, 1, 5).Move(0, -0.5f, 0);
        var bell = Forms.Lathe([new(0.42f, -1.1f), new(0.3f, -0.95f), new(0.24f, -0.62f), new(0, -0.46f)], 12);
        var clapper = Shapes.Ball(V(0, -1.12f, 0), 0.11f).Cast(0.08f);
        s.Add(cord, DrumRed);
        s.Add(bell, Paint.Gold);
        s.Add(clapper, Paint.Iron);
        return s.Make();
    });
}
