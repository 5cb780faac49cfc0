/*
 * Models a potion kitchen that is furnished in five levels: cauldron, workbench, drying herbs,
 * lectern, and a great flask. Model picks one builder by level, and Lights and Enliven add light
 * and effects for levels 1 and 5 only. The cauldron, its fire, its light and its steam are all
 * placed from one shared point, whereas the flask's light and glints are written out in room
 * coordinates. An unlisted level adds nothing.
 */
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>Potions on the boil.</summary>
internal sealed class Kitchen : Building
{
    private const int Heather = 0x8a5fb0, Verdigris = 0x5ad0c0, Sap = 0x6fd070;
    /// <summary>
    /// The cauldron's centre at ground level. Moving it carries the vessel, brew, legs, logs, light
    /// and effects along, but not the shelf built in the same method.
    /// </summary>
    private static readonly Vector3 pot = V(1.5f, 0, 1.5f);
    /// <summary>
    /// Cauldron reads the five juices by index 0 to 4 and DryingHerbs takes the herbs modulo 4, so
    /// removing an entry from either would make those loops run past the end.
    /// </summary>
    private static readonly int[] juices = [Paint.Tomato, 0x5ab8f0, Paint.Gold, 0xa877e8, Sap], herbs = [0x6fae5a, 0xc78ad8, 0x8fc46a, 0xe8a04a];

    protected override string Name => "kitchen";

    protected override void Model(int level, Sculpture s, Sculpture lamps)
    {
        switch (level)
        {
            case 1: Cauldron(s); break;
            case 2: Workbench(s); break;
            case 3: DryingHerbs(s); break;
            case 4: Lectern(s); break;
            case 5: GreatFlask(s, lamps); break;
        }
    }

    protected override IEnumerable<(Vector3, float)> Lights(int level) => level switch
    {
        1 => [(pot + V(0, 0.5f, 0.6f), 5)],
        5 => [(V(-0.9f, 1.8f, -1.2f), 6)],
        _ => [],
    };

    protected override void Enliven(int level, SceneObject part)
    {
        if (level == 5) Breath.Glints(part, V(-0.9f, 2, -1.4f));
        if (level != 1) return;
        // Heights follow the cauldron: fire under its base at 0.5, bubbles just over the brew's
        // surface at 1.68 + 0.05 = 1.73, and smoke above the lip at 1.9.
        Breath.Fire(part, pot + V(0, 0.1f, 0.35f), 0.9f);
        Breath.Bubbles(part, pot + V(0, 1.75f, 0), 1, 0xb8f07a);
        Breath.Smoke(part, pot + V(0, 2.2f, 0), 0.8f);
    }

    private static void Cauldron(Sculpture s)
    {
        Vector2[] outside = [new(0.55f, 0.5f), new(1.05f, 0.8f), new(1.16f, 1.3f), new(0.95f, 1.75f)];
        Vector2[] lip = [new(1.05f, 1.9f), new(0.92f, 1.9f), new(0.84f, 1.7f)];
        // One continuous outline: up the outside, over the lip and down inside to radius 0.84. The
        // order matters, since the lathe joins neighbouring points. The brew's disc, at 0.88, is a
        // little wider than that opening, so its edge disappears into the wall.
        var cauldron = Forms.Lathe([.. outside, .. lip], 16).Move(pot.X, 0, pot.Z);
        var brew = Pole(0.88f, 0.05f, 1, 16).Move(pot.X, 1.68f, pot.Z);
        s.Add(cauldron, 0x4f4462);
        s.Add(brew, 0x8fe05a);
        // About 2.1 radians apart, a third of a circle. Each leg runs from radius 0.9 on the
        // ground to 0.7 under the belly, so it splays outwards.
        foreach (float turn in (float[])[0.5f, 2.6f, 4.7f])
        {
            var leg = Beam(pot + OnCircle(turn, 0.9f, 0), pot + OnCircle(turn, 0.7f, 0.8f), 0.18f, 0.18f);
            s.Add(leg, Paint.Iron);
        }
        for (int i = 0; i < 4; i++)
        {
            float cos = MathF.Cos(i * 0.8f), sin = MathF.Sin(i * 0.8f);
            // Subtracting a vector whose y is negative raises the far end as well, so both ends
            // lie at 0.14 * 0.95 = 0.133 and the log is level. Four steps of 0.8 radians nearly
            // fill the half turn after which logs would repeat.
            s.Log(pot + V(cos, 0.14f, sin) * 0.95f, pot - V(cos, -0.14f, sin) * 0.95f, 0.13f);
        }

        var shelf = Box(3.6f, 0.18f, 0.7f).Move(1.2f, 4.2f, -4.05f);
        s.Add(shelf, Paint.Wood);
        for (int i = 0; i < 5; i++) s.Bottle(-0.2f + i * 0.72f, 4.38f, -4, juices[i], 1.1f, i % 3);
    }

    private static void Workbench(Sculpture s)
    {
        var top = Box(3.4f, 0.24f, 1.3f).Move(-2.9f, 1.6f, -2.9f);
        s.Add(top, Paint.Wood);
        foreach (float x in (float[])[-4.4f, -1.4f])
        {
            var leg = Box(0.3f, 1.6f, 1.1f).Move(x, 0, -2.9f);
            s.Add(leg, Paint.DarkWood);
        }
        s.Bottle(-4.2f, 1.84f, -2.7f, Sap, 1.5f, 2);
        s.Bottle(-3.4f, 1.84f, -3.1f, 0xe87ab8, 1.2f, 1);

        var glassTube = Forms.Tube(0.05f, 0.05f, 1.1f, 0.03f, 6).Turn(default, 0, 0, -62).Move(-3.9f, 2.9f, -2.7f);
        // The bench's upper face is at 1.6 + 0.24 = 1.84. The pages start at 1.98, on top of the
        // 0.14 thick book, and share its 14 degree turn.
        var book = Box(0.9f, 0.14f, 0.66f).Turn(default, 0, 14, 0).Move(-2.2f, 1.84f, -2.7f);
        var pages = Box(0.84f, 0.1f, 0.6f).Turn(default, 0, 14, 0).Move(-2.2f, 1.98f, -2.7f);
        s.Add(glassTube, Paint.Snow);
        s.Add(book, Heather);
        s.Add(pages, Paint.Cream);
        s.Sack(-4.9f, 0, -1.4f, 0.85f, 0xb9d6a0, Heather);
    }

    private static void DryingHerbs(Sculpture s)
    {
        var rail = Box(6.4f, 0.18f, 0.16f).Move(0, 7.7f, -2.6f);
        s.Add(rail, Paint.DarkWood);
        for (int i = 0; i < 7; i++)
        {
            // Low is where the bunch is tied, and the thread fills the distance up to the rail at
            // 7.7. For i = 4 it is 6.5 - 0.25 = 6.25, with a thread of 1.45.
            float x = -2.9f + i * 0.96f, low = 6.5f - i % 3 * 0.25f;
            int herb = herbs[i % 4];
            var thread = Pole(0.03f, 7.7f - low, 1, 4).Move(x, low, -2.6f);
            var bunch = Forms.Lathe([new(0, -0.95f), new(0.34f, -0.6f), new(0.22f, -0.1f), new(0.05f, 0.05f)], 8).Move(x, low, -2.6f);
            s.Add(thread, Paint.Cream);
            s.Add(bunch, Dye.Fade(Tone(herb, 0.2f), Tone(herb, -0.2f), V(x, low - 1, 0), V(x, low, 0)));
        }

        var shelf = Box(3.6f, 0.18f, 0.7f).Move(1.2f, 5.7f, -4.05f);
        s.Add(shelf, Paint.Wood);
        // The shelf hangs 1.5 above the one in Cauldron, at the same x and z. Starting from i + 1
        // keeps the bottles' last argument out of step with that row.
        for (int i = 0; i < 4; i++) s.Bottle(i * 0.86f, 5.88f, -4, i % 2 == 0 ? Verdigris : Paint.Orange, 1.2f, (i + 1) % 3);
    }

    private static void Lectern(Sculpture s)
    {
        var stand = Forms.Lathe([new(0.7f, 0), new(0.3f, 0.3f), new(0.2f, 1.5f), new(0.4f, 1.8f)], 10).Move(4.2f, 0, -0.6f);
        var rest = Box(1.5f, 0.1f, 1.1f).Turn(default, 32, -12, 0).Move(4.2f, 1.95f, -0.6f);
        s.Add(stand, Paint.DarkWood);
        s.Add(rest, Paint.DarkWood);
        foreach (int side in BothSides)
        {
            // Shares the rest's two turns and adds 7 degrees of roll in opposite directions, so
            // the halves look like an open book.
            var page = Box(0.68f, 0.16f, 0.95f).Turn(default, 32, -12, side * 7).Move(4.2f + side * 0.35f, 2.08f, -0.55f);
            s.Add(page, Paint.Cream);
        }

        var jar = Forms.Lathe([new(0.6f, 0), new(0.66f, 0.6f), new(0.5f, 1), new(0.6f, 1.1f)], 12).Move(4.6f, 0, -2.9f);
        var contents = Pole(0.5f, 0.06f, 1, 12).Move(4.6f, 1.05f, -2.9f);
        s.Add(jar, Verdigris);
        s.Add(contents, 0x3a5a6a);
    }

    /// <summary>The big one, which nobody has dared to taste.</summary>
    private static void GreatFlask(Sculpture s, Sculpture lamps)
    {
        var stand = Forms.Lathe([new(1.2f, 0), new(1.2f, 0.4f), new(0.9f, 0.5f)], 16).Move(-0.9f, 0, -2.9f);
        var neck = Forms.Lathe([new(0.34f, 3), new(0.32f, 4), new(0.5f, 4.1f), new(0.5f, 4.3f)], 12).Move(-0.9f, 0, -2.9f);
        var cork = Pole(0.34f, 0.5f, 1, 9).Move(-0.9f, 4.3f, -2.9f);
        s.Add(stand, Paint.Gold);
        s.Add(neck, 0xe8f6ff);
        s.Add(cork, 0xc08a5a);

        var potion = Forms.Lathe([new(0.5f, 0.46f), new(1.3f, 1.1f), new(1.35f, 1.8f), new(0.9f, 2.6f), new(0.34f, 3.05f)], 16).Move(-0.9f, 0, -2.9f);
        var star = FlatStar(5, 0.5f, 0.24f, 0.1f).Move(-0.9f, 1.6f, -1.5f);
        // The potion itself forms the flask's belly and goes into lamps, while the stand, neck and
        // cork go into s. Its top at 3.05 reaches into the neck, which starts at 3 with the same
        // radius of 0.34.
        lamps.Add(potion, Upward(0xff7ad0, 0x8a7aff, 0.6f, 2.6f));
        s.Add(star, Paint.Gold);
    }
}
