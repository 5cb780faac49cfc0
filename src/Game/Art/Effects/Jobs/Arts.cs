using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>The attacks of all jobs by name.</summary>
internal static class Arts
{
    private static readonly Dictionary<string, JobArts> jobs = new(StringComparer.OrdinalIgnoreCase)
    {
        ["Knight"] = new KnightArts(),
        ["Sorceress"] = new SorceressArts(),
        ["Pirates"] = new PiratesArts(),
        ["Rogue"] = new RogueArts(),
    };

    [TemplateFamily("Bullet/bullet_")]
    private static SceneObject? Shot(string name)
    {
        int level = name.Length == 0 ? 0 : name[^1] - '0';
        return level is >= 1 and <= 6 && jobs.TryGetValue(name[..^1], out var job) ? job.Shot(level) : null;
    }
}
