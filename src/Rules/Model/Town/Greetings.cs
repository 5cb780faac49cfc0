using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Town;

/// <summary>What the player is asked or offered on entering the town, and only once.</summary>
public static class Greetings
{
    private const int ReviewLevel = 7;
    private const string ReviewKey = "review", PackageKey = "showPopup";

    public static bool IsReviewDue => GuildManager.Instance.GetLevel() >= ReviewLevel && !SaveFile.GetBool(ReviewKey);

    public static void AnswerReview() => SaveFile.SetBool(ReviewKey, true);

    /// <summary>True once for each level at which new packages come.</summary>
    public static bool TakePackageOffer()
    {
        int tier = GuildManager.Instance.GetLevel() switch
        {
            >= DEFINE.NEW_PACKAGE_LEVEL3 => 3,
            >= DEFINE.NEW_PACKAGE_LEVEL2 => 2,
            >= DEFINE.NEW_PACKAGE_LEVEL1 => 1,
            _ => 0,
        };
        if (SaveFile.GetInt(PackageKey) == tier) return false;
        SaveFile.SetInt(PackageKey, tier);
        return true;
    }
}
