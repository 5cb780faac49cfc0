namespace Drumroad.Game.House.Strip;

/// <summary>The knight that the player steers, on its way to where the player looks or to an errand.</summary>
public sealed class MainWalker(StripControl strip)
{
    public const float UsualPace = 1.5f;
    private const float SlowestWalk = 6, LastStretch = 20, PathEdge = -2.6f;
    /// <summary>So near its goal it looks at the player again.</summary>
    private const float LookDistance = 4;
    /// <summary>The view may move so far before the knight follows.</summary>
    private const float ViewSlack = 0.5f;

    /// <summary>Places between rooms and yards that a walk leads through.</summary>
    private static readonly float[] edgePos = [-42.2f, -11.3f, 7.5f, 36, 45, 57, 86.5f];

    private StripKnight? mind;
    private string targetAni = "";
    private float activeObjDistance;

    /// <summary>Nobody, while its knight is on show.</summary>
    public StripKnight? Mind => mind is { IsOnShow: true } ? null : mind;
    public SceneObject? Body => Mind?.Object;
    public Animator? Animator => Body?.GetComponent<Animator>();
    public Vector3 mainChaPos { get; set; }

    /// <summary>Where the view is centred.</summary>
    public float gotoX { get; set; }
    public Vector3 targetPos { get; set; }
    public Quaternion targetRot { get; set; } = Quaternion.Identity;
    /// <summary>How much of the way that is left it covers in a second.</summary>
    public float speedFactor { get; set; } = UsualPace;
    public float moveSpeed { get; private set; }
    /// <summary>What its errand leads to; without one it follows the view.</summary>
    public SceneObject? targetObj { get; set; }
    /// <summary>Whether it is at its errand and busy there.</summary>
    public bool objImpact { get; private set; }
    /// <summary>Whether it was called, and has yet to greet the player.</summary>
    public bool changeCha { get; set; }

    /// <summary>The next point on the way to a goal: through the doorways between, and along the path before the buildings, not through them.</summary>
    public static Vector3 NextStop(Vector3 from, Vector3 goal, ReadOnlySpan<float> doorways)
    {
        if (MathF.Abs(from.X - goal.X) < 0.2f) return goal;
        if (from.Z < PathEdge - 0.1f) return new(from.X, 0, PathEdge);
        foreach (float x in doorways)
            if ((goal.X - x) * (from.X - x) < 0) return new(x, 0, 0);
        return goal.Z < PathEdge ? new(goal.X, 0, PathEdge) : goal;
    }

    /// <summary>Takes a knight under control. The one before goes back to its own life.</summary>
    public void Steer(StripKnight? knight)
    {
        if (mind.IsAlive() && mind != knight) mind.SetAIOn(true);
        mind = knight;
        if (knight is null) return;
        knight.SetAIOn(false);
        mainChaPos = knight.Object.Position;
    }

    public void FollowView()
    {
        if (targetObj is not null) return;
        gotoX = strip.view.dx;
        if (MathF.Abs(targetPos.X - gotoX) > ViewSlack) targetPos = new(gotoX, 0, 0);
    }

    /// <summary>Sends it on an errand, to play a motion as soon as it is within reach of a place.</summary>
    public void SendTo(SceneObject target, Vector3 place, Quaternion? facing, string motion, float reach = 0) =>
        (targetObj, targetPos, targetRot, targetAni, activeObjDistance) = (target, place, facing ?? targetRot, motion, reach);

    /// <summary>It has reached its errand; a motion that is given here takes the place of the errand's own.</summary>
    public void BeginErrand(string? motion = null)
    {
        targetAni = motion ?? targetAni;
        if (targetAni == "") return;
        objImpact = true;
        Animator?.CrossFade(targetAni, IdleMotions.Fade);
    }

    public void DropErrand()
    {
        gotoX = strip.view.dx;
        (targetObj, targetPos, targetAni, objImpact) = (null, new(gotoX, 0, 0), "", false);
        Mind?.SetLookObj(null);
    }

    /// <summary>One frame of the way.</summary>
    public void MoveOn()
    {
        var end = targetPos;
        float distance = new Vector2(mainChaPos.X - end.X, mainChaPos.Z - end.Z).Length();
        if (targetObj is not null) WatchErrand(distance);

        bool walks = !objImpact && distance > 0;
        var stop = walks ? NextStop(mainChaPos, end, edgePos) : end;
        if (walks)
        {
            moveSpeed = MathF.Max(speedFactor * distance, SlowestWalk);
            strip.Gaze.SetLookWeight(distance <= LookDistance ? 1 : 0);
            if (Maths.LookRotation(stop - mainChaPos, Vector3.UnitY) is { } ahead) Turn(ahead, 5);
        }
        else if (!objImpact)
        {
            moveSpeed = 0;
            strip.Stand();
        }
        strip.Stride(walks ? moveSpeed : 0);
        strip.Mover.Position = mainChaPos = Maths.MoveTowards(mainChaPos, stop, moveSpeed * Time.Delta);
    }

    public void Turn(Quaternion facing, float pace) => strip.Mover.Rotation = Quaternion.Slerp(strip.Mover.Rotation, facing, MathF.Min(1, pace * Time.Delta));

    private void WatchErrand(float distance)
    {
        if (objImpact) Turn(targetRot, 8);
        else if (distance <= activeObjDistance)
        {
            moveSpeed = LastStretch;
            strip.ActiveObjImpact();
        }
    }
}
