/*
 * Turns a shot that comes near a knight into a short protected move aside, and runs the dashes
 * that lift the running speed. ChildColliderHit decides whether a dodge may start, and Rolling
 * carries it through: flags up, target place changed, sensor off, then everything restored and a
 * rest before the next dodge. Dash and LongDash share SpeedUp and drop the boost again at their
 * end. Fog comes from two fixed rings which MakeEffects must have filled before any is shown.
 */
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>Knights roll out of the way of shots by themselves, and rush through stages that they know.</summary>
public sealed partial class Cha_Control
{
    private const int MAXFOG = 5;
    private const float SideStep = 8;
    private const float RollTime = 0.5f, LeapTime = 0.7f, GhostTime = 1.2f;
    private const float FollowersRest = 0.3f;
    private const int ClearCoupon = 10011001;
    private const float UsualReach = 0.7f, DashReach = 8;
    /// <summary>
    /// Nearly stopped rather than zero. At this scale one second of game time would last 1000 real
    /// seconds, so whatever waits under it has to count real time.
    /// </summary>
    private const float FrozenTime = 0.001f;

    private readonly SceneObject[] c_ef_fog_dissolve = new SceneObject[MAXFOG], c_ef_fog_step = new SceneObject[MAXFOG];
    private int cur_dissolveFog, cur_stepFog;

    /// <summary>A shot has come near a knight.</summary>
    public void ChildColliderHit(int chaIndex, bulletStat bullet)
    {
        var knight = cha[chaIndex];
        // A knight still rolling or resting is turned away here, which keeps two Rolling routines
        // from working on the same knight.
        if (knight._superArmor || knight._evadeCool || ultimateSkill_ing_ally || stageFinish || gameMode == GAMEMODE.RAID_CLAN || !knight._body.IsAlive()) return;
        var place = knight._body.Position;
        // On whichever side of the shot's line it is, it goes further to that side.
        float side = bullet._trans.IsAlive() ? Vector3.Cross(bullet._trans.Forward, place - bullet._trans.Position).Y : 0;
        if (!autoOn && autoTutorial)
        {
            // Lowered before the routine starts, so that the next near shot cannot open a second
            // tutorial.
            autoTutorial = false;
            StartRoutine(EvadeTutorial());
        }
        // Take a shot flying along -Z with the knight 2 to its +X side: the cross product's Y is
        // -1 * 2 = -2, so the step is +8, away from the line. Zero, which also stands for a shot
        // already gone, gives -8.
        StartRoutine(Rolling(chaIndex, place + StepAside(knight, side < 0 ? SideStep : -SideStep)));
    }

    /// <summary>Switches the sensors of the knights that follow the player's choice.</summary>
    private void ColliderOn(bool on)
    {
        foreach (var knight in Allies)
        {
            if (knight._autoMove) continue;
            // While the tutorial is still owed the sensors stay on even without automatic play,
            // because only a sensed shot can start it.
            SenseShots(knight, on || autoTutorial);
            knight._delay_move = 0;
        }
    }

    /// <summary>
    /// A direction that yields no rotation falls back to the identity, so the puff still appears.
    /// </summary>
    public void FogOnStep(Vector3 pos, Vector3 direction) => ShowFog(c_ef_fog_step, ref cur_stepFog, pos, Maths.LookRotation(direction, Vector3.UnitY) ?? Quaternion.Identity);

    public void FogOnRotDissolve(Vector3 pos) => ShowFog(c_ef_fog_dissolve, ref cur_dissolveFog, pos, Maths.Euler(Chance.Range(0, 360), 90, -90));

    private IEnumerator FogOnRotDissolveLoop(Vector3 pos, int count, float delay)
    {
        for (int i = 0; i < count; i++)
        {
            // Each puff lies 2 further along Z: a count of 3 gives offsets 0, 2 and 4.
            FogOnRotDissolve(pos + new Vector3(0, 0, 2 * i));
            yield return Wait.Seconds(delay);
        }
    }

    private IEnumerator RepeatFogOnStep(SceneObject body, int count, float delay)
    {
        // The body is checked before each puff, since it may be gone after the wait.
        for (int i = 0; i < count && body.IsAlive(); i++)
        {
            FogOnStep(body.Position, body.Forward);
            yield return Wait.Seconds(delay);
        }
    }

    private IEnumerator Rolling(int chaIndex, Vector3 target)
    {
        var knight = cha[chaIndex];
        if (!knight._life) yield break;
        var player = knight._knightPlayer!;
        // Both flags rise before the first wait, but fall apart: the armour when the move ends,
        // the cooldown only after the rest.
        knight._superArmor = knight._evadeCool = true;
        if (player.GetAbilityValue(eAbilityType.revenge) > 0) knight._dodgeAttack = true;
        float rest = knight._autoMove ? FollowersRest : BALANCE.CooltimeEvade(player.levelGrade);
        HealBy(chaIndex, player.GetAbilityValue(eAbilityType.evade_heal));

        // During an extra attack there is neither ghost nor roll. The knight just shifts to the
        // new place under armour for RollTime.
        bool isGhost = player.myAbility._type == eAbilityType.evade_ego && !knight._exAttack;
        float left = RollTime;
        if (isGhost)
        {
            left = GhostTime;
            LeaveDecoy(knight);
            ClearCharacter(chaIndex, true);
            // A ghost ignores the shot's side and crosses to the other half of the road: from x =
            // 3 to -7, from x = -3 or 0 to 7.
            target = new(knight._body!.Position.X > 0 ? -7 : 7, 0, 0);
        }
        else if (!knight._exAttack) left = Evade(knight);
        // A step of 8 can lead past the road's edge, so the target is held within sideLimit.
        knight._chaTargetPos = target with { X = Math.Clamp(target.X, -sideLimit, sideLimit) };
        SenseShots(knight, false);

        do
        {
            yield return null;
            // The slot is read again after each wait, so that what follows acts on the knight who
            // holds it now.
            knight = cha[chaIndex];
            left -= Time.Delta;
            // The player's hand outweighs the dodge.
            if (!autoOn && !knight._autoMove) left = 0;
        }
        while (left > 0);

        if (isGhost)
        {
            if (knight._extraEf.IsAlive()) knight._extraEf.SetActive(false);
            ClearCharacter(chaIndex, false);
        }
        // The sensor comes back only for those who move by themselves; a knight led by hand does
        // not dodge.
        SenseShots(knight, knight._autoMove || autoOn);
        knight._superArmor = false;
        knight._delay_move = 0;
        ResetMotion(chaIndex);
        ColorChange(chaIndex, defaultToonTex);
        if (gameMode != GAMEMODE.PVP && knight._life && knight._body.IsAlive()) script_ui?.EvadeGaugeOn(chaIndex, rest, knight._body);
        yield return Wait.Seconds(rest);
        cha[chaIndex]._evadeCool = false;
    }

    /// <summary>Rolls or leaps; answers how long it takes.</summary>
    private float Evade(stageCharacter knight)
    {
        // The time returned becomes Rolling's countdown, so a leap keeps its armour 0.2 seconds
        // longer than a roll.
        ColorChange(knight._index, ToonLook.Dodge);
        pt_swerve.Emit(pt_swerve.Settings.Burst, knight._body!.Position + new Vector3(0, 2, 0));
        script_sound?.Dodge();
        knight._attackStop = knight._fixPos = true;
        knight._anim?.SetLayerWeight(1, 0);
        knight._curLookWeight = 0;
        if (Chance.Range(0, 3) > 0)
        {
            knight._lookWeight = 0;
            knight._anim?.Play("rolling");
            return RollTime;
        }
        knight._anim?.Play("jump_dodge");
        FogOnStep(knight._body!.Position, knight._body.Forward);
        return LeapTime;
    }

    private static void LeaveDecoy(stageCharacter knight)
    {
        // Called before the knight gets his new target, so the decoy stands where the shot was
        // heading. Rolling switches it off again at the end.
        if (!knight._extraEf.IsAlive()) return;
        knight._extraEf.Place(knight._body!.Position, Quaternion.Identity);
        knight._extraEf.SetActive(true);
        if (knight._extraEf.Child(1) is not { } log) return;
        log.Position = knight._body.Position;
        log.SetActive(true);
        log.SendMessage("MagicStart");
    }

    /// <summary>Once a player: asks for automatic play and waits for it.</summary>
    private IEnumerator EvadeTutorial()
    {
        if (!autoOn)
        {
            script_ui?.TutorialAddOn("tutosub16");
            Time.Scale = FrozenTime;
            // The request stays up for at least one real second, even if automatic play is
            // switched on at once.
            double asked = Time.RealNow;
            while (!autoOn || Time.RealNow - asked < 1) yield return null;
        }
        Preferences.SetInt("autoTutorial", 1);
        Time.Scale = 1;
        script_ui?.TutorialAddOff();
        yield return Wait.Seconds(1);
        // A stage that ended during the second of normal time must not be frozen again for the
        // next hint.
        if (stageFinish) yield break;
        script_ui?.TutorialAddOn("tutosub15");
        Time.Scale = FrozenTime;
        yield return Wait.RealSeconds(2.4f);
        Time.Scale = 1;
        script_ui?.TutorialAddOff();
    }

    /// <summary>A knight that can dash takes the lead for two seconds.</summary>
    private IEnumerator Dash()
    {
        if (Allies.FirstOrDefault(a => a._knightPlayer!.myAbility._type == eAbilityType.dash) is not { } runner) yield break;
        autoTutorial = false;
        yield return Wait.Seconds(0.5f);
        int main = mainAllyIndex;
        // A fallen runner does not take the lead, yet the dash goes on. The former leader is put
        // back afterwards in either case.
        if (runner._life) mainAllyIndex = runner._index;
        speedBoost = true;
        yield return SpeedUp(80);
        SetReach(runner, DashReach);
        yield return Wait.Seconds(2);

        mainAllyIndex = main;
        ChangeRunSpeed(false, -1);
        if (runner._job == defKnightJob.Samurai)
        {
            script_magic?.UltimateSkillOn(runner._index, runner._body!.Position, false);
            EraseAllBullet();
        }
        SetAutoOn(autoOn);
        SetReach(runner, UsualReach);
    }

    /// <summary>For a coupon, the knights rush through the whole stage.</summary>
    private IEnumerator LongDash()
    {
        if (GuildItemManager.Instance.GetItemCodeCount(ClearCoupon) < 1)
        {
            StartRoutine(Dash());
            yield break;
        }
        autoTutorial = false;
        // The coupon is spent before the rush begins, and is not given back if the stage ends
        // early.
        GuildItemManager.Instance.DelItemCode(ClearCoupon, 1);
        yield return Wait.Seconds(0.1f);
        speedBoost = true;
        foreach (var knight in Allies) knight._superArmor = true;
        yield return SpeedUp(120);
        SetReach(MainAlly!, DashReach);
        while (!stageFinish) yield return null;
        ChangeRunSpeed(false, -1);
        EraseAllBullet();
        SetAutoOn(autoOn);
    }

    private IEnumerator SpeedUp(float gain)
    {
        // The gain is speed per second: with 80, a gap of 40 closes in half a second. MoveTowards
        // does not overshoot, and at full speed already the loop is skipped.
        while (runSpeed < DashRun)
        {
            yield return null;
            RunControl(Maths.MoveTowards(runSpeed, DashRun, gain * Time.Delta));
        }
        ChangeRunSpeed(true, DashRun);
    }

    private static void SetReach(stageCharacter knight, float radius)
    {
        if (knight._body.IsAlive() && knight._body.GetComponent<CapsuleCollider>() is { } body) body.Radius = radius;
    }

    /// <summary>
    /// The further out the knight's target was, the further forward the step goes: at X = 6 it is 6
    /// * 0.5 + 1 = 4, in the middle 1.
    /// </summary>
    private static Vector3 StepAside(stageCharacter knight, float x) => new(x, 0, MathF.Abs(knight._chaTargetPos.X) * 0.5f + 1);

    private static void SenseShots(stageCharacter knight, bool on)
    {
        if (knight._childCollider.IsAlive() && knight._childCollider.GetComponent<Collider>() is { } sensor) sensor.IsOn = on;
    }

    private static void ShowFog(SceneObject[] ring, ref int next, Vector3 pos, Quaternion turn)
    {
        // The sixth puff takes the first one's object again and cuts it short if it still plays.
        // The cursor comes by reference, so each ring keeps its own.
        var fog = ring[next];
        next = (next + 1) % MAXFOG;
        fog.Place(pos, turn);
        Restart(fog);
    }
}
