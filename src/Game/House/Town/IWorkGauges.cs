namespace Drumroad.Game.House.Town;

/// <summary>What hangs over a knight at work.</summary>
public interface IWorkGauges
{
    void Show(SceneObject? spot, bool isRest, int neededEnergy);

    /// <summary>From 1 down to 0.</summary>
    void SetTimeLeft(float share);

    void SetEnergy(int energy);
    void Hide();
}
