using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art.Pets;

internal sealed partial class Zoo
{
    private Fit Woodpecker(bool isOnSpring)
    {
        Head(Ball(V(0, 1.1f, .12f), V(.36f, .34f, .34f)), main, 1.12f, .38f);
        Marking(Ball(V(0, 1.06f, .22f), V(.32f, .24f, .27f)), Cream);
        pet.Add(Ball(V(0, .62f, -.05f), V(.32f, .34f, .32f)), Coat).Add(Ball(V(0, .6f, .1f), V(.22f, .26f, .22f)), Cream)
            .Add(Cone(V(0, 1.02f, .42f), V(0, 0, 1), .09f, isOnSpring ? .28f : .7f), Bill);
        for (int i = -1; i <= 1; i++) pet.Add(Cone(V(0, .5f, -.25f), V(i * .35f, isOnSpring ? .7f : -.5f, -1), .12f, .75f), deep);
        if (isOnSpring)
            for (int i = 0; i < 4; i++) pet.Add(Forms.Tube(.2f, .2f, .04f, .05f, 10).Turn(default, 0, 0, i % 2 * 20 - 10).Move(0, .04f + i * .08f, 0), Silver);
        else
        {
            for (int i = 0; i < 3; i++) pet.Add(Cone(V(0, 1.32f - i * .08f, .1f - i * .1f), V(0, 1 - i * .35f, -.5f), .13f, .6f), trim);
            Legs(.12f, .35f, .04f, Bill, .02f);
            TwoFeet(.14f, Bill);
        }
        return new(V(0, 1.43f, .14f), V(0, .84f, .04f), .25f, V(0, .3f, -.55f));
    }

    private Fit Owl()
    {
        Head(Clay.Melt(.3f, Ball(V(0, .52f, 0), V(.5f, .48f, .44f)), Ball(V(0, .95f, .02f), V(.54f, .36f, .42f))), Coat, .92f, .52f);
        Marking(Ball(V(.22f, .97f, .34f), V(.27f, .27f, .14f)).Mirror(), trim);
        pet.Pair(Cone(V(.34f, 1.15f, .05f), V(.8f, 1, 0), .17f, .45f), deep).Add(Cone(V(0, .88f, .44f), V(0, -.8f, 1), .07f, .2f), Bill)
            .Add(Ball(V(0, .42f, .22f), V(.32f, .28f, .25f)), Cream).Add(Cone(V(0, .3f, -.3f), V(0, -.3f, -1), .24f, .45f), deep);
        TwoFeet(.2f, Bill);
        return new(V(0, 1.32f, .02f), V(0, .6f, 0), .5f, V(0, .1f, -.7f));
    }

    private Fit Pelican()
    {
        Head(Ball(V(0, 1.45f, .2f), V(.31f, .28f, .28f)), main, 1.49f, .33f);
        pet.Add(Ball(V(0, .52f, -.15f), V(.38f, .32f, .52f)), Coat).Add(Rope([V(0, .6f, .15f), V(0, .95f, .05f), V(0, 1.35f, .15f)], .18f, .12f, .14f), main)
            .Add(Forms.Strand([V(0, 1.38f, .4f), V(0, 1.36f, .8f), V(0, 1.28f, 1.2f)], [.16f, .17f, .04f], .35f, V(0, -9, 0)), trim)
            .Add(Ball(V(0, 1.16f, .7f), V(.16f, .22f, .36f)), Straw).Add(Cone(V(0, .6f, -.55f), V(0, .5f, -1), .18f, .4f), Grey);
        Legs(.15f, .3f, .04f, trim, 0);
        TwoFeet(.17f, trim);
        return new(V(0, 1.72f, .18f), V(0, .88f, .07f), .17f, V(0, .82f, -.6f));
    }

    private Fit Penguin()
    {
        Head(Clay.Melt(.3f, Ball(V(0, .5f, 0), V(.44f, .48f, .4f)), Ball(V(0, 1.08f, .02f), .33f)), main, 1.06f, .36f);
        Marking(Clay.Melt(.1f, Ball(V(.12f, 1.08f, .2f), .2f).Mirror(), Ball(V(0, .54f, .16f), V(.34f, .42f, .31f))), trim);
        pet.Add(Cone(V(0, .98f, .36f), V(0, -.1f, 1), .08f, .22f), Bill).Add(Cone(V(0, .2f, -.3f), V(0, -.3f, -1), .18f, .35f), main)
            .Pair(Cone(V(.22f, 1.25f, .12f), V(1, .5f, -.3f), .06f, .32f), Yellow);
        TwoFeet(.2f, Bill, .26f);
        return new(V(0, 1.42f, .02f), V(0, .8f, .02f), .37f, V(0, .15f, -.62f));
    }

    private Fit Duck()
    {
        Head(Ball(V(0, .95f, .28f), V(.37f, .35f, .35f)), main, .98f, .38f);
        pet.Add(Clay.Melt(.2f, Ball(V(0, .4f, -.08f), V(.46f, .32f, .56f)), Limb(V(0, .45f, -.45f), V(0, .8f, -.78f), .22f, .05f)), Coat)
            .Add(Ball(V(0, .85f, .66f), V(.21f, .06f, .2f)), trim).Add(Cone(V(0, 1.25f, .28f), V(.3f, 1, -.3f), .06f, .24f), main);
        TwoFeet(.2f, trim, .26f);
        return new(V(0, 1.3f, .26f), V(0, .66f, .22f), .28f, V(0, .78f, -.5f));
    }

    private Fit Toad()
    {
        var trunk = Clay.Melt(.12f, Ball(V(0, .5f, 0), V(.62f, .44f, .54f)), Ball(V(.27f, .95f, .24f), .22f).Mirror());
        Head(trunk, Dye.Fade(trim, main, V(0, .2f, .3f), V(0, .6f, 0)), .68f, .6f);
        pet.Pair(Ball(V(.58f, .28f, -.22f), V(.22f, .27f, .34f)), main);
        foreach (var way in Spread(12, .9f).Where(way => way.Z < 0))
            pet.Add(Forms.Dome(.09f, .06f, 7).Stand(V(0, .5f, 0) + way * V(.6f, .43f, .53f), way), trim);
        Legs(.36f, .35f, .09f, main, .34f);
        TwoFeet(.68f, deep, .28f);
        return new(V(0, 1.08f, -.05f), V(0, .34f, 0), .56f, V(0, .1f, -.9f));
    }

    private Fit Crab()
    {
        var claw = Ball(V(.86f, .84f, .45f), V(.24f, .3f, .17f)).Cut(Block(V(.86f, 1.08f, .45f), V(.05f, .22f, .3f)));
        Head(Ball(V(0, .5f, 0), V(.66f, .36f, .46f)), Dye.Fade(trim, main, V(0, .15f, 0), V(0, .45f, 0)), .68f, .6f);
        Marking(Clay.Join(Ball(V(.265f, .98f, .2f), .2f), Limb(V(.22f, .6f, .15f), V(.26f, .9f, .18f), .07f, .07f)).Mirror(), main);
        pet.Pair(Limb(V(.55f, .5f, .2f), V(.84f, .62f, .42f), .09f, .08f), main).Pair(claw, trim);
        for (int i = 0; i < 3; i++) pet.Pair(Rope([V(.5f, .4f, -i * .12f), V(.82f, .4f, -i * .22f), V(.95f, 0, -i * .28f)], .07f, .07f, .02f), deep);
        return new(V(0, 1, -.12f), V(0, .34f, 0), .55f, V(0, .15f, -.85f));
    }

    private Fit Turtle()
    {
        Head(Clay.Melt(.15f, Ball(V(0, .68f, .68f), V(.34f, .31f, .3f)), Limb(V(0, .36f, .5f), V(0, .2f, -.8f), .18f, .06f)),
            Dye.Mix(main, Lime, .6f), .68f, .35f);
        pet.Add(Forms.Dome(.62f, .6f, 14).Move(0, .3f, -.15f), deep).Add(Forms.Tube(.68f, .66f, .12f, .1f, 14).Move(0, .22f, -.15f), Straw);
        foreach (var way in Spread(10, .8f)) pet.Add(Forms.Lathe([new(.22f, -.04f), new(.16f, .07f)], 6).Stand(V(0, .3f, -.15f) + way * .57f, way), trim);
        Legs(.44f, .28f, .13f, main, .2f, -.5f);
        return new(V(0, .99f, .66f), V(0, .4f, .58f), .24f, V(0, 1.05f, -.55f));
    }

    private Fit Snail()
    {
        var shell = V(0, .74f, -.25f);
        Head(Clay.Melt(.2f, Ball(V(0, .74f, .58f), .32f), Limb(V(0, .24f, .45f), V(0, .1f, -.9f), .24f, .08f)), main, .74f, .34f);
        pet.Add(Ball(shell, V(.32f, .56f, .56f)), trim).Pair(Cone(V(.14f, .98f, .56f), V(.4f, 1, 0), .05f, .45f), main)
            .Pair(Ball(V(.3f, 1.38f, .56f), .08f), trim);
        var whorl = Enumerable.Range(0, 11)
            .Select(i => shell + V(.33f - i * i * .0014f, MathF.Sin(i * 1.1f) * i * .046f, MathF.Cos(i * 1.1f) * i * .046f)).ToArray();
        pet.Pair(Rope(whorl, [.. whorl.Select(_ => .05f)]), Cream);
        return new(V(0, 1.06f, .58f), V(0, .44f, .52f), .26f, V(0, .2f, -.2f));
    }

    private Fit Jellyfish()
    {
        var bell = Ball(V(0, .85f, 0), V(.6f, .58f, .6f)).Below(V(0, .68f, 0), V(0, -1, 0), .05f);
        Head(bell, Dye.Fade(trim, main, V(0, .7f, 0), V(0, 1.2f, 0)), 1, .44f);
        for (int i = 0; i < 8; i++)
            pet.Add(Rope([V(0, .75f, .4f), V(.06f, .48f, .5f), V(-.05f, .25f, .38f), V(0, .02f, .55f)], .1f, .08f, .07f, .02f).Turn(default, 0, i * 45, 0),
                trim);
        return new(V(0, 1.42f, 0), V(0, .66f, 0), .54f, V(0, .15f, -.8f));
    }
}
