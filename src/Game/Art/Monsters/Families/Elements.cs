/*
 * Builds seven monster families, where a form number picks the colours, face details and headgear
 * of one member. Each public method returns a design at once, holding the base colour, the face,
 * the temper and the joint positions, and hands over its local Sculpt function, which adds the
 * shapes when it is called with a Figure. Sculpt captures form and the colours chosen outside it.
 * Joint positions and shapes are separate literals in the same coordinates, so moving a limb means
 * changing both. In each Sculpt, Face is called just before the Skin that carries it. Only Paper
 * uses Fold, for its flat-sided parts.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>Snow, ice, stone, sugar and paper.</summary>
internal static class Elements
{
    /// <summary>Snowmen of one family, each older than the one before.</summary>
    public static MonsterDesign Snowman(int form)
    {
        const int bark = 0x7a4a34;
        // One scarf colour per form, so form must be 0 to 4; anything else throws here, before a
        // design exists.
        int scarf = new[] { Paint.Red, Paint.Azure, Paint.Green, 0x9a6ae0, Paint.Brass }[form];
        return new(Paint.White, Sculpt)
        {
            Face = new(Eyes.Bead, form == 0 ? Mouth.Smile : Mouth.Fangs)
            {
                Lid = 0x5a6a98, Iris = 0x6a9ae8, Blush = 0xffa8b8,
                EyeSize = .3f, Apart = .38f, EyeY = .2f, Scowl = form == 0 ? 0 : .45f,
                MouthY = -.52f, MouthSize = .34f,
                HasMonocle = form == 2,
            },
            Temper = new(Walk.Hop, Blow.Throw) { Softness = .7f, Height = .7f },
            Head = new(0, 1.6f, 0),
            Jaw = new(0, 1.9f, .6f),
            Arm = new(1.1f, 1.35f, 0),
            Girth = 1.35f,
            Height = 3.3f,
        };

        void Sculpt(Figure f)
        {
            var snow = Dye.Fade(0x9ab0e8, Paint.Blank, V(0, 0, 0), V(0, 1.6f, 0));
            // The ball would reach down to y -.07 (.95 less 1.02); the cut at .06 gives the
            // snowman a flat base to stand on.
            var belly = Ball(V(0, .95f, 0), V(1.3f, 1.02f, 1.25f)).Below(V(0, .06f, 0), -Vector3.UnitY, .1f);
            f.Add(belly, snow, Joint.Root);

            var head = Ball(V(0, 2.4f, 0), V(.98f, .9f, .92f));
            var carrot = Spike(V(0, 2.28f, .85f), V(0, -.08f, 1), .2f, .95f);
            f.Face(0, 2.4f, .9f);
            f.Skin(head, Dye.Fade(0xb8c8f4, Paint.Blank, V(0, 1.6f, 0), V(0, 2.5f, 0)), Joint.Head);
            f.Add(carrot, Dye.Fade(0xe8602a, Paint.Amber, V(0, 0, .8f), V(0, 0, 1.8f)), Joint.Head);
            f.Scarf(V(0, 1.72f, 0), .78f, scarf, Joint.Head);

            for (int i = 0; i < 3; i++)
            {
                // The buttons step down from y 1.42 to 1.06 and .70, while the sine pushes them
                // out to z 1.10, 1.23 and 1.12. That follows the bulge of the belly, so the middle
                // one stands furthest forward. A change to the belly's radii can bury them.
                var button = Ball(V(0, 1.42f - i * .36f, 1.1f + .13f * MathF.Sin(i * 1.5f)), .11f);
                f.Add(button, Paint.Black);
            }

            // The twig starts exactly at the Arm joint given above, (1.1, 1.35, 0), so it swings
            // from its root. Only the side with positive x is modelled, and Pair supplies both
            // arms.
            var twigArm = Forms.Strand([V(1.1f, 1.35f, 0), V(1.7f, 1.6f, .1f), V(2.1f, 2.2f, .15f)], [.1f, .08f, .03f], 1, V(0, 0, 0), 5, 4);
            var twigFinger = Forms.Strand([V(1.75f, 1.68f, .1f), V(2.05f, 1.68f, .2f), V(2.3f, 1.85f, .2f)], [.06f, .05f, .02f], 1, V(0, 0, 0), 5, 3);
            f.Pair(twigArm, bark, Joint.ArmR);
            f.Pair(twigFinger, bark, Joint.ArmR);

            if (form >= 3)
            {
                // The beard hangs from the Jaw joint, so it moves with the mouth and not just the
                // head. Its tip ends at y .95 for form 3 and at .5 for form 4.
                var beard = Forms.Strand([V(0, 2.05f, .7f), V(0, 1.5f, 1.2f), V(0, form == 4 ? .5f : .95f, 1.5f)], [.7f, .52f, 0], .4f, V(0, 1.5f, -1), 9, 6);
                f.Add(beard, Paint.Blank, Joint.Jaw);
            }

            // The head's top is at y 3.3 (2.4 plus .9), so hats start .15 below it and the offsets
            // in the switch sink some further, which leaves no gap above the curved snow.
            var top = V(0, 3.15f, 0);
            switch (form)
            {
                case 0: f.Nightcap(top - V(0, .12f, 0), .62f, Paint.Red); break;
                case 1: f.TopHat(top, .56f, Paint.Dusk); break;
                case 2: f.Bowler(top - V(0, .05f, 0), .66f, 0x5a4a3a); break;
                case 3: f.Nightcap(top - V(0, .1f, 0), .62f, 0x6a78c8); break;
                default: f.Crown(top - V(0, .05f, 0), .62f); break;
            }
        }
    }

    /// <summary>Icicles, one more each time.</summary>
    public static MonsterDesign Icicle(int form)
    {
        // Forms 0 to 3 get one to four icicles, but form 4 jumps to nine.
        int count = form == 4 ? 9 : form + 1;
        return new(Paint.Sky, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Jagged)
            {
                Lid = 0x4a6ac8, Iris = 0xbff0ff,
                EyeSize = .34f, Apart = .4f, EyeY = .16f, Droop = .22f, Scowl = .5f,
                MouthY = -.42f, MouthSize = .32f,
            },
            Temper = new(Walk.Hop, Blow.Butt) { Softness = .25f, Height = .9f },
            Head = new(0, .6f, 0),
            Girth = 1.2f,
            Height = 3.5f,
        };

        void Sculpt(Figure f)
        {
            var drift = Forms.Dome(1.35f, .62f, 14);
            f.Add(drift, Dye.Fade(0x9ab0e8, Paint.Blank, V(0, 0, 0), V(0, .5f, 0)));

            for (int i = 0; i < count; i++)
            {
                // The first icicle is the body: central, tallest and widest. The others stand .95
                // out to the sides, and their heights cycle through 2.3, 2.8 and 3.3, so none
                // overtops its 3.6.
                bool isFirst = i == 0;
                var (sin, cos) = MathF.SinCos((150 + i * 137.5f) * Maths.Degrees);
                float aside = isFirst ? 0 : .95f, r = isFirst ? .98f : .5f, h = isFirst ? 3.6f : 2.3f + .5f * (i % 3);
                // Capping the cosine at .1 keeps the outer icicles from standing in front of the
                // face. For i = 1 the angle is 287.5 degrees, giving x about -.91 and z about
                // -.005; for i = 3 the cosine is negative and z falls to about -.98.
                var at = V(sin * aside, .2f, isFirst ? 0 : MathF.Min(cos, .1f) * aside - .1f);
                // Six-sided, widest at the shoulder.
                Vector2[] iceProfile = [new(r * .72f, 0), new(r, h * .42f), new(r * .7f, h * .68f), new(0, h)];
                // The turns are about the origin, so they must come before the move, while the
                // icicle's foot is still there. The last angle has the opposite sign to x, which
                // tilts each outer icicle away from the middle.
                var ice = Forms.Lathe(iceProfile, 6, crease: .95f)
                    .Turn(default, 0, 30, 0)
                    .Turn(default, isFirst ? 0 : -8, 0, isFirst ? 0 : -sin * 24)
                    .Move(at.X, at.Y, at.Z);
                // Only the central icicle follows the Head joint, together with the frost plate
                // and face; the rest stay with the drift.
                f.Add(ice, Dye.Fade(Paint.Blue, 0xe8faff, at, at + V(0, h * .9f, 0)), isFirst ? Joint.Head : Joint.Root);
            }

            // The face sits on a plate of frost.
            var frost = Ball(V(0, 1.72f, .3f), V(.86f, .86f, .7f));
            // The plate is centred near y 1.72, where the central icicle is widest (.2 plus .42 of
            // 3.6), and reaches z 1.0, just past its radius of .98. The face therefore has a
            // rounded surface in front of the facets.
            f.Face(0, 1.75f, .9f);
            f.Skin(frost, Dye.Fade(0x7ac0f8, Paint.White, V(0, .9f, 0), V(0, 2.3f, 0)), Joint.Head);

            if (form == 3) f.Ribbon(V(0, .8f, 1.1f), .4f, Wardrobe.Satin, Joint.Root);
            // At y 2.95 the central icicle has narrowed to a radius of about .51, which matches
            // the .5 passed here. Changing its height or profile means refitting the crown.
            if (form == 4) f.Crown(V(0, 2.95f, 0), .5f);
        }
    }

    /// <summary>Biscuits, and no cup of tea in sight.</summary>
    public static MonsterDesign Biscuit(int form)
    {
        const int chocolate = 0x4a2a34;
        var (dough, deep) = Pick(
            form,
            (0xe8a860, Paint.Copper), (0xc88048, 0x804028), (Paint.DarkWood, 0x54303a), (Paint.Sand, Paint.Bronze), (0x6a4a58, 0x3a2438));
        return new(dough, Sculpt)
        {
            Face = new(Eyes.Bead, Mouth.Jagged)
            {
                Lid = deep, Iris = Paint.Amber, Blush = 0xff8a7a,
                EyeSize = .3f, Apart = .34f, EyeY = .16f, Scowl = .55f,
                MouthY = -.34f, MouthSize = .34f,
                HasMonocle = form == 3,
            },
            Temper = new(Walk.March, Blow.Throw) { Softness = .5f, Height = 1.4f, Sway = 1.4f },
            Heart = new(0, .8f, 0),
            Head = new(0, 1.6f, 0),
            Arm = new(1.35f, 1.75f, 0),
            Leg = new(.5f, .8f, 0),
            Girth = 1.3f,
            Height = 3.4f,
        };

        void Sculpt(Figure f)
        {
            // A round biscuit on two legs; a bite is missing.
            var disc = Drum(default, 1.42f, .34f, .16f).Turn(default, 90, 0, 0).Move(0, 1.95f, 0);
            // The three balls are centred just outside the rim, about 1.6 from the disc's middle
            // against its radius of 1.42, so each nips only the edge and together they leave a
            // scalloped bite. The disc must already be upright and raised, because the balls are
            // placed in final coordinates.
            disc = disc.Cut(Clay.Join(Ball(V(1.12f, 3.05f, 0), .42f), Ball(V(1.5f, 2.62f, 0), .36f), Ball(V(.7f, 3.4f, 0), .3f)), .05f);
            (float X, float Y)[] chips = [(-.9f, 2.75f), (-.2f, 3.05f), (-1.15f, 1.75f), (1.12f, 1.75f), (.9f, 1.15f), (-.75f, 1.05f), (.05f, .85f)];
            f.Face(0, 1.95f, 1.1f);
            // The disc is one piece with no neck, so it is bound to both Heart and Head, with 1
            // and 2.6 as the heights between which the binding passes from one to the other.
            f.Skin(disc, Dye.Fade(deep, dough, V(0, .7f, 0), V(0, 2.2f, 0)), Joint.Heart, Joint.Head, 1, 2.6f);
            foreach (var (x, y) in chips)
            {
                var frontChip = Ball(V(x, y, .3f), V(.2f, .19f, .14f));
                var backChip = Ball(V(x * .9f, y, -.3f), V(.22f, .2f, .14f));
                f.Add(frontChip, chocolate, Joint.Heart);
                f.Add(backChip, chocolate, Joint.Heart);
            }

            var shin = Limb(V(.5f, .8f, 0), V(.55f, .25f, .05f), .17f, .16f);
            var foot = Ball(V(.58f, .14f, .2f), V(.28f, .14f, .42f));
            var leg = Clay.Melt(.1f, shin, foot);
            var hand = Ball(V(1.92f, 1.4f, .24f), .24f);
            var arm = Clay.Melt(.1f, Limb(V(1.35f, 1.75f, 0), V(1.85f, 1.45f, .2f), .15f, .14f), hand);
            f.Pair(leg, deep, Joint.LegR);
            f.Pair(arm, deep, Joint.ArmR);

            if (form >= 1)
            {
                // Gives the icing a wavy edge that drops towards both ends: ball 0 sits at y 2.87,
                // ball 2 at about 3.09 and ball 6 at about 2.87. The balls are .3 apart and .22 in
                // half-width, so neighbours overlap and join into one strip.
                static float Crest(int i) => 3.02f + .14f * MathF.Sin(i * 1.05f) - .05f * MathF.Abs(i - 3);
                var icing = Clay.Join([.. Enumerable.Range(0, 7).Select(i => Ball(V(-1.0f + i * .3f, Crest(i), 0), V(.22f, .2f, .4f)))]);
                f.Add(icing, form == 3 ? 0xb8f0e0 : Paint.Pink, Joint.Head);
            }

            var top = V(-.25f, 3.25f, 0);
            // Forms 0 and 1 match no case and go bareheaded; form 1 differs from form 0 by its
            // icing as well as its colours.
            switch (form)
            {
                case 2: f.Helmet(top - V(0, .1f, 0), .52f, Paint.Azure); break;
                case 3: f.Mortarboard(top, .52f); break;
                case 4: f.Crown(top, .52f); break;
            }
        }
    }

    /// <summary>Sweets that bite back.</summary>
    public static MonsterDesign Sweet(int form)
    {
        var (sugar, deep) = Pick(form, (0xb890f8, 0x7048c8), (0x5ac8f0, 0x3a6ac8), (Paint.Gold, 0xe8703a), (Paint.Lime, 0x3f9a5a), (Paint.White, 0xa8a0d8));
        return new(sugar, Sculpt)
        {
            Face = new(Eyes.Moon, form == 0 ? Mouth.Open : Mouth.Grin)
            {
                Lid = deep,
                EyeSize = .3f, Apart = .38f, EyeY = .26f, Droop = .12f, Scowl = .4f,
                MouthY = -.34f, MouthSize = .44f,
                HasMonocle = form == 3,
            },
            Temper = new(Walk.Hop, Blow.Snap) { Softness = 1.1f, Height = 1.2f },
            Head = new(0, 1.5f, 0),
            Arm = new(1.2f, 1.35f, 0),
            Leg = new(.5f, .3f, 0),
            Girth = 1.35f,
            Height = 2.8f,
        };

        void Sculpt(Figure f)
        {
            var drop = Clay.Melt(.3f, Ball(V(0, 1.1f, 0), V(1.35f, 1.0f, 1.25f)), Ball(V(0, 1.85f, 0), V(.95f, .8f, .9f)))
                .Below(V(0, .2f, 0), -Vector3.UnitY, .14f);
            f.Face(0, 1.55f, 1.05f);
            f.Skin(drop, Dye.Fade(deep, sugar, V(0, .2f, 0), V(0, 1.9f, 0)), Joint.Root, Joint.Head, .5f, 2.1f);
            for (int i = 0; i < 30; i++)
            {
                // Grains climb in a spiral from y .5 to about 2.43, one golden angle apart, which
                // spreads them without visible rows.
                float y = .5f + 2.0f * i / 30;
                var (sin, cos) = MathF.SinCos(i * Maths.GoldenAngle);
                // Leaves out grains on the front, where the face is, so fewer than 30 are added.
                // The index still advances, and the remaining grains keep their places.
                if (cos > .35f) continue;
                // Follows the outline of the drop: a constant 1.32 up to y 1.5, then tapering to
                // about .74 at the highest grain. Both branches give 1.32 at 1.5, so there is no
                // step. The joint changes at the same height.
                float r = y < 1.5f ? 1.32f : 1.32f - (y - 1.5f) * .62f;
                var grain = Block(V(sin * r, y, cos * r * .93f), new(.08f), .02f).Turn(V(sin * r, y, cos * r), i * 40, i * 70, 0);
                f.Add(grain, Paint.Blank, y > 1.5f ? Joint.Head : Joint.Root, cell: .05f);
            }

            // Wrapped like a bonbon: the twists are its arms.
            var twist = Forms.Sheet(6, 2, .06f, (u, v) => V(1.2f + v * .85f, 1.35f + (u - .5f) * (.3f + 1.25f * v), .16f * MathF.Sin(u * 18) * v));
            var foot = Ball(V(.5f, .14f, .25f), V(.4f, .18f, .48f));
            f.Pair(twist, Dye.Fade(deep, Paint.Blank, V(1.2f, 0, 0), V(2.1f, 0, 0)), Joint.ArmR);
            f.Pair(foot, deep, Joint.LegR);

            f.Rank(form, V(0, 2.58f, 0), .62f);
        }
    }

    /// <summary>Crystals that glitter, whatever they are worth.</summary>
    public static MonsterDesign Crystal(int form)
    {
        var (light, deep) = Pick(
            form,
            (0xd8c0ff, 0x6a48d0), (0x9afff0, 0x2a8ac8), (0xc8ff8a, 0x3a9a5a), (Paint.Lamplight, 0xe0802a), (0xd8b070, Paint.DarkWood));
        return new(light, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Fangs)
            {
                Lid = deep, Iris = light,
                EyeSize = .34f, Apart = .4f, EyeY = .14f, Droop = .26f, Scowl = .4f,
                MouthY = -.42f, MouthSize = .3f,
            },
            Temper = new(Walk.Hop, Blow.Spin) { Softness = .25f, Height = 1.1f },
            Heart = new(0, .2f, 0),
            Head = new(0, .5f, 0),
            Leg = new(.5f, .15f, .4f),
            Girth = 1.3f,
            Height = 3.2f,
        };

        void Sculpt(Figure f)
        {
            (float X, float Z, float Lean, float Radius, float Height)[] shards =
            [
                (0, -.25f, 0, .85f, 3.5f), (.85f, -.2f, -24, .52f, 2.6f), (-.9f, -.25f, 26, .56f, 2.4f), (.45f, -.85f, -12, .45f, 2.5f),
                (-.5f, -.8f, 14, .4f, 2.9f), (1.25f, .35f, -48, .34f, 1.5f), (-1.2f, .4f, 46, .32f, 1.4f),
            ];
            foreach (var (x, z, lean, r, h) in shards)
            {
                Vector2[] shardProfile = [new(r * .8f, 0), new(r, h * .62f), new(0, h)];
                // Spinning about the upright axis comes first, so that each shard turns about its
                // own length and shows different facets; only then is it leaned and moved. A
                // negative lean tips it towards positive x, so the shards fan outwards.
                var shard = Forms.Lathe(shardProfile, 6, crease: .97f).Turn(default, 0, x * 50, 0).Turn(default, 0, 0, lean).Move(x, .1f, z);
                // The colour's end point shifts with the lean: at x .85 and lean -24 it lies at x
                // 1.33. Only the 3.5 high shard passes the height test and follows the Head; the
                // others follow the Heart.
                f.Add(shard, Dye.Fade(deep, light, V(x, .1f, z), V(x - lean * .02f, h * .85f, z)), h > 3 ? Joint.Head : Joint.Heart);
            }

            var head = Ball(V(0, 1.42f, .3f), V(.9f, .88f, .72f));
            var foot = Forms.Lathe([new(.2f, 0), new(.26f, .3f), new(0, .7f)], 5, crease: .97f).Stand(V(.55f, .1f, .55f), V(.5f, .2f, 1));
            f.Face(0, 1.45f, .92f);
            f.Skin(head, Dye.Fade(deep, Dye.Mix(light, Paint.Blank, .3f), V(0, .5f, 0), V(0, 2.0f, 0)), Joint.Head);
            f.Pair(foot, deep, Joint.LegR);

            // Form 3 gets its own crown on the next line, so Rank is handed 0 for it instead of 3.
            f.Rank(form == 3 ? 0 : form, V(0, 2.1f, .55f), .95f);
            if (form == 3) f.Crown(V(0, 2.1f, .5f), .72f);
        }
    }

    /// <summary>Stones, even bolder.</summary>
    public static MonsterDesign Stone(int form)
    {
        var (rock, deep) = Pick(form, (Paint.Grey, 0x5a5478), (0xb89a88, 0x6a4a58), (0x8a9ab8, 0x3f4a78), (0x8a7aa8, 0x44305f), (Paint.Iron, Paint.Pitch));
        return new(rock, Sculpt)
        {
            Face = new(Eyes.Ember, Mouth.Jagged)
            {
                Lid = deep, Iris = form == 4 ? 0xff5a3a : 0x9af0c0,
                EyeSize = .27f, Apart = .4f, EyeY = .2f, Droop = .24f, Scowl = .7f,
                MouthY = -.3f, MouthSize = .4f,
            },
            Temper = new(Walk.March, Blow.Throw) { Softness = .12f, Weight = 1.4f, Height = .8f },
            Heart = new(0, .6f, 0),
            Head = new(0, 1.5f, 0),
            Tip = new(.35f, 2.6f, 0),
            Arm = new(1.45f, 1.5f, .1f),
            Leg = new(.6f, .6f, 0),
            Girth = 1.45f,
            Height = 2.9f,
        };

        void Sculpt(Figure f)
        {
            // Cut to facets from all sides.
            Clay Boulder(Vector3 at, Vector3 r, int seed)
            {
                // Starts 16 per cent too large so that each later cut, at .9 to .98 of the radius,
                // really removes material and leaves a facet.
                var stone = Ball(at, r * 1.16f);
                for (int i = 0; i < 13; i++)
                {
                    // The seed turns the whole set of directions, so trunk, fist and foot do not
                    // share the same facets.
                    var way = Around(i, 13, turn: seed);
                    // Directions that point mostly forwards are bent nearly straight ahead, for
                    // example (.5, .3, .81) becomes (.2, .12, 1). This gives a broad, fairly flat
                    // front, which on the trunk carries the face.
                    if (way.Z > .62f) way = V(way.X * .4f, way.Y * .4f, 1);
                    // The depth runs through .9, .98, .953 and .927 as i * 3 % 4 gives 0, 3, 2, 1,
                    // which makes the facets uneven. Dividing the direction by r gives the surface
                    // normal of a stretched ball, so cuts stay tangent to flattened boulders too.
                    stone = stone.Below(at + Vector3.Normalize(way) * r * (.9f + .08f * (i * 3 % 4) / 3), way / r, .1f);
                }
                return stone;
            }
            var trunk = Boulder(V(0, 1.55f, 0), V(1.35f, 1.25f, 1.15f), 1);
            var fist = Boulder(V(1.85f, 1.0f, .35f), V(.46f, .5f, .46f), 3);
            var foot = Boulder(V(.62f, .28f, .15f), V(.5f, .32f, .56f), 5);
            f.Face(0, 1.55f, 1.08f);
            f.Skin(trunk, Dye.Fade(deep, rock, V(0, .3f, 0), V(0, 2.3f, 0)), Joint.Heart);
            f.Pair(fist, deep, Joint.ArmR);
            f.Pair(foot, deep, Joint.LegR);

            var moss = Clay.Join(
                Ball(V(-.3f, 2.62f, -.1f), V(.85f, .22f, .75f)),
                Ball(V(.45f, 2.55f, .1f), V(.5f, .2f, .5f)),
                Ball(V(-.95f, 2.3f, .35f), V(.34f, .2f, .3f)));
            var stalk = Forms.Strand([V(.35f, 2.6f, 0), V(.4f, 3.0f, 0), V(.5f, 3.25f, .05f)], [.06f, .05f, .04f], 1, V(0, 3, -4), 5, 3);
            // Five petals at steps of 1.257 radians, a fifth of a turn, ring the end of the stalk.
            // Both are bound to Tip, whose position is the stalk's foot, so the flower sways as
            // one.
            var daisy = Clay.Join(
                [.. Enumerable.Range(0, 5).Select(i => Ball(V(.5f + .15f * MathF.Sin(i * 1.257f), 3.28f + .15f * MathF.Cos(i * 1.257f), .06f), .1f))]);
            f.Add(moss, 0x7ac05a, Joint.Heart);
            f.Add(stalk, Paint.Leaf, Joint.Tip);
            f.Add(daisy, Paint.Blank, Joint.Tip, cell: .05f);

            // Placed at x -.35, clear of the flower rooted at x .35, and bound to Heart because
            // the trunk is too.
            if (form > 0) f.Rank(form, V(-.35f, 2.7f, 0), .62f, Joint.Heart);
        }
    }

    /// <summary>Paper that has folded itself.</summary>
    public static MonsterDesign Paper(int form)
    {
        var (sheet, deep) = Pick(
            form,
            (Paint.Ivory, 0xb8b0d8), (Paint.Amber, 0xd8602a), (Paint.Red, 0xa02a48), (Paint.Snow, 0x7a90d0), (Paint.Parchment, Paint.Wood));
        return new(sheet, Sculpt)
        {
            Face = new(Eyes.Slit, Mouth.Fangs)
            {
                Lid = deep, Iris = form == 2 ? Paint.Butter : 0xff8a5a,
                EyeSize = .3f, Apart = .44f, EyeY = .18f, Droop = .24f, Scowl = .6f,
                MouthY = -.4f, MouthSize = .34f,
                HasMonocle = form == 3,
            },
            Temper = new(Walk.Gallop, Blow.Snap) { Softness = .5f, Height = 1.3f, Sway = 1.5f },
            Heart = new(0, .6f, 0),
            Head = new(0, 1.4f, .3f),
            Leg = new(.65f, .7f, .5f),
            Tail = new(0, 1.2f, -1.1f),
            Girth = 1.2f,
            Height = 3.1f,
        };

        void Sculpt(Figure f)
        {
            var white = Dye.Fade(deep, sheet, V(0, .1f, 0), V(0, 1.8f, 0));
            // A head of two folded halves with ears, on a body like a tent.
            var trunk = Fold(V(-1.0f, .45f, .5f), V(1.0f, .45f, .5f), V(0, 1.75f, .35f), V(-.85f, .45f, -1.1f), V(.85f, .45f, -1.1f), V(0, 1.55f, -1.2f));
            f.Add(trunk, white, Joint.Heart);

            // Flat cuts turn the ball into folded paper. The first two planes pass through the
            // same point with mirrored normals, so they meet in an upright crease down the middle
            // of the face; the next two do the same along the top.
            var head = Ball(V(0, 2.05f, .35f), V(1.6f, 1.5f, 1.3f))
                .Below(V(0, 2.1f, 1.0f), V(.55f, .15f, 1))
                .Below(V(0, 2.1f, 1.0f), V(-.55f, .15f, 1))
                .Below(V(0, 2.85f, 0), V(.15f, 1, .1f))
                .Below(V(0, 2.85f, 0), V(-.15f, 1, .1f))
                .Below(V(1.1f, 2, 0), V(1, -.25f, 0))
                .Below(V(-1.1f, 2, 0), V(-1, -.25f, 0))
                .Below(V(0, 1.15f, 0), V(0, -1, .25f))
                .Below(V(0, 2, -.55f), -Vector3.UnitZ);
            var ear = Fold(V(.5f, 2.75f, .5f), V(1.2f, 2.6f, .2f), V(1.15f, 3.6f, .2f), V(.55f, 2.7f, .0f), V(1.1f, 2.55f, .0f), V(1.15f, 3.55f, .1f));
            f.Face(0, 2.05f, 1.05f);
            f.Skin(head, Dye.Fade(deep, sheet, V(0, .9f, 0), V(0, 2, 0)), Joint.Head);
            f.Pair(ear, white, Joint.Head);

            var foreleg = Fold(V(.45f, .7f, .55f), V(.95f, .7f, .5f), V(.7f, 0, .75f), V(.5f, .7f, .2f), V(.95f, .7f, .2f), V(.7f, 0, .6f));
            var hindLeg = Fold(V(.4f, .7f, -.7f), V(.9f, .7f, -.7f), V(.65f, 0, -1.0f), V(.45f, .7f, -1.0f), V(.85f, .7f, -1.0f), V(.65f, 0, -1.1f));
            var tail = Fold(V(-.1f, 1.35f, -1.1f), V(.1f, 1.35f, -1.1f), V(0, 2.3f, -2.1f), V(-.12f, 1.0f, -1.1f), V(.12f, 1.0f, -1.1f), V(0, 2.2f, -2.2f));
            f.Pair(foreleg, deep, Joint.LegR);
            f.Pair(hindLeg, deep);
            f.Add(tail, white, Joint.Tail);

            if (form == 1)
            {
                for (int i = 0; i < 5; i++)
                {
                    // Each slab is trimmed to a squashed ball, so its straight edges become a
                    // curved band over the back. The five lie .3 apart, from z .2 back to -1.0.
                    var stripe = Block(V(0, 1.3f, .2f - i * .3f), V(.9f, .5f, .05f), .02f)
                        .Turn(V(0, 1.2f, 0), 0, 0, 0)
                        .Keep(Ball(V(0, 1.0f, -.3f), V(1.02f, .78f, 1.2f)));
                    f.Add(stripe, Paint.Ink, Joint.Heart);
                }
            }

            if (form == 2) f.Scarf(V(0, 1.3f, .2f), .72f, Paint.Gold);
            if (form > 2) f.Rank(form, V(0, 2.85f, .1f), .55f);
        }
    }

    /// <summary>Two triangles joined by three flat sides: front first, left low, right low, top.</summary>
    private static Solid Fold(params Vector3[] c)
    {
        int[] faces = [0, 1, 2, 3, 5, 4, 0, 2, 5, 0, 5, 3, 1, 4, 5, 1, 5, 2, 0, 3, 4, 0, 4, 1];
        // Whichever way round it was given, it is seen from outside.
        var middle = c.Aggregate(Vector3.Zero, (sum, p) => sum + p) / c.Length;
        for (int i = 0; i < faces.Length; i += 3)
        {
            Vector3 a = c[faces[i]], b = c[faces[i + 1]], d = c[faces[i + 2]];
            // A face whose normal points towards the middle has two corners swapped. The trunk's
            // first triangle already faces outwards and stays, while the foreleg's, whose third
            // corner is at the bottom, is turned round. The test relies on the middle lying inside
            // the shape, so strongly bent shapes could come out wrong.
            if (Vector3.Dot(Vector3.Cross(b - a, d - a), (a + b + d) / 3 - middle) < 0) (faces[i + 1], faces[i + 2]) = (faces[i + 2], faces[i + 1]);
        }
        return Solid.Smooth([.. c], faces, .97f);
    }
}
