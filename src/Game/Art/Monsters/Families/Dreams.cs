/*
 * Builds the monster designs of families 30 to 39, each in several forms. OnTheRoad sends a family
 * number to its private factory method, which chooses colours through Pick and returns a
 * MonsterDesign with face, temper, joint positions and a local Sculpt delegate. Sculpt later fills
 * a Figure: it calls Face, then Skin for the main shape, and ties further parts to joints with
 * Add, Pair and ready-made pieces such as Nightcap. The form is captured by Sculpt and decides
 * there on extras such as capes, hats or weapons. Joint positions and sculpted coordinates share
 * one space and must be changed together.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>What waits under the northern lights, closest to the Moon: the night itself and everything that keeps one awake.</summary>
internal static class Dreams
{
    /// <summary>
    /// The dark tone that shades are mixed towards in many of the designs below; changing it shifts
    /// their lids and shadows together.
    /// </summary>
    internal const int Night = 0x2f2a68;

    /// <summary>
    /// Returns null for a family outside 30 to 39, so the caller must be ready for no design. The
    /// form is passed on unchecked; the methods offer three colour pairs each and test for forms 0,
    /// 1 and 2.
    /// </summary>
    public static MonsterDesign? OnTheRoad(int family, int form) => family switch
    {
        30 => Star(form),
        31 => Moth(form),
        32 => Comet(form),
        33 => Bogey(form),
        34 => Lamp(form),
        35 => Yawn(form),
        36 => Nose(form),
        37 => Pillow(form),
        38 => Bed(form),
        39 => Snore(form),
        _ => null,
    };

    private static MonsterDesign Star(int form)
    {
        var (gold, deep) = Pick(form, (0xffd84a, 0xd8703a), (0xc8d8ff, 0x5a6ad0), (Paint.Pink, 0x9a3aa8));
        return new(gold, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Line) { Lid = deep, EyeSize = .32f, Apart = .4f, Scowl = .5f },
            Temper = new(Walk.March, Blow.Throw) { Softness = .6f, Height = 1.4f },
            Head = new(0, 1.8f, 0),
            Heart = new(0, .9f, 0),
            Arm = new(1.1f, 2.1f, 0),
            Hand = new(1.6f, 2, .4f),
            Height = 3.4f,
        };

        void Sculpt(Figure f)
        {
            // Five tapering limbs leave the centre 72 degrees apart and melt into one body. Sine
            // drives x and cosine y, so i = 0 points straight up to y 3.55, and i = 1 ends near
            // (1.57, 2.44). The limbs overlap at their thick ends (.72), which fills the middle.
            var star = Clay.Melt(.25f, [.. Enumerable.Range(0, 5).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(i * 72 * Maths.Degrees);
                return Limb(V(0, 1.95f, 0), V(sin * 1.65f, 1.95f + cos * 1.6f, 0), .72f, .2f);
            })]);
            f.Face(0, 1.95f, .95f);
            f.Skin(star, Dye.Fade(deep, gold, V(0, .4f, 0), V(0, 2.2f, 0)), Joint.Heart, Joint.Head, 1, 2.6f);

            // Shaft and head share x 1.42 and z .3 and the same joint, so they move as one. The
            // head starts at y 3.4, a little below the shaft's end at 3.5, which hides the join.
            var spear = Limb(V(1.42f, .7f, .3f), V(1.42f, 3.5f, .3f), .06f, .06f);
            var spearhead = Forms.Blade(.75f, .4f, .16f, .22f, 0).Move(1.42f, 3.4f, .3f);
            f.Add(spear, Paint.Brown, Joint.HandR);
            f.Add(spearhead, Paint.Snow, Joint.HandR);

            // The drum is turned to face forward while still at the origin, then moved; in the
            // other order the turn would carry it away from the hand. The crest below uses the
            // same x and y and lies .03 further forward.
            var shield = Clay.Melt(.1f, Drum(default, .62f, .1f, .06f).Turn(default, 90, 0, 0).Move(-1.5f, 1.75f, .75f));
            var crest = Forms.Loft(Forms.Star(5, .4f, .18f), (0, .2f), (1, .12f), (1, 0)).Move(-1.5f, 1.75f, .78f);
            f.Add(shield, deep, Joint.HandL);
            f.Add(crest, gold, Joint.HandL);
            f.Helmet(V(0, 2.75f, .05f), .62f, form == 0 ? Paint.Azure : Paint.Berry);

            if (form == 2) f.Cape(V(0, 2.35f, -.35f), .95f, 1.7f, 0x4a3a98);
        }
    }

    private static MonsterDesign Moth(int form)
    {
        var (wing, fur) = Pick(form, (0xb8a0e8, 0xf0e4ff), (0x8a7088, 0xd8b8a0), (Paint.Plum, 0xff9a6a));
        return new(wing, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Smile)
            {
                Lid = wing, Iris = 0xff9a5a,
                EyeSize = .38f, Apart = .42f, EyeY = .1f, Scowl = .3f,
                MouthY = -.5f,
            },
            Temper = new(Walk.Glide, Blow.Spin) { Sway = 2, Flap = 26 },
            Head = new(0, 1.7f, 0),
            Tip = new(0, 2.9f, .3f),
            Heart = new(0, 1.2f, 0),
            Arm = new(.5f, 1.6f, -.2f),
            Height = 3.2f,
        };

        void Sculpt(Figure f)
        {
            var head = Ball(V(0, 2.2f, .1f), V(.9f, .85f, .8f));
            var abdomen = Clay.Melt(.25f, Ball(V(0, 1.25f, 0), V(.66f, .72f, .62f)), Ball(V(0, .62f, 0), V(.4f, .5f, .4f)));
            // Hard bands in place of a fade: the sign of sin(14y) picks the colour, so it changes
            // every pi / 14, about .22 in height. At y 1.0 the sine is positive and gives fur; at
            // y 1.25 it is negative and gives wing.
            var stripes = new Dye(p => Dye.ToVector(MathF.Sin(p.Y * 14) > 0 ? fur : wing));
            f.Face(0, 2.25f, .85f);
            f.Skin(head, fur, Joint.Head);
            f.Add(abdomen, stripes, Joint.Heart);
            Shag(f, V(0, 1.55f, .05f), V(.8f, .42f, .7f), 16, .4f, Paint.Blank, fur, Joint.Heart);

            // Both wings on a side, and the spots on them, hang on the arm joint, so they flap as
            // one. The roots at y 1.7 and 1.4 lie on either side of the Arm position at 1.6.
            var forewing = Forms.Strand([V(.5f, 1.7f, -.2f), V(1.5f, 2.7f, -.35f), V(2.3f, 3.1f, -.4f)], [.2f, .95f, .3f], .08f, V(1.5f, 2, 5), 9, 7);
            var hindWing = Forms.Strand([V(.5f, 1.4f, -.2f), V(1.3f, 1.0f, -.35f), V(1.7f, .5f, -.4f)], [.2f, .62f, .2f], .1f, V(1.3f, 1, 5), 8, 6);
            var eyespot = Ball(V(1.6f, 2.75f, -.22f), V(.3f, .3f, .12f));
            // The pupil has half the spot's width and sits .07 further forward at the same depth,
            // so it stays visible in front of the gold instead of being buried in it.
            var eyespotPupil = Ball(V(1.6f, 2.75f, -.15f), V(.15f, .15f, .12f));
            f.Pair(forewing, Dye.Fade(fur, wing, V(.5f, 1.7f, 0), V(1.8f, 2.8f, 0)), Joint.ArmR);
            f.Pair(hindWing, Dye.Fade(fur, wing, V(.5f, 1.4f, 0), V(1.6f, .6f, 0)), Joint.ArmR);
            f.Pair(eyespot, Paint.Gold, Joint.ArmR);
            f.Pair(eyespotPupil, Night, Joint.ArmR);

            var feeler = Forms.Strand([V(.3f, 2.9f, .3f), V(.65f, 3.5f, .4f), V(1.15f, 3.7f, .6f)], [.06f, .17f, .02f], .4f, V(0, 3, -3), 5, 6);
            f.Pair(feeler, wing, Joint.Tip);
            // Both later forms get tusks. The last radius of 0 brings each to a point.
            if (form > 0)
            {
                var tusk = Forms.Strand([V(.35f, 1.85f, .8f), V(.45f, 1.5f, 1.3f), V(.4f, 1.75f, 1.75f)], [.13f, .12f, 0], 1, V(0, 2, 0), 6, 5);
                f.Pair(tusk, Paint.Cream, Joint.Head);
            }
        }
    }

    private static MonsterDesign Comet(int form)
    {
        var (rock, fire) = Pick(form, (0x8ab8ff, 0xe8fbff), (0xff9a5a, Paint.Butter), (0xc86af0, 0xffd0f8));
        return new(rock, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Open) { Lid = Dye.Mix(rock, Night, .5f), Iris = fire, EyeSize = .32f, Apart = .4f, Scowl = .6f },
            Temper = new(Walk.Glide, Blow.Butt) { Softness = .8f, Height = 1.6f },
            Heart = new(0, 1.2f, 0),
            Head = new(0, 1.2f, 0),
            Tail = new(0, 1.7f, -.3f),
            Height = 3,
        };

        void Sculpt(Figure f)
        {
            var head = Ball(V(0, 1.6f, .1f), V(1.25f, 1.2f, 1.15f));
            f.Face(0, 1.6f, 1.05f);
            f.Skin(head, Dye.Fade(Dye.Mix(rock, Night, .5f), rock, V(0, .5f, 0), V(0, 2.2f, 0)), Joint.Head);

            // Nine flames, 40 degrees apart, ring the back of the head and sweep up and backwards.
            // For i = 0 the path goes from y 2.55 through 3.3 to 3.7. Odd flames end .3 lower,
            // which makes the outline ragged; as nine is odd, the first and last flames are
            // neighbours that both keep the full height.
            for (int i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 40 * Maths.Degrees);
                Vector3[] flamePath =
                [
                    V(sin * .95f, 1.65f + cos * .9f, -.2f), V(sin * 1.25f, 2.3f + cos * 1.0f, -1.1f),
                    V(sin * .5f, 3.2f + cos * .5f - .3f * (i % 2), -2.1f),
                ];
                var flame = Forms.Strand(flamePath, [.42f, .4f, 0], .6f, V(0, 1.6f, 0), 6, 6);
                f.Add(flame, Dye.Fade(rock, fire, V(0, 1.6f, -.2f), V(0, 3, -1.8f)), Joint.Tail);
            }

            // Forms 0, 1 and 2 pass 0, 1 and 4, so the value given to Rank is not simply the form.
            f.Rank(form == 2 ? 4 : form, V(0, 2.7f, .2f), .6f);
        }
    }

    private static MonsterDesign Bogey(int form)
    {
        var (fur, ivory) = Pick(form, (Paint.Azure, 0xffd84a), (0xa85ad8, 0x9af8e0), (0x4a9a6a, 0xff8a6a));
        // Derived from the fur, so a new fur colour brings its own matching shade. The lid is
        // mixed separately, with a weight of .5, and does not follow a change made here.
        int dark = Dye.Mix(fur, Night, .6f);
        return new(fur, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Grin)
            {
                Lid = Dye.Mix(fur, Night, .5f),
                EyeSize = .32f, Apart = .38f, EyeY = .2f, Droop = .06f, Scowl = .2f,
                MouthY = -.3f, MouthSize = .46f,
            },
            Temper = new(Walk.Hop, Blow.Butt) { Softness = 1.1f },
            Head = new(0, 1.6f, 0),
            Jaw = new(0, 1.5f, .9f),
            Arm = new(1.05f, 1.6f, .1f),
            Leg = new(.55f, .4f, 0),
            Height = 3.1f,
        };

        void Sculpt(Figure f)
        {
            var belly = Ball(V(0, 1.15f, 0), V(1.25f, 1.05f, 1.05f));
            var head = Ball(V(0, 2.1f, .05f), V(1.1f, .9f, .9f));
            // Belly and head become one surface, which Skin divides between Root and Head over the
            // heights .6 to 2.2. The tufts are separate: the lower set follows Root and the upper
            // one Head. Their centres and sizes repeat those of the two balls almost exactly, so
            // resize them together or the fur will sink in or float.
            var trunk = Clay.Melt(.4f, belly, head);
            f.Face(0, 1.9f, 1.05f);
            f.Skin(trunk, Dye.Fade(dark, fur, V(0, .2f, 0), V(0, 2.2f, 0)), Joint.Root, Joint.Head, .6f, 2.2f);
            Shag(f, V(0, 1.2f, 0), V(1.25f, 1.05f, 1.05f), 24, .5f, fur, dark, Joint.Root);
            Shag(f, V(0, 2.2f, 0), V(1.1f, .85f, .9f), 16, .44f, Dye.Mix(fur, Paint.Blank, .2f), fur, Joint.Head);

            var horn = Forms.Strand([V(.5f, 2.8f, .1f), V(.85f, 3.3f, .1f), V(.7f, 3.75f, .2f)], [.24f, .18f, 0], 1, V(0, 3, 0), 7, 5);
            var arm = Limb(V(1.05f, 1.6f, .1f), V(1.6f, 1.0f, .4f), .3f, .34f);
            var foot = Ball(V(.55f, .14f, .35f), V(.42f, .18f, .5f));
            f.Pair(horn, ivory, Joint.Head);
            f.Pair(arm, fur, Joint.ArmR);
            f.Pair(foot, dark, Joint.LegR);

            if (form == 2)
            {
                // The beard starts almost on the Jaw position (0, 1.5, .9), so it swings from the
                // chin.
                var beard = Forms.Strand([V(0, 1.5f, .95f), V(0, .95f, 1.35f), V(0, .3f, 1.3f)], [.66f, .5f, 0], .4f, V(0, 1, -1), 8, 5);
                f.Add(beard, Paint.White, Joint.Jaw);
            }
        }
    }

    private static MonsterDesign Lamp(int form)
    {
        var (shade, light) = Pick(form, (Paint.Pink, Paint.Butter), (Paint.Azure, 0xd8fff0), (Paint.Violet, 0xffc8f8));
        return new(shade, Sculpt)
        {
            Face = new(Eyes.Bead, Mouth.Fangs) { Lid = 0x8a4a58, Iris = shade, EyeSize = .36f, Apart = .38f, Scowl = .5f },
            Temper = new(Walk.Hop, Blow.Spit) { Softness = .5f, Height = 1.2f },
            Head = new(0, .9f, 0),
            Tip = new(0, 2.4f, 0),
            Height = 3.3f,
        };

        void Sculpt(Figure f)
        {
            // The points are radius and height, listed from bottom to top. Starting and ending at
            // radius 0 closes the stand at both ends.
            var stand = Forms.Lathe([new(0, 0), new(.95f, 0), new(.85f, .28f), new(.25f, .45f), new(.2f, 1.1f), new(0, 1.1f)], 14);
            var bulb = Ball(V(0, 1.75f, 0), V(1.0f, .95f, .95f));
            f.Add(stand, Paint.Gold, Joint.Root);
            f.Face(0, 1.75f, .9f);
            f.Skin(bulb, Dye.Fade(Dye.Mix(light, 0xff8a5a, .5f), light, V(0, .9f, 0), V(0, 1.9f, 0)), Joint.Head);

            Vector2[] lampshadeProfile = [new(0, -.08f), new(1.75f, -.1f), new(1.72f, .06f), new(.85f, 1.15f), new(0, 1.18f)];
            // The tilt is applied at the origin, before the shade is lifted to y 2.35, so it leans
            // about its own axis rather than being swung off the bulb.
            var lampshade = Forms.Lathe(lampshadeProfile, 16).Turn(default, -9, 0, 6).Move(0, 2.35f, -.05f);
            f.Add(lampshade, Dye.Fade(Dye.Mix(shade, Night, .35f), shade, V(0, 2.2f, 0), V(0, 3.4f, 0)), Joint.Tip);
            // The step .524 is a twelfth of a full turn in radians, so a different number of beads
            // needs a different step. The radius 1.7 and height 2.2 keep them just within and
            // below the rim (1.75 at y 2.25), and the -.05 in z repeats the shade's offset.
            for (int i = 0; i < 12; i++)
            {
                var bead = Ball(V(MathF.Sin(i * .524f) * 1.7f, 2.2f, MathF.Cos(i * .524f) * 1.7f - .05f), .11f);
                f.Add(bead, Paint.Gold, Joint.Tip, cell: .06f);
            }

            Vector3[] cordPath = [V(-.5f, .15f, -.6f), V(-1.1f, .1f, -1.2f), V(-.6f, .1f, -1.8f), V(-1.4f, .1f, -2.2f)];
            var cord = Forms.Strand(cordPath, [.06f, .06f, .06f, .1f], 1, V(0, 5, 0), 5, 8);
            f.Add(cord, 0x4a3566, Joint.Tail);

            // The plain form wears no hat. The others place theirs at the top of the shade, 2.35 +
            // 1.18 = 3.53, and on the same joint, so the hat follows the shade.
            if (form == 1) f.CaptainsHat(V(0, 3.5f, -.1f), .6f, Joint.Tip);
            if (form == 2) f.Nightcap(V(0, 3.45f, -.1f), .5f, 0x4a5ac8, Joint.Tip);
        }
    }

    private static MonsterDesign Yawn(int form)
    {
        var (skin, tongue) = Pick(form, (0xf0b060, 0xff9aa8), (0x7a8ae8, Paint.Blossom), (Paint.Plum, 0xf06a8a));
        int dark = Dye.Mix(skin, Night, .5f);
        return new(skin, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.None)
            {
                Lid = Dye.Mix(skin, Night, .4f),
                EyeSize = .34f, Apart = .44f, EyeY = .06f, Droop = .5f, Scowl = -.2f,
            },
            Temper = new(Walk.Hop, Blow.Spit) { Softness = 1.3f },
            Head = new(0, 1.8f, 0),
            Jaw = new(0, .6f, .6f),
            Leg = new(.6f, .3f, 0),
            Height = 3,
        };

        void Sculpt(Figure f)
        {
            // Almost all mouth: two lips around the dark.
            var trunk = Ball(V(0, 1.45f, -.15f), V(1.35f, 1.4f, 1.05f));
            // The throat reaches z 1.05 while the trunk ends at .9, so the dark shows through in
            // front. The lip ring, turned upright about its own centre, has a radius of 1.08 and
            // frames the throat's half-width of 1.02; resize the two together.
            var throat = Ball(V(0, 1.2f, .55f), V(1.02f, .95f, .5f));
            var tongueTip = Ball(V(0, .72f, .82f), V(.62f, .34f, .5f));
            var lips = Ring(V(0, 1.2f, .72f), 1.08f, .3f).Turn(V(0, 1.2f, .72f), 90, 0, 0);
            f.Add(trunk, dark, Joint.Heart);
            f.Add(throat, Paint.Pitch, Joint.Heart);
            f.Add(tongueTip, tongue, Joint.Jaw);
            f.Add(lips, Dye.Fade(dark, skin, V(0, .2f, 0), V(0, 2, 0)), Joint.Heart);

            var head = Clay.Melt(.2f, Ball(V(0, 2.35f, .2f), V(1.15f, .72f, .82f)));
            f.Face(0, 2.45f, .9f);
            f.Skin(head, Dye.Fade(dark, skin, V(0, 1.6f, 0), V(0, 2.5f, 0)), Joint.Head);
            // Five teeth stand on their heads, tips down, in an arch: the middle one starts at y
            // 2.02, the outer ones at 2.02 - .07 * 4 = 1.74. They belong to Head, so they rise
            // with the upper part of the face while the lips stay on Heart.
            for (int i = -2; i <= 2; i++)
            {
                var tooth = Forms.Lathe([new(.16f, 0), new(.15f, .2f), new(0, .32f)], 6).Stand(V(i * .32f, 2.02f - .07f * i * i, .95f), -Vector3.UnitY);
                f.Add(tooth, Paint.Ivory, Joint.Head);
            }

            var foot = Ball(V(.6f, .14f, .2f), V(.4f, .18f, .5f));
            f.Pair(foot, dark, Joint.LegR);

            if (form > 0) f.Nightcap(V(0, 2.85f, .05f), .68f, form == 1 ? Paint.Gold : Paint.Azure, Joint.Head);
        }
    }

    private static MonsterDesign Nose(int form)
    {
        const int chill = 0x3a5ac8;
        var (ice, red) = Pick(form, (0xb8dcff, 0xff7a7a), (0x9ac8f8, 0xe85a8a), (Paint.Snow, 0xa85ad8));
        // Shades here are mixed towards chill, not Night, so this design keeps its own cold blue
        // if Night changes.
        int deep = Dye.Mix(ice, chill, .55f);
        return new(ice, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.None)
            {
                Lid = Dye.Mix(ice, chill, .6f), Iris = 0xbff0ff,
                EyeSize = .34f, Apart = .42f, EyeY = .02f, Droop = .3f, Scowl = -.1f,
            },
            Temper = new(Walk.March, Blow.Spit) { Softness = .8f },
            Head = new(0, 1.5f, 0),
            Jaw = new(0, 1.6f, .9f),
            Leg = new(.66f, .5f, 0),
            Arm = new(1, 1.9f, 0),
            Height = 3.2f,
        };

        void Sculpt(Figure f)
        {
            var head = Ball(V(0, 1.75f, 0), V(1.2f, 1.25f, 1.05f));
            var tip = Ball(V(0, 1.55f, 1.25f), V(.62f, .52f, .62f));
            var rightNostril = Ball(V(.34f, 1.4f, 1.2f), .3f);
            var leftNostril = Ball(V(-.34f, 1.4f, 1.2f), .3f);
            // The nostrils are written out one by one instead of going through Pair because they
            // must melt into the tip as a single shape. That shape hangs on Jaw, so the nose can
            // move apart from the head.
            var nose = Clay.Melt(.2f, tip, rightNostril, leftNostril);
            f.Face(0, 2.1f, .95f);
            f.Skin(head, Dye.Fade(deep, ice, V(0, .5f, 0), V(0, 2.3f, 0)), Joint.Root, Joint.Head, .6f, 2);
            // This fade runs mostly along z, from full red at the tip (1.8) to a red mixed with
            // ice near the face (.7).
            f.Add(nose, Dye.Fade(red, Dye.Mix(red, ice, .4f), V(0, 1.3f, 1.8f), V(0, 1.7f, .7f)), Joint.Jaw);
            // The lathe profile is hung upside down, so each drip tapers from y 1.2 to .45. The
            // outer two sit .1 further back, following the rounded nose, and share its joint.
            for (int i = -1; i <= 1; i++)
            {
                var drip = Forms.Lathe([new(.14f, 0), new(.1f, .35f), new(0, .75f)], 6).Stand(V(i * .3f, 1.2f, 1.3f - .1f * i * i), -Vector3.UnitY);
                f.Add(drip, 0xe8fbff, Joint.Jaw);
            }

            // From the innermost toe, at x .35 and z .75, each next one is .24 further out and .12
            // further back, ending at x 1.07 and z .39. That curves the row round the front of the
            // foot.
            for (int i = 0; i < 4; i++)
            {
                var toe = Ball(V(.35f + .24f * i, .2f, .75f - .12f * i), V(.17f, .2f, .3f));
                f.Pair(toe, ice, Joint.LegR);
            }

            var foot = Ball(V(.66f, .3f, .1f), V(.52f, .3f, .72f));
            f.Pair(foot, Dye.Fade(deep, ice, V(0, 0, 0), V(0, .6f, 0)), Joint.LegR);
            f.Scarf(V(0, 1.0f, 0), 1.0f, form == 0 ? 0xe8506a : 0x6a5ad0, Joint.Root);

            // Only this form has hands, though the design sets Arm for all of them.
            if (form == 2)
            {
                var hand = Ball(V(1.25f, 1.9f, 0), V(.6f, .45f, .5f));
                f.Pair(hand, ice, Joint.ArmR);
            }

            f.Nightcap(V(0, 2.75f, 0), .74f, form == 0 ? Paint.Azure : 0xe86a9a);
        }
    }

    private static MonsterDesign Pillow(int form)
    {
        var (cloth, trim) = Pick(form, (Paint.White, 0x8aa8f0), (0xffd8e8, 0xe8508a), (0xc8d4f8, 0x5a4ac0));
        return new(cloth, Sculpt)
        {
            Face = new(Eyes.Bead, Mouth.Fangs)
            {
                Lid = trim, Iris = trim, Blush = Paint.Pink,
                EyeSize = .32f, Apart = .4f, Scowl = .4f,
            },
            Temper = new(Walk.Hop, Blow.Butt) { Softness = 1.5f, Height = 1.2f },
            Head = new(0, 1.5f, 0),
            Tip = new(0, 2.7f, 0),
            Arm = new(1.4f, 1.6f, .3f),
            Leg = new(.55f, .5f, 0),
            Height = 3,
        };

        void Sculpt(Figure f)
        {
            // Hand-written field of the cushion, negative inside and positive outside. At the
            // centre, thick is .75 and the result -.75 * .6 = -.45; beyond the outline, an edge of
            // 1.1 gives .1 * 1.2 + .02 = .14. The factor .6 tempers the steep slope near the seam.
            // The box passed with it must enclose the cushion, which reaches x 1.45, y .55 to 2.95
            // and z .75.
            var cushion = new Clay(p =>
            {
                var q = p - V(0, 1.75f, 0);
                // Taking the larger of the two ratios gives a rectangular outline: 0 in the
                // middle, 1 along the whole seam, above 1 outside.
                float edge = MathF.Max(MathF.Abs(q.X) / 1.45f, MathF.Abs(q.Y) / 1.2f);
                // Max keeps the root from becoming NaN, since this is computed before the test for
                // edge > 1. The added .03 leaves the seam a little thickness instead of a knife
                // edge.
                float thick = .72f * MathF.Sqrt(MathF.Max(0, 1 - edge * edge)) + .03f;
                return edge > 1 ? (edge - 1) * 1.2f + .02f : (MathF.Abs(q.Z) - thick) * .6f;
            }, V(-1.6f, .45f, -.85f), V(1.6f, 3.05f, .85f));
            f.Face(0, 1.75f, 1.05f);
            f.Skin(cushion, Dye.Fade(Dye.Mix(cloth, 0x6a5ac8, .4f), cloth, V(0, .5f, 0), V(0, 2.2f, 0)), Joint.Root, Joint.Head, .8f, 2.5f);
            // The sign picks the upper or lower corners, and Pair supplies both sides, which makes
            // four tassels. The upper ones start at y 2.87 and follow Tip, the lower ones start at
            // .63 and follow Root, so they go with the end of the pillow they are sewn to.
            foreach (int y in (ReadOnlySpan<int>)[-1, 1])
            {
                Vector3[] tasselPath = [V(1.38f, 1.75f + y * 1.12f, 0), V(1.65f, 1.75f + y * 1.3f, 0), V(1.85f, 1.65f + y * 1.5f, 0)];
                var tassel = Forms.Strand(tasselPath, [.1f, .13f, .22f], 1, V(0, 2, -3), 7, 4);
                f.Pair(tassel, trim, y > 0 ? Joint.Tip : Joint.Root);
            }

            var foot = Ball(V(.55f, .3f, .15f), V(.36f, .2f, .46f));
            f.Pair(foot, trim, Joint.LegR);
            if (form == 1)
            {
                var boxingGlove = Ball(V(1.8f, 1.65f, .4f), V(.42f, .4f, .42f));
                f.Pair(boxingGlove, 0xe83a4a, Joint.ArmR);
            }

            if (form == 2)
            {
                f.Helmet(V(0, 2.75f, 0), .72f, Paint.Berry);

                // Added once, not paired, so only the right arm carries a sword.
                var sword = Forms.Blade(2.1f, .3f, .14f, .16f, .14f, 0).Move(1.75f, 1.5f, .5f);
                f.Add(sword, Paint.Snow, Joint.ArmR);
            }
        }
    }

    private static MonsterDesign Bed(int form)
    {
        var (quilt, wood) = Pick(form, (0x6a9ae8, Paint.Wood), (0xf08a5a, 0x7a4a58), (0xa86ae0, 0x5a3a68));
        int dark = Dye.Mix(wood, Night, .4f);
        return new(quilt, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Grin)
            {
                Lid = Dye.Mix(quilt, Night, .5f),
                EyeSize = .28f, Apart = .42f, EyeY = .02f, Scowl = .5f,
                MouthY = -.4f, MouthSize = .44f,
            },
            Temper = new(Walk.Gallop, Blow.Snap) { Softness = .8f, Weight = 1.4f, Height = .7f },
            Heart = new(0, .9f, 0),
            Tip = new(0, 1.6f, 0),
            Leg = new(1.2f, .95f, .85f),
            Girth = 1.6f,
            Height = 3,
        };

        void Sculpt(Figure f)
        {
            var mattress = Block(V(0, 1.35f, -.1f), V(1.5f, .62f, 1.25f), .3f);
            // The product of the sines is positive where both have the same sign, which gives a
            // chequerboard with squares of pi / 5, about .63. At x .3, z .3 the result is quilt,
            // at x -.3, z .3 the paler mix. Beyond z 1.0 all is plain quilt, which keeps the
            // pattern off the front, where the face is.
            int Check(Vector3 p) => MathF.Sin(p.X * 5) * MathF.Sin(p.Z * 5) > 0 || p.Z > 1.0f ? quilt : Dye.Mix(quilt, Paint.Blank, .35f);
            // The lowest strip of the mattress block, from y .73 to .95, takes the dark wood tone
            // and reads as a bed frame without a part of its own.
            var checks = new Dye(p => Dye.ToVector(p.Y < .95f ? dark : Check(p)));
            var pillow = Block(V(0, 2.05f, -.8f), V(1.05f, .28f, .5f), .2f);
            var headboard = Clay.Join(Block(V(0, 2.1f, -1.45f), V(1.55f, 1.05f, .12f), .08f), Ball(V(0, 3.1f, -1.45f), V(.9f, .4f, .13f)));
            f.Face(0, 1.55f, 1.05f);
            f.Skin(mattress, checks, Joint.Heart);
            f.Add(pillow, Paint.Ivory, Joint.Heart);
            f.Add(headboard, Dye.Fade(dark, wood, V(0, 1, 0), V(0, 3, 0)), Joint.Heart);

            var foot = Ball(V(1.3f, .15f, 1.05f), V(.28f, .15f, .34f));
            var foreleg = Clay.Melt(.1f, Limb(V(1.2f, .95f, .85f), V(1.3f, .2f, .95f), .2f, .16f), foot);
            var hindLeg = Limb(V(1.2f, .95f, -1.2f), V(1.3f, .05f, -1.3f), .2f, .2f);
            f.Pair(foreleg, wood, Joint.LegR);
            f.Pair(hindLeg, wood);

            if (form == 1)
            {
                var upperBunk = Block(V(0, 3.2f, -.2f), V(1.5f, .3f, 1.2f), .2f);
                f.Add(upperBunk, Paint.Straw, Joint.Tip);
            }

            // Both later forms need posts: they carry the upper bunk in form 1 and the canopy in
            // form 2. They end at y 3.5, level with the top of the bunk and just above the foot of
            // the canopy at 3.4, so a change of height touches all three.
            if (form > 0)
            {
                foreach (float z in (ReadOnlySpan<float>)[1.0f, -1.3f])
                {
                    var post = Limb(V(1.4f, 1.2f, z), V(1.4f, 3.5f, z), .11f, .11f);
                    f.Pair(post, wood, Joint.Tip);
                }
            }

            if (form == 2)
            {
                Vector2[] canopyProfile = [new(0, 0), new(2.1f, 0), new(2.15f, .25f), new(1.2f, .62f), new(0, .95f)];
                // Four segments turn the lathe into a square pyramid, and the 45 degree turn lines
                // its sides up with the bed. The radius 2.1 runs to a corner, so half a side is
                // 2.1 / 1.414, about 1.48, close to the mattress's 1.5.
                var canopy = Forms.Lathe(canopyProfile, 4, crease: .9f).Turn(default, 0, 45, 0).Move(0, 3.4f, -.15f);
                f.Add(canopy, Dye.Fade(quilt, 0xffe0f8, V(0, 3.4f, 0), V(0, 4.3f, 0)), Joint.Tip);
                f.Crown(V(0, 4.15f, -.15f), .36f, Joint.Tip);
            }
        }
    }

    private static MonsterDesign Snore(int form)
    {
        var (skin, deep) = Pick(form, (0x8ad0c0, 0x3a7aa8), (0xa8a0f0, 0x5a4ac0), (0xf0a0a8, 0x9a3a88));
        return new(skin, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Open)
            {
                Lid = deep,
                EyeSize = .28f, Apart = .42f, EyeY = .36f, Droop = .72f, Scowl = 0,
                MouthY = -.38f, MouthSize = .34f,
            },
            Temper = new(Walk.Hop, Blow.Spit) { Softness = 1.4f, Weight = 1.3f, Height = .6f },
            Head = new(0, 1.5f, 0),
            Jaw = new(.1f, 1.6f, 1.0f),
            Tip = new(.9f, 2.5f, .3f),
            Arm = new(1.2f, 1.5f, .4f),
            Leg = new(.6f, .4f, 0),
            Girth = 1.5f,
            Height = 2.8f,
        };

        void Sculpt(Figure f)
        {
            var belly = Ball(V(0, 1.25f, 0), V(1.5f, 1.15f, 1.25f));
            var head = Ball(V(0, 2.0f, .1f), V(1.15f, .85f, 1.0f));
            var trunk = Clay.Melt(.4f, belly, head);
            var bubble = Ball(V(.25f, 1.62f, 1.35f), .42f);
            f.Face(0, 1.6f, 1.1f);
            f.Skin(trunk, Dye.Fade(deep, skin, V(0, .2f, 0), V(0, 2.0f, 0)), Joint.Root, Joint.Head, .6f, 2.1f);
            // The bubble hangs on Jaw, which lies behind its centre, so it can move without the
            // trunk.
            f.Add(bubble, Dye.Fade(0xb8ecff, Paint.Blank, V(0, 1.3f, 0), V(0, 2, 0)), Joint.Jaw);
            f.Nightcap(V(0, 2.65f, 0), .72f, form == 0 ? 0xf06a8a : Paint.Gold);

            var hand = Ball(V(1.3f, 1.2f, .5f), V(.36f, .42f, .36f));
            var foot = Ball(V(.6f, .16f, .5f), V(.44f, .2f, .5f));
            f.Pair(hand, skin, Joint.ArmR);
            f.Pair(foot, deep, Joint.LegR);

            // One Z more with each rank.
            for (int i = 0; i <= form + 1; i++)
            {
                // The loop runs to form + 1 inclusive, so form 0 already shows two letters and
                // form 2 shows four. Each one is larger than the last (r .2, .29, .38, .47) and
                // sits .4 further out and .55 higher, so they drift up and away from the head.
                float r = .2f + .09f * i;
                // One unbroken walk round the edge of the letter, so the order of the points
                // matters. The second five are the first five with both signs reversed; change
                // them in step to keep the letter even. The bars are .45r thick, .09 for the
                // smallest letter.
                Vector2[] letterOutline =
                [
                    new(r, r), new(-r, r), new(-r, r * .55f), new(r * .35f, -r * .55f), new(-r, -r * .55f),
                    new(-r, -r), new(r, -r), new(r, -r * .55f), new(-r * .35f, r * .55f), new(r, r * .55f),
                ];
                var letter = Plate(letterOutline, .07f).Turn(default, 0, 0, -10).Move(1.05f + .4f * i, 2.75f + .55f * i, .35f);
                f.Add(letter, 0xfff6c8, Joint.Tip, cell: .05f);
            }
        }
    }
}
