using System.Net.Mail;

namespace Drumroad.Game.Ui.Services;

/// <summary>What a publisher may set. All is empty unless it does; the README lists it.</summary>
public static class Common
{
    public static readonly Address
        Help = new("DRUMROAD_HELP_URL"), HelpKorean = new("DRUMROAD_HELP_KOREAN_URL"), supportReward_URL = new("DRUMROAD_SUPPORT_REWARD_URL"),
        Privacy = new("DRUMROAD_PRIVACY_URL"), Refund = new("DRUMROAD_REFUND_URL"), Community = new("DRUMROAD_COMMUNITY_URL"),
        Review = new("DRUMROAD_REVIEW_URL"), Publisher = new("DRUMROAD_PUBLISHER_URL"),
        MoreGames = new("DRUMROAD_MORE_GAMES_URL"), GamePage = new("DRUMROAD_GAME_PAGE_URL");

    public static MailAddress? SupportMail => MailAddress.TryCreate(Setting("DRUMROAD_SUPPORT_MAIL"), out var address) ? address : null;
    public static string publisherGameID => Setting("DRUMROAD_GAME_ID");
    /// <summary>What the list of games calls this one.</summary>
    public static string[] OwnIds => Entries(Setting("DRUMROAD_OWN_IDS"));
    /// <summary>Games of that list that are never shown.</summary>
    public static string[] HiddenIds => Entries(Setting("DRUMROAD_HIDDEN_IDS"));

    public static string userCountryCode => SystemLocale.Country is { Length: > 0 } country ? country.ToLowerInvariant() : "none";
    public static string PatchFileFullPathFromDisk => Path.Combine(Folders.Data, "attachments");

    public static string[] Entries(string? list) => list?.Split('|', StringSplitOptions.RemoveEmptyEntries) ?? [];

    private static string Setting(string name) => Environment.GetEnvironmentVariable(name) ?? "";
}
