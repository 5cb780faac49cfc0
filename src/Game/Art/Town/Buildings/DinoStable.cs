using System.Numerics;
using Drumroad.Engine.Modelling;
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>Friendly, fast and a bit bumpy.</summary>
internal sealed class DinoStable : Resident
{
    private const int Skin = 0x6fc47a, Belly = 0xf8f0b8, Plate = 0xff9a5a;

    protected override string Name => "dino";
    protected override Vector3 Neck => V(0, 2.7f, 0.9f);
    protected override float Breath => 3.2f;

    protected override void Body(Sculpture s)
    {
        s.Add(Clay.Melt(0.4f, Shapes.Ball(V(0, 1.7f, -0.2f), V(1.1f, 1.15f, 1.3f)), Shapes.Limb(V(0, 2.1f, 0.5f), V(0, 2.9f, 0.95f), 0.7f, 0.5f), Shapes.Limb(V(0, 1.3f, -1.1f), V(0.3f, 0.8f, -2.3f), 0.7f, 0.34f), Shapes.Limb(V(0.3f, 0.8f, -2.3f), V(1, 1, -3), 0.34f, 0.1f)),
            new Dye(p => Vector3.Lerp(Dye.ToVector(Belly), Dye.ToVector(Skin), Math.Clamp((p.Y - 0.9f - p.Z * 0.9f) * 2.4f + MathF.Abs(p.X) * 1.4f, 0, 1))));
        foreach (int side in (int[])[-1, 1])
        {
            s.Add(Clay.Melt(0.12f, Shapes.Ball(V(side * 0.85f, 0.95f, -0.3f), V(0.45f, 0.7f, 0.62f)), Shapes.Ball(V(side * 0.9f, 0.2f, 0.15f), V(0.4f, 0.22f, 0.62f))), Skin);
            for (int i = -1; i <= 1; i++) s.Add(Cone(0.1f, 0.22f, 6).Turn(default, 90, 0, 0).Move(side * 0.9f + i * 0.2f, 0.12f, 0.68f), Belly);
            s.Add(Shapes.Limb(V(side * 0.62f, 2.1f, 0.7f), V(side * 0.7f, 1.7f, 1.25f), 0.18f, 0.14f), Skin);
        }
        for (int i = 0; i < 5; i++) s.Add(Cone(0.3f - i * 0.03f, 0.55f - i * 0.05f, 4).Stand(V(0, 2.55f - i * i * 0.115f, -0.95f - i * 0.4f), V(0, 1, -0.5f)), Plate);
        s.Add(Shapes.Block(V(0, 2.85f, -0.25f), V(0.75f, 0.16f, 0.7f), 0.14f), 0xb8503c).Add(Forms.Tube(1.2f, 1.2f, 0.24f, 0.1f, 18).Turn(default, 90, 0, 0).Move(0, 1.75f, -0.35f), DarkWood);
    }

    protected override void Head(Sculpture s)
    {
        s.Add(Clay.Melt(0.25f, Shapes.Ball(V(0, 0.65f, 0.1f), V(0.82f, 0.72f, 0.8f)), Shapes.Ball(V(0, 0.42f, 0.85f), V(0.68f, 0.46f, 0.66f))), new Dye(p => Dye.ToVector(p.Y < 0.28f ? Belly : Skin)));
        Eyes(s, V(0.5f, 0.9f, 0.66f), 0.2f);
        foreach (int side in (int[])[-1, 1])
        {
            s.Add(Shapes.Ball(V(side * 0.24f, 0.68f, 1.42f), 0.07f), 0x3f7a52, cell: 0.06f);
            s.Add(Forms.Dome(0.15f, 0.03f, 9).Stand(V(side * 0.66f, 0.5f, 0.98f), V(side * 0.9f, 0, 1)), 0xffb08a);
        }
        s.Add(Forms.Strand([V(-0.5f, 0.32f, 1.25f), V(0, 0.2f, 1.52f), V(0.5f, 0.32f, 1.25f)], [0.03f, 0.035f, 0.03f], 1, V(0, 5, 0), 5, 6), 0x3f7a52);
        for (int i = 0; i < 3; i++) s.Add(Cone(0.24f, 0.44f, 4).Stand(V(0, 1.3f - i * 0.16f, 0.1f - i * 0.4f), V(0, 1, -0.25f * i)), Plate);
        s.Add(Forms.Tube(0.62f, 0.72f, 0.26f, 0.16f, 14).Move(0, -0.08f, 0.05f), 0x3f7fe0);
    }

    protected override void Stall(Sculpture s, Sculpture lamps)
    {
        s.Add(Forms.Lathe([new(2.9f, 0), new(2.8f, 0.35f), new(2.2f, 0.45f), new(1.9f, 0.1f)], 20, depth: 0.75f).Move(0, 0, -0.6f), 0xe8c46a);
        for (int i = 0; i < 22; i++) s.Add(Beam(V(MathF.Cos(i * 0.286f) * 2.2f, 0.2f, -0.6f + MathF.Sin(i * 0.286f) * 1.6f), V(MathF.Cos(i * 0.286f + 0.3f) * 3, 0.5f, -0.6f + MathF.Sin(i * 0.286f + 0.3f) * 2.2f), 0.08f, 0.08f), i % 2 == 0 ? 0xf4d88a : 0xd8b050);
        foreach (float x in (float[])[-3.3f, 3.3f]) foreach (float z in (float[])[-3.6f, -1.2f]) s.Add(Box(0.36f, z < -2 ? 4.8f : 5.4f, 0.36f).Move(x, 0, z), Wood);
        s.Add(Box(6.8f, 4.4f, 0.2f).Move(0, 0, -3.8f), new Dye(p => Dye.ToVector((int)MathF.Floor(p.X * 1.3f) % 2 == 0 ? 0xb97f52 : 0xa97048)));
        s.Roof(0, 5.2f, -2.4f, 7.6f, 4.2f, 2, 0xe0a84a, 5);
        s.Add(Shapes.Ball(V(2.3f, 0.75f, 0.3f), V(0.42f, 0.56f, 0.42f)), new Dye(p => Dye.ToVector(MathF.Sin(p.X * 9) * MathF.Cos(p.Y * 8) > 0.45f ? Plate : 0xfdf8e8)));
        s.Barrel(-3.7f, 0, 0.3f, 0.75f, Wood, 0xe8453c);
        for (int i = 0; i < 5; i++) s.Add(Shapes.Ball(V(-3.9f + i % 3 * 0.22f, 1.2f + i / 3 * 0.14f, 0.2f + i % 2 * 0.24f), 0.17f), 0xe8453c, cell: 0.15f);
        s.Signboard(0, 5.5f, -0.1f, 1.5f, 0.85f).Add(Shapes.Ball(V(0, 5.85f, 0.05f), V(0.34f, 0.26f, 0.08f)), Cloth);
    }
}
