/*
 * Builds each registered UI template under a bare root and names the buttons that measure less
 * than 64 in width or height.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Tests.Ui;

public sealed class ScreenTemplateTests : FreshGame
{
    private const float Finger = 64;

    public static TheoryData<string> Screens()
    {
        // xUnit reads member data before it creates the test object, so the templates have to be
        // registered here and cannot wait for the base class.
        Templates.Register(typeof(Kit).Assembly);
        return [.. Templates.Paths.Where(p => p.StartsWith("UI/", StringComparison.OrdinalIgnoreCase))];
    }

    [Theory]
    [MemberData(nameof(Screens))]
    public void Nothing_to_press_is_smaller_than_a_finger(string path)
    {
        var root = new SceneObject("root");
        new SceneObject("camera", root).Add<UiCamera>();
        var screen = Templates.Create(path, root)!;
        var small = screen.GetComponentsBelow<Button>().Where(b => b.Area.Box.Size is var size && (size.X < Finger || size.Y < Finger));
        Assert.Empty(small.Select(b => $"{b.Object}: {b.Area.Box.Size}"));
    }
}
