namespace Drumroad.Rules.Model.Knights;

/// <summary>Teams that the player has stored for later, numbered from 1.</summary>
public static class TeamDecks
{
    public const int Count = 3;

    /// <summary>Stores the present team; refused while no deck is chosen.</summary>
    public static bool Store(int deck)
    {
        if (deck is < 1 or > Count) return Refusal.Because("hub_pickDeck");
        var jobs = Enumerable.Range(0, KnightManager.TeamSize).Select(slot => KnightManager.Instance.GetGameTeamPlayer(slot)?.GetJobIndex() ?? 0);
        Crypto.SetPrefsString(KeyOf(deck), string.Join('|', jobs));
        return true;
    }

    /// <summary>Whom a deck puts into a slot of the team. Who is away stays away.</summary>
    public static KnightPlayer? KnightOf(int deck, int slot)
    {
        string[] jobs = Crypto.GetPrefsString(KeyOf(deck)).Split('|');
        return KnightManager.Instance.AtHome.FirstOrDefault(knight => knight.GetJobIndex().ToString() == jobs.ElementAtOrDefault(slot));
    }

    private static string KeyOf(int deck) => $"deck{deck}";
}
