/*
 * Models the birds, the water animals and the snail among the pets, in the same space and manner
 * as the beasts: Head and Marking take the face, pet gathers the dyed solids, and Pair doubles
 * what is written for positive x. Where an animal has no neck, its whole body goes to Head as one
 * melted solid. Details on round bodies are set by directions from Spread or by a formula that
 * repeats the body's radii, so these numbers must change together. The returned Fit is set by hand
 * to match.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art.Pets;

internal sealed partial class Zoo
{
    /// <summary>
    /// Two birds from one body: on a spring it has a short beak, a raised tail and coils in place
    /// of feet; otherwise a long beak, a hanging tail, a crest and legs. Both share one Fit, so
    /// head and trunk must stay the same for either.
    /// </summary>
    private Fit Woodpecker(bool isOnSpring)
    {
        var cheeks = Ball(V(0, 1.06f, .22f), V(.32f, .24f, .27f));
        Head(Ball(V(0, 1.1f, .12f), V(.36f, .34f, .34f)), main, 1.12f, .38f);
        Marking(cheeks, Cream);

        var trunk = Ball(V(0, .62f, -.05f), V(.32f, .34f, .32f));
        var breast = Ball(V(0, .6f, .1f), V(.22f, .26f, .22f));
        var beak = Cone(V(0, 1.02f, .42f), V(0, 0, 1), .09f, isOnSpring ? .28f : .7f);
        pet.Add(trunk, Coat);
        pet.Add(breast, Cream);
        pet.Add(beak, Bill);

        // Three feathers from one root, fanned sideways by i.
        for (int i = -1; i <= 1; i++)
        {
            var tailFeather = Cone(V(0, .5f, -.25f), V(i * .35f, isOnSpring ? .7f : -.5f, -1), .12f, .75f);
            pet.Add(tailFeather, deep);
        }

        if (isOnSpring)
        {
            for (int i = 0; i < 4; i++)
            {
                // The remainder comes first, so the tilt is -10, 10, -10, 10 degrees and the rings
                // read as a winding. Each is tilted at the origin and then lifted; the last, at
                // .28, meets the underside of the trunk (.62 - .34).
                var coil = Forms.Tube(.2f, .2f, .04f, .05f, 10).Turn(default, 0, 0, i % 2 * 20 - 10).Move(0, .04f + i * .08f, 0);
                pet.Add(coil, Silver);
            }
        }
        else
        {
            for (int i = 0; i < 3; i++)
            {
                // Each feather sits lower and further back than the one before and leans more: its
                // upward share falls from 1 to .65 to .3.
                var crest = Cone(V(0, 1.32f - i * .08f, .1f - i * .1f), V(0, 1 - i * .35f, -.5f), .13f, .6f);
                pet.Add(crest, trim);
            }
            Legs(.12f, .35f, .04f, Bill, .02f);
            TwoFeet(.14f, Bill);
        }

        return new(Crown: V(0, 1.43f, .14f), Neck: V(0, .84f, .04f), Collar: .25f, Rump: V(0, .3f, -.55f));
    }

    private Fit Owl()
    {
        var trunk = Ball(V(0, .52f, 0), V(.5f, .48f, .44f));
        var skull = Ball(V(0, .95f, .02f), V(.54f, .36f, .42f));
        var eyeDiscs = Ball(V(.22f, .97f, .34f), V(.27f, .27f, .14f)).Mirror();
        // The wide melt of .3 hides the waist between trunk and skull, so the owl is one piece and
        // wears Coat all over.
        Head(Clay.Melt(.3f, trunk, skull), Coat, .92f, .52f);
        Marking(eyeDiscs, trim);

        var earTuft = Cone(V(.34f, 1.15f, .05f), V(.8f, 1, 0), .17f, .45f);
        var beak = Cone(V(0, .88f, .44f), V(0, -.8f, 1), .07f, .2f);
        var breast = Ball(V(0, .42f, .22f), V(.32f, .28f, .25f));
        var tail = Cone(V(0, .3f, -.3f), V(0, -.3f, -1), .24f, .45f);
        pet.Pair(earTuft, deep);
        pet.Add(beak, Bill);
        pet.Add(breast, Cream);
        pet.Add(tail, deep);
        TwoFeet(.2f, Bill);

        return new(Crown: V(0, 1.32f, .02f), Neck: V(0, .6f, 0), Collar: .5f, Rump: V(0, .1f, -.7f));
    }

    private Fit Pelican()
    {
        Head(Ball(V(0, 1.45f, .2f), V(.31f, .28f, .28f)), main, 1.49f, .33f);

        var trunk = Ball(V(0, .52f, -.15f), V(.38f, .32f, .52f));
        // Both ends of the neck lie inside other solids, the trunk below and the head above, which
        // hides the joints.
        var neck = Rope([V(0, .6f, .15f), V(0, .95f, .05f), V(0, 1.35f, .15f)], .18f, .12f, .14f);
        var bill = Forms.Strand([V(0, 1.38f, .4f), V(0, 1.36f, .8f), V(0, 1.28f, 1.2f)], [.16f, .17f, .04f], .35f, V(0, -9, 0));
        // The pouch tops out at 1.38, inside the bill, and so hangs from it without a gap.
        var pouch = Ball(V(0, 1.16f, .7f), V(.16f, .22f, .36f));
        var tail = Cone(V(0, .6f, -.55f), V(0, .5f, -1), .18f, .4f);
        pet.Add(trunk, Coat);
        pet.Add(neck, main);
        pet.Add(bill, trim);
        pet.Add(pouch, Straw);
        pet.Add(tail, Grey);
        Legs(.15f, .3f, .04f, trim, 0);
        TwoFeet(.17f, trim);

        return new(Crown: V(0, 1.72f, .18f), Neck: V(0, .88f, .07f), Collar: .17f, Rump: V(0, .82f, -.6f));
    }

    private Fit Penguin()
    {
        var trunk = Ball(V(0, .5f, 0), V(.44f, .48f, .4f));
        var skull = Ball(V(0, 1.08f, .02f), .33f);
        var eyePatches = Ball(V(.12f, 1.08f, .2f), .2f).Mirror();
        var belly = Ball(V(0, .54f, .16f), V(.34f, .42f, .31f));
        // Eye patches and belly are melted into one front before the dye, which carries the trim
        // from face to belly without a break.
        var front = Clay.Melt(.1f, eyePatches, belly);
        Head(Clay.Melt(.3f, trunk, skull), main, 1.06f, .36f);
        Marking(front, trim);

        var beak = Cone(V(0, .98f, .36f), V(0, -.1f, 1), .08f, .22f);
        var tail = Cone(V(0, .2f, -.3f), V(0, -.3f, -1), .18f, .35f);
        var browTuft = Cone(V(.22f, 1.25f, .12f), V(1, .5f, -.3f), .06f, .32f);
        pet.Add(beak, Bill);
        pet.Add(tail, main);
        pet.Pair(browTuft, Yellow);
        TwoFeet(.2f, Bill, .26f);

        return new(Crown: V(0, 1.42f, .02f), Neck: V(0, .8f, .02f), Collar: .37f, Rump: V(0, .15f, -.62f));
    }

    private Fit Duck()
    {
        Head(Ball(V(0, .95f, .28f), V(.37f, .35f, .35f)), main, .98f, .38f);

        var belly = Ball(V(0, .4f, -.08f), V(.46f, .32f, .56f));
        var tail = Limb(V(0, .45f, -.45f), V(0, .8f, -.78f), .22f, .05f);
        // The tail is melted into the belly, so that the body sweeps up to it and both wear the
        // same coat.
        var trunk = Clay.Melt(.2f, belly, tail);
        var bill = Ball(V(0, .85f, .66f), V(.21f, .06f, .2f));
        var tuft = Cone(V(0, 1.25f, .28f), V(.3f, 1, -.3f), .06f, .24f);
        pet.Add(trunk, Coat);
        pet.Add(bill, trim);
        pet.Add(tuft, main);
        TwoFeet(.2f, trim, .26f);

        return new(Crown: V(0, 1.3f, .26f), Neck: V(0, .66f, .22f), Collar: .28f, Rump: V(0, .78f, -.5f));
    }

    private Fit Toad()
    {
        // Body and eye bulges are one solid, which is passed to Head in full; there is no separate
        // skull.
        var trunk = Clay.Melt(.12f, Ball(V(0, .5f, 0), V(.62f, .44f, .54f)), Ball(V(.27f, .95f, .24f), .22f).Mirror());
        var haunch = Ball(V(.58f, .28f, -.22f), V(.22f, .27f, .34f));
        Head(trunk, Dye.Fade(trim, main, V(0, .2f, .3f), V(0, .6f, 0)), .68f, .6f);
        pet.Pair(haunch, main);
        // Only ways that point back are used, which keeps the warts off the face.
        foreach (var way in Spread(12, .9f).Where(way => way.Z < 0))
        {
            // The radii are .01 to .02 smaller than the trunk's .62, .44 and .54, so the flat foot
            // of a wart sinks just under the skin. Change them with the trunk.
            var wart = Forms.Dome(.09f, .06f, 7).Stand(V(0, .5f, 0) + way * V(.6f, .43f, .53f), way);
            pet.Add(wart, trim);
        }

        Legs(.36f, .35f, .09f, main, .34f);
        // Set at .68, under the haunches, which span x .36 to .8; the Legs above are the narrower
        // front pair.
        TwoFeet(.68f, deep, .28f);

        return new(Crown: V(0, 1.08f, -.05f), Neck: V(0, .34f, 0), Collar: .56f, Rump: V(0, .1f, -.9f));
    }

    private Fit Crab()
    {
        var eyestalks = Clay.Join(Ball(V(.265f, .98f, .2f), .2f), Limb(V(.22f, .6f, .15f), V(.26f, .9f, .18f), .07f, .07f)).Mirror();
        Head(Ball(V(0, .5f, 0), V(.66f, .36f, .46f)), Dye.Fade(trim, main, V(0, .15f, 0), V(0, .45f, 0)), .68f, .6f);
        Marking(eyestalks, main);

        var arm = Limb(V(.55f, .5f, .2f), V(.84f, .62f, .42f), .09f, .08f);
        // The block cuts a slot .1 wide from y .86 up through the claw's top at 1.14, and it is
        // deeper than the claw, so two pincers are left.
        var claw = Ball(V(.86f, .84f, .45f), V(.24f, .3f, .17f)).Cut(Block(V(.86f, 1.08f, .45f), V(.05f, .22f, .3f)));
        pet.Pair(arm, main);
        pet.Pair(claw, trim);
        for (int i = 0; i < 3; i++)
        {
            // Each leg starts and ends further back than the one before; its foot goes from z 0 to
            // -.28 to -.56, always on the ground.
            var leg = Rope([V(.5f, .4f, -i * .12f), V(.82f, .4f, -i * .22f), V(.95f, 0, -i * .28f)], .07f, .07f, .02f);
            pet.Pair(leg, deep);
        }

        return new(Crown: V(0, 1, -.12f), Neck: V(0, .34f, 0), Collar: .55f, Rump: V(0, .15f, -.85f));
    }

    private Fit Turtle()
    {
        var skull = Ball(V(0, .68f, .68f), V(.34f, .31f, .3f));
        var trunk = Limb(V(0, .36f, .5f), V(0, .2f, -.8f), .18f, .06f);
        Head(Clay.Melt(.15f, skull, trunk), Dye.Mix(main, Lime, .6f), .68f, .35f);

        var shell = Forms.Dome(.62f, .6f, 14).Move(0, .3f, -.15f);
        var rim = Forms.Tube(.68f, .66f, .12f, .1f, 14).Move(0, .22f, -.15f);
        pet.Add(shell, deep);
        pet.Add(rim, Straw);
        foreach (var way in Spread(10, .8f))
        {
            // The plates stand on the shell's own centre, (0, .3, -.15). At .57 out, a plate runs
            // from .53 to .64, so its edge is sunk in the shell of about .62 and its top shows; if
            // the shell moves or grows, these must follow.
            var scute = Forms.Lathe([new(.22f, -.04f), new(.16f, .07f)], 6).Stand(V(0, .3f, -.15f) + way * .57f, way);
            pet.Add(scute, trim);
        }

        Legs(.44f, .28f, .13f, main, .2f, -.5f);
        return new(Crown: V(0, .99f, .66f), Neck: V(0, .4f, .58f), Collar: .24f, Rump: V(0, 1.05f, -.55f));
    }

    private Fit Snail()
    {
        var skull = Ball(V(0, .74f, .58f), .32f);
        var sole = Limb(V(0, .24f, .45f), V(0, .1f, -.9f), .24f, .08f);
        Head(Clay.Melt(.2f, skull, sole), main, .74f, .34f);

        var shell = V(0, .74f, -.25f);
        var house = Ball(shell, V(.32f, .56f, .56f));
        var feeler = Cone(V(.14f, .98f, .56f), V(.4f, 1, 0), .05f, .45f);
        // The knob is placed by hand at the feeler's tip: .45 along (.4, 1, 0) from its root comes
        // to about (.31, 1.4, .56).
        var feelerKnob = Ball(V(.3f, 1.38f, .56f), .08f);
        pet.Add(house, trim);
        pet.Pair(feeler, main);
        pet.Pair(feelerKnob, trim);

        // A spiral of about one and three quarter turns (10 steps of 1.1 radians) that widens by
        // .046 a step. The square taken off x bends it round the side of the house: at i = 5 it is
        // at .295 where the house is at .292, at i = 10 at .19 against .18.
        var whorl = Enumerable.Range(0, 11)
            .Select(i => shell + V(.33f - i * i * .0014f, MathF.Sin(i * 1.1f) * i * .046f, MathF.Cos(i * 1.1f) * i * .046f))
            .ToArray();
        // The rope needs a radius for every point, so the list is made from whorl itself and stays
        // as long as it is.
        var spiral = Rope(whorl, [.. whorl.Select(_ => .05f)]);
        pet.Pair(spiral, Cream);

        return new(Crown: V(0, 1.06f, .58f), Neck: V(0, .44f, .52f), Collar: .26f, Rump: V(0, .2f, -.2f));
    }

    private Fit Jellyfish()
    {
        // The plane at y .68 faces down, so what lies above it is kept and the ball becomes a
        // bell.
        var bell = Ball(V(0, .85f, 0), V(.6f, .58f, .6f)).Below(V(0, .68f, 0), V(0, -1, 0), .05f);
        Head(bell, Dye.Fade(trim, main, V(0, .7f, 0), V(0, 1.2f, 0)), 1, .44f);
        for (int i = 0; i < 8; i++)
        {
            Vector3[] tentaclePath = [V(0, .75f, .4f), V(.06f, .48f, .5f), V(-.05f, .25f, .38f), V(0, .02f, .55f)];
            // Eight turns of 45 degrees close the circle. The turn is about the origin, which
            // works because the bell stands over it; the roots at y .75 are above the cut and so
            // hidden inside.
            var tentacle = Rope(tentaclePath, .1f, .08f, .07f, .02f).Turn(default, 0, i * 45, 0);
            pet.Add(tentacle, trim);
        }

        return new(Crown: V(0, 1.42f, 0), Neck: V(0, .66f, 0), Collar: .54f, Rump: V(0, .15f, -.8f));
    }
}
