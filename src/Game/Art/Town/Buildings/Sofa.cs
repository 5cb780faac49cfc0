using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>What falls between its cushions is gold.</summary>
internal sealed class Sofa : Building
{
    private const int Velvet = 0xc9474f;

    protected override string Name => "sofa";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1:
                s.Add(Shapes.Block(V(0, 0.55f, 0.9f), V(2.7f, 0.4f, 1.15f), 0.2f), Tone(Velvet, -0.12f));
                foreach (int side in (int[])[-1, 1]) s.Add(Shapes.Block(V(side * 1.1f, 1, 1.05f), V(1.08f, 0.26f, 1.05f), 0.2f), Velvet);
                s.Add(Clay.Melt(0.3f, Shapes.Block(V(0, 1.7f, -0.25f), V(2.6f, 1.2f, 0.42f), 0.36f), Shapes.Ball(V(0, 2.7f, -0.25f), V(1.5f, 0.6f, 0.4f))), Dye.Fade(Tone(Velvet, -0.1f), Tone(Velvet, 0.1f), V(0, 1, 0), V(0, 3, 0)));
                for (int i = 0; i < 7; i++) s.Add(Shapes.Ball(V(-2.1f + i * 0.7f, i % 2 == 0 ? 2.3f : 1.8f, 0.18f), 0.09f), Paint.Gold, cell: 0.08f);
                foreach (int side in (int[])[-1, 1])
                {
                    s.Add(Clay.Melt(0.1f, Shapes.Block(V(side * 2.7f, 0.95f, 0.9f), V(0.36f, 0.8f, 1.15f), 0.3f), Shapes.Limb(V(side * 2.75f, 1.75f, -0.1f), V(side * 2.75f, 1.75f, 1.95f), 0.42f, 0.42f)), Velvet);
                    s.Add(Pole(0.26f, 0.1f, 1, 10).Turn(default, 90, 0, 0).Move(side * 2.75f, 1.75f, 2.3f), Paint.Gold);
                    foreach (float z in (float[])[0, 1.8f]) s.Add(Forms.Lathe([new(0.12f, 0), new(0.2f, 0.2f)], 7).Move(side * 2.4f, 0, z), Paint.Gold);
                }
                break;
            case 2:
                s.Cushion(-1.9f, 1.25f, 0.5f, Paint.Gold, 1, -16, 14).Cushion(1.85f, 1.25f, 0.5f, 0x5ab0a8, 1.05f, -16, -12);
                s.Add(Forms.Lathe([new(0.6f, 0), new(0.5f, 0.14f), new(0.1f, 0.24f), new(0.08f, 4.3f)], 10).Move(4, 0, -0.9f), Paint.Gold);
                lamps.Add(Forms.Lathe([new(0.95f, 3.9f), new(0.5f, 5)], 14).Move(4, 0, -0.9f), Paint.Lamplight);
                s.Add(Forms.Tube(0.98f, 0.96f, 0.14f, 0.06f, 14).Move(4, 3.84f, -0.9f), Velvet);
                break;
            case 3:
                s.Add(Pole(0.95f, 0.14f, 1, 18).Move(-4.2f, 1.2f, 1.4f), Paint.Wood).Add(Forms.Lathe([new(0.6f, 0), new(0.16f, 0.2f), new(0.14f, 1.2f)], 10).Move(-4.2f, 0, 1.4f), Paint.DarkWood);
                s.Add(Forms.Lathe([new(0.2f, 0), new(0.34f, 0.16f), new(0.3f, 0.4f), new(0.1f, 0.52f), new(0.12f, 0.6f)], 12).Move(-4.4f, 1.34f, 1.3f), 0x7fc2e8).Add(Forms.Strand([V(-4.1f, 1.5f, 1.3f), V(-3.9f, 1.66f, 1.3f), V(-3.82f, 1.82f, 1.3f)], [0.07f, 0.05f, 0.04f], 1, V(9, 0, 9), 5, 3), 0x7fc2e8);
                s.Add(Forms.Lathe([new(0.1f, 0), new(0.17f, 0.2f), new(0.13f, 0.2f)], 9).Move(-3.85f, 1.34f, 1.85f), Paint.Cream);
                foreach (var (x, y, z, turn) in ((float, float, float, float)[])[(-0.2f, 0.04f, 2.6f, 0), (0.3f, 0.05f, 2.45f, 20), (1.7f, 0.04f, 2.7f, 0), (0.02f, 1.3f, 1.4f, 60), (-0.9f, 0.05f, 2.9f, 0)]) s.Coin(x, y, z, 0.19f, turn);
                break;
            case 4:
                // The three who started it all.
                s.Add(Box(4.6f, 3.3f, 0.24f).Move(0, 4.6f, -4.35f), Paint.Gold).Add(Box(4.1f, 2.8f, 0.3f).Move(0, 4.85f, -4.35f), new Dye(p => Dye.ToVector(p.Y < 5.5f ? 0x8fd06a : 0x9fdcf8)));
                foreach (var (x, coat, hat) in ((float, int, int)[])[(-1.2f, Paint.Green, 0x2f8a4a), (0, Paint.Red, 0xd8dcec), (1.2f, Paint.Violet, 0x6a3fb0)])
                {
                    s.Add(Forms.Dome(0.46f, 0.95f, 10, 0.2f).Move(x, 4.9f, -4.14f), coat);
                    s.Add(Pole(0.42f, 0.06f, 1, 14).Turn(default, 90, 0, 0).Move(x, 6.1f, -4.1f), Paint.Apricot).Add(Forms.Dome(0.48f, 0.5f, 12, 0.15f).Move(x, 6.2f, -4.06f), hat);
                }
                s.FlowerPot(-4.3f, 0, -2, Paint.Blossom, 1.2f);
                break;
            case 5:
                for (int i = 0; i < 26; i++) s.Coin(3.9f + MathF.Cos(i * 2.4f) * 0.16f * MathF.Sqrt(i), 0.06f + MathF.Max(0, 0.62f - i * 0.026f), 1.9f + MathF.Sin(i * 2.4f) * 0.15f * MathF.Sqrt(i), 0.2f, i * 37 % 40);
                s.Add(Clay.Melt(0.2f, Shapes.Block(V(0, 3.5f, -0.5f), V(0.5f, 0.5f, 0.2f), 0.18f), Shapes.Ball(V(0, 3.9f, -0.5f), V(0.9f, 0.3f, 0.2f))), Paint.Gold);
                foreach (int side in (int[])[-1, 1]) s.Add(Forms.Strand([V(side * 0.4f, 3.4f, -0.4f), V(side * 1.7f, 3.5f, -0.4f), V(side * 2.6f, 2.9f, -0.3f)], [0.24f, 0.2f, 0.05f], 0.6f, V(0, 0, -3)), Paint.Gold);
                break;
        }
    }

    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 2 ? [(V(4, 4.3f, -0.6f), 9)] : [];

    protected override void Enliven(int level, SceneObject part)
    {
        if (level == 5) Breath.Glints(part, V(3.9f, 0.7f, 2), 0.7f);
        if (level != 3) return;
        var cat = new SceneObject("cat", part) { LocalPosition = V(2.75f, 2.1f, 0.9f) };
        cat.Add(new MeshRenderer { Recipe = Cat });
        cat.Add(new ClipPlayer(Purring));
    }

    /// <summary>Asleep since the town was founded.</summary>
    public static Recipe Cat { get; } = new("town-cat", () =>
    {
        var cat = new Sculpture { Cell = 0.09f, Tolerance = 0.015f, ShadeReach = 0.4f };
        cat.Add(Clay.Melt(0.1f, Shapes.Ball(V(0, 0.26f, -0.1f), V(0.36f, 0.3f, 0.56f)), Shapes.Ball(V(0.06f, 0.3f, 0.42f), V(0.27f, 0.24f, 0.25f))), new Dye(p => Dye.ToVector(MathF.Sin(p.Z * 17) > 0.45f ? 0xc87838 : 0xf2a95a)));
        foreach (int side in (int[])[-1, 1]) cat.Add(Cone(0.1f, 0.19f, 4).Move(0.06f + side * 0.15f, 0.46f, 0.42f), 0xf2a95a);
        cat.Add(Forms.Strand([V(0, 0.15f, -0.6f), V(0.36f, 0.1f, -0.5f), V(0.5f, 0.1f, 0), V(0.42f, 0.12f, 0.3f)], [0.1f, 0.1f, 0.09f, 0.05f], 1, V(0, 2, 0)), 0xc87838);
        foreach (int side in (int[])[-1, 1]) cat.Add(Beam(V(0.06f + side * 0.05f, 0.32f, 0.66f), V(0.06f + side * 0.15f, 0.34f, 0.63f), 0.03f, 0.03f), Paint.Ink);
        return cat.Make();
    });

    private static Clip Purring { get; } = new ClipDraft("purr", 2.8f, loops: true)
        .Size("", t => new(1 - 0.02f * MathF.Sin(t * MathF.Tau / 2.8f), 1 + 0.06f * MathF.Sin(t * MathF.Tau / 2.8f), 1)).Make();
}
