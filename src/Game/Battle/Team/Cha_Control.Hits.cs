using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Team;

/// <summary>What the knights' hits do, what a kill brings, and what is picked up.</summary>
public sealed partial class Cha_Control
{
    private const int AlwaysCritical = -1;
    /// <summary>From this girth on, numbers appear beside a monster rather than before its face.</summary>
    private const float Wide = 2.5f, BesideBody = 2, BelowMiddle = 3;
    private static readonly int[] coins = [10, 50, 100, 200];

    private float itemBoostAttack = 1, itemBoostFactor = 1;

    /// <summary>A knight's shot has struck a collider's object; true when it did damage.</summary>
    public bool BulletShootImpact(SceneObject? target, Vector3 pos, bulletStat? bullet)
    {
        if (bullet is null || !target.IsAlive()) return false;
        var shooter = cha[bullet._chaIndex];
        int roll = Chance.Range(0, 1000);
        if (shooter._dodgeAttack)
        {
            shooter._dodgeAttack = false;
            roll = AlwaysCritical;
        }
        bool isCritical = roll < shooter._criticalRate;
        bullet._damage = DamageOf(bullet, shooter, isCritical);
        if (shooter._additionalAtk && Chance.Range(0, 30) == 9) StrikeLightning(shooter, pos);

        int dealt = 0;
        bool counted = false;
        switch (target.Layer)
        {
            case Layers.Monster: dealt = target.Parent?.GetComponent<Enemy_Control>()?.BulletHit(bullet, target) ?? 0; break;
            case Layers.BossPart when boss.IsAlive(): dealt = boss.GetComponent<Enemy_Control>()?.BulletHit(bullet, target) ?? 0; break;
            case Layers.Hurdle: dealt = target.Parent?.GetComponent<Hurdle_Move>()?.BulletHit(bullet) ?? 0; break;
            case Layers.Knight or Layers.EnemyKnight:
                counted = target.GetComponent<Cha_Animator_Receiver>()?.BulletHit(bullet) == true;
                if (counted) script_sound?.BulletHit();
                break;
        }
        if (dealt >= 1)
        {
            counted = true;
            ShowHit(bullet, pos, isCritical);
            script_ui?.HitOn(shooter._index, dealt, NumberPlace(target, pos, shooter._index % 2 == 0 ? 1 : -1), isCritical);
            script_sound?.BulletHit();
        }
        if (bullet._explode) EffectOn(1, pos);
        if (bullet._camShake) HitCam(0.4f);
        StageManager.Instance.SetBattleHistory(shooter._job, dealt, (float)(Time.Now - sceneStart));
        return counted;
    }

    /// <summary>Grows with the knights' skill at using items.</summary>
    public float GetItemBoostFactor()
    {
        if (itemBoostFactor != 1) return itemBoostFactor;
        float skill = Allies.Select(a => a._knightPlayer!.GetAbilityValue(eAbilityType.item_use)).FirstOrDefault(v => v > 0);
        return itemBoostFactor = 1 + skill * 0.01f;
    }

    public void ItemBoostAttack() => itemBoostAttack = GetItemBoostFactor() * 1.2f;

    /// <summary>A monster fell to a fighter.</summary>
    public void WinBattle(int chaIndex)
    {
        script_sound?.EnemyDestroy();
        HealBy(chaIndex, cha[chaIndex]._knightPlayer!.GetAbilityValue(eAbilityType.absorb_hp));
    }

    /// <summary>The one explosion that all share; it strikes for a moment.</summary>
    public void ExplodeOn(bulletStat bullet, Vector3 pos)
    {
        pt_boom.Strike(bullet, pos);
        Vibration(false);
    }

    public void SplashOn_Novib(bulletStat bullet, Vector3 pos) => script_ef?.SplashOn(bullet, pos);
    public void SoundBoxBreak(int type) => script_sound?.WoodBreak(type);

    /// <summary>A pickup reached a knight: 0 to 3 gold, 10 to 13 a magic stone.</summary>
    /// <param name="chaIndex">The fighter that took it, or -1.</param>
    public void GetItem(int itemType, SceneObject knight, int chaIndex)
    {
        pt_getCoin.Object.Position = knight.Position + new Vector3(0, 5, 0);
        pt_getCoin.Play();
        script_sound?.GetCoin();
        if (itemType is >= 10 and <= 13)
        {
            script_ui?.SetAddStone(1, itemType - 10);
            return;
        }
        int gold = (uint)itemType < (uint)coins.Length ? coins[itemType] : coins[0];
        script_ui?.SetAddCoin(gold, chaIndex < 0 ? 0 : cha[chaIndex]._knightPlayer!.GetAbilityValue(eAbilityType.gold_boost));
    }

    private int DamageOf(bulletStat bullet, stageCharacter shooter, bool isCritical)
    {
        float skill = autoOn || shooter._isEnemy ? shooter._powerBoost_freeStyle + shooter._weaponMasterPower : shooter._weaponMasterPower + 1;
        float damage = bullet._initPower * shooter._powerBoost_rage * itemBoostAttack * skill;
        return (int)(isCritical ? damage * (shooter._criticalPower * 0.01f + 1) : damage);
    }

    private static Vector3 NumberPlace(SceneObject target, Vector3 hit, int side)
    {
        if (target.GetComponent<CapsuleCollider>() is not { } body || body.Radius * target.WorldScale.X is var girth && girth < Wide) return hit;
        return body.Centre + new Vector3(side * (girth + BesideBody), -BelowMiddle, 0);
    }

    private void StrikeLightning(stageCharacter shooter, Vector3 pos)
    {
        if (!shooter._extraEf.IsAlive() || shooter._extraBulletStat is not { } record) return;
        shooter._extraEf.Position = pos;
        Restart(shooter._extraEf);
        script_ef?.SplashOn(record, pos);
    }

    private void ShowHit(bulletStat bullet, Vector3 pos, bool isCritical)
    {
        pt_blood.Emit(pt_blood.Settings.Burst, pos);
        var sparks = bullet._attribute switch { defAttribute.Magic => pt_hit_magic, defAttribute.Melee => pt_hit_melee, _ => pt_hit_range };
        sparks.Emit(sparks.Settings.Burst, pos);
        if (isCritical || bullet._camShake)
        {
            ef_hitFlash.Object.Root.Position = pos;
            Restart(ef_hitFlash.Object.Root);
            ef_hitFlash.EfOn();
        }
        if (!isCritical) return;
        pt_hit_critical.Emit(pt_hit_critical.Settings.Burst, pos);
        HitCam(0.2f);
    }

    private void HealBy(int chaIndex, float amount)
    {
        if (amount <= 0) return;
        Ef_Heal(chaIndex);
        script_ui?.Heal(chaIndex, amount);
    }
}
