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

    /// <summary>The page of one of the publisher's games, if there are such pages.</summary>
    public static void OpenPageOf(string game)
    {
        if (Common.GamePage.Uri is not { } details) return;
        string joint = details.Query == "" ? "" : "&";
        Open(new UriBuilder(details) { Query = $"{details.Query}{joint}id={Uri.EscapeDataString(game)}" }.Uri);
    }

    /// <summary>Ends the game, and leads to where a newer one may be had.</summary>
    public static void LeaveForUpdate()
    {
        if (Common.OwnIds is [var own, ..]) OpenPageOf(own);
        Window.Close();
    }
}
