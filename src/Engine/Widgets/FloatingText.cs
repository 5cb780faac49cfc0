using System.Globalization;
using System.Numerics;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Short texts that pop up, rise and fade: damage, gains. Each stays over its point of the world; older ones make room for new ones.</summary>
public sealed class FloatingText : Component
{
    private const float PopTime = .16f, FadeTime = .3f;
    /// <summary>Shares of their size that neighbours keep for themselves.</summary>
    private const float RoomAcross = .85f, RoomAbove = .9f;
    private const float LiftPace = 600;
    /// <summary>A number gathers what comes to the same place within this time, and grows with it.</summary>
    private const float GatherTime = .4f, GatherSquared = 30, GrowthOfEach = .1f, Largest = 1.6f, Throb = .3f;

    private sealed class Note
    {
        public required Label Label;
        public required Follower Follower;
        public int Total;
        public float Age, SinceGrowth, Scale, Width, Side, Drift, Lift;

        public Vector2 Place => new(Follower.Object.LocalPosition.X + Drift, Follower.Object.LocalPosition.Y + Lift);
    }

    private readonly List<Note> shown = [];
    private readonly Stack<Note> spare = new();

    public float Size { get; set; } = 42;
    public float Outline { get; set; } = 6;
    /// <summary>How long a text shows, in scaled seconds.</summary>
    public float Duration { get; set; } = .9f;
    /// <summary>How far it rises, in units.</summary>
    public float Rise { get; set; } = 90;
    /// <summary>How far it drifts aside at most.</summary>
    public float Drift { get; set; } = 46;

    public void Add(string text, Vector3 point, Colour colour, Colour outline, float scale = 1)
    {
        var note = spare.Count > 0 ? spare.Pop() : Make();
        (note.Age, note.SinceGrowth, note.Scale, note.Lift, note.Drift) = (0, PopTime, scale, 0, 0);
        (note.Label.Text, note.Label.Colour, note.Label.OutlineColour) = (text, colour, outline);
        note.Width = note.Label.PrintedSize.X * scale;
        note.Side = Chance.Range(-1f, 1f);
        note.Follower.Point = point;
        note.Follower.Object.SetActive(true);
        shown.Add(note);
        Show(note);
    }

    /// <summary>Shows an amount: by itself, or added to the number that has just appeared there.</summary>
    public void Count(int amount, Vector3 point, Colour colour, Colour outline)
    {
        var note = shown.FindLast(n => n.Age < GatherTime && n.Label.Colour == colour && Vector3.DistanceSquared(n.Follower.Point, point) < GatherSquared);
        if (note is null)
        {
            Add(Written(amount), point, colour, outline);
            shown[^1].Total = amount;
            return;
        }
        note.Total += amount;
        note.Label.Text = Written(note.Total);
        note.Scale = MathF.Min(note.Scale + GrowthOfEach, Largest);
        note.Width = note.Label.PrintedSize.X * note.Scale;
        note.SinceGrowth = 0;
    }

    protected override void Disabled()
    {
        foreach (var note in shown) Put(note);
        shown.Clear();
    }

    protected override void Update()
    {
        // From the newest to the oldest.
        for (int i = shown.Count - 1; i >= 0; i--)
        {
            var note = shown[i];
            note.Age += Time.Delta;
            note.SinceGrowth += Time.Delta;
            if (note.Age < Duration)
            {
                MakeRoom(i);
                Show(note);
                continue;
            }
            shown.RemoveAt(i);
            Put(note);
        }
    }

    private void MakeRoom(int index)
    {
        var note = shown[index];
        float progress = Ease.Out(note.Age / Duration), lift = Rise * progress;
        note.Drift = Drift * note.Side * progress;
        var place = note.Place;
        for (int i = index + 1; i < shown.Count; i++)
        {
            var newer = shown[i].Place;
            float height = Size * MathF.Max(note.Scale, shown[i].Scale) * RoomAbove;
            if (MathF.Abs(place.X - newer.X) < (note.Width + shown[i].Width) / 2 * RoomAcross && MathF.Abs(place.Y - newer.Y) < height)
                lift = MathF.Max(lift, newer.Y + height - note.Follower.Object.LocalPosition.Y);
        }
        note.Lift = MathF.Max(note.Lift, Maths.MoveTowards(note.Lift, lift, LiftPace * Time.Delta));
    }

    private void Show(Note note)
    {
        float pop = note.Age < PopTime ? .4f + .6f * Ease.OutBack(note.Age / PopTime) : 1 + Throb * MathF.Max(0, 1 - note.SinceGrowth / PopTime);
        note.Label.Object.LocalScale = new(note.Scale * pop);
        note.Label.Object.LocalPosition = new(note.Drift, note.Lift, 0);
        note.Label.Alpha = Math.Clamp((Duration - note.Age) / FadeTime, 0, 1);
    }

    private static string Written(int amount) => amount.ToString("N0", CultureInfo.InvariantCulture);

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
