/*
 * Shows one game as a tile with a background, an icon and an installed mark. Build makes the tile
 * and its click once, and SetItem gives it a game, as often as the popup is filled.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Services;

/// <summary>One of the publisher's other games; a click opens its page.</summary>
public sealed class MoreGameItemContainer : Component
{
    private const float Size = 184, IconSize = 148, InstalledAlpha = .3f;

    private string package = "";

    public void SetItem(MoreGamePackage game, MoreGameList list)
    {
        package = game.aosPackage;
        bool isInstalled = PlatformToolsManager.IsAppInstalled(package);
        Object.Part<Picture>("back").Texture = list.itemBackBGTexture;
        var icon = Object.Part<Picture>("icon");
        (icon.Texture, icon.Alpha) = (game.itemBGTexture, isInstalled ? InstalledAlpha : 1);
        // Follows isInstalled: while IsAppInstalled answers false, this mark stays hidden and the
        // icon keeps its full alpha.
        Object.Part("gotItButton").SetActive(isInstalled).GetComponent<Picture>()!.Texture = list.gotItTexture;
        // Without a page address OpenPageOf returns at once, so the button is off.
        Object.GetComponent<Button>()!.IsEnabled = Common.GamePage.IsSet;
    }

    internal static SceneObject Build(SceneObject grid, string name)
    {
        var tile = grid.Card(name, 0, 0, Size, Size);
        tile.Node("back").Add(new Picture { Width = Size, Height = Size, Radius = 22 });
        tile.Node("icon").Add(new Picture { Width = IconSize, Height = IconSize, Radius = 20 });
        tile.Node("gotItButton").Add(new Picture { Width = 168, Height = 44 });
        var item = tile.Add<MoreGameItemContainer>();
        // The package is read at the click, so a tile that was given another game opens that one.
        tile.Add(new Button()).OnClick(() => Links.OpenPageOf(item.package));
        return tile;
    }
}
