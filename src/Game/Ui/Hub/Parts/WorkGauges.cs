/*
 * Floats a panel over a working knight with a time bar, an energy gauge and the energy needed.
 * Build creates the panel hidden and adds this component last, so that Wake can find the children
 * by name. Show chooses the place and the texts but sets neither gauge, so SetTimeLeft and
 * SetEnergy must follow, or the values of the work before remain.
 */
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>The gauges over a knight at work: the time, its energy, and what the work takes.</summary>
internal sealed class WorkGauges : Component, IWorkGauges
{
    private ProgressBar gauge_workProgress = null!;
    private EnergyGauge set_Point = null!;

    public static WorkGauges Build(SceneObject ui)
    {
        var panel = ui.Node("set_workProgress");
        panel.Add(new Follower { Shift = new(0, 6, 0) });
        panel.Node("progress", 0, 48).Gauge("gauge", 0, 0, 220, 34, Palette.Good, 0).Object.Icon("icon", "clock", -110, 1, 44);
        EnergyGauge.Build(panel, 0, 0, 220, 34, hasNumber: true);
        panel.Text("need", "", 0, -38, 360, 24, Ink.White);
        panel.SetLayer(Layers.Gui);
        return panel.SetActive(false).Add<WorkGauges>();
    }

    protected override void Wake()
    {
        gauge_workProgress = Object.Part<ProgressBar>("progress/gauge");
        set_Point = Object.Part<EnergyGauge>("gauge_energy");
    }

    public void Show(SceneObject? spot, bool isRest, int neededEnergy)
    {
        Object.SetActive(true);
        GetComponent<Follower>()!.Target = spot;
        gauge_workProgress.Object.Part<Label>("text").Say(isRest ? "work_resting" : "work_working");
        // Zero or less leaves the line empty. The function keeps the number from this call, so a
        // new need takes another Show.
        Object.Part<Label>("need").Say(() => neededEnergy > 0 ? Localization.Get("requireEnergy", neededEnergy) : "");
    }

    public void SetTimeLeft(float share) => gauge_workProgress.Value = share;
    public void SetEnergy(int energy) => set_Point.SetEnergyGauge(energy);
    public void Hide() => Object.SetActive(false);
}
