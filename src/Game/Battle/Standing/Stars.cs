namespace Drumroad.Game.Battle.Standing;

/// <summary>The stars that a run may still bring: one for being quick, one for being careful.</summary>
public sealed class Stars(Referee referee)
{
    private const int ForHaste = 1, ForCare = 2;
    private const int HitsForStar = 3;

    private int damageCount;

    private static int Difficulty => StageManager.Instance.GetWorld();

    public void CountLateness() => ReduceStarCount(ForHaste, "conditionType2");

    public void CountHit()
    {
        if (++damageCount == HitsForStar && Difficulty == defStage.EasyMode) ReduceStarCount(ForCare, "conditionType3");
    }

    public void CountFall()
    {
        if (Difficulty == defStage.NormalMode) ReduceStarCount(ForCare, "conditionType4");
    }

    /// <summary>After the paid return everything can be won again.</summary>
    public void ResetStarCount()
    {
        Referee.Run.ResetStar();
        damageCount = 0;
        referee.Display.ResetStarCount();
    }

    private void ReduceStarCount(int star, string reason)
    {
        if (!referee.Mode.HasStars || referee.IsOver || !Referee.Run.GetStar(star)) return;
        Referee.Run.ReduceStar(star);
        referee.Display.LoseStar(Referee.Run.GetStarCount(), reason);
    }
}
