using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>A knight's life in the town: it picks something to do, walks there through the doorways, does it for a while, and picks again.</summary>
public partial class Cha_AI_House : StripKnight
{
    private const float HouseFrom = -44, HouseTo = 37;
    /// <summary>How far before a workplace, and up to which line, knights stand who can only watch.</summary>
    private const float OnlookerStep = 4, OnlookerLine = -2;

    private bool autoAction;
    private float delay_AI = 30;

    protected override Cha_Control_House strip => field ??= World.FindTag<Cha_Control_House>("Player")!;

    /// <summary>Whether it stands at its spot, ready to work.</summary>
    public bool GetAutoAction() => autoAction && arriveTarget;
    public void SetAutoAction(bool on) => autoAction = on;
    public void PickWorkToolOff() => strip.workers.PickWorkToolOff(myTransform);

    public override void SetAIOn(bool on)
    {
        autoAction = false;
        base.SetAIOn(on);
    }

    public override void JudgeRandomAction()
    {
        autoAction = false;
        if (targetObj.IsAlive()) PickWorkToolOff();
        base.JudgeRandomAction();
    }

    /// <summary>Lets a show carry the knight.</summary>
    public void SetSuggestMove()
    {
        aiOn = objImpact = arriveTarget = false;
        myAnim.SetFloat("Move_speed", 1);
        moveSpeed = 0;
    }

    /// <summary>Drops what it does and stands at a place, until it is left to itself again.</summary>
    public void TakeMark(Vector3 place, float facing)
    {
        if (targetObj.IsAlive()) targetObj.GetComponent<Obj_Inhouse>()?.LeavingObject(myTransform);
        targetObj = null;
        PickWorkToolOff();
        SetDirectPosition(place);
        SetAIOn(false);
        myTransform.Rotation = Maths.Euler(0, facing, 0);
        myAnim.SetFloat("Move_speed", 0);
        myAnim.Play("MoveAction");
    }

    /// <summary>Removes the knight from the town, its pet too.</summary>
    public void DestroyChaAll()
    {
        PickWorkToolOff();
        player?.SetAction(eKnightActionType.NONE);
        PetMove_House.RemovePet(player?.pet);
        myTransform.Destroy();
    }

    protected override bool IsOutdoors(float x) => x is < HouseFrom or > HouseTo;

    /// <summary>Something that nobody else does. A knight who has only changed clothes goes on with what it did.</summary>
    protected override void Choose(KnightPlayer knight)
    {
        if (battleReady) return;
        targetAni = "";
        int action = isFirstTime && knight.actionType != eKnightActionType.NONE ? knight.actionType : KnightManager.Instance.RandomActionState();
        knight.SetAction(action);
        rndRot = Maths.Euler(0, Chance.Range(0, 360), 0);
        if (action == eKnightActionType.WALKING) RandomWalk();
        else RandomObject(action);
    }

    /// <summary>Counts the stay as well.</summary>
    protected override float LookAround()
    {
        if (lookObj.IsAlive()) return base.LookAround();
        if (battleReady) return LookAtPlayer();
        float away = base.LookAround();
        if (delay_AI < 0) JudgeRandomAction();
        else if (arriveTarget && !autoAction) delay_AI -= Time.Delta;
        return away;
    }

    protected override void ActiveObjImpact()
    {
        base.ActiveObjImpact();
        if (IsRiding) strip.dino.RunControl(0);
        else if (autoAction && BuildManager.Instance.FindActionType(player!.actionType) is { } building)
            strip.workers.PickWorkTool(myTransform, building.m_Assset._toolName);
    }

    protected void RandomWalk()
    {
        moveSpeed = Stroll;
        myAnim.SetFloat("Move_speed", StrollMix);
        targetPos = new(strip.GetRandomWalkPos(), 0, Chance.Range(-2.5f, -2f));
        delay_AI = Chance.Range(10, 50);
        if (isFirstTime) SetDirectPosition(targetPos);
        SetEdgePos(targetPos.X);
    }

    private void RandomObject(int action)
    {
        if (BuildManager.Instance.FindActionType(action) is not { } building || strip.SpotOf(building) is not { } spot) return;
        bool isThere = isFirstTime;
        TakeSpot(spot);
        delay_AI = Chance.Range(10, 120);
        autoAction = building.GetPoint() >= 1 && building.m_Data.m_level >= 1 && player!.GetActionEnergy() > building.m_Assset._requireEnergy;
        if (autoAction) return;
        (targetAni, stareAtTarget, activeObjDistance) = ("", true, 0);
        targetPos.Z = MathF.Min(targetPos.Z + OnlookerStep, OnlookerLine);
        if (isThere) SetDirectPosition(targetPos);
        SetEdgePos(targetPos.X);
    }
}
