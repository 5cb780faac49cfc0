using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>A hole in a hill that answers back.</summary>
internal sealed class Mine : Building
{
    private const int Ore = 0x5ac8f0, Violet = 0xa877e8;

    protected override string Name => "mine";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1:
                var hill = Clay.Melt(0.5f, Boulder(V(-0.6f, 1.8f, -3), V(3.4f, 3.2f, 2), 3), Boulder(V(2.6f, 1.1f, -2.6f), V(2.2f, 2.3f, 1.8f), 5), Boulder(V(-3.7f, 0.9f, -2.6f), V(1.7f, 1.8f, 1.5f), 9));
                s.Add(hill, new Dye(p => Vector3.Lerp(Dye.ToVector(Tone(Paint.Grey, -0.2f)), Dye.ToVector(p.Y > 3.4f ? 0x8fc46a : Paint.Grey), Math.Clamp(p.Y / 2.6f, 0, 1))), cell: 0.34f, tolerance: 0.06f);
                s.Add(Box(2.3f, 3, 0.5f).Move(-0.9f, 0, -1.05f), Paint.Pitch);
                foreach (int side in (int[])[-1, 1]) s.Add(Box(0.5f, 3.3f, 0.6f, 0.9f).Turn(default, 0, 0, side * 4).Move(-0.9f + side * 1.35f, 0, -0.75f), Paint.Wood);
                s.Add(Box(3.8f, 0.55f, 0.7f).Turn(default, 0, 0, -2).Move(-0.9f, 3.15f, -0.75f), Tone(Paint.Wood, 0.08f));
                s.Lantern(-0.9f, 2.5f, -0.4f, 0.8f);
                lamps.LanternGlass(-0.9f, 2.5f, -0.4f, 0.8f);
                s.Add(Boulder(V(2, 0.75f, 1.5f), V(1.2f, 1.35f, 1.1f), 11), Dye.Fade(Tone(Paint.Grey, -0.2f), Tone(Paint.Grey, 0.1f), default, V(0, 1.8f, 0)));
                foreach (var (y, z, size) in ((float, float, float)[])[(0.7f, 2.3f, 0.5f), (1.35f, 1.9f, 0.6f), (0.5f, 1.3f, 0.4f), (1.6f, 1.1f, 0.45f)]) s.Crystal(V(1.15f + (1.7f - y) * -0.1f, y, z), V(-1, 0.5f, z - 1.5f), size, Ore);
                break;
            case 2:
                foreach (float z in (float[])[0.2f, 1.1f]) s.Add(Box(4.6f, 0.14f, 0.14f).Turn(default, 0, 14, 0).Move(-3.2f, 0.1f, z), Paint.Steel);
                for (int i = 0; i < 6; i++) s.Add(Box(0.3f, 0.1f, 1.5f).Turn(default, 0, 14, 0).Move(-5.1f + i * 0.78f, 0.02f, 1.05f - i * 0.2f), Paint.DarkWood);
                s.Add(Forms.Loft([new(-0.95f, 0.55f), new(0.95f, 0.55f), new(0.75f, -0.5f), new(-0.75f, -0.5f)], (1, 0.6f), (1, -0.6f)).Turn(default, 0, 14, 0).Move(-3.9f, 1.05f, 0.75f), Paint.Wood);
                s.Add(Box(2, 0.16f, 1.36f).Turn(default, 0, 14, 0).Move(-3.9f, 1.5f, 0.75f), Paint.Iron);
                foreach (float x in (float[])[-0.5f, 0.5f]) s.Add(Pole(0.32f, 1.4f, 1, 10).Turn(default, 90, 14, 0).Move(-3.9f + x, 0.42f, 0.15f - x * 0.25f), Paint.Iron);
                for (int i = 0; i < 7; i++) s.Crystal(V(-4.5f + i * 0.2f, 1.5f, 0.55f + i % 3 * 0.22f), V(MathF.Sin(i * 2), 1.4f, MathF.Cos(i * 2.4f)), 0.5f + i % 2 * 0.25f, i % 3 == 0 ? Violet : Ore);
                break;
            case 3:
                foreach (var (x, y, z, size, lean) in ((float, float, float, float, float)[])[(2.9f, 3, -2.3f, 2, 0.5f), (3.5f, 2.6f, -1.9f, 1.4f, 0.9f), (2.2f, 3.2f, -2.4f, 1.2f, -0.1f), (-3.9f, 2.2f, -2, 1.5f, -0.6f), (-4.4f, 1.8f, -1.7f, 1, -1)])
                    s.Crystal(V(x, y, z), V(lean, 1, 0.35f), size, size > 1.3f ? Violet : Ore);
                s.Signboard(3.5f, 1.5f, 0, 1.7f, 0.9f).Add(Box(0.22f, 1.6f, 0.22f).Move(3.5f, 0, -0.12f), Paint.DarkWood);
                s.Add(Beam(V(3.1f, 1.7f, 0.14f), V(3.9f, 2.3f, 0.14f), 0.12f, 0.08f), Paint.Cream).Add(Beam(V(3.9f, 1.7f, 0.14f), V(3.1f, 2.3f, 0.14f), 0.12f, 0.08f), Paint.Cream);
                s.Barrel(-2.4f, 0, -0.2f, 0.75f, Paint.Wood, Paint.Black);
                break;
            case 4:
                foreach (int side in (int[])[-1, 1])
                {
                    s.Add(Beam(V(-0.6f + side * 1.4f, 4, -2.2f), V(-0.6f + side * 0.35f, 8.2f, -2.8f), 0.34f, 0.34f), Paint.Wood);
                    s.Add(Beam(V(-0.6f + side * 1.4f, 4, -3.8f), V(-0.6f + side * 0.35f, 8.2f, -3.2f), 0.34f, 0.34f), Tone(Paint.Wood, -0.15f));
                    s.Add(Beam(V(-0.6f - side * 1.1f, 5.1f, -2.35f), V(-0.6f + side * 0.75f, 6.6f, -2.6f), 0.2f, 0.16f), Paint.DarkWood);
                }
                s.Roof(-0.6f, 8.1f, -3, 2.6f, 2.4f, 1.1f, 0xc8574a, 3);
                s.Add(Pole(0.06f, 3.6f, 1, 5).Move(-0.6f, 3.9f, -2.4f), Paint.Cream);
                break;
            case 5:
                s.Crystal(V(1.2f, 3.4f, -3), V(0.15f, 1, 0.1f), 4, Paint.Gold).Crystal(V(2, 3.2f, -2.7f), V(0.6f, 1, 0.3f), 2.4f, Paint.Gold).Crystal(V(0.5f, 3.5f, -2.6f), V(-0.35f, 1, 0.35f), 2, Paint.Gold);
                s.Sack(-4.9f, 0, 2, 0.9f).Sack(-5.6f, 0, 1.7f, 0.75f);
                for (int i = 0; i < 5; i++) s.Crystal(V(-4.95f + i * 0.1f, 0.95f, 1.9f + i % 2 * 0.2f), V(i - 2, 3, 1), 0.4f, Paint.Gold);
                break;
        }
    }

    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 1 ? [(V(-0.9f, 2.5f, -0.2f), 4)] : [];

    protected override void Enliven(int level, SceneObject part)
    {
        if (level == 3) Breath.Glints(part, V(3, 4, -1.6f));
        if (level == 5) Breath.Glints(part, V(1.3f, 5.6f, -2), 1.4f);
        if (level == 4) Wheels.Add(part, V(-0.6f, 7.4f, -2.45f), 0.95f, 40, Wheels.Spoked);
    }
}
