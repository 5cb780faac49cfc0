namespace Drumroad.Game.House.Town;

/// <summary>The order in which the town's cameras draw. The widgets are at 0; a figure on show stands behind or before them.</summary>
public static class TownDepths
{
    public const float World = -3, Backdrop = -2, BehindWidgets = -1, BeforeWidgets = 1;
}
