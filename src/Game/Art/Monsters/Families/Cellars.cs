/*
 * Builds monster designs in code. Each factory method returns a MonsterDesign that holds a main
 * colour, a face, a temper and joint positions, and hands over its local Sculpt function as a
 * delegate. Given a Figure, Sculpt models the shapes, colours them and ties them to joints: one
 * main shape goes through Skin, after the call to Face, and the rest through Add, Pair and helpers
 * such as Shag. The joint positions and the coordinates in Sculpt share one space and are matched
 * by hand, so moving a limb means moving its joint as well. No fields are shared between designs.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>Those who live below, and those who are full of gold.</summary>
internal static class Cellars
{
    /// <summary>
    /// The face has Mouth.None because the mouth is real geometry: the gap between box and lid,
    /// with throat, teeth and tongue inside. Head sits at z -.9, near the back edge of the box, so
    /// the lid swings from there like a hinge.
    /// </summary>
    public static MonsterDesign Chest()
    {
        const int wood = Paint.Copper, dark = 0x5a3044;
        return new(0x9a5ad0, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.None)
            {
                Lid = dark, Iris = 0xd0a0ff,
                EyeSize = .34f, Apart = .44f, EyeY = -.05f, Scowl = .6f,
            },
            Temper = new(Walk.Hop, Blow.Snap) { Softness = .6f },
            Heart = new(0, .3f, 0),
            Head = new(0, 1.6f, -.9f),
            Jaw = new(0, 1.5f, .4f),
            Leg = new(.8f, .3f, 0),
            Girth = 1.5f,
            Height = 2.9f,
        };

        void Sculpt(Figure f)
        {
            var box = Block(V(0, .85f, 0), V(1.45f, .62f, 1.05f), .12f);
            var throat = Ball(V(0, 1.55f, .1f), V(1.2f, .3f, .85f));
            f.Add(box, Dye.Fade(dark, wood, V(0, .2f, 0), V(0, 1.4f, 0)), Joint.Heart);
            f.Add(throat, 0x3a1434, Joint.Heart);

            // The cutting plane's normal points down, so the upper dome is what remains. Its small
            // z part tilts the cut to y = 1.8 + .18z: the rim is at about 2.0 at the front (z
            // 1.12) and lower at the back, which leaves the mouth ajar.
            var lid = Ball(V(0, 1.85f, -.1f), V(1.5f, 1.05f, 1.12f)).Below(V(0, 1.8f, 0), V(0, -1, .18f), .06f);
            Vector3[] tonguePath = [V(0, 1.5f, .6f), V(.2f, 1.5f, 1.35f), V(.35f, .95f, 1.7f), V(.3f, .4f, 1.6f)];
            var tongue = Forms.Strand(tonguePath, [.4f, .42f, .34f, .08f], .3f, V(0, -3, 1), 7, 7);
            f.Face(0, 2.3f, 1.0f);
            f.Skin(lid, Dye.Fade(dark, wood, V(0, 1.7f, 0), V(0, 2.7f, 0)), Joint.Head);
            f.Add(tongue, 0xe84a7a, Joint.Jaw);

            // Upper teeth follow the curved lid: at i = 3 the tooth is .18 higher and .27 further
            // back than the middle one. Lower teeth stand in a straight row, shifted by .18, half
            // the .36 spacing, so that they fall between the upper ones. The rows hang on
            // different joints, Head and Heart, and part when the lid opens.
            for (int i = -3; i <= 3; i++)
            {
                var upperTooth = Spike(V(i * .36f, 1.85f + .02f * i * i, .98f - .03f * i * i), V(0, -1, .25f), .14f, .42f);
                var lowerTooth = Spike(V(i * .36f + .18f, 1.38f, .98f), V(0, 1, .1f), .13f, .36f);
                f.Add(upperTooth, Paint.Cream, Joint.Head);
                f.Add(lowerTooth, Paint.Cream, Joint.Heart);
            }

            var strap = Block(V(1.0f, .85f, 0), V(.14f, .66f, 1.1f), .05f);
            var foot = Ball(V(.8f, .14f, .45f), V(.36f, .18f, .48f));
            (float X, float Z)[] coins = [(-.7f, .3f), (.6f, .2f), (-.2f, .5f), (.9f, .55f)];
            // Parts given to Pair are modelled on the +X side only; Pair supplies the other side.
            f.Pair(strap, Paint.Gold, Joint.Heart);
            f.Pair(foot, dark, Joint.LegR);
            foreach (var (x, z) in coins)
            {
                // The height 1.78 lies just under the top of the throat (1.55 + .3 = 1.85), so the
                // coins rest on its surface. Raising or flattening the throat means moving them
                // too.
                var coin = Drum(V(x, 1.78f, z), .24f, .05f, .03f);
                f.Add(coin, Paint.Gold, Joint.Heart, cell: .05f);
            }
        }
    }

    public static MonsterDesign Moss()
    {
        const int deep = 0x2a6a58;
        return new(0x7ac04a, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Open)
            {
                Lid = deep,
                EyeSize = .3f, Apart = .4f, EyeY = .2f, Scowl = .2f,
                MouthY = -.34f, MouthSize = .46f,
            },
            Temper = new(Walk.Hop, Blow.Snap) { Softness = 1.1f },
            Head = new(0, 1.4f, 0),
            Tip = new(0, 2.4f, 0),
            Leg = new(.6f, .4f, 0),
            Girth = 1.45f,
            Height = 2.9f,
        };

        void Sculpt(Figure f)
        {
            var mound = Clay.Melt(
                .3f,
                Ball(V(0, 1.3f, 0), V(1.45f, 1.2f, 1.25f)),
                Ball(V(.7f, 2.1f, -.1f), V(.7f, .6f, .7f)),
                Ball(V(-.6f, 2.2f, 0), V(.8f, .6f, .7f)));
            f.Face(0, 1.65f, 1.1f);
            // Two joints and the heights .5 and 2 are passed here, so Root and Head share the
            // mound instead of one joint carrying all of it.
            f.Skin(mound, Dye.Fade(deep, 0x8ad05a, V(0, .2f, 0), V(0, 2.3f, 0)), Joint.Root, Joint.Head, .5f, 2);
            Shag(f, V(0, 1.4f, 0), V(1.4f, 1.2f, 1.2f), 26, .5f, 0xb0e86a, 0x3a8a5a, Joint.Root);

            (float X, float Y, float Z, float Radius)[] toadstools = [(-.6f, 2.75f, .1f, .42f), (.75f, 2.65f, 0, .34f), (.1f, 2.6f, -.5f, .3f)];
            // Y is a reference height, not the foot of the toadstool. For the first one, 2.75, the
            // stalk runs from 2.45, sunk in the mound, to 3.1, and the cap is placed at 3.0, so
            // the stalk ends inside it.
            foreach (var (x, y, z, r) in toadstools)
            {
                var stalk = Limb(V(x, y - .3f, z), V(x, y + .35f, z), .11f, .1f);
                var cap = Forms.Dome(r, r * .9f, 12).Move(x, y + .25f, z);
                f.Add(stalk, Paint.Cream, Joint.Tip);
                f.Add(cap, 0xff7a5a, Joint.Tip);
            }

            var foot = Ball(V(.6f, .14f, .4f), V(.42f, .18f, .5f));
            f.Pair(foot, deep, Joint.LegR);
        }
    }

    public static MonsterDesign Barrel()
    {
        const int hoop = 0x6a7ab0, dark = 0x4a3a68;
        return new(0x5a8ae0, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Fangs)
            {
                Lid = dark, Iris = 0x9ae0ff,
                EyeSize = .33f, Apart = .38f, EyeY = .18f, Scowl = .4f,
                MouthY = -.36f, MouthSize = .36f,
            },
            Temper = new(Walk.Scuttle, Blow.Spin) { Softness = .5f },
            Heart = new(0, .8f, 0),
            Tip = new(0, 2.8f, 0),
            Arm = new(1, 1, 0),
            Leg = new(1, 1, 0),
            Girth = 1.35f,
            Height = 2.9f,
        };

        void Sculpt(Figure f)
        {
            // Radius of the barrel at height y: widest at mid-height, 1.25 at y 1.6, and about .91
            // at the ends, y .3 and 2.9. The hoop radii below are set by hand to sit just outside
            // this curve (1.13 against 1.11 at y .75), so a change here needs new hoops.
            static float Bulge(float y) => 1.25f - .2f * (y - 1.6f) * (y - 1.6f);
            // For each point this measures the distance to a straight drum with the radius that
            // belongs to the point's height. As that radius changes with height, the result is not
            // an exact distance, and the factor .8 scales it down to keep it cautious. The two
            // corners bound the shape and must enclose it: the staves reach x 1.25 and y .3 to
            // 2.9.
            var staves = new Clay(p => Drum(V(0, 1.6f, 0), Bulge(p.Y), 1.3f, .08f).At(p) * .8f, V(-1.4f, .2f, -1.4f), V(1.4f, 3, 1.4f));
            var lowerHoop = Ring(V(0, .75f, 0), 1.13f, .1f, 1.3f);
            var upperHoop = Ring(V(0, 2.55f, 0), 1.1f, .1f, 1.3f);
            f.Face(0, 1.7f, 1.0f);
            f.Skin(staves, Dye.Fade(dark, Paint.Wood, V(0, .3f, 0), V(0, 2.2f, 0)), Joint.Heart);
            f.Add(lowerHoop, hoop, Joint.Heart);
            f.Add(upperHoop, hoop, Joint.Heart);

            // Four legs a side, fanned out from hips at z .6, .18, -.24 and -.66. Neighbours
            // alternate between LegR and ArmR, so they can move separately; that is why the design
            // gives Arm and Leg the same position.
            for (int i = 0; i < 4; i++)
            {
                Vector3[] legPath = [V(1.0f, 1.0f, .6f - i * .42f), V(1.9f, 1.5f, .9f - i * .6f), V(2.3f, .02f, 1.2f - i * .8f)];
                var leg = Forms.Strand(legPath, [.12f, .11f, .03f], 1, V(0, 1, 0), 5, 6);
                f.Pair(leg, Paint.Dusk, i % 2 == 0 ? Joint.LegR : Joint.ArmR);
            }

            var bung = Forms.Dome(.5f, .42f, 10).Move(-.3f, 2.88f, .1f);
            f.Add(bung, Paint.Sky, Joint.Tip);
        }
    }

    public static MonsterDesign Cocoa()
    {
        const int cocoa = Paint.DarkWood;
        return new(0xa8644a, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Open)
            {
                Lid = 0xa02a48, Blush = 0xffa890,
                EyeSize = .33f, Apart = .4f, EyeY = .14f, Droop = .4f, Scowl = .1f,
                MouthY = -.4f, MouthSize = .3f,
            },
            Temper = new(Walk.Hop, Blow.Spit) { Softness = .8f, Height = .7f },
            Head = new(0, 1.3f, 0),
            Tip = new(0, 2.6f, 0),
            Arm = new(1.1f, 1.5f, .3f),
            Leg = new(.55f, .4f, 0),
            Girth = 1.35f,
            Height = 3.1f,
        };

        void Sculpt(Figure f)
        {
            var mug = Drum(V(0, 1.45f, 0), 1.2f, 1.2f, .2f);
            var stripe = Ring(V(0, .52f, 0), 1.16f, .1f);
            // The turn about the ring's own centre stands it upright. With a radius of .55 around
            // x -1.35 it reaches in to x -.8, well inside the mug's 1.2, so the ends of the handle
            // are buried in the wall.
            var handle = Ring(V(-1.35f, 1.5f, 0), .55f, .16f).Turn(V(-1.35f, 1.5f, 0), 90, 0, 0);
            f.Face(0, 1.55f, 1.0f);
            f.Skin(mug, Dye.Fade(0xa02a58, 0xf0607a, V(0, .3f, 0), V(0, 2, 0)), Joint.Root, Joint.Head, .5f, 2.2f);
            f.Add(stripe, Paint.Cream, Joint.Root);
            f.Add(handle, 0xe8506a, Joint.Head);

            // It creeps over the rim on all sides.
            var surface = Ball(V(0, 2.62f, 0), V(1.22f, .2f, 1.22f));
            var rightDrip = Limb(V(.85f, 2.55f, .9f), V(.95f, 1.95f, .95f), .2f, .22f);
            var leftDrip = Limb(V(-.7f, 2.55f, 1.0f), V(-.78f, 2.2f, 1.02f), .17f, .2f);
            var sideDrip = Limb(V(-1.15f, 2.5f, -.3f), V(-1.25f, 1.6f, -.3f), .2f, .24f);
            var backDrip = Limb(V(.2f, 2.5f, -1.2f), V(.2f, 1.5f, -1.25f), .22f, .26f);
            // Melting joins the drips to the surface in one skin. They start near its height and
            // end 1.27 to 1.34 from the axis, just outside the mug's radius of 1.2; a wider mug
            // would swallow them.
            var spill = Clay.Melt(.2f, surface, rightDrip, leftDrip, sideDrip, backDrip);
            var cream = Clay.Melt(.1f, Ball(V(0, 2.9f, -.05f), V(.8f, .3f, .76f)), Ball(V(.1f, 3.2f, -.05f), V(.52f, .26f, .5f)));
            (float X, float Y, float Z, float Tilt)[] marshmallows = [(.62f, 2.98f, .62f, 20), (-.66f, 2.95f, .55f, -30), (-.3f, 3.32f, .3f, 10)];
            f.Add(spill, Dye.Fade(0x5a2c34, cocoa, V(0, 1.6f, 0), V(0, 2.6f, 0)), Joint.Head);
            f.Add(cream, Paint.Ivory, Joint.Tip);
            foreach (var (x, y, z, t) in marshmallows)
            {
                // One tilt value drives all three angles, so a tilt of 20 turns the block by 20,
                // 40 and 20 about its own centre and leaves it in place.
                var marshmallow = Block(V(x, y, z), V(.24f, .2f, .24f), .1f).Turn(V(x, y, z), t, t * 2, t);
                f.Add(marshmallow, 0xffd8e8, Joint.Tip);
            }

            // The path begins exactly at the design's Arm position, so the arm pivots at its
            // shoulder.
            var arm = Forms.Strand([V(1.1f, 1.5f, .3f), V(1.6f, 1.3f, .5f), V(1.85f, 1.75f, .7f)], [.2f, .19f, .26f], 1, V(0, 1, 0), 7, 5);
            var foot = Ball(V(.55f, .16f, .3f), V(.4f, .18f, .5f));
            f.Pair(arm, cocoa, Joint.ArmR);
            f.Pair(foot, cocoa, Joint.LegR);
        }
    }

    /// <summary>A piggy bank; its manager wears a hat and a watch.</summary>
    public static MonsterDesign Pig(int rank)
    {
        // Only rank 1 is pink; any other value gets the gold colours. Rank 2 adds the monocle, and
        // in Sculpt the top hat and ribbon.
        return new(Paint.Gold, Sculpt)
        {
            Face = new(Eyes.Bead, Mouth.None)
            {
                Lid = 0xa84a6a, Iris = Paint.Gold, Blush = Paint.Rose,
                EyeSize = .28f, Apart = .44f, EyeY = .24f, Scowl = .35f,
                HasMonocle = rank == 2,
            },
            Temper = new(Walk.Gallop, Blow.Butt) { Softness = .5f, Height = .9f },
            Heart = new(0, .7f, 0),
            Head = new(0, 2.2f, .2f),
            Tip = new(0, 2.7f, -.2f),
            Tail = new(0, 1.6f, -1.4f),
            Leg = new(.65f, .7f, .5f),
            Girth = 1.4f,
            Height = 2.8f,
        };

        void Sculpt(Figure f)
        {
            var (skin, deep) = rank == 1 ? (Paint.Pink, 0xd85a8a) : (Paint.Gold, 0xd8802a);
            var belly = Clay.Melt(.3f, Ball(V(0, 1.5f, -.1f), V(1.4f, 1.2f, 1.35f)));
            // Built at the origin, turned to face forward and only then moved. The turn pivots on
            // the origin, so moving first would swing the snout away from the face. Its front
            // lands at z 1.32 + .2 = 1.52, where the nostrils are centred.
            var snout = Drum(default, .46f, .2f, .1f).Turn(default, 90, 0, 0).Move(0, 1.45f, 1.32f);
            var nostril = Ball(V(.17f, 1.48f, 1.52f), V(.08f, .13f, .06f));
            var ear = Leaf(V(.7f, 2.4f, .3f), V(1.05f, 2.85f, .4f), V(1.0f, 2.75f, .85f), .36f);
            f.Face(0, 1.75f, 1.05f);
            f.Skin(belly, Dye.Fade(deep, skin, V(0, .4f, 0), V(0, 1.9f, 0)), Joint.Heart);
            f.Add(snout, Dye.Mix(skin, Paint.Blank, .25f), Joint.Heart);
            f.Pair(nostril, 0x5a2a44, Joint.Heart, cell: .035f);
            f.Pair(ear, skin, Joint.Head);

            var slot = Block(V(0, 2.68f, -.2f), V(.5f, .06f, .1f), .04f);
            // The coin's lower edge is at 2.95 - .42 = 2.53, below the slot at 2.68, so it looks
            // half inserted. It hangs on Tip while the slot stays on Heart, so it can move by
            // itself.
            var coin = Drum(default, .42f, .07f, .04f).Turn(default, 0, 0, 90).Move(0, 2.95f, -.2f);
            f.Add(slot, 0x3a2040, Joint.Heart);
            f.Add(coin, 0xffe07a, Joint.Tip);

            var foreleg = Limb(V(.65f, .7f, .5f), V(.7f, .12f, .55f), .26f, .26f);
            var hindLeg = Limb(V(.65f, .7f, -.7f), V(.7f, .12f, -.75f), .26f, .26f);
            Vector3[] tailPath = [V(0, 1.6f, -1.4f), V(.25f, 1.85f, -1.65f), V(0, 2.0f, -1.8f), V(-.15f, 1.75f, -1.9f)];
            var tail = Forms.Strand(tailPath, [.09f, .09f, .08f, .03f], 1, V(0, 5, 0), 5, 8);
            f.Pair(foreleg, deep, Joint.LegR);
            // Unlike the forelegs, the hind legs name no joint and take Pair's default.
            f.Pair(hindLeg, deep);
            f.Add(tail, skin, Joint.Tail);

            if (rank == 2) f.TopHat(V(-.45f, 2.5f, .35f), .46f, Paint.Dusk).Ribbon(V(0, .78f, 1.12f), .4f, Paint.Dusk, Joint.Heart);
        }
    }
}
