namespace Drumroad.Rules.Tables;

/// <summary>Limits, timers and defaults of the whole game. Times are in milliseconds.</summary>
public static class DEFINE
{
    public const int NEW_PACKAGE_LEVEL1 = 15, NEW_PACKAGE_LEVEL2 = 20, NEW_PACKAGE_LEVEL3 = 30;

    /// <summary>Hours of the day at which the bonus bread is announced.</summary>
    public const int PUSH_TIME_1 = 9, PUSH_TIME_2 = 13, PUSH_TIME_3 = 18;
    public const int PUSH_BREAD_AMOUNT = 50;

    public const int KNIGHT_LIMITLEVEL_GRADE = 10;
    public const int MIN_NICKNAME_LEN = 2, MAX_NICKNAME_LEN = 12;

    public const long HOUSE_OBJECT_CREATE_TIME = GameClock.Hour;
    public const long ACTIOIN_ENERGY_CHARGETIME = GameClock.Minute;
    public const long STAGE_HEART_CHARGE_TIME = 5 * GameClock.Minute;
    public const long PVP_HEART_CHARGE_TIME = 30 * GameClock.Minute;
    public const long DISPATCH_TIME = 10 * GameClock.Hour + 30 * GameClock.Minute;
    public const long DAILY_ADS_GOODS_TIME = 12 * GameClock.Hour;

    public const int USER_START_PVP_POINT = 100;
    public const int STAGE_SEED_MIN = 1_000_000, STAGE_SEED_MAX = 9_999_999;
    public const int MIN_EQUIP_GRADE = 1, MAX_EQUIP_GRADE = 5;

    public const int DEF_CURCHAPTER = 1, DEF_CURSTAGE = 1;
    public const float DEF_VOLUME_SFX = 0.5f, DEF_CONTROLSENSITIVITY = 0.5f;
    public const int DEF_SHOW_DAMAGE = 1, DEF_GUILDLVUP = 0;

    /// <summary>Where in the town the team lines up.</summary>
    public const int DEF_STARTPOSX = -80;

    public const int DAYS_30 = 30;
}
