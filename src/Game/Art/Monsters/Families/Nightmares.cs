/*
 * Builds the nightmare bosses, chosen by a kind and varied by a form from 0 to 2. Each builder
 * takes the design that Bosses.Master makes from a main colour and a nested Sculpt, and replaces
 * the face, joints, temper and fire points through a with expression. Sculpt captures the form's
 * colours and fills the Figure when called. UnderTheBed goes one step further: its three forms
 * share a face and a set of joints but hand the sculpting to Bed, Closet or Curtain, and the first
 * and last of these end in Claws. Shapes and joints use the same coordinates and must be kept in
 * step.
 */
using Drumroad.Game.Art.Knights;
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>The worst dreams, closest to the Moon.</summary>
internal static class Nightmares
{
    /// <summary>School, stage, bedroom, falling.</summary>
    public static MonsterDesign Design(int kind, int form) => kind switch { 0 => Book(form), 1 => Stage(form), 2 => UnderTheBed(form), _ => Falling(form) };

    /// <summary>A school book that has learned to read people.</summary>
    private static MonsterDesign Book(int form)
    {
        const int ink = 0x4a3566;
        // Three pairs here and in the other builders, one for each form from 0 to 2.
        var (cover, band) = Pick(form, (0xd8485a, Paint.Gold), (0x4a7ad0, Paint.Cream), (Paint.Dusk, Paint.Berry));
        int dark = Dye.Mix(cover, Dreams.Night, .5f);
        return Bosses.Master(cover, Sculpt) with
        {
            Face = new(Eyes.Moon, Mouth.None)
            {
                Size = 512,
                Lid = dark,
                EyeSize = .34f, Apart = .44f, EyeY = .1f, Droop = .2f, Scowl = .65f,
                HasMonocle = form == 2,
            },
            Heart = new(0, .8f, 0),
            Head = new(0, 2.0f, -.4f),
            Jaw = new(0, 1.2f, -.6f),
            Arm = new(1.5f, 1.9f, -.4f),
            Leg = new(.8f, .8f, 0),
            Temper = new(Walk.March, Blow.Snap) { Softness = .4f, Weight = 2 },
            FirePoints = (Joint.Jaw, Joint.ArmR),
        };

        void Sculpt(Figure f)
        {
            // The book is its own mouth. The upright front cover bears the face and follows Head,
            // the back cover lies flat and follows Jaw with the pages, and the spine stays on
            // Heart. Both joints are set far back near the spine, so turning them opens and shuts
            // the book.
            var frontCover = Block(V(0, 2.95f, .1f), V(1.6f, 1.0f, .34f), .14f);
            var backCover = Block(V(0, 1.0f, .35f), V(1.6f, .26f, 1.2f), .1f);
            var pages = Block(V(0, 1.42f, .3f), V(1.46f, .28f, 1.08f), .05f);
            // Stripes by height suggest single sheets without any geometry: the sine repeats every
            // 2π / 60, about .105, and the darker shade shows where it exceeds .2.
            var leaves = new Dye(p => Dye.ToVector(MathF.Sin(p.Y * 60) > .2f ? 0xe8dcc0 : Paint.Ivory));
            var spine = Block(V(0, 2.0f, -.55f), V(1.5f, 1.15f, .3f), .2f);
            Vector3[] bookmarkPath = [V(0, 1.65f, .5f), V(.1f, 1.75f, 1.5f), V(.2f, 1.1f, 2.1f), V(.1f, .5f, 2.2f)];
            var bookmark = Forms.Strand(bookmarkPath, [.42f, .42f, .36f, .1f], .25f, V(0, -3, 1), 7, 7);
            f.Face(0, 2.9f, 1.25f);
            f.Skin(frontCover, Dye.Fade(dark, cover, V(0, 1.9f, 0), V(0, 3.5f, 0)), Joint.Head);
            f.Add(backCover, Dye.Fade(dark, cover, V(0, .7f, 0), V(0, 1.3f, 0)), Joint.Jaw);
            f.Add(pages, leaves, Joint.Jaw);
            f.Add(spine, dark, Joint.Heart);
            f.Add(bookmark, 0xe83a4a, Joint.Jaw);

            // Seven teeth in each row, .42 apart. The lower row is shifted by .2, close to half a
            // step, so the rows interlock when the covers meet. Each row follows its own cover's
            // joint.
            for (int i = -3; i <= 3; i++)
            {
                var upperTooth = Spike(V(i * .42f, 2.0f, .42f), V(0, -1, .1f), .2f, .52f);
                var lowerTooth = Spike(V(i * .42f + .2f, 1.65f, 1.3f), V(0, 1, .1f), .18f, .42f);
                f.Add(upperTooth, Paint.Cream, Joint.Head);
                f.Add(lowerTooth, Paint.Cream, Joint.Jaw);
            }

            // The cast gives the collection expression a type, which foreach needs. The two values
            // place corners at y = 2.13 and 3.77, and Pair takes care of left and right.
            foreach (int y in (ReadOnlySpan<int>)[-1, 1])
            {
                var corner = Block(V(1.42f, 2.95f + y * .82f, .3f), V(.26f, .26f, .2f), .06f);
                f.Pair(corner, band, Joint.Head);
            }

            // Kept apart from the arm because the pencil is placed to run past this ball; move
            // both together.
            var hand = Ball(V(2.2f, 1.45f, .3f), .32f);
            var arm = Clay.Melt(.1f, Limb(V(1.5f, 1.9f, -.4f), V(2.1f, 1.5f, .2f), .16f, .14f), hand);
            var pencil = Limb(V(2.2f, .7f, .5f), V(2.3f, 3.1f, .7f), .1f, .1f);
            var pencilPoint = Spike(V(2.2f, .75f, .5f), V(-.03f, -1, -.1f), .11f, .36f);
            f.Pair(arm, ink, Joint.ArmR);
            // Added singly, not as a pair, so just the right hand holds a pencil; the point below
            // must use the same joint to stay on it.
            f.Add(pencil, Paint.Brass, Joint.ArmR);
            f.Add(pencilPoint, Paint.Cream, Joint.ArmR);

            var shin = Limb(V(.8f, .75f, 0), V(.85f, .2f, .1f), .2f, .18f);
            var foot = Ball(V(.85f, .15f, .35f), V(.34f, .17f, .5f));
            var leg = Clay.Melt(.1f, shin, foot);
            f.Pair(leg, ink, Joint.LegR);
            // The hat grows with the form: .8, .95, then 1.1.
            f.Mortarboard(V(0, 3.85f, .05f), .8f + .15f * form);
        }
    }

    /// <summary>A stage with nobody on it but you.</summary>
    private static MonsterDesign Stage(int form)
    {
        var (curtain, plaster) = Pick(form, (0xd83a4a, Paint.Ivory), (0x6a4ad0, Paint.Butter), (0x2f7a78, 0xf0d0ff));
        // Shades every second fold of the curtain, so the folds read as separate even in flat
        // light.
        int dark = Dye.Mix(curtain, Dreams.Night, .6f);
        return Bosses.Master(curtain, Sculpt) with
        {
            Face = new(Eyes.Ember, form == 1 ? Mouth.Frown : Mouth.Open)
            {
                Size = 512,
                Lid = 0x6a4a68, Iris = 0xff5a6a,
                EyeSize = .3f, Apart = .42f, EyeY = .2f, Droop = .1f, Scowl = form == 1 ? -.5f : .5f,
                MouthY = -.42f, MouthSize = .46f,
            },
            Heart = new(0, .7f, 0),
            Head = new(0, 1.5f, 0),
            Arm = new(1.4f, 4, -.3f),
            Hand = new(1.55f, 1.7f, .75f),
            Tip = new(0, 4.4f, 0),
            Temper = new(Walk.Glide, Blow.Throw) { Softness = .4f, Weight = 2.2f },
            FirePoints = (Joint.HandR, Joint.Tip),
            Girth = 1.9f,
        };

        void Sculpt(Figure f)
        {
            var platform = Block(V(0, .3f, 0), V(2.0f, .3f, 1.1f), .08f);
            var step = Block(V(0, .66f, -.1f), V(1.8f, .1f, .95f), .04f);
            // Joined, not melted, so the step keeps a hard edge against the platform.
            var boards = Clay.Join(platform, step);
            var backdrop = Block(V(0, 2.4f, -.75f), V(1.85f, 1.85f, .12f), .05f);
            f.Add(boards, Paint.Bronze, Joint.Root);
            f.Add(backdrop, Paint.Pitch, Joint.Heart);

            // Five folds for each side, drawn from the top down. Odd ones bulge .1 further forward
            // in the middle and take the dark shade. They hang on ArmR, whose joint at y = 4 is
            // near their upper ends, so an arm movement swings the curtain.
            for (int i = 0; i < 5; i++)
            {
                Vector3[] foldPath = [V(.85f + .26f * i, 4.1f, -.4f), V(1.0f + .25f * i, 2.6f, -.25f + .1f * (i % 2)), V(1.15f + .22f * i, .75f, -.2f)];
                var fold = Forms.Strand(foldPath, [.2f, .2f, .26f], 1, V(0, 2, -5), 6, 4);
                f.Pair(fold, i % 2 == 0 ? curtain : dark, Joint.ArmR);
            }

            // Maps u across the stage, from x = -2.05 to 2.05, and v down the cloth. 15.7 is about
            // 5π, so |sin| makes five scallops: the upper edge is straight at 4.35, while the hem
            // hangs between 3.6 and 3.4. The second sine ripples the cloth in depth.
            static Vector3 Swag(float u, float v) =>
                V((u - .5f) * 4.1f, 4.35f - v * (.75f + .2f * MathF.Abs(MathF.Sin(u * 15.7f))), -.1f + .1f * MathF.Sin(u * 31));
            var valance = Forms.Sheet(14, 3, .14f, Swag);
            // The fade runs from 3.3 to 3.7 only, which leaves gold along the hem and the plain
            // curtain colour above it.
            f.Add(valance, Dye.Fade(Paint.Gold, curtain, V(0, 3.3f, 0), V(0, 3.7f, 0)), Joint.Heart);

            var brow = Ball(V(0, 2.5f, .15f), V(1.05f, 1.0f, .5f));
            var chin = Ball(V(0, 1.8f, .1f), V(.66f, .6f, .42f));
            // A broad brow and a smaller chin melt into one mask that narrows downwards, in front
            // of the backdrop.
            var mask = Clay.Melt(.2f, brow, chin);
            var glove = Clay.Melt(.08f, Ball(V(1.55f, 1.7f, .75f), .32f), Ball(V(1.4f, 2.0f, .85f), .14f), Ball(V(1.65f, 2.08f, .8f), .14f));
            f.Face(0, 2.4f, 1.05f);
            f.Skin(mask, Dye.Fade(Dye.Mix(plaster, Dreams.Night, .25f), plaster, V(0, 1.2f, 0), V(0, 2.6f, 0)), Joint.Head);
            f.Pair(glove, Paint.Ivory, Joint.HandR);

            Vector2[] spotlightProfile = [new(.2f, 0), new(.42f, .5f), new(.34f, .5f), new(.1f, .1f)];
            // The profile goes up the outside and back down the inside, so as a ring it gives a
            // hollow lamp with a wall. It is tilted about the origin first, to shine down and
            // forward, and then moved up.
            var spotlight = Forms.Lathe(spotlightProfile, 10, ring: true).Turn(default, 120, 0, 0).Move(1.3f, 4.75f, .35f);
            // Placed by hand to sit in the mouth of the tilted lamp; a change of the lamp's tilt
            // or position has to be repeated here.
            var lens = Ball(V(1.3f, 4.55f, .62f), .26f);
            f.Pair(spotlight, 0x4a3f68, Joint.Tip);
            f.Pair(lens, 0xfff6b0, Joint.Tip);
        }
    }

    /// <summary>Nobody has seen all of it.</summary>
    private static MonsterDesign UnderTheBed(int form)
    {
        const int gloom = 0x0f0a28;
        // The second colour means something different in each form: quilt, wardrobe wood or
        // curtain cloth.
        var (fur, cloth) = Pick(form, (0x5a54b8, 0x6ab8e8), (0x7a4aa0, Paint.Wood), (0x3a6a98, Paint.Mint));
        return Bosses.Master(fur, Sculpt) with
        {
            Face = new(Eyes.Moon, Mouth.Grin)
            {
                Size = 512,
                Lid = Dye.Mix(fur, gloom, .5f), Iris = 0xfff04a,
                EyeSize = .26f, Apart = .34f, EyeY = .3f, Droop = .05f, Scowl = .3f,
                MouthY = -.2f, MouthSize = .56f,
            },
            Heart = new(0, .8f, 0),
            Head = new(0, 2, 0),
            Tip = new(0, 3, 0),
            Arm = new(1.5f, 1.8f, .3f),
            Temper = new(Walk.Hop, Blow.Snap) { Softness = 1, Weight = 2.4f, Height = .8f },
            FirePoints = (Joint.ArmR, Joint.Root),
            Girth = 2,
        };

        void Sculpt(Figure f)
        {
            // Mixed once here and passed on, so all three bodies and their limbs share the same
            // fur.
            var pelt = Dye.Fade(Dye.Mix(fur, gloom, .5f), fur, V(0, .2f, 0), V(0, 2.4f, 0));
            if (form == 0) Bed(f, pelt, cloth);
            else if (form == 1) Closet(f, pelt, cloth);
            else Curtain(f, pelt, cloth);
        }
    }

    /// <summary>Flat and wide, with the whole bed on its back.</summary>
    private static void Bed(Figure f, Dye pelt, int quilt)
    {
        const int linen = Paint.Ivory;
        // The body lies under the mattress, whose underside is at 2.1, and its top at 2.15 just
        // touches it, so no gap shows.
        var lurker = Ball(V(0, 1.05f, .2f), V(2.1f, 1.1f, 1.4f));
        f.Face(0, 1.05f, 1.3f);
        f.Skin(lurker, pelt, Joint.Heart);

        var mattress = Block(V(0, 2.5f, 0), V(2.3f, .4f, 1.2f), .2f);
        var blanket = Block(V(.55f, 2.7f, 0), V(1.75f, .42f, 1.3f), .25f);
        var pillow = Block(V(-1.7f, 3.1f, 0), V(.5f, .28f, .85f), .26f);
        var headboard = Block(V(-2.4f, 3.1f, 0), V(.12f, 1, 1.15f), .1f);
        var footboard = Block(V(2.4f, 2.75f, 0), V(.12f, .65f, 1.15f), .1f);
        f.Add(mattress, linen, Joint.Heart);
        f.Add(blanket, quilt, Joint.Heart);
        f.Add(pillow, linen, Joint.Heart);
        f.Add(headboard, Paint.Wood, Joint.Heart);
        f.Add(footboard, Paint.Wood, Joint.Heart);

        for (int i = 0; i < 3; i++)
        {
            // The stars sit at x = -.5, .55 and 1.6, and at z = 1.32, just in front of the
            // blanket's side at 1.3.
            var star = Badge.Of(Emblem.Star, .3f).Move(i * 1.05f - .5f, 2.7f, 1.32f);
            f.Add(star, Paint.Yellow, Joint.Heart);
        }

        (float X, float Z)[] corners = [(-1, -1), (-1, 1), (1, -1), (1, 1)];
        foreach (var (x, z) in corners)
        {
            // The head end is at negative x, so its posts reach 4.4 and those at the foot 3.6.
            // That difference is why the corners are listed singly: a mirrored pair would match in
            // height.
            float top = 4 - x * .4f;
            // Shaft and knob are joined while still at the origin, so the single Move below
            // carries both to the corner.
            var post = Forms.Lathe([new(.13f, 1.3f), new(.17f, top - .3f)], 6) + Badge.Bead(.28f).Move(0, top - .1f, 0);
            f.Add(post.Move(x * 2.4f, 0, z * 1.2f), Paint.Wood, Joint.Heart);
        }

        Claws(f, [V(1.4f, 1.2f, .4f), V(2.5f, .8f, 1), V(2.3f, .4f, 1.9f)], pelt);
    }

    /// <summary>It has the wardrobe for a shell, and sleeves for arms.</summary>
    private static void Closet(Figure f, Dye pelt, int wood)
    {
        int carving = Dye.Mix(wood, Paint.Pitch, .4f);
        // The cutting box is smaller but sits .6 further forward, so it breaks through the front
        // and leaves .22 of wall at the sides, top and bottom and .6 at the back.
        var cabinet = Block(V(0, 2.7f, 0), V(1.55f, 2.1f, 1), .06f).Cut(Block(V(0, 2.7f, .6f), V(1.33f, 1.88f, 1)));
        var lurker = Ball(V(0, 2.6f, .2f), V(1.36f, 1.85f, .85f));
        f.Add(cabinet, wood, Joint.Heart, cell: .08f);
        f.Face(0, 2.9f, 1.3f);
        f.Skin(lurker, pelt, Joint.Heart);

        var pediment = Plate([new(-1.85f, 0), new(-1.85f, .3f), new(0, 1.05f), new(1.85f, .3f), new(1.85f, 0)], 1.1f).Move(0, 4.75f, 0);
        var hinge = V(1.5f, 2.7f, .9f);
        // The door's centre is half its width, .72, from the hinge, so its edge lies on the hinge
        // line, and turning about that point swings it open.
        var door = Block(hinge + V(.72f, 0, 0), V(.72f, 1.95f, .08f), .04f).Turn(hinge, 0, -25, 0);
        // Same hinge and same angle as the door, or the mirror would come off it; .06 of it stands
        // out from the wood.
        var mirror = Block(hinge + V(.72f, .5f, .06f), V(.42f, 1.05f, .08f), .04f).Turn(hinge, 0, -25, 0);
        var foot = Forms.Lathe([new(.38f, 0), new(.18f, .3f), new(.32f, .7f)], 8).Move(1.15f, 0, .5f);
        f.Add(pediment, carving, Joint.Heart, cell: .08f);
        f.Pair(door, wood, Joint.Heart);
        f.Pair(mirror, 0xc8ecff, Joint.Heart);
        f.Pair(foot, carving, Joint.LegR);

        int[] dyes = [0x6ab8e8, Paint.Yellow];
        foreach (var (i, dye) in dyes.Index())
        {
            // All sleeves leave the cabinet at one point and spread with i: the first ends at x =
            // .7, the second at 2.7. Mirrored, that makes four arms.
            Vector3[] path = [V(.4f, 1.3f, .6f), V(.5f + i * .7f, 1.3f, 1.5f), V(.6f + i * 1.4f, .5f, 1.9f), V(.7f + i * 2, .8f, 2.3f)];
            // One radius for each path point, wider at the cuff.
            var sleeve = Rope(path, .26f, .24f, .24f, .32f);
            f.Pair(sleeve, dye, Joint.ArmR);
        }
    }

    /// <summary>Tall and thin; it parts the curtain with its claws, and its feet stick out below.</summary>
    private static void Curtain(Figure f, Dye pelt, int cloth)
    {
        var head = Clay.Melt(.5f, Ball(V(0, 3.2f, .2f), V(1.2f, 1.05f, .85f)), Limb(V(0, 2.6f, 0), V(0, .7f, 0), .55f, .3f));
        f.Face(0, 3.1f, 1.15f);
        f.Skin(head, pelt, Joint.Heart, Joint.Head, 1, 2.6f);

        Vector3 Drape(float u, float v)
        {
            // The inner edge starts at x = 0, so the mirrored halves meet at the rail. It opens to
            // 1.25 about two thirds of the way down, and the cap of 2.3 stops it from closing
            // again: at the hem it is still about .93. The outer edge flares from 2.1 to 3.2.
            float parted = 1.25f * MathF.Sin(MathF.Min(v * 2.4f, 2.3f)), outer = 2.1f + v * v * 1.1f;
            // u blends from the inner to the outer edge and v goes down from 5.5, the height of
            // the rail, to .4. The folds deepen towards the hem, from .08 to .28.
            return V(parted + (outer - parted) * u, 5.5f - v * 5.1f, .55f + .2f * MathF.Cos(u * 19) * (.4f + v));
        }
        var drape = Forms.Sheet(18, 7, .08f, Drape);
        var rail = Rope([V(-2.7f, 5.5f, .55f), V(2.7f, 5.5f, .55f)], .16f, .16f);
        var finial = Badge.Of(Emblem.Moon, .5f, .14f).Move(2.9f, 5.55f, .55f);
        f.Pair(drape, Dye.Fade(Dye.Mix(cloth, Dreams.Night, .35f), cloth, V(0, .4f, 0), V(0, 4, 0)), Joint.Heart);
        f.Add(rail, Paint.Gold, Joint.Heart);
        f.Pair(finial, Paint.Gold, Joint.Heart);

        var shin = Limb(V(.2f, .9f, 0), V(.6f, .25f, .1f), .2f, .2f);
        // The foot reaches z = 1.55, well past the folds, and lies mostly under the hem at .4, so
        // it shows below the cloth.
        var foot = Ball(V(.75f, .22f, .7f), V(.48f, .24f, .85f));
        var leg = Clay.Melt(.2f, shin, foot);
        f.Pair(leg, pelt, Joint.LegR);
        Claws(f, [V(.3f, 2.1f, .1f), V(1.1f, 1.7f, .9f), V(1.75f, 2.4f, 1.15f)], pelt);
    }

    /// <summary>
    /// Arm points run from shoulder to paw. There must be three of them, since Rope is given three
    /// radii to go with them, and the last one is where palm and claws are set.
    /// </summary>
    private static void Claws(Figure f, Vector3[] arm, Dye pelt)
    {
        var limb = Rope(arm, .3f, .26f, .3f);
        var paw = arm[^1];
        var palm = Ball(paw, .44f);
        f.Pair(limb, pelt, Joint.ArmR);
        f.Pair(palm, pelt, Joint.ArmR);
        for (int i = -1; i <= 1; i++)
        {
            // i moves the root and tilts the direction at once, so the three claws fan out: left,
            // straight and right, all bent slightly down.
            var claw = Spike(paw + V(i * .25f, 0, .25f), V(i * .5f, -.3f, 1), .15f, .8f);
            f.Pair(claw, Paint.Cream, Joint.ArmR);
        }
    }

    /// <summary>The moment before one wakes.</summary>
    private static MonsterDesign Falling(int form)
    {
        const int abyss = 0x0a0628;
        var (sky, edge) = Pick(form, (0x6a5ae0, 0x9af8f0), (0xc84ab8, Paint.Lamplight), (0x3a3a68, 0xff7a5a));
        int dark = Dye.Mix(sky, abyss, .75f);
        return Bosses.Master(sky, Sculpt) with
        {
            Face = new(Eyes.Cyclops, Mouth.Open)
            {
                Size = 512,
                Lid = Dye.Mix(sky, abyss, .6f), Iris = edge,
                EyeSize = .46f, EyeY = .2f, Droop = .08f, Scowl = -.1f,
                MouthY = -.6f, MouthSize = .34f,
            },
            Heart = new(0, 1.5f, 0),
            Head = new(0, 2.2f, 0),
            Tip = new(0, 3, 0),
            Temper = new(Walk.Glide, Blow.Spin) { Softness = .7f, Weight = 2, Height = 1.4f, Sway = 1.6f },
            FirePoints = (Joint.Head, Joint.Tip),
            Girth = 1.8f,
        };

        void Sculpt(Figure f)
        {
            // A whirl of arms that narrows to a point far below.
            var funnel = Forms.Lathe([new(0, .1f), new(.3f, .5f), new(.75f, 1.3f), new(1.35f, 2.0f), new(1.55f, 2.3f), new(0, 2.35f)], 20);
            // Dark at the point and in the sky colour at the rim, the reverse of the head, which
            // darkens towards its top.
            f.Add(funnel, Dye.Fade(dark, sky, V(0, .2f, 0), V(0, 2.2f, 0)), Joint.Heart);
            for (int i = 0; i < 10; i++)
            {
                // Gives a point on the arm for t from 0 to 1: it climbs from y = .5 to 2.6 and
                // widens from .45 to 2.2 while turning 130 degrees. Ten arms start 36 degrees
                // apart, so each one sweeps over more than three of its neighbours' starts.
                Vector3 At(float t)
                {
                    var (sin, cos) = MathF.SinCos((i * 36 + t * 130) * Maths.Degrees);
                    float r = .45f + 1.75f * t;
                    return V(sin * r, .5f + 2.1f * t, cos * r);
                }
                // The curve is sampled at four values of t with one width each; the zero at t = 1
                // closes the arm in a point.
                var arm = Forms.Strand([At(0), At(.35f), At(.7f), At(1)], [.12f, .24f, .3f, 0], .5f, V(0, 1.5f, 0), 6, 8);
                f.Add(arm, Dye.Fade(sky, edge, V(0, .8f, 0), V(0, 2.6f, 0)), Joint.Heart);
            }

            var head = Ball(V(0, 3.0f, .1f), V(1.3f, 1.22f, 1.15f));
            // Tilted about its own centre, so it stays round the head; the radius of 1.95 clears
            // the head's widest 1.3.
            var orbit = Ring(V(0, 3.0f, 0), 1.95f, .09f).Turn(V(0, 3, 0), 18, 0, 12);
            f.Face(0, 3.05f, 1.3f);
            f.Skin(head, Dye.Fade(sky, dark, V(0, 2.2f, 0), V(0, 3.8f, 0)), Joint.Head);
            f.Add(orbit, edge, Joint.Tip);

            for (int i = 0; i < 7; i++)
            {
                // 51.4 degrees is about a seventh of a turn, so the seven pieces close the circle
                // evenly.
                var (sin, cos) = MathF.SinCos(i * 51.4f * Maths.Degrees);
                // An oval wider than it is deep, with heights scattered up to .8 above or below
                // the head's centre by a sine out of step with the angle.
                var at = V(sin * 2.15f, 3.0f + .8f * MathF.Sin(i * 2.1f), cos * 1.7f);
                // Form 2 is circled by five-sided shards, the others by flat stars; both are
                // shaped at the origin and then moved to the same place.
                var debris = form == 2
                    ? Forms.Lathe([new(.3f, 0), new(.36f, .2f), new(0, .45f)], 5, crease: .97f).Move(at.X, at.Y, at.Z)
                    : Forms.Loft(Forms.Star(5, .34f, .15f), (0, .14f), (1, .04f), (1, -.04f), (0, -.14f)).Move(at.X, at.Y, at.Z);
                f.Add(debris, i % 2 == 0 ? Paint.Butter : edge, Joint.Tip);
            }
        }
    }
}
