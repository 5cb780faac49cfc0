namespace Drumroad.Game.Ui.Services;

/// <summary>The player of this device is always signed in, and the save file keeps the achievements.</summary>
public sealed class LocalAchievements : IAchievements
{
    public void Report(string id, Action taken)
    {
        SaveFile.SetBool("achievement_" + id, true);
        taken();
    }
}
