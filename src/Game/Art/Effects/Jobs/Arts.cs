/*
 * Turns template names into attack objects through one table of jobs. Shot reads a trailing level
 * and an optional burst mark from the name, while Ready and Attack look up the whole name as the
 * job. A name that matches no job gives null instead of an exception.
 */
namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>The attacks of all jobs by name.</summary>
internal static class Arts
{
    private const string BurstMark = "_burst";

    /// <summary>
    /// Filled once, so all attacks of a job share one JobArts, which must not keep the state of a
    /// single attack. Keys match in any case.
    /// </summary>
    private static readonly Dictionary<string, (int Job, JobArts Arts)> jobs = new(StringComparer.OrdinalIgnoreCase)
    {
        ["Knight"] = (defKnightJob.Knight, new KnightArts()),
        ["Berserker"] = (defKnightJob.Berserker, new BerserkerArts()),
        ["LanceKnight"] = (defKnightJob.LanceKnight, new LanceKnightArts()),
        ["Wizard"] = (defKnightJob.Wizard, new WizardArts()),
        ["Gunner"] = (defKnightJob.Gunner, new GunnerArts()),
        ["Samurai"] = (defKnightJob.Samurai, new SamuraiArts()),
        ["Sorceress"] = (defKnightJob.Sorceress, new SorceressArts()),
        ["Archer"] = (defKnightJob.Archer, new ArcherArts()),
        ["Pirates"] = (defKnightJob.Pirates, new PiratesArts()),
        ["Ninja"] = (defKnightJob.Ninja, new NinjaArts()),
        ["Rogue"] = (defKnightJob.Rogue, new RogueArts()),
        ["Bard"] = (defKnightJob.Bard, new BardArts()),
    };

    [TemplateFamily("Bullet/bullet_")]
    private static SceneObject? Shot(string name)
    {
        // An empty name counts as level 0 and is refused below, as is a last character outside 1
        // to 6.
        int level = name.Length == 0 ? 0 : name[^1] - '0';
        if (level is < 1 or > 6) return null;
        bool isBurst = name[..^1].EndsWith(BurstMark, StringComparison.OrdinalIgnoreCase);
        // "archer_burst4" loses the mark and its digit, seven characters, and leaves "archer";
        // "archer4" loses only the digit.
        if (!jobs.TryGetValue(isBurst ? name[..^(BurstMark.Length + 1)] : name[..^1], out var job)) return null;
        return isBurst ? job.Arts.Burst(level).Sound("burst_" + job.Job) : job.Arts.Shot(level);
    }

    [TemplateFamily("SkillCharge/charge_ready_")]
    private static SceneObject? Ready(string name) => jobs.TryGetValue(name, out var job) ? job.Arts.Ready() : null;

    [TemplateFamily("SkillCharge/charge_attack_")]
    private static SceneObject? Attack(string name) => jobs.TryGetValue(name, out var job) ? job.Arts.Ultimate("ultimate_" + job.Job) : null;
}
