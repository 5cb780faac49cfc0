/*
 * Draws random x positions from a list and holds the drawn ones in a queue, so that they rest
 * before they can be drawn again.
 */
namespace Drumroad.Game.House.Town;

/// <summary>Where knights stroll to.</summary>
internal sealed class StrollSpots
{
    private readonly List<int> rndWalkPosX = [96, 57, 41, 22, 10, -13, -25];
    private readonly Queue<int> rndWalkPosX_used = [];
    private int rndWalkPosIndex = -1;

    /// <summary>A spot comes back only after four others.</summary>
    public float Next()
    {
        int i = Chance.Range(0, rndWalkPosX.Count);
        if (i == rndWalkPosIndex) i = (i + 1) % rndWalkPosX.Count;
        rndWalkPosIndex = i;
        int drawn = rndWalkPosX[i];
        rndWalkPosX.RemoveAt(i);
        rndWalkPosX_used.Enqueue(drawn);
        // From the fifth draw on, three spots stay in the list and four in the queue.
        if (rndWalkPosX.Count <= 2) rndWalkPosX.Add(rndWalkPosX_used.Dequeue());
        return drawn;
    }
}
