/*
 * Builds the designs of four flying monsters. Each public method returns a new MonsterDesign with
 * a face, a temper and joint positions, and hands over its local Sculpt function as a delegate, so
 * the shapes are made only when that delegate is run with a Figure. Joint positions and sculpted
 * coordinates share one space, with y up and +z to the front, so a limb must start where its joint
 * stands or it will turn about the wrong point. In each Sculpt, Face is called before Skin.
 * Pancake and Pigeon also share Wings.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>What comes over the horizon, drops something and leaves.</summary>
internal static class Flyers
{
    /// <summary>
    /// Pancake and Pigeon use this temper as it stands. Saucer and Kite take copies through "with",
    /// so their changes stay their own, while a change here reaches each of the four wherever it
    /// isn't overridden.
    /// </summary>
    private static readonly Temper drift = new(Walk.Glide, Blow.Spit) { Softness = .8f, Sway = 1.8f, Height = 2, Flap = 32 };

    /// <summary>
    /// The Arm position is written again as the root passed to Wings in Sculpt. Move both together,
    /// or the wings will beat about a point beside their roots.
    /// </summary>
    public static MonsterDesign Pancake()
    {
        return new(0xf0b85a, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Open)
            {
                Lid = Paint.Copper, Blush = 0xff9a7a,
                EyeSize = .32f, Apart = .4f, EyeY = .2f,
                MouthY = -.22f, MouthSize = .3f,
            },
            Temper = drift,
            Heart = new(0, 1.2f, 0),
            Arm = new(1.2f, 1.7f, -.2f),
            Girth = 1.5f,
            Height = 2.8f,
        };

        void Sculpt(Figure f)
        {
            // The centres climb by .34 (1.05, 1.39, 1.73), the radii shrink (1.5, 1.44, 1.38) and
            // x runs -.08, 0, .08, which makes the stack lean and taper.
            for (int i = 0; i < 3; i++)
            {
                var pancake = Drum(V(.08f * (i - 1), 1.05f + i * .34f, .06f * (i % 2)), 1.5f - .06f * i, .2f, .18f);
                // The fade's end points climb with i too, so each pancake runs from copper to
                // straw by itself instead of taking one slice of a fade over the whole stack.
                f.Add(pancake, Dye.Fade(Paint.Copper, Paint.Straw, V(0, .9f + i * .34f, 0), V(0, 1.25f + i * .34f, 0)), Joint.Heart);
            }

            var pool = Drum(V(0, 2.0f, 0), 1.05f, .1f, .09f);
            var rightDrip = Limb(V(.7f, 2.0f, 1.05f), V(.75f, 1.3f, 1.5f), .17f, .2f);
            var leftDrip = Limb(V(-.95f, 2.0f, .6f), V(-1.45f, 1.4f, .7f), .16f, .18f);
            // Pool and drips are melted into one solid so that the syrup has no seams. Both drips
            // start at the pool's own height, 2.0, and fall to 1.3 and 1.4.
            var syrup = Clay.Melt(.2f, pool, rightDrip, leftDrip);
            var butter = Block(V(0, 2.28f, -.2f), V(.38f, .2f, .34f), .1f).Turn(V(0, 2.3f, 0), 0, 24, 4);
            f.Add(syrup, 0xd8702a, Joint.Heart);
            f.Add(butter, Paint.Butter, Joint.Heart);

            var head = Ball(V(0, 1.55f, .75f), V(1.02f, .78f, .82f));
            f.Face(0, 1.62f, 1.1f);
            f.Skin(head, Paint.Lamplight, Joint.Heart);
            Wings(f, V(1.2f, 1.7f, -.2f), Paint.Cream, 0xc8b0e0);
        }
    }

    /// <summary>
    /// With Flap at 0 and no Arm set, this one has no wings. Its Leg position is also the first
    /// point of the leg strand below.
    /// </summary>
    public static MonsterDesign Saucer()
    {
        return new(0x8ad0e8, Sculpt)
        {
            Face = new(Eyes.Bead, Mouth.Smile)
            {
                Lid = 0x2a5a98, Iris = 0x9af0ff,
                EyeSize = .38f, Apart = .38f, EyeY = .1f, Scowl = .4f,
                MouthY = -.4f, MouthSize = .24f,
            },
            Temper = drift with { Blow = Blow.Spin, Flap = 0 },
            Heart = new(0, 1.2f, 0),
            Tip = new(0, 2.6f, 0),
            Leg = new(.4f, .8f, 0),
            Girth = 1.6f,
            Height = 2.8f,
        };

        void Sculpt(Figure f)
        {
            // The points are radius and height. The profile starts and ends at radius 0, which
            // closes the dish below and above, and it is widest at 2.15.
            var dish = Forms.Lathe([new(0, .7f), new(.8f, .72f), new(2.0f, 1.15f), new(2.15f, 1.3f), new(1.9f, 1.36f), new(0, 1.4f)], 22);
            // The colour is worked out for each point from its distance to the upright axis,
            // whatever its height. At x 1.5, z 1 the distance is 1.80, past 1.75, so it is blue;
            // at x 1.5, z .5 it is 1.58 and stays white.
            var glaze = new Dye(p => Dye.ToVector(new Vector2(p.X, p.Z).Length() > 1.75f ? Paint.Blue : Paint.White));
            var cockpit = Ball(V(0, 1.72f, 0), V(1.05f, 1.05f, 1.05f));
            f.Add(dish, glaze, Joint.Heart);
            f.Face(0, 1.98f, .98f);
            f.Skin(cockpit, Dye.Fade(0x4a9ad0, 0xb8f4f8, V(0, 1.2f, 0), V(0, 2.4f, 0)), Joint.Heart);

            var aerial = Limb(V(0, 2.7f, 0), V(0, 3.15f, 0), .05f, .04f);
            var aerialKnob = Ball(V(0, 3.25f, 0), .18f);
            f.Add(aerial, 0x4a3566, Joint.Tip);
            f.Add(aerialKnob, 0xff5a8a, Joint.Tip);

            // Eight lamps stand 45 degrees apart, the first at the front. Their number is even, so
            // the two colours still alternate where the ring closes.
            for (int i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i / 8f * MathF.Tau);
                // At radius 1.55 the dish's top lies near 1.37, so a lamp of radius .17 centred at
                // 1.3 shows about .1 above it and nothing below.
                var lamp = Ball(V(sin * 1.55f, 1.3f, cos * 1.55f), .17f);
                f.Add(lamp, i % 2 == 0 ? 0xffe04a : 0xff7ab0, Joint.Heart);
            }

            var leg = Forms.Strand([V(.4f, .8f, 0), V(.6f, .45f, .1f), V(.5f, .1f, 0)], [.12f, .1f, .16f], 1, V(0, 0, -4), 6, 4);
            f.Pair(leg, Paint.Blue, Joint.LegR);
        }
    }

    public static MonsterDesign Pigeon()
    {
        // Used for the eyelids and again as the dark end of the wings.
        const int slate = 0x5a689f;
        return new(0x8a98c8, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.None)
            {
                Lid = slate, Iris = Paint.Amber,
                EyeSize = .36f, Apart = .48f, EyeY = .1f, Droop = .3f, Scowl = .4f,
            },
            Temper = drift,
            Heart = new(0, 1.1f, 0),
            Head = new(0, 1.8f, .2f),
            Tail = new(0, 1.2f, -1.1f),
            Arm = new(.9f, 1.65f, -.2f),
            Girth = 1.35f,
            Height = 3,
        };

        void Sculpt(Figure f)
        {
            var trunk = Ball(V(0, 1.3f, -.2f), V(1.02f, .95f, 1.2f));
            var head = Ball(V(0, 2.2f, .35f), V(.78f, .74f, .7f));
            var bird = Clay.Melt(.35f, trunk, head);
            // The band between 1.5 and 1.85, both ends excluded, colours the neck; other heights
            // get the pale tone.
            static int Feathers(float y) => y is > 1.5f and < 1.85f ? 0x5ac0a8 : 0xb8c4e8;
            // The blend moves from the base colour to the Feathers colour as y goes from .8 to
            // 1.8. At 1.3 it is half of each; at 1.7 the neck colour already counts for nine
            // tenths.
            var plumage = new Dye(p => Vector3.Lerp(Dye.ToVector(0x7a88c0), Dye.ToVector(Feathers(p.Y)), Math.Clamp(p.Y - .8f, 0, 1)));
            var beak = Spike(V(0, 2.1f, .95f), V(0, -.15f, 1), .24f, .62f);
            f.Face(0, 2.25f, .82f);
            // Trunk and head are one melted solid, so Skin gets both joints and the bounds 1.2 and
            // 2. The beak and cap are solids of their own and hang on Head alone.
            f.Skin(bird, plumage, Joint.Heart, Joint.Head, 1.2f, 2);
            f.Add(beak, Paint.Amber, Joint.Head);

            // Turned while still at the origin and only then moved, so the cap tilts about its own
            // base. The other way round, the 8 degrees would swing it about .39 out of place.
            var cap = Forms.Lathe([new(0, 0), new(.7f, 0), new(.74f, .16f), new(.62f, .34f), new(0, .4f)], 14).Turn(default, -8, 0, 0).Move(0, 2.8f, .25f);
            var peak = Ball(V(0, 2.82f, .82f), V(.5f, .06f, .3f));
            f.Add(cap, Paint.Navy, Joint.Head);
            f.Add(peak, Paint.Pitch, Joint.Head);

            var satchel = Block(V(.62f, .85f, .62f), V(.42f, .4f, .16f), .08f).Turn(V(.6f, .9f, .6f), 0, 30, -8);
            // Shares the satchel's 30 degree angle but has 6 where the satchel has -8, so the
            // letter sits crooked in it.
            var letter = Block(V(.62f, 1.18f, .68f), V(.34f, .26f, .05f), .02f).Turn(V(.6f, 1, .6f), 0, 30, 6);
            var strap = Forms.Strand([V(-.6f, 1.75f, .35f), V(.1f, 1.35f, .85f), V(.62f, 1.1f, .72f)], [.08f, .08f, .08f], .5f, V(0, 1, -1), 4, 4);
            f.Add(satchel, Paint.Copper, Joint.Heart);
            f.Add(letter, Paint.Ivory, Joint.Heart);
            f.Add(strap, 0x8a4a34, Joint.Heart);

            // Starts at the Tail joint, and its widths grow from .4 to .62, so the tail fans out
            // towards its end.
            var tail = Forms.Strand([V(0, 1.2f, -1.1f), V(0, 1.25f, -1.8f), V(0, 1.4f, -2.4f)], [.4f, .55f, .62f], .16f, V(0, -5, 0), 6, 4);
            f.Add(tail, 0x6a78b0, Joint.Tail);
            Wings(f, V(.9f, 1.65f, -.2f), 0xc8d0f0, slate);
        }
    }

    public static MonsterDesign Kite()
    {
        return new(0x9a5ad8, Sculpt)
        {
            Face = new(Eyes.Slit, Mouth.Fangs)
            {
                Lid = 0x5a2a98, Iris = 0xb8ff6a,
                EyeSize = .34f, Apart = .42f, EyeY = .14f, Scowl = .5f,
                MouthY = -.4f, MouthSize = .34f,
            },
            Temper = drift with { Softness = .4f, Flap = 14 },
            Heart = new(0, 2, 0),
            Tail = new(0, .4f, 0),
            Arm = new(1.25f, 2.4f, 0),
            Girth = 1.3f,
            Height = 3.6f,
        };

        void Sculpt(Figure f)
        {
            // Drawn about the origin and then raised by 2.05, which puts the top at 3.6, the side
            // corners at 2.4 and the bottom at .3.
            Vector2[] clothOutline = [new(0, 1.55f), new(1.35f, .35f), new(0, -1.75f), new(-1.35f, .35f)];
            var cloth = Forms.Loft(clothOutline, (.1f, .42f), (1, .02f), (1, -.06f), (.1f, -.1f)).Move(0, 2.05f, 0);
            // The sign of the product tells the quarters apart: upper right and lower left are
            // positive and share one colour, the other two share the second. The 2.4 is the height
            // of the side corners after the move, so it must follow if the cloth is raised or
            // lowered.
            var quarters = new Dye(p => Dye.ToVector(p.X * (p.Y - 2.4f) > 0 ? 0x7a3ac0 : 0xb86ae8));
            var head = Ball(V(0, 2.1f, .1f), V(.9f, .85f, .5f));
            f.Face(0, 2.15f, .95f);
            f.Add(cloth, quarters, Joint.Heart);
            f.Skin(head, 0xd8a0ff, Joint.Heart);
            f.Cone(V(0, 3.3f, .05f), .52f, 1.1f, Paint.Dusk, Paint.Gold, Joint.Heart);

            var brim = Forms.Lathe([new(0, 0), new(.85f, 0), new(.8f, .08f), new(0, .1f)], 14).Turn(default, -4, 0, -8).Move(0, 3.28f, .05f);
            f.Add(brim, Paint.Dusk, Joint.Heart);

            Vector3[] linePath = [V(0, .35f, 0), V(.3f, -.15f, -.1f), V(-.2f, -.7f, -.2f), V(.2f, -1.3f, -.3f)];
            var line = Forms.Strand(linePath, [.05f, .05f, .05f, .03f], 1, V(0, 0, -5), 4, 8);
            f.Add(line, Paint.Cream, Joint.Tail);
            // The bows swing between x .22 and -.18 and drop by .48 each time, which keeps them
            // near the bends of the line.
            for (int i = 0; i < 3; i++)
                f.Ribbon(V(.22f - .2f * (i % 2) * 2, -.1f - i * .48f, -.1f - .08f * i), .24f, i == 1 ? Paint.Gold : Paint.Rose, Joint.Tail);
            // Begins at the Arm joint, close to the cloth's side corner, and ends at width 0, in a
            // point.
            var streamer = Forms.Strand([V(1.25f, 2.4f, 0), V(1.65f, 2.1f, -.1f), V(1.9f, 1.6f, -.1f)], [.04f, .13f, 0], .4f, V(0, 2, -4), 5, 4);
            f.Pair(streamer, Paint.Rose, Joint.ArmR);
        }
    }

    /// <summary>Four feathers a side, on the arms.</summary>
    private static void Wings(Figure f, Vector3 root, int light, int dark)
    {
        for (int i = 0; i < 4; i++)
        {
            // The first feather reaches up and out, by 1.75 and .95; the last reaches down and
            // back, by .91 and -.91. The fan thus spreads while its feathers shorten from about
            // 2.0 to 1.5.
            var tip = root + V(1.75f - .28f * i, .95f - .62f * i, -.35f - .15f * i);
            // The middle point is lifted by .18 above the straight line from root to tip, so the
            // feather bows upwards, and it is widest there.
            var feather = Forms.Strand([root, (root + tip) / 2 + V(0, .18f, 0), tip], [.2f, .42f, .04f], .18f, (root + tip) / 2 - V(0, 0, 4), 6, 5);
            // Only the right side is built, and Pair supplies the left. The fade follows this
            // feather's own root and tip.
            f.Pair(feather, Dye.Fade(light, dark, root, tip), Joint.ArmR);
        }
    }
}
