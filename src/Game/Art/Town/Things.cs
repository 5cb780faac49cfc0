/*
 * Adds the town's small props, from crates and bottles to roofs and bunting, to a Sculpture that
 * the caller owns and finishes. Parts are typically shaped around the origin, turned there, then
 * moved into place and added with a flat colour or a Dye.Fade; turning after the move would swing
 * them away from their spot. Round props send a unit profile through Turned, which scales it by
 * size. FlatStar and Boulder add nothing and return their shape for the caller to place and
 * colour. The class holds no state, and its random props take a seed.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town;

/// <summary>What stands, hangs and lies about in every corner of the town.</summary>
internal static class Things
{
    public static void Crate(this Sculpture s, float x, float y, float z, float size = 1.3f, float turn = 0, int wood = Paint.Wood)
    {
        float rim = size * 0.14f;
        // Turns about the crate's own upright axis first and moves second, so x and z remain its
        // centre whatever the turn.
        Solid Placed(Solid part) => part.Turn(default, 0, turn, 0).Move(x, y, z);
        var core = Placed(Box(size * 0.92f, size * 0.92f, size * 0.92f).Move(0, size * 0.04f, 0));
        s.Add(core, Tone(wood, -0.18f));
        foreach (float side in (float[])[-1, 1])
            foreach (float up in (float[])[0, 1])
            {
                // With size 1.3 the rim is 0.182 and off is ±0.559, so a slat's outer face lies at
                // 0.65, flush with half the size.
                float off = side * (size - rim) / 2;
                var slatAcross = Placed(Box(size, rim, rim).Move(0, up * (size - rim), off));
                var slatAlong = Placed(Box(rim, rim, size).Move(off, up * (size - rim), 0));
                // Here up picks the end along z, 0 giving -1 and 1 giving +1, so the four passes
                // set one upright in each corner.
                var upright = Placed(Box(rim, size, rim).Move(off, 0, (up * 2 - 1) * (size - rim) / 2));
                s.Add(slatAcross, wood);
                s.Add(slatAlong, wood);
                s.Add(upright, wood);
            }
    }

    public static void Barrel(this Sculpture s, float x, float y, float z, float size = 1, int? inside = null)
    {
        Vector2[] profile = [new(0.5f, 0), new(0.62f, 0.4f), new(0.66f, 0.75f), new(0.62f, 1.1f), new(0.5f, 1.5f)];
        var staves = Turned(profile, size, 12).Move(x, y, z);
        var shading = Dye.Fade(Tone(Paint.Wood, -0.15f), Paint.Wood, V(x, y, z), V(x, y + size, z));
        s.Add(staves, shading);
        foreach (float up in (float[])[0.28f, 1.14f])
        {
            // The radius of 0.63 just clears the staves, which are about 0.58 wide at height 0.28
            // and 0.61 at 1.14. A change to the profile has to keep that margin or the hoops sink
            // into the wood.
            var hoop = Forms.Tube(0.63f * size, 0.635f * size, 0.14f * size, 0.1f, 12).Move(x, y + up * size, z);
            s.Add(hoop, Paint.Iron);
        }

        // At 0.44 the lid is narrower than the 0.5 mouth, which leaves a rim of staves showing. A
        // null inside gives a wooden lid; a colour, black included, is used as it is.
        var lid = Pole(0.44f * size, 0.05f * size, 1, 12).Move(x, y + 1.49f * size, z);
        s.Add(lid, inside ?? Tone(Paint.Wood, 0.12f));
    }

    public static void Sack(this Sculpture s, float x, float y, float z, float size = 1, int cloth = Paint.Tan, int tie = Paint.Copper)
    {
        Vector2[] profile = [new(0.34f, 0), new(0.56f, 0.25f), new(0.5f, 0.7f), new(0.18f, 0.98f), new(0.3f, 1.2f)];
        var bag = Turned(profile, size, 10).Move(x, y, z);
        var shading = Dye.Fade(Tone(cloth, -0.16f), cloth, V(x, y, z), V(x, y + size * 0.7f, z));
        // The cord starts at 0.93 and is 0.1 high, so it wraps the profile's narrowest point, 0.18
        // at height 0.98. Move both together.
        var cord = Forms.Tube(0.22f * size, 0.22f * size, 0.1f * size, 0.08f * size, 9).Move(x, y + 0.93f * size, z);
        s.Add(bag, shading);
        s.Add(cord, tie);
    }

    /// <summary>A log lying along a direction, its cut ends light.</summary>
    public static void Log(this Sculpture s, Vector3 from, Vector3 to, float radius, int bark = Paint.DarkWood)
    {
        // The two points must differ, since normalising a zero vector below gives NaN positions.
        var way = to - from;
        float length = way.Length();
        var trunk = Pole(radius, length, 1, 9).Stand(from, way);
        s.Add(trunk, bark);
        var end = Vector3.Normalize(way);
        // Nested cylinders make the cut ends: this one is longer than the trunk by 0.03 at each
        // end and the heartwood by 0.05, so each shows as a smaller disc in front of the last
        // without sharing a face.
        var cutEnds = Pole(radius * 0.84f, length + 0.06f, 1, 9).Stand(from - end * 0.03f, way);
        var heartwood = Pole(radius * 0.4f, length + 0.1f, 1, 7).Stand(from - end * 0.05f, way);
        s.Add(cutEnds, Paint.Sand);
        s.Add(heartwood, 0xd9a56e);
    }

    public static void Bottle(this Sculpture s, float x, float y, float z, int juice, float size = 1, int kind = 0)
    {
        // A kind other than 0 or 1 falls to the wide-footed last shape. Profiles run from the
        // bottom up, and the cork relies on the last point being the mouth.
        Vector2[] body = kind switch
        {
            0 => [new(0.1f, 0), new(0.3f, 0.1f), new(0.3f, 0.34f), new(0.1f, 0.56f), new(0.1f, 0.74f)],
            1 => [new(0.2f, 0), new(0.22f, 0.05f), new(0.22f, 0.6f), new(0.1f, 0.74f), new(0.1f, 0.9f)],
            _ => [new(0.32f, 0), new(0.36f, 0.06f), new(0.12f, 0.56f), new(0.1f, 0.72f)],
        };
        var glass = Turned(body, size, 8).Move(x, y, z);
        var shading = Dye.Fade(juice, Tone(juice, 0.35f), V(x, y, z), V(x, y + 0.7f * size, z));
        // Reads the mouth's height from the profile, 0.74, 0.9 or 0.72 before scaling, so a new
        // shape needs no cork height of its own.
        var cork = Pole(0.11f * size, 0.16f * size, 1, 6).Move(x, y + body[^1].Y * size, z);
        s.Add(glass, shading);
        s.Add(cork, 0xc08a5a);
    }

    /// <summary>Books in a row along x.</summary>
    public static void Books(this Sculpture s, float from, float to, float y, float z, int seed, float high = 0.9f)
    {
        int[] covers = [0xc8504a, 0x4f7fc0, 0x58a06a, 0xe0a83e, 0x8a5fb0, 0xf0e2c4, 0x3f9a9a, 0xd87a9a];
        // The same seed and measures give the same shelf. Width, height, lean and cover are drawn
        // in that order for each book, so an added or moved draw changes the books after it.
        var random = new Random(seed);
        for (float x = from; x < to - 0.12f;)
        {
            // The width is capped by the space left: with 0.15 to go, a draw of 0.25 becomes 0.15.
            // The loop ends once 0.12 or less remains, which avoids a sliver of a book.
            float wide = MathF.Min(random.Between(0.14f, 0.3f), to - x), tall = high * random.Between(0.68f, 1);
            bool leans = random.Next(7) == 0;
            var book = Box(wide * 0.94f, tall, high * 0.7f);
            s.Add((leans ? book.Turn(default, 0, 0, -9) : book).Move(x + wide / 2, y, z), covers[random.Next(covers.Length)]);
            // A leaning book needs more room beside it, or its tilted top would cut into its
            // neighbour.
            x += wide + (leans ? 0.12f : 0.005f);
        }
    }

    public static void Cushion(this Sculpture s, float x, float y, float z, int cloth, float size = 1, float lean = 0, float turn = 0)
    {
        var padding = Shapes.Block(default, V(0.55f, 0.5f, 0.2f) * size, 0.19f * size).Cast(0.16f * size, 0.02f);
        // Lean and turn act about the cushion's middle, which is only then raised by 0.45 of its
        // size.
        var cushion = padding.Turn(default, lean, turn, 0).Move(x, y + 0.45f * size, z);
        var shading = Dye.Fade(Tone(cloth, -0.12f), Tone(cloth, 0.1f), V(x, y, z), V(x, y + size, z));
        s.Add(cushion, shading);
    }

    public static void FlowerPot(this Sculpture s, float x, float y, float z, int flower, float size = 1, int pot = 0xd27a52)
    {
        Vector2[] profile = [new(0.28f, 0), new(0.42f, 0.5f), new(0.5f, 0.5f), new(0.5f, 0.66f), new(0.36f, 0.66f)];
        var vessel = Turned(profile, size, 10).Move(x, y, z);
        s.Add(vessel, pot);

        var crown = Shapes.Ball(V(x, y + 0.85f * size, z), 0.44f * size);
        var right = Shapes.Ball(V(x + 0.3f * size, y + 0.75f * size, z + 0.1f), 0.3f * size);
        var left = Shapes.Ball(V(x - 0.3f * size, y + 0.8f * size, z), 0.32f * size);
        // Melting joins the three overlapping balls into one bush with soft seams; the blend and
        // the mesh cell both scale with size, so small and large pots keep the same look.
        var bush = Clay.Melt(0.1f * size, crown, right, left);
        var greens = Dye.Fade(0x3f8f4e, 0x6fbf5a, V(x, y + 0.5f * size, z), V(x, y + 1.2f * size, z));
        s.Add(bush, greens, cell: 0.16f * size, tolerance: 0.03f);
        for (int i = 0; i < 6; i++)
        {
            // Steps of 1.05 radians are close to 60 degrees, so six blossoms go once round. Their
            // upward part alternates between 0.5 and 1.1, making a low and a high ring.
            float turn = i * 1.05f;
            var way = V(MathF.Cos(turn), 0.5f + i % 2 * 0.6f, MathF.Sin(turn));
            // The distance 0.43 is a hair inside the crown's radius of 0.44, so blossoms sit in
            // the leaves instead of floating. The direction has to be normalised for that to hold.
            var blossom = Forms.Dome(0.11f * size, 0.1f * size, 6).Stand(V(x, y + 0.85f * size, z) + Vector3.Normalize(way) * 0.43f * size, way);
            s.Add(blossom, flower);
        }
    }

    /// <summary>The iron of a lantern; its glass belongs to the lamps.</summary>
    public static void Lantern(this Sculpture s, float x, float y, float z, float size = 1)
    {
        // Heights count from the middle of the glass, not from the ground. LanternGlass spans -0.4
        // to 0.34 around the same origin, so both must be called with the same place and size to
        // fit.
        var cap = Cone(0.42f * size, 0.4f * size, 8).Move(x, y + 0.34f * size, z);
        var foot = Pole(0.26f * size, 0.14f * size, 1, 8).Move(x, y - 0.5f * size, z);
        var eyelet = Forms.Lathe([new(0.09f, 0), new(0.13f, 0.07f), new(0.09f, 0.14f)], 6, ring: true).Move(x, y + 0.72f * size, z);
        s.Add(cap, Paint.Iron);
        s.Add(foot, Paint.Iron);
        s.Add(eyelet, Paint.Iron);
    }

    public static void LanternGlass(this Sculpture s, float x, float y, float z, float size = 1)
    {
        var glass = Turned([new(0.2f, -0.4f), new(0.31f, -0.1f), new(0.24f, 0.34f)], size, 8).Move(x, y, z);
        s.Add(glass, Paint.Lamplight);
    }

    /// <summary>A pitched roof of rows of shingles, its ridge along x.</summary>
    public static void Roof(this Sculpture s, float x, float y, float z, float width, float depth, float high, int colour, int rows = 5)
    {
        foreach (int side in BothSides)
            for (int row = 0; row < rows; row++)
            {
                // Parts of the slope run from 0 at the ridge to 1 at the eaves. Each row reaches
                // 0.35 of a row under the next: with five rows, row 1 covers 0.2 to 0.47. The last
                // would end at 1.07 and is held to 1.06, a small overhang.
                float a = (float)row / rows, b = (row + 1.35f) / rows;
                Vector3 At(float part) => V(0, high * (1 - part), side * depth / 2 * part);
                Vector3 low = At(MathF.Min(b, 1.06f)), top = At(a);
                var plank = Box(width + (rows - row) * -0.02f, (top - low).Length(), 0.2f, 1).Stand(low, top - low);
                // Upper rows are lifted more, 0.12 for row 0 down to 0.024 for row 4 of five, so
                // overlapping shingles do not share a plane.
                s.Add(plank.Move(x, y + 0.12f * (1 - a), z + side * 0.05f), Tone(colour, row % 2 == 0 ? 0 : -0.1f));
            }
        var ridge = Box(width + 0.3f, 0.3f, 0.42f).Move(x, y + high + 0.02f, z);
        s.Add(ridge, Tone(colour, 0.16f));
    }

    public static void Coin(this Sculpture s, float x, float y, float z, float size = 0.22f, float turn = 0) =>
        s.Add(Pole(size, 0.07f, 1, 10).Turn(default, turn, turn * 2, 0).Move(x, y, z), Paint.Gold);

    /// <summary>A round rug with rings, flat on the floor.</summary>
    public static void Rug(this Sculpture s, float x, float z, float radius, params int[] rings)
    {
        for (int i = 0; i < rings.Length; i++)
        {
            // Colours go from the outside in. A radius of 3 with three rings gives discs of 3, 2
            // and 1; the cast keeps the division from rounding down to zero.
            float edge = radius * (1 - (float)i / rings.Length);
            // Each disc rises 0.012 above the one before, so the smaller one shows on top instead
            // of flickering in the same plane.
            var ring = Forms.Lathe([new(edge, 0), new(edge - 0.04f, 0.05f + i * 0.012f)], 28, depth: 0.62f).Move(x, 0, z);
            s.Add(ring, rings[i]);
        }
    }

    public static void Signboard(this Sculpture s, float x, float y, float z, float width, float high)
    {
        var board = Box(width, high, 0.18f).Move(x, y, z);
        var topRail = Box(width + 0.16f, 0.14f, 0.26f).Move(x, y + high, z);
        var bottomRail = Box(width + 0.16f, 0.14f, 0.26f).Move(x, y - 0.1f, z);
        s.Add(board, Paint.Wood);
        s.Add(topRail, Tone(Paint.Wood, -0.25f));
        s.Add(bottomRail, Tone(Paint.Wood, -0.25f));
    }

    public static void Crystal(this Sculpture s, Vector3 foot, Vector3 way, float high, int colour)
    {
        // The profile starts 0.15 behind the foot, which buries the base in whatever the crystal
        // grows from. That depth does not scale with high.
        var crystal = Forms.Lathe([new(high * 0.14f, -0.15f), new(high * 0.2f, high * 0.62f), new(0, high)], 6, crease: 0.95f).Stand(foot, way);
        var shading = Dye.Fade(Tone(colour, -0.25f), Tone(colour, 0.5f), foot, foot + Vector3.Normalize(way) * high);
        s.Add(crystal, shading);
    }

    /// <summary>Pennants on a string from rafter to rafter.</summary>
    public static void Bunting(this Sculpture s, Vector3 from, Vector3 to, params int[] colours)
    {
        // One pennant for each full 1.15 of distance: a span of 10 gives 8, and a span under 1.15
        // gives neither cord nor pennants. Otherwise at least one colour is needed, for the
        // remainder below.
        int count = (int)((to - from).Length() / 1.15f);
        // The sine is zero at both ends and halfway, so the string hangs in two swags, each 1.3
        // deep at a quarter and three quarters of the way.
        Vector3 At(float part) => Vector3.Lerp(from, to, part) - V(0, 1.3f * MathF.Abs(MathF.Sin(part * MathF.PI * 2)), 0);
        for (int i = 0; i < count; i++)
        {
            var (a, b) = (At((float)i / count), At((i + 1f) / count));
            var cord = Beam(a, b, 0.05f, 0.05f);
            s.Add(cord, Paint.Cream);
            var middle = (a + b) / 2;
            // Narrows from 0.8 at the cord to a point 0.95 below it. The width runs along x
            // whatever the string's direction, so pennants show their face along z.
            var pennant = Forms.Sheet(1, 2, 0.04f, (u, v) => middle + V((u - 0.5f) * 0.8f * (1 - v), -v * 0.95f, 0));
            s.Add(pennant, colours[i % colours.Length]);
        }
    }

    /// <summary>Faces z.</summary>
    public static Solid FlatStar(int points, float radius, float inner, float halfThickness) =>
        Forms.Loft(Forms.Star(points, radius, inner), (1, halfThickness), (1, -halfThickness));

    /// <summary>A boulder with broken faces.</summary>
    public static Clay Boulder(Vector3 centre, Vector3 radii, int seed, int cuts = 9)
    {
        var random = new Random(seed);
        var rock = Shapes.Ball(centre, radii);
        for (int i = 0; i < cuts; i++)
        {
            // Golden-angle steps spread the cuts round the rock for any number of them, and the
            // random part breaks the regularity.
            float turn = i * Maths.GoldenAngle + random.NextSingle() * 0.6f;
            var way = Vector3.Normalize(V(MathF.Cos(turn), random.Between(-0.1f, 0.9f), MathF.Sin(turn)));
            // Each plane crosses the rock at 74 to 93 percent of the way to its surface. Dividing
            // way by radii gives the normal of a stretched ball at that point, so flat boulders
            // are cut along their skin; no radius may be zero.
            rock = rock.Below(centre + way * radii * random.Between(0.74f, 0.93f), way / radii, 0.08f);
        }
        // The last cut levels the underside at y = -0.2 in the caller's coordinates, not relative
        // to centre, so the centre should lie above that height.
        return rock.Below(V(0, -0.2f, 0), -Vector3.UnitY);
    }

    private static Solid Turned(Vector2[] profile, float size, int sides) => Forms.Lathe([.. profile.Select(p => p * size)], sides);
}
