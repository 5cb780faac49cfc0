namespace Drumroad.Game.App;

/// <summary>Counts into the save how long it has been played: by that, copies of it are compared.</summary>
public sealed class PlayTime : Component
{
    private const float Step = 10;

    protected override void Wake() => CallRepeatedly(Count, Step, Step);

    // At the title there may be no save yet, or one that is not ours to write.
    private static void Count()
    {
        if (GuildManager.Instance.IsLoaded) SavedGame.PlayTime++;
    }
}
