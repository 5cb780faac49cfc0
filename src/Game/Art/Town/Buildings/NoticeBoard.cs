/*
 * Builds a notice board in five levels, from the bare board with its papers to a roof, a lantern
 * with a barrel of scrolls, a world map and a trophy. Model hands the level to one helper, and the
 * papers go through Note or CatPoster, which stack thin layers a few hundredths apart in z so that
 * they show in front of the cork. Lights and Enliven repeat the positions of the lantern and the
 * cup, and have to move with them.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>Quests of the day. The one about the cat is still open.</summary>
internal sealed class NoticeBoard : Building
{
    protected override string Name => "board";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1: Board(s); break;
            case 2: RoofAndNotes(s); break;
            case 3: LanternAndScrolls(s, lamps); break;
            case 4: WorldMap(s); break;
            case 5: Trophy(s); break;
        }
    }

    /// <summary>
    /// The light hangs 0.3 in front of the level 3 lantern, at the same x and y.
    /// </summary>
    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 3 ? [(V(-2.9f, 3.5f, -1.8f), 5)] : [];

    protected override void Enliven(int level, SceneObject part)
    {
        if (level == 5) Breath.Glints(part, V(-3.9f, 2.2f, -1.2f), 0.8f);
    }

    private static void Board(Sculpture s)
    {
        foreach (float x in (float[])[-2.2f, 2.2f])
        {
            var post = Box(0.34f, 4.6f, 0.34f).Move(x, 0, -2.6f);
            s.Add(post, Paint.DarkWood);
        }

        // The front of the cork lies at z -2.6 + 0.12 = -2.48. Note and CatPoster place their
        // paper against that plane, so moving the board means moving them too.
        var cork = Box(4.4f, 2.7f, 0.24f).Move(0, 1.5f, -2.6f);
        s.Add(cork, 0xd8a870);
        foreach (float y in (float[])[1.4f, 4.1f])
        {
            var rail = Box(4.9f, 0.24f, 0.4f).Move(0, y, -2.6f);
            s.Add(rail, Paint.Wood);
        }
        Note(s, -1.4f, 3.1f, 1, 1.2f, -6, Paint.Red);
        Note(s, -0.1f, 2.3f, 0.9f, 0.9f, 4, Paint.Blue);
        CatPoster(s, V(1.35f, 2.65f, -2.4f));
    }

    private static void RoofAndNotes(Sculpture s)
    {
        s.Roof(0, 4.3f, -2.6f, 5.6f, 2, 1, 0x5ab0a8, 3);
        // These two notes fill gaps left by level 1: this one spans x -0.7 to 0.1 before its tilt,
        // right of the note that ends at -0.9.
        Note(s, -0.3f, 3.4f, 0.8f, 0.7f, 8, Paint.Gold);
        Note(s, -1.6f, 2, 0.8f, 0.7f, -4, Paint.Green);
    }

    private static void LanternAndScrolls(Sculpture s, Sculpture lamps)
    {
        // The bracket reaches from x -2.15 to -3.05, which brings its outer end above the lantern
        // at -2.9.
        var bracket = Box(0.9f, 0.12f, 0.12f).Move(-2.6f, 4.2f, -2.1f);
        s.Lantern(-2.9f, 3.5f, -2.1f, 0.9f);
        s.Add(bracket, Paint.Iron);
        lamps.LanternGlass(-2.9f, 3.5f, -2.1f, 0.9f);
        s.Barrel(3.4f, 0, -1.9f, 0.72f);

        for (int i = 0; i < 4; i++)
        {
            // Turned before being moved, the scrolls share one foot in the barrel and spread at
            // the top. Leans are in degrees: 0 and 12 for the first, about 9 and -5 for the
            // second.
            var scroll = Pole(0.1f, 1.5f, 1, 7).Turn(default, MathF.Sin(i * 2) * 10, 0, MathF.Cos(i * 2) * 12).Move(3.4f, 0.6f, -1.9f);
            s.Add(scroll, i % 2 == 0 ? Paint.Cream : 0xe8d2ff);
        }
    }

    /// <summary>The world, as far as anybody has run.</summary>
    private static void WorldMap(Sculpture s)
    {
        var frame = Box(5, 3.4f, 0.16f).Move(0, 6.6f, -4.3f);
        // The parchment is 0.24 thick against the frame's 0.16, so it stands 0.04 proud and leaves
        // the frame showing as a border 0.2 wide.
        var parchment = Box(4.6f, 3, 0.24f).Move(0, 6.8f, -4.3f);
        s.Add(frame, Paint.DarkWood);
        s.Add(parchment, Paint.Parchment);

        var land = Pole(1.15f, 0.1f, 1, 22).Turn(default, 90, 0, 0).Move(0, 8.3f, -4.2f);
        // The smaller disc is 0.04 thicker than the land and starts at the same z, so it shows in
        // front and leaves a ring of land 0.35 wide.
        var sea = Pole(0.8f, 0.14f, 1, 22).Turn(default, 90, 0, 0).Move(0, 8.3f, -4.2f);
        s.Add(land, 0x8fd06a);
        s.Add(sea, 0x7fc8f0);
        for (int i = 0; i < 6; i++)
        {
            // Here i is an angle in radians, so the landmarks stand about 57 degrees apart from 0
            // to 286 and leave a wider gap before the first. They point outward from the disc's
            // centre at y 8.3.
            var landmark = Cone(0.17f, 0.34f, 5).Stand(V(MathF.Cos(i) * 1.15f, 8.3f + MathF.Sin(i) * 1.15f, -4.12f), V(MathF.Cos(i), MathF.Sin(i), 0.1f));
            s.Add(landmark, i % 2 == 0 ? 0x3f8f5a : 0xe87a4a);
        }
    }

    private static void Trophy(Sculpture s)
    {
        var pedestal = Box(1.7f, 0.9f, 1.2f).Move(-3.9f, 0, -1.9f);
        // Pairs of radius and height. After the rim at 1.7 the outline turns inward and back down
        // to 1.1, which gives the cup a lip and an inside.
        Vector2[] cupProfile = [new(0.42f, 0), new(0.16f, 0.24f), new(0.14f, 0.6f), new(0.62f, 1), new(0.7f, 1.7f), new(0.6f, 1.7f), new(0.5f, 1.1f)];
        var cup = Forms.Lathe(cupProfile, 14).Move(-3.9f, 0.9f, -1.9f);
        s.Add(pedestal, Paint.Steel);
        s.Add(cup, Paint.Gold);
        foreach (int side in BothSides)
        {
            // The handles use world heights, not the cup's own: 2.4 and 1.8 are 1.5 and 0.9 above
            // the cup's base on the pedestal.
            Vector3[] handlePath = [V(-3.9f + side * 0.6f, 2.4f, -1.9f), V(-3.9f + side * 1.1f, 2.3f, -1.9f), V(-3.9f + side * 0.6f, 1.8f, -1.9f)];
            var handle = Bough(handlePath, [0.08f, 0.1f, 0.08f], 6, 6);
            s.Add(handle, Paint.Gold);
        }
    }

    private static void Note(Sculpture s, float x, float y, float wide, float high, float tilt, int pin)
    {
        // A box stands on its base, so it is first lowered by half its height to make the tilt
        // turn about the paper's middle, and x and y mean that middle.
        var paper = Box(wide, high, 0.05f).Move(0, -high / 2, 0).Turn(default, 0, 0, tilt).Move(x, y, -2.44f);
        s.Add(paper, Paint.Cream);
        for (int i = 0; i < 3; i++)
        {
            // The lines shorten from 0.7 to 0.46 of the width and drop by a fixed 0.2. The third
            // lies at high * 0.1 - 0.4, which stays on the paper while high is above about 0.67;
            // the smallest note here is 0.7.
            var writing = Box(wide * (0.7f - i * 0.12f), 0.06f, 0.03f).Move(0, high * 0.1f - i * 0.2f, 0).Turn(default, 0, 0, tilt).Move(x, y, -2.4f);
            s.Add(writing, 0x9a8aa8);
        }

        // The pin does not follow the tilt; it stays straight above the middle, which is close
        // enough for the few degrees used.
        var pinhead = Shapes.Ball(V(x, y + high * 0.42f, -2.38f), 0.09f);
        s.Add(pinhead, pin, cell: 0.08f);
    }

    private static void CatPoster(Sculpture s, Vector3 at)
    {
        const int ginger = 0xf2a95a;
        // The paper alone is tilted, by 3 degrees about its lower edge, and sits 0.03 behind the
        // face. The rest of the poster hangs straight at offsets from at.
        var paper = Box(1.15f, 1.6f, 0.05f).Turn(default, 0, 0, 3).Move(at.X, at.Y - 0.8f, at.Z - 0.03f);
        var face = Pole(0.34f, 0.05f, 1, 14).Turn(default, 90, 0, 0).Move(at.X, at.Y + 0.1f, at.Z);
        s.Add(paper, Paint.Cream);
        s.Add(face, ginger);
        foreach (int side in BothSides)
        {
            var ear = Cone(0.13f, 0.24f, 4).Move(at.X + side * 0.2f, at.Y + 0.36f, at.Z + 0.02f);
            var eye = Shapes.Ball(at + V(side * 0.13f, 0.14f, 0.08f), 0.045f);
            s.Add(ear, ginger);
            s.Add(eye, Paint.Ink, cell: 0.04f);
        }

        var headline = Box(0.8f, 0.12f, 0.04f).Move(at.X, at.Y - 0.55f, at.Z);
        s.Add(headline, Paint.Red);
    }
}
