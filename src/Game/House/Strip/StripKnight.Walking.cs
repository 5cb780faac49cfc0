using Drumroad.Game.Art.Knights;

namespace Drumroad.Game.House.Strip;

/// <summary>The way there, and the stay.</summary>
public abstract partial class StripKnight
{
    protected const float Stroll = 5, StrollMix = 0.1f;
    /// <summary>Stands for a main knight that is too far to matter.</summary>
    protected const float FarAway = 20;
    private const float CheckEvery = 0.5f, LastStretch = 20;
    /// <summary>How near the main knight others notice it, and how far they step aside for it.</summary>
    private const float NoticeDistance = 6, PassingDistance = 10, AsideShare = 0.2f, WidestAside = 2;

    private readonly float[] edgePos = [-85, -42.2f, -11.3f, 7.5f, 36, 45, 57, 86.5f];
    protected SceneObject? targetObj;
    protected string targetAni = "";
    protected Quaternion rndRot = Quaternion.Identity;
    protected Vector3 mypos, targetPos, targetPosEdge;
    protected float moveSpeed = Stroll, activeObjDistance, delay_move;
    protected bool objImpact, arriveTarget, stareAtTarget, isFirstTime = true;
    private float sidePosZ;

    public void SetDirectPosition(Vector3 p)
    {
        targetPos = targetPosEdge = p with { Y = 0 };
        myTransform.Position = mypos = p;
        isFirstTime = false;
    }

    /// <summary>Leaves what it does and picks something else.</summary>
    public virtual void JudgeRandomAction()
    {
        if (targetObj.IsAlive()) targetObj.GetComponent<Obj_Inhouse>()?.LeavingObject(myTransform);
        targetObj = null;
        MoveModeOn(true);
        stareAtTarget = arriveTarget = objImpact = false;
        activeObjDistance = delay_move = 0;
        if (player is not null) Choose(player);
    }

    /// <summary>Sets the next goal, with <see cref="TakeSpot"/> or <see cref="SetEdgePos"/>.</summary>
    protected abstract void Choose(KnightPlayer knight);

    /// <summary>Sets out for a spot, to do there what it is for.</summary>
    protected void TakeSpot(Obj_Inhouse spot)
    {
        (targetObj, targetAni, activeObjDistance, stareAtTarget) = (spot.Object, spot.aniName, spot.activeDistance, spot.stareObj);
        targetPos = spot.Object.Position with { Y = 0 };
        if (isFirstTime) SetDirectPosition(targetPos);
        moveSpeed = Stroll;
        spot.SetInteracted(myTransform);
        SetEdgePos(targetPos.X);
    }

    protected void SetEdgePos(float x)
    {
        Array.Sort(edgePos);
        if (x < mypos.X) Array.Reverse(edgePos);
        targetPosEdge = NextStop();
    }

    protected virtual Vector3 NextStop() => MainWalker.NextStop(mypos, targetPos, edgePos);

    /// <summary>Finds what to look at, and answers how far the main knight is.</summary>
    protected virtual float LookAround()
    {
        if (lookObj.IsAlive())
        {
            LookDummyRotation(lookObj.Position);
            return FarAway;
        }
        var centre = strip.Centre;
        LookDummyRotation(new(centre.X, player!.face?.Position.Y ?? 3, centre.Z));
        float away = MathF.Abs(mypos.X - centre.X);
        lookWeight = away < NoticeDistance && mypos.Z > -6 ? 1 : 0;
        return away;
    }

    /// <summary>Each frame of a walk: sets the speed, and sees whether the goal is near enough.</summary>
    protected virtual void Pace()
    {
        if (delay_move >= 0)
        {
            delay_move -= Time.Delta;
            return;
        }
        delay_move = CheckEvery;
        MoveOn(Vector3.Distance(mypos, targetPos));
    }

    /// <summary>It is there.</summary>
    protected virtual void ActiveObjImpact()
    {
        arriveTarget = objImpact = true;
        if (targetAni != "" && !IsRiding)
        {
            lookWeight = stareAtTarget ? 1 : 0;
            myAnim.CrossFade(targetAni, 0.1f);
        }
        myAnim.SetFloat("Move_speed", 0);
    }

    protected void Turn(Quaternion facing, float pace) =>
        myTransform.Rotation = Quaternion.Slerp(myTransform.Rotation, facing, MathF.Min(1, pace * Time.Delta));

    private void Stay()
    {
        if (targetObj.IsAlive() && targetAni != "") Turn(targetObj.Rotation, 15);
        else Turn(rndRot, 10);
        mypos = Maths.MoveTowards(mypos, targetPos, moveSpeed * Time.Delta);
        myTransform.Position = mypos;
    }

    private void Walk(float passing)
    {
        Pace();
        if (Maths.IsNear(targetPosEdge, mypos))
        {
            if (Maths.IsNear(targetPosEdge, targetPos)) ActiveObjImpact();
            else targetPosEdge = NextStop();
        }
        var way = targetPosEdge - mypos;
        mypos = Maths.MoveTowards(mypos, targetPosEdge, moveSpeed * Time.Delta);
        sidePosZ = Maths.Lerp(sidePosZ, -Math.Clamp((PassingDistance - passing) * AsideShare, 0, WidestAside), 3 * Time.Delta);
        myTransform.Position = mypos + new Vector3(0, 0, sidePosZ);
        if (Maths.LookRotation(way, Vector3.UnitY) is { } ahead) Turn(ahead, 5);
    }

    private void MoveOn(float distance)
    {
        targetPosEdge = NextStop();
        if (distance > activeObjDistance)
        {
            moveSpeed = Stroll;
            myAnim.SetFloat("Move_speed", StrollMix);
            return;
        }
        if (distance > 0) moveSpeed = LastStretch;
        ActiveObjImpact();
    }
}
