/*
 * Builds the six undead lords, each as a complete monster design on a shared skull. Lord picks a
 * builder by number and passes it to Bosses.Master as a callback; when that runs, Cranium handles
 * the figure first and the chosen builder adds body, headgear and props. The builders end by
 * calling Sleeves, which gives them the same arms and bony hands. Those arms, like the other
 * parts, are modelled around the joint positions set in Lord, so joints and geometry have to
 * change together.
 */
using Drumroad.Game.Art.Knights;
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

internal static partial class Undead
{
    /// <summary>A count, a baron, a duchess, a mummy, a knight and a king. They have the skull in common, and nothing else.</summary>
    public static MonsterDesign Lord(int number)
    {
        // The order is the numbering: the tests on number below pick eyes and moustache by the
        // same index, so a reordered list needs them changed as well. Lord(4), for instance, is
        // CoffinKnight with the colour 0xff4a4a. A number outside 0 to 5 fails on the array index,
        // and only once the callback runs.
        Action<Figure>[] lords = [Count, Baron, Duchess, Mummy, CoffinKnight, King];
        // The with-expression replaces just the properties named here; the rest stays as Master
        // set it.
        return Bosses.Master(Bone, f => lords[number](Cranium(f))) with
        {
            Face = Skull(number is 0 or 4 ? 0xff4a4a : number == 2 ? 0xf08aff : 0x7affc8) with { Size = 512, HasMoustache = number == 1 },
            Temper = new(Walk.Glide, Blow.Throw) { Softness = .4f, Weight = 2, Sway = 1.2f },
            Heart = new(0, 1.0f, 0),
            Head = new(0, 2.15f, 0),
            Jaw = new(0, 2.35f, .4f),
            Arm = new(.85f, 1.85f, 0),
            Hand = new(1.65f, 1.2f, .2f),
            Leg = new(.42f, 1.0f, 0),
            FirePoints = (Joint.HandR, Joint.Head),
        };
    }

    /// <summary>All cloak, on a body that ends in a wisp.</summary>
    private static void Count(Figure f)
    {
        const int lining = Paint.Crimson;
        // Girths go with the points in order, so the zero comes first: the body tapers to nothing
        // near the floor and is widest at height 1.5.
        var wisp = Rope([V(.5f, .05f, -.2f), V(0, .6f, 0), V(0, 1.5f, 0), V(0, 2.1f, 0)], 0, .3f, .7f, .55f);
        var wing = Badge.BatWing(3.1f).Turn(default, 0, 0, -20).Move(.3f, 1.8f, -.45f);
        // A blade grows upwards from the origin, so it is turned upside down there and then moved;
        // it hangs from height 2 down to about 1.1.
        var jabot = Forms.Blade(.9f, .4f, .36f, .26f, 0).Turn(default, 0, 0, 180).Move(0, 2, .62f);
        f.Add(wisp, Paint.Pitch, Joint.Heart);
        f.Pair(wing, Dye.Fade(Paint.Pitch, lining, V(0, .3f, 0), V(0, 3, 0)), Joint.Heart);
        f.Add(jabot, Bone, Joint.Heart);

        var hair = Forms.Dome(1.02f, .62f, 12, .88f).Move(0, 3.12f, 0);
        static Vector3 Collar(float u, float v)
        {
            // u spreads over 1.8 radians to either side of the back, a little more than a quarter
            // turn each way, so the collar wraps past the shoulders and stays open at the front.
            var (sin, cos) = MathF.SinCos((u - .5f) * 3.6f);
            // v runs from the neck to the upper edge, leaning out as it rises: the sideways radius
            // grows from .6 to 1.6 and the height from 2 to 3.4. The minus before cos puts the
            // middle behind the head.
            return V(sin * (.6f + v), 2 + v * 1.4f, -cos * (.5f + v * .7f));
        }
        var collar = Forms.Sheet(10, 1, .08f, Collar);
        var fang = Spike(V(.3f, 2.2f, .74f), V(0, -1, .1f), .11f, .5f);
        f.Add(hair, Paint.Pitch, Joint.Head);
        f.TopHat(V(0, 3.45f, 0), .66f, Paint.Pitch);
        f.Add(collar, lining, Joint.Heart);
        f.Pair(fang, Bone, Joint.Jaw);
        Sleeves(f, Paint.Pitch, .22f);
    }

    /// <summary>A great empty belly under a hat as wide as the desert.</summary>
    private static void Baron(Figure f)
    {
        const int leather = 0xa87a3a, cactus = Paint.Green;
        var belly = Ball(V(0, 1.15f, 0), V(1.3f, .95f, 1.05f));
        f.Add(belly, Paint.Pitch, Joint.Heart, cell: .1f);

        Vector2[] hatProfile = [new(0, 0), new(2.2f, -.1f), new(2.6f, .3f), new(2.1f, .1f), new(.9f, .2f), new(.7f, 1.3f), new(0, 1.45f)];
        var hat = Forms.Lathe(hatProfile, 16).Turn(default, -16, 0, 5).Move(0, 3.3f, 0);
        // Raised to its place on the hat first, then given the same turn and move as the hat, so
        // it tilts about the same point and stays level with the brim. Any change to the hat's
        // pose must be repeated here.
        var hatband = Forms.Tube(.95f, .88f, .3f, .1f, 12).Move(0, .2f, 0).Turn(default, -16, 0, 5).Move(0, 3.3f, 0);
        f.Add(hat, leather, Joint.Head);
        f.Add(hatband, Paint.Teal, Joint.Head);

        var boot = Ball(V(.7f, .2f, .5f), V(.4f, .24f, .7f));
        f.Pair(boot, leather, Joint.LegR);

        var cactusClub = Rope([V(1.85f, .8f, .5f), V(2.3f, 1.9f, .9f), V(2.6f, 2.9f, 1.1f)], .15f, .38f, .28f);
        // Begins inside the club near its middle point, so the side arm grows out of it without a
        // seam.
        var cactusArm = Rope([V(2.3f, 1.8f, .9f), V(2.95f, 1.8f, .9f), V(3.15f, 2.4f, 1)], .2f, .22f, .16f);
        f.Add(cactusClub, cactus, Joint.HandR);
        f.Add(cactusArm, cactus, Joint.HandR);

        float[] girths = [1.15f, 1.55f, 1.6f, 1.25f];
        foreach (var (i, girth) in girths.Index())
        {
            // The ribs climb by .4 from height .45 and bulge in the middle. They stand outside the
            // dark belly, which shows between them as a hollow.
            var rib = Forms.Tube(girth, girth, .22f, .3f, 14, .82f).Move(0, .45f + i * .4f, 0);
            f.Add(rib, Bone, Joint.Heart);
        }

        Sleeves(f, leather, .34f);
    }

    /// <summary>A hoop skirt below, a wig above, and a duster for what is left of her.</summary>
    private static void Duchess(Figure f)
    {
        const int silk = 0x9a6ac8, powder = 0xe8d8ff;
        // One pass makes a flounce, a ball of the wig and a pair of curls. Skirt radii are 2.5,
        // 1.95 and 1.4; each flounce is .8 high but the next starts .45 up, so they overlap. The
        // wig balls shrink as they rise while the curls step downwards.
        for (int tier = 0; tier < 3; tier++)
        {
            float r = 2.5f - tier * .55f;
            var flounce = Forms.Lathe([new(r, 0), new(r * .85f, .42f), new(r * .4f, .8f)], 14, depth: .7f).Move(0, tier * .45f, 0);
            var wig = Badge.Bead(1.05f - tier * .24f).Move(0, 3.75f + tier * .8f, -.3f);
            var curl = Badge.Bead(.38f).Move(1.12f, 3.3f - tier * .5f, -.1f);
            f.Add(flounce, tier == 1 ? powder : silk, Joint.Root);
            f.Add(wig, powder, Joint.Head);
            f.Pair(curl, powder, Joint.Head);
        }

        // Its profile already holds final heights, so it needs no move. It starts at 1.4, inside
        // the top flounce, which reaches 1.7.
        var bodice = Forms.Lathe([new(.32f, 1.4f), new(.65f, 2), new(.2f, 2.2f)], 10);
        f.Add(bodice, silk, Joint.Heart);
        f.Ribbon(V(0, 4.3f, .6f), .5f, silk);

        var duster = Rope([V(1.7f, 1, .4f), V(2.2f, 2.7f, .5f)], .07f, .07f);
        f.Add(duster, Paint.Gold, Joint.HandR);
        for (int i = -2; i <= 2; i++)
        {
            // The fan is centred on -22 degrees, roughly the lean of the handle, and runs from -62
            // to 18. Turning before moving keeps the quills together at the duster's upper end.
            var feather = Forms.Blade(1.4f, .3f, .05f, .2f, .28f, 0).Turn(default, 0, 0, i * 20 - 22).Move(2.2f, 2.6f, .5f);
            f.Add(feather, i % 2 == 0 ? Old : silk, Joint.HandR);
        }

        Sleeves(f, silk, .2f);
    }

    /// <summary>Wrapped up warmly, under a pharaoh's cloth, and coming undone.</summary>
    private static void Mummy(Figure f)
    {
        const int linen = 0xf0e4c0, stained = 0xc8b088, lapis = 0x3f6fd0;
        for (int i = 0; i < 6; i++)
        {
            // The sine gives the body its belly: r is about .76 at the lowest wrap, 1.15 at the
            // fourth and .91 at the top. half peaks between the second and third bands at 1.9 and
            // falls to 1 at the last, which shapes the headcloth.
            float r = .6f + .55f * MathF.Sin(.3f + i * .45f), half = 2.05f - MathF.Abs(i - 1.5f) * .3f;
            // The tilt alternates between -8 and 8 degrees, and each wrap is .44 high on a step of
            // .33, so the crossed bands overlap and leave no gaps.
            var wrap = Forms.Lathe([new(r, -.22f), new(r + .06f, .22f)], 12, depth: .8f).Turn(default, 0, 0, i % 2 * 16 - 8);
            var headcloth = Forms.Lathe([new(half, 0), new(half - .14f, .36f)], 10, depth: .36f).Move(0, 2.05f + i * .36f, -.3f);
            f.Add(wrap.Move(0, .28f + i * .33f, 0), i % 2 == 0 ? linen : stained, Joint.Heart);
            f.Add(headcloth, i % 2 == 0 ? Paint.Gold : lapis, Joint.Head);
        }

        var cobra = Rope([V(0, 3.4f, .7f), V(0, 3.9f, .6f), V(0, 4.4f, .6f), V(0, 4.45f, 1)], .12f, .16f, .32f, .1f);
        f.Add(cobra, Paint.Teal, Joint.Head);

        foreach (float y in (float[])[.5f, 1.3f])
        {
            Vector3[] bandagePath = [V(.8f, y, -.3f), V(1.8f, y - .25f, -.4f), V(2.4f, y + .4f, -.4f), V(3.1f, y + .2f, -.4f)];
            // Four widths for four points, and both loose ends ride on the Tail joint instead of
            // the body.
            var bandage = Forms.Strand(bandagePath, [.16f, .2f, .2f, .14f], .2f, V(0, 1, -20), 4, 9);
            f.Pair(bandage, linen, Joint.Tail);
        }

        Sleeves(f, linen, .34f);
    }

    /// <summary>Wears his coffin, with its lid for a shield and a nail for a lance.</summary>
    private static void CoffinKnight(Figure f)
    {
        const int wood = 0x6a4a5a;
        // One outline drawn around its own centre serves the box, its rim and the shield, so a
        // change here alters all three. Lifted by 2.35, it reaches from .05 to 4.65 above the
        // ground.
        Vector2[] coffin = [new(.9f, 2.3f), new(1.65f, .9f), new(.9f, -2.3f), new(-.9f, -2.3f), new(-1.65f, .9f), new(-.9f, 2.3f)];
        var box = Forms.Loft(coffin, (1, -.3f), (1, -1)).Move(0, 2.35f, 0);
        var rim = Forms.Rim(coffin, .22f, .9f).Move(0, 2.35f, -.15f);
        var cuirass = Forms.Lathe([new(.5f, .2f), new(.6f, 1), new(.95f, 1.7f), new(.4f, 2.15f)], 10, depth: .7f);
        f.Add(box, wood, Joint.Heart);
        f.Add(rim, Wardrobe.Armour, Joint.Heart);
        f.Add(cuirass, Wardrobe.Armour, Joint.Heart);
        f.Helmet(V(0, 3.15f, .05f), .92f, 0x5a8ae0);

        // The same lid at about half size; the smaller front section of .45 against .52 bevels its
        // edge.
        var shield = Forms.Loft(coffin, (.45f, .15f), (.52f, .05f), (.52f, -.1f)).Move(-1.9f, 1.35f, .85f);
        var crest = Badge.Of(Emblem.Moon, .5f, .1f).Move(-1.9f, 1.6f, 1.04f);
        // Starts with the nail's broad flat head, so the lance stands with its head at the bottom
        // and its point at 4.6.
        Vector2[] nail = [new(.6f, 0), new(.6f, .16f), new(.22f, .2f), new(.2f, 3.4f), new(0, 4.6f)];
        var lance = Forms.Lathe(nail, 8).Stand(V(1.7f, .55f, .4f), V(.25f, 1, .15f));
        f.Add(shield, wood, Joint.HandL);
        f.Add(crest, Paint.Gold, Joint.HandL);
        f.Add(lance, Paint.Silver, Joint.HandR);
        Sleeves(f, Wardrobe.Armour, .3f);
    }

    /// <summary>So late that he has never left his throne of bones, and his beard has reached the floor.</summary>
    private static void King(Figure f)
    {
        const int velvet = 0x4a3a98;
        for (int i = -3; i <= 3; i++)
        {
            float tall = 4.6f - MathF.Abs(i) * .42f;
            // Built upright with two beads side by side for the knuckle, then turned about its
            // foot. The seven bones fan from -42 to 42 degrees and shorten from 4.6 in the middle
            // to 3.34 at the sides.
            var bone = Rope([default, V(0, tall, 0)], .2f, .16f) + Badge.Bead(.24f).Move(.17f, tall, 0) + Badge.Bead(.24f).Move(-.17f, tall, 0);
            f.Add(bone.Turn(default, 0, 0, i * 14).Move(0, .9f, -1), Bone, Joint.Root);
        }

        var seat = Block(V(0, .45f, -.1f), V(1.9f, .42f, 1.1f), .12f);
        var armrest = Block(V(1.75f, .7f, 0), V(.28f, .7f, 1.15f), .12f);
        // The throne hangs on Root while robe and beard hang on Heart, so the body can move
        // without taking its seat along.
        f.Add(seat, velvet, Joint.Root);
        f.Pair(armrest, Paint.Gold, Joint.Root);

        var robe = Forms.Lathe([new(1.35f, .8f), new(.9f, 1.9f), new(.4f, 2.2f)], 12, depth: .75f);
        // The path falls from the chin and runs forward along the floor, and the last width of 0
        // brings it to a point.
        var beard = Forms.Strand([V(0, 2.1f, .6f), V(0, 1.4f, 1.1f), V(0, .4f, 1.35f), V(.6f, .1f, 2.1f)], [.6f, .8f, .55f, 0], .35f, V(0, 1, -3), 8, 9);
        f.Add(robe, velvet, Joint.Heart);
        f.Crown(V(0, 3.3f, .05f), 1);
        f.Add(beard, Paint.Snow, Joint.Heart);
        Sleeves(f, velvet, .32f);
    }

    /// <summary>
    /// Arms for the six lords, differing only in colour and thickness. The cuff is 1.2 times as
    /// thick as the rest and ends inside the palm, which hides the joint between ArmR and HandR
    /// when they move apart a little.
    /// </summary>
    private static void Sleeves(Figure f, int colour, float thick)
    {
        var sleeve = Rope([V(.5f, 1.85f, 0), V(1.2f, 1.65f, .1f), V(1.62f, 1.3f, .3f)], thick, thick, thick * 1.2f);
        var palm = Ball(V(1.75f, 1.2f, .42f), .3f);
        // Melts the palm and two small balls into one solid, so the fingers flow out of the hand
        // instead of sitting on it.
        var hand = Clay.Melt(.08f, palm, Ball(V(1.6f, 1.1f, .7f), .12f), Ball(V(1.85f, 1.05f, .7f), .12f));
        f.Pair(sleeve, colour, Joint.ArmR);
        f.Pair(hand, Bone, Joint.HandR);
    }
}
