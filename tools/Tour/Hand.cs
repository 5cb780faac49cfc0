using System.Numerics;
using System.Diagnostics;
using System.Globalization;
using Drumroad.Game.App;

namespace Drumroad.Tour;

/// <summary>A real mouse and keyboard on the game's window.</summary>
internal static class Hand
{
    public static bool IsIn(string scene) => World.Current.SceneName == scene && !GameManager.Instance.loadSceneOn;

    /// <summary>Presses a shown button; false when there is none of that name.</summary>
    public static bool Press(string button)
    {
        foreach (var found in World.Current.Roots.SelectMany(r => r.GetComponentsBelow<Button>()))
            if (found.IsShown && found.Object.Name == button && CameraOf(found.Object) is { } camera)
            {
                var place = Vector2.Transform(new(found.Object.Position.X, found.Object.Position.Y), camera.View);
                PressAt(place.X, place.Y);
                return true;
            }
        return false;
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
