/*
 * Picks a knight's next occupation. JudgeRandomAction first lets go of the old object and clears
 * the state of the last errand, then draws an action and hands over to RandomWalk or RandomObject.
 * These only set the target, the speed and the delay until the next choice, and the rest of the
 * class does the walking. On the first choice the knight is put at its place instead of walking
 * there.
 */
using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Model.Town;

namespace Drumroad.Game.House.Town;

/// <summary>What a knight does next, and where.</summary>
public sealed partial class Cha_AI_House
{
    private const float Stroll = 5, StrollMix = 0.1f;
    /// <summary>Where knights watch what they cannot do.</summary>
    private const float OnlookerStep = 4, OnlookerLine = -2;

    private string targetAni = "";
    private SceneObject? targetObj;
    private bool stareAtTarget, autoAction, isFirstTime = true;
    private Quaternion rndRot = Quaternion.Identity;
    private float delay_AI = 30;

    /// <summary>Whether it stands at its spot, ready to work.</summary>
    public bool GetAutoAction() => autoAction && arriveTarget;
    public void SetAutoAction(bool on) => autoAction = on;
    /// <summary>The first time, a knight is at once where it wants to be.</summary>
    public void SetAIFirstTime(bool first) => isFirstTime = first;

    /// <summary>Leaves what it does and picks something that nobody does.</summary>
    public void JudgeRandomAction()
    {
        autoAction = false;
        if (targetObj.IsAlive())
        {
            // Must come before targetObj is cleared, or the old object would not learn that the
            // knight has gone.
            targetObj.SendMessage("LeavingObject", myTransform);
            PickWorkToolOff();
        }
        targetObj = null;
        MoveModeOn(true);
        stareAtTarget = arriveTarget = objImpact = false;
        activeObjDistance = delay_move = 0;
        // BattleReady has already set the pose, place and rotation for the lineup before it calls
        // this method; going on would overwrite them.
        if (battleReady || pKnightPlayer is null) return;

        targetAni = "";
        int action = KnightManager.Instance.RandomActionState();
        pKnightPlayer.SetAction(action);
        rndRot = Maths.Euler(0, Chance.Range(0, 360), 0);
        if (action == eKnightActionType.WALKING) RandomWalk();
        else RandomObject(action);
    }

    public void PickWorkToolOff() => script_work.PickWorkToolOff(myTransform);

    private void RandomWalk()
    {
        moveSpeed = Stroll;
        myAnim.SetFloat("Move_speed", StrollMix);
        targetPos = new(script_cha.GetRandomWalkPos(), 0, Chance.Range(-2.5f, -2f));
        delay_AI = Chance.Range(10, 50);
        if (isFirstTime) SetDirectPosition(targetPos);
        SetEdgePos(targetPos.X);
    }

    private void RandomObject(int action)
    {
        // Without a building or a spot the knight keeps its former targetPos and delay_AI.
        if (BuildManager.Instance.FindActionType(action) is not { } building || script_cha.SpotOf(building) is not { } spot) return;
        targetObj = spot.Object;
        activeObjDistance = spot.activeDistance;
        stareAtTarget = spot.stareObj;
        targetPos = spot.Object.Position with { Y = 0 };
        if (isFirstTime) SetDirectPosition(targetPos);
        // Work needs a point left, a built house and more energy than the price: at a price of 3,
        // having 3 is not enough.
        autoAction = building.GetPoint() >= 1 && building.m_Data.m_level >= 1 && pKnightPlayer!.GetActionEnergy() > building.m_Assset._requireEnergy;
        if (autoAction) targetAni = spot.aniName;
        else
        {
            stareAtTarget = true;
            // Onlookers stand 4 in front of the spot, but no farther forward than -2: Z -8 gives
            // -4, and Z -3 gives -2.
            targetPos.Z = MathF.Min(targetPos.Z + OnlookerStep, OnlookerLine);
            activeObjDistance = 0;
        }
        delay_AI = Chance.Range(10, 120);
        moveSpeed = Stroll;
        // Onlookers are entered at the spot too; GetAutoAction tells them from those ready to
        // work.
        spot.SetInteracted(myTransform);
        SetEdgePos(targetPos.X);
    }
}
