/*
 * Models the garden in five levels: vegetable beds, a fence with sunflowers, a scarecrow, a
 * greenhouse and a prize turnip. Model adds the part of one level, and the small methods at the
 * end supply the plants of the beds. In a season with snow, Weather in the base class also asks
 * Drifts for caps on the sunflowers. Those read the same table of places and heights as the
 * flowers themselves, so snow and flowers cannot drift apart.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>Vegetables that take themselves seriously.</summary>
internal sealed class Garden : Building
{
    private const int Soil = 0x9a6448, Leaf = 0x5fb45a;
    /// <summary>
    /// Read by FenceAndSunflowers and by Drifts; a flower moved or added here takes its snow along.
    /// </summary>
    private static readonly (float X, float High)[] sunflowers = [(-4.2f, 2.6f), (-3.05f, 3.2f), (-1.9f, 2.6f), (-0.75f, 3.2f)];

    protected override string Name => "garden";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1: Beds(s); break;
            case 2: FenceAndSunflowers(s); break;
            case 3: Scarecrow(s); break;
            case 4: Greenhouse(s, lamps); break;
            case 5: PrizeTurnip(s); break;
        }
    }

    protected override void Drifts(int level, Sculpture s, int snow)
    {
        // The sunflowers come with level 2, so the other levels leave the sculpture empty, which
        // the recipe for drifts allows.
        if (level != 2) return;
        foreach (var (x, high) in sunflowers)
        {
            var top = V(x, high + 0.62f, -3.15f);
            // The petals end 0.82 above high, and the cap spans 0.3 to 0.94, so it wraps the upper
            // part of the flower. The brim is wider and flatter, and melts into the cap.
            var cap = Shapes.Ball(top, V(0.5f, 0.32f, 0.3f));
            var brim = Shapes.Ball(top - V(0, 0.16f, 0), V(0.68f, 0.16f, 0.26f));
            s.Add(Clay.Melt(0.15f, cap, brim), snow);
        }
    }

    /// <summary>
    /// Stands before the middle of the glass front, which is at z -2.44.
    /// </summary>
    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 4 ? [(V(2.4f, 1.8f, -2), 6)] : [];

    private static void Beds(Sculpture s)
    {
        for (int row = 0; row < 3; row++)
        {
            // The rows lie at z 2.3, 0.95 and -0.4, and the row number picks the vegetable.
            float z = 2.3f - row * 1.35f;
            // Centred at x 2.3 with a half length of 2.5, so the plants at 0.3 to 4.3 have the
            // same margin of 0.5 at both ends. The soil ends at 0.32 and covers the feet of the
            // plants.
            var ridge = Shapes.Block(V(2.3f, 0.06f, z), V(2.5f, 0.26f, 0.5f), 0.22f).Cast(0.3f, 0.04f);
            s.Add(ridge, Upward(Tone(Soil, -0.25f), Soil, 0.3f));
            for (int i = 0; i < 5; i++)
            {
                float x = 0.3f + i;
                if (row == 0) Carrot(s, V(x, 0.28f, z));
                else if (row == 1) Lettuce(s, V(x, 0.3f, z), 0.4f);
                else Beet(s, x, z);
            }
        }
    }

    private static void FenceAndSunflowers(Sculpture s)
    {
        for (int i = 0; i < 11; i++)
        {
            // Eleven pickets run from -4.6 to 4.6, and the rails of 9.6 stick out by 0.2 beyond
            // the outer middles. The rails lie behind, at z -2.72.
            var picket = Box(0.42f, 1.25f, 0.12f, 0.8f).Move(-4.6f + i * 0.92f, 0, -2.6f);
            s.Add(picket, i % 2 == 0 ? Paint.Cream : 0xf4dcb4);
        }
        foreach (float y in (float[])[0.35f, 0.85f])
        {
            var rail = Box(9.6f, 0.14f, 0.1f).Move(0, y, -2.72f);
            s.Add(rail, Paint.Wood);
        }
        foreach (var (x, high) in sunflowers)
        {
            var stalk = Bough([V(x, 0, -3.4f), V(x + 0.1f, high / 2, -3.4f), V(x, high, -3.2f)], [0.08f, 0.07f, 0.06f], 5, 3);
            var petals = Forms.Loft(Forms.Star(12, 0.72f, 0.46f), (0.9f, 0.06f), (1, -0.06f)).Turn(default, -12, 0, 0).Move(x, high + 0.1f, -3.1f);
            // A dome looks upwards, so it takes 78 degrees, 90 less the 12 by which the petals
            // lean back, to face the same way as they do.
            var seeds = Forms.Dome(0.36f, 0.14f, 10).Turn(default, 78, 0, 0).Move(x, high + 0.1f, -3.02f);
            s.Add(stalk, Paint.Leaf);
            s.Add(petals, Paint.Gold);
            s.Add(seeds, 0x7a4a34);
        }
    }

    private static void Scarecrow(Sculpture s)
    {
        const int denim = 0x4f7fc0;
        var pole = Box(0.2f, 3.1f, 0.2f).Move(-3.5f, 0, -0.8f);
        // Reaches 1.45 to either side while the sleeves end at about 1.2, so bare wood shows where
        // hands would be.
        var crossbar = Box(2.9f, 0.18f, 0.18f).Move(-3.5f, 2.1f, -0.8f);
        s.Add(pole, Paint.DarkWood);
        s.Add(crossbar, Paint.DarkWood);

        var shirt = Forms.Lathe([new(0.74f, 0.9f), new(0.5f, 1.9f), new(0.34f, 2.4f)], 9, depth: 0.6f).Move(-3.5f, 0, -0.8f);
        s.Add(shirt, denim);
        foreach (int side in BothSides)
        {
            // Stood along a direction that drops by 0.08, which makes the arms sag a little.
            var sleeve = Forms.Lathe([new(0.2f, 0), new(0.28f, 1)], 7).Stand(V(-3.5f + side * 0.2f, 2.2f, -0.8f), V(side, -0.08f, 0));
            s.Add(sleeve, denim);
        }

        var head = Shapes.Ball(V(-3.5f, 3, -0.8f), V(0.56f, 0.54f, 0.5f));
        Vector2[] hatProfile = [new(0.95f, 0), new(0.62f, 0.06f), new(0.46f, 0.5f), new(0.1f, 0.62f)];
        var hat = Forms.Lathe(hatProfile, 12).Turn(default, -8, 0, 8).Move(-3.5f, 3.3f, -0.82f);
        s.Add(head, Paint.Sand);
        s.Add(hat, 0xd8a04a);
        foreach (float x in (float[])[-3.7f, -3.3f])
        {
            var eye = Shapes.Ball(V(x, 3.04f, -0.33f), 0.08f);
            s.Add(eye, 0x4a2f3a);
        }

        var mouth = Beam(V(-3.72f, 2.8f, -0.3f), V(-3.28f, 2.76f, -0.3f), 0.05f, 0.04f);
        s.Add(mouth, 0xb8503c);
    }

    /// <summary>
    /// The frame goes to the solid parts and the panes to lamps, so that the glass is what glows at
    /// night.
    /// </summary>
    private static void Greenhouse(Sculpture s, Sculpture lamps)
    {
        var plinth = Box(4.2f, 0.5f, 2).Move(2.4f, 0, -3.3f);
        s.Add(plinth, 0xc7bdd6);
        foreach (float x in (float[])[0.4f, 1.73f, 3.07f, 4.4f])
        {
            var post = Box(0.16f, 2.1f, 0.16f).Move(x, 0.5f, -2.36f);
            var rafter = Beam(V(x, 2.55f, -2.36f), V(x, 3.7f, -3.3f), 0.16f, 0.16f);
            s.Add(post, Paint.Cream);
            s.Add(rafter, Paint.Cream);
        }
        foreach (float y in (float[])[0.5f, 2.5f])
        {
            var rail = Box(4.2f, 0.16f, 0.18f).Move(2.4f, y, -2.36f);
            s.Add(rail, Paint.Cream);
        }

        var ridge = Box(4.4f, 0.2f, 0.24f).Move(2.4f, 3.65f, -3.3f);
        s.Add(ridge, Paint.Cream);

        var frontGlass = Box(4, 2, 0.06f).Move(2.4f, 0.55f, -2.44f);
        // Follows the rafters: they rise 1.15 and go back 0.94, which makes a length of about 1.48
        // and a lean of about 39 degrees. A change to the rafters needs both numbers worked out
        // again.
        var roofGlass = Box(4, 1.48f, 0.06f).Turn(default, -39.5f, 0, 0).Move(2.4f, 2.55f, -2.42f);
        lamps.Add(frontGlass, 0xbfeee0);
        lamps.Add(roofGlass, 0xd6f6ea);
        for (int i = 0; i < 3; i++) s.FlowerPot(1 + i * 1.4f, 0, -1.6f, i == 1 ? Paint.Red : Paint.Gold, 0.7f);
    }

    /// <summary>It won a prize, and wears it.</summary>
    private static void PrizeTurnip(Sculpture s)
    {
        // The top comes to 2.5 - 0.1 = 2.4, so the leaves that start at 2.2 grow out of the flesh.
        var turnip = Forms.Lathe([new(0.1f, 0), new(1.1f, 0.35f), new(1.5f, 1.2f), new(1.25f, 2), new(0.5f, 2.5f)], 16).Move(-1.4f, -0.1f, -3.6f);
        s.Add(turnip, Upward(Paint.Cream, 0xc05a9c, 0.9f, 2));
        for (int i = 0; i < 5; i++)
        {
            // Five steps of 1.25 come close to a full turn. Each leaf climbs steeply to its bend
            // and then spreads out to the tip, less far in z than in x.
            float turn = i * 1.25f;
            var bend = V(-1.4f + MathF.Cos(turn) * 0.5f, 3.4f, -3.6f + MathF.Sin(turn) * 0.4f);
            var tip = V(-1.4f + MathF.Cos(turn) * 1.3f, 3.9f, -3.6f + MathF.Sin(turn) * 0.8f);
            var leaf = Forms.Strand([V(-1.4f, 2.2f, -3.6f), bend, tip], [0.14f, 0.4f, 0], 0.2f, V(-1.4f, 2, -3.6f));
            s.Add(leaf, Leaf);
        }

        foreach (float x in (float[])[-1.85f, -0.95f])
        {
            // The face lies near z -2.1, where the turnip bulges furthest forward; set further
            // back, it would sink into the flesh.
            var eye = Beam(V(x - 0.16f, 1.5f, -2.16f), V(x + 0.16f, 1.46f, -2.16f), 0.1f, 0.06f);
            s.Add(eye, Paint.Ink);
        }

        var mouth = Beam(V(-1.6f, 1.05f, -2.12f), V(-1.2f, 1.05f, -2.12f), 0.08f, 0.06f);
        s.Add(mouth, Paint.Ink);

        var rosette = Forms.Loft(Forms.Star(10, 0.34f, 0.27f), (1, 0.1f), (1, 0)).Move(-0.55f, 0.8f, -2.18f);
        var ribbon = Box(0.18f, 0.5f, 0.05f).Move(-0.55f, 0.25f, -2.16f);
        s.Add(rosette, Paint.Gold);
        s.Add(ribbon, Paint.Red);
    }

    /// <summary>
    /// Three blades from one foot, joined into a single solid for the caller to colour. The points
    /// are already in the garden's coordinates, so the result must not be moved again.
    /// </summary>
    private static Solid Tops(Vector3 at, float high)
    {
        Solid Blade(float lean) =>
            Forms.Strand([at, at + V(lean * 0.5f, high * 0.6f, 0), at + V(lean, high, 0.05f)], [0.04f, 0.1f, 0], 0.3f, at + V(0, 0, -5), 4, 3);
        return Blade(-0.25f) + Blade(0) + Blade(0.25f);
    }

    private static void Carrot(Sculpture s, Vector3 at)
    {
        // The profile begins 0.1 below the given point, so most of what is modelled sits in the
        // soil and the orange shoulder looks out. The tops start at 0.12, under the rim at 0.17.
        var root = Forms.Lathe([new(0.17f, -0.1f), new(0.2f, 0.08f), new(0.08f, 0.17f)], 8).Move(at);
        s.Add(root, 0xff8a3a);
        s.Add(Tops(at + V(0, 0.12f, 0), 0.55f), Leaf);
    }

    private static void Beet(Sculpture s, float x, float z)
    {
        var root = Forms.Lathe([new(0.1f, 0), new(0.3f, 0.1f), new(0.32f, 0.3f), new(0.06f, 0.52f)], 9).Move(x, 0.22f, z);
        s.Add(root, 0xd85a8a);
        // The root ends at 0.22 + 0.52 = 0.74, so leaves starting at 0.68 have their feet inside
        // it.
        s.Add(Tops(V(x, 0.68f, z), 0.42f), Leaf);
    }

    private static void Lettuce(Sculpture s, Vector3 at, float size)
    {
        for (int ring = 0; ring < 2; ring++)
        {
            // The lip stands higher than the heart, which hollows the lettuce like a cup. With
            // size 0.4 the lips are at 0.18 and 0.38 and the hearts at 0.12 and 0.28.
            Vector2 foot = new(size * 0.3f, -0.1f), heart = new(0, size * (0.3f + ring * 0.4f));
            Vector2 bulge = new(size * (1.1f - ring * 0.35f), size * (0.35f + ring * 0.4f));
            Vector2 lip = new(size * (0.85f - ring * 0.35f), size * (0.45f + ring * 0.5f));
            // The inner ring is narrower and taller. Nine sides are 40 degrees apart, so its turn
            // of 20 puts its corners between those of the outer ring.
            var leaves = Forms.Lathe([foot, bulge, lip, heart], 9).Turn(default, 0, ring * 20, 0).Move(at);
            s.Add(leaves, ring == 0 ? 0x7cc85a : 0xb6e67a);
        }
    }
}
