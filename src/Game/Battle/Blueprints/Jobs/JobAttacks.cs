using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>The attacks of one job: what flies and strikes. Its numbers stand at the top of each class; the job's arts give the looks.</summary>
/// <param name="mostHits">How often its ultimate may strike one foe. Times the job's factor, that is 15 to 50 attacks.</param>
internal abstract class JobAttacks(JobStyle style, int mostHits)
{
    /// <summary>How far to either side of its target a volley fans out.</summary>
    protected const float Fan = 2.5f;

    /// <summary>The ordinary shot. Its "figure" takes the turn of the blow or throw.</summary>
    public abstract SceneObject Shot(Rank rank);

    /// <summary>The extra attack.</summary>
    public abstract SceneObject Burst(Rank rank);

    /// <summary>What shows while the ultimate is cast.</summary>
    public virtual SceneObject Ready() => style.Gathering().Add<Skill_ParticleSystem>().Object;

    public SceneObject Ultimate(string sound)
    {
        var ultimate = Medley(mostHits, Acts());
        ultimate.Add<StrikeView>();
        return ultimate.Sound(sound);
    }

    /// <summary>The parts of the ultimate.</summary>
    protected abstract Act[] Acts();

    /// <summary>Fires one shot after the other.</summary>
    protected static SceneObject Volley(BulletEmitter emitter) => Hull.Bare("volley", emitter);

    /// <summary>An attack of several parts.</summary>
    protected static SceneObject Medley(params Act[] acts) => Medley(0, acts);

    protected static SceneObject Medley(int mostHits, params Act[] acts)
    {
        var whole = new SceneObject("medley");
        foreach (var act in acts) act.Part.SetParent(whole);
        return whole.Add(new Skill_Medley { acts = acts, mostHits = mostHits }).Object;
    }
}
