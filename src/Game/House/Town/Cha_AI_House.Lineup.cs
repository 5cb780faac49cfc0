using Drumroad.Game.Art.Motion;

namespace Drumroad.Game.House.Town;

/// <summary>The team lines up before the house when a battle is prepared.</summary>
public partial class Cha_AI_House
{
    private const float DoorX = -42.2f, NearDoorX = -58, QuickX = -70, HomewardSpeed = 40;
    private static readonly (string Pose, Vector3 Place)[] lineup = [("idle3", new(-80, 0, 0)), ("idle2", new(-83, 0, -2)), ("idle_attack", new(-77, 0, -2))];

    private bool battleReady;
    private int battleOrder;

    public Vector3 battleReadyPos { get; private set; }
    public static Vector3 LineupPlace(int order) => lineup[order].Place;

    /// <summary>Sends the knight to a place in the line, or home.</summary>
    /// <param name="quick">Whether it starts close by.</param>
    public void BattleReady(int order, bool on, bool quick)
    {
        delay_move = 0;
        battleReady = on;
        battleReadyPos = default;
        if (on)
        {
            battleOrder = order;
            activeObjDistance = 0;
            rndRot = Quaternion.Identity;
            (targetAni, battleReadyPos) = lineup[order];
            if (isFirstTime)
            {
                isFirstTime = false;
                mypos = battleReadyPos;
            }
            else if (mypos.X > (quick ? QuickX : NearDoorX)) mypos = new(quick ? QuickX : NearDoorX, 0, 0);
            targetPosEdge = battleReadyPos;
        }
        else
        {
            targetPosEdge = new(DoorX, 0, 0);
            if (quick) mypos = targetPosEdge;
        }
        targetPos = battleReadyPos with { Y = 0 };
        if (IsRiding) return;
        myAnim.Play("MoveAction");
        PickWorkToolOff();
        JudgeRandomAction();
    }

    protected override Vector3 NextStop() => battleReady ? targetPos : base.NextStop();

    /// <summary>Knights run to the line, and from it back to the house.</summary>
    protected override void Pace()
    {
        if (!battleReady && mypos.X >= 4 * battleOrder - 52)
        {
            base.Pace();
            return;
        }
        moveSpeed = battleReady ? LineupPace(MathF.Abs(targetPos.X - mypos.X)) : HomewardSpeed;
        myAnim.SetFloat("Move_speed", moveSpeed / TownMoves.RunSpeed);
    }

    private float LookAtPlayer()
    {
        lookWeight = 1;
        LookDummyRotation(strip.Viewer);
        return FarAway;
    }

    /// <summary>The first in line hurries most.</summary>
    private float LineupPace(float away) => MathF.Max(away * (4 - battleOrder), 6);
}
