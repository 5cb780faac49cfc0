using Drumroad.Game.Art.Effects;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>Holds the effects of the fighters' ultimates: one that gathers strength and one that strikes.</summary>
public sealed class Cha_Magic : Component
{
    private readonly List<SceneObject?> ultimateReadyEf = [], ultimateSkillEf = [];

    /// <summary>Loads both effects of a fighter and gives them the record of its hits.</summary>
    public void SetUltimateSkill(int chaIndex, string jobName, bulletStat bullet)
    {
        Put(ultimateReadyEf, chaIndex, "SkillCharge/charge_ready_" + jobName, bullet)?.SetActive(false);
        var strike = Put(ultimateSkillEf, chaIndex, "SkillCharge/charge_attack_" + jobName, bullet);
        // All of it counts as a shot for the views that leave shots out.
        if (strike is { Layer: 0 }) strike.Layer = bullet._isEnemyBullet ? Layers.EnemyKnightShot : Layers.AllyShot;
    }

    public void RemoveUltimateSkill(int chaIndex)
    {
        At(ultimateReadyEf, chaIndex)?.Destroy();
        At(ultimateSkillEf, chaIndex)?.Destroy();
    }

    public void UltimateSkillReady(int chaIndex, Vector3 pos, bool isEnemy) => Release(At(ultimateReadyEf, chaIndex), pos, isEnemy);

    /// <summary>Nobody gathers strength any more.</summary>
    public void EndReady()
    {
        foreach (var effect in ultimateReadyEf)
            if (effect.IsAlive()) effect.SetActive(false);
    }

    /// <summary>Strikes; false when the fighter has no such effect.</summary>
    public bool UltimateSkillOn(int chaIndex, Vector3 pos, bool isEnemy) => Release(At(ultimateSkillEf, chaIndex), pos, isEnemy);

    private static SceneObject? Put(List<SceneObject?> effects, int chaIndex, string path, bulletStat bullet)
    {
        while (effects.Count <= chaIndex) effects.Add(null);
        if (Templates.Create(path) is not { } effect) return null;
        At(effects, chaIndex)?.Destroy();
        if (bullet._isEnemyBullet) effect.Rimmed();
        effect.SetBullet(bullet);
        return effects[chaIndex] = effect;
    }

    private static bool Release(SceneObject? effect, Vector3 pos, bool isEnemy)
    {
        if (effect is null) return false;
        // The other side's strikes run along the drum towards the player.
        var ahead = isEnemy ? Vector3.Cross(pos + Vector3.UnitY * Drum.Radius, Vector3.UnitX) : Vector3.UnitZ;
        effect.Place(pos, Maths.LookRotation(ahead, Vector3.UnitY) ?? effect.Rotation);
        effect.SetActive(true);
        effect.MagicStart();
        return true;
    }

    private static SceneObject? At(List<SceneObject?> effects, int chaIndex) =>
        chaIndex < effects.Count && effects[chaIndex].IsAlive() ? effects[chaIndex] : null;
}
