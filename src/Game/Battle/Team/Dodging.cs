/*
 * Turns a shot that comes near a knight into a sidestep with a cooldown, and uses the first
 * suitable one to teach automatic play. ChildColliderHit checks whether the knight may dodge and
 * picks the side, RollAside works out the place, and the routine Rolling waits out the move and
 * then the rest. Rolling does not move the body itself: it sets Steps._chaTargetPos. The flag
 * _evadeCool stays set through move and rest, which keeps further shots from starting another
 * roll.
 */
using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>Knights roll out of the way of shots by themselves, and a beginner is told so once.</summary>
internal sealed class Dodging(Cha_Control knights)
{
    private const float SideStep = 8;
    private const float RollTime = 0.5f, LeapTime = 0.7f, GhostTime = 1.2f;
    private const float FollowersRest = 0.3f;
    private const int LastLessonLevel = 19;
    /// <summary>Seconds that the lesson's two cards are shown, the first at the least.</summary>
    private const float FirstCard = 1, SecondCard = 2.4f;

    /// <summary>The lesson is still to come.</summary>
    public bool autoTutorial { get; set; }

    /// <summary>
    /// Level 19 still counts and 20 does not. The 1 that EvadeTutorial stores ends it whatever the
    /// level.
    /// </summary>
    public static bool IsBeginner => GuildManager.Instance.GetLevel() <= LastLessonLevel && Preferences.GetInt("autoTutorial") == 0;

    /// <summary>A shot has come near a knight.</summary>
    public void ChildColliderHit(int chaIndex, bulletStat bullet)
    {
        var knight = knights.cha[chaIndex];
        if (!knights.Mode.Dodges || knights.Ultimates.IsAllyCasting || knights.stageFinish) return;
        if (knight._superArmor || knight.Steps._evadeCool || !knight._body.IsAlive()) return;
        // On whichever side of the shot's line it is, it goes further to that side.
        float side = bullet._trans.IsAlive() ? Vector3.Cross(bullet._trans.Forward, knight._body.Position - bullet._trans.Position).Y : 0;
        if (!knights.autoOn && autoTutorial)
        {
            // Cleared before the routine starts, so the next shot cannot begin a second lesson.
            // The knight still rolls.
            autoTutorial = false;
            knights.StartRoutine(EvadeTutorial());
        }
        // For a shot flying along (0, 0, -1) with the knight 2 towards +X of its line, side is -2
        // and the knight goes to +X. A shot that is gone, or one dead on the line, gives 0 and
        // sends it to -X.
        RollAside(knight, toTheRight: side < 0);
    }

    /// <summary>
    /// Cooldown and armour are tested by ChildColliderHit, not here; the knight needs a body.
    /// </summary>
    public void RollAside(stageCharacter knight, bool toTheRight)
    {
        // The further out the present target lies, the further ahead the step goes: an X of 4
        // gives a Z of 4 * 0.5 + 1 = 3.
        var step = new Vector3(toTheRight ? SideStep : -SideStep, 0, MathF.Abs(knight.Steps._chaTargetPos.X) * 0.5f + 1);
        knights.StartRoutine(Rolling(knight._index, knight._body!.Position + step));
    }

    /// <summary>Switches the sensors of the knights that follow the player's choice.</summary>
    public void ColliderOn(bool on)
    {
        foreach (var knight in knights.Allies)
        {
            if (knight.Steps._autoMove) continue;
            // While the lesson is still to come the sensors stay on even when they are to go off,
            // because it starts only from a shot noticed under the player's steering.
            knight.Steps.SenseShots(on || autoTutorial);
            knight.Steps._delay_move = 0;
        }
    }

    private IEnumerator Rolling(int chaIndex, Vector3 target)
    {
        var knight = knights.cha[chaIndex];
        if (!knight._life) yield break;
        var player = knight._knightPlayer!;
        knight.Begin(Busy.Dodging);
        // Cleared only after the rest at the end: a follower's roll of 0.5 seconds and rest of 0.3
        // block new dodges for about 0.8.
        knight.Steps._evadeCool = true;
        if (player.GetAbilityValue(eAbilityType.revenge) > 0) knight.Power._dodgeAttack = true;
        float rest = knight.Steps._autoMove ? FollowersRest : BALANCE.CooltimeEvade(player.levelGrade);
        knights.Boosts.HealBy(chaIndex, player.GetAbilityValue(eAbilityType.evade_heal));

        bool isGhost = player.myAbility._type == eAbilityType.evade_ego && !knight._exAttack;
        float left = RollTime;
        if (isGhost)
        {
            left = GhostTime;
            LeaveDecoy(knight);
            knight.ClearCharacter(true);
            // Replaces the place that RollAside chose: from an X of 3 the ghost crosses to -7.
            target = new(knight._body!.Position.X > 0 ? -7 : 7, 0, 0);
        }
        else if (!knight._exAttack) left = Evade(knight);
        // Clamped last, so the limit holds for a roll's target and a ghost's alike.
        knight.Steps._chaTargetPos = target with { X = Math.Clamp(target.X, -knights.Mode.SideLimit, knights.Mode.SideLimit) };
        knight.Steps.SenseShots(false);

        do
        {
            // At least one frame passes. A knight under the player's hand then stops waiting at
            // once; one with _autoMove takes its full time.
            yield return null;
            left -= Time.Delta;
            // The player's hand outweighs the dodge.
            if (!knights.autoOn && !knight.Steps._autoMove) left = 0;
        }
        while (left > 0);

        if (isGhost)
        {
            knight.Ability.Show(false);
            knight.ClearCharacter(false);
        }
        knight.Steps.SenseShots(knight.Steps._autoMove || knights.autoOn);
        knight.Steps._delay_move = 0;
        // Ends both states, though a ghost or a knight in _exAttack has begun only Dodging.
        knight.End(Busy.Dodging | Busy.Rolling);
        knights.RestoreColour(chaIndex);
        // Life and body are tested again, since the knight may have fallen during the wait.
        if (!knights.Mode.FightsAlone && knight._life && knight._body.IsAlive()) knights.Display.EvadeGaugeOn(chaIndex, rest, knight._body);
        yield return Wait.Seconds(rest);
        knight.Steps._evadeCool = false;
    }

    /// <summary>Rolls or leaps; answers how long it takes.</summary>
    private float Evade(stageCharacter knight)
    {
        knights.ColorChange(knight._index, ToonLook.Dodge);
        knights.Fx.ShowSwerve(knight._body!.Position);
        knights.Sound.Dodge();
        knight.Begin(Busy.Rolling);
        knight._anim?.SetLayerWeight(1, 0);
        knight.Gaze._curLookWeight = 0;
        // A draw of 0 leaps; anything else rolls.
        if (Chance.Range(0, 3) > 0)
        {
            knight.Gaze._lookWeight = 0;
            knight._anim?.Play("rolling");
            return RollTime;
        }
        knight._anim?.Play("jump_dodge");
        knights.Fx.FogOnStep(knight._body!.Position, knight._body.Forward);
        return LeapTime;
    }

    private static void LeaveDecoy(stageCharacter knight)
    {
        if (knight.Ability._extraEf is not { IsDestroyed: false } decoy) return;
        decoy.Place(knight._body!.Position, Quaternion.Identity);
        decoy.SetActive(true);
        var log = decoy.Part("rolling");
        log.Position = knight._body.Position;
        log.SetActive(true);
        log.MagicStart();
    }

    /// <summary>Once a player: asks for automatic play and waits for it.</summary>
    private IEnumerator EvadeTutorial()
    {
        if (!knights.autoOn)
        {
            knights.Display.TutorialAddOn("tutosub16");
            Time.Hold(this, BattleMode.LessonPace);
            yield return BattleMode.LessonSeconds(FirstCard);
            while (!knights.autoOn && !knights.stageFinish) yield return null;
        }
        Time.Free(this);
        knights.Display.TutorialAddOff();
        // Nobody steers a battle that is decided: the next one teaches it.
        if (knights.stageFinish) yield break;
        // Stored before the second card, so a battle that ends in the next second does not bring
        // the lesson back. One that ended during the first card has left above without storing it.
        Preferences.SetInt("autoTutorial", 1);
        yield return Wait.Seconds(1);
        if (knights.stageFinish) yield break;
        knights.Display.TutorialAddOn("tutosub15");
        Time.Hold(this, BattleMode.LessonPace);
        yield return BattleMode.LessonSeconds(SecondCard);
        Time.Free(this);
        knights.Display.TutorialAddOff();
    }
}
