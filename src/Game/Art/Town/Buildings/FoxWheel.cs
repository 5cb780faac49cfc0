using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>The fox swears that it's honest.</summary>
internal sealed class FoxWheel : Resident
{
    private const int Fur = 0xf08a3c, Sock = 0x5a3a42, Vest = 0x6a4fb0;

    protected override string Name => "fox";
    protected override Vector3 Neck => V(0, 2.25f, 0);
    protected override float Breath => 2.2f;
    protected override IEnumerable<(Vector3, float)> Lights => [(V(2.1f, 3.7f, -1.4f), 8)];

    protected override void Body(Sculpture s)
    {
        s.Add(Forms.Lathe([new(0.5f, 0.7f), new(0.72f, 1.05f), new(0.62f, 1.8f), new(0.4f, 2.4f)], 14, depth: 0.8f), Vest).Add(Shapes.Ball(V(0, 1.75f, 0.28f), V(0.32f, 0.6f, 0.3f)), Paint.Ivory);
        foreach (int side in (int[])[-1, 1])
        {
            s.Add(Shapes.Limb(V(side * 0.3f, 0.2f, 0.05f), V(side * 0.32f, 0.9f, 0), 0.2f, 0.26f), Sock).Add(Shapes.Ball(V(side * 0.32f, 0.13f, 0.2f), V(0.2f, 0.14f, 0.32f)), Sock);
            s.Add(Shapes.Ball(V(side * 0.2f, 2.2f, 0.5f), V(0.2f, 0.14f, 0.1f)), Paint.Red);
        }
        s.Add(Shapes.Ball(V(0, 2.2f, 0.54f), 0.09f), Paint.Gold);
        s.Add(Shapes.Limb(V(0.55f, 2.05f, 0), V(1.15f, 2.5f, 0.2f), 0.18f, 0.16f), Vest).Add(Shapes.Ball(V(1.3f, 2.6f, 0.24f), 0.2f), Sock);
        s.Add(Shapes.Limb(V(-0.55f, 2.05f, 0), V(-0.95f, 1.35f, 0.35f), 0.18f, 0.16f), Vest).Add(Shapes.Ball(V(-0.95f, 1.2f, 0.45f), 0.2f), Sock);
        s.Add(Forms.Strand([V(0, 0.95f, -0.45f), V(-0.7f, 0.8f, -1.2f), V(-1.4f, 1.5f, -1.25f), V(-1.5f, 2.4f, -1)], [0.2f, 0.46f, 0.5f, 0], 0.85f, V(0, 1, 0), steps: 10), Dye.Fade(Fur, Paint.Ivory, V(-1.4f, 1.7f, -1.2f), V(-1.5f, 2.1f, -1.1f)));
    }

    protected override void Head(Sculpture s)
    {
        s.Add(Clay.Melt(0.2f, Shapes.Ball(V(0, 0.72f, 0), V(0.98f, 0.78f, 0.8f)), Shapes.Limb(V(0, 0.5f, 0.5f), V(0, 0.42f, 1.1f), 0.42f, 0.16f)), new Dye(p => Dye.ToVector(p.Y < 0.46f + MathF.Abs(p.X) * 0.3f && p.Z > 0 ? Paint.Ivory : Fur)));
        foreach (int side in (int[])[-1, 1])
        {
            s.Add(Cone(0.42f, 0.95f, 8).Turn(default, -6, 0, side * -20).Move(side * 0.58f, 1.2f, 0), Fur).Add(Cone(0.24f, 0.6f, 6).Turn(default, -6, 0, side * -20).Move(side * 0.57f, 1.25f, 0.2f), Sock);
            s.Add(Forms.Strand([V(side * 0.7f, 0.6f, 0.2f), V(side * 1.2f, 0.42f, 0.15f), V(side * 1.45f, 0.56f, 0.05f)], [0.34f, 0.22f, 0], 0.7f, V(0, 0.6f, 0)), Paint.Ivory);
            // Half-shut eyes, as of somebody who knows the next number.
            s.Add(Forms.Dome(0.15f, 0.08f, 10).Stand(V(side * 0.4f, 0.78f, 0.7f), V(side * 0.3f, 0.1f, 1)), Paint.Black);
            s.Add(Beam(V(side * 0.24f, 0.9f, 0.8f), V(side * 0.58f, 0.98f, 0.68f), 0.1f, 0.12f), Fur);
        }
        s.Add(Shapes.Ball(V(0, 0.5f, 1.26f), V(0.13f, 0.1f, 0.1f)), Paint.Black);
        s.Add(Forms.Lathe([new(0.62f, 0), new(0.4f, 0.05f), new(0.42f, 0.75f), new(0, 0.76f)], 14).Turn(default, -6, 0, 12).Move(-0.1f, 1.42f, 0), 0x4a3560).Add(Forms.Tube(0.42f, 0.42f, 0.16f, 0.06f, 14).Move(0, 0.08f, 0).Turn(default, -6, 0, 12).Move(-0.1f, 1.42f, 0), Paint.Red);
    }

    protected override void Stall(Sculpture s, Sculpture lamps)
    {
        s.Add(Forms.Lathe([new(1.5f, 0), new(1.35f, 0.3f), new(0.4f, 0.42f)], 16).Move(2.1f, 0, -1.9f), 0x6a4fb0).Add(Box(0.55f, 3.6f, 0.4f).Move(2.1f, 0.3f, -2.1f), Paint.Gold);
        s.Add(Cone(0.24f, 0.55f, 3).Turn(default, 0, 0, 180).Move(2.1f, 6.25f, -1.35f), Paint.Red);
        for (int i = 0; i < 12; i++) lamps.Add(Shapes.Ball(V(2.1f + MathF.Sin(i * 0.5236f) * 2.2f, 3.7f + MathF.Cos(i * 0.5236f) * 2.2f, -1.6f), 0.13f).Cast(0.1f), i % 2 == 0 ? Paint.Lamplight : 0xffa0b0);
        s.Add(Forms.Tube(2.1f, 2.1f, 0.3f, 0.16f, 28).Turn(default, 90, 0, 0).Move(2.1f, 3.7f, -1.95f), Paint.Violet);
        s.Crate(-2.3f, 0, -1.6f, 1.1f, -14, 0xc08ad0);
        foreach (var (x, y, z) in ((float, float, float)[])[(-2.5f, 1.1f, -1.5f), (-2.05f, 1.1f, -1.3f), (-2.2f, 1.17f, -1.6f), (-1.4f, 0.04f, -0.6f)]) s.Coin(x, y, z, 0.2f, x * 40);
        s.Rug(0.8f, 0.2f, 2.9f, 0x4a3570, Paint.Brass, 0x6a4fb0);
    }

    protected override void Enliven(SceneObject stall) => Wheels.Add(stall, V(2.1f, 3.7f, -1.7f), 1.95f, 14, Fortune);

    public static Recipe Fortune { get; } = new("town-wheel-fortune", () =>
    {
        int[] fields = [Paint.Tomato, Paint.Cream, 0x5ab8e8, Paint.Gold, 0x6fc070, Paint.Cream, 0xa877e8, Paint.Orange];
        var wheel = new Sculpture { ShadeReach = 0.2f };
        for (int i = 0; i < 8; i++)
        {
            float a = i * MathF.Tau / 8, b = a + MathF.Tau / 8, middle = (a + b) / 2;
            wheel.Add(Forms.Loft([new(0, 0), new(MathF.Sin(a), MathF.Cos(a)), new Vector2(MathF.Sin(middle), MathF.Cos(middle)), new(MathF.Sin(b), MathF.Cos(b))], (1, 0.06f), (1, -0.06f)), fields[i]);
            wheel.Add(Forms.Loft(Forms.Star(i % 2 == 0 ? 5 : 9, 0.14f, 0.07f), (1, 0.03f), (1, -0.03f)).Move(MathF.Sin(middle) * 0.68f, MathF.Cos(middle) * 0.68f, 0.07f), i % 2 == 0 ? Paint.Blank : Paint.Gold);
        }
        return wheel.Add(Forms.Dome(0.17f, 0.12f, 12).Turn(default, 90, 0, 0).Move(0, 0, 0.06f), Paint.Gold).Make();
    });
}
