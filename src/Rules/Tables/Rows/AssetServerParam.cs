/*
 * Lists sixteen named server settings. Every value is a string, so numbers, switches and times
 * have to be parsed by whoever reads them.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetServerParam_Helper
{
    private static IEnumerable<AssetServerParam> Rows() =>
    [
        Row(0, "BillingBonusCash", "0"),
        Row(1, "ClanProcessOn", "1"),
        Row(2, "ClanBattle_Starthour", "0"),
        Row(3, "ClanBattle_WaitMinute", "10"),
        Row(4, "ClanBattle_PlayTime", "120"),
        Row(5, "ClanBattle_Min_Starter", "12"),
        Row(6, "ClanBattle_Max_Member", "20"),
        Row(7, "ClanBattle_SignetRing", "3"),
        Row(8, "Gacha_Price_Sale_10", "0"),
        Row(9, "EventLoginRewardIndex", "0"),
        Row(10, "EventLogin_StartDate", "2016-08-10 12:00:00"),
        Row(11, "EventLogin_EndDate", "2016-08-31 12:00:00"),
        Row(12, "SendChatLimitCount", "6"),
        Row(13, "EventEquipSell_StDate", "2016-09-23 01:00:00"),
        Row(14, "EventEquipSell_EdDate", "2016-10-01 01:00:00"),
        Row(15, "TodayInitHour", "0"),
    ];

    /// <summary>
    /// Ids start at 0 and serve as the index too, so the first row has code 690000000. Times are
    /// written year first, down to the second, without a time zone.
    /// </summary>
    private static AssetServerParam Row(int id, string key, string value) => new(id, 690000000 + id, id, key, value);
}
