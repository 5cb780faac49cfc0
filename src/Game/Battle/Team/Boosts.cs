using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>Rage, heals, and the strength that a scroll gives.</summary>
internal sealed class Boosts(Cha_Control knights)
{
    private const float MostRage = 10, SeenRage = 1.05f, RageTime = 3;
    private const int HealPerGrade = 20;

    private float itemBoostFactor = 1;

    /// <summary>A factor of all damage that fighters do.</summary>
    public float itemBoostAttack { get; private set; } = 1;

    /// <summary>Grows with the knights' skill at using items.</summary>
    public float GetItemBoostFactor()
    {
        if (itemBoostFactor != 1) return itemBoostFactor;
        float skill = knights.Allies.Select(a => a._knightPlayer!.GetAbilityValue(eAbilityType.item_use)).FirstOrDefault(v => v > 0);
        return itemBoostFactor = 1 + skill * 0.01f;
    }

    public void ItemBoostAttack() => itemBoostAttack = GetItemBoostFactor() * 1.2f;

    /// <summary>A healing shot goes to the weakest of its side.</summary>
    public void HealBullet(bulletStat bullet)
    {
        int weakest = knights.Vitals.ShortHPCharacter(knights.cha[bullet._chaIndex]._isEnemy);
        if (weakest >= 0) HealBy(weakest, bullet._grade * HealPerGrade);
    }

    public void HealBy(int chaIndex, float amount)
    {
        if (amount <= 0) return;
        knights.Ef_Heal(chaIndex);
        knights.Vitals.Heal(chaIndex, amount);
    }

    /// <summary>Changes the rage of a fighter, a factor of all its damage.</summary>
    public void PowerBoost(int chaIndex, float value)
    {
        var fighter = knights.cha[chaIndex];
        float rage = fighter.Power._powerBoost_rage = fighter._life ? Math.Clamp(fighter.Power._powerBoost_rage + value, 1, MostRage) : 1;
        if (rage <= SeenRage) fighter.StopRage();
        else if (fighter._pt_burst.IsAlive()) fighter._pt_burst.GetComponent<ParticleSystem>()?.Play();
    }

    public void PowerBoostAll(float value, bool isEnemy)
    {
        foreach (var fighter in isEnemy ? knights.Enemies : knights.Allies)
        {
            PowerBoost(fighter._index, value);
            if (value > 0 && fighter._life) knights.Display.BoostTxtOn(fighter._index);
        }
    }

    /// <summary>A boost for a while, and a while after it in which being hit brings none.</summary>
    public IEnumerator PowerBoostDuration(int chaIndex, float value, bool afterDamage)
    {
        knights.cha[chaIndex].Power._afterDamage = afterDamage;
        PowerBoost(chaIndex, value);
        yield return Wait.Seconds(RageTime);
        PowerBoost(chaIndex, -value);
        knights.cha[chaIndex].Power._afterDamage = true;
        yield return Wait.Seconds(RageTime);
        knights.cha[chaIndex].Power._afterDamage = false;
    }

    /// <summary>Some fight harder once a comrade has fallen.</summary>
    public void Avenge(IEnumerable<stageCharacter> side)
    {
        foreach (var fighter in side.Where(f => f._life && !f.Power._onTimeSkillUse))
        {
            if (fighter._knightPlayer!.GetAbilityValue(eAbilityType.dead_rage) is not (> 0 and var rage)) continue;
            fighter.Power._onTimeSkillUse = true;
            PowerBoost(fighter._index, rage * 0.01f);
        }
    }
}
