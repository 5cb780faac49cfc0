namespace Drumroad.Game.App;

/// <summary>Every scene's root of widgets: tagged "pack_ui", its camera the first child.</summary>
public sealed class UiRoot : Component
{
    private const uint GuiMask = 1u << Layers.Gui | 1u << Layers.GuiSystem;
    private const uint LockedMask = 1u << Layers.GuiSystem;

    private static SceneObject? current;

    private UiCamera camera = null!;

    public static SceneObject Build()
    {
        var root = new SceneObject("ui") { Tag = "pack_ui", Layer = Layers.Gui };
        var camera = new SceneObject("camera", root).Add(new UiCamera { EventMask = GuiMask });
        root.Add(new UiRoot { camera = camera });
        return root;
    }

    /// <summary>The object that all widgets of the scene hang below.</summary>
    public static SceneObject? GetRootUI() => current.IsAlive() ? current : current = World.Current.FindTag("pack_ui");

    /// <summary>Puts the widgets before or behind other cameras.</summary>
    public static void SetUIcamLayer(int layer)
    {
        if (GetRootUI()?.GetComponent<UiRoot>() is { } root) root.camera.Depth = layer;
    }

    // Presses are taken at the beginning of the next frame.
    protected override void LateUpdate() => camera.EventMask = InputLock.IsOn ? LockedMask : GuiMask;
}
