using Drumroad.Game.App;

namespace Drumroad.Game.Ui.Services;

/// <summary>The copy of the save, out and back. The longer journey never gives way to a shorter one unasked.</summary>
public sealed partial class LoginMng
{
    public void CloudSave() => ReadCloud(copy =>
    {
        bool isAhead = copy is not null && (SavedGame.StateOf(copy) == SaveState.Newer || SavedGame.PlayTimeOf(copy) > Game.playTime);
        if (isAhead) Game.CommonPopup(eCommonPopupType.YESNO, Localization.Get("confirm_cloudOverwrite"), WriteCloud);
        else WriteCloud();
    });

    public void CloudLoad() => ReadCloud(copy =>
    {
        var state = copy is null ? SaveState.Empty : SavedGame.StateOf(copy);
        if (state == SaveState.Newer) Game.SimpleError("cloud_newer");
        else if (copy is null || state != SaveState.Sound) Game.SimpleError("There is no data.");
        else if (SavedGame.PlayTimeOf(copy) < Game.playTime) Game.SimpleError("aleadyRecentSave");
        else Game.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("msg_load"), () => Restart(copy));
    });

    private void ReadCloud(Action<Store?> then) => SignedIn(() => Game.Await(Cloud.Read(), bytes => then(bytes is null ? null : Store.From(bytes))));

    private void WriteCloud() => Game.Await(
        Cloud.Write(SavedGame.Pack(Game.playTime)),
        isWritten => Game.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get(isWritten ? "msg_save" : "cloud_notWritten")));

    private static void Restart(Store copy)
    {
        if (SavedGame.BackUp(Game.playTime)) Game.RestartApp(copy);
        else Game.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("cloud_noBackup"));
    }
}
