/*
 * Builds the shapes, light and moving touches of a mine in five levels. Model picks one static
 * helper per level, and that helper adds just its own level's pieces to the sculpture s, with the
 * glowing lantern glass going to lamps. Lights and Enliven take the same level number and repeat
 * positions from the helpers by hand, so moving a lantern, crystal or headframe means moving its
 * light, glints or wheel too. The headframe and the crystals high up are placed to rest on the
 * hill of level 1.
 */
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>A hole in a hill that answers back.</summary>
internal sealed class Mine : Building
{
    /// <summary>
    /// Shared by the crystals of levels 1 to 3, so a change here recolours them together; level 5
    /// takes its gold from Paint.
    /// </summary>
    private const int Ore = 0x5ac8f0, Amethyst = 0xa877e8;

    protected override string Name => "mine";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        // A level outside 1 to 5 matches no case and leaves both sculptures as they came.
        switch (level)
        {
            case 1: Hill(s, lamps); break;
            case 2: OreCart(s); break;
            case 3: CrystalsAndSign(s); break;
            case 4: Headframe(s); break;
            case 5: GoldVein(s); break;
        }
    }

    /// <summary>
    /// Shares x and y with the lantern in Hill and sits 0.2 further forward, at z -0.2 against
    /// -0.4.
    /// </summary>
    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 1 ? [(V(-0.9f, 2.5f, -0.2f), 4)] : [];

    protected override void Enliven(int level, SceneObject part)
    {
        if (level == 3) Breath.Glints(part, V(3, 4, -1.6f));
        if (level == 5) Breath.Glints(part, V(1.3f, 5.6f, -2), 1.4f);
        // The wheel hangs on the headframe's middle line, x -0.6, just in front of the rope, whose
        // top reaches 3.9 + 3.6 = 7.5.
        if (level == 4) Wheels.Add(part, V(-0.6f, 7.4f, -2.45f), 0.95f, 40, Wheels.Spoked);
    }

    private static void Hill(Sculpture s, Sculpture lamps)
    {
        var peak = Boulder(V(-0.6f, 1.8f, -3), V(3.4f, 3.2f, 2), 3);
        var rightShoulder = Boulder(V(2.6f, 1.1f, -2.6f), V(2.2f, 2.3f, 1.8f), 5);
        var leftShoulder = Boulder(V(-3.7f, 0.9f, -2.6f), V(1.7f, 1.8f, 1.5f), 9);
        // Melting the three boulders gives one solid, so the hill takes a single dye and has no
        // hard creases where the shoulders meet the peak.
        var hill = Clay.Melt(0.5f, peak, rightShoulder, leftShoulder);
        Vector3 damp = Dye.ToVector(Tone(Paint.Grey, -0.2f)), rock = Dye.ToVector(Paint.Grey), grass = Dye.ToVector(0x8fc46a);
        // The colour follows height: damp at 0 and below, half way to rock at 1.3, full rock from
        // 2.6. Grass replaces rock above 3.4, where the blend is already at 1, so the grass begins
        // at a sharp line.
        var grassyRock = new Dye(p => Vector3.Lerp(damp, p.Y > 3.4f ? grass : rock, Math.Clamp(p.Y / 2.6f, 0, 1)));
        s.Add(hill, grassyRock, cell: 0.34f, tolerance: 0.06f);

        // Nothing is cut out of the hill; a pitch-dark box passes for the opening.
        var entrance = Box(2.3f, 3, 0.5f).Move(-0.9f, 0, -1.05f);
        s.Add(entrance, Paint.Pitch);
        foreach (int side in BothSides)
        {
            // Turning comes before moving, so a prop leans about its own foot. The feet end at x
            // -2.25 and 0.45, either side of the entrance.
            var prop = Box(0.5f, 3.3f, 0.6f, 0.9f).Turn(default, 0, 0, side * 4).Move(-0.9f + side * 1.35f, 0, -0.75f);
            s.Add(prop, Paint.Wood);
        }

        var lintel = Box(3.8f, 0.55f, 0.7f).Turn(default, 0, 0, -2).Move(-0.9f, 3.15f, -0.75f);
        s.Add(lintel, Tone(Paint.Wood, 0.08f));
        s.Lantern(-0.9f, 2.5f, -0.4f, 0.8f);
        lamps.LanternGlass(-0.9f, 2.5f, -0.4f, 0.8f);

        var oreRock = Boulder(V(2, 0.75f, 1.5f), V(1.2f, 1.35f, 1.1f), 11);
        s.Add(oreRock, Upward(Tone(Paint.Grey, -0.2f), Tone(Paint.Grey, 0.1f), 1.8f));
        // Lower crystals start slightly further left: x is 1.05 at y 0.7 and 1.115 at y 1.35. The
        // lean z - 1.5 fans them out from the middle of the rock, 0.8 forward at z 2.3 and 0.4
        // back at z 1.1.
        foreach (var (y, z, size) in ((float, float, float)[])[(0.7f, 2.3f, 0.5f), (1.35f, 1.9f, 0.6f), (0.5f, 1.3f, 0.4f), (1.6f, 1.1f, 0.45f)])
            s.Crystal(V(1.15f + (1.7f - y) * -0.1f, y, z), V(-1, 0.5f, z - 1.5f), size, Ore);
    }

    private static void OreCart(Sculpture s)
    {
        foreach (float z in (float[])[0.2f, 1.1f])
        {
            var rail = Box(4.6f, 0.14f, 0.14f).Turn(default, 0, 14, 0).Move(-3.2f, 0.1f, z);
            s.Add(rail, Paint.Steel);
        }
        for (int i = 0; i < 6; i++)
        {
            // A step of 0.78 in x and -0.2 in z follows a slope of about 14 degrees, the angle by
            // which rails and sleepers are turned. Change the angle and this step must follow.
            var sleeper = Box(0.3f, 0.1f, 1.5f).Turn(default, 0, 14, 0).Move(-5.1f + i * 0.78f, 0.02f, 1.05f - i * 0.2f);
            s.Add(sleeper, Paint.DarkWood);
        }

        // The side view of the tub, 1.9 wide at the top and 1.5 at the bottom. The rim is 2 wide,
        // so it overhangs by 0.05 at either end.
        Vector2[] tubOutline = [new(-0.95f, 0.55f), new(0.95f, 0.55f), new(0.75f, -0.5f), new(-0.75f, -0.5f)];
        var tub = Forms.Loft(tubOutline, (1, 0.6f), (1, -0.6f)).Turn(default, 0, 14, 0).Move(-3.9f, 1.05f, 0.75f);
        var rim = Box(2, 0.16f, 1.36f).Turn(default, 0, 14, 0).Move(-3.9f, 1.5f, 0.75f);
        s.Add(tub, Paint.Wood);
        s.Add(rim, Paint.Iron);
        foreach (float x in (float[])[-0.5f, 0.5f])
        {
            // The x * 0.25 term keeps both axles in line with the cart's 14 degree turn: z is
            // 0.275 for the left one and 0.025 for the right.
            var axle = Pole(0.32f, 1.4f, 1, 10).Turn(default, 90, 14, 0).Move(-3.9f + x, 0.42f, 0.15f - x * 0.25f);
            s.Add(axle, Paint.Iron);
        }
        for (int i = 0; i < 7; i++)
        {
            var foot = V(-4.5f + i * 0.2f, 1.5f, 0.55f + i % 3 * 0.22f);
            // Sines and cosines of i scatter the crystals without chance, so the heap comes out
            // the same on every build.
            var way = V(MathF.Sin(i * 2), 1.4f, MathF.Cos(i * Maths.GoldenAngle));
            s.Crystal(foot, way, 0.5f + i % 2 * 0.25f, i % 3 == 0 ? Amethyst : Ore);
        }
    }

    private static void CrystalsAndSign(Sculpture s)
    {
        // Size also picks the colour: above 1.3 is amethyst, so the outcrops of 2, 1.4 and 1.5 are
        // amethyst and those of 1.2 and 1 are ore.
        void Outcrop(Vector3 foot, float size, float lean) => s.Crystal(foot, V(lean, 1, 0.35f), size, size > 1.3f ? Amethyst : Ore);
        Outcrop(V(2.9f, 3, -2.3f), 2, 0.5f);
        Outcrop(V(3.5f, 2.6f, -1.9f), 1.4f, 0.9f);
        Outcrop(V(2.2f, 3.2f, -2.4f), 1.2f, -0.1f);
        Outcrop(V(-3.9f, 2.2f, -2), 1.5f, -0.6f);
        Outcrop(V(-4.4f, 1.8f, -1.7f), 1, -1);

        var signPost = Box(0.22f, 1.6f, 0.22f).Move(3.5f, 0, -0.12f);
        // The two strokes swap heights between the same x values and so cross at (3.5, 2), on the
        // signboard's middle line.
        var risingStroke = Beam(V(3.1f, 1.7f, 0.14f), V(3.9f, 2.3f, 0.14f), 0.12f, 0.08f);
        var fallingStroke = Beam(V(3.9f, 1.7f, 0.14f), V(3.1f, 2.3f, 0.14f), 0.12f, 0.08f);
        s.Signboard(3.5f, 1.5f, 0, 1.7f, 0.9f);
        s.Add(signPost, Paint.DarkWood);
        s.Add(risingStroke, Paint.Cream);
        s.Add(fallingStroke, Paint.Cream);
        s.Barrel(-2.4f, 0, -0.2f, 0.75f, inside: Paint.Black);
    }

    private static void Headframe(Sculpture s)
    {
        foreach (int side in BothSides)
        {
            // Legs start at height 4 because they stand on the hill, and draw in from 1.4 to 0.35
            // off the middle line at 8.2.
            var frontLeg = Beam(V(-0.6f + side * 1.4f, 4, -2.2f), V(-0.6f + side * 0.35f, 8.2f, -2.8f), 0.34f, 0.34f);
            var backLeg = Beam(V(-0.6f + side * 1.4f, 4, -3.8f), V(-0.6f + side * 0.35f, 8.2f, -3.2f), 0.34f, 0.34f);
            // The opposite signs of side carry a brace from one side to the other, so the pair
            // makes a cross.
            var brace = Beam(V(-0.6f - side * 1.1f, 5.1f, -2.35f), V(-0.6f + side * 0.75f, 6.6f, -2.6f), 0.2f, 0.16f);
            s.Add(frontLeg, Paint.Wood);
            s.Add(backLeg, Tone(Paint.Wood, -0.15f));
            s.Add(brace, Paint.DarkWood);
        }
        s.Roof(-0.6f, 8.1f, -3, 2.6f, 2.4f, 1.1f, 0xc8574a, 3);

        var rope = Pole(0.06f, 3.6f, 1, 5).Move(-0.6f, 3.9f, -2.4f);
        s.Add(rope, Paint.Cream);
    }

    private static void GoldVein(Sculpture s)
    {
        s.Crystal(V(1.2f, 3.4f, -3), V(0.15f, 1, 0.1f), 4, Paint.Gold);
        s.Crystal(V(2, 3.2f, -2.7f), V(0.6f, 1, 0.3f), 2.4f, Paint.Gold);
        s.Crystal(V(0.5f, 3.5f, -2.6f), V(-0.35f, 1, 0.35f), 2, Paint.Gold);
        s.Sack(-4.9f, 0, 2, 0.9f);
        s.Sack(-5.6f, 0, 1.7f, 0.75f);
        // Leans run from -2 to 2, spreading the nuggets like a fan from the mouth of the first
        // sack.
        for (int i = 0; i < 5; i++) s.Crystal(V(-4.95f + i * 0.1f, 0.95f, 1.9f + i % 2 * 0.2f), V(i - 2, 3, 1), 0.4f, Paint.Gold);
    }
}
