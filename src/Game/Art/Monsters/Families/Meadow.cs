/*
 * Builds the roadside monsters: dandelion, mushroom, cactus, flower bud, pumpkin and bush. Each
 * public method picks a colour pair by form and returns a MonsterDesign with the face, temper and
 * joint positions, handing over its own nested Sculpt, which captures those colours and the form.
 * Sculpt then fills the Figure it is given: it places the face, skins the main body, attaches the
 * smaller parts to joints and ends with what sets the forms apart. Joint positions and shapes are
 * written in the same coordinates, so they have to be changed together. Blossom is a shared-style
 * helper that only the cactus calls.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>What grows beside the road and should have stayed there.</summary>
internal static class Meadow
{
    /// <summary>Dandelion clocks that blow back.</summary>
    public static MonsterDesign Dandelion(int form)
    {
        // Five pairs, one for each form from 0 to 4; the other methods here follow the same
        // layout, and the form checks further down assume that range.
        var (fluff, seed) = Pick(form, (Paint.Ivory, 0xc8b8e8), (0xffe8f0, 0xf09ac0), (Paint.Snow, 0x7ab8e8), (0xe8dcd0, 0xa88a78), (0xe8d8ff, Paint.Violet));
        return new(fluff, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Open)
            {
                Lid = seed, Iris = Paint.Butter, Blush = 0xffa8b8,
                EyeSize = .3f, Apart = .38f, Scowl = form == 3 ? .6f : .1f,
                MouthY = -.42f, MouthSize = .22f,
                HasMoustache = form == 3,
            },
            Temper = new(Walk.Hop, Blow.Spit) { Softness = .8f, Sway = 1.8f, Height = 1.2f },
            Head = new(0, 1.1f, 0),
            Arm = new(.2f, .2f, 0),
            Height = 3.4f,
        };

        void Sculpt(Figure f)
        {
            // Head, stalks and parachutes are all placed from this one centre, so moving it
            // carries the whole clock along.
            var heart = V(0, 2.05f, 0);
            var head = Ball(heart, V(1.12f, 1.05f, 1.05f));
            var stem = Limb(V(0, .2f, 0), V(0, 1.2f, 0), .3f, .2f);
            var leaf = Leaf(V(.1f, .18f, .05f), V(1.3f, .5f, .3f), V(1.9f, .2f, .35f), .4f);
            var rosette = Ball(V(0, .16f, 0), V(.62f, .2f, .56f));
            f.Face(0, 2.0f, .98f);
            f.Skin(head, Dye.Fade(Dye.Mix(fluff, 0x8a6ac0, .35f), fluff, V(0, 1.1f, 0), V(0, 2.1f, 0)), Joint.Head);
            f.Add(stem, 0x6fae4a);
            f.Pair(leaf, Dye.Fade(Paint.Leaf, 0x9ad05a, V(0, 0, 0), V(1.7f, 0, 0)), Joint.ArmR);
            f.Add(rosette, Paint.Leaf);

            // Seeds all round, thinner towards the last of them; none grow on the face.
            int seeds = form == 4 ? 22 : 52;
            // The index picks both the direction and the length of a seed. The total goes into
            // Around as well, so form 4 with 22 seeds is spread over the whole ball instead of
            // stopping partway.
            for (int i = 0; i < seeds; i++)
            {
                var way = Around(i, seeds);
                // && binds tighter than ||: a seed is dropped if it faces forward and is not near
                // the top, or if it points almost straight down, where the stem is. Front seeds
                // with Y of .78 or more stay as a fringe over the face.
                if (way.Z > .5f && way.Y < .78f || way.Y < -.82f) continue;
                // Lengths cycle through 1.5, 1.64 and 1.78, so neighbouring parachutes do not all
                // lie on one shell.
                float far = 1.5f + .14f * (i % 3);
                // The profile is in radius and height along the way: the stalk starts at 1.06,
                // about the head's radius, and stops .06 short of the parachute's centre.
                var stalk = Forms.Lathe([new(.045f, 1.06f), new(.04f, far - .06f)], 4).Stand(heart, way);
                // The star is laid over around its own origin first and only then stood at the end
                // of the stalk; the other order would swing it away from its place.
                var parachute = Forms.Loft(Forms.Star(6, .36f, .16f), (0, .1f), (1, .02f), (0, -.14f)).Turn(default, -90, 0, 0).Stand(heart + way * far, way);
                f.Add(stalk, seed, Joint.Head);
                f.Add(parachute, Dye.Fade(seed, Paint.Blank, heart + way * (far - .1f), heart + way * (far + .06f)), Joint.Head);
            }

            if (form == 4) f.Crown(V(0, 3.02f, 0), .52f);
        }
    }

    /// <summary>Mushrooms whose caps are hats.</summary>
    public static MonsterDesign Mushroom(int form)
    {
        // The first colour goes to the cap and the irises, not to the stem, which keeps the same
        // pale shades in every form.
        var (skin, deep) = Pick(form, (Paint.Red, 0xa82f5a), (0x6a78e0, 0x3a3a98), (0xb06ad8, 0x6a3a9a), (Paint.Brass, 0xc05a30), (0x3f8fd8, Paint.Navy));
        return new(skin, Sculpt)
        {
            Face = new(Eyes.Bead, Mouth.Fangs)
            {
                Lid = 0x6a4458, Iris = skin, Blush = 0xff9aa0,
                EyeSize = .3f, Apart = .38f, EyeY = .1f, Scowl = .5f,
                MouthY = -.36f, MouthSize = .26f,
            },
            Temper = new(Walk.March, Blow.Butt) { Softness = .8f, Height = 1.4f },
            Head = new(0, 1.6f, 0),
            Arm = new(.9f, 1.1f, 0),
            Leg = new(.45f, .5f, 0),
            Girth = 1.4f,
            Height = 3.1f,
        };

        void Sculpt(Figure f)
        {
            // Two overlapping balls melt into one trunk, and the cut at y = .1 gives it a flat
            // underside to stand on.
            var stem = Clay.Melt(.3f, Ball(V(0, .82f, 0), V(1.0f, .82f, .92f)), Ball(V(0, 1.5f, 0), V(.82f, .7f, .76f)))
                .Below(V(0, .1f, 0), -Vector3.UnitY, .1f);
            var foot = Ball(V(.5f, .16f, .12f), V(.4f, .2f, .5f));
            var arm = Ball(V(1.05f, .95f, .15f), V(.26f, .34f, .26f)).Turn(V(1, .95f, 0), 0, 0, 30);
            f.Face(0, 1.12f, .86f);
            f.Skin(stem, Dye.Fade(0xd8b8d0, Paint.Cream, V(0, 0, 0), V(0, 1, 0)), Joint.Root, Joint.Head, .5f, 1.7f);
            f.Pair(foot, 0xb88a98, Joint.LegR);
            f.Pair(arm, 0xffe8cc, Joint.ArmR);

            // The cap profile is relative to this point, and the spots are measured from it too.
            // With a profile top of 1.42 the cap ends at y = 3.2.
            var at = V(0, 1.78f, 0);
            Vector2[] capProfile =
            [
                new(0, .12f), new(.8f, .05f), new(1.5f, -.12f), new(1.72f, .06f), new(1.62f, .42f), new(1.25f, .95f), new(.7f, 1.3f), new(0, 1.42f),
            ];
            var cap = Forms.Lathe(capProfile, 22).Move(at.X, at.Y, at.Z);
            (float Yaw, float Pitch, float Size)[] spots =
            [
                (0, 38, .34f), (58, 26, .27f), (-62, 30, .3f), (120, 34, .32f), (-128, 26, .28f), (180, 32, .33f), (30, 70, .25f), (-150, 72, .24f),
            ];
            f.Add(cap, Dye.Fade(deep, skin, V(0, 1.7f, 0), V(0, 2.5f, 0)), Joint.Head);
            foreach (var (yaw, pitch, size) in spots)
            {
                // The direction is stretched by the cap's rough half sizes to land on its surface.
                // The axis gets 1.4 times the upward share, because a flattened dome faces more
                // upward than a line from its centre does.
                var way = Bearing(yaw, pitch);
                // A lens as wide as the given size whose lower part reaches .1 below the surface
                // point, so its edge does not hover over the curved cap.
                Vector2[] spotProfile = [new(0, -.1f), new(size, -.06f), new(size * .8f, .07f), new(0, .1f)];
                var spot = Forms.Lathe(spotProfile, 9).Stand(at + way * V(1.64f, 1.42f, 1.64f), way * V(1, 1.4f, 1));
                f.Add(spot, Paint.Cream, Joint.Head);
            }

            // This lies .2 under the cap's peak at 3.2, so a hat sits down over the dome rather
            // than balancing on its tip.
            var top = V(0, 3.0f, 0);
            // Form 0 has no case and stays bareheaded, with the spotted cap as its only hat.
            switch (form)
            {
                case 1: f.Nightcap(top, .62f, 0xffd257); break;
                case 2: f.Mortarboard(top, .66f); break;
                case 3: f.JesterCap(top, .6f, Paint.Berry, Paint.Azure); break;
                case 4: f.CaptainsHat(top, .72f); break;
            }
        }
    }

    /// <summary>Cactuses that want a hug.</summary>
    public static MonsterDesign Cactus(int form)
    {
        // The forms differ in more than colour: above 2 the brow turns to a scowl, form 3 has
        // monocle and moustache, and form 4 the moustache alone.
        var (green, deep) = Pick(form, (0x6fc85a, 0x2f8a5a), (0x4fc08a, 0x2a7a78), (0xa8d04a, 0x5a8a3a), (0x5ab0c8, 0x35609a), (0x8a78d8, 0x4a3a98));
        return new(green, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Frown)
            {
                Lid = deep, Blush = 0xff9a8a,
                EyeSize = .29f, Apart = .38f, EyeY = .14f, Droop = .3f, Scowl = form > 2 ? .5f : -.15f,
                MouthY = -.34f, MouthSize = .26f,
                HasMonocle = form == 3, HasMoustache = form is 3 or 4,
            },
            Temper = new(Walk.March, Blow.Throw) { Softness = .6f },
            Head = new(0, 1.8f, 0),
            Arm = new(.95f, 1.5f, 0),
            Leg = new(.45f, .5f, 0),
            Height = 3.3f,
        };

        void Sculpt(Figure f)
        {
            // Ribs run from foot to crown.
            Clay Ribbed(Vector3 low, Vector3 high, float r) => new(p =>
            {
                // A plain tapered limb gives the base distance; the ribs are added as a small
                // change to it.
                var solid = Limb(low, high, r, r * .92f);
                // Nine waves run round the axis, each moving the surface in or out by .05 of r,
                // about .05 for the trunk. A ridge faces +Z and, nine being odd, a groove lies at
                // the back. The bounds that follow are padded by 1.1 r, which leaves room for the
                // ridges; a deeper wave needs wider padding.
                return solid.At(p) - .05f * r * MathF.Cos(MathF.Atan2(p.X - low.X, p.Z - low.Z) * 9);
            }, Vector3.Min(low, high) - new Vector3(r * 1.1f), Vector3.Max(low, high) + new Vector3(r * 1.1f));
            var trunk = Ribbed(V(0, .9f, 0), V(0, 2.4f, 0), 1.02f).Below(V(0, .06f, 0), -Vector3.UnitY, .1f);
            f.Face(0, 1.85f, .92f);
            f.Skin(trunk, Dye.Fade(deep, green, V(0, 0, 0), V(0, 1.8f, 0)), Joint.Root, Joint.Head, .7f, 2.6f);

            // The elbow point is shared by both limbs, with the same radius of .34, so upper and
            // lower arm join without a step.
            var arm = Clay.Melt(.2f, Limb(V(.9f, 1.5f, 0), V(1.55f, 1.5f, .05f), .3f, .34f), Limb(V(1.55f, 1.5f, .05f), V(1.62f, 2.2f, .08f), .34f, .3f));
            var foot = Ball(V(.45f, .12f, .15f), V(.42f, .18f, .5f));
            f.Pair(arm, Dye.Fade(deep, green, V(0, 1, 0), V(0, 2.1f, 0)), Joint.ArmR);
            f.Pair(foot, deep, Joint.LegR);

            for (int i = 0; i < 26; i++)
            {
                // Turning by the golden angle while climbing .1 at a time scatters 26 spines from
                // y = .5 to 3.0 without lining them up in columns.
                var (sin, cos) = MathF.SinCos(i * Maths.GoldenAngle);
                float y = .5f + i * .1f;
                // Leaves a window for the face. Both tests are needed: front spines at y = 1.0 or
                // lower, or at 2.75 or higher, are kept.
                if (cos > .45f && y is > 1.0f and < 2.75f) continue;
                var spine = Spike(V(sin * 1.0f, y, cos * 1.0f), V(sin, .25f, cos), .06f, .34f);
                // A spine is stiff and follows one joint. The change at 1.6 is near the middle of
                // the .7 to 2.6 span given to Skin, so spines switch joint about where the trunk
                // does.
                f.Add(spine, 0xfff4c8, y > 1.6f ? Joint.Head : Joint.Root);
            }

            var top = V(0, 3.25f, 0);
            // The first three forms flower, form 2 with the widest blossom; forms 3 and 4 wear a
            // hat in the same place instead.
            if (form is 0 or 1 or 2)
            {
                var petals = Blossom(top, form == 2 ? .62f : .5f);
                var pistil = Ball(top + V(0, .16f, 0), .17f);
                f.Add(petals, Paint.Rose, Joint.Head);
                f.Add(pistil, Paint.Yellow, Joint.Head);
            }

            if (form == 3) f.TopHat(top - V(0, .05f, 0), .6f, Wardrobe.Felt);
            if (form == 4) f.Crown(top - V(0, .08f, 0), .66f);
        }
    }

    /// <summary>Flower buds that open to bite.</summary>
    public static MonsterDesign Bud(int form)
    {
        // Used for the leaves at the arms and feet, which stay green whatever the bloom's colour.
        const int green = 0x3f8f4a;
        var (bloom, deep) = Pick(form, (0x5ab0f0, 0x2a4a98), (0xffb45a, 0xe06a3a), (0xa88af0, 0x6a48c8), (0x7a8aa8, 0x4a4a78), (Paint.White, 0x8a8ac8));
        return new(bloom, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Fangs)
            {
                Lid = deep, Blush = Paint.Apricot,
                EyeSize = .31f, Apart = .38f, EyeY = .16f, Scowl = .25f,
                MouthY = -.36f,
                HasMonocle = form == 3,
            },
            Temper = new(Walk.Hop, Blow.Snap) { Softness = .9f, Sway = 1.4f },
            Head = new(0, 1.1f, 0),
            Tip = new(0, 2.5f, 0),
            Arm = new(.2f, .55f, 0),
            Leg = new(.1f, .15f, 0),
            Height = 3.4f,
        };

        void Sculpt(Figure f)
        {
            var heart = V(0, 1.95f, 0);
            var head = Ball(heart, V(1.08f, 1.08f, 1.0f));
            f.Face(0, 1.78f, .9f);
            f.Skin(head, Dye.Fade(deep, bloom, V(0, 1.0f, 0), V(0, 2.2f, 0)), Joint.Head);

            // Petals close over the crown, a row inside a row.
            for (int i = 0; i < 10; i++)
            {
                // Indices 0 to 4 are the outer row and 5 to 9 the inner one; i % 5 restarts the
                // angle for the second row.
                bool isInner = i >= 5;
                // The outer row stands at 36, 108, 180, 252 and 324 degrees. The inner row is half
                // a step further, at 72, 144, 216, 288 and 360, so it fills the gaps.
                float yaw = (i % 5 + (isInner ? .5f : 0)) * 72 + 36;
                var (sin, cos) = MathF.SinCos(yaw * Maths.Degrees);
                // Drops the outer petals at 36 and 324 degrees, whose cosine is about .81, since
                // they would hang before the face. Three outer and five inner petals remain.
                if (!isInner && cos > .3f) continue;
                float r = isInner ? .78f : 1.12f;
                Vector3[] petalPath =
                [
                    heart + V(sin * r, -.2f, cos * r), heart + V(sin * r * 1.12f, .55f, cos * r * 1.12f),
                    heart + V(sin * r * .8f, 1.15f, cos * r * .8f), heart + V(sin * r * 1.0f, 1.6f, cos * r * 1.0f),
                ];
                // One width for each of the four path points: narrow at the root, widest at the
                // second, and zero at the last to close the petal in a point. Adding a path point
                // means adding a width.
                var petal = Forms.Strand(petalPath, [.3f, .66f, .5f, 0], .22f, heart, 7, 6);
                // The rows hang on different joints, so the inner petals can move apart from the
                // outer ones, which stay with the head.
                f.Add(petal, Dye.Fade(bloom, Dye.Mix(bloom, Paint.Blank, .55f), heart, heart + V(0, 1.6f, 0)), isInner ? Joint.Tip : Joint.Head);
            }

            var stem = Limb(V(0, .1f, 0), V(0, 1.1f, 0), .34f, .24f);
            var armLeaf = Leaf(V(.15f, .5f, .1f), V(.95f, 1.15f, .3f), V(1.65f, .85f, .4f), .36f);
            var footLeaf = Leaf(V(.1f, .12f, 0), V(.6f, .16f, .3f), V(1.1f, .02f, .5f), .3f);
            // The dome is turned over about the origin before it is lifted, which makes it a cup
            // under the head. Lifting first would send it below the ground.
            var calyx = Forms.Dome(.95f, .5f, 12).Turn(default, 180, 0, 0).Move(0, 1.3f, 0);
            f.Add(stem, Paint.Leaf);
            f.Pair(armLeaf, Dye.Fade(green, 0xa0d85a, V(0, 0, 0), V(1.6f, 0, 0)), Joint.ArmR);
            f.Pair(footLeaf, green, Joint.LegR);
            f.Add(calyx, Paint.Leaf, Joint.Head);

            // Forms 3 and 4 get their mark of rank, 1 a ribbon, 2 a scarf, and 0 stays plain.
            if (form > 2) f.Rank(form, V(0, 3.15f, 0), .5f);
            if (form == 1) f.Ribbon(V(0, .95f, .95f), .4f, Paint.Blank);
            if (form == 2) f.Scarf(V(0, 1.0f, 0), .62f, Paint.Gold);
        }
    }

    /// <summary>Pumpkins with a light on.</summary>
    public static MonsterDesign Pumpkin(int form)
    {
        const int green = 0x4a7a3a;
        var (rind, deep) = Pick(
            form,
            (Paint.Orange, 0xc8502a), (Paint.Brass, 0xd0662a), (0x9ac85a, 0x4a8a4a), (0xf0e4cc, Paint.Grey), (Paint.Violet, 0x4a2f8a));
        return new(rind, Sculpt)
        {
            Face = new(Eyes.Ember, Mouth.Jagged)
            {
                Lid = deep, Iris = 0xffd84a,
                EyeSize = .29f, Apart = .42f, EyeY = .22f, Droop = .14f, Scowl = .6f,
                MouthY = -.32f, MouthSize = .44f,
            },
            Temper = new(Walk.Hop, Blow.Butt) { Softness = .6f, Height = .9f },
            Head = new(0, 1.2f, 0),
            Tip = new(0, 2.2f, 0),
            Leg = new(.5f, .3f, 0),
            Girth = 1.45f,
            Height = 2.8f,
        };

        void Sculpt(Figure f)
        {
            // The body is a distance function with hand-written bounds. They must enclose the
            // whole surface: the ellipsoid spans y from .05 to 2.45 and x to 1.5 either way, just
            // inside the box.
            var gourd = new Clay(p =>
            {
                var q = p - V(0, 1.25f, 0);
                // |cos| of four times the angle reaches zero eight times a turn, giving eight
                // lobes with creases between them. The power below 1 makes it rise fast from zero,
                // which keeps the creases narrow and the lobes broad; a lobe faces +Z.
                float turn = MathF.Atan2(q.X, q.Z), groove = .14f * MathF.Pow(MathF.Abs(MathF.Cos(turn * 4)), .6f);
                // A hollow for the stalk, on the upper half only: .11 deep on the axis and fading
                // to nothing at a radius of .5.
                float dimple = .22f * MathF.Max(0, .5f - new Vector2(q.X, q.Z).Length()) * (q.Y > 0 ? 1 : 0);
                // Adding to the distance pulls the surface in. On a lobe the groove is .14 and
                // cancels the constant, leaving the plain ellipsoid; in a crease it is 0 and the
                // rind sinks by .14.
                return Ball(default, V(1.5f, 1.2f, 1.42f)).At(q) + .14f - groove + dimple;
            }, V(-1.6f, .0f, -1.5f), V(1.6f, 2.6f, 1.5f));
            var stalk = Forms.Strand([V(0, 2.1f, 0), V(0, 2.7f, -.05f), V(.3f, 3.1f, -.1f)], [.34f, .2f, .26f], 1, V(0, 2, 4), 7, 5);
            var leaf = Leaf(V(.1f, 2.4f, 0), V(.7f, 2.75f, .2f), V(1.3f, 2.45f, .3f), .34f);
            var foot = Ball(V(.55f, .1f, .25f), V(.42f, .17f, .5f));
            f.Face(0, 1.22f, 1.08f);
            f.Skin(gourd.Below(V(0, .1f, 0), -Vector3.UnitY, .1f), Dye.Fade(deep, rind, V(0, 0, 0), V(0, 1.6f, 0)), Joint.Root, Joint.Head, .3f, 2.2f);
            f.Add(stalk, Dye.Fade(green, 0x8ab04a, V(0, 2.2f, 0), V(0, 3, 0)), Joint.Tip);
            f.Add(leaf, Paint.Leaf, Joint.Tip);
            f.Pair(foot, green, Joint.LegR);

            // The rank mark sits off centre beside the stalk, which already fills the middle of
            // the crown.
            if (form > 1) f.Rank(form, V(-.35f, 2.38f, .2f), .62f);
            if (form == 1) f.Ribbon(V(-.6f, 2.3f, .6f), .42f, Paint.Violet);
        }
    }

    /// <summary>Something in the bushes.</summary>
    public static MonsterDesign Bush(int form)
    {
        const int glow = 0xffe04a;
        var (leaf, deep) = Pick(form, (0x7a5ad0, 0x3a2a78), (0x9a6ae0, 0x4a2f98), (0x5a8ac8, Paint.Navy), (0xa84a8a, 0x5a1f5a), (0x4a9a8a, 0x1f4a68));
        return new(leaf, Sculpt)
        {
            // Nothing but eyes: it will not say what it is.
            Face = form == 3
                ? new(Eyes.Cyclops, Mouth.None)
                {
                    Lid = deep, Iris = glow,
                    EyeSize = .56f, EyeY = 0, Droop = .2f, Scowl = .3f,
                }
                : new(Eyes.Moon, Mouth.None)
                {
                    Lid = deep, Iris = glow,
                    EyeSize = .4f, Apart = .44f, EyeY = 0, Droop = form == 2 ? .34f : .08f, Scowl = form > 1 ? .3f : -.1f,
                    HasMonocle = form == 2,
                },
            Temper = new(Walk.Scuttle, Blow.Spin) { Softness = .9f },
            Head = new(0, 1.3f, 0),
            Leg = new(.5f, .3f, 0),
            Girth = 1.5f,
            Height = 2.7f,
        };

        void Sculpt(Figure f)
        {
            // The central ball comes first, so there is a solid core for the outer clumps to merge
            // with, whichever of them the loop leaves out.
            List<Clay> clumps = [Ball(V(0, 1.3f, 0), V(1.35f, 1.2f, 1.15f))];
            for (int i = 0; i < 15; i++)
            {
                var way = Around(i, 15, turn: .4f);
                // Keeps clumps off the face, but lets those well above or below it stand forward.
                if (way.Z > .55f && MathF.Abs(way.Y) < .6f) continue;
                clumps.Add(Ball(V(0, 1.3f, 0) + way * V(1.25f, 1.05f, 1.05f), .52f));
            }

            var thicket = Clay.Melt(.14f, [.. clumps]).Below(V(0, .08f, 0), -Vector3.UnitY, .1f);
            f.Face(0, 1.42f, 1.05f);
            f.Skin(thicket, Dye.Fade(deep, leaf, V(0, .3f, 0), V(0, 2.2f, 0)), Joint.Root, Joint.Head, .3f, 2.4f);

            for (int i = 0; i < 34; i++)
            {
                var way = Around(i, 34);
                // Skips the face area and, through the second half of the test, the underside
                // where a sprig would poke into the ground.
                if (way.Z > .5f && MathF.Abs(way.Y) < .75f || way.Y < -.7f) continue;
                // A sprig is rooted inside the foliage: at the side it starts at 1.55, while a
                // clump can reach 1.25 + .52 = 1.77. The tip lies .62 further out and is lifted a
                // little.
                Vector3 foot = V(0, 1.3f, 0) + way * V(1.55f, 1.35f, 1.4f), tip = foot + way * .62f + V(0, .22f, 0);
                // The middle point is raised by .1 above the halfway mark, so the sprig arches.
                var sprig = Forms.Strand([foot, (foot + tip) / 2 + V(0, .1f, 0), tip], [.12f, .26f, 0], .25f, foot - V(0, 2, 0), 5, 4);
                f.Add(sprig, Dye.Fade(leaf, Dye.Mix(leaf, 0xe8f0a0, .4f), foot, tip), way.Y > 0 ? Joint.Head : Joint.Root);
            }

            (float X, float Y, float Z)[] berries =
            [
                (1.3f, 2.0f, .5f), (-1.2f, 2.25f, .3f), (.5f, 2.75f, .2f), (-1.55f, 1.1f, .4f),
                (1.6f, .9f, .2f), (0, 2.5f, -.9f), (-.9f, 1.6f, -1.3f), (1, 1.4f, -1.25f),
            ];
            foreach (var (x, y, z) in berries)
            {
                var berry = Ball(V(x, y, z), .16f);
                // The test is strict, so the berry at exactly 1.4 goes with Root.
                f.Add(berry, 0xff5a7a, y > 1.4f ? Joint.Head : Joint.Root);
            }

            var paw = Ball(V(.5f, .1f, .3f), V(.36f, .15f, .42f));
            f.Pair(paw, Paint.Black, Joint.LegR);

            // Called for form 0 as well, unlike the forms of the other monsters here, which ask
            // for a rank only at higher numbers.
            f.Rank(form, V(0, 2.7f, 0), .7f);
        }
    }

    /// <summary>Five petals around a place, seen from above.</summary>
    private static Clay Blossom(Vector3 at, float r) => Clay.Join([.. Enumerable.Range(0, 5).Select(i =>
    {
        // The division has to be in floats: with whole numbers i / 5 is 0 for all five, and the
        // petals would pile up at one angle. As written they stand 72 degrees apart.
        var (sin, cos) = MathF.SinCos(i / 5f * MathF.Tau);
        return Ball(at + V(sin * r * .62f, .04f, cos * r * .62f), V(r * .42f, r * .18f, r * .42f));
    })]);
}
