using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>A long text in a scroll view.</summary>
public sealed class TextList : Component
{
    public required Label Label { get; init; }
    public required ScrollView View { get; init; }

    /// <summary>Shows it from its beginning.</summary>
    public void Set(string text)
    {
        Label.Text = text;
        Label.FitHeight();
        View.ResetPosition();
    }
}
