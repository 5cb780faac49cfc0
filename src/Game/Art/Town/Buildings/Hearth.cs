/*
 * Models a hearth that is furnished in five levels: fireplace, candles and clock, bread rack,
 * pans, and oven. Model adds just the pieces of the level it is asked for, while Lights and
 * Enliven use the same level numbers to place light, fire and smoke beside those pieces. Every
 * level uses one set of room coordinates, and some lean on another's numbers: the candles of level
 * 2 stand at the height of the mantel from level 1. Table and Loaf are shared helpers below the
 * level methods. A level outside 1 to 5 yields no shapes, lights or effects.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>The fire that every road begins at, and the bread for it.</summary>
internal sealed class Hearth : Building
{
    private const int Crust = 0xe09a4a, Soot = 0x3a2638;

    protected override string Name => "hearth";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1: Fireplace(s); break;
            case 2: CandlesAndClock(s, lamps); break;
            case 3: BreadRack(s); break;
            case 4: Pans(s); break;
            case 5: Oven(s, lamps); break;
        }
    }

    protected override IEnumerable<(Vector3, float)> Lights(int level) => level switch
    {
        1 => [(V(0, 1.2f, -2.2f), 9)],
        5 => [(V(4.4f, 1.8f, -0.9f), 4)],
        _ => [],
    };

    protected override void Enliven(int level, SceneObject part)
    {
        // The fire burns between the two logs that Fireplace lays, and the smoke below rises just
        // over the rim of the pot from Pans, at 1.1 + 0.86 = 1.96. These positions are not derived
        // from the models, so they must be moved by hand with them.
        if (level == 1) Breath.Fire(part, V(0, 0.5f, -2.9f), 1.7f);
        if (level == 4) Breath.Smoke(part, V(0, 2.1f, -2.5f), 0.5f);
    }

    private static void Fireplace(Sculpture s)
    {
        foreach (int side in BothSides)
            for (int i = 0; i < 4; i++)
            {
                // Stones reach 0.43 either side of their centres but are only 0.82 apart, so they
                // overlap by 0.04 and leave no gap. The fourth tops out at 0.42 + 2.46 + 0.43 =
                // 3.31, just inside the mantel that starts at 3.25. Odd stones stand 0.08 further
                // out for an uneven edge.
                var jambStone = Shapes.Block(V(side * (1.75f + i % 2 * 0.08f), 0.42f + i * 0.82f, -3.4f), V(0.62f, 0.43f, 0.95f), 0.14f).Cast(0.24f, 0.03f);
                s.Add(jambStone, Tone(Paint.Stone, i % 2 == 0 ? 0.05f : -0.08f));
            }

        var mantel = Box(5.2f, 0.5f, 2.4f).Move(0, 3.25f, -3.4f);
        var fireback = Box(2.6f, 3.3f, 0.3f).Move(0, 0, -4.2f);
        var hearthstone = Box(3.6f, 0.16f, 1).Move(0, 0, -2.1f);
        var chimney = Box(3.4f, 6, 1.5f, 0.8f).Move(0, 3.7f, -3.7f);
        // Colours by height in bands of 1 / 1.6 = 0.625: y 4 gives 6, the first colour, and y 4.5
        // gives 7, the second. The cast truncates towards zero, so the bands are regular only
        // above the ground; the chimney starts at 3.7.
        var bricks = new Dye(p => Dye.ToVector((int)(p.Y * 1.6f) % 2 == 0 ? 0xc2664e : 0xb8584a));
        s.Add(mantel, Paint.Wood);
        s.Add(fireback, Soot);
        s.Add(hearthstone, 0xb8574a);
        s.Add(chimney, bricks);
        s.Log(V(-0.7f, 0.3f, -3.2f), V(0.7f, 0.3f, -3), 0.2f);
        s.Log(V(-0.6f, 0.3f, -2.8f), V(0.5f, 0.62f, -3.3f), 0.17f);
        // The table belongs to level 1 as well, and the argument is the z of its centre.
        Table(s, 1.5f);
    }

    private static void CandlesAndClock(Sculpture s, Sculpture lamps)
    {
        foreach (float x in (float[])[-2.1f, -1.7f, 2])
        {
            // Height depends on x, so the candles differ: 0.395 at x -2.1 and 0.6 at x 2. The
            // flame repeats the same x * 0.05 to stay 0.03 above the top, for example 4.38 over a
            // candle ending at 4.35. All stand at 3.75, the mantel's upper face.
            var candle = Pole(0.13f, 0.5f + x * 0.05f, 1, 8).Move(x, 3.75f, -2.6f);
            var saucer = Pole(0.22f, 0.06f, 1, 9).Move(x, 3.75f, -2.6f);
            var flame = Forms.Lathe([new(0.03f, 0), new(0.09f, 0.1f), new(0, 0.28f)], 6).Move(x, 4.28f + x * 0.05f, -2.6f);
            s.Add(candle, Paint.Cream);
            s.Add(saucer, Paint.Gold);
            lamps.Add(flame, 0xffc04a);
        }

        // Turned by 90, a pole's height becomes depth. The case ends at z -2.64, the dial at
        // -2.58, and the hands, 0.04 thick around -2.56, lie right on the dial.
        var clockCase = Pole(0.75f, 0.26f, 1, 18).Turn(default, 90, 0, 0).Move(0, 5, -2.9f);
        var dial = Pole(0.62f, 0.3f, 1, 18).Turn(default, 90, 0, 0).Move(0, 5, -2.88f);
        var minuteHand = Box(0.07f, 0.46f, 0.04f).Move(0, 5, -2.56f);
        // A box grows upwards from its base, so turning it before the move keeps the hand's end at
        // the dial's centre.
        var hourHand = Box(0.07f, 0.34f, 0.04f).Turn(default, 0, 0, -100).Move(0, 5, -2.56f);
        s.Add(clockCase, Paint.Gold);
        s.Add(dial, Paint.Cream);
        s.Add(minuteHand, Paint.Ink);
        s.Add(hourHand, Paint.Ink);
    }

    private static void BreadRack(Sculpture s)
    {
        foreach (float y in (float[])[1.4f, 2.7f, 0.1f])
        {
            var shelf = Box(3, 0.14f, 0.95f).Move(-4, y, -3.6f);
            s.Add(shelf, Paint.Wood);
        }
        foreach (float x in (float[])[-5.5f, -2.5f])
        {
            var upright = Box(0.16f, 3.8f, 0.95f).Move(x, 0, -3.6f);
            s.Add(upright, Paint.DarkWood);
        }
        // The shelves' upper faces lie at 0.24, 1.54 and 2.84, which is 0.24 + row * 1.3. Adding
        // row and i alternates round and long loaves like a chessboard.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 3; i++) Loaf(s, V(-4.95f + i * 0.95f, 0.24f + row * 1.3f, -3.45f), 0.5f, (row + i) % 2 == 0);
        s.Sack(-2.1f, 0, -1.9f, 1, 0xf4ead2);
    }

    private static void Pans(Sculpture s)
    {
        var rail = Box(3.6f, 0.14f, 0.14f).Move(3.9f, 6.6f, -3.4f);
        s.Add(rail, Paint.Iron);
        foreach (var (x, size, copper) in ((float, float, int)[])[(2.6f, 0.5f, 0xe0824a), (3.8f, 0.66f, 0xd0703c), (5.1f, 0.44f, 0xe8945a)])
        {
            var handle = Box(0.1f, 1, 0.07f).Move(x, 5.6f, -3.4f);
            // Subtracting the size lines up the pans' upper edges at 5.5 whatever their radius:
            // the 0.66 pan is centred at 4.84.
            var pan = Pole(size, 0.24f, 0.86f, 14).Turn(default, 90, 0, 0).Move(x, 5.5f - size, -3.5f);
            var panBottom = Pole(size * 0.8f, 0.06f, 1, 14).Turn(default, 90, 0, 0).Move(x, 5.5f - size, -3.25f);
            s.Add(handle, Paint.Iron);
            s.Add(pan, copper);
            s.Add(panBottom, Tone(copper, 0.25f));
        }

        var pot = Forms.Lathe([new(0.5f, 0), new(0.62f, 0.3f), new(0.62f, 0.8f), new(0.7f, 0.86f)], 14).Move(0, 1.1f, -2.9f);
        var chain = Box(0.08f, 1.4f, 0.08f).Move(0, 1.8f, -2.9f);
        s.Add(pot, 0x4f4462);
        s.Add(chain, Paint.Iron);
    }

    private static void Oven(Sculpture s, Sculpture lamps)
    {
        var dome = Forms.Dome(1.75f, 2.2f, 14, 0.75f).Move(4.4f, 0.9f, -2.5f);
        var bricks = new Dye(p => Dye.ToVector((int)(p.Y * 2.5f) % 2 == 0 ? Paint.Sand : Paint.Tan));
        var plinth = Box(3.7f, 0.95f, 2.7f).Move(4.4f, 0, -2.5f);
        s.Add(dome, bricks);
        s.Add(plinth, Paint.Stone);

        var mouth = Forms.Lathe([new(0.62f, 0), new(0.62f, 0.2f)], 14).Turn(default, 90, 0, 0).Move(4.4f, 1.75f, -1.35f);
        var embers = Pole(0.5f, 0.12f, 1, 14).Turn(default, 90, 0, 0).Move(4.4f, 1.7f, -1.22f);
        s.Add(mouth, Soot);
        // Goes into lamps, unlike the dark mouth around it. Its radius of 0.5 leaves a ring of
        // soot visible inside the mouth's 0.62.
        lamps.Add(embers, Paint.Orange);
        Loaf(s, V(4.4f, 3.05f, -2.4f), 0.9f, false, Paint.Gold);
    }

    /// <summary>
    /// Only z can be chosen; x and the heights are fixed. The upper face is at 1.5 + 0.24 = 1.74,
    /// where the loaves stand, and the rolling pin lies its radius of 0.1 above that.
    /// </summary>
    private static void Table(Sculpture s, float z)
    {
        var top = Box(2.2f, 0.24f, 2.2f).Move(1.5f, 1.5f, z);
        s.Add(top, Paint.Wood);
        foreach (float x in (float[])[0.65f, 2.35f])
            foreach (float off in (float[])[-0.8f, 0.8f])
            {
                var leg = Box(0.24f, 1.5f, 0.24f).Move(x, 0, z + off);
                s.Add(leg, Paint.DarkWood);
            }

        var dough = Shapes.Ball(V(0.9f, 1.88f, z), V(0.44f, 0.26f, 0.5f));
        s.Add(dough, Paint.Cream);
        Loaf(s, V(1.9f, 1.74f, z - 0.5f), 0.44f, true);
        Loaf(s, V(1.95f, 1.74f, z + 0.45f), 0.4f, false);

        var rollingPin = Pole(0.1f, 1.1f, 1, 8).Turn(default, 90, 24, 0).Move(1.2f, 1.84f, z - 0.95f);
        s.Add(rollingPin, 0xe8b880);
    }

    /// <summary>
    /// The point passed in is the middle of the loaf's flat underside, so callers give the height
    /// of the surface it rests on. All measures but the last Cast argument scale with size.
    /// </summary>
    private static void Loaf(Sculpture s, Vector3 at, float size, bool isRound, int crust = Crust)
    {
        var radii = isRound ? V(size, size * 0.66f, size) : V(size * 1.2f, size * 0.62f, size * 0.6f);
        // At size 0.5 a round loaf's ball is centred 0.2 up with a radius of 0.33, so it would dip
        // 0.13 below the surface; the cut at that height gives it a flat base.
        var loaf = Shapes.Ball(at + V(0, size * 0.4f, 0), radii).Below(at, -Vector3.UnitY).Cast(size * 0.34f, 0.03f);
        s.Add(loaf, Dye.Fade(Tone(crust, 0.25f), crust, at, at + V(0, size * 0.8f, 0)));
        for (int i = -1; i <= 1; i++)
        {
            var back = at + V(i * size * 0.45f - size * 0.12f, size * 0.96f, -size * 0.22f);
            var front = at + V(i * size * 0.45f + size * 0.12f, size * 0.96f, size * 0.22f);
            var score = Beam(back, front, size * 0.12f, size * 0.1f);
            s.Add(score, Tone(crust, 0.5f));
        }
    }
}
