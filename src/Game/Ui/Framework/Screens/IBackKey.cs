namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>A screen that goes back in steps of its own. While it is open it takes the back key, whatever else is open.</summary>
public interface IBackKey
{
    void Back();
}
