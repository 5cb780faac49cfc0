/*
 * Builds models of old and eerie things, such as columns, graves, bones and a torch, each as a
 * Prop made from a key, a number and a function that sculpts it. The key spells out the colour
 * arguments in hex, so equal arguments give equal keys. The function takes its varied sizes from r
 * and returns a Sculpture; glowing parts go into light instead, as in Crypt, Cauldron and Torch.
 * Draws from r come in sequence, so adding or moving one changes the sizes drawn after it. Fronts,
 * such as the crypt door and the eye sockets, look towards negative z.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World.Props;

/// <summary>What is old, haunted or burnt.</summary>
internal static class Ruins
{
    /// <summary>Whole, or broken with a piece of it lying near.</summary>
    public static Prop Column(int stone) => new($"column-{stone:x}", 4, r =>
    {
        bool isBroken = r.Next(3) == 0;
        float high = isBroken ? r.Between(1.4f, 2.6f) : r.Between(4.5f, 6);
        var plinth = Box(1.7f, 0.6f, 1.7f).Move(0, -0.2f, 0);
        // Lathe points are radius and height. The shaft starts at 0.3, inside the plinth, and its
        // tapered end above high is covered by the capital on a whole column but shows as the
        // stump on a broken one.
        var shaft = Forms.Lathe([new(0.68f, 0.3f), new(0.56f, high), new(0.2f, high + 0.25f)], 10);
        var column = Piece()
            .Add(plinth, Tone(stone, -0.08f))
            .Add(shaft, Upward(Tone(stone, -0.18f), stone, high));

        if (isBroken)
        {
            // Laid on its side by the 90 degree turn and raised 0.5, a little less than its radius
            // of 0.56, so it rests slightly sunk in the ground.
            var fallen = Forms.Lathe([new(0.56f, 0), new(0.54f, 2)], 10).Turn(default, 90, r.Between(-30, 30), 0).Move(1.5f, 0.5f, -0.6f);
            return column.Add(fallen, stone);
        }

        var capital = Box(1.6f, 0.5f, 1.6f, 1.1f).Turn(default, 0, r.Between(-8, 8), 0).Move(0, high, 0);
        return column.Add(capital, Tone(stone, 0.06f));
    });

    public static Prop Tombstone(int stone) => new($"tomb-{stone:x}", 4, r =>
    {
        float high = r.Between(1.3f, 1.9f), lean = r.Between(-9, 9);
        // Tilted about its foot first and lowered after. At a lean of 9 degrees the edge, 0.6 from
        // the middle, rises by about 0.09, which the 0.2 of depth keeps underground.
        var marker = (r.Next(3) == 0 ? Cross() : Slab()).Turn(default, lean * 0.6f, 0, lean).Move(0, -0.2f, 0);
        var mound = Forms.Dome(0.85f, 0.3f, 8, 1.3f).Move(0, -0.05f, -1);
        return Piece()
            .Add(marker, Upward(Tone(stone, -0.2f), Tone(stone, 0.08f), high))
            .Add(mound, 0x6a5a5e);

        Solid Cross() => Box(0.34f, high + 0.5f, 0.32f) + Box(1.2f, 0.34f, 0.32f).Move(0, high * 0.68f, 0);

        Solid Slab()
        {
            float shoulder = high * 0.72f, brow = high * 0.93f;
            // Half the width is 0.6 up to the shoulder, then the outline narrows to a point. With
            // high at 1.5 the shoulder is at 1.08, the brow at 1.395 and the peak at 1.5.
            Vector2[] outline = [new(-0.6f, 0), new(-0.6f, shoulder), new(-0.42f, brow), new(0, high), new(0.42f, brow), new(0.6f, shoulder), new(0.6f, 0)];
            return Forms.Loft(outline, (1, 0.18f), (1, -0.18f));
        }
    });

    public static Prop Crypt(int stone) => new($"crypt-{stone:x}", 1, (_, light) =>
    {
        var walls = Box(5, 3.6f, 4.4f, 0.96f).Move(0, -0.4f, 0);
        // The walls end at 3.2 (3.6 less the 0.4 they are sunk), so a roof that starts at 3.1
        // overlaps them and leaves no gap.
        var roof = Gable(5.8f, 1.8f, 5).Move(0, 3.1f, 0);
        var column = Forms.Lathe([new(0.45f, -0.2f), new(0.36f, 0.2f), new(0.32f, 3), new(0.45f, 3.2f)], 8);
        // A round, domed shape squashed to a fifth of its depth. Its radius of 0.8 becomes 0.16 in
        // z, so from -2.16 it reaches -2.32 and stands out from the wall face near -2.2.
        var doorway = Forms.Lathe([new(0.8f, 0), new(0.8f, 1.6f), new(0.5f, 2.2f), new(0, 2.35f)], 9).Stretch(1, 1, 0.2f).Move(0, 0, -2.16f);
        var orb = Shapes.Ball(V(0, 4, -2.6f), 0.42f);

        light.Add(doorway, 0x8ae8a0);
        return Piece()
            .Add(walls, Upward(Tone(stone, -0.2f), stone, 3))
            .Add(roof, Tone(stone, -0.14f))
            .Add(column.Move(-1.9f, 0, -2.5f), Tone(stone, 0.12f))
            .Add(column.Move(1.9f, 0, -2.5f), Tone(stone, 0.12f))
            .Add(orb, Paint.Cream);
    })
    { Glow = 5 };

    /// <summary>The ribs of something that was much larger than a knight.</summary>
    public static Prop Ribs(int bone = Paint.Cream) => new($"ribs-{bone:x}", 2, r =>
    {
        var ribs = Piece();
        // The upper bound is exclusive, so there are three or four pairs.
        int count = r.Next(3, 5);
        for (int i = 0; i < count; i++)
        {
            // The sizes run 2.0, 2.4, 2.4, 2.0 for i from 0 to 3, which makes the chest widest in
            // the middle; with three pairs the last small one is missing.
            float size = 2.6f - MathF.Abs(i - 1.5f) * 0.4f, top = size * 1.5f, z = i * 1.3f;
            foreach (int side in BothSides)
            {
                // From below the ground out to the full size, then back in to 0.15 from the
                // middle, so the two sides almost meet at the top.
                Vector3[] arc = [V(side * size * 0.7f, -0.4f, z), V(side * size, size * 0.8f, z), V(side * size * 0.5f, top, z), V(side * 0.15f, top, z)];
                var rib = Forms.Strand(arc, [0.13f, 0.24f, 0.2f, 0.06f], 1, V(0, 0, 99), 5, 6);
                ribs.Add(rib, bone);
            }
        }
        return ribs;
    });

    public static Prop Skull(int bone = Paint.Cream) => new($"skull-{bone:x}", 2, _ =>
    {
        var crown = Shapes.Ball(V(0, 1.2f, 0), V(1.3f, 1.15f, 1.3f));
        var jaw = Shapes.Block(V(0, 0.25f, -0.75f), V(0.7f, 0.5f, 0.5f), 0.2f);
        // The sockets are cut after crown and jaw have melted together, so they go through the
        // finished surface. They reach back to z -0.75, far enough to lay bare the front of
        // darkWithin, which gives the eyes their black.
        var head = Clay.Melt(0.3f, crown, jaw).Cut(Socket(-1), 0.05f).Cut(Socket(1), 0.05f);
        var darkWithin = Shapes.Ball(V(0, 1, -0.6f), V(0.9f, 0.5f, 0.4f));
        return new Sculpture { Cell = 0.25f, Tolerance = 0.03f, ShadeReach = 1 }
            .Add(head, bone)
            .Add(darkWithin, Paint.Ink)
            .Add(Horn(-1), Tone(bone, -0.15f))
            .Add(Horn(1), Tone(bone, -0.15f));

        static Clay Socket(int side) => Shapes.Ball(V(side * 0.5f, 1.05f, -1.25f), V(0.36f, 0.42f, 0.5f));

        // The root at 0.95 lies inside the crown, which hides its open end, and the last radius of
        // 0 brings the horn to a point.
        static Solid Horn(int side) =>
            Forms.Strand([V(side * 0.95f, 1.8f, 0), V(side * 1.9f, 2.3f, 0), V(side * 2, 3.2f, -0.3f)], [0.34f, 0.24f, 0], 1, V(0, 0, 99), 6, 5);
    })
    { Bend = p => V(p.X + p.Y * 0.1f, p.Y - 0.35f, p.Z) };

    public static Prop Cauldron(int iron = CastIron, int soup = 0xff8a3d) => new($"cauldron-{iron:x}-{soup:x}", 2, (_, light) =>
    {
        // The profile climbs the outside, turns over the lip at 2.65 and comes back down inside to
        // radius 1.35 at 2.3. The brew starts there slightly wider, at 1.38, so no gap shows
        // around it.
        var belly = Forms.Lathe(
            [new(0.7f, 0.3f), new(1.5f, 0.8f), new(1.75f, 1.6f), new(1.45f, 2.4f), new(1.7f, 2.65f), new(1.4f, 2.6f), new(1.35f, 2.3f)], 13);
        var leg = Pole(0.2f, 1, 0.7f, 6);
        var pot = Piece().Add(belly, Upward(Tone(iron, -0.2f), Tone(iron, 0.15f), 2.6f));
        // 2.1 radians is about 120 degrees, so three legs stand evenly around the pot.
        for (int i = 0; i < 3; i++) pot.Add(leg.Move(OnCircle(i * 2.1f, 1.1f, -0.2f)), iron);

        var brew = Forms.Lathe([new(1.38f, 2.3f), new(1.1f, 2.45f), new(0, 2.5f)], 13);
        var bubble = Forms.Dome(0.26f, 0.22f, 6);
        light.Add(brew, soup);
        for (int i = 0; i < 4; i++) light.Add(bubble.Move(OnCircle(i * 1.7f, 0.7f, 2.4f)), Tone(soup, 0.35f));
        return pot;
    })
    { Glow = 4 };

    public static Prop IceSpikes(int ice = 0xbfe8ff) => new($"ice-{ice:x}", 4, r =>
    {
        var spikes = new Sculpture { ShadeReach = 1, Shade = 0.5f };
        for (int i = 0; i < 5; i++)
        {
            // Later spikes are shorter: the divisor grows from 1 to 2 over the five.
            float high = r.Between(2, 4.6f) / (1 + i * 0.25f);
            var up = OnCircle(i * Maths.GoldenAngle, 0.3f, 1);
            var spike = Forms.Lathe([new(high * 0.2f, -0.3f), new(high * 0.13f, high * 0.5f), new(0, high)], 6, crease: 0.95f);
            // The foot lies 0.3 * i from the middle in the direction of the lean, so the first
            // spike stands at the centre and the fifth 1.2 away, pointing outwards.
            spikes.Add(spike.Stand(V(up.X * i, 0, up.Z * i), up), Upward(Tone(ice, -0.2f), Paint.Blank, high));
        }
        return spikes;
    });

    /// <summary>A torch on a post that never goes out.</summary>
    public static Prop Torch(int flame = Paint.Orange, int post = 0x5a4250) => new($"torch-{flame:x}-{post:x}", 2, (r, light) =>
    {
        var stake = Pole(0.2f, 3, 0.8f, 6).Move(0, -0.4f, 0);
        var bowl = Forms.Lathe([new(0.24f, 0), new(0.55f, 0.55f), new(0.4f, 0.5f)], 8).Move(0, 2.5f, 0);
        var fire = Forms.Lathe([new(0.42f, 0), new(0.5f, 0.4f), new(0.26f, 0.95f), new(0, 1.5f)], 7).Move(r.Between(-0.05f, 0.05f), 2.95f, 0);

        // The fade runs downwards: the plain flame colour at height 4.2, its +0.6 tone at 3, near
        // the bowl.
        light.Add(fire, Dye.Fade(flame, Tone(flame, 0.6f), V(0, 4.2f, 0), V(0, 3, 0)));
        return Piece()
            .Add(stake, post)
            .Add(bowl, Tone(post, -0.1f));
    })
    { Glow = 7 };

    /// <summary>
    /// New on each call, because Add changes the sculpture it is called on and the methods above
    /// keep adding to the one they got.
    /// </summary>
    private static Sculpture Piece() => new() { Cell = 0.3f, Tolerance = 0.04f, ShadeReach = 1.4f, Shade = 0.85f };
}
