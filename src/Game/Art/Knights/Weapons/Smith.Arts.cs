using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Weapons;

internal sealed partial class Smith
{
    private void Staff()
    {
        front = Front.Out;
        float size = grow;
        weapon.Add(Forms.Lathe([new(.035f, -1.0f), new(.045f, 0), new(.05f, 1.25f)], 8), Dye.Fade(Dye.Mix(grip, Paint.Blank, .25f), enamel, V(0, -1, 0), V(0, 1.2f, 0)));
        Handle(-.20f, .20f, .06f);
        weapon.Add(Forms.Lathe([new(0, -1.16f), new(.06f, -1.0f), new(.05f, -.94f)], 8), fitting);
        weapon.Add(Forms.Tube(.08f, .11f, .12f, .05f, 8).Move(0, 1.14f, 0), fitting);
        // A crystal, held by a fork at first, then by the moon, a star and the sun.
        int ice = grade == 1 ? 0x66d8ff : gem;
        var crystal = Forms.Lathe([new(0, -.32f), new(.15f, -.04f), new(.13f, .14f), new(0, .40f)], 6, crease: .97f).Move(0, 1.68f, 0);
        weapon.Add(crystal, Dye.Fade(ice, Dye.Mix(ice, Paint.Blank, .75f), V(0, 1.4f, 0), V(0, 2.05f, 0)));
        switch (grade)
        {
            case < 3:
                foreach (int s in Sides)
                {
                    Curve([V(0, 1.24f, 0), V(.30f * s * size, 1.40f, 0), V(.36f * s * size, 1.78f, 0), V(.16f * s * size, 2.08f, 0)],
                        [.07f, .085f, .075f, 0], fitting);
                    if (grade > 1) Stone(V(.36f * s * size, 1.66f, 0), .072f, ice);
                }
                break;
            case < 5:
                Curve([V(-.55f, 1.45f, 0), V(0, 1.22f, 0), V(.52f, 1.65f, 0), V(.25f, 2.25f, 0), V(-.42f, 2.25f, 0)], [0, .15f, .22f, .15f, 0], fitting);
                if (grade == 4) for (int i = 0; i < 3; i++) Stone(V(-.6f, 1.25f - i * .26f, 0), .13f, ice);
                break;
            case < Finest:
                weapon.Add(Forms.Rim(Forms.Star(5, .72f, .4f), .12f, .1f).Move(0, 1.66f, 0), fitting);
                break;
            default:
                weapon.Add(Forms.Tube(.5f, .5f, .1f, .1f, 16).Turn(default, 90, 0, 0).Move(0, 1.7f, -.05f), fitting);
                for (int i = -4; i <= 4; i++)
                    weapon.Add(Forms.Blade(.34f, .4f, .12f, 0).Move(0, .48f, 0).Turn(default, 0, 0, i * 32).Move(0, 1.7f, 0), i % 2 == 0 ? fitting : shine);
                Wings(V(.05f, .85f, 0), .6f);
                break;
        }
    }

    private void Book()
    {
        front = Front.In;
        // Held open by its back; the pages look up.
        float w = .46f * grow, h = .62f * grow;
        foreach (int s in Sides)
        {
            // Open at a wide angle, pages swelling toward the spine.
            Vector3 Leaf(float u, float v, float lift) => V((u * w + .02f) * s, (v * 2 - 1) * h, .10f * u * u + lift);
            weapon.Add(Forms.Sheet(5, 2, .05f, (u, v) => Leaf(u * 1.08f, v * 1.08f - .04f, -.045f)), enamel);
            weapon.Add(Forms.Sheet(6, 2, .10f, (u, v) => Leaf(u * .97f, v * .94f + .03f, .035f + .055f * MathF.Sin(MathF.Sqrt(u) * 3.1f))), Paint.Cream);
            for (int i = 0; i < 2; i++) weapon.Add(Forms.Lathe([new(.10f, -.03f), new(.10f, .03f)], 3).Turn(default, 90, 0, 0).Move(w * 1.02f * s, h * .96f * (i * 2 - 1), .05f), fitting);
            for (int i = 0; i < 5; i++) weapon.Add(Block(V(w * .52f * s, h * (.55f - i * .27f), .135f), V(w * (i == 4 ? .18f : .30f), .022f, .02f)), Dye.Mix(0x8a6a9a, enamel, .3f), cell: .03f);
        }
        weapon.Add(Forms.Lathe([new(.055f, -h * 1.05f), new(.055f, h * 1.05f)], 8), fitting);
        weapon.Add(Forms.Strand([V(0, h * .9f, .12f), V(.03f, 0, .16f), V(.02f, -h * 1.1f, .08f), V(.06f, -h * 1.45f, .02f)], [.035f, .035f, .035f, .03f], .3f, V(0, 0, -5), 4, 6), Paint.Red);
        Stone(V(w * .55f, 0, -.09f), .10f);
        Stone(V(-w * .55f, 0, -.09f), .10f);
        if (grade > 2) for (int i = 0; i < 3; i++) Stone(V((i - 1) * .26f, .16f * MathF.Abs(i - 1) + .05f, .48f - .10f * MathF.Abs(i - 1)), .06f + grade * .01f);
        if (grade > 4) foreach (int s in Sides) Horn(V(w * 1.0f * s, h * .5f, .06f), V(w * 1.4f * s, h * .9f, .10f), V(w * 1.5f * s, h * 1.5f, .16f), .09f, fitting);
        Wings(V(w, -.2f, 0), .7f);
    }

    private void Rifle()
    {
        front = Front.Side;
        float length = 1.75f * grow;
        int wood = Dye.Mix(Paint.Copper, enamel, (grade - 1) * .12f), steel = grade > 1 ? shine : 0x7a88a6;
        // The stock goes back and down, the barrel forward; the grip is in the hand.
        weapon.Add(Clay.Melt(.06f, Limb(V(.06f, .02f, 0), V(-.02f, -.52f, 0), .07f, .09f), Block(V(-.07f, -.66f, 0), V(.16f, .14f, .06f), .05f)), wood);
        weapon.Add(Block(V(.10f, .24f, 0), V(.10f, .30f, .075f), .04f), steel);
        weapon.Add(Block(V(.055f, .78f, 0), V(.065f, .42f, .065f), .04f), wood);
        weapon.Add(Forms.Lathe([new(.055f, 0), new(.055f, length - .22f), new(.09f, length - .20f), new(.10f, length - .02f), new(.055f, length)], 10).Move(.14f, .45f, 0), Dye.Mix(steel, Paint.Pitch, .25f));
        foreach (float y in (float[])[.58f, 1.05f]) weapon.Add(Forms.Tube(.10f, .10f, .07f, .06f, 10).Move(.12f, y, 0), fitting);
        weapon.Add(Forms.Tube(.09f, .09f, .05f, .03f, 10).Turn(default, 90, 0, 0).Move(-.04f, .14f, -.025f), fitting);
        // A brass sight on top, longer with every grade.
        weapon.Add(Forms.Lathe([new(.05f, 0), new(.065f, .06f), new(.05f, .12f), new(.05f, .28f + grade * .03f), new(.075f, .36f + grade * .03f)], 10).Move(.28f, .12f, 0), fitting);
        weapon.Add(Ball(V(.28f, .49f + grade * .03f, 0), V(.055f, .03f, .055f)), gem);
        if (grade > 2) weapon.Add(Forms.Lathe([new(.035f, 0), new(.035f, length * .55f)], 8).Move(.03f, 1.0f, 0), steel);
        if (grade > 3) foreach (int s in Sides) Horn(V(.14f, length + .2f, .04f * s), V(.20f, length + .42f, .16f * s), V(.14f, length + .66f, .22f * s), .06f, fitting);
        if (grade > 1) Stone(V(.10f, .30f, .09f), .07f);
        Wings(V(.12f, 1.3f, 0), .65f);
    }

    private void Handgun()
    {
        front = Front.Side;
        float length = .72f * grow;
        int wood = Dye.Mix(0x8a4a2c, enamel, (grade - 1) * .12f), steel = grade > 1 ? shine : 0x8a94ae;
        weapon.Add(Clay.Melt(.05f, Limb(V(.10f, .06f, 0), V(-.10f, -.12f, 0), .065f, .08f), Ball(V(-.14f, -.15f, 0), .085f)), wood);
        weapon.Add(Ball(V(-.19f, -.19f, 0), .065f), fitting);
        weapon.Add(Block(V(.10f, .20f, 0), V(.065f, .22f, .06f), .035f), wood);
        weapon.Add(Forms.Lathe([new(.06f, 0), new(.055f, length - .16f), new(.08f, length - .10f), new(.125f, length), new(.07f, length), new(.05f, length - .06f)], 10).Move(.17f, .14f, 0), steel);
        foreach (float y in (float[])[.22f, .46f]) weapon.Add(Forms.Tube(.085f, .085f, .05f, .05f, 10).Move(.165f, y, 0), fitting);
        weapon.Add(Forms.Tube(.075f, .075f, .04f, .025f, 10).Turn(default, 90, 0, 0).Move(.0f, .16f, -.02f), fitting);
        Horn(V(.20f, .10f, 0), V(.30f, .06f, 0), V(.30f, -.04f, 0), .05f, fitting);
        if (grade > 1) Stone(V(.11f, .22f, .07f), .055f);
        if (grade > 2) weapon.Add(Forms.Lathe([new(.04f, 0), new(.04f, length * .75f), new(.07f, length * .86f)], 8).Move(.045f, .30f, 0), steel);
        if (grade > 4) Horn(V(.22f, length * .7f, 0), V(.36f, length * .85f, 0), V(.34f, length * 1.2f, 0), .06f, fitting);
        Wings(V(.14f, .4f, 0), .45f);
    }

    private void Bow()
    {
        front = Front.Out;
        float size = grow;
        // The bow stands across the hand: limbs up and down, string toward the archer.
        Handle(-.18f, .18f, .06f);
        int wood = Dye.Mix(Paint.Leather, enamel, (grade - 1) * .14f);
        foreach (int s in Sides)
        {
            weapon.Add(Forms.Strand([V(0, .14f * s, .02f), V(0, .55f * s * size, .10f), V(0, .98f * s * size, -.16f), V(0, 1.18f * s * size, -.40f), V(0, 1.36f * s * size, -.34f)], [.075f, .095f, .075f, .05f, 0], .6f, V(0, 0, -3), 6, 10), Dye.Fade(wood, Dye.Mix(wood, 0xffe0a0, .4f), default, V(0, 1.2f * s, 0)));
            weapon.Add(Forms.Tube(.085f, .085f, .08f, .06f, 8).Move(0, .20f * s - .04f, .03f), fitting);
            weapon.Add(Forms.Tube(.075f, .075f, .06f, .05f, 8).Turn(default, -34 * s, 0, 0).Move(0, .96f * s * size - .03f, -.14f), fitting);
            weapon.Add(Forms.Strand([V(0, 1.16f * s * size, -.40f), V(0, 0, -.42f)], [.012f, .012f], 1, V(5, 0, 0), 4, 1), Paint.Ivory);
            if (grade > 1) Horn(V(0, .45f * s * size, .14f), V(0, .62f * s * size, .34f), V(0, .94f * s * size, .36f), .075f, grade > 3 ? fitting : 0x6fd08a);
            if (grade > 3) Horn(V(0, .85f * s * size, .02f), V(0, 1.04f * s * size, .16f), V(0, 1.30f * s * size, .10f), .065f, fitting);
            if (grade > 4) Stone(V(0, .66f * s * size, .08f), .07f);
        }
        Stone(V(0, 0, .09f), .07f, grade == 1 ? 0x35c76a : null);
        Wings(V(.04f, .15f, .08f), .7f);
    }

    private void Lute()
    {
        front = Front.Out;
        float size = grow;
        // A round belly below the hand, the neck above it.
        int wood = Dye.Mix(0xe0913c, enamel, (grade - 1) * .10f);
        weapon.Add(Clay.Melt(.12f, Ball(V(0, -.42f, -.02f), V(.40f, .42f, .22f) * size), Ball(V(0, -.05f, -.02f), V(.20f, .28f, .14f) * size)).Below(V(0, 0, .02f), V(0, 0, 1)), Dye.Mix(wood, 0x6a2a1a, .45f));
        var top = Clay.Melt(.12f, Ball(V(0, -.42f, .02f), V(.42f, .44f, .3f) * size), Ball(V(0, -.05f, .02f), V(.22f, .30f, .3f) * size)).Keep(Block(V(0, -.3f, .035f), V(1, 1, .028f)));
        weapon.Add(top, wood);
        weapon.Add(Forms.Lathe([new(.13f, -.01f), new(.13f, .012f)], 14).Turn(default, 90, 0, 0).Move(0, -.32f, .062f), 0x5a2a20);
        weapon.Add(Forms.Tube(.155f, .155f, .025f, .035f, 14).Turn(default, 90, 0, 0).Move(0, -.32f, .055f), fitting);
        weapon.Add(Block(V(0, .52f, .03f), V(.055f, .52f, .04f), .02f), grip);
        weapon.Add(Block(V(0, 1.12f, -.02f), V(.10f, .16f, .04f), .03f).Turn(V(0, 1.0f, 0), -22, 0, 0), wood);
        foreach (int s in Sides) for (int i = 0; i < 2; i++) weapon.Add(Ball(V(.14f * s, 1.06f + i * .13f, -.03f - i * .05f), .045f), fitting, cell: .03f);
        for (int i = 0; i < 3; i++) weapon.Add(Forms.Strand([V((i - 1) * .035f, -.70f, .09f), V((i - 1) * .028f, 1.02f, .085f)], [.007f, .007f], 1, V(0, 0, -5), 3, 1), Paint.Ivory);
        weapon.Add(Block(V(0, -.70f, .08f), V(.14f, .03f, .03f), .01f), grip);
        weapon.Add(Forms.Strand([V(.03f, 1.20f, -.06f), V(.22f, 1.40f, -.05f), V(.30f, 1.70f, -.02f)], [.05f, .12f, 0], .25f, V(0, 1.3f, -4), 6, 6), grade > 2 ? gem : 0xff7aa8);
        if (grade > 1) Stone(V(0, 1.16f, .06f), .07f);
        if (grade > 3) foreach (int s in Sides) Horn(V(.30f * s, -.18f, 0), V(.52f * s, .02f, 0), V(.46f * s, .34f, 0), .09f, fitting);
        Wings(V(.4f, -.5f, 0), .7f);
    }
}
