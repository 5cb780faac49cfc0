using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>The knight on show, before a camera high above the town, where the player can turn it.</summary>
internal sealed class CloseUp(Cha_Control_House town)
{
    public const float Height = 50;
    private const float Depth = 30;
    /// <summary>Degrees for each unit of a drag.</summary>
    private const float TurnPace = 10;
    private static readonly Vector3 podium = new(0, Height, 0);

    private Cha_AI_House? shown;
    /// <summary>How it was turned when the press began.</summary>
    private float dx_og;

    /// <summary>Whether the last press took hold of the knight.</summary>
    public bool rotationMode { get; private set; }

    /// <summary>Puts a knight on show, and whoever stood there back into the town; without one, the show is over.</summary>
    public void Show(KnightPlayer? knight)
    {
        town.view.SetPosY_Direct(0);
        if (shown.IsAlive()) shown.StepDown();
        shown = knight?.body?.GetComponent<Cha_AI_House>();
        rotationMode = false;
        if (shown is null) return;
        town.Riding.Dismount();
        shown.StepUp(podium, town.cam_extra);
    }

    public bool IsUnderPointer()
    {
        if (town.cam_extra?.GetComponent<Camera>() is not { IsShown: true } camera) return false;
        var (origin, direction) = StripHand.PointerRay(camera);
        return Rays.Cast(origin, direction, Depth) is not null;
    }

    /// <summary>True when the press is on the knight.</summary>
    public bool Grip()
    {
        rotationMode = shown.IsAlive() && IsUnderPointer();
        dx_og = shown?.Object.Euler.Y ?? 0;
        return rotationMode;
    }

    public void Turn() => shown?.Object.Rotation = Maths.Euler(0, town.Hand.Way.X * TurnPace + dx_og, 0);
}
