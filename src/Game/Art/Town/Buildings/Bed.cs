/*
 * Models the bed in five levels: bedstead, headboard, canopy, nightstand, and a crown with hanging
 * stars. Building asks Model for one level at a time, so a method here adds just its own part and
 * counts on the earlier ones standing there already, as the stars hang from the canopy of level 3.
 * The head end lies at positive x. Sizes come from the shared constants, so that boards, posts,
 * cloth and quilt still meet when one of them changes.
 */
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>One bed for all, large enough for most.</summary>
internal sealed class Bed : Building
{
    private const float Front = 3, Back = -0.2f, Half = 2.9f;
    /// <summary>
    /// With Front 3 and Back -0.2 the bed is 3.2 deep about z 1.4. It is not centred on the plot,
    /// so parts that span its depth are moved by Middle.
    /// </summary>
    private const float Middle = (Front + Back) / 2, Deep = Front - Back;

    protected override string Name => "bed";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1: Bedstead(s); break;
            case 2: Headboard(s); break;
            case 3: Canopy(s); break;
            case 4: Nightstand(s, lamps); break;
            case 5: CrownAndStars(s); break;
        }
    }

    /// <summary>
    /// The light sits inside the lampshade of Nightstand, which reaches from 1.9 to 2.6 above the
    /// same x. Move both together.
    /// </summary>
    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 4 ? [(V(-4.4f, 2.3f, 0.6f), 7)] : [];

    private static void Bedstead(Sculpture s)
    {
        var frame = Box(Half * 2 + 0.2f, 0.5f, Deep).Move(0, 0.35f, Middle);
        s.Add(frame, Paint.Wood);
        foreach (float x in (float[])[-Half, Half])
            foreach (float z in (float[])[Back + 0.2f, Front - 0.2f])
            {
                var leg = Forms.Lathe([new(0.16f, 0), new(0.26f, 0.2f), new(0.2f, 0.6f)], 8).Move(x, 0, z);
                s.Add(leg, Paint.DarkWood);
            }

        // The block takes half sizes, so its top is at 0.98 + 0.34 = 1.32, just below the quilt,
        // which waves between 1.37 and 1.47.
        var mattress = Shapes.Block(V(0, 0.98f, Middle), V(Half - 0.05f, 0.34f, Deep / 2 - 0.08f), 0.26f).Cast(0.22f, 0.03f);
        s.Add(mattress, Paint.Cream);
        Quilt(s);

        // Tilted while still at the origin and moved afterwards, so that the tilt does not swing
        // the pillow away from its place.
        var pillow = Shapes.Block(default, V(0.62f, 0.26f, 1.05f), 0.25f).Cast(0.18f, 0.02f).Turn(default, 0, 0, 10).Move(Half - 0.75f, 1.46f, Middle);
        var headboard = Box(0.34f, 2.4f, Deep + 0.3f).Move(Half + 0.15f, 0, Middle);
        var footboard = Box(0.34f, 1.5f, Deep + 0.3f).Move(-Half - 0.15f, 0, Middle);
        s.Add(pillow, Paint.Blank);
        s.Add(headboard, Paint.Wood);
        s.Add(footboard, Paint.Wood);
    }

    private static void Headboard(Sculpture s)
    {
        // The quarter turn about z lays the upright axis along x. At a length of 0.36 it fills the
        // thickness of the headboard, 2.88 to 3.22. The arch below is laid the same way.
        var boss = Forms.Lathe([new(0.18f, 0), new(0.18f, 0.36f)], 18).Turn(default, 0, 0, 90).Move(Half + 0.33f, 2.4f, Middle);
        var arch = Pole(1.15f, 0.36f, 1, 20).Turn(default, 0, 0, 90).Move(Half + 0.33f, 2.35f, Middle);
        s.Add(boss, Paint.Wood);
        s.Add(arch, Tone(Paint.Wood, 0.1f));
        Moon(s, V(Half - 0.1f, 2.6f, Middle), 0.62f);
        s.Cushion(Half - 1, 1.35f, Back + 0.7f, 0x5ab0d8, 0.9f, 0, 70);
        s.Cushion(-Half + 0.7f, 1.45f, Back + 0.6f, Paint.Gold, 0.8f, 0, 20);
    }

    private static void Canopy(Sculpture s)
    {
        const int drape = 0x6a8ae0;
        // The posts share the x of headboard and footboard, 3.05 either way, and their z of -0.25
        // and 3.05 falls within the ends of those boards.
        foreach (float x in (float[])[-Half - 0.15f, Half + 0.15f])
            foreach (float z in (float[])[Back - 0.05f, Front + 0.05f])
            {
                var post = Pole(0.15f, 6.2f, 0.9f, 8).Move(x, 0.3f, z);
                var knob = Shapes.Ball(V(x, 6.65f, z), 0.26f);
                s.Add(post, Paint.Wood);
                s.Add(knob, Paint.Gold);
            }

        float Across(float u) => (u * 2 - 1) * (Half + 0.25f);
        // Roof and valance both hang by this curve, 6.3 at the ends and 5.85 in the middle, so
        // that their edges stay together along the front.
        float Sag(float u) => 6.3f - 0.45f * MathF.Sin(u * MathF.PI);
        // Eight arcs across the width, dropping between 0.5 and 0.78. The 24 strips of the valance
        // give three to an arc; with a number that 8 does not divide, the arcs would come out
        // uneven.
        float Scallop(float u) => 0.5f + 0.28f * MathF.Abs(MathF.Sin(u * MathF.PI * 8));
        var roof = Forms.Sheet(14, 4, 0.08f, (u, v) => V(Across(u), Sag(u) - 0.1f * MathF.Abs(MathF.Sin(u * 14)), Back - 0.1f + v * (Deep + 0.2f)));
        var valance = Forms.Sheet(24, 2, 0.05f, (u, v) => V(Across(u), Sag(u) - v * Scallop(u), Front + 0.12f));
        s.Add(roof, Dye.Fade(0x3f5fb0, drape, V(-3, 0, 0), V(3, 0, 0)));
        s.Add(valance, Paint.Gold);

        foreach (int side in BothSides)
        {
            // The outer edge, u = 0, hangs straight. The inner edge is 0.9 away at top and bottom
            // but 0.4 at half height, which gathers the curtain at its waist. Multiplying by side
            // mirrors it.
            Vector3 CurtainAt(float u, float v) =>
                V(side * (Half + 0.05f - u * (0.9f - 0.5f * MathF.Sin(v * MathF.PI))), 6.1f - v * 5.4f, Back - 0.05f + 0.12f * MathF.Sin(u * 16));
            var curtain = Forms.Sheet(7, 6, 0.05f, CurtainAt);
            s.Add(curtain, drape);
        }
    }

    private static void Nightstand(Sculpture s, Sculpture lamps)
    {
        var cabinet = Box(1.15f, 1.3f, 1).Move(-4.4f, 0, 0.4f);
        var drawer = Box(0.9f, 0.4f, 0.1f).Move(-4.4f, 0.65f, 0.92f);
        var knob = Shapes.Ball(V(-4.4f, 0.85f, 1), 0.08f);
        s.Add(cabinet, Paint.Wood);
        s.Add(drawer, Tone(Paint.Wood, 0.15f));
        s.Add(knob, Paint.Gold);

        var lampStem = Pole(0.08f, 0.7f, 1, 6).Move(-4.4f, 1.3f, 0.4f);
        // The profile already holds the heights above the floor, so the move leaves y at 0. The
        // shade goes to lamps while its stem stays with the solid parts.
        var lampshade = Forms.Lathe([new(0.52f, 1.9f), new(0.28f, 2.6f)], 12).Move(-4.4f, 0, 0.4f);
        s.Add(lampStem, Paint.Gold);
        lamps.Add(lampshade, Paint.Lamplight);

        foreach (float x in (float[])[-1.2f, -0.6f])
        {
            var slipper = Shapes.Ball(V(x, 0.14f, 3.75f), V(0.2f, 0.16f, 0.36f));
            var pompom = Shapes.Ball(V(x, 0.24f, 3.95f), 0.11f);
            s.Add(slipper, Paint.Blossom);
            s.Add(pompom, Paint.Cream);
        }
        // The belly reaches 0.34 below this point, to 1.41, so the teddy sits slightly sunk into
        // the quilt.
        Teddy(s, V(-Half + 1.5f, 1.75f, Back + 0.5f));
    }

    private static void CrownAndStars(Sculpture s)
    {
        var crown = Forms.Tube(0.9f, 1.15f, 0.8f, 0.12f, 14).Move(0, 6.3f, Middle);
        s.Add(crown, Paint.Gold);
        // Seven steps of 0.9 make 6.3, nearly a full turn, so the points close the ring without a
        // visible gap.
        for (int i = 0; i < 7; i++)
        {
            var point = Cone(0.24f, 0.7f, 5).Move(MathF.Cos(i * 0.9f) * 1.05f, 7, Middle + MathF.Sin(i * 0.9f) * 1.05f);
            s.Add(point, Paint.Gold);
        }
        for (int i = 0; i < 5; i++)
        {
            // Even threads end at 4.6 and odd ones at 4.1. The length 6 - low brings their upper
            // ends to 6, whatever the drop, where the canopy hides them.
            float x = -2 + i, low = 4.6f - i % 2 * 0.5f;
            var thread = Pole(0.02f, 6 - low, 1, 4).Move(x, low, Front - 0.3f);
            s.Add(thread, Paint.Cream);
            if (i == 2) Moon(s, V(x, low - 0.3f, Front - 0.3f), 0.42f);
            else
            {
                var star = FlatStar(5, 0.34f, 0.16f, 0.06f).Move(x, low - 0.2f, Front - 0.3f);
                s.Add(star, Paint.Yellow);
            }
        }
    }

    private static void Quilt(Sculpture s)
    {
        int[] patches = [Paint.Brick, Paint.Brass, 0x5ab0a8, 0x8a6fc0, 0xf08a9a, 0x6fae6a];
        const int columns = 6, rows = 5;
        for (int i = 0; i < columns; i++)
            for (int j = 0; j < rows; j++)
            {
                float a = (float)i / columns, b = (float)j / rows;
                var patch = Forms.Sheet(2, 2, 0.09f, (u, v) =>
                {
                    // The x runs from -2.85 to 1.25 and stops short of the pillow. Adjoining
                    // patches work out their common edge by the same formula, so the quilt has no
                    // gaps.
                    float x = -Half + 0.05f + (a + u / columns) * (Half * 2 - 1.7f), part = b + v / rows, z = Back - 0.05f + part * (Deep + 0.2f);
                    // Zero over the bed, rising to 1 at the two long edges, where the cloth hangs
                    // 0.5 lower. For part = 1 that is (0.5 - 0.42) / 0.08 = 1.
                    float over = MathF.Max(0, MathF.Abs(part - 0.5f) - 0.42f) / 0.08f;
                    return V(x, 1.42f + 0.05f * MathF.Sin(x * 3) - over * 0.5f, z);
                });
                // A step along i moves 2 through the six colours and a step along j moves 3, so
                // touching patches differ, even at the corners.
                s.Add(patch, patches[(i * 2 + j * 3) % patches.Length]);
            }
    }

    private static void Moon(Sculpture s, Vector3 at, float size)
    {
        // The ball that is cut away sits to the right and a little up, and reaches past the edge
        // there, which leaves a crescent open towards positive x.
        var crescent = Shapes.Ball(default, V(size, size, size * 0.3f)).Cut(Shapes.Ball(V(size * 0.5f, size * 0.2f, 0), size * 0.86f));
        // The moon on the headboard, at x 2.8, is turned towards the room; the one on the thread,
        // at x 0, keeps facing z.
        var moon = crescent.Cast(size * 0.16f, size * 0.02f).Turn(default, 0, at.X > 1 ? -60 : 0, 0).Move(at);
        s.Add(moon, Paint.Yellow);
    }

    private static void Teddy(Sculpture s, Vector3 at)
    {
        var belly = Shapes.Ball(at, V(0.3f, 0.34f, 0.26f));
        var head = Shapes.Ball(at + V(0, 0.5f, 0), 0.27f);
        var leftEar = Shapes.Ball(at + V(-0.22f, 0.74f, 0), 0.11f);
        var rightEar = Shapes.Ball(at + V(0.22f, 0.74f, 0), 0.11f);
        var leftPaw = Shapes.Ball(at + V(-0.3f, 0.1f, 0.14f), 0.13f);
        var rightPaw = Shapes.Ball(at + V(0.3f, 0.1f, 0.14f), 0.13f);
        // Melted into one body, so that the joints are rounded and the teddy takes a single
        // colour.
        var teddy = Clay.Melt(0.06f, belly, head, leftEar, rightEar, leftPaw, rightPaw);
        s.Add(teddy, 0xc08a5a, cell: 0.1f, tolerance: 0.015f);
        foreach (float x in (float[])[-0.1f, 0.1f])
        {
            // The eyes lie 0.27 from the middle of the head, which is its radius, so about half of
            // each shows. They need a finer cell than the body to survive at this size.
            var eye = Shapes.Ball(at + V(x, 0.54f, 0.25f), 0.035f);
            s.Add(eye, Paint.Black, cell: 0.03f);
        }
    }
}
