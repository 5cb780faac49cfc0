/*
 * Turns a shot that has struck something into damage, effects and an entry in the battle history.
 * BulletShootImpact rolls for a critical hit, writes the result of DamageOf into the bullet and
 * hands that bullet to the receiver chosen by the target's layer. The receiver's answer decides
 * whether number, sound and camera shake follow. Kills and pickups arrive by calls of their own.
 */
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Team;

/// <summary>What the knights' hits do, what a kill brings, and what is picked up.</summary>
public sealed partial class Cha_Control
{
    /// <summary>
    /// Lies below a critical rate of 0 too, so the test roll &lt; rate holds for a knight with no
    /// rate at all.
    /// </summary>
    private const int AlwaysCritical = -1;
    /// <summary>From this girth on, numbers appear beside a monster rather than before its face.</summary>
    private const float Wide = 2.5f, BesideBody = 2, BelowMiddle = 3;

    /// <summary>A knight's shot has struck a collider's object; true when it did damage.</summary>
    public bool BulletShootImpact(SceneObject? target, Vector3 pos, bulletStat? bullet)
    {
        if (bullet is null || !target.IsAlive()) return false;
        var shooter = cha[bullet._chaIndex];
        int roll = Chance.Range(0, 1000);
        // The flag is good for one sure critical hit and is spent here, even if the target then
        // takes no damage.
        if (shooter.Power._dodgeAttack)
        {
            shooter.Power._dodgeAttack = false;
            roll = AlwaysCritical;
        }
        bool isCritical = roll < shooter.Power._criticalRate;
        // Has to be set before the switch, because the receivers read their hit from the bullet
        // they are given.
        bullet._damage = DamageOf(bullet, shooter, isCritical);
        if (shooter.Ability._additionalAtk && Chance.Range(0, 30) == 9) StrikeLightning(shooter, pos);

        int dealt = 0;
        bool counted = false;
        switch (target.Layer)
        {
            case Layers.Monster: dealt = target.Parent?.GetComponent<Enemy_Control>()?.BulletHit(bullet, target) ?? 0; break;
            case Layers.BossPart when Boss.Figure.IsAlive(): dealt = Boss.Figure.GetComponent<Enemy_Control>()?.BulletHit(bullet, target) ?? 0; break;
            case Layers.Hurdle: dealt = target.Parent?.GetComponent<Hurdle_Move>()?.BulletHit(bullet) ?? 0; break;
            // Knights answer only yes or no, so dealt stays 0: the hit counts and sounds, but
            // shows no number and enters the history as 0.
            case Layers.Knight or Layers.EnemyKnight:
                counted = target.GetComponent<Cha_Animator_Receiver>()?.BulletHit(bullet) == true;
                if (counted) Sound.BulletHit();
                break;
        }
        if (dealt >= 1)
        {
            counted = true;
            Fx.ShowHit(bullet, pos, isCritical);
            if (isCritical) HitCam(0.2f);
            Display.HitOn(shooter._index, dealt, NumberPlace(target, pos, shooter._index % 2 == 0 ? 1 : -1), isCritical);
            Sound.BulletHit();
        }
        if (bullet._explode) EffectOn(1, pos);
        if (bullet._camShake) HitCam(0.4f);
        StageManager.Instance.SetBattleHistory(shooter._job, dealt, (float)(Time.Now - sceneStart));
        return counted;
    }

    /// <summary>A monster fell to a fighter.</summary>
    public void WinBattle(int chaIndex)
    {
        Sound.EnemyDestroy();
        Boosts.HealBy(chaIndex, cha[chaIndex]._knightPlayer!.GetAbilityValue(eAbilityType.absorb_hp));
    }

    /// <summary>The one explosion that all share; it strikes for a moment.</summary>
    public void ExplodeOn(bulletStat bullet, Vector3 pos)
    {
        Fx.pt_boom.Strike(bullet, pos);
        Vibration(false);
    }

    /// <summary>A pickup reached a knight: 0 to 3 gold, 10 to 13 a magic stone.</summary>
    /// <param name="chaIndex">The fighter that took it, or -1.</param>
    public void GetItem(int itemType, SceneObject knight, int chaIndex)
    {
        Fx.ShowPickup(knight.Position);
        Sound.GetCoin();
        Referee.Gatherings.Take(itemType, chaIndex < 0 ? null : cha[chaIndex]._knightPlayer);
    }

    private int DamageOf(bulletStat bullet, stageCharacter shooter, bool isCritical)
    {
        var power = shooter.Power;
        // When steered, a fighter of the player's side has 1 plus its weapon bonus; otherwise
        // _powerBoost_freeStyle stands in place of that 1.
        float skill = Formation.autoOn || shooter._isEnemy ? power._powerBoost_freeStyle + power._weaponMasterPower : power._weaponMasterPower + 1;
        float damage = bullet._initPower * power._powerBoost_rage * Boosts.itemBoostAttack * skill;
        // With a _criticalPower of 50, a damage of 101 becomes 151.5 and is cut to 151.
        return (int)(isCritical ? damage * (power._criticalPower * 0.01f + 1) : damage);
    }

    private static Vector3 NumberPlace(SceneObject target, Vector3 hit, int side)
    {
        // Girth is the radius in world size: radius 1.5 at scale 2 gives 3, so the number goes 5
        // units aside of the centre and 3 below it. Thin bodies, and those without a capsule, show
        // it where the shot struck.
        if (target.GetComponent<CapsuleCollider>() is not { } body || body.Radius * target.WorldScale.X is var girth && girth < Wide) return hit;
        return body.Centre + new Vector3(side * (girth + BesideBody), -BelowMiddle, 0);
    }

    private void StrikeLightning(stageCharacter shooter, Vector3 pos)
    {
        // Needs both the effect, not yet destroyed, and its bullet record; lacking either, nothing
        // strikes.
        if (shooter.Ability is not { _extraEf: { IsDestroyed: false } lightning, _extraBulletStat: { } record }) return;
        lightning.Position = pos;
        lightning.Restart();
        SceneFx.SplashOn(record, pos);
    }
}
