namespace Drumroad.Game.Battle.Projectiles;

/// <summary>An attack may be made of several components, or be a mere look. These tell all that are concerned; a hidden one is told nothing.</summary>
public static class AttackCalls
{
    public static void SetBullet(this SceneObject attack, bulletStat record)
    {
        foreach (var part in attack.Concerned<IArmed>()) part.SetBullet(record);
    }

    public static void MagicStart(this SceneObject attack)
    {
        foreach (var part in attack.Concerned<ICast>()) part.MagicStart();
    }

    public static void EndWithKnight(this SceneObject attack)
    {
        foreach (var part in attack.Concerned<IEndsWithKnight>()) part.Dead();
    }

    private static T[] Concerned<T>(this SceneObject attack) => attack.IsActive ? [.. attack.Components.OfType<T>()] : [];
}
