using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Follows the caster and for a while strengthens all of its side.</summary>
public sealed class Skill_Turret : SkillObject
{
    private const float GrowPace = 8;

    public float duration = 2;
    /// <summary>They circle the caster, and one after the other goes as the time runs out.</summary>
    public SkillBlob? orbs;

    private SceneObject? cha;
    private float given;

    public float GetValue() => KnightPlayer.SongBoost(myBulletStat._grade);

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        cha = knights?.GetKnight(record._chaIndex);
    }

    public override void MagicStart() => StartRoutine(CastOff());

    protected override void Update()
    {
        if (cha.IsAlive()) Object.Position = cha.Position;
    }

    /// <summary>Nobody keeps the strength if the caster falls first.</summary>
    protected override void Disabled() => Boost(0);

    private IEnumerator CastOff()
    {
        Boost(GetValue());
        if (cha.IsAlive()) orbs?.SetInit(cha);
        while (orbs?.maxOrb < SkillBlob.MostOrbs) orbs.AddOrb();
        for (Object.LocalScale = default; Object.LocalScale.X < 1; Grow(Vector3.One)) yield return null;
        for (int i = 0; i < SkillBlob.MostOrbs; i++)
        {
            yield return Wait.Seconds(duration / SkillBlob.MostOrbs);
            orbs?.Absorb();
        }
        Boost(0);
        for (; Object.LocalScale.X > 0.1f; Grow(default)) yield return null;
        Object.SetActive(false);
    }

    private void Boost(float value)
    {
        if (value == given) return;
        knights?.PowerBoostAll(value - given, myBulletStat._isEnemyBullet);
        given = value;
    }

    private void Grow(Vector3 to) => Object.LocalScale = Maths.MoveTowards(Object.LocalScale, to, GrowPace * Time.Delta);
}
