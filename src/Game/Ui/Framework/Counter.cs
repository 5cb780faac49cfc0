/*
 * Writes a whole number into a label and can run from the shown amount to the next within one real
 * second. Show sets start and goal, Update advances the time, and Write draws the amount, enlarged
 * while it runs.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework;

/// <summary>Shows an amount, and counts up or down to the next one.</summary>
public sealed class Counter : Component
{
    private const float Seconds = 1, Swell = 1.15f;

    private Label label = null!;
    private float size;
    /// <summary>
    /// Starting at Seconds means at rest, so Update does nothing before the first count.
    /// </summary>
    private double from, passed = Seconds;

    public int Value { get; private set; }

    public void Show(int value, bool counts)
    {
        // Must be read before passed and Value change, as Shown depends on both. Interrupted
        // halfway from 0 to 100, the next count starts at 50.
        from = Shown;
        passed = counts ? 0 : Seconds;
        Value = value;
        Write();
    }

    protected override void Wake()
    {
        label = GetComponent<Label>()!;
        size = label.Size;
        label.Say(Digits);
    }

    protected override void Update()
    {
        if (passed >= Seconds) return;
        passed += Time.RealDelta;
        Write();
    }

    private double Shown => passed >= Seconds ? Value : from + (Value - from) * passed / Seconds;

    private string Digits() => Math.Round(Shown).Grouped();

    private void Write()
    {
        label.Text = Digits();
        label.Size = passed >= Seconds ? size : size * Swell;
    }
}
