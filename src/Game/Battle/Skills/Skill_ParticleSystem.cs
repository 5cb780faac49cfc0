/*
 * Plays the object's particles on a cast and stops them duration seconds later, first dropping any
 * stop still due from an earlier cast.
 */
namespace Drumroad.Game.Battle.Skills;

/// <summary>Particles that play for a while.</summary>
public sealed class Skill_ParticleSystem : SkillObject
{
    public float duration = 3;

    public override void MagicStart()
    {
        CancelCalls();
        GetComponent<ParticleSystem>()?.Play();
        CallLater(CastOff, duration);
    }

    private void CastOff() => GetComponent<ParticleSystem>()?.Stop();
}
