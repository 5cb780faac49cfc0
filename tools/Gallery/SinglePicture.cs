using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Gallery;

/// <summary>"picture/icon_coin": any picture of the interface by its name.</summary>
internal static class SinglePicture
{
    [TemplateFamily("picture/")]
    private static SceneObject Build(string name)
    {
        var screen = Kit.Screen("picture");
        screen.Icon("icon", name, 0, 0, 760);
        return screen;
    }
}
