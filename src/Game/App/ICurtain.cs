namespace Drumroad.Game.App;

/// <summary>What the player sees of a scene change. The template "loadingObj" carries one.</summary>
public interface ICurtain
{
    bool IsCovering { get; }
    float Progress { set; }

    /// <summary>Closes whatever the player has opened over the scene that is to go.</summary>
    void ClearStage();

    /// <summary>Fades in, then shows a tip and the progress.</summary>
    IEnumerator Cover(string tip);

    /// <summary>The old scene ends with the next frame: nothing of it may be kept.</summary>
    void LetGo();

    IEnumerator Uncover();
}
