namespace Drumroad.Game.House.Strip;

/// <summary>What a press means: a drag along the strip, a look around, a click on somebody or something.</summary>
public abstract partial class StripControl
{
    /// <summary>No strip has pickups, and the mount has their collectors' layer.</summary>
    public const int MountLayer = Layers.OrbCollector;
    private const int pickLayer = 1 << Layers.Building | 1 << Layers.EventObject | 1 << Layers.Knight | 1 << MountLayer;

    /// <summary>Units of the strip that make a drag of a press.</summary>
    private const float min_drag = 0.5f;
    private const float LookDelay = 0.2f, Reach = 50, GazeDistance = 9;

    protected Vector2 mousePos_s;
    protected bool keyDown, clickUI, dragOn, lookAtMode;
    private int controlSensitivity = 40;
    private float delay_key;

    /// <summary>Whether a press is under way, on the strip or on a widget.</summary>
    public bool IsPressed => keyDown;

    /// <summary>How far the pointer has come since it went down, in units of the strip.</summary>
    protected Vector2 Way => (mousePos_s - Input.Pointer) / new Vector2(Screen.Width, Screen.Height) * controlSensitivity;

    protected static (Vector3 Origin, Vector3 Direction) PointerRay(Engine.Graphics.Camera camera) =>
        camera.Ray(Input.Pointer / new Vector2(Screen.Width, Screen.Height), Screen.Aspect);

    /// <summary>Sends the main knight to where the camera heads.</summary>
    protected virtual void FollowCamera()
    {
        if (targetObj is not null) return;
        gotoX = script_cam.dx;
        if (MathF.Abs(targetPos.X - gotoX) > 0.5f) targetPos = new(gotoX, 0, 0);
    }

    /// <summary>The pointer went down. Setting <see cref="clickUI"/> keeps the press from the strip.</summary>
    protected virtual void Press() => clickUI = script_ui?.TakePress(clickUI) ?? clickUI;

    /// <summary>Each frame of a press that is not the strip's.</summary>
    protected virtual void HoldWidget() => script_ui?.HoldPress();

    /// <summary>Each frame of a press that drags the view, or may yet.</summary>
    protected virtual void DragView()
    {
        script_cam.SetPosX(Way.X);
        if (dragOn) return;
        if (delay_key > LookDelay) LookAtModeOn(true);
        if (MathF.Abs(Way.X) <= min_drag) return;
        speedFactor = UsualPace;
        dragOn = true;
    }

    /// <summary>A short press has met something.</summary>
    protected abstract void Tap(SceneObject hit);

    /// <summary>False when the rest of this frame is not for the view.</summary>
    private bool ReadTouch()
    {
        if (!Input.IsDown) return !keyDown || LetGo();
        if (keyDown) Hold();
        else
        {
            (keyDown, dragOn, clickUI, mousePos_s) = (true, false, Touch.Pressed is not null, Input.Pointer);
            Press();
        }
        return true;
    }

    private void Hold()
    {
        delay_key += Time.Delta;
        if (clickUI) HoldWidget();
        else if (lookAtMode)
        {
            script_cam.SetPosY(Way.Y);
            var (origin, direction) = PointerRay(cam);
            viewDummy.Position = origin + direction * GazeDistance;
        }
        else DragView();
    }

    private bool LetGo()
    {
        keyDown = false;
        delay_key = 0;
        if (clickUI) return true;
        script_cam.SetPosX_Direct(targetPos.X, false);
        if (lookAtMode)
        {
            LookAtModeOn(false);
            return false;
        }
        if (objImpact || dragOn) return false;
        var (origin, direction) = PointerRay(cam);
        if (Rays.Cast(origin, direction, Reach, pickLayer)?.Object is { } hit) Tap(hit);
        return true;
    }
}
