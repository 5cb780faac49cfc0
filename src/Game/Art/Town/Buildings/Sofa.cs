/*
 * Models a sofa that grows through five levels, one static method to a level. Model picks the
 * method, and each method holds only what its own level adds, since earlier parts stay visible
 * beside later ones. Lights and Enliven supply what a still sculpture cannot: the lamp's light,
 * the glints over the gold and a breathing cat. The methods share no state but do share one frame
 * of coordinates, so cat, coins and crest are placed by the measures of the couch, and a change
 * there has to be carried into them.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>What falls between its cushions is gold.</summary>
internal sealed class Sofa : Building
{
    private const int Velvet = 0xc9474f, Ginger = 0xf2a95a, Stripe = 0xc87838;

    protected override string Name => "sofa";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1: Couch(s); break;
            case 2: CushionsAndLamp(s, lamps); break;
            case 3: TeaTable(s); break;
            case 4: Portrait(s); break;
            case 5: Riches(s); break;
        }
    }

    /// <summary>
    /// The light hangs inside the shade that CushionsAndLamp puts at x 4 between heights 3.9 and 5;
    /// the two have to move together.
    /// </summary>
    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 2 ? [(V(4, 4.3f, -0.6f), 9)] : [];

    protected override void Enliven(int level, SceneObject part)
    {
        // The glints sit just above the top coin of the heap in Riches, which lies at height 0.68
        // around x 3.9.
        if (level == 5) Breath.Glints(part, V(3.9f, 0.7f, 2), 0.7f);
        // What follows is for level 3 alone, so additions for other levels belong above this
        // return.
        if (level != 3) return;
        // The armrest's roll has its axis at height 1.75 and a radius of 0.42, so its top is at
        // 2.17. At 2.1 the cat sinks in slightly and does not hover.
        var cat = new SceneObject("cat", part) { LocalPosition = V(2.75f, 2.1f, 0.9f) };
        cat.Add(new MeshRenderer { Recipe = Cat });
        cat.Add(new ClipPlayer(Purring));
    }

    private static void Couch(Sculpture s)
    {
        var frame = Shapes.Block(V(0, 0.55f, 0.9f), V(2.7f, 0.4f, 1.15f), 0.2f);
        s.Add(frame, Tone(Velvet, -0.12f));
        foreach (int side in BothSides)
        {
            // The seats are 1.08 to either side of their middles at 1.1, which leaves a seam of
            // 0.04 at x 0.
            var seat = Shapes.Block(V(side * 1.1f, 1, 1.05f), V(1.08f, 0.26f, 1.05f), 0.2f);
            s.Add(seat, Velvet);
        }

        var back = Shapes.Block(V(0, 1.7f, -0.25f), V(2.6f, 1.2f, 0.42f), 0.36f);
        var hump = Shapes.Ball(V(0, 2.7f, -0.25f), V(1.5f, 0.6f, 0.4f));
        var backrest = Clay.Melt(0.3f, back, hump);
        s.Add(backrest, Upward(Tone(Velvet, -0.1f), Tone(Velvet, 0.1f), 1, 3));
        // Seven buttons run from x -2.1 to 2.1, even ones at height 2.3 and odd ones at 1.8. At z
        // 0.18 they lie on the front of the back, which ends at 0.17, so about half of each ball
        // shows.
        for (int i = 0; i < 7; i++)
        {
            var button = Shapes.Ball(V(-2.1f + i * 0.7f, i % 2 == 0 ? 2.3f : 1.8f, 0.18f), 0.09f);
            s.Add(button, Paint.Gold, cell: 0.08f);
        }
        foreach (int side in BothSides)
        {
            var panel = Shapes.Block(V(side * 2.7f, 0.95f, 0.9f), V(0.36f, 0.8f, 1.15f), 0.3f);
            var roll = Shapes.Limb(V(side * 2.75f, 1.75f, -0.1f), V(side * 2.75f, 1.75f, 1.95f), 0.42f, 0.42f);
            var armrest = Clay.Melt(0.1f, panel, roll);
            // A pole stands upright, so it is turned by 90 degrees to face forward. It reaches z
            // 2.4, just past the rounded end of the roll at 2.37; set further back, it would
            // vanish inside.
            var boss = Pole(0.26f, 0.1f, 1, 10).Turn(default, 90, 0, 0).Move(side * 2.75f, 1.75f, 2.3f);
            s.Add(armrest, Velvet);
            s.Add(boss, Paint.Gold);
            foreach (float z in (float[])[0, 1.8f])
            {
                // Profile points are radius and height, from the bottom up. The foot is 0.2 high
                // and the frame begins at 0.15, so they overlap and no gap shows.
                var foot = Forms.Lathe([new(0.12f, 0), new(0.2f, 0.2f)], 7).Move(side * 2.4f, 0, z);
                s.Add(foot, Paint.Gold);
            }
        }
    }

    private static void CushionsAndLamp(Sculpture s, Sculpture lamps)
    {
        s.Cushion(-1.9f, 1.25f, 0.5f, Paint.Gold, 1, -16, 14);
        s.Cushion(1.85f, 1.25f, 0.5f, 0x5ab0a8, 1.05f, -16, -12);

        var lampStand = Forms.Lathe([new(0.6f, 0), new(0.5f, 0.14f), new(0.1f, 0.24f), new(0.08f, 4.3f)], 10).Move(4, 0, -0.9f);
        var lampshade = Forms.Lathe([new(0.95f, 3.9f), new(0.5f, 5)], 14).Move(4, 0, -0.9f);
        var hem = Forms.Tube(0.98f, 0.96f, 0.14f, 0.06f, 14).Move(4, 3.84f, -0.9f);
        s.Add(lampStand, Paint.Gold);
        // Only the shade goes into the lamps sculpture; stand and hem are ordinary paint and stay
        // in the main one.
        lamps.Add(lampshade, Paint.Lamplight);
        s.Add(hem, Velvet);
    }

    private static void TeaTable(Sculpture s)
    {
        const int china = 0x7fc2e8;
        var top = Pole(0.95f, 0.14f, 1, 18).Move(-4.2f, 1.2f, 1.4f);
        var stem = Forms.Lathe([new(0.6f, 0), new(0.16f, 0.2f), new(0.14f, 1.2f)], 10).Move(-4.2f, 0, 1.4f);
        s.Add(top, Paint.Wood);
        s.Add(stem, Paint.DarkWood);

        // Teapot and cup stand at 1.34, the table top's base of 1.2 plus its thickness of 0.14.
        var teapot = Forms.Lathe([new(0.2f, 0), new(0.34f, 0.16f), new(0.3f, 0.4f), new(0.1f, 0.52f), new(0.12f, 0.6f)], 12).Move(-4.4f, 1.34f, 1.3f);
        // The spout is given in absolute places, not moved like the pot. It starts at x -4.1, just
        // inside the pot's wall at -4.06, which hides the joint.
        var spout = Bough([V(-4.1f, 1.5f, 1.3f), V(-3.9f, 1.66f, 1.3f), V(-3.82f, 1.82f, 1.3f)], [0.07f, 0.05f, 0.04f], 5, 3);
        var cup = Forms.Lathe([new(0.1f, 0), new(0.17f, 0.2f), new(0.13f, 0.2f)], 9).Move(-3.85f, 1.34f, 1.85f);
        s.Add(teapot, china);
        s.Add(spout, china);
        s.Add(cup, Paint.Cream);

        const float coin = 0.19f;
        s.Coin(-0.2f, 0.04f, 2.6f, coin);
        s.Coin(0.3f, 0.05f, 2.45f, coin, turn: 20);
        s.Coin(1.7f, 0.04f, 2.7f, coin);
        // This coin lies on the couch: the seats end at height 1.26, and x 0.02 is the seam
        // between them. The other four are on the floor.
        s.Coin(0.02f, 1.3f, 1.4f, coin, turn: 60);
        s.Coin(-0.9f, 0.05f, 2.9f, coin);
    }

    /// <summary>The three who started it all.</summary>
    private static void Portrait(Sculpture s)
    {
        var frame = Box(4.6f, 3.3f, 0.24f).Move(0, 4.6f, -4.35f);
        // A box stands on its base, so the canvas leaves a gold border of 0.25 on all four sides.
        // Being 0.06 deeper than the frame, it comes out 0.03 in front and is not swallowed by it.
        var canvas = Box(4.1f, 2.8f, 0.3f).Move(0, 4.85f, -4.35f);
        // The dye is asked by position, so one box gets two colours: meadow below height 5.5, sky
        // above.
        var meadowAndSky = new Dye(p => Dye.ToVector(p.Y < 5.5f ? 0x8fd06a : 0x9fdcf8));
        s.Add(frame, Paint.Gold);
        s.Add(canvas, meadowAndSky);
        // Body, face and hat are placed at z -4.14, -4.1 and -4.06, each a little nearer than the
        // last, so that the hat covers the top of the face.
        foreach (var (x, coat, hat) in ((float, int, int)[])[(-1.2f, Paint.Green, 0x2f8a4a), (0, Paint.Red, 0xd8dcec), (1.2f, Paint.Violet, 0x6a3fb0)])
        {
            var body = Forms.Dome(0.46f, 0.95f, 10, 0.2f).Move(x, 4.9f, -4.14f);
            var face = Pole(0.42f, 0.06f, 1, 14).Turn(default, 90, 0, 0).Move(x, 6.1f, -4.1f);
            var headgear = Forms.Dome(0.48f, 0.5f, 12, 0.15f).Move(x, 6.2f, -4.06f);
            s.Add(body, coat);
            s.Add(face, Paint.Apricot);
            s.Add(headgear, hat);
        }
        s.FlowerPot(-4.3f, 0, -2, Paint.Blossom, 1.2f);
    }

    private static void Riches(Sculpture s)
    {
        for (int i = 0; i < 26; i++)
        {
            // Turning by the golden angle while the radius grows with the root of i spreads coins
            // evenly, without spokes. The last one, i = 25, lies 0.8 from the middle in x terms.
            float x = 3.9f + MathF.Cos(i * Maths.GoldenAngle) * 0.16f * MathF.Sqrt(i), z = 1.9f + MathF.Sin(i * Maths.GoldenAngle) * 0.15f * MathF.Sqrt(i);
            // Height falls by 0.026 a coin, from 0.68 for the first to 0.082 for i = 23. Max keeps
            // the last two on the floor at 0.06, where the sum would go below it.
            s.Coin(x, 0.06f + MathF.Max(0, 0.62f - i * 0.026f), z, 0.2f, i * 37 % 40);
        }

        var stem = Shapes.Block(V(0, 3.5f, -0.5f), V(0.5f, 0.5f, 0.2f), 0.18f);
        var fan = Shapes.Ball(V(0, 3.9f, -0.5f), V(0.9f, 0.3f, 0.2f));
        var crest = Clay.Melt(0.2f, stem, fan);
        s.Add(crest, Paint.Gold);
        foreach (int side in BothSides)
        {
            Vector3[] scrollPath = [V(side * 0.4f, 3.4f, -0.4f), V(side * 1.7f, 3.5f, -0.4f), V(side * 2.6f, 2.9f, -0.3f)];
            var scroll = Forms.Strand(scrollPath, [0.24f, 0.2f, 0.05f], 0.6f, V(0, 0, -3));
            s.Add(scroll, Paint.Gold);
        }
    }

    /// <summary>Asleep since the town was founded.</summary>
    public static Recipe Cat { get; } = new("town-cat", () =>
    {
        var cat = new Sculpture { Cell = 0.09f, Tolerance = 0.015f, ShadeReach = 0.4f };
        var body = Shapes.Ball(V(0, 0.26f, -0.1f), V(0.36f, 0.3f, 0.56f));
        var head = Shapes.Ball(V(0.06f, 0.3f, 0.42f), V(0.27f, 0.24f, 0.25f));
        var fur = Clay.Melt(0.1f, body, head);
        // The sine repeats every 0.37 along the body and is above 0.45 for about a third of that,
        // so stripes are narrower than the ginger between them.
        var tabby = new Dye(p => Dye.ToVector(MathF.Sin(p.Z * 17) > 0.45f ? Stripe : Ginger));
        cat.Add(fur, tabby);
        foreach (int side in BothSides)
        {
            // Ears and eyes are mirrored around x 0.06, the middle of the head, not around 0.
            var ear = Cone(0.1f, 0.19f, 4).Move(0.06f + side * 0.15f, 0.46f, 0.42f);
            cat.Add(ear, Ginger);
        }

        // The tail starts inside the rump and curls forward along one side, to end beside the
        // head.
        Vector3[] tailPath = [V(0, 0.15f, -0.6f), V(0.36f, 0.1f, -0.5f), V(0.5f, 0.1f, 0), V(0.42f, 0.12f, 0.3f)];
        var tail = Forms.Strand(tailPath, [0.1f, 0.1f, 0.09f, 0.05f], 1, V(0, 2, 0));
        cat.Add(tail, Stripe);

        foreach (int side in BothSides)
        {
            var eye = Beam(V(0.06f + side * 0.05f, 0.32f, 0.66f), V(0.06f + side * 0.15f, 0.34f, 0.63f), 0.03f, 0.03f);
            cat.Add(eye, Paint.Ink);
        }
        return cat.Make();
    });

    /// <summary>
    /// One sine wave takes exactly the 2.8 seconds of the clip, so the loop closes without a jump;
    /// change the length in all three places. At 0.7 seconds the cat is 1.06 high and 0.98 wide, at
    /// 2.1 the reverse.
    /// </summary>
    private static Clip Purring { get; } = new ClipDraft("purr", 2.8f, loops: true)
        .Size("", t => new(1 - 0.02f * MathF.Sin(t * MathF.Tau / 2.8f), 1 + 0.06f * MathF.Sin(t * MathF.Tau / 2.8f), 1)).Make();
}
