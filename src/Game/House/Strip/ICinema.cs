namespace Drumroad.Game.House.Strip;

/// <summary>The bars that frame a show, and the teller of stories.</summary>
public interface ICinema
{
    bool cinemaOn { get; }

    void SetCoverOn(bool _on);

    /// <summary>Starts the story that the tutorial has come to, if there is one.</summary>
    bool CheckStory();
}
