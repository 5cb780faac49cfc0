/*
 * Moves the rival knights each time MoveEnemy is called and gives them their first places and
 * marks. For each living rival, Close turns its sensor around the drum towards the line, a goal to
 * the side is chosen by LeadRivals or from the leader's place, and Follow draws sensor and body
 * after it. The sensor therefore leads and the body trails. Outfitter.PlaceRival must have made
 * sensor, shadow and gauge before a rival is alive.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Loot;

namespace Drumroad.Game.Battle.Team;

/// <summary>In fights between knights the other side holds a line ahead on the drum and faces the player's team. One leads, the others flank it.</summary>
internal sealed class RivalLine(Cha_Control knights)
{
    public const float HoldLine = 28;

    private const float ShootingRange = 36, UsualClosing = 10;
    private const float RivalBand = 8, RivalFlank = 4.5f;
    private const float RivalPace = 3, RivalBodyPace = 10;
    /// <summary>Where the first rivals stand, and for how many seconds they keep their places.</summary>
    private const float RivalsBehindLine = 4, RivalsStand = 2.5f;
    private const float RivalShotRadius = 0.7f, RivalBarSize = 1.15f, RivalBarHeight = 5.6f;

    public void MoveEnemy()
    {
        int caster = knights.Ultimates.enemyIndex_ultimateSkill;
        // A rival in the midst of its ultimate leads, so the others flank the caster; otherwise
        // the main rival does.
        int leader = caster >= 0 && knights.cha[caster]._ultimateSkillOn ? caster : knights.mainEnemyIndex;
        float flank = RivalFlank;
        // Rivals stand behind the allies in knights.cha: with three of each they are 3 to 5.
        for (int i = knights.allyChaCount; i < knights.allyChaCount + knights.enemyChaCount; i++)
        {
            var rival = knights.cha[i];
            if (!rival._life || !rival._body.IsAlive()) continue;
            var place = rival._body.Position;
            // Signed, as it also sets the lean below: 2 to the right turns the body to 170 degrees
            // instead of 180.
            float aside = rival.Steps._chaTargetPos.X - place.X;
            float closing = Close(rival, place.Z);
            rival._anim?.SetFloat("Move_speed", (MathF.Abs(aside) + closing) * Formation.StepsPerSpeed);
            // They wait with their first shot until the player's knights have seen them.
            if (rival.Steps._childCollider!.Position.Z < ShootingRange && (knights.Targeting.shootModeIndex == 1 || knights.tagOn)) knights.SetShootMode(i, 1);
            rival._gauge?.SetLength(knights.Vitals[i].Health);

            if (i == leader) LeadRivals(rival);
            else
            {
                // Counts down and picks a new goal only once below zero, so a flanker holds its
                // lane between choices.
                if (rival.Steps._delay_move >= 0) rival.Steps._delay_move -= Time.Delta;
                else
                {
                    rival.Steps._chaTargetPos.X = knights.cha[leader].Steps._childCollider!.Position.X + flank;
                    rival.Steps._delay_move = FighterSteps.NextMove();
                }
                // Changes sides after each living flanker, even one that keeps its goal. With 3
                // leading, 4 goes to +4.5 and 5 to -4.5; if 4 has fallen, 5 takes +4.5.
                flank = -flank;
            }
            Follow(rival, place);
            // During an ultimate or extra attack, turn and gaze are left alone, though the rival
            // still moves.
            if (!rival._ultimateSkillOn && !rival._exAttack)
            {
                rival._body.Up = rival._body.Position - Drum.Centre;
                rival._body.Rotate(0, 180 - 5 * aside, 0);
                rival.Gaze.LookTarget(knights.Object.Position + new Vector3(0, 5, 0));
            }
            rival.CarryEffects();
            knights.CountToExtraAttack(rival);
        }
    }

    public Vector3 FirstPlace(stageCharacter rival)
    {
        // Same sides as in MoveEnemy: after three allies, 3 stands in the middle, 4 at 4.5 and 5
        // at -4.5.
        float x = (rival._index - knights.allyChaCount) switch { 1 => RivalFlank, 2 => -RivalFlank, _ => 0 };
        rival.Steps._delay_move = RivalsStand;
        return Drum.Surface(new(x, 0, HoldLine + RivalsBehindLine));
    }

    /// <summary>A ring at its feet and a rim on its shots tell that they hurt; a bar tells how it fares.</summary>
    public static void MarkRival(stageCharacter rival)
    {
        Templates.Create("mark_rival", rival._shadow);
        foreach (var shot in rival.Shots._bulletTrans)
            if (shot is not null) shot.Hurting(RivalShotRadius).KeepFromCloseUps();
        rival.Shots._bulletEx?.Rimmed();
        var bar = Templates.Create("gauge_hp")!;
        (bar.Euler, bar.LocalScale) = (new(0, 180, 0), new(RivalBarSize));
        rival._gauge = bar.GetComponent<Gauge_3d>()!;
        rival._gauge.Init(rival._body!, RivalBarHeight);
        rival._gauge.Show();
    }

    /// <summary>Carries the knight along the drum towards the line; answers how fast. A fresh one hurries.</summary>
    private float Close(stageCharacter rival, float z)
    {
        // The pace is the distance left, so it eases off near the line. From z = 60 that is 32,
        // used in full when tagOn is set and cut to 10 otherwise.
        float closing = MathF.Abs(HoldLine - z);
        if (!knights.tagOn) closing = MathF.Min(closing, UsualClosing);
        // The axis flips at the line, so a rival that has come too near is carried back out.
        rival.Steps._childCollider!.RotateAround(Drum.Centre, z <= HoldLine ? Vector3.UnitX : -Vector3.UnitX, closing * Time.Delta);
        return closing;
    }

    private void LeadRivals(stageCharacter leader)
    {
        // A casting leader keeps its goal, and its countdown stands still.
        if (leader._ultimateSkillOn) return;
        if (leader.Steps._delay_move >= 0)
        {
            leader.Steps._delay_move -= Time.Delta;
            return;
        }
        // Away from the player's ultimate.
        float away = knights.Formation.mainAllyPosX > 0 ? -Formation.Flee : Formation.Flee;
        // While an ally casts, the goal lies on the side away from the led knight; otherwise it is
        // anywhere from -8 to 8.
        leader.Steps._chaTargetPos.X = knights.Ultimates.IsAllyCasting ? away : Chance.Range(-RivalBand, RivalBand);
        leader.Steps._delay_move = FighterSteps.NextMove();
    }

    private void Follow(stageCharacter rival, Vector3 place)
    {
        var sensor = rival.Steps._childCollider!;
        // Height and depth come from the sensor, so the step below changes only X; depth is left
        // to Close and the road.
        rival.Steps._chaTargetPos = sensor.Position with { X = rival.Steps._chaTargetPos.X };
        // Covers a share of the gap: at 0.02 seconds a frame that is 0.06, or 0.3 of a gap of 5.
        sensor.Position = Maths.Lerp(sensor.Position, rival.Steps._chaTargetPos, RivalPace * Time.Delta);
        place = Maths.Lerp(place, sensor.Position, RivalBodyPace * Time.Delta);
        rival._body!.Position = place with { X = Math.Clamp(place.X, -knights.Mode.SideLimit, knights.Mode.SideLimit) };
        if (!rival._shadow.IsAlive()) return;
        rival._shadow.Position = rival._body.Position + new Vector3(0, 0.15f, 0);
        rival._shadow.Up = rival._body.Position - Drum.Centre;
    }
}
