/*
 * Shapes four round models and hangs them up to turn. Each recipe builds its model about the z
 * axis with an outer radius of about 1, so that the size given to Add serves as the radius. Add
 * places a hub, puts the wheel with its renderer below it and hands the speed to a Mill.
 */
using Drumroad.Game.Art.World;
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town;

/// <summary>Parts that turn for ever about their z axis.</summary>
internal static class Wheels
{
    public static Recipe Spoked { get; } = new("town-wheel-spoked", () =>
    {
        var wheel = new Sculpture { ShadeReach = 0.4f };
        // Round forms are made upright: the turn lays their axis along z, and the move back by
        // half their length, here of 0.24, centres them on the hub.
        var rim = Forms.Tube(1, 1, 0.24f, 0.16f, 18).Turn(default, 90, 0, 0).Move(0, 0, -0.12f);
        wheel.Add(rim, Paint.DarkWood);
        for (int i = 0; i < 6; i++)
        {
            // A box stands on its base, so each spoke reaches from the middle out to 0.9, into the
            // rim; six steps of 60 degrees fill the circle.
            var spoke = Box(0.12f, 0.9f, 0.12f).Turn(default, 0, 0, i * 60);
            wheel.Add(spoke, Paint.Wood);
        }

        var hub = Pole(0.2f, 0.36f, 1, 10).Turn(default, 90, 0, 0).Move(0, 0, -0.18f);
        wheel.Add(hub, Paint.Iron);
        return wheel.Make();
    });

    public static Recipe Saw { get; } = new("town-wheel-saw", () =>
    {
        var blade = new Sculpture { ShadeReach = 0.3f };
        var teeth = FlatStar(18, 1, 0.86f, 0.04f);
        var hub = Pole(0.18f, 0.24f, 1, 10).Turn(default, 90, 0, 0).Move(0, 0, -0.12f);
        blade.Add(teeth, Paint.Steel);
        blade.Add(hub, Paint.Iron);
        return blade.Make();
    });

    public static Recipe Grindstone { get; } = new("town-wheel-stone", () =>
    {
        var s = new Sculpture { ShadeReach = 0.3f };
        var stone = Pole(1, 0.5f, 1, 18).Turn(default, 90, 0, 0).Move(0, 0, -0.25f);
        var axle = Box(0.24f, 0.24f, 0.7f).Move(0, -0.12f, 0);
        // Sits off the middle, so that a plain round stone is seen to turn, and at 0.52 it is
        // deeper than the stone's 0.5, which lets it show on both faces.
        var mark = Box(0.14f, 0.3f, 0.52f).Move(0, 0.5f, 0);
        s.Add(stone, 0xbdb4cc);
        s.Add(axle, Paint.Iron);
        s.Add(mark, 0x9a90ac);
        return s.Make();
    });

    /// <summary>A ring with a planet on it.</summary>
    public static Recipe Orbit { get; } = new("town-wheel-orbit", () =>
    {
        var s = new Sculpture { Cell = 0.06f, ShadeReach = 0.2f };
        // The profile already lies evenly about height 0, so no move follows the turn.
        var ring = Forms.Lathe([new(0.97f, -0.02f), new(1, 0), new(0.97f, 0.02f), new(0.94f, 0)], 30, ring: true).Turn(default, 90, 0, 0);
        var planet = Shapes.Ball(new(0.97f, 0, 0), 0.13f);
        // Lies on the ring too: the root of 0.7² + 0.68² is about 0.98.
        var moon = Shapes.Ball(new(-0.7f, 0.68f, 0), 0.08f);
        s.Add(ring, Paint.Gold);
        s.Add(planet, 0x6fc0f0);
        s.Add(moon, 0xff8a7a);
        return s.Make();
    });

    public static IEnumerable<Recipe> Recipes => [Spoked, Saw, Grindstone, Orbit];

    /// <param name="speed">In degrees a second.</param>
    public static SceneObject Add(SceneObject parent, Vector3 place, float size, float speed, Recipe recipe)
    {
        // Place and size stay on the hub, which leaves the wheel's own transform free for turning.
        // Callers get the wheel, not the hub.
        var hub = new SceneObject("hub", parent) { LocalPosition = place, LocalScale = new(size) };
        var wheel = new SceneObject("wheel", hub);
        wheel.Add(new MeshRenderer { Recipe = recipe });
        wheel.Add(new Mill { Speed = speed });
        return wheel;
    }
}
