/*
 * Builds the models for beach, water and snow, from coral and shells to a boat and a snowman. Each
 * method returns a Prop whose key is made from its colour arguments and whose function sculpts the
 * shape, with r giving the variation where the shape has any. Curved surfaces come from small
 * functions that Forms.Sheet calls with u and v, such as Fan and Planking, while solid parts are
 * placed by fixed numbers that depend on one another. Moving one part therefore often means moving
 * those that rest on it.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World.Props;

internal static class Shore
{
    public static Prop Coral(int colour) => new($"coral-{colour:x}", 4, r =>
    {
        var coral = new Sculpture { ShadeReach = 1.2f, Shade = 0.8f };
        float high = r.Between(2.6f, 4.2f);
        for (int i = 0; i < 7; i++)
        {
            // Golden angle steps keep branches from standing behind one another. From i 0 to 6 the
            // reach grows from 0.35 to 2.03 while the height falls to 0.58 of high, so the longest
            // branches are the lowest.
            float turn = i * Maths.GoldenAngle, reach = 0.35f + 0.28f * i, tall = high * (1 - i * 0.07f);
            Vector3 way = V(MathF.Cos(turn), 0, MathF.Sin(turn) * 0.7f), tip = way * reach + V(0, tall, 0);
            // The middle point has three quarters of the reach but only 0.4 of the height, so a
            // branch goes outwards first and then bends up.
            var branch = Bough([V(0, -0.3f, 0), way * reach * 0.75f + V(0, tall * 0.4f, 0), tip], [0.42f, 0.27f, 0.2f], 6, 5);
            var bud = Forms.Dome(0.3f, 0.28f, 6).Move(tip.X, tip.Y - 0.05f, tip.Z);
            coral.Add(branch, Upward(Tone(colour, -0.25f), Tone(colour, 0.2f), high));
            coral.Add(bud, Tone(colour, 0.3f));
        }
        return coral;
    });

    public static Prop Shell(int colour) => new($"shell-{colour:x}", 3, r =>
    {
        var scallop = Forms.Sheet(10, 4, 0.12f, Fan).Turn(default, r.Between(10, 40), 0, r.Between(-25, 25));
        return new Sculpture { ShadeReach = 0.6f }.Add(scallop, Upward(Tone(colour, 0.5f), colour, 1.2f));

        static Vector3 Fan(float u, float v)
        {
            // Turn runs from -1.2 to 1.2 radians across u. At v 1 the reach is 0, so that whole
            // edge gathers in the hinge; at v 0 the cosine makes five waves of 6 percent along the
            // rim.
            float turn = (u - 0.5f) * 2.4f, reach = (1 - v) * (1 + 0.06f * MathF.Cos(u * MathF.Tau * 5));
            // The depth is 0 at the hinge, greatest at a reach of about 0.65 and less again at the
            // rim, which gives the shell its hollow.
            return V(MathF.Sin(turn) * reach * 1.1f, MathF.Cos(turn) * reach * 1.25f, MathF.Sin(reach * 2.4f) * -0.34f);
        }
    });

    public static Prop Sandcastle(int sand = Paint.Sand) => new($"sandcastle-{sand:x}", 2, r =>
    {
        var walls = Box(3.4f, 1.3f, 3, 0.86f).Move(0, -0.2f, 0);
        // Has to be assigned before the towers, since AddTower adds to this same castle.
        var castle = Piece().Add(walls, Upward(Tone(sand, -0.18f), sand, 1));
        foreach (int end in BothSides)
            foreach (int side in BothSides)
                AddTower(side * 1.55f, end * 1.3f, r.Between(1.7f, 2.2f), 0.62f);
        // Its roof starts at 3.52 and is about 1.1 high, so it ends near 4.6. The flagpole starts
        // at 4.4 inside that tip, so a change of height here must be carried over to pole and
        // pennant.
        AddTower(0, 0.2f, 3.2f, 0.85f);

        var flagpole = Pole(0.05f, 1, 1, 4).Move(0, 4.4f, 0.2f);
        // The height shrinks from 0.55 at the pole to 0.055 at the free end, because the last
        // factor falls from 1 to 0.1.
        var pennant = Forms.Sheet(2, 1, 0.06f, (u, v) => V(u * 0.9f, 5.4f - v * 0.55f * (1 - u * 0.9f), 0.2f));
        var gate = Forms.Lathe([new(0.42f, 0), new(0.42f, 0.5f), new(0, 0.9f)], 7).Stretch(1, 1, 0.2f).Move(0, 0, -1.45f);
        return castle
            .Add(flagpole, Paint.DarkWood)
            .Add(pennant, Paint.Tomato)
            .Add(gate, Paint.DarkWood);

        void AddTower(float x, float z, float high, float wide)
        {
            // The top flares out again into a rim at 1.15 to 1.2 of the width. The roof is
            // narrower, at 0.95, and sits 0.03 below the rim's upper edge, so a ledge shows around
            // it.
            var tower = Forms.Lathe([new(wide * 1.2f, -0.2f), new(wide, high), new(wide * 1.2f, high + 0.1f), new(wide * 1.15f, high + 0.35f)], 9);
            var roof = Cone(wide * 0.95f, wide * 1.3f, 8);
            castle.Add(tower.Move(x, 0, z), Upward(Tone(sand, -0.15f), Tone(sand, 0.1f), high));
            castle.Add(roof.Move(x, high + 0.32f, z), Tone(sand, 0.04f));
        }
    });

    /// <summary>
    /// Bend shifts points sideways by 0.13 of their height: the tip at 4.1 moves by about 0.53,
    /// while the towel hardly moves.
    /// </summary>
    public static Prop Parasol(int cloth, int stripe = Paint.Cream) => new($"parasol-{cloth:x}-{stripe:x}", 2, _ =>
    {
        // Must be even, or the last panel and the first would both be cloth where the circle
        // closes.
        const int stripes = 10;
        var stick = Pole(0.1f, 4, 1, 6).Move(0, -0.4f, 0);
        var towel = Box(1.4f, 0.06f, 2.6f).Turn(default, 0, 20, 0).Move(1.6f, 0.03f, -0.6f);

        var parasol = Piece().Add(stick, Paint.Cream);
        for (int i = 0; i < stripes; i++)
        {
            float from = i * MathF.Tau / stripes, to = (i + 1) * MathF.Tau / stripes;
            // Three triangles cover the panel from the tip over the inner ring to the outer one.
            // The same three follow with their corners reversed, so that the thin cloth is also
            // there when seen from below.
            var panel = Solid.Smooth(
                [V(0, 4.1f, 0), OnCircle(from, 1.3f, 3.75f), OnCircle(to, 1.3f, 3.75f), OnCircle(from, 2.3f, 2.95f), OnCircle(to, 2.3f, 2.95f)],
                [0, 2, 1, 1, 2, 4, 1, 4, 3, 0, 1, 2, 1, 4, 2, 1, 3, 4]);
            parasol.Add(panel, i % 2 == 0 ? cloth : stripe);
        }
        return parasol.Add(towel, cloth);
    })
    { Bend = p => V(p.X + p.Y * 0.13f, p.Y, p.Z) };

    /// <summary>Pulled up on the shore, or afloat where the land is low.</summary>
    public static Prop Boat(int paint, int trim = Paint.Cream) => new($"boat-{paint:x}-{trim:x}", 2, r =>
    {
        var hull = Forms.Sheet(8, 6, 0.16f, Planking);
        var seat = Box(1.7f, 0.12f, 0.45f);
        var boat = Piece()
            .Add(hull, new Dye(p => Dye.ToVector(p.Y > 0.75f ? trim : paint)))
            .Add(seat.Move(0, 0.62f, 0.7f) + seat.Move(0, 0.62f, -0.8f), Pine);
        // Half the boats stop here and have neither mast nor sail.
        if (r.Next(2) != 0) return boat;

        var mast = Pole(0.1f, 3.6f, 0.7f, 6).Move(0, 0.1f, 0.2f);
        // The width is multiplied by v, so the sail starts as a point at height 3.5 and is 1.7
        // wide at its foot, at height 1.
        var sail = Forms.Sheet(3, 4, 0.06f, (u, v) => V(0.15f + u * 1.7f * v, 3.5f - v * 2.5f, 0.2f + MathF.Sin(u * 3) * 0.2f));
        return boat
            .Add(mast, Pine)
            .Add(sail, trim);

        static Vector3 Planking(float u, float v)
        {
            // Along runs from -1 to 1 over the length and turn over a half circle from side to
            // side. The half width is 1.1 amidships and 0.165 at the ends.
            float along = u * 2 - 1, wide = 1.1f * (1 - along * along * 0.85f), turn = (v - 0.5f) * MathF.PI;
            // The keel is at 0 and the sides at 0.95 in the middle; the square of along lifts both
            // by 0.5 at bow and stern.
            return V(MathF.Sin(turn) * wide, 0.95f - MathF.Cos(turn) * 0.95f + along * along * 0.5f, along * 2.5f);
        }
    });

    /// <summary>Posts of an old pier.</summary>
    public static Prop Mooring(int wood = 0x8a6a5a) => new($"mooring-{wood:x}", 3, r =>
    {
        var posts = Piece();
        for (int i = 0; i < 3; i++)
        {
            float high = r.Between(1.2f, 2.4f), x = i * 0.75f, z = i % 2 * 0.6f;
            // The post is 1.6 longer than high and sunk by the same amount, so its top ends near
            // high and its foot stays hidden in water or low ground.
            var post = Pole(0.32f, high + 1.6f, 0.92f, 7).Turn(default, r.Between(-5, 5), 0, r.Between(-5, 5)).Move(x, -1.6f, z);
            var rope = Forms.Tube(0.36f, 0.36f, 0.2f, 0.08f, 7).Move(x, high * 0.6f, z);
            posts.Add(post, Upward(Tone(wood, -0.25f), wood, high));
            posts.Add(rope, 0xf0dcb0);
        }
        return posts;
    });

    public static Prop Snowman(int scarf = Paint.Tomato) => new($"snowman-{scarf:x}", 2, r =>
    {
        var belly = Shapes.Ball(V(0, 0.8f, 0), V(1.15f, 1.05f, 1.15f));
        var chest = Shapes.Ball(V(0, 2.25f, 0), 0.82f);
        var head = Shapes.Ball(V(0, 3.35f, 0), 0.6f);
        var muffler = Forms.Tube(0.62f, 0.6f, 0.28f, 0.14f, 10).Move(0, 2.78f, 0);
        var carrot = Cone(0.12f, 0.7f, 6).Turn(default, -90, 0, 0).Move(0, 3.35f, -0.5f);
        var man = Piece()
            .Add(Clay.Join(belly, chest, head), Upward(0xc4d8f4, Paint.Blank, 2.5f))
            .Add(muffler, scarf)
            .Add(carrot, 0xff8a3d);

        foreach (int side in BothSides)
        {
            // On a head of radius 0.6, a spot 0.2 to the side and 0.2 up lies about 0.53 in front
            // of the centre, so -0.54 puts the eye right on the surface.
            var eye = Forms.Dome(0.09f, 0.07f, 5).Turn(default, -90, 0, 0).Move(side * 0.2f, 3.55f, -0.54f);
            // The side term lifts one hand to 3.1 and lowers the other to 2.7.
            var arm = Beam(V(side * 0.7f, 2.4f, 0), V(side * 1.7f, 2.9f + side * 0.2f, -0.2f), 0.1f, 0.1f);
            man.Add(eye, Paint.Black);
            man.Add(arm, Paint.DarkWood);
        }

        var button = Forms.Dome(0.1f, 0.07f, 5).Turn(default, -90, 0, 0);
        var hat = Forms.Lathe([new(0.72f, 0), new(0.45f, 0.06f), new(0.42f, 0.65f), new(0, 0.68f)], 10).Turn(default, 0, 0, r.Between(-10, 10));
        // The heights 2.05 and 2.45 are both 0.2 from the chest's centre at 2.25, so the same
        // depth of -0.8 fits both buttons.
        for (int i = 0; i < 2; i++) man.Add(button.Move(0, 2.05f + i * 0.4f, -0.8f), Paint.Black);
        return man.Add(hat.Move(0, 3.82f, 0), CastIron);
    })
    { IsLookalike = true };

    private static Sculpture Piece() => new() { Cell = 0.3f, Tolerance = 0.04f, ShadeReach = 1.2f, Shade = 0.8f };
}
