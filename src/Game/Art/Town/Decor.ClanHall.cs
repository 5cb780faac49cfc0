/*
 * Furnishes the clan hall from one table of sets, each with a name, a place along the X axis, a
 * modelling method and its lights. ClanHallRecipes turns the table into mesh recipes;
 * BuildClanHall hands the same table to the shared Build, then adds fire and glints to two of the
 * objects that Build made. The modelling methods fill two sculptures, one for solid matter and one
 * for what glows, in coordinates measured from the set's own place. Light positions are typed into
 * the table apart from the models, so a lamp that moves has to be changed in both.
 */
using Drumroad.Game.Art.Town.Buildings;
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town;

/// <summary>The furniture of the clan hall, from the bar at its door to the hoard at its far end.</summary>
internal static partial class Decor
{
    private const int ClanBlue = 0x3f62c8, Crust = 0xe0a050;

    /// <summary>
    /// The carpet spans -41 to 41 on X, so the doorstep at 43.5, the gate at 48 and the yard at -48
    /// stand beyond its ends. A name becomes both the scene object's name and part of two recipe
    /// names, so it has to be unique; "clan-drum" and "clan-hoard" are also looked up again in
    /// BuildClanHall.
    /// </summary>
    private static readonly Set[] clanHall =
    [
        new("clan-doorstep", 43.5f, Doorstep) { CatchesSnow = true },
        GateAt(48, ClanBlue),
        new("clan-floor", 0, LongCarpet),
        new("clan-bar", 35.5f, Bar, (V(-2.4f, 2.6f, -7.4f), 4)),
        new("clan-feast", 16.5f, Feast, (V(0, 10.6f, -4.5f), 10), (V(0, 3, -8.4f), 5)),
        new("clan-post", 9, OwlPost),
        new("clan-drum", 0, GreatDrum, (V(-4.3f, 4.2f, -9.6f), 6), (V(4.3f, 4.2f, -9.6f), 6)),
        new("clan-map", -8.5f, WarTable),
        new("clan-lounge", -22, Lounge, (V(0, 10.6f, -4.5f), 10)),
        new("clan-armoury", -30, Armoury),
        new("clan-hoard", -37, Hoard, (V(0, 2.6f, -8), 6)),
        new("clan-yard", -48, Yard, (V(-3.6f, 5.2f, -6.4f), 6)),
    ];

    /// <summary>
    /// Gives two recipes for each set, so the 12 sets make 24, and builds them anew on each
    /// enumeration. Recipes does not include them, so whoever wants the meshes of both tables has
    /// to read both properties.
    /// </summary>
    public static IEnumerable<Recipe> ClanHallRecipes => clanHall.SelectMany(set => new[] { Solid(set), Lamps(set) });

    public static void BuildClanHall(SceneObject parent, Season season, Material lamps, Action<SceneObject, Vector3, float> shine)
    {
        // This has to come first, because it creates the "clan-drum" and "clan-hoard" objects that
        // the next two steps look up by name.
        Build(clanHall, parent, season, lamps, shine);
        // The fires burn at the brazier rims that GreatDrum sets at x ±4.3, height 3.5 and z -9.6.
        // The drum's two lights in the table hang 0.7 above them, so moving a brazier means
        // changing three places.
        foreach (int side in BothSides) Breath.Fire(parent.Part("clan-drum"), V(side * 4.3f, 3.5f, -9.6f), 1.2f);
        Breath.Glints(parent.Part("clan-hoard"), V(0, 2, -7.6f), 1.6f);
    }

    /// <summary>A runner from door to door, and the clan's colours under the roof.</summary>
    private static void LongCarpet(Sculpture s, Sculpture lamps)
    {
        // The three layers lie on the same floor and differ in height, 0.04, 0.06 and 0.08, while
        // each is narrower and shorter than the one below. The higher layer covers the middle of
        // the lower one and leaves a rim of its colour showing; with equal heights the surfaces
        // would coincide and flicker.
        var border = Box(82, 0.04f, 5.2f);
        var band = Box(81.4f, 0.06f, 4.6f);
        var runner = Box(80.6f, 0.08f, 3.6f);
        s.Add(border, Paint.Brass);
        s.Add(band, 0xa83644);
        s.Add(runner, DrumRed);
        // Runs from -37.5 to 37.5 in steps of 5, which makes 16 stars placed evenly about the
        // middle. Each is turned 90 degrees to lie flat, and sits at 0.09, just above the runner's
        // top at 0.08.
        for (float x = -37.5f; x < 40; x += 5)
        {
            var star = FlatStar(4, 1.1f, 0.5f, 0.02f).Turn(default, 90, 0, 0).Move(x, 0.09f, 0);
            s.Add(star, Paint.Brass);
        }
        // Each string is 17 long, so the four starts cover -41 to -7 and 7 to 41. The gap of 14 in
        // the middle leaves room for the banners that GreatDrum hangs there.
        foreach (float x in (float[])[-41, -24, 7, 24]) s.Bunting(V(x, 11.8f, -8), V(x + 17, 11.8f, -8), ClanBlue, Paint.Cream, Paint.Gold);
        foreach (float x in (float[])[38, 15.4f, -19, -28, -38.5f]) Banner(s, V(x, 7.4f, -11.2f), 1.3f, 3.2f, ClanBlue);
    }

    /// <summary>
    /// The counter is 1.6 high and its top 0.26 thick, so things placed on the bar start from 1.86.
    /// The lantern at the left end has its light in the set table at nearly the same spot.
    /// </summary>
    private static void Bar(Sculpture s, Sculpture lamps)
    {
        var counter = Box(7, 1.6f, 1.4f).Move(0, 0, -8);
        var counterTop = Box(7.6f, 0.26f, 1.9f).Move(0, 1.6f, -8);
        s.Add(counter, 0xa86a48);
        s.Add(counterTop, Paint.Tan);
        // Six panels at 1.16 apart run from -2.9 to 2.9, centred on the counter. Their middle at z
        // -7.28 lies just before the counter's front at -7.3, so they stand out a little instead
        // of sharing its surface.
        for (int i = 0; i < 6; i++)
        {
            var panel = Box(0.8f, 1.1f, 0.1f).Move(-2.9f + i * 1.16f, 0.25f, -7.28f);
            s.Add(panel, i % 2 == 0 ? ClanBlue : Paint.Cream);
        }
        // Two casks lie side by side with the third in the dip above them. Its centre is 1 across
        // and 1.7 up from each of the others, about 1.97 away, which is a little more than twice
        // the 0.95 given as their size.
        foreach (var (x, y) in ((float, float)[])[(2.6f, 1), (4.6f, 1), (3.6f, 2.7f)])
        {
            s.Log(V(x, y, -11.6f), V(x, y, -9.9f), 0.95f, Paint.Wood);

            var tap = Box(0.16f, 0.4f, 0.4f).Move(x, y - 0.6f, -9.75f);
            s.Add(tap, Paint.Gold);
        }

        var shelf = Box(5, 0.18f, 0.9f).Move(-1.8f, 3.3f, -11.2f);
        s.Add(shelf, Paint.DarkWood);

        int[] juices = [0xe87ab8, 0x6fd070, Paint.Gold, Aqua, 0xff8a5a];
        // The bottles stand at 3.48, which is the shelf's height of 3.3 plus its thickness of
        // 0.18.
        for (int i = 0; i < juices.Length; i++) s.Bottle(-3.7f + i * 0.9f, 3.48f, -11.1f, juices[i], 1.2f, i % 3);
        Mug(s, V(0.2f, 1.86f, -7.6f));
        Mug(s, V(1, 1.86f, -8));
        // Stacks three loaves by remainder and quotient: the first two lie side by side at 2.3 and
        // 3, and the third, with i / 2 = 1, goes 0.4 higher above the first.
        for (int i = 0; i < 3; i++) Loaf(s, V(2.3f + i % 2 * 0.7f, 2.05f + i / 2 * 0.4f, -7.8f));
        s.Lantern(-2.4f, 2.3f, -7.8f, 0.8f);
        lamps.LanternGlass(-2.4f, 2.3f, -7.8f, 0.8f);
        foreach (float x in (float[])[0.8f, 2.8f]) Stool(s, x, -6.2f);
        s.Barrel(5, 0, -5.4f, 0.9f);
        s.Sack(3.8f, 0, -4.6f);
    }

    private static void Feast(Sculpture s, Sculpture lamps)
    {
        Chandelier(s, lamps);
        Table(s, 8.6f, 2.6f);
        var runner = Box(8.7f, 0.05f, 1.5f).Move(0, 1.7f, -8.6f);
        var runnerEnd = Box(3, 0.8f, 0.05f).Move(0, 0.95f, -7.26f);
        s.Add(runner, Paint.Cream);
        s.Add(runnerEnd, ClanBlue);

        // A cake of three storeys, with a candle.
        int[] icing = [Paint.Cream, Paint.Pink, Paint.Cream];
        // Each storey is 0.42 high and 0.26 narrower in radius than the last, giving 1, 0.74 and
        // 0.48. They start at 1.75, 2.17 and 2.59, so the cake ends at 3.01 and the candle at 3 is
        // sunk into it by a hair.
        for (int i = 0; i < icing.Length; i++)
        {
            var storey = Pole(1 - i * 0.26f, 0.42f, 1, 16).Move(0, 1.75f + i * 0.42f, -8.6f);
            s.Add(storey, icing[i]);
        }
        // Eight cherries an eighth of a turn apart (0.785 is about π/4) sit on the lowest storey's
        // top at 2.17. Their ring of 0.86 lies on the ledge between the radii 0.74 and 1.
        for (int i = 0; i < 8; i++)
        {
            var cherry = Forms.Dome(0.13f, 0.16f, 6).Move(MathF.Cos(i * 0.785f) * 0.86f, 2.17f, -8.6f + MathF.Sin(i * 0.785f) * 0.86f);
            s.Add(cherry, Paint.Red);
        }

        var candle = Pole(0.07f, 0.4f, 1, 6).Move(0, 3, -8.6f);
        var flame = CandleFlame().Move(0, 3.4f, -8.6f);
        s.Add(candle, ClanBlue);
        // The flame goes into the lamp sculpture while its candle stays in the solid one, so that
        // Build can give the glow its own material.
        lamps.Add(flame, Paint.Lamplight);
        foreach (int side in BothSides)
        {
            var platter = Pole(0.6f, 0.08f, 1.1f, 14).Move(side * 2.2f, 1.75f, -8.2f);
            s.Add(platter, Paint.Steel);
            Loaf(s, V(side * 2.2f, 2, -8.2f));
            Mug(s, V(side * 3.5f, 1.75f, -8.3f));
        }
        foreach (float x in (float[])[-1.2f, 1.2f]) Stool(s, x, -6.6f);
        Drum(s, V(-4.5f, 0, -4.6f), 0.8f, ClanBlue);
    }

    /// <summary>The owl that carries the clan's letters, and waits for more.</summary>
    private static void OwlPost(Sculpture s, Sculpture lamps)
    {
        // The perch's top, from which the owl's parts are measured; moving it moves the owl but
        // not the pole and crossbar, which have their own numbers.
        var foot = V(0, 3.1f, -8);
        var footing = Pole(0.7f, 0.3f, 0.6f, 10).Move(0, 0, -8);
        var pole = Pole(0.13f, 3, 1, 7).Move(0, 0, -8);
        s.Add(footing, Paint.Stone);
        s.Add(pole, Paint.DarkWood);
        s.Log(V(-1, 3, -8), V(1, 3, -8), 0.14f);

        var body = Shapes.Ball(foot + V(0, 0.7f, 0), V(0.7f, 0.75f, 0.62f));
        var head = Shapes.Ball(foot + V(0, 1.55f, 0), V(0.74f, 0.6f, 0.6f));
        var belly = Shapes.Ball(foot + V(0, 0.62f, 0.26f), V(0.48f, 0.52f, 0.44f));
        // Body and head are melted into one shape so that the neck flows. The belly stays separate
        // because it has another colour; it reaches 0.26 + 0.44 = 0.7 forward against the body's
        // 0.62, and so shows as a patch.
        var plumage = Clay.Melt(0.3f, body, head);
        s.Add(plumage, Pine, cell: 0.1f);
        s.Add(belly, Paint.Cream, cell: 0.1f);
        foreach (int side in BothSides)
        {
            var eyePatch = Forms.Dome(0.32f, 0.12f, 12).Stand(foot + V(side * 0.3f, 1.55f, 0.48f), V(side * 0.3f, 0, 1));
            var earTuft = Cone(0.18f, 0.45f, 6).Stand(foot + V(side * 0.42f, 1.95f, 0), V(side * 0.5f, 1, 0));
            var wing = Shapes.Ball(foot + V(side * 0.66f, 0.7f, 0), V(0.18f, 0.56f, 0.42f));
            s.Add(eyePatch, Paint.Cream);
            s.Add(earTuft, Paint.DarkWood);
            s.Add(wing, Paint.DarkWood, cell: 0.1f);
        }
        Resident.Eyes(s, foot + V(0.31f, 1.55f, 0.58f), 0.17f);

        var beak = Cone(0.11f, 0.3f, 5).Stand(foot + V(0, 1.4f, 0.56f), V(0, -0.7f, 1));
        s.Add(beak, Paint.Orange);
        s.Sack(1.3f, 0, -8.6f, 1.3f, Paint.Cream, ClanBlue);

        for (int i = 0; i < 4; i++)
        {
            var letter = Box(0.7f, 0.1f, 0.46f).Turn(default, 0, i * 35, 0).Move(0.9f, i * 0.1f, -7.1f);
            s.Add(letter, i % 2 == 0 ? Paint.Cream : 0xffd8e0);
        }
    }

    /// <summary>The drum that calls the clan, on three steps between two fires.</summary>
    private static void GreatDrum(Sculpture s, Sculpture lamps)
    {
        // Each step is 1.2 shallower and set back by half of that, 0.6, so the three share a back
        // edge at z -11.9 while their fronts recede from -6.9 to -8.1 to -9.3. Changing one of the
        // two numbers alone breaks the flush back.
        for (int step = 0; step < 3; step++)
        {
            var stair = Box(10 - step * 1.6f, 0.36f, 5 - step * 1.2f).Move(0, step * 0.36f, -9.4f - step * 0.6f);
            s.Add(stair, Tone(Paint.Stone, step * 0.14f));
        }

        var carpet = Box(3, 0.06f, 4.6f).Move(0, 0.02f, -4.8f);
        s.Add(carpet, DrumRed);

        var hub = V(0, 4.5f, -10.9f);
        // Tips a part built upright along Y so that its axis points along Z, towards the front.
        // The z argument is then the distance from the drum's back: shell at 0, hoop at 1.6, skin
        // at 1.8, painted field at 1.84.
        Solid Lying(Solid part, float z) => part.Stand(hub + V(0, 0, z), Vector3.UnitZ);
        var shell = Lying(Forms.Lathe([new(2.5f, 0), new(2.75f, 0.9f), new(2.5f, 1.8f)], 28), 0);
        var hoop = Lying(Forms.Tube(2.62f, 2.62f, 0.34f, 0.3f, 28), 1.6f);
        var skin = Lying(Pole(2.36f, 0.06f, 1, 28), 1.8f);
        s.Add(shell, DrumRed);
        s.Add(hoop, Paint.Gold);
        s.Add(skin, Paint.Cream);

        var field = Lying(Pole(1.6f, 0.06f, 1, 24), 1.84f);
        var emblem = Star(1.3f).Move(0, hub.Y, hub.Z + 1.95f);
        s.Add(field, ClanBlue);
        s.Add(emblem, Paint.Gold);
        // Twelve studs 30 degrees apart (0.524 radians) at radius 2.05, between the blue field's
        // edge at 1.6 and the skin's at 2.36. Their base at 1.86 is the skin's front face.
        for (int i = 0; i < 12; i++)
        {
            var stud = Forms.Dome(0.13f, 0.12f, 6).Stand(hub + V(MathF.Cos(i * 0.524f) * 2.05f, MathF.Sin(i * 0.524f) * 2.05f, 1.86f), Vector3.UnitZ);
            s.Add(stud, Paint.Iron);
        }
        foreach (int side in BothSides)
        {
            var prop = Beam(V(side * 2.9f, 1, -9.4f), V(side * 1.7f, 2.9f, -9.6f), 0.45f, 0.45f);
            Vector2[] brazierProfile = [new(0.55f, 0), new(0.16f, 0.4f), new(0.14f, 2.5f), new(0.7f, 2.9f), new(0.85f, 3.3f)];
            var brazier = Forms.Lathe(brazierProfile, 10).Move(side * 4.3f, 0.3f, -9.6f);
            var brazierRim = Forms.Tube(0.88f, 0.9f, 0.16f, 0.12f, 10).Move(side * 4.3f, 3.5f, -9.6f);
            s.Add(prop, Paint.DarkWood);
            s.Add(brazier, Paint.Iron);
            s.Add(brazierRim, Paint.Gold);
            Banner(s, V(side * 4.1f, 11.6f, -11.4f), 2, 6, DrumRed);
            s.FlowerPot(side * 5.6f, 0, -4.4f, Paint.Cream, 1.1f, ClanBlue);
        }
        // Ends at 11.8 - 3.6 = 8.2 at its lowest, clear of the drum, whose widest part reaches 4.5
        // + 2.75 = 7.25.
        Banner(s, V(0, 11.8f, -11.4f), 4.4f, 3.6f, ClanBlue);
    }

    /// <summary>A map on which a wooden giant stands against three wooden knights.</summary>
    private static void WarTable(Sculpture s, Sculpture lamps)
    {
        Table(s, 4.4f, 2.6f);
        var map = Box(3.8f, 0.05f, 2).Move(0, 1.7f, -8.6f);
        // The land is 0.07 thick and the map 0.05, both from the table top at 1.7, so the land
        // shows through by 0.02.
        var land = Pole(0.85f, 0.07f, 1, 16).Move(0, 1.7f, -8.6f);
        s.Add(map, Paint.Parchment);
        s.Add(land, 0x8fd06a);

        var giant = V(0.9f, 1.75f, -8.8f);
        var body = Shapes.Ball(giant + V(0, 0.55f, 0), 0.62f);
        var head = Shapes.Ball(giant + V(0, 1.25f, 0.05f), 0.45f);
        var figure = Clay.Melt(0.2f, body, head);
        s.Add(figure, 0x8a6fc0, cell: 0.1f);
        foreach (int side in BothSides)
        {
            var horn = Cone(0.13f, 0.5f, 6).Stand(giant + V(side * 0.3f, 1.5f, 0), V(side * 0.6f, 1, 0));
            var eye = Forms.Dome(0.09f, 0.05f, 7).Stand(giant + V(side * 0.17f, 1.3f, 0.45f), Vector3.UnitZ);
            s.Add(horn, Paint.Cream);
            s.Add(eye, Paint.Lamplight);
        }

        Vector2[] pawn = [new(0.18f, 0), new(0.07f, 0.3f), new(0.15f, 0.42f), new(0, 0.56f)];
        // The knights advance leftwards in 0.45 steps, and i % 2 sets the middle one back by 0.5,
        // which staggers the line.
        for (int i = 0; i < 3; i++)
        {
            var knight = Forms.Lathe(pawn, 8).Move(-0.3f - i * 0.45f, 1.75f, -8 - i % 2 * 0.5f);
            s.Add(knight, ClanBlue);
        }
    }

    private static void Lounge(Sculpture s, Sculpture lamps)
    {
        Chandelier(s, lamps);
        s.Cushion(3, 0, -5.2f, ClanBlue, 1.2f, -70, 20);
        s.Cushion(4.4f, 0, -4.6f, Paint.Gold, 1.1f, -75, -30);
    }

    private static void Armoury(Sculpture s, Sculpture lamps)
    {
        foreach (float x in (float[])[-2.2f, 2.2f])
        {
            var post = Box(0.3f, 3.8f, 0.3f).Move(x, 0, -9.6f);
            s.Add(post, Paint.DarkWood);
        }
        foreach (float y in (float[])[1.2f, 3.3f])
        {
            var rail = Box(4.8f, 0.24f, 0.3f).Move(0, y, -9.6f);
            s.Add(rail, Paint.Wood);
        }
        for (int i = 0; i < 5; i++)
        {
            float x = -1.6f + i * 0.8f;
            var shaft = Pole(0.07f, 4.2f, 1, 6).Move(x, 0, -9.3f);
            var spearhead = Cone(0.2f, 0.8f, 4).Move(x, 4.2f, -9.3f);
            var guard = Box(0.4f, 0.12f, 0.16f).Move(x, 4.1f, -9.3f);
            s.Add(shaft, Paint.Wood);
            s.Add(spearhead, Paint.Steel);
            s.Add(guard, Paint.Gold);
        }
        foreach (var (x, colour) in ((float, int)[])[(-1.3f, DrumRed), (1.3f, ClanBlue)])
        {
            // The steel disc has radius 0.95 and the coloured dome over it 0.8, which leaves a
            // steel border of 0.15. The dome bulges to about z -8.8, so the star at -8.78 sits on
            // its crown.
            var rim = Pole(0.95f, 0.12f, 1, 16).Stand(V(x, 1.7f, -9.1f), Vector3.UnitZ);
            var shield = Forms.Dome(0.8f, 0.2f, 16).Stand(V(x, 1.7f, -9), Vector3.UnitZ);
            var emblem = Star(0.45f).Move(x, 1.7f, -8.78f);
            s.Add(rim, Paint.Steel);
            s.Add(shield, colour);
            s.Add(emblem, Paint.Gold);
        }
        s.Crate(-2.6f, 0, -5.4f, 1.2f, 14);
        s.Barrel(-1, 0, -5.6f, 0.8f);
    }

    /// <summary>An open chest on more gold than it holds.</summary>
    private static void Hoard(Sculpture s, Sculpture lamps)
    {
        var heap = Forms.Dome(3.6f, 1.3f, 20, 0.7f).Move(0, 0, -9.4f);
        s.Add(heap, Upward(0xe09a28, Paint.Yellow, 1.3f));
        for (int i = 0; i < 46; i++)
        {
            // Spreads coins by the golden angle, with distance growing as the square root of i so
            // that they lie evenly dense. The absolute value of the sine keeps them on the front
            // half, and 0.7 matches the flattening of the heap.
            float far = 0.62f * MathF.Sqrt(i), x = MathF.Cos(i * Maths.GoldenAngle) * far, z = MathF.Abs(MathF.Sin(i * Maths.GoldenAngle)) * far * 0.7f;
            // Puts the coin on the dome's surface: 13 is about 3.6 squared, the heap's radius. For
            // i = 9, far is 1.86 and the height 1.3 × √0.734 + 0.02, about 1.13. From i = 34 on
            // the coin is past the heap's edge; Max then yields 0 and it lies on the floor, where
            // a negative root would give NaN.
            s.Coin(x, 1.3f * MathF.Sqrt(MathF.Max(0, 1 - far * far / 13)) + 0.02f, -9.4f + z, 0.26f, i * 7 % 30);
        }

        var chest = Box(3, 1.5f, 1.8f).Move(0, 1, -9.6f);
        var lid = Box(3, 1.7f, 0.5f).Turn(default, -14, 0, 0).Move(0, 2.5f, -10.5f);
        var filling = Forms.Dome(1.3f, 0.5f, 12, 0.55f).Move(0, 2.5f, -9.6f);
        s.Add(chest, ClanBlue);
        s.Add(lid, Tone(ClanBlue, -0.25f));
        s.Add(filling, Paint.Gold);
        foreach (float x in (float[])[-1.3f, 1.3f])
        {
            var chestBand = Box(0.3f, 1.56f, 1.9f).Move(x, 1, -9.6f);
            // Takes the same turn and height as the lid so that the two stay aligned; both turn
            // about their own base before they move to the chest's back edge. The slightly larger
            // size makes the band stand out of the lid.
            var lidBand = Box(0.3f, 1.76f, 0.6f).Turn(default, -14, 0, 0).Move(x, 2.5f, -10.5f);
            s.Add(chestBand, Paint.Gold);
            s.Add(lidBand, Paint.Gold);
        }

        var lockPlate = Box(0.56f, 0.66f, 0.14f).Move(0, 1.75f, -8.68f);
        var keyhole = Box(0.12f, 0.3f, 0.1f).Move(0, 1.9f, -8.6f);
        s.Add(lockPlate, Paint.Gold);
        s.Add(keyhole, Paint.Ink);
        s.Crystal(V(-2.3f, 0.8f, -8.8f), V(-0.3f, 1, 0.2f), 1.5f, 0x8a6fe0);
        s.Crystal(V(2.3f, 0.8f, -8.9f), V(0.3f, 1, 0.2f), 1.3f, 0x4fd0c0);
        s.Crystal(V(0.5f, 2.8f, -9.5f), V(0.2f, 1, 0.1f), 0.8f, Aqua);
        s.Sack(-3.6f, 0, -7.6f, 1.2f);
    }

    private static void Yard(Sculpture s, Sculpture lamps)
    {
        Dummy(s, V(1.6f, 0, -6));
        var lampPost = Pole(0.16f, 5.4f, 1, 8).Move(-3.6f, 0, -6.4f);
        s.Add(lampPost, Paint.DarkWood);
        s.Lantern(-3.6f, 5.2f, -6.4f, 1.2f);
        lamps.LanternGlass(-3.6f, 5.2f, -6.4f, 1.2f);
        s.Crate(-5.6f, 0, -7.4f, 1.5f, 12);
        s.Barrel(-7.2f, 0, -6.8f, 0.9f);
        Drum(s, V(-2, 0, -9), 1.1f, ClanBlue);
    }

    /// <summary>Hangs from a rod at its top, and ends in a point.</summary>
    private static void Banner(Sculpture s, Vector3 top, float width, float length, int cloth)
    {
        // Top is the middle of the rod, and the cloth hangs down from it.
        var rod = Box(width + 0.5f, 0.16f, 0.16f).Move(top);
        s.Add(rod, Paint.Gold);
        foreach (var (hem, colour) in ((float, int)[])[(0, Paint.Brass), (0.14f, cloth)])
        {
            // At u = 0.5 the cloth is longest, and it shortens towards both sides, which makes the
            // point. A banner 2 wide and 6 long is 6 in the middle and 5.4 at its edges. Length
            // has to stay well above 0.3 × width, or the edges shrink to nothing. The hem makes
            // the coloured sheet smaller than the brass one and brings it forward, so brass shows
            // as a border.
            Vector3 SheetAt(float u, float v) => top + V((u - 0.5f) * (width - 2 * hem), -v * (length - hem - MathF.Abs(u - 0.5f) * width * 0.6f), hem * 0.5f);
            var sheet = Forms.Sheet(4, 4, 0.06f, SheetAt);
            s.Add(sheet, colour);
        }
        var emblem = Star(MathF.Min(width * 0.3f, 1)).Move(top.X, top.Y - length * 0.42f, top.Z + 0.16f);
        s.Add(emblem, Paint.Gold);
    }

    /// <summary>
    /// The table stands at x 0 and z -8.6 whatever its size, with its surface at 1.7; callers place
    /// their things by these numbers. Legs are set 0.7 in from each end, so a width of 4.4 puts
    /// them at ±1.5.
    /// </summary>
    private static void Table(Sculpture s, float width, float depth)
    {
        var top = Box(width, 0.3f, depth).Move(0, 1.4f, -8.6f);
        s.Add(top, Paint.Wood);
        foreach (int side in BothSides)
        {
            var leg = Box(0.5f, 1.4f, depth - 0.6f, 0.8f).Move(side * (width / 2 - 0.7f), 0, -8.6f);
            s.Add(leg, Paint.DarkWood);
        }
    }

    private static void Stool(Sculpture s, float x, float z)
    {
        var foot = Pole(0.42f, 0.7f, 0.7f, 8).Move(x, 0, z);
        var seat = Forms.Dome(0.55f, 0.26f, 12).Move(x, 0.7f, z);
        s.Add(foot, Paint.DarkWood);
        s.Add(seat, DrumRed);
    }

    private static void Mug(Sculpture s, Vector3 at)
    {
        var mug = Pole(0.24f, 0.55f, 1, 9).Move(at);
        // The foam starts at 0.52, just under the mug's rim at 0.55, so no gap shows between them.
        var foam = Forms.Dome(0.28f, 0.2f, 9).Move(at.X, at.Y + 0.52f, at.Z);
        var handle = Box(0.2f, 0.3f, 0.08f).Move(at.X - 0.3f, at.Y + 0.12f, at.Z);
        s.Add(mug, Paint.Wood);
        s.Add(foam, Paint.Ivory);
        s.Add(handle, Paint.DarkWood);
    }

    /// <summary>
    /// Here the point is the loaf's centre, unlike Mug, which takes its base; a loaf has to be
    /// placed about 0.26 above the surface it rests on.
    /// </summary>
    private static void Loaf(Sculpture s, Vector3 at) => s.Add(Shapes.Ball(at, V(0.46f, 0.26f, 0.3f)), Crust, cell: 0.12f);
    private static Solid Star(float radius) => FlatStar(5, radius, radius * 0.48f, 0.05f);
}
