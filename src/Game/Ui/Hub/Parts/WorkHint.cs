/*
 * Runs one button that leads to a building, used both for a passing hint and for a lasting one.
 * ShowNextWork picks a building and lets the button go after five seconds; ShowWay alone leaves it
 * until somebody hides it. Both stop the earlier timer, so that an old hint cannot close a newer
 * one.
 */
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>A button that leads to a building: for a moment to the one with the most work left, or to the one that the tutorial wants.</summary>
internal sealed class WorkHint
{
    private const float NextWorkSeconds = 5;

    private readonly UI_House hub;
    private Routine? closing;

    public WorkHint(UI_House hub, SceneObject icon)
    {
        (this.hub, icon_auto) = (hub, icon);
        icon.GetComponent<Button>()!.OnClick(hub.GotoPoint);
    }

    public SceneObject icon_auto { get; }

    public void ShowNextWork(bool on)
    {
        closing?.Stop();
        icon_auto.SetActive(false);
        // No building, or a call with false, ends below 1: the button is then just hidden.
        int building = on ? BuildManager.Instance.GetIndexBiggestPoint(defHouseBuildType.Product) : -1;
        if (building < 1 || hub.IsUiOff()) return;
        ShowWay(building, $"houseicon_alram{building}");
        // Started after ShowWay, which would otherwise stop this very timer.
        closing = hub.StartRoutine(CloseNextWork());
    }

    public void ShowWay(int building, string key)
    {
        closing?.Stop();
        icon_auto.SetActive(true);
        icon_auto.Part<Sprite>("icon").Name = $"houseicon{building}";
        icon_auto.Part<Label>("text").Say(key);
        // Holds the building's rounded place in the view, not its number.
        icon_auto.GetComponent<ButtonHelper>()!.index = (int)MathF.Round(TownPlan.ViewOf(building));
    }

    public static void Build(SceneObject icon)
    {
        icon.Add<Panel>();
        icon.Image("icon", "", -130, 0, 62, 62).Depth = 1;
        icon.Text("text", "", 24, 0, 240, 25, Ink.Plain, lines: 2).Depth = 1;
        icon.Image("bg", "card_dark", 0, 0, 340, 76);
        icon.Add(new HitArea { Size = new(340, 76) });
        icon.Add(new Button());
        icon.Add<ButtonHelper>();
        icon.SetActive(false);
    }

    private IEnumerator CloseNextWork()
    {
        yield return Wait.Seconds(NextWorkSeconds);
        icon_auto.SetActive(false);
    }
}
