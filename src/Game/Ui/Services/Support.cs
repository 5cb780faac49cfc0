using System.Globalization;
using Drumroad.Game.Ui.Framework;

namespace Drumroad.Game.Ui.Services;

/// <summary>The publisher's help desk knows a player only by an id that travels with the save.</summary>
public static class Support
{
    private const int ShownLength = 12;

    /// <summary>Made at its first use.</summary>
    public static string csUserUUID
    {
        get
        {
            if (Prefs.GetString(PrefsKeys.userSuppotUUID, "").Length < ShownLength)
                Prefs.SetString(PrefsKeys.userSuppotUUID, PlatformToolsManager.GetDeviceUUID());
            return Prefs.GetString(PrefsKeys.userSuppotUUID, "")[^ShownLength..];
        }
    }

    /// <summary>Asks how many gems the desk has granted, behind the busy mark. No answer, or one that is no number, counts as 0.</summary>
    public static void AskForReward(Action<int> granted) => BusyMark.Await(
        Web.Post(Common.supportReward_URL.Uri, new() { ["idx"] = csUserUUID, ["gameid"] = Common.publisherGameID }),
        answer => granted(int.TryParse(answer, CultureInfo.InvariantCulture, out int gems) ? gems : 0));
}
