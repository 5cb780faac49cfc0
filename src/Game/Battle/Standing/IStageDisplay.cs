namespace Drumroad.Game.Battle.Standing;

/// <summary>Shows the course of the stage: time, stars, finds, the boss and the end.</summary>
public interface IStageDisplay
{
    void SetGameMode(int gameMode);
    /// <summary>The opening is over.</summary>
    void StageStart();
    /// <summary>Offers to go on after a defeat; false when it cannot.</summary>
    bool CheckRevive();
    void ReviveComplete();
    /// <param name="status">1 won, -1 lost.</param>
    void FinishStageUI(int status);

    void SetStageTime(TimeGauge gauge, float seconds);
    void TimeStop(bool on);
    void Tick(float left, float full);
    void PlusTime(float left, float full);
    void ShowDistance(float share);
    void TimeUp();
    void LoseStar(int starsLeft, string reason);
    void ResetStarCount();

    void SetAddCoin(int total);
    void SetAddStone(int total, int kind);
    /// <param name="place">How many were read before it.</param>
    void ShowScroll(int boost, int place, string picture);
    void HideScrolls();
    void KillCount(int enemyKind);
    void HitNpc(float health);

    /// <summary>Writes the banner of the boss that is about to appear.</summary>
    /// <param name="isLast">Whether the stage ends with it.</param>
    void NameBoss(string nameKey, int enemyKind, bool isLast);
    void BossAppear(bool on, int maxHp, int hp);
    /// <param name="ratio">Of its hit points left.</param>
    void BossDamage(float ratio, int remainHp);
    void ShowDefenseScore(DefenceScore score);
}
