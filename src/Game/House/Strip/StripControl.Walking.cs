using Drumroad.Game.Art.Motion;

namespace Drumroad.Game.House.Strip;

/// <summary>The main knight's way to where the player looks, or to its work.</summary>
public abstract partial class StripControl
{
    protected const float UsualPace = 1.5f;
    private const float SlowestWalk = 6, LastStretch = 20, PathEdge = -2.6f;
    /// <summary>Places between rooms and yards that a walk leads through.</summary>
    private static readonly float[] edgePos = [-42.2f, -11.3f, 7.5f, 36, 45, 57, 86.5f];

    /// <summary>What moves along the strip: the knight, or what it rides.</summary>
    protected virtual SceneObject Mover => mainCha!;

    /// <summary>The next point on the way to a goal: through the doorways between, and along the path before the buildings, not through them.</summary>
    public static Vector3 NextStop(Vector3 from, Vector3 goal, ReadOnlySpan<float> doorways)
    {
        if (MathF.Abs(from.X - goal.X) < 0.2f) return goal;
        if (from.Z < PathEdge - 0.1f) return new(from.X, 0, PathEdge);
        foreach (float x in doorways)
            if ((goal.X - x) * (from.X - x) < 0) return new(x, 0, 0);
        return goal.Z < PathEdge ? new(goal.X, 0, PathEdge) : goal;
    }

    public void MoveModeOn(bool on) => mainAnim?.SetBool("move_mode", on);

    /// <summary>The main knight has reached what it was sent to.</summary>
    public virtual void ActiveObjImpact()
    {
        SetLookWeight(0);
        if (eventActionIndex >= 0) StartRoutine(GetTreasure());
        if (targetAni == "") return;
        objImpact = true;
        MoveModeOn(false);
        mainAnim?.CrossFade(targetAni, MotionFade);
    }

    /// <summary>Frees the main knight of what it was sent to.</summary>
    public void DisactiveObj()
    {
        gotoX = script_cam.dx;
        targetAni = "";
        targetPos = new(gotoX, 0, 0);
        objImpact = false;
        script_ui?.CloseScreens();
        script_mainAI?.SetLookObj(null);
        targetObj = null;
        MoveModeOn(true);
        if (IsStoryOn()) return;
        script_cam.FixCam(null, 0, 0, 0, false);
        CinemaOn(false);
    }

    /// <summary>Each frame in which the main knight has nowhere to go.</summary>
    protected virtual void Stand() => Turn(Quaternion.Identity, 10);

    /// <summary>The feet keep pace with the ground.</summary>
    protected virtual void Stride(float speed) => mainAnim!.SetFloat("Move_speed", speed / TownMoves.RunSpeed);

    protected void Turn(Quaternion facing, float pace) => Mover.Rotation = Quaternion.Slerp(Mover.Rotation, facing, MathF.Min(1, pace * Time.Delta));

    private void WalkMainKnight()
    {
        if (!mainCha.IsAlive())
        {
            myTransform.Position = speechCha.IsAlive() ? speechCha.Position : new(gotoX, 0, 0);
            return;
        }
        myTransform.Position = Mover.Position;
        MoveOn(new Vector2(mainChaPos.X - targetPos.X, mainChaPos.Z - targetPos.Z).Length(), targetPos);
        Mover.Position = mainChaPos;
    }

    private void MoveOn(float distance, Vector3 targetPos)
    {
        if (targetObj is not null)
        {
            if (objImpact) Turn(targetRot, 8);
            else if (distance <= activeObjDistance)
            {
                moveSpeed = LastStretch;
                ActiveObjImpact();
            }
        }
        var goal = targetPos;
        if (!objImpact && distance > 0)
        {
            goal = NextStop(mainChaPos, targetPos, edgePos);
            moveSpeed = MathF.Max(speedFactor * distance, SlowestWalk);
            SetLookWeight(distance <= 4 ? 1 : 0);
            if (Maths.LookRotation(goal - mainChaPos, Vector3.UnitY) is { } ahead) Turn(ahead, 5);
        }
        else if (!objImpact)
        {
            moveSpeed = 0;
            Stand();
        }
        Stride(distance > 0 && !objImpact ? moveSpeed : 0);
        mainChaPos = Maths.MoveTowards(mainChaPos, goal, moveSpeed * Time.Delta);
    }
}
