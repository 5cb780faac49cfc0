/*
 * Takes hits and turns them into lost hit points, flashes, pushes, status effects and death.
 * BulletHit lowers the damage by attribute, has Lose store and report it, then gives bosses to
 * Shake and the rest to KnockBack and ChangeStatus. Poison calls Lose by itself over time. Deaths
 * and departures end in DestroyObj, which acts only while life is true. The flash coroutines share
 * hitImpact so that they don't overlap, and status admits one freeze or poison at a time.
 */
using Drumroad.Game.Art.Monsters;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.World;

public sealed partial class Enemy_Control
{
    private const float FlashTime = 0.06f, FlashRest = 0.1f, BossFreeze = 0.5f, Freeze = 1.5f;
    private const float BossFlash = 0.22f;
    private const int PoisonTicks = 5;

    /// <summary>No blow moves it.</summary>
    private bool dontHitBack;
    private bool hitImpact;
    /// <summary>Frozen or poisoned; one at a time.</summary>
    private ToonLook? status;

    /// <summary>The damage taken: 0 when the hit does not count.</summary>
    public int BulletHit(bulletStat bullet, SceneObject struck)
    {
        // A boss takes no damage until BossShow has cleared bossAppear.
        if (bossAppear || !life || knights.IsFinishStage()) return 0;
        int damage = Resist(bullet._damage, bullet._attribute is >= 1 and <= 4 ? attribute[bullet._attribute - 1] : 0);
        if (!IsBoss || bullet._camShake) look?.Wince();
        Lose(damage);
        if (IsBoss) Shake(bullet, struck);
        else
        {
            KnockBack(bullet);
            ChangeStatus(bullet, Freeze);
        }
        if (hp <= 0) DestroyObj(bullet._chaIndex);
        return damage;
    }

    /// <summary>
    /// The result is cut to a whole number: 200 damage at 25 percent leaves 150. A negative percent
    /// adds damage, so -50 makes 300 of it.
    /// </summary>
    public static int Resist(int damage, int percent) => percent == 0 ? damage : (int)((1 - 0.01f * percent) * damage);

    /// <summary>Leaves it without hit points: the next hit ends it.</summary>
    public void DeadDirect() => hp = 0;

    /// <summary>A knight has run into it.</summary>
    public void Crash(int chaIndex)
    {
        if (enemyKind <= EnemyKind.Boss) DestroyObj(chaIndex);
    }

    /// <summary>No blow takes more than there is.</summary>
    private void Lose(int damage)
    {
        // Only hp stops at 0. With 30 left, a blow of 50 still reports 50 to the boss display, and
        // BulletHit returns 50.
        hp = Math.Max(0, hp - damage);
        if (IsBoss) road.Referee.Boss.Damage((float)hp / maxHp, damage, hp);
        else road.Slots.DamageObj(objIndex, (float)hp / maxHp);
    }

    private void Shake(bulletStat bullet, SceneObject struck)
    {
        // With colliders for its parts, a boss only flashes the part that was struck; it is
        // neither frozen, poisoned nor tilted.
        if (colliders is not null)
        {
            if (colliders.GetColliderIndex(struck) is { } part) StartRoutine(Flash(part));
            return;
        }
        ChangeStatus(bullet, BossFreeze);
        if (!dontHitBack && bullet._status == 0) Object.Rotate(bullet._camShake ? -20 : -3, 0, 0);
    }

    private void KnockBack(bulletStat bullet)
    {
        if (dontHitBack) BackSlide(10);
        else if (!bullet._jump)
        {
            if (status is null) Object.Rotate(-30, 0, 0);
            BackSlide(10);
        }
        else if (!jump && hp >= 1)
        {
            // From here Fly moves it until it lands. A monster in the air or without hit points is
            // not launched again.
            jump = true;
            rush = 0;
            jumpY = Chance.Range(6f, 10);
            myAnimation.Stop();
            myAnimation.Play("faint");
            targetRot = Maths.Euler(Chance.Range(0f, 360), Chance.Range(0f, 360), Chance.Range(0f, 360));
            // Fly counts anything less than Landing above the drum as landed, so without this lift
            // the jump could end in its first frame.
            Object.Position += new Vector3(0, 2, 0);
            BackSlide(40);
        }
    }

    private void BackSlide(float angle)
    {
        // Update lowers rotX by 120 a second, so the slide covers angle * angle / 240 degrees: 10
        // gives about 0.4, and 40 about 6.7.
        if (!IsBoss && Object.Position.Z >= -4) rotX = angle;
    }

    private void ChangeStatus(bulletStat bullet, float freeze)
    {
        switch (bullet._status)
        {
            case bulletStat.Status.Freeze: StartRoutine(ColorChangeFreeze(freeze)); break;
            case bulletStat.Status.Poison: StartRoutine(ColorChangePoison(bullet)); break;
            default: StartRoutine(ColorChange()); break;
        }
    }

    private IEnumerator ColorChange()
    {
        if (hitImpact) yield break;
        hitImpact = true;
        // A boss is hit all the time and must not fade behind its flashes.
        float flash = status is not null ? 0.7f : IsBoss ? BossFlash : ToonLook.Hit.Flash;
        ((status ?? ToonLook.Hit) with { Flash = flash }).Apply(mon);
        yield return Wait.Seconds(FlashTime);
        (status ?? ToonLook.Day).Apply(mon);
        // Under steady fire it flickers rather than stay white.
        yield return Wait.Seconds(FlashRest);
        hitImpact = false;
    }

    private IEnumerator Flash(Material part)
    {
        if (hitImpact) yield break;
        hitImpact = true;
        (ToonLook.Hit with { Flash = BossFlash }).Apply(part);
        yield return Wait.Seconds(FlashTime);
        ToonLook.Day.Apply(part);
        yield return Wait.Seconds(FlashRest);
        hitImpact = false;
    }

    private IEnumerator ColorChangeFreeze(float seconds)
    {
        // A second freeze or poison is dropped, not added, and does not lengthen the first.
        if (status is not null) yield break;
        SetStatus(ToonLook.Frozen);
        // Switching the clip player off also makes OwnTime 0, which stops turning and the
        // coroutine moves.
        myAnimation.IsOn = false;
        yield return Wait.Seconds(seconds);
        myAnimation.IsOn = true;
        SetStatus(null);
    }

    private IEnumerator ColorChangePoison(bulletStat bullet)
    {
        if (status is not null) yield break;
        SetStatus(ToonLook.Poisoned);
        for (int tick = 0; tick < PoisonTicks; tick++)
        {
            yield return Wait.Seconds(0.5f);
            // A boss that died now would leave a stage that goes on after a revive without its end.
            while (knights.IsFinishStage()) yield return null;
            if (!life) yield break;
            road.Slots.EfOnPoison(Object.Position);
            // Each tick takes the whole _initPower, past Resist. Five ticks, half a second apart,
            // make 2.5 seconds.
            Lose(bullet._initPower);
            if (hp == 0) DestroyObj(bullet._chaIndex);
        }
        SetStatus(null);
    }

    private void SetStatus(ToonLook? look)
    {
        status = look;
        (look ?? ToonLook.Day).Apply(mon);
    }

    /// <summary>Ends it, once. Bosses fall first; what only left the road leaves no body.</summary>
    private void DestroyObj(int chaIndex)
    {
        if (!life) return;
        // Cleared before anything else, so that a later hit, poison tick or crash returns above
        // and the road hears of one end only.
        life = false;
        float stays = 0;
        if (chaIndex >= 0)
        {
            // Set directly because BackSlide refuses bosses. Update applies it before its life
            // check, so a dead boss still rolls back about 10 degrees.
            rotX = 50;
            jump = false;
            Object.LookAt(target.Position, Object.Position - Drum.Centre);
            if (colliders is not null) colliders.DisableCollider();
            else Object.Part<Collider>("body").IsOn = false;
            if (IsBoss)
            {
                stays = 2;
                myAnimation.IsOn = true;
                StartRoutine(DeadMotion());
                knights.BossDead(Object.Part("body"));
            }
        }
        road.DestroyObj(chaIndex, Object, enemyKind, objIndex, shadowPos, MonsterLook.ColourOf(Object));
        Object.Destroy(stays);
    }

    private IEnumerator DeadMotion()
    {
        myAnimation.Stop();
        yield return null;
        yield return null;
        // Clearing jump stopped Fly, so a boss killed in the air has to be put on the drum here.
        Object.Position = Ground;
        myAnimation.Play("dead_enemy");
    }
}
