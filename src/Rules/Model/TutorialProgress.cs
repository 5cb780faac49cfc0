using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model;

/// <summary>What decides which step of the guided tutorial comes next.</summary>
/// <param name="Mask">A bit for each finished step.</param>
/// <param name="Level">The player's level.</param>
/// <param name="Stage">The number of the farthest stage that was won, 0 at the start.</param>
/// <param name="Knights">How many knights the player has.</param>
public readonly record struct TutorialProgress(int Mask, int Level, int Stage, int Knights)
{
    public static TutorialProgress Read() => new(
        GuildManager.Instance.GetTutorialIndex(), GuildManager.Instance.GetLevel(),
        ScoreManager.Instance.GetHighStageAsset()?._level ?? 0, KnightManager.Instance.GetCount());

    public static void Save(int mask) => GuildManager.Instance.SetTutorialIndex(mask);
}
