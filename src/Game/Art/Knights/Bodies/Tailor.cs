/*
 * Turns a BodyDesign into the mesh of a dressed body. Two fields are shared by all the steps:
 * trunk, the bare shape that clothes are grown and cut from and measured against, and body, which
 * collects every finished piece with its colour and skin. Make runs the steps one after another,
 * from trunk and belt through limbs, hem, collar and cape to badge, gear and pattern, and then has
 * body build the mesh. The design's choices are read inside each step, so Make itself stays the
 * same for all designs.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>Makes a dressed body: trunk and belt here, the rest in files of their own.</summary>
internal sealed partial class Tailor(BodyDesign design)
{
    /// <summary>
    /// Cell is the usual fineness; small pieces such as buckles and buttons pass a smaller cell of
    /// their own when added.
    /// </summary>
    private readonly Sculpture body = new() { Cell = .032f, Tolerance = .007f, HiddenDepth = .03f };

    /// <summary>The trunk without clothes: what is worn on it is a layer of its shape.</summary>
    private readonly Clay trunk = design.IsFemale ? WomansTrunk() : MansTrunk();

    public MeshData Make()
    {
        // The head is only made known to the body as a neighbour. It is not added, so it gets no
        // colour or skin here.
        var head = Ball(V(0, 3.04f, .02f), V(.92f, .80f, .84f));
        // The neck ends at 2.3, above the head's lowest point at 2.24, so the two overlap and
        // leave no gap.
        var neck = Limb(V(0, 1.95f, 0), V(0, 2.3f, 0), .22f, .20f);
        body.Neighbour(head);
        body.Add(neck, design.Skin, KnightSkin.Chest);
        DressTrunk();
        TieBelt();
        foreach (int s in BothSides) DressArm(s);
        foreach (int s in BothSides) DressLeg(s);
        HangHem();
        DressNeck();
        HangCape();
        PinBadge();
        AddExtra();
        PrintTrunk();
        DressBack();
        return body.Make();
    }

    /// <summary>
    /// The narrow middle ball keeps a waist of about .27 between chest and hips, which the wide
    /// melt would otherwise fill out.
    /// </summary>
    private static Clay WomansTrunk()
    {
        var chest = Ball(V(0, 1.72f, 0), V(.37f, .37f, .31f));
        var waist = Ball(V(0, 1.40f, 0), V(.27f, .30f, .25f));
        var hips = Ball(V(0, 1.08f, 0), V(.41f, .28f, .35f));
        return Clay.Melt(.22f, chest, waist, hips);
    }

    /// <summary>
    /// Two balls are enough here: they overlap between 1.32 and 1.42, and the melt fills the waist
    /// between them.
    /// </summary>
    private static Clay MansTrunk()
    {
        var chest = Ball(V(0, 1.70f, 0), V(.43f, .40f, .34f));
        var hips = Ball(V(0, 1.12f, 0), V(.40f, .30f, .35f));
        return Clay.Melt(.24f, chest, hips);
    }

    private void DressTrunk()
    {
        switch (design.Top)
        {
            case Top.Cuirass: Cuirass(); break;
            case Top.Vest: Vest(); break;
            case Top.Kimono: Kimono(); break;
            case Top.Coat: Coat(); break;
            case Top.Dungarees: Dungarees(); break;
            // A top without a case of its own is the trunk itself, grown just enough to count as
            // cloth.
            default: body.Add(trunk.Grow(.015f), Cloth(design.Cloth), KnightSkin.Torso); break;
        }
    }

    private void Cuirass()
    {
        var neckline = Ball(V(0, 2.16f, .12f), V(.24f, .22f, .34f));
        // Layer cuts the grown trunk to a range of heights, so the plate starts at 1.42. The rim
        // below runs from 1.39 to 1.48 and covers that lower edge.
        var plate = Layer(.045f, 1.42f, 2.3f).Cut(neckline, .02f);
        var breast = Ball(V(0, 1.70f, .14f), V(.33f, .26f, .30f));
        var rim = Band(1.39f, .09f, .075f);
        body.Add(trunk, Cloth(design.Cloth), KnightSkin.Torso);
        body.Add(Clay.Melt(.10f, plate, breast), design.Metal, KnightSkin.Torso);
        body.Add(rim, design.Trim, KnightSkin.Torso);
    }

    private void Vest()
    {
        var opening = Ball(V(0, 1.84f, .42f), V(.27f, .56f, .40f));
        var vest = Layer(.035f, 1.1f, 2.3f).Cut(opening, .02f);
        // The bare trunk goes in as skin, which shows through the opening cut from the vest.
        body.Add(trunk, design.Skin, KnightSkin.Torso);
        body.Add(vest, Cloth(design.Cloth), KnightSkin.Torso);
    }

    private void Kimono()
    {
        Clay Lapel(int s, float grow)
        {
            // The slab starts just behind the middle of the body, so the lapel appears on the
            // front only. It is turned about the body's axis first and then shifted sideways.
            var slash = Block(V(0, 1.72f, .4f), V(.065f, .60f, .42f)).Turn(V(0, 1.72f, 0), 0, 0, 30 * s).Move(.09f * s, 0, 0);
            return trunk.Grow(grow).Keep(slash, .02f);
        }
        body.Add(trunk.Grow(.02f), Cloth(design.Cloth), KnightSkin.Torso);
        body.Add(Lapel(1, .050f), design.Second, KnightSkin.Torso);
        // Grown further than the first, this lapel lies on top where the two cross.
        body.Add(Lapel(-1, .065f), design.Second, KnightSkin.Torso);
    }

    private void Coat()
    {
        var opening = Block(V(0, 1.6f, .5f), V(.11f, .8f, .4f)).Cut(Block(V(0, 1.1f, .5f), V(.2f, .001f, .4f)));
        var coat = Layer(.05f, 1.0f, 2.3f).Cut(opening, .02f);
        body.Add(trunk, Cloth(design.Second), KnightSkin.Torso);
        body.Add(coat, Cloth(design.Cloth), KnightSkin.Torso);
        foreach (int s in BothSides)
        {
            var lapel = Layer(.075f, 1.35f, 2.2f).Keep(Block(V(.15f * s, 1.75f, .5f), V(.055f, .5f, .45f)).Turn(V(.15f * s, 1.4f, 0), 0, 0, -9 * s));
            body.Add(lapel, design.Trim, KnightSkin.Torso);
        }
    }

    private void Dungarees()
    {
        // The layers grow outward in the order they are worn: shirt .01, seat .04, bib .045,
        // braces .055. Two layers at the same distance would fight for the surface where they
        // overlap.
        var shirt = trunk.Grow(.01f);
        var seat = Layer(.04f, .8f, 1.42f);
        var bib = Layer(.045f, 1.3f, 1.78f).Keep(Block(V(0, 1.5f, .5f), V(.24f, .5f, .5f)));
        body.Add(shirt, Cloth(design.Cloth), KnightSkin.Torso);
        body.Add(seat, Cloth(design.Second), KnightSkin.Torso);
        body.Add(bib, Cloth(design.Second), KnightSkin.Torso);
        foreach (int s in BothSides)
        {
            var brace = Layer(.055f, 1.5f, 2.3f).Keep(Block(V(.20f * s, 1.8f, 0), V(.05f, .6f, 1)), .01f);
            var button = Ball(V(.20f * s, 1.72f, .37f), .05f);
            body.Add(brace, design.Second, KnightSkin.Torso);
            body.Add(button, design.Trim, KnightSkin.Torso, cell: .025f);
        }
    }

    private void TieBelt()
    {
        if (design.Top == Top.Kimono || design.Hem == Hem.Sash) ClothBelt();
        else LeatherBelt();
    }

    private void ClothBelt()
    {
        var sash = Band(1.18f, .25f, .08f);
        var cord = Band(1.27f, .05f, .10f);
        body.Add(sash, design.Accent, KnightSkin.Torso);
        body.Add(cord, design.Trim, KnightSkin.Torso);
    }

    private void LeatherBelt()
    {
        // Here y is the middle of the belt, whose band starts .06 lower and is .12 high; front is
        // how far forward the buckle sits.
        float y = design.IsFemale ? 1.36f : 1.28f, front = design.IsFemale ? .33f : .42f;
        var belt = Band(y - .06f, .12f, .065f);
        body.Add(belt, design.Leather, KnightSkin.Torso);
        // Barrel and gourd stand out further than the belt, so buckle and stones would be hidden
        // inside them.
        if (design.Hem is Hem.Barrel or Hem.Gourd) return;

        // The cut starts .01 in front of the buckle's middle, so it leaves a recess and not a
        // hole.
        var buckle = Block(V(0, y, front), V(.105f, .095f, .04f), .03f).Cut(Block(V(0, y, front + .04f), V(.05f, .045f, .03f)));
        body.Add(buckle, design.Trim, KnightSkin.Torso, cell: .025f);
        for (int grade = 2; grade <= design.Grade; grade++)
        {
            // Stones go to alternate sides and move outward in pairs, as grade / 2 is a whole
            // division: grades 2 and 3 give 34 and -34 degrees, 4 and 5 give 50 and -50. A design
            // of grade 1 has none.
            float yaw = (grade % 2 == 0 ? 1 : -1) * (18 + grade / 2 * 16) * MathF.PI / 180;
            var stone = Diamond(.06f, .07f).Move(MathF.Sin(yaw) * (front + .06f), y, MathF.Cos(yaw) * (front + .02f));
            body.Add(stone, Lighter(design.Accent, grade % 2 * .4f), KnightSkin.Torso);
        }
    }

    /// <summary>A hoop that fits the trunk.</summary>
    private Solid Band(float y, float height, float off)
    {
        float radius = ReachTo(V(0, y, 0), Vector3.UnitX) + off;
        float upperRadius = ReachTo(V(0, y + height, 0), Vector3.UnitX) + off;
        // The trunk is not round, so the hoop is flattened by the ratio of its reach forward to
        // its reach sideways. That is measured at the lower edge and used for the whole height.
        float depth = (ReachTo(V(0, y, 0), Vector3.UnitZ) + off) / radius;
        return Forms.Tube(radius, upperRadius, height, .06f, 20, depth).Move(0, y, 0);
    }

    /// <summary>How far the trunk's surface is from a place inside it.</summary>
    private float ReachTo(Vector3 from, Vector3 way)
    {
        // Starts outside the trunk and steps back by the distance to its surface until that
        // distance is close to nothing: for a ball of radius .4, .6 - .2 lands on it at once. The
        // way must have length 1, or r would not be a distance, and the surface should lie within
        // .6.
        float r = .6f;
        for (int i = 0; i < 16; i++) r -= trunk.At(from + way * r);
        return r;
    }

    /// <summary>A layer over the trunk between two heights.</summary>
    private Clay Layer(float grow, float from, float to) =>
        trunk.Grow(grow).Keep(Block(V(0, (from + to) / 2, 0), V(2, (to - from) / 2, 2)), .02f);

    /// <summary>A cloth's colour, deeper toward the ground.</summary>
    private static Dye Cloth(int colour) => Shaded(colour, 0x2a1a4a, .24f, .7f, 1.7f);
}
