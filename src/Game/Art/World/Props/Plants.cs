/*
 * Builds the small plants of the land as props. A public method names its prop from its arguments
 * and passes on a lambda, which Prop runs when it casts a variant. The lambda draws its sizes and
 * angles from a Random seeded with the name's length and the variant number, so adding, dropping
 * or reordering a draw reshapes the variants. Meshes are cached by name and variant, so an
 * argument that changes the look has to be part of the name. Round masses are melted from Clay,
 * turned ones come from Forms, and blades, petals and leaves are written out as points and
 * triangles.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World.Props;

internal static class Plants
{
    /// <summary>
    /// With null berries the name ends in a bare dash and is shorter, and the seed follows the
    /// length, so a bare bush is not simply the berried one without its berries.
    /// </summary>
    public static Prop Bush(int leaf, int? berries = null) => new($"bush-{leaf:x}-{berries:x}", 4, r =>
    {
        var lumps = new List<Clay>();
        float start = r.Between(0, 6);
        for (int i = 0; i < 3; i++)
        {
            // Steps of 2.1 radians are about a third of a turn, so the three lumps surround the
            // middle. The berries below reuse the same angles.
            float turn = start + i * 2.1f, size = r.Between(0.75f, 1.05f);
            lumps.Add(Shapes.Ball(V(MathF.Cos(turn) * 0.72f, size * 0.55f, MathF.Sin(turn) * 0.5f), V(size, size * 0.92f, size)));
        }
        var foliage = Clay.Melt(0.25f, [.. lumps]).Below(V(0, -0.15f, 0), -Vector3.UnitY);
        var bush = new Sculpture { Cell = 0.3f, Tolerance = 0.032f, ShadeReach = 1.2f };
        bush.Add(foliage, Upward(Tone(leaf, -0.3f), Tone(leaf, 0.12f), 1.5f));
        if (berries is not { } ripe) return bush;

        var berry = Forms.Dome(0.13f, 0.15f, 5);
        foreach (var lump in lumps)
            for (int i = 0; i < 3; i++)
            {
                // The direction has a length of about 1.35 (1 outward, 0.9 up), so it is
                // normalized before the lump's half width scales it. Berries therefore sit on the
                // upper half of a lump.
                Vector3 centre = (lump.Low + lump.High) / 2, way = OnCircle(i * 2.1f + start, 1, 0.9f);
                float reach = (lump.High.X - lump.Low.X) / 2;
                bush.Add(berry.Stand(centre + Vector3.Normalize(way) * reach * 0.98f, way), ripe);
            }
        return bush;
    });

    /// <summary>A flower on its stem.</summary>
    public static Prop Flower(int petals, int heart, int stem = Paint.Leaf) => new($"flower-{petals:x}-{heart:x}-{stem:x}", 3, r =>
    {
        float high = r.Between(0.7f, 1.05f), lean = r.Between(-0.15f, 0.15f);
        // The viewer is on the side of negative z, so -0.45 tips the blossom some 24 degrees
        // toward them. Petals can only be seen from above and would hardly show if they lay level.
        Vector3 top = V(lean, high, -0.05f), up = V(lean, 1, -0.45f);
        var stalk = Bough([V(0, -0.1f, 0), top], [0.05f, 0.04f], 3, 1);
        var blossom = Petals(6).Stand(top, up);
        var pollen = Forms.Lathe([new(0.13f, 0.02f), new(0, 0.13f)], 5).Stand(top, up);
        return new Sculpture { Cell = 0.2f, ShadeReach = 0.3f, Shade = 0.5f }
            .Add(stalk, stem)
            .Add(blossom, petals)
            .Add(pollen, heart);
    });

    /// <summary>A few blades of grass or reed.</summary>
    public static Prop Tuft(int blade, float high = 0.62f, int blades = 5) => new($"tuft-{blade:x}-{high}-{blades}", 3, r =>
    {
        var points = new List<Vector3>();
        var triangles = new List<int>();
        for (int i = 0; i < blades; i++)
        {
            float turn = i * Maths.GoldenAngle + r.NextSingle(), tall = high * r.Between(0.7f, 1.15f), wide = 0.075f + high * 0.05f;
            // Golden angle and square root spread the feet evenly: blade 0 stands in the middle,
            // blade 4 at 0.32. The tip is 2.4 times as far out, so outer blades lean more.
            var foot = OnCircle(turn, 0.16f * MathF.Sqrt(i), -0.06f);
            var tip = foot * 2.4f + V(0, tall, 0);
            int first = points.Count;
            // Three corners at the foot and a tip make four points a blade, hence the offset by
            // first. The triangles close three sides and leave out the underside, which is below
            // the ground.
            points.AddRange([foot + V(-wide, 0, -0.03f), foot + V(wide, 0, -0.03f), foot + V(0, 0, wide * 0.8f), tip]);
            triangles.AddRange([first, first + 3, first + 1, first + 1, first + 3, first + 2, first + 2, first + 3, first]);
        }

        // Lit from above like the ground, or grass would look like thorns.
        var tuft = new Solid([.. points], [.. points.Select(p => Vector3.Normalize(V(p.X * 0.5f, 1, p.Z * 0.5f)))], [.. triangles]);
        return new Sculpture { Shade = 0 }.Add(tuft, Upward(Tone(blade, -0.06f), Tone(blade, 0.2f), high));
    });

    /// <summary>A fallen leaf or petal.</summary>
    public static Prop Leaf(int colour) => new($"leaf-{colour:x}", 3, r =>
    {
        float size = r.Between(0.16f, 0.26f), lift = r.Between(0.04f, 0.1f);
        Vector3[] points = [V(0, 0.03f, -size), V(size * 0.6f, lift, 0), V(0, 0.05f, size), V(-size * 0.6f, lift * 1.4f, 0)];
        var leaf = new Solid(points, [.. points.Select(_ => Vector3.UnitY)], [0, 3, 1, 1, 3, 2]);
        return new Sculpture { Shade = 0 }.Add(leaf, Tone(colour, r.Between(-0.1f, 0.2f)));
    });

    public static Prop Toadstool(int cap, int dots = Paint.Cream, float size = 1) => new($"toadstool-{cap:x}-{dots:x}-{size}", 3, r =>
    {
        var mushroom = new Sculpture { Cell = 0.1f, ShadeReach = 0.8f * size };
        // One to three grow together, but a size above 1.5 stands alone and skips this draw.
        int count = size > 1.5f ? 1 : r.Next(1, 4);
        for (int i = 0; i < count; i++)
        {
            // Later ones shrink: the second is divided by 1.5, the third by 2. They stand half a
            // size to the left and to the right of the first.
            float tall = size * r.Between(0.6f, 1) / (1 + i * 0.5f), wide = tall * 0.72f;
            float x = i == 0 ? 0 : (i * 2 - 3) * 0.5f * size, z = i * 0.2f;

            var stalk = Forms.Lathe([new(tall * 0.24f, -0.1f), new(tall * 0.16f, tall * 0.4f), new(tall * 0.18f, tall * 0.95f)], 7);
            Vector2 gills = new(wide * 0.3f, tall * 0.74f), brim = new(wide, tall * 0.7f);
            var hat = Forms.Lathe([gills, brim, new(wide * 0.86f, tall * 0.96f), new(wide * 0.45f, tall * 1.2f), new(0, tall * 1.26f)], 10);
            mushroom.Add(stalk.Move(x, 0, z), Paint.Cream);
            mushroom.Add(hat.Move(x, 0, z), Upward(Tone(cap, -0.2f), cap, tall * 0.7f, tall * 1.1f));

            var dot = Forms.Dome(tall * 0.13f, tall * 0.05f, 6);
            for (int k = 0; k < 5; k++)
            {
                var way = OnCircle(k * 1.26f + i, 0.8f, 0.75f);
                mushroom.Add(dot.Stand(V(x, tall * 0.66f, z) + Vector3.Normalize(way) * wide * 0.86f * V(1, 0.72f, 1), way), dots);
            }
        }
        return mushroom;
    })
    { IsLookalike = true };

    public static Prop Cactus(int skin, int? flower = Paint.Blossom) => new($"cactus-{skin:x}-{flower:x}", 4, r =>
    {
        float high = r.Between(3, 4.6f);
        var trunk = Shapes.Limb(V(0, -0.3f, 0), V(0, high, 0), 0.62f, 0.56f);
        var arms = new List<Clay>();
        foreach (int side in BothSides)
        {
            // One side in five stays bare. The skip comes before the arm's three draws, so it also
            // changes the numbers the next side gets.
            if (r.Next(5) == 0) continue;
            float y = high * r.Between(0.35f, 0.6f), up = r.Between(0.9f, 1.7f), reach = r.Between(1.25f, 1.6f);
            var elbow = V(side * reach, y + 0.25f, 0);
            arms.Add(Shapes.Limb(V(0, y, 0), elbow, 0.4f, 0.38f));
            // Starts at the elbow with the 0.38 the lower limb ended on, so the two meet without a
            // step before they are melted into the trunk.
            arms.Add(Shapes.Limb(elbow, V(side * reach, y + up, 0), 0.38f, 0.34f));
        }
        var cactus = new Sculpture { Cell = 0.4f, Tolerance = 0.04f, ShadeReach = 1.4f };
        cactus.Add(Clay.Melt(0.2f, [trunk, .. arms]), Upward(Tone(skin, -0.25f), Tone(skin, 0.1f), high));
        if (flower is not { } petals) return cactus;

        var blossom = Forms.Lathe([new(0.1f, 0), new(0.4f, 0.24f), new(0.12f, 0.14f)], 7).Move(0, high + 0.48f, 0);
        return cactus.Add(blossom, petals);
    });

    public static Prop Pumpkin(int skin = 0xf58a2a) => new($"pumpkin-{skin:x}", 3, r =>
    {
        float wide = r.Between(0.75f, 1.05f), high = wide * r.Between(0.72f, 0.9f);
        // The fruit is 1.4 times as tall as high says and widest at 0.8 of it. The stalk starts at
        // 1.2, inside the fruit, and stays rooted even though only the fruit is lowered by 0.08.
        var fruit = Forms.Lathe(
            [new(0.3f, 0), new(wide * 0.9f, high * 0.3f), new(wide, high * 0.8f), new(wide * 0.72f, high * 1.35f), new(0.1f, high * 1.4f)], 16);
        var stalk = Bough([V(0, high * 1.2f, 0), V(0.05f, high * 1.5f, 0), V(0.25f, high * 1.7f, 0)], [0.16f, 0.1f, 0.11f], 5, 3);
        return new Sculpture { Cell = 0.3f, ShadeReach = 0.8f }
            .Add(fruit.Warp(Ribbed).Move(0, -0.08f, 0), Upward(Tone(skin, -0.25f), Tone(skin, 0.08f), high * 1.3f))
            .Add(stalk, 0x5a8a3a);

        static Vector3 Ribbed(Vector3 p)
        {
            // The absolute cosine of four times the angle peaks eight times a turn, so eight ribs
            // keep their full width and the grooves shrink to 0.9. The fruit's 16 sides give two
            // corners to a rib; fewer would lose the pattern.
            float rib = 0.9f + 0.1f * MathF.Abs(MathF.Cos(MathF.Atan2(p.Z, p.X) * 4));
            return V(p.X * rib, p.Y, p.Z * rib);
        }
    })
    { IsLookalike = true };

    /// <summary>A fan that is seen from above only.</summary>
    private static Solid Petals(int count)
    {
        List<Vector3> points = [V(0, 0.02f, 0)];
        List<int> fan = [];
        for (int i = 0; i < count * 2; i++)
        {
            // Sine goes to x and cosine to z so that the fan winds to face up; swapped, it would
            // face down.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / count);
            var (reach, high) = i % 2 == 0 ? (0.38f, 0.1f) : (0.2f, 0.04f);
            points.Add(V(sin * reach, high, cos * reach));
            // Point 0 is the hub, so the ring counts from 1. The remainder closes it: with 6
            // petals the last triangle is 0, 12, 1.
            fan.AddRange([0, i + 1, (i + 1) % (count * 2) + 1]);
        }
        return new([.. points], [.. points.Select(_ => Vector3.UnitY)], [.. fan]);
    }
}
