/*
 * Describes trees as props: a name with the colours in it, a number, and a recipe that draws its
 * sizes from the random source r. Most recipes start from Tree or Trunk, add solids with a dye to
 * that one Sculpture and return it. The foot of a trunk starts below y = 0, and crowns are placed
 * from the same height and width that shaped the trunk, so changing a range moves the parts
 * together. Because values come from r in sequence, adding or moving a draw shifts the values of
 * the draws behind it.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World.Props;

internal static class Trees
{
    private const int Bark = Paint.DarkWood;

    /// <summary>A broad crown of a few soft domes.</summary>
    public static Prop Round(int leaf, int bark = Bark) => new($"round-{leaf:x}-{bark:x}", 4, r =>
    {
        float high = r.Between(5.2f, 6.4f), wide = r.Between(2.7f, 3.2f);
        // The trunk ends one unit below high, inside the top dome, whose centre is at high + 0.9
        // and which reaches down by at least 2.3.
        var tree = Trunk(bark, high - 1, 0.62f, lean: r.Between(-0.5f, 0.5f));

        var top = Shapes.Ball(V(0, high + 0.9f, 0), V(wide, wide * 0.86f, wide));
        var domes = new List<Clay>();
        float start = r.Between(0, 6);
        for (int i = 0; i < 4; i++)
        {
            // A step of 1.57 is a quarter turn, so the four domes ring the crown; start turns the
            // whole ring and the jitter of 0.3 breaks its symmetry.
            float turn = start + i * 1.57f + r.Between(-0.3f, 0.3f), size = wide * r.Between(0.55f, 0.7f);
            var centre = V(MathF.Cos(turn) * wide * 0.62f, high - r.Between(0.1f, 0.9f), MathF.Sin(turn) * wide * 0.62f);
            domes.Add(Shapes.Ball(centre, V(size, size * 0.8f, size)));
        }
        return tree.Add(Clay.Melt(0.5f, [top, .. domes]), Foliage(leaf, high - 1.9f, high + wide * 0.8f));
    });

    /// <summary>A fir of drooping tiers.</summary>
    public static Prop Fir(int leaf, int? snow = null, int bark = Bark) => new($"fir-{leaf:x}-{snow:x}-{bark:x}", 3, r =>
    {
        var tree = Trunk(bark, 2, 0.5f);
        int tiers = r.Next(3, 5);
        float y = 1.3f, wide = r.Between(2.4f, 2.8f), step = r.Between(1.9f, 2.2f);
        // Tiers climb by step and shrink to 0.74 of the one below: a width of 2.4 is followed by
        // 1.78 and 1.31.
        for (int i = 0; i < tiers; i++, y += step, wide *= 0.74f)
        {
            // The last tier closes in a point on the axis. Lower ones stop open at 0.2 of their
            // width, 1.55 steps up, which hides the opening inside the next tier, one step up.
            var peak = i == tiers - 1 ? new Vector2(0, step * 1.9f) : new Vector2(wide * 0.2f, step * 1.55f);
            // The profile runs from under the tier out to its rim and up to the peak. The warp
            // bends it in five waves around the axis, growing with the radius so that the middle
            // stays still; adding i shifts the waves from tier to tier.
            var tier = Forms.Lathe([new(wide * 0.45f, 0.35f), new(wide, 0), new(wide * 0.9f, 0.4f), new(wide * 0.5f, peak.Y * 0.55f), peak], 11)
                .Warp(p => p with { Y = p.Y + MathF.Sin(MathF.Atan2(p.Z, p.X) * 5 + i) * 0.12f * new Vector2(p.X, p.Z).Length() })
                .Move(0, y, 0);
            // Snow fades in between a tenth and half of the tier's height, so the rim keeps the
            // leaf colour. A colour of 0 still counts as snow; null alone means none.
            var needles = snow is { } white
                ? Upward(leaf, white, y + peak.Y * 0.1f, y + peak.Y * 0.5f)
                : Upward(Tone(leaf, -0.22f), Tone(leaf, 0.1f), y, y + peak.Y);
            tree.Add(tier, needles);
        }
        return tree;
    });

    /// <summary>Slim and tall.</summary>
    public static Prop Poplar(int leaf, int bark = Bark) => new($"poplar-{leaf:x}-{bark:x}", 3, r =>
    {
        float high = r.Between(7.5f, 9.5f), wide = r.Between(1.3f, 1.7f);
        var crown = Shapes.Ball(V(0, high * 0.5f, 0), V(wide, high * 0.32f, wide));
        // The upper ball ends at 0.7 + 0.3 = 1 times high, which is also where the foliage fade
        // ends.
        var top = Shapes.Ball(V(r.Between(-0.4f, 0.4f), high * 0.7f, 0), V(wide * 0.72f, high * 0.3f, wide * 0.72f));
        return Trunk(bark, 2.4f, 0.38f).Add(Clay.Melt(0.6f, crown, top), Foliage(leaf, 2, high));
    });

    /// <summary>Bare, with crooked branches.</summary>
    public static Prop Bare(int bark) => new($"bare-{bark:x}", 4, r =>
    {
        float lean = r.Between(-0.9f, 0.9f), high = r.Between(4.6f, 6.2f);
        // The middle leans against the top, which makes the trunk crooked: a lean of 0.9 puts the
        // middle at x = -0.36.
        Vector3 top = V(lean, high, r.Between(-0.5f, 0.5f)), middle = V(-lean * 0.4f, high * 0.55f, 0);
        var trunk = Bough([V(0, -0.4f, 0), V(0, 0.3f, 0), middle, top], [0.85f, 0.55f, 0.38f, 0.05f], 7, 7);
        var tree = Tree().Add(trunk, Upward(Tone(bark, -0.15f), bark, high));

        float start = r.Between(0, 6);
        for (int i = 0; i < 5; i++)
        {
            // Steps of 2.2 radians, about 126 degrees, send successive branches to clearly
            // different sides.
            float turn = start + i * 2.2f, reach = r.Between(1.6f, 2.6f), y = high * r.Between(0.42f, 0.8f);
            // Turns height y into a share of the line from middle (0.55 of high) to top. Lerp does
            // not clamp, so y at 0.42 of high gives about -0.29 and carries the line on below
            // middle.
            var fork = Vector3.Lerp(middle, top, (y / high - 0.55f) / 0.45f);
            var way = V(MathF.Cos(turn), 0, MathF.Sin(turn) * 0.7f) * reach;
            var tip = fork + way + V(0, reach * r.Between(0.5f, 1), 0);
            var branch = Bough([fork, fork + way * 0.6f + V(0, 0.2f, 0), tip], [0.24f, 0.17f, 0], 5, 4);
            tree.Add(branch, bark);
        }
        return tree;
    });

    /// <summary>
    /// The sideways shift grows faster than the height, 0.1, 0.5 and then 1 times lean at 0.35,
    /// 0.72 and 1 times high, so the trunk curves over. Fronds and coconuts hang from the same top
    /// and follow it.
    /// </summary>
    public static Prop Palm(int leaf, int bark = Paint.Wood) => new($"palm-{leaf:x}-{bark:x}", 3, r =>
    {
        float lean = r.Between(0.8f, 2.2f) * r.Side(), high = r.Between(6, 7.8f);
        var top = V(lean, high, 0);
        var trunk = Bough([V(0, -0.4f, 0), V(lean * 0.1f, high * 0.35f, 0), V(lean * 0.5f, high * 0.72f, 0), top], [0.62f, 0.42f, 0.34f, 0.36f], 7, 7);
        var tree = Tree().Add(trunk, Dye.Fade(Tone(bark, -0.2f), bark, default, top));

        const int fronds = 7;
        for (int i = 0; i < fronds; i++)
        {
            var way = OnCircle(i * MathF.Tau / fronds + r.Between(-0.2f, 0.2f), r.Between(2.7f, 3.4f), 0);
            // A frond rises 0.75 halfway out, then falls to 0.6 and at last 1.9 below the top.
            Vector3[] droop = [top, top + way * 0.5f + V(0, 0.75f, 0), top + way - V(0, 0.6f, 0), top + way * 1.15f - V(0, 1.9f, 0)];
            var frond = Forms.Strand(droop, [0.2f, 0.62f, 0.5f, 0], 0.22f, top - V(0, 6, 0), 4, 5);
            tree.Add(frond, Dye.Fade(Tone(leaf, -0.15f), Tone(leaf, 0.12f), top + way, top));
        }

        var coconut = Forms.Dome(0.32f, 0.36f, 6);
        for (int i = 0; i < 3; i++) tree.Add(coconut.Move(top + OnCircle(i * 2.1f, 0.4f, -0.5f)), 0x7a4a34);
        return tree;
    });

    /// <summary>Spun sugar, or anything else that is round on a stick.</summary>
    public static Prop Sweet(int fluff, int stick) => new($"sweet-{fluff:x}-{stick:x}", 3, r =>
    {
        float high = r.Between(4.4f, 6), wide = r.Between(2, 2.6f);
        var stem = Pole(0.26f, high, 1, 7).Move(0, -0.3f, 0);
        var lowPuff = Shapes.Ball(V(0, high, 0), V(wide, wide * 0.72f, wide));
        // The centres lie closer together than the puffs are high, so neighbours overlap and can
        // melt into one body.
        var middlePuff = Shapes.Ball(V(r.Between(-0.4f, 0.4f), high + wide * 0.62f, 0), V(wide * 0.74f, wide * 0.6f, wide * 0.74f));
        var topPuff = Shapes.Ball(V(r.Between(-0.3f, 0.3f), high + wide * 1.2f, 0), new Vector3(wide * 0.42f));
        return Tree()
            .Add(stem, stick)
            .Add(Clay.Melt(0.4f, lowPuff, middlePuff, topPuff), Upward(Tone(fluff, -0.12f), Tone(fluff, 0.35f), high - wide, high + wide * 1.4f));
    });

    /// <summary>
    /// Makes a new Sculpture per call, because Add changes the one it is called on.
    /// </summary>
    private static Sculpture Tree() => new() { Cell = 0.5f, Tolerance = 0.045f, ShadeReach = 2.2f, Shade = 0.85f };

    /// <summary>A tree that still lacks its crown.</summary>
    private static Sculpture Trunk(int bark, float high, float wide, float lean = 0)
    {
        // The path begins half a unit underground at 1.7 times the width, so the flare is partly
        // buried. A width of 0.62 gives 1.05 there and 0.62 just above the ground.
        Vector3[] path = [V(0, -0.5f, 0), V(0, 0.25f, 0), V(lean * 0.4f, high * 0.5f, 0), V(lean, high, 0)];
        var trunk = Bough(path, [wide * 1.7f, wide, wide * 0.68f, wide * 0.8f], 8, 5);
        return Tree().Add(trunk, Upward(Tone(bark, -0.12f), bark, high));
    }

    private static Dye Foliage(int leaf, float low, float high) => Upward(Tone(leaf, -0.3f), Tone(leaf, 0.1f), low, high);
}
