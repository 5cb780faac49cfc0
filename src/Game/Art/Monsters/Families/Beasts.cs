/*
 * Describes six kinds of animal, each in five forms. A method picks the form's colours, fills in
 * face, temper, joints and measures, and hands over its local Sculpt, which keeps the form and
 * colours and builds the body later, when it is given a Figure. The solids stand in the same space
 * as the joints, so a limb and its joint must be moved together. Paired parts are modelled at
 * positive x only and name the right-hand joint. Form 0 goes without any dress; later forms put on
 * hats, ribbons or scarves.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>Animals, as one meets them in a bad dream.</summary>
internal static class Beasts
{
    /// <summary>Crabs that never come straight to the point.</summary>
    public static MonsterDesign Crab(int form)
    {
        // One pair of colours for each form from 0 to 4. The first also serves as the design's
        // main colour and as the eyelids, so that the lids look like part of the shell.
        var (shell, deep) = Pick(
            form,
            (0xff6a4a, Paint.Crimson), (0x4aa0e8, 0x2a5ab0), (Paint.Brass, Paint.Copper), (0x9a6ae0, 0x5a3aa8), (0x3aa89a, 0x2a5a78));
        return new(shell, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Fangs)
            {
                Lid = shell,
                EyeSize = .33f, Apart = .38f, EyeY = .58f, Droop = .2f, Scowl = .35f,
                MouthY = -.34f, MouthSize = .34f,
                HasMonocle = form == 4, HasMoustache = form >= 3,
            },
            Temper = new(Walk.Scuttle, Blow.Snap) { Softness = .5f },
            Head = new(0, 1.3f, 0),
            Arm = new(1.3f, 1.0f, .3f),
            Hand = new(1.95f, 1.35f, .7f),
            Leg = new(1.1f, .7f, 0),
            Girth = 1.5f,
            Height = 2.6f,
        };

        // Runs only when the design is sculpted, with the form and colours of the call that made
        // it.
        void Sculpt(Figure f)
        {
            var body = Clay.Melt(.3f, Ball(V(0, 1.1f, 0), V(1.55f, .86f, 1.15f)), Ball(V(0, .8f, .1f), V(1.2f, .62f, 1.0f)));
            // The drawn face must land on the modelled eyes. Its centre is at 1.42 and its half
            // side is 1.15, so EyeY .58 gives a height of 2.09 and Apart .38 gives .44 to the
            // side, where the eyeballs stand. Change either and the other has to follow.
            f.Face(0, 1.42f, 1.15f);
            f.Skin(body, Dye.Fade(Paint.Apricot, shell, V(0, .45f, 0), V(0, .95f, 0)), Joint.Root, Joint.Head, 0, .5f);

            var rightEye = Ball(V(.44f, 2.08f, .3f), .4f);
            var leftEye = Ball(V(-.44f, 2.08f, .3f), .4f);
            var eyestalk = Limb(V(.4f, 1.6f, .2f), V(.44f, 2.0f, .28f), .16f, .14f);
            f.Skin(rightEye, shell, Joint.Head);
            f.Skin(leftEye, shell, Joint.Head);
            f.Pair(eyestalk, deep, Joint.Head);

            // The right claw is the larger one, as it should be.
            foreach (int side in (ReadOnlySpan<int>)[1, -1])
            {
                // The size factor is why the claws are built one by one and not as a pair. It
                // lifts and swells the pincer, but leaves the arm and the notch's outline as they
                // are.
                float big = side > 0 ? 1.15f : .85f;
                var hand = side > 0 ? Joint.HandR : Joint.HandL;
                var at = V(side * 2.0f, 1.55f, .75f);
                var arm = Limb(V(side * 1.3f, 1.0f, .3f), at - V(side * .1f, .35f, .1f), .2f, .24f);
                // The notch is a wedge, pointed below and wide above. At depth 1 it goes right
                // through the claw, which is at most .97 thick, and it reaches out beyond the top,
                // so two fingers remain. It sits .06 towards the body, which makes the outer
                // finger the stouter one.
                Vector2[] pincerOutline = [new(-.14f, 0), new(0, -.62f), new(.14f, 0), new(.3f, .6f), new(-.3f, .6f)];
                var pincer = Ball(at + V(0, .3f, 0) * big, V(.52f, .72f, .42f) * big)
                    .Cut(Plate(pincerOutline, 1).Move(at.X - side * .06f, at.Y + .62f * big, at.Z), .06f);
                f.Add(arm, deep, side > 0 ? Joint.ArmR : Joint.ArmL);
                f.Add(pincer, Dye.Fade(deep, shell, at, at + V(0, .6f, 0)), hand);
            }

            for (int i = 0; i < 3; i++)
            {
                // The legs start at z .5, 0 and -.5, and their feet stand at 1.6 times that, so
                // the outer ones splay while the middle one goes straight out. The three on a side
                // share a joint and swing as one.
                float z = .5f - i * .5f;
                var leg = Forms.Strand([V(1.1f, .7f, z), V(1.75f, .85f, z * 1.3f), V(2.05f, .02f, z * 1.6f)], [.16f, .17f, .03f], 1, V(0, .4f, 0), 6, 6);
                f.Pair(leg, deep, Joint.LegR);
            }

            for (int i = 0; i < 5; i++)
            {
                // The row sinks by .1 for each step from the middle, from 1.86 to 1.66, to follow
                // the curve of the shell.
                var bump = Ball(V((i - 2) * .5f, 1.86f - .1f * MathF.Abs(i - 2), -.35f), .15f);
                f.Add(bump, Dye.Mix(shell, Paint.Blank, .45f), Joint.Head);
            }

            // The hats sit on both eyes, or they would be lost behind them.
            var top = V(0, 2.38f, .1f);
            // Form 0 matches no case and stays bareheaded.
            switch (form)
            {
                case 1: f.Ribbon(top + V(0, .2f, 0), .62f, Paint.Yellow); break;
                case 2: f.Bowler(top, 1.05f, Wardrobe.Felt); break;
                case 3: f.Helmet(top, .82f, Paint.Berry); break;
                case 4: f.TopHat(top, .75f, Paint.Dusk); break;
            }
        }
    }

    /// <summary>Goats: first the stare, then the horns.</summary>
    public static MonsterDesign Goat(int form)
    {
        // The second colour darkens the underside, the legs and the eyelids.
        var (coat, deep) = Pick(form, (Paint.Cream, 0xc8a090), (0xd8a868, 0x98604a), (Paint.Silver, 0x7a80a8), (0x7a5a68, Paint.Ink), (0x4a4468, Paint.Pitch));
        return new(coat, Sculpt)
        {
            Face = new(Eyes.Slit, Mouth.Snout)
            {
                Lid = deep, Iris = Paint.Gold,
                EyeSize = .3f, Apart = .44f, EyeY = .3f, Droop = .26f, Scowl = .5f,
                MouthY = -.26f, MouthSize = .24f,
            },
            Temper = new(Walk.Gallop, Blow.Butt) { Softness = .6f, Height = .8f },
            Heart = new(0, .9f, 0),
            Head = new(0, 1.6f, 0),
            Jaw = new(0, 1.35f, 1),
            Leg = new(.5f, .8f, .25f),
            Tail = new(0, 1.5f, -1.4f),
            Girth = 1.25f,
            Height = 3.1f,
        };

        void Sculpt(Figure f)
        {
            // The hindquarters lie low and the chest high in front; melting them makes one body
            // without a seam at the waist.
            var body = Clay.Melt(.4f, Ball(V(0, 1.25f, -.45f), V(1.0f, .86f, 1.1f)), Ball(V(0, 1.95f, .45f), V(.92f, .9f, .8f)));
            var muzzle = Ball(V(0, 1.56f, 1.08f), V(.52f, .4f, .4f));
            // The horn climbs outwards to 3.25, then curls back and down to 2.55, thinning from .3
            // to .02.
            Vector3[] hornPath = [V(.42f, 2.65f, .3f), V(.85f, 3.25f, .0f), V(1.35f, 3.1f, -.55f), V(1.35f, 2.55f, -.7f)];
            var horn = Forms.Strand(hornPath, [.3f, .27f, .2f, .02f], 1, V(.4f, 2.6f, -.6f), 7, 9);
            var ear = Leaf(V(.75f, 2.2f, .3f), V(1.25f, 2.3f, .3f), V(1.65f, 1.95f, .35f), .26f);
            var beard = Forms.Strand([V(0, 1.3f, 1.1f), V(0, .95f, 1.15f), V(0, .62f, 1.0f)], [.2f, .17f, 0], .8f, V(0, 1, 0), 6, 4);
            f.Face(0, 1.9f, .95f);
            f.Skin(body, Dye.Fade(deep, coat, V(0, .5f, 0), V(0, 1.5f, 0)), Joint.Heart, Joint.Head, 1.2f, 2.1f);
            f.Skin(muzzle, Dye.Mix(coat, Paint.Apricot, .6f), Joint.Head);
            // Root and tip are almost level, so a fade by height would give them the same colour.
            // This one runs outwards and backwards instead, from dark root to light tip.
            f.Pair(horn, Dye.Fade(0x8a6a58, 0xf0d8a8, V(.4f, 2.6f, .3f), V(1.35f, 2.6f, -.7f)), Joint.Head);
            f.Pair(ear, Dye.Fade(coat, 0xffa8a0, V(.7f, 2, 0), V(1.6f, 2, 0)), Joint.Head);
            // The beard hangs from just below the jaw joint, so it wags with the jaw and not only
            // with the head.
            f.Add(beard, Paint.Ivory, Joint.Jaw);

            var foreleg = Limb(V(.5f, .8f, .25f), V(.5f, .2f, .3f), .24f, .2f);
            var foreHoof = Ball(V(.5f, .14f, .34f), V(.24f, .15f, .28f));
            var hindLeg = Limb(V(.55f, .8f, -1.0f), V(.55f, .2f, -1.05f), .24f, .2f);
            var hindHoof = Ball(V(.55f, .14f, -1.0f), V(.24f, .15f, .28f));
            var tail = Ball(V(0, 1.75f, -1.5f), V(.2f, .34f, .22f));
            // Hoof and leg must name the same joint, or they would part in the gallop. The
            // design's Leg is the top of the foreleg; the hind legs name no joint of their own.
            f.Pair(foreleg, deep, Joint.LegR);
            f.Pair(foreHoof, Paint.Ink, Joint.LegR);
            f.Pair(hindLeg, deep);
            f.Pair(hindHoof, Paint.Ink);
            f.Add(tail, Paint.Ivory, Joint.Tail);

            var top = V(0, 2.72f, .35f);
            // The scarf goes round the neck and takes its own place; the other pieces are set from
            // the top of the head.
            switch (form)
            {
                case 1: f.Scarf(V(0, 1.45f, .3f), .82f, Paint.Berry); break;
                case 2: f.Helmet(top - V(0, .15f, 0), .5f, Paint.Azure); break;
                case 3: f.TopHat(top, .42f, Paint.Dusk); break;
                case 4: f.Crown(top, .5f); break;
            }
        }
    }

    /// <summary>Sheep, counted once too often.</summary>
    public static MonsterDesign Sheep(int form)
    {
        // The second colour is for whatever is bare of wool: face, ears and legs.
        var (wool, face) = Pick(form, (Paint.Ivory, Paint.Iron), (0x4a4060, 0xe8d8c8), (0xffe0ec, 0x6a4878), (Paint.Cream, 0x7a8098), (0x8a90b0, 0xf0e4dc));
        // From form 3 on the face changes altogether: slit yellow eyes, a wide grin and a strong
        // scowl. The earlier forms have a slightly negative scowl and look worried, and form 0 has
        // the heaviest lids.
        return new(wool, Sculpt)
        {
            Face = new(form >= 3 ? Eyes.Slit : Eyes.Moon, form >= 3 ? Mouth.Grin : Mouth.Snout)
            {
                Lid = Dye.Mix(face, 0, .25f), Iris = form >= 3 ? 0xffd84a : Paint.Parchment,
                EyeSize = .31f, Apart = .38f, EyeY = .26f, Droop = form == 0 ? .4f : .25f, Scowl = form >= 3 ? .6f : -.1f,
                MouthY = -.3f, MouthSize = form >= 3 ? .36f : .24f,
            },
            Temper = new(Walk.Hop, Blow.Butt) { Softness = .9f, Height = .9f },
            Heart = new(0, .8f, 0),
            Head = new(0, 1.6f, .5f),
            Leg = new(.5f, .8f, .35f),
            Tail = new(0, 1.4f, -1.3f),
            Girth = 1.4f,
            Height = 2.9f,
        };

        void Sculpt(Figure f)
        {
            List<Clay> curls = [Ball(V(0, 1.55f, -.15f), V(1.3f, 1.1f, 1.2f))];
            for (int i = 0; i < 22; i++)
            {
                var way = Around(i, 22);
                // Leaves out the curls that point forward, unless they also point well up, to keep
                // the face free. A curl straight ahead would reach z 1.43, while the front of the
                // skull is at 1.35.
                if (way.Z > .6f && way.Y < .6f) continue;
                // The centres lie a little inside the core's surface, so the curls are rooted in
                // it and stand out by about .38 at the sides.
                curls.Add(Ball(V(0, 1.55f, -.15f) + way * V(1.22f, 1, 1.12f), .46f));
            }

            // A small melt keeps the curls apart to the eye; the head below takes .25 and comes
            // out smooth.
            var fleece = Clay.Melt(.08f, [.. curls]);
            f.Add(fleece, Dye.Fade(Dye.Mix(wool, 0x7a6ab8, .4f), wool, V(0, .6f, 0), V(0, 1.8f, 0)), Joint.Heart);

            var skull = Ball(V(0, 1.72f, .85f), V(.8f, .74f, .5f));
            var muzzle = Ball(V(0, 1.3f, 1.05f), V(.55f, .42f, .4f));
            var head = Clay.Melt(.25f, skull, muzzle);
            var forelock = Clay.Melt(.08f, Ball(V(0, 2.5f, .75f), .42f), Ball(V(.42f, 2.36f, .72f), .34f), Ball(V(-.42f, 2.36f, .72f), .34f));
            var ear = Leaf(V(.7f, 2.05f, .7f), V(1.2f, 2.05f, .75f), V(1.55f, 1.65f, .8f), .26f);
            f.Face(0, 1.62f, .86f);
            f.Skin(head, face, Joint.Head);
            f.Add(forelock, wool, Joint.Head);
            f.Pair(ear, face, Joint.Head);

            var foreleg = Limb(V(.5f, .8f, .35f), V(.5f, .16f, .4f), .2f, .2f);
            var hindLeg = Limb(V(.5f, .8f, -.75f), V(.5f, .16f, -.75f), .2f, .2f);
            var tail = Ball(V(0, 1.5f, -1.55f), .3f);
            f.Pair(foreleg, face, Joint.LegR);
            f.Pair(hindLeg, face);
            f.Add(tail, wool, Joint.Tail);

            // The later ones were never sheep.
            if (form >= 3)
            {
                // These come on top of the sheep's own ears and tail, which stay.
                var wolfEar = Forms.Strand([V(.5f, 2.4f, .6f), V(.62f, 2.95f, .55f), V(.72f, 3.25f, .5f)], [.28f, .2f, 0], .6f, V(.5f, 2.4f, -1), 6, 4);
                var wolfTail = Forms.Strand([V(0, 1.4f, -1.3f), V(.3f, 1.3f, -2.1f), V(.7f, 1.9f, -2.5f)], [.22f, .4f, 0], .9f, V(0, 1, 0), 7, 6);
                f.Pair(wolfEar, face, Joint.Head);
                f.Add(wolfTail, face, Joint.Tail);
            }

            // Forms 1 and 2 wear the ribbon and form 4 the crown, while form 3 has only its
            // wolfish parts.
            if (form is 1 or 2) f.Ribbon(V(0, .98f, 1.15f), .36f, Wardrobe.Satin, Joint.Head);
            if (form == 4) f.Crown(V(0, 2.75f, .6f), .5f);
        }
    }

    /// <summary>Tortoises in no hurry at all.</summary>
    public static MonsterDesign Tortoise(int form)
    {
        var (shell, skin) = Pick(form, (0xd89a4a, 0x8fc86a), (0x5a9ad8, 0xa8d890), (0xa86ad0, Paint.Sand), (0x4aa888, 0xd8d0a0), (0x4a4a78, 0xc8a0d0));
        // Halfway from the shell's colour to ink, for the lower edge of the dome.
        int deep = Dye.Mix(shell, Paint.Ink, .5f);
        return new(shell, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Line)
            {
                Lid = Dye.Mix(skin, 0x3a5a5a, .4f),
                EyeSize = .34f, Apart = .42f, EyeY = .16f, Droop = .46f, Scowl = 0,
                MouthY = -.42f, MouthSize = .4f,
                HasMonocle = form == 3, HasMoustache = form == 3,
            },
            Temper = new(Walk.March, Blow.Spit) { Softness = .4f, Weight = 1.5f, Height = .5f },
            Heart = new(0, .6f, 0),
            Head = new(0, 1.1f, .8f),
            Leg = new(.95f, .7f, .7f),
            Tail = new(0, .75f, -1.6f),
            Girth = 1.5f,
            Height = 2.7f,
        };

        void Sculpt(Figure f)
        {
            // The dome starts at .72 and the rim closes it from below; both are centred at z -.25,
            // as the scutes are, so the three must be moved together.
            var dome = Forms.Dome(1.5f, 1.6f, 14, 1.0f).Move(0, .72f, -.25f);
            var rim = Forms.Tube(1.42f, 1.55f, .34f, .4f, 16).Move(0, .5f, -.25f);
            (float Yaw, float Pitch, float Radius)[] scutes =
            [
                (0, 90, .5f), (0, 40, .42f), (60, 40, .42f), (120, 40, .42f), (180, 40, .42f), (240, 40, .42f), (300, 40, .42f),
            ];
            f.Add(dome, Dye.Fade(deep, shell, V(0, .7f, 0), V(0, 2.2f, 0)), Joint.Heart);
            f.Add(rim, Dye.Mix(shell, Paint.Parchment, .6f), Joint.Heart);
            // One plate lies on the crown and six stand round it, 60 degrees apart. The offsets
            // are slightly less than the dome's own 1.5 and 1.6, which sinks the plates into it:
            // the top one is centred at 2.28 under a dome that ends at 2.32, and its peak still
            // rises .08 above.
            foreach (var (yaw, pitch, r) in scutes)
            {
                var way = Bearing(yaw, pitch);
                // Turned with six sides, this profile gives a hexagon with sloping edges, widest
                // near its sunken foot.
                Vector2[] scuteProfile = [new(0, -.1f), new(r, -.06f), new(r * .72f, .1f), new(0, .12f)];
                var scute = Forms.Lathe(scuteProfile, 6).Stand(V(0, .72f, -.25f) + way * V(1.47f, 1.56f, 1.47f), way);
                f.Add(scute, Dye.Mix(shell, Paint.Blank, .28f), Joint.Heart);
            }

            var head = Ball(V(0, 1.7f, 1.45f), V(.82f, .8f, .72f));
            var neck = Limb(V(0, .95f, .75f), V(0, 1.4f, 1.3f), .42f, .4f);
            f.Face(0, 1.72f, .84f);
            f.Skin(head, Dye.Fade(Dye.Mix(skin, 0x4a6a6a, .4f), skin, V(0, 1, 0), V(0, 1.8f, 0)), Joint.Head);
            f.Add(neck, skin, Joint.Head);

            // The round end would reach down to -.14, so it is cut flat at .02 to give the leg a
            // sole on the ground.
            var foreleg = Limb(V(.95f, .7f, .75f), V(1.15f, .2f, 1.0f), .34f, .34f).Below(V(0, .02f, 0), -Vector3.UnitY);
            var hindLeg = Limb(V(.95f, .7f, -1.1f), V(1.1f, .2f, -1.35f), .34f, .32f).Below(V(0, .02f, 0), -Vector3.UnitY);
            var tail = Spike(V(0, .75f, -1.7f), V(0, .1f, -1), .22f, .6f);
            f.Pair(foreleg, skin, Joint.LegR);
            f.Pair(hindLeg, skin);
            f.Add(tail, skin, Joint.Tail);

            var top = V(0, 2.42f, 1.4f);
            // The head ends at 2.5 and the hats start lower, so that they sit on it without a gap.
            switch (form)
            {
                case 1: f.Nightcap(top - V(0, .1f, 0), .5f, 0xf06a8a); break;
                case 2: f.Bowler(top - V(0, .05f, 0), .55f, Wardrobe.Felt); break;
                case 3: f.TopHat(top - V(0, .05f, 0), .46f, Paint.Dusk); break;
                case 4: f.Crown(top - V(0, .06f, 0), .5f); break;
            }
        }
    }

    /// <summary>Frogs that wait for a prince's title.</summary>
    public static MonsterDesign Frog(int form)
    {
        var (skin, belly) = Pick(
            form,
            (0x5ad06a, 0xf0f8b8), (0x4ac8b0, 0xe8fcd8), (0xf09a4a, Paint.Parchment), (Paint.Azure, Paint.Snow), (0xc05ad8, 0xffe0f4));
        // A darker, cooler skin for the warts and the lower part of the hind legs.
        int deep = Dye.Mix(skin, 0x2a4a6a, .45f);
        return new(skin, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Smile)
            {
                Lid = skin, Blush = 0xffa8a0,
                EyeSize = .35f, Apart = .555f, EyeY = .52f, Droop = .3f, Scowl = .05f,
                MouthY = -.16f, MouthSize = .62f,
                HasMonocle = form == 2,
            },
            Temper = new(Walk.Hop, Blow.Spit) { Softness = 1.2f, Height = 1.8f },
            Head = new(0, 1.2f, 0),
            Arm = new(.72f, .95f, .7f),
            Leg = new(1.1f, .6f, -.3f),
            Girth = 1.4f,
            Height = 2.8f,
        };

        void Sculpt(Figure f)
        {
            var body = Clay.Melt(.4f, Ball(V(0, 1.0f, -.1f), V(1.25f, .95f, 1.1f)), Ball(V(0, 1.55f, .25f), V(1.35f, .78f, 1.0f)));
            // How much of the belly's colour a point takes: the product of one ramp to the front,
            // from z .35 to .68, and one downwards, from height 1.5 to 1.25. At z .6 and height
            // 1.3 that is .75 times .8, or .6. The back stays at 0 however low it is.
            float Paleness(Vector3 p) => Math.Clamp((p.Z - .35f) * 3, 0, 1) * Math.Clamp((1.5f - p.Y) * 4, 0, 1);
            var hide = new Dye(p => Vector3.Lerp(Dye.ToVector(skin), Dye.ToVector(belly), Paleness(p)));
            // The eyeballs stand where the face draws its eyes: 1.72 + .52 * 1.12 is 2.3, and .555
            // * 1.12 is .62.
            var rightEye = Ball(V(.62f, 2.3f, .35f), .5f);
            var leftEye = Ball(V(-.62f, 2.3f, .35f), .5f);
            f.Face(0, 1.72f, 1.12f);
            f.Skin(body, hide, Joint.Root, Joint.Head, .5f, 1.7f);
            f.Skin(rightEye, skin, Joint.Head);
            f.Skin(leftEye, skin, Joint.Head);

            var thigh = Ball(V(1.2f, .62f, -.2f), V(.5f, .62f, .74f));
            var foot = Ball(V(1.35f, .16f, .45f), V(.36f, .15f, .62f));
            var hindLeg = Clay.Melt(.15f, thigh, foot);
            var hand = Ball(V(.66f, .12f, 1.2f), V(.28f, .11f, .26f));
            // The forelegs hang on the arm joints, so they can move apart from the hind legs, and
            // their hands rest just above the ground.
            var foreleg = Clay.Melt(.1f, Limb(V(.72f, .95f, .75f), V(.66f, .22f, 1.05f), .2f, .17f), hand);
            f.Pair(hindLeg, Dye.Fade(deep, skin, V(0, 0, 0), V(0, 1, 0)), Joint.LegR);
            f.Pair(foreleg, skin, Joint.ArmR);

            (float X, float Y, float Z)[] warts = [(.5f, 1.9f, -.75f), (-.3f, 2.05f, -.6f), (-.85f, 1.5f, -.85f), (.95f, 1.4f, -.8f), (0, 1.45f, -1.12f)];
            // The warts are placed by hand, unevenly and on the back only, where the face cannot
            // run across them.
            foreach (var (x, y, z) in warts)
            {
                var wart = Ball(V(x, y, z), .2f);
                f.Add(wart, deep, Joint.Head);
            }

            var top = V(0, 2.28f, .2f);
            switch (form)
            {
                case 1: f.Ribbon(V(0, 2.4f, .5f), .36f, Wardrobe.Satin); break;
                case 2: f.Bowler(top, .5f, Wardrobe.Felt); break;
                case 3: f.Crown(top, .4f); break;
                // The highest form has a larger crown than the one before, and a cape behind it.
                case 4: f.Crown(top, .56f).Cape(V(0, 1.7f, -.55f), 1.0f, 1.4f, Paint.Berry); break;
            }
        }
    }

    /// <summary>Small dragons with large plans.</summary>
    public static MonsterDesign Dragon(int form)
    {
        var (skin, wing) = Pick(form, (Paint.Tomato, Paint.Amber), (0x5ac86a, 0xf0e05a), (Paint.Azure, 0x9ae0ff), (0x9a5ae0, 0xff8ac0), (0x4a4468, Paint.Red));
        // Both are mixed from the form's two colours, so a new pair needs no further shades.
        int deep = Dye.Mix(skin, Paint.Dusk, .45f), belly = Dye.Mix(wing, Paint.Cream, .6f);
        // Hand is the root of the wing here, behind the shoulder. The real arms, hands included,
        // hang on Arm alone.
        return new(skin, Sculpt)
        {
            Face = new(Eyes.Slit, Mouth.Fangs)
            {
                Lid = deep, Iris = 0xffe04a,
                EyeSize = .32f, Apart = .42f, EyeY = .2f, Droop = .2f, Scowl = .45f,
                MouthY = -.42f, MouthSize = .38f,
            },
            Temper = new(Walk.March, Blow.Spit) { Softness = .8f, Height = 1.3f },
            Heart = new(0, .6f, 0),
            Head = new(0, 1.55f, 0),
            Arm = new(.75f, 1.3f, .3f),
            Hand = new(.4f, 1.35f, -.6f),
            Leg = new(.55f, .6f, 0),
            Tail = new(0, .7f, -.6f),
            Girth = 1.25f,
            Height = 3.2f,
        };

        void Sculpt(Figure f)
        {
            var trunk = Ball(V(0, .95f, -.05f), V(.95f, .92f, .9f));
            // A sharp edge, not a fade: the belly's colour fills the front beyond z .35, up to .62
            // to either side, and the rest is skin.
            var scales = new Dye(p => Dye.ToVector(p.Z > .35f && MathF.Abs(p.X) < .62f ? belly : skin));
            var skull = Ball(V(0, 2.2f, .1f), V(1.08f, .92f, .95f));
            var muzzle = Ball(V(0, 1.82f, .82f), V(.68f, .46f, .5f));
            var head = Clay.Melt(.3f, skull, muzzle);
            var horn = Forms.Strand([V(.5f, 2.9f, -.05f), V(.8f, 3.35f, -.3f), V(.78f, 3.75f, -.75f)], [.22f, .17f, 0], 1, V(.5f, 2.8f, 1), 7, 5);
            f.Add(trunk, scales, Joint.Heart);
            f.Face(0, 2.12f, 1.0f);
            f.Skin(head, Dye.Fade(deep, skin, V(0, 1.2f, 0), V(0, 2.2f, 0)), Joint.Head);
            f.Pair(horn, Dye.Fade(Paint.Parchment, 0xe0a050, V(0, 2.9f, 0), V(0, 3.7f, 0)), Joint.Head);

            var hand = Ball(V(1.12f, .9f, .7f), .2f);
            var arm = Clay.Melt(.1f, Limb(V(.78f, 1.3f, .3f), V(1.1f, .95f, .65f), .2f, .17f), hand);
            var thigh = Ball(V(.58f, .42f, .05f), V(.4f, .42f, .46f));
            var foot = Ball(V(.62f, .14f, .35f), V(.34f, .14f, .46f));
            var leg = Clay.Melt(.12f, thigh, foot);
            f.Pair(arm, skin, Joint.ArmR);
            f.Pair(leg, skin, Joint.LegR);

            // The tail starts exactly at its joint, swings to one side and turns up at the end,
            // where the barb sits.
            Vector3[] tailPath = [V(0, .7f, -.6f), V(.15f, .4f, -1.4f), V(.5f, .62f, -2.0f), V(.7f, 1.2f, -2.2f)];
            var tail = Forms.Strand(tailPath, [.46f, .34f, .2f, .06f], 1, V(0, 3, 0), 8, 8);
            var barb = Forms.Loft(Forms.Star(4, .42f, .2f), (0, .1f), (1, 0), (0, -.1f)).Move(.72f, 1.4f, -2.2f);
            f.Add(tail, skin, Joint.Tail);
            f.Add(barb, wing, Joint.Tail);

            var membrane = Forms.Sheet(6, 4, .05f, (u, v) =>
            {
                // Here u runs outwards along the wing and v down from its upper edge, both from 0
                // to 1. As 9.4 is nearly three half turns, the lower edge gets three scallops. The
                // wing hangs .55 deep at the body and about 1.1 at the tip, and bellies backwards
                // in the middle, more so further out.
                float scallop = 1.1f - .25f * MathF.Abs(MathF.Sin(u * 9.4f));
                return V(.45f + u * 1.7f, 1.45f + u * 1.35f - v * scallop * (.5f + .5f * u), -.65f - .35f * u - .25f * MathF.Sin(v * 3) * u);
            });
            // The bone follows the membrane's upper edge, from beside the body to the tip at x
            // 2.15; a change to one needs the same in the other.
            var wingBone = Forms.Strand([V(.4f, 1.35f, -.6f), V(1.1f, 2.2f, -.85f), V(2.15f, 2.85f, -1.0f)], [.13f, .1f, .03f], 1, V(0, 0, 0), 6, 5);
            f.Pair(membrane, Dye.Fade(skin, wing, V(.5f, 1.5f, 0), V(1.6f, 2, 0)), Joint.HandR);
            f.Pair(wingBone, skin, Joint.HandR);

            for (int i = 0; i < 4; i++)
            {
                // The spines go down the back in steps of .42 and lean further backwards each
                // time. The last is drawn .1 forward and belongs to the trunk, so it moves with
                // the heart while the upper three move with the head.
                var spine = Spike(V(0, 3.02f - i * .42f, -.3f - i * .26f + (i == 3 ? .1f : 0)), V(0, 1, -1f - i * .5f), .2f, .46f);
                f.Add(spine, wing, i < 3 ? Joint.Head : Joint.Heart);
            }

            var top = V(0, 3.0f, .1f);
            switch (form)
            {
                case 1: f.Scarf(V(0, 1.48f, 0), .66f, Paint.Azure); break;
                case 2: f.Helmet(top - V(0, .1f, 0), .52f, 0xff5a8a); break;
                case 3: f.TopHat(top, .44f, Paint.Dusk); break;
                case 4: f.Crown(top - V(0, .05f, 0), .52f); break;
            }
        }
    }
}
