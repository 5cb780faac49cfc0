using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Knight;

/// <summary>The steps of the tutorial that are done on the knight's screen.</summary>
internal static class GrowthLessons
{
    public static bool Is(int step) => Tutorial.Instance.TownStep == step;

    /// <summary>The lesson on ranks is given with the first knight only.</summary>
    public static bool IsOnRank(KnightPlayer? knight) => Is(TutorialStep.RaiseRank) && knight?.GetJobIndex() == defKnightJob.Knight;

    /// <summary>While a lesson runs, only what it teaches can be done. Trying is enough to finish it.</summary>
    public static bool Allow(int step)
    {
        int running = Tutorial.Instance.TownStep;
        if (running >= 0 && running != step)
        {
            Dialogs.SimpleError("errorMsg_601");
            return false;
        }
        Tutorial.Instance.Finish(step);
        return true;
    }
}
