/*
 * Forges the bladed weapons, the spear and the shield, one method for each kind, run on a fresh
 * Smith by the craft table. A method models its weapon upright along y with the grip around the
 * origin and adds coloured solids to the shared weapon sculpture, which is meshed and laid along z
 * only after the method returns. Sizes come from grow, which runs from 1 at grade 1 to 1.25 at
 * grade 6, and tests on grade add parts or change the outline. Handle, Stone, Horns, Wings and
 * Tassel add to the sculpture themselves, while Horn, Curve, Hoop and Eyelet only return a solid
 * that the caller must add.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Weapons;

/// <summary>What cuts, stabs and parries.</summary>
internal sealed partial class Smith
{
    private void Sword()
    {
        // The blade grows from 1.75 by .15 at grade 1 to about 2.19 by .19 at grade 6, but the
        // horns and stones below keep fixed places.
        float length = 1.75f * grow, width = .15f * grow;
        var edges = Forms.Blade(length, .28f, width * .92f, width * .86f, width * .86f, width, width * 1.04f, 0).Move(0, .24f, 0);
        var rib = Forms.Blade(length * .72f, .8f, width * .30f, width * .28f, width * .22f, 0).Move(0, .26f, 0);
        Handle(-.20f, .22f, .05f);
        weapon.Add(edges, Upward(shine, blade, .2f, .9f));
        weapon.Add(rib, shine);

        // Only the arm toward +x is modelled, melted into one piece with its end ball; Mirror
        // supplies the other arm.
        var guard = Clay.Melt(.05f, Limb(V(0, .26f, 0), V(.32f * grow, .32f, 0), .075f, .06f), Ball(V(.34f * grow, .33f, 0), .08f)).Mirror();
        var pommel = Ball(V(0, -.26f, 0), .085f);
        weapon.Add(guard, fitting);
        Stone(V(0, .27f, .07f), .075f);
        Stone(V(0, .27f, -.07f), .075f);
        weapon.Add(pommel, grade > 2 ? gem : fitting);

        if (grade > 2) Horns(V(.10f, .30f, 0), V(.26f, .52f, 0), V(.22f, .86f, 0), .07f, fitting);
        if (grade > 4) Horns(V(.13f, 1.05f, 0), V(.30f, 1.18f, 0), V(.32f, 1.44f, 0), .07f, shine);
        // This is called at any grade, because Wing returns at once below Finest.
        Wings(V(.2f, .3f, 0), .7f);
    }

    private void Katana()
    {
        Handle(-.30f, .28f, .05f);
        // The third grade changes the outline here: grades 1 and 2 get the slim blade, the rest
        // the crescent.
        if (grade < 3) SlenderBlade();
        else MoonBlade();
        var guard = Forms.Lathe([new(.17f, -.025f), new(.17f, .025f)], grade > 3 ? 6 : 14, depth: .8f).Move(0, .29f, 0);
        var pommel = Hoop(.06f, .07f, .04f, 8).Move(0, -.33f, 0);
        weapon.Add(guard, fitting);
        weapon.Add(pommel, fitting);

        if (grade > 1) Tassel(V(.03f, -.32f, 0));
        if (grade > 3) Horns(V(.12f, .30f, 0), V(.24f, .40f, 0), V(.26f, .62f, 0), .05f, fitting);
        if (grade > 4) Stone(V(0, .38f, .05f), .07f);
        Wings(V(.08f, .3f, 0), .55f);
    }

    /// <summary>
    /// Warp works on the height after the Move, so the shift along x follows the weapon's own y: a
    /// point at .30 moves by only .005 and stays in the guard, while one at 2.15, the tip at grade
    /// 1, moves by about .25.
    /// </summary>
    private void SlenderBlade()
    {
        // The edge looks to -x and the back bends away from it.
        var steel = Forms.Blade(1.85f * grow, .30f, .085f, .085f, .085f, .088f, .09f, .085f, 0).Move(0, .30f, 0)
            .Warp(p => p with { X = p.X + p.Y * p.Y * .055f });
        // Both ends of the fade share one height, so the colour changes across the blade, not
        // along it.
        weapon.Add(steel, Dye.Fade(shine, blade, V(.09f, 1, 0), V(-.02f, 1, 0)));
    }

    /// <summary>A crescent that swells toward its tip, with a hook on its back.</summary>
    private void MoonBlade()
    {
        // Only heights grow with the grade. The tip rises from about 2.06 at grade 3 to 2.34 at
        // grade 6, while its sideways reach stays .72.
        Vector3 P(float x, float y) => V(x, y * grow, 0);
        // Each path point needs its own width in the second list; the closing 0 draws the end to a
        // point.
        var crescent = Curve([P(.02f, .26f), P(-.02f, .70f), P(.06f, 1.15f), P(.28f, 1.56f), P(.72f, 1.87f)], [.085f, .12f, .17f, .17f, 0]);
        var hook = Curve([P(.10f, .96f), P(.30f, 1.02f), P(.46f, 1.24f)], [.12f, .10f, 0]);
        var steel = Dye.Fade(shine, blade, V(.16f, 1, 0), V(-.10f, 1, 0));
        weapon.Add(crescent, steel);
        weapon.Add(hook, steel);
    }

    private void Dagger()
    {
        // The sine pushes the blade sideways by at most .045. At grade 1 it leans to +x up to a
        // height of about .98, where 3.2 times y passes pi, and to -x from there to the tip at
        // 1.15.
        var wavyBlade = Forms.Blade(.95f * grow, .30f, .10f, .14f, .135f, .11f, .07f, 0).Move(0, .20f, 0)
            .Warp(p => p with { X = p.X + MathF.Sin(p.Y * 3.2f) * .045f });
        var upperGuard = Horn(V(.02f, .19f, 0), V(.17f, .20f, 0), V(.28f, .36f, 0), .065f);
        var lowerGuard = Horn(V(-.02f, .19f, 0), V(-.17f, .18f, 0), V(-.27f, .04f, 0), .065f);
        var pommel = Eyelet(.085f, .04f, .035f, 10).Move(0, -.25f, -.02f);
        Handle(-.17f, .17f, .05f);
        weapon.Add(wavyBlade, Upward(shine, blade, .25f, .8f));
        weapon.Add(upperGuard, fitting);
        weapon.Add(lowerGuard, fitting);
        Stone(V(0, .20f, .06f), .06f, GemAfter(0x8ee04a));
        weapon.Add(pommel, fitting);

        // Both barbs are shaped at every grade but count only once added: the first from grade 3,
        // the higher one on the other side from grade 5.
        var barb = Horn(V(.12f, .55f, 0), V(.22f, .66f, 0), V(.20f, .88f, 0), .06f);
        var secondBarb = Horn(V(-.12f, .70f, 0), V(-.22f, .80f, 0), V(-.20f, 1.0f, 0), .055f);
        if (grade > 2) weapon.Add(barb, shine);
        if (grade > 4) weapon.Add(secondBarb, shine);
        Wings(V(.1f, .18f, 0), .5f);
    }

    private void Kunai()
    {
        float length = 1.05f * grow;
        var steel = Upward(grade < 3 ? 0x6a7290 : shine, blade, .25f, .85f);
        Handle(-.20f, .20f, .045f);
        // The cases are tried in order, so they split the grades into 1 and 2, 3 and 4, 5 alone,
        // and Finest.
        switch (grade)
        {
            case < 3:
                var leaf = Forms.Blade(length, .26f, .045f, .19f, .15f, .11f, .06f, 0).Move(0, .18f, 0);
                var rib = Forms.Blade(length * .8f, .9f, .03f, .06f, .04f, 0).Move(0, .22f, 0);
                weapon.Add(leaf, steel);
                weapon.Add(rib, shine);
                break;
            case < 5:
                var middleProng = Forms.Blade(length, .5f, .07f, .09f, .08f, 0).Move(0, .18f, 0);
                weapon.Add(middleProng, steel);
                foreach (int s in BothSides)
                {
                    // Multiplying x by s mirrors the prong. Its tip stands at .78 for grade 3 and
                    // 1.04 for grade 4, below the middle prong's in both cases.
                    var prong = Curve([V(0, .22f, 0), V(.32f * s, .3f, 0), V(.3f * s, .65f, 0), V(.44f * s, grade * .26f, 0)], [.06f, .07f, .07f, 0]);
                    weapon.Add(prong, fitting);
                }
                break;
            case < Finest:
                var sickle = Curve([V(0, .18f, 0), V(.3f, .6f, 0), V(.2f, 1.15f, 0), V(-.3f, 1.3f, 0), V(-.62f, .95f, 0)], [.06f, .14f, .18f, .14f, 0]);
                weapon.Add(sickle, steel);
                break;
            default:
                var throwingStar = Forms.Loft(Forms.Star(4, .78f, .24f), (0, .1f), (1, 0), (0, -.1f)).Turn(default, 0, 0, 45).Move(0, .72f, 0);
                var wheel = Eyelet(.46f, .08f, .08f, 14).Move(0, .7f, -.04f);
                weapon.Add(throwingStar, steel);
                weapon.Add(wheel, fitting);
                break;
        }

        var pommel = Eyelet(.12f, .05f, .045f, 12).Move(0, -.31f, -.025f);
        var ribbon = Forms.Strand([V(0, -.38f, 0), V(.10f, -.55f, .03f), V(.10f, -.78f, 0), V(.22f, -1.0f, .05f)],
            [.04f, .07f, .08f, .07f], .25f, V(0, -.6f, -5), 6, 7);
        weapon.Add(pommel, fitting);
        weapon.Add(ribbon, 0x3cc8b0);
        if (grade > 4) Stone(V(0, .24f, .06f), .08f);
    }

    private void Axe()
    {
        // The haft starts at .28, a little below the handle's upper end at .30, so that no gap
        // opens between them.
        var haft = Forms.Lathe([new(.05f, .28f), new(.055f, 1.25f)], 8);
        Handle(-.22f, .30f, .06f);
        weapon.Add(haft, Dye.Mix(grip, 0xc8935a, .45f));

        float size = .95f * grow;
        Vector2[] crescent =
        [
            new(-.02f, .16f), new(-.22f, .20f), new(-.40f, .46f), new(-.56f, .50f), new(-.66f, .24f), new(-.70f, 0),
            new(-.66f, -.26f), new(-.54f, -.56f), new(-.38f, -.42f), new(-.22f, -.18f), new(-.02f, -.14f),
        ];
        var frontBit = Plate([.. crescent.Select(p => p * size)], .055f, .11f).Move(0, 1.02f, 0);
        // Negating x mirrors the crescent but also reverses the direction in which its points run;
        // Reverse restores the direction that the front bit has.
        var backBit = Plate([.. crescent.Select(p => new Vector2(-p.X, p.Y) * size * .82f).Reverse()], .05f, .10f).Move(0, 1.02f, 0);
        var beak = Plate([new(.02f, .13f), new(.30f, .17f), new(.46f, .02f), new(.30f, -.10f), new(.02f, -.11f)], .05f, .08f).Move(0, 1.02f, 0);
        weapon.Add(frontBit, Dye.Fade(blade, shine, V(-.62f * size, 1, 0), V(-.25f * size, 1, 0)), cell: .03f);
        if (grade < 3) weapon.Add(beak, shine, cell: .03f);
        else weapon.Add(backBit, Dye.Fade(blade, shine, V(.5f * size, 1, 0), V(.2f, 1, 0)), cell: .03f);

        var socket = Hoop(.105f, .34f, .06f, 8).Move(0, .85f, 0);
        // Only the point of the spike depends on the grade: it stands .18 above the base at grade
        // 1 and .38 at grade 6.
        var spike = Forms.Lathe([new(.08f, 0), new(.07f, .08f), new(0, .14f + grade * .04f)], 8).Move(0, 1.22f, 0);
        var pommel = Ball(V(0, -.26f, 0), .085f);
        weapon.Add(socket, fitting);
        weapon.Add(spike, fitting);
        weapon.Add(pommel, fitting);

        foreach (int s in BothSides) Stone(V(0, 1.02f, .10f * s), .08f, GemAfter(0xff7a3a));
        // These two horns differ only in the z of their roots. Both curve over the front bit, so
        // Horns, which mirrors x, would not do.
        if (grade > 4)
            foreach (int s in BothSides) weapon.Add(Horn(V(0, 1.2f, .03f * s), V(-.20f, 1.50f, 0), V(-.05f, 1.82f, 0), .08f), fitting);
        Wings(V(.1f, 1.3f, 0), .7f);
    }

    private void Spear()
    {
        var shaft = Forms.Lathe([new(.045f, -1.15f), new(.05f, 0), new(.045f, 1.5f)], 8);
        var butt = Forms.Lathe([new(0, -1.42f), new(.06f, -1.18f), new(.07f, -1.10f)], 8);
        var socket = Forms.Tube(.09f, .11f, .16f, .05f, 8).Move(0, 1.38f, 0);
        weapon.Add(shaft, Dye.Mix(enamel, Paint.Pitch, .25f));
        // The handle is slightly thicker than the shaft, about .056 at its ends against .05 at
        // most, so it shows around the shaft that runs through it.
        Handle(-.20f, .20f, .062f);
        weapon.Add(butt, fitting);
        weapon.Add(socket, fitting);
        foreach (int s in BothSides) Stone(V(0, 1.50f, .09f * s), .08f, GemAfter(0x38d8c8));
        if (grade > 1) Tassel(V(.04f, 1.34f, 0));

        var steel = Upward(shine, blade, 1.6f, 2.2f);
        // Finest swaps the whole head, so Spearhead sees only grades 1 to 5 and its default case
        // means grade 5.
        if (grade == Finest) Lance(steel);
        else Spearhead(steel);
    }

    private void Spearhead(Dye steel)
    {
        var leaf = Forms.Blade(1.05f * grow, .30f, .06f, .17f, .185f, .13f, .07f, 0).Move(0, 1.55f, 0);
        weapon.Add(leaf, steel);
        foreach (int s in BothSides)
            switch (grade)
            {
                case < 3:
                    var fin = Horn(V(.05f * s, 1.48f, 0), V(.30f * s * grow, 1.56f, 0), V(.34f * s * grow, 1.98f, 0), .10f);
                    weapon.Add(fin, fitting);
                    break;
                case < 5:
                    var prong = Curve([V(0, 1.42f, 0), V(.5f * s, 1.55f, 0), V(.5f * s, 2.05f, 0), V(.66f * s, 2.55f, 0)], [.09f, .1f, .15f, 0]);
                    var hook = Horn(V(.05f * s, 1.40f, 0), V(.36f * s, 1.22f, 0), V(.5f * s, .8f, 0), .12f);
                    weapon.Add(prong, steel);
                    // Grades 3 and 4 share the prongs; the hooks that bend back down the shaft are
                    // for grade 4 alone.
                    if (grade == 4) weapon.Add(hook, fitting);
                    break;
                default:
                    var halberd = Curve([V(.4f * s, .9f, 0), V(.62f * s, 1.25f, 0), V(.4f * s, 1.5f, 0), V(.62f * s, 1.75f, 0), V(.45f * s, 2.2f, 0)],
                        [0, .18f, .4f, .18f, 0]);
                    weapon.Add(halberd, steel);
                    break;
            }
    }

    private void Lance(Dye steel)
    {
        // The cone begins at .3, just above the grip, and ends at the same height as Spearhead's
        // leaf would, about 2.86 at this grade.
        var cone = Forms.Lathe([new(.08f, .3f), new(.42f, .36f), new(.25f, .7f), new(0, 1.55f + 1.05f * grow)], 10);
        weapon.Add(cone, steel);
        for (int i = 0; i < 3; i++)
        {
            // The radius drops by .056 for each .5 of height, nearly the cone's own taper, so each
            // band stays just outside it: .24 against about .22 at the first, .128 against about
            // .106 at the last.
            var band = Forms.Tube(.24f - i * .056f, .23f - i * .056f, .08f, .06f, 10).Move(0, .95f + i * .5f, 0);
            weapon.Add(band, fitting);
        }
        Wings(V(.25f, .45f, 0), 1);
    }

    /// <summary>It bulges toward -z, which is outside once it is laid down.</summary>
    private void Shield()
    {
        float size = .74f * grow;
        // Dividing by 28 stops t short of 1, which would repeat the first point of the closed
        // outline.
        Vector2[] outline = [.. Enumerable.Range(0, 28).Select(i => Heater(i / 28f) * size)];
        // Each pair is a scale of the outline and a z, so the field narrows to nothing at -.17 and
        // forms the bulge.
        var field = Forms.Loft(outline, (.9f, 0), (.9f, -.05f), (.6f, -.12f), (.3f, -.155f), (0, -.17f));
        var rim = Forms.Loft(outline, (.86f, .03f), (1, .03f), (1.02f, -.03f), (.97f, -.085f), (.88f, -.10f), (.84f, -.02f));
        var star = Forms.Loft(Forms.Star(4, .36f * grow, .12f * grow), (1, -.08f), (1, -.17f), (0, -.25f)).Move(0, .06f, 0);
        var strap = Hoop(.13f, .07f, .04f, 10).Turn(default, 0, 0, 90).Move(.035f, 0, .02f);
        weapon.Add(field, Shaded(enamel, 0x1a1040, .3f, -size, size * .6f));
        weapon.Add(rim, fitting);
        weapon.Add(star, grade > 1 ? fitting : blade);
        Stone(V(0, .06f, -.24f), .10f, GemAfter(Paint.Red));
        weapon.Add(strap, grip);

        if (grade > 2) Horns(V(.56f * size, .70f * size, -.05f), V(.95f * size, 1.05f * size, 0), V(1.05f * size, 1.5f * size, .04f), .11f, fitting);
        if (grade > 4)
            foreach (int s in BothSides) Stone(V(.34f * s * size, -.35f * size, -.17f), .08f, 0x5fe0f4);
        Wings(V(.7f, .1f, -.05f), .7f);
    }

    /// <summary>A shield's outline: flat on top with a little peak, drawn together to a point below.</summary>
    private static Vector2 Heater(float t)
    {
        float turn = t * MathF.Tau, x = MathF.Sin(turn), y = MathF.Cos(turn);
        // At t = 0 this gives the peak, (0, .90). Once x is beyond about .45 to either side the
        // peak's term is 0 and the top lies flat at .78.
        if (y > .35f) return new(x * .92f + MathF.Sign(x) * .08f * MathF.Min(1, MathF.Abs(x) * 4), .78f + .12f * MathF.Max(0, 1 - MathF.Abs(x) * 2.2f));
        // This runs from 0 where the top ends to 1 at the lowest point, taking the height from .78
        // to -1.20 and the half width from .95 to 0. The top branch arrives with about .94, so the
        // two meet almost without a step.
        float down = (.35f - y) / 1.35f;
        return new(MathF.Sign(x) * (1 - MathF.Pow(down, 2.1f)) * .95f, .78f - 1.98f * down);
    }

    /// <summary>
    /// All points are offsets from the given place, so the tassel hangs alike wherever it is tied.
    /// Neither its size nor its colour follows the grade.
    /// </summary>
    private void Tassel(Vector3 at) =>
        weapon.Add(Forms.Strand([at, at + V(.10f, -.12f, .02f), at + V(.13f, -.38f, 0)], [.025f, .05f, .06f], .8f, at + V(0, 0, -5), 6, 4), 0xe0343c);
}
