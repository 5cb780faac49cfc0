/*
 * Builds oversized sweets, tableware, candles and party things as Props, plus a paper crane and
 * pillows. Each method names its Prop by its arguments and passes a function that shapes the
 * parts, colours them and returns them in one Sculpture; Candle also puts its flames into light.
 * Patterns such as rays and stripes are Dye functions that work on positions in the finished pose,
 * so they use the same offsets as the parts they paint. Most of the code is placement, where one
 * part hides the end of another.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World.Props;

/// <summary>Things from the pantry and the party, grown far too large.</summary>
internal static class Sweets
{
    public static Prop Biscuit(int dough = 0xd89a52, int chips = Paint.Walnut) => new($"biscuit-{dough:x}-{chips:x}", 4, r =>
    {
        float wide = r.Between(1.5f, 2.3f), thick = wide * 0.32f;
        // Two out of three biscuits stand on their rim; the rest lie almost flat.
        bool stands = r.Next(3) > 0;
        // Disc and chips must go through this same pose. The chips are first laid out on the flat
        // disc and then turned with it, which keeps them on its face. When it stands, the centre
        // is at 0.82 of the radius, so the rim sinks into the ground.
        Solid Set(Solid part) => stands ? part.Turn(default, -78, 0, 0).Move(0, wide * 0.82f, 0) : part.Turn(default, 6, 0, 5);

        var disc = Forms.Lathe([new(wide * 0.9f, 0), new(wide, thick * 0.5f), new(wide * 0.86f, thick), new(0, thick * 1.12f)], 13);
        var chip = Forms.Dome(wide * 0.13f, wide * 0.12f, 6);
        var biscuit = Piece().Add(Set(disc), Upward(Tone(dough, -0.15f), Tone(dough, 0.1f), wide * 1.6f));
        // The square root spaces the chips evenly over the area: the first is in the centre, the
        // seventh at about 0.66 of the radius.
        for (int i = 0; i < 7; i++) biscuit.Add(Set(chip.Move(OnCircle(i * Maths.GoldenAngle, wide * 0.27f * MathF.Sqrt(i), thick))), chips);
        return biscuit;
    })
    { IsLookalike = true };

    public static Prop Lolly(int sugar, int swirl = Paint.Cream) => new($"lolly-{sugar:x}-{swirl:x}", 2, r =>
    {
        float high = r.Between(2.8f, 4), wide = r.Between(1, 1.35f);
        var stick = Pole(0.13f, high, 1, 6).Move(0, -0.3f, 0);
        var candy = Forms.Lathe([new(wide * 0.9f, -0.2f), new(wide, 0), new(wide * 0.9f, 0.2f)], 18).Turn(default, -90, 0, 0).Move(0, high + wide * 0.8f, 0);
        // The angle is taken around the candy's centre, so the offset here must match the Move
        // above. Times 3, the sine changes sign six times in a turn, which gives six wedges of 60
        // degrees.
        var rays = new Dye(p => Dye.ToVector(MathF.Sin(MathF.Atan2(p.Y - high - wide * 0.8f, p.X) * 3) > 0 ? sugar : swirl));
        return Piece()
            .Add(stick, Paint.Cream)
            .Add(candy, rays);
    });

    public static Prop Cane(int stripe = Paint.Tomato) => new($"cane-{stripe:x}", 2, r =>
    {
        float high = r.Between(3, 4.4f), side = r.Side();
        // Straight up to high, over the top at 0.75 above it, then down to just below high at 1.4
        // to the side. The sign of side decides which way the hook points.
        Vector3[] crook = [V(0, -0.4f, 0), V(0, high * 0.5f, 0), V(0, high, 0), V(side * 0.75f, high + 0.75f, 0), V(side * 1.4f, high - 0.1f, 0)];
        var cane = Bough(crook, [0.32f, 0.32f, 0.32f, 0.32f, 0.3f], 7, 14);
        // On the shaft the pattern repeats about every 1.26 units of height, and the x term makes
        // the stripes slant.
        var stripes = new Dye(p => Dye.ToVector(MathF.Sin(p.Y * 5 + p.X * 3) > 0 ? stripe : Paint.Cream));
        return Piece().Add(cane, stripes);
    });

    public static Prop Teapot(int glaze, int trim = Paint.Gold) => new($"teapot-{glaze:x}-{trim:x}", 2, _ =>
    {
        var belly = Forms.Lathe([new(1.3f, -0.2f), new(1.9f, 0.5f), new(2.15f, 1.5f), new(1.7f, 2.6f), new(0.95f, 3.1f)], 15);
        var lid = Forms.Lathe([new(1.15f, 3), new(0.95f, 3.35f), new(0.3f, 3.6f), new(0.36f, 3.9f), new(0, 4.1f)], 12);
        // Starts at x 1.7 and height 1, where the belly is about 2 wide, so the spout's open root
        // is hidden inside. The handle's two ends are buried in the same way on the other side.
        var spout = Pipe([V(1.7f, 1, 0), V(2.7f, 1.4f, 0), V(3, 2.5f, 0), V(3.5f, 3, 0)], [0.55f, 0.4f, 0.3f, 0.36f], 8, 7);
        var handle = Pipe([V(-1.6f, 2.5f, 0), V(-2.8f, 2.8f, 0), V(-2.9f, 1.4f, 0), V(-1.8f, 0.9f, 0)], [0.2f, 0.24f, 0.24f, 0.2f], 6, 9);
        // Slightly wider than the belly's greatest radius of 2.15, so the band shows all around.
        var band = Forms.Tube(2.2f, 2.2f, 0.24f, 0.1f, 15).Move(0, 1.4f, 0);
        return Piece()
            .Add(belly, Upward(Tone(glaze, -0.2f), Tone(glaze, 0.1f), 3))
            .Add(lid, Tone(glaze, 0.12f))
            .Add(spout, glaze)
            .Add(handle, trim)
            .Add(band, trim);
    })
    { Bend = p => V(p.X + p.Y * 0.08f, p.Y, p.Z), IsLookalike = true };

    public static Prop Cup(int glaze) => new($"cup-{glaze:x}", 2, _ =>
    {
        var saucer = Forms.Lathe([new(1.5f, 0), new(1.8f, 0.14f), new(0.8f, 0.16f)], 13);
        // Stands on the saucer at 0.14, turns over the rim at 1.5 and ends inside at radius 1.02
        // and height 1.3. The tea's upper edge uses that same point, so the two must change
        // together.
        var cup = Forms.Lathe([new(0.6f, 0.14f), new(1.05f, 0.7f), new(1.2f, 1.5f), new(1.1f, 1.5f), new(1.02f, 1.3f)], 13);
        var tea = Forms.Lathe([new(1.02f, 1.24f), new(1.02f, 1.3f)], 13);
        var handle = Pipe([V(1.05f, 1.25f, 0), V(1.75f, 1.2f, 0), V(1.6f, 0.6f, 0), V(0.95f, 0.6f, 0)], [0.1f, 0.13f, 0.13f, 0.1f], 5, 7);
        return Piece()
            .Add(saucer, Tone(glaze, 0.2f))
            .Add(cup, glaze)
            .Add(tea, Paint.Copper)
            .Add(handle, glaze);
    });

    public static Prop Candle(int wax, float size = 1) => new($"candle-{wax:x}-{size}", 4, (r, light) =>
    {
        var candles = Piece();
        int count = r.Next(1, 4);
        for (int i = 0; i < count; i++)
        {
            // Later candles are shorter, divided by 1, 1.5 and 2. They stand 1.1 * size apart in
            // x, and the second is set back in z so that they don't form a straight row.
            float high = size * r.Between(1.8f, 4.4f) / (1 + i * 0.5f), wide = size * r.Between(0.5f, 0.75f), x = i * size * 1.1f, z = i % 2 * size * 0.6f;
            // The last point lies 0.08 below the rim and further in, which leaves a hollow around
            // the flame.
            var candle = Forms.Lathe([new(wide * 1.5f, -0.2f), new(wide * 1.1f, 0.3f), new(wide, high), new(wide * 0.7f, high - 0.08f)], 9).Move(x, 0, z);
            // A dome turned upside down hangs from just under the rim. The offsets of 0.8 and 0.5
            // put it at about 0.94 of the radius, so it is half sunk in the wax.
            var drip = Forms.Dome(wide * 0.3f, high * 0.3f, 5).Turn(default, 180, 0, 0).Move(x - wide * 0.8f, high - 0.05f, z - wide * 0.5f);
            var flame = Forms.Lathe([new(0.08f, 0), new(0.26f * size, 0.3f * size), new(0, 0.95f * size)], 6).Move(x, high + 0.08f, z);
            candles.Add(candle, Upward(Tone(wax, -0.2f), Tone(wax, 0.3f), high));
            candles.Add(drip, Tone(wax, 0.25f));
            light.Add(flame, Upward(Paint.Orange, Paint.Butter, high, high + 0.6f));
        }
        return candles;
    })
    { Glow = 5 };

    public static Prop Gift(int paper, int ribbon) => new($"gift-{paper:x}-{ribbon:x}", 2, r =>
    {
        float size = r.Between(1, 1.5f);
        var box = Box(size, size * 0.8f, size);
        var lid = Box(size * 1.12f, size * 0.24f, size * 1.12f).Move(0, size * 0.76f, 0);
        // Wider than the lid, 1.15 against 1.12, and higher, 1.02 against 1, so the ribbon shows
        // on all faces instead of lying inside the box.
        var bands = Box(size * 1.15f, size * 1.02f, size * 0.2f) + Box(size * 0.2f, size * 1.02f, size * 1.15f);
        var gift = Piece()
            .Add(box, paper)
            .Add(lid, Tone(paper, 0.15f))
            .Add(bands, ribbon);

        var bowLoop = Forms.Dome(size * 0.2f, size * 0.5f, 7);
        foreach (int side in BothSides) gift.Add(bowLoop.Turn(default, 0, 0, side * -58).Move(0, size, 0), ribbon);
        return gift;
    });

    /// <summary>Little flags between two poles that stand across the way of the wind.</summary>
    public static Prop Bunting(int first, int second, int third = Paint.Yellow) => new($"bunting-{first:x}-{second:x}-{third:x}", 1, _ =>
    {
        // Flags has to be a float: with an int, i / flags below would be 0 for each flag.
        const float length = 6, high = 4, flags = 9;
        int[] colours = [first, second, third];
        var pole = Pole(0.14f, high + 0.6f, 0.8f, 6).Move(0, -0.4f, 0);

        var bunting = Piece().Add(pole, Pine);
        for (int i = 0; i < flags; i++)
        {
            float from = i / flags, to = (i + 1) / flags;
            Vector3 start = OnCord(from), end = OnCord(to), tip = OnCord((from + to) / 2) - V(0, 0.75f, 0);
            // One side of a flag, at a given x. Both upper corners are drawn in by 0.06 along z,
            // which leaves a gap between neighbouring flags.
            Vector3[] Face(float x) => [start + V(x, 0, 0.06f), end + V(x, 0, -0.06f), tip + V(x, 0, 0)];
            var cord = Beam(start, end, 0.06f, 0.06f);
            // The second triangle has its corners reversed, so the two sides face away from each
            // other.
            var flag = Solid.Smooth([.. Face(-0.03f), .. Face(0.03f)], [0, 1, 2, 3, 5, 4]);
            bunting.Add(cord, Paint.Cream);
            bunting.Add(flag, colours[i % 3]);
        }
        return bunting;

        // Share 0 and 1 both give height 4, at z 0 and z 6; halfway the cord sags to 2.7.
        static Vector3 OnCord(float share) => V(0, high - 1.3f * MathF.Sin(share * MathF.PI), share * length);
    });

    /// <summary>Folded from one sheet, as tall as a knight.</summary>
    public static Prop Crane(int paper) => new($"crane-{paper:x}", 2, _ =>
    {
        int lit = Tone(paper, 0.25f), dark = Tone(paper, -0.12f);
        var breast = Fold(V(-0.9f, 0.9f, 0), V(0, 0, 0), V(0, 1.7f, -0.3f));
        var rump = Fold(V(0.9f, 0.9f, 0), V(0, 1.7f, -0.3f), V(0, 0, 0));
        var leftWing = Fold(V(0, 1.7f, -0.2f), V(-0.5f, 0.9f, 0), V(-2.4f, 2.9f, 0.2f));
        var rightWing = Fold(V(0, 1.7f, -0.2f), V(2.4f, 2.9f, 0.2f), V(0.5f, 0.9f, 0));
        var neck = Fold(V(-0.7f, 0.95f, 0), V(-0.3f, 0.5f, 0), V(-1.7f, 3, -0.6f));
        // Begins at the neck's tip, so those two points must move together. Breast and rump share
        // their middle fold in the same way.
        var beak = Fold(V(-1.7f, 3, -0.6f), V(-1.55f, 2.6f, -0.55f), V(-2.2f, 2.5f, -0.8f));
        var tail = Fold(V(0.7f, 0.95f, 0), V(1.9f, 2.5f, 0.5f), V(0.3f, 0.5f, 0));
        return new Sculpture { ShadeReach = 0.8f, Shade = 0.6f }
            .Add(breast, paper)
            .Add(rump, dark)
            .Add(leftWing, lit)
            .Add(rightWing, lit)
            .Add(neck, dark)
            .Add(beak, Paint.Tomato)
            .Add(tail, dark);

        static Solid Fold(Vector3 a, Vector3 b, Vector3 c)
        {
            var thickness = V(0, 0, 0.03f);
            // The sheet and its copy 0.03 behind it, each with its corners in both orders. The
            // order of a, b and c therefore doesn't decide from which side the paper can be seen.
            return Solid.Smooth([a, b, c, a + thickness, b + thickness, c + thickness], [0, 1, 2, 3, 5, 4, 0, 2, 1, 3, 4, 5]);
        }
    });

    public static Prop Pillow(int cover, int trim = Paint.Cream) => new($"pillow-{cover:x}-{trim:x}", 3, r =>
    {
        var pillows = new Sculpture { Cell = 0.35f, Tolerance = 0.05f, ShadeReach = 1.2f };
        int count = r.Next(1, 4);
        for (int i = 0; i < count; i++)
        {
            float wide = 1.9f - i * 0.35f;
            var stuffing = Shapes.Ball(default, 1).Stretch(default, V(wide, 0.62f, wide * 0.8f));
            var corners = Shapes.Block(default, V(wide * 0.92f, 0.2f, wide * 0.72f), 0.15f);
            // Each pillow turns 35 degrees further than the one below, plus up to 30 at random, so
            // the corners don't line up.
            var pillow = stuffing.Melt(0.3f, corners).Turn(default, r.Between(-6, 6), i * 35 + r.Between(0, 30), r.Between(-6, 6));
            // A pillow is about 1.24 thick but the next lies only 0.95 higher, so they press into
            // each other. The lowest sinks about 0.17 into the ground.
            pillows.Add(pillow.Move(0, 0.45f + i * 0.95f, 0), i % 2 == 0 ? cover : trim);
        }
        return pillows;
    });

    private static Sculpture Piece() => new() { Cell = 0.25f, Tolerance = 0.035f, ShadeReach = 1.2f, Shade = 0.75f };

    /// <summary>A spout or a handle, bent in x and y.</summary>
    private static Solid Pipe(Vector3[] path, float[] radii, int sides, int steps) => Forms.Strand(path, radii, 1, V(0, 0, 9), sides, steps);
}
