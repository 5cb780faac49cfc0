using System.Numerics;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Short texts that pop up, rise and fade: damage, gains. Each stays over its point of the world.</summary>
public sealed class FloatingText : Component
{
    private const float PopTime = .16f, FadeTime = .3f;

    private sealed class Note
    {
        public required Label Label;
        public required Follower Follower;
        public float Age, Scale;
    }

    private readonly List<Note> shown = [];
    private readonly Stack<Note> spare = new();

    public float Size { get; set; } = 42;
    public float Outline { get; set; } = 6;
    /// <summary>How long a text shows, in scaled seconds.</summary>
    public float Duration { get; set; } = .9f;
    /// <summary>How far it rises, in units.</summary>
    public float Rise { get; set; } = 90;
    /// <summary>New texts stand this far apart from the last one at their point.</summary>
    public float Scatter { get; set; } = 26;

    public void Add(string text, Vector3 point, Colour colour, Colour outline, float scale = 1)
    {
        var note = spare.Count > 0 ? spare.Pop() : Make();
        (note.Age, note.Scale) = (0, scale);
        (note.Label.Text, note.Label.Colour, note.Label.OutlineColour) = (text, colour, outline);
        note.Follower.Point = point + new Vector3(Chance.Range(-1f, 1f), Chance.Range(-.5f, .5f), 0) * (Scatter / 100);
        note.Follower.Object.SetActive(true);
        shown.Add(note);
        Show(note);
    }

    protected override void Disabled()
    {
        foreach (var note in shown) Put(note);
        shown.Clear();
    }

    protected override void Update()
    {
        for (int i = shown.Count - 1; i >= 0; i--)
        {
            var note = shown[i];
            note.Age += Time.Delta;
            if (note.Age < Duration)
            {
                Show(note);
                continue;
            }
            shown.RemoveAt(i);
            Put(note);
        }
    }

    private void Show(Note note)
    {
        float pop = note.Age < PopTime ? .4f + .6f * Ease.OutBack(note.Age / PopTime) : 1;
        note.Label.Object.LocalScale = new(note.Scale * pop);
        note.Label.Object.LocalPosition = new(0, Rise * Ease.Out(note.Age / Duration), 0);
        note.Label.Alpha = Math.Clamp((Duration - note.Age) / FadeTime, 0, 1);
    }

    private void Put(Note note)
    {
        note.Follower.Object.SetActive(false);
        spare.Push(note);
    }

    private Note Make()
    {
        var place = new SceneObject("note", Object);
        var label = new SceneObject("text", place).Add(new Label { Width = 400, Height = 80, Size = Size, Outline = Outline, HasMarkup = false });
        return new() { Label = label, Follower = place.Add<Follower>() };
    }
}
