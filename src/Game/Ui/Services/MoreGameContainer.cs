/*
 * Shows a random choice of the listed games as tiles in a popup. Build makes all the tiles hidden,
 * and each Open runs SetMoreGame, which fills as many as there are games and hides the rest. The
 * callback given to Open is kept until OnCloseUI runs it.
 */
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Services;

/// <summary>Some of the publisher's other games, drawn anew each time. Where the list brings no picture, the game's own look stays.</summary>
public sealed class MoreGameContainer : Component, IBackKey
{
    private const int MostTiles = 12, PerRow = 3;
    private const float TileSpan = 200;

    /// <summary>
    /// Waits here from SetMoreGame until OnCloseUI; null when nobody asked to be told.
    /// </summary>
    private Action? finishAction;

    /// <summary>False when it did not open; <paramref name="closed"/> then does not run.</summary>
    public static bool Open(Action? closed) =>
        UI_Control.Instance.StartUI<MoreGameContainer>(eGUISetID.MoreGame, popup => popup.SetMoreGame(closed)) is not null;

    public void Back() => UI_Control.Instance.CloseUI(eGUISetID.MoreGame);

    public void OnCloseUI()
    {
        // Cleared before it runs, so a second close does not repeat it, and a callback that opens
        // the popup again does not lose its new one.
        var finish = finishAction;
        finishAction = null;
        finish?.Invoke();
    }

    protected override void Wake()
    {
        Object.Part<Button>("window/bt_more").LeadTo(Common.Publisher);
        Object.Part<Button>("window/bt_start").OnClick(Back);
        // LeadTo has hidden bt_more in this case, so bt_start moves from x 120 to the middle; y
        // and z stay.
        if (!Common.Publisher.IsSet) Object.Part("window/bt_start").LocalPosition *= new Vector3(0, 1, 1);
    }

    private void SetMoreGame(Action? closed)
    {
        finishAction = closed;
        var list = MoreGameManager.Instance.List;
        Object.Part<Picture>("window/well/picture").Texture = list.mainBGTexture;
        Dress("bt_close", list.closeBGTexture);
        Dress("bt_more", list.moreBGTexture);
        Dress("bt_start", list.startBGTexture);

        // A copy, because drawn games are removed from it while the shared list must stay whole.
        var pool = list.Games.ToList();
        int count = Math.Min(pool.Count, MostTiles);
        for (int k = 0; k < MostTiles; k++)
        {
            // Tiles beyond the count are switched off too, since an earlier and longer list may
            // have left them on.
            var tile = Object.Part($"window/well/itemGrid/{k}").SetActive(k < count);
            if (k >= count) continue;
            // Draws from what is left, so no entry comes twice: of 20 games, the first draw has 20
            // to choose from and the twelfth has 9.
            int drawn = Chance.Range(0, pool.Count);
            tile.LocalPosition = Layout.Grid(count, PerRow, k, TileSpan, TileSpan);
            tile.GetComponent<MoreGameItemContainer>()!.SetItem(pool[drawn], list);
            pool.RemoveAt(drawn);
        }
    }

    /// <summary>A picture of the list takes the place of a button's own face.</summary>
    private void Dress(string name, Texture? picture)
    {
        if (picture is null) return;
        var face = Object.Part<Sprite>("window/" + name);
        // The face turns clear and its other children go off, which leaves the picture that Build
        // laid over it.
        face.Alpha = 0;
        foreach (var child in face.Object.Children) child.SetActive(child.Name == "picture");
        face.Object.Part<Picture>("picture").Texture = picture;
    }

    [Template("UI/set_moreGames")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_moreGames");
        screen.Dim();
        var window = screen.Window("window", "hub_moreGames", 720, 1120);
        var well = window.Well("well", 0, 60, 650, 850);
        well.Node("picture").Add(new Picture { Width = 640, Height = 840, Radius = 24 });
        var grid = well.Node("itemGrid");
        // The names "0" to "11" are the paths by which SetMoreGame finds the tiles.
        for (int k = 0; k < MostTiles; k++) MoreGameItemContainer.Build(grid, $"{k}").SetActive(false);
        window.Button("bt_more", "moreGames_all", -240, -456, 172, 133, Tone.Blue);
        window.Button("bt_start", "moreGames_play", 120, -456, 412, 133);
        // The window itself brings bt_close. All three need a child named "picture", or Dress
        // finds nothing to fill.
        foreach (string name in (string[])["bt_close", "bt_more", "bt_start"])
        {
            var face = window.Part<Sprite>(name);
            face.Object.Node("picture").Add(new Picture { Width = face.Width, Height = face.Height });
        }
        screen.Add<MoreGameContainer>();
        return screen;
    }
}
