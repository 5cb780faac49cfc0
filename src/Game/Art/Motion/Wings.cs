namespace Drumroad.Game.Art.Motion;

/// <summary>
/// The flap of a pair of wings on a knight's back. The model lies as it hangs there: x to the back, y to the figure's left, z up;
/// its halves are the children "L" and "R", each with its outer part "tip".
/// </summary>
public static class Wings
{
    /// <summary>The speed at which the game plays it.</summary>
    private const float PlayedAt = 0.5f;

    /// <summary>Large wings beat slowly and wide, small ones quickly.</summary>
    public static Clip Flap(float seconds = 1.1f, float reach = 30)
    {
        var draft = new ClipDraft("wing", seconds, loops: true) { PlayedAt = PlayedAt };
        foreach (var (wing, side) in new[] { ("L", 1), ("R", -1) })
        {
            // Down quickly, up slowly, and the tips drag behind both ways.
            draft.Turn(wing, (0, reach * side, 0, -8 * side), (seconds * 0.4f, -reach * 0.7f * side, 0, 14 * side))
                .Turn(wing + "/tip", (seconds * 0.16f, reach * 0.8f * side, 0, 0), (seconds * 0.58f, -reach * 0.9f * side, 0, 0));
        }
        return draft.Make();
    }
}
