/*
 * Models a drum-shaped stand as one mesh: a lathed shell, a skin, two hoops and fourteen slanting
 * cords. Everything is measured down from the skin, so what stands on it can be placed at height
 * 0.
 */
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town;

/// <summary>The drum on which a knight is looked at. Its skin is at height 0.</summary>
internal static class Podium
{
    private const float Radius = 1.75f, Height = 0.62f;

    public static Recipe Recipe { get; } = new("town-podium", () =>
    {
        var s = new Sculpture { ShadeReach = 0.5f };
        var shell = Forms.Lathe([new(Radius - 0.1f, -Height), new(Radius, -Height / 2), new(Radius - 0.1f, -0.04f)], 28);
        // The pole is 0.06 tall and lowered by as much, which brings its top to 0.
        var skin = Pole(Radius - 0.12f, 0.06f, 1, 28).Move(0, -0.06f, 0);
        s.Add(shell, 0xd8403c);
        s.Add(skin, Paint.Cream);
        foreach (float y in (float[])[-Height - 0.04f, -0.16f])
        {
            var hoop = Forms.Tube(Radius + 0.03f, Radius + 0.03f, 0.2f, 0.14f, 28).Move(0, y, 0);
            s.Add(hoop, Paint.Gold);
        }
        for (int i = 0; i < 14; i++)
        {
            var top = OnCircle(MathF.Tau * i / 14, Radius, -0.12f);
            // The lower end lies half a step farther round, about 13 degrees, which gives the cord
            // its slant.
            var bottom = OnCircle(MathF.Tau * (i + 0.5f) / 14, Radius, -Height + 0.1f);
            var cord = Beam(top, bottom, 0.05f, 0.05f);
            s.Add(cord, Paint.Cream);
        }
        return s.Make();
    });
}
