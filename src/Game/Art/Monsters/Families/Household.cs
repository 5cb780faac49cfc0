/*
 * Builds five kinds of household monster, each in forms 0 to 4. A public method picks two colours
 * by form, then returns a MonsterDesign with face, temper and joints and a Sculpt delegate that
 * has captured form and the colours. When run with a Figure, Sculpt builds the shared body first
 * and then adds or swaps pieces by form, such as hats, smoke in place of a flame, or a cup in
 * place of a pot. In each Sculpt, Face comes before Skin. Scarecrow also calls Bird for what sits
 * on its hat.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>Things of the house that move when nobody looks.</summary>
internal static class Household
{
    /// <summary>Candles burning at the wrong end of the night.</summary>
    public static MonsterDesign Candle(int form)
    {
        // The pairs stand in the order of the forms, so moving one changes which form wears it.
        // Form 4 is the grey, burnt-out candle.
        var (wax, deep) = Pick(form, (Paint.Cream, 0xe0a070), (0xff8a7a, 0xb83a5a), (0xb890f0, 0x6a48b8), (0x5a4a78, Paint.Dusk), (0x8a8494, 0x4a4458));
        return new(wax, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Open)
            {
                Lid = deep, Iris = Paint.Amber, Blush = 0xff8a6a,
                EyeSize = .33f, Apart = .4f, EyeY = .16f, Droop = .24f, Scowl = form == 0 ? -.2f : .5f,
                MouthY = -.42f, MouthSize = .26f,
            },
            Temper = new(Walk.Hop, Blow.Spit) { Softness = .7f, Height = .8f },
            Head = new(0, 1.2f, 0),
            Tip = new(0, 2.8f, 0),
            Girth = 1.25f,
            Height = 3.2f,
        };

        void Sculpt(Figure f)
        {
            // The list starts with the body of the candle, so that the melt below joins the drips
            // to it and not just to each other.
            var drips = new List<Clay> { Drum(V(0, 1.45f, 0), 1.0f, 1.15f, .2f) };
            for (int i = 0; i < 9; i++)
            {
                // Nine steps of 40 degrees make a full circle; the added .3 radians turn it by 17
                // degrees, so no drip runs straight down the front.
                var (sin, cos) = MathF.SinCos(i * 40 * Maths.Degrees + .3f);
                // Multiplying by 5 and taking the rest by 7 scatters the lengths but gives the
                // same candle each time. The rests run 0, 5, 3, 1, 6, 4, 2, 0, 5, so the drips end
                // between 1.1 and about 1.79.
                float low = 1.1f + .8f * (i * 5 % 7) / 7;
                // Drips within 60 degrees of the front, here 0, 1 and 8, stop at 2.15 so that they
                // don't run over the face.
                if (cos > .5f) low = 2.15f;
                drips.Add(Limb(V(sin * .96f, 2.5f, cos * .96f), V(sin * .98f, low, cos * .98f), .16f, .2f));
            }

            var candle = Clay.Melt(.12f, [.. drips]);
            f.Face(0, 1.45f, .92f);
            // The one solid is given two joints, Root and Head, with the bounds .5 and 2.3, so its
            // foot can stay put while its top sways. The holder below names no joint, and the wick
            // goes with Head.
            f.Skin(candle, Dye.Fade(deep, wax, V(0, .2f, 0), V(0, 2.1f, 0)), Joint.Root, Joint.Head, .5f, 2.3f);

            var holder = Forms.Lathe([new(0, 0), new(1.3f, 0), new(1.5f, .3f), new(1.42f, .34f), new(1.1f, .14f), new(0, .16f)], 18);
            var handle = Ring(V(1.72f, .3f, 0), .26f, .07f).Turn(V(1.72f, .3f, 0), 90, 0, 0);
            f.Add(holder, Paint.Brass);
            f.Pair(handle, Paint.Brass);

            var wick = Limb(V(0, 2.5f, 0), V(.04f, 2.9f, 0), .06f, .05f);
            f.Add(wick, Paint.Black, Joint.Head);
            if (form < 4)
            {
                // Form 3 burns blue; the other lit forms share the warm pair.
                int glow = form == 3 ? 0x9af0ff : 0xffd84a, fire = form == 3 ? Paint.Azure : 0xff7a2a;
                var flame = Flame(V(.04f, 2.78f, 0), .46f);
                // The fade is given from the top down: fire at 3.7, glow at 2.9, so the flame is
                // brightest at the wick.
                f.Add(flame, Dye.Fade(fire, glow, V(0, 3.7f, 0), V(0, 2.9f, 0)), Joint.Tip);
            }
            else
            {
                // Takes the flame's place on the same joint. The widths end at 0, so the smoke
                // thins out to nothing.
                var smoke = Forms.Strand([V(.04f, 2.9f, 0), V(.3f, 3.3f, 0), V(-.1f, 3.7f, 0), V(.2f, 4.1f, 0)], [.08f, .16f, .12f, 0], 1, V(0, 3, -3), 6, 8);
                f.Add(smoke, 0xd8d4e4, Joint.Tip);
            }

            if (form == 4) f.Rank(form, V(-.02f, 2.55f, 0), .7f);
            if (form == 2) f.Ribbon(V(0, .55f, 1.05f), .4f, Paint.Yellow);
            // The scarf lies low, at .72, near the part of the wax that belongs to Root, so it is
            // given that joint.
            if (form == 1) f.Scarf(V(0, .72f, 0), 1.02f, Paint.Plum, Joint.Root);
        }
    }

    /// <summary>Scarecrows, one bird up each time.</summary>
    public static MonsterDesign Scarecrow(int form)
    {
        // Shirt and hat colours, one pair for each form.
        var (shirt, felt) = Pick(form, (0x5a9ad8, 0xc8903a), (0xd85a5a, Paint.Walnut), (0x6ab05a, 0x4a4a88), (Paint.Brass, 0x8a3a4a), (0x5a4a78, Paint.Black));
        const int sack = Paint.Sand;
        return new(shirt, Sculpt)
        {
            Face = new(Eyes.Button, Mouth.Jagged)
            {
                Lid = Paint.Walnut, Iris = form % 2 == 0 ? Paint.Red : Paint.Azure, Blush = 0xf08a5a,
                EyeSize = .33f, Apart = .42f, EyeY = .1f, Scowl = .5f,
                MouthY = -.42f, MouthSize = .36f,
            },
            Temper = new(Walk.Hop, Blow.Spin) { Softness = .5f, Sway = 1.6f, Height = 1.3f },
            Heart = new(0, .9f, 0),
            Head = new(0, 1.85f, 0),
            Tip = new(0, 4, 0),
            Arm = new(.9f, 1.62f, 0),
            Girth = 1.1f,
            Height = 3.6f,
        };

        void Sculpt(Figure f)
        {
            // Names no joint, unlike the trunk on Heart, so the body can sway about the pole.
            var pole = Limb(V(0, 0, 0), V(0, 1.4f, 0), .12f, .12f);
            var chest = Ball(V(0, 1.3f, 0), V(.72f, .72f, .55f));
            // Ends at x .9, height 1.62, the place of the Arm joint and the start of the sleeve.
            // The three must move together, or a gap opens when the arm turns.
            var shoulders = Limb(V(-.9f, 1.62f, 0), V(.9f, 1.62f, 0), .3f, .3f);
            var trunk = Clay.Melt(.25f, chest, shoulders);
            var sleeve = Limb(V(.9f, 1.62f, 0), V(1.6f, 1.5f, .1f), .3f, .36f);
            f.Add(pole, Paint.Brown);
            f.Add(trunk, Dye.Fade(Dye.Mix(shirt, Paint.Ink, .4f), shirt, V(0, .6f, 0), V(0, 1.6f, 0)), Joint.Heart);
            f.Pair(sleeve, shirt, Joint.ArmR);

            var neck = Ball(V(0, 1.85f, 0), V(.42f, .3f, .4f));
            // The neck is part of the head's solid. Its centre is the Head joint, so it turns in
            // place inside the collar.
            var head = Clay.Melt(.2f, Ball(V(0, 2.5f, .05f), V(.94f, .84f, .84f)), neck);
            f.Face(0, 2.5f, .86f);
            f.Skin(head, Dye.Fade(Dye.Mix(sack, 0x7a4a5a, .4f), sack, V(0, 1.7f, 0), V(0, 2.5f, 0)), Joint.Head);

            // One loop makes seven straws for two places: a fan at the cuff, doubled by Pair, and
            // a ring under the shirt.
            for (int i = 0; i < 7; i++)
            {
                float a = (i - 3) * 17;
                // The angle a goes from -51 to 51 degrees. The upward part of the direction is
                // then about -.9 for the first straw, -.2 for the middle one and .5 for the last,
                // a fan that droops a little. The cosine of i * 2 only scatters the straws in
                // depth.
                var cuffStraw = Spike(V(1.62f, 1.5f, .1f), V(1, MathF.Sin(a * Maths.Degrees) * .9f - .2f, MathF.Cos(i * 2) * .5f), .09f, .55f);
                var (sin, cos) = MathF.SinCos(i / 7f * MathF.Tau);
                // Points down and outwards from the ring, so the straw spreads like a fringe.
                var hemStraw = Spike(V(sin * .45f, .85f, cos * .35f), V(sin * .5f, -1, cos * .5f), .1f, .5f);
                f.Pair(cuffStraw, Paint.Straw, Joint.ArmR);
                f.Add(hemStraw, Paint.Straw, Joint.Heart);
            }

            var top = V(0, 3.05f, 0);
            Vector2[] hatProfile =
            [
                new(0, -.02f), new(1.1f, -.1f), new(1.5f, -.02f), new(1.42f, .06f), new(.78f, .1f), new(.62f, .62f), new(.2f, 1.05f), new(0, 1.08f),
            ];
            // Tilted at the origin and then carried to the top of the head. The band below uses
            // the same angles in the same order; if one is changed alone, the band cuts through
            // the crown of the hat.
            var hat = Forms.Lathe(hatProfile, 16).Turn(default, -6, 0, 8).Move(top.X, top.Y, top.Z);
            var hatband = Forms.Tube(.8f, .76f, .2f, .1f, 16).Turn(default, -6, 0, 8).Move(top.X, top.Y + .08f, top.Z);
            f.Add(hat, Dye.Fade(Dye.Mix(felt, Paint.Dusk, .4f), felt, top, top + V(0, .8f, 0)), Joint.Head);
            f.Add(hatband, Paint.Berry, Joint.Head);
            // The bird grows with the form, from .28 to .6, and sits by the Tip joint, so it can
            // move apart from the hat, which hangs on Head.
            Bird(f, V(-.1f, 4.1f, 0), .28f + .08f * form, form);
        }
    }

    /// <summary>Crockery with something brewing.</summary>
    public static MonsterDesign Teapot(int form)
    {
        var (glaze, mark) = Pick(form, (Paint.White, Paint.Blue), (0xffd8e4, 0xe8507a), (0xe0d4ff, 0x7a4ac8), (Paint.Navy, Paint.Gold), (0x8a2f4a, Paint.Gold));
        int deep = Dye.Mix(glaze, 0x5a4a98, .4f);
        // For forms 3 and 4 the mark is gold, so the eyelids take a darkened glaze instead. Form 2
        // alone wears the monocle.
        return new(glaze, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Open)
            {
                Lid = form >= 3 ? Dye.Mix(glaze, 0, .3f) : mark, Blush = 0xff9aa8,
                EyeSize = .31f, Apart = .4f, EyeY = .16f, Droop = .16f, Scowl = .45f,
                MouthY = -.4f, MouthSize = .3f,
                HasMonocle = form == 2,
            },
            Temper = new(Walk.Hop, Blow.Spit) { Softness = .45f, Height = .8f, Sway = 1.4f },
            Head = new(0, .9f, 0),
            Tip = new(0, 2.1f, 0),
            Arm = new(1.05f, 1.0f, .1f),
            Leg = new(.5f, .2f, 0),
            Girth = 1.35f,
            Height = 2.9f,
        };

        void Sculpt(Figure f)
        {
            // Form 0 is a cup on a saucer, the others are pots. The choice changes the bowl, its
            // stripe and the pieces added after it.
            bool isCup = form == 0;
            var bowl = Clay.Melt(.2f, Ball(V(0, 1.2f, 0), V(1.32f, isCup ? 1.0f : 1.15f, 1.25f)), Drum(V(0, .25f, 0), .72f, .14f, .06f));
            // Cuts the bowl flat at 1.85, though its ball would reach 2.2, and so makes the rim of
            // the cup.
            if (isCup) bowl = bowl.Below(V(0, 1.85f, 0), Vector3.UnitY, .05f);
            // One stripe is .14 high and the other covers what lies below .42, the foot. The cup's
            // stripe is lower, at 1.72, because 1.95 would lie above the cut.
            bool IsStripe(float y) => MathF.Abs(y - (isCup ? 1.72f : 1.95f)) < .07f || y < .42f;
            // Outside the stripes the colour goes from deep at the ground to plain glaze at 1.4
            // and stays so above; at .7 it is half of each.
            var pattern = new Dye(p => Dye.ToVector(IsStripe(p.Y) ? mark : Dye.Mix(deep, glaze, Math.Clamp(p.Y / 1.4f, 0, 1))));
            var handle = Ring(V(-1.5f, 1.35f, 0), .48f, .13f).Turn(V(-1.5f, 1.35f, 0), 90, 0, 0);
            f.Face(0, 1.2f, .95f);
            f.Skin(bowl, pattern, Joint.Root, Joint.Head, .2f, 1.9f);
            // Handle and spout act as the arms: the handle hangs on ArmL alone, the pot's spout on
            // ArmR. A cup has no spout and adds nothing to ArmR.
            f.Add(handle, mark, Joint.ArmL);

            if (isCup)
            {
                // A storm, with a wave and its cloud.
                var tea = Forms.Dome(1.1f, .22f, 16).Move(0, 1.78f, 0);
                var cloud = Clay.Melt(
                    .1f,
                    Ball(V(0, 2.7f, 0), V(.62f, .34f, .42f)),
                    Ball(V(.5f, 2.62f, 0), V(.42f, .26f, .36f)),
                    Ball(V(-.5f, 2.62f, .05f), V(.42f, .27f, .36f)),
                    Ball(V(.1f, 2.95f, -.05f), V(.4f, .3f, .34f)));
                Vector2[] lightningOutline =
                [
                    new(.05f, .5f), new(-.25f, -.05f), new(0, -.02f), new(-.12f, -.55f), new(.28f, .1f), new(.04f, .08f), new(.25f, .5f),
                ];
                // The outline is drawn about the origin and then moved to hang between cloud and
                // tea. It shares the Tip joint with the cloud, so the two move as one.
                var lightning = Plate(lightningOutline, .06f).Move(0, 2.18f, .15f);
                var saucer = Forms.Lathe([new(0, 0), new(1.5f, .02f), new(1.75f, .22f), new(1.68f, .26f), new(1.2f, .1f), new(0, .08f)], 20);
                f.Add(tea, Paint.Copper, Joint.Head);
                f.Add(cloud, Dye.Fade(0x6a5a98, 0xb8b0e0, V(0, 2.4f, 0), V(0, 3.0f, 0)), Joint.Tip);
                f.Add(lightning, 0xffe04a, Joint.Tip);
                // Names no joint, so the saucer isn't tied to the bowl's sway.
                f.Add(saucer, glaze);
            }
            else
            {
                Vector3[] spoutPath = [V(1.05f, .9f, .1f), V(1.65f, 1.15f, .15f), V(1.85f, 1.75f, .2f), V(2.2f, 2.1f, .25f)];
                // Starts close to the Arm joint, thick enough at .38 to hide where it enters the
                // bowl, and widens again at the lip from .2 to .24.
                var spout = Forms.Strand(spoutPath, [.38f, .28f, .2f, .24f], 1, V(0, 1, -4), 8, 7);
                var lid = Forms.Dome(.78f, .4f, 16).Move(0, 2.15f, 0);
                var knob = Ball(V(0, 2.68f, 0), .22f);
                var foot = Ball(V(.55f, .1f, .2f), V(.34f, .14f, .4f));
                f.Add(spout, Dye.Fade(deep, glaze, V(0, .8f, 0), V(0, 2, 0)), Joint.ArmR);
                f.Add(lid, mark, Joint.Tip);
                f.Add(knob, Paint.Gold, Joint.Tip);
                f.Pair(foot, mark, Joint.LegR);
                // Hats stand at 2.5 over the knob and hang on Tip like the lid, so they lift
                // together. Form 1 has none; form 4 gets a larger crown than form 2.
                if (form == 2) f.Crown(V(0, 2.5f, 0), .42f, Joint.Tip);
                if (form == 3) f.TopHat(V(0, 2.5f, 0), .5f, Paint.Pitch, Joint.Tip);
                if (form == 4) f.Crown(V(0, 2.5f, 0), .58f, Joint.Tip);
            }
        }
    }

    /// <summary>Brooms that ride themselves.</summary>
    public static MonsterDesign Broom(int form)
    {
        // The first colour of each pair is for the binding, the second for the straw, in the order
        // of the forms.
        var (band, straw) = Pick(
            form,
            (Paint.Berry, Paint.Straw), (Paint.Azure, 0xe8b85a), (Paint.Green, Paint.Sand), (Paint.Violet, 0xd8a8e0), (Paint.Dusk, 0x9a6ad0));
        int deep = Dye.Mix(straw, 0x7a3a4a, .55f);
        return new(straw, Sculpt)
        {
            Face = new(Eyes.Moon, form == 0 ? Mouth.Smile : Mouth.Grin)
            {
                Lid = deep, Blush = 0xff9a7a,
                EyeSize = .33f, Apart = .4f, EyeY = .2f, Droop = .14f, Scowl = .4f,
                MouthY = -.36f, MouthSize = .34f,
            },
            Temper = new(Walk.Hop, Blow.Spin) { Softness = .7f, Sway = 1.6f },
            Head = new(0, 1.3f, 0),
            Tip = new(0, 2.4f, 0),
            Arm = new(.85f, 1.75f, .1f),
            Girth = 1.25f,
            Height = 3.6f,
        };

        void Sculpt(Figure f)
        {
            var neck = Ball(V(0, 2.2f, 0), V(.56f, .42f, .48f));
            var head = Clay.Melt(.3f, Ball(V(0, 1.6f, 0), V(1.05f, .95f, .72f)), neck);
            f.Face(0, 1.55f, .92f);
            f.Skin(head, Dye.Fade(deep, straw, V(0, .6f, 0), V(0, 1.7f, 0)), Joint.Root, Joint.Head, .7f, 2.3f);
            // Twenty-two bristles stand round the head, alternately at full and .8 reach. The
            // number is even, so no two alike meet where the ring closes.
            for (int i = 0; i < 22; i++)
            {
                var (sin, cos) = MathF.SinCos(i / 22f * MathF.Tau);
                float r = i % 2 == 0 ? 1 : .8f;
                // The first point ignores r, so long and short bristles leave the head from one
                // oval and part only further down. They end at .02, just off the floor.
                Vector3[] bristlePath = [V(sin * .9f, 1.35f, cos * .6f), V(sin * 1.15f * r, .65f, cos * .85f * r), V(sin * 1.35f * r, .02f, cos * 1.0f * r)];
                var bristle = Forms.Strand(bristlePath, [.2f, .2f, .03f], .5f, V(0, .7f, 0), 5, 4);
                // No joint is named, so the bristles aren't tied to the head, whose solid is
                // shared between Root and Head.
                f.Add(bristle, Dye.Fade(deep, straw, V(0, 0, 0), V(0, 1.2f, 0)));
            }

            // Sits round the neck at 2.22 and covers the place where the handle, starting at 2.3,
            // leaves the head.
            var binding = Forms.Tube(.62f, .58f, .3f, .12f, 14, .85f).Move(0, 2.22f, 0);
            Vector3[] handlePath = [V(0, 2.3f, 0), V(0, 3.2f, -.1f), V(.12f, 4.0f, -.05f), V(.05f, 4.75f, -.2f)];
            var handle = Forms.Strand(handlePath, [.2f, .15f, .17f, .14f], 1, V(0, 3, 5), 7, 6);
            f.Add(binding, band, Joint.Head);
            f.Add(handle, Dye.Fade(Paint.Brown, 0xc88a50, V(0, 2.4f, 0), V(0, 4.6f, 0)), Joint.Tip);

            var arm = Forms.Strand([V(.85f, 1.75f, .1f), V(1.4f, 1.45f, .25f), V(1.75f, 1.85f, .4f)], [.13f, .1f, .08f], 1, V(0, 1, -2), 5, 5);
            var hand = Ball(V(1.8f, 1.95f, .42f), V(.26f, .28f, .22f));
            f.Pair(arm, deep, Joint.ArmR);
            // No Hand joint is set for a broom, so the hand hangs on ArmR and swings with its arm.
            f.Pair(hand, Paint.Cream, Joint.ArmR);

            // Form 0 goes plain. The pointed hats hang on Tip because they sit near the end of the
            // handle, and would be left behind on another joint when it bends.
            switch (form)
            {
                case 1: f.Ribbon(V(0, 2.4f, .55f), .4f, Paint.Yellow); break;
                case 2: f.Scarf(V(0, 2.35f, 0), .6f, 0xff8a4a, Joint.Head); break;
                case 3: f.Cone(V(.1f, 4.6f, -.15f), .52f, 1.2f, 0x5a3a98, Paint.Gold, Joint.Tip); break;
                case 4: f.Cone(V(.1f, 4.55f, -.15f), .7f, 1.5f, Paint.Pitch, Paint.Berry, Joint.Tip); break;
            }
        }
    }

    /// <summary>Lanterns that are not very bright.</summary>
    public static MonsterDesign Lantern(int form)
    {
        var (frame, glow) = Pick(form, (0x5a6a98, Paint.Yellow), (0xb8503c, Paint.Amber), (0x4a8a78, 0xb8f07a), (0x7a4ac0, 0xff9ad8), (0xd89a2a, Paint.Cream));
        int dark = Dye.Mix(frame, Paint.Pitch, .4f);
        // Heart, Head and Tip lie between 3.6 and 3.9, near the handle and far above the glass at
        // 1.95. The lantern so swings from its top like a hung thing instead of nodding at a neck.
        return new(frame, Sculpt)
        {
            Face = new(Eyes.Bead, Mouth.Frown)
            {
                Lid = Dye.Mix(frame, Paint.Pitch, .5f), Iris = glow, Blush = 0xff8a5a,
                EyeSize = .36f, Apart = .38f, EyeY = .06f, Scowl = form < 3 ? -.3f : .4f,
                MouthY = -.42f, MouthSize = .24f,
            },
            Temper = new(Walk.Glide, Blow.Spit) { Softness = .6f, Sway = 1.6f },
            Heart = new(0, 3.9f, 0),
            Head = new(0, 3.7f, 0),
            Tip = new(0, 3.6f, 0),
            Tail = new(0, .8f, 0),
            Arm = new(.85f, .85f, .1f),
            Girth = 1.2f,
            Height = 3.6f,
        };

        void Sculpt(Figure f)
        {
            var glass = Ball(V(0, 1.95f, 0), V(1.08f, 1.02f, 1.02f));
            var bottom = Forms.Lathe([new(0, 0), new(.72f, 0), new(.95f, .28f), new(.8f, .46f), new(0, .5f)], 8).Move(0, .72f, 0);
            var roof = Forms.Lathe([new(0, 0), new(1.32f, 0), new(1.2f, .14f), new(.62f, .52f), new(.26f, .78f), new(0, .8f)], 8).Move(0, 2.78f, 0);
            var handle = Ring(V(0, 3.85f, 0), .34f, .08f).Turn(V(0, 3.85f, 0), 90, 0, 0);
            f.Face(0, 1.95f, .92f);
            // Glass, bottom, roof and bars hang on Head together. If one were put on another
            // joint, the cage would come apart as it swings.
            f.Skin(glass, Dye.Fade(Dye.Mix(glow, 0xff7a3a, .5f), glow, V(0, 1.0f, 0), V(0, 2.1f, 0)), Joint.Head);
            f.Add(bottom, dark, Joint.Head);
            f.Add(roof, Dye.Fade(dark, frame, V(0, 2.8f, 0), V(0, 3.4f, 0)), Joint.Head);
            f.Add(handle, frame, Joint.Tip);

            for (int i = 0; i < 4; i++)
            {
                // The bars stand at 45, 135, 225 and 315 degrees, which leaves the front free for
                // the face.
                var (sin, cos) = MathF.SinCos((45 + i * 90) * Maths.Degrees);
                // Bows out to 1.2 at the middle, where the glass reaches 1.08, so the bars pass
                // outside it.
                Vector3[] barPath = [V(sin * .86f, 1.1f, cos * .86f), V(sin * 1.2f, 1.95f, cos * 1.2f), V(sin * 1.06f, 2.85f, cos * 1.06f)];
                var bar = Forms.Strand(barPath, [.09f, .09f, .09f], 1, V(0, 2, 0), 4, 5);
                f.Add(bar, dark, Joint.Head);
            }

            var arm = Forms.Strand([V(.85f, .85f, .1f), V(1.4f, .7f, .2f), V(1.6f, 1.15f, .4f)], [.1f, .09f, .12f], 1, V(0, 0, 0), 5, 5);
            // Starts just under the Tail joint at .8 and ends at width 0, a little below height 0.
            var tassel = Forms.Strand([V(0, .78f, 0), V(.1f, .5f, 0), V(-.1f, .2f, 0), V(0, -.05f, 0)], [.2f, .15f, .12f, .0f], 1, V(0, 0, -4), 6, 6);
            f.Pair(arm, dark, Joint.ArmR);
            f.Add(tassel, Paint.Berry, Joint.Tail);

            // Forms 0 to 2 differ in colour only; the last two add a bow or a crown. From form 3
            // on the scowl changes sign as well.
            if (form == 3) f.Ribbon(V(0, 2.85f, 1.1f), .36f, Paint.Yellow);
            if (form == 4) f.Crown(V(0, 3.4f, 0), .52f);
        }
    }

    /// <summary>Sits on the hat: first a sparrow, in the end something with teeth.</summary>
    private static void Bird(Figure f, Vector3 at, float r, int form)
    {
        // The last arm takes form 4 and any number not listed.
        int coat = form switch { 0 => Paint.Wood, 1 => Paint.Dusk, 2 => 0x8a6a5a, 3 => Paint.White, _ => Paint.Berry };
        // Each measure from here on is a multiple of r, counted from at, so the bird keeps its
        // proportions at any size.
        var trunk = Ball(at, V(r, r * .9f, r * 1.2f));
        var head = Ball(at + V(0, r * .85f, r * .6f), r * .72f);
        var bird = Clay.Melt(r * .4f, trunk, head);
        var beak = Spike(at + V(0, r * .8f, r * 1.2f), V(0, -.1f, 1), r * .26f, r * .7f);
        var tail = Spike(at + V(0, 0, -r), V(0, .3f, -1), r * .5f, r * 1.2f);
        // The eye's middle lies about .67 r from that of the head, whose radius is .72 r, so it is
        // sunk in and stands out by some .12 r.
        var rightEye = Ball(at + V(r * .4f, r * 1f, r * 1.12f), r * .17f);
        // Placed by hand and not by Pair: the bird sits off the middle, at x -.1, and a mirror
        // about the figure's middle would miss its face.
        var leftEye = Ball(at + V(-r * .4f, r * 1f, r * 1.12f), r * .17f);
        f.Add(bird, coat, Joint.Tip);
        f.Add(beak, Paint.Brass, Joint.Tip);
        // A quarter of the way to black, to set the tail off from the body.
        f.Add(tail, Dye.Mix(coat, 0, .25f), Joint.Tip);
        f.Add(rightEye, Paint.Pitch, Joint.Tip);
        f.Add(leftEye, Paint.Pitch, Joint.Tip);
    }
}
