using Drumroad.Game.Art.Motion.Jobs;

namespace Drumroad.Game.Art.Motion;

/// <summary>The controllers of knights' bodies by resource path, each drawn when first asked for. Case does not matter.</summary>
public static class KnightMotions
{
    public const string Town = "animator/animator_knight";

    private static readonly Dictionary<string, Lazy<AnimatorController>> known = new(StringComparer.OrdinalIgnoreCase);

    static KnightMotions()
    {
        Moves[] jobs =
        [
            new KnightMoves(), new BerserkerMoves(), new LanceKnightMoves(), new WizardMoves(), new GunnerMoves(), new SamuraiMoves(),
            new SorceressMoves(), new ArcherMoves(), new PiratesMoves(), new NinjaMoves(), new RogueMoves(), new BardMoves(),
        ];
        foreach (var moves in jobs)
            known[OnStage(moves.Job)] = new(moves.Stage);
        known[Town] = new(TownMoves.Make);
    }

    public static string OnStage(string job) => "animator/ani_stage_" + job;

    /// <summary>Has them drawn on worker threads.</summary>
    public static Task Prepare(IReadOnlyCollection<string> paths) => Task.Run(() => Parallel.ForEach(paths, path => Find(path)));

    public static AnimatorController? Find(string path) => known.GetValueOrDefault(path)?.Value;
}
