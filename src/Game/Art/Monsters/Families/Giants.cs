/*
 * Builds the designs of six giants, chosen by number through Design. Each builder first makes a
 * Frame with the colours, head measure, shoulder and fist, and passes it with a face and a Sculpt
 * delegate to Raise, which sets the joints from it. When Sculpt runs, it adds the body and hands
 * the same Frame to the helpers Head, Beard and Arms, so shapes and joints stay in line. A change
 * to a Frame therefore moves both. Egbert is the exception: he is one egg, shapes his own head and
 * moves its joint.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>Those for whom it takes a whole clan. Each is known by its outline alone. The Great Achoo also ends every first dream.</summary>
internal static class Giants
{
    /// <summary>
    /// Passed on as the Scale of each giant. The coordinates in this class are unscaled, for a
    /// figure given a Height of 4.
    /// </summary>
    private const float Size = 4.2f;
    private const int Boots = 0x5a3a44;

    /// <summary>What a giant's head and arms are made by.</summary>
    /// <param name="Brow">The height of the head's middle.</param>
    /// <param name="Head">How large the head is.</param>
    private sealed record Frame(int Skin, int Cloth, float Brow, float Head, Vector3 Shoulder, Vector3 Fist)
    {
        /// <summary>
        /// Half way from Cloth to a dark tone. It is worked out at each read, so a "with" copy that
        /// changes Cloth also changes its Dark.
        /// </summary>
        public int Dark => Dye.Mix(Cloth, 0x1f1a48, .5f);

        /// <summary>A place on the head, from its middle and in its size.</summary>
        public Vector3 At(float x, float y, float z) => V(0, Brow, 0) + V(x, y, z) * Head;
    }

    /// <summary>
    /// Makes a new design at each call and returns null for a number that isn't listed, so callers
    /// must check. A new giant needs its line here to be reachable.
    /// </summary>
    public static MonsterDesign? Design(int number) => number switch
    {
        1100 => Bumblestomp(),
        1101 => Thunderknees(),
        1102 => Granny(),
        1103 => Achoo(),
        1122 => Hailbeard(),
        1123 => Egbert(),
        _ => null,
    };

    /// <summary>A bee: all belly and boots, between wings that could never bear it.</summary>
    private static MonsterDesign Bumblestomp()
    {
        // Shoulder and Fist are given for the right side only, with x above 0; Pair makes the left
        // arm from them.
        var b = new Frame(Paint.Apricot, Paint.Gold, 3.3f, .85f, V(1.35f, 2.2f, .3f), V(2.0f, 1.35f, .7f));
        return Raise(b, new(Eyes.Bead, Mouth.Grin) { Scowl = .3f, Blush = 0xffa060 }, Sculpt);

        void Sculpt(Figure f)
        {
            var belly = Ball(V(0, 1.65f, 0), V(1.6f, 1.2f, 1.3f));
            var ruff = Ring(V(0, 2.6f, .1f), .85f, .3f);
            // Leg and shoe are melted together and hang on one joint, so the boot swings with the
            // leg and has no ankle.
            var boot = Clay.Melt(.2f, Limb(V(.85f, .8f, .1f), V(.95f, .3f, .2f), .42f, .48f), Ball(V(1.0f, .3f, .65f), V(.62f, .36f, .85f)));
            f.Add(belly, b.Cloth, Joint.Heart);
            f.Add(ruff, Paint.Cream, Joint.Heart);
            f.Pair(boot, Boots, Joint.LegR);

            // Points given through At are in head sizes from the head's middle. With Brow 3.3 and
            // Head .85 the first one lands at about (.30, 3.98, .09), so the feelers follow if
            // either value changes.
            var feeler = Forms.Strand([b.At(.35f, .8f, .1f), b.At(.6f, 1.5f, .2f), b.At(1.1f, 1.7f, .5f)], [.08f, .07f, .06f], 1, V(0, 4, 0), 5, 4);
            var feelerKnob = Ball(b.At(1.15f, 1.72f, .52f), .2f);
            f.Pair(feeler, Paint.Black, Joint.Tip);
            f.Pair(feelerKnob, b.Cloth, Joint.Tip);

            var gauze = Dye.Fade(Paint.Sky, Paint.White, V(0, 2.2f, 0), V(0, 3.8f, 0));
            // The wings hang on Heart, not on the arm joints, because Arms uses those for the
            // sleeves. They go with the body and not with a blow.
            var wing = Wing(V(.95f, 2.75f, -.65f), V(2.4f, 4.0f, -.8f), .52f);
            var hindWing = Wing(V(1.2f, 2.55f, -.75f), V(2.6f, 2.6f, -.9f), .36f);
            f.Pair(wing, gauze, Joint.Heart);
            f.Pair(hindWing, gauze, Joint.Heart);

            foreach (float y in (float[])[1.1f, 1.85f])
            {
                // The belly is grown by .04 and cut down to a flat slab about y, which leaves a
                // band that follows its curve and stands .04 proud. Without the growth, band and
                // belly would share one surface.
                var stripe = belly.Grow(.04f).Keep(Block(V(0, y, 0), V(2, .19f, 2)));
                f.Add(stripe, Paint.Black, Joint.Heart);
            }

            Head(f, b, nose: .2f);
            Arms(f, b, Paint.Black, sleeve: .24f, fist: .48f);
        }

        // Half an oval's width at even steps of its turn.
        static Solid Wing(Vector3 root, Vector3 tip, float width)
        {
            // Nine pairs of sine and cosine from 0 to half a turn. The cosine places a point
            // between root and tip, the sine gives its width. Step 0 is the root with width 0,
            // step 4 the middle with full width, step 8 the tip with almost 0. Step 2 lies only
            // .15 along but already has .71 of the width, so points crowd at the ends, where the
            // outline bends most.
            var oval = Enumerable.Range(0, 9).Select(i => MathF.SinCos(i * MathF.PI / 8)).ToArray();
            Vector3[] path = [.. oval.Select(o => Vector3.Lerp(root, tip, (1 - o.Cos) / 2))];
            return Forms.Strand(path, [.. oval.Select(o => o.Sin * width)], .12f, V(0, 3, 20), 10, 16);
        }
    }

    /// <summary>A thundercloud on two long legs.</summary>
    private static MonsterDesign Thunderknees()
    {
        var b = new Frame(0xb0bcf0, 0x5a4fa8, 3.5f, .72f, V(.7f, 2.75f, 0), V(1.95f, 2.5f, .45f));
        // Raise puts the hip at .8, far too low for these legs, so Leg is set to the point where
        // the thigh starts. Heart goes up to 2 with the trunk.
        return Raise(b, new(Eyes.Moon, Mouth.Frown) { Scowl = .7f }, Sculpt) with { Leg = V(.4f, 2.1f, 0), Heart = V(0, 2, 0) };

        void Sculpt(Figure f)
        {
            var trunk = Ball(V(0, 2.45f, 0), V(.8f, .62f, .6f));
            var knee = V(1.3f, 1.3f, .45f);
            // Thigh and shin share the knee point and the radius .2 there, so they meet without a
            // step. Leg, kneecap and shoe all hang on LegR, so the knee stays bent as it is
            // sculpted.
            var leg = Clay.Join(Limb(V(.4f, 2.1f, 0), knee, .27f, .2f), Limb(knee, V(.85f, .2f, 0), .2f, .16f));
            var kneecap = Ball(knee, .46f);
            var shoe = Ball(V(.95f, .18f, .35f), V(.36f, .2f, .7f));
            f.Add(trunk, b.Cloth, Joint.Heart);
            f.Pair(leg, b.Dark, Joint.LegR);
            f.Pair(kneecap, Paint.Gold, Joint.LegR);
            f.Pair(shoe, Boots, Joint.LegR);

            // The lobes differ from left to right, so they are placed singly, while the bolt below
            // is paired and hangs on both sides.
            var cloud = Clay.Melt(
                .15f,
                Ball(V(0, 4.45f, -.2f), V(1.4f, .5f, .85f)),
                Ball(V(1.45f, 4.3f, -.1f), V(.9f, .42f, .65f)),
                Ball(V(-1.5f, 4.35f, -.15f), V(.95f, .46f, .65f)),
                Ball(V(.45f, 4.85f, -.3f), V(.8f, .48f, .6f)));
            var bolt = Plate([new(.1f, .6f), new(-.3f, -.05f), new(0, -.02f), new(-.15f, -.65f), new(.34f, .12f), new(.05f, .1f), new(.32f, .6f)], .08f);
            f.Add(cloud, Dye.Fade(0x5a4f98, 0xd0c8f8, V(0, 4, 0), V(0, 5, 0)), Joint.Tip);
            f.Pair(bolt.Move(1.4f, 3.55f, .3f), 0xffe04a, Joint.Tip);
            Head(f, b, nose: .3f);
            // The .9 is a length in head sizes, not in the figure's units.
            Beard(f, b, .9f, Paint.White);
            Arms(f, b, b.Cloth, sleeve: .2f, fist: .38f);
        }
    }

    /// <summary>A mountain in a shawl of snow, with firs on her hem and her knitting in her hair.</summary>
    private static MonsterDesign Granny()
    {
        var b = new Frame(0xf8d0b8, 0x5a98d8, 3.45f, .78f, V(.8f, 2.55f, .2f), V(1.75f, 2.35f, .8f));
        return Raise(b, new(Eyes.Moon, Mouth.Grin) { Scowl = .35f, Droop = .3f, Blush = 0xffa090 }, Sculpt);

        void Sculpt(Figure f)
        {
            // The profile doesn't return to radius 0, so the skirt ends open at height 2.95. The
            // lower ball of the head reaches down to about 2.63 and fills the opening.
            var skirt = Forms.Lathe([new(0, 0), new(2.5f, 0), new(2.05f, .6f), new(1.3f, 1.8f), new(.55f, 2.95f)], 9, depth: .72f);
            f.Add(skirt, Dye.Fade(b.Dark, b.Cloth, V(0, 0, 0), V(0, 1.6f, 0)), Joint.Heart);

            var hair = Clay.Melt(.1f, Ball(b.At(0, .48f, -.22f), V(1.2f, .72f, 1) * b.Head), Ball(b.At(0, 1.35f, -.2f), .42f));
            // Runs from x -.7 across the middle to 1.15, so the mirrored copy from Pair crosses
            // it. The knob uses the same end point.
            var needle = Limb(b.At(-.7f, .95f, -.2f), b.At(1.15f, 1.95f, -.2f), .05f, .05f);
            var needleKnob = Ball(b.At(1.15f, 1.95f, -.2f), .13f);
            f.Add(hair, Dye.Fade(0xb8c0e8, Paint.White, V(0, 3.4f, 0), V(0, 4.3f, 0)), Joint.Head);
            f.Pair(needle, Paint.Gold, Joint.Head);
            f.Pair(needleKnob, 0x58b078, Joint.Head);

            // The angles go in steps of .52, nearly 30 degrees, from -89 to 89, so snow and firs
            // cover just the front half of the skirt. Even steps get long drifts and short firs,
            // odd ones the reverse; a negative odd i leaves -1, which also counts as not 0.
            for (int i = -3; i <= 3; i++)
            {
                var (sin, cos) = MathF.SinCos(i * .52f);
                var drift = Limb(V(sin * .5f, 2.65f, cos * .36f), V(sin * 1.2f, i % 2 == 0 ? 1.6f : 1.85f, cos * .9f), .34f, .3f);
                var fir = Spike(V(sin * 2.15f, .3f, cos * 1.55f), V(sin * .2f, 1, cos * .2f), .3f, i % 2 == 0 ? .7f : 1);
                f.Add(drift, Paint.White, Joint.Heart);
                f.Add(fir, 0x3a8a68, Joint.Heart);
            }

            Head(f, b, nose: .24f);
            // Arms colours the hands with Skin, so a copy of the frame with white skin gives her
            // white mittens. Head was given b itself and keeps the real skin.
            Arms(f, b with { Skin = Paint.White }, b.Cloth, sleeve: .26f, fist: .52f);
        }
    }

    /// <summary>A nightcap, a thermometer, a scarf, a handkerchief: he should be in bed.</summary>
    private static MonsterDesign Achoo()
    {
        // With Head at 1, the offsets given to At are plain units here.
        var b = new Frame(0xf0b090, 0x5aa88a, 3.15f, 1, V(1.2f, 2.2f, 0), V(2.1f, 1.0f, .38f));
        return Raise(b, new(Eyes.Moon, Mouth.Open) { Scowl = -.2f, Droop = .34f, Blush = 0xff7a6a }, Sculpt, Blow.Spit);

        void Sculpt(Figure f)
        {
            var gown = Clay.Melt(.5f, Ball(V(0, 1.35f, 0), V(1.4f, 1.05f, 1.1f)), Ball(V(0, 2.05f, -.05f), V(1.3f, .62f, .85f)));
            var leg = Limb(V(.65f, .75f, 0), V(.72f, .35f, .05f), .48f, .42f);
            var slipper = Ball(V(.78f, .22f, .35f), V(.5f, .26f, .7f));
            f.Add(gown, Dye.Fade(b.Dark, b.Cloth, V(0, .4f, 0), V(0, 2, 0)), Joint.Heart);
            f.Pair(leg, b.Dark, Joint.LegR);
            f.Pair(slipper, Boots, Joint.LegR);

            var hair = Ball(b.At(.95f, .5f, -.15f), V(.4f, .36f, .6f));
            f.Pair(hair, 0xc8703a, Joint.Head);
            f.Scarf(V(0, 2.25f, .1f), 1.0f, Paint.Berry);
            f.Nightcap(V(0, 3.95f, 0), .85f, 0x6a7ad8);

            // Hangs on Head and so does its bulb, whereas the nose made in Head hangs on Jaw.
            var thermometer = Limb(V(.3f, 2.5f, 1.05f), V(.95f, 2.72f, 1.75f), .07f, .07f);
            var thermometerBulb = Ball(V(.98f, 2.73f, 1.78f), .12f);
            // Computes each point of the cloth from u and v; the sine ripples it in depth by .12
            // either way. Its first corner is (-2.5, 1.1, .85), beside the left fist at (-2.1, 1,
            // .38). It is added and not paired, so only the left hand holds one.
            var handkerchief = Forms.Sheet(5, 4, .05f, (u, v) => V(-2.5f + u, 1.1f - v * .95f, .85f + .12f * MathF.Sin(u * 9)));
            f.Add(thermometer, Paint.White, Joint.Head);
            f.Add(thermometerBulb, 0xff3a4a, Joint.Head);
            f.Add(handkerchief, Paint.White, Joint.HandL);
            Head(f, b, nose: .55f);
            Arms(f, b, b.Cloth, sleeve: .42f, fist: .52f);
        }
    }

    /// <summary>All shoulders, bristling with ice, and a beard down to his little feet.</summary>
    private static MonsterDesign Hailbeard()
    {
        var b = new Frame(0xb8d8f8, 0x3a5ab0, 3.35f, .78f, V(1.6f, 2.9f, 0), V(2.15f, .85f, .5f));
        return Raise(b, new(Eyes.Moon, Mouth.None) { Scowl = .6f, Iris = 0xb8f4ff }, Sculpt);

        void Sculpt(Figure f)
        {
            var chest = Clay.Melt(.5f, Ball(V(0, 2.5f, -.2f), V(1.7f, .8f, .9f)), Ball(V(0, 1.3f, -.1f), V(.7f, .8f, .6f)));
            var leg = Limb(V(.45f, .8f, 0), V(.6f, .25f, .05f), .3f, .26f);
            var boot = Ball(V(.68f, .16f, .25f), V(.34f, .2f, .5f));
            f.Add(chest, Dye.Fade(b.Dark, b.Cloth, V(0, .8f, 0), V(0, 2.6f, 0)), Joint.Heart);
            f.Pair(leg, b.Dark, Joint.LegR);
            f.Pair(boot, Boots, Joint.LegR);

            // The fade is tied to heights of the figure and not to one icicle, so with the same
            // dye the higher points come out whiter.
            var ice = Dye.Fade(0x6ab8f8, Paint.White, V(0, 3, 0), V(0, 4.6f, 0));
            for (int i = 0; i < 3; i++)
            {
                // Each step further out starts lower, leans more and is shorter: the sideways lean
                // goes .25, .7, 1.15 and the length 1.75, 1.45, 1.15.
                var shoulderIcicle = Spike(V(1.25f + .3f * i, 3.1f - .1f * i, -.1f), V(.25f + .45f * i, 1, 0), .36f, 1.75f - .3f * i);
                f.Pair(shoulderIcicle, ice, Joint.Heart);
            }

            for (int i = -2; i <= 2; i++)
            {
                // The middle icicle stands upright with length 1.05; its neighbours lean away and
                // measure .85, the outermost .65.
                var headIcicle = Spike(b.At(.36f * i, .65f, .15f), V(.2f * i, 1, 0), .2f, 1.05f - .2f * Math.Abs(i));
                f.Add(headIcicle, ice, Joint.Head);
            }

            Head(f, b, nose: .3f);
            Beard(f, b, 2.8f, Dye.Fade(0x7ab0f8, Paint.White, V(0, .4f, 0), V(0, 2.4f, 0)));
            Arms(f, b, b.Cloth, sleeve: .5f, fist: .68f);
        }
    }

    /// <summary>An egg in its cup, with a spoon, and one eye that never shuts.</summary>
    private static MonsterDesign Egbert()
    {
        var b = new Frame(Paint.Parchment, 0x48a8b8, 3.2f, 1.1f, V(1.2f, 1.9f, .1f), V(2.1f, 1.6f, .5f));
        // Raise leaves the eye and mouth positions of a Cyclops face alone, so they must be given
        // in full here. Lid and MouthSize would still be overwritten.
        var face = new FaceDesign(Eyes.Cyclops, Mouth.Line) { Scowl = 0, Droop = .02f, Iris = 0x6ac8a0, EyeSize = .6f, EyeY = .14f, MouthY = -.7f };
        // The whole egg hangs on Head, so this joint is lowered to 1.9, within the cup, and the
        // egg rocks there instead of at a neck.
        return Raise(b, face, Sculpt) with { Head = V(0, 1.9f, 0) };

        void Sculpt(Figure f)
        {
            var egg = Clay.Melt(.6f, Ball(V(0, 2.8f, 0), V(1.35f, 1.3f, 1.2f)), Ball(V(0, 3.85f, 0), V(.85f, 1, .8f)));
            // Head is not called for this giant, so Face and Skin are called here, in the same
            // order as there.
            f.Face(0, b.Brow, 1.15f);
            f.Skin(egg, Dye.Fade(0xe0c890, Paint.Cream, V(0, 2, 0), V(0, 3.6f, 0)), Joint.Head);

            var cup = Forms.Lathe([new(0, 0), new(1.15f, 0), new(1.05f, .2f), new(.3f, .5f), new(.3f, .9f), new(1.15f, 1.4f), new(1.42f, 2.15f)], 16);
            var cupRim = Ring(V(0, 2.12f, 0), 1.38f, .11f);
            f.Add(cup, Dye.Fade(b.Dark, b.Cloth, V(0, 0, 0), V(0, 1.6f, 0)), Joint.Heart);
            f.Add(cupRim, Paint.Gold, Joint.Heart);

            // The handle passes through the right fist: at the fist's height, 1.6, it stands at
            // about x 2.14, z .55. It is added to HandR alone, so he has one spoon.
            var spoon = Clay.Melt(.1f, Limb(V(2.1f, .9f, .55f), V(2.25f, 3.4f, .55f), .09f, .07f), Ball(V(2.28f, 3.85f, .55f), V(.4f, .58f, .12f)));
            f.Add(spoon, 0xd8e0f0, Joint.HandR);
            Arms(f, b with { Skin = Paint.White }, b.Dark, sleeve: .13f, fist: .36f);
        }
    }

    /// <summary>
    /// Face values come from two sides. Scowl, Droop, Blush and Iris stay as the builder gave them;
    /// Lid, MouthSize and the face's Size are overwritten for each giant; eye size and the eye and
    /// mouth positions are overwritten unless the eyes are Cyclops. Head, Jaw and Tip are taken
    /// from At, so they follow Brow and Head: Achoo's head turns at 3.15 - .85 = 2.3, near the
    /// neck. The returned record can still be adjusted by "with", as Thunderknees and Egbert do.
    /// </summary>
    private static MonsterDesign Raise(Frame b, FaceDesign face, Action<Figure> sculpt, Blow blow = Blow.Throw) => new(b.Cloth, sculpt)
    {
        Face = (face.Eyes == Eyes.Cyclops ? face : face with { EyeSize = .26f, Apart = .4f, EyeY = .22f, MouthY = -.5f })
            with { Size = 512, Lid = Dye.Mix(b.Skin, Paint.Dusk, .65f), MouthSize = .36f },
        Temper = new(Walk.March, blow) { Softness = .6f, Weight = 2.6f, Sway = .7f },
        Scale = Size,
        Girth = 1.4f,
        Height = 4,
        Heart = V(0, .8f, 0),
        Head = b.At(0, -.85f, 0),
        Jaw = b.At(0, -.2f, .9f),
        Tip = b.At(0, .75f, 0),
        Arm = b.Shoulder,
        Hand = b.Fist,
        Leg = V(.65f, .8f, 0),
        FirePoints = (Joint.Jaw, Joint.HandR),
        HasParts = true,
    };

    /// <summary>
    /// Works wholly in head sizes through At, so one Frame fits skull, ears and nose together; nose
    /// is a share of the head's size as well.
    /// </summary>
    private static void Head(Figure f, Frame b, float nose)
    {
        var skull = Clay.Melt(.3f, Ball(b.At(0, .05f, .15f), V(1.12f, .98f, .95f) * b.Head), Ball(b.At(0, -.55f, .3f), V(1, .5f, .78f) * b.Head));
        var ear = Ball(b.At(1.12f, -.05f, .1f), V(.2f, .32f, .24f) * b.Head);
        // A bigger nose is also set further forward, but by less than its own depth, so its back
        // stays inside the skull. For .55 the middle is at 1.32 and the back at about .83, for .2
        // at 1.18 and 1.0; the skull's front ball ends at 1.1.
        var snout = Ball(b.At(0, -.2f, 1.1f + nose * .4f), V(1, .86f, .9f) * nose * b.Head);
        f.Face(0, b.At(0, -.05f, 0).Y, 1.15f * b.Head);
        // Shading runs only from -1.05 to -.2, so the chin is dark and the skin above it plain.
        f.Skin(skull, Dye.Fade(Dye.Mix(b.Skin, 0x3a2a68, .3f), b.Skin, b.At(0, -1.05f, 0), b.At(0, -.2f, 0)), Joint.Head);
        f.Pair(ear, b.Skin, Joint.Head);
        // The nose reddens with its size: .2 mixes in .24 of the red, Achoo's .55 mixes in .66. It
        // hangs on Jaw, apart from the skull.
        f.Add(snout, Dye.Mix(b.Skin, 0xff5a4a, nose * 1.2f), Joint.Jaw);
    }

    private static void Beard(Figure f, Frame b, float length, Dye hair)
    {
        // Seven strands run from cheek to cheek. The i * i terms lift the outer ones and set them
        // back: the middle root is at height -.53 and depth 1, the outermost at .01 and .55.
        for (int i = -3; i <= 3; i++)
        {
            // Outer strands are shorter, down to .52 of the length at i = 3. For Hailbeard the
            // middle one reaches 3.35 - 3.7 * .78, about .46 above the ground, so a greater length
            // would soon touch it.
            float reach = length * (1 - .16f * Math.Abs(i));
            Vector3[] path =
            [
                b.At(i * .3f, -.53f + .06f * i * i, 1 - .05f * i * i), b.At(i * .34f, -.8f - reach * .35f, 1.4f - .05f * i * i),
                b.At(i * .2f, -.9f - reach, 1.3f),
            ];
            // Ends at width 0 in a point. The widths scale with the head, as the path does.
            var strand = Forms.Strand(path, [.28f * b.Head, .34f * b.Head, 0], .6f, V(0, 2, -1), 6, 5);
            f.Add(strand, hair, Joint.Jaw);
        }
    }

    private static void Arms(Figure f, Frame b, int cloth, float sleeve, float fist)
    {
        var arm = Limb(b.Shoulder, b.Fist, sleeve, sleeve * .85f);
        // The offset is scaled by the fist and points inwards and forwards. It is about one fist
        // radius long, so roughly half the thumb stands out of the hand at whatever size.
        var thumb = Ball(b.Fist + V(-.7f, 0, .75f) * fist, fist * .45f);
        var hand = Clay.Melt(.15f, Ball(b.Fist, fist), thumb);
        f.Pair(arm, cloth, Joint.ArmR);
        // The hand has its own joint, which Raise places at Fist, the middle of this ball, so it
        // can turn without leaving the sleeve.
        f.Pair(hand, b.Skin, Joint.HandR);
    }
}
