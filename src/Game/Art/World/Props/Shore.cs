using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.World.Props;

internal static class Shore
{
    public static Prop Coral(int colour) => new($"coral-{colour:x}", 4, r =>
    {
        var coral = new Sculpture { ShadeReach = 1.2f, Shade = 0.8f };
        float high = r.Between(2.6f, 4.2f);
        for (int i = 0; i < 7; i++)
        {
            float turn = i * 2.4f, reach = 0.35f + 0.28f * i, tall = high * (1 - i * 0.07f);
            Vector3 way = V(MathF.Cos(turn), 0, MathF.Sin(turn) * 0.7f), tip = way * reach + V(0, tall, 0);
            coral.Add(Forms.Strand([V(0, -0.3f, 0), way * reach * 0.75f + V(0, tall * 0.4f, 0), tip], [0.42f, 0.27f, 0.2f], 1, V(9, 0, 9), 6, 5), Dye.Fade(Tone(colour, -0.25f), Tone(colour, 0.2f), default, V(0, high, 0)));
            coral.Add(Forms.Dome(0.3f, 0.28f, 6).Move(tip.X, tip.Y - 0.05f, tip.Z), Tone(colour, 0.3f));
        }
        return coral;
    });

    public static Prop Shell(int colour) => new($"shell-{colour:x}", 3, r => new Sculpture { ShadeReach = 0.6f }.Add(Forms.Sheet(10, 4, 0.12f, (u, v) =>
    {
        float turn = (u - 0.5f) * 2.4f, reach = (1 - v) * (1 + 0.06f * MathF.Cos(u * MathF.Tau * 5));
        return V(MathF.Sin(turn) * reach * 1.1f, MathF.Cos(turn) * reach * 1.25f, MathF.Sin(reach * 2.4f) * -0.34f);
    }).Turn(default, r.Between(10, 40), 0, r.Between(-25, 25)), Dye.Fade(Tone(colour, 0.5f), colour, default, V(0, 1.2f, 0))));

    public static Prop Sandcastle(int sand = Paint.Sand) => new($"sandcastle-{sand:x}", 2, r =>
    {
        var castle = Piece();
        castle.Add(Box(3.4f, 1.3f, 3, 0.86f).Move(0, -0.2f, 0), Dye.Fade(Tone(sand, -0.18f), sand, default, V(0, 1, 0)));
        for (int i = 0; i < 5; i++)
        {
            float x = i == 4 ? 0 : (i % 2 * 2 - 1) * 1.55f, z = i == 4 ? 0.2f : (i / 2 * 2 - 1) * 1.3f, high = i == 4 ? 3.2f : r.Between(1.7f, 2.2f), wide = i == 4 ? 0.85f : 0.62f;
            castle.Add(Forms.Lathe([new(wide * 1.2f, -0.2f), new(wide, high), new(wide * 1.2f, high + 0.1f), new(wide * 1.15f, high + 0.35f)], 9).Move(x, 0, z), Dye.Fade(Tone(sand, -0.15f), Tone(sand, 0.1f), default, V(0, high, 0)));
            castle.Add(Cone(wide * 0.95f, wide * 1.3f, 8).Move(x, high + 0.32f, z), Tone(sand, 0.04f));
        }
        castle.Add(Pole(0.05f, 1, 1, 4).Move(0, 4.4f, 0.2f), Paint.DarkWood).Add(Forms.Sheet(2, 1, 0.06f, (u, v) => V(u * 0.9f, 5.4f - v * 0.55f * (1 - u * 0.9f), 0.2f)), Paint.Tomato);
        return castle.Add(Forms.Lathe([new(0.42f, 0), new(0.42f, 0.5f), new(0, 0.9f)], 7).Stretch(1, 1, 0.2f).Move(0, 0, -1.45f), Paint.DarkWood);
    });

    public static Prop Parasol(int cloth, int stripe = Paint.Cream) => new($"parasol-{cloth:x}-{stripe:x}", 2, r =>
    {
        var parasol = Piece();
        parasol.Add(Pole(0.1f, 4, 1, 6).Move(0, -0.4f, 0), Paint.Cream);
        for (int i = 0; i < 10; i++)
        {
            float a = i * MathF.Tau / 10, b = (i + 1) * MathF.Tau / 10;
            Vector3 At(float turn, float reach, float y) => V(MathF.Cos(turn) * reach, y, MathF.Sin(turn) * reach);
            parasol.Add(Solid.Smooth([V(0, 4.1f, 0), At(a, 1.3f, 3.75f), At(b, 1.3f, 3.75f), At(a, 2.3f, 2.95f), At(b, 2.3f, 2.95f)], [0, 2, 1, 1, 2, 4, 1, 4, 3, 0, 1, 2, 1, 4, 2, 1, 3, 4]), i % 2 == 0 ? cloth : stripe);
        }
        return parasol.Add(Box(1.4f, 0.06f, 2.6f).Turn(default, 0, 20, 0).Move(1.6f, 0.03f, -0.6f), cloth);
    })
    { Bend = p => V(p.X + p.Y * 0.13f, p.Y, p.Z) };

    /// <summary>Pulled up on the shore, or afloat where the land is low.</summary>
    public static Prop Boat(int paint, int trim = Paint.Cream) => new($"boat-{paint:x}-{trim:x}", 2, r =>
    {
        var boat = Piece();
        Vector3 Hull(float u, float v)
        {
            float along = u * 2 - 1, wide = 1.1f * (1 - along * along * 0.85f), turn = (v - 0.5f) * MathF.PI;
            return V(MathF.Sin(turn) * wide, 0.95f - MathF.Cos(turn) * 0.95f + along * along * 0.5f, along * 2.5f);
        }
        boat.Add(Forms.Sheet(8, 6, 0.16f, Hull), new Dye(p => Dye.ToVector(p.Y > 0.75f ? trim : paint)));
        boat.Add(Box(1.7f, 0.12f, 0.45f).Move(0, 0.62f, 0.7f) + Box(1.7f, 0.12f, 0.45f).Move(0, 0.62f, -0.8f), 0xa8744c);
        if (r.Next(2) == 0) boat.Add(Pole(0.1f, 3.6f, 0.7f, 6).Move(0, 0.1f, 0.2f), 0xa8744c).Add(Forms.Sheet(3, 4, 0.06f, (u, v) => V(0.15f + u * 1.7f * v, 3.5f - v * 2.5f, 0.2f + MathF.Sin(u * 3) * 0.2f)), trim);
        return boat;
    });

    /// <summary>Posts of an old pier.</summary>
    public static Prop Mooring(int wood = 0x8a6a5a) => new($"mooring-{wood:x}", 3, r =>
    {
        var posts = Piece();
        for (int i = 0; i < 3; i++)
        {
            float high = r.Between(1.2f, 2.4f);
            posts.Add(Pole(0.32f, high + 1.6f, 0.92f, 7).Turn(default, r.Between(-5, 5), 0, r.Between(-5, 5)).Move(i * 0.75f, -1.6f, i % 2 * 0.6f), Dye.Fade(Tone(wood, -0.25f), wood, default, V(0, high, 0)));
            posts.Add(Forms.Tube(0.36f, 0.36f, 0.2f, 0.08f, 7).Move(i * 0.75f, high * 0.6f, i % 2 * 0.6f), 0xf0dcb0);
        }
        return posts;
    });

    public static Prop Snowman(int scarf = Paint.Tomato) => new($"snowman-{scarf:x}", 2, r =>
    {
        var man = Piece();
        man.Add(Clay.Join(Shapes.Ball(V(0, 0.8f, 0), V(1.15f, 1.05f, 1.15f)), Shapes.Ball(V(0, 2.25f, 0), 0.82f), Shapes.Ball(V(0, 3.35f, 0), 0.6f)), Dye.Fade(0xc4d8f4, Paint.Blank, default, V(0, 2.5f, 0)), cell: 0.3f);
        man.Add(Forms.Tube(0.62f, 0.6f, 0.28f, 0.14f, 10).Move(0, 2.78f, 0), scarf).Add(Cone(0.12f, 0.7f, 6).Turn(default, -90, 0, 0).Move(0, 3.35f, -0.5f), 0xff8a3d);
        foreach (int side in (int[])[-1, 1])
        {
            man.Add(Forms.Dome(0.09f, 0.07f, 5).Turn(default, -90, 0, 0).Move(side * 0.2f, 3.55f, -0.54f), Paint.Black);
            man.Add(Beam(V(side * 0.7f, 2.4f, 0), V(side * 1.7f, 2.9f + side * 0.2f, -0.2f), 0.1f, 0.1f), Paint.DarkWood);
        }
        for (int i = 0; i < 2; i++) man.Add(Forms.Dome(0.1f, 0.07f, 5).Turn(default, -90, 0, 0).Move(0, 2.05f + i * 0.4f, -0.8f), Paint.Black);
        return man.Add(Forms.Lathe([new(0.72f, 0), new(0.45f, 0.06f), new(0.42f, 0.65f), new(0, 0.68f)], 10).Turn(default, 0, 0, r.Between(-10, 10)).Move(0, 3.82f, 0), 0x4a4258);
    })
    { IsLookalike = true };

    private static Sculpture Piece() => new() { Cell = 0.3f, Tolerance = 0.04f, ShadeReach = 1.2f, Shade = 0.8f };
}
