namespace Drumroad.Game.Battle.Team;

/// <summary>
/// The knights run on the spot while the world turns below them. One leads, where the player steers or where the nearest target is;
/// the others line up behind it or flank it.
/// </summary>
public sealed partial class Cha_Control
{
    private const float UsualRun = 10, FastRun = 30, DashRun = 50;
    private const int UsualRow = -3, DashRow = -7;
    /// <summary>How quickly a knight nears its place, per second.</summary>
    private const float SteeredPace = 15, FollowPace = 7, HeldPace = 3;
    private const float FlankBehind = 6, FlankBeforeDealer = 3;
    private const float Flee = 7, FriendsApart = 3.5f, FriendsRow = 2.5f;
    /// <summary>The steps of the clips for a run speed.</summary>
    private const float StepsPerSpeed = 0.1f;
    private const int mainPosZ = 0;

    private float MAXSPEED = UsualRun;
    private int sideLimit;
    /// <summary>How far behind each other knights line up when steered.</summary>
    private int rowZ = UsualRow;
    private float runSpeed, mainAllyPosX;
    /// <summary>Sideways drift around a raid's boss.</summary>
    private float rotateY;
    private bool speedBoost;
    private SceneObject? ridePet, rideTarget;

    /// <summary>The knights fight on their own; false while the player steers.</summary>
    public bool autoOn { get; private set; } = true;

    /// <summary>Sets how fast the world turns under the knights; an ultimate holds it still.</summary>
    public void RunControl(float speed)
    {
        runSpeed = ultimateSkill_ing_ally ? 0 : speed;
        script_spawn.Rotation_Run(runSpeed);
    }

    public void SetAutoOn(bool on)
    {
        if (speedBoost) return;
        autoOn = on;
        MarkOn(!on);
        ColliderOn(on);
        if (!on) shootModeIndex = 1;
    }

    /// <summary>Shows the mark under the knight that the player steers.</summary>
    public void MarkOn(bool on) => helper.SetActive(on && !IsOnCart);

    /// <summary>The player takes or leaves the reins; false when it is not the time.</summary>
    public bool SetInput_Explore(bool keyDown) => !ultimateSkill_ing_ally && SetInput_Transport(keyDown);

    public bool SetInput_Transport(bool keyDown)
    {
        if (!controlEnable) return false;
        SetAutoOn(!keyDown);
        return true;
    }

    /// <summary>Where that which the player steers is: the leader, or from the cart the sight.</summary>
    public Vector3 GetMainChaPos() => IsOnCart ? FreeSight : MainAlly is { } main && main._body.IsAlive() ? main._childCollider!.LocalPosition : default;

    public void SetMainAllyPosX(float x)
    {
        if (!controlEnable) return;
        mainAllyPosX = myPos.X = x;
    }

    /// <summary>Steers around a raid's boss: aside, and the arena turns.</summary>
    public void SetMainAllyPosX_Round(float x, float rotate)
    {
        if (!controlEnable) return;
        SetMainAllyPosX(x);
        rotateY = rotate;
        script_spawn.Rotation_RunY(rotate);
    }

    /// <summary>The place that an escorted friend follows.</summary>
    public Vector3 GetLastChaPos() => autoOn && MainAlly is { } main && main._body.IsAlive() ? main._body.Position + new Vector3(0, 0, -3) : lastChaPos;

    private void MoveAlly()
    {
        int leader = ultimateSkill_ing_ally ? allyIndex_ultimateSkill : mainAllyIndex, ahead = leader;
        float side = 1;
        for (int i = 0; i < allyChaCount; i++)
        {
            var knight = cha[i];
            if (!knight._life || !knight._body.IsAlive()) continue;
            if (knight._rideOn)
            {
                Ride(knight);
                continue;
            }
            var sensor = knight._childCollider!;
            var way = knight._chaTargetPos - sensor.LocalPosition + new Vector3(rotateY, 0, runSpeed * 0.05f + 1);
            float aside = MathF.Abs(way.X), pace = Math.Clamp(10 / (aside + 1), 1, 4);
            if (i == leader) pace = Lead(knight, pace);
            else if (knight._fixPos) pace = HeldPace;
            else if (knight._autoMove) SeekTarget(knight);
            else if (autoOn) Flank(knight, side = -side);
            else
            {
                pace = FollowPace;
                knight._chaTargetPos = cha[ahead]._childCollider!.LocalPosition + new Vector3(-rotateY * 0.4f, 0, rowZ);
                ahead = i;
            }
            Place(knight, pace);
            Face(knight, way);
            // Pushed back, they step backwards.
            float steps = (aside + MathF.Abs(runSpeed)) * StepsPerSpeed;
            knight._anim?.SetFloat("Move_speed", runSpeed < -aside ? -steps : steps);
            CarryEffects(knight);
            CountToExtraAttack(knight);
        }
    }

    private float Lead(stageCharacter knight, float pace)
    {
        myPos.Z = knight._body!.Position.Z;
        if (knight._fixPos) return ultimateSkill_ing_ally ? SteeredPace : HeldPace;
        if (!autoOn)
        {
            knight._chaTargetPos = new(mainAllyPosX, 0, Maths.MoveTowards(knight._chaTargetPos.Z, mainPosZ, 4 * Time.Delta));
            return SteeredPace;
        }
        knight._chaTargetPos.Z = mainPosZ;
        myPos.X = knight._body.Position.X;
        if (knight._delay_move >= 0) knight._delay_move -= Time.Delta;
        else if (closestObj.IsAlive())
        {
            float x = closestObj.Position.X;
            // Out of the way of the other side's ultimate.
            mainAllyPosX = !ultimateSkill_ing_enemy ? x : x > 0 ? -Flee : Flee;
            knight._chaTargetPos.X = mainAllyPosX;
            knight._delay_move = NextMove();
        }
        return pace;
    }

    /// <summary>Friends make for the same target, each on its own side of it and a step behind the other.</summary>
    private void SeekTarget(stageCharacter knight)
    {
        // At the verge the outer one has no room, and the inner one makes way.
        float middle = closestObj.IsAlive() ? Math.Clamp(closestObj.Position.X, FriendsApart - sideLimit, sideLimit - FriendsApart) : 0;
        knight._chaTargetPos.X = middle + (knight._index % 2 == 0 ? FriendsApart : -FriendsApart);
        knight._chaTargetPos.Z = -FriendsRow * knight._index;
    }

    /// <summary>The farther a knight runs from the leader's line, the farther forward it comes.</summary>
    private void Flank(stageCharacter knight, float side)
    {
        if (knight._delay_move >= 0) knight._delay_move -= Time.Delta;
        else
        {
            knight._chaTargetPos.X = mainAllyPosX + side * Chance.Range(3.5f, 5f);
            knight._delay_move = NextMove();
        }
        knight._chaTargetPos.Z = MathF.Abs(mainAllyPosX - knight._body!.Position.X) * 0.4f - (npc is null ? FlankBehind : FlankBeforeDealer);
    }

    private void Place(stageCharacter knight, float pace)
    {
        knight._chaTargetPos.Y = 0;
        var sensor = knight._childCollider!;
        sensor.LocalPosition = Maths.Lerp(sensor.LocalPosition, knight._chaTargetPos, pace * Time.Delta);
        var place = sensor.Position;
        place.X = Math.Clamp(place.X, -sideLimit, sideLimit);
        knight._body!.Position = lastChaPos = place;
    }

    private void Face(stageCharacter knight, Vector3 way)
    {
        if (knight._ultimateSkillOn || knight._exAttack)
        {
            TurnTowards(knight._body!, Vector3.UnitZ, Vector3.UnitY, 6);
            if (knight._script_ai is { } look) look.weight = 0;
        }
        else
        {
            // Held in place it stands upright, else it leans into the curve.
            var up = knight._fixPos ? Vector3.UnitY : new Vector3(way.X, 15, 0);
            TurnTowards(knight._body!, new(way.X, 0, MathF.Abs(way.Z)), up, 12);
            LookTarget(knight, targetColliderPos with { Y = Math.Clamp(targetColliderPos.Y, 0, 10) });
        }
        if (!knight._ultimateSkillOn) SetShootMode(knight._index, shootModeIndex);
    }

    private void Ride(stageCharacter knight)
    {
        if (!ridePet.IsAlive() || !rideTarget.IsAlive()) return;
        ridePet.Position = Maths.MoveTowards(ridePet.Position, new(mainAllyPosX, 0, 0), 20 * Time.Delta);
        float aside = mainAllyPosX - ridePet.Position.X;
        TurnTowards(ridePet, new(aside, 0, 5), new(aside, 30, 0), 5);
        knight._body!.Place(rideTarget.Position, ridePet.Rotation);
        LookTarget(knight, new(0, 0, 100));
    }

    private void LookTarget(stageCharacter knight, Vector3 target)
    {
        knight._curLookWeight = Maths.MoveTowards(knight._curLookWeight, knight._lookWeight, 4 * Time.Delta);
        float x = knight._body!.Position.X;
        target = target == default ? new(0, 3, 15) : target with { X = Math.Clamp(target.X, x - knight._sideRange, x + knight._sideRange) };
        knight._script_ai?.SetLook(target, knight._curLookWeight, false);
    }

    private void CountToExtraAttack(stageCharacter fighter)
    {
        if (fighter._skill[2] <= 0 || !fighter._ready || fighter._exAttack) return;
        if (fighter._delay_skill >= 0)
        {
            fighter._delay_skill -= Time.Delta;
            return;
        }
        fighter._delay_skill = Chance.Range(5f, 7f);
        if (!fighter._isEnemy) fighter._delay_skill -= fighter._knightPlayer!.GetAbilityValue(eAbilityType.skill_coolTime);
        StartRoutine(AttackExtra(fighter._index));
    }

    /// <summary>Starts or ends a dash. Its speed is given back by the next search for targets.</summary>
    private void ChangeRunSpeed(bool on, float speed)
    {
        speedBoost = on;
        foreach (var wind in dashEffects) wind.SetActive(on);
        rowZ = on ? DashRow : UsualRow;
        if (on)
        {
            autoOn = false;
            RunControl(speed);
            ZoomCam(false, dashCamPos, dashCamTargetPos, null, null, 3, 1, DashLens);
        }
        else
        {
            ResetCam(3);
            autoOn = !Input.IsDown;
        }
        foreach (var knight in Allies)
        {
            knight._lookWeight = on ? 0 : 1;
            knight._superArmor = knight._attackStop = on;
            if (knight._anim is { } anim) anim.Speed = on ? 1.6f : 1;
        }
    }

    private static void CarryEffects(stageCharacter fighter)
    {
        var place = fighter._body!.Position;
        if (fighter._pt_burst.IsAlive()) fighter._pt_burst.Position = place + new Vector3(0, 3, 0);
        if (fighter._ef_gather.IsAlive()) fighter._ef_gather.Position = place + new Vector3(0, 2, 0);
    }

    private static void TurnTowards(SceneObject figure, Vector3 direction, Vector3 up, float pace)
    {
        if (Maths.LookRotation(direction, up) is { } turn) figure.Rotation = Maths.Lerp(figure.Rotation, turn, pace * Time.Delta);
    }

    private static float NextMove() => Chance.Range(0.2f, 1.5f);
}
