/*
 * Builds a smithy in five levels: anvil, forge, tool rack, grinding stand and a crowned stone.
 * Model sends the level to one helper, which adds its pieces to s, while the glowing coals go to
 * lamps. Lights and Enliven add the glow, fire, grindstone and glints at positions copied from
 * those helpers, so the two sides must be changed together. Giggler draws the laughing stones of
 * levels 1 and 5, scaled from a single size.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>Magic stones are tapped into shape here. It tickles them.</summary>
internal sealed class Smithy : Building
{
    protected override string Name => "smithy";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1: Anvil(s); break;
            case 2: Forge(s, lamps); break;
            case 3: ToolRack(s); break;
            case 4: GrindingStand(s); break;
            case 5: KingStone(s); break;
        }
    }

    /// <summary>
    /// Hangs in front of the coals, on their middle line at x 0.6.
    /// </summary>
    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 2 ? [(V(0.6f, 2.2f, -2.6f), 7)] : [];

    protected override void Enliven(int level, SceneObject part)
    {
        if (level == 2) Breath.Fire(part, V(0.6f, 1.95f, -3), 1.3f);
        // The legs in GrindingStand meet at x -4, y 1.35 for z -1 and 0, so the stone turns
        // between them at z -0.5.
        if (level == 4) Wheels.Add(part, V(-4, 1.4f, -0.5f), 0.85f, 160, Wheels.Grindstone);
        if (level == 5) Breath.Glints(part, V(-2.2f, 2.4f, -1.6f));
    }

    private static void Anvil(Sculpture s)
    {
        const int anvilIron = 0x7d7396;
        var stump = Pole(0.72f, 0.95f, 0.9f, 12).Move(1.45f, 0, 1.5f);
        var hoop = Forms.Tube(0.72f, 0.7f, 0.16f, 0.1f, 12).Move(1.45f, 0.65f, 1.5f);
        s.Add(stump, Paint.DarkWood);
        s.Add(hoop, Paint.Steel);

        var waist = Box(0.7f, 0.4f, 0.5f, 0.8f).Move(1.45f, 0.95f, 1.5f);
        var face = Box(1.3f, 0.36f, 0.62f).Move(1.45f, 1.32f, 1.5f);
        // The cone is turned to point along x. It starts 0.05 inside the end of the face, at x
        // 2.1, and half way up it.
        var horn = Cone(0.3f, 0.75f, 8).Turn(default, 0, 0, -90).Move(2.05f, 1.5f, 1.5f);
        s.Add(waist, 0x6a6080);
        s.Add(face, anvilIron);
        s.Add(horn, anvilIron);
        // The place given is the stone's middle. Its lower tip is at 1.86 - 0.34 = 1.52, below the
        // anvil's top at 1.68, so it sits firmly instead of balancing on a point.
        Giggler(s, V(1.35f, 1.86f, 1.5f), 0.34f, 0x5ac8f0);
        s.Crate(3.5f, 0, 0.9f, 1.1f, 12);
        Giggler(s, V(3.3f, 1.25f, 0.95f), 0.3f, Paint.Blossom);
        Giggler(s, V(3.8f, 1.2f, 0.75f), 0.26f, Paint.Gold);
    }

    private static void Forge(Sculpture s, Sculpture lamps)
    {
        var forge = Box(3.4f, 1.5f, 2).Move(0.6f, 0, -3.4f);
        // Cutting p.Y * 3 to a whole number gives rows a third of a unit high, and odd and even
        // rows take turns in colour. The forge, 1.5 high, shows four full rows and half a fifth.
        var stones = new Dye(p => Dye.ToVector((int)(p.Y * 3) % 2 == 0 ? 0x9a8fb0 : Paint.Grey));
        var slab = Box(3.8f, 0.3f, 2.3f).Move(0.6f, 1.5f, -3.4f);
        s.Add(forge, stones);
        s.Add(slab, Paint.Steel);

        var firePan = Box(2.2f, 0.4f, 1.2f).Move(0.6f, 1.6f, -3.2f);
        // The coals reach 2.06 and the pan 2, so a thin glowing layer shows above the rim.
        var coals = Box(1.9f, 0.34f, 0.95f).Move(0.6f, 1.72f, -3.2f);
        s.Add(firePan, Paint.Black);
        lamps.Add(coals, 0xff8a3a);

        // Heights here are final, since the hood is moved by 0 in y. It opens at 3.9 and narrows
        // to a chimney that ends at 9.6.
        Vector2[] hoodProfile = [new(1.9f, 3.9f), new(1.95f, 4.2f), new(0.75f, 6), new(0.7f, 9.6f)];
        var hood = Forms.Lathe(hoodProfile, 4, depth: 0.62f).Turn(default, 0, 45, 0).Move(0.6f, 0, -3.5f);
        s.Add(hood, 0xb8574a);
        foreach (float x in (float[])[-0.95f, 2.15f])
        {
            // The props run from the slab's top at 1.8 to 4.2, a little way into the hood.
            var prop = Box(0.26f, 2.4f, 0.26f).Move(x, 1.8f, -2.5f);
            s.Add(prop, Paint.Iron);
        }
    }

    private static void ToolRack(Sculpture s)
    {
        var board = Box(3.1f, 1.9f, 0.16f).Move(-3.6f, 3.6f, -4.2f);
        s.Add(board, Paint.Wood);
        for (int i = 0; i < 5; i++)
        {
            float x = -4.7f + i * 0.55f;
            var handle = Box(0.1f, 1, 0.1f).Move(x, 3.9f, -4);
            // Both kinds of head are made at the origin and moved together below, hammers for even
            // i and round heads for odd. At 4.8 they overlap the handle's top at 4.9.
            var head = i % 2 == 0 ? Box(0.44f, 0.26f, 0.24f) : Pole(0.2f, 0.3f, 1, 8);
            s.Add(handle, Paint.DarkWood);
            s.Add(head.Move(x, 4.8f, -4), Paint.Steel);
        }
        s.Barrel(3.9f, 0, -1.4f, 0.85f, inside: 0x5ab0e0);

        var poker = Beam(V(3.7f, 1, -1.4f), V(4.3f, 2.3f, -1.3f), 0.1f, 0.1f);
        s.Add(poker, Paint.Steel);
    }

    private static void GrindingStand(Sculpture s)
    {
        foreach (float z in (float[])[-1, 0])
        {
            // The two legs meet at the same point above, and together make one A-shaped end of the
            // stand.
            var leftLeg = Beam(V(-4.8f, 0, z), V(-4, 1.35f, z), 0.2f, 0.2f);
            var rightLeg = Beam(V(-3.2f, 0, z), V(-4, 1.35f, z), 0.2f, 0.2f);
            s.Add(leftLeg, Paint.Wood);
            s.Add(rightLeg, Paint.Wood);
        }

        // The blades start at height 1, the size given to the crate, and lean across each other.
        var longBlade = Beam(V(-5.5f, 1, -2.2f), V(-5.1f, 2.6f, -2.5f), 0.12f, 0.06f);
        var shortBlade = Beam(V(-5.1f, 1, -2.3f), V(-5.3f, 2.4f, -2.6f), 0.12f, 0.06f);
        s.Crate(-5.3f, 0, -2.2f, 1, -8);
        s.Add(longBlade, Paint.Steel);
        s.Add(shortBlade, Paint.Steel);
    }

    private static void KingStone(Sculpture s)
    {
        var pedestal = Forms.Lathe([new(0.95f, 0), new(0.8f, 0.5f), new(0.6f, 0.7f)], 10).Move(-2.2f, 0, -2.6f);
        s.Add(pedestal, Paint.Steel);
        Giggler(s, V(-2.2f, 2, -2.6f), 1.25f, 0xa877e8);

        // The crown starts at 3.1, just below the stone's top at 2 + 0.95 * 1.25 = 3.19, so the
        // tip stands inside it.
        var crown = Forms.Tube(0.62f, 0.78f, 0.5f, 0.1f, 10).Move(-2.2f, 3.1f, -2.6f);
        s.Add(crown, Paint.Gold);
    }

    /// <summary>A magic stone with a face.</summary>
    private static void Giggler(Sculpture s, Vector3 at, float size, int colour)
    {
        // The outline begins and ends at radius 0, which closes the gem at both tips. All measures
        // are shares of size, so the face on it keeps its place at any scale.
        Vector2[] gemProfile = [new(0, -size), new(size * 0.95f, -size * 0.2f), new(size * 0.8f, size * 0.45f), new(0, size * 0.95f)];
        var gem = Forms.Lathe(gemProfile, 7, crease: 0.95f).Move(at);
        // The fade is set about at, after the move, and spans the gem from lower tip to top.
        var shading = Dye.Fade(Tone(colour, -0.2f), Tone(colour, 0.4f), at - V(0, size, 0), at + V(0, size, 0));
        s.Add(gem, shading);
        foreach (int side in BothSides)
        {
            // Eyes shut with laughter.
            var eye = at + V(side * size * 0.32f, size * 0.12f, size * 0.82f);
            // Both lids rise from the outer corners to one point 0.13 * size above, so an eye
            // reads as a small arch.
            var leftLid = Beam(eye - V(size * 0.16f, 0, 0), eye + V(0, size * 0.13f, 0), size * 0.07f, size * 0.08f);
            var rightLid = Beam(eye + V(size * 0.16f, 0, 0), eye + V(0, size * 0.13f, 0), size * 0.07f, size * 0.08f);
            s.Add(leftLid, Paint.Ink);
            s.Add(rightLid, Paint.Ink);
        }

        // Turned by 90 degrees to face forward, and set at the same depth as the eyes, 0.82 *
        // size.
        var mouth = Forms.Dome(size * 0.17f, size * 0.08f, 8).Turn(default, 90, 0, 0).Move(at.X, at.Y - size * 0.16f, at.Z + size * 0.82f);
        s.Add(mouth, 0x8a3050);
    }
}
