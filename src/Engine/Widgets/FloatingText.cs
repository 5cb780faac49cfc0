using System.Globalization;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Short texts that pop up, rise and fade: damage, gains. Each stays over its point of the world; older ones make room for new ones.</summary>
public sealed class FloatingText : Component
{
    private const float PopTime = .12f, FadeTime = .15f;
    /// <summary>Shares of their size that neighbours keep for themselves.</summary>
    private const float RoomAcross = 1.2f, RoomAbove = 1.1f;
    /// <summary>A number gathers what comes to the same place within this time, and grows with it.</summary>
    private const float GatherTime = .35f, GatherSquared = 30, GrowthOfEach = .05f, MostGrowth = 1.2f, Throb = .15f;

    private sealed class Note
    {
        public required Label Label;
        public required Follower Follower;
        public long Total;
        public float Age, SinceGrowth, Scale, Width, Lift;

        public Vector2 Foot => new(Follower.Object.LocalPosition.X, Follower.Object.LocalPosition.Y);
    }

    private readonly List<Note> shown = [];
    private readonly Stack<Note> spare = new();

    public float Size { get; set; } = 42;
    public float Outline { get; set; } = 6;
    /// <summary>How long a text shows, in scaled seconds.</summary>
    public float Duration { get; set; } = .9f;
    /// <summary>How far it rises, in units.</summary>
    public float Rise { get; set; } = 90;
    /// <summary>So much of the canvas's top stays free of texts.</summary>
    public float Headroom { get; set; }
    /// <summary>A text that newer ones have pushed further than this goes early.</summary>
    public float LongestPush { get; set; } = 90;
    public Func<long, string> Written { get; set; } = static amount => amount.ToString("N0", CultureInfo.InvariantCulture);

    public void Add(string text, Vector3 point, Colour colour, Colour outline, float scale = 1)
    {
        var note = spare.Count > 0 ? spare.Pop() : Make();
        (note.Age, note.SinceGrowth, note.Scale, note.Lift) = (0, PopTime, scale, 0);
        (note.Label.Text, note.Label.Colour, note.Label.OutlineColour) = (text, colour, outline);
        note.Width = note.Label.PrintedSize.X * scale;
        note.Follower.Point = point;
        note.Follower.Object.SetActive(true);
        note.Follower.Follow();
        shown.Add(note);
        Arrange();
    }

    /// <summary>Shows an amount: by itself, or added to the number that has just appeared there.</summary>
    public void Count(int amount, Vector3 point, Colour colour, Colour outline, float scale = 1)
    {
        var note = shown.FindLast(n => n.Age < GatherTime && n.Label.Colour == colour && Vector3.DistanceSquared(n.Follower.Point, point) < GatherSquared);
        if (note is null)
        {
            Add(Written(amount), point, colour, outline, scale);
            shown[^1].Total = amount;
            return;
        }
        note.Total += amount;
        note.Label.Text = Written(note.Total);
        note.Scale = MathF.Min(note.Scale + GrowthOfEach, scale * MostGrowth);
        note.Width = note.Label.PrintedSize.X * note.Scale;
        note.SinceGrowth = 0;
        Arrange();
    }

    protected override void Disabled()
    {
        foreach (var note in shown) Put(note);
        shown.Clear();
    }

    protected override void Update()
    {
        foreach (var note in shown) (note.Age, note.SinceGrowth) = (note.Age + Time.Delta, note.SinceGrowth + Time.Delta);
        Arrange();
    }

    private void Arrange()
    {
        // From the newest to the oldest.
        for (int i = shown.Count - 1; i >= 0; i--)
        {
            var note = shown[i];
            if (note.Age < Duration && MakeRoom(i))
            {
                Show(note);
                continue;
            }
            shown.RemoveAt(i);
            Put(note);
        }
    }

    /// <summary>Lifts a text clear of the newer ones; false when there is no place left for it.</summary>
    private bool MakeRoom(int index)
    {
        var note = shown[index];
        float highest = Canvas.Height / 2 - Headroom - note.Foot.Y, own = MathF.Min(Rise * Ease.Out(note.Age / Duration), highest);
        note.Lift = MathF.Min(MathF.Max(note.Lift, own), highest);
        for (int i = index + 1; i < shown.Count; i++)
        {
            var newer = shown[i];
            var apart = newer.Foot - note.Foot + new Vector2(0, newer.Lift);
            float width = (note.Width + newer.Width) / 2 * RoomAcross, height = Size * (note.Scale + newer.Scale) / 2 * RoomAbove;
            if (MathF.Abs(apart.X) >= width || note.Lift >= apart.Y + height || note.Lift <= apart.Y - height) continue;
            note.Lift = apart.Y + height;
            // Its new place may be taken too.
            i = index;
        }
        return note.Lift <= MathF.Min(highest, own + LongestPush);
    }

    private void Show(Note note)
    {
        float pop = note.Age < PopTime ? .4f + .6f * Ease.OutBack(note.Age / PopTime) : 1 + Throb * MathF.Max(0, 1 - note.SinceGrowth / PopTime);
        note.Label.Object.LocalScale = new(note.Scale * pop);
        note.Label.Object.LocalPosition = new(0, note.Lift, 0);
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
