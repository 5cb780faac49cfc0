namespace Drumroad.Game.Tests;

/// <summary>The player's hand: it presses only what it can really reach.</summary>
internal static class Pointer
{
    /// <summary>Frames that it waits for a thing to come within reach, as for a screen that is still sliding in or a toast that stands before it.</summary>
    private const int Patience = 180;
    /// <summary>Frames between the halves of a double click.</summary>
    private const int DoubleGap = 4;
    /// <summary>Shares of a widget's size from its middle: where it looks when the middle is covered.</summary>
    private static readonly float[] aims = [0, -.25f, .25f, -.45f, .45f];

    /// <summary>Clicks a widget once it is within reach and stands still.</summary>
    public static void Click(SceneObject target) => Click(WaitFor(target));

    public static void DoubleClick(SceneObject target) => DoubleClick(WaitFor(target));

    /// <summary>The second click takes whatever has come to lie there.</summary>
    public static void DoubleClick(Vector2 place)
    {
        Click(place);
        for (int frame = 0; frame < DoubleGap; frame++) World.Current.Step();
        Click(place);
    }

    /// <summary>A short click at a place of the canvas: one frame down, one frame up.</summary>
    public static void Click(Vector2 place) => Drag(place, place, frames: 0);

    public static void Drag(Vector2 from, Vector2 to, int frames = 10)
    {
        Feed(from, true);
        for (int frame = 1; frame <= frames; frame++) Feed(Vector2.Lerp(from, to, (float)frame / frames), true);
        Feed(to, false);
        Input.Feed(Input.Pointer, false);
    }

    public static void Back()
    {
        Input.Feed(Input.Pointer, false, back: true);
        World.Current.Step();
        Input.Feed(Input.Pointer, false);
    }

    /// <summary>A place of the canvas at which a press finds this widget; null when it is hidden, covered, locked or outside the window.</summary>
    public static Vector2? PlaceOf(SceneObject target)
    {
        if (target.GetComponent<HitArea>() is not { IsShown: true, Box: var box }) return null;
        foreach (var aim in aims.SelectMany(y => aims.Select(x => new Vector2(x, y))))
        {
            var point = Vector3.Transform(new Vector3(box.Centre + aim * box.Size, 0), target.Matrix);
            var place = new Vector2(point.X, point.Y);
            if (Area.Around(default, Canvas.Size).Contains(place) && Touch.Find(place)?.Object == target) return place;
        }
        return null;
    }

    private static Vector2 WaitFor(SceneObject target)
    {
        Vector2? before = null;
        for (int frame = 0; frame < Patience; frame++)
        {
            var place = PlaceOf(target);
            if (place - before is { } way && way.Length() < 1) return place!.Value;
            before = place;
            World.Current.Step();
        }
        string obstacle = target.IsActive ? $"{Touch.Find(new(target.Position.X, target.Position.Y))?.Object} takes the press" : "it is hidden";
        throw new Xunit.Sdk.XunitException($"The pointer cannot reach {target}: {obstacle}.");
    }

    private static void Feed(Vector2 place, bool isDown)
    {
        Input.Feed(Canvas.ToPixels(place), isDown);
        World.Current.Step();
    }
}
