/*
 * Shapes staffs, books, guns, bows and lutes around a hand at the origin, with the length along y.
 * Each maker adds coloured solids to the shared weapon and reads the shared grade, grow and
 * colours: a higher grade unlocks more parts, and grow stretches chosen measures while those near
 * the hand stay fixed. Paired parts are made once for each sign in BothSides, which mirrors them.
 * Larger weapons hand their halves, settings or strings to helpers that add to the same weapon.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Weapons;

/// <summary>What shoots, casts spells and plays.</summary>
internal sealed partial class Smith
{
    private void Staff()
    {
        var shaft = Forms.Lathe([new(.035f, -1.0f), new(.045f, 0), new(.05f, 1.25f)], 8);
        var butt = Forms.Lathe([new(0, -1.16f), new(.06f, -1.0f), new(.05f, -.94f)], 8);
        var socket = Forms.Tube(.08f, .11f, .12f, .05f, 8).Move(0, 1.14f, 0);
        weapon.Add(shaft, Upward(Lighter(grip, .25f), enamel, -1, 1.2f));
        Handle(-.20f, .20f, .06f);
        weapon.Add(butt, fitting);
        weapon.Add(socket, fitting);

        int ice = GemAfter(0x66d8ff);
        // Reaches from y 1.36 to 2.08 once moved. The settings below are placed around that
        // height, so they have to move along with it.
        var crystal = Forms.Lathe([new(0, -.32f), new(.15f, -.04f), new(.13f, .14f), new(0, .40f)], 6, crease: .97f).Move(0, 1.68f, 0);
        weapon.Add(crystal, Upward(ice, Lighter(ice, .75f), 1.4f, 2.05f));
        // The first match wins: up to grade 2 a fork, 3 and 4 a moon, from 5 to below Finest a
        // star, and the sun from there on.
        switch (grade)
        {
            case < 3: ForkSetting(); break;
            case < 5: MoonSetting(); break;
            case < Finest: StarSetting(); break;
            default: SunSetting(); break;
        }
    }

    private void ForkSetting()
    {
        foreach (int s in BothSides)
        {
            // Grow widens the fork but leaves its heights alone, since the crystal between the
            // prongs does not grow.
            float aside = s * grow;
            var prong = Curve([V(0, 1.24f, 0), V(.30f * aside, 1.40f, 0), V(.36f * aside, 1.78f, 0), V(.16f * aside, 2.08f, 0)], [.07f, .085f, .075f, 0]);
            weapon.Add(prong, fitting);
            // Within the fork this means grade 2, as Staff sends higher grades to other settings.
            if (grade > 1) Stone(V(.36f * aside, 1.66f, 0), .072f);
        }
    }

    private void MoonSetting()
    {
        var moon = Curve([V(-.55f, 1.45f, 0), V(0, 1.22f, 0), V(.52f, 1.65f, 0), V(.25f, 2.25f, 0), V(-.42f, 2.25f, 0)], [0, .15f, .22f, .15f, 0]);
        weapon.Add(moon, fitting);
        // Three stones below the moon's left tip, at y 1.25, .99 and .73.
        if (grade == 4)
            for (int i = 0; i < 3; i++) Stone(V(-.6f, 1.25f - i * .26f, 0), .13f);
    }

    private void StarSetting() => weapon.Add(Forms.Rim(Forms.Star(5, .72f, .4f), .12f, .1f).Move(0, 1.66f, 0), fitting);

    private void SunSetting()
    {
        var ring = Eyelet(.5f, .1f, .1f, 16).Move(0, 1.7f, -.05f);
        var ray = Forms.Blade(.34f, .4f, .12f, 0).Move(0, .48f, 0);
        weapon.Add(ring, fitting);
        // Nine rays from -128 to 128 degrees, which leaves a gap of 104 at the bottom for the
        // shaft. A ray is already moved out from the origin, so turning it carries it around a
        // circle; the move to the ring's centre must come last.
        for (int i = -4; i <= 4; i++) weapon.Add(ray.Turn(default, 0, 0, i * 32).Move(0, 1.7f, 0), i % 2 == 0 ? fitting : shine);
        Wings(V(.05f, .85f, 0), .6f);
    }

    /// <summary>Held open by its back; the pages look up.</summary>
    private void Book()
    {
        float w = .46f * grow, h = .62f * grow;
        foreach (int s in BothSides) HalfOfBook(s, w, h);

        var spine = Forms.Lathe([new(.10f, -h * 1.05f), new(.10f, h * 1.05f)], 8);
        var rib = Hoop(.125f, .06f, .05f, 8);
        var bookmark = Forms.Strand([V(0, h * .9f, .12f), V(.03f, 0, .16f), V(.02f, -h * 1.1f, .08f), V(.06f, -h * 1.45f, .02f)],
            [.035f, .035f, .035f, .03f], .3f, V(0, 0, -5), 4, 6);
        weapon.Add(spine, Dye.Mix(enamel, Paint.Pitch, .25f));
        // The .03 is half the band's height of .06, which centres it on its place along the spine.
        for (int i = -2; i <= 2; i++) weapon.Add(rib.Move(0, h * i * .42f - .03f, 0), fitting);
        weapon.Add(bookmark, Paint.Red);
        // On the outside of the covers, over the stars that HalfOfBook adds from grade 3 on.
        Stone(V(w * .55f, 0, -.09f), .10f);
        Stone(V(-w * .55f, 0, -.09f), .10f);

        if (grade > 2)
            for (int i = -1; i <= 1; i++)
            {
                // The middle stone floats lowest and farthest out, at y .05 and z .48; its
                // neighbours are at y .21 and z .38.
                var abovePages = V(i * .26f, .16f * MathF.Abs(i) + .05f, .48f - .10f * MathF.Abs(i));
                Stone(abovePages, .06f + grade * .01f);
            }
        if (grade > 4) Horns(V(.03f, h * .95f, 0), V(.24f, h * 1.3f, 0), V(.16f, h * 1.8f, 0), .09f, fitting);
        Wings(V(w, -.2f, 0), .7f);
    }

    private void HalfOfBook(int s, float w, float h)
    {
        // Here u runs from the spine to the outer edge and v from bottom to top. The square of u
        // curves the leaf up toward its edge, and s mirrors it.
        Vector3 Leaf(float u, float v, float lift) => V((u * w + .02f) * s, (v * 2 - 1) * h, .10f * u * u + lift);
        Vector3 Cover(float u, float v)
        {
            // Reaches past the leaf by .04 of v at both ends, so the cover juts out around the
            // pages.
            var plain = Leaf(u * 1.08f, v * 1.08f - .04f, -.045f);
            float end = v * 2 - 1, corners = end > 0 ? .45f : .2f;
            // From grade 3 the corners are drawn out: the upper outer one by 1.2 in x and 1.45 in
            // y, the lower one by 1.2 in both. The high powers keep the middle of the edges nearly
            // as it was.
            return grade < 3 ? plain : plain * V(1 + .2f * MathF.Pow(end, 4), 1 + corners * MathF.Pow(u, 3), 1);
        }
        var cover = Forms.Sheet(8, 8, .05f, Cover);
        // The root moves the bulge toward the spine: the sine peaks near u .26 and is almost 0 at
        // the outer edge.
        var pages = Forms.Sheet(6, 2, .10f, (u, v) => Leaf(u * .97f, v * .94f + .03f, .035f + .055f * MathF.Sin(MathF.Sqrt(u) * 3.1f)));
        weapon.Add(cover, enamel);
        weapon.Add(pages, Paint.Cream);

        var cap = Forms.Lathe([new(.10f, -.03f), new(.10f, .03f)], 3).Turn(default, 90, 0, 0);
        var star = Forms.Loft(Forms.Star(4, .24f, .09f), (0, .04f), (1, 0), (0, -.04f)).Move(w * .55f * s, 0, -.05f);
        if (grade < 3)
            foreach (int end in BothSides) weapon.Add(cap.Move(w * 1.02f * s, h * .96f * end, .05f), fitting);
        else
        {
            // Follows Cover itself, so the trim fits the drawn-out corners too. The edge at u 0 is
            // left out, as the spine stands there.
            weapon.Add(Edging(t => Cover(t, 0)) + Edging(t => Cover(t, 1)) + Edging(t => Cover(1, t)), fitting);
            weapon.Add(star, fitting);
        }

        for (int i = 0; i < 5; i++)
        {
            // Five lines from .55 down to -.53 of h, the last one shorter, like the end of a
            // paragraph.
            var lineOfText = Block(V(w * .52f * s, h * (.55f - i * .27f), .135f), V(w * (i == 4 ? .18f : .30f), .022f, .02f));
            weapon.Add(lineOfText, Dye.Mix(0x8a6a9a, enamel, .3f), cell: .03f);
        }
    }

    private static Solid Edging(Func<float, Vector3> edge)
    {
        const int Steps = 6;
        // Seven points for six steps, so both ends of the edge are met. Without the cast, whole
        // division would put all but the last at 0.
        Vector3[] path = [.. Enumerable.Range(0, Steps + 1).Select(i => edge((float)i / Steps))];
        return Forms.Strand(path, [.. path.Select(_ => .05f)], .8f, V(0, 0, 5), 4, Steps * 2);
    }

    private void Rifle()
    {
        float length = 1.75f * grow;
        // Grade 1 shows the plain wood; each further grade adds .12 of the enamel, so grade 4 has
        // .36.
        int wood = Dye.Mix(Paint.Copper, enamel, (grade - 1) * .12f), steel = grade > 1 ? shine : 0x7a88a6;
        var stock = Limb(V(.06f, .02f, 0), V(-.02f, -.52f, 0), .07f, .09f);
        var butt = Block(V(-.07f, -.66f, 0), V(.16f, .14f, .06f), .05f);
        var breech = Block(V(.10f, .24f, 0), V(.10f, .30f, .075f), .04f);
        var forestock = Block(V(.055f, .78f, 0), V(.065f, .42f, .065f), .04f);
        // The muzzle is measured back from the length, so grow stretches the plain tube and leaves
        // the flare its size. The length has to stay above .22 for the points to keep their order.
        var barrel = Forms.Lathe([new(.055f, 0), new(.055f, length - .22f), new(.09f, length - .20f), new(.10f, length - .02f), new(.055f, length)], 10);
        weapon.Add(Clay.Melt(.06f, stock, butt), wood);
        weapon.Add(breech, steel);
        weapon.Add(forestock, wood);
        weapon.Add(barrel.Move(.14f, .45f, 0), Dye.Mix(steel, Paint.Pitch, .25f));

        var band = Hoop(.10f, .07f, .06f, 10);
        var triggerGuard = Eyelet(.09f, .05f, .03f, 10).Move(-.04f, .14f, -.025f);
        foreach (float y in (float[])[.58f, 1.05f]) weapon.Add(band.Move(.12f, y, 0), fitting);
        weapon.Add(triggerGuard, fitting);

        // Added to the sight's upper points and to the lens alike, so the lens stays at the tube's
        // end: y .52 at grade 1, .55 at grade 2.
        float longer = grade * .03f;
        var sight = Forms.Lathe([new(.05f, 0), new(.065f, .06f), new(.05f, .12f), new(.05f, .28f + longer), new(.075f, .36f + longer)], 10).Move(.28f, .12f, 0);
        var lens = Ball(V(.28f, .49f + longer, 0), V(.055f, .03f, .055f));
        weapon.Add(sight, fitting);
        weapon.Add(lens, gem);

        var secondBarrel = Forms.Lathe([new(.035f, 0), new(.035f, length * .55f)], 8).Move(.03f, 1.0f, 0);
        // The barrel is moved up by .45, so its muzzle is at length + .45: a blade starts .25
        // below it and ends .21 beyond, spreading sideways by the sign s.
        Solid Bayonet(int s) => Horn(V(.14f, length + .2f, .04f * s), V(.20f, length + .42f, .16f * s), V(.14f, length + .66f, .22f * s), .06f);
        if (grade > 2) weapon.Add(secondBarrel, steel);
        if (grade > 3)
            foreach (int s in BothSides) weapon.Add(Bayonet(s), fitting);
        if (grade > 1) Stone(V(.10f, .30f, .09f), .07f);
        FlankWings(V(.14f, 1.0f, .05f), .85f);
    }

    private void Handgun()
    {
        float length = .72f * grow;
        int wood = Dye.Mix(0x8a4a2c, enamel, (grade - 1) * .12f), steel = grade > 1 ? shine : 0x8a94ae;
        var butt = Clay.Melt(.05f, Limb(V(.10f, .06f, 0), V(-.10f, -.12f, 0), .065f, .08f), Ball(V(-.14f, -.15f, 0), .085f));
        var pommel = Ball(V(-.19f, -.19f, 0), .065f);
        var forestock = Block(V(.10f, .20f, 0), V(.065f, .22f, .06f), .035f);
        // The outline turns back inside at the end, which leaves the muzzle hollow to a depth of
        // .06.
        var barrel = Forms.Lathe(
            [new(.06f, 0), new(.055f, length - .16f), new(.08f, length - .10f), new(.125f, length), new(.07f, length), new(.05f, length - .06f)], 10);
        weapon.Add(butt, wood);
        weapon.Add(pommel, fitting);
        weapon.Add(forestock, wood);
        weapon.Add(barrel.Move(.17f, .14f, 0), steel);

        var band = Hoop(.085f, .05f, .05f, 10);
        var triggerGuard = Eyelet(.075f, .04f, .025f, 10).Move(0, .16f, -.02f);
        var hammer = Horn(V(.20f, .10f, 0), V(.30f, .06f, 0), V(.30f, -.04f, 0), .05f);
        foreach (float y in (float[])[.22f, .46f]) weapon.Add(band.Move(.165f, y, 0), fitting);
        weapon.Add(triggerGuard, fitting);
        weapon.Add(hammer, fitting);

        var secondBarrel = Forms.Lathe([new(.04f, 0), new(.04f, length * .75f), new(.07f, length * .86f)], 8).Move(.045f, .30f, 0);
        // With grow 1 the tip is at y .864, level with the muzzle at .86.
        var bayonet = Horn(V(.22f, length * .7f, 0), V(.36f, length * .85f, 0), V(.34f, length * 1.2f, 0), .06f);
        if (grade > 1) Stone(V(.11f, .22f, .07f), .055f);
        if (grade > 2) weapon.Add(secondBarrel, steel);
        if (grade > 4) weapon.Add(bayonet, fitting);
        FlankWings(V(.17f, .42f, .05f), .5f);
    }

    /// <summary>It stands across the hand: limbs up and down, its back at -x, string toward the archer.</summary>
    private void Bow()
    {
        Handle(-.18f, .18f, .06f);
        foreach (int s in BothSides) HalfOfBow(s);
        Stone(V(-.09f, 0, 0), .07f, GemAfter(0x35c76a));
    }

    private void HalfOfBow(int s)
    {
        // A point of this half: up is stretched by grow and mirrored by s, ahead leads away from
        // the archer, toward -x. For the upper half with grow 1, P(1.16, -.40) is x .40, y 1.16.
        Vector3 P(float up, float ahead) => V(-ahead, up * s * grow, 0);
        int wood = Dye.Mix(Paint.Leather, enamel, (grade - 1) * .14f);
        // The first point bypasses P: the handle ends at a fixed .18, and a grown limb must still
        // start inside it.
        var limb = Forms.Strand([V(-.02f, .14f * s, 0), P(.55f, .10f), P(.98f, -.16f), P(1.18f, -.40f), P(1.36f, -.34f)],
            [.075f, .095f, .075f, .05f, 0], .6f, V(3, 0, 0), 6, 10);
        var innerBand = Hoop(.085f, .08f, .06f, 8).Move(-.03f, .20f * s - .04f, 0);
        var outerBand = Hoop(.075f, .06f, .05f, 8).Turn(default, 0, 0, -34 * s).Move(.14f, .96f * s * grow - .03f, 0);
        // The second point does not depend on s, so the two halves of the string meet there.
        var bowstring = Forms.Strand([P(1.16f, -.40f), V(.42f, 0, 0)], [.012f, .012f], 1, V(0, 0, 5), 4, 1);
        // The sign turns the gradient over for the lower half, so both limbs pale toward their
        // tips.
        weapon.Add(limb, Upward(wood, Dye.Mix(wood, Bleach, .4f), 0, 1.2f * s));
        weapon.Add(innerBand, fitting);
        weapon.Add(outerBand, fitting);
        weapon.Add(bowstring, Paint.Ivory);

        var leaf = Horn(P(.45f, .14f), P(.62f, .34f), P(.94f, .36f), .075f);
        var outerLeaf = Horn(P(.85f, .02f), P(1.04f, .16f), P(1.30f, .10f), .065f);
        if (grade is > 1 and < Finest) weapon.Add(leaf, grade > 3 ? fitting : 0x6fd08a);
        if (grade > 3) weapon.Add(outerLeaf, fitting);
        if (grade > 4) Stone(P(.66f, .08f), .07f);
        // The angles mirror the wing: 35 and 28 degrees above, 145 and -28 below.
        Wing(P(.52f, .12f), .7f, 180, 90 - 55 * s, 28 * s);
    }

    /// <summary>Its belly is below the hand, its neck above.</summary>
    private void Lute()
    {
        int wood = Dye.Mix(0xe0913c, enamel, (grade - 1) * .10f);
        // Cut flat at the front, where the soundboard lies on it.
        var belly = Clay.Melt(.12f, Ball(V(0, -.42f, -.02f), V(.40f, .42f, .22f) * grow), Ball(V(0, -.05f, -.02f), V(.20f, .28f, .14f) * grow))
            .Below(V(0, 0, .02f), V(0, 0, 1));
        // Slightly larger balls than the belly's, of which a thin slab is kept: the board follows
        // the belly's outline and juts out a little. Change both pairs together.
        var soundboard = Clay.Melt(.12f, Ball(V(0, -.42f, .02f), V(.42f, .44f, .3f) * grow), Ball(V(0, -.05f, .02f), V(.22f, .30f, .3f) * grow))
            .Keep(Block(V(0, -.3f, .035f), V(1, 1, .028f)));
        // A lathe turns around y, so the disc is tipped by 90 degrees to face the player's front
        // before it is moved into place.
        var soundHole = Forms.Lathe([new(.13f, -.01f), new(.13f, .012f)], 14).Turn(default, 90, 0, 0).Move(0, -.32f, .062f);
        var rosette = Eyelet(.155f, .025f, .035f, 14).Move(0, -.32f, .055f);
        weapon.Add(belly, Dye.Mix(wood, 0x6a2a1a, .45f));
        weapon.Add(soundboard, wood);
        weapon.Add(soundHole, 0x5a2a20);
        weapon.Add(rosette, fitting);

        var neck = Block(V(0, .52f, .03f), V(.055f, .52f, .04f), .02f);
        // Leans back around the top of the neck. The pegs in StringLute are placed to match this
        // angle.
        var pegbox = Block(V(0, 1.12f, -.02f), V(.10f, .16f, .04f), .03f).Turn(V(0, 1.0f, 0), -22, 0, 0);
        weapon.Add(neck, grip);
        weapon.Add(pegbox, wood);
        StringLute();

        var feather = Forms.Strand([V(.03f, 1.20f, -.06f), V(.22f, 1.40f, -.05f), V(.30f, 1.70f, -.02f)], [.05f, .12f, 0], .25f, V(0, 1.3f, -4), 6, 6);
        weapon.Add(feather, grade > 2 ? gem : 0xff7aa8);
        if (grade > 1) Stone(V(0, 1.16f, .06f), .07f);
        if (grade > 2) LyreArms(wood);
        Wings(V(.4f, -.5f, 0), .7f);
    }

    /// <summary>They rise beside the neck and bear a yoke with strings of its own.</summary>
    private void LyreArms(int wood)
    {
        foreach (int s in BothSides)
        {
            // Starts inside the belly and passes the yoke's height of .66 near x .45, where the
            // yoke's ends lie.
            var arm = Curve([V(.18f * s, -.30f, 0), V(.54f * s, -.02f, 0), V(.40f * s, .42f, 0), V(.50f * s, .80f, 0), V(.78f * s, .82f, 0)],
                [.10f, .12f, .10f, .10f, 0]);
            weapon.Add(arm, Upward(wood, fitting, 0, .5f));
            if (grade > 3) Stone(V(.46f * s, .70f, .06f), .08f);
            for (int i = 1; i <= 2; i++)
            {
                // Two strings on each side, at about .13 and .26 from the middle, clear of the
                // neck; they end at the yoke.
                var gut = Forms.Strand([V(.13f * i * s, -.2f, .04f), V(.14f * i * s, .66f, .04f)], [.009f, .009f], 1, V(0, 0, -5), 3, 1);
                weapon.Add(gut, Paint.Ivory);
            }
        }
        var yoke = Limb(V(-.46f, .66f, 0), V(.46f, .66f, 0), .05f, .05f);
        weapon.Add(yoke, fitting);
    }

    private void StringLute()
    {
        foreach (int s in BothSides)
            for (int i = 0; i < 2; i++)
            {
                // The second pair sits .13 higher and .05 farther back, a slope of about 21
                // degrees, close to the pegbox's 22.
                var peg = Ball(V(.14f * s, 1.06f + i * .13f, -.03f - i * .05f), .045f);
                weapon.Add(peg, fitting, cell: .03f);
            }
        for (int i = -1; i <= 1; i++)
        {
            // From the bridge at y -.70 to the top of the neck, drawing together from .035 to .028
            // apart. Move the bridge and these ends together.
            var gut = Forms.Strand([V(i * .035f, -.70f, .09f), V(i * .028f, 1.02f, .085f)], [.007f, .007f], 1, V(0, 0, -5), 3, 1);
            weapon.Add(gut, Paint.Ivory);
        }
        var bridge = Block(V(0, -.70f, .08f), V(.14f, .03f, .03f), .01f);
        weapon.Add(bridge, grip);
    }
}
