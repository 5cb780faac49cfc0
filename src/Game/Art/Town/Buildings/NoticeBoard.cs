using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>Quests of the day. The one about the cat is still open.</summary>
internal sealed class NoticeBoard : Building
{
    protected override string Name => "board";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1:
                foreach (float x in (float[])[-2.2f, 2.2f]) s.Add(Box(0.34f, 4.6f, 0.34f).Move(x, 0, -2.6f), Paint.DarkWood);
                s.Add(Box(4.4f, 2.7f, 0.24f).Move(0, 1.5f, -2.6f), 0xd8a870);
                foreach (float y in (float[])[1.4f, 4.1f]) s.Add(Box(4.9f, 0.24f, 0.4f).Move(0, y, -2.6f), Paint.Wood);
                Note(s, -1.4f, 3.1f, 1, 1.2f, -6, Paint.Red);
                Note(s, -0.1f, 2.3f, 0.9f, 0.9f, 4, Paint.Blue);
                CatPoster(s, V(1.35f, 2.65f, -2.4f));
                break;
            case 2:
                s.Roof(0, 4.3f, -2.6f, 5.6f, 2, 1, 0x5ab0a8, 3);
                Note(s, -0.3f, 3.4f, 0.8f, 0.7f, 8, Paint.Gold);
                Note(s, -1.6f, 2, 0.8f, 0.7f, -4, Paint.Green);
                break;
            case 3:
                s.Lantern(-2.9f, 3.5f, -2.1f, 0.9f).Add(Box(0.9f, 0.12f, 0.12f).Move(-2.6f, 4.2f, -2.1f), Paint.Iron);
                lamps.LanternGlass(-2.9f, 3.5f, -2.1f, 0.9f);
                s.Barrel(3.4f, 0, -1.9f, 0.72f);
                for (int i = 0; i < 4; i++) s.Add(Pole(0.1f, 1.5f, 1, 7).Turn(default, MathF.Sin(i * 2) * 10, 0, MathF.Cos(i * 2) * 12).Move(3.4f, 0.6f, -1.9f), i % 2 == 0 ? Paint.Cream : 0xe8d2ff);
                break;
            case 4:
                // The world, as far as anybody has run.
                s.Add(Box(5, 3.4f, 0.16f).Move(0, 6.6f, -4.3f), Paint.DarkWood).Add(Box(4.6f, 3, 0.24f).Move(0, 6.8f, -4.3f), Paint.Parchment);
                s.Add(Pole(1.15f, 0.1f, 1, 22).Turn(default, 90, 0, 0).Move(0, 8.3f, -4.2f), 0x8fd06a).Add(Pole(0.8f, 0.14f, 1, 22).Turn(default, 90, 0, 0).Move(0, 8.3f, -4.2f), 0x7fc8f0);
                for (int i = 0; i < 6; i++) s.Add(Cone(0.17f, 0.34f, 5).Stand(V(MathF.Cos(i) * 1.15f, 8.3f + MathF.Sin(i) * 1.15f, -4.12f), V(MathF.Cos(i), MathF.Sin(i), 0.1f)), i % 2 == 0 ? 0x3f8f5a : 0xe87a4a);
                break;
            case 5:
                s.Add(Box(1.7f, 0.9f, 1.2f).Move(-3.9f, 0, -1.9f), Paint.Steel);
                s.Add(Forms.Lathe([new(0.42f, 0), new(0.16f, 0.24f), new(0.14f, 0.6f), new(0.62f, 1), new(0.7f, 1.7f), new(0.6f, 1.7f), new(0.5f, 1.1f)], 14).Move(-3.9f, 0.9f, -1.9f), Paint.Gold);
                foreach (int side in (int[])[-1, 1]) s.Add(Forms.Strand([V(-3.9f + side * 0.6f, 2.4f, -1.9f), V(-3.9f + side * 1.1f, 2.3f, -1.9f), V(-3.9f + side * 0.6f, 1.8f, -1.9f)], [0.08f, 0.1f, 0.08f], 1, V(9, 0, 9)), Paint.Gold);
                break;
        }
    }

    private static void Note(Sculpture s, float x, float y, float wide, float high, float tilt, int pin)
    {
        s.Add(Box(wide, high, 0.05f).Move(0, -high / 2, 0).Turn(default, 0, 0, tilt).Move(x, y, -2.44f), Paint.Cream);
        for (int i = 0; i < 3; i++) s.Add(Box(wide * (0.7f - i * 0.12f), 0.06f, 0.03f).Move(0, high * 0.1f - i * 0.2f, 0).Turn(default, 0, 0, tilt).Move(x, y, -2.4f), 0x9a8aa8);
        s.Add(Shapes.Ball(V(x, y + high * 0.42f, -2.38f), 0.09f), pin, cell: 0.08f);
    }

    private static void CatPoster(Sculpture s, Vector3 at)
    {
        s.Add(Box(1.15f, 1.6f, 0.05f).Turn(default, 0, 0, 3).Move(at.X, at.Y - 0.8f, at.Z - 0.03f), Paint.Cream);
        s.Add(Pole(0.34f, 0.05f, 1, 14).Turn(default, 90, 0, 0).Move(at.X, at.Y + 0.1f, at.Z), 0xf2a95a);
        foreach (int side in (int[])[-1, 1])
        {
            s.Add(Cone(0.13f, 0.24f, 4).Move(at.X + side * 0.2f, at.Y + 0.36f, at.Z + 0.02f), 0xf2a95a);
            s.Add(Shapes.Ball(at + V(side * 0.13f, 0.14f, 0.08f), 0.045f), Paint.Ink, cell: 0.04f);
        }
        s.Add(Box(0.8f, 0.12f, 0.04f).Move(at.X, at.Y - 0.55f, at.Z), Paint.Red);
    }

    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 3 ? [(V(-2.9f, 3.5f, -1.8f), 5)] : [];

    protected override void Enliven(int level, SceneObject part)
    {
        if (level == 5) Breath.Glints(part, V(-3.9f, 2.2f, -1.2f), 0.8f);
    }
}
