/*
 * Models a store of lost clothing in five levels: chest, hat stand, pigeonholes, mirror, and a
 * pair of wings with a rabbit in a basket. Model builds the pieces of one level, and Enliven adds
 * glints over the chest and before the wings at levels 1 and 5. Hat, Cape and Boots are helpers
 * that put the same garments into different places, so a change to one shows wherever it is used.
 * The wings are centred at x 0.6, right above the pigeonholes' cornice.
 */
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>What knights lose, others wear.</summary>
internal sealed class LostAndFound : Building
{
    protected override string Name => "lost";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1: Chest(s); break;
            case 2: HatStand(s); break;
            case 3: Pigeonholes(s); break;
            case 4: Mirror(s); break;
            case 5: WingsAndRabbit(s); break;
        }
    }

    protected override void Enliven(int level, SceneObject part)
    {
        if (level == 1) Breath.Glints(part, V(1.6f, 2, 1.5f), 0.8f);
        if (level == 5) Breath.Glints(part, V(0.6f, 7.7f, -3.6f), 1.2f);
    }

    private static void Chest(Sculpture s)
    {
        var chest = Box(1.9f, 1.25f, 2.4f).Move(1.7f, 0, 1.5f);
        s.Add(chest, Paint.Copper);
        foreach (float x in (float[])[0.78f, 2.62f])
        {
            foreach (float z in (float[])[0.36f, 2.64f])
            {
                // The posts are 1.34 high against the chest's 1.25, so they stand a little above
                // it at each corner.
                var corner = Box(0.26f, 1.34f, 0.26f).Move(x, 0, z);
                s.Add(corner, Paint.Gold);
            }

            var sideRim = Box(0.2f, 0.16f, 2.3f).Move(x, 1.2f, 1.5f);
            s.Add(sideRim, Paint.Gold);
        }

        var frontRim = Box(1.9f, 0.16f, 0.2f).Move(1.7f, 1.2f, 2.66f);
        var star = FlatStar(5, 0.4f, 0.2f, 0.06f).Move(1.7f, 0.62f, 2.74f);
        // A rounded bar cut lengthwise through its axis. The plane faces -x and slightly down, and
        // the half beyond it remains, which makes an open lid leaning back beside the chest.
        var lid = Shapes.Limb(V(2.9f, 1.95f, 0.5f), V(2.9f, 1.95f, 2.5f), 0.72f, 0.72f).Below(V(2.9f, 1.95f, 1.5f), V(-1, -0.25f, 0)).Cast(0.24f, 0.03f);
        s.Add(frontRim, Paint.Gold);
        s.Add(star, Paint.Gold);
        s.Add(lid, Paint.Wood);
        // The clothes are piled from just above the chest's top at 1.25, not down inside it. This
        // cape starts near the left edge, x 0.75, and falls outside it.
        Cape(s, V(0.8f, 1.35f, 2.2f), 0x5a7fd8, 24);
        Hat(s, V(1.5f, 1.35f, 0.9f), Paint.Red, 0.7f, 14);
        Hat(s, V(1.95f, 1.55f, 1.7f), Paint.Violet, 0.75f, -12);

        var crown = Forms.Tube(0.32f, 0.38f, 0.3f, 0.06f, 10).Turn(default, 12, 0, -18).Move(1.3f, 1.5f, 1.5f);
        s.Add(crown, Paint.Gold);
    }

    private static void HatStand(Sculpture s)
    {
        var pole = Pole(0.13f, 4.4f, 1, 8).Move(-3.6f, 0, -1.9f);
        var knob = Shapes.Ball(V(-3.6f, 4.5f, -1.9f), 0.2f);
        s.Add(pole, Paint.Wood);
        s.Add(knob, Paint.Gold);
        for (int i = 0; i < 3; i++)
        {
            // Steps of 2.1 radians spread three feet almost evenly around the pole.
            var foot = Beam(V(-3.6f, 0.4f, -1.9f), V(-3.6f + MathF.Cos(i * 2.1f) * 0.9f, 0, -1.9f + MathF.Sin(i * 2.1f) * 0.9f), 0.14f, 0.14f);
            s.Add(foot, Paint.Wood);
        }
        foreach (var (x, y, hat) in ((float, float, int)[])[(-4.4f, 3.9f, Paint.Green), (-2.8f, 3.9f, Paint.Amber), (-3.6f, 4.5f, Paint.Blue)])
        {
            var peg = Beam(V(-3.6f, 3.5f, -1.9f), V(x, y - 0.1f, -1.8f), 0.1f, 0.1f);
            s.Add(peg, Paint.Wood);
            // Tilt grows with the distance from the pole at x -3.6: the left hat gets -0.8 * -14 =
            // 11.2 degrees, the right one -11.2, and the middle one 0. Both outer hats therefore
            // lean outwards.
            Hat(s, V(x, y, -1.8f), hat, 0.62f, (x + 3.6f) * -14);
        }

        var hanger = Beam(V(-4.05f, 3.15f, -1.74f), V(-3.15f, 3.15f, -1.74f), 0.12f, 0.12f);
        s.Add(hanger, Paint.DarkWood);
        // The cape's upper edge lies 0.3 above its given point, so 2.85 puts it at 3.15, on the
        // hanger. The 90 degree turn brings its width from z onto x, along the hanger.
        Cape(s, V(-3.6f, 2.85f, -1.7f), Paint.Brick, 90);
    }

    private static void Pigeonholes(Sculpture s)
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 3; i++)
            {
                // Cells are 1.5 wide and high, and each brings its own shelf, back and left
                // divider. The right side and top stay open until the end wall at 2.1 + 0.75 =
                // 2.85 and the cornice at 4.2 + 1.5 = 5.7 close them.
                float x = -0.9f + i * 1.5f, y = 1.2f + row * 1.5f;
                var shelf = Box(1.5f, 0.14f, 1).Move(x, y, -4);
                var divider = Box(0.14f, 1.5f, 1).Move(x - 0.75f, y, -4);
                var back = Box(1.4f, 1.4f, 0.1f).Move(x, y, -4.44f);
                s.Add(shelf, Paint.Wood);
                s.Add(divider, Paint.Wood);
                s.Add(back, Paint.DarkWood);
                // The sum modulo 3 puts a crate, a pair of boots and a hat once in each row and
                // each column. Row 1, for example, holds boots, hat, crate. Contents stand at y +
                // 0.14, the shelf's upper face.
                if ((i + row) % 3 == 0) s.Crate(x, y + 0.14f, -3.95f, 0.85f, i * 9 - 8, 0xd0a070);
                else if ((i + row) % 3 == 1) Boots(s, x, y + 0.14f);
                else Hat(s, V(x, y + 0.14f, -3.9f), i == 1 ? Paint.Blossom : 0x5ac0b0, 0.55f, 0);
            }

        var cornice = Box(4.7f, 0.2f, 1.1f).Move(0.6f, 5.7f, -4);
        var endWall = Box(0.14f, 4.5f, 1).Move(2.85f, 1.2f, -4);
        s.Add(cornice, Tone(Paint.Wood, 0.1f));
        s.Add(endWall, Paint.Wood);
    }

    private static void Mirror(Sculpture s)
    {
        var frame = Shapes.Ball(V(4.6f, 2.7f, -2.6f), V(1.1f, 1.9f, 0.16f));
        // Smaller in outline than the frame but reaching further forward, z -2.36 against -2.44,
        // so the gold remains visible as a border.
        var glass = Shapes.Ball(V(4.6f, 2.7f, -2.5f), V(0.92f, 1.7f, 0.14f));
        s.Add(frame, Paint.Gold);
        s.Add(glass, Dye.Fade(0x9fd8f4, 0xe8faff, V(4, 1.4f, 0), V(5.3f, 4, 0)));
        foreach (float x in (float[])[4, 5.2f])
        {
            // The factor 1.5 widens the stand upwards: a foot at x 4 leads to 3.7, near the
            // frame's left edge at 3.5.
            var leg = Beam(V(x, 0, -2.3f), V(4.6f + (x - 4.6f) * 1.5f, 2.4f, -2.7f), 0.16f, 0.16f);
            s.Add(leg, Paint.Gold);
        }
    }

    private static void WingsAndRabbit(Sculpture s)
    {
        foreach (int side in BothSides)
            for (int i = 0; i < 4; i++)
            {
                var root = V(0.6f + side * 0.2f, 7.1f, -4.1f);
                // Each lower feather bends further out but ends nearer the middle: the first tip
                // is 2.3 out at height 7.9, the fourth 1.4 out at 5.65. The last of the three
                // widths is 0, which gives a pointed end.
                var bend = V(0.6f + side * (1.1f + i * 0.14f), 8.3f - i * 0.5f, -4);
                var tip = V(0.6f + side * (2.3f - i * 0.3f), 7.9f - i * 0.75f, -3.9f);
                var feather = Forms.Strand([root, bend, tip], [0.16f, 0.34f, 0], 0.3f, V(0.6f, 7, -9));
                s.Add(feather, i % 2 == 0 ? Paint.Cream : Paint.Butter);
            }
        // Covers the spot where all the feathers start, 0.2 either side of x 0.6.
        var brooch = Shapes.Ball(V(0.6f, 7.1f, -4), 0.36f);
        s.Add(brooch, Paint.Gold);

        // Somebody has been found, and waits to be fetched.
        var basket = Forms.Tube(0.7f, 0.9f, 0.7f, 0.14f, 14).Move(-1.9f, 0, 2.3f);
        var body = Shapes.Ball(V(-1.9f, 0.85f, 2.3f), V(0.5f, 0.46f, 0.46f));
        var leftEar = Shapes.Limb(V(-2.15f, 1.2f, 2.3f), V(-2.25f, 1.75f, 2.2f), 0.14f, 0.1f);
        var rightEar = Shapes.Limb(V(-1.65f, 1.2f, 2.3f), V(-1.6f, 1.75f, 2.2f), 0.14f, 0.1f);
        // Melting joins body and ears into one smooth form before it is added. The eyes and nose
        // are added separately to have their own colours, and sit near the body's front at 2.3 +
        // 0.46 = 2.76.
        var rabbit = Clay.Melt(0.1f, body, leftEar, rightEar);
        s.Add(basket, 0xd8b070);
        s.Add(rabbit, Paint.Ivory, cell: 0.12f);
        foreach (float x in (float[])[-2.07f, -1.73f])
        {
            var eye = Shapes.Ball(V(x, 0.98f, 2.74f), 0.06f);
            s.Add(eye, Paint.Ink, cell: 0.05f);
        }

        var nose = Shapes.Ball(V(-1.9f, 0.84f, 2.78f), 0.05f);
        s.Add(nose, Paint.Blossom, cell: 0.05f);
    }

    /// <summary>
    /// Takes no z: boots always stand at -3.9, which fits the pigeonholes.
    /// </summary>
    private static void Boots(Sculpture s, float x, float y)
    {
        const int leather = 0x9a5a3f;
        var boot = Forms.Lathe([new(0.2f, 0), new(0.22f, 0.5f), new(0.34f, 0.6f), new(0.36f, 0.72f)], 9);
        s.Add(boot.Move(x - 0.2f, y, -3.9f), leather);
        s.Add(boot.Move(x + 0.3f, y, -3.9f), leather);
    }

    private static void Hat(Sculpture s, Vector3 at, int felt, float size, float tilt)
    {
        Vector2[] hatProfile = [new(size, 0), new(size * 0.62f, 0.07f), new(size * 0.56f, size * 0.55f), new(size * 0.3f, size * 0.82f), new(0, size * 0.84f)];
        var hat = Forms.Lathe(hatProfile, 12).Turn(default, 0, 0, tilt).Move(at);
        // The band is raised to its place before the turn, so that it tilts together with the hat
        // about the middle of the brim. Turning first would leave it straight above that point and
        // off the crown's slope.
        var band = Forms.Tube(size * 0.64f, size * 0.61f, size * 0.16f, 0.07f, 12).Move(0, 0.08f, 0).Turn(default, 0, 0, tilt).Move(at);
        s.Add(hat, felt);
        s.Add(band, Paint.Gold);
    }

    private static void Cape(Sculpture s, Vector3 at, int cloth, float lean)
    {
        // Here u runs across the cloth and v down it. At v = 0 the edge is straight and 0.7 wide;
        // at v = 1 it is 1.3 wide, 1.4 lower and swung out by 0.55. Multiplying the sine by v lets
        // the folds grow from nothing at the top to the hem.
        Vector3 CapeAt(float u, float v) => V(-v * 0.55f - 0.1f * MathF.Sin(u * 9) * v, 0.3f - v * v * 1.4f, (u - 0.5f) * (0.7f + v * 0.6f));
        var cape = Forms.Sheet(7, 6, 0.07f, CapeAt).Turn(default, 0, lean, 0).Move(at);
        s.Add(cape, cloth);
    }
}
