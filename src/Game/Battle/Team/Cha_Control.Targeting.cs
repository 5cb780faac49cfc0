namespace Drumroad.Game.Battle.Team;

/// <summary>Ten times a second the steering looks ahead anew: what to shoot at, where to run, and how fast.</summary>
public sealed partial class Cha_Control
{
    /// <summary>How far before the nearest object the knights stop.</summary>
    private const float EngageMonster = 16, EngageBoss = 24, EngageStiffBoss = 28, EngageBossOfParts = 34;
    private const float WidestPart = 50;
    private static readonly Vector3 farAhead = new(0, 0, 100);

    private SceneObject? closestObj, targetObj, boss;
    private Collider? targetCollider;
    private ChildColliders? script_bossCollider;
    private Vector3 targetColliderPos = farAhead;
    private float targetHeight;
    /// <summary>0 holds fire, 1 shoots.</summary>
    private int shootModeIndex;
    private bool bossAppear;

    public void ReTargetting()
    {
        if (stageFinish) return;
        (closestObj, var line) = script_spawn.FindLineObj(mainAllyPosX);
        if (closestObj.IsAlive() && line.IsAlive())
        {
            (targetCollider, float room) = Choose(line);
            // Whoever comes too near pushes the knights back.
            float speed = MathF.Min(closestObj.Position.Z - room, MAXSPEED);
            if (!speedBoost)
            {
                RunControl(speed);
                if (speed < 2) CastByItself();
            }
            AimAt(targetCollider);
        }
        else
        {
            HoldFire();
            if (!speedBoost) RunControl(MAXSPEED);
        }
        targetObj = line;
    }

    /// <summary>Around the one boss of a raid.</summary>
    public void ReTargetting_RaidBoss()
    {
        closestObj = targetObj = boss;
        if (!boss.IsAlive())
        {
            HoldFire();
            return;
        }
        if (script_bossCollider.IsAlive()) targetCollider = FindBossTargetCollider();
        AimAt(targetCollider);
        CastByItself();
    }

    /// <summary>What a fighter's shots are to find, or null.</summary>
    public SceneObject? GetTargetObj(int chaIndex)
    {
        if (cha[chaIndex]._isEnemy) return cha[chaIndex]._ready ? Object : null;
        return targetCollider.IsAlive() ? targetCollider.Object : null;
    }

    /// <summary>The target's height above the ground, as it was at the last shot.</summary>
    public float GetTargetHight() => targetHeight;

    private (Collider? Collider, float Room) Choose(SceneObject line)
    {
        var child = line.Child(0)?.GetComponent<Collider>();
        if (!bossAppear) return (child, EngageMonster);
        if (script_bossCollider.IsAlive()) return (FindBossTargetCollider(), EngageBossOfParts);
        if (line.GetComponent<Collider>() is { } own) return (own, EngageStiffBoss);
        return (child, closestObj == boss ? EngageBoss : EngageMonster);
    }

    /// <summary>The part of the boss that is most nearly before the led knight.</summary>
    private Collider? FindBossTargetCollider()
    {
        if (!boss.IsAlive() || !script_bossCollider.IsAlive()) return null;
        Collider? found = null;
        float nearest = WidestPart;
        foreach (var part in script_bossCollider.GetColliders())
        {
            if (!part.IsAlive()) continue;
            float aside = MathF.Abs(part.Centre.X - mainAllyPosX);
            if (aside < nearest) (found, nearest) = (part, aside);
        }
        return found;
    }

    private void AimAt(Collider? collider)
    {
        targetColliderPos = collider.IsAlive() ? collider.Centre : farAhead;
        shootModeIndex = 1;
    }

    private void HoldFire()
    {
        targetCollider = null;
        targetColliderPos = farAhead;
        if (autoOn) shootModeIndex = 0;
    }

    private void CastByItself()
    {
        if (autoOn && !ultimateSkill_ing_ally && script_ui?.GetAutoSkill() == true) UltimateSkillNext();
    }
}
