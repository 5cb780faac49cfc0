using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>What knights lose, others wear.</summary>
internal sealed class LostAndFound : Building
{
    protected override string Name => "lost";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1:
                s.Add(Box(1.9f, 1.25f, 2.4f).Move(1.7f, 0, 1.5f), Paint.Copper);
                foreach (float x in (float[])[0.78f, 2.62f])
                {
                    foreach (float z in (float[])[0.36f, 2.64f]) s.Add(Box(0.26f, 1.34f, 0.26f).Move(x, 0, z), Paint.Gold);
                    s.Add(Box(0.2f, 0.16f, 2.3f).Move(x, 1.2f, 1.5f), Paint.Gold);
                }
                s.Add(Box(1.9f, 0.16f, 0.2f).Move(1.7f, 1.2f, 2.66f), Paint.Gold).Add(Forms.Loft(Forms.Star(5, 0.4f, 0.2f), (1, 0.06f), (1, -0.06f)).Move(1.7f, 0.62f, 2.74f), Paint.Gold);
                s.Add(Shapes.Limb(V(2.9f, 1.95f, 0.5f), V(2.9f, 1.95f, 2.5f), 0.72f, 0.72f).Below(V(2.9f, 1.95f, 1.5f), V(-1, -0.25f, 0)).Cast(0.24f, 0.03f), Paint.Wood);
                Cape(s, V(1.2f, 1.35f, 2.2f), 0x5a7fd8, 24);
                Hat(s, V(1.5f, 1.35f, 0.9f), Paint.Red, 0.7f, 14);
                Hat(s, V(1.95f, 1.55f, 1.7f), Paint.Violet, 0.75f, -12);
                s.Add(Forms.Tube(0.32f, 0.38f, 0.3f, 0.06f, 10).Turn(default, 12, 0, -18).Move(1.3f, 1.5f, 1.5f), Paint.Gold);
                break;
            case 2:
                s.Add(Pole(0.13f, 4.4f, 1, 8).Move(-3.6f, 0, -1.9f), Paint.Wood).Add(Shapes.Ball(V(-3.6f, 4.5f, -1.9f), 0.2f), Paint.Gold);
                for (int i = 0; i < 3; i++) s.Add(Beam(V(-3.6f, 0.4f, -1.9f), V(-3.6f + MathF.Cos(i * 2.1f) * 0.9f, 0, -1.9f + MathF.Sin(i * 2.1f) * 0.9f), 0.14f, 0.14f), Paint.Wood);
                foreach (var (x, y, hat) in ((float, float, int)[])[(-4.4f, 3.9f, Paint.Green), (-2.8f, 3.9f, Paint.Amber), (-3.6f, 4.5f, Paint.Blue)])
                {
                    s.Add(Beam(V(-3.6f, 3.5f, -1.9f), V(x, y - 0.1f, -1.8f), 0.1f, 0.1f), Paint.Wood);
                    Hat(s, V(x, y, -1.8f), hat, 0.62f, (x + 3.6f) * -14);
                }
                Cape(s, V(-3.9f, 1.6f, -1.6f), Paint.Brick, 6);
                break;
            case 3:
                for (int row = 0; row < 3; row++)
                    for (int i = 0; i < 3; i++)
                    {
                        float x = -0.9f + i * 1.5f, y = 1.2f + row * 1.5f;
                        s.Add(Box(1.5f, 0.14f, 1).Move(x, y, -4), Paint.Wood).Add(Box(0.14f, 1.5f, 1).Move(x - 0.75f, y, -4), Paint.Wood).Add(Box(1.4f, 1.4f, 0.1f).Move(x, y, -4.44f), Paint.DarkWood);
                        if ((i + row) % 3 == 0) s.Crate(x, y + 0.14f, -3.95f, 0.85f, i * 9 - 8, 0xd0a070);
                        else if ((i + row) % 3 == 1) s.Add(Forms.Lathe([new(0.2f, 0), new(0.22f, 0.5f), new(0.34f, 0.6f), new(0.36f, 0.72f)], 9).Move(x - 0.2f, y + 0.14f, -3.9f), 0x9a5a3f).Add(Forms.Lathe([new(0.2f, 0), new(0.22f, 0.5f), new(0.34f, 0.6f), new(0.36f, 0.72f)], 9).Move(x + 0.3f, y + 0.14f, -3.9f), 0x9a5a3f);
                        else Hat(s, V(x, y + 0.14f, -3.9f), i == 1 ? Paint.Blossom : 0x5ac0b0, 0.55f, 0);
                    }
                s.Add(Box(4.7f, 0.2f, 1.1f).Move(0.6f, 5.7f, -4), Tone(Paint.Wood, 0.1f)).Add(Box(0.14f, 4.5f, 1).Move(2.85f, 1.2f, -4), Paint.Wood);
                break;
            case 4:
                s.Add(Shapes.Ball(V(4.6f, 2.7f, -2.6f), V(1.1f, 1.9f, 0.16f)), Paint.Gold).Add(Shapes.Ball(V(4.6f, 2.7f, -2.5f), V(0.92f, 1.7f, 0.14f)), Dye.Fade(0x9fd8f4, 0xe8faff, V(4, 1.4f, 0), V(5.3f, 4, 0)));
                foreach (float x in (float[])[4, 5.2f]) s.Add(Beam(V(x, 0, -2.3f), V(4.6f + (x - 4.6f) * 1.5f, 2.4f, -2.7f), 0.16f, 0.16f), Paint.Gold);
                break;
            case 5:
                foreach (int side in (int[])[-1, 1])
                    for (int i = 0; i < 4; i++)
                        s.Add(Forms.Strand([V(0.6f + side * 0.2f, 7.1f, -4.1f), V(0.6f + side * (1.1f + i * 0.14f), 8.3f - i * 0.5f, -4), V(0.6f + side * (2.3f - i * 0.3f), 7.9f - i * 0.75f, -3.9f)], [0.16f, 0.34f, 0], 0.3f, V(0.6f, 7, -9)), i % 2 == 0 ? Paint.Cream : Paint.Butter);
                s.Add(Shapes.Ball(V(0.6f, 7.1f, -4), 0.36f), Paint.Gold);
                // Somebody has been found, and waits to be fetched.
                s.Add(Forms.Tube(0.7f, 0.9f, 0.7f, 0.14f, 14).Move(-1.9f, 0, 2.3f), 0xd8b070);
                s.Add(Clay.Melt(0.1f, Shapes.Ball(V(-1.9f, 0.85f, 2.3f), V(0.5f, 0.46f, 0.46f)), Shapes.Limb(V(-2.15f, 1.2f, 2.3f), V(-2.25f, 1.75f, 2.2f), 0.14f, 0.1f), Shapes.Limb(V(-1.65f, 1.2f, 2.3f), V(-1.6f, 1.75f, 2.2f), 0.14f, 0.1f)), Paint.Ivory, cell: 0.12f);
                foreach (float x in (float[])[-2.07f, -1.73f]) s.Add(Shapes.Ball(V(x, 0.98f, 2.74f), 0.06f), Paint.Ink, cell: 0.05f);
                s.Add(Shapes.Ball(V(-1.9f, 0.84f, 2.78f), 0.05f), Paint.Blossom, cell: 0.05f);
                break;
        }
    }

    private static void Hat(Sculpture s, Vector3 at, int felt, float size, float tilt) =>
        s.Add(Forms.Lathe([new(size, 0), new(size * 0.62f, 0.07f), new(size * 0.56f, size * 0.55f), new(size * 0.3f, size * 0.82f), new(0, size * 0.84f)], 12).Turn(default, 0, 0, tilt).Move(at.X, at.Y, at.Z), felt)
            .Add(Forms.Tube(size * 0.64f, size * 0.61f, size * 0.16f, 0.07f, 12).Move(0, 0.08f, 0).Turn(default, 0, 0, tilt).Move(at.X, at.Y, at.Z), Paint.Gold);

    private static void Cape(Sculpture s, Vector3 at, int cloth, float lean) =>
        s.Add(Forms.Sheet(7, 6, 0.07f, (u, v) => V(-v * 0.55f - 0.1f * MathF.Sin(u * 9) * v, 0.3f - v * v * 1.4f, (u - 0.5f) * (0.7f + v * 0.6f))).Turn(default, 0, lean, 0).Move(at.X - 0.4f, at.Y, at.Z), cloth);

    protected override void Enliven(int level, SceneObject part)
    {
        if (level == 1) Breath.Glints(part, V(1.6f, 2, 1.5f), 0.8f);
        if (level == 5) Breath.Glints(part, V(0.6f, 7.7f, -3.6f), 1.2f);
    }
}
