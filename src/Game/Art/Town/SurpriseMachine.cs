/*
 * Holds the recipes for the parts of a capsule machine and the clips that move its monkey. Each
 * recipe fills a Sculpture when its mesh is made, and Recipes lists them together. Booth, Drum,
 * Body and the bulbs share one set of coordinates, with the drum's skin at zero, while the other
 * parts are built around origins of their own and have to be placed. Moves addresses the monkey,
 * its head and its legs by path, so the scene objects must bear those names.
 */
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town;

/// <summary>The machine that is full of surprises: it chews, hiccups, and drops its capsules on a drum. A monkey hangs on its bell rope.</summary>
internal static class SurpriseMachine
{
    /// <summary>The drum's skin is level with the stage's zero.</summary>
    public const float DrumRadius = 3.7f;
    /// <summary>
    /// Half, CloverHalf and Cover all use this radius, so that any lower half fits the cover.
    /// </summary>
    public const float CapsuleRadius = 0.62f;
    /// <summary>
    /// Places in the coordinates of Body. RopeEnd also sets the bell and the tip of its arm there,
    /// so moving it moves them.
    /// </summary>
    public static readonly Vector3 Mouth = new(0, 2.55f, -2.1f), Globe = new(0, 6.5f, -4), RopeEnd = new(-4.3f, 9.6f, -1.6f);

    private const int Coat = Paint.Red, Trim = Paint.Gold, Fur = 0x9a5f3c, Skin = Paint.Sand, Candy = 0xff7f9a, Lagoon = 0x5ad0c8;
    /// <summary>
    /// Must stay even: with 17, bulbs 0 and 16 would be neighbours in the same half and light up
    /// together.
    /// </summary>
    private const int Bulbs = 18;

    /// <summary>
    /// BulbRing makes a new recipe at each reading, but under the same name for the same half.
    /// </summary>
    public static IEnumerable<Recipe> Recipes =>
        [Booth, Drum, Body, Heap, Glass, Lid, BulbRing(0), BulbRing(1), Monkey, MonkeyHead, Legs, Rope, Half, CloverHalf, Cover];

    /// <summary>A tent of stripes and stars.</summary>
    public static Recipe Booth { get; } = new("machine-booth", () =>
    {
        var s = new Sculpture { Shade = 0 };
        const float stripe = 3.4f, high = 42, low = -14;
        // 24 stripes of 3.4 reach from x = -40.8 to 40.8.
        for (int i = -12; i < 12; i++)
        {
            // The remainder of a negative odd number is -1, so the test is against 0, and the
            // stripes alternate across the middle too.
            int cloth = i % 2 == 0 ? 0x5a4798 : 0x7460ba, plank = i % 2 == 0 ? 0x8a4f86 : 0xa0629a;
            var canvas = Box(stripe, high, 0.3f).Move((i + 0.5f) * stripe, low, -10);
            // The boards' top lies at -3, where the drum's shell ends, so the drum stands on them.
            var floorboard = Box(stripe, 10, 40).Move((i + 0.5f) * stripe, -13, 8);
            s.Add(canvas, Upward(Tone(cloth, -0.3f), cloth, -4, 14));
            s.Add(floorboard, Dye.Fade(Tone(plank, -0.25f), plank, V(0, 0, -10), V(0, 0, 0)));
        }

        foreach (int side in BothSides)
            for (int fold = 0; fold < 7; fold++)
            {
                Vector2[] curtainProfile = [new(0.75f, low), new(0.62f, 4), new(0.8f, high + low)];
                // Folds stand 1.05 apart and are at least 1.24 thick, so they overlap without
                // gaps; odd ones sit half a unit further back. The profile holds the real heights,
                // hence no move in y.
                var curtain = Forms.Lathe(curtainProfile, 12).Move(side * (9.2f + fold * 1.05f), 0, -8.6f - fold % 2 * 0.5f);
                s.Add(curtain, Upward(Tone(Paint.Crimson, -0.2f), fold % 2 == 0 ? 0xd8404a : 0xc03348, -4, 12));
            }
        s.Bunting(V(-13, 15, -7.6f), V(0, 14.2f, -7.6f), Paint.Gold, Paint.Cream, Candy);
        s.Bunting(V(0, 14.2f, -7.6f), V(13, 15, -7.6f), Lagoon, Paint.Cream, Paint.Gold);

        // The fixed seed gives the same sky each time. Another draw from it inside the loop would
        // shift the stars that follow.
        var random = new Random(5);
        for (int i = 0; i < 34; i++)
        {
            // Two rows of 17, spread by whole-number division: i = 20 is column 3 of the upper
            // row, so x is about -20.5 and y between 12 and 20. The random part only loosens the
            // grid.
            float x = (i % 17 - 8) * 4.1f + random.Between(-1, 1), y = (i / 17 * 11) + random.Between(1, 9), size = random.Between(0.25f, 0.55f);
            // At z = -9.7 the stars lie just before the canvas, whose front is at -9.85.
            var star = FlatStar(5, size, size * 0.5f, 0.05f).Turn(default, 0, 0, random.Between(0, 60)).Move(x, y, -9.7f);
            s.Add(star, 0xffd97a);
        }
        return s.Make();
    });

    public static Recipe Drum { get; } = new("machine-drum", () =>
    {
        const float high = 3;
        var s = new Sculpture { ShadeReach = 0.8f };
        var shell = Forms.Lathe([new(DrumRadius - 0.2f, -high), new(DrumRadius, -high / 2), new(DrumRadius - 0.2f, -0.1f)], 36);
        // The skin rises by 0.015 towards its middle. Its points at 2.9 and 2.6 enclose the radius
        // 2.7 where the colour changes, which keeps that edge narrow.
        Vector2[] skinProfile = [new(DrumRadius - 0.22f, -0.12f), new(DrumRadius - 0.22f, 0), new(2.9f, 0.005f), new(2.6f, 0.01f), new(0, 0.015f)];
        var skin = Forms.Lathe(skinProfile, 36);
        var ringed = new Dye(p => Dye.ToVector(new Vector2(p.X, p.Z).Length() > 2.7f ? Paint.Sand : Paint.Ivory));
        s.Add(shell, Paint.Blue);
        s.Add(skin, ringed);
        foreach (float y in (float[])[-high - 0.06f, -0.36f])
        {
            var hoop = Forms.Tube(DrumRadius + 0.04f, DrumRadius + 0.04f, 0.42f, 0.24f, 36).Move(0, y, 0);
            s.Add(hoop, Trim);
        }
        for (int i = 0; i < 16; i++)
        {
            // Knots lie half a step between the upper points, which makes the cords zigzag. Each
            // cord up ends where the next cord down begins, and the last closes the circle.
            var knot = OnCircle(MathF.Tau * (i + 0.5f) / 16, DrumRadius, -high + 0.3f);
            var cordDown = Beam(OnCircle(MathF.Tau * i / 16, DrumRadius, -0.3f), knot, 0.12f, 0.12f);
            var cordUp = Beam(knot, OnCircle(MathF.Tau * (i + 1) / 16, DrumRadius, -0.3f), 0.12f, 0.12f);
            s.Add(cordDown, Paint.Cream);
            s.Add(cordUp, Paint.Cream);
        }
        return s.Make();
    });

    /// <summary>A belly with a face. Its mouth is the chute.</summary>
    public static Recipe Body { get; } = new("machine-body", () =>
    {
        var s = new Sculpture { ShadeReach = 0.9f, Cell = 0.14f, Tolerance = 0.02f };
        // The block's front is at z = -2.3. The ball cut from it is centred just before that and
        // hollows out the mouth.
        var belly = Shapes.Block(V(0, 0.6f, -4.2f), V(2.7f, 3.6f, 1.9f), 1.1f).Cut(Shapes.Ball(V(0, 2.1f, -2.2f), V(1.15f, 0.72f, 1)), 0.08f);
        s.Add(belly, Upward(Tone(Coat, -0.22f), Coat, -3, 3));

        // Slightly smaller than the hole and set behind the front, so it shows only as a dark
        // lining. The tongue reaches out to about z = -2.
        var throat = Shapes.Ball(V(0, 2.1f, -2.75f), V(1.1f, 0.68f, 0.4f));
        var tongue = Shapes.Ball(V(0, 1.62f, -2.5f), V(0.72f, 0.3f, 0.5f));
        s.Add(throat, 0x4a1f3a);
        s.Add(tongue, 0xff8a9a);
        foreach (int side in BothSides)
        {
            // Eyeball, pupil and glint each reach a little further forward than the one before, or
            // they would vanish inside it.
            var eyeball = Marble(0.56f).Stretch(1, 1.12f, 0.5f).Move(side * 1.12f, 3.35f, -2.34f);
            var pupil = Marble(0.34f).Stretch(0.85f, 1.1f, 0.4f).Move(side * 1.02f, 3.28f, -2.1f);
            // The 0.1 is not mirrored, so both eyes catch the light on the same side.
            var glint = Marble(0.11f).Move(side * 1.02f + 0.1f, 3.42f, -2.02f);
            var cheek = Marble(0.36f).Stretch(1, 0.64f, 0.3f).Move(side * 1.98f, 2.4f, -2.32f);
            // Both rings are turned the same way, so the 0.15, half of their length, is added with
            // the same sign on either side to centre them.
            var sideRing = Forms.Tube(0.5f, 0.5f, 0.3f, 0.16f, 14).Turn(default, 0, 0, 90).Move(side * 2.72f + 0.15f, 0.4f, -4.1f);
            s.Add(eyeball, Paint.Ivory);
            s.Add(pupil, Paint.Black);
            s.Add(glint, Paint.Blank);
            s.Add(cheek, 0xffa08a);
            s.Add(sideRing, Trim);
        }

        var collar = Shapes.Ring(V(0, 4.28f, -4), 2.35f, 0.34f);
        var neck = Pole(2.2f, 0.5f, 1, 26).Move(0, 3.95f, -4);
        s.Add(collar, Trim);
        s.Add(neck, Tone(Coat, -0.2f));

        // The bell of the rope, on its arm.
        var arm = Beam(V(-1.8f, 9, -4), V(RopeEnd.X - 0.2f, RopeEnd.Y + 0.5f, RopeEnd.Z), 0.3f, 0.3f);
        // The rim hangs 0.62 below RopeEnd and the crown 0.38 above it, so the rope's end is
        // inside the bell.
        var bell = Forms.Lathe([new(0.75f, 0), new(0.62f, 0.16f), new(0.42f, 0.75f), new(0.1f, 1)], 16).Move(RopeEnd.X, RopeEnd.Y - 0.62f, RopeEnd.Z);
        s.Add(arm, Trim);
        s.Add(bell, Paint.Yellow);
        return s.Make();
    });

    /// <summary>Rounder than clay of its size would be.</summary>
    private static Solid Marble(float size)
    {
        // Nine points from the lowest to the highest, turned about the upright axis; size is
        // therefore the radius, not the width.
        var halfCircle = Enumerable.Range(0, 9).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 8), -MathF.Cos(i * MathF.PI / 8)) * size);
        return Forms.Lathe([.. halfCircle], 16);
    }

    /// <summary>What lies in the globe, around its middle.</summary>
    public static Recipe Heap { get; } = new("machine-heap", () =>
    {
        int[] colours = [0x62c45e, Paint.Azure, 0xa263e4, 0xffad33, Candy, Lagoon];
        var s = new Sculpture { ShadeReach = 0.5f };
        var random = new Random(3);
        for (int i = 0; i < 30; i++)
        {
            // Two layers of 15. The root spreads capsules evenly over the disc, from 0.35 to 1.87
            // off the middle, and the last term lifts the outer ones along the curve of the globe:
            // the outermost, 0.52 in radius, reaches 2.74 from the middle, just inside the glass.
            float turn = i * Maths.GoldenAngle, far = 1.9f * MathF.Sqrt((i % 15 + 0.5f) / 15), y = -1.75f + i / 15 * 0.95f + far * far * 0.16f;
            var place = OnCircle(turn, far, y);
            // The upward part is at least 0.2, so the tilt can't be zero and the ivory half looks
            // upwards. The coloured half takes the opposite direction and completes the ball.
            var tilt = V(random.Between(-1, 1), random.Between(0.2f, 1), random.Between(-1, 1));
            var cover = Forms.Dome(0.52f, 0.5f, 12).Stand(place, tilt);
            var half = Forms.Dome(0.52f, 0.5f, 12).Stand(place, -tilt);
            s.Add(cover, Paint.Ivory);
            s.Add(half, colours[i % colours.Length]);
        }
        return s.Make();
    });

    public static Recipe Glass { get; } = new("machine-glass", () =>
    {
        var s = new Sculpture { Shade = 0 };
        var globe = Shapes.Ball(default, 2.75f).Cast(0.3f, 0.01f);
        s.Add(globe, Paint.Blank);
        return s.Make();
    });

    public static Recipe Lid { get; } = new("machine-lid", () =>
    {
        var s = new Sculpture { ShadeReach = 0.5f };
        // The lower edge lies 2.66 from the globe's middle, just inside the glass of 2.75, so no
        // gap shows between them.
        var lid = Forms.Lathe([new(1.7f, 2.05f), new(1.62f, 2.3f), new(0.9f, 2.9f), new(0.3f, 3.05f)], 24);
        var rim = Forms.Tube(1.72f, 1.72f, 0.3f, 0.16f, 24).Move(0, 2, 0);
        // Narrower at front and back than in the middle, which bevels the star's edges.
        var star = Forms.Loft(Forms.Star(5, 0.95f, 0.48f), (0.9f, 0.22f), (1, 0), (0.9f, -0.22f)).Move(0, 3.75f, 0);
        s.Add(lid, Coat);
        s.Add(rim, Trim);
        s.Add(star, Trim);
        return s.Make();
    });

    /// <summary>Every other bulb around the globe's collar: the two halves blink in turn.</summary>
    public static Recipe BulbRing(int half) => new($"machine-bulbs{half}", () =>
    {
        var s = new Sculpture { Shade = 0 };
        // Takes 0, 2, 4 and so on for half 0, and the odd ones for half 1; other values of half
        // are not meant.
        for (int i = half; i < Bulbs; i += 2)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Bulbs);
            // Height and middle are those of Body's collar, and 2.68 is about its outer edge, so
            // the bulbs sit on it.
            var bulb = Marble(0.2f).Move(sin * 2.68f, 4.28f, cos * 2.68f - 4);
            s.Add(bulb, Paint.Blank);
        }
        for (int i = half; i < 14; i += 2)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 14);
            // An oval about the middle of the mouth, some 0.27 wider than the hole all round.
            // Moving the mouth in Body means moving this too.
            var bulb = Marble(0.13f).Move(sin * 1.42f, 2.1f + cos * 0.98f, -2.22f);
            s.Add(bulb, Paint.Blank);
        }
        return s.Make();
    });

    /// <summary>Hangs by its hands from the origin.</summary>
    public static Recipe Monkey { get; } = new("machine-monkey", () =>
    {
        var s = new Sculpture { ShadeReach = 0.4f };
        var belly = Shapes.Ball(V(0, -2.5f, 0), V(0.62f, 0.78f, 0.5f));
        var chest = Shapes.Ball(V(0, -1.9f, 0), 0.42f);
        // Melted into one shape, so that no crease shows between belly and chest.
        var torso = Clay.Melt(0.15f, belly, chest);
        var tummy = Shapes.Ball(V(0, -2.5f, 0.22f), V(0.42f, 0.55f, 0.34f));
        s.Add(torso, Fur);
        s.Add(tummy, Skin);
        foreach (int side in BothSides)
        {
            var upperArm = Shapes.Limb(V(side * 0.42f, -2, 0), V(side * 0.72f, -1.1f, 0.1f), 0.17f, 0.15f);
            // The side's sign also shifts the height, so one hand grips 0.32 above the other. The
            // forearm starts at the point where the upper arm ends.
            var forearm = Shapes.Limb(V(side * 0.72f, -1.1f, 0.1f), V(side * 0.1f, -0.05f + side * 0.16f, 0.08f), 0.15f, 0.14f);
            var hand = Shapes.Ball(V(side * 0.08f, 0.05f + side * 0.16f, 0.1f), 0.22f);
            s.Add(upperArm, Fur);
            s.Add(forearm, Fur);
            s.Add(hand, Skin);
        }

        // Five points and five thicknesses, one for each; the tail thins from 0.13 to 0.06 as it
        // curls back on itself.
        Vector3[] tailPath = [V(0, -3, -0.35f), V(0.6f, -3.3f, -0.6f), V(1.15f, -2.8f, -0.5f), V(0.95f, -2.2f, -0.4f), V(0.7f, -2.45f, -0.4f)];
        var tail = Forms.Strand(tailPath, [0.13f, 0.13f, 0.12f, 0.11f, 0.06f], 0.9f, V(0.7f, -2.7f, -0.5f), steps: 8);
        s.Add(tail, Fur);
        return s.Make();
    });

    /// <summary>Its origin is the neck, about which it turns.</summary>
    public static Recipe MonkeyHead { get; } = new("machine-monkey-head", () =>
    {
        var s = new Sculpture { ShadeReach = 0.35f };
        var skull = Shapes.Ball(V(0, 0.55f, 0), V(0.82f, 0.74f, 0.68f));
        var leftPatch = Shapes.Ball(V(-0.25f, 0.62f, 0.42f), V(0.34f, 0.36f, 0.3f));
        var rightPatch = Shapes.Ball(V(0.25f, 0.62f, 0.42f), V(0.34f, 0.36f, 0.3f));
        var muzzle = Shapes.Ball(V(0, 0.28f, 0.5f), V(0.46f, 0.3f, 0.32f));
        var face = Clay.Melt(0.12f, leftPatch, rightPatch, muzzle);
        s.Add(skull, Fur);
        s.Add(face, Skin);
        foreach (int side in BothSides)
        {
            var ear = Shapes.Ball(V(side * 0.88f, 0.55f, 0), V(0.26f, 0.3f, 0.14f));
            var innerEar = Shapes.Ball(V(side * 0.9f, 0.55f, 0.1f), V(0.16f, 0.2f, 0.1f));
            var eye = Shapes.Ball(V(side * 0.25f, 0.66f, 0.7f), V(0.1f, 0.14f, 0.06f));
            var glint = Shapes.Ball(V(side * 0.25f + 0.03f, 0.72f, 0.76f), 0.035f);
            s.Add(ear, Fur);
            s.Add(innerEar, Skin);
            s.Add(eye, Paint.Black);
            s.Add(glint, Paint.Blank);
        }

        var mouth = Shapes.Ball(V(0, 0.2f, 0.78f), V(0.2f, 0.1f, 0.06f));
        // Cap and band share the same turn and move, and must be changed together.
        var cap = Forms.Lathe([new(0.46f, 0), new(0.5f, 0.42f), new(0.44f, 0.5f)], 16).Turn(default, -10, 0, -12).Move(0.12f, 1.12f, -0.05f);
        var capBand = Forms.Tube(0.49f, 0.5f, 0.14f, 0.06f, 16).Turn(default, -10, 0, -12).Move(0.12f, 1.12f, -0.05f);
        s.Add(mouth, 0x7a2f3a);
        s.Add(cap, Paint.Blue);
        s.Add(capBand, Trim);
        return s.Make();
    });

    public static Recipe Legs { get; } = new("machine-monkey-legs", () =>
    {
        var s = new Sculpture { ShadeReach = 0.3f };
        foreach (int side in BothSides)
        {
            // The origin is between the hips, so turning the object swings both legs. Thigh and
            // shin share the point of the knee.
            var thigh = Shapes.Limb(V(side * 0.3f, 0, 0), V(side * 0.42f, -0.7f, 0.3f), 0.2f, 0.16f);
            var shin = Shapes.Limb(V(side * 0.42f, -0.7f, 0.3f), V(side * 0.36f, -1.2f, 0), 0.15f, 0.14f);
            var foot = Shapes.Ball(V(side * 0.38f, -1.3f, 0.14f), V(0.18f, 0.14f, 0.3f));
            s.Add(thigh, Fur);
            s.Add(shin, Fur);
            s.Add(foot, Skin);
        }
        return s.Make();
    });

    /// <summary>One unit long, upward from the origin.</summary>
    public static Recipe Rope { get; } = new("machine-rope", () => new Sculpture { Shade = 0 }.Add(Pole(0.1f, 1, 1, 8), 0xf4dcae).Make());

    /// <summary>The lower half of a capsule is white: its material gives the colour.</summary>
    public static Recipe Half { get; } = new("machine-half", () => new Sculpture { Shade = 0 }.Add(LowerHalf(), Paint.Blank).Make());

    /// <summary>
    /// A dome grows upwards from its flat side, so standing it towards -y makes the half that fits
    /// under Cover.
    /// </summary>
    private static Solid LowerHalf() => Forms.Dome(CapsuleRadius, CapsuleRadius, 18).Stand(default, -Vector3.UnitY);

    public static Recipe CloverHalf { get; } = new("machine-half-clover", () =>
    {
        var s = new Sculpture { Shade = 0 }.Add(LowerHalf(), Paint.Blank);
        for (int leaf = 0; leaf < 4; leaf++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI / 4 + leaf * MathF.PI / 2);
            // The leaves sit at 45, 135, 225 and 315 degrees, their middles near the shell's
            // surface, so that their fronts stand out of it.
            var blade = Shapes.Ball(V(sin * 0.15f, -0.28f + cos * 0.15f, CapsuleRadius * 0.86f), V(0.13f, 0.13f, 0.1f)).Cast(0.08f);
            s.Add(blade, 0xd8ffc0);
        }
        return s.Make();
    });

    public static Recipe Cover { get; } = new("machine-cover", () =>
    {
        var s = new Sculpture { ShadeReach = 0.1f };
        var cover = Forms.Dome(CapsuleRadius, CapsuleRadius, 18);
        // Wider than the shell by 0.03 and begun just below zero, so it hides the line where the
        // two halves meet.
        var seam = Forms.Tube(CapsuleRadius + 0.03f, CapsuleRadius + 0.03f, 0.13f, 0.08f, 18).Move(0, -0.05f, 0);
        s.Add(cover, Paint.Ivory);
        s.Add(seam, Paint.Parchment);
        return s.Make();
    });

    /// <summary>Hangs about, kicks while it is pulled, and twirls when the machine has paid.</summary>
    public static ClipPlayer Moves()
    {
        const string body = "monkey", head = "monkey/head", legs = "monkey/legs";
        // One full swing in the given seconds. In a looping clip the clip's length must be a whole
        // number of swings, or it jumps at the seam: 3.2 holds two of 1.6.
        static float Wave(float t, float seconds, float phase = 0) => MathF.Sin(t * MathF.Tau / seconds + phase);
        // Rises from 0 to 1 at 0.7 seconds and is back at 0 at 1.4, the length of the twirl.
        static float Arc(float t) => MathF.Sin(t / 1.4f * MathF.PI);

        var hanging = new ClipDraft("idle_npc", 3.2f, loops: true)
            .Turn(body, t => new(0, Wave(t, 3.2f) * 14, Wave(t, 1.6f) * 4))
            .Turn(head, t => new(Wave(t, 1.6f) * 5, 10, Wave(t, 3.2f) * 8))
            .Turn(legs, t => new(Wave(t, 1.6f, 1) * 12, 0, 0));
        var eager = new ClipDraft("get_start_loop", 0.9f, loops: true)
            .Turn(body, t => new(0, 10, Wave(t, 0.9f) * 9))
            .Turn(head, t => new(-8, 14, Wave(t, 0.9f) * -10))
            .Turn(legs, t => new(Wave(t, 0.45f) * 20, 0, 0));
        // The legs swing 42 degrees either way, more than three times a second, while the body
        // hardly moves.
        var kicking = new ClipDraft("get_ing", 0.3f, loops: true)
            .Turn(body, t => new(0, 10, Wave(t, 0.3f) * 3))
            .Turn(head, t => new(18, 10, Wave(t, 0.3f) * 6))
            .Turn(legs, t => new(Wave(t, 0.3f) * 42, 0, 0));
        // Doesn't loop. Two full turns bring the monkey back to where it faced at the start, and
        // Arc returns the lift and the nod to zero.
        var twirling = new ClipDraft("get_finish", 1.4f)
            .Turn(body, t => new(0, t / 1.4f * 720, 0))
            .Move(body, t => new(0, Arc(t) * 0.5f, 0))
            .Turn(head, t => new(-20 * Arc(t), 0, 0));
        return new(hanging.Make(), eager.Make(), kicking.Make(), twirling.Make());
    }
}
