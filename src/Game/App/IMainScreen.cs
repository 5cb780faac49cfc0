namespace Drumroad.Game.App;

/// <summary>The main screen of a scene, on the object tagged "ui".</summary>
public interface IMainScreen
{
    /// <summary>The back key, when no box and no screen was open to take it.</summary>
    void Back();
}
