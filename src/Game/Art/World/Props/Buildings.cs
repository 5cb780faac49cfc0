using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World.Props;

internal static class Buildings
{
    private const int Timber = Paint.DarkWood;

    /// <summary>A cottage with a steep roof, its door to the road.</summary>
    /// <param name="lean">How crooked it has grown.</param>
    public static Prop Cottage(int wall, int roof, float lean = 0.04f) => new($"cottage-{wall:x}-{roof:x}-{lean}", 3, (r, light) =>
    {
        var house = House();
        float wide = r.Between(4.6f, 5.6f), high = r.Between(3, 3.8f), deep = 4.6f, top = r.Between(2.8f, 3.6f);

        var walls = Box(wide, high + 0.5f, deep).Move(0, -0.5f, 0);
        var gable = Gable(wide * 0.98f, top * 0.94f, deep - 0.1f).Move(0, high, 0);
        house.Add(walls, Upward(Tone(wall, -0.15f), wall, high));
        house.Add(gable, wall);

        foreach (int side in BothSides)
        {
            var slope = Beam(V(side * (wide / 2 + 0.75f), high - 0.55f, 0), V(-side * 0.1f, high + top + 0.12f, 0), 0.34f, deep + 1.1f);
            var cornerPost = Box(0.3f, high, 0.3f).Move(side * (wide / 2 - 0.05f), 0, -deep / 2);
            house.Add(slope, Upward(Tone(roof, -0.18f), Tone(roof, 0.08f), high, high + top));
            house.Add(cornerPost, Timber);
        }

        var crossbeam = Box(wide + 0.1f, 0.28f, 0.3f).Move(0, high - 0.1f, -deep / 2);
        var door = Forms.Lathe([new(0.62f, 0), new(0.62f, 1.5f), new(0.4f, 2), new(0, 2.1f)], 8).Stretch(1, 1, 0.25f).Move(-wide * 0.18f, 0, -deep / 2);
        var chimney = Box(0.9f, 2.4f, 0.9f, 0.9f).Move(wide * 0.28f, high + top * 0.2f, 0.6f);
        house.Add(crossbeam, Timber);
        house.Add(door, Tone(Timber, 0.1f));
        house.Add(chimney, Paint.Stone);

        Window(house, light, wide * 0.26f, 1.5f, -deep / 2);
        Window(house, light, 0, high + 0.7f, -deep / 2);
        return house;
    })
    {
        Bend = p => V(p.X + MathF.Sin(p.Y * 0.55f) * lean * p.Y, p.Y, p.Z),
        Glow = 5,
    };

    public static Prop Windmill(int wall, int roof, int cloth = Paint.Cream) => new($"windmill-{wall:x}-{roof:x}", 1, (_, light) =>
    {
        var tower = Forms.Lathe([new(3, -0.6f), new(2.7f, 1), new(1.8f, 8), new(1.9f, 8.3f)], 10);
        var cap = Forms.Lathe([new(2.45f, 8), new(2.2f, 8.7f), new(1.1f, 10.4f), new(0, 11)], 10);
        var gallery = Forms.Lathe([new(3.15f, 2.7f), new(3.15f, 3), new(2.3f, 3.05f)], 10);
        var door = Forms.Lathe([new(0.8f, 0), new(0.8f, 1.7f), new(0.5f, 2.2f), new(0, 2.3f)], 8).Stretch(1, 1, 0.3f).Move(0, 0, -2.75f);
        var axle = Pole(0.3f, 1.6f).Turn(default, -90, 0, 0).Move(0, 8.9f, -1.2f);
        var mill = House()
            .Add(tower, Upward(Tone(wall, -0.15f), wall, 7))
            .Add(cap, Upward(Tone(roof, -0.15f), Tone(roof, 0.1f), 8, 11))
            .Add(gallery, Timber)
            .Add(door, Timber)
            .Add(axle, Timber);
        Window(mill, light, 0, 5.4f, -2.1f);
        return mill;
    })
    { Wheel = new($"sails-{cloth:x}", V(0, 8.9f, -2.8f), 34, () => Sails(cloth)) };

    /// <summary>A round tower under a pointed roof, or with a crown of stones.</summary>
    public static Prop Tower(int wall, int? roof, float high = 11) => new($"tower-{wall:x}-{roof:x}-{high}", 3, (r, light) =>
    {
        float top = high * r.Between(0.8f, 1.1f), wide = r.Between(1.9f, 2.4f);
        var shaft = Forms.Lathe(
            [new(wide * 1.25f, -0.6f), new(wide, 1.4f), new(wide * 0.92f, top - 1), new(wide * 1.2f, top - 0.4f), new(wide * 1.2f, top + 0.3f)], 11);
        var tower = House().Add(shaft, Upward(Tone(wall, -0.2f), Tone(wall, 0.05f), top));

        if (roof is { } tiles)
        {
            var spire = Forms.Lathe([new(wide * 1.45f, top + 0.2f), new(wide * 0.75f, top + 2.2f), new(0, top + 5.2f)], 11);
            var flag = Forms.Sheet(3, 1, 0.08f, (u, v) => V(u * 1.3f, top + 6.3f - v * 0.8f + MathF.Sin(u * 4) * 0.12f, 0));
            var flagpole = Pole(0.07f, 1.6f, 1, 5).Move(0, top + 4.9f, 0);
            tower.Add(spire, Upward(Tone(tiles, -0.2f), Tone(tiles, 0.12f), top, top + 5));
            tower.Add(flag, Paint.Gold);
            tower.Add(flagpole, Timber);
        }
        else
        {
            var battlement = Box(wide * 0.55f, 0.9f, 0.5f).Move(0, top + 0.2f, wide * 1.02f);
            for (int i = 0; i < 6; i++) tower.Add(battlement.Turn(default, 0, i * 60, 0), wall);
        }

        for (int i = 0; i < 2; i++) Window(tower, light, (i - 0.5f) * 0.9f, top * (0.35f + i * 0.28f), -wide * 0.98f);
        return tower;
    });

    /// <summary>Five units of a high wall whose face looks to the right, with a buttress.</summary>
    public static Prop Bulwark(int stone, float high = 10) => new($"bulwark-{stone:x}-{high}", 3, r =>
    {
        var masonry = Box(2.4f, high + 0.6f, 5.2f, 0.94f).Move(0, -0.6f, 2.5f);
        var buttress = Box(1, high * 0.86f, 1.1f, 0.8f).Move(1.3f, -0.3f, 0.2f);
        var wall = House()
            .Add(masonry, Upward(Tone(stone, -0.25f), stone, high))
            .Add(buttress, Tone(stone, 0.1f));

        var battlement = Box(2.6f, 0.9f, 1.3f);
        for (int i = 0; i < 2; i++) wall.Add(battlement.Move(0, high - 0.1f, 1.3f + i * 2.5f), Tone(stone, 0.08f));

        for (int i = 0; i < 5; i++)
        {
            var brick = Box(0.24f, 0.5f, r.Between(0.8f, 1.3f)).Move(1.18f - 0.05f * i * 0.1f, high * (0.1f + i * 0.15f), r.Between(1.3f, 4.3f));
            wall.Add(brick, Tone(stone, r.Between(-0.18f, 0.12f)));
        }
        return wall;
    });

    /// <summary>A shut gate under battlements, on a lawn that its road crosses.</summary>
    public static Prop Gatehouse(int stone, int banner) => new($"gatehouse-{stone:x}-{banner:x}", 1, _ =>
    {
        const int grass = 0x78a060, road = 0xe0d0bc, oak = Paint.Bronze;
        const float wide = 2.5f, shoulder = 3.2f, high = 8, front = -1.5f;

        var lawn = Forms.Lathe([new(0, -1), new(14.2f, -1), new(14.6f, -0.5f), new(14.2f, 0), new(0, 0)], 28).Stretch(1, 1, 0.48f);
        var slab = Box(1.55f, 0.3f, 1.5f);
        var gate = House().Add(lawn, grass);
        for (int i = 0; i < 9; i++) gate.Add(slab.Move((i % 3 - 1) * 1.7f, -0.15f, front - 1 - i / 3 * 1.65f), Tone(road, i % 2 * -0.08f));

        var masonry = Box(9, high, 3);
        var battlement = Box(1.5f, 1.1f, 3.2f);
        gate.Add(masonry, Upward(Tone(stone, -0.22f), stone, high));
        for (int i = -1; i <= 1; i++) gate.Add(battlement.Move(i * 2.5f, high - 0.1f, 0), Tone(stone, 0.08f));

        for (int i = 0; i < 6; i++)
        {
            float x = (i - 2.5f) * wide / 3;
            var plank = Box(wide / 3 - 0.06f, shoulder + MathF.Sqrt(wide * wide - x * x), 0.4f).Move(x, 0, front);
            gate.Add(plank, Tone(oak, i % 2 * -0.14f));
        }
        var band = Box(wide * 2, 0.36f, 0.6f);
        for (int i = 0; i < 2; i++) gate.Add(band.Move(0, 1 + i * 2.3f, front), Paint.Iron);

        var archStone = Box(1.05f, 0.9f, 0.9f).Move(0, wide - 0.1f, 0);
        for (int i = 0; i <= 8; i++) gate.Add(archStone.Turn(default, 0, 0, i * 22.5f - 90).Move(0, shoulder, front), Tone(stone, 0.2f));
        foreach (int side in BothSides)
        {
            var jamb = Box(0.9f, shoulder - 0.5f, 0.9f).Move(side * (wide + 0.35f), 0, front);
            var handle = Box(0.36f, 0.6f, 0.7f).Move(side * 0.4f, 2, front);
            gate.Add(jamb, Tone(stone, 0.2f));
            gate.Add(handle, Paint.Gold);
        }

        var cloth = Box(6.4f, 0.9f, 0.3f).Move(0, high - 1.2f, front);
        var crest = Box(0.9f, 0.9f, 0.5f).Move(0, -0.45f, 0).Turn(default, 0, 0, 45).Move(0, high - 0.75f, front);
        gate.Add(cloth, banner);
        return gate.Add(crest, Paint.Gold);
    });

    /// <summary>A gate over nothing but itself, for ruins and parks.</summary>
    public static Prop Arch(int stone, float size = 1) => new($"arch-{stone:x}-{size}", 2, r =>
    {
        var arch = House();
        float high = 4.4f * size, wide = 1.9f * size;
        foreach (int side in BothSides)
        {
            float tall = side > 0 && r.Next(2) == 0 ? high * 0.7f : high;
            var pillar = Box(1.1f * size, tall + 0.5f, 1.1f * size, 0.92f).Move(side * wide, -0.5f, 0);
            arch.Add(pillar, Upward(Tone(stone, -0.2f), stone, high));
        }

        var lintel = Box(wide * 2 + 1.5f * size, 0.9f * size, 1.25f * size).Turn(default, 0, 0, r.Between(-2, 2)).Move(0, high, 0);
        return arch.Add(lintel, Tone(stone, 0.08f));
    });

    /// <summary>A striped stall or tent.</summary>
    public static Prop Tent(int cloth, int stripe) => new($"tent-{cloth:x}-{stripe:x}", 2, r =>
    {
        const int stripes = 12;
        var tent = House();
        float wide = r.Between(2.4f, 2.9f), high = r.Between(2.4f, 2.8f);
        for (int i = 0; i < stripes; i++)
        {
            float from = i * MathF.Tau / stripes, to = (i + 1) * MathF.Tau / stripes;
            int colour = i % 2 == 0 ? cloth : stripe;
            var wall = Panel(from, to, new(wide, -0.2f), new(wide * 1.06f, high));
            var roof = Panel(from, to, new(wide * 1.2f, high - 0.35f), new(0.05f, high + 2.3f));
            tent.Add(wall, colour);
            tent.Add(roof, Tone(colour, 0.06f));
        }

        var flagpole = Pole(0.08f, 1.5f, 1, 5).Move(0, high + 2, 0);
        var pennant = Forms.Sheet(3, 1, 0.08f, (u, v) => V(u * 1.2f, high + 3.4f - v * 0.7f * (1 - u * 0.8f) + MathF.Sin(u * 4) * 0.1f, 0));
        tent.Add(flagpole, Timber);
        return tent.Add(pennant, stripe);
    });

    private static Sculpture House() => new() { Cell = 0.5f, Tolerance = 0.06f, ShadeReach = 1.8f, Shade = 0.8f };

    private static Sculpture Sails(int cloth)
    {
        var arm = Box(0.24f, 5.4f, 0.2f) + Box(0.14f, 0.5f, 0.1f).Move(0, 5.2f, 0);
        var sail = Box(1.5f, 4, 0.1f, 1.1f).Move(0.8f, 1.2f, 0.08f);
        var hub = Forms.Dome(0.5f, 0.4f, 8).Turn(default, -90, 0, 0);

        var sails = House();
        for (int i = 0; i < 4; i++)
        {
            sails.Add(arm.Turn(default, 0, 0, i * 90 + 12), Timber);
            sails.Add(sail.Turn(default, 0, 0, i * 90 + 12), Upward(Tone(cloth, -0.1f), cloth, 5));
        }
        return sails.Add(hub, Paint.Tomato);
    }

    private static void Window(Sculpture house, Sculpture light, float x, float y, float z)
    {
        var frame = Box(1, 1.1f, 0.24f).Move(x, y - 0.4f, z);
        var pane = Box(0.74f, 0.84f, 0.3f).Move(x, y - 0.27f, z);
        house.Add(frame, Paint.Cream);
        light.Add(pane, Paint.Lamplight);
    }

    /// <summary>Cloth between two turns about the upright; its lower and upper edge are each a radius and a height.</summary>
    private static Solid Panel(float from, float to, Vector2 low, Vector2 high) => Solid.Smooth(
        [OnCircle(from, low.X, low.Y), OnCircle(to, low.X, low.Y), OnCircle(to, high.X, high.Y), OnCircle(from, high.X, high.Y)],
        [0, 2, 1, 0, 3, 2]);
}
