using System.Numerics;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;

namespace Drumroad.Game.Tests;

/// <summary>The player's hand: it presses only what it can really reach.</summary>
internal static class Pointer
{
    private const int Grid = 24;
    /// <summary>Frames that it waits for a thing to come within reach, as for a screen that is still sliding in.</summary>
    private const int Patience = 120;

    /// <summary>Clicks a widget once it is within reach and stands still.</summary>
    public static void Click(SceneObject target)
    {
        Vector2? before = null;
        for (int frame = 0; frame < Patience; frame++)
        {
            var place = PlaceOf(target);
            if (place is not null && place == before)
            {
                Click(place.Value);
                return;
            }
            before = place;
            World.Current.Step();
        }
        Assert.Fail($"The pointer cannot reach {target}.");
    }

    /// <summary>A short click at a place of the canvas: one frame down, one frame up.</summary>
    public static void Click(Vector2 place)
    {
        foreach (bool isDown in (bool[])[true, false])
        {
            Input.Feed(Canvas.ToPixels(place), isDown);
            World.Current.Step();
        }
        Input.Feed(Input.Pointer, false);
    }

    public static void Back()
    {
        Input.Feed(Input.Pointer, false, back: true);
        World.Current.Step();
        Input.Feed(Input.Pointer, false);
    }

    /// <summary>A place of the canvas at which a press finds this widget; null when it is hidden, covered or locked.</summary>
    public static Vector2? PlaceOf(SceneObject target)
    {
        var places = new List<Vector2>();
        for (float y = (Grid - Canvas.Height) / 2; y < Canvas.Height / 2; y += Grid)
            for (float x = (Grid - Canvas.Width) / 2; x < Canvas.Width / 2; x += Grid)
                if (Touch.Find(new(x, y))?.Object == target) places.Add(new(x, y));
        if (places.Count == 0) return null;
        var middle = places.Aggregate(Vector2.Add) / places.Count;
        return places.MinBy(place => Vector2.DistanceSquared(place, middle));
    }
}
