namespace Drumroad.Game.Battle.Team;

/// <summary>Ten times a second the steering looks ahead anew: what to shoot at, where to run, and how fast.</summary>
internal sealed class Targeting(Cha_Control knights)
{
    /// <summary>How far before the nearest object the knights stop.</summary>
    private const float EngageMonster = 16, EngageBoss = 24, EngageRival = 28, EngageBossOfParts = 34;
    private const float WidestPart = 50;
    /// <summary>From how far aside the cart's sight catches a flyer.</summary>
    private const float SightReach = 3;
    private static readonly Vector3 farAhead = new(0, 0, 100);

    public SceneObject? closestObj { get; private set; }
    public SceneObject? targetObj { get; set; }
    public Collider? targetCollider { get; private set; }
    public Vector3 targetColliderPos { get; private set; } = farAhead;
    public float targetHeight { get; private set; }
    /// <summary>0 holds fire, 1 shoots.</summary>
    public int shootModeIndex { get; set; }

    public void ReTargetting()
    {
        if (knights.stageFinish) return;
        (closestObj, var line) = knights.Road.Slots.FindLineObj(knights.Formation.mainAllyPosX);
        if (closestObj.IsAlive() && line.IsAlive())
        {
            (targetCollider, float room) = Choose(line);
            // Whoever comes too near pushes the knights back.
            float speed = MathF.Min(closestObj.Position.Z - room, knights.Formation.MAXSPEED);
            if (!knights.Dash.speedBoost)
            {
                knights.Formation.RunControl(speed);
                if (speed < 2) CastByItself();
            }
            AimAt(targetCollider);
        }
        else
        {
            HoldFire();
            if (!knights.Dash.speedBoost) knights.Formation.RunOn();
        }
        targetObj = line;
    }

    /// <summary>Finds the target of knights who ride in the cart: it never slows down, and they also shoot what flies high.</summary>
    public void ReTargettingArea()
    {
        if (knights.stageFinish) return;
        (closestObj, targetObj) = knights.Road.Slots.FindLineObjSingle(knights.Formation.mainAllyPosX);
        if (!targetObj.IsAlive()) HoldFire();
        else
        {
            bool isCaught = MathF.Abs(targetObj.Position.X - knights.Formation.mainAllyPosX) <= SightReach;
            AimAt(targetCollider = isCaught ? Choose(targetObj).Collider : null);
        }
        if (targetCollider is null) targetColliderPos = knights.Cart!.FreeSight;
    }

    /// <summary>Around the one boss of a raid.</summary>
    public void ReTargetting_RaidBoss()
    {
        closestObj = targetObj = knights.Boss.Figure;
        if (!knights.Boss.Figure.IsAlive())
        {
            HoldFire();
            return;
        }
        if (knights.Boss.Parts.IsAlive()) targetCollider = FindBossTargetCollider();
        AimAt(targetCollider);
        CastByItself();
    }

    /// <summary>What a fighter's shots are to find, or null.</summary>
    public SceneObject? GetTargetObj(int chaIndex)
    {
        if (knights.cha[chaIndex]._isEnemy) return knights.cha[chaIndex]._ready ? knights.Object : null;
        return targetCollider.IsAlive() ? targetCollider.Object : null;
    }

    public Vector3 Aim(stageCharacter fighter, Vector3 from)
    {
        targetHeight = 0;
        if (fighter._isEnemy) return NearestAlly(from.X) - from + new Vector3(0, 5, 0);
        if (!targetCollider.IsAlive() && knights.Cart is null) return new(0, 0, 30);
        targetHeight = Vector3.Distance(targetColliderPos, Drum.Centre) - Drum.Radius - 3;
        return targetColliderPos - from;
    }

    private Vector3 NearestAlly(float x)
    {
        var nearest = knights.Formation.myPos;
        foreach (var ally in knights.Allies)
        {
            if (ally._index == knights.mainAllyIndex || !ally._life || !ally._body.IsAlive()) continue;
            var place = ally._body.Position;
            if (MathF.Abs(place.X - x) < MathF.Abs(nearest.X - x)) nearest = place;
        }
        return nearest;
    }

    private (Collider? Collider, float Room) Choose(SceneObject line)
    {
        if (knights.Boss.IsNear && knights.Boss.Parts.IsAlive()) return (FindBossTargetCollider(), EngageBossOfParts);
        // A knight of the other side.
        if (line.GetComponent<Collider>() is { } own) return (own, EngageRival);
        return (line.Part<Collider>("body"), knights.Boss.IsNear && closestObj == knights.Boss.Figure ? EngageBoss : EngageMonster);
    }

    /// <summary>The part of the boss that is most nearly before the led knight.</summary>
    private Collider? FindBossTargetCollider()
    {
        if (!knights.Boss.Figure.IsAlive() || !knights.Boss.Parts.IsAlive()) return null;
        Collider? found = null;
        float nearest = WidestPart;
        foreach (var part in knights.Boss.Parts.GetColliders())
        {
            if (!part.IsAlive()) continue;
            float aside = MathF.Abs(part.Centre.X - knights.Formation.mainAllyPosX);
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
        if (knights.autoOn) shootModeIndex = 0;
    }

    private void CastByItself()
    {
        if (knights.Formation.autoOn && !knights.Ultimates.IsAllyCasting && knights.Display.GetAutoSkill()) knights.Ultimates.UltimateSkillNext();
    }
}
