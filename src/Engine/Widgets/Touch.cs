using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Something that moves with a drag that began on it or on anything below it.</summary>
public interface IDraggable
{
    /// <summary>Whether a drag that way is for this one; a press alone asks for the way (0, 0).</summary>
    bool CanDrag(Vector2 way);
    void Grab();
    /// <summary>The way since the last frame, in units of the canvas.</summary>
    void Drag(Vector2 way);
    void Release();
    void Wheel(float notches);
}

/// <summary>Gives the presses of a frame to the widgets, before any component updates.</summary>
public static class Touch
{
    /// <summary>How far the pointer moves, in units, before a press becomes a drag.</summary>
    private const float DragStart = 14;

    private static World? served;
    private static Vector2 start, last;
    private static IDraggable? dragged;
    private static bool isDrag;

    internal static List<UiCamera> Cameras { get; } = [];

    /// <summary>The area under the pointer's press, kept through the frame that lets go.</summary>
    public static HitArea? Pressed { get; private set; }
    public static SceneObject? PressedObject => Pressed.IsAlive() ? Pressed.Object : null;
    /// <summary>The pointer's place on the canvas.</summary>
    public static Vector2 Place => Canvas.FromPixels(Input.Pointer);

    /// <summary>Where the pointer is in the space of an object; null outside the interface.</summary>
    public static Vector2? ToLocal(SceneObject o)
    {
        foreach (var camera in Cameras)
            if (o.Root == camera.Root.Root) return Vector2.Transform(Place, Panel.Inverse(Panel.Flat(o.Matrix) * camera.View));
        return null;
    }

    /// <summary>The topmost area at a place of the canvas that may be pressed now.</summary>
    public static HitArea? Find(Vector2 place)
    {
        HitArea? found = null;
        float depth = float.NegativeInfinity;
        foreach (var camera in Cameras)
            if (camera.Depth >= depth && camera.Find(place) is { } area) (found, depth) = (area, camera.Depth);
        return found;
    }

    internal static void Serve(World world)
    {
        if (served == world) return;
        served = world;
        Cameras.RemoveAll(c => c.World != world);
        (Pressed, dragged, isDrag) = (null, null, false);
        world.At(Phase.Widgets, Step);
    }

    private static void Step()
    {
        if (!Input.IsDown && !Input.WentUp) Pressed = null;
        if (Input.WentDown) Begin();
        else if (Input.IsDown && Pressed is not null) Follow();
        if (Input.WentUp && Pressed is not null) End();
        if (Input.Wheel != 0 && Find(Place) is { } under) Draggable(under, default)?.Wheel(Input.Wheel);
    }

    private static void Begin()
    {
        start = last = Place;
        isDrag = false;
        Pressed = Find(Place);
        if (Pressed is null) return;
        dragged = Pressed.TakesDrags ? null : Draggable(Pressed, default);
        dragged?.Grab();
        Pressed.Press(true);
    }

    private static void Follow()
    {
        if (!IsStillThere())
        {
            Drop();
            return;
        }
        var way = Place - last;
        last = Place;
        if (Pressed!.TakesDrags)
        {
            if (way != default) Pressed.Drag(way);
            return;
        }
        if (!isDrag)
        {
            if (Vector2.Distance(start, Place) < DragStart) return;
            var wanted = Draggable(Pressed, Place - start);
            if (wanted is null) return;
            if (wanted != dragged)
            {
                dragged?.Release();
                dragged = wanted;
                dragged.Grab();
            }
            isDrag = true;
            Pressed.Press(false);
        }
        dragged!.Drag(way);
    }

    private static void End()
    {
        var area = Pressed!;
        if (!IsStillThere())
        {
            Drop();
            return;
        }
        dragged?.Release();
        if (isDrag) return;
        area.Press(false);
        if (Find(Place) == area) area.Click();
    }

    private static void Drop()
    {
        dragged?.Release();
        if (Pressed.IsAlive() && !isDrag) Pressed.Press(false);
        (Pressed, dragged) = (null, null);
    }

    // Hidden, switched off or locked in the middle of a press.
    private static bool IsStillThere() => Pressed is { IsShown: true } area && Cameras.Exists(c => (c.EventMask & 1u << area.Layer) != 0);

    private static IDraggable? Draggable(HitArea area, Vector2 way)
    {
        for (var o = area.Object; o is not null; o = o.Parent)
            if (o.GetComponent<IDraggable>() is { } found && found.CanDrag(way)) return found;
        return null;
    }
}
