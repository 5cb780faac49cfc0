/*
 * Decides how a stage ends and plays it out. StageClear, FinishRideStage and StageFail each return
 * at once when stageFinish is set; wins and final losses then meet in the routine FinishStage,
 * which stops the fight and leaves the scene. A loss may first wait on an offer: awaitsRevive is
 * then set, and either Revive stands the team up again or StageFailDirect makes the loss final.
 * stageFinish also halts Cha_Control.Update, so StandUp has to clear it before the knights can
 * fight on. After a win without running on, StageClear_ChaZoom lines the winners up alongside
 * FinishStage.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.Team;

/// <summary>The stage ends: won or lost, once. A lost one may go on for a price, once.</summary>
internal sealed class Ending(Cha_Control knights)
{
    private const float ReviveTime = 22, ReviveArmour = 3.5f;
    private const float LeastTimeForOffer = 2, LineUpPace = 14;
    /// <summary>How much faster than before the cart rolls out of sight.</summary>
    private const float CartSpurt = 1.5f;
    private static readonly Vector3[] podium = [new(-3.4f, 0, -1.5f), new(3.4f, 0, -1.5f)];

    /// <summary>The run is lost unless the offer to go on is taken.</summary>
    private bool awaitsRevive;
    /// <summary>
    /// Set by a paid revival and not cleared again, so a second loss brings no offer.
    /// </summary>
    private bool revive;

    public bool stageFinish { get; private set; }

    /// <summary>
    /// Exactly 2 seconds left is already too little.
    /// </summary>
    private bool MayRevive => knights.Mode.OffersRevive && !revive && knights.Clock.TimeLeft > LeastTimeForOffer && StageManager.CanPayRevive;

    public void StageClear()
    {
        if (stageFinish) return;
        bool runsOn = knights.Mode.RunsOn;
        knights.View.Steady();
        if (runsOn) RunAway();
        else
        {
            knights.Formation.RunControl(0);
            if (knights.Dash.speedBoost) knights.View.ShowWinner();
            else if (knights.existPvpCha) knights.View.ShowLastRival(knights.cha[knights.mainEnemyIndex]._body!);
            else knights.View.ShowLastBlow(knights.Boss.Figure);
            knights.StartRoutine(StageClear_ChaZoom());
        }
        knights.Referee.Finish(isWon: true);
        // The line-up waits 1 second plus ScoreWait and this end 0.6 + 2 plus ScoreWait, so the
        // winners are seen for about 1.6 seconds whatever the mode's wait. Change one and the
        // other must follow.
        knights.StartRoutine(FinishStage(true, runsOn ? 0.5f : 2 + knights.Mode.ScoreWait));
        foreach (var knight in knights.Allies.Where(a => a._life))
        {
            knight.Arms.SwitchWeaponLink();
            if (knight.Steps._rideOn) knights.Formation.RideTarget(null, null);
            knight.Emotion?.EmotionOn(eEmotionKind.noface, 0);
            knight._body!.Rotation = Quaternion.Identity;
        }
        knights.Sound.SkillImpact();
    }

    public void FinishRideStage()
    {
        if (stageFinish) return;
        if (knights.MainAlly is { } rider) knights.View.ZoomCam(true, new(knights.View.FrontSide(5), 3, 8), default, rider._face, rider._body, 3, 1);
        // Set here already, before the steering is told and the common end starts.
        stageFinish = true;
        (knights.Steering as Input_Riding)?.StageFinish();
        knights.StartRoutine(FinishStage(true, 2));
        knights.Formation.RunControl(0);
    }

    /// <summary>The run is lost, unless the player may go on and does.</summary>
    public void StageFail()
    {
        if (stageFinish) return;
        // Set even while the offer is open: the battle stands still, and no other ending can start
        // in the meantime.
        stageFinish = true;
        knights.Formation.RunControl(0);
        // The display is asked only when a revival is possible; without its consent the loss is
        // final at once.
        awaitsRevive = MayRevive && knights.Display.CheckRevive();
        if (awaitsRevive) knights.Clock.Stop(Standstill.Offer);
        else Fail();
    }

    /// <summary>The offer to go on was declined, or its time is over.</summary>
    public void StageFailDirect()
    {
        // Works only while the offer is open, so declining it and running out of time cannot both
        // end the run.
        if (!awaitsRevive) return;
        awaitsRevive = false;
        Fail();
    }

    /// <summary>The player takes the offer to go on. Whoever cannot pay has lost.</summary>
    public void Revive()
    {
        // While the player cannot pay, the call does nothing and the offer stays open.
        if (!awaitsRevive || !StageManager.CanPayRevive) return;
        if (!StageManager.PayRevive())
        {
            // Needs awaitsRevive still set, which is why the flag is cleared only after the
            // payment has gone through.
            StageFailDirect();
            return;
        }
        (awaitsRevive, revive) = (false, true);
        knights.Display.ReviveComplete();
        StandUp();
    }

    private void StandUp()
    {
        knights.deadAllyCount = 0;
        knights.Clock.PlusTime(ReviveTime);
        knights.Clock.GoOn(Standstill.Offer);
        // FinishStage has not run while the offer was open, so its changes need no undoing here.
        stageFinish = false;
        for (int i = 0; i < knights.allyChaCount; i++)
        {
            var knight = knights.cha[i]._knightPlayer!;
            CharacterManager.Instance.SetCharacterFromDetail(-1, 0, knight);
            // Fills the same stageCharacter at the same index, for the living as well as the
            // fallen, so indices held elsewhere stay valid. The figure has to be made first.
            knights.Outfitter.SetCharacter(knights.cha[i], i, knight, isEnemy: false);
            knights.cha[i].Emotion?.ResetEmotion();
            knights.StartRoutine(knights.Outfitter.SummonCha(0, 0.3f, 0.5f, i));
            knights.Outfitter.Ef_Summon(i);
            knights.StartRoutine(SuperArmor_revive(i));
        }
        knights.Referee.Stars.ResetStarCount();
        knights.Vitals.ChargeRevived();
        knights.View.ResetCam();
        knights.Formation.RunOn();
    }

    /// <summary>
    /// Each knight has its own routine, which holds the Rising state for 3.5 seconds.
    /// </summary>
    private IEnumerator SuperArmor_revive(int chaIndex)
    {
        knights.cha[chaIndex].Begin(Busy.Rising);
        yield return Wait.Seconds(ReviveArmour);
        knights.cha[chaIndex].End(Busy.Rising);
    }

    private void Fail()
    {
        knights.Referee.Finish(isWon: false);
        knights.StartRoutine(FinishStage(false, 2));
    }

    /// <summary>The common end of all roads. Its first stretch runs at once.</summary>
    private IEnumerator FinishStage(bool clear, float delay)
    {
        // StageClear relies on this to lock out a second ending, so it must stay ahead of the
        // first yield.
        stageFinish = true;
        knights.Road.Rotation_RunY(0);
        knights.Magic.EndReady();
        knights.Formation.MarkOn(false);
        knights.Cart?.PutSightAway();
        knights.SetControlEnable(false, NoSteering.End);
        knights.Steering.ControlStop();
        // Lets the caller finish its own work on weapons and faces before the fighters are reset.
        yield return null;

        knights.Targeting.shootModeIndex = 0;
        foreach (var fighter in knights.cha.Where(f => f._life))
        {
            knights.SetShootMode(fighter._index, 0);
            // Uses the speed that the ending left: 0 after a halt or on the cart, so the feet
            // stand still, and the running speed when the knights run on.
            fighter._anim?.SetFloat("Move_speed", knights.Formation.runSpeed * Formation.StepsPerSpeed);
            fighter.Gaze._lookWeight = fighter.Gaze._curLookWeight = 0;
            fighter._ready = false;
            fighter.StopRage();
        }
        if (clear) yield return Wait.Seconds(0.6f);
        knights.EraseAllBullet();
        yield return Wait.Seconds(delay);

        knights.View.Rig?.ResetTimeScale();
        // A free mode goes back to the house whether won or lost, and no stage result is set.
        if (knights.Mode.IsFree) GameManager.Instance.MoveScene("House");
        else StageManager.Instance.SetStageResult(clear);
    }

    /// <summary>The knights run on while the camera stays behind with the land.</summary>
    private void RunAway()
    {
        var team = knights.Formation;
        bool rides = knights.Cart is not null;
        if (rides) team.MAXSPEED *= CartSpurt;
        // Comes before the speed is set to 0 for riders, so that the 0 is what FinishStage reads a
        // frame later.
        team.RunOn();
        // Those on the cart keep their feet still.
        if (rides) team.runSpeed = 0;
        knights.View.StayBehind();
    }

    /// <summary>The knights line up and look into the camera.</summary>
    private IEnumerator StageClear_ChaZoom()
    {
        yield return Wait.Seconds(1);
        if (knights.Mode.ScoreWait > 0)
        {
            // The last boss's stones are gathered while its score is shown.
            knights.Road.Drops.AllItemAbsorb(knights.Object);
            yield return Wait.Seconds(knights.Mode.ScoreWait);
        }
        knights.EraseAllBullet();
        knights.View.Rig?.SetCamDirect(new(knights.View.FrontSide(4), 7, 20), new(0, 3, 0));
        // Whoever is left on the road would stand before the winners.
        knights.Road.Slots.HideAllObj();
        knights.View.ShowWinner();
        knights.MainAlly?._anim?.Play("victory", 1);
        // Fixed here as an array, because places goes by position in it and not by fighter index:
        // with ally 0 fallen, ally 1 has place 0.
        var winners = knights.Allies.Where(a => a._life).ToArray();
        var places = new Vector3[winners.Length];
        int beside = 0;
        foreach (var (i, knight) in winners.Index())
        {
            // FinishStage sets this weight to 0 one frame after the win; the wait of at least a
            // second above makes sure that this 1 comes later.
            knight.Gaze._lookWeight = 1;
            // One of them may still be out of sight in the smoke of an ultimate.
            knights.HideCharacter(knight._index, false);
            knights.ColorChange(knight._index, ToonLook.Ultimate);
            // The main knight keeps the default place, the origin. With winners 0, 1 and 2 and 1
            // as the main one, 0 goes to X -3.4 and 2 to X 3.4.
            if (knight._index != knights.mainAllyIndex) places[i] = podium[beside++ % podium.Length];
            knights.StartRoutine(knights.SwitchWeaponAction(knight._index, false, 0.5f));
        }
        // Has no end of its own; it keeps the winners in place while FinishStage counts down to
        // the change of scene.
        while (true)
        {
            foreach (var (i, knight) in winners.Index())
            {
                // At 3 per second the look goes from 0 to 1 in a third of a second.
                knight.Gaze._curLookWeight = Maths.MoveTowards(knight.Gaze._curLookWeight, knight.Gaze._lookWeight, 3 * Time.Delta);
                if (knights.View.Rig is { } camera) knight.Gaze._script_ai?.SetLook(camera.Object.Position, knight.Gaze._curLookWeight, true);
                StepTo(knight, places[i]);
            }
            yield return null;
        }
    }

    private static void StepTo(stageCharacter knight, Vector3 place)
    {
        var way = place - knight._body!.Position;
        // Within 0.1 of the place counts as there. The knight then turns to +Z, where the camera
        // stands, instead of along a way that has shrunk to nothing.
        bool isThere = way.LengthSquared() < 0.01f;
        knight._anim?.SetFloat("Move_speed", isThere ? 0 : 1);
        knight._body.TurnTowards(isThere ? Vector3.UnitZ : way with { Y = 0 }, Vector3.UnitY, 12);
        knight._body.Position = Maths.MoveTowards(knight._body.Position, place, LineUpPace * Time.Delta);
    }
}
