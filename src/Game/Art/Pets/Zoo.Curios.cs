/*
 * Builds the pets that are objects rather than animals, into the figure that the whole class
 * shares. Shape comes to Curio with a species it has no animal for, and Curio picks the builder by
 * name. A builder calls Head once, for the part that bears the face, and adds the other parts
 * around it, with heights counted from y 0 and the face towards +z. The builders return nothing;
 * Curio hands back an empty Fit, as none of them measures places for clothes.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art.Pets;

internal sealed partial class Zoo
{
    /// <summary>Things that somebody has grown fond of. They wear no rank.</summary>
    private Fit Curio(string name)
    {
        switch (name)
        {
            case "Egg": Egg(); break;
            case "Sock": Sock(); break;
            case "Teapot": Teapot(); break;
            case "Candle": Candle(); break;
            case "Pebble": Pebble(); break;
            case "Rocket": Rocket(); break;
            case "Cannon": Cannon(); break;
            case "Popcorn": Popcorn(); break;
            case "Ghost": Ghost(); break;
            // A name that nobody knows ends here too, so a misspelt species shows up as a gift
            // instead of throwing.
            default: Gift(); break;
        }
        // All places lie at the origin. Dress leaves them alone only for a rank that has no case,
        // such as 0.
        return default;
    }

    private void Egg()
    {
        var egg = Ball(V(0, .88f, 0), V(.48f, .62f, .48f));
        // A slightly larger copy of the egg, cut down to three balls: the patches follow the curve
        // of the shell and stand .015 proud of it.
        var speckles = egg.Grow(.015f).Keep(Clay.Join(Ball(V(.26f, 1.32f, .2f), .16f), Ball(V(-.4f, .6f, -.2f), .2f), Ball(V(.1f, 1.1f, -.45f), .2f)));
        Head(egg, main, .85f, .42f);
        pet.Add(speckles, trim);
        Legs(.18f, .4f, .045f, trim, 0);
        TwoFeet(.2f, trim);
    }

    private void Sock()
    {
        var leg = Limb(V(0, 1.1f, -.1f), V(0, .4f, -.1f), .32f, .33f);
        var foot = Limb(V(0, .3f, -.1f), V(0, .28f, .45f), .3f, .28f);
        Head(Clay.Melt(.2f, leg, foot), main, .88f, .32f);

        var cuff = Forms.Tube(.37f, .37f, .26f, .12f, 14).Move(0, 1.16f, -.1f);
        var toe = Ball(V(0, .26f, .58f), V(.25f, .22f, .2f));
        var heel = Ball(V(0, .24f, -.24f), .25f);
        pet.Add(cuff, trim);
        pet.Add(toe, trim);
        pet.Add(heel, trim);
    }

    private void Teapot()
    {
        Head(Ball(V(0, .55f, 0), V(.58f, .48f, .58f)), main, .58f, .44f);

        var lid = Forms.Dome(.36f, .16f, 14).Move(0, .95f, 0);
        var knob = Ball(V(0, 1.16f, 0), .09f);
        var spout = Rope([V(.5f, .45f, 0), V(.78f, .6f, 0), V(.95f, .95f, 0)], .13f, .1f, .07f);
        // Turned upright while still at the origin and only then moved, so that the turn does not
        // swing it around the pot.
        var handle = Ring(default, .24f, .06f).Turn(default, 90, 0, 0).Move(-.65f, .6f, 0);
        pet.Add(lid, trim);
        pet.Add(knob, trim);
        pet.Add(spout, main);
        pet.Add(handle, trim);
    }

    private void Candle()
    {
        var holder = Forms.Tube(.5f, .56f, .12f, .14f, 14);
        var flame = Ball(V(0, 1.35f, 0), V(.15f, .28f, .15f));
        Head(Drum(V(0, .55f, 0), .37f, .52f, .08f), main, .66f, .36f);
        pet.Add(holder, trim);
        pet.Add(flame, Dye.Fade(Yellow, Orange, V(0, 1.2f, 0), V(0, 1.6f, 0)));
    }

    private void Pebble() => Head(Clay.Melt(.3f, Ball(V(0, .42f, 0), V(.6f, .4f, .5f)), Ball(V(.15f, .6f, -.05f), .36f)), Coat, .5f, .44f);

    private void Rocket()
    {
        // At height 1.16 the body is about .35 wide, so a cone that starts at .37 closes over it
        // without a gap.
        var noseCone = Forms.Lathe([new(.37f, 1.16f), new(.22f, 1.48f), new(0, 1.72f)], 14);
        var exhaust = Cone(V(0, .25f, 0), V(0, -1, 0), .2f, .3f);
        Head(Ball(V(0, .8f, 0), V(.42f, .66f, .42f)), trim, .8f, .38f);
        pet.Add(noseCone, main);
        pet.Add(exhaust, Yellow);
        for (int i = 0; i < 3; i++)
        {
            // The sheet is flat, from z -.3 inside the body out to -.68. Turns of 0, 120 and 240
            // degrees put one fin straight behind and two at the sides, and leave the front free
            // for the face.
            var fin = Forms.Sheet(2, 2, .1f, (u, v) => V(0, .7f - v * .45f - u * .25f, -.3f - u * .38f)).Turn(default, 0, i * 120, 0);
            pet.Add(fin, main);
        }
    }

    private void Cannon()
    {
        var barrel = Forms.Tube(.3f, .34f, .85f, .12f, 14).Turn(default, 20, 0, 0).Move(0, .75f, .05f);
        // The centre is as high as the radius, .38, so the wheel just touches the ground.
        var wheel = Drum(default, .38f, .08f, .03f).Turn(default, 0, 0, 90).Move(.52f, .38f, 0);
        var hub = Ball(V(.6f, .38f, 0), .11f);
        Head(Ball(V(0, .55f, .1f), .46f), main, .55f, .4f);
        pet.Add(barrel, deep);
        pet.Pair(wheel, trim);
        pet.Pair(hub, Gold);
    }

    private void Popcorn()
    {
        var bag = Block(V(0, .46f, 0), V(.44f, .46f, .34f), .05f);
        // The outer stripes wrap the sides, but the inner ones reach only from z -.5 to -.1: they
        // show on the back and keep clear of the face.
        var stripes = bag.Grow(.015f).Keep(Clay.Join(Block(V(.42f, .46f, 0), V(.08f, .5f, .5f)), Block(V(.12f, .46f, -.3f), V(.06f, .5f, .2f))).Mirror());
        // A spread of 1 stops at level, so the kernels heap upwards and none is pushed down into
        // the bag.
        var corn = Clay.Join([.. Spread(14, 1).Select(way => Ball(V(0, .95f, 0) + way * V(.4f, .28f, .28f), .17f))]);
        Head(bag, trim, .48f, .4f);
        pet.Add(stripes, main);
        pet.Add(corn, Dye.Mix(Yellow, White, .6f));
    }

    private void Ghost()
    {
        // The float keeps the seven steps even at about 51.4 degrees; whole numbers would lose the
        // fraction.
        var wisps = Enumerable.Range(0, 7).Select(i => Ball(V(0, .2f, .36f), .17f).Turn(default, 0, i * 360f / 7, 0));
        Head(Clay.Melt(.1f, [Limb(V(0, .98f, 0), V(0, .55f, 0), .48f, .46f), .. wisps]), main, .98f, .44f);

        var arm = Limb(V(.4f, .8f, .1f), V(.72f, .88f, .25f), .12f, .08f);
        var lantern = Ball(V(.76f, .56f, .28f), .18f);
        var lanternLid = Forms.Dome(.16f, .14f, 8).Move(.76f, .68f, .28f);
        pet.Add(arm, main);
        pet.Add(lantern, trim);
        pet.Add(lanternLid, Bronze);
    }

    private void Gift()
    {
        Head(Block(V(0, .68f, 0), V(.48f, .4f, .44f), .06f), main, .66f, .42f);

        var lid = Block(V(0, 1.1f, 0), V(.54f, .1f, .5f), .04f);
        var ribbon = Block(V(0, .68f, 0), V(.5f, .42f, .1f), .02f);
        var bow = Ring(default, .17f, .07f).Turn(default, 90, 0, 0).Move(.2f, 1.36f, 0);
        pet.Add(lid, trim);
        pet.Add(ribbon, trim);
        pet.Pair(bow, trim);
        Legs(.22f, .35f, .06f, trim, 0);
        TwoFeet(.24f, trim);
    }
}
