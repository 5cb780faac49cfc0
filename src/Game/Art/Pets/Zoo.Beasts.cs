/*
 * Models the land animals among the pets, and a dragon, out of simple solids. Each method builds
 * one animal with y up from the ground, +z ahead and x to the side: the skull goes to Head, face
 * patches go to Marking, and the other solids go with their dyes into the shared pet. What both
 * sides have in common is written for positive x and doubled by Pair or Mirror. Since pet gathers
 * everything, a second call on the same Zoo would pile another animal onto the first. The Fit at
 * the end holds hand-set measures, so it must be changed along with the shapes.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art.Pets;

internal sealed partial class Zoo
{
    private Fit Hedgehog()
    {
        // Skull and snout melt into one solid and share the trim dye; the trunk stays a solid of
        // its own because it is dyed deep.
        var skull = Ball(V(0, .5f, .25f), V(.46f, .4f, .42f));
        var snout = Limb(V(0, .44f, .5f), V(0, .44f, .8f), .16f, .05f);
        Head(Clay.Melt(.2f, skull, snout), trim, .54f, .42f);
        // The nose sits where the snout ends: its last centre at z .8 plus its radius of .05.
        Nose(V(0, .46f, .85f));

        var back = V(0, .52f, -.2f);
        var trunk = Ball(back, V(.58f, .5f, .62f));
        var ear = Ball(V(.36f, .84f, .34f), V(.1f, .1f, .05f));
        pet.Add(trunk, deep);
        pet.Pair(ear, trim);
        // Ways with a z of .62 or more point at the head and are dropped, so that no quill grows
        // through the face.
        foreach (var way in Spread(56, 1.25f).Where(way => way.Z < .62f))
        {
            // The foot lies .46 out from the middle of the trunk, less than the trunk's smallest
            // radius of .5, so the open end of the quill stays buried.
            var foot = back + way * .46f;
            // A four-sided spike, .16 in radius at the foot and closed at .5. Taking .35 off z
            // lays the quills back: a way of (0, 1, 0) becomes (0, 1, -.35), about 19 degrees off
            // upright.
            var quill = Forms.Lathe([new(.16f, 0), new(0, .5f)], 4).Stand(foot, way - V(0, 0, .35f));
            pet.Add(quill, Dye.Fade(deep, Tan, foot + way * .15f, foot + way * .5f));
        }

        Legs(.28f, .2f, .09f, trim, .3f, -.4f);
        return new(Crown: V(0, 1.08f, .22f), Neck: V(0, .24f, .22f), Collar: .42f, Rump: V(0, .9f, -1));
    }

    private Fit Squirrel()
    {
        var skull = Ball(V(0, 1, .1f), V(.36f, .33f, .34f));
        // Mirror makes both cheeks one solid, so that they can melt into the skull; Pair would put
        // them into the pet as pieces of their own.
        var cheeks = Ball(V(.17f, .88f, .2f), .19f).Mirror();
        Head(Clay.Melt(.12f, skull, cheeks), main, .99f, .38f);
        Nose(V(0, .94f, .45f), .04f);
        PointedEars(V(.2f, 1.2f, .05f), V(.2f, 1, 0), .13f, .5f, trim);

        var belly = Ball(V(0, .46f, 0), V(.22f, .32f, .22f));
        var haunches = Ball(V(.2f, .22f, -.02f), .2f).Mirror();
        var trunk = Clay.Melt(.15f, belly, haunches);
        // One girth fewer than there are tail points, since each girth belongs to the far end of a
        // limb. A new point needs a new girth, or the index below runs out of range.
        float[] girths = [.22f, .34f, .34f, .24f, .12f];
        Vector3[] tail = [V(0, .2f, -.2f), V(-.15f, .5f, -.6f), V(-.3f, 1.1f, -.6f), V(-.55f, 1.55f, -.7f), V(-.95f, 1.4f, -.9f), V(-.9f, 1, -.9f)];
        // Limb i starts with the girth that limb i - 1 ended with, so neighbours meet at equal
        // width; the first has none before it and starts at .1.
        var brush = Clay.Melt(.08f, [.. girths.Select((girth, i) => Limb(tail[i], tail[i + 1], i == 0 ? .1f : girths[i - 1], girth))]);
        pet.Add(trunk, Coat);
        // The tail reaches up to about 1.89 (1.55 plus a girth of .34), short of the 2.2 where the
        // fade ends, so even its top keeps some of main. The tip hangs back down to 1 and is plain
        // main again.
        pet.Add(brush, Dye.Fade(main, trim, V(0, 1, 0), V(0, 2.2f, 0)));

        var acorn = V(0, .52f, .36f);
        var nut = Ball(acorn, V(.15f, .19f, .15f));
        // The cap takes its height and depth from the acorn but stays at x 0, so an acorn moved
        // sideways would lose it. At .18 it is wider than the nut's .15 and forms a brim.
        var nutCap = Forms.Dome(.18f, .13f, 8).Move(0, acorn.Y + .05f, acorn.Z);
        // The paw ends at x .17 with a radius of .07, which reaches in to .1 and so overlaps the
        // nut: it is seen to hold it.
        var arm = Limb(V(.2f, .62f, .05f), V(.17f, .5f, .32f), .07f, .07f);
        pet.Add(nut, Straw);
        pet.Add(nutCap, Brown);
        pet.Pair(arm, main);
        TwoFeet(.22f, deep);

        // Crown follows the skull, whose top is at 1 + .33, and leaves the ears out.
        return new(Crown: V(0, 1.32f, .1f), Neck: V(0, .7f, .04f), Collar: .22f, Rump: V(0, .15f, -.4f));
    }

    private Fit Piglet()
    {
        // The drum is laid on its side while still at the origin and only then moved; turned about
        // the origin after the move, it would swing away from the face.
        var snout = Drum(default, .16f, .09f, .04f).Turn(default, 90, 0, 0).Move(0, .62f, .66f);
        var nostril = Ball(V(.06f, .62f, .74f), .035f);
        // A single ball is head and body at once, which is why it wears Coat and no trunk follows.
        Head(Ball(V(0, .66f, 0), V(.6f, .54f, .64f)), Coat, .7f, .5f);
        pet.Add(snout, trim);
        // The nostrils are only .07 across, so they ask for a small cell of .02.
        pet.Pair(nostril, deep, cell: .02f);

        Vector3[] curlPath = [V(0, .7f, -.55f), V(.14f, .8f, -.75f), V(0, .98f, -.78f), V(-.1f, .82f, -.85f), V(.06f, .86f, -1)];
        // A rope wants one radius for each point of its path, here five and five.
        var curl = Rope(curlPath, .05f, .05f, .05f, .045f, .02f);
        pet.Add(curl, trim);
        PointedEars(V(.34f, 1.02f, .2f), V(.9f, .7f, .4f), .2f, .42f, trim);
        Legs(.3f, .3f, .11f, trim, .28f, -.3f);

        return new(Crown: V(0, 1.2f, .08f), Neck: V(0, .34f, 0), Collar: .52f, Rump: V(0, .1f, -.95f));
    }

    private Fit Badger()
    {
        var skull = Clay.Melt(.2f, Ball(V(0, .56f, .5f), V(.42f, .34f, .36f)), Limb(V(0, .46f, .7f), V(0, .44f, .94f), .18f, .09f));
        // The stripes are a skull grown by .015 and kept only inside two blocks, so they follow
        // its curve and lie just above it instead of flickering in the same surface. The blocks
        // cover x .1 to .3 on either side and leave a band .2 wide in trim down the middle.
        var stripes = skull.Grow(.015f).Keep(Block(V(.2f, .78f, .5f), V(.1f, .3f, .6f)).Mirror());
        Head(skull, trim, .58f, .42f);
        Marking(stripes, Black);
        Nose(V(0, .47f, 1.02f), .07f);

        var trunk = Ball(V(0, .44f, -.28f), V(.6f, .34f, .74f));
        // Same way as the face stripes: the block spans y .4 to 1 and x -.12 to .12, so only the
        // ridge of the back is kept.
        var backStripe = trunk.Grow(.02f).Keep(Block(V(0, .7f, -.3f), V(.12f, .3f, .9f)));
        var ear = Ball(V(.36f, .82f, .4f), V(.1f, .1f, .06f));
        var tail = Cone(V(0, .48f, -.92f), V(0, .4f, -1), .16f, .4f);
        pet.Add(trunk, Coat);
        pet.Add(backStripe, trim);
        pet.Pair(ear, Black);
        pet.Add(tail, trim);
        Legs(.46f, .3f, .14f, Black, .14f, -.62f);

        // Three claws for one front foot, fanned by i around x .46, the same .46 that Legs gets;
        // change both together. Pair gives the other foot its claws.
        for (int i = -1; i <= 1; i++)
        {
            var claw = Cone(V(.46f + i * .09f, .06f, .24f), V(i * .3f, 0, 1), .045f, .22f);
            pet.Pair(claw, Cream);
        }

        return new(Crown: V(0, .9f, .46f), Neck: V(0, .36f, .36f), Collar: .42f, Rump: V(0, .78f, -.8f));
    }

    private Fit Monkey()
    {
        // The arms differ, so each has a path of its own and is added singly, not with Pair. The
        // hands below sit on the last point of each path and follow it.
        Vector3[] waving = [V(.15f, .78f, 0), V(.65f, .85f, .05f), V(.85f, 1.45f, .1f)], hanging = [V(-.15f, .78f, 0), V(-.5f, .6f, .1f), V(-.55f, .14f, .25f)];
        var eyePatches = Ball(V(.13f, 1.27f, .26f), .19f).Mirror();
        var muzzle = Ball(V(0, 1.06f, .26f), V(.29f, .18f, .22f));
        // Eye patches and muzzle become one solid before they are dyed, so the face shows no seam
        // between them.
        var mask = Clay.Melt(.06f, eyePatches, muzzle);
        Head(Ball(V(0, 1.22f, .05f), V(.42f, .38f, .36f)), main, 1.19f, .38f);
        Marking(mask, Dye.Mix(trim, Cream, .5f));
        Nose(V(0, 1.13f, .47f), .035f);
        RoundEars(V(.53f, 1.22f, .04f), .19f, trim);

        var trunk = Ball(V(0, .6f, 0), V(.21f, .3f, .19f));
        var belly = Ball(V(0, .58f, .1f), V(.14f, .2f, .12f));
        Vector3[] tailPath = [V(0, .4f, -.15f), V(-.3f, .3f, -.5f), V(-.75f, .6f, -.6f), V(-.85f, 1.05f, -.6f), V(-.58f, 1.08f, -.6f), V(-.62f, .85f, -.6f)];
        var tail = Rope(tailPath, .06f, .06f, .06f, .06f, .055f, .04f);
        pet.Add(trunk, main);
        pet.Add(belly, trim);
        pet.Add(tail, main);

        var wavingArm = Rope(waving, .07f, .07f, .07f);
        var wavingHand = Ball(waving[^1], .11f);
        var hangingArm = Rope(hanging, .07f, .07f, .07f);
        var hangingHand = Ball(hanging[^1], .11f);
        // The banana has its own coordinates, chosen to pass through the waving hand at (.85,
        // 1.45, .1). It does not follow when that path is changed.
        var banana = Rope([V(.66f, 1.52f, .14f), V(.92f, 1.56f, .14f), V(1.08f, 1.88f, .14f)], .03f, .11f, .02f);
        pet.Add(wavingArm, main);
        pet.Add(wavingHand, trim);
        pet.Add(hangingArm, main);
        pet.Add(hangingHand, trim);
        pet.Add(banana, Yellow);

        var leg = Rope([V(.1f, .42f, 0), V(.28f, .28f, .1f), V(.2f, .06f, .05f)], .08f, .07f, .07f);
        pet.Pair(leg, main);
        TwoFeet(.22f, trim);

        return new(Crown: V(0, 1.58f, .04f), Neck: V(0, .85f, 0), Collar: .19f, Rump: V(0, .25f, -.45f));
    }

    private Fit Cat()
    {
        var muzzle = Ball(V(0, .85f, .56f), V(.18f, .11f, .12f));
        Head(Ball(V(0, 1, .34f), V(.46f, .35f, .34f)), main, 1, .42f);
        Marking(muzzle, White);
        Nose(V(0, .92f, .67f), .03f);
        PointedEars(V(.27f, 1.2f, .32f), V(.35f, 1, 0), .19f, .4f, trim);

        var trunk = Rope([V(0, .6f, .34f), V(0, .68f, -.15f), V(0, .6f, -.68f)], .2f, .23f, .17f);
        var bib = Ball(V(0, .58f, .38f), .18f);
        Vector3[] tailPath = [V(0, .66f, -.6f), V(0, .95f, -.85f), V(-.1f, 1.4f, -.75f), V(-.3f, 1.62f, -.8f), V(-.5f, 1.45f, -.85f)];
        var tail = Rope(tailPath, .07f, .07f, .08f, .08f, .06f);
        pet.Add(trunk, main);
        pet.Add(bib, White);
        // The fade runs along x, not up: the tail swings to the left only near its end. The point
        // at x -.3 is about three eighths White, the tip at -.5 wholly so, and everything right of
        // -.24 stays main.
        pet.Add(tail, Dye.Fade(main, White, V(-.24f, 0, 0), V(-.4f, 0, 0)));

        // Three whiskers from one root; i tilts them down, level and up.
        for (int i = -1; i <= 1; i++)
        {
            var whisker = Cone(V(.34f, .88f, .52f), V(1, i * .3f, .1f), .016f, .4f);
            pet.Pair(whisker, White);
        }

        // White up to .1 and main from .2 on gives the cat socks without any extra solid.
        Legs(.14f, .58f, .075f, Dye.Fade(White, main, V(0, .1f, 0), V(0, .2f, 0)), .26f, -.55f);
        return new(Crown: V(0, 1.34f, .32f), Neck: V(0, .7f, .3f), Collar: .23f, Rump: V(0, .9f, -.55f));
    }

    private Fit Calf()
    {
        var muzzle = Ball(V(0, .9f, .62f), V(.32f, .17f, .2f));
        Head(Block(V(0, 1.08f, .42f), V(.36f, .32f, .28f), .22f), main, 1.08f, .4f);
        Marking(muzzle, Peach);

        var trunk = Block(V(0, .66f, -.25f), V(.36f, .3f, .56f), .22f);
        // The patches are uneven on purpose of the pattern, so they are joined singly and not
        // mirrored. These balls are never seen themselves; they only choose which part of the
        // trunk is dyed.
        var patches = Clay.Join(Ball(V(.3f, .9f, -.1f), .3f), Ball(V(-.3f, .75f, -.55f), .32f), Ball(V(.3f, .55f, -.7f), .2f));
        pet.Add(trunk, main);
        // Growing the trunk by .015 before the cut lifts the patches clear of the skin below.
        pet.Add(trunk.Grow(.015f).Keep(patches), trim);

        var ear = Ball(V(.52f, 1.16f, .38f), V(.2f, .1f, .06f));
        var horn = Cone(V(.22f, 1.32f, .4f), V(.6f, 1, 0), .08f, .3f);
        var bell = Forms.Dome(.12f, .18f, 8).Move(0, .48f, .44f);
        var tail = Rope([V(0, .85f, -.78f), V(0, .8f, -1), V(0, .4f, -1.02f)], .04f, .04f, .09f);
        pet.Pair(ear, trim);
        pet.Pair(horn, Straw);
        pet.Add(bell, Gold);
        pet.Add(tail, trim);
        Legs(.24f, .45f, .1f, Dye.Fade(trim, main, V(0, .08f, 0), V(0, .18f, 0)), .12f, -.6f);

        return new(Crown: V(0, 1.4f, .4f), Neck: V(0, .76f, .28f), Collar: .33f, Rump: V(0, 1.02f, -.72f));
    }

    private Fit Raccoon()
    {
        var skull = Ball(V(0, .98f, .12f), V(.5f, .34f, .36f));
        // Cut from a slightly larger skull, so that the mask hugs the head and does not bulge like
        // the balls that bound it.
        var mask = skull.Grow(.015f).Keep(Ball(V(.24f, 1.02f, .4f), V(.28f, .16f, .3f)).Mirror());
        var muzzle = Ball(V(0, .82f, .4f), V(.18f, .14f, .17f));
        Head(skull, main, .98f, .46f);
        Marking(mask, trim);
        Marking(muzzle, White);
        Nose(V(0, .88f, .56f), .05f);
        PointedEars(V(.3f, 1.2f, .08f), V(.5f, 1, 0), .17f, .28f, White);

        var trunk = Ball(V(0, .38f, -.04f), V(.42f, .38f, .38f));
        var belly = Ball(V(0, .36f, .16f), V(.26f, .26f, .22f));
        var cheekTuft = Cone(V(.4f, .9f, .14f), V(1, -.25f, 0), .17f, .36f);
        var arm = Limb(V(.32f, .56f, .14f), V(.12f, .5f, .38f), .08f, .07f);
        pet.Add(trunk, Coat);
        pet.Add(belly, White);
        pet.Pair(cheekTuft, White);
        pet.Pair(arm, trim);

        Vector3[] tail = [V(0, .2f, -.3f), V(-.4f, .25f, -.55f), V(-.75f, .55f, -.55f), V(-.85f, 1.05f, -.5f)];
        // The tail is a row of balls, since the rings need two dyes by turns. Ring 0 is Silver and
        // ring 5, the tip, is trim.
        for (int ring = 0; ring < 6; ring++)
        {
            // Along counts in path points: .5 for the first ring, 3 for the last, which is the end
            // of the four points. The sine swells the tail from .17 to about .25 in the middle and
            // back to .18.
            var tailRing = Ball(Forms.Along(tail, .5f + ring * .5f), .17f + .08f * MathF.Sin(ring * .6f));
            pet.Add(tailRing, ring % 2 == 0 ? Silver : trim, cell: .06f);
        }

        TwoFeet(.26f, trim);
        return new(Crown: V(0, 1.32f, .1f), Neck: V(0, .68f, .02f), Collar: .3f, Rump: V(0, .1f, -.6f));
    }

    private Fit Fox()
    {
        var muzzle = Limb(V(0, .8f, .5f), V(0, .8f, .8f), .17f, .07f);
        Head(Ball(V(0, .92f, .34f), V(.4f, .32f, .32f)), main, .92f, .38f);
        Marking(muzzle, trim);
        Nose(V(0, .83f, .86f), .05f);
        PointedEars(V(.22f, 1.1f, .3f), V(.45f, 1, 0), .22f, .62f, Black);

        var trunk = Ball(V(0, .52f, -.1f), V(.23f, .22f, .5f));
        var bib = Ball(V(0, .52f, .3f), .2f);
        var cheekTuft = Cone(V(.26f, .8f, .4f), V(1, -.35f, 0), .16f, .38f);
        Vector3[] brushPath = [V(0, .55f, -.45f), V(-.1f, .6f, -.85f), V(-.3f, .85f, -1.15f), V(-.45f, 1.25f, -1.25f)];
        // The last radius of 0 draws the brush to a point.
        var brush = Rope(brushPath, .1f, .28f, .3f, 0);
        pet.Add(trunk, Coat);
        pet.Add(bib, trim);
        pet.Pair(cheekTuft, trim);
        // The path passes y .85 at its third point and ends at 1.25, so only the last stretch
        // turns to trim.
        pet.Add(brush, Dye.Fade(main, trim, V(0, .85f, 0), V(0, 1, 0)));
        Legs(.14f, .45f, .07f, Dye.Fade(Black, main, V(0, .15f, 0), V(0, .4f, 0)), .2f, -.4f);

        return new(Crown: V(0, 1.24f, .32f), Neck: V(0, .64f, .28f), Collar: .24f, Rump: V(0, .8f, -.5f));
    }

    /// <summary>
    /// Here body is the torso and trunk is the elephant's nose, unlike the other animals, whose
    /// trunk is the torso.
    /// </summary>
    private Fit Elephant()
    {
        Head(Ball(V(0, 1, .34f), V(.45f, .42f, .4f)), main, 1.04f, .46f);
        RoundEars(V(.72f, 1.05f, .2f), .42f, trim);

        var body = Ball(V(0, .62f, -.25f), V(.48f, .42f, .58f));
        // The path dips to .64 and climbs to .95 again, so the nose curls up ahead of the tusks.
        Vector3[] trunkPath = [V(0, .88f, .65f), V(0, .64f, .92f), V(0, .66f, 1.2f), V(0, .95f, 1.32f)];
        var trunk = Rope(trunkPath, .15f, .12f, .1f, .1f);
        var tusk = Cone(V(.2f, .76f, .6f), V(.3f, -.2f, 1), .06f, .3f);
        var tail = Cone(V(0, .7f, -.78f), V(0, -.8f, -1), .05f, .35f);
        pet.Add(body, Coat);
        pet.Add(trunk, main);
        pet.Pair(tusk, Cream);
        pet.Add(tail, deep);
        Legs(.28f, .45f, .17f, Coat, .08f, -.52f);

        return new(Crown: V(0, 1.42f, .32f), Neck: V(0, .66f, .22f), Collar: .38f, Rump: V(0, 1.02f, -.72f));
    }

    private Fit Bear()
    {
        var muzzle = Ball(V(0, 1.2f, .44f), V(.18f, .14f, .14f));
        Head(Ball(V(0, 1.32f, .16f), V(.4f, .34f, .36f)), main, 1.33f, .36f);
        Marking(muzzle, trim);
        Nose(V(0, 1.26f, .57f));
        RoundEars(V(.3f, 1.62f, .12f), .13f, trim);

        var belly = Ball(V(0, .6f, -.05f), V(.64f, .56f, .54f));
        var shoulders = Ball(V(0, .95f, 0), V(.5f, .3f, .4f));
        var trunk = Clay.Melt(.2f, belly, shoulders);
        // The arms end at x .36 with a radius of .15, so they reach in to .21 and just touch the
        // pot between them.
        var arm = Limb(V(.52f, .95f, .1f), V(.36f, .66f, .56f), .19f, .15f);
        var tail = Ball(V(0, .35f, -.58f), .14f);
        pet.Add(trunk, Coat);
        pet.Pair(arm, deep);
        pet.Add(tail, trim);

        Vector2[] potProfile = [new(.14f, 0), new(.25f, .16f), new(.19f, .34f), new(.23f, .4f)];
        var pot = Forms.Lathe(potProfile, 10).Move(0, .42f, .62f);
        // The pot stands at .42 and is .4 high, so its rim is at .82. The honey starts at .81 with
        // a radius of .21, inside the rim's .23, and domes up over it.
        var honey = Forms.Dome(.21f, .1f, 10).Move(0, .81f, .62f);
        pet.Add(pot, Blue);
        pet.Add(honey, Gold);

        // The bear gets no Legs: these long feet come straight out from under the belly.
        var foot = Ball(V(.36f, .13f, .2f), V(.22f, .15f, .3f));
        pet.Pair(foot, deep);

        return new(Crown: V(0, 1.66f, .14f), Neck: V(0, 1.08f, .06f), Collar: .4f, Rump: V(0, .2f, -.8f));
    }

    private Fit Dragon()
    {
        var muzzle = Block(V(0, 1.27f, .6f), V(.22f, .12f, .22f), .11f);
        Head(Ball(V(0, 1.42f, .3f), V(.36f, .3f, .32f)), main, 1.42f, .36f);
        Marking(muzzle, Dye.Mix(main, Lime, .5f));

        // One path from the head down the back to the tip of the tail. Neck, tail, barb and spikes
        // all hang on it, so a changed point moves them together.
        Vector3[] spine = [V(0, 1.3f, .25f), V(0, .9f, .1f), V(0, .45f, -.1f), V(0, .25f, -.6f), V(-.2f, .3f, -1f), V(-.5f, .5f, -1.2f)];
        var neckAndTail = Rope(spine, .16f, .19f, .32f, .18f, .1f, .04f);
        var trunk = Ball(V(0, .44f, 0), V(.35f, .36f, .36f));
        var belly = Ball(V(0, .46f, .18f), V(.24f, .28f, .22f));
        pet.Add(neckAndTail, main);
        pet.Add(trunk, Coat);
        pet.Add(belly, Yellow);

        var nostril = Ball(V(.09f, 1.39f, .74f), .03f);
        var horn = Cone(V(.18f, 1.62f, .22f), V(.4f, 1, -.7f), .09f, .45f);
        var barb = Cone(spine[^1] - V(0, .05f, 0), V(-.7f, 1, -.3f), .2f, .38f, .4f);
        pet.Pair(nostril, Pitch, cell: .02f);
        pet.Pair(horn, Cream);
        pet.Add(barb, trim);

        // Seven spikes at .55 to 3.85 along the spine, which ends at 5, so the thin end of the
        // tail stays bare for the barb.
        for (int i = 1; i < 8; i++)
        {
            // The spikes start at the middle of the rope, not on its skin, so the three at the
            // thick of the body need .54 to show as much as the others do with .36. They point
            // back at the neck and ever more upwards along the tail, from (0, .2, -1) to (0, 1.4,
            // -1).
            var spike = Cone(Forms.Along(spine, i * .55f), V(0, i * .2f, -1), .12f, i is > 2 and < 6 ? .54f : .36f);
            pet.Add(spike, trim);
        }

        TwoFeet(.28f, deep, .24f);
        return new(Crown: V(0, 1.72f, .3f), Neck: V(0, .98f, .13f), Collar: .2f, Rump: V(0, .45f, -.62f));
    }

    private Fit Rabbit()
    {
        Head(Ball(V(0, .86f, .2f), V(.42f, .35f, .36f)), main, .86f, .4f);
        Nose(V(0, .8f, .56f), .035f);

        var belly = Ball(V(0, .36f, -.12f), V(.3f, .33f, .4f));
        var haunches = Ball(V(.24f, .24f, -.2f), .23f).Mirror();
        var trunk = Clay.Melt(.1f, belly, haunches);
        var root = V(0, 1.1f, 0);
        var ear = Ball(V(.18f, 1.55f, .08f), V(.14f, .48f, .08f));
        // Shrunk by .045 the ear is .035 deep, and moved .06 ahead its front comes to .095, just
        // past the outer ear's .08, so a rim of main is left around it. Both ears must turn about
        // the same root by the same angle to stay together.
        var innerEar = ear.Grow(-.045f).Move(0, 0, .06f).Turn(root, 0, 0, -12);
        var scut = Ball(V(0, .36f, -.6f), .2f);
        pet.Add(trunk, Coat);
        pet.Pair(ear.Turn(root, 0, 0, -12), main);
        pet.Pair(innerEar, trim);
        pet.Add(scut, trim);
        TwoFeet(.3f, trim, .32f);

        return new(Crown: V(0, 1.2f, .26f), Neck: V(0, .56f, .08f), Collar: .28f, Rump: V(0, .5f, -.55f));
    }

    private Fit Lamb()
    {
        Head(Ball(V(0, .92f, .5f), V(.33f, .32f, .3f)), Dye.Mix(trim, Cream, .5f), .9f, .34f);

        // Each way is stretched by the three radii of the body, which sets the curls on an egg
        // longer than it is wide. They are the whole body; there is no trunk beneath.
        var curls = Spread(18, 1.7f).Select(way => Ball(V(0, .72f, -.2f) + way * V(.4f, .3f, .48f), .24f));
        // A melt of only .03 closes the creases but leaves the curls apart; a larger one would
        // smooth the fleece into a plain ball.
        var fleece = Clay.Melt(.03f, [.. curls]);
        var forelock = Clay.Melt(.03f, Ball(V(0, 1.24f, .48f), .17f), Ball(V(.18f, 1.18f, .44f), .14f).Mirror());
        var ear = Ball(V(.44f, .96f, .46f), V(.2f, .08f, .07f)).Turn(V(.3f, 1, .46f), 0, 0, -25);
        pet.Add(fleece, main, cell: .05f);
        pet.Add(forelock, main);
        pet.Pair(ear, trim);
        Legs(.22f, .45f, .06f, Black, .1f, -.48f);

        return new(Crown: V(0, 1.36f, .42f), Neck: V(0, .64f, .36f), Collar: .32f, Rump: V(0, 1.25f, -.7f));
    }

    private Fit Mouse()
    {
        var skull = Ball(V(0, .52f, .25f), V(.35f, .31f, .32f));
        var snout = Limb(V(0, .44f, .45f), V(0, .44f, .68f), .13f, .05f);
        Head(Clay.Melt(.2f, skull, snout), main, .54f, .35f);
        Nose(V(0, .46f, .73f), .045f);
        RoundEars(V(.44f, .95f, .14f), .33f, trim);

        var trunk = Ball(V(0, .33f, -.22f), V(.33f, .3f, .42f));
        Vector3[] tailPath = [V(0, .25f, -.55f), V(.25f, .2f, -.9f), V(-.15f, .45f, -1.15f), V(.15f, .85f, -1.25f)];
        var tail = Rope(tailPath, .05f, .045f, .04f, .02f);
        pet.Add(trunk, Coat);
        pet.Add(tail, trim);
        Legs(.2f, .2f, .06f, trim, .2f, -.35f);

        // The ears rise to about 1.28, but Crown stays between them on the skull, whose top is at
        // .83.
        return new(Crown: V(0, .84f, .28f), Neck: V(0, .28f, .18f), Collar: .3f, Rump: V(0, .6f, -.58f));
    }

    private Fit Pony()
    {
        var muzzle = Block(V(0, 1.21f, .68f), V(.19f, .13f, .2f), .12f);
        Head(Ball(V(0, 1.36f, .42f), V(.32f, .3f, .3f)), main, 1.37f, .33f);
        Marking(muzzle, Dye.Mix(main, trim, .3f));
        PointedEars(V(.17f, 1.56f, .36f), V(.3f, 1, 0), .1f, .3f, trim);

        var barrel = Block(V(0, .7f, -.2f), V(.24f, .21f, .48f), .16f);
        // The neck begins inside the barrel and ends inside the head, so no gap opens at either
        // end.
        var neck = Limb(V(0, .8f, .15f), V(0, 1.25f, .34f), .19f, .16f);
        var trunk = Clay.Melt(.1f, barrel, neck);
        // Runs from the forehead over the head and down the nape, thin at both ends so that it
        // grows out of the coat.
        var mane = Rope([V(0, 1.62f, .58f), V(0, 1.66f, .22f), V(0, 1.25f, .05f), V(0, .88f, -.15f)], .05f, .15f, .16f, .05f);
        var tail = Rope([V(0, .8f, -.65f), V(0, .85f, -.95f), V(0, .25f, -1.05f)], .07f, .19f, 0);
        pet.Add(trunk, Coat);
        pet.Add(mane, trim);
        pet.Add(tail, trim);
        Legs(.15f, .58f, .08f, Dye.Fade(trim, main, V(0, .08f, 0), V(0, .18f, 0)), .14f, -.52f);

        return new(Crown: V(0, 1.68f, .4f), Neck: V(0, 1, .24f), Collar: .2f, Rump: V(0, .95f, -.6f));
    }
}
