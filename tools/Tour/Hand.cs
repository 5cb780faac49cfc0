using System.Numerics;
using System.Diagnostics;
using System.Globalization;
using Drumroad.Game.App;

namespace Drumroad.Tour;

/// <summary>A real mouse and keyboard on the game's window.</summary>
internal static class Hand
{
    public static bool IsIn(string scene) => World.Current.SceneName == scene && !GameManager.Instance.loadSceneOn;

    /// <summary>Presses the first of these buttons that is within reach; false when none is.</summary>
    public static bool Press(params string[] buttons)
    {
        if (buttons.Select(PlaceOf).FirstOrDefault(found => found is not null) is not { } place) return false;
        PressAt(place.X, place.Y);
        return true;
    }

    /// <summary>Where a press finds the button whose path ends so; null while it is hidden, covered or locked.</summary>
    public static Vector2? PlaceOf(string button)
    {
        var shown = World.Current.Roots.SelectMany(root => root.GetComponentsBelow<Button>()).Where(found => found.IsShown);
        foreach (var o in shown.Select(found => found.Object).Where(o => $"{o}".EndsWith("/" + button, StringComparison.Ordinal)))
        {
            if (CameraOf(o) is not { } camera) continue;
            var place = Vector2.Transform(new(o.Position.X, o.Position.Y), camera.View);
            if (Touch.Find(place)?.Object == o) return place;
        }
        return null;
    }

    /// <summary>Presses a place of the canvas.</summary>
    public static void PressAt(float x, float y)
    {
        var pixels = Canvas.ToPixels(new(x, y));
        Do($"search --name ^Drumroad$ mousemove --window %1 {Round(pixels.X)} {Round(Screen.Height - pixels.Y)}");
        Do("click 1");
    }

    public static void Back() => Do("key Escape");

    private static UiCamera? CameraOf(SceneObject o)
    {
        for (var above = o.Parent; above is not null; above = above.Parent)
            foreach (var child in above.Children)
                if (child.GetComponent<UiCamera>() is { } camera) return camera;
        return null;
    }

    private static string Round(float pixels) => MathF.Round(pixels).ToString(CultureInfo.InvariantCulture);

    /// <summary>The frame waits for it, so that press and release both fall between two frames.</summary>
    private static void Do(string command)
    {
        using var xdotool = Process.Start("xdotool", command.Split(' '));
        xdotool.WaitForExit();
    }
}
