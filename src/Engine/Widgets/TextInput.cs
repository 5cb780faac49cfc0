/*
 * Turns typed characters into a text held apart from its label, which may also show a blinking
 * caret. One static property names the focused input, so focusing another takes the typing away
 * from this one. While focused, Update first looks for a press elsewhere, then feeds the typed
 * characters one by one to Take, which edits through the Text setter; there the limit applies and
 * Changed is raised.
 */
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Takes what is typed while it has the focus. A click gives it the focus, a press elsewhere takes it.</summary>
public sealed class TextInput : Component
{
    private const float BlinkTime = .5f;

    private string text = "";

    public Label? Label { get; set; }
    /// <summary>Shown while nothing has been typed.</summary>
    public SceneObject? Hint { get; set; }
    public int MostLetters { get; set; } = 20;
    /// <summary>Which letters it takes.</summary>
    public Func<char, bool> Accepts { get; set; } = static c => !char.IsControl(c);

    /// <summary>The input that takes what is typed.</summary>
    public static TextInput? Focused { get; private set; }

    public event Action<string>? Changed;
    /// <summary>Enter was pressed.</summary>
    public event Action<string>? Submitted;

    public string Text
    {
        get => text;
        set
        {
            // The limit counts UTF-16 units, and the cut does not split a surrogate pair: with a
            // limit of 20 and a high surrogate at index 19, only 19 units stay.
            if (value.Length > MostLetters) value = value[..(char.IsHighSurrogate(value[MostLetters - 1]) ? MostLetters - 1 : MostLetters)];
            if (text == value) return;
            text = value;
            Show();
            Changed?.Invoke(text);
        }
    }

    public void Focus()
    {
        Focused = this;
        Show();
    }

    public void Unfocus()
    {
        if (Focused != this) return;
        Focused = null;
        Show();
    }

    protected override void Wake()
    {
        Object.GetOrAdd<HitArea>().Clicked += Focus;
        if (Label is not null) Label.HasMarkup = false;
        Show();
    }

    protected override void Disabled() => Unfocus();

    protected override void Update()
    {
        if (Focused != this) return;
        // Touch serves presses before components update, so PressedObject already belongs to this
        // frame's press.
        if (Input.WentDown && Touch.PressedObject != Object)
        {
            Unfocus();
            return;
        }
        foreach (char c in Input.Typed) Take(c);
        Show();
    }

    private void Take(char c)
    {
        // Backspace removes both halves of a surrogate pair, so no lone half stays behind.
        if (c == '\b') Text = text.Length == 0 ? text : text[..^(text.Length > 1 && char.IsLowSurrogate(text[^1]) ? 2 : 1)];
        else if (c == '\n') Submitted?.Invoke(text);
        else if (Accepts(c)) Text = text + c;
    }

    private void Show()
    {
        // The caret shows during the first half of each second, and goes only into the label, not
        // into the text.
        bool hasCaret = Focused == this && Time.RealNow % (2 * BlinkTime) < BlinkTime;
        if (Label is not null) Label.Text = hasCaret ? text + "|" : text;
        Hint?.SetActive(text.Length == 0 && Focused != this);
    }
}
