using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Paragraphs in a scroll view, the newest at the foot.</summary>
public sealed class TextList : Component
{
    private readonly List<string> paragraphs = [];

    public required Label Label { get; init; }
    public required ScrollView View { get; init; }
    public int MostParagraphs { get; set; } = 50;

    public void Add(string text)
    {
        paragraphs.Add(text);
        if (paragraphs.Count > MostParagraphs) paragraphs.RemoveAt(0);
        Show(atEnd: true);
    }

    public void Set(string text)
    {
        paragraphs.Clear();
        paragraphs.Add(text);
        Show(atEnd: false);
    }

    public void Clear()
    {
        paragraphs.Clear();
        Show(atEnd: false);
    }

    private void Show(bool atEnd)
    {
        Label.Text = string.Join('\n', paragraphs);
        Label.FitHeight();
        View.ResetPosition();
        if (atEnd) View.Move(new(0, MathF.Max(0, Label.Height - View.Panel.Height)));
    }
}
