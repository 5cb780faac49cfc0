/*
 * Builds a standing guard with a halberd, along with the striped sentry box, lantern and signpost
 * around him. Body, Head and Stall each add coloured shapes to the sculpture they are given, and
 * Stall also puts the lantern glass into a separate lamps sculpture. Head is modelled close to its
 * own origin, while Neck gives a point 2.5 up, near the top of the coat. He faces +z, and the box
 * stands behind him at negative z.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>A sheepdog who sees everything, whatever hangs before his eyes.</summary>
internal sealed class GateGuard : Resident
{
    private const int Fur = Paint.Cream, Grey = 0x9aa3b8, Coat = 0xc8403c;

    protected override string Name => "guard";
    protected override Vector3 Neck => V(0, 2.5f, 0.1f);
    /// <summary>
    /// Sits 0.2 above the lantern that Stall hangs at (2.6, 4.9, 1). The position is written out
    /// again here, so moving the lantern means changing both.
    /// </summary>
    protected override IEnumerable<(Vector3, float)> Lights => [(V(2.6f, 5.1f, 1), 5)];

    protected override void Body(Sculpture s)
    {
        var coat = Forms.Lathe([new(0.95f, 0.55f), new(1.12f, 1), new(1, 1.8f), new(0.62f, 2.6f)], 16, depth: 0.85f);
        s.Add(coat, Upward(Tone(Coat, -0.15f), Coat, 2.4f));
        foreach (int side in BothSides)
        {
            var leg = Shapes.Limb(V(side * 0.45f, 0.2f, 0.1f), V(side * 0.42f, 0.8f, 0), 0.34f, 0.36f);
            var foot = Shapes.Ball(V(side * 0.46f, 0.2f, 0.28f), V(0.36f, 0.22f, 0.48f));
            var epaulette = Forms.Dome(0.34f, 0.24f, 9).Stand(V(side * 0.82f, 2.15f, 0), V(side, 0.9f, 0));
            s.Add(leg, Grey);
            s.Add(foot, Fur);
            s.Add(epaulette, Paint.Gold);
        }

        var loweredArm = Shapes.Limb(V(-0.9f, 2.05f, 0.1f), V(-1.35f, 1.35f, 0.6f), 0.3f, 0.32f);
        // This paw must stay around the halberd's shaft at x -1.45, z 0.85. Its centre lies about
        // 0.13 from the shaft's axis, well inside its radius of 0.3, so it looks like a grip.
        var loweredPaw = Shapes.Ball(V(-1.42f, 1.25f, 0.72f), 0.3f);
        var raisedArm = Shapes.Limb(V(0.9f, 2.05f, 0.1f), V(1.4f, 2.8f, 0.4f), 0.3f, 0.28f);
        var raisedPaw = Shapes.Ball(V(1.5f, 3, 0.45f), 0.3f);
        s.Add(loweredArm, Coat);
        s.Add(loweredPaw, Fur);
        s.Add(raisedArm, Coat);
        s.Add(raisedPaw, Fur);

        // The final 0.85 is the coat's own depth factor, so the belt follows the same flattened
        // round. Its front comes to 1.1 * 0.85 = 0.935, which is why the buckle sits at z 0.93.
        var belt = Forms.Tube(1.1f, 1.1f, 0.24f, 0.14f, 16, 0.85f).Move(0, 1.05f, 0);
        var buckle = Box(0.4f, 0.36f, 0.16f).Move(0, 1, 0.93f);
        s.Add(belt, Paint.DarkWood);
        s.Add(buckle, Paint.Gold);
        for (int i = 0; i < 3; i++)
        {
            // Each button is 0.32 higher and 0.1 further back than the last, z 0.86, 0.76, 0.66,
            // because the coat narrows towards the collar.
            var button = Shapes.Ball(V(0, 1.55f + i * 0.32f, 0.86f - i * 0.1f), 0.09f);
            s.Add(button, Paint.Gold, cell: 0.07f);
        }

        // His halberd has waved off a thousand knights.
        var shaft = Pole(0.08f, 5.4f, 1, 7).Move(-1.45f, 0, 0.85f);
        var spike = Forms.Blade(1, 0.3f, 0.12f, 0.2f, 0.1f, 0).Move(-1.45f, 5.3f, 0.85f);
        // Drawn from x 0 outwards, so after the move the straight edge lies on the shaft's axis
        // and the blade spreads towards +x.
        Vector2[] axeBladeOutline = [new(0, 0.42f), new(0.62f, 0.6f), new(0.72f, 0), new(0.62f, -0.6f), new(0, -0.42f)];
        var axeBlade = Forms.Loft(axeBladeOutline, (1, 0.05f), (1, -0.05f)).Move(-1.45f, 4.75f, 0.85f);
        s.Add(shaft, Paint.Wood);
        s.Add(spike, Paint.Steel);
        s.Add(axeBlade, Paint.Steel);

        var tail = Bough([V(0, 1, -0.8f), V(0.1f, 1.3f, -1.4f), V(0.2f, 1.9f, -1.5f)], [0.2f, 0.34f, 0], 6, 6);
        s.Add(tail, Fur);
    }

    protected override void Head(Sculpture s)
    {
        var skull = Shapes.Ball(V(0, 0.72f, 0), V(1.05f, 0.88f, 0.9f));
        var muzzle = Shapes.Ball(V(0, 0.42f, 0.62f), V(0.6f, 0.44f, 0.5f));
        var head = Clay.Melt(0.25f, skull, muzzle);
        s.Add(head, Fur);
        foreach (int side in BothSides)
        {
            Vector3[] earPath = [V(side * 0.75f, 1.15f, -0.05f), V(side * 1.22f, 0.75f, 0), V(side * 1.15f, 0.05f, 0.05f)];
            var ear = Forms.Strand(earPath, [0.24f, 0.36f, 0.18f], 0.5f, V(0, 0.6f, 0));
            s.Add(ear, Grey);
        }
        for (int i = -2; i <= 2; i++)
        {
            // Five locks start under the helmet's rim and fall in front of the face, where no eyes
            // are modelled. They spread from 0.3 to 0.38 apart, and the outer tips end 0.08 higher
            // than the middle one.
            Vector3[] fringePath = [V(i * 0.3f, 1.3f, 0.5f), V(i * 0.36f, 0.98f, 0.95f), V(i * 0.38f, 0.58f + MathF.Abs(i) * 0.04f, 0.92f)];
            var fringe = Forms.Strand(fringePath, [0.2f, 0.23f, 0], 0.5f, V(0, 0.6f, 0));
            // Negative i works here too: -1 % 2 is -1, which is still not zero, so the shades
            // alternate evenly across the middle.
            s.Add(fringe, i % 2 == 0 ? Grey : 0xb6bdd0);
        }

        var nose = Shapes.Ball(V(0, 0.58f, 1.12f), V(0.2f, 0.15f, 0.14f));
        var tongue = Shapes.Ball(V(0.12f, 0.1f, 1), V(0.14f, 0.2f, 0.08f));
        s.Add(nose, Paint.Black);
        s.Add(tongue, 0xff8aa0);

        var helmet = Forms.Lathe([new(1.25f, 1.12f), new(0.98f, 1.2f), new(0.88f, 1.65f), new(0.4f, 2), new(0, 2.04f)], 16);
        var helmetBand = Forms.Tube(0.97f, 0.94f, 0.2f, 0.1f, 16).Move(0, 1.2f, 0);
        var plume = Forms.Strand([V(0, 1.95f, 0.1f), V(0, 2.7f, -0.1f), V(0, 2.6f, -0.9f)], [0.12f, 0.32f, 0.05f], 0.6f, V(0, 1, 0));
        s.Add(helmet, Paint.Steel);
        s.Add(helmetBand, Paint.Gold);
        s.Add(plume, Coat);
    }

    protected override void Stall(Sculpture s, Sculpture lamps)
    {
        // A box too small for him.
        var floor = Box(3, 0.25f, 2.4f).Move(0, 0, -2.4f);
        var backWall = Box(2.6f, 4.8f, 0.24f).Move(0, 0.2f, -3.4f);
        s.Add(floor, Paint.Stone);
        s.Add(backWall, 0x4f74c0);
        foreach (int side in BothSides)
        {
            var sideWall = Box(0.24f, 4.8f, 2).Move(side * 1.3f, 0.2f, -2.5f);
            s.Add(sideWall, 0x5f86d4);
            for (int i = 0; i < 4; i++)
            {
                // Slightly larger than the wall, 0.28 against 0.24 and 2.04 against 2, so the
                // paint shows on both faces. The turn comes before the move so that each stripe
                // slants about itself and not about the world's origin.
                var stripe = Box(0.28f, 0.5f, 2.04f).Turn(default, 30, 0, 0).Move(side * 1.3f, 0.6f + i * 1.15f, -2.5f);
                s.Add(stripe, Paint.Cream);
            }
        }

        // The 45 degree turn brings the four-sided cone's edges parallel to the walls. Its base at
        // 4.95 dips just under their top at 5.
        var roof = Cone(2.3f, 2.2f, 4).Turn(default, 0, 45, 0).Move(0, 4.95f, -2.4f);
        var knob = Shapes.Ball(V(0, 7.2f, -2.4f), 0.22f);
        s.Add(roof, Paint.Brick);
        s.Add(knob, Paint.Gold);

        var lampPost = Box(0.24f, 5.8f, 0.24f).Move(2.6f, 0, 0.7f);
        var bracket = Box(0.14f, 0.14f, 0.9f).Move(2.6f, 5.6f, 1);
        s.Add(lampPost, Paint.DarkWood);
        s.Add(bracket, Paint.Iron);
        s.Lantern(2.6f, 4.9f, 1, 0.9f);
        // Takes the same four numbers as the lantern frame above; change them together or the
        // glass leaves its frame.
        lamps.LanternGlass(2.6f, 4.9f, 1, 0.9f);

        var signPost = Box(0.2f, 1.7f, 0.2f).Move(-2.9f, 0, -1.5f);
        // Turning by -90 lays the cone's tip towards +x. The shaft spans x -3.4 to -2.7 and is
        // centred at height 1.92 + 0.08 = 2, so it ends exactly where the head begins.
        var arrowhead = Cone(0.3f, 0.5f, 3).Turn(default, 0, 0, -90).Move(-2.7f, 2, -1.26f);
        var arrowShaft = Box(0.7f, 0.16f, 0.08f).Move(-3.05f, 1.92f, -1.28f);
        s.Signboard(-2.9f, 1.6f, -1.4f, 1.6f, 0.8f);
        s.Add(signPost, Paint.DarkWood);
        s.Add(arrowhead, Paint.Cream);
        s.Add(arrowShaft, Paint.Cream);
    }
}
