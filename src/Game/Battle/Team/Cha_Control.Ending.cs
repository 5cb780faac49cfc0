/*
 * Stages a boss's entrance and death and brings the stage to its result. StageClear, StageFail and
 * FinishRideStage turn back once stageFinish is set; otherwise they lead to FinishStage, which
 * takes control away, clears the road and reports the result. After a win the camera is either
 * left behind by RunAway or set before the survivors by StageClear_ChaZoom. A loss that may be
 * revived rests in awaitsRevive until StageFailDirect completes it.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Team;

/// <summary>Bosses come and go, and the stage ends: won or lost, once.</summary>
public sealed partial class Cha_Control
{
    private const float DefenceScoreWait = 2;
    private const float BossTuneFrom = 54, LineUpPace = 14;
    private static readonly Vector3[] podium = [new(-3.4f, 0, -1.5f), new(3.4f, 0, -1.5f)];
    private const float LineUpLens = 56, GiantLens = 46;

    private GetVolmue? music;

    /// <summary>Seconds that the line-up waits for the defence's last score.</summary>
    private float ScoreWait => gameMode == GAMEMODE.DEFENSE ? DefenceScoreWait : 0;

    public void Warning(int maxHp, int hp, string nameKey, int enemyKind)
    {
        script_ui?.NameBoss(nameKey, enemyKind, script_spawn.IsRegenFinish());
        script_ui?.BossAppear(true, maxHp, hp);
        script_ui?.SpeechOn(mainAllyIndex, $"EvadeBullet{Chance.Range(2, 4)}");
        // Only a boss that comes when the spawner has finished changes the tune; BossDead stops
        // the music under the same condition.
        if (script_spawn.IsRegenFinish()) music?.ChangeBgm(BossTuneFrom);
        if (gameMode == GAMEMODE.RAID_CLAN) VibrationContinue(2, new(0, -0.2f, 0), true);
    }

    /// <summary>The boss enters: all look at it, and nobody is hurt meanwhile.</summary>
    public void BossShow(SceneObject newBoss)
    {
        boss = targetObj = newBoss;
        script_bossCollider = newBoss.GetComponent<ChildColliders>();
        bossAppear = true;
        script_spawn.AllItemAbsorb(Object);
        bool isTutorial = gameMode == GAMEMODE.TUTORIAL;
        // The tutorial replaces the resting view itself, so each later ResetCam eases to this one.
        if (isTutorial) (originCamPos, originCamTargetPos, originLens) = (new(0, 26, -36), new(0, 3, 16), GiantLens);
        // A boss without ChildColliders is seen from nearer and looked at lower, at height 4
        // instead of 14.
        if (script_bossCollider is null) ZoomCam(false, new(0, 20, -23), new(0, 4, 6), newBoss, newBoss, 6, 1);
        else ZoomCam(false, new(0, 20, -32), new(0, 14, 6), newBoss, newBoss, 6, isTutorial ? 0.4f : 1);
        LeaveOut(Camera_Main.Clutter | Camera_Main.Bystanders);
        foreach (var knight in Allies.Where(a => a._life))
        {
            // BossShowDelay takes both flags back after 1.2 seconds. Without that the knights
            // would neither be hurt nor attack again.
            knight._superArmor = knight._attackStop = true;
            if (knight._knightPlayer!.GetAbilityValue(eAbilityType.creatShield) <= 0) continue;
            knight._shieldCount = 1;
            if (knight._extraEf.IsAlive()) knight._extraEf.SetActive(true);
        }
        StartRoutine(BossShowDelay());
    }

    public void BossDead(SceneObject deadBoss)
    {
        bossAppear = false;
        script_ui?.BossAppear(false, 0, 0);
        // While an ally's ultimate runs the view belongs to it and is left alone.
        if (!ultimateSkill_ing_ally) ResetCam(3);
        if (script_spawn.IsRegenFinish()) music?.StopBgm();
        script_sound?.SkillImpact();
        ShowAt(ef_bossDead, deadBoss.Position);
        Vibration(false);
        foreach (var knight in Allies)
            if (knight._life && knight._shieldCount > 0 && knight._extraEf.IsAlive()) knight._extraEf.SetActive(false);
    }

    /// <summary>The tutorial's boss falls at the next hit.</summary>
    public void BossKillDirect()
    {
        if (gameMode == GAMEMODE.TUTORIAL && boss.IsAlive()) boss.GetComponent<Enemy_Control>()?.DeadDirect();
    }

    public bool IsFinishStage() => stageFinish;
    public void EraseAllBullet() => script_spawn.EraseAllBullet();

    public void StageClear()
    {
        if (stageFinish) return;
        bool runsOn = Mode.RunsOn;
        if (script_cam.IsAlive())
        {
            // Shaking and the sideways shift from FollowSideways are cleared first, or they would
            // be carried into the closing view.
            script_cam.ResetVibration();
            script_cam.dxVector = default;
        }
        if (runsOn) RunAway();
        else
        {
            RunControl(0);
            if (speedBoost) ShowWinner();
            else ZoomCam(true, new(0, 12, 4), boss.IsAlive() ? boss.Position with { Y = 8 } : new(0, 8, 10), null, null, 3, 0.01f);
            StartRoutine(StageClear_ChaZoom());
        }
        script_ui?.FinishStageUI(1);
        // In defence the delay is 2 + 2 = 4 seconds, and a win adds 0.6. The line-up starts after
        // 1 + 2 = 3, which leaves it about 1.6 seconds on screen.
        StartRoutine(FinishStage(true, runsOn ? 0.5f : 2 + ScoreWait));
        foreach (var knight in Allies.Where(a => a._life))
        {
            SwitchWeaponLink(knight._index);
            if (knight._rideOn) RideTarget(null, null);
            EmotionOf(knight)?.EmotionOn(eEmotionKind.noface, 0);
            knight._body!.Rotation = Quaternion.Identity;
        }
        script_sound?.SkillImpact();
    }

    /// <summary>The run is lost, unless the player may go on and does.</summary>
    public void StageFail()
    {
        if (stageFinish) return;
        // Raised before the offer to go on, so that the stage cannot be won or lost a second time
        // while the player decides.
        stageFinish = true;
        RunControl(0);
        if (gameMode == GAMEMODE.EXPLORE && script_ui?.CheckRevive() == true) awaitsRevive = true;
        else Fail();
    }

    /// <summary>The offer to go on was declined, or its time is over.</summary>
    public void StageFailDirect()
    {
        if (!awaitsRevive) return;
        // Lowered before Fail, so a late second call finds nothing left to decline.
        awaitsRevive = false;
        Fail();
    }

    /// <summary>The escorted friend is lost.</summary>
    public void NpcDead()
    {
        if (gameMode == GAMEMODE.ESCORT && npc.IsAlive())
        {
            StartRoutine(DeadRotation(npc));
            ZoomCam(false, new(-npc.Position.X, 14, -6), new(0, 4, 0), npc, npc, 5, 0.01f);
            // Forgotten at once, so a repeated call does not turn and zoom again. The stage fails
            // below even if there was no friend to lose.
            npc = null;
        }
        StageFail();
        if (IsOnCart) ThrowOffCart();
    }

    public void FinishRideStage()
    {
        if (stageFinish) return;
        if (MainAlly is { } rider) ZoomCam(true, new(FrontSide(5), 3, 8), default, rider._face, rider._body, 3, 1);
        stageFinish = true;
        GetComponent<Input_Riding>()?.StageFinish();
        StartRoutine(FinishStage(true, 2));
        RunControl(0);
    }

    /// <summary>Sets the main knight on a mount's seat, or down again without one.</summary>
    public void RideTarget(SceneObject? mount, SceneObject? seat)
    {
        (ridePet, rideTarget) = (mount, seat);
        // Mount and seat are stored before this check, so they change even when no main knight is
        // there to sit down.
        if (MainAlly is not { } rider || !rider._body.IsAlive()) return;
        rider._rideOn = seat is not null;
        rider._anim?.Play("ride_jump");
        rider._anim?.SetBool("riding", rider._rideOn);
        if (rider._shadow.IsAlive()) rider._shadow.SetActive(!rider._rideOn);
        if (seat is not null)
        {
            rider._body.Position = seat.Position;
            rider._curLookWeight = 0;
        }
        else
        {
            // Getting down plays an effect at height 1, resets the motion and sets the team's own
            // rotation straight again.
            EffectOn(1, rider._body.Position with { Y = 1 });
            ResetMotion(mainAllyIndex);
            Object.Rotation = Quaternion.Identity;
        }
        RunControl(MAXSPEED);
    }

    private IEnumerator BossShowDelay()
    {
        EraseAllBullet();
        yield return Wait.Seconds(1.2f);
        if (!ultimateSkill_ing_ally) ResetCam(3);
        // The first sweep takes the shots in flight when the boss appears, this one those fired
        // since. The armour falls right after, and they would hit.
        EraseAllBullet();
        foreach (var knight in Allies.Where(a => a._life)) knight._superArmor = knight._attackStop = false;
    }

    private void Fail()
    {
        // Reached with stageFinish already up, so nothing here may test that flag.
        script_ui?.FinishStageUI(-1);
        StartRoutine(FinishStage(false, 2));
    }

    /// <summary>The common end of all roads. Its first stretch runs at once.</summary>
    private IEnumerator FinishStage(bool clear, float delay)
    {
        // Must stay ahead of the first wait: StageClear sets no flag of its own and relies on this
        // one to shut out a second ending.
        stageFinish = true;
        script_spawn.Rotation_RunY(0);
        MarkOn(false);
        aim.SetActive(false);
        controlEnable = false;
        Object.SendMessage("ControlStop");
        yield return null;

        shootModeIndex = 0;
        // Rivals are included here, not just the player's team; whoever has fallen is left as he
        // lies.
        foreach (var fighter in cha.Where(f => f._life))
        {
            SetShootMode(fighter._index, 0);
            // The stride follows the running speed, so knights who run on keep their steps and
            // those at speed 0 stand.
            fighter._anim?.SetFloat("Move_speed", runSpeed * StepsPerSpeed);
            fighter._lookWeight = fighter._curLookWeight = 0;
            fighter._ready = false;
            StopRage(fighter);
        }
        if (clear) yield return Wait.Seconds(0.6f);
        script_spawn.FinishStage();
        EraseAllBullet();
        yield return Wait.Seconds(delay);

        if (script_cam.IsAlive()) script_cam.StageFinish();
        // Tutorial and test go straight back to the house; no result is recorded for them here.
        if (gameMode is GAMEMODE.TUTORIAL or GAMEMODE.TEST) GameManager.Instance.MoveScene("House");
        else StageManager.Instance.SetStageResult(clear);
    }

    /// <summary>The knights run on while the camera stays behind with the land.</summary>
    private void RunAway()
    {
        if (gameMode == GAMEMODE.TRANSPORT) MAXSPEED *= 1.5f;
        RunControl(MAXSPEED);
        // RunControl gets the real speed first. The field is zeroed only afterwards, so that
        // FinishStage, a frame later, gives the knights a Move_speed of 0.
        if (gameMode == GAMEMODE.TRANSPORT) runSpeed = 0;
        if (script_cam is not { } camera) return;
        script_spawn.ShowAllLand();
        // Only the steering component goes; its object stays and is turned by the routine below.
        // With script_cam null, the other camera calls do nothing from here on.
        camera.Object.Remove(camera);
        Time.Scale = 1;
        StartRoutine(StageClear_RunForward(camera.Object));
        script_cam = null;
    }

    private IEnumerator StageClear_RunForward(SceneObject camera)
    {
        while (true)
        {
            // Turns the camera round the drum by MAXSPEED a second: at 20 and a frame of 0.02
            // seconds, by 0.4. The sky is fitted again after each turn, and the loop has no end of
            // its own.
            camera.RotateAround(Drum.Centre, -Vector3.UnitX, MAXSPEED * Time.Delta);
            Skies.Fit(script_spawn.Air, camera, camera.GetComponent<Camera>()!.FieldOfView);
            yield return null;
        }
    }

    /// <summary>The knights line up and look into the camera.</summary>
    private IEnumerator StageClear_ChaZoom()
    {
        yield return Wait.Seconds(1);
        if (ScoreWait > 0)
        {
            // The last boss's stones are gathered while its score is shown.
            script_spawn.AllItemAbsorb(Object);
            yield return Wait.Seconds(ScoreWait);
        }
        if (script_cam.IsAlive()) script_cam.SetCamDirect(new(FrontSide(4), 7, 20), new(0, 3, 0));
        // Whoever is left on the road would stand before the winners.
        script_spawn.HideAllObj(false);
        ShowWinner();
        MainAlly?._anim?.Play("victory", 1);
        // Fixed as an array, because the places below are matched to the knights by index in every
        // later frame.
        var winners = Allies.Where(a => a._life).ToArray();
        var places = new Vector3[winners.Length];
        int beside = 0;
        foreach (var (i, knight) in winners.Index())
        {
            // Set only now, since FinishStage has cleared both weights a frame after the win. The
            // current weight then climbs by 3 a second and is full after a third of one.
            knight._lookWeight = 1;
            ColorChange(knight._index, ToonLook.Ultimate);
            // The main knight keeps the default place, the origin. The others take the two podium
            // places in turn, and a third would share the first.
            if (knight._index != mainAllyIndex) places[i] = podium[beside++ % podium.Length];
            StartRoutine(SwitchWeaponAction(knight._index, false, 0.5f));
        }
        while (true)
        {
            foreach (var (i, knight) in winners.Index())
            {
                knight._curLookWeight = Maths.MoveTowards(knight._curLookWeight, knight._lookWeight, 3 * Time.Delta);
                if (script_cam.IsAlive()) knight._script_ai?.SetLook(script_cam.Object.Position, knight._curLookWeight, true);
                StepTo(knight, places[i]);
            }
            yield return null;
        }
    }

    private static void StepTo(stageCharacter knight, Vector3 place)
    {
        var way = place - knight._body!.Position;
        // Compared squared: 0.01 means within 0.1 of the place. There the knight stops stepping
        // and turns to +Z, where the camera was set.
        bool isThere = way.LengthSquared() < 0.01f;
        knight._anim?.SetFloat("Move_speed", isThere ? 0 : 1);
        TurnTowards(knight._body, isThere ? Vector3.UnitZ : way with { Y = 0 }, Vector3.UnitY, 12);
        // Runs even on arrival and closes the last bit, as MoveTowards stops at the place itself.
        knight._body.Position = Maths.MoveTowards(knight._body.Position, place, LineUpPace * Time.Delta);
    }

    private void ShowWinner()
    {
        // Without a main knight the view stays as it is.
        if (MainAlly is { } winner) ZoomCam(true, new(FrontSide(1), 4.5f, 17), Vector3.UnitY, winner._face, winner._body, 3, 1, LineUpLens);
    }

    /// <summary>Shows the knight from the side on which the camera is already.</summary>
    private float FrontSide(float distance) => script_cam.IsAlive() && script_cam.Object.Forward.X < 0 ? distance : -distance;
}
