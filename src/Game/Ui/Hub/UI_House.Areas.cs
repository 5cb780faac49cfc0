using Drumroad.Game.App;

namespace Drumroad.Game.Ui.Hub;

/// <summary>What the screen offers in each part of the town, and how the player gets about.</summary>
public sealed partial class UI_House
{
    /// <summary>The slider's place of the town's middle, and its way along the town.</summary>
    private const float SliderMiddle = 0.57f, SliderSpan = -188;

    private Slider posSlider = null!;

    private static bool IsRiding => KnightManager.Instance.GetRideKnightCode() != 0;

    public override void SetArea(int _index)
    {
        areaIndex = _index;
        if (uiOff) return;
        bool isLineup = _index == 0;
        ShowKnightList(!isLineup);
        ShowGameMode(isLineup);
        ui_nameCard.SetActive(!isLineup && !IsRiding);
        script_selectTeam.Object.SetActive(isLineup);
        ShowDecks(isLineup);
        hub.Part("areaMenu/corner/bt_battle").SetActive(!isLineup);
        hub.Part("areaMenu/corner/bt_home").SetActive(isLineup);
        SetTutorialMark(GameManager.Instance.GetTutorialIndex());
    }

    public void RideOn(bool _on)
    {
        if (_on) ui_nameCard.SetActive(false);
        else SetArea(areaIndex);
        BuildIconOffAll(_on);
    }

    public void GotoBattle()
    {
        if (KnightManager.Instance.GetCount() < KnightManager.TeamSize) GameManager.Instance.SimpleError("errorMsg_007");
        else script_cam.SetPosX_Direct(TownPlan.LineupX, false);
    }

    /// <summary>The slider was moved by hand.</summary>
    private void SliderMove()
    {
        if (!script_cha.disableControl) script_cam.SetPosX_Direct((posSlider.Value - SliderMiddle) * SliderSpan, false);
    }

    private void ShowArrows()
    {
        hub.Part("areaMenu/bt_left").SetActive(script_cam.CanMoveLeft);
        hub.Part("areaMenu/bt_right").SetActive(script_cam.CanMoveRight);
    }
}
