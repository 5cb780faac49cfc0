namespace Drumroad.Game.Ui.Services;

/// <summary>Who keeps the player's achievements.</summary>
public interface IAchievements
{
    /// <summary><paramref name="taken"/> runs once the achievement is kept: later, or never.</summary>
    void Report(string id, Action taken);

    bool Has(string id);
}
