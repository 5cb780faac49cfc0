using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>One bed for all, large enough for most.</summary>
internal sealed class Bed : Building
{
    private const float Front = 3, Back = -0.2f, Half = 2.9f;
    private const float Middle = (Front + Back) / 2, Deep = Front - Back;

    protected override string Name => "bed";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1:
                s.Add(Box(Half * 2 + 0.2f, 0.5f, Deep).Move(0, 0.35f, Middle), Paint.Wood);
                foreach (float x in (float[])[-Half, Half]) foreach (float z in (float[])[Back + 0.2f, Front - 0.2f]) s.Add(Forms.Lathe([new(0.16f, 0), new(0.26f, 0.2f), new(0.2f, 0.6f)], 8).Move(x, 0, z), Paint.DarkWood);
                s.Add(Shapes.Block(V(0, 0.98f, Middle), V(Half - 0.05f, 0.34f, Deep / 2 - 0.08f), 0.26f).Cast(0.22f, 0.03f), Paint.Cream);
                Quilt(s);
                s.Add(Shapes.Block(default, V(0.62f, 0.26f, 1.05f), 0.25f).Cast(0.18f, 0.02f).Turn(default, 0, 0, 10).Move(Half - 0.75f, 1.46f, Middle), Paint.Blank);
                s.Add(Box(0.34f, 2.4f, Deep + 0.3f).Move(Half + 0.15f, 0, Middle), Paint.Wood).Add(Box(0.34f, 1.5f, Deep + 0.3f).Move(-Half - 0.15f, 0, Middle), Paint.Wood);
                break;
            case 2:
                s.Add(Forms.Lathe([new(0.18f, 0), new(0.18f, 0.36f)], 18).Turn(default, 0, 0, 90).Move(Half + 0.33f, 2.4f, Middle), Paint.Wood);
                s.Add(Pole(1.15f, 0.36f, 1, 20).Turn(default, 0, 0, 90).Move(Half + 0.33f, 2.35f, Middle), Tone(Paint.Wood, 0.1f));
                Moon(s, V(Half - 0.1f, 2.6f, Middle), 0.62f);
                s.Cushion(Half - 1, 1.35f, Back + 0.7f, 0x5ab0d8, 0.9f, 0, 70).Cushion(-Half + 0.7f, 1.45f, Back + 0.6f, Paint.Gold, 0.8f, 0, 20);
                break;
            case 3:
                foreach (float x in (float[])[-Half - 0.15f, Half + 0.15f])
                    foreach (float z in (float[])[Back - 0.05f, Front + 0.05f])
                        s.Add(Pole(0.15f, 6.2f, 0.9f, 8).Move(x, 0.3f, z), Paint.Wood).Add(Shapes.Ball(V(x, 6.65f, z), 0.26f), Paint.Gold);
                s.Add(Forms.Sheet(14, 4, 0.08f, (u, v) => V((u * 2 - 1) * (Half + 0.25f), 6.3f - 0.45f * MathF.Sin(u * MathF.PI) - 0.1f * MathF.Abs(MathF.Sin(u * 14)), Back - 0.1f + v * (Deep + 0.2f))), Dye.Fade(0x3f5fb0, 0x6a8ae0, V(-3, 0, 0), V(3, 0, 0)));
                s.Add(Forms.Sheet(24, 2, 0.05f, (u, v) => V((u * 2 - 1) * (Half + 0.25f), 6.3f - 0.45f * MathF.Sin(u * MathF.PI) - v * (0.5f + 0.28f * MathF.Abs(MathF.Sin(u * MathF.PI * 8))), Front + 0.12f)), Paint.Gold);
                foreach (int side in (int[])[-1, 1])
                    s.Add(Forms.Sheet(7, 6, 0.05f, (u, v) => V(side * (Half + 0.05f - u * (0.9f - 0.5f * MathF.Sin(v * MathF.PI))), 6.1f - v * 5.4f, Back - 0.05f + 0.12f * MathF.Sin(u * 16))), 0x6a8ae0);
                break;
            case 4:
                s.Add(Box(1.15f, 1.3f, 1).Move(-4.4f, 0, 0.4f), Paint.Wood).Add(Box(0.9f, 0.4f, 0.1f).Move(-4.4f, 0.65f, 0.92f), Tone(Paint.Wood, 0.15f)).Add(Shapes.Ball(V(-4.4f, 0.85f, 1), 0.08f), Paint.Gold);
                s.Add(Pole(0.08f, 0.7f, 1, 6).Move(-4.4f, 1.3f, 0.4f), Paint.Gold);
                lamps.Add(Forms.Lathe([new(0.52f, 1.9f), new(0.28f, 2.6f)], 12).Move(-4.4f, 0, 0.4f), Paint.Lamplight);
                foreach (float x in (float[])[-1.2f, -0.6f]) s.Add(Shapes.Ball(V(x, 0.14f, 3.75f), V(0.2f, 0.16f, 0.36f)), Paint.Blossom).Add(Shapes.Ball(V(x, 0.24f, 3.95f), 0.11f), Paint.Cream);
                Teddy(s, V(-Half + 1.5f, 1.75f, Back + 0.5f));
                break;
            case 5:
                s.Add(Forms.Tube(0.9f, 1.15f, 0.8f, 0.12f, 14).Move(0, 6.3f, Middle), Paint.Gold);
                for (int i = 0; i < 7; i++) s.Add(Cone(0.24f, 0.7f, 5).Move(MathF.Cos(i * 0.9f) * 1.05f, 7, Middle + MathF.Sin(i * 0.9f) * 1.05f), Paint.Gold);
                for (int i = 0; i < 5; i++)
                {
                    float x = -2 + i, low = 4.6f - i % 2 * 0.5f;
                    s.Add(Pole(0.02f, 6 - low, 1, 4).Move(x, low, Front - 0.3f), Paint.Cream);
                    if (i == 2) Moon(s, V(x, low - 0.3f, Front - 0.3f), 0.42f);
                    else s.Add(Forms.Loft(Forms.Star(5, 0.34f, 0.16f), (1, 0.06f), (1, -0.06f)).Move(x, low - 0.2f, Front - 0.3f), Paint.Yellow);
                }
                break;
        }
    }

    private static void Quilt(Sculpture s)
    {
        int[] patches = [Paint.Brick, Paint.Brass, 0x5ab0a8, 0x8a6fc0, 0xf08a9a, 0x6fae6a];
        const int columns = 6, rows = 5;
        for (int i = 0; i < columns; i++)
            for (int j = 0; j < rows; j++)
            {
                float a = (float)i / columns, b = (float)j / rows;
                s.Add(Forms.Sheet(2, 2, 0.09f, (u, v) =>
                {
                    float x = -Half + 0.05f + (a + u / columns) * (Half * 2 - 1.7f), part = b + v / rows, z = Back - 0.05f + part * (Deep + 0.2f);
                    float over = MathF.Max(0, MathF.Abs(part - 0.5f) - 0.42f) / 0.08f;
                    return V(x, 1.42f + 0.05f * MathF.Sin(x * 3) - over * 0.5f, z);
                }), patches[(i * 2 + j * 3) % patches.Length]);
            }
    }

    private static void Moon(Sculpture s, Vector3 at, float size) =>
        s.Add(Shapes.Ball(default, V(size, size, size * 0.3f)).Cut(Shapes.Ball(V(size * 0.5f, size * 0.2f, 0), size * 0.86f)).Cast(size * 0.16f, size * 0.02f).Turn(default, 0, at.X > 1 ? -60 : 0, 0).Move(at.X, at.Y, at.Z), Paint.Yellow);

    private static void Teddy(Sculpture s, Vector3 at)
    {
        s.Add(Clay.Melt(0.06f, Shapes.Ball(at, V(0.3f, 0.34f, 0.26f)), Shapes.Ball(at + V(0, 0.5f, 0), 0.27f), Shapes.Ball(at + V(-0.22f, 0.74f, 0), 0.11f), Shapes.Ball(at + V(0.22f, 0.74f, 0), 0.11f), Shapes.Ball(at + V(-0.3f, 0.1f, 0.14f), 0.13f), Shapes.Ball(at + V(0.3f, 0.1f, 0.14f), 0.13f)), 0xc08a5a, cell: 0.1f, tolerance: 0.015f);
        foreach (float x in (float[])[-0.1f, 0.1f]) s.Add(Shapes.Ball(at + V(x, 0.54f, 0.25f), 0.035f), Paint.Black, cell: 0.03f);
    }

    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 4 ? [(V(-4.4f, 2.3f, 0.6f), 7)] : [];
}
