/*
 * Sets one flag per achievement id in the save, then runs the caller's callback before Report
 * returns.
 */
namespace Drumroad.Game.Ui.Services;

/// <summary>The save file keeps the achievements.</summary>
public sealed class LocalAchievements : IAchievements
{
    private const string Prefix = "achievement_";

    public void Report(string id, Action taken)
    {
        SaveFile.SetBool(Prefix + id, true);
        taken();
    }

    public bool Has(string id) => SaveFile.GetBool(Prefix + id);
}
