/*
 * Models one half of a wing, either the inner part or the tip, as a mesh. Make picks a builder by
 * the design's family; Butterfly, Bat or Bird then adds coloured solids to the shared wing
 * sculpture, which Make finally turns into the mesh. The isTip flag chooses between two sets of
 * shapes, each around its own origin, and the grade sets colours, feather and spot counts and
 * jewels. Places are written through P as aside, up and back, which become y, z and x, so a wing
 * is thin along x.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;

namespace Drumroad.Game.Art.Knights.Wings;

/// <summary>Makes the inner part or the tip of one wing.</summary>
internal sealed class WingMaker(Design design, bool isTip)
{
    /// <summary>
    /// Solids gather here and are not cleared, so a maker should serve a single call of Make; a
    /// second would add everything again.
    /// </summary>
    private readonly Sculpture wing = new() { Cell = .03f, ShadeReach = .3f, Shade = .7f };

    /// <summary>Richer with every grade.</summary>
    private readonly (int Main, int Second, int Shine) colours = (design.Family, design.Grade) switch
    {
        ("angle", 1) => (0xe8e2da, 0xc8beb4, Paint.Blank),
        ("angle", 2) => (Paint.Ivory, 0xd4e2f4, Paint.Butter),
        ("angle", 3) => (Paint.Blank, 0xa8d4ff, BrightGold),
        ("angle", 4) => (Paint.Blank, 0xffc8e0, BrightGold),
        ("angle", 5) => (Paint.Ivory, BrightGold, Paint.Orange),
        ("angle", _) => (Paint.Blank, 0xb49aff, 0x6fe8ff),
        ("butterfly", 1) => (Paint.Ivory, 0xe0d8c0, Paint.Iron),
        ("butterfly", 2) => (Paint.Yellow, Paint.Brass, 0x7a5a2a),
        ("butterfly", 3) => (0x7fd0ff, Paint.Blue, 0x23305a),
        ("butterfly", 4) => (0xff9a5a, Paint.Red, 0x4a1f3a),
        ("butterfly", 5) => (0xffa02a, 0xe05a1a, 0x241824),
        ("butterfly", _) => (0xff9ae8, Paint.Violet, 0x3a1f6a),
        ("devil", 1) => (0xc8505a, 0x8a3048, Paint.Sand),
        ("devil", 2) => (0x7a6a8a, 0x4a3f5a, 0xd8cce4),
        ("devil", 3) => (0xa03ac0, 0x5f2080, 0xffb0e0),
        ("devil", 4) => (0x3a4a8a, 0x1f2850, 0x9ac0ff),
        ("devil", 5) => (0xd0302a, 0x4a1020, 0xffb02e),
        ("devil", _) => (0x3a2438, 0xe0304a, BrightGold),
        (_, 1) => (Paint.Stone, 0x788298, 0xe4e8f0),
        (_, 2) => (0x9a6a42, Paint.Walnut, 0xf0dcb8),
        (_, 3) => (0x6a7a9a, 0x3a4664, Paint.Cream),
        (_, 4) => (0xd89a3a, 0x8a5020, Paint.Parchment),
        (_, 5) => (0x4a6ac8, 0x26357a, 0xbfe4ff),
        _ => (Paint.Gold, 0x3a5ad0, Paint.Blank),
    };

    public MeshData Make()
    {
        // A family not named here, such as "angle", gets the plain bird wing. The eagle differs in
        // shape only by feathers a quarter wider.
        switch (design.Family)
        {
            case "butterfly": Butterfly(); break;
            case "devil": Bat(); break;
            case "eagle": Bird(broad: 1.25f); break;
            default: Bird(broad: 1); break;
        }
        return wing.Make();
    }

    private void Bird(float broad)
    {
        // Integer division adds a feather at every even grade: 4 at grade 1, 5 at grades 2 and 3,
        // 7 at grade 6. With at least 4, the division by count - 1 below cannot be by zero.
        int count = 4 + design.Grade / 2;
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < count; i++) Feather(row, (float)i / (count - 1), broad);

        var bone = isTip
            ? Forms.Strand([P(0, -.04f, -.08f), P(.14f, .26f, -.08f), P(.10f, .52f, -.05f)], [.14f, .13f, .03f], .8f, V(-5, 0, 0), 8, 6, crease: .2f)
            : Forms.Strand([P(0, 0, -.05f), P(.40f, .28f, -.09f), P(.80f, .36f, -.08f)], [.13f, .17f, .14f], .8f, V(-5, 0, 0), 8, 6, crease: .2f);
        wing.Add(bone, colours.Main);

        if (design.Grade >= 4 && !isTip) Jewel(P(.74f, .36f, -.20f), colours.Shine);
        if (design.Grade < 5) return;
        for (int i = 0; i < 3; i++)
        {
            var onBone = isTip ? P(.18f + i * .02f, .20f + i * .26f, -.10f) : P(.16f + i * .18f, .16f + i * .09f, -.20f);
            Jewel(onBone, colours.Second, .05f);
        }
    }

    /// <summary>One of a fan, with t from 0 to 1: the inner part's fan hangs, the tip's spreads up and out. The second row is shorter.</summary>
    private void Feather(int row, float t, float broad)
    {
        // The angle is measured from straight aside. Over the fan the tip's feathers swing from 78
        // degrees, almost upright, to -14, and the inner part's from 12 to -76, almost straight
        // down.
        float turn = (isTip ? 78 - t * 92 : 12 - t * 88) * MathF.PI / 180;
        float length = (isTip ? 1.25f - t * .35f : 1.0f - t * .25f) * (row == 0 ? 1 : .58f);
        var reach = P(MathF.Cos(turn), MathF.Sin(turn)) * length;
        // Roots are spread along the bone, not gathered in one place. The second row sits .05
        // further forward, which keeps the two rows from lying in the same plane.
        var root = isTip ? P(t * -.22f, t * -.16f, row * -.05f) : P(.62f - t * .55f, .26f - t * .26f, row * -.05f);
        var bend = root + reach * .5f + P(0, 0, .05f);
        var tip = root + reach + P(0, -.10f * length, .06f);
        var feather = Forms.Strand([root, bend, tip], [.09f * broad, .15f * broad, .01f], .25f, root with { X = -5 }, 6, 5, crease: .2f);
        wing.Add(feather, row == 0 ? Dye.Fade(colours.Main, colours.Second, root + reach * .35f, tip) : Dye.Fade(colours.Main, colours.Shine, root, tip));
    }

    /// <summary>The upper wing is the tip, the lower one the inner part.</summary>
    private void Butterfly()
    {
        Vector2[] upper =
            [new(-.72f, -.34f), new(-.40f, .30f), new(.20f, .92f), new(.66f, 1.02f), new(.86f, .70f), new(.70f, .16f), new(.36f, -.26f), new(-.20f, -.44f)];
        Vector2[] lower =
        [
            new(.02f, .20f), new(.40f, .28f), new(.92f, .06f), new(1.06f, -.34f), new(.84f, -.72f),
            new(.62f, -.66f), new(.56f, -1.02f), new(.36f, -.66f), new(.10f, -.28f),
        ];
        var outline = isTip ? upper : lower;
        // Loft scales a shape about the origin, so the outline is first centred on the mean of its
        // points and Layer moves it back afterwards. Otherwise the smaller layers would slide
        // toward the wing's root.
        var middle = outline.Aggregate(Vector2.Add) / outline.Length;
        Vector2[] shape = [.. outline.Select(p => p - middle)];
        Solid Layer(float size, float half) => Forms.Loft(shape, (size, half), (size, -half)).Warp(p => P(p.X + middle.X, p.Y + middle.Y, p.Z));

        // The smaller a layer, the thicker it is, so field and eye each stand out from the layer
        // around them on both faces.
        Solid border = Layer(1, .025f), field = Layer(.84f, .04f), eye = Layer(.40f, .055f);
        wing.Add(border, colours.Shine);
        wing.Add(field, Dye.Fade(colours.Main, colours.Second, P(0, 0), P(.9f, isTip ? .9f : -.7f)));
        wing.Add(eye, Dye.Fade(Lighter(colours.Main, .5f), colours.Main, P(0, 0), P(.8f, .3f)));

        for (int i = 0; i < 2 + design.Grade / 2; i++)
        {
            // At .88 of the way from the middle to an outline point, a spot lies on the border,
            // just outside the field's .84. Its half thickness of .045 lets it rise above the
            // border's .025.
            var at = Vector2.Lerp(middle, outline[(i + 2) % outline.Length], .88f);
            var spot = Ball(P(at.X, at.Y), V(.045f, .07f, .07f));
            wing.Add(spot, design.Grade > 3 ? Paint.Blank : colours.Main);
        }
        if (!isTip && design.Grade >= 5) Jewel(P(.40f, 0, .08f), colours.Shine, .09f);
    }

    private void Bat()
    {
        var elbow = isTip ? P(0, 0) : P(.68f, .36f);
        var arm = isTip
            ? Forms.Strand([P(-.06f, -.02f), P(.08f, .52f, .03f), P(.22f, 1.12f, .10f), P(.34f, 1.42f, .10f)], [.10f, .08f, .06f, 0], .9f, V(-5, 0, 0), 7, 7)
            : Forms.Strand([P(0, 0), P(.36f, .30f), elbow + P(.10f, .02f)], [.12f, .11f, .11f], .9f, V(-5, 0, 0), 7, 5);
        wing.Add(arm, colours.Second);

        Vector3[] fingertips = isTip
            ? [P(.22f, 1.12f, .10f), P(.98f, .62f, .14f), P(1.12f, -.18f, .12f), P(.62f, -.86f, .08f)]
            : [P(.66f, -.50f, .08f), P(.16f, -.72f, .05f), P(-.04f, -.10f)];
        // Neighbouring fingertips are paired, giving three webs on the tip and two on the inner
        // part. Each pass lays a finger only to b, so the first fingertip gets none; on the tip
        // that one lies on the arm.
        foreach (var (a, b) in fingertips.Zip(fingertips[1..]))
        {
            var web = Forms.Sheet(5, 4, .035f, (u, v) =>
            {
                // The sag is 0 at both fingers and 1 midway, so the web stays fixed along them.
                // Midway its rim draws in to .74 of the way from the elbow and billows back by
                // .05.
                float sag = MathF.Sin(u * MathF.PI);
                return Vector3.Lerp(elbow, Vector3.Lerp(a, b, u), v * (1 - .26f * sag * v)) + P(0, 0, .05f * sag * v);
            });
            var finger = Forms.Strand([elbow, (elbow + b) / 2 + P(0, .03f), b], [.06f, .045f, .012f], .9f, V(-5, 0, 0), 6, 4);
            wing.Add(web, Dye.Fade(colours.Main, colours.Second, elbow, (a + b) / 2));
            wing.Add(finger, colours.Second);
        }

        var claw = Forms.Strand([P(.18f, 1.04f, .08f), P(.02f, 1.20f, .02f), P(-.10f, 1.16f, -.04f)], [.06f, .05f, 0], 1, V(-5, 0, 0), 6, 4);
        // The spur and the jewel hang on the elbow, which is the origin for the tip, so both parts
        // get them from grades 3 and 5.
        var spur = Forms.Strand([elbow, elbow + P(-.06f, .20f, -.03f), elbow + P(-.02f, .42f, -.06f)], [.07f, .05f, 0], 1, V(-5, 0, 0), 6, 4);
        if (isTip) wing.Add(claw, colours.Shine);
        if (design.Grade >= 3) wing.Add(spur, colours.Shine);
        if (design.Grade >= 5) Jewel(elbow + P(0, 0, .07f), colours.Shine);
    }

    private void Jewel(Vector3 at, int colour, float size = .08f) =>
        wing.Add(Diamond(size * .8f, size).Turn(default, 90, 0, 0).Move(at), Lighter(colour, .15f));

    /// <summary>A place on a wing, as it is seen from behind.</summary>
    private static Vector3 P(float aside, float up, float back = 0) => new(back, aside, up);
}
