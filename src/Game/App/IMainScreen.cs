namespace Drumroad.Game.App;

/// <summary>The main screen of a scene, on the object tagged "ui".</summary>
public interface IMainScreen
{
    /// <summary>The back key, when no box and no screen was open to take it.</summary>
    void Back();

    /// <summary>True with the first screen that opens over this one, false after the last.</summary>
    void UnuseUIOff(bool on) { }

    /// <summary>Whether what lies over this one may be closed.</summary>
    void ShowCloseButton(bool on) { }

    /// <summary>Leads a player who is short of something to a page of the shop.</summary>
    void UIOn_Shop(int tab) { }
}
