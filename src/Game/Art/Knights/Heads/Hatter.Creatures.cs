/*
 * Builds the headgear that disguises a knight: hoods, a ghost sheet, a diver's bowl, a box, ears,
 * horns, feelers, feathers and a mane. Each builder shapes its pieces in head space, where y is up
 * and the face looks along +z, and adds them to the shared head in colours taken from design. The
 * round coverings all take their surface from Pod, so pieces set on them with Pod or with its
 * numbers follow the same curve. Paired parts are made in a loop over BothSides, where s is the
 * sign that mirrors x. Small helpers such as PodHood, Hairband and Coronet are shared between
 * builders, and the emblem decides some of the extras.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>Hoods, ears and horns that turn a knight into something else.</summary>
internal sealed partial class Hatter
{
    /// <summary>A place on a pod around the head, open in front. Back runs from the rim (61) to the nape (179).</summary>
    private static Vector3 Pod(float u, float back, float grow)
    {
        // u is a full turn about the front-to-back axis, starting at the top: u 0 is the crown and
        // u .25 the side at negative x. The sine of back gives the width of the ring and its
        // cosine the depth, so back 61 lies at z .48 and back 179 closes almost to a point at z
        // -1.12. Grow lifts the place off the surface, and a negative grow sinks it.
        float around = -u * MathF.Tau, turn = back * MathF.PI / 180, wide = MathF.Sin(turn);
        return V(MathF.Sin(around) * wide * (1.11f + grow), .74f + MathF.Cos(around) * wide * (1.04f + grow), MathF.Cos(turn) * (1.08f + grow) - .04f);
    }

    private void PodHood(Dye colour)
    {
        // v 0 to 1 becomes back 61 to 179, which leaves the face uncovered and stops one degree
        // short of the pole behind.
        var hood = Forms.Sheet(28, 8, .06f, (u, v) => Pod(u, 61 + 118 * v, 0));
        // Runs from back 59 to 64, so it reaches past the hood's edge at 61 on both sides and
        // hides it. It has the hood's 28 steps around, and it must move whenever the hood's front
        // edge does.
        var rim = Forms.Sheet(28, 1, .10f, (u, v) => Pod(u, 59 + 5 * v, .01f));
        head.Add(hood, colour);
        head.Add(rim, design.Trim);
    }

    /// <summary>Its emblem tells whose hood it is.</summary>
    private void Hood()
    {
        PodHood(Shaded(design.Cloth, 0x1a0a2c, .25f, .1f, 1.5f));
        FrontBadge(1.74f, .46f, .22f, -48);
        // Emblems without a case keep the plain hood and its badge.
        switch (design.Emblem)
        {
            case Emblem.Flame: DragonComb(); break;
            case Emblem.Bell: Fleece(); break;
            case Emblem.Feather: BirdFace(); break;
            case Emblem.Berry: Strawberry(); break;
        }
    }

    private void DragonComb()
    {
        // Five spines follow the pod's midline from 100 to 164 degrees, from just behind the crown
        // (y 1.76) down to the nape (y 1.03). The 1.04 and 1.08 are Pod's own radii and have to
        // follow them.
        for (int i = 0; i < 5; i++)
        {
            float turn = (100 + i * 16) * MathF.PI / 180;
            var at = V(0, .74f + MathF.Sin(turn) * 1.04f, MathF.Cos(turn) * 1.08f);
            // Subtracting the pod's centre height of .74 gives the direction outward from the
            // centre, so each spine stands off the curve. Its profile begins at -.05 to sink the
            // foot into the hood.
            var spine = Forms.Lathe([new(.15f, -.05f), new(0, .30f)], 4, depth: .4f).Turn(default, 0, 90, 0).Stand(at, at - V(0, .74f, 0));
            head.Add(spine, design.Trim);
        }
        foreach (int s in BothSides)
        {
            Vector3[] horn = [V(.50f * s, 1.62f, .12f), V(.66f * s, 1.92f, 0), V(.64f * s, 2.16f, -.22f)];
            Strand(horn, [.14f, .12f, 0], 1, design.Trim);
        }
    }

    private void Fleece()
    {
        // Successive curls turn by the golden angle while up falls from 1 to -.25, which spreads
        // them over the dome without rows. The Max keeps rounding from handing the square root a
        // negative number.
        for (int i = 0; i < 26; i++)
        {
            float turn = i * Maths.GoldenAngle, up = 1 - i / 20f, wide = MathF.Sqrt(MathF.Max(0, 1 - up * up));
            var curl = V(MathF.Sin(turn) * wide * 1.12f, .82f + up * 1.04f, MathF.Cos(turn) * wide * 1.08f);
            // Drops a curl that is both forward (z .45 or more) and low (y 1.5 or less), as it
            // would hang over the face. The first curl, at y 1.86, stays.
            bool clearsFace = curl.Z < .45f || curl.Y > 1.5f;
            if (clearsFace) head.Add(Ball(curl, .24f), design.Cloth, cell: .06f);
        }
        foreach (int s in BothSides)
        {
            // Pivots near the ear's inner end instead of its middle, so the root stays against the
            // head. The roll changes sign with s to keep the two ears mirrored.
            var ear = Ball(V(1.22f * s, 1.02f, .05f), V(.26f, .14f, .16f)).Turn(V(1.1f * s, 1, 0), 0, 0, -20 * s);
            head.Add(ear, design.Trim, cell: .045f);
        }
    }

    private void BirdFace()
    {
        // The profile starts at -.12, behind the standing point, so the beak's base is buried in
        // the hood while its tip points forward and slightly down.
        var beak = Forms.Lathe([new(.20f, -.12f), new(.13f, .16f), new(0, .46f)], 8).Stand(V(0, 1.44f, .82f), V(0, -.35f, 1));
        head.Add(beak, Paint.Brass);
        foreach (int s in BothSides)
        {
            var eye = Ball(V(.42f * s, 1.58f, .62f), .12f);
            head.Add(eye, Paint.Yellow, cell: .04f);
        }
        // Three plumes start close together and spread as they sweep back: x grows from .10 to .30
        // times i, so the middle one stays straight.
        for (int i = -1; i <= 1; i++)
        {
            Vector3[] tuft = [V(.10f * i, 1.74f, -.10f), V(.20f * i, 2.06f, -.24f), V(.30f * i, 2.16f, -.56f)];
            Strand(tuft, [.09f, .13f, 0], .4f, design.Cloth);
        }
    }

    private void Strawberry()
    {
        var top = V(0, 1.80f, -.04f);
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            // Each leaf rises from the shared centre to y 1.90 and then droops to 1.66, below
            // where it began. The -.04 in z is Pod's own offset, which keeps the ring centred on
            // the hood.
            Vector3[] leaf = [top, V(sin * .34f, 1.90f, cos * .34f - .04f), V(sin * .70f, 1.66f, cos * .70f - .04f)];
            Strand(leaf, [.06f, .19f, 0], .35f, design.Trim);
        }
        Vector3[] stalk = [top, V(.04f, 2.02f, -.06f), V(.16f, 2.16f, -.10f)];
        Strand(stalk, [.07f, .06f, .07f], 1, design.Trim);

        for (int i = 0; i < 16; i++)
        {
            // Each seed goes .31 of a turn further round and 6 degrees further back, so the seeds
            // spiral from 78 to 168 without lining up. Seed 4 has u 1.24, wrapped to .24, at back
            // 102. The grow of .03 lets them stand out of the surface.
            var seed = Ball(Pod(i * .31f % 1, 78 + i * 6, .03f), V(.045f, .06f, .045f));
            head.Add(seed, Paint.Butter, cell: .035f);
        }
    }

    private void Ghost()
    {
        // Back climbs from 60 to 179 while v goes from 0 to .72 and then holds, so it never passes
        // the nape; v .36 gives 119.5.
        var sheet = Forms.Sheet(28, 9, .05f, (u, v) => Pod(u, v < .72f ? 60 + v / .72f * 119 : 179, .02f));
        var rim = Forms.Sheet(28, 1, .11f, (u, v) => Pod(u, 57 + 7 * v, .02f));
        head.Add(sheet, Shaded(design.Cloth, 0x8a8ac0, .25f, 0, 1.4f));
        head.Add(rim, design.Cloth);

        foreach (int s in BothSides)
        {
            var at = V(.34f * s, 1.60f, .66f);
            // Tilts the eye about its own centre, so it leans with the curve of the brow without
            // leaving its place.
            var eye = Ball(at, V(.13f, .19f, .08f)).Turn(at, -38, 0, 0);
            head.Add(eye, Paint.Black, cell: .04f);
        }
        var mouth = Ball(V(0, 1.42f, .86f), V(.09f, .10f, .06f));
        head.Add(mouth, Paint.Black, cell: .035f);
        if (design.IsFemale) BigBow();
    }

    private void DiversBowl()
    {
        PodHood(Upward(Dye.Mix(design.Cloth, 0x3a1a1a, .3f), Lighter(design.Cloth, .15f), .1f, 1.7f));
        for (int i = 0; i < 8; i++)
        {
            // The half step puts the bolts 22.5 degrees to either side of the crown and 45 degrees
            // apart, with none at the very top. Back 60 lies on PodHood's rim, and grow .07 raises
            // them out of it.
            var bolt = Ball(Pod((i + .5f) / 8, 60, .07f), .08f);
            head.Add(bolt, Paint.Lamplight, cell: .035f);
        }
        foreach (int s in BothSides)
        {
            // The profile climbs the outside of the ring, crosses the lip at .10 and drops to a
            // closed disc at .04, which makes the pane sit recessed in its frame.
            var porthole = Forms.Lathe([new(.34f, -.06f), new(.36f, .08f), new(.26f, .10f), new(.24f, .04f), new(0, .04f)], 14);
            head.Add(porthole.Stand(V(1.08f * s, .86f, -.05f), V(s, .1f, 0)), design.Trim);
        }
        var valve = Forms.Lathe([new(.16f, 0), new(.12f, .14f), new(.20f, .20f), new(.16f, .30f), new(0, .32f)], 10).Move(0, 1.74f, -.05f);
        head.Add(valve, Paint.Lamplight);
    }

    private void CardboardBox()
    {
        static Clay EyeHole(int s) => Ball(V(.37f * s, .66f, 1.05f), V(.28f, .34f, .3f));
        // Sizes are half extents. The hollow reaches y -.30, below the box's -.22, so the bottom
        // is open for the head, and it leaves walls .07 thick and a roof of .08. Change both
        // blocks together.
        var hollow = Block(V(0, .70f, 0), V(1.05f, 1.0f, .99f));
        // Each eye hole spans z .75 to 1.35 and so goes right through the front wall, which lies
        // between .99 and 1.06.
        var box = Block(V(0, .78f, 0), V(1.12f, 1.0f, 1.06f), .04f).Cut(hollow).Cut(EyeHole(-1)).Cut(EyeHole(1));
        var tape = Block(V(0, 1.79f, 0), V(.12f, .015f, 1.07f));
        head.Add(box, Shaded(design.Cloth, 0x5a3a2a, .25f, -.2f, 1.6f), cell: .05f);
        head.Add(tape, Lighter(design.Cloth, .4f));
        FrontBadge(1.40f, 1.07f, .24f, 0);

        foreach (int s in BothSides)
        {
            // Here s mirrors z, not x, giving one flap in front and one behind. Each starts at the
            // box's top edge, y 1.78, and opens outward as it rises to 2.20.
            var flap = Forms.Sheet(1, 1, .04f, (u, v) => V((u * 2 - 1) * 1.08f, 1.78f + v * .42f, (1.05f + v * .30f) * s));
            head.Add(flap, design.Cloth);
        }
    }

    private void RoundEars()
    {
        foreach (int s in BothSides)
        {
            var ear = Ball(V(.72f * s, 1.56f, 0), V(.36f, .37f, .18f));
            // Set .12 forward, its front comes to z .22 against the outer ear's .18, so the lining
            // shows from the front only.
            var innerEar = Ball(V(.73f * s, 1.55f, .12f), V(.23f, .24f, .10f));
            head.Add(ear, design.Cloth, cell: .05f);
            head.Add(innerEar, design.Trim, cell: .045f);
        }
        Hairband(design.Cloth);
    }

    private void PointedEars()
    {
        foreach (int s in BothSides)
        {
            var root = V(.62f * s, 1.44f, .02f);
            // Normalised so that multiples of it are true distances along the ear: the fade below
            // begins .35 above the root and ends at .7, just short of the tip at .74.
            var up = Vector3.Normalize(V(.40f * s, 1, .05f));
            var ear = Forms.Lathe([new(.36f, -.12f), new(.33f, .14f), new(.18f, .48f), new(0, .74f)], 10, depth: .5f, crease: .3f);
            var innerEar = Forms.Lathe([new(.23f, -.10f), new(.20f, .14f), new(.10f, .40f), new(0, .56f)], 8, depth: .5f, crease: .3f);
            var darkTipped = Dye.Fade(design.Cloth, Dye.Mix(design.Cloth, Paint.Pitch, .35f), root + up * .35f, root + up * .7f);
            head.Add(ear.Stand(root, up), darkTipped);
            head.Add(innerEar.Stand(root + V(0, .01f, .11f), up), design.Trim);
        }
        Hairband(design.Cloth);
    }

    private void LongEars()
    {
        foreach (int s in BothSides)
        {
            // Only the ear at negative x flops. Its third point falls to y 2.27 and its tip to
            // 2.18, out at x -1.43, while the other ear stands up to 3.02. The first two points
            // ignore droop, so both ears leave the head alike.
            float droop = s < 0 ? .35f : 0;
            Vector3[] path =
            [
                V(.34f * s, 1.56f, 0), V(.48f * s, 2.10f, -.06f),
                V((.62f + droop) * s, 2.62f - droop, -.10f), V((.66f + droop * 2.2f) * s, 3.02f - droop * 2.4f, -.06f),
            ];
            var ear = Forms.Strand(path, [.18f, .25f, .24f, .06f], .45f, V(0, 2, 9), 8, 9, crease: .2f);
            // Follows the outer ear's path, shifted .085 forward and with narrower widths, so the
            // lining bends with the ear whichever side it is on.
            var innerEar = Forms.Strand([.. path.Select(p => p + V(0, .02f, .085f))], [.08f, .15f, .14f, .02f], .4f, V(0, 2, 9), 8, 9, crease: .2f);
            head.Add(ear, design.Cloth);
            head.Add(innerEar, design.Trim);
        }
        Hairband(design.Trim);
    }

    private void Hairband(int colour) => Band(1.28f, .08f, 1.02f, colour, -14);

    private void DragonHorns()
    {
        foreach (int s in BothSides)
        {
            var horn = Forms.Strand([V(.62f * s, 1.36f, .18f), V(1.02f * s, 1.74f, .02f), V(1.20f * s, 2.14f, -.44f), V(.98f * s, 2.52f, -.86f)],
                [.23f, .20f, .14f, 0], 1, V(0, 1.2f, 0), 8, 9, crease: .3f);
            Vector3[] fin = [V(.94f * s, 1.10f, -.10f), V(1.24f * s, 1.20f, -.34f), V(1.46f * s, 1.42f, -.62f)];
            // The two heights lie within the horn's own rise from 1.36 to 2.52, so they need to
            // move with its path.
            head.Add(horn, Upward(design.Cloth, design.Trim, 1.4f, 2.3f));
            Strand(fin, [.10f, .16f, 0], .35f, design.Cloth);
        }
        Band(1.22f, .14f, 1.05f, design.Trim, -10);
        // The band beneath is already in trim, so the badge is given the cloth colour.
        FrontBadge(1.38f, 1.06f, .22f, -14, design.Cloth);
    }

    private void Antlers()
    {
        foreach (int s in BothSides)
        {
            Vector3[] beam = [V(.46f * s, 1.48f, .04f), V(.80f * s, 1.92f, -.02f), V(1.30f * s, 2.16f, -.06f), V(1.48f * s, 2.72f, 0)];
            // Both tines start on the beam, this one by its second point and the outer one just
            // before its third. Move the beam and their first points must follow, or they float
            // free.
            Vector3[] innerTine = [V(.82f * s, 1.94f, -.02f), V(.78f * s, 2.26f, .06f), V(.90f * s, 2.60f, .12f)];
            Vector3[] outerTine = [V(1.22f * s, 2.12f, -.05f), V(1.60f * s, 2.14f, .04f), V(1.86f * s, 2.38f, .10f)];
            Strand(beam, [.13f, .11f, .09f, 0], 1, design.Trim);
            Strand(innerTine, [.09f, .07f, 0], 1, design.Trim);
            Strand(outerTine, [.08f, .06f, 0], 1, design.Trim);
        }
        Wreath();
    }

    private void Feelers()
    {
        Band(1.28f, .10f, 1.02f, design.Trim, -12);
        foreach (int s in BothSides)
        {
            Vector3[] stalk = [V(.26f * s, 1.58f, .20f), V(.42f * s, 2.06f, .24f), V(.74f * s, 2.36f, .34f)];
            // Centred just beyond the stalk's last point and much wider than it, so the knob
            // swallows the stalk's blunt end.
            var knob = Ball(V(.78f * s, 2.40f, .36f), .17f);
            Strand(stalk, [.045f, .04f, .04f], 1, design.Trim);
            head.Add(knob, design.Cloth, cell: .04f);
        }

        // Everything after this line is for the Button emblem alone, so anything meant for all
        // feelers belongs above it.
        if (design.Emblem != Emblem.Button) return;
        for (int i = -1; i <= 1; i++)
        {
            var spot = Ball(Skull.At(i * 52, 60 - MathF.Abs(i) * 8, .2f), .13f);
            head.Add(spot, design.Trim, cell: .04f);
        }
    }

    private void FrogEyes()
    {
        // The cutting plane leans: its edge is at y 1.06 above the face, at z .75, and falls to
        // about .61 at z -.75, so the cap covers more of the back.
        var cap = Skull.Clay(.21f).Below(V(0, 1.06f, .75f), V(0, -1, .30f), .02f);
        head.Add(cap, design.Cloth, cell: .05f);
        foreach (int s in BothSides)
        {
            // The three balls overlap, and each reaches further forward than the last: lid to z
            // .63, eye to .685, pupil to .71. A smaller step would bury the inner ones.
            var lid = Ball(V(.50f * s, 1.68f, .30f), .33f);
            var eye = Ball(V(.51f * s, 1.72f, .42f), .265f);
            var pupil = Ball(V(.50f * s, 1.73f, .56f), V(.15f, .18f, .15f));
            head.Add(lid, design.Cloth, cell: .045f);
            head.Add(eye, Paint.Blank, cell: .045f);
            head.Add(pupil, Paint.Pitch, cell: .035f);
        }
        Coronet(V(0, 1.82f, -.10f));
    }

    private void Coronet(Vector3 at)
    {
        var circlet = Forms.Tube(.24f, .27f, .14f, .05f, 12).Move(at);
        head.Add(circlet, design.Trim);
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            // Stands on the circlet's upper part, .11 above its centre, so the points travel with
            // whatever place the caller gives.
            var point = Forms.Lathe([new(.08f, 0), new(0, .20f)], 4).Move(at + V(sin * .23f, .11f, cos * .23f));
            head.Add(point, design.Trim);
        }
    }

    private void Feathers()
    {
        Band(1.26f, .13f, 1.03f, design.Trim, -12);
        for (int i = -4; i <= 4; i++)
        {
            // t runs from -1 to 1 and its square shortens both sides alike: the middle feather
            // rises 1.05 and the outermost .63. The roots drop down the skull by the same rule,
            // from 62 to 46.
            float t = i / 4f, tall = 1.05f - t * t * .42f;
            var root = Skull.At(i * 13, 62 - t * t * 16, .12f);
            var tip = V(root.X * 1.5f + t * .62f, root.Y + tall, -.36f - t * t * .2f);
            var bend = (root + tip) / 2 + V(t * .10f, .04f, .16f);
            var feather = Forms.Strand([root, bend, tip], [.08f, .19f, 0], .3f, V(0, 1, 6), 6, 7, crease: .2f);
            var peacockEye = Ball(Vector3.Lerp(bend, tip, .35f) + V(0, 0, .04f), V(.10f, .13f, .05f));
            // A negative odd i leaves -1, not 1, so the test is against 0 and the colours
            // alternate alike on both sides.
            int vane = i % 2 == 0 ? design.Cloth : Dye.Mix(design.Cloth, design.Trim, .35f);
            head.Add(feather, Dye.Fade(vane, design.Trim, bend, tip));
            if (design.Emblem == Emblem.Eye) head.Add(peacockEye, design.Accent, cell: .035f);
        }
        FrontBadge(1.40f, 1.06f, .18f, -12, design.Accent);
    }

    private void LionMane()
    {
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 15; i++)
            {
                // Fifteen tufts stand 24 degrees apart, and the second row is shifted by 12 to
                // fill the gaps of the first.
                float around = (i + row * .5f) / 15;
                // The root lies just under the hood's surface, then back and grow increase
                // together, so each tuft bursts outward and sweeps to the rear. Row 0 goes from
                // back 66 to 96, row 1 from 88 to 128.
                Vector3 root = Pod(around, 66 + row * 22, -.02f), bend = Pod(around, 74 + row * 24, .26f), tip = Pod(around, 96 + row * 32, .52f - row * .06f);
                var tuft = Forms.Strand([root, bend, tip], [.14f, .22f, 0], .55f, V(0, .74f, 0), 6, 5, ridge: .3f);
                head.Add(tuft, Dye.Fade(design.Cloth, Dye.Mix(design.Cloth, design.Trim, .45f), root, tip));
            }
        var hood = Forms.Sheet(20, 7, .06f, (u, v) => Pod(u, 64 + 115 * v, 0));
        head.Add(hood, Dye.Mix(design.Cloth, design.Trim, .25f));
        // Brings its own hairband as well as the ears.
        RoundEars();
    }
}
