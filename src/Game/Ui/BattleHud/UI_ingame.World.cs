namespace Drumroad.Game.Ui.BattleHud;

/// <summary>What the world and its monsters tell the display.</summary>
public sealed partial class UI_ingame
{
    public void SetGameMode(int mode) { }
    /// <summary>Adds 50 seconds a map to the stage's time.</summary>
    /// <param name="gaugeDistance">1 runs the clock, 2 the distance, 0 neither.</param>
    public void SetStageTime(int mapCount, int gaugeDistance) { }
    public void KillCount(int enemyKind) { }
    public void BossDamage(float ratio, int damage, int remainHp) { }
    /// <summary>Someone under escort was hit; true when it was once too often.</summary>
    public bool HitNpc() => false;
    public void GetItem() { }
}
