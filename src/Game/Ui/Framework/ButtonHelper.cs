namespace Drumroad.Game.Ui.Framework;

/// <summary>A number that a button carries for its click handler.</summary>
public sealed class ButtonHelper : Component
{
    public int index;
}
