using Drumroad.Game.App;

namespace Drumroad.Game.Tables;

/// <summary>All data tables of the game, built together at the first use.</summary>
public sealed class AssetManager : Singleton<AssetManager>
{
}
