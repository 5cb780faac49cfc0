namespace Drumroad.Rules.Tables;

/// <summary>Limits, timers and defaults of the whole game. Times are in milliseconds.</summary>
public static class DEFINE
{
    public const int NEW_PACKAGE_LEVEL1 = 15, NEW_PACKAGE_LEVEL2 = 20, NEW_PACKAGE_LEVEL3 = 30;

    /// <summary>Hours of the day at which the bonus bread is announced.</summary>
    public const int PUSH_TIME_1 = 9, PUSH_TIME_2 = 13, PUSH_TIME_3 = 18;
    public const int PUSH_BREAD_AMOUNT = 50;

    public const int KNIGHT_LIMITLEVEL_GRADE = 10;
    public const int FACE_MALE_MIN = 1, FACE_MALE_MAX = 12, FACE_FEMALE_MIN = 101, FACE_FEMALE_MAX = 112;
    public const int DEF_HAIR_LEVEL = 0, DEF_BODY_LEVEL = 0;
    public const int MIN_GUILD_KNIGHT = 2;
    public const long SUGGEST_CHAR_ID = -1;
    public const int ENEMY_KNIGHT_LEVEL_RANGE = 10;
    public const int MIN_JOB_LEVEL = 0, MAX_JOB_LEVEL = 5;

    public const int MIN_NICKNAME_LEN = 2, MAX_NICKNAME_LEN = 12;
    public const int MIN_KNIGHT_NAMELEN = 2, MAX_KNIGHT_NAMELEN = 12;
    public const int MIN_CLANNAME_LEN = 2, MAX_CLANNAME_LEN = 12;

    public const long HOUSE_OBJECT_CREATE_TIME = 3_600_000;
    public const long ACTIOIN_ENERGY_CHARGETIME = 60_000;
    public const long STAGE_HEART_CHARGE_TIME = 300_000;
    public const long DUNGEON_HEART_CHARGE_TIME = 1_800_000;
    public const long PVP_HEART_CHARGE_TIME = 1_800_000;
    public const long DAILY_HEART_CHARGE_TIME = 43_200_000;
    public const long RIDE_HEART_CHARGE_TIME = 1_800_000;
    public const long DISPATCH_TIME = 37_800_000;
    public const long DAILY_ADS_GOODS_TIME = 43_200_000;

    public const int JOB_MEDAL_ITEM_BASE = 10002101;
    public const int JOB_MEDAL_CHARACTER_BUY_NEED_COUNT = 10;

    public const int GUILDICONINDEX_MIN = 1, GUILDICONINDEX_MAX = 12;
    public const int USER_START_PVP_POINT = 100;
    public const int STAGE_SEED_MIN = 1_000_000, STAGE_SEED_MAX = 9_999_999;
    public const int MIN_EQUIP_GRADE = 1, MAX_EQUIP_GRADE = 5;

    public const int DEF_CURCHAPTER = 1, DEF_CURSTAGE = 1;
    public const float DEF_VOLUME_BGM = 0.5f, DEF_VOLUME_SFX = 0.5f, DEF_CONTROLSENSITIVITY = 0.5f;
    public const int DEF_SHOW_DAMAGE = 1, DEF_ISCONTINUE = 0, DEF_STARTPOSX = -80, DEF_GUILDLVUP = 0;
    public const int DAYS_30 = 30;
}
