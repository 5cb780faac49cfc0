namespace Drumroad.Game.House.Strip;

/// <summary>The bars that frame a show, and the teller of stories.</summary>
public interface ICinema
{
    bool cinemaOn { get; }

    void SetCoverOn(bool on);

    /// <summary>Ends a story here, as if it had been told to its end. A film without one plays on.</summary>
    void Skip();

    /// <summary>Starts the story that the tutorial has come to, if there is one.</summary>
    bool CheckStory();
}
