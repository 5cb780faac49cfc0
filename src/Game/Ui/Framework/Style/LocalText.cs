/*
 * Fetches the words from a delegate each time the object is enabled and each time the language
 * changes, from Wake until Destroyed.
 */
namespace Drumroad.Game.Ui.Framework.Style;

/// <summary>Writes the label of its object anew whenever the language changes.</summary>
public sealed class LocalText(Func<string> words) : Component
{
    public Func<string> Words { get; set; } = words;
    public Action? Fit { get; set; }

    protected override void Wake() => Localization.Changed += Show;
    protected override void Enabled() => Show();
    /// <summary>
    /// Without this the event would go on calling a component that is gone.
    /// </summary>
    protected override void Destroyed() => Localization.Changed -= Show;

    public void Show()
    {
        if (GetComponent<Label>() is not { } label) return;
        label.Text = Words();
        Fit?.Invoke();
    }
}
