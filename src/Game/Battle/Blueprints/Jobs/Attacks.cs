/*
 * Turns the name of an attack into the object for it. The table gives each job its number and one
 * JobAttacks, made once and used for all requests, so those classes must not keep anything about a
 * single attack. Shot reads job, kind and level out of the name, while Ready and Attack look up
 * the whole name as a job. An unknown job gives null.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Effects.Jobs;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>The attacks of all jobs by name.</summary>
internal static class Attacks
{
    /// <summary>
    /// Stands between the job and the level digit; its length is used to cut the name, so the two
    /// cannot drift apart.
    /// </summary>
    private const string BurstMark = "_burst";
    private const int TopLevel = 6;
    /// <summary>How much larger an attack is with each level, in reach and in look.</summary>
    private const float Growth = 0.07f;

    /// <summary>
    /// The job number ends up in the names of sounds, as in "burst_" and "ultimate_", so those
    /// depend on defKnightJob and not on the text keys.
    /// </summary>
    private static readonly Dictionary<string, (int Job, JobAttacks Attacks)> jobs = new(StringComparer.OrdinalIgnoreCase)
    {
        ["Knight"] = (defKnightJob.Knight, new KnightAttacks()),
        ["Berserker"] = (defKnightJob.Berserker, new BerserkerAttacks()),
        ["LanceKnight"] = (defKnightJob.LanceKnight, new LanceKnightAttacks()),
        ["Wizard"] = (defKnightJob.Wizard, new WizardAttacks()),
        ["Gunner"] = (defKnightJob.Gunner, new GunnerAttacks()),
        ["Samurai"] = (defKnightJob.Samurai, new SamuraiAttacks()),
        ["Sorceress"] = (defKnightJob.Sorceress, new SorceressAttacks()),
        ["Archer"] = (defKnightJob.Archer, new ArcherAttacks()),
        ["Pirates"] = (defKnightJob.Pirates, new PiratesAttacks()),
        ["Ninja"] = (defKnightJob.Ninja, new NinjaAttacks()),
        ["Rogue"] = (defKnightJob.Rogue, new RogueAttacks()),
        ["Bard"] = (defKnightJob.Bard, new BardAttacks()),
    };

    /// <summary>
    /// "Knight_burst3" gives level 3, loses its last 7 characters to leave "Knight", and builds a
    /// burst of size 1 + 0.07 * 2 = 1.14. "Knight3" loses only the digit and builds a shot.
    /// </summary>
    [TemplateFamily("Bullet/bullet_")]
    private static SceneObject? Shot(string name)
    {
        // Only the last character counts as the level. An empty name becomes level 0 and is turned
        // away before the slices below could throw; a letter falls outside 1 to 6 as well.
        int level = name.Length == 0 ? 0 : name[^1] - '0';
        if (level is < 1 or > TopLevel) return null;
        bool isBurst = name[..^1].EndsWith(BurstMark, StringComparison.OrdinalIgnoreCase);
        if (!jobs.TryGetValue(isBurst ? name[..^(BurstMark.Length + 1)] : name[..^1], out var job)) return null;
        var rank = new Rank(level, 1 + Growth * (level - 1));
        return isBurst ? job.Attacks.Burst(rank).Sound("burst_" + job.Job) : job.Attacks.Shot(rank);
    }

    [TemplateFamily("SkillCharge/charge_ready_")]
    private static SceneObject? Ready(string name) => jobs.TryGetValue(name, out var job) ? job.Attacks.Ready() : null;

    /// <summary>
    /// Ultimate attacks have no level, so no Rank is made.
    /// </summary>
    [TemplateFamily("SkillCharge/charge_attack_")]
    private static SceneObject? Attack(string name) => jobs.TryGetValue(name, out var job) ? job.Attacks.Ultimate("ultimate_" + job.Job) : null;
}
