namespace Drumroad.Game.Ui.Equipment;

/// <summary>What the screen behind does when the player improves the piece in the popup or gives it away.</summary>
public sealed record GearActions(Action Upgrade, Action Compose, Action Polish, Action Dissolve);
