using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Lays the sprite of its object between two points of the parent.</summary>
public sealed class SpriteLine : Component
{
    public Vector2 From { get; private set; }
    public Vector2 To { get; private set; }

    public void Set(Vector2 from, Vector2 to)
    {
        (From, To) = (from, to);
        var way = to - from;
        Object.LocalPosition = new((from + to) / 2, 0);
        Object.LocalEuler = new(0, 0, MathF.Atan2(way.Y, way.X) / Maths.Degrees);
        if (GetComponent<Sprite>() is { } sprite) sprite.Width = way.Length();
    }
}
