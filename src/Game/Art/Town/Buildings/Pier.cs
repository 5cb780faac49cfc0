using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>A pond with more fish than water.</summary>
internal sealed class Pier : Building
{
    private const float WaterLevel = 0.12f;
    private static readonly Vector3 pond = V(3.6f, 0, -0.9f);
    private static readonly Vector2 reach = new(5.2f, 3.1f);

    protected override string Name => "pier";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1:
                for (int i = 0; i < 26; i++)
                {
                    float turn = i * MathF.Tau / 26, size = 0.42f + i * 7 % 5 * 0.07f;
                    s.Add(Boulder(V(pond.X + MathF.Cos(turn) * reach.X, 0.08f, pond.Z + MathF.Sin(turn) * reach.Y), V(size * 1.3f, size * 0.7f, size), i, 4), Dye.Fade(0x8f86a8, 0xc2bad2, default, V(0, 0.5f, 0)), cell: 0.3f, tolerance: 0.06f);
                }
                for (int i = 0; i < 6; i++) s.Add(Box(0.52f, 0.14f, 2.1f).Turn(default, 0, i % 2 * 2 - 1, 0).Move(-2.2f + i * 0.56f, 0.42f, 1.5f), i % 2 == 0 ? Paint.Wood : Tone(Paint.Wood, 0.1f));
                foreach (var (x, z) in ((float, float)[])[(-2.3f, 0.55f), (-2.3f, 2.45f), (0.75f, 0.55f), (0.75f, 2.45f)]) s.Add(Pole(0.17f, 0.95f, 1, 7).Move(x, -0.1f, z), Paint.DarkWood);
                foreach (var (x, z, size) in ((float, float, float)[])[(5.6f, -1.9f, 0.5f), (6.3f, -1.2f, 0.4f), (2.2f, -2.8f, 0.45f)])
                {
                    s.Add(Pole(size, 0.05f, 1, 11).Move(x, WaterLevel + 0.02f, z), 0x6fc070);
                    s.Add(Forms.Lathe([new(0.06f, 0), new(0.26f, 0.18f), new(0.08f, 0.12f)], 7).Move(x, WaterLevel + 0.06f, z), Paint.Pink);
                }
                for (int i = 0; i < 7; i++) s.Add(Forms.Strand([V(7.6f + i % 3 * 0.4f, 0, -2.6f + i * 0.2f), V(7.7f + i % 3 * 0.4f, 1.5f + i % 2 * 0.4f, -2.6f + i * 0.2f)], [0.05f, 0.03f], 1, V(9, 0, 9), 4, 2), 0x4f9a5a).Add(Pole(0.11f, 0.5f, 0.8f, 6).Move(7.7f + i % 3 * 0.4f, 1.4f + i % 2 * 0.4f, -2.6f + i * 0.2f), Paint.Brown);
                break;
            case 3:
                foreach (float x in (float[])[-5.4f, -2.9f]) s.Add(Box(0.24f, 3, 0.24f).Move(x, 0, -1.2f), Paint.Wood);
                s.Add(Box(3.1f, 0.2f, 0.2f).Move(-4.15f, 2.7f, -1.2f), Paint.DarkWood);
                for (int i = 0; i < 4; i++) Fish(s, V(-5 + i * 0.58f, 2.2f - i % 2 * 0.1f, -1.1f), i % 2 == 0 ? 0x7ab8e8 : 0xf0966a, 0.9f, 90);
                s.Barrel(-5.1f, 0, 0.9f, 0.72f, Paint.Wood, 0x7ab8e8);
                Fish(s, V(-5.1f, 1.3f, 0.9f), 0xf0966a, 0.8f, 60);
                break;
            case 4:
                foreach (var (x, z) in ((float, float)[])[(-4.6f, -2.6f), (-2, -2.6f), (-4.6f, -4.4f), (-2, -4.4f)]) s.Add(Box(0.28f, 1.5f, 0.28f).Move(x, 0, z), Paint.DarkWood);
                s.Add(Box(3.3f, 0.2f, 2.6f).Move(-3.3f, 1.4f, -3.5f), Paint.Wood).Add(Box(2.9f, 2.3f, 2.1f).Move(-3.3f, 1.6f, -3.6f), 0x8fd0d8);
                for (int i = 0; i < 4; i++) s.Add(Box(0.12f, 2.3f, 0.1f).Move(-4.6f + i * 0.87f, 1.6f, -2.52f), Paint.Cream);
                s.Roof(-3.3f, 3.9f, -3.6f, 3.6f, 3.1f, 1.5f, 0xe87a5a, 4);
                s.Add(Box(0.95f, 1.05f, 0.16f).Move(-3.3f, 2.25f, -2.5f), Paint.Cream);
                lamps.Add(Box(0.72f, 0.8f, 0.2f).Move(-3.3f, 2.38f, -2.48f), Paint.Lamplight);
                break;
            case 5:
                s.Add(Forms.Lathe([new(0.9f, 0), new(0.7f, 0.35f), new(0.5f, 0.5f), new(0.45f, 1.1f), new(0.8f, 1.3f), new(0.8f, 1.45f)], 14).Move(4.4f, 0, -2.2f), Paint.Steel);
                Fish(s, V(4.4f, 2.5f, -2.2f), Paint.Gold, 2.1f, -60);
                break;
        }
    }

    private static void Fish(Sculpture s, Vector3 at, int scales, float size, float tilt)
    {
        var body = Forms.Lathe([new(0, -0.62f), new(0.2f, -0.35f), new(0.3f, 0), new(0.2f, 0.32f), new(0.06f, 0.5f)], 8, depth: 0.55f);
        var tail = Forms.Loft([new(0, -0.08f), new(-0.3f, 0.34f), new(0, 0.22f), new(0.3f, 0.34f)], (1, 0.04f), (1, -0.04f)).Move(0, 0.45f, 0);
        Solid Placed(Solid part) => new Solid([.. part.Points.Select(p => p * size)], part.Normals, part.Triangles).Turn(default, 0, 0, tilt + 90).Move(at.X, at.Y, at.Z);
        s.Add(Placed(body), Dye.Fade(Tone(scales, 0.45f), scales, at - V(0, 0.3f * size, 0), at + V(0, 0.2f * size, 0))).Add(Placed(tail), Tone(scales, -0.12f));
        foreach (float z in (float[])[-0.12f, 0.12f]) s.Add(Placed(Forms.Dome(0.06f, 0.05f, 6).Stand(V(0.08f, -0.34f, z), V(0, 0, z))), Paint.Dusk);
    }

    protected override IEnumerable<(Vector3, float)> Lights(int level) => level == 4 ? [(V(-3.3f, 2.8f, -2.2f), 4)] : [];

    protected override void Enliven(int level, SceneObject part)
    {
        if (level == 1) Water.Pool(part, pond + V(0, WaterLevel, 0), reach);
        if (level == 5) Water.Spring(part, V(4.4f, 3.7f, -2));
        if (level != 2) return;
        var boat = new SceneObject("boat", part) { LocalPosition = V(5.8f, WaterLevel, 0.2f), LocalEuler = new(0, 20, 0) };
        boat.Add(new MeshRenderer { Recipe = Boat });
        boat.Add(new ClipPlayer(Rocking));
    }

    public static Recipe Boat { get; } = new("town-boat", () =>
    {
        var boat = new Sculpture { ShadeReach = 0.7f };
        boat.Add(Shapes.Ball(V(0, 0.25f, 0), V(1.7f, 0.62f, 0.78f)).Below(V(0, 0.5f, 0), Vector3.UnitY).Cut(Shapes.Ball(V(0, 0.55f, 0), V(1.45f, 0.55f, 0.58f))).Cast(0.16f, 0.02f), Paint.Brick);
        boat.Add(Forms.Lathe([new(1.6f, 0.42f), new(1.66f, 0.48f), new(1.6f, 0.56f), new(1.48f, 0.5f)], 24, ring: true, depth: 0.46f), Paint.Cream);
        foreach (float x in (float[])[-0.55f, 0.6f]) boat.Add(Box(0.34f, 0.08f, 1.2f).Move(x, 0.36f, 0), Paint.Wood);
        return boat.Add(Beam(V(-0.9f, 0.55f, 0.2f), V(1.2f, 0.62f, 0.75f), 0.09f, 0.09f), Paint.Wood).Make();
    });

    private static Clip Rocking { get; } = new ClipDraft("rock", 4, loops: true)
        .Turn("", t => new(3 * MathF.Sin(t * MathF.Tau / 4), 0, 4 * MathF.Sin(t * MathF.Tau / 4 + 1)))
        .Move("", t => new(0, 0.05f * MathF.Sin(t * MathF.Tau / 2), 0))
        .Make();
}
