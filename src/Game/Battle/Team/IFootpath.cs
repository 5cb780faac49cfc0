namespace Drumroad.Game.Battle.Team;

/// <summary>Hears the knights' steps. A battle is too loud for them.</summary>
public interface IFootpath
{
    void FootStep(int chaIndex);
}
