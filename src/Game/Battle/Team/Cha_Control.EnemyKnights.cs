using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Loot;

namespace Drumroad.Game.Battle.Team;

/// <summary>In fights between knights the other side holds a line ahead on the drum and faces the player's team. One leads, the others flank it.</summary>
public sealed partial class Cha_Control
{
    private const float HoldLine = 28, ShootingRange = 36, UsualClosing = 10;
    private const float RivalBand = 8, RivalFlank = 4.5f;
    private const float RivalPace = 3, RivalBodyPace = 10;

    /// <summary>Where the first rivals stand, and for how many seconds they keep their places.</summary>
    private const float RivalsBehindLine = 4, RivalsStand = 2.5f;
    private const float RivalShotRadius = 0.7f, RivalBarSize = 1.15f, RivalBarHeight = 5.6f;

    private void MoveEnemy()
    {
        int leader = enemyIndex_ultimateSkill >= 0 && cha[enemyIndex_ultimateSkill]._ultimateSkillOn ? enemyIndex_ultimateSkill : mainEnemyIndex;
        float flank = RivalFlank;
        for (int i = allyChaCount; i < allyChaCount + enemyChaCount; i++)
        {
            var rival = cha[i];
            if (!rival._life || !rival._body.IsAlive()) continue;
            var place = rival._body.Position;
            float aside = rival._chaTargetPos.X - place.X;
            float closing = Close(rival, place.Z);
            rival._anim?.SetFloat("Move_speed", (MathF.Abs(aside) + closing) * StepsPerSpeed);
            // They wait with their first shot until the player's knights have seen them.
            if (rival._childCollider!.Position.Z < ShootingRange && (shootModeIndex == 1 || tagOn)) SetShootMode(i, 1);
            rival._gauge?.SetLength(script_ui?.HealthOf(i) ?? 1);

            if (i == leader) LeadRivals(rival);
            else
            {
                if (rival._delay_move >= 0) rival._delay_move -= Time.Delta;
                else
                {
                    rival._chaTargetPos.X = cha[leader]._childCollider!.Position.X + flank;
                    rival._delay_move = NextMove();
                }
                flank = -flank;
            }
            Follow(rival, place);
            if (!rival._ultimateSkillOn && !rival._exAttack)
            {
                rival._body.Up = rival._body.Position - Drum.Centre;
                rival._body.Rotate(0, 180 - 5 * aside, 0);
                LookTarget(rival, Object.Position + new Vector3(0, 5, 0));
            }
            CarryEffects(rival);
            CountToExtraAttack(rival);
        }
    }

    private Vector3 FirstPlace(stageCharacter rival)
    {
        float x = (rival._index - allyChaCount) switch { 1 => RivalFlank, 2 => -RivalFlank, _ => 0 };
        rival._delay_move = RivalsStand;
        return Drum.Surface(new(x, 0, HoldLine + RivalsBehindLine));
    }

    /// <summary>A ring at its feet and a rim on its shots tell that they hurt; a bar tells how it fares.</summary>
    private static void MarkRival(stageCharacter rival)
    {
        Templates.Create("mark_rival", rival._shadow);
        foreach (var shot in rival._bulletTrans)
            if (shot is not null) KeepFromCloseUps(shot.Hurting(RivalShotRadius));
        rival._bulletEx?.Rimmed();
        var bar = Templates.Create("gauge_hp")!;
        (bar.Euler, bar.LocalScale) = (new(0, 180, 0), new(RivalBarSize));
        rival._gauge = bar.GetComponent<Gauge_3d>()!;
        rival._gauge.Init(rival._body!, RivalBarHeight);
        rival._gauge.Show();
    }

    /// <summary>Carries the knight along the drum towards the line; answers how fast. A fresh one hurries.</summary>
    private float Close(stageCharacter rival, float z)
    {
        float closing = MathF.Abs(HoldLine - z);
        if (!tagOn) closing = MathF.Min(closing, UsualClosing);
        rival._childCollider!.RotateAround(Drum.Centre, z <= HoldLine ? Vector3.UnitX : -Vector3.UnitX, closing * Time.Delta);
        return closing;
    }

    private void LeadRivals(stageCharacter leader)
    {
        if (leader._ultimateSkillOn) return;
        if (leader._delay_move >= 0)
        {
            leader._delay_move -= Time.Delta;
            return;
        }
        // Away from the player's ultimate.
        leader._chaTargetPos.X = !ultimateSkill_ing_ally ? Chance.Range(-RivalBand, RivalBand) : mainAllyPosX > 0 ? -Flee : Flee;
        leader._delay_move = NextMove();
    }

    private void Follow(stageCharacter rival, Vector3 place)
    {
        var sensor = rival._childCollider!;
        rival._chaTargetPos = sensor.Position with { X = rival._chaTargetPos.X };
        sensor.Position = Maths.Lerp(sensor.Position, rival._chaTargetPos, RivalPace * Time.Delta);
        place = Maths.Lerp(place, sensor.Position, RivalBodyPace * Time.Delta);
        rival._body!.Position = place with { X = Math.Clamp(place.X, -sideLimit, sideLimit) };
        if (!rival._shadow.IsAlive()) return;
        rival._shadow.Position = rival._body.Position + new Vector3(0, 0.15f, 0);
        rival._shadow.Up = rival._body.Position - Drum.Centre;
    }
}
