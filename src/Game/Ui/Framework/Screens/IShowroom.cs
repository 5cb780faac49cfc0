namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>A screen that shows things of the world as a part of itself. A press on them is not beside it.</summary>
public interface IShowroom
{
    bool IsUnderPointer { get; }
}
