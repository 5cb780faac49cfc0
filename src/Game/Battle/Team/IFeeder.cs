namespace Drumroad.Game.Battle.Team;

/// <summary>Whoever has handed a knight something to eat.</summary>
public interface IFeeder
{
    void EatFinish();
}
