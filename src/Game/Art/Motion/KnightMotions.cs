using Drumroad.Engine.Animation;
using Drumroad.Game.Art.Motion.Jobs;

namespace Drumroad.Game.Art.Motion;

/// <summary>The controllers of knights' bodies by resource path, each drawn when first asked for. Case does not matter.</summary>
public static class KnightMotions
{
    private static readonly Dictionary<string, Lazy<AnimatorController>> known = new(StringComparer.OrdinalIgnoreCase);

    static KnightMotions()
    {
        foreach (Moves moves in new Moves[] { new KnightMoves() })
            known["animator/ani_stage_" + moves.Job] = new(moves.Stage);
    }

    public static AnimatorController? Find(string path) => known.GetValueOrDefault(path)?.Value;
}
