namespace Drumroad.Game.Battle.Team;

/// <summary>
/// The knights run on the spot while the world turns below them. One leads, where the player steers or where the nearest target is;
/// the others line up behind it or flank it.
/// </summary>
internal sealed class Formation(Cha_Control knights)
{
    public const float UsualRun = 10, FastRun = 30;
    public const int UsualRow = -3;
    /// <summary>How far aside a leader flees from the other side's ultimate.</summary>
    public const float Flee = 7;
    /// <summary>The steps of the clips for a run speed.</summary>
    public const float StepsPerSpeed = 0.1f;

    /// <summary>How quickly a knight nears its place, per second.</summary>
    private const float SteeredPace = 15, FollowPace = 7, HeldPace = 3;
    private const float FlankBehind = 6, FlankBeforeDealer = 3;
    private const float FriendsApart = 3.5f, FriendsRow = 2.5f;
    private const int mainPosZ = 0;

    /// <summary>The mark under the knight that the player steers.</summary>
    private readonly SceneObject helper = MakeMark(knights.Object);
    private Vector3 place, lastChaPos;
    /// <summary>Sideways drift around a raid's boss.</summary>
    private float rotateY;
    private SceneObject? ridePet, rideTarget;

    public float MAXSPEED { get; set; } = knights.Mode.IsFast ? FastRun : UsualRun;
    public float runSpeed { get; set; }
    /// <summary>The line along the road that the leader makes for.</summary>
    public float mainAllyPosX { get; set; }
    /// <summary>How far behind each other knights line up when steered.</summary>
    public int rowZ { get; set; } = UsualRow;
    public bool autoOn { get; set; } = true;
    /// <summary>Those who flank keep closer, to shield him.</summary>
    public bool HasDealer { get; set; }
    /// <summary>Where the team is, for all who aim at it. The cart keeps to the middle.</summary>
    public Vector3 myPos => knights.Cart is null ? place : default;

    /// <summary>Sets how fast the world turns under the knights; an ultimate holds it still.</summary>
    public void RunControl(float speed)
    {
        runSpeed = knights.Ultimates.IsAllyCasting ? 0 : speed;
        knights.Road.Rotation_Run(runSpeed);
    }

    public void RunOn() => RunControl(MAXSPEED);

    public void SetAutoOn(bool on)
    {
        if (knights.Dash.speedBoost) return;
        autoOn = on;
        MarkOn(!on);
        knights.Dodging.ColliderOn(on);
        if (!on) knights.Targeting.shootModeIndex = 1;
    }

    /// <summary>Shows the mark under the knight that the player steers.</summary>
    public void MarkOn(bool on) => helper.SetActive(on && knights.Cart is null);

    public void Steer(float x) => mainAllyPosX = place.X = x;

    public void SteerRound(float x, float rotate)
    {
        Steer(x);
        rotateY = rotate;
        knights.Road.Rotation_RunY(rotate);
    }

    /// <summary>The leader makes for where it is already.</summary>
    public void HoldLine() => mainAllyPosX = helper.Position.X;

    /// <summary>Where that which the player steers is: the leader, or from the cart the sight.</summary>
    public Vector3 GetMainChaPos() =>
        knights.Cart is { } cart ? cart.FreeSight
        : knights.MainAlly is { } main && main._body.IsAlive() ? main.Steps._childCollider!.LocalPosition
        : default;

    /// <summary>The place that an escorted friend follows.</summary>
    public Vector3 GetLastChaPos() => autoOn && knights.MainAlly is { } main && main._body.IsAlive() ? main._body.Position + new Vector3(0, 0, -3) : lastChaPos;

    /// <summary>Sets the main knight on a mount's seat, or down again without one.</summary>
    public void RideTarget(SceneObject? mount, SceneObject? seat)
    {
        (ridePet, rideTarget) = (mount, seat);
        if (knights.MainAlly is not { } rider || !rider._body.IsAlive()) return;
        rider.Steps._rideOn = seat is not null;
        rider._anim?.Play("ride_jump");
        rider._anim?.SetBool("riding", rider.Steps._rideOn);
        if (rider._shadow.IsAlive()) rider._shadow.SetActive(!rider.Steps._rideOn);
        if (seat is not null)
        {
            rider._body.Position = seat.Position;
            rider.Gaze._curLookWeight = 0;
        }
        else
        {
            knights.EffectOn(1, rider._body.Position with { Y = 1 });
            rider.ResetMotion();
            knights.Object.Rotation = Quaternion.Identity;
        }
        RunOn();
    }

    public void MoveAlly()
    {
        int leader = knights.Ultimates.IsAllyCasting ? knights.Ultimates.allyIndex_ultimateSkill : knights.mainAllyIndex, ahead = leader;
        float side = 1;
        for (int i = 0; i < knights.allyChaCount; i++)
        {
            var knight = knights.cha[i];
            if (!knight._life || !knight._body.IsAlive()) continue;
            if (knight.Steps._rideOn)
            {
                Ride(knight);
                continue;
            }
            var sensor = knight.Steps._childCollider!;
            var way = knight.Steps._chaTargetPos - sensor.LocalPosition + new Vector3(rotateY, 0, runSpeed * 0.05f + 1);
            float aside = MathF.Abs(way.X), pace = Math.Clamp(10 / (aside + 1), 1, 4);
            if (i == leader) pace = Lead(knight, pace);
            else if (knight._fixPos) pace = HeldPace;
            else if (knight.Steps._autoMove) SeekTarget(knight);
            else if (autoOn) Flank(knight, side = -side);
            else
            {
                pace = FollowPace;
                knight.Steps._chaTargetPos = knights.cha[ahead].Steps._childCollider!.LocalPosition + new Vector3(-rotateY * 0.4f, 0, rowZ);
                ahead = i;
            }
            Place(knight, pace);
            Face(knight, way);
            // Pushed back, they step backwards.
            float steps = (aside + MathF.Abs(runSpeed)) * StepsPerSpeed;
            knight._anim?.SetFloat("Move_speed", runSpeed < -aside ? -steps : steps);
            knight.CarryEffects();
            knights.CountToExtraAttack(knight);
        }
    }

    public void Face(stageCharacter knight, Vector3 way)
    {
        if (knight._ultimateSkillOn || knight._exAttack)
        {
            knight._body!.TurnTowards(Vector3.UnitZ, Vector3.UnitY, 6);
            if (knight.Gaze._script_ai is { } look) look.weight = 0;
        }
        else
        {
            // Held in place it stands upright, else it leans into the curve.
            var up = knight._fixPos ? Vector3.UnitY : new Vector3(way.X, 15, 0);
            knight._body!.TurnTowards(new(way.X, 0, MathF.Abs(way.Z)), up, 12);
            knight.Gaze.LookTarget(knights.Targeting.targetColliderPos with { Y = Math.Clamp(knights.Targeting.targetColliderPos.Y, 0, 10) });
        }
        if (!knight._ultimateSkillOn) knights.SetShootMode(knight._index, knights.Targeting.shootModeIndex);
    }

    private float Lead(stageCharacter knight, float pace)
    {
        place.Z = knight._body!.Position.Z;
        if (knight._fixPos) return knights.Ultimates.IsAllyCasting ? SteeredPace : HeldPace;
        if (!autoOn)
        {
            knight.Steps._chaTargetPos = new(mainAllyPosX, 0, Maths.MoveTowards(knight.Steps._chaTargetPos.Z, mainPosZ, 4 * Time.Delta));
            return SteeredPace;
        }
        knight.Steps._chaTargetPos.Z = mainPosZ;
        place.X = knight._body.Position.X;
        if (knight.Steps._delay_move >= 0) knight.Steps._delay_move -= Time.Delta;
        else if (knights.Targeting.closestObj.IsAlive())
        {
            float x = knights.Targeting.closestObj.Position.X;
            // Out of the way of the other side's ultimate.
            mainAllyPosX = !knights.Ultimates.IsRivalCasting ? x : x > 0 ? -Flee : Flee;
            knight.Steps._chaTargetPos.X = mainAllyPosX;
            knight.Steps._delay_move = FighterSteps.NextMove();
        }
        return pace;
    }

    /// <summary>Friends make for the same target, each on its own side of it and a step behind the other.</summary>
    private void SeekTarget(stageCharacter knight)
    {
        // At the verge the outer one has no room, and the inner one makes way.
        float room = knights.Mode.SideLimit - FriendsApart;
        var target = knights.Targeting.closestObj;
        float middle = target.IsAlive() ? Math.Clamp(target.Position.X, -room, room) : 0;
        knight.Steps._chaTargetPos.X = middle + (knight._index % 2 == 0 ? FriendsApart : -FriendsApart);
        knight.Steps._chaTargetPos.Z = -FriendsRow * knight._index;
    }

    /// <summary>The farther a knight runs from the leader's line, the farther forward it comes.</summary>
    private void Flank(stageCharacter knight, float side)
    {
        if (knight.Steps._delay_move >= 0) knight.Steps._delay_move -= Time.Delta;
        else
        {
            knight.Steps._chaTargetPos.X = mainAllyPosX + side * Chance.Range(3.5f, 5f);
            knight.Steps._delay_move = FighterSteps.NextMove();
        }
        knight.Steps._chaTargetPos.Z = MathF.Abs(mainAllyPosX - knight._body!.Position.X) * 0.4f - (HasDealer ? FlankBeforeDealer : FlankBehind);
    }

    private void Place(stageCharacter knight, float pace)
    {
        knight.Steps._chaTargetPos.Y = 0;
        var sensor = knight.Steps._childCollider!;
        sensor.LocalPosition = Maths.Lerp(sensor.LocalPosition, knight.Steps._chaTargetPos, pace * Time.Delta);
        var spot = sensor.Position;
        spot.X = Math.Clamp(spot.X, -knights.Mode.SideLimit, knights.Mode.SideLimit);
        knight._body!.Position = lastChaPos = spot;
    }

    private void Ride(stageCharacter knight)
    {
        if (!ridePet.IsAlive() || !rideTarget.IsAlive()) return;
        ridePet.Position = Maths.MoveTowards(ridePet.Position, new(mainAllyPosX, 0, 0), 20 * Time.Delta);
        float aside = mainAllyPosX - ridePet.Position.X;
        ridePet.TurnTowards(new(aside, 0, 5), new(aside, 30, 0), 5);
        knight._body!.Place(rideTarget.Position, ridePet.Rotation);
        knight.Gaze.LookTarget(new(0, 0, 100));
    }

    private static SceneObject MakeMark(SceneObject team)
    {
        var mark = Templates.Create("helper_circle", team)!.SetActive(false);
        mark.KeepFromCloseUps();
        return mark;
    }
}
