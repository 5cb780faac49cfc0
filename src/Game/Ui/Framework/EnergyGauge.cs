using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework;

/// <summary>A knight's energy as a bar whose colour tells who is tired.</summary>
public sealed class EnergyGauge : Component
{
    private const int FreshEnergy = 80;
    private static readonly Colour tired = Colour.Rgb(0xffc200), fresh = Colour.Rgb(0x00ffff);

    private ProgressBar bar = null!;
    private Label? number;

    /// <param name="hasNumber">Whether the amount is written on it, beside the icon of energy.</param>
    public static EnergyGauge Build(SceneObject parent, float x, float y, float width, float height, bool hasNumber = false)
    {
        var bar = parent.Gauge("gauge_energy", x, y, width, height, fresh);
        if (hasNumber) bar.Object.Icon("icon", "bolt", -width / 2, 1, height * 1.4f);
        return bar.Object.Add(new EnergyGauge { bar = bar, number = hasNumber ? bar.Object.Part<Label>("text") : null });
    }

    public void SetEnergyGauge(int energy)
    {
        bar.Value = (float)energy / KnightData.MaxEnergy;
        number?.Text = $"{energy}/{KnightData.MaxEnergy}";
        SetEnergyColor(energy);
    }

    private void SetEnergyColor(int energy) => bar.Colour = energy < FreshEnergy ? tired : fresh;
}
