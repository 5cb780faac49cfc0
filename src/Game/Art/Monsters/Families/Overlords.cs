/*
 * Hangs extra body parts on a monster figure that the caller has already begun, one public method
 * per outline. A method models its solids in the figure's own coordinates, then hands them over
 * with a colour or dye and the joint that is to carry them; nothing is returned and no state is
 * kept between calls. Parts given to Pair are modelled on the positive x side, the side of ArmR,
 * while single parts for HandL sit at negative x. Flag, Fire and Burning at the end serve Warlord
 * and Candelabra. Dye spans are written as heights, so a part that moves up or down needs its span
 * moved too.
 */
using Drumroad.Game.Art.Knights;
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>What the masters grow into: each has a fourth and a last form with an outline of its own.</summary>
internal static class Overlords
{
    /// <summary>
    /// Timber and Soot only rename palette entries, and being const they need those entries to stay
    /// compile-time constants.
    /// </summary>
    private const int  Ice = 0xa8ecff, Timber = Paint.Brown, Soot = Paint.Dusk;

    /// <summary>A warlord behind a tower shield and under banners.</summary>
    public static void Warlord(Figure f, int cloth)
    {
        var pauldron = Forms.Dome(.85f, .7f, 10).Stand(V(1.4f, 2.3f, 0), V(.5f, 1, 0));
        // Starts further out and higher than the pauldron's base and leans more steeply outward,
        // .8 across to 1 up against .5, so it breaks through the dome instead of following its
        // axis.
        var spike = Spike(V(1.65f, 2.8f, 0), V(.8f, 1, 0), .26f, 1.1f);
        f.Pair(pauldron, Wardrobe.Armour, Joint.ArmR);
        f.Pair(spike, Paint.Cream, Joint.ArmR);

        var shield = Block(V(-1.95f, 1.3f, 1), V(.8f, 1.2f, .12f), .1f);
        // Shares the shield's x but lies .16 nearer the front than its centre, which puts the paw
        // on the face. Shield and crest must move together and stay on the same joint.
        var crest = Badge.Of(Emblem.Paw, .55f, .12f).Move(-1.95f, 1.4f, 1.16f);
        f.Add(shield, cloth, Joint.HandL);
        f.Add(crest, Paint.Gold, Joint.HandL);

        var pole = Rope([V(.6f, 2, -.9f), V(1.3f, 5.6f, -1)], .08f, .07f);
        // Hung just under the pole's upper end at (1.3, 5.6, -1); if the pole is moved, this point
        // has to follow.
        var banner = Flag(V(1.28f, 5.5f, -1), 1.6f, 1.5f);
        f.Pair(pole, Timber, Joint.Heart);
        f.Pair(banner, Paint.Gold, Joint.Heart);
    }

    /// <summary>A winged demon who throws dice.</summary>
    public static void Demon(Figure f, int cloth)
    {
        Vector3[] hornPath = [V(.6f, 3.6f, .1f), V(1.5f, 4.1f, 0), V(1.95f, 4.8f, 0), V(1.4f, 5.5f, .1f)];
        var horn = Rope(hornPath, .42f, .4f, .26f, 0);
        // The die and its pips are both placed from this point, so shifting it moves them as one.
        var held = V(-2.05f, 1.75f, .75f);
        var wing = Badge.BatWing(3.2f).Turn(default, 0, 12, 0).Move(.5f, 2.4f, -.8f);
        var die = Block(held, new(.6f), .12f);
        f.Pair(wing, Dye.Fade(cloth, 0x8a4ac0, V(0, 2.4f, 0), V(0, 4.6f, 0)), Joint.Heart);
        f.Pair(horn, Paint.Cream, Joint.Head);
        f.Add(die, Paint.Cream, Joint.HandL);
        for (int i = -1; i <= 1; i++)
        {
            // The three pips run along the diagonal of the front face: offsets of -.3, 0 and .3 in
            // both x and y. The .56 in z keeps the beads half sunk in that face and depends on the
            // die's size of .6.
            var pip = Badge.Bead(.13f).Move(held.X + i * .3f, held.Y + i * .3f, held.Z + .56f);
            f.Add(pip, Soot, Joint.HandL);
        }
    }

    /// <summary>Two boilers under a cloud of ash.</summary>
    public static void Boilers(Figure f, int iron, int brass)
    {
        Vector2[] boilerProfile = [new(0, 0), new(.68f, .25f), new(.68f, 1.9f), new(.25f, 2.3f), new(.25f, 3), new(.4f, 3.1f)];
        var boiler = Forms.Lathe(boilerProfile, 10).Move(1.85f, 1.7f, -.7f);
        // At 3.1 the hoop sits 1.4 above the boiler's base, on the straight stretch of the profile
        // between .25 and 1.9. Its radius of .73 clears the wall's .68, so it shows as a raised
        // band.
        var hoop = Forms.Tube(.73f, .73f, .2f, .1f, 10).Move(1.85f, 3.1f, -.7f);
        f.Pair(boiler, iron, Joint.Heart);
        f.Pair(hoop, brass, Joint.Heart);

        for (int i = -2; i <= 2; i++)
        {
            // Squaring i makes the cloud symmetrical and lets it shrink and sag outwards: the
            // middle bead has radius .85 at height 5.45, the end ones .57 at 5.21, with x at 1.9
            // to either side.
            var ash = Badge.Bead(.85f - .07f * i * i).Move(i * .95f, 5.45f - .06f * i * i, -.7f);
            // The remainder of -1 is -1 in C#, still not 0, so the test treats both sides alike:
            // beads -2, 0 and 2 are grey and the two between them are steel.
            f.Add(ash, i % 2 == 0 ? 0x9a94b0 : Paint.Steel, Joint.Tip);
        }
    }

    /// <summary>
    /// Two pairs of candle branches and one great flame in the middle. Each (x, y) is the tip of a
    /// branch, and its socket, flame and dye are all derived from that point, so a candle is moved
    /// by changing the tuple alone.
    /// </summary>
    public static void Candelabra(Figure f, int brass)
    {
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(1.7f, 4.1f), (2.9f, 3.1f)])
        {
            var branch = Rope([V(1, 2.2f, -.5f), V(x - .25f, y - 1.1f, -.5f), V(x, y, -.5f)], .22f, .18f, .16f);
            var socket = Forms.Lathe([new(.15f, 0), new(.55f, .3f), new(.55f, .4f)], 8).Move(x, y - .1f, -.5f);
            var candleFlame = Fire(V(x, y + .25f, -.5f), .48f);
            f.Pair(branch, Paint.Gold, Joint.Heart);
            f.Pair(socket, brass, Joint.Heart);
            f.Pair(candleFlame, Burning(y, 1.6f), Joint.Heart);
        }
        // Fire rises three times its r, here 2.4, which is the very height given to Burning below;
        // the colours therefore run from the foot of the flame to its point.
        var greatFlame = Fire(V(0, 3.9f, -.2f), .8f);
        f.Add(greatFlame, Burning(3.9f, 2.4f), Joint.Tip);
    }

    /// <summary>A glacier on its back.</summary>
    public static void Glacier(Figure f)
    {
        for (int i = -3; i <= 3; i++)
        {
            // The remainder binds before the multiplication, so odd shards lose a further .5. From
            // the middle outwards the heights are 3.7, 2.9, 3.1 and 2.3, a jagged ridge instead of
            // an even slope.
            float tall = 3.7f - .3f * Math.Abs(i) - Math.Abs(i) % 2 * .5f;
            // Turned while its base is still at the origin and moved only afterwards, so the seven
            // shards fan out from one root, from -66 to 66 degrees. Moving first would swing them
            // around the origin instead.
            var shard = Forms.Lathe([new(.3f, 0), new(.55f, tall * .65f), new(0, tall)], 5, crease: .97f).Turn(default, -8, 0, i * 22);
            f.Add(shard.Move(0, 2.1f, -.8f), Dye.Fade(Paint.Azure, Ice, V(0, 2, 0), V(0, 4.6f, 0)), Joint.Heart);
        }
    }

    /// <summary>Two more arms that lift a snowball.</summary>
    public static void Snowballer(Figure f, int fur, int skin)
    {
        var liftingArm = Rope([V(1, 2.6f, -.4f), V(2, 3.4f, -.4f), V(1.1f, 4.45f, -.3f)], .5f, .42f, .34f);
        var hand = Badge.Bead(.44f).Move(1.05f, 4.55f, -.25f);
        // The hands lie about 1.06 from this centre, less than the two radii together (.44 + .95),
        // so they sink into the ball and no gap shows.
        var snowball = Ball(V(0, 4.7f, -.3f), .95f);
        f.Pair(liftingArm, fur, Joint.Heart);
        f.Pair(hand, skin, Joint.Heart);
        f.Add(snowball, Paint.White, Joint.Heart, cell: .12f);
    }

    /// <summary>In place of the round crown: clipped branches on three floors, and a briefcase.</summary>
    public static void Topiary(Figure f, int leaf, int bark)
    {
        var stem = Rope([V(0, 2.6f, -.1f), V(0, 5.2f, -.1f)], .6f, .2f);
        // One dye serves the crowns on all three floors. It is laid over heights 3 to 5.5, so the
        // lowest crowns take more of the indigo mix and the top one is nearly pure leaf.
        var leaves = Dye.Fade(Dye.Mix(leaf, Bosses.Indigo, .4f), leaf, V(0, 3, 0), V(0, 5.5f, 0));
        var topCrown = Forms.Dome(.95f, 1, 10).Move(0, 5.1f, -.1f);
        f.Add(stem, bark, Joint.Tip);
        f.Add(topCrown, leaves, Joint.Tip);

        var briefcase = Block(V(-2.3f, .65f, .8f), V(.7f, .48f, .2f), .08f);
        var clasp = Badge.Bead(.14f).Move(-2.3f, .8f, 1);
        f.Add(briefcase, Timber, Joint.HandL);
        f.Add(clasp, Paint.Gold, Joint.HandL);

        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(2.4f, 3.3f), (1.45f, 4.35f)])
        {
            // Leaves the stem .8 below its crown and ends .1 above the crown's base, so the tip is
            // buried in the leaves. For (2.4, 3.3) it runs from (0, 2.5) to (2.4, 3.4).
            var bough = Rope([V(0, y - .8f, -.1f), V(x * .8f, y - .55f, -.1f), V(x, y + .1f, -.1f)], .28f, .2f, .16f);
            var sideCrown = Forms.Dome(.85f, .8f, 10).Move(x, y, -.1f);
            f.Pair(bough, bark, Joint.Tip);
            f.Pair(sideCrown, leaves, Joint.Tip);
        }
    }

    /// <summary>In place of the round crown: the back of a great chair.</summary>
    public static void GreatChair(Figure f, int leaf, int bark)
    {
        var chairBack = Block(V(0, 3.4f, -.85f), V(1.4f, 1.75f, .25f), .22f);
        var topRail = Rope([V(-1.6f, 4.9f, -.8f), V(0, 5.45f, -.8f), V(1.6f, 4.9f, -.8f)], .2f, .3f, .2f);
        var post = Rope([V(1.6f, .1f, -.8f), V(1.55f, 3, -.8f), V(1.7f, 5.3f, -.8f), V(2.3f, 6, -.8f)], .34f, .28f, .24f, 0);
        f.Add(chairBack, leaf, Joint.Head);
        f.Crown(V(0, 2.9f, 0), .85f);
        f.Add(topRail, Paint.Gold, Joint.Head);
        f.Pair(post, bark, Joint.Head);

        for (int i = 0; i < 3; i++)
        {
            // The roots climb the post by 1 per twig but the tips only by .8, and they draw in by
            // .15: the tips are at (3, 3.7), (2.85, 4.5) and (2.7, 5.3).
            var twig = Rope([V(1.6f, 2.7f + i, -.8f), V(2.3f, 2.9f + i, -.8f), V(3 - i * .15f, 3.7f + i * .8f, -.8f)], .2f, .15f, 0);
            var stud = Badge.Bead(.13f).Move(.6f, 3.9f + i * .4f, -.58f);
            f.Pair(twig, bark, Joint.Head);
            f.Pair(stud, Paint.Gold, Joint.Head);
        }
    }

    /// <summary>She rides a cauldron and steers with her broom.</summary>
    public static void CauldronRider(Figure f)
    {
        const int poison = 0xb8ff6a;
        Vector2[] cauldronProfile = [new(1.2f, 0), new(2.05f, .35f), new(2.15f, .85f), new(1.85f, 1.3f), new(2.1f, 1.45f), new(1.8f, 1.52f)];
        var cauldron = Forms.Lathe(cauldronProfile, 16, crease: .2f);
        // Its radius equals the last ring of the cauldron's profile and it starts .02 below that
        // ring, so the surface meets the rim and swells a little above it.
        var brew = Forms.Dome(1.8f, .14f, 12).Move(0, 1.5f, 0);
        f.Add(cauldron, Soot, Joint.Root);
        f.Add(brew, poison, Joint.Root);

        var broomstick = Rope([V(-1.6f, 1, .7f), V(-2.5f, 3.9f, .7f)], .09f, .09f);
        // Stood near the top end of the stick and opening upwards, so she holds the broom with its
        // bristles in the air.
        var bristles = Forms.Lathe([new(.15f, 0), new(.5f, .5f), new(.68f, 1.4f)], 7).Stand(V(-2.45f, 3.7f, .7f), V(-.3f, 1, 0));
        f.Add(broomstick, Timber, Joint.HandL);
        f.Add(bristles, Paint.Straw, Joint.HandL);

        for (int i = 0; i < 3; i++)
        {
            // Bubbles shrink as they rise and swing from side to side: radii .36, .29 and .22 at x
            // 2.3, 2.7 and 2.3.
            var bubble = Badge.Bead(.36f - i * .07f).Move(2.3f + i % 2 * .4f, 3.1f + i * .7f, -.4f);
            f.Add(bubble, poison, Joint.Tip);
        }
    }

    /// <summary>She spreads wings before a moon of her own.</summary>
    public static void MoonWitch(Figure f, int robe)
    {
        Vector3[] sickle = [V(-2.1f, 5.6f, -1), V(-2, 4, -1), V(0, 3, -1), V(2, 4, -1), V(2.1f, 5.6f, -1)];
        var wing = Badge.BatWing(3.1f).Turn(default, 0, 0, -22).Move(.4f, 1.7f, -.6f);
        // The five widths belong to the five points of the path in order. The zeros at both ends
        // draw the horns to points, and .6 makes the middle fullest, so a point added to one list
        // needs a partner in the other.
        var moon = Forms.Strand(sickle, [0, .42f, .6f, .42f, 0], .3f, V(0, 4, -20), 6, 14);
        f.Pair(wing, Dye.Fade(robe, 0x9a5ae0, V(0, .5f, 0), V(0, 3, 0)), Joint.Heart);
        f.Add(moon, Paint.Butter, Joint.Head);
    }

    /// <summary>A clock tower with its works hanging out.</summary>
    public static void ClockTower(Figure f, int wood)
    {
        Vector2[] steepleProfile = [new(1.9f, 0), new(1, .6f), new(.35f, 1.7f), new(0, 2.3f)];
        // Turning the profile in only four steps gives a square spire instead of a round cone, and
        // the depth of .6 flattens it from front to back.
        var steeple = Forms.Lathe(steepleProfile, 4, depth: .6f).Move(0, 4.15f, 0);
        var upperGear = Badge.Of(Emblem.Gear, 1.05f, .16f).Move(1.85f, 3.4f, -.4f);
        var lowerGear = Badge.Of(Emblem.Gear, .8f, .16f).Move(1.45f, .95f, -.5f);
        var axle = Badge.Bead(.28f).Move(1.95f, 3.4f, -.25f);
        f.Add(steeple, 0x3a7a88, Joint.Head);
        f.Pair(upperGear, Wardrobe.Armour, Joint.Head);
        f.Pair(lowerGear, Paint.Gold, Joint.Heart);
        f.Pair(axle, wood, Joint.Head);
    }

    /// <summary>Bells as large as its face.</summary>
    public static void Alarm(Figure f)
    {
        // Runs from the wide mouth up to the crown, then narrows to .14 and widens again to .2 for
        // the knob on top.
        Vector2[] bellProfile = [new(1.35f, 0), new(1.15f, .25f), new(1, .8f), new(.55f, 1.2f), new(.14f, 1.3f), new(.2f, 1.55f), new(0, 1.65f)];
        var bell = Forms.Lathe(bellProfile, 12, crease: .3f).Stand(V(1.35f, 4.1f, 0), V(.75f, 1, 0));
        var bolt = Badge.Of(Emblem.Bolt, .85f, .14f).Turn(default, 0, 0, -55).Move(2.75f, 3, 0);
        f.Pair(bell, Paint.Gold, Joint.Tip);
        f.Pair(bolt, 0xfff07a, Joint.Head);
    }

    /// <summary>
    /// A pair of horns rising from behind the shoulders. The profile flares to 1.25, then turns
    /// back down inside itself to close at height 1.5, and that return is what makes the mouth
    /// hollow.
    /// </summary>
    public static void EarTrumpets(Figure f)
    {
        Vector2[] trumpetProfile = [new(.2f, 0), new(.32f, 1.2f), new(.65f, 1.9f), new(1.25f, 2.3f), new(1.15f, 2.38f), new(.4f, 1.9f), new(0, 1.5f)];
        var trumpet = Forms.Lathe(trumpetProfile, 12, crease: .3f).Stand(V(.9f, 2.9f, -.7f), V(.75f, .9f, .35f));
        f.Pair(trumpet, Paint.Gold, Joint.Heart);
    }

    /// <summary>
    /// Lid, handle, spout and steam all hang on the Heart joint, and Crown is given that joint
    /// explicitly so that it stays with the lid.
    /// </summary>
    public static void Kettle(Figure f, int shell)
    {
        Vector3[] handlePath = [V(-1.4f, 3.2f, -.4f), V(-1.45f, 4.9f, -.4f), V(0, 5.6f, -.4f), V(1.45f, 4.9f, -.4f), V(1.4f, 3.2f, -.4f)];
        var handle = Rope(handlePath, .14f, .16f, .28f, .16f, .14f);
        var lid = Forms.Dome(1.55f, 1.1f, 14).Move(0, 3.1f, 0);
        var spout = Rope([V(-1.3f, 1.5f, -.6f), V(-2.4f, 1.9f, -.6f), V(-2.7f, 3, -.6f), V(-3.2f, 3.5f, -.6f)], .65f, .5f, .34f, .3f);
        f.Add(lid, shell, Joint.Heart);
        f.Crown(V(0, 4.1f, 0), .5f, Joint.Heart);
        f.Add(handle, Soot, Joint.Heart);
        f.Add(spout, shell, Joint.Heart);
        for (int i = 0; i < 3; i++)
        {
            // Puffs start just above the spout's end at (-3.2, 3.5) and grow as they climb, with
            // radii .32, .44 and .56.
            var steam = Badge.Bead(.32f + i * .12f).Move(-3.3f + i * .2f, 4 + i * .65f, -.6f);
            f.Add(steam, Paint.White, Joint.Heart);
        }
    }

    /// <summary>A hammerhead with its money bags.</summary>
    public static void Hammerhead(Figure f, int back, int suit)
    {
        var hammer = Block(V(0, 3.85f, .5f), V(2.2f, .36f, .5f), .3f);
        var eye = Badge.Bead(.46f).Move(2.15f, 3.85f, .55f);
        f.Add(hammer, back, Joint.Head);
        f.Pair(eye, suit, Joint.Head);
        f.TopHat(V(0, 4.18f, .45f), .75f, Soot);

        // The profile pinches to .22 for the tied neck and flares again to .42 for the gathered
        // cloth. Its base is at 0, so the bag stands on the ground.
        Vector2[] bagProfile = [new(0, 0), new(.75f, .2f), new(.8f, .8f), new(.22f, 1.35f), new(.42f, 1.65f)];
        var bag = Forms.Lathe(bagProfile, 10, crease: .2f).Move(2.4f, 0, .5f);
        var coin = Badge.Of(Emblem.Coin, .34f, .1f).Move(2.4f, .58f, 1.3f);
        f.Pair(bag, Paint.Tan, Joint.ArmR);
        f.Pair(coin, Paint.Gold, Joint.ArmR);
    }

    /// <summary>A nose that has grown with every lie, and the fins of a ray.</summary>
    public static void Sawfish(Figure f, int back, int suit)
    {
        var nose = V(0, 3.7f, .7f);
        // Normalised because it is also used as a measure: the teeth are set at multiples of .48
        // along it, and the raw vector, about 1.14 long, would spread them too far.
        var way = Vector3.Normalize(V(0, 1, .55f));
        var saw = Forms.Blade(2.7f, .5f, .34f, .28f, .22f, 0).Stand(nose, way);
        var fin = Badge.BatWing(3).Turn(default, 0, 0, -12).Move(.6f, 2, -.4f);
        f.Add(saw, back, Joint.Head);
        f.Pair(fin, Dye.Fade(suit, back, V(0, .5f, 0), V(0, 4, 0)), Joint.Heart);
        for (int i = 1; i < 5; i++)
        {
            // Starts at 1 to leave the root bare. The teeth stand .48, .96, 1.44 and 1.92 along
            // the blade of 2.7 and shorten from .77 to .53, each starting on the centre line and
            // pointing sideways.
            var sawTooth = Spike(nose + way * i * .48f, Vector3.UnitX, .16f, .85f - i * .08f);
            f.Pair(sawTooth, Paint.Gold, Joint.Head);
        }
    }

    /// <summary>
    /// A waving swallowtail with top as its upper corner at the pole. The sine of v cuts the notch:
    /// full length at both edges, .6 of it halfway down. The fixed .28 shifts the lower edge back
    /// along Warlord's slanting pole, which leans about that much over a height of 1.5, so another
    /// height or slant needs another figure. The wave in z is zero at u = 0, so the cloth stays on
    /// the pole.
    /// </summary>
    private static Solid Flag(Vector3 top, float length, float height) =>
        Forms.Sheet(4, 2, .06f, (u, v) => top + V(u * length * (1 - .4f * MathF.Sin(v * MathF.PI)) - v * .28f, -v * height, .12f * MathF.Sin(u * 6)));

    /// <summary>
    /// The r scales both the path and the girths, so a flame keeps its shape at any size: 3r high,
    /// widest near a third of the way up and ending in a point.
    /// </summary>
    private static Solid Fire(Vector3 at, float r) =>
        Rope([at, at + V(.1f, .9f, 0) * r, at + V(-.2f, 1.9f, 0) * r, at + V(.25f, 3, 0) * r], r * .5f, r, r * .55f, 0);

    /// <summary>
    /// Takes a starting height and a rise, not two heights, and should be given numbers that match
    /// the flame it colours.
    /// </summary>
    private static Dye Burning(float from, float height) => Dye.Fade(Paint.Yellow, 0xff7a2a, V(0, from, 0), V(0, from + height, 0));
}
