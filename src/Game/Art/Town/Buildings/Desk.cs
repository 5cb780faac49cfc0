/*
 * Models the writing desk in five levels: table and stool, globe and scrolls, a shelf, a taller
 * shelf with a ladder, and an orrery. Model picks the one part that a level adds, and levels 3 and
 * 4 share Shelf with other sizes and seeds. The rings of the orrery turn, so they are not in the
 * sculpture: Enliven hangs them on the part of level 5, about the sun that Orrery models. The two
 * must agree on that centre.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>Scrolls are written here, nearly without blots.</summary>
internal sealed class Desk : Building
{
    protected override string Name => "desk";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1: WritingTable(s); break;
            case 2: GlobeAndScrolls(s); break;
            case 3: Shelf(s, -1.5f, 5.6f, 3); break;
            case 4: ShelfWithLadder(s); break;
            case 5: Orrery(s); break;
        }
    }

    protected override void Enliven(int level, SceneObject part)
    {
        if (level != 5) return;
        // Size, speed and tilt of each ring. The middle one has a negative speed and so runs
        // against the others.
        foreach (var (size, speed, tilt) in ((float, float, float)[])[(1, 38, 74), (1.45f, -26, 98), (1.9f, 17, 82)])
        {
            var ring = Wheels.Add(part, V(-4.4f, 3.7f, -1.4f), size, speed, Wheels.Orbit);
            // The tilt is set on the parent and not on the ring that was returned, so the ring's
            // own rotation is left alone.
            ring.Parent!.LocalEuler = new(tilt, 20 * size, 0);
        }
    }

    private static void WritingTable(Sculpture s)
    {
        // The top ends at 1.72 + 0.2 = 1.92. Inkwell and globe stand at that height, and the paper
        // lies 0.01 above it.
        var top = Box(2.1f, 0.2f, 3).Move(1.3f, 1.72f, 1.2f);
        var apron = Box(1.9f, 0.3f, 2.8f).Move(1.3f, 1.42f, 1.2f);
        s.Add(top, Paint.Wood);
        s.Add(apron, Paint.DarkWood);
        foreach (float x in (float[])[0.45f, 2.15f])
            foreach (float z in (float[])[-0.1f, 2.5f])
            {
                var leg = Forms.Lathe([new(0.1f, 0), new(0.17f, 0.5f), new(0.13f, 1.45f)], 8).Move(x, 0, z);
                s.Add(leg, Paint.Wood);
            }

        // The stool takes its z from Worker, so that it stays in line with whoever works here,
        // between them and the table.
        var seat = Pole(0.62f, 0.2f, 1, 14).Move(-0.45f, 0.86f, Worker.Z);
        var stoolStem = Pole(0.13f, 0.9f, 1, 8).Move(-0.45f, 0, Worker.Z);
        var stoolFoot = Forms.Lathe([new(0.55f, 0), new(0.14f, 0.16f)], 12).Move(-0.45f, 0, Worker.Z);
        s.Add(seat, Paint.Brick);
        s.Add(stoolStem, Paint.DarkWood);
        s.Add(stoolFoot, Paint.DarkWood);

        var paper = Box(0.95f, 0.03f, 1.2f).Turn(default, 0, 8, 0).Move(0.95f, 1.93f, 1.4f);
        s.Add(paper, Paint.Cream);
        for (int i = 0; i < 4; i++)
        {
            // The lines of writing have the turn of the paper, 8 degrees, and rise slightly above
            // its surface at 1.96; lower they would vanish in it.
            var writing = Box(0.05f, 0.02f, 0.8f).Turn(default, 0, 8, 0).Move(0.68f + i * 0.17f, 1.955f, 1.42f);
            s.Add(writing, 0x8a7a9a);
        }

        var inkwell = Forms.Lathe([new(0.2f, 0), new(0.24f, 0.16f), new(0.1f, 0.3f)], 9).Move(1.9f, 1.92f, 2.1f);
        var quill = Forms.Strand([V(1.9f, 2.1f, 2.1f), V(2.05f, 2.6f, 2.2f), V(2.35f, 3, 2.3f)], [0.03f, 0.13f, 0], 0.2f, V(0, 2.5f, 5));
        s.Add(inkwell, 0x3f4f90);
        s.Add(quill, 0xff8a7a);
    }

    private static void GlobeAndScrolls(Sculpture s)
    {
        var globe = Shapes.Ball(V(1.8f, 2.75f, 0.1f), 0.5f);
        // The colour is worked out from the point on the ball, so land and sea need no shapes of
        // their own.
        var landAndSea = new Dye(p => Dye.ToVector(MathF.Sin(p.X * 5 + p.Y * 3) + MathF.Cos(p.Y * 6) > 0.3f ? 0x7cc46a : 0x5ab0e8));
        var meridian = Forms.Tube(0.6f, 0.6f, 0.07f, 0.07f, 18).Turn(default, 0, 0, 66).Move(1.8f, 2.75f, 0.1f);
        var stand = Forms.Lathe([new(0.4f, 0), new(0.08f, 0.14f), new(0.07f, 0.36f)], 10).Move(1.8f, 1.92f, 0.1f);
        s.Add(globe, landAndSea);
        s.Add(meridian, Paint.Gold);
        s.Add(stand, Paint.Gold);

        var basket = Forms.Tube(0.42f, 0.56f, 1, 0.09f, 12).Move(3.5f, 0, 2);
        s.Add(basket, 0xd8b070);
        for (int i = 0; i < 6; i++)
        {
            // Steps of 2 radians scatter the scrolls around the basket. The same sine and cosine
            // give both the lean and the offset of 0.2 from its middle.
            float sin = MathF.Sin(i * 2), cos = MathF.Cos(i * 2);
            var scroll = Pole(0.11f, 1.5f, 1, 8).Turn(default, sin * 12, 0, cos * 12).Move(3.5f + sin * 0.2f, 0.2f, 2 + cos * 0.2f);
            s.Add(scroll, i % 3 == 0 ? 0xe8d2ff : Paint.Cream);
        }
    }

    private static void ShelfWithLadder(Sculpture s)
    {
        Shelf(s, 2.4f, 7.4f, 11);
        foreach (float x in (float[])[3.5f, 4.4f])
        {
            var ladderRail = Beam(V(x, 0, -2.5f), V(x, 6.6f, -3.6f), 0.15f, 0.15f);
            s.Add(ladderRail, Tone(Paint.Wood, 0.15f));
        }
        for (int i = 0; i < 7; i++)
        {
            // The rungs follow the slope of the rails: these go back 1.1 over a height of 6.6, and
            // 0.142 for every 0.85 is the same ratio. Change one and the other must follow.
            var rung = Box(0.9f, 0.11f, 0.16f).Move(3.95f, 0.8f + i * 0.85f, -2.64f - i * 0.142f);
            s.Add(rung, Tone(Paint.Wood, 0.15f));
        }
    }

    private static void Orrery(Sculpture s)
    {
        var stand = Forms.Lathe([new(0.7f, 0), new(0.3f, 0.3f), new(0.12f, 0.5f), new(0.1f, 3.2f)], 12).Move(-4.4f, 0, -1.4f);
        // The lowest point is 3.7 - 0.5 = 3.2, just where the stand ends. Enliven repeats this
        // centre for its rings.
        var sun = Shapes.Ball(V(-4.4f, 3.7f, -1.4f), 0.5f);
        s.Add(stand, Paint.Gold);
        s.Add(sun, Paint.Gold);
    }

    /// <summary>
    /// Builds a bookcase around x against the back of the plot. The books of row i use seed + i, so
    /// callers should keep their seeds apart: here 3 to 6 and 11 to 15.
    /// </summary>
    private static void Shelf(Sculpture s, float x, float high, int seed)
    {
        const float wide = 3.6f, z = -4;
        var back = Box(wide, high, 0.14f).Move(x, 0, z - 0.32f);
        s.Add(back, Tone(Paint.DarkWood, -0.2f));
        foreach (int side in BothSides)
        {
            var upright = Box(0.24f, high + 0.1f, 0.9f).Move(x + side * wide / 2, 0, z);
            s.Add(upright, Paint.Wood);
        }
        // Rounded down, so that rows are never lower than 1.35: a height of 5.6 gives 4 rows and
        // 7.4 gives 5. The height must be at least 1.35, since the next step divides by rows.
        int rows = (int)(high / 1.35f);
        for (int i = 0; i <= rows; i++)
        {
            float y = i * (high - 0.1f) / rows;
            var board = Box(wide, 0.16f, 0.86f).Move(x, y, z);
            s.Add(board, Paint.Wood);
            // The topmost board carries nothing. Odd rows end their books 1.1 before the edge
            // instead of 0.2, which leaves room for the bottle.
            if (i < rows) s.Books(x - wide / 2 + 0.16f, x + wide / 2 - (i % 2 == 0 ? 0.2f : 1.1f), y + 0.16f, z + 0.06f, seed + i, 1);
            if (i < rows && i % 2 == 1) s.Bottle(x + wide / 2 - 0.6f, y + 0.16f, z, 0x8ad0e8, 0.9f, 2);
        }

        var cornice = Box(wide + 0.5f, 0.24f, 1.1f).Move(x, high, z);
        s.Add(cornice, Tone(Paint.Wood, 0.1f));
    }
}
