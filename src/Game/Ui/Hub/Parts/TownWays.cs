using Drumroad.Game.House.Town;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>The arrows at the window's edges, and the slider that shows the place in the town and leads to another.</summary>
internal sealed class TownWays
{
    /// <summary>The slider's place of the town's middle, and its way along the town.</summary>
    private const float SliderMiddle = 0.57f, SliderSpan = -188;

    private readonly Cha_Control_House town;
    private readonly Button left, right;
    private readonly Slider posSlider;

    public TownWays(SceneObject hub, Cha_Control_House town)
    {
        this.town = town;
        left = hub.Part<Button>("areaMenu/bt_left").OnClick(town.view.AreaMoveLeft);
        right = hub.Part<Button>("areaMenu/bt_right").OnClick(town.view.AreaMoveRight);
        posSlider = hub.Part<Slider>("buildShortCuts/posSlider");
        posSlider.Changed += SliderMove;
    }

    public void Update()
    {
        left.Object.SetActive(town.view.CanMoveLeft);
        right.Object.SetActive(town.view.CanMoveRight);
        posSlider.SetSilently(town.gotoX / SliderSpan + SliderMiddle);
    }

    private void SliderMove(float value)
    {
        if (!town.disableControl) town.view.SetPosX_Direct((value - SliderMiddle) * SliderSpan, false);
    }
}
