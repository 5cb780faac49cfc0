using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.Texts;

namespace Drumroad.Game.Ui.Framework.Style;

/// <summary>Keeps the label of its object at a text of the dictionary, whatever the language.</summary>
public sealed class LocalText : Component
{
    public required string Key { get; init; }

    protected override void Wake() => Localization.Changed += Show;
    protected override void Enabled() => Show();
    protected override void Destroyed() => Localization.Changed -= Show;

    private void Show()
    {
        if (GetComponent<Label>() is { } label) label.Text = Localization.Get(Key);
    }
}
