namespace Drumroad.Game.House.Strip;

/// <summary>What a strip asks of the main screen that lies over it, on the object tagged "ui".</summary>
public interface IStripHub
{
    /// <summary>Whether its controls are hidden: behind a screen, or for a show.</summary>
    bool IsUiOff();

    /// <summary>Whether the team stands in line, and nobody is steered.</summary>
    bool IsBattleReady();

    /// <summary>The view has crossed into another area.</summary>
    void SetArea(int index);

    /// <summary>The pointer went down. True keeps the press from the strip.</summary>
    bool TakePress(bool isOnWidget);

    /// <summary>Each frame of a press that it has taken.</summary>
    void HoldPress();

    /// <summary>Shows what a knight says; false when the screen is hidden and the line may wait.</summary>
    bool DisplaySpeechOn(string text, float duration, bool force);

    void DisplaySpeechOff();
    void CloseScreens();
}
