/*
 * Keeps the local player's account values in memory and passes time requests on to the game clock.
 * SetAccountType comes before CreateLocalUser, which stores whatever type is set at that moment.
 * Clear empties only the values in memory, so the stored nickname is there for the next
 * CreateLocalUser.
 */
namespace Drumroad.Rules.Common;

/// <summary>The local account, and the game clock that everything reads.</summary>
public sealed class UserManager : Singleton<UserManager>
{
    /// <summary>The only kind of account: everything is played on this device.</summary>
    public const int Offline = 4;

    private const string LocalName = "Z1000";

    public int AccountType { get; private set; }
    public int UserId { get; private set; }
    public string AccountName { get; private set; } = "";
    public string NickName { get; private set; } = "";

    public static DateTime GetServerTime() => NetTimeUtil.Now;
    public static long GetServerTimeTick() => GameClock.Current.Now;
    public static DateTime Today() => GetServerTime().Date;

    public void Clear()
    {
        AccountType = UserId = 0;
        AccountName = NickName = "";
    }

    /// <summary>
    /// Writes AccountType but does not choose it: on a new or cleared manager that is 0. The
    /// nickname goes the other way, read from the preferences, and is empty when none was stored.
    /// </summary>
    public void CreateLocalUser()
    {
        AccountName = LocalName;
        UserId = 0;
        NickName = Crypto.GetPrefsString("m_NickName", "");
        Stores.Preferences.SetInt("s_AccountType", AccountType);
        Stores.Preferences.SetText("g_AccountName", AccountName);
        Crypto.SetPrefsInt("m_UserId", UserId);
    }

    public void SetAccountType(int accountType, bool save)
    {
        AccountType = accountType;
        if (save) Stores.Preferences.SetInt("s_AccountType", accountType);
    }

    public void SetNickName(string name, bool save)
    {
        NickName = name;
        if (save) Crypto.SetPrefsString("m_NickName", name);
    }
}
