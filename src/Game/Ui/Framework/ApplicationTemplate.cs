using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Framework;

/// <summary>Gives the application object what it cannot know of: boxes, screens and services.</summary>
internal static class ApplicationTemplate
{
    [Template("GameManager")]
    private static SceneObject Build()
    {
        var root = new SceneObject("GameManager") { Survives = true };
        root.Add<GameManager>();
        root.Add<PlayTime>();
        root.Add<BackKey>();
        root.Add<Announcer>();
        root.Add<Reports>();
        Templates.Create("UI/set_popup_base", root);
        Templates.Create("UI/mark_loading", root);
        return root;
    }
}
