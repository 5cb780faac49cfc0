using System.Numerics;

namespace Drumroad.Game.House.Town;

/// <summary>The team lines up before the house when a battle is prepared.</summary>
public sealed partial class Cha_AI_House
{
    private const float DoorX = -42.2f, NearDoorX = -58, QuickX = -70;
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

    /// <summary>The first in line hurries most.</summary>
    private float LineupPace(float away) => MathF.Max(away * (4 - battleOrder), 6);
}
