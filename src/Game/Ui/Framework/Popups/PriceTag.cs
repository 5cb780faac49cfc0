namespace Drumroad.Game.Ui.Framework.Popups;

/// <summary>An amount and the name of its icon.</summary>
public readonly record struct PriceTag(int Amount, string Icon);
