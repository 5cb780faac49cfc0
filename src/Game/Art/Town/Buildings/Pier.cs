/*
 * Builds a pond with a small pier and, level by level, a boat, a fish rack, a hut and a fountain.
 * Model adds the still shapes, while Enliven brings what moves: the pool, the spring and the boat,
 * which is a scene object with its own recipe and a looping clip. The pond's centre, reach and
 * water level are shared fields, so stones, water, lilies and boat keep together. Fish serves both
 * the rack and the fountain.
 */
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>A pond with more fish than water.</summary>
internal sealed class Pier : Building
{
    private const int Herring = 0x7ab8e8, Salmon = 0xf0966a;
    private const float WaterLevel = 0.12f;
    /// <summary>
    /// The centre of the pond on the ground.
    /// </summary>
    private static readonly Vector3 pond = V(3.6f, 0, -0.9f);
    /// <summary>
    /// Half the pond's width in x and, as Y, half its depth in z. The ring of stones and the pool
    /// both use it, so the water ends at the bank.
    /// </summary>
    private static readonly Vector2 reach = new(5.2f, 3.1f);

    protected override string Name => "pier";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        // Level 2 has no case because its boat is made in Enliven.
        switch (level)
        {
            case 1: Pond(s); break;
            case 3: FishRack(s); break;
            case 4: Hut(s, lamps); break;
            case 5: Fountain(s); break;
        }
    }

    /// <summary>
    /// Hangs just in front of the hut's window, near the middle height of the pane.
    /// </summary>
    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 4 ? [(V(-3.3f, 2.8f, -2.2f), 4)] : [];

    protected override void Enliven(int level, SceneObject part)
    {
        if (level == 1) Water.Pool(part, pond + V(0, WaterLevel, 0), reach);
        if (level == 5) Water.Spring(part, V(4.4f, 3.7f, -2));
        // From here on the code belongs to level 2 alone.
        if (level != 2) return;
        var boat = new SceneObject("boat", part) { LocalPosition = V(5.8f, WaterLevel, 0.2f), LocalEuler = new(0, 20, 0) };
        boat.Add(new MeshRenderer { Recipe = Boat });
        boat.Add(new ClipPlayer(Rocking));
    }

    private static void Pond(Sculpture s)
    {
        for (int i = 0; i < 26; i++)
        {
            // The remainder is taken before the last product, so i * 7 % 5 gives 0 to 4 and sizes
            // from 0.42 to 0.7. The stones vary, yet come out alike on each build.
            float turn = i * MathF.Tau / 26, size = 0.42f + i * 7 % 5 * 0.07f;
            var place = V(pond.X + MathF.Cos(turn) * reach.X, 0.08f, pond.Z + MathF.Sin(turn) * reach.Y);
            var bankStone = Boulder(place, V(size * 1.3f, size * 0.7f, size), i, 4);
            s.Add(bankStone, Upward(0x8f86a8, 0xc2bad2, 0.5f), cell: 0.3f, tolerance: 0.06f);
        }

        for (int i = 0; i < 6; i++)
        {
            // i % 2 * 2 - 1 is -1 or 1, so neighbouring planks are turned a degree opposite ways.
            // A step of 0.56 against a width of 0.52 leaves narrow gaps.
            var plank = Box(0.52f, 0.14f, 2.1f).Turn(default, 0, i % 2 * 2 - 1, 0).Move(-2.2f + i * 0.56f, 0.42f, 1.5f);
            s.Add(plank, i % 2 == 0 ? Paint.Wood : Tone(Paint.Wood, 0.1f));
        }
        foreach (var (x, z) in ((float, float)[])[(-2.3f, 0.55f), (-2.3f, 2.45f), (0.75f, 0.55f), (0.75f, 2.45f)])
        {
            // The piles reach from -0.1 to 0.85, through the ground and on past the planks, whose
            // tops lie at 0.56.
            var pile = Pole(0.17f, 0.95f, 1, 7).Move(x, -0.1f, z);
            s.Add(pile, Paint.DarkWood);
        }
        foreach (var (x, z, size) in ((float, float, float)[])[(5.6f, -1.9f, 0.5f), (6.3f, -1.2f, 0.4f), (2.2f, -2.8f, 0.45f)])
        {
            // Lifted 0.02 above the water so that the pool does not cover the pad.
            var lilyPad = Pole(size, 0.05f, 1, 11).Move(x, WaterLevel + 0.02f, z);
            var lily = Forms.Lathe([new(0.06f, 0), new(0.26f, 0.18f), new(0.08f, 0.12f)], 7).Move(x, WaterLevel + 0.06f, z);
            s.Add(lilyPad, 0x6fc070);
            s.Add(lily, Paint.Pink);
        }

        for (int i = 0; i < 7; i++)
        {
            float right = i % 3 * 0.4f, taller = i % 2 * 0.4f, z = -2.6f + i * 0.2f;
            var reed = Bough([V(7.6f + right, 0, z), V(7.7f + right, 1.5f + taller, z)], [0.05f, 0.03f], 4, 2);
            // Shares right and taller with the reed, and starts 0.1 below its tip so that the
            // stalk runs into it.
            var bulrush = Pole(0.11f, 0.5f, 0.8f, 6).Move(7.7f + right, 1.4f + taller, z);
            s.Add(reed, 0x4f9a5a);
            s.Add(bulrush, Paint.Brown);
        }
    }

    private static void FishRack(Sculpture s)
    {
        foreach (float x in (float[])[-5.4f, -2.9f])
        {
            var post = Box(0.24f, 3, 0.24f).Move(x, 0, -1.2f);
            s.Add(post, Paint.Wood);
        }

        var crossbar = Box(3.1f, 0.2f, 0.2f).Move(-4.15f, 2.7f, -1.2f);
        s.Add(crossbar, Paint.DarkWood);
        // A tilt of 90 turns the heads up towards the crossbar. Odd fish hang 0.1 lower and take
        // the other colour.
        for (int i = 0; i < 4; i++) Fish(s, V(-5 + i * 0.58f, 2.2f - i % 2 * 0.1f, -1.1f), i % 2 == 0 ? Herring : Salmon, 0.9f, 90);
        s.Barrel(-5.1f, 0, 0.9f, 0.72f, inside: Herring);
        Fish(s, V(-5.1f, 1.3f, 0.9f), Salmon, 0.8f, 60);
    }

    private static void Hut(Sculpture s, Sculpture lamps)
    {
        foreach (var (x, z) in ((float, float)[])[(-4.6f, -2.6f), (-2, -2.6f), (-4.6f, -4.4f), (-2, -4.4f)])
        {
            var stilt = Box(0.28f, 1.5f, 0.28f).Move(x, 0, z);
            s.Add(stilt, Paint.DarkWood);
        }

        var deck = Box(3.3f, 0.2f, 2.6f).Move(-3.3f, 1.4f, -3.5f);
        // Stands at 1.6, the deck's 1.4 plus its thickness of 0.2; the roof begins at 1.6 + 2.3 =
        // 3.9.
        var walls = Box(2.9f, 2.3f, 2.1f).Move(-3.3f, 1.6f, -3.6f);
        s.Add(deck, Paint.Wood);
        s.Add(walls, 0x8fd0d8);
        for (int i = 0; i < 4; i++)
        {
            var batten = Box(0.12f, 2.3f, 0.1f).Move(-4.6f + i * 0.87f, 1.6f, -2.52f);
            s.Add(batten, Paint.Cream);
        }
        s.Roof(-3.3f, 3.9f, -3.6f, 3.6f, 3.1f, 1.5f, 0xe87a5a, 4);

        var windowFrame = Box(0.95f, 1.05f, 0.16f).Move(-3.3f, 2.25f, -2.5f);
        // The pane's front is at z -2.38 and the frame's at -2.42, so the glowing pane shows. It
        // goes to lamps, apart from the rest of the hut.
        var pane = Box(0.72f, 0.8f, 0.2f).Move(-3.3f, 2.38f, -2.48f);
        s.Add(windowFrame, Paint.Cream);
        lamps.Add(pane, Paint.Lamplight);
    }

    private static void Fountain(Sculpture s)
    {
        Vector2[] basinProfile = [new(0.9f, 0), new(0.7f, 0.35f), new(0.5f, 0.5f), new(0.45f, 1.1f), new(0.8f, 1.3f), new(0.8f, 1.45f)];
        var basin = Forms.Lathe(basinProfile, 14).Move(4.4f, 0, -2.2f);
        s.Add(basin, Paint.Steel);
        Fish(s, V(4.4f, 2.5f, -2.2f), Paint.Gold, 2.1f, -60);
    }

    /// <summary>
    /// Models a fish about its own origin with the head down, then scales, turns and moves it. A
    /// tilt of 0 points the head along x, 90 points it up and -60 points it down, as in the
    /// fountain.
    /// </summary>
    private static void Fish(Sculpture s, Vector3 at, int scales, float size, float tilt)
    {
        var body = Forms.Lathe([new(0, -0.62f), new(0.2f, -0.35f), new(0.3f, 0), new(0.2f, 0.32f), new(0.06f, 0.5f)], 8, depth: 0.55f);
        var tail = Forms.Loft([new(0, -0.08f), new(-0.3f, 0.34f), new(0, 0.22f), new(0.3f, 0.34f)], (1, 0.04f), (1, -0.04f)).Move(0, 0.45f, 0);
        // Scaling must come before Move, or it would shift the fish as well. An even scale leaves
        // directions alone, so normals and triangles are kept as they are.
        Solid Sized(Solid part) => new([.. part.Points.Select(p => p * size)], part.Normals, part.Triangles);
        Solid Placed(Solid part) => Sized(part).Turn(default, 0, 0, tilt + 90).Move(at);
        // The fade is set in final coordinates, from 0.3 * size below the fish's place to 0.2 *
        // size above it, so it runs upward whatever the tilt.
        s.Add(Placed(body), Dye.Fade(Tone(scales, 0.45f), scales, at - V(0, 0.3f * size, 0), at + V(0, 0.2f * size, 0)));
        s.Add(Placed(tail), Tone(scales, -0.12f));
        foreach (float z in (float[])[-0.12f, 0.12f])
        {
            // The sign of z sets an eye on its own flank and turns it outward. The 0.08 in x
            // becomes height once a level fish is turned.
            var eye = Placed(Forms.Dome(0.06f, 0.05f, 6).Stand(V(0.08f, -0.34f, z), V(0, 0, z)));
            s.Add(eye, Paint.Dusk);
        }
    }

    /// <summary>
    /// Modelled about its own origin rather than the pond's, so the scene object can place and rock
    /// it.
    /// </summary>
    public static Recipe Boat { get; } = new("town-boat", () =>
    {
        var boat = new Sculpture { ShadeReach = 0.7f };
        var hollow = Shapes.Ball(V(0, 0.55f, 0), V(1.45f, 0.55f, 0.58f));
        // The ball is first cut off at y 0.5 and then hollowed by a smaller one, whose lowest
        // point at y 0 leaves a floor above the keel at -0.37.
        var hull = Shapes.Ball(V(0, 0.25f, 0), V(1.7f, 0.62f, 0.78f)).Below(V(0, 0.5f, 0), Vector3.UnitY).Cut(hollow).Cast(0.16f, 0.02f);
        // The outline closes on itself into a band that covers the cut edge of the hull, flattened
        // to 0.46 to follow its narrow shape.
        var gunwale = Forms.Lathe([new(1.6f, 0.42f), new(1.66f, 0.48f), new(1.6f, 0.56f), new(1.48f, 0.5f)], 24, ring: true, depth: 0.46f);
        boat.Add(hull, Paint.Brick);
        boat.Add(gunwale, Paint.Cream);
        foreach (float x in (float[])[-0.55f, 0.6f])
        {
            var thwart = Box(0.34f, 0.08f, 1.2f).Move(x, 0.36f, 0);
            boat.Add(thwart, Paint.Wood);
        }

        var oar = Beam(V(-0.9f, 0.55f, 0.2f), V(1.2f, 0.62f, 0.75f), 0.09f, 0.09f);
        boat.Add(oar, Paint.Wood);
        return boat.Make();
    });

    /// <summary>
    /// Turning takes 4 seconds and bobbing 2, so both fit the clip whole and the loop has no jump;
    /// a new length needs periods that still divide it. The extra 1 radian keeps the two turns from
    /// peaking together.
    /// </summary>
    private static Clip Rocking { get; } = new ClipDraft("rock", 4, loops: true)
        .Turn("", t => new(3 * MathF.Sin(t * MathF.Tau / 4), 0, 4 * MathF.Sin(t * MathF.Tau / 4 + 1)))
        .Move("", t => new(0, 0.05f * MathF.Sin(t * MathF.Tau / 2), 0))
        .Make();
}
