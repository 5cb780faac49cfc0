using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>Makes a dressed body: trunk and belt here, the rest in files of their own.</summary>
internal sealed partial class Tailor
{
    private static readonly int[] Sides = [-1, 1];
    private readonly BodyDesign design;
    private readonly Sculpture body = new() { Cell = .032f, Tolerance = .007f, HiddenDepth = .03f };
    /// <summary>The trunk without clothes: what is worn on it is a layer of its shape.</summary>
    private readonly Clay trunk;

    private Tailor(BodyDesign design)
    {
        this.design = design;
        trunk = design.IsFemale
            ? Clay.Melt(.22f, Ball(V(0, 1.72f, 0), V(.37f, .37f, .31f)), Ball(V(0, 1.40f, 0), V(.27f, .30f, .25f)), Ball(V(0, 1.08f, 0), V(.41f, .28f, .35f)))
            : Clay.Melt(.24f, Ball(V(0, 1.70f, 0), V(.43f, .40f, .34f)), Ball(V(0, 1.12f, 0), V(.40f, .30f, .35f)));
    }

    public static MeshData Make(BodyDesign design)
    {
        var tailor = new Tailor(design);
        tailor.body.Neighbour(Ball(V(0, 3.04f, .02f), V(.92f, .80f, .84f)));
        tailor.DressTrunk();
        tailor.DressArms();
        tailor.DressLegs();
        tailor.HangHem();
        tailor.DressNeck();
        tailor.HangCape();
        tailor.AddExtra();
        tailor.PrintTrunk();
        tailor.DressBack();
        return tailor.body.Make();
    }

    private void DressTrunk()
    {
        var torso = KnightSkin.Torso;
        body.Add(Limb(V(0, 1.95f, 0), V(0, 2.3f, 0), .22f, .20f), design.Skin, KnightSkin.Stiff(KnightRig.Chest));
        switch (design.Top)
        {
            case Top.Cuirass:
                body.Add(trunk, Cloth(design.Cloth), torso);
                var plate = Layer(.045f, 1.42f, 2.3f).Cut(Ball(V(0, 2.16f, .12f), V(.24f, .22f, .34f)), .02f);
                body.Add(Clay.Melt(.10f, plate, Ball(V(0, 1.70f, .14f), V(.33f, .26f, .30f))), design.Metal, torso);
                body.Add(Band(1.39f, .09f, .075f), design.Trim, torso);
                break;
            case Top.Vest:
                body.Add(trunk, design.Skin, torso);
                body.Add(Layer(.035f, 1.1f, 2.3f).Cut(Ball(V(0, 1.84f, .42f), V(.27f, .56f, .40f)), .02f), Cloth(design.Cloth), torso);
                break;
            case Top.Kimono:
                body.Add(trunk.Grow(.02f), Cloth(design.Cloth), torso);
                body.Add(Lapel(1, .050f), design.Second, torso);
                body.Add(Lapel(-1, .065f), design.Second, torso);
                break;
            case Top.Coat:
                body.Add(trunk, Cloth(design.Second), torso);
                body.Add(Layer(.05f, 1.0f, 2.3f).Cut(Block(V(0, 1.6f, .5f), V(.11f, .8f, .4f)).Cut(Block(V(0, 1.1f, .5f), V(.2f, .001f, .4f))), .02f), Cloth(design.Cloth), torso);
                foreach (int s in Sides) body.Add(Layer(.075f, 1.35f, 2.2f).Keep(Block(V(.15f * s, 1.75f, .5f), V(.055f, .5f, .45f)).Turn(V(.15f * s, 1.4f, 0), 0, 0, -9 * s)), design.Trim, torso);
                break;
            case Top.Dungarees:
                body.Add(trunk.Grow(.01f), Cloth(design.Cloth), torso);
                body.Add(Layer(.04f, .8f, 1.42f), Cloth(design.Second), torso);
                body.Add(Layer(.045f, 1.3f, 1.78f).Keep(Block(V(0, 1.5f, .5f), V(.24f, .5f, .5f))), Cloth(design.Second), torso);
                foreach (int s in Sides)
                {
                    body.Add(Layer(.055f, 1.5f, 2.3f).Keep(Block(V(.20f * s, 1.8f, 0), V(.05f, .6f, 1)), .01f), design.Second, torso);
                    body.Add(Ball(V(.20f * s, 1.72f, .37f), .05f), design.Trim, torso, cell: .025f);
                }
                break;
            default:
                body.Add(trunk.Grow(.015f), Cloth(design.Cloth), torso);
                break;
        }
        Belt();
    }

    private void Belt()
    {
        var torso = KnightSkin.Torso;
        if (design.Top == Top.Kimono || design.Hem == Hem.Sash)
        {
            body.Add(Band(1.18f, .25f, .08f), design.Accent, torso);
            body.Add(Band(1.27f, .05f, .10f), design.Trim, torso);
            return;
        }
        float y = design.IsFemale ? 1.36f : 1.28f;
        body.Add(Band(y - .06f, .12f, .065f), design.Leather, torso);
        if (design.Hem is Hem.Barrel or Hem.Gourd) return;
        float front = design.IsFemale ? .33f : .42f;
        body.Add(Block(V(0, y, front), V(.105f, .095f, .04f), .03f).Cut(Block(V(0, y, front + .04f), V(.05f, .045f, .03f))), design.Trim, torso, cell: .025f);
        // The belt gets a stone for every grade.
        for (int i = 2; i <= design.Grade; i++)
        {
            float yaw = (i % 2 == 0 ? 1 : -1) * (18 + i / 2 * 16) * MathF.PI / 180;
            var at = V(MathF.Sin(yaw) * (front + .06f), y, MathF.Cos(yaw) * (front + .02f));
            body.Add(Forms.Lathe([new(0, -.07f), new(.06f, 0), new(0, .07f)], 6, crease: .97f).Move(at.X, at.Y, at.Z), Dye.Mix(design.Accent, Paint.Blank, i % 2 * .4f), torso);
        }
    }

    /// <summary>A belt that fits the trunk.</summary>
    private Solid Band(float y, float height, float off)
    {
        float side = ReachTo(V(0, y, 0), Vector3.UnitX), upper = ReachTo(V(0, y + height, 0), Vector3.UnitX), depth = (ReachTo(V(0, y, 0), Vector3.UnitZ) + off) / (side + off);
        return Forms.Tube(side + off, upper + off, height, .06f, 20, depth).Move(0, y, 0);
    }

    /// <summary>How far the trunk's surface is from a place inside it.</summary>
    private float ReachTo(Vector3 from, Vector3 way)
    {
        float r = .6f;
        for (int i = 0; i < 16; i++) r -= trunk.At(from + way * r);
        return r;
    }

    /// <summary>A layer over the trunk between two heights.</summary>
    private Clay Layer(float grow, float from, float to) =>
        trunk.Grow(grow).Keep(Block(V(0, (from + to) / 2, 0), V(2, (to - from) / 2, 2)), .02f);

    /// <summary>One side of a crossed collar.</summary>
    private Clay Lapel(int s, float grow) => trunk.Grow(grow).Keep(Block(V(0, 1.72f, .4f), V(.065f, .60f, .42f)).Turn(V(0, 1.72f, 0), 0, 0, 30 * s).Move(.09f * s, 0, 0), .02f);

    /// <summary>A cloth's colour, deeper toward the ground.</summary>
    private static Dye Cloth(int colour) => Dye.Fade(Dye.Mix(colour, 0x2a1a4a, .24f), colour, V(0, .7f, 0), V(0, 1.7f, 0));
}
