/*
 * Moves the monster over the drum and decides what it does next. Until it is near, Update only
 * waits; ComeNear then sets battleReady once, and Act reads the playing clip each frame as the
 * current state. While it stands ready, delay_behavior runs down, and below zero SetAction picks a
 * walk, a charge or an attack by playing and queueing clips. Charges and flights are coroutines
 * that run beside Update and still rely on Act to fire the shot. Most of the moves turn it about
 * the drum's axis, in degrees.
 */
namespace Drumroad.Game.Battle.World;

public sealed partial class Enemy_Control
{
    private const float FieldHalf = 9;
    private const float ReadyAt = 40, LostAt = -20, StandsBefore = 12, OnlyWalksBefore = 10;
    private const float Gravity = 30, Landing = 1, DropHeight = 0.4f;
    private const float StepDegrees = 4, StepSpeed = 14, ChargeSpeed = 20;
    /// <summary>Monsters run to meet the knights, so that the fight is not lost on the horizon.</summary>
    private const float ShortestRush = 4, LongestRush = 8, RushEndsAt = 22;

    private bool jump, battleReady, directShow, bossAppear, flying, attackImpact;
    /// <summary>0 never charges, 1 may, 2 does.</summary>
    private int running;
    private float jumpY, delay_behavior, sideX, moveZ;
    /// <summary>Degrees a second by which a blow still rolls it back.</summary>
    private float rotX;
    /// <summary>Degrees that it still runs towards the knights.</summary>
    private float rush;
    /// <summary>
    /// Act sets rotSpeed by clip: 10 while aiming, 0 at the shot, 3 otherwise. extraAttackRate
    /// builds up towards the second attack.
    /// </summary>
    private int rotSpeed = 3, extraAttackRate;
    private string attackIndexNum = "";
    private Vector3 lookDir, shadowPos;
    private Quaternion? targetRot;

    /// <summary>The time that passes for it: none while it is frozen.</summary>
    private float OwnTime => myAnimation.IsOn ? Time.Delta : 0;

    protected override void Update()
    {
        if (jump) Fly();
        else shadowPos = Object.Position;
        // Frozen, it still falls.
        if (!myAnimation.IsShown) return;
        // Runs on Time.Delta and before the life check, so frozen and dying monsters are still
        // pushed back.
        if (rotX > 0)
        {
            rotX = Maths.MoveTowards(rotX, 0, 120 * Time.Delta);
            Advance(-rotX * Time.Delta);
        }
        if (!life) return;
        if (battleReady && !jump) Act();
        // ComeNear sets battleReady, so this happens once. With directShow it does not wait for
        // the distance.
        if (!battleReady && (Object.Position.Z < ReadyAt || directShow)) ComeNear();
        if (delay_behavior < 0) SetAction();
        else if (!jump) LookAlong(lookDir, rotSpeed);
        PlaceShadow();
    }

    private void Act()
    {
        float z = Object.Position.Z;
        if (z < LostAt) DestroyObj(-1);
        else if (rush > 0) Rush(z);
        else if (myAnimation.IsPlaying("down_enemy")) attackImpact = true;
        else if (myAnimation.IsPlaying("attack_enemy" + attackIndexNum))
        {
            Aim(z);
            rotSpeed = 10;
            attackImpact = false;
        }
        else if (myAnimation.IsPlaying("attack_enemy_i" + attackIndexNum))
        {
            // The impact clip lasts several frames but may fire once; the attack clip before it
            // clears the mark.
            if (attackImpact) return;
            attackImpact = true;
            rotSpeed = 0;
            Shoot();
        }
        else if (myAnimation.IsPlaying("move_enemy")) Walk();
        else
        {
            if (z > StandsBefore) Aim(z);
            rotSpeed = 3;
            // This is the only place that counts down, so flyers and chargers, which their
            // coroutines lead, never reach SetAction again.
            if (!flying && running < 2) delay_behavior -= Time.Delta;
        }
    }

    private void Rush(float z)
    {
        // In degrees of the drum. A rush of 4 to 8 degrees at 20 a second takes 0.2 to 0.4
        // seconds, or less if it gets within RushEndsAt first.
        float step = ChargeSpeed * Time.Delta;
        Advance(step);
        rush -= step;
        if (rush > 0 && z > RushEndsAt) return;
        rush = 0;
        myAnimation.CrossFade("ready_enemy");
    }

    private void Walk()
    {
        if (enemyKind > EnemyKind.Large) lookDir = target.Position - Object.Position;
        else if (moveZ < StepDegrees)
        {
            // MoveOn and AttackOnDelay reset moveZ, so each walk clip carries it about 4 degrees,
            // in roughly 0.3 seconds. Kinds above Large only turn to the knights and drift
            // sideways.
            moveZ += StepSpeed * Time.Delta;
            Advance(StepSpeed * Time.Delta);
        }
        var place = Object.LocalPosition;
        Object.LocalPosition = place with { X = Maths.Lerp(place.X, sideX, 5 * Time.Delta) };
        rotSpeed = 3;
    }

    /// <summary>Up and down along the drum's radius.</summary>
    private void Fly()
    {
        if (targetRot is { } turn) Object.Rotation = Maths.Lerp(Object.Rotation, turn, 2 * Time.Delta);
        var radial = Radial;
        float distance = radial.Length();
        shadowPos = Ground;
        // The speed is jumpY * 5 and falls by 150 a second. A jumpY of 6 rises for 0.2 seconds and
        // about 3 units, one of 10 about 8. Extras and bosses begin with jumpY 0 and simply fall.
        Object.Position += radial / distance * (jumpY * Time.Delta * 5);
        jumpY -= Gravity * Time.Delta;
        if (distance >= Drum.Radius + Landing) return;
        jump = false;
        Object.Position = shadowPos;
        myAnimation.Stop();
        myAnimation.Play("down_enemy");
        myAnimation.Play("ready_enemy");
    }

    private void ComeNear()
    {
        battleReady = true;
        shadow.SetActive(true);
        if (!IsBoss)
        {
            if (flying) return;
            rush = Chance.Range(ShortestRush, LongestRush);
            myAnimation.CrossFade("run_enemy");
            return;
        }
        targetRot = Object.Rotation;
        Object.LocalScale = originScale;
        if (enemyKind >= EnemyKind.SpecialBoss && myAnimation["show_enemy"] is not null)
        {
            myAnimation.Play("show_enemy");
            myAnimation.Queue("ready_enemy");
            Object.Position = shadowPos;
        }
        else
        {
            // Lifts it to 1.4 times its distance from the drum's centre, from where Fly lets it
            // drop.
            Object.Position += DropHeight * (Object.Position - Drum.Centre);
            jump = true;
            if (enemyKind == EnemyKind.Boss) myAnimation.Play("move_enemy");
        }
        delay_behavior = 0.6f;
        StartRoutine(BossShow());
    }

    private IEnumerator BossShow()
    {
        knights.Warning(maxHp, hp, nameKey, enemyKind);
        yield return Wait.Seconds(0.5f);
        bossAppear = false;
        knights.BossShow(Object);
    }

    /// <summary>
    /// Called when the countdown is below zero, and sets a new one so that it is not called again
    /// next frame. For ordinary monsters a roll plus the level must pass 90: at level 50 a roll
    /// above 40 attacks, and from level 91 every roll does.
    /// </summary>
    private void SetAction()
    {
        if (flying) return;
        SetRndPosX();
        if (IsBoss) StartRoutine(AttackOnDelay());
        else if (Object.Position.Z < OnlyWalksBefore) MoveOn();
        else if (running == 1 && enemyKind == EnemyKind.Ground && Chance.Range(0, 16) == 5)
        {
            // Stays at 2, so a monster charges only once and its countdown stops for good.
            running = 2;
            delay_behavior = 10;
            StartRoutine(RunningMove());
            return;
        }
        else if (Chance.Range(0, 100) + level > 90) StartRoutine(AttackOnDelay());
        else MoveOn();
        delay_behavior = Chance.Range(0.5f, 2);
    }

    private void SetRndPosX()
    {
        float x = Object.Position.X, side = Chance.Range(3f, 6);
        if (Chance.Range(0, 2) == 0) side = -side;
        // Turns back a step that would leave the field: from x 6, a side of 4 would reach 10, past
        // 9, so it goes to 2 instead.
        if (MathF.Abs(x + side) > FieldHalf) side = -side;
        sideX = x + side;
    }

    private void MoveOn()
    {
        var at = Object.Position;
        var way = Vector3.Normalize(target.Position - at);
        // The sideways part is held within 0.4 and Z is never positive, so a monster that has
        // passed the knights does not turn round.
        lookDir = new(Math.Clamp((sideX - at.X) * 0.1f, -0.4f, 0.4f), way.Y, -MathF.Abs(way.Z));
        moveZ = 0;
        myAnimation.Play("move_enemy");
        myAnimation.Queue("ready_enemy");
    }

    private IEnumerator AttackOnDelay()
    {
        while (!myAnimation.IsPlaying("ready_enemy")) yield return null;
        moveZ = 0;
        attackIndexNum = "";
        if (enemyKind >= EnemyKind.SpecialBoss)
        {
            if (enemyKind >= EnemyKind.RaidBoss) knights.VibrationContinue(2, new(0, -0.2f, 0), false);
            // One step adds at most about 90, so a second attack follows after two to four first
            // ones: 60 and then 50 make 110, and the next is the second.
            if (extraAttackRate > 100) (attackIndexNum, extraAttackRate) = ("2", 0);
            else extraAttackRate += Chance.Range(30, 90);
            myAnimation.Play("attack_enemy" + attackIndexNum);
        }
        else
        {
            myAnimation.Play("move_enemy");
            myAnimation.Queue("attack_enemy");
        }
        // Act fires the shot when this clip plays; this coroutine only lines the clips up.
        myAnimation.Queue("attack_enemy_i" + attackIndexNum);
        myAnimation.Queue("ready_enemy");
    }

    /// <summary>Runs straight at where the knights are now, strikes perhaps, and on past them.</summary>
    private IEnumerator RunningMove()
    {
        yield return null;
        myAnimation.Play("run_enemy");
        var way = target.Position - Object.Position;
        // A way of (0, 0, -1) gives the axis (1, 0, 0), whose negative is the axis of Advance. A
        // sideways part tilts the path, which stays as it was at the start even if the knights
        // move.
        var axis = Vector3.Cross(way, Vector3.UnitY);
        road.Slots.ExceptFindNearObj(objIndex);
        Templates.Create("mark_charge", Object);
        lookDir = way;
        while (Object.Position.Z > 5)
        {
            lookDir.Y = Object.Position.Z * 0.2f;
            LookAlong(lookDir, rotSpeed);
            Object.RotateAround(Drum.Centre, -axis, ChargeSpeed * OwnTime);
            yield return null;
        }
        if (Chance.Range(0, 2) == 1)
        {
            myAnimation.Play("attack_enemy" + attackIndexNum);
            myAnimation.Queue("attack_enemy_i" + attackIndexNum);
            while (myAnimation.IsPlaying("attack_enemy") || myAnimation.IsPlaying("attack_enemy_i")) yield return null;
        }
        myAnimation.Play("run_enemy");
        // Past LostAt the loop ends and Act removes it as one that left the road.
        while (Object.Position.Z > LostAt)
        {
            LookAlong(-Vector3.UnitZ, rotSpeed);
            Advance(ChargeSpeed * OwnTime);
            yield return null;
        }
    }

    /// <summary>Rises from behind the drum, attacks once, lingers and shrinks away.</summary>
    private IEnumerator FlyingMove(float rangeX, float rangeY)
    {
        sideX = Chance.Range(-rangeX, rangeX);
        float height = Chance.Range(8, rangeY);
        Object.Position = new(sideX, -Drum.Radius, height + Drum.Radius);
        while (Object.Position.Z > 40)
        {
            Advance(60 * OwnTime);
            yield return null;
        }
        // Drifts from 40 to 35 in under two seconds. Getting below ReadyAt also sets battleReady,
        // without which its attack would not fire.
        while (Object.Position.Z > 35)
        {
            Object.Position -= new Vector3(0, 0, 3 * OwnTime);
            yield return null;
        }
        myAnimation.CrossFade("ready_enemy");
        StartRoutine(AttackOnDelay());
        yield return Wait.Seconds(3);
        while (Object.LocalScale.X > 0.1f)
        {
            // OwnTime is 0 while it is frozen, so the shrinking waits for the thaw.
            Object.LocalScale = Maths.MoveTowards(Object.LocalScale, Vector3.Zero, 10 * OwnTime);
            yield return null;
        }
        DestroyObj(-1);
    }

    /// <summary>Carries it over the drum towards the knights; negative, away from them.</summary>
    private void Advance(float degrees) => Object.RotateAround(Drum.Centre, -Vector3.UnitX, degrees);

    private void Aim(float z) => lookDir = target.Position - Object.Position + new Vector3(0, z * 0.2f, 0);

    private void LookAlong(Vector3 way, float rate)
    {
        if (Maths.LookRotation(way, Vector3.UnitY) is { } turn) Object.Rotation = Maths.Lerp(Object.Rotation, turn, rate * OwnTime);
    }

    private void PlaceShadow()
    {
        shadow.Position = shadowPos + new Vector3(0, MathF.Abs(shadowPos.X * 0.01f) + 0.05f, 0);
        var up = shadow.Position - Drum.Centre;
        shadow.Up = up with { X = -0.4f * up.X };
    }
}
