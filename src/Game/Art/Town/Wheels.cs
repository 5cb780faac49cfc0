using Drumroad.Game.Art.World;
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town;

/// <summary>Parts that turn for ever about their z axis.</summary>
internal static class Wheels
{
    public static Recipe Spoked { get; } = new("town-wheel-spoked", () =>
    {
        var wheel = new Sculpture { ShadeReach = 0.4f };
        wheel.Add(Forms.Tube(1, 1, 0.24f, 0.16f, 18).Turn(default, 90, 0, 0).Move(0, 0, -0.12f), Paint.DarkWood);
        for (int i = 0; i < 6; i++) wheel.Add(Box(0.12f, 0.9f, 0.12f).Turn(default, 0, 0, i * 60), Paint.Wood);
        return wheel.Add(Pole(0.2f, 0.36f, 1, 10).Turn(default, 90, 0, 0).Move(0, 0, -0.18f), Paint.Iron).Make();
    });

    /// <summary>A saw's blade, or a grindstone without teeth.</summary>
    public static Recipe Saw { get; } = new("town-wheel-saw", () =>
    {
        var blade = new Sculpture { ShadeReach = 0.3f };
        blade.Add(Forms.Loft(Forms.Star(18, 1, 0.86f), (1, 0.04f), (1, -0.04f)), Paint.Steel);
        return blade.Add(Pole(0.18f, 0.24f, 1, 10).Turn(default, 90, 0, 0).Move(0, 0, -0.12f), Paint.Iron).Make();
    });

    public static Recipe Grindstone { get; } = new("town-wheel-stone", () =>
        new Sculpture { ShadeReach = 0.3f }
            .Add(Pole(1, 0.5f, 1, 18).Turn(default, 90, 0, 0).Move(0, 0, -0.25f), 0xbdb4cc)
            .Add(Box(0.24f, 0.24f, 0.7f).Move(0, -0.12f, 0), Paint.Iron)
            .Add(Box(0.14f, 0.3f, 0.52f).Move(0, 0.5f, 0), 0x9a90ac).Make());

    /// <summary>A ring with a planet on it.</summary>
    public static Recipe Orbit { get; } = new("town-wheel-orbit", () =>
        new Sculpture { Cell = 0.06f, ShadeReach = 0.2f }
            .Add(Forms.Lathe([new(0.97f, -0.02f), new(1, 0), new(0.97f, 0.02f), new(0.94f, 0)], 30, ring: true).Turn(default, 90, 0, 0), Paint.Gold)
            .Add(Shapes.Ball(new(0.97f, 0, 0), 0.13f), 0x6fc0f0).Add(Shapes.Ball(new(-0.7f, 0.68f, 0), 0.08f), 0xff8a7a).Make());

    public static IEnumerable<Recipe> Recipes => [Spoked, Saw, Grindstone, Orbit];

    /// <param name="speed">In degrees a second.</param>
    public static SceneObject Add(SceneObject parent, Vector3 place, float size, float speed, Recipe recipe, float facing = 0)
    {
        var hub = new SceneObject("hub", parent) { LocalPosition = place, LocalEuler = new(0, facing, 0), LocalScale = new(size) };
        var wheel = new SceneObject("wheel", hub);
        wheel.Add(new MeshRenderer { Recipe = recipe });
        wheel.Add(new Mill { Speed = speed });
        return wheel;
    }
}
