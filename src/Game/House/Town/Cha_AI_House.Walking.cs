/*
 * Brings a town knight to targetPos through a chain of stops and keeps it there. SetEdgePos puts
 * the stops in order and picks the first, Walk steps to targetPosEdge and asks for the next one,
 * and ActiveObjImpact marks the arrival, after which Stay covers what is left of the way and turns
 * the knight. mypos holds the place on the path, while the transform may stand aside from it.
 * LookAround counts down the stay, and picks a new action when it is over.
 */
using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Motion;
using Drumroad.Game.Model.Town;

namespace Drumroad.Game.House.Town;

/// <summary>The way there, and the stay.</summary>
public sealed partial class Cha_AI_House
{
    private const float CheckEvery = 0.5f, LastStretch = 20;
    /// <summary>How near the main knight others notice it, and how far they step aside for it.</summary>
    private const float NoticeDistance = 6, PassingDistance = 10, AsideShare = 0.2f, WidestAside = 2;

    /// <summary>
    /// NextStop gets these in the order in which SetEdgePos last left them, so a new target on the
    /// other side needs SetEdgePos first.
    /// </summary>
    private readonly float[] edgePos = [-85, -42.2f, -11.3f, 7.5f, 36, 45, 57, 86.5f];
    private Vector3 mypos, targetPos, targetPosEdge;
    private float moveSpeed = Stroll, activeObjDistance, sidePosZ, delay_move;
    private bool objImpact, arriveTarget;

    public void SetDirectPosition(Vector3 p)
    {
        // Both targets move along, at ground height, so that no earlier walk is left to finish.
        targetPos = targetPosEdge = p with { Y = 0 };
        myTransform.Position = mypos = p;
        isFirstTime = false;
    }

    public void RefreshMoveSpeed()
    {
        // Only a knight led by its own AI is touched, and one that has arrived keeps standing.
        if (aiOn) myAnim.SetFloat("Move_speed", objImpact ? 0 : StrollMix);
    }

    /// <summary>Lets a show carry the knight.</summary>
    public void SetSuggestMove()
    {
        // The legs run at full blend, but a moveSpeed of 0 adds no step of its own to the
        // carrier's movement.
        aiOn = objImpact = arriveTarget = false;
        MoveModeOn(true);
        myAnim.SetFloat("Move_speed", 1);
        moveSpeed = 0;
    }

    private void SetEdgePos(float x)
    {
        // The stops must follow the direction of travel: ascending to the right, reversed to the
        // left.
        Array.Sort(edgePos);
        if (x < mypos.X) Array.Reverse(edgePos);
        targetPosEdge = Cha_Control_House.NextStop(mypos, targetPos, edgePos);
    }

    /// <summary>Finds what to look at, counts the stay, and answers how far the main knight is.</summary>
    private float LookAround()
    {
        if (lookObj.IsAlive())
        {
            LookDummyRotation(lookObj.Position);
            // 20 lies beyond PassingDistance, so as a passing distance it means no stepping aside:
            // (10 - 20) * 0.2 is -2, clamped to 0.
            return 20;
        }
        if (battleReady)
        {
            lookWeight = 1;
            LookDummyRotation(script_cha.Viewer);
            return 20;
        }
        var centre = script_cha.Centre;
        LookDummyRotation(new(centre.X, pKnightPlayer!.face?.Position.Y ?? 3, centre.Z));
        float away = MathF.Abs(mypos.X - centre.X);
        lookWeight = away < NoticeDistance && mypos.Z > -6 ? 1 : 0;
        // The stay runs only after arrival, and a knight ready to work does not use it up.
        if (delay_AI < 0) JudgeRandomAction();
        else if (arriveTarget && !autoAction) delay_AI -= Time.Delta;
        return away;
    }

    private void Stay()
    {
        // The object's facing counts only if there is an animation to play at it. An onlooker has
        // an empty targetAni and keeps its random facing.
        var (facing, pace) = targetObj.IsAlive() && targetAni != "" ? (targetObj.Rotation, 15) : targetObj is null && battleReady ? (Quaternion.Identity, 15) : (rndRot, 10);
        Turn(facing, pace);
        // Arrival can come up to activeObjDistance early, so the rest of the way is covered here.
        mypos = Maths.MoveTowards(mypos, targetPos, moveSpeed * Time.Delta);
        myTransform.Position = mypos;
    }

    private void Walk(float passing)
    {
        if (battleReady)
        {
            moveSpeed = LineupPace(MathF.Abs(targetPos.X - mypos.X));
            myAnim.SetFloat("Move_speed", moveSpeed / TownMoves.RunSpeed);
        }
        else if (mypos.X < 4 * battleOrder - 52)
        {
            // Far to the left knights hurry. With battleOrder 2 the line is 4 * 2 - 52 = -44: at X
            // -50 the knight runs, from -44 on the timed check takes over.
            moveSpeed = 40;
            myAnim.SetFloat("Move_speed", moveSpeed / TownMoves.RunSpeed);
        }
        else if (delay_move < 0)
        {
            delay_move = CheckEvery;
            MoveOn(Vector3.Distance(mypos, targetPos), targetPos);
        }
        else delay_move -= Time.Delta;

        if (Maths.IsNear(targetPosEdge, mypos))
        {
            // Only the last stop is an arrival. A lineup skips the stops between and heads
            // straight for the target.
            if (Maths.IsNear(targetPosEdge, targetPos)) ActiveObjImpact();
            else targetPosEdge = battleReady ? targetPos : Cha_Control_House.NextStop(mypos, targetPos, edgePos);
        }
        // Taken before the step, because on reaching the stop no direction would be left to turn
        // to.
        var way = targetPosEdge - mypos;
        mypos = Maths.MoveTowards(mypos, targetPosEdge, moveSpeed * Time.Delta);
        // At distance 5 the knight eases towards Z -1, at 0 towards the limit of -2.
        sidePosZ = Maths.Lerp(sidePosZ, -Math.Clamp((PassingDistance - passing) * AsideShare, 0, WidestAside), 3 * Time.Delta);
        // The step aside stays out of mypos, or it would disturb the tests for nearness.
        myTransform.Position = mypos + new Vector3(0, 0, sidePosZ);
        if (Maths.LookRotation(way, Vector3.UnitY) is { } ahead) Turn(ahead, 5);
    }

    private void MoveOn(float distance, Vector3 target)
    {
        targetPosEdge = Cha_Control_House.NextStop(mypos, target, edgePos);
        if (distance > activeObjDistance)
        {
            moveSpeed = Stroll;
            myAnim.SetFloat("Move_speed", StrollMix);
            return;
        }
        // Stay uses this speed for the remaining distance.
        if (distance > 0) moveSpeed = LastStretch;
        ActiveObjImpact();
    }

    private void ActiveObjImpact()
    {
        if (pKnightPlayer is null) return;
        // Lets LookAround begin to count the stay.
        arriveTarget = true;
        if (IsRiding) script_cha.dino?.RunControl(0);
        else if (targetAni != "")
        {
            MoveModeOn(false);
            if (!battleReady)
            {
                lookWeight = stareAtTarget ? 1 : 0;
                // The tool comes out only on arrival, and only for a knight that may work.
                if (autoAction && BuildManager.Instance.FindActionType(pKnightPlayer.actionType) is { } building) script_work.PickWorkTool(myTransform, building.m_Assset._toolName);
            }
            myAnim.CrossFade(targetAni, 0.1f);
        }
        myAnim.SetFloat("Move_speed", 0);
        objImpact = true;
    }

    /// <summary>
    /// The cap keeps a slow frame from turning too far: pace 15 over 0.1 seconds would give 1.5.
    /// </summary>
    private void Turn(Quaternion facing, float pace) => myTransform.Rotation = Quaternion.Slerp(myTransform.Rotation, facing, MathF.Min(1, pace * Time.Delta));
}
