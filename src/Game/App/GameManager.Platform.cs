using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.App;

/// <summary>Play time, language, repeat play, and the links to services outside the game.</summary>
public sealed partial class GameManager
{
    private const float PlayTimeStep = 10;
    private const int RepeatSeconds = 300;
    private const int AdvertDelay = 3;

    private static readonly (string Code, string Name)[] languages =
    [
        ("us", "English"), ("kr", "Korean"), ("jp", "Japanese"), ("ph", "Tagalog"), ("cn1", "Chinese1"), ("cn2", "Chinese2"), ("in", "Indonesian"),
        ("tl", "Thai"), ("vn", "Vietnam"), ("pt", "Portuguese"), ("de", "German"), ("fr", "French"), ("ru", "Russian"), ("sp", "Spanish"),
    ];

    private static readonly HashSet<string> consentCountries = new(StringComparer.OrdinalIgnoreCase)
    {
        "gr", "nl", "dk", "de", "lv", "ro", "lu", "lt", "mt", "be", "bg", "se", "es",
        "sk", "si", "ie", "ee", "gb", "at", "it", "cz", "hr", "cy", "pt", "pl", "fr", "fi", "hu", "is", "li", "no",
    };

    private Action? adRewardAction;
    private Routine? repeating;

    /// <summary>In steps of ten seconds; the cloud copy is compared by it.</summary>
    public long playTime { get; private set; }
    /// <summary>Seconds of repeat play that are left.</summary>
    public int time_repeatMode { get; private set; }

    public static IEnumerable<string> LanguageCodes => languages.Select(l => l.Code);
    public static string LanguageCode => Array.Find(languages, l => l.Name == Localization.Language).Code;

    public static string? LanguageName(string code) => Array.Find(languages, l => l.Code == code).Name;

    public static void SetLanguage(string code)
    {
        if (LanguageName(code) is { } name && LanguageFonts.CanShow(name)) Localization.Language = name;
    }

    /// <summary>Whether the player's country asks for consent. A country that is not known is asked for again next time.</summary>
    public static bool CheckGDPR(string country)
    {
        if (!Prefs.GetBoolean(PrefsKeys.is_GDPR_EU_Country, true)) return false;
        if (country is "" or "none" or "UN") return false;
        bool applies = consentCountries.Contains(country);
        Prefs.SetBoolean(PrefsKeys.is_GDPR_EU_Country, applies);
        return applies;
    }

    /// <summary>Reports the level milestones that the service has not taken yet.</summary>
    public void CheckAchivement()
    {
        if (!LoginMng.Instance.Platform.IsLogin) return;
        foreach (int milestone in GuildManager.Instance.MilestonesToReport)
            LoginMng.Instance.Achievements.Report(GetPlatformAchivementKey(milestone), () => GuildManager.SetMilestoneReported(milestone));
    }

    /// <summary>What to do when the video that is about to start has paid out.</summary>
    public void SetAdReward(Action? action) => adRewardAction = action;

    public void AdReward()
    {
        if (adRewardAction is not null) StartRoutine(PayAdvert());
    }

    /// <summary>Five minutes in which stages repeat by themselves, counted from now.</summary>
    public void StartRepeatMode()
    {
        repeating?.Stop();
        repeating = StartRoutine(CountRepeatTime());
    }

    public void ResetRepeatTime()
    {
        repeating?.Stop();
        time_repeatMode = 0;
    }

    public static string GetPlatformAchivementKey(int milestone) => $"level_milestone_{milestone}";

    private void ReadPlayTime() => playTime = SavedGame.PlayTimeOf(SaveFile);

    private IEnumerator CountPlayTime()
    {
        ReadPlayTime();
        while (true)
        {
            yield return Wait.Seconds(PlayTimeStep);
            playTime++;
            // At the title there may be no save yet, or one that is not ours to write.
            if (GuildManager.Instance.IsLoaded) SaveFile.SetLong(SavedGame.PlayTimeKey, playTime);
        }
    }

    private IEnumerator CountRepeatTime()
    {
        for (time_repeatMode = RepeatSeconds; time_repeatMode > 0; time_repeatMode--) yield return Wait.Seconds(1);
    }

    private IEnumerator PayAdvert()
    {
        for (int i = 0; i < AdvertDelay; i++) yield return null;
        var pay = adRewardAction;
        adRewardAction = null;
        pay?.Invoke();
    }
}
