/*
 * Adds the chest emblem and the one piece of gear a design may carry over its clothes. PinBadge
 * decides for itself whether the chest has room, while AddExtra picks a builder by design.Extra.
 * Quiver, bandolier and baldric share Strap, which carves its band out of the trunk's own shape so
 * that it fits either build.
 */
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>What is pinned or strapped on over the clothes.</summary>
internal sealed partial class Tailor
{
    private void PinBadge()
    {
        bool isPlain = design.Pattern == Pattern.None && design.Rear != Rear.Wool;
        // A bow hangs over the spot at height 1.75, and these three tops have an opening or
        // crossing lapels there.
        bool hasRoom = design.Collar != Collar.Bow && design.Top is not (Top.Coat or Top.Kimono or Top.Vest);
        if (!isPlain || !hasRoom || design.Emblem == Emblem.None) return;
        // ReachTo measures the bare trunk, so the thickness of what is worn must be added, more
        // for a cuirass.
        float front = ReachTo(V(0, 1.75f, 0), Vector3.UnitZ) + (design.Top == Top.Cuirass ? .075f : .03f);
        body.Add(Badge.Of(design.Emblem, .15f).Move(0, 1.75f, front), design.Trim, KnightSkin.Chest);
    }

    private void AddExtra()
    {
        switch (design.Extra)
        {
            case Extra.Quiver: Quiver(); break;
            case Extra.Bandolier: Bandolier(); break;
            case Extra.Baldric: Strap(-1); break;
            case Extra.Pouch: Pouch(); break;
        }
    }

    private void Quiver()
    {
        const float lean = 24;
        var at = V(-.18f, 1.62f, -.50f);
        var quiver = Drum(at, .15f, .40f, .02f).Turn(at, 0, 0, lean);
        var rim = Drum(at + V(0, .36f, 0), .17f, .05f, .02f).Turn(at, 0, 0, lean);
        body.Add(quiver, design.Leather, KnightSkin.Chest);
        body.Add(rim, design.Trim, KnightSkin.Chest);
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.57f + .4f);
            var foot = V(sin * .07f, .35f, cos * .07f);
            var shaft = Forms.Strand([foot, foot + V(0, .25f, 0)], [.018f, .018f], 1, V(9, 0, 0), 4, 1);
            var fletching = Forms.Strand([foot + V(0, .12f, 0), foot + V(0, .22f, 0), foot + V(0, .36f, 0)], [0, .065f, .05f], .25f, V(9, 0, 0), 4, 3);
            // The arrow is built around the origin, turned there and only then moved, which gives
            // it the quiver's lean about the same pivot. Moved first, it would swing away from the
            // quiver.
            var arrow = (shaft + fletching).Turn(default, 0, 0, lean).Move(at);
            body.Add(arrow, i % 2 == 0 ? Paint.Ivory : design.Accent, KnightSkin.Chest);
        }
        Strap(1);
    }

    private void Bandolier()
    {
        Strap(1);
        for (int i = 0; i < 4; i++)
        {
            var cartridge = Limb(V(-.22f + i * .13f, 1.42f + i * .13f, .37f), V(-.24f + i * .13f, 1.50f + i * .13f, .40f), .04f, .035f);
            body.Add(cartridge, design.Trim, KnightSkin.Chest, cell: .025f);
        }
    }

    private void Pouch()
    {
        var at = V(.36f, 1.14f, .26f);
        var pouch = Block(at, V(.13f, .12f, .09f), .05f).Turn(at, 0, 45, 0);
        var button = Ball(V(.43f, 1.15f, .33f), .035f);
        body.Add(pouch, design.Leather, KnightSkin.Hips, cell: .035f);
        body.Add(button, design.Trim, KnightSkin.Hips, cell: .025f);
    }

    /// <summary>A strap from one shoulder to the other hip.</summary>
    private void Strap(int s)
    {
        // The slab is narrow across but deep from front to back, so the strap shows on chest and
        // back alike. With s = 1 it rises toward positive x, as the row of cartridges does; the
        // second block drops all below height 1.25.
        var slash = Block(V(0, 1.62f, 0), V(.065f, .9f, 1)).Turn(V(0, 1.62f, 0), 0, 0, -38 * s);
        var aboveBelt = Block(V(0, 1.75f, 0), V(1, .5f, 1));
        body.Add(trunk.Grow(.06f).Keep(slash, .015f).Keep(aboveBelt), design.Leather, KnightSkin.Torso);
    }
}
