using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Clan;

/// <summary>What the clan hall asks of its main screen.</summary>
public interface IClanHub : IStripHub
{
    void SetNight();

    /// <summary>Hangs a member's name over its head.</summary>
    void SetNameCard(KnightPlayer player);
}
