/*
 * Lets callers use popup, input and interface members on GameManager while other classes do the
 * work. The members forward to Dialogs, InputLock, UiRoot, BusyMark and a few more and keep no
 * state, so behaviour is changed there and not here. The global alias makes eCommonPopupType known
 * throughout the project without a using.
 */
global using eCommonPopupType = Drumroad.Game.Ui.Framework.Popups.eCommonPopupType;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.App;

/// <summary>For code that is on its way and still calls the application object. It goes with the next landing.</summary>
public static class FormerCalls
{
    /// <summary>
    /// Plain members are called on an instance, static ones on the GameManager type itself.
    /// </summary>
    extension(GameManager game)
    {
        public bool IsInputLocked => InputLock.IsOn;
        public int time_repeatMode => RepeatTime.Instance.time_repeatMode;

        public void SimpleError(string key) => Dialogs.SimpleError(key);
        public void SimpleError_Direct(string text) => Dialogs.SimpleError_Direct(text);
        public void CommonPopup(eCommonPopupType type, string context, Action? yesCallback = null, Action? noCallback = null, PriceTag? price = null) =>
            Dialogs.CommonPopup(type, context, yesCallback, noCallback, price);
        public bool IsPopupOn() => Dialogs.IsPopupOn();
        public void ClosePopup() => Dialogs.ClosePopup();
        public SceneObject? GetPopUpYesButton() => Dialogs.GetPopUpYesButton();
        public void ApplicationQuit() => Dialogs.ApplicationQuit();
        // The one member that uses the receiver: the application object itself is passed on as the
        // first argument.
        public void DisableInput(bool disable) => InputLock.DisableInput(game, disable);
        public SceneObject? GetRootUI() => UiRoot.GetRootUI();
        public void SetUIcamLayer(int layer) => UiRoot.SetUIcamLayer(layer);
        public void LoadingMarkOn(bool on) => BusyMark.LoadingMarkOn(on);
        // Passes neither patience nor a late callback, so it waits for the task without a time
        // limit.
        public void Await<T>(Task<T> work, Action<T> then) => BusyMark.Await(work, then);

        public static string Version => VersionManager.GameVersion;
        public static bool IsNightTime() => Almanac.IsNightTime();
        public static bool IsWinter() => Almanac.IsWinter();
    }
}
