/*
 * Carries the save to the cloud and back. Both directions sign in through SignedIn and read the
 * cloud copy first, then weigh it against the local save by state and play time. Only after that
 * does CloudSave write, or CloudLoad offer a restart with the copy.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Services;

/// <summary>The copy of the save, out and back. The longer journey never gives way to a shorter one unasked.</summary>
public sealed partial class LoginMng
{
    /// <summary>Real seconds: a drive may sleep, or be gone.</summary>
    private const float Patience = 10;

    public void CloudSave() => ReadCloud(copy =>
    {
        // A Newer copy asks whatever its play time. With no copy, or equal play times, the write
        // goes ahead unasked.
        bool isAhead = copy is not null && (SavedGame.StateOf(copy) == SaveState.Newer || SavedGame.PlayTimeOf(copy) > SavedGame.PlayTime);
        if (isAhead) Dialogs.CommonPopup(eCommonPopupType.YESNO, Localization.Get("confirm_cloudOverwrite"), WriteCloud);
        else WriteCloud();
    });

    public void CloudLoad() => ReadCloud(copy =>
    {
        var state = copy is null ? SaveState.Empty : SavedGame.StateOf(copy);
        // Tested first, so that a Newer copy gets its own message and not the one for missing
        // data.
        if (state == SaveState.Newer) Dialogs.SimpleError("cloud_newer");
        else if (copy is null || state != SaveState.Sound) Dialogs.SimpleError("There is no data.");
        else if (SavedGame.PlayTimeOf(copy) < SavedGame.PlayTime) Dialogs.SimpleError("aleadyRecentSave");
        else Dialogs.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("msg_load"), () => Restart(copy));
    });

    private void ReadCloud(Action<Store?> then) => SignedIn(() => Ask(Cloud.Read(), bytes => then(bytes is null ? null : Store.From(bytes))));

    private void WriteCloud() => Ask(
        Cloud.Write(SavedGame.Pack()),
        isWritten => Dialogs.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get(isWritten ? "msg_save" : "cloud_notWritten")));

    private static void Ask<T>(Task<T> work, Action<T> then) => BusyMark.Await(work, then, Patience, () => Dialogs.SimpleError("cloud_noAnswer"));

    private static void Restart(Store copy)
    {
        // The restart waits for a backup of the local save; without one, nothing is replaced.
        if (SavedGame.BackUp()) GameManager.Instance.RestartApp(copy);
        else Dialogs.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("cloud_noBackup"));
    }
}
