using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Services;

/// <summary>Ways out of the game, into the browser.</summary>
public static class Links
{
    /// <summary>Lets a button open a page, or hides it when there is none.</summary>
    public static void LeadTo(this Button button, Address page) => button.OnClick(() => Open(page.Uri)).Object.SetActive(page.IsSet);

    public static void Open(Uri? page)
    {
        if (!Desktop.OpenLink(page)) Dialogs.SimpleError("desktop_noBrowser");
    }
}
