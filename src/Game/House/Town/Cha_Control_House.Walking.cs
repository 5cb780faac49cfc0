using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Motion;

namespace Drumroad.Game.House.Town;

/// <summary>The main knight's way to where the player looks, or to its work.</summary>
public sealed partial class Cha_Control_House
{
    private const float UsualPace = 1.5f, WorkPace = 2.5f, NewcomerPace = 4, StoryPace = 10, ShowPace = 15;
    private const float SlowestWalk = 6, LastStretch = 20, PathEdge = -2.6f;
    /// <summary>Places between rooms and yards that a walk leads through.</summary>
    private static readonly float[] edgePos = [-42.2f, -11.3f, 7.5f, 36, 45, 57, 86.5f];

    /// <summary>Whether the main knight has yet to reach its place.</summary>
    public bool IsChangingCha() => changeCha;

    public void MoveDirect(float posX)
    {
        gotoX = posX;
        targetPos = new(posX, 0, 0);
        if (!storyOn) speedFactor = UsualPace;
    }

    /// <summary>The next point on the way to a goal. Walks lead through the doorways between, and along the path before the buildings, not through them.</summary>
    public static Vector3 NextStop(Vector3 from, Vector3 goal, ReadOnlySpan<float> doorways)
    {
        if (MathF.Abs(from.X - goal.X) < 0.2f) return goal;
        if (from.Z < PathEdge - 0.1f) return new(from.X, 0, PathEdge);
        foreach (float x in doorways)
            if ((goal.X - x) * (from.X - x) < 0) return new(x, 0, 0);
        return goal.Z < PathEdge ? new(goal.X, 0, PathEdge) : goal;
    }

    private void WalkMainKnight()
    {
        if (!mainCha.IsAlive())
        {
            myTransform.Position = speechCha.IsAlive() ? speechCha.Position : new(gotoX, 0, 0);
            return;
        }
        myTransform.Position = Mover.Position;
        distance = new Vector2(mainChaPos.X - targetPos.X, mainChaPos.Z - targetPos.Z).Length();
        MoveOn(distance, targetPos);
        Mover.Position = mainChaPos;
    }

    /// <summary>What moves through the town: the knight, or what it rides.</summary>
    private SceneObject Mover => rideOn ? dino!.Object : mainCha!;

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
            if (goal.X != mainChaPos.X) lastDir = goal.X > mainChaPos.X ? SideView : -SideView;
            if (Maths.LookRotation(goal - mainChaPos, Vector3.UnitY) is { } ahead) Turn(ahead, 5);
        }
        else if (!objImpact) Stand();
        if (rideOn) Spur();
        // The feet keep pace with the ground.
        else mainAnim!.SetFloat("Move_speed", distance > 0 && !objImpact ? moveSpeed / TownMoves.RunSpeed : 0);
        mainChaPos = Maths.MoveTowards(mainChaPos, goal, moveSpeed * Time.Delta);
    }

    private void Stand()
    {
        moveSpeed = 0;
        if (rideOn)
        {
            if (!rotationMode) Turn(Maths.Euler(0, lastDir, 0), 10);
            return;
        }
        if (changeCha) Arrive();
        if (!rotationMode) Turn(Quaternion.Identity, 10);
    }

    /// <summary>A knight that was called greets the player, one way or another.</summary>
    private void Arrive()
    {
        changeCha = dragOn = false;
        speedFactor = UsualPace;
        if (storyOn)
        {
            if (rndMotion >= 0) RndMotion(rndMotion);
        }
        else if (mainKnightPlayer?.GetMissionReward() == false) StartRoutine(GetKnightReward());
        else if (Chance.Range(0, 4) == 2) SpeechOneTime(Gossip, null, Art.Knights.Faces.eEmotionKind.noface);
        else RndMotion(rndMotion);
    }

    private void Turn(Quaternion facing, float pace) => Mover.Rotation = Quaternion.Slerp(Mover.Rotation, facing, MathF.Min(1, pace * Time.Delta));
}
