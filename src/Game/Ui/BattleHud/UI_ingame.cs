using Drumroad.Engine.Scenes;
using Drumroad.Game.App;
using Drumroad.Game.Texts;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>The display of a battle.</summary>
public sealed partial class UI_ingame : Component, IMainScreen
{
    public void Back() => GameManager.Instance.CommonPopup(eCommonPopupType.YESNO, Localization.Get("confirm_leave_stage"), () => GameManager.Instance.MoveScene("Login"));

    protected override void Start() => GameManager.Instance.LoadSceneFinish();
}
