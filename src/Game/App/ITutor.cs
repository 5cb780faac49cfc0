namespace Drumroad.Game.App;

/// <summary>A main screen that leads through the steps of the tutorial.</summary>
public interface ITutor
{
    /// <summary>The key of what the present step asks for.</summary>
    void ShowMsgTutoOn(string key);

    /// <summary>A step is finished; it may have a page that explains more.</summary>
    void TutorialStepDone(string page);
}
