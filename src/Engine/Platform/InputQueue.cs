namespace Drumroad.Engine.Platform;

/// <summary>
/// What the hand did, in order, until the game has seen it. Each press, release and back key gets a frame of its own,
/// so that none is lost however short it was; moves, the wheel and typing between them are gathered into one.
/// </summary>
internal sealed class InputQueue
{
    private readonly record struct Moment(Vector2 Pointer, bool IsDown, bool IsAlone = false, bool Back = false, float Wheel = 0, string Typed = "")
    {
        public bool IsHover => this == new Moment(Pointer, false);
    }

    private readonly List<Moment> waiting = [];
    private Vector2 pointer;
    private bool isDown;

    public void Move(Vector2 to)
    {
        pointer = to;
        Gather();
    }

    public void Turn(float notches) => Gather(wheel: notches);
    public void Type(string text) => Gather(typed: text);
    public void Back() => waiting.Add(new(pointer, isDown, IsAlone: true, Back: true));

    public void Button(Vector2 at, bool down)
    {
        // A press does not wait a frame for the way that led to it.
        if (waiting is [.., { IsHover: true }]) waiting.RemoveAt(waiting.Count - 1);
        (pointer, isDown) = (at, down);
        waiting.Add(new(at, down, IsAlone: true));
    }

    /// <summary>Gives <see cref="Input"/> its next frame.</summary>
    public void Feed()
    {
        var next = waiting.Count > 0 ? waiting[0] : new(pointer, isDown);
        if (waiting.Count > 0) waiting.RemoveAt(0);
        Input.Feed(next.Pointer, next.IsDown, next.Back, next.Wheel, next.Typed);
    }

    private void Gather(float wheel = 0, string typed = "")
    {
        if (waiting is [.., { IsAlone: false } last]) waiting[^1] = last with { Pointer = pointer, Wheel = last.Wheel + wheel, Typed = last.Typed + typed };
        else waiting.Add(new(pointer, isDown, Wheel: wheel, Typed: typed));
    }
}
