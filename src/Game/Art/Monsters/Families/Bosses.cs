/*
 * Builds the eight boss monsters, each a MonsterDesign made from a form number from 0 to 4. The
 * public methods share one path: Pick chooses two colours for the form, Master makes the common
 * base from a colour and the local function Sculpt, and a with expression lays the monster's own
 * face, joints and fire points over it. Sculpt captures the form and colours and is only handed on
 * as a delegate here; it models the body once it is called with a Figure. Its pieces are placed in
 * the same body coordinates as the joints they are bound to, so the two sets of numbers must
 * change together. Forms 1 and 2 gain headgear from Hat in all but the Witch, and forms 3 and 4
 * gain their extras from Overlords.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>The masters of the eight kinds of chapter, five forms each.</summary>
internal static class Bosses
{
    /// <summary>
    /// Master gives each design the scale Great. SmallestHat is the least size of a bowler; Hat
    /// takes seven tenths of it, .805, as the least size of a helmet.
    /// </summary>
    private const float Great = 3, SmallestHat = 1.15f;
    /// <summary>
    /// Two settings for Tolerance: the Ogre, Tree and Drum take Fair, the Furnace and Yeti take
    /// Rough. The Witch, Clock and Shark set none and keep what MonsterDesign gives them.
    /// </summary>
    private const float Fair = .0075f, Rough = .009f;
    /// <summary>The forms from which on a master is one of the <see cref="Overlords"/>.</summary>
    private const int Grown = 3, Last = 4;
    /// <summary>Shades fur and leaves.</summary>
    internal const int Indigo = 0x2a2a68;

    /// <summary>
    /// Master puts this one Temper into each design. The Ogre keeps it as it is; the other seven
    /// replace it with a copy made by a with expression, which leaves the shared value untouched. A
    /// change here therefore reaches each master, except in the properties its own copy sets.
    /// </summary>
    private static readonly Temper heavy = new(Walk.March, Blow.Throw) { Softness = .5f, Weight = 2.2f, Height = 1, Sway = .8f };

    /// <summary>
    /// The axes used throughout show plainly here: y is up, the face looks along positive z, and
    /// paired limbs are modelled at positive x. The Ogre is the plainest example of the common
    /// pattern, since it sets no Temper of its own.
    /// </summary>
    public static MonsterDesign Ogre(int form)
    {
        // One colour pair for each form, in order from 0 to 4. A further form would need a further
        // pair here and in the other seven methods.
        var (skin, cloth) = Pick(form, (0x8fc85a, Paint.Copper), (0xe89a5a, 0x4a6ab8), (0x6ab8c8, 0x8a3a6a), (0xb87ad8, 0x3a3a5a), (0xe85a5a, Paint.Black));
        // A darker companion of the skin, mixed rather than listed, so that a palette needs just
        // two colours. The lids, the legs and the lower ends of the fades all take it and follow
        // any change of skin.
        int deep = Dye.Mix(skin, Paint.Dusk, .45f);
        // The joint positions repeat points used in Sculpt. Arm, for example, is (1.15, 2.3, 0),
        // exactly where the arm limb starts. If only one of the two is moved, the limb no longer
        // begins at the joint it is bound to.
        return Master(skin, Sculpt) with
        {
            Face = new(Eyes.Moon, Mouth.Grin)
            {
                Size = 512,
                Lid = deep,
                EyeSize = .25f, Apart = .36f, EyeY = .2f, Droop = .26f, Scowl = .6f,
                MouthY = -.34f, MouthSize = .46f,
            },
            Heart = new(0, .8f, 0),
            Head = new(0, 2.5f, .1f),
            Jaw = new(0, 2.65f, .4f),
            Arm = new(1.15f, 2.3f, 0),
            Hand = new(1.78f, 1.4f, .25f),
            Leg = new(.6f, .75f, 0),
            Tolerance = Fair,
            FirePoints = (Joint.HandR, Joint.Root),
        };

        void Sculpt(Figure f)
        {
            var belly = Ball(V(0, 1.35f, .1f), V(1.3f, 1.1f, 1.15f));
            var chest = Ball(V(0, 2.1f, -.05f), V(1.15f, .72f, .85f));
            var trunk = Clay.Melt(.5f, belly, chest);
            // The belt's height and radius follow the belly, whose centre is at 1.35 with radii of
            // 1.3, 1.1 and 1.15. The buckle's z of 1.36 places it on the front of this ring, so a
            // fatter belly means moving all three.
            var belt = Ring(V(0, .92f, .08f), 1.16f, .2f, .9f);
            var buckle = Block(V(0, .95f, 1.36f), V(.32f, .26f, .08f), .05f);
            var loincloth = Forms.Tube(1.28f, 1.05f, .62f, .14f, 12).Move(0, .32f, .05f);
            f.Add(trunk, Dye.Fade(deep, skin, V(0, .5f, 0), V(0, 2, 0)), Joint.Heart);
            f.Add(belt, Paint.Walnut, Joint.Heart);
            f.Add(buckle, Paint.Gold, Joint.Heart);
            // This is the one Add call that names no joint, so the loincloth goes to the default
            // of that parameter while the belt above it goes with Heart.
            f.Add(loincloth, Dye.Fade(Dye.Mix(cloth, 0, .3f), cloth, V(0, .3f, 0), V(0, .9f, 0)));

            var skull = Ball(V(0, 3.12f, .2f), V(1.1f, .82f, .85f));
            var jowls = Ball(V(0, 2.62f, .38f), V(1.08f, .5f, .74f));
            var head = Clay.Melt(.25f, skull, jowls);
            var nose = Ball(V(0, 2.95f, 1.1f), V(.25f, .2f, .2f));
            var tusk = Spike(V(.56f, 2.6f, 1.0f), V(.12f, 1, .15f), .13f, .46f);
            var horn = Forms.Strand([V(.72f, 3.7f, .1f), V(1.1f, 4.0f, .05f), V(1.15f, 4.5f, .1f)], [.24f, .18f, 0], 1, V(0, 3, 0), 7, 4);
            var ear = Leaf(V(1.0f, 3.1f, .1f), V(1.45f, 3.3f, .05f), V(1.85f, 3.35f, -.05f), .28f);
            // Face is given the x and y of the face's centre and a size, and comes directly before
            // the Skin call for the piece that carries it. The other seven Sculpt functions keep
            // the same order; their remaining pieces go in through Add, Pair or helpers.
            f.Face(0, 3.0f, 1.08f);
            f.Skin(head, Dye.Fade(Dye.Mix(deep, skin, .5f), skin, V(0, 2.2f, 0), V(0, 3.1f, 0)), Joint.Head);
            f.Add(nose, Dye.Mix(skin, 0xff7a6a, .4f), Joint.Head);
            // The tusks hang on Jaw while the skull, horns and ears hang on Head, so they can move
            // apart from the face. Pair is given the piece at positive x and the right or central
            // joint, and supplies the other side.
            f.Pair(tusk, Paint.Cream, Joint.Jaw);
            f.Pair(horn, 0xf0dcb0, Joint.Head);
            f.Pair(ear, skin, Joint.Head);

            var arm = Clay.Melt(.25f, Limb(V(1.15f, 2.3f, 0), V(1.75f, 1.5f, .2f), .42f, .36f));
            var thumb = Ball(V(1.62f, 1.0f, .68f), .2f);
            var fist = Clay.Melt(.15f, Ball(V(1.85f, 1.1f, .35f), V(.42f, .42f, .42f)), thumb);
            var shin = Limb(V(.6f, .75f, .05f), V(.66f, .3f, .1f), .42f, .4f);
            var foot = Ball(V(.7f, .18f, .35f), V(.44f, .2f, .58f));
            var leg = Clay.Melt(.2f, shin, foot);
            f.Pair(arm, Dye.Fade(deep, skin, V(0, 1, 0), V(0, 2.3f, 0)), Joint.ArmR);
            f.Pair(fist, skin, Joint.HandR);
            f.Pair(leg, deep, Joint.LegR);

            Vector3[] clubPath = [V(1.78f, 1.05f, .2f), V(1.9f, 1.5f, 1.2f), V(2.0f, 2.1f, 2.25f), V(2.03f, 2.3f, 2.6f)];
            // The radii match the path points one by one: the club is .17 thick at the grip,
            // swells to .5 at the third point and closes to .34 at the end. A point added to the
            // path needs a radius added here.
            var club = Forms.Strand(clubPath, [.17f, .26f, .5f, .34f], 1, V(0, 0, 0), 8, 6);
            f.Add(club, Dye.Fade(Paint.Walnut, Paint.Bronze, V(1.8f, 1, 0), V(2, 2, 2.2f)), Joint.HandR);
            for (int i = 0; i < 6; i++)
            {
                // Six nails stand 60 degrees apart around the thick part of the club, close to its
                // third path point. Nail 0 has sin 0 and cos 1, so it sits at (2.4, 2, 2.05) and
                // points along x. The z terms shrink with sin because the club slopes upwards as
                // it goes forward, which tilts the ring of nails with it.
                var (sin, cos) = MathF.SinCos(i * 60 * Maths.Degrees);
                var nail = Spike(V(1.98f + cos * .42f, 2.0f + sin * .38f, 2.05f - sin * .2f), V(cos, sin * .9f, -sin * .4f), .1f, .36f);
                f.Add(nail, 0xd8dce8, Joint.HandR);
            }

            // Forms 3 and 4 are handled here and forms 1 and 2 inside Hat, so at most one of these
            // steps adds anything. Form 0 passes through them all unchanged and shows the bare
            // body.
            if (form == Grown) Overlords.Warlord(f, cloth);
            if (form == Last) Overlords.Demon(f, cloth);
            Hat(f, form, V(0, 3.85f, .15f), .74f);
        }
    }

    public static MonsterDesign Furnace(int form)
    {
        const int ember = 0xff5a2a;
        var (iron, brass) = Pick(
            form,
            (0x6a7098, 0xe8a04a), (0xa85a4a, Paint.Gold), (0x4a8a88, 0xf0b060), (0x7a5aa8, Paint.Lamplight), (Paint.Black, 0xff6a4a));
        int deep = Dye.Mix(iron, Paint.Pitch, .5f);
        // The colour given to Master is fixed, unlike in the other designs, which pass the first
        // colour of their palette. The iron and brass still vary with the form inside Sculpt.
        return Master(0xff8a3a, Sculpt) with
        {
            Face = new(Eyes.Ember, Mouth.None)
            {
                Size = 512,
                Lid = deep, Iris = 0xffb02a,
                EyeSize = .3f, Apart = .42f, EyeY = .3f, Droop = .2f, Scowl = .75f,
            },
            Temper = heavy with { Blow = Blow.Spit, Softness = .4f },
            Heart = new(0, .8f, 0),
            Head = new(0, 2.4f, 0),
            Tip = new(0, 3.2f, -.2f),
            Jaw = new(0, .9f, 1.1f),
            Arm = new(1.35f, 1.9f, 0),
            Hand = new(1.9f, 1.4f, .25f),
            Leg = new(.65f, .7f, 0),
            FirePoints = (Joint.Jaw, Joint.Tip),
            Tolerance = Rough,
        };

        void Sculpt(Figure f)
        {
            // Shapes.Drum has to be written with its class name. This class has a method Drum(int)
            // of its own, and C# looks there before it looks at the static usings, so a bare Drum
            // would bind to the boss and fail to compile.
            var boiler = Clay.Melt(.2f, Ball(V(0, 1.75f, 0), V(1.45f, 1.35f, 1.35f)), Shapes.Drum(V(0, 1.1f, 0), 1.25f, .5f, .2f));
            var lowerHoop = Ring(V(0, 1.08f, 0), 1.4f, .14f, 1.3f);
            var upperHoop = Ring(V(0, 2.62f, 0), .95f, .13f, 1.2f);
            f.Face(0, 1.95f, 1.12f);
            f.Skin(boiler, Dye.Fade(deep, iron, V(0, .6f, 0), V(0, 2.6f, 0)), Joint.Heart);
            f.Add(lowerHoop, brass, Joint.Heart);
            f.Add(upperHoop, brass, Joint.Heart);

            var fire = Ball(V(0, 1.32f, 1.02f), V(.82f, .42f, .42f));
            // The fade names its upper point first, so ember red lies at height 1.6 and pale
            // yellow at 1.1: the fire is brightest at the bottom.
            f.Add(fire, Dye.Fade(ember, 0xfff07a, V(0, 1.6f, 0), V(0, 1.1f, 0)), Joint.Heart);
            for (int i = -2; i <= 2; i++)
            {
                // The bars stand at x from -.6 to .6. The term .05 * i * i draws the outer two
                // back by .2, from z 1.36 to 1.16 at the foot, so the grate curves with the round
                // belly. The bars and the sill are bound to Jaw, which lets the grate move while
                // the fire stays with Heart.
                var grateBar = Limb(V(i * .3f, .92f, 1.36f - .05f * i * i), V(i * .3f, 1.74f, 1.42f - .05f * i * i), .075f, .075f);
                f.Add(grateBar, deep, Joint.Jaw);
            }

            var grateSill = Limb(V(-.85f, .9f, 1.12f), V(.85f, .9f, 1.12f), .12f, .12f);
            f.Add(grateSill, brass, Joint.Jaw);

            (float X, float Height, float Radius)[] chimneys = [(0, 1.25f, .42f), (.85f, .8f, .28f), (-.85f, .95f, .3f)];
            foreach (var (x, h, r) in chimneys)
            {
                // The outline climbs the outside, steps out to a lip and then turns down inside to
                // h - .1, where it closes on the axis. That gives an open mouth with a floor. The
                // foot is left open, which stays hidden because it stands at 2.55, inside a boiler
                // whose top is at 3.1.
                Vector2[] chimneyProfile =
                [
                    new(r * .8f, 0), new(r * .8f, h), new(r * 1.15f, h + .05f), new(r * 1.15f, h + .24f),
                    new(r * .7f, h + .24f), new(r * .62f, h - .1f), new(0, h - .1f),
                ];
                // The turn is made about the origin before the move, so each chimney leans about
                // its own foot. The angle grows with x: 0 for the middle one and 11.9 degrees
                // outwards for the one at .85.
                var chimney = Forms.Lathe(chimneyProfile, 12).Turn(default, 0, 0, -x * 14).Move(x, 2.55f, -.2f);
                // The factor 1.2 follows the lean. At x = .85 and h = .8 the chimney's top shifts
                // by about .8 * sin 11.9°, or .165, to 1.015, and the flame stands at 1.02. The
                // flames hang on Tip and the chimneys on Head, so the fire can flicker without
                // them.
                var flame = Flame(V(x * 1.2f, 2.6f + h, -.2f), r * .62f);
                f.Add(chimney, Dye.Fade(deep, iron, V(0, 2.6f, 0), V(0, 3.8f, 0)), Joint.Head);
                f.Add(flame, Dye.Fade(ember, Paint.Yellow, V(0, 3.4f + h, 0), V(0, 2.7f + h, 0)), Joint.Tip);
            }

            for (int i = 0; i < 10; i++)
            {
                // Ten rivets go around the lower hoop, 36 degrees apart. The half step starts them
                // at 18 degrees, so none falls on the middle of the front, where the angle is 0.
                var (sin, cos) = MathF.SinCos((i + .5f) * 36 * Maths.Degrees);
                var rivet = Ball(V(sin * 1.42f, 1.08f, cos * 1.42f), .09f);
                f.Add(rivet, Paint.Parchment, Joint.Heart);
            }

            var upperArm = Limb(V(1.35f, 1.85f, 0), V(1.85f, 1.5f, .2f), .24f, .22f);
            var shoulder = Ball(V(1.35f, 1.9f, 0), .38f);
            var arm = Clay.Melt(.1f, upperArm, shoulder);
            var fist = Clay.Melt(.1f, Ball(V(2.0f, 1.1f, .35f), V(.46f, .5f, .46f)), Ball(V(1.75f, .85f, .7f), .2f), Ball(V(2.15f, .85f, .75f), .2f));
            var shin = Limb(V(.65f, .7f, 0), V(.75f, .3f, .05f), .3f, .34f);
            var foot = Ball(V(.8f, .16f, .3f), V(.46f, .2f, .6f));
            var leg = Clay.Melt(.1f, shin, foot);
            f.Pair(arm, brass, Joint.ArmR);
            f.Pair(fist, Dye.Fade(deep, iron, V(0, .6f, 0), V(0, 1.5f, 0)), Joint.HandR);
            f.Pair(leg, deep, Joint.LegR);

            if (form == Grown) Overlords.Boilers(f, iron, brass);
            if (form == Last) Overlords.Candelabra(f, brass);
            Hat(f, form, V(0, 3.9f, -.2f), .5f);
        }
    }

    public static MonsterDesign Yeti(int form)
    {
        var (fur, skin) = Pick(form, (Paint.White, 0x6aa8e8), (Paint.Snow, 0x7a6ad0), (0xffe8f4, 0xe86a9a), (0xb8c4e8, 0x4a4a98), (0x5a5a88, 0x9af0ff));
        int shade = Dye.Mix(fur, 0x5a6ac8, .5f);
        // The face depends on the form as well as the colours: form 0 scowls at .1 and the later
        // ones at .5, so the first Yeti looks milder.
        return Master(fur, Sculpt) with
        {
            Face = new(Eyes.Moon, Mouth.Open)
            {
                Size = 512,
                Lid = Dye.Mix(skin, Indigo, .5f), Iris = Paint.Butter,
                EyeSize = .25f, Apart = .32f, EyeY = .26f, Droop = .16f, Scowl = form == 0 ? .1f : .5f,
                MouthY = -.26f, MouthSize = .5f,
            },
            Temper = heavy with { Softness = .7f },
            Heart = new(0, .8f, 0),
            Head = new(0, 2.2f, .1f),
            Arm = new(1.25f, 2.25f, 0),
            Hand = new(2.0f, 1.2f, .2f),
            Leg = new(.65f, .75f, 0),
            FirePoints = (Joint.HandR, Joint.Head),
            Tolerance = Rough,
        };

        void Sculpt(Figure f)
        {
            var coat = Dye.Fade(shade, fur, V(0, .3f, 0), V(0, 2.4f, 0));
            var belly = Ball(V(0, 1.5f, 0), V(1.45f, 1.25f, 1.15f));
            var chest = Ball(V(0, 2.5f, .05f), V(1.25f, .95f, .95f));
            var trunk = Clay.Melt(.6f, belly, chest);
            f.Add(trunk, coat, Joint.Heart);

            var brow = Ball(V(0, 2.72f, .5f), V(.82f, .62f, .62f));
            var muzzle = Ball(V(0, 2.35f, .62f), V(.72f, .42f, .56f));
            var head = Clay.Melt(.2f, brow, muzzle);
            Vector3[] hornPath = [V(.75f, 3.1f, .2f), V(1.3f, 3.4f, .1f), V(1.75f, 3.25f, .3f), V(1.9f, 3.75f, .5f)];
            var horn = Forms.Strand(hornPath, [.27f, .22f, .16f, 0], 1, V(0, 3, 0), 7, 7);
            f.Face(0, 2.6f, .95f);
            f.Skin(head, Dye.Fade(Dye.Mix(skin, Indigo, .3f), skin, V(0, 2, 0), V(0, 2.8f, 0)), Joint.Head);
            f.Pair(horn, Dye.Fade(0x8a9ad0, Paint.Cream, V(.7f, 3, 0), V(1.8f, 3.5f, 0)), Joint.Head);
            // The tufts are spread around the ellipsoid described here, not around the clay
            // itself. Its radii of 1.5, 1.3 and 1.2 lie just outside the belly's 1.45, 1.25 and
            // 1.15 about the same centre. If the belly changes and these do not, the fur floats or
            // sinks in. The second call binds its mane to Head, so that it turns with the face.
            Shag(f, V(0, 1.5f, 0), V(1.5f, 1.3f, 1.2f), 26, .62f, fur, shade, Joint.Heart);
            Shag(f, V(0, 2.75f, .0f), V(1.15f, .95f, .9f), 18, .5f, fur, shade, Joint.Head);

            var arm = Clay.Melt(.3f, Limb(V(1.25f, 2.25f, 0), V(1.95f, 1.3f, .2f), .5f, .46f));
            var hand = Clay.Melt(
                .2f,
                Ball(V(2.1f, .85f, .3f), V(.5f, .5f, .48f)),
                Ball(V(1.75f, .6f, .6f), .2f),
                Ball(V(2.05f, .5f, .72f), .2f),
                Ball(V(2.38f, .6f, .62f), .2f));
            var leg = Clay.Melt(.2f, Limb(V(.65f, .7f, 0), V(.7f, .35f, .05f), .48f, .46f));
            var foot = Clay.Melt(
                .1f,
                Ball(V(.75f, .17f, .35f), V(.5f, .2f, .62f)),
                Ball(V(.5f, .16f, .88f), .16f),
                Ball(V(.78f, .16f, .95f), .16f),
                Ball(V(1.06f, .16f, .85f), .16f));
            f.Pair(arm, coat, Joint.ArmR);
            f.Pair(hand, skin, Joint.HandR);
            f.Pair(leg, shade, Joint.LegR);
            f.Pair(foot, skin, Joint.LegR);
            // Shag takes one centre and one joint and does not mirror, so the arms need two calls
            // with opposite x and their own joints. Keep the other numbers equal in both, or the
            // arms will differ.
            Shag(f, V(1.75f, 1.55f, .12f), V(.55f, .7f, .5f), 7, .42f, fur, shade, Joint.ArmR);
            Shag(f, V(-1.75f, 1.55f, .12f), V(.55f, .7f, .5f), 7, .42f, fur, shade, Joint.ArmL);

            if (form == Grown) Overlords.Glacier(f);
            if (form == Last) Overlords.Snowballer(f, fur, skin);
            Hat(f, form, V(0, 3.55f, .05f), .7f);
        }
    }

    /// <summary>
    /// The Tree has no Leg joint: it scuttles on roots that are part of the trunk. Its crown,
    /// whichever form it takes, replaces another one instead of being added on top.
    /// </summary>
    public static MonsterDesign Tree(int form)
    {
        var (leaf, bark) = Pick(form, (0x6fc04a, 0x9a6a48), (0xf0983a, 0x7a5a58), (Paint.Pink, 0x8a5a6a), (0x5aa8c8, 0x5a5a78), (0x8a4ac0, Paint.Dusk));
        int deep = Dye.Mix(bark, Paint.Pitch, .5f);
        return Master(leaf, Sculpt) with
        {
            Face = new(Eyes.Ember, Mouth.Open)
            {
                Size = 512,
                Lid = Dye.Mix(bark, Paint.Pitch, .6f), Iris = 0xb8ff5a,
                EyeSize = .29f, Apart = .38f, EyeY = .4f, Droop = .16f, Scowl = .7f,
                MouthY = -.48f, MouthSize = .52f,
            },
            Temper = heavy with { Walk = Walk.Scuttle, Blow = Blow.Snap, Sway = 1.2f },
            Heart = new(0, .7f, 0),
            Head = new(0, 1.2f, 0),
            Tip = new(0, 2.5f, 0),
            Jaw = new(0, .8f, .8f),
            Arm = new(.85f, 1.9f, 0),
            Hand = new(2.1f, 1.55f, .45f),
            Tolerance = Fair,
            FirePoints = (Joint.HandR, Joint.Root),
        };

        void Sculpt(Figure f)
        {
            // Six roots lie 60 degrees apart, starting at 30, so two of them flank the front and
            // none runs straight out under the mouth. The query is lazy and builds its limbs when
            // it is spread into the Melt call; a second use would build them again.
            var roots = Enumerable.Range(0, 6).Select(i =>
            {
                var (sin, cos) = MathF.SinCos((i * 60 + 30) * Maths.Degrees);
                return Limb(V(sin * .7f, .75f, cos * .6f), V(sin * 1.75f, .08f, cos * 1.55f), .36f, .12f);
            });
            var wood = Dye.Fade(deep, bark, V(0, .2f, 0), V(0, 2.3f, 0));
            // The root ends have their centre at .08 and a radius of .12, so they would reach down
            // to -.04. The plane at height .03 cuts them off, and the tree stands flat.
            var trunk = Clay.Melt(.4f, [Limb(V(0, .6f, 0), V(0, 2.4f, -.05f), 1.08f, .88f), .. roots]).Below(V(0, .03f, 0), -Vector3.UnitY, .05f);
            var nose = Limb(V(0, 1.85f, .95f), V(.1f, 1.7f, 1.62f), .2f, .12f);
            f.Face(0, 1.75f, 1.12f);
            // Trunk and head are one piece of clay, so the skin is shared between two joints: Root
            // has the part below .5, Head the part above 2.3, and the wood between bends from one
            // to the other without a seam. The Shark's body is bound in the same way.
            f.Skin(trunk, wood, Joint.Root, Joint.Head, .5f, 2.3f);
            f.Add(nose, bark, Joint.Head);

            for (int i = 0; i < 5; i++)
            {
                float x = (i - 2) * .3f;
                // The upper teeth form an arch, since i * (4 - i) is 0 at both ends and 4 in the
                // middle: the outer ones start at 1.42 and the middle one at 1.54. The x * x term
                // draws the outer teeth back around the trunk.
                var upperTooth = Spike(V(x, 1.42f + .03f * i * (4 - i), .98f - x * x * .3f), V(0, -1, .35f), .12f, .34f);
                // Shifted sideways by .12, so that the lower teeth close beside the upper ones and
                // not against their points. They hang on Jaw while the upper row hangs on Head,
                // which is what makes the bite.
                var lowerTooth = Spike(V(x + .12f, .82f, 1.02f - x * x * .3f), V(0, 1, .3f), .12f, .3f);
                f.Add(upperTooth, Paint.Cream, Joint.Head);
                f.Add(lowerTooth, Paint.Cream, Joint.Jaw);
            }

            // Exactly one crown is built. A new form that matches neither constant gets the
            // ordinary foliage.
            if (form == Last) Overlords.GreatChair(f, leaf, bark);
            else if (form == Grown) Overlords.Topiary(f, leaf, bark);
            else Foliage(f, leaf);

            var branch = Clay.Melt(.1f, Limb(V(.85f, 1.9f, 0), V(1.7f, 2.15f, .2f), .26f, .2f), Limb(V(1.7f, 2.15f, .2f), V(2.1f, 1.55f, .45f), .2f, .2f));
            f.Pair(branch, wood, Joint.ArmR);
            for (int i = 0; i < 4; i++)
            {
                // The four twigs share one starting point at the wrist and spread from there:
                // their ends lie at x from 1.85 to 2.75, .3 apart, like the fingers of a hand.
                Vector3[] twigPath = [V(2.1f, 1.5f, .45f), V(2.05f + .2f * i, 1.1f, .7f), V(1.85f + .3f * i, .85f, .95f)];
                var twig = Forms.Strand(twigPath, [.14f, .1f, 0], 1, V(0, 0, 0), 5, 4);
                f.Pair(twig, bark, Joint.HandR);
            }

            // The crown hangs on Tip, so the hat must too; with the default joint, Head, it would
            // not follow the swaying leaves.
            Hat(f, form, V(0, 4.4f, -.25f), .8f, Joint.Tip);
        }
    }

    /// <summary>
    /// Used for forms 0 to 2. The crown is one melted body, so it takes a single fade from shade
    /// below to leaf colour above, and the apples are added as separate pieces on the same joint.
    /// </summary>
    private static void Foliage(Figure f, int leaf)
    {
        List<Clay> crown = [Ball(V(0, 3.55f, -.25f), V(1.45f, .95f, 1.2f))];
        for (int i = 0; i < 12; i++)
        {
            // Turning by the golden angle each time keeps the twelve outer balls from lining up,
            // whatever their number.
            var (sin, cos) = MathF.SinCos(i * Maths.GoldenAngle);
            // As 5 and 12 have no common factor, i * 5 % 12 takes each value from 0 to 11 once, in
            // the jumping order 0, 5, 10, 3 and so on. Neighbouring steps thus get different
            // heights, between 3.3 and about 3.99. The product with .75f comes before the
            // division, which keeps it a float division; dividing the remainder by 12 first would
            // give 0 each time.
            crown.Add(Ball(V(sin * 1.45f, 3.3f + .75f * (i * 5 % 12) / 12, cos * 1.15f - .3f), .62f));
        }

        var foliage = Clay.Melt(.14f, [.. crown]);
        f.Add(foliage, Dye.Fade(Dye.Mix(leaf, Indigo, .55f), leaf, V(0, 2.4f, 0), V(0, 3.8f, 0)), Joint.Tip);

        (float X, float Y, float Z)[] apples = [(1.3f, 3.4f, .75f), (-1.5f, 3.25f, .6f), (.4f, 4.25f, .6f), (-.7f, 3.95f, .85f)];
        foreach (var (x, y, z) in apples)
        {
            var apple = Ball(V(x, y, z), .22f);
            f.Add(apple, 0xf0405a, Joint.Tip);
        }
    }

    /// <summary>
    /// The Witch models a hat as part of her body and makes no call to Hat, so forms 0 to 2 differ
    /// only in their colours. She glides in a gown that reaches the ground and therefore has no
    /// legs and no Leg joint.
    /// </summary>
    public static MonsterDesign Witch(int form)
    {
        var (robe, skin) = Pick(form, (0x7a4ac8, 0xa8d86a), (0xc83a6a, Paint.Sand), (0x3a8ab8, 0xd8a8f0), (0x4aa06a, 0xffb8a0), (Paint.Dusk, Paint.Silver));
        int deep = Dye.Mix(robe, Paint.Pitch, .55f);
        return Master(robe, Sculpt) with
        {
            Face = new(Eyes.Moon, Mouth.Grin)
            {
                Size = 512,
                Lid = Dye.Mix(robe, Paint.Pitch, .3f), Iris = 0xb8ff6a,
                EyeSize = .28f, Apart = .38f, EyeY = .24f, Droop = .26f, Scowl = .5f,
                MouthY = -.42f, MouthSize = .4f,
            },
            Temper = heavy with { Walk = Walk.Glide, Blow = Blow.Throw, Softness = .6f, Weight = 1.7f, Sway = 1.5f },
            Heart = new(0, .4f, 0),
            Head = new(0, 2.1f, 0),
            Tip = new(0, 3.5f, 0),
            Arm = new(.65f, 1.95f, 0),
            Hand = new(1.65f, 1.55f, .5f),
            FirePoints = (Joint.HandR, Joint.HandL),
        };

        void Sculpt(Figure f)
        {
            // The outline begins and ends at radius 0, so the gown is closed at top and bottom. It
            // has 18 sides, and the hem below uses the same count so that the corners of the two
            // meet.
            var gown = Forms.Lathe([new(0, .02f), new(1.55f, .02f), new(1.5f, .25f), new(1.1f, 1.0f), new(.85f, 1.75f), new(.5f, 2.25f), new(0, 2.3f)], 18);
            var hem = Forms.Tube(1.55f, 1.58f, .2f, .1f, 18).Move(0, .04f, 0);
            var belt = Ring(V(0, 1.3f, 0), .98f, .12f);
            f.Add(gown, Dye.Fade(deep, robe, V(0, 0, 0), V(0, 1.8f, 0)), Joint.Heart);
            f.Add(hem, Paint.Gold, Joint.Heart);
            f.Add(belt, Paint.Gold, Joint.Heart);

            var skull = Ball(V(0, 2.75f, .05f), V(.92f, .8f, .82f));
            var chin = Ball(V(0, 2.22f, .5f), V(.34f, .34f, .3f));
            var head = Clay.Melt(.2f, skull, chin);
            var nose = Forms.Strand([V(0, 2.75f, .8f), V(0, 2.68f, 1.3f), V(0, 2.4f, 1.62f)], [.24f, .18f, .06f], 1, V(0, 2, 0), 7, 5);
            var wart = Ball(V(.12f, 2.78f, 1.2f), .09f);
            f.Face(0, 2.68f, .92f);
            f.Skin(head, Dye.Fade(Dye.Mix(skin, 0x4a3a78, .35f), skin, V(0, 2, 0), V(0, 2.8f, 0)), Joint.Head);
            f.Add(nose, Dye.Mix(skin, 0xff8a6a, .3f), Joint.Head);
            f.Add(wart, 0x6a4a88, Joint.Head);

            // Five strands a side step backwards from z .3 to -.82 and so cover the side and back
            // of the head. The term i % 2 puts every other end .1 further out, which keeps the
            // lower edge ragged.
            for (int i = 0; i < 5; i++)
            {
                Vector3[] hairPath = [V(.7f, 3.1f, .3f - i * .28f), V(1.15f, 2.5f, .25f - i * .3f), V(1.2f + .1f * (i % 2), 1.75f, .15f - i * .25f)];
                var hair = Forms.Strand(hairPath, [.26f, .26f, 0], .5f, V(0, 2.5f, -.2f), 6, 5);
                f.Pair(hair, Dye.Fade(0xf08a3a, Paint.Straw, V(0, 3, 0), V(0, 1.8f, 0)), Joint.Head);
            }

            Vector2[] brimProfile = [new(0, 0), new(1.7f, -.06f), new(1.9f, .08f), new(1.78f, .16f), new(.98f, .14f), new(.86f, .5f)];
            // Brim and hatband are tilted by the same angles about the origin and only then lifted
            // into place. Change both together, or the band will cut through the brim; turning
            // after the move would swing them off the head.
            var brim = Forms.Lathe(brimProfile, 20).Turn(default, -8, 0, 5).Move(0, 3.28f, 0);
            // The peak is drawn bent, its last point falling from 4.85 to 4.4 so that the tip
            // flops over. It hangs on Tip while brim and band stay on Head, so the tip can sway by
            // itself. Its first radius of .98 equals the band's lower one, which hides the joint
            // between them.
            Vector3[] peakPath = [V(0, 3.3f, 0), V(.05f, 4.0f, -.1f), V(.35f, 4.65f, -.3f), V(1.05f, 4.85f, -.4f), V(1.4f, 4.4f, -.35f)];
            var peak = Forms.Strand(peakPath, [.98f, .68f, .36f, .2f, .03f], 1, V(0, 3, 5), 11, 9);
            var hatband = Forms.Tube(.98f, .9f, .3f, .1f, 16).Turn(default, -8, 0, 5).Move(0, 3.42f, 0);
            f.Add(brim, Dye.Fade(deep, robe, V(0, 3.1f, 0), V(0, 3.5f, 0)), Joint.Head);
            f.Add(peak, Dye.Fade(robe, Dye.Mix(robe, Paint.Blank, .3f), V(0, 3.3f, 0), V(1, 4.8f, 0)), Joint.Tip);
            f.Add(hatband, Paint.Gold, Joint.Head);

            var sleeve = Forms.Strand([V(.65f, 1.95f, 0), V(1.25f, 1.65f, .2f), V(1.65f, 1.55f, .5f)], [.3f, .38f, .5f], 1, V(0, 1, -2), 9, 5);
            var palm = Ball(V(1.75f, 1.55f, .62f), .26f);
            var finger = Limb(V(1.8f, 1.6f, .7f), V(1.95f, 1.75f, 1.1f), .08f, .05f);
            var thumb = Limb(V(1.65f, 1.6f, .75f), V(1.6f, 1.7f, 1.15f), .08f, .05f);
            var hand = Clay.Melt(.08f, palm, finger, thumb);
            f.Pair(sleeve, Dye.Fade(robe, deep, V(.6f, 0, 0), V(1.7f, 0, 0)), Joint.ArmR);
            f.Pair(hand, skin, Joint.HandR);

            // A ball of bad luck over her right hand.
            var badLuck = Ball(V(1.85f, 2.35f, .95f), .42f);
            // The turn is made about the centre of the ball, so the ring tilts in place around it.
            // If the ball is moved, all three copies of this point must follow.
            var halo = Ring(V(1.85f, 2.35f, .95f), .62f, .05f).Turn(V(1.85f, 2.35f, .95f), 30, 0, 20);
            f.Add(badLuck, Dye.Fade(0xb83af0, 0xf8c8ff, V(0, 2, 0), V(0, 2.7f, 0)), Joint.HandR);
            f.Add(halo, Paint.Yellow, Joint.HandR);

            if (form == Grown) Overlords.CauldronRider(f);
            if (form == Last) Overlords.MoonWitch(f, robe);
        }
    }

    public static MonsterDesign Clock(int form)
    {
        var (wood, dial) = Pick(
            form,
            (Paint.Copper, Paint.Cream), (0x7a4a88, Paint.Snow), (0x3a7a88, Paint.Parchment), (0x8a3a4a, 0xe0ffd8), (Paint.Dusk, 0xffd8d8));
        int deep = Dye.Mix(wood, Paint.Pitch, .5f);
        return Master(wood, Sculpt) with
        {
            Face = new(Eyes.Moon, Mouth.Frown)
            {
                Size = 512,
                Lid = Dye.Mix(dial, 0x8a5a78, .45f), Iris = Paint.Straw,
                EyeSize = .26f, Apart = .36f, EyeY = .24f, Droop = .22f, Scowl = .55f,
                MouthY = -.52f, MouthSize = .34f,
            },
            Temper = heavy with { Blow = Blow.Spin, Softness = .3f, Weight = 1.8f, Sway = 1.6f },
            Heart = new(0, .4f, 0),
            Head = new(0, 1.95f, 0),
            Tip = new(0, 4.1f, 0),
            Jaw = new(0, 2.85f, .8f),
            Tail = new(0, 1.8f, .7f),
            Arm = new(.85f, 1.75f, 0),
            Hand = new(1.95f, 1.75f, .35f),
            Leg = new(.5f, .45f, 0),
            FirePoints = (Joint.HandR, Joint.Tip),
        };

        void Sculpt(Figure f)
        {
            var cabinet = Block(V(0, 1.25f, 0), V(.85f, .85f, .62f), .12f);
            var plinth = Block(V(0, .45f, 0), V(1.08f, .2f, .8f), .08f);
            var window = Block(V(0, 1.25f, .58f), V(.56f, .6f, .08f), .05f);
            // The rod's upper end is exactly the Tail joint, (0, 1.8, .7). Rod and bob are both
            // bound to it, so the pendulum swings from its top.
            var pendulumRod = Limb(V(0, 1.8f, .7f), V(0, 1.05f, .72f), .05f, .05f);
            var pendulumBob = Shapes.Drum(default, .26f, .06f, .04f).Turn(default, 90, 0, 0).Move(0, .95f, .74f);
            f.Add(cabinet, Dye.Fade(deep, wood, V(0, .3f, 0), V(0, 2, 0)), Joint.Heart);
            f.Add(plinth, deep, Joint.Heart);
            f.Add(window, Paint.Pitch, Joint.Heart);
            f.Add(pendulumRod, Paint.Gold, Joint.Tail);
            f.Add(pendulumBob, Paint.Gold, Joint.Tail);

            // A drum lies flat when it is built, with its axis upright. Turning it 90 degrees
            // about x at the origin makes it face forwards, and only then is it lifted to the
            // dial's centre at height 3. The bezel and the pendulum's bob are made in the same
            // way.
            var housing = Shapes.Drum(default, 1.45f, .5f, .14f).Turn(default, 90, 0, 0).Move(0, 3.0f, 0);
            var bezel = Ring(default, 1.26f, .12f).Turn(default, 90, 0, 0).Move(0, 3.0f, .5f);
            var clockFace = Ball(V(0, 3.0f, .3f), V(1.2f, 1.2f, .42f));
            f.Add(housing, Dye.Fade(deep, wood, V(0, 1.8f, 0), V(0, 3.6f, 0)), Joint.Head);
            f.Add(bezel, Paint.Gold, Joint.Head);
            f.Face(0, 3.0f, 1.22f);
            f.Skin(clockFace, dial, Joint.Head);
            for (int i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 30 * Maths.Degrees);
                // Each mark is built at twelve o'clock, turned about the origin by its hour and
                // then moved to the dial. Turning first carries it around the rim and tilts it
                // along its radius too. Every third mark is wider, .07 against .04, for the
                // quarters.
                var hourMark = Block(V(0, 1.02f, .02f), V(i % 3 == 0 ? .07f : .04f, .1f, .04f), .02f).Turn(default, 0, 0, -i * 30).Move(0, 3.0f, .56f);
                f.Add(hourMark, Paint.Black, Joint.Head, cell: .035f);
            }

            // Both hands point to an hour that does not exist; they serve as a moustache.
            var longHand = Forms.Blade(.92f, .3f, .09f, .13f, 0).Turn(default, 0, 0, 96 + form * 4).Move(0, 2.85f, .8f);
            // A blade points upwards before it is turned, so 90 degrees would lay it level. This
            // one droops 10 degrees below that. The long hand goes the other way and droops 6
            // degrees in form 0 and 4 more with each form, up to 22 in form 4.
            var shortHand = Forms.Blade(.8f, .3f, .09f, .15f, 0).Turn(default, 0, 0, -100).Move(0, 2.85f, .8f);
            var pivot = Ball(V(0, 2.85f, .8f), .13f);
            // The hands and the pivot hang on Jaw, which is placed at the pivot's own centre, (0,
            // 2.85, .8). That makes the hands turn about the pin.
            f.Add(longHand, Paint.Black, Joint.Jaw);
            f.Add(shortHand, Paint.Black, Joint.Jaw);
            f.Add(pivot, Paint.Gold, Joint.Jaw);

            // The bell is tilted 32 degrees outwards before it is moved. The pair leaves a gap in
            // the middle for the hammer, and as bells and hammer share Tip they shake together.
            var bell = Forms.Lathe([new(0, 0), new(.5f, 0), new(.46f, .3f), new(.18f, .5f), new(0, .52f)], 14).Turn(default, 0, 0, -32).Move(.85f, 4.1f, 0);
            var hammerRod = Limb(V(0, 4.3f, 0), V(0, 4.75f, 0), .06f, .06f);
            var hammerHead = Ball(V(0, 4.85f, 0), .18f);
            f.Pair(bell, Paint.Gold, Joint.Tip);
            f.Add(hammerRod, deep, Joint.Tip);
            f.Add(hammerHead, 0xf0405a, Joint.Tip);

            var arm = Forms.Strand([V(.85f, 1.75f, 0), V(1.5f, 1.35f, .1f), V(1.95f, 1.75f, .35f)], [.13f, .11f, .13f], 1, V(0, 0, 0), 6, 5);
            var glove = Clay.Melt(
                .1f,
                Ball(V(2.05f, 1.95f, .4f), .36f),
                Ball(V(1.8f, 2.2f, .5f), .16f),
                Ball(V(2.1f, 2.35f, .5f), .16f),
                Ball(V(2.35f, 2.15f, .5f), .16f));
            var leg = Limb(V(.5f, .4f, 0), V(.55f, .15f, .05f), .13f, .13f);
            var shoe = Ball(V(.58f, .14f, .3f), V(.32f, .17f, .56f));
            f.Pair(arm, Paint.Black, Joint.ArmR);
            f.Pair(glove, Paint.Ivory, Joint.HandR);
            f.Pair(leg, Paint.Black, Joint.LegR);
            f.Pair(shoe, Paint.Gold, Joint.LegR);

            if (form == Grown) Overlords.ClockTower(f, wood);
            if (form == Last) Overlords.Alarm(f);
            Hat(f, form, V(0, 4.38f, 0), .55f);
        }
    }

    public static MonsterDesign Drum(int form)
    {
        var (shell, rope) = Pick(form, (0xe8405a, 0xffe0a0), (Paint.Blue, Paint.Gold), (0x3aa878, 0xfff0d0), (0xa85ae0, 0x9af0ff), (0xd8803a, 0xfff6e0));
        int deep = Dye.Mix(shell, Paint.Pitch, .5f);
        return Master(shell, Sculpt) with
        {
            Face = new(Eyes.Moon, Mouth.Grin)
            {
                Size = 512,
                Lid = deep,
                EyeSize = .27f, Apart = .38f, EyeY = .26f, Droop = .12f, Scowl = .55f,
                MouthY = -.34f, MouthSize = .56f,
            },
            Temper = heavy with { Blow = Blow.Throw, Softness = .9f, Weight = 2 },
            Heart = new(0, .8f, 0),
            Head = new(0, 2, 0),
            Tip = new(0, 3.05f, 0),
            Arm = new(1.55f, 1.9f, 0),
            Hand = new(2.1f, 1.75f, .4f),
            Leg = new(.7f, .85f, 0),
            Tolerance = Fair,
            FirePoints = (Joint.HandR, Joint.Tip),
        };

        void Sculpt(Figure f)
        {
            // The barrel's radius at height y: 1.64 at the middle, 1.95, and about 1.51 at the
            // ends, where y is 1.15 away.
            static float Bulge(float y) => 1.5f + .14f * MathF.Cos((y - 1.95f) * 1.3f);
            // The radius is worked out afresh for each point, so the field rises a little faster
            // than true distance: Bulge changes by up to .14 * 1.3, or .182, per unit of height, a
            // slope of about 1.02. The factor .9 brings it back below 1. The two corners bound the
            // clay, so a wider or taller barrel needs a larger box, or it will be cut off.
            var barrel = new Clay(p => Shapes.Drum(V(0, 1.95f, 0), Bulge(p.Y), 1.15f, .1f).At(p) * .9f, V(-1.7f, .8f, -1.7f), V(1.7f, 3.1f, 1.7f));
            var upperRim = Ring(V(0, 3.05f, 0), 1.58f, .17f, 1.1f);
            var lowerRim = Ring(V(0, .85f, 0), 1.58f, .17f, 1.1f);
            var drumhead = Forms.Dome(1.5f, .22f, 20).Move(0, 3.08f, 0);
            f.Face(0, 2.0f, 1.12f);
            f.Skin(barrel, Dye.Fade(deep, shell, V(0, .8f, 0), V(0, 2.6f, 0)), Joint.Heart);
            f.Add(upperRim, Paint.Gold, Joint.Heart);
            f.Add(lowerRim, Paint.Gold, Joint.Heart);
            f.Add(drumhead, Dye.Fade(0xd8b898, Paint.Ivory, V(1.4f, 3.1f, 0), V(0, 3.3f, 0)), Joint.Heart);

            for (int i = 0; i < 12; i++)
            {
                // Each step draws one V of the lacing: from the top at i * 30 + 15 degrees to the
                // bottom 15 degrees on, and up again to the top at i * 30 + 45. That is where the
                // next step begins, so the cords join into one zigzag.
                var (sinA, cosA) = MathF.SinCos((i * 30 + 15) * Maths.Degrees);
                var (sinB, cosB) = MathF.SinCos((i * 30 + 30) * Maths.Degrees);
                // Leaves the front free for the face. The steps that start at 15, 45, 315 and 345
                // degrees have a cosine above .55 and are passed over; the other eight remain.
                if (cosA > .55f) continue;
                var top = V(sinA* 1.64f, 2.95f, cosA * 1.64f);
                var low = V(sinB * 1.64f, .95f, cosB * 1.64f);
                var next = V(MathF.Sin((i * 30 + 45) * Maths.Degrees) * 1.64f, 2.95f, MathF.Cos((i * 30 + 45) * Maths.Degrees) * 1.64f);
                // A straight cord would sink into the barrel. Its ends lie at radius 1.64, but 15
                // degrees apart, so its middle lies at only 1.626, just where the barrel is widest
                // at 1.64. Pushing the middle point out by .06 keeps the cord on the surface.
                var cordDown = Forms.Strand([top, (top + low) / 2 + V(sinA, 0, cosA) * .06f, low], [.055f, .055f, .055f], 1, V(0, 2, 0), 4, 3);
                var cordUp = Forms.Strand([low, (next + low) / 2 + V(sinB, 0, cosB) * .06f, next], [.055f, .055f, .055f], 1, V(0, 2, 0), 4, 3);
                f.Add(cordDown, rope, Joint.Heart);
                f.Add(cordUp, rope, Joint.Heart);
            }

            var fist = Ball(V(2.1f, 1.75f, .4f), .34f);
            var arm = Clay.Melt(.1f, Limb(V(1.55f, 1.9f, 0), V(2.05f, 1.75f, .35f), .24f, .2f), fist);
            var stick = Forms.Strand([V(2.1f, 1.3f, .55f), V(2.05f, 2.3f, .5f), V(1.9f, 3.7f, .35f)], [.1f, .1f, .09f], 1, V(0, 0, -4), 6, 3);
            var stickHead = Ball(V(1.88f, 3.85f, .33f), V(.32f, .36f, .32f));
            var shin = Limb(V(.7f, .85f, 0), V(.8f, .35f, .05f), .3f, .3f);
            var foot = Ball(V(.85f, .17f, .35f), V(.42f, .2f, .6f));
            var leg = Clay.Melt(.12f, shin, foot);
            f.Pair(arm, Dye.Fade(deep, shell, V(0, 1.5f, 0), V(0, 2, 0)), Joint.ArmR);
            f.Pair(stick, 0xc88a50, Joint.HandR);
            f.Pair(stickHead, Paint.Ivory, Joint.HandR);
            f.Pair(leg, deep, Joint.LegR);

            if (form == Grown) Overlords.EarTrumpets(f);
            if (form == Last) Overlords.Kettle(f, shell);
            // Barrel and drumhead are bound to Heart and nothing in this Sculpt to Head, so the
            // hat names Heart in order to stay on the skin when the body moves.
            Hat(f, form, V(0, 3.22f, -.1f), .72f, Joint.Heart);
        }
    }

    public static MonsterDesign Shark(int form)
    {
        const int abyss = 0x1f2a68;
        var (back, suit) = Pick(form, (0x5a9ad8, Paint.Gold), (0x4ab8b8, 0xff7a5a), (0x6a6ac8, Paint.Dusk), (0x7a88a8, 0x4a7a4a), (Paint.White, 0x8a3a8a));
        int deep = Dye.Mix(back, abyss, .5f);
        return Master(back, Sculpt) with
        {
            Face = new(Eyes.Bead, Mouth.Open)
            {
                Size = 512,
                Lid = Dye.Mix(back, abyss, .6f), Iris = 0x6ac8ff,
                EyeSize = .24f, Apart = .52f, EyeY = .42f, Scowl = .7f,
                MouthY = -.16f, MouthSize = .62f,
            },
            Temper = heavy with { Blow = Blow.Snap, Softness = .7f },
            Heart = new(0, .8f, 0),
            Head = new(0, 2.0f, 0),
            Arm = new(1.05f, 2.0f, 0),
            Hand = new(2.2f, 1, .2f),
            Leg = new(.6f, .75f, 0),
            Tail = new(0, 1.1f, -.6f),
            FirePoints = (Joint.Head, Joint.Root),
        };

        void Sculpt(Figure f)
        {
            var body = Clay.Melt(
                .5f,
                Ball(V(0, 1.5f, 0), V(1.25f, 1.25f, 1.05f)),
                Ball(V(0, 2.65f, .15f), V(1.15f, 1.05f, 1.0f)),
                Limb(V(0, 3.0f, .3f), V(0, 3.75f, .75f), .82f, .2f));
            // The && binds before the ||, so there are two ways to be belly: in front of a line
            // that recedes towards the sides and below 2.9, or beyond z .8 and below 3.1, which
            // takes in the jaw. At (0, 2, .5) the first test holds, as .5 > .25; at (1, 2, .4) it
            // fails, as .4 < .5.
            static bool IsBelly(Vector3 p) => p.Z > .25f + .25f * MathF.Abs(p.X) && p.Y < 2.9f || p.Z > .8f && p.Y < 3.1f;
            // The colour is chosen point by point, which gives hard edges where a fade would blur
            // them. The belly is tested first, so its white runs on below height 1, where the rest
            // of the hide turns dark.
            var hide = new Dye(p => Dye.ToVector(IsBelly(p) ? Paint.White : p.Y < 1 ? deep : back));
            f.Face(0, 2.62f, 1.12f);
            f.Skin(body, hide, Joint.Heart, Joint.Head, 1.4f, 2.6f);

            // The .2 after the radii flattens the strand into a fin; the flukes take .3, the round
            // tail .9.
            var backFin = Forms.Strand([V(0, 2.7f, -.7f), V(0, 3.2f, -1.3f), V(0, 3.5f, -1.95f)], [.7f, .5f, 0], .2f, V(5, 3, -1), 6, 5);
            var tail = Forms.Strand([V(0, 1.0f, -.7f), V(0, .8f, -1.5f), V(0, 1.2f, -2.2f)], [.6f, .36f, .2f], .9f, V(0, 5, 0), 8, 5);
            var upperFluke = Forms.Strand([V(0, 1.1f, -2.05f), V(0, 1.8f, -2.5f), V(0, 2.5f, -2.75f)], [.24f, .34f, 0], .3f, V(5, 1, -2), 6, 4);
            var lowerFluke = Forms.Strand([V(0, 1.2f, -2.1f), V(0, .7f, -2.5f), V(0, .35f, -2.7f)], [.2f, .24f, 0], .3f, V(5, 1, -2), 6, 4);
            f.Add(backFin, Dye.Fade(deep, back, V(0, 2.5f, 0), V(0, 3.5f, 0)), Joint.Heart);
            f.Add(tail, deep, Joint.Tail);
            // The flukes start at z -2.05 and -2.1, just inside the end of the tail at -2.2, and
            // share its joint, so no gap opens when the tail beats.
            f.Add(upperFluke, back, Joint.Tail);
            f.Add(lowerFluke, back, Joint.Tail);

            var flipper = Forms.Strand([V(1.05f, 2.0f, 0), V(1.75f, 1.55f, .1f), V(2.3f, .85f, .2f)], [.4f, .5f, .04f], .26f, V(1.2f, 1.2f, -4), 7, 6);
            var shin = Limb(V(.6f, .75f, 0), V(.68f, .3f, .05f), .4f, .34f);
            var foot = Ball(V(.72f, .16f, .35f), V(.42f, .19f, .6f));
            var leg = Clay.Melt(.15f, shin, foot);
            f.Pair(flipper, Dye.Fade(back, deep, V(1, 2, 0), V(2.2f, 1, 0)), Joint.ArmR);
            f.Pair(leg, deep, Joint.LegR);

            for (int i = 0; i < 3; i++)
            {
                // Each of the three slits lies .24 lower and .12 further back than the one before.
                Vector3[] gillPath =
                [
                    V(1.06f, 2.25f - i * .24f, .2f - i * .12f), V(1.22f, 2.05f - i * .24f, .1f - i * .12f),
                    V(1.2f, 1.8f - i * .24f, .1f - i * .12f),
                ];
                var gill = Forms.Strand(gillPath, [.02f, .06f, .02f], 1, V(0, 2, 0), 4, 3);
                f.Pair(gill, Paint.Navy, Joint.Heart);
            }

            // Swimming trunks for the puddle, a suit and tie for those with money.
            if (form < 2)
            {
                var trunks = Ring(V(0, 1.0f, 0), 1.25f, .36f, .9f);
                // The angle around the body, times 8, gives eight full waves: 16 stripes of 22.5
                // degrees each. A whole number is needed here, or the pattern would break at the
                // back, where the angle jumps from 180 to -180 degrees.
                var stripes = new Dye(p => Dye.ToVector(MathF.Sin(MathF.Atan2(p.X, p.Z) * 8) > 0 ? suit : Paint.Blank));
                f.Add(trunks, stripes, Joint.Heart);
            }
            else
            {
                Vector2[] tieOutline = [new(-.14f, 0), new(.14f, 0), new(.24f, -1.1f), new(0, -1.4f), new(-.24f, -1.1f)];
                // Tilted by 10 degrees about its upper edge, which is the origin of the outline,
                // and then hung at the throat, where the knot hides that edge.
                var tie = Plate(tieOutline, .07f).Turn(default, 10, 0, 0).Move(0, 2.0f, 1.13f);
                var knot = Ball(V(0, 2.02f, 1.15f), V(.24f, .2f, .16f));
                f.Add(tie, suit, Joint.Heart);
                f.Add(knot, Dye.Mix(suit, 0, .3f), Joint.Heart);
            }

            if (form == Grown) Overlords.Hammerhead(f, back, suit);
            if (form == Last) Overlords.Sawfish(f, back, suit);
            Hat(f, form, V(0, 3.55f, .2f), .62f);
        }
    }

    /// <summary>What all masters share: their size and their heavy gait.</summary>
    internal static MonsterDesign Master(int colour, Action<Figure> sculpt) => new(colour, sculpt) { Scale = Great, Girth = 1.6f, Height = 4, Temper = heavy };

    /// <summary>The second form wears a bowler, the third a helmet.</summary>
    private static void Hat(Figure f, int form, Vector3 top, float size, Joint joint = Joint.Head)
    {
        // The floor takes effect for sizes below about .68. The Furnace at .5 would get a bowler
        // of .85 and the Clock at .55 one of .935; both get 1.15 instead, as does the Shark.
        if (form == 1) f.Bowler(top - V(0, .15f, 0), MathF.Max(size * 1.7f, SmallestHat), Wardrobe.Felt, joint);
        // The helmet is lowered by .4 of the size passed in, not of the size after the floor. For
        // the Furnace that is .2, although its helmet is raised from .6 to .805. Forms 0, 3 and 4
        // match neither test and stay bareheaded here.
        if (form == 2) f.Helmet(top - V(0, size * .4f, 0), MathF.Max(size * 1.2f, SmallestHat * .7f), Paint.Berry, joint);
    }
}
