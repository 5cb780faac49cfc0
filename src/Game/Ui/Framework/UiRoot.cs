namespace Drumroad.Game.Ui.Framework;

/// <summary>Every scene's root of widgets: tagged "pack_ui", its camera the first child.</summary>
public static class UiRoot
{
    public static SceneObject Build()
    {
        var root = new SceneObject("ui") { Tag = "pack_ui", Layer = Layers.Gui };
        new SceneObject("camera", root).Add(new UiCamera { EventMask = 1u << Layers.Gui | 1u << Layers.GuiSystem });
        return root;
    }
}
