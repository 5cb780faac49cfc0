/*
 * Revive charges the price and, once the payment is accepted, has StandUp rebuild every ally and
 * set the run going again. Healing picks a fighter through the stage UI and shows its effects at
 * the body. Rage is kept per fighter in _powerBoost_rage, which PowerBoost alone changes here; the
 * team-wide and timed boosts both go through it.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>Rage, heals, and the paid return of the whole team.</summary>
public sealed partial class Cha_Control
{
    private const int RevivePrice = 5;
    private const float ReviveTime = 22, ReviveArmour = 3.5f;
    private const float MostRage = 10, SeenRage = 1.05f, RageTime = 3;
    private const int HealPerGrade = 20, HeartsPerHeal = 3;
    private const float HeartHeight = 4;

    /// <summary>The run is lost unless the offer to go on is taken.</summary>
    private bool awaitsRevive;

    /// <summary>The player takes the offer to go on. Whoever cannot pay has lost.</summary>
    public void Revive()
    {
        // With 4 cash the call just returns and the offer stays open; only a refused packet fails
        // the stage.
        if (gameMode != GAMEMODE.EXPLORE || !awaitsRevive || GuildManager.Instance.GetCash() < RevivePrice) return;
        var packet = new CUserRewardPacket(defRewardPacket.Revive) { showUI = false };
        // The price is booked as a negative reward, so paying runs through the same packet as a
        // gain.
        packet.AddReward(defRewardType.Cash, 0, -RevivePrice);
        if (!RewardManager.Instance.Create(packet))
        {
            StageFailDirect();
            return;
        }
        // Cleared only after payment, and before the team stands up, so a second call cannot
        // charge again.
        awaitsRevive = false;
        script_ui?.ReviveComplete();
        StandUp();
    }

    /// <summary>A healing shot goes to the weakest of its side.</summary>
    public void HealBullet(bulletStat bullet)
    {
        // Without a UI the index is -1 and nobody is healed. Otherwise a shot of grade 2 heals 2 *
        // 20 = 40.
        int weakest = script_ui?.ShortHPCharacter(cha[bullet._chaIndex]._isEnemy) ?? -1;
        if (weakest >= 0) HealBy(weakest, bullet._grade * HealPerGrade);
    }

    public void Ef_Heal(int chaIndex)
    {
        // The pattern turns away both a missing body and a destroyed one.
        if (cha[chaIndex]._body is not { IsDestroyed: false } body) return;
        ShowAt(pt_heal, body.Position);
        ef_hearts.Object.Position = body.Position with { Y = body.Position.Y + HeartHeight };
        for (int i = 0; i < HeartsPerHeal; i++) ef_hearts.Shoot();
    }

    /// <summary>Changes the rage of a fighter, a factor of all its damage.</summary>
    public void PowerBoost(int chaIndex, float value)
    {
        var fighter = cha[chaIndex];
        // Rage stays within 1 and 10, and a dead fighter drops to 1 whatever the value. From 9.8,
        // adding 0.5 gives 10, and taking 0.5 off again gives 9.5.
        fighter._powerBoost_rage = fighter._life ? Math.Clamp(fighter._powerBoost_rage + value, 1, MostRage) : 1;
        if (fighter._powerBoost_rage <= SeenRage) StopRage(fighter);
        else if (fighter._pt_burst.IsAlive()) fighter._pt_burst.GetComponent<ParticleSystem>()?.Play();
    }

    public void PowerBoostAll(float value, bool isEnemy)
    {
        foreach (var fighter in isEnemy ? Enemies : Allies)
        {
            // The fallen are included, which resets their rage to 1, but the text shows only for
            // the living and only for a gain.
            PowerBoost(fighter._index, value);
            if (value > 0 && fighter._life) script_ui?.BoostTxtOn(fighter._index);
        }
    }

    /// <summary>A boost for a while, and a while after it in which being hit brings none.</summary>
    private IEnumerator PowerBoostDuration(int chaIndex, float value, bool afterDamage)
    {
        cha[chaIndex]._afterDamage = afterDamage;
        PowerBoost(chaIndex, value);
        yield return Wait.Seconds(RageTime);
        // Taken off as a difference, so boosts that others gave meanwhile remain.
        PowerBoost(chaIndex, -value);
        cha[chaIndex]._afterDamage = true;
        yield return Wait.Seconds(RageTime);
        cha[chaIndex]._afterDamage = false;
    }

    private void StandUp()
    {
        // The fallen count and the finished flag are reset before the knights are summoned and the
        // run restarts.
        deadAllyCount = 0;
        script_ui?.PlusTime(ReviveTime);
        script_ui?.TimeStop(false);
        stageFinish = false;
        // Relies on the allies filling the first allyChaCount places of cha.
        for (int i = 0; i < allyChaCount; i++)
        {
            var knight = cha[i]._knightPlayer!;
            CharacterManager.Instance.SetCharacterFromDetail(-1, 0, knight);
            SetCharacter(cha[i], i, knight, isEnemy: false);
            StartRoutine(SummonCha(0, 0.3f, 0.5f, i));
            Ef_Summon(i);
            StartRoutine(SuperArmor_revive(i));
        }
        script_ui?.ResetStarCount();
        ResetCam(3);
        RunControl(MAXSPEED);
    }

    private IEnumerator SuperArmor_revive(int chaIndex)
    {
        cha[chaIndex]._superArmor = true;
        yield return Wait.Seconds(ReviveArmour);
        // A knight in the middle of its ultimate when the 3.5 seconds end keeps its armour.
        if (!cha[chaIndex]._ultimateSkillOn) cha[chaIndex]._superArmor = false;
    }

    private static void StopRage(stageCharacter fighter)
    {
        if (fighter._pt_burst.IsAlive()) fighter._pt_burst.GetComponent<ParticleSystem>()?.Stop();
    }
}
