namespace Drumroad.Rules.Model.Shops;

/// <summary>An offer or a banner that the player can put away until tomorrow.</summary>
public sealed class NotToday(string key)
{
    public static readonly NotToday EventShop = new("popupEventShop"), EventBanner = new("eventBanner");
    public static readonly NotToday LevelClubs = new("levelupPackage"), Wings = new("wingPackage");

    public bool IsPutAway
    {
        get => Preferences.GetInt(key) != 0;
        set => Preferences.SetInt(key, value ? 1 : 0);
    }

    internal static void BeginDay() => EventShop.IsPutAway = EventBanner.IsPutAway = LevelClubs.IsPutAway = Wings.IsPutAway = false;
}
