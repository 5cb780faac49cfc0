using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Wings;

/// <summary>
/// Wings by kind and grade. They lie as they hang on the back: x away from it, y to the figure's left, z up. Each half bends at its tip.
/// </summary>
public static class WingModels
{
    /// <summary>Even the smallest pair reaches beyond the head, or it would not be seen in battle.</summary>
    private const float LeastSize = 1.24f, SizeOfGrade = .045f;

    /// <summary>Where the halves begin, and where their outer parts do.</summary>
    private static readonly Vector3 root = new(.42f, .16f, .22f), bend = new(.12f, .78f, .34f);

    [TemplateFamily("CharacterWing/")]
    private static SceneObject? Build(string name)
    {
        if (RecipeOf(name, isTip: false) is not { } inner || RecipeOf(name, isTip: true) is not { } outer) return null;
        int grade = Piece.Read(name).Number;
        float size = LeastSize + grade * SizeOfGrade;
        var wings = new SceneObject(name);
        foreach (var (half, side) in new[] { ("L", 1), ("R", -1) })
        {
            var wing = new SceneObject(half, wings) { LocalPosition = root with { Y = root.Y * side }, LocalScale = new(size, size * side, size) };
            wing.Add(new MeshRenderer { Mesh = MeshCache.Get(inner) });
            var tip = new SceneObject("tip", wing) { LocalPosition = bend };
            tip.Add(new MeshRenderer { Mesh = MeshCache.Get(outer) });
        }
        wings.Add(new ClipPlayer(Motion.Wings.Flap(.9f + grade * .08f)));
        return wings;
    }

    public static IEnumerable<Recipe> RecipesOf(string name) => new[] { RecipeOf(name, isTip: false), RecipeOf(name, isTip: true) }.OfType<Recipe>();

    private static Recipe? RecipeOf(string name, bool isTip)
    {
        if (!name.StartsWith("wing_", StringComparison.OrdinalIgnoreCase) || Catalogue.Find(name) is not { } design) return null;
        return new($"{name}{(isTip ? "-tip" : "")}", () => Make(design, isTip));
    }

    private static MeshData Make(Design design, bool isTip)
    {
        var wing = new Sculpture { Cell = .03f, ShadeReach = .3f, Shade = .7f };
        int[] colours = Colours(design);
        switch (design.Family)
        {
            case "butterfly": Butterfly(wing, colours, design.Grade, isTip); break;
            case "devil": Bat(wing, colours, design.Grade, isTip); break;
            default: Feathers(wing, colours, design.Grade, isTip, isBroad: design.Family == "eagle"); break;
        }
        return wing.Make();
    }

    /// <summary>Main, second and shine, richer with every grade.</summary>
    private static int[] Colours(Design design) => (design.Family, design.Grade) switch
    {
        ("angle", 1) => [0xe8e2da, 0xc8beb4, Paint.Blank],
        ("angle", 2) => [Paint.Ivory, 0xd4e2f4, Paint.Butter],
        ("angle", 3) => [Paint.Blank, 0xa8d4ff, 0xffd24a],
        ("angle", 4) => [Paint.Blank, 0xffc8e0, 0xffd24a],
        ("angle", 5) => [Paint.Ivory, 0xffd24a, Paint.Orange],
        ("angle", _) => [Paint.Blank, 0xb49aff, 0x6fe8ff],
        ("butterfly", 1) => [Paint.Ivory, 0xe0d8c0, Paint.Iron],
        ("butterfly", 2) => [Paint.Yellow, Paint.Brass, 0x7a5a2a],
        ("butterfly", 3) => [0x7fd0ff, Paint.Blue, 0x23305a],
        ("butterfly", 4) => [0xff9a5a, Paint.Red, 0x4a1f3a],
        ("butterfly", 5) => [0xffa02a, 0xe05a1a, 0x241824],
        ("butterfly", _) => [0xff9ae8, Paint.Violet, 0x3a1f6a],
        ("devil", 1) => [0xc8505a, 0x8a3048, Paint.Sand],
        ("devil", 2) => [0x7a6a8a, 0x4a3f5a, 0xd8cce4],
        ("devil", 3) => [0xa03ac0, 0x5f2080, 0xffb0e0],
        ("devil", 4) => [0x3a4a8a, 0x1f2850, 0x9ac0ff],
        ("devil", 5) => [0xd0302a, 0x4a1020, 0xffb02e],
        ("devil", _) => [0x3a2438, 0xe0304a, 0xffd24a],
        (_, 1) => [Paint.Stone, 0x788298, 0xe4e8f0],
        (_, 2) => [0x9a6a42, Paint.Walnut, 0xf0dcb8],
        (_, 3) => [0x6a7a9a, 0x3a4664, Paint.Cream],
        (_, 4) => [0xd89a3a, 0x8a5020, Paint.Parchment],
        (_, 5) => [0x4a6ac8, 0x26357a, 0xbfe4ff],
        _ => [Paint.Gold, 0x3a5ad0, Paint.Blank],
    };

    private static Vector3 P(float aside, float up, float back = 0) => new(back, aside, up);

    private static void Feathers(Sculpture wing, int[] colours, int grade, bool isTip, bool isBroad)
    {
        int count = 4 + grade / 2;
        float broad = isBroad ? 1.25f : 1;
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < count; i++)
            {
                // A fan: the inner half hangs, the outer half spreads up and out.
                float t = (float)i / (count - 1), turn = (isTip ? 78 - t * 92 : 12 - t * 88) * MathF.PI / 180, length = (isTip ? 1.25f - t * .35f : 1.0f - t * .25f) * (row == 0 ? 1 : .58f);
                var way = P(MathF.Cos(turn), MathF.Sin(turn));
                var from = isTip ? P(t * -.22f, t * -.16f, row * -.05f) : P(.62f - t * .55f, .26f - t * .26f, row * -.05f);
                var to = from + way * length + P(0, -.10f * length, .06f);
                var side = row == 0 ? Dye.Fade(colours[0], colours[1], from + way * length * .35f, to) : Dye.Fade(colours[0], colours[2], from, to);
                wing.Add(Forms.Strand([from, from + way * length * .5f + P(0, 0, .05f), to], [.09f * broad, .15f * broad, .01f], .25f, V(-5, from.Y, from.Z), 6, 5, crease: .2f), side);
            }
        Vector3[] bone = isTip ? [P(0, -.04f, -.08f), P(.14f, .26f, -.08f), P(.10f, .52f, -.05f)] : [P(0, 0, -.05f), P(.40f, .28f, -.09f), P(.80f, .36f, -.08f)];
        wing.Add(Forms.Strand(bone, isTip ? [.14f, .13f, .03f] : [.13f, .17f, .14f], .8f, V(-5, 0, 0), 8, 6, crease: .2f), colours[0]);
        if (grade >= 4 && !isTip) Jewel(wing, P(.74f, .36f, -.20f), colours[2]);
        if (grade >= 5) for (int i = 0; i < 3; i++) Jewel(wing, isTip ? P(.18f + i * .02f, .20f + i * .26f, -.10f) : P(.16f + i * .18f, .16f + i * .09f, -.20f), colours[1], .05f);
    }

    private static void Butterfly(Sculpture wing, int[] colours, int grade, bool isTip)
    {
        // The upper wing is the tip's, the lower one and the root of the upper the inner part's.
        Vector2[] upper = [new(-.72f, -.34f), new(-.40f, .30f), new(.20f, .92f), new(.66f, 1.02f), new(.86f, .70f), new(.70f, .16f), new(.36f, -.26f), new(-.20f, -.44f)];
        Vector2[] lower = [new(.02f, .20f), new(.40f, .28f), new(.92f, .06f), new(1.06f, -.34f), new(.84f, -.72f), new(.62f, -.66f), new(.56f, -1.02f), new(.36f, -.66f), new(.10f, -.28f)];
        var outline = isTip ? upper : lower;
        var middle = outline.Aggregate(Vector2.Add) / outline.Length;
        Vector2[] shape = [.. outline.Select(p => p - middle)];
        Solid Layer(float size, float front, float back) => Forms.Loft(shape, (size, front), (size, back)).Warp(p => P(p.X + middle.X, p.Y + middle.Y, p.Z));
        wing.Add(Layer(1, .025f, -.025f), colours[2]);
        wing.Add(Layer(.84f, .04f, -.04f), Dye.Fade(colours[0], colours[1], P(0, 0), P(.9f, isTip ? .9f : -.7f)));
        wing.Add(Layer(.40f, .055f, -.055f), Dye.Fade(Dye.Mix(colours[0], Paint.Blank, .5f), colours[0], P(0, 0), P(.8f, .3f)));
        for (int i = 0; i < 2 + grade / 2; i++)
        {
            var at = Vector2.Lerp(middle, outline[(i + 2) % outline.Length], .88f);
            wing.Add(Ball(P(at.X, at.Y), V(.045f, .07f, .07f)), grade > 3 ? Paint.Blank : colours[0]);
        }
        if (!isTip && grade >= 5) Jewel(wing, P(.40f, 0, .08f), colours[2], .09f);
    }

    private static void Bat(Sculpture wing, int[] colours, int grade, bool isTip)
    {
        Vector3 elbow = isTip ? P(0, 0) : P(.68f, .36f);
        Vector3[] ends = isTip ? [P(.22f, 1.12f, .10f), P(.98f, .62f, .14f), P(1.12f, -.18f, .12f), P(.62f, -.86f, .08f)] : [P(.66f, -.50f, .08f), P(.16f, -.72f, .05f), P(-.04f, -.10f)];
        if (isTip)
            wing.Add(Forms.Strand([P(-.06f, -.02f), P(.08f, .52f, .03f), P(.22f, 1.12f, .10f), P(.34f, 1.42f, .10f)], [.10f, .08f, .06f, 0], .9f, V(-5, 0, 0), 7, 7), colours[1]);
        else wing.Add(Forms.Strand([P(0, 0), P(.36f, .30f), elbow + P(.10f, .02f)], [.12f, .11f, .11f], .9f, V(-5, 0, 0), 7, 5), colours[1]);
        for (int i = 0; i + 1 < ends.Length; i++)
        {
            Vector3 a = ends[i], b = ends[i + 1];
            // Skin between two fingers, drawn in at its free edge.
            wing.Add(Forms.Sheet(5, 4, .035f, (u, v) =>
            {
                var edge = Vector3.Lerp(a, b, u);
                return Vector3.Lerp(elbow, edge, v * (1 - .26f * MathF.Sin(u * MathF.PI) * v)) + P(0, 0, .05f * MathF.Sin(u * MathF.PI) * v);
            }), Dye.Fade(colours[0], colours[1], elbow, (a + b) / 2));
            wing.Add(Forms.Strand([elbow, (elbow + b) / 2 + P(0, .03f), b], [.06f, .045f, .012f], .9f, V(-5, 0, 0), 6, 4), colours[1]);
        }
        if (isTip) wing.Add(Forms.Strand([P(.18f, 1.04f, .08f), P(.02f, 1.20f, .02f), P(-.10f, 1.16f, -.04f)], [.06f, .05f, 0], 1, V(-5, 0, 0), 6, 4), colours[2]);
        if (grade >= 3) wing.Add(Forms.Strand([elbow, elbow + P(-.06f, .20f, -.03f), elbow + P(-.02f, .42f, -.06f)], [.07f, .05f, 0], 1, V(-5, 0, 0), 6, 4), colours[2]);
        if (grade >= 5) Jewel(wing, elbow + P(0, 0, .07f), colours[2]);
    }

    private static void Jewel(Sculpture wing, Vector3 at, int colour, float size = .08f) =>
        wing.Add(Forms.Lathe([new(0, -size), new(size * .8f, 0), new(0, size)], 6, crease: .97f).Turn(default, 90, 0, 0).Move(at.X, at.Y, at.Z), Dye.Mix(colour, Paint.Blank, .15f));
}
