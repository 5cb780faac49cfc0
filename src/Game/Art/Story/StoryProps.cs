using Drumroad.Game.Art.Town;

namespace Drumroad.Game.Art.Story;

/// <summary>What stands in the town only while a story speaks of it.</summary>
internal static class StoryProps
{
    public static void Glitter(SceneObject props, Vector3 mine)
    {
        foreach (var place in (Vector3[])[new(-1.8f, 1.2f, 2), new(0, 3.4f, 2), new(1.8f, 1.8f, 2)])
        {
            Breath.Glints(props, mine + place, 2);
            Breath.Halo(props, mine + place, 3);
        }
    }

    public static void MoonInThePond(SceneObject props, float x)
    {
        var moon = PaperMoon.Make(props, new(x, .16f, -8.2f), 1.5f);
        moon.LocalEuler = new(-90, 0, 0);
        moon.LocalScale *= new Vector3(1, 1.45f, 1);
    }

    public static void MoonAtTheWindow(SceneObject props) => PaperMoon.Make(props, new(16.7f, 7.4f, -13), 1.5f);

    /// <summary>From the gate, the sky's own moon is behind the house.</summary>
    public static void MoonOverTheGate(SceneObject props) => PaperMoon.Make(props, new(46, 17.2f, -30), 3);
}
