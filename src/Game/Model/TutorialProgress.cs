namespace Drumroad.Game.Model;

/// <summary>What decides which step of the guided tutorial comes next.</summary>
/// <param name="Mask">A bit for each finished step.</param>
/// <param name="Level">The player's level.</param>
/// <param name="Stage">The number of the farthest stage that was won, 0 at the start.</param>
/// <param name="Knights">How many knights the player has.</param>
public readonly record struct TutorialProgress(int Mask, int Level, int Stage, int Knights)
{
    public static TutorialProgress Read() => throw new NotImplementedException();

    public static void Save(int mask) => throw new NotImplementedException();
}
