namespace Drumroad.Game.House.Strip;

/// <summary>What a press means: a drag along the strip, a look around, a swipe upwards, a click on somebody or something.</summary>
internal sealed class StripHand(StripControl strip, MainWalker walker)
{
    /// <summary>No strip has pickups, and the mount has their collectors' layer.</summary>
    public const int MountLayer = Layers.OrbCollector;
    private const int pickLayer = 1 << Layers.Building | 1 << Layers.EventObject | 1 << Layers.Knight | 1 << MountLayer;
    /// <summary>Units of the strip that make a drag of a press, and a swipe.</summary>
    private const float min_drag = 0.5f, SwipeUp = -5;
    private const float LookDelay = 0.2f, Reach = 50, GazeDistance = 9;

    private Vector2 mousePos_s;
    private float delay_key;
    private bool clickUI, lookAtMode;

    /// <summary>Units of the strip for a drag over the whole window.</summary>
    public int controlSensitivity { get; set; }

    /// <summary>Whether a press is under way, on the strip or on a widget.</summary>
    public bool keyDown { get; private set; }

    /// <summary>Whether the present press, or the last one, has moved the view.</summary>
    public bool dragOn { get; set; }

    /// <summary>How far the pointer has come since it went down, in units of the strip.</summary>
    public Vector2 Way => (mousePos_s - Input.Pointer) / new Vector2(Screen.Width, Screen.Height) * controlSensitivity;

    private StripCamera View => strip.view;

    public static (Vector3 Origin, Vector3 Direction) PointerRay(Camera camera) =>
        camera.Ray(Input.Pointer / new Vector2(Screen.Width, Screen.Height), Screen.Aspect);

    /// <summary>False when the rest of this frame is not for the view.</summary>
    public bool Read()
    {
        if (!Input.IsDown) return !keyDown || LetGo();
        if (keyDown) Hold();
        else
        {
            (keyDown, dragOn, mousePos_s) = (true, false, Input.Pointer);
            clickUI = strip.TakePress(isOnWidget: Touch.Pressed is not null);
        }
        return true;
    }

    /// <summary>Held still, the pointer draws all eyes.</summary>
    public void LookAtModeOn(bool on)
    {
        lookAtMode = on;
        strip.Gaze.WatchPointer(on);
    }

    private void Hold()
    {
        delay_key += Time.Delta;
        if (clickUI) strip.HoldPress();
        else if (lookAtMode)
        {
            View.SetPosY(Way.Y);
            var (origin, direction) = PointerRay(View.Lens);
            strip.viewDummy.Position = origin + direction * GazeDistance;
        }
        else DragView();
    }

    private void DragView()
    {
        View.SetPosX(Way.X);
        if (dragOn) return;
        if (delay_key > LookDelay) LookAtModeOn(true);
        if (MathF.Abs(Way.X) > min_drag) (dragOn, walker.speedFactor) = (true, MainWalker.UsualPace);
        if (!lookAtMode && Way.Y < SwipeUp) strip.SwipeUp();
    }

    private bool LetGo()
    {
        keyDown = false;
        delay_key = 0;
        if (clickUI) return true;
        View.SetPosX_Direct(walker.targetPos.X, false);
        if (lookAtMode)
        {
            LookAtModeOn(false);
            return false;
        }
        if (walker.objImpact || dragOn) return false;
        var (origin, direction) = PointerRay(View.Lens);
        if (Rays.Cast(origin, direction, Reach, pickLayer)?.Object is { } hit) strip.Tap(hit);
        return true;
    }
}
