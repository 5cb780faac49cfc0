/*
 * Runs a routine on the road that waits a random lull, then starts a slightly larger meteor
 * shower, until the referee calls the battle over.
 */
using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.Modes;

/// <summary>Parcels are gathered under showers of meteors that never end, and grow.</summary>
internal sealed class CollectRules(Referee referee) : QuestRules(referee)
{
    private const float FirstShower = 1.5f, Growth = 0.3f, ShortestLull = 4, LongestLull = 5.5f;

    public override void Prepare() => Road.StartRoutine(StartMeteoLoop());

    private IEnumerator StartMeteoLoop()
    {
        for (float size = FirstShower; !Referee.IsOver;)
        {
            yield return Wait.Seconds(Chance.Range(ShortestLull, LongestLull));
            // Grows before the cast drops the fraction: the first shower is 1.8, sent as 1, the
            // second 2.1, sent as 2.
            size += Growth;
            Road.Extras.StartShower((int)size);
        }
    }
}
