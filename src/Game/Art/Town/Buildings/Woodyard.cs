/*
 * Models a woodyard that grows through five levels: chopping block, shed, tree, sawbench and a
 * carved bear. Model calls one static method for the level, and that method adds only its own
 * pieces to the sculpture. Enliven hangs on what moves, a saw wheel at the bench and a pecking
 * bird at the tree, as objects of their own. All of them use the same coordinates, so moving the
 * bench or the trunk means moving wheel or bird as well.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>Logs in every state, and a woodpecker with a schedule.</summary>
internal sealed class Woodyard : Building
{
    private const int PaleBark = 0x94634a;

    protected override string Name => "woodyard";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1: ChoppingBlock(s); break;
            case 2: Shed(s); break;
            case 3: Tree(s); break;
            case 4: Sawbench(s); break;
            case 5: Bear(s); break;
        }
    }

    protected override void Enliven(int level, SceneObject part)
    {
        // The hub is 0.06 above the bench top, which Sawbench ends at height 1.29, so the wheel's
        // lower part is hidden by bench and table.
        if (level == 4) Wheels.Add(part, V(4.3f, 1.35f, 0.9f), 0.72f, 420, Wheels.Saw);
        if (level != 3) return;
        // The bird's beak points along its own z. A turn of 250 degrees aims that towards negative
        // x and z, where the trunk stands.
        var bird = new SceneObject("woodpecker", part) { LocalPosition = V(-4.2f, 3.15f, -2), LocalEuler = new(0, 250, 0) };
        bird.Add(new MeshRenderer { Recipe = Woodpecker });
        bird.Add(new ClipPlayer(Pecking));
    }

    private static void ChoppingBlock(Sculpture s)
    {
        var stump = Forms.Lathe([new(0.95f, 0), new(0.78f, 0.25f), new(0.74f, 0.9f)], 12).Move(1.35f, 0, 1.5f);
        // The face is narrower than the stump, 0.66 against 0.74, which leaves a ring of bark. It
        // ends at 0.88 + 0.06 = 0.94, the height at which the upright log begins.
        var cutFace = Pole(0.66f, 0.06f, 1, 12).Move(1.35f, 0.88f, 1.5f);
        s.Add(stump, Paint.DarkWood);
        s.Add(cutFace, Paint.Sand);
        s.Log(V(1.35f, 0.94f, 1.5f), V(1.35f, 1.9f, 1.5f), 0.42f);
        // Rows of four, three and two logs. Each row shifts by half the spacing of 1 and rises by
        // 0.82, so neighbours in two rows are 0.96 apart, just over twice the radius of 0.47: they
        // seem to rest on each other without cutting in.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4 - row; i++)
            {
                float x = -4.1f + row * 0.5f + i, y = 0.45f + row * 0.82f;
                s.Log(V(x, y, -2.2f), V(x, y, 0), 0.47f, row % 2 == 0 ? Paint.DarkWood : PaleBark);
            }

        for (int i = 0; i < 9; i++)
        {
            // The golden angle keeps the chips from forming rows. In x they spread from 0.9 to
            // 1.46 as i grows, in z they stay within 0.8.
            float x = 1.3f + MathF.Cos(i * Maths.GoldenAngle) * (0.9f + i * 0.07f), z = 1.6f + MathF.Sin(i * Maths.GoldenAngle) * 0.8f;
            var chip = Box(0.3f, 0.08f, 0.12f).Turn(default, 0, i * 47, 0).Move(x, 0.02f, z);
            s.Add(chip, Paint.Sand);
        }
    }

    private static void Shed(Sculpture s)
    {
        foreach (var (x, z) in ((float, float)[])[(0.6f, -1.2f), (4.2f, -1.2f), (0.6f, -3.6f), (4.2f, -3.6f)])
        {
            // The back posts are taller because the roof rises to the back. Both heights end
            // within the roof's thickness, so no post pokes through or falls short.
            var post = Box(0.34f, z < -2 ? 3.9f : 3.4f, 0.34f).Move(x, 0, z);
            s.Add(post, Paint.Wood);
        }

        var roof = Box(4.6f, 0.2f, 3.5f).Turn(default, 9, 0, 0).Move(2.4f, 3.55f, -2.4f);
        s.Add(roof, 0x5f9f6a);
        for (int i = 0; i < 5; i++)
        {
            // Each row goes back by 0.7 and up by 0.112, which is the slope of the 9 degree turn.
            // A new angle needs a new rise, or the rows leave the roof.
            var shingles = Box(4.8f, 0.2f, 0.6f).Turn(default, 9, 0, 0).Move(2.4f, 3.44f + i * 0.112f, -0.95f - i * 0.7f);
            s.Add(shingles, i % 2 == 0 ? 0x6fb078 : 0x5a9a66);
        }
        for (int row = 0; row < 6; row++)
            for (int i = 0; i < 7; i++)
            {
                // Odd rows shift by 0.2, as the remainder is taken before the product. The stack
                // ends near height 2.6, well below the roof.
                float x = 0.95f + i * 0.48f + row % 2 * 0.2f, y = 0.25f + row * 0.42f;
                s.Log(V(x, y, -3.3f), V(x, y, -1.7f), 0.22f, (i + row) % 3 == 0 ? PaleBark : Paint.DarkWood);
            }
    }

    private static void Tree(Sculpture s)
    {
        const int bark = 0x9a6a50;
        // The trunk begins below the ground, so its lower end is never seen.
        Vector3[] trunkPath = [V(-4.9f, -0.3f, -2.9f), V(-4.9f, 2, -2.9f), V(-4.7f, 4.4f, -2.8f), V(-5.1f, 6.4f, -2.8f)];
        var trunk = Bough(trunkPath, [1.25f, 0.85f, 0.7f, 0.62f], 10, 8);
        s.Add(trunk, Upward(Tone(Paint.DarkWood, -0.2f), bark, 5));

        // The branch starts on the trunk's middle line, which buries its thick end in the wood.
        var branch = Bough([V(-4.7f, 4.2f, -2.8f), V(-3.6f, 5.2f, -2.6f), V(-3.1f, 6.2f, -2.6f)], [0.4f, 0.28f, 0.16f], 7, 4);
        s.Add(branch, bark);
        foreach (var (x, y, r) in ((float, float, float)[])[(-5.2f, 7.4f, 1.7f), (-3.2f, 6.8f, 1.15f), (-6.2f, 6.4f, 1.1f)])
        {
            var crown = Shapes.Ball(V(x, y, -2.8f), V(r, r * 0.8f, r));
            // The ball is only 0.8 r high to either side while the fade spans a full r, so neither
            // end colour is quite reached. Crowns are large and smooth, and make do with a coarser
            // cell than the bear's head.
            s.Add(crown, Upward(0x3d8f58, 0x74c466, y - r, y + r), cell: 0.4f, tolerance: 0.06f);
        }

        var nestHole = Pole(0.2f, 0.2f, 1, 8).Turn(default, 90, 0, 0).Move(-4.55f, 3.3f, -2.1f);
        s.Add(nestHole, Paint.Black);
    }

    private static void Sawbench(Sculpture s)
    {
        var top = Box(2.6f, 0.24f, 1.3f).Move(3.9f, 1.05f, 1);
        s.Add(top, Paint.Wood);
        foreach (float x in (float[])[2.9f, 4.9f])
            foreach (float z in (float[])[0.55f, 1.45f])
            {
                // Legs are 1.1 high and the top begins at 1.05, so they run into it.
                var leg = Box(0.24f, 1.1f, 0.24f).Move(x, 0, z);
                s.Add(leg, Paint.DarkWood);
            }
        // With its axis at 1.55 and a radius of 0.27, the log rests on the bench top at 1.29.
        s.Log(V(2.9f, 1.55f, 1.35f), V(4.5f, 1.55f, 1.35f), 0.27f);
        s.Barrel(5.3f, 0, -0.6f, 0.7f, inside: Paint.Sand);
    }

    /// <summary>A bear out of one piece, who drums.</summary>
    private static void Bear(Sculpture s)
    {
        const int charred = 0x4a2f3a;
        const int carved = 0xd09a66;
        // The move puts the body's middle at x -1.2 and z -3.3. Head, face and drum are given in
        // final places instead, so moving the bear means changing them all.
        var body = Shapes.Block(V(0, 1.4f, -0.4f), V(0.95f, 1.45f, 0.85f), 0.45f).Move(-1.2f, 0, -2.9f);
        s.Add(body, Upward(Tone(Paint.Wood, -0.2f), carved, 4), cell: 0.25f);

        var skull = Shapes.Ball(V(-1.2f, 3.7f, -3.2f), V(1.15f, 1, 0.95f));
        var leftEar = Shapes.Ball(V(-2.05f, 4.5f, -3.2f), 0.42f);
        var rightEar = Shapes.Ball(V(-0.35f, 4.5f, -3.2f), 0.42f);
        // Skull and ears are melted into one shape, so that the ears grow out of the head without
        // a crease.
        var head = Clay.Melt(0.15f, skull, leftEar, rightEar);
        s.Add(head, carved, cell: 0.22f);

        var muzzle = Shapes.Ball(V(-1.2f, 3.45f, -2.35f), V(0.5f, 0.38f, 0.3f));
        var nose = Shapes.Ball(V(-1.2f, 3.62f, -2.08f), 0.15f);
        s.Add(muzzle, Paint.Sand);
        s.Add(nose, charred);
        foreach (float x in (float[])[-1.62f, -0.78f])
        {
            var eye = Shapes.Ball(V(x, 3.95f, -2.36f), 0.12f);
            s.Add(eye, charred);
        }

        // The drum ends at 0.95 + 0.85 = 1.8, where the skin lies; the hoop starts at 1.7 and
        // hides the joint.
        var drum = Pole(0.75f, 0.85f, 1, 14).Move(-1.2f, 0.95f, -2.2f);
        var hoop = Forms.Tube(0.78f, 0.78f, 0.14f, 0.1f, 14).Move(-1.2f, 1.7f, -2.2f);
        var drumskin = Pole(0.7f, 0.05f, 1, 14).Move(-1.2f, 1.8f, -2.2f);
        s.Add(drum, 0xc8504a);
        s.Add(hoop, Paint.Gold);
        s.Add(drumskin, Paint.Cream);
        foreach (float x in (float[])[-2.05f, -0.35f])
        {
            // The tips keep only 0.3 of the hands' distance from the middle: x -2.05 leads to
            // -1.455, well within the skin's radius of 0.7. They hover 0.1 above the skin.
            var drumstick = Beam(V(x, 2.2f, -2.7f), V(-1.2f + (x + 1.2f) * 0.3f, 1.95f, -2), 0.13f, 0.13f);
            s.Add(drumstick, Paint.Cream);
        }
    }

    public static Recipe Woodpecker { get; } = new("town-woodpecker", () =>
    {
        var bird = new Sculpture { Cell = 0.07f, ShadeReach = 0.3f };
        var body = Shapes.Limb(V(0, 0.1f, 0), V(0, 0.55f, 0.06f), 0.2f, 0.22f);
        var head = Shapes.Ball(V(0, 0.86f, 0.16f), 0.2f);
        var plumage = Clay.Melt(0.12f, body, head);
        // The fade runs from front to back, for a pale breast and a black back.
        bird.Add(plumage, Dye.Fade(Paint.Cream, Paint.Black, V(0, 0, 0.2f), V(0, 0, -0.06f)));

        var beak = Forms.Blade(0.42f, 0.4f, 0.09f, 0.05f, 0).Turn(default, 90, 0, 0).Move(0, 0.85f, 0.32f);
        var crest = Forms.Strand([V(0, 0.98f, 0.26f), V(0, 1.16f, 0.02f), V(0, 1.06f, -0.22f)], [0.09f, 0.12f, 0], 0.7f, V(0, 0.6f, 0.1f));
        var tail = Forms.Strand([V(0, 0.16f, -0.1f), V(0, -0.25f, -0.16f)], [0.12f, 0.06f], 0.4f, V(0, 0, 1));
        bird.Add(beak, Paint.Brass);
        bird.Add(crest, Paint.Red);
        bird.Add(tail, Paint.Black);
        return bird.Make();
    });

    /// <summary>Some blows, then a look around.</summary>
    private static Clip Pecking { get; } = new ClipDraft("peck", 3.6f, loops: true).Turn("", t => t < 1.5f ? Blow(t) : Glance(t - 1.5f)).Make();

    /// <summary>
    /// The sine's absolute value peaks every quarter of a second, so 1.5 seconds hold six blows,
    /// each from -14 to 12 degrees. The third power makes them sharp: halfway to a peak in time,
    /// the bird is only at about -5.
    /// </summary>
    private static Vector3 Blow(float t) => V(-14 + 26 * MathF.Pow(MathF.Abs(MathF.Sin(t * MathF.PI * 4)), 3), 0, 0);
    /// <summary>
    /// Runs for the 2.1 seconds left in the clip. As 2.1 * 3 is nearly a full circle, the head
    /// turns 38 degrees to one side, then to the other, and ends facing ahead.
    /// </summary>
    private static Vector3 Glance(float t) => V(-8, 38 * MathF.Sin(t * 3), 0);
}
